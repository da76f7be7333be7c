import { StyleSheet, View } from 'react-native';
import type { Money } from '../../api/records';
import { Picture } from '../pictures/Picture';
import { Text } from '../text/Text';

/** The content of a page that says what has gone to the community. */
export function MoneySent({ amount, to }: { amount?: Money; to: string }) {
  return (
    <View style={styles.page}>
      <Text role="heading" face="serifProBold" size="TextH3" center>
        Congrats! You've sent <Text color="successText">${amount}</Text> to the {to}.
      </Text>
      <Text size="lead" color="mediumContrast" center style={styles.text}>
        100% of the money is used for clinical care.
      </Text>
      <Picture name="Appt-sent" size={176} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { maxWidth: 240 },
  picture: { marginTop: 24 },
});
