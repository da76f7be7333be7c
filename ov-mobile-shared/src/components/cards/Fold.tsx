import { createContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { useRevealed } from '../page/reveal';
import { PlatformImage } from '../pictures/PlatformImage';
import { type PictureSource, sourceOf } from '../pictures/pictures';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { Card } from './Card';

type FoldProps = {
  title: string;
  picture?: PictureSource;
  isOpen: boolean;
  onPress: () => void;
  /** `Choice`s reach its edges; anything else stands in `padded`. */
  children?: ReactNode;
  /** Keeps the content off the edges: chips, a text. */
  padded?: boolean;
};

/** Choices in a fold are drawn as its lines. */
export const Folded = createContext(false);

/** A heading that opens and closes what belongs to it. */
export function Fold({ title, picture, isOpen, onPress, children, padded = false }: FoldProps) {
  return (
    <View ref={useRevealed(isOpen)}>
      <Card flush>
        <Press aria-expanded={isOpen} onPress={onPress} style={styles.heading}>
          {picture && <PlatformImage source={sourceOf(picture)} fit="contain" style={styles.picture} />}
          <Text face="manropeBold" size="entryTitle" style={styles.title}>
            {title}
          </Text>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color="neutral100Icon" />
        </Press>
        {isOpen && (
          <Folded value={true}>
            <View style={padded && styles.padded}>{children}</View>
          </Folded>
        )}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72, padding: 12, paddingHorizontal: 16 },
  picture: { width: 48, height: 48 },
  title: { flex: 1 },
  padded: { gap: 12, paddingHorizontal: 16, paddingBottom: 20 },
});
