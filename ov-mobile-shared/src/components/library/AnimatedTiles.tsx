import { StyleSheet, View } from 'react-native';
import { Card } from '../cards/Card';
import { Animation } from '../pictures/Animation';
import { Text } from '../text/Text';

type TileProps = { onPress: () => void };

/** Two tiles that fit beside each other. */
export const AnimatedLearningLibView = ({ onPress }: TileProps) => (
  <Tile name="learning-library" caption="Learning Library" onPress={onPress} />
);
export const AnimatedProgressReportEntry = ({ onPress }: TileProps) => (
  <Tile name="progress-report" caption="Progress Report" onPress={onPress} />
);

function Tile({
  name,
  caption,
  onPress,
}: TileProps & { name: 'learning-library' | 'progress-report'; caption: string }) {
  return (
    <View style={styles.tile}>
      <Card flush testId={name} onPress={onPress}>
        <View style={styles.content}>
          <Animation name={name} size={[190, 130]} />
          <Text face="manropeMedium" size="small" center>
            {caption}
          </Text>
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: '45%' },
  content: { alignItems: 'center', paddingBottom: 12 },
});
