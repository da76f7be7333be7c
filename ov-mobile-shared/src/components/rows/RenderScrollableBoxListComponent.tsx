import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '../../styles/colors';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type Box = { title: string; duration: string };

type BoxListProps<Item extends Box> = { renderList?: readonly Item[]; onPress?: (item: Item) => void };

/** A strip of service boxes that scrolls sideways. */
export function RenderScrollableBoxListComponent<Item extends Box>({ renderList = [], onPress }: BoxListProps<Item>) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {renderList.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the boxes have no state, and two may read the same
        <Press key={index} onPress={() => onPress?.(item)} style={styles.box}>
          <Text color="primaryText">{item.title}</Text>
          <Text size="bodyTextExtraS" color="lowContrast">
            {item.duration} session
          </Text>
        </Press>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, marginTop: 16 },
  content: { justifyContent: 'space-evenly', alignItems: 'flex-start', paddingRight: 16 },
  box: { marginRight: 8, padding: 16, borderRadius: 8, backgroundColor: colors.whiteColor },
});
