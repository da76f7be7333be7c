import { mediaButtons } from 'ov-mobile-shared/src/styles/buttons';
import { colors as palette } from 'ov-mobile-shared/src/styles/colors';
import { commonText, faces, titles } from 'ov-mobile-shared/src/styles/text';

const {
  borderColor,
  borderColorLight,
  white04,
  shadowColor,
  shadowColor2,
  overlayBg,
  swipeBg,
  homeProviderImageBG,
  homeServiceImageBG,
  homeInviteImageBG,
  homeChatImageBG,
  homeGroupsImageBG,
  ...colors
} = palette;

/** The smaller set of tokens that older screens of the app draw with. */
export const AppStylesIndex = {
  Buttons: { mediaButtons },
  Colors: { colors },
  TextStyles: {
    commonText,
    ...titles,
    ManropeExtraBold: faces.manropeExtraBold,
    ManropeBold: faces.manropeBold,
    ManropeMedium: faces.manropeMedium,
    ManropeRegular: faces.manropeRegular,
    ManropeLight: faces.manropeLight,
    SerifProExtraBold: faces.serifProExtraBold,
    SerifProBold: faces.serifProBold,
    SerifProMedium: faces.serifProMedium,
    SerifProRegular: faces.serifProRegular,
  },
};
