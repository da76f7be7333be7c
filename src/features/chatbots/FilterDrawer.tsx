import { ControlRow } from 'ov-mobile-shared/src/components/rows/ControlRow';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { View } from 'react-native';

interface FilterDrawerProps {
  isOpen: boolean;
  onClosed: () => void;
  tags: readonly string[];
  applied: readonly string[];
  /** How many chatbots these leave. */
  found: number;
  onChange: (applied: string[]) => void;
}

/** The list behind it follows at once. */
export function FilterDrawer({ isOpen, onClosed, tags, applied, found, onChange }: FilterDrawerProps) {
  const toggle = (tag: string) =>
    onChange(applied.includes(tag) ? applied.filter((one) => one !== tag) : [...applied, tag]);
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} title="Filter chatbots" found={`${found} total`} maxShare={0.6}>
      {tags.length === 0 && <Text color="mediumContrast">No filters available</Text>}
      <View>
        {tags.map((tag) => (
          <ControlRow
            key={tag}
            title={tag}
            kind="checkbox"
            flat
            isOn={applied.includes(tag)}
            onPress={() => toggle(tag)}
          />
        ))}
      </View>
    </BottomSheet>
  );
}
