import type { PaymentTransaction } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import { Chip } from 'ov-mobile-shared/src/components/marks/Chip';
import { ControlRow } from 'ov-mobile-shared/src/components/rows/ControlRow';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import type { SheetPlace } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FILTER_TRANSACTIONS } from '../../services/constants/payments';
import { type Range, RangeCalendar } from './RangeCalendar';
import { capitalized, isIncome, textsOf } from './transactions';
import type { TransactionFilter } from './useTransactions';

/** One payment. It stays known while the sheet closes. */
export function TransactionSheet({ entry, ...sheet }: SheetPlace & { entry?: PaymentTransaction }) {
  if (!entry) return null;
  const { amount, paidAt, cardLast4 } = entry;
  return (
    <BottomSheet {...sheet} label="Payment">
      <View style={styles.paid}>
        <Text face="manropeBold" size="pageTitle" color={isIncome(entry) ? 'successText' : undefined}>
          ${amount}
        </Text>
        <Text role="heading" face="manropeBold" size="entryTitle" center>
          {capitalized(textsOf(entry).text)}
        </Text>
        <Text size="note" color="mediumContrast" center style={styles.time}>
          {formatTime(paidAt, 'MMMM Do YYYY, h:mm a')}
        </Text>
        {cardLast4 && <Chip text={`Paid with a saved card (${cardLast4})`} />}
      </View>
    </BottomSheet>
  );
}

interface FilterSheetProps extends SheetPlace {
  filter: TransactionFilter;
  /** How many payments show. */
  count?: number;
  onFilter: (filter: TransactionFilter) => void;
}

const TABS = [
  { title: 'Categories', segmentId: 'categories' },
  { title: 'Calendar', segmentId: 'calendar' },
] as const;

/** Leaves one kind of payments in the list, or those of some days. */
export function FilterSheet({ filter, count, onFilter, ...sheet }: FilterSheetProps) {
  const [tab, setTab] = useState<'categories' | 'calendar'>('categories');
  const [range, setRange] = useState<Range>({});
  // Each time it opens with what the list shows.
  const [wasOpen, setWasOpen] = useState(false);
  if (wasOpen !== sheet.isOpen) {
    setWasOpen(sheet.isOpen);
    if (sheet.isOpen) setRange({ from: filter.from, to: filter.to });
  }
  return (
    <BottomSheet
      {...sheet}
      title="Filter transactions"
      found={`${count ?? ''} total`}
      footer={
        tab === 'calendar' && <PrimaryButton text="Show Results" disabled={!range.to} onPress={() => onFilter(range)} />
      }
    >
      <CommonSegmentHeader segments={TABS} segmentChanged={setTab} />
      {tab === 'calendar' ? (
        <RangeCalendar range={range} onChange={setRange} />
      ) : (
        <View>
          {FILTER_TRANSACTIONS.map(({ title, value }) => {
            const isOn = filter.category === value;
            const next = isOn ? {} : { category: value };
            return (
              <ControlRow key={title} flat kind="checkbox" title={title} isOn={isOn} onPress={() => onFilter(next)} />
            );
          })}
        </View>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ paid: { alignItems: 'center', gap: 4 }, time: { marginBottom: 16 } });
