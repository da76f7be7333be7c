import { type ComponentRef, createContext, type Ref, useContext } from 'react';
import {
  Platform,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
import '../../styles/fonts';
import { faces, legacyFaces, sizes } from '../../styles/text';

const allFaces = { ...faces, ...legacyFaces };
export type FaceName = keyof typeof allFaces;
export type SizeName = keyof typeof sizes;

export type TextHandle = ComponentRef<typeof PlatformText>;

export type TextProps = PlatformTextProps & {
  ref?: Ref<TextHandle>;
  /** In a browser the text can then be given the focus. */
  tabIndex?: number;
  face?: FaceName;
  size?: SizeName;
  color?: Color;
  center?: boolean;
};

/** How much larger than drawn texts are. On a phone the system sees to it, and this stays 1. */
export const TextScale = createContext(1);

/** iOS makes texts three times as large: what is large already would break inside its words. */
const MOST = 2;

/** A text inside another one takes on all that it does not set itself. */
const Inside = createContext(false);

export function Text({ face, size, color, center, style, 'aria-live': live, ...rest }: TextProps) {
  const inside = useContext(Inside);
  const isLarge = rest.role === 'heading' || (size && sizes[size].fontSize >= 20);
  const { maxFontSizeMultiplier = isLarge ? MOST : undefined } = rest;
  const scale = Math.min(useContext(TextScale), maxFontSizeMultiplier || Number.POSITIVE_INFINITY);
  const isEven =
    center || face?.startsWith('serif') || rest.role === 'heading' || size === 'lead' || size === 'entryTitle';
  const isNote = size === 'note';
  const look: (TextStyle | undefined)[] = [
    face || !inside ? allFaces[face ?? 'manropeRegular'] : undefined,
    size || !inside ? sizes[size ?? 'bodyTextS'] : undefined,
    color || !inside ? { color: colorOf(color ?? 'highContrast') } : undefined,
    center ? { textAlign: 'center' } : undefined,
    isEven ? evenInBrowser : isNote ? fullInBrowser : undefined,
  ];
  const text = (
    <PlatformText
      {...(isEven ? even : isNote && full)}
      {...said(live)}
      {...rest}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={scaled([look, style], scale)}
    />
  );
  return inside ? text : <Inside value={true}>{text}</Inside>;
}

/** Android knows `aria-live` on boxes alone. */
const said = (live: PlatformTextProps['aria-live']) =>
  live &&
  (Platform.OS === 'web'
    ? { 'aria-live': live }
    : { accessibilityLiveRegion: live === 'off' ? ('none' as const) : live });

/** What stands centred, what speaks in serif, headings and the line below them: lines of one length. */
const even = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;
const evenInBrowser = Platform.OS === 'web' ? ({ textWrap: 'balance' } as TextStyle) : undefined;
/** The second lines of cards fill theirs, but leave no single word for the last one. */
const full = { lineBreakStrategyIOS: 'push-out' } as const;
const fullInBrowser = Platform.OS === 'web' ? ({ textWrap: 'pretty' } as TextStyle) : undefined;

export function scaled(style: PlatformTextProps['style'], scale: number): PlatformTextProps['style'] {
  if (scale === 1) return style;
  const { fontSize, lineHeight, ...rest } = StyleSheet.flatten(style) ?? {};
  return {
    ...rest,
    ...(fontSize && { fontSize: fontSize * scale }),
    ...(lineHeight && { lineHeight: lineHeight * scale }),
  };
}
