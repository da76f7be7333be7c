import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { type PictureName, pictures } from 'ov-mobile-shared/src/components/pictures/pictures';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { View } from 'react-native';

/** Each picture at three sizes: it has to hold at the smallest. */
export function PicturesPage() {
  return (Object.keys(pictures) as PictureName[]).map((name) => (
    <View key={name} style={{ flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 }}>
      <Picture name={name} size={120} />
      <Picture name={name} size={56} />
      <Picture name={name} size={32} />
      <Text size="captionText" color="lowContrast" style={{ flexShrink: 1 }}>
        {name}
      </Text>
    </View>
  ));
}
