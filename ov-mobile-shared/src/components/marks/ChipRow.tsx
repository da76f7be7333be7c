import { View } from 'react-native';
import { SideScroll } from '../cards/SideScroll';
import { Chip } from './Chip';

type ChipRowProps = {
  texts?: readonly string[] | null;
  /** The margin of what it stands in: 16 in a card. */
  edge?: number;
};

/** Topics side by side; the row scrolls sideways. */
export function ChipRow({ texts, edge }: ChipRowProps) {
  return (
    <View style={{ maxWidth: '100%', marginTop: 16 }}>
      <SideScroll edge={edge} gap={4}>
        {texts?.map((text) => (
          <Chip key={text} text={text} maxWidth={150} />
        ))}
      </SideScroll>
    </View>
  );
}
