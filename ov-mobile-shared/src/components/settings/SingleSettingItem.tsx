/*
 * Draws one row of the settings from a `SettingItem`. The item's flags choose its form:
 * `toggleable` puts a switch at the end, and `profileItem` puts an avatar at the start. An
 * ordinary row reports its press through the `onPress` prop, while a switch calls the item's own
 * `onToggle`.
 */
import { StyleSheet, View } from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
import { Avatar } from '../avatar/Avatar';
import { ToggleSwitch } from '../fields/ToggleSwitch';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Entry } from '../rows/Entry';

/** A row of the settings: it opens a screen, runs an action or is a switch. */
export type SettingItem<Screen extends string = string> = {
  title: string;
  des: string;
  screen?: Screen;
  /**
   * Not called from this row: `SettingsComponent` runs it when the item has no `screen`, which
   * takes precedence.
   */
  onPress?: () => void;
  iconColor?: Color;
  iconBGColor?: Color;
  /**
   * Takes away the chevron and the press on the row, so `screen` and `onPress` have no effect on
   * such an item.
   */
  toggleable?: boolean;
  /**
   * Also worded after `des`, as "enabled" or "disabled"; left out, it reads as "disabled".
   */
  checked?: boolean;
  onToggle?: () => void;
  /** The member's own: an initial takes the place of the icon. */
  profileItem?: boolean;
} & (Glyph<'iconName', 'iconType'> | { iconName?: undefined; iconType?: undefined });

export function SingleSettingItem({ settingItem, onPress }: { settingItem: SettingItem; onPress: () => void }) {
  const { title, des, toggleable, checked, onToggle } = settingItem;
  return (
    <Entry
      start={<Start {...settingItem} />}
      title={title}
      small={toggleable ? `${des} ${checked ? 'enabled' : 'disabled'}` : des}
      lines={2}
      chevron={!toggleable}
      onPress={toggleable ? undefined : onPress}
      button={
        toggleable && (
          <View style={styles.switch}>
            <ToggleSwitch
              label={title}
              switchOn={checked}
              onPress={onToggle}
              backgroundColorOn="mainPink"
              backgroundColorOff="neutral50Icon"
            />
          </View>
        )
      }
    />
  );
}

/**
 * Gets the whole item spread as props and picks what it needs. The colours apply to the icon
 * bubble alone.
 */
function Start({
  profileItem,
  title,
  iconName,
  iconType,
  iconColor = 'white',
  iconBGColor = 'neutral300Icon',
}: SettingItem) {
  // For the profile row `title` is the member's name, which is what the avatar is given.
  if (profileItem) return <Avatar user={{ name: title }} size={48} color={colorOf('mainBlue')} />;
  return (
    <View style={[styles.bubble, { backgroundColor: colorOf(iconBGColor) }]}>
      {iconName && <Icon {...glyph(iconName, iconType)} size={24} color={iconColor} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderBottomRightRadius: 6,
  },
  switch: { paddingRight: 16 },
});
