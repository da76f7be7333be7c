import { mediaButtons } from './buttons';
import { colors } from './colors';
import { styles } from './common';
import { commonText, mediaTexts } from './text';

export const Colors = { colors };
export const TextStyles = { commonText, mediaTexts };
export const CommonStyles = { styles };
export const Buttons = { mediaButtons };
export const Variables = { variables: {} };
