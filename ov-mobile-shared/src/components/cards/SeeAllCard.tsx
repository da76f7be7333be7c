import { StyleSheet, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';
import { Card } from './Card';

/** At the end of a row of cards: leads to all of them. */
export function SeeAllCard({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Card onPress={onPress}>
      <View style={styles.content}>
        <Icon type="AntDesign" name="rightcircle" size={40} color="primaryIcon" />
        <Text face="manropeBold" size="cardName" center>
          {text}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, minHeight: 124, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
