import type { PaymentTransaction } from 'ov-mobile-shared/src/api/records';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { Bubble } from 'ov-mobile-shared/src/components/marks/Bubble';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { Entries, Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { DEFAULT_IMAGE } from 'ov-mobile-shared/src/constants/pictures';
import { StyleSheet, View } from 'react-native';
import { byDay, capitalized, isIncome, textsOf } from './transactions';

interface TransactionListProps {
  entries: PaymentTransaction[];
  isFiltered: boolean;
  onPress: (entry: PaymentTransaction) => void;
}

/** What was paid, day by day. */
export function TransactionList({ entries, isFiltered, onPress }: TransactionListProps) {
  if (entries.length === 0)
    return <EmptyState picture="no-payments" title={isFiltered ? 'Nothing matches your filter' : 'No payments yet'} />;
  return byDay(entries).map(({ day, entries: ofDay }) => (
    <View key={day} style={styles.day}>
      <Text role="heading" aria-level={2} face="manropeBold" size="cardName">
        {day}
      </Text>
      <Entries>
        {ofDay.map((entry, place) => {
          const { title, text } = textsOf(entry);
          return (
            <Entry
              // biome-ignore lint/suspicious/noArrayIndexKey: payments have no id, and keep their order
              key={place}
              start={<Sign entry={entry} />}
              title={title}
              text={capitalized(text)}
              lines={[1, 2]}
              end={<Amount entry={entry} />}
              onPress={() => onPress(entry)}
            />
          );
        })}
      </Entries>
    </View>
  ));
}

function Sign({ entry: { paymentCategory, profilePicture } }: { entry: PaymentTransaction }) {
  switch (paymentCategory) {
    case 'SESSION_PAYMENT':
    case 'COMMUNITY_PAYMENT':
    case 'GROUP_PAYMENT':
      return <Avatar user={{ profilePicture: profilePicture || DEFAULT_IMAGE }} size={48} />;
    case 'APP_SUBSCRIPTION':
    case 'WALLET_TOP_UP':
      return <Bubble name="credit-card" />;
    case 'PRIZES':
      return <Bubble name="dollar-sign" tone="pink" />;
    default:
      return null;
  }
}

const Amount = ({ entry }: { entry: PaymentTransaction }) => (
  <Text face="manropeBold" color={entry.paymentCategory === 'WALLET_TOP_UP' ? 'successText' : undefined}>
    {isIncome(entry) ? '+' : '-'} ${entry.amount}
  </Text>
);

const styles = StyleSheet.create({
  day: { gap: 8, marginTop: 28 },
});
