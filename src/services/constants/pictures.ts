import { AVATAR_COLOR_ARRAY } from 'ov-mobile-shared/src/constants/pictures';

export { HEADER_NORMAL, HEADER_X, MARGIN_NORMAL, MARGIN_X } from 'ov-mobile-shared/src/constants/layout';
export {
  AVATAR_COLOR_ARRAY,
  CHATBOT_DEFAULT_AVATAR,
  DEFAULT_AVATAR_COLOR,
  DEFAULT_GROUP_IMAGE,
  DEFAULT_IMAGE,
} from 'ov-mobile-shared/src/constants/pictures';

/** Of the library's topics, by position. */
export const PROGRESSBAR_COLOR_ARRAY = AVATAR_COLOR_ARRAY;
