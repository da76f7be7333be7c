import type { ConnectionType } from 'ov-mobile-shared/src/api/records';
import { SingleCheckListItem } from 'ov-mobile-shared/src/components/rows/SingleCheckListItem';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';

const options: { title: string; type: ConnectionType }[] = [
  { title: 'Chatbots', type: 'CHAT_BOT' },
  { title: 'Support Groups', type: 'CHAT_GROUP' },
  { title: 'Care Team', type: 'CARE_TEAM' },
];

interface FilterSheetProps {
  isOpen: boolean;
  onClosed: () => void;
  /** How many conversations are left. */
  total: number;
  chosen: readonly ConnectionType[];
  onChange: (chosen: ConnectionType[]) => void;
}

/** Narrows the list of chats to some kinds. The list behind it follows at once. */
export function FilterSheet({ isOpen, onClosed, total, chosen, onChange }: FilterSheetProps) {
  const toggle = (type: ConnectionType) =>
    onChange(chosen.includes(type) ? chosen.filter((other) => other !== type) : [...chosen, type]);
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} label="Filter Results" maxShare={0.6}>
      <View style={styles.heading}>
        <Text role="heading" face="manropeBold" size="TextH5">
          Filter Results
        </Text>
        <Text size="small" color="lowContrast" aria-live="polite">
          {total} total
        </Text>
      </View>
      <View>
        {options.map(({ title, type }) => (
          <SingleCheckListItem
            key={type}
            itemTitle={title}
            itemSelected={chosen.includes(type)}
            listPress={() => toggle(type)}
          />
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
});
