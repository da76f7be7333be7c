import { cropPicture } from './cropPicture';
import { element } from './element';
import type { pickMedia as Native } from './mediaPicker';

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
  // What the browser can't draw, such as pictures of some phones, goes as it is.
  const picked = file?.type.startsWith('image/') ? await cropPicture(file, round).catch(() => file) : file;
  if (!file || !picked) return undefined;
  return { uri: URL.createObjectURL(picked), name: file.name, type: picked.type, size: picked.size };
};
