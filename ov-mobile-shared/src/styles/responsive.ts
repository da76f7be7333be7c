import { Dimensions, type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;
type Overrides<T> = { [Name in keyof T]?: Partial<ViewStyle & TextStyle & ImageStyle> };

/**
 * A style table that adapts to narrow phones: `responsive(base, [400, {…}], [320, {…}])`. A rule applies to windows of
 * at most its width and replaces only the properties that it names. The widest rule comes first, so the narrowest wins.
 * The window is measured once, when the table is built.
 */
export function responsive<T extends Styles>(base: T, ...rules: [maxWidth: number, overrides: Overrides<T>][]): T {
  const { width } = Dimensions.get('window');
  const table: Styles = { ...base };
  for (const [maxWidth, overrides] of rules)
    if (width <= maxWidth)
      for (const [name, properties] of Object.entries(overrides)) table[name] = { ...table[name], ...properties };
  return StyleSheet.create(table) as T;
}
