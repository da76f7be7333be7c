import { Platform, Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
import '../../styles/fonts';
import { type Glyph, glyphs, type IconType } from './glyphs';

export type IconProps = Glyph & { size?: number; color?: Color; style?: StyleProp<TextStyle> };

/** iOS knows a font by the name inside the file, Android by the name of the file. */
const family = (type: IconType): string =>
  type === 'SimpleLineIcons' && Platform.OS === 'ios' ? 'simple-line-icons' : type;

/** A glyph is decoration: the control that holds it says in words what it means. */
export function Icon({ name, type = 'Feather', size = 24, color = 'highContrast', style }: IconProps) {
  const codes: Record<string, number> = glyphs[type];
  return (
    <PlatformText
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[{ fontFamily: family(type), fontSize: size, lineHeight: size, color: colorOf(color) }, style]}
    >
      {String.fromCodePoint(codes[name] ?? 0x20)}
    </PlatformText>
  );
}
