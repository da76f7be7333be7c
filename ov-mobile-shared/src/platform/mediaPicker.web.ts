import { AlertUtil } from '../services/AlertUtil';
import { cropPicture } from './cropPicture';
import { element } from './element';
import type { pickMedia as Native } from './mediaPicker';

/** They go with the page. */
export const clearPictures = async () => {};

/** Browsers can draw these: one that can't be drawn is something else under a picture's name. */
const DRAWN = ['image/png', 'image/jpeg', 'image/gif', 'image/webp'];

/** The browser's own file dialog; on a phone it offers the camera. */
export const pickMedia: typeof Native = async ({ from, videos, round }) => {
  const input = element('input', {});
  input.type = 'file';
  input.accept = videos ? 'image/*,video/*' : 'image/*';
  if (from === 'camera') input.capture = 'environment';
  const file = await new Promise<File | undefined>((resolve) => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
  if (!file) return undefined;
  // What only some browsers can draw, such as pictures of some phones, goes as it is.
  const asItIs = () => (DRAWN.includes(file.type) ? 'unreadable' : file);
  const picked = file.type.startsWith('image/') ? await cropPicture(file, round).catch(asItIs) : file;
  if (picked === 'unreadable') AlertUtil.showErrorMessage('This file is not a picture');
  if (!picked || picked === 'unreadable') return undefined;
  return { uri: URL.createObjectURL(picked), name: file.name, type: picked.type, size: picked.size };
};
