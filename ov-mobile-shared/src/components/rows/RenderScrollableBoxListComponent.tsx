import { StyleSheet, View } from 'react-native';
import { styles as common } from '../../styles/common';
import { SideScroll } from '../cards/SideScroll';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type Box = { title: string; duration: string };

type BoxListProps<Item extends Box> = { renderList?: readonly Item[]; onPress?: (item: Item) => void };

/** A strip of service boxes that scrolls sideways. */
export function RenderScrollableBoxListComponent<Item extends Box>({ renderList = [], onPress }: BoxListProps<Item>) {
  return (
    <View style={{ marginTop: 2 }}>
      <SideScroll hasShadows>
        {renderList.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the boxes have no state, and two may read the same
          <Press key={index} onPress={() => onPress?.(item)} style={styles.box}>
            <Text face="manropeBold" size="cardName" color="primaryText">
              {item.title}
            </Text>
            <Text size="small" color="lowContrast">
              {item.duration} session
            </Text>
          </Press>
        ))}
      </SideScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...common.card, minWidth: 176, padding: 16 },
});
