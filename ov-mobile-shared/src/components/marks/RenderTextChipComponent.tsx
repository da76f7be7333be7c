import { View } from 'react-native';
import { SideScroll } from '../cards/SideScroll';
import { Chip } from './Chip';

type RenderTextChipProps = {
  renderList?: readonly string[] | null;
  /** The margin of what it stands in: 16 in a card. */
  edge?: number;
};

/** Topics side by side; the row scrolls sideways. */
export function RenderTextChipComponent({ renderList, edge }: RenderTextChipProps) {
  return (
    <View style={{ maxWidth: '100%', marginTop: 16 }}>
      <SideScroll edge={edge} gap={4}>
        {renderList?.map((text) => (
          <Chip key={text} text={text} maxWidth={150} />
        ))}
      </SideScroll>
    </View>
  );
}
