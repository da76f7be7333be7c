import { StyleSheet, View } from 'react-native';
import { styles as common } from '../../styles/common';
import { Text } from '../text/Text';

/** The member's monthly contribution. */
export function ContributionBox({ subAmount }: { subAmount: number | null }) {
  if (subAmount === null) return null;
  return (
    <View style={[common.card, styles.box]}>
      <Text face="manropeBold" style={{ flexShrink: 1 }}>
        Your contribution
      </Text>
      <Text face="manropeBold" size="TextH4" center>
        ${subAmount}
        <Text face="manropeRegular" size="small" color="lowContrast">
          /month
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginTop: 12,
    marginBottom: 24,
    padding: 16,
  },
});
