import { ActivityIndicator, StyleSheet } from 'react-native';
import { mediaButtons } from '../../styles/buttons';
import { accents, colors } from '../../styles/colors';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type GradientButtonProps = {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  testId?: string;
};

export function GradientButton({ text, onPress, disabled = false, isLoading = false, testId }: GradientButtonProps) {
  return (
    <Press
      testId={testId}
      disabled={disabled}
      onPress={() => onPress?.()}
      aria-label={text}
      aria-busy={isLoading}
      style={[mediaButtons.startButtonBG, styles.body, disabled ? styles.off : styles.on]}
    >
      {isLoading ? (
        <ActivityIndicator aria-hidden color={colors.white} />
      ) : (
        <Text face="robotoBold" color={disabled ? 'gradientOffText' : 'white'} style={styles.text}>
          {text}
        </Text>
      )}
    </Press>
  );
}

const gradient = (...stops: string[]) => ({ backgroundImage: `linear-gradient(to top right, ${stops.join(', ')})` });

const styles = StyleSheet.create({
  body: { height: undefined, minHeight: 50, paddingHorizontal: 16, paddingVertical: 8 },
  on: gradient(accents.gradientStart, accents.gradientMiddle, accents.gradientEnd),
  off: gradient(accents.gradientOffStart, accents.gradientOffEnd, accents.gradientOffEnd),
  text: { fontSize: 13, lineHeight: 18, letterSpacing: 0.7, textAlign: 'center', textTransform: 'uppercase' },
});
