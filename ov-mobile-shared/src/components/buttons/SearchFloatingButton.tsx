import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { accents, colors } from '../../styles/colors';
import type { glyphs } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';

type SearchFloatingButtonProps = {
  icon: keyof (typeof glyphs)['AntDesign'];
  onPress?: () => void;
  /** What a press does, for those who can't see the icon. */
  label?: string;
};

export function SearchFloatingButton({ icon, onPress, label = icon }: SearchFloatingButtonProps) {
  return (
    <SafeAreaView edges={{ bottom: 'additive' }} style={styles.corner}>
      <Press testId={`sf-btn-${icon}`} aria-label={label} onPress={onPress} style={styles.button}>
        <Icon type="AntDesign" name={icon} size={26} color="white" />
      </Press>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 16, bottom: 16 },
  button: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: colors.secondaryIcon,
    boxShadow: `0 4px 16px ${accents.thumbShadow}`,
  },
});
