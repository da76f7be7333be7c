import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';

export function EmptyContent({ message }: { message: string }) {
  return (
    <ScrollView contentContainerStyle={styles.area}>
      <View style={styles.row}>
        <Icon name="info" size={25} color="neutral50Icon" />
        <Text face="roboto" color="mediumContrast" center style={styles.message}>
          {message}
        </Text>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { paddingHorizontal: 25, paddingTop: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  message: { flexShrink: 1, marginLeft: 10, fontSize: 12, lineHeight: 18, letterSpacing: 0 },
});
