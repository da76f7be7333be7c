import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { type PictureName, pictures } from 'ov-mobile-shared/src/components/pictures/pictures';
import { View } from 'react-native';
import { Sample } from './parts';

/** Each picture at three sizes: it has to hold at the smallest. */
export function PicturesPage() {
  return (Object.keys(pictures) as PictureName[]).map((name) => (
    <Sample key={name} name={name}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>
        <Picture name={name} size={120} />
        <Picture name={name} size={56} />
        <Picture name={name} size={32} />
      </View>
    </Sample>
  ));
}
