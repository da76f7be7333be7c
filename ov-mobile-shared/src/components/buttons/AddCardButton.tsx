import { StyleSheet } from 'react-native';
import { colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

export function AddCardButton({ onPress }: { onPress?: () => void }) {
  return (
    <Press onPress={() => onPress?.()} style={styles.tile}>
      <Icon name="plus" size={40} color="white" style={styles.plus} />
      <Text face="manropeBold" size="subTextL" color="white">
        Add Card
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 210,
    height: 210,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.primaryText,
  },
  plus: { marginBottom: 10 },
});
