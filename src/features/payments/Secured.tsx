import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';

export const Secured = () => (
  <View style={styles.row}>
    <Icon name="lock" size={16} color="neutral100Icon" />
    <Text size="small" color="mediumContrast" style={styles.text}>
      Your Personal Information is Always Kept Secured
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
