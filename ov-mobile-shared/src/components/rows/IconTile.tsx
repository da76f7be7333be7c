import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type Color, colorOf, type Tone, tones } from '../../styles/colors';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';

export type ActionRowProps = {
  title: string;
  onPress?: () => void;
  /** Colours tile and icon: `good` adds something, `bad` ends or deletes it. */
  tone?: Tone;
  /** Without a `tone`: the ground of a white icon, or of what `renderIcon` draws. */
  iconBackground?: Color;
  renderIcon?: (size: number, color: 'white', style: object) => ReactNode;
} & (Glyph<'iconName'> | { iconName?: undefined; type?: undefined });

/** The square with the icon in an action row. */
export function IconTile({ style, ...row }: ActionRowProps & { style: StyleProp<ViewStyle> }) {
  const { tone, renderIcon, iconName, type } = row;
  const ground = tone ? tones[tone].ground : row.iconBackground;
  const look = tone ? ({ size: 20, color: tones[tone].icon } as const) : ({ size: 15, color: 'white' } as const);
  return (
    <View
      style={[
        { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
        ground && { backgroundColor: colorOf(ground) },
        style,
      ]}
    >
      {renderIcon ? renderIcon(15, 'white', {}) : iconName && <Icon {...glyph(iconName, type)} {...look} />}
    </View>
  );
}
