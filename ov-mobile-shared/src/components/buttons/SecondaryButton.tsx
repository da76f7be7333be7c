import { StyleSheet, View } from 'react-native';
import { type Color, colorOf, colors } from '../../styles/colors';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

export type SecondaryButtonProps = {
  text: string;
  onPress?: () => void;
  bgColor?: Color;
  borderColor?: Color;
  textColor?: Color;
  /** The look of the choice that is not taken. It can still be pressed. */
  inactiveBtn?: boolean;
  iconBgColor?: Color;
  size?: number;
  color?: Color;
  testId?: string;
} & (
  | (Glyph<'iconLeft'> & { iconRight?: undefined })
  | (Glyph<'iconRight'> & { iconLeft?: undefined })
  | { iconLeft?: undefined; iconRight?: undefined; type?: undefined }
);

export function SecondaryButton({
  text,
  onPress,
  bgColor = 'primaryColorBG',
  borderColor = 'mainBlue40',
  textColor = 'primaryText',
  inactiveBtn,
  iconLeft,
  iconRight,
  iconBgColor = 'whiteColor',
  type,
  size,
  color,
  testId,
}: SecondaryButtonProps) {
  return (
    <Press
      testId={testId}
      onPress={() => onPress?.()}
      isOn={inactiveBtn === undefined ? undefined : !inactiveBtn}
      style={[
        styles.button,
        inactiveBtn ? styles.inactive : { backgroundColor: colorOf(bgColor), borderColor: colorOf(borderColor) },
      ]}
    >
      {iconLeft && (
        <View style={styles.left}>
          <Icon {...glyph(iconLeft, type)} size={size} color={color} />
        </View>
      )}
      <Text
        face="manropeMedium"
        color={inactiveBtn ? 'highContrast' : textColor}
        style={[
          styles.text,
          iconLeft && { paddingHorizontal: 44 },
          iconRight && { textAlign: 'left', paddingRight: 56 },
        ]}
      >
        {text}
      </Text>
      {iconRight && (
        <View style={[styles.tile, { backgroundColor: colorOf(iconBgColor) }]}>
          <Icon {...glyph(iconRight, type)} size={size} color={color} />
        </View>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: 64,
    justifyContent: 'center',
    marginBottom: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  inactive: { backgroundColor: colors.white, borderColor: colors.borderColor },
  text: { textAlign: 'center' },
  left: { position: 'absolute', left: 24 },
  tile: { position: 'absolute', right: 24, padding: 8, borderRadius: 8 },
});
