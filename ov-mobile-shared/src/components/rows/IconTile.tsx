import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';

export type ActionRowProps = {
  title: string;
  onPress?: () => void;
  iconBackground?: Color;
  renderIcon?: (size: number, color: 'white', style: object) => ReactNode;
} & (Glyph<'iconName'> | { iconName?: undefined; type?: undefined });

/** The square with the icon in an action row. */
export function IconTile({ style, ...row }: ActionRowProps & { style: StyleProp<ViewStyle> }) {
  const { iconBackground, renderIcon, iconName, type } = row;
  return (
    <View
      style={[
        { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
        iconBackground && { backgroundColor: colorOf(iconBackground) },
        style,
      ]}
    >
      {renderIcon
        ? renderIcon(15, 'white', {})
        : iconName && <Icon {...glyph(iconName, type)} size={15} color="white" />}
    </View>
  );
}
