import { StyleSheet } from 'react-native';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

interface TextLinkProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  /** It ends something: see `Press`. */
  isFinal?: boolean;
}

/** The other way on, below the main button. */
export function TextLink({ text, onPress, disabled, isFinal }: TextLinkProps) {
  return (
    <Press onPress={onPress} disabled={disabled} isFinal={isFinal} style={styles.link}>
      <Text face="manropeBold" size="linkTextM" color={disabled ? 'disableText' : 'primaryText'} center>
        {text}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center', alignSelf: 'center', paddingHorizontal: 16, paddingVertical: 8 },
});
