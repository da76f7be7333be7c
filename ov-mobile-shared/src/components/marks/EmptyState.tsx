import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Animation, moves } from '../pictures/Animation';
import { Picture } from '../pictures/Picture';
import type { PictureName } from '../pictures/pictures';
import { withLinks } from '../text/links';
import { Text } from '../text/Text';

type EmptyStateProps = {
  picture?: PictureName;
  title: string;
  text?: ReactNode;
  /** The way on from here: "Try again", "Find a provider". */
  buttonText?: string;
  onPress?: () => void;
};

/** In place of a list that has nothing to show, or that could not be loaded. */
export function EmptyState({ picture = 'quibly', title, text, buttonText, onPress }: EmptyStateProps) {
  return (
    <View style={styles.state}>
      {moves(picture) ? <Animation name={picture} size={160} /> : <Picture name={picture} size={160} />}
      <Text role="heading" face="serifProBold" size="TextH4" center>
        {title}
      </Text>
      {text && (
        <Text color="mediumContrast" center>
          {typeof text === 'string' ? withLinks(text) : text}
        </Text>
      )}
      {buttonText && (
        <View style={styles.button}>
          <PrimaryButton text={buttonText} onPress={onPress} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  button: { width: '100%', maxWidth: 320, marginTop: 12 },
});
