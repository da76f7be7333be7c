import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';

type SectionRowProps = { picture: PictureName; title: string; text: string; isDone: boolean; onPress: () => void };

/** A section of the check-in. One that is done is only told of. */
export function SectionRow({ picture, title, text, isDone, onPress }: SectionRowProps) {
  const color = isDone ? 'successText' : 'primaryText';
  const icon = <Icon name={isDone ? 'check-circle' : 'arrow-right'} size={18} color={color} />;
  const content = (
    <>
      <View testID="contribute-img">
        <Picture name={picture} size={64} />
      </View>
      <View style={styles.words}>
        <Text face="manropeBold" size="entryTitle">
          {title}
        </Text>
        <Text size="note" color="mediumContrast">
          {text}
        </Text>
        <View style={styles.state}>
          {isDone && icon}
          <Text face="manropeBold" size="note" color={color}>
            {isDone ? 'Check-in completed' : 'Do a check-in'}
          </Text>
          {!isDone && icon}
        </View>
      </View>
    </>
  );
  return isDone ? (
    <View style={styles.row}>{content}</View>
  ) : (
    <Press onPress={onPress} style={styles.row}>
      {content}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 14 },
  words: { flex: 1 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 8 },
});
