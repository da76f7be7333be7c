import type { ConnectionType, Key } from '../api/records';
import { CHATBOT_DEFAULT_AVATAR, DEFAULT_IMAGE, VALID_IMAGE_TYPES, VALID_VIDEO_TYPES } from '../constants/pictures';
import { S3_BUCKET_LINK } from '../constants/services';

const STAFF = ['ADMIN', 'BILLING_SUPPORT', 'CARE_NAVIGATOR'];

/** The address of somebody's picture. Staff share one. */
export function getAvatar({ type, profilePicture }: { type?: ConnectionType; profilePicture?: Key | null }): string {
  if (type && STAFF.includes(type)) return CHATBOT_DEFAULT_AVATAR;
  return checkImageUrl(profilePicture) ? (profilePicture ?? '') : S3_BUCKET_LINK + (profilePicture || DEFAULT_IMAGE);
}

/** What stands for somebody without a picture: the first character of the name, be it a letter or an emoji. */
export const initialOf = (name: string) => (Array.from(name.trim())[0] ?? '').toUpperCase();

/** The same picture in its full size, for large views. */
export const fullSize = <Picture extends string | null | undefined>(picture: Picture) =>
  picture?.replace('_thumbnail', '');

/** Whether a picture is named by its whole address, on the web or on this device, and not by its media key. */
export function checkImageUrl(picture: string | null | undefined): boolean | undefined {
  return picture ? /^[a-z]+:/i.test(picture) : undefined;
}

export const isImage = (mimeType: string) => VALID_IMAGE_TYPES.includes(mimeType);
export const isVideo = (mimeType: string) => VALID_VIDEO_TYPES.includes(mimeType);
