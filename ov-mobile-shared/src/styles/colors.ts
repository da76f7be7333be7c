import { isDarkMode } from '../services/deviceShape';

const brand = { blue: [3, 116, 221], pink: [221, 3, 116] } as const;
const faded = (name: keyof typeof brand, opacity: number) => `rgba(${brand[name].join(', ')}, ${opacity})` as const;

/** The dark twins of the palette's adaptive colours. */
const dark = {
  mediumBlueDM: '#3D9BF2',
  darkerBlueDM: '#7CBFFD',
  mediumPinkDM: '#F0529C',
  darkerPinkDM: '#F78FBF',
  highContrastDM: '#F8FAFC',
  mediumContrastDM: '#C9D3DB',
  lowContrastDM: '#9BAAB6',
  primaryTextDM: '#1795FF',
  secondaryTextDM: '#FF5CAB',
  successTextDM: '#5FD37A',
  informationTextDM: '#8CA1FF',
  warningTextDM: '#FFB545',
  errorTextDM: '#FF8A7A',
  disableTextDM: '#5B6F7D',
  screenBGDM: '#0B1319',
  lowContrastBGDM: '#111C24',
  mediumContrastBGDM: '#1B2932',
  highContrastBGDM: '#263641',
  successBGDM: '#10301A',
  informationBGDM: '#151F4D',
  warningBGDM: '#3B2605',
  errorBGDM: '#3F1512',
  primaryColorBGDM: '#0B2B47',
  secondaryColorBGDM: '#42092A',
  primaryIconDM: '#1795FF',
  secondaryIconDM: '#FF4FA5',
  whiteIconDM: '#FFF',
  neutral100IconDM: '#C9D3DB',
  neutral300IconDM: '#9BAAB6',
  neutral500IconDM: '#F8FAFC',
  successIconDM: '#4CC85C',
  informationIconDM: '#7C93FF',
  warningIconDM: '#FFB545',
  errorIconDM: '#FF6B5E',
} as const;

const adaptive = <Light extends string, Dark extends string>(light: Light, darkTwin: Dark) =>
  isDarkMode() ? darkTwin : light;

/** The palette. */
export const colors = {
  ...dark,

  white: '#fff',
  whiteColor: '#fff',
  black: '#000',
  blue1: '#4FACFE',
  blue2: '#34B6FE',
  blue3: '#3FB2FE',
  lightestText: '#BCC5CD',
  lightText: '#969FA8',
  darkText: '#25345C',
  unSelect: '#D1D1D1',
  grey: '#757682',
  darkBlue: '#27355D',
  inputBorder: '#D5DCE2',
  inputPlaceholder: '#646C73',
  inputValue: '#25345C',
  lightRed: '#D53434',
  darkRed: '#A00F0F',
  blueGrey: '#515D7D',
  lightText1: '#8C8F98',
  lightText2: '#7D859D',
  starRatingColor: '#FFB545',

  mainBlue: '#0374DD',
  mainBlue80: faded('blue', 0.8),
  mainBlue60: faded('blue', 0.6),
  mainBlue40: faded('blue', 0.4),
  mainBlue20: faded('blue', 0.2),
  mainBlue10: faded('blue', 0.1),
  mainBlue05: faded('blue', 0.05),
  lightBlue: '#7CBFFD',
  mediumBlue: adaptive('#036AC9', dark.mediumBlueDM),
  darkerBlue: adaptive('#0052A6', dark.darkerBlueDM),

  mainPink: '#DD0374',
  mainPink80: faded('pink', 0.8),
  mainPink60: faded('pink', 0.6),
  mainPink40: faded('pink', 0.4),
  mainPink20: faded('pink', 0.2),
  mainPink10: faded('pink', 0.1),
  mainPink05: faded('pink', 0.05),
  mediumPink: adaptive('#D3006A', dark.mediumPinkDM),
  darkerPink: adaptive('#BF0056', dark.darkerPinkDM),

  borderColor: '#E7E8E9',
  borderColorLight: 'rgba(0, 0, 0, 0.09)',

  highContrast: adaptive('#111C24', dark.highContrastDM),
  mediumContrast: adaptive('#414E58', dark.mediumContrastDM),
  lowContrast: adaptive('#637888', dark.lowContrastDM),
  primaryText: adaptive('#005EBE', dark.primaryTextDM),
  secondaryText: adaptive('#DD0374', dark.secondaryTextDM),
  successText: adaptive('#16782E', dark.successTextDM),
  informationText: adaptive('#0A36FF', dark.informationTextDM),
  warningText: adaptive('#AD5400', dark.warningTextDM),
  errorText: adaptive('#AE1824', dark.errorTextDM),
  disableText: adaptive('#8BA0B0', dark.disableTextDM),

  screenBG: adaptive('#F8FAFC', dark.screenBGDM),
  lowContrastBG: adaptive('#FFF', dark.lowContrastBGDM),
  mediumContrastBG: adaptive('#F1F5F8', dark.mediumContrastBGDM),
  highContrastBG: adaptive('#EAF1F5', dark.highContrastBGDM),
  successBG: adaptive('#EBFCE4', dark.successBGDM),
  informationBG: adaptive('#EBEFFF', dark.informationBGDM),
  warningBG: adaptive('#FFF8E5', dark.warningBGDM),
  errorBG: adaptive('#FFF5F0', dark.errorBGDM),
  primaryColorBG: adaptive('#EBF4FC', dark.primaryColorBGDM),
  secondaryColorBG: adaptive('#FCEBF4', dark.secondaryColorBGDM),

  primaryIcon: adaptive('#0374DD', dark.primaryIconDM),
  secondaryIcon: adaptive('#DD0374', dark.secondaryIconDM),
  neutral50Icon: adaptive('#9BAAB6', dark.whiteIconDM),
  neutral100Icon: adaptive('#637888', dark.neutral100IconDM),
  neutral300Icon: adaptive('#414E58', dark.neutral300IconDM),
  neutral500Icon: adaptive('#111C24', dark.neutral500IconDM),
  successIcon: adaptive('#2DA834', dark.successIconDM),
  informationIcon: adaptive('#3B5EFF', dark.informationIconDM),
  warningIcon: adaptive('#FE9900', dark.warningIconDM),
  errorIcon: adaptive('#F53B2E', dark.errorIconDM),

  white04: 'rgba(255, 255, 255, 0.4)',
  shadowColor: 'rgba(0,0,0, 0.02)',
  overlayBg: 'rgba(17, 28, 36, 0.4)',
  swipeBg: 'rgba(17, 28, 36, 0.2)',
  shadowColor2: 'rgba(0,0,0, 0.09)',

  homeProviderImageBG: '#EDF5FD',
  homeServiceImageBG: '#FDEEF5',
  homeInviteImageBG: '#FFF6E6',
  homeChatImageBG: '#EEF8EF',
  homeGroupsImageBG: '#F0F4F7',
} as const;

