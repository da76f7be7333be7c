import { StyleSheet, View } from 'react-native';
import type { Color } from '../../styles/colors';
import { Bubble } from '../marks/Bubble';
import { Text } from '../text/Text';
import { Card } from './Card';

/** An amount of money, beside the bank cards: as high as they are. */
export function BalanceTile({ amount, text, color }: { amount: string; text: string; color?: Color }) {
  return (
    <Card style={styles.tile}>
      <View style={styles.sign}>
        <Bubble name="dollar-sign" />
      </View>
      <View>
        <Text face="manropeBold" size="pageTitle" color={color}>
          {amount}
        </Text>
        <Text size="note" color="mediumContrast">
          {text}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  tile: { width: 'auto', minWidth: 180, minHeight: 210 },
  sign: { flexGrow: 1 },
});
