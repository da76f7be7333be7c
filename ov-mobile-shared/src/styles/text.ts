import type { TextStyle } from 'react-native';
import { responsive } from './responsive';

const face = <T extends string>(fontFamily: T) => ({ fontFamily });
const size = (fontSize: number, lineHeight: number, letterSpacing: number) => ({ fontSize, lineHeight, letterSpacing });

/** A face has its own font file: weights are never set beside it. */
export const faces = {
  manropeExtraBold: face('Manrope-ExtraBold'),
  manropeBold: face('Manrope-Bold'),
  manropeMedium: face('Manrope-Medium'),
  manropeRegular: face('Manrope-Regular'),
  manropeLight: face('Manrope-Light'),
  serifProExtraBold: face('SourceSerifPro-Black'),
  serifProBold: face('SourceSerifPro-Bold'),
  serifProMedium: face('SourceSerifPro-SemiBold'),
  serifProRegular: face('SourceSerifPro-Regular'),
};

/** The faces of older screens. */
export const legacyFaces = {
  roboto: face('Roboto-Regular'),
  robotoBold: face('Roboto-Bold'),
  robotoItalic: face('Roboto-Italic'),
  robotoBoldItalic: face('Roboto-BoldItalic'),
  openSans: face('OpenSans-Regular'),
};

export const sizes = {
  TextH1: size(34, 48, 1),
  TextH2: size(28, 39, 0.7),
  TextH3: size(24, 28.8, 0.5),
  TextH4: size(20, 28, 0.5),
  TextH5: size(17, 25.5, 0.5),
  TextH6: size(14, 21, 1.5),
  TextH7: size(15, 24, 0.25),
  subTextL: size(17, 27, 0.75),
  subTextM: size(15, 21, 0.5),
  subTextS: size(13, 22, 0.75),
  bodyTextL: size(20, 30, 0.75),
  bodyTextM: size(17, 27, 0.25),
  bodyTextS: size(15, 25, 0.25),
  bodyTextExtraS: size(13, 22, 0.25),
  captionText: size(13, 22, 0.25),
  overlineTextM: size(13, 22, 1),
  overlineTextS: size(12, 20, 1.25),
  buttonTextL: size(17, 24, 0.25),
  buttonTextM: size(15, 21, 0.5),
  buttonTextS: size(13, 18, 0.5),
  linkTextL: size(17, 24, 0.25),
  linkTextM: size(15, 21, 0.5),
  linkTextS: size(13, 18, 0.5),
  inputPlaceholder: size(17, 24, 0.5),
  inputText: size(15, 21, 0.5),
  inputLabel: size(13, 18, 0.25),

  // pages, entries and cards
  pageTitle: size(28, 36, 0),
  lead: size(17, 26, 0.25),
  entryTitle: size(17, 24, 0.25),
  cardName: size(15, 21, 0.25),
  note: size(15, 22, 0.25),
  small: size(13, 20, 0.25),
};

export const commonText: TextStyle = legacyFaces.roboto;

export const titles = responsive(
  {
    mainTitle: { ...commonText, fontSize: 24, marginTop: 10, maxWidth: '75%' },
    subTitle: { ...legacyFaces.openSans, fontSize: 14, textAlign: 'left', maxWidth: '70%' },
    largeTitle: { ...legacyFaces.roboto, fontSize: 36, fontWeight: '500', textAlign: 'center' },
  } satisfies Record<string, TextStyle>,
  [
    400,
    {
      mainTitle: { fontSize: 18, marginTop: 10, marginBottom: 10, maxWidth: '85%' },
      subTitle: { fontSize: 12, lineHeight: 16, marginBottom: 15, maxWidth: '80%' },
    },
  ],
);

/** The type scale: a text merges one face, one size and a colour, then its own alignment and margins. */
export const mediaTexts = { ...faces, ...sizes, ...titles };
