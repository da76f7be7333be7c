import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { HEADER_12, HEADER_14_PRO, HEADER_NORMAL, HEADER_X } from '../constants/layout';

interface Size {
  width: number;
  height: number;
}

/** Either side: the device may be turned. */
const hasSide =
  (length: number) =>
  ({ width, height }: Size) =>
    height === length || width === length;

export const isIPhoneXSize = hasSide(812);
export const isIPhoneXrSize = hasSide(896);
export const isIPhone12ProSize = hasSide(844);
export const isIPhone12MaxSize = hasSide(926);

const window = () => Dimensions.get('window');
const isLater = () => isIPhone12ProSize(window()) || isIPhone12MaxSize(window());

export const isIphoneX = () =>
  Platform.OS === 'ios' && (isIPhoneXSize(window()) || isIPhoneXrSize(window()) || isLater());

/** The generations since differ in how much room the camera takes at the top. */
const notch = () => (Platform.OS === 'ios' ? (initialWindowMetrics?.insets.top ?? 0) : 0);
export const isIphone12 = () => notch() === 47;
export const isIphone14Pro = () => notch() > 50;

export function getHeaderHeight(): number {
  if (isIphone14Pro()) return HEADER_14_PRO;
  if (!isIphoneX()) return HEADER_NORMAL;
  return isLater() ? HEADER_12 : HEADER_X;
}

export const getTabMargin = () => (isIphoneX() && isLater() ? 42 : 0);

/** The app has one look, a light one. */
export const isDarkMode = () => false;
