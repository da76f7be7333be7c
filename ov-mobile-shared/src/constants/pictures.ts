import { environmentConfig } from './environment';

// Media keys
export const DEFAULT_IMAGE = 'profileImages/testUser_defaultAvatar.png';
export const DEFAULT_GROUP_IMAGE = 'profileImages/testUser_defaultGroupAvatar.png';

/** A whole address: of chatbots, and of staff. */
export const CHATBOT_DEFAULT_AVATAR = environmentConfig.chatbotAvatarUrl;

/** Behind the initials of somebody without a picture. */
export const DEFAULT_AVATAR_COLOR = '#505D80';
/** The same in lists, by position. */
export const AVATAR_COLOR_ARRAY = ['#7a00e7', '#f78795', '#d97eff', '#2bb826', '#ff7f05'] as const;
export const OVERLAP_IMAGES_COUNT = 5;

export const VALID_IMAGE_TYPES = ['image/gif', 'image/jpeg', 'image/png'];
export const VALID_VIDEO_TYPES = [
  'video/x-flv',
  'video/mp4',
  'application/x-mpegURL',
  'video/MP2T',
  'video/3gpp',
  'video/quicktime',
  'video/x-msvideo',
  'video/x-ms-wmv',
];
