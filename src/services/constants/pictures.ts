export { HEADER_NORMAL, HEADER_X, MARGIN_NORMAL, MARGIN_X } from 'ov-mobile-shared/src/constants/layout';
export { PROGRESSBAR_COLOR_ARRAY } from 'ov-mobile-shared/src/constants/library';
export {
  AVATAR_COLOR_ARRAY,
  CHATBOT_DEFAULT_AVATAR,
  DEFAULT_AVATAR_COLOR,
  DEFAULT_GROUP_IMAGE,
  DEFAULT_IMAGE,
} from 'ov-mobile-shared/src/constants/pictures';
