import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextLink } from '../buttons/TextLink';
import { StarRow } from '../marks/StarRow';
import { Entry } from '../rows/Entry';

type CommonApptDetailBoxProps = {
  /** Who or what it is about: an `Avatar`, a `Bubble`, a card's picture. */
  start?: ReactNode;
  mainText: string;
  subText?: string;
  /** Of a feedback. */
  rating?: number;
  textBtnContent?: string;
  onPress?: () => void;
};

/** One detail of an appointment, for use in `Entries`. */
export function CommonApptDetailBox(props: CommonApptDetailBoxProps) {
  const { start, mainText, subText, rating, textBtnContent, onPress = () => {} } = props;
  return (
    <View>
      <Entry
        start={start}
        title={mainText}
        text={subText}
        button={textBtnContent && <TextLink text={textBtnContent} onPress={onPress} />}
      />
      {rating !== undefined && (
        <View style={styles.stars}>
          <StarRow value={rating} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ stars: { paddingHorizontal: 16, paddingBottom: 16 } });