/** Colours of single details, named by their job. They are no part of the palette. */
export const accents = {
  tabBadge: '#EC0D4E',
  bannerOff: '#b52424',
  bannerSocket: '#ee978c',
  bannerChat: '#ec7421',
  analysisIcon: '#5F7EFF',
  offerRingStart: '#FF9D2E',
  offerRingEnd: '#FFD84D',
  gradientStart: '#4FACFE',
  gradientMiddle: '#34b6fe',
  gradientEnd: '#00C8FE',
  gradientOffStart: '#D1D1D1',
  gradientOffEnd: '#EBEBEB',
  gradientOffText: '#575757',
  loaderVeil: 'rgba(255, 255, 255, 0.8)',
  greeting: '#27355d',
  skeleton: '#eeeeee',
  skeletonHighlight: '#dddddd',
  skeletonLine: '#B7D2E5',
  veilOnWhite: 'rgba(255, 255, 255, 0.5)',
  veilOnScreen: 'rgba(248, 250, 252, 0.5)',
  noVeil: 'rgba(255, 255, 255, 0)',
  drawerRule: '#F5F5F5',
  drawerTitle: '#25345C',
  sheetShadow: '#f5f5f5',
  online: '#51A365',
  offline: '#7d7d7d',
  ringTrack: '#f5f5f5',
  toastShadow: 'rgba(17, 28, 36, 0.12)',
  cardEdgeShadow: 'rgba(17, 28, 36, 0.04)',
  cardShadow: 'rgba(17, 28, 36, 0.05)',
  footerShadow: 'rgba(17, 28, 36, 0.1)',
  digitLine: '#ebebeb',
  toggleOn: 'rgb(227,227,227)',
  toggleOff: 'rgb(215,215,215)',
  controlEdge: '#7F919F',
  cancelButton: '#EF4444',
  thumbShadow: 'rgba(17, 28, 36, 0.2)',
  bandShade: 'rgba(17, 28, 36, 0.16)',
  playOverPicture: 'rgba(0, 0, 0, 0.6)',
} as const;

/** A colour is given by its name; a value serves too, for colours that come as data. */
export type Color = keyof typeof colors | keyof typeof accents | `#${string}` | `rgb${string}`;

const named: Record<string, string> = { ...accents, ...colors };
export const colorOf = (color: Color): string => named[color] ?? color;

/** How something stands, or what kind it is: its ground, and the words and the icon on it. */
export const tones = {
  plain: { ground: 'highContrastBG', text: 'mediumContrast', icon: 'neutral100Icon' },
  blue: { ground: 'primaryColorBG', text: 'primaryText', icon: 'primaryIcon' },
  pink: { ground: 'secondaryColorBG', text: 'darkerPink', icon: 'secondaryIcon' },
  good: { ground: 'successBG', text: 'successText', icon: 'successIcon' },
  waiting: { ground: 'warningBG', text: 'warningText', icon: 'warningIcon' },
  bad: { ground: 'errorBG', text: 'errorText', icon: 'errorIcon' },
} as const satisfies Record<string, Record<'ground' | 'text' | 'icon', Color>>;

export type Tone = keyof typeof tones;
