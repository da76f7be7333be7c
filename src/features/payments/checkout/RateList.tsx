/*
 * Lists three prices of a service, each with a bar that measures it against the market rate. One
 * bottom sheet serves all the rows: pressing an info button stores that row in `told` and opens
 * the sheet, which reads its title, price and text from there.
 */
import type { ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { ProgressBar } from 'ov-mobile-shared/src/components/marks/ProgressBar';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * `field` names the property read from the service and also serves as the row's key. `as const`
 * keeps these names literal, so `service[rate.field]` is type-checked.
 */
const RATES = [
  {
    title: 'Market rate',
    field: 'marketCost',
    text: 'This is the average cost for this service in your area',
  },
  { title: 'Our cost', field: 'cost', text: 'This is our cost to deliver these services to you' },
  {
    title: 'Recommended amount',
    field: 'recommendedCost',
    text: 'Includes a contribution to the Orvanta Community',
  },
] as const;

/**
 * A price of 0 reads "N/A", the same as a missing one.
 */
export const rateText = (rate: number | null | undefined) => (rate ? `$${rate}` : 'N/A');

/** What the service costs elsewhere, what it costs us, and what is recommended. */
export function RateList({ service }: { service: Partial<ServiceOffering> }) {
  const [isOpen, setIsOpen] = useState(false);
  // Starts with the first rate so that the closed sheet has something to render. Closing leaves it
  // in place, so the sheet's content doesn't change on the way out.
  const [told, setTold] = useState<(typeof RATES)[number]>(RATES[0]);
  return (
    <Card>
      {RATES.map((rate) => {
        const value = service[rate.field];
        // With a market rate of 100, a cost of 80 gives 80, and a recommended 120 gives 120, which
        // the bar caps at 100. A missing or zero market rate gives 0 and avoids a division by
        // zero.
        const percent = service.marketCost ? ((value ?? 0) / service.marketCost) * 100 : 0;
        return (
          <View key={rate.field}>
            <View style={styles.row}>
              <IconButton
                name="info"
                label={`About ${rate.title}`}
                onPress={() => {
                  setTold(rate);
                  setIsOpen(true);
                }}
              />
              <Text style={styles.title}>{rate.title}</Text>
              <Text face="manropeBold">{rateText(value)}</Text>
            </View>
            <View aria-hidden>
              <ProgressBar percent={Math.min(100, percent)} />
            </View>
          </View>
        );
      })}
      <BottomSheet isOpen={isOpen} onClosed={() => setIsOpen(false)} label={told.title}>
        <View style={styles.row}>
          <Text role="heading" face="manropeBold" size="TextH5" style={styles.title}>
            {told.title}
          </Text>
          <Text face="manropeBold" size="TextH5">
            {rateText(service[told.field])}
          </Text>
        </View>
        <Text color="mediumContrast">{told.text}</Text>
      </BottomSheet>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  title: { flex: 1 },
});
