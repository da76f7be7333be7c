import { type ComponentRef, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { mediaTexts } from '../../styles/text';
import { Input } from '../fields/Input';
import { column } from '../page/column';
import { Text } from '../text/Text';
import { Pick } from './Pick';
import { typedAmount } from './typedAmount';

interface AmountChooserProps {
  /** Dollars. */
  amounts: readonly number[];
  popular?: number;
  /** As text, so that "0." can be on its way to "0.5"; empty for none. `Number(amount) > 0` says whether there is one. */
  amount: string;
  onChange: (amount: string) => void;
  /** For any other amount. */
  withField?: boolean;
  tone?: 'blue' | 'pink';
}

/** How much somebody gives. A second press on the chosen amount takes it back. */
export function AmountChooser({ amounts, popular, amount, onChange, withField, tone }: AmountChooserProps) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const { width } = useWindowDimensions();
  const first = amounts.find((one) => String(one) === amount) ?? popular;
  const hasMoved = useRef(false);
  /** As it opens, what is chosen stands in the middle. */
  const moveTo = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (hasMoved.current) return;
    hasMoved.current = true;
    setTimeout(() => row.current?.scrollTo({ x: layout.x - (width - layout.width) / 2, animated: true }), 10);
  };
  return (
    <View style={styles.chooser}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        <View role="radiogroup" aria-label="Amount" style={styles.row}>
          {amounts.map((one) => {
            const isChosen = String(one) === amount;
            return (
              <View key={one} onLayout={one === first ? moveTo : undefined} style={styles.one}>
                <Pick
                  title={`$${one}`}
                  text={one === popular ? 'Popular' : undefined}
                  isChosen={isChosen}
                  tone={tone}
                  onPress={() => onChange(isChosen ? '' : String(one))}
                  style={styles.tile}
                />
              </View>
            );
          })}
        </View>
      </ScrollView>
      {withField && (
        <View style={[common.card, styles.box]}>
          <Text face="manropeBold" style={styles.name}>
            Your contribution
          </Text>
          <View style={styles.field}>
            <Text face="manropeBold" size="TextH4">
              $
            </Text>
            <Input
              aria-label="Your contribution in dollars"
              keyboardType="decimal-pad"
              value={amount}
              onChangeText={(text) => onChange(typedAmount(text, amount))}
              placeholder="0"
              style={styles.input}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chooser: { alignSelf: 'stretch', gap: 12 },
  scroll: { flexGrow: 0, marginHorizontal: -column.paddingHorizontal },
  content: { flexGrow: 1, paddingHorizontal: column.paddingHorizontal },
  row: { flexGrow: 1, flexDirection: 'row', gap: 8 },
  // Equal as long as the words in them have room.
  one: { flexGrow: 1 },
  tile: { minWidth: 62, paddingHorizontal: 4 },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    minHeight: 64,
    padding: 8,
    paddingLeft: 16,
  },
  name: { flexGrow: 1 },
  field: {
    flexGrow: 1,
    flexBasis: 112,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
  input: {
    ...mediaTexts.manropeBold,
    ...mediaTexts.TextH4,
    flexShrink: 1,
    minWidth: 14,
    minHeight: 44,
    padding: 0,
    color: colors.highContrast,
  },
});
