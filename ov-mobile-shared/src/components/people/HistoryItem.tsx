import { StyleSheet, View } from 'react-native';
import { getAvatar } from '../../services/avatars';
import type { Glyph } from '../icon/glyphs';
import { Bubble } from '../marks/Bubble';
import { PlatformImage } from '../pictures/PlatformImage';
import { Text } from '../text/Text';
import type { HistoryEntry } from './history';

type HistoryItemProps = {
  entry: HistoryEntry;
  /** "2004 - 2013". */
  dates?: string;
  /** The entry's own picture in place of the sign. */
  hasPicture?: boolean;
} & Glyph;

/** A school, a job or a clinic in a provider's past. */
export function HistoryItem({ entry, dates, hasPicture = false, ...icon }: HistoryItemProps) {
  const { name, place, image, description } = entry;
  return (
    <View style={styles.entry}>
      {hasPicture && image ? (
        <PlatformImage source={{ uri: getAvatar({ profilePicture: image }) }} style={styles.picture} />
      ) : (
        <Bubble {...icon} />
      )}
      <View style={styles.words}>
        <Text face="manropeBold">{name}</Text>
        {!!place && (
          <Text size="note" color="mediumContrast">
            {place}
          </Text>
        )}
        {!!dates && (
          <Text size="small" color="lowContrast">
            {dates}
          </Text>
        )}
        {!!description && (
          <Text size="note" color="mediumContrast" style={styles.description}>
            {description}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: 12, paddingTop: 8 },
  picture: { width: 48, height: 48, borderRadius: 12 },
  words: { flex: 1 },
  description: { marginTop: 6 },
});
