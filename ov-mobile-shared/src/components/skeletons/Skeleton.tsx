import { StyleSheet, View } from 'react-native';
import { accents } from '../../styles/colors';
import type { Drawing } from './drawings';
import { Sweep } from './Sweep';

type SkeletonProps = { drawing?: Drawing; count: number; testId?: string };

/** The layout of what is to come, in grey, one under the other. */
export function Skeleton({ drawing, count, testId }: SkeletonProps) {
  return (
    <View testID={testId} role="progressbar" aria-label="Loading" aria-live="polite" accessible style={styles.column}>
      {/* biome-ignore lint/suspicious/noArrayIndexKey: they are all the same */}
      {drawing && Array.from({ length: count }, (_, place) => <Item key={place} {...drawing} />)}
    </View>
  );
}

function Item({ box, canvases }: Drawing) {
  return (
    <View style={box}>
      {canvases.map(({ height, frame, shapes }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a drawing never changes
        <View key={place} style={frame}>
          <View style={[styles.canvas, { height }]}>
            {shapes.map((shape, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a drawing never changes
              <View key={index} style={[styles.shape, shape]} />
            ))}
            <Sweep
              from={-150}
              to={650}
              duration={2000}
              veil={frame?.backgroundColor ? accents.veilOnWhite : accents.veilOnScreen}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  canvas: { maxWidth: 500, overflow: 'hidden' },
  shape: { position: 'absolute', borderRadius: 3, backgroundColor: accents.skeletonHighlight },
});
