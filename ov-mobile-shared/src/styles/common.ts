import type { ViewStyle } from 'react-native';
import { isIphoneX } from '../services/deviceShape';
import { accents, colors } from './colors';
import { responsive } from './responsive';
import { mediaTexts } from './text';

const shadow = (color: string, x: number, y: number, blur: number): ViewStyle => ({
  boxShadow: [{ offsetX: x, offsetY: y, blurRadius: blur, color }],
  elevation: 0,
});

export const styles = responsive({
  signInUpBG: { width: '100%', position: 'absolute', top: -100 },
  letterWrapper: {
    width: 120,
    height: 120,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    overflow: 'hidden',
    marginBottom: 64,
    borderColor: colors.shadowColor,
    ...shadow(colors.shadowColor, 0, 0, 25),
  },
  blueProBG: {
    width: 120,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.mainBlue,
  },
  proLetterInBox: {
    ...mediaTexts.manropeExtraBold,
    ...mediaTexts.TextH1,
    color: colors.white,
    textAlign: 'center',
  },
  blueLinkText: {
    ...mediaTexts.manropeMedium,
    ...mediaTexts.linkTextM,
    color: colors.primaryText,
    textAlign: 'center',
    marginTop: 20,
  },
  shadowBox: {
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.shadowColor,
    ...shadow(colors.shadowColor, 0, 5, 25),
  },
  card: {
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: [
      { offsetX: 0, offsetY: 1, blurRadius: 2, color: accents.cardEdgeShadow },
      { offsetX: 0, offsetY: 4, blurRadius: 16, color: accents.cardShadow },
    ],
  },
  stickyShadow: {
    backgroundColor: colors.white,
    borderColor: colors.shadowColor,
    ...shadow(colors.shadowColor2, 10, -5, 20),
  },
  headerShadow: {
    backgroundColor: colors.screenBG,
    borderColor: colors.shadowColor,
    ...shadow(colors.shadowColor, 0, 10, 20),
  },
  commonModalWrapper: {
    position: 'relative',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    paddingLeft: 24,
    paddingRight: 24,
    paddingTop: 44,
    backgroundColor: colors.white,
  },
  commonOverlayWrapper: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    paddingLeft: 24,
    paddingRight: 24,
    paddingTop: 36,
    paddingBottom: isIphoneX() ? 40 : 25,
    ...shadow(accents.sheetShadow, 0, 10, 0),
    elevation: 3,
  },
  commonSwipeBar: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    width: 48,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.swipeBg,
  },
  commonAptHeader: {
    ...mediaTexts.serifProExtraBold,
    ...mediaTexts.TextH1,
    color: colors.highContrast,
    marginBottom: 20,
  },
});
