import { Image } from 'expo-image';
import type { ImageOrVideo } from 'react-native-image-crop-picker';

export interface PickOptions {
  from: 'camera' | 'gallery';
  /** The gallery shows videos too. They are not cropped. */
  videos?: boolean;
  /** The picture will show in a circle. */
  round?: boolean;
}

export interface PickedFile {
  uri: string;
  name?: string;
  /** MIME type. */
  type?: string;
  /** Bytes. */
  size: number;
}

/** What the member does not let the app use. */
export interface Refusal {
  refused: 'Camera' | 'Photo library';
}

const REFUSALS: Record<string, Refusal> = {
  E_NO_CAMERA_PERMISSION: { refused: 'Camera' },
  E_NO_LIBRARY_PERMISSION: { refused: 'Photo library' },
};

/** Lets the member take or choose a picture, and cut it as they like. Nothing comes back when they leave. */
export async function pickMedia({ from, videos, round }: PickOptions): Promise<PickedFile | Refusal | undefined> {
  const cropped = {
    mediaType: 'photo' as const,
    cropping: true,
    freeStyleCropEnabled: !round,
    cropperCircleOverlay: round,
    // The frame to begin with, and the most that the picture may have: an insurance card stays readable.
    width: 1200,
    height: round ? 1200 : 1600,
    forceJpg: true,
  };
  const { openCamera, openCropper, openPicker } = await import('react-native-image-crop-picker');
  try {
    if (from === 'camera') return toFile(await openCamera(cropped));
    if (!videos) return toFile(await openPicker(cropped));
    // A gallery that is to crop shows no videos.
    const picked = toFile(await openPicker({ mediaType: 'any', forceJpg: true }));
    if (!picked.type?.startsWith('image/')) return picked;
    return { ...toFile(await openCropper({ ...cropped, path: picked.uri })), name: picked.name };
  } catch (error) {
    const { code = '' } = error as { code?: string };
    if (code === 'E_PICKER_CANCELLED') return undefined;
    if (REFUSALS[code]) return REFUSALS[code];
    throw error;
  }
}

/** Removes the pictures that were taken, chosen or seen from the phone's caches. */
export async function clearPictures() {
  const { clean } = await import('react-native-image-crop-picker');
  await Promise.allSettled([clean(), Image.clearMemoryCache(), Image.clearDiskCache()]);
}

const toFile = ({ path, filename, mime, size }: ImageOrVideo): PickedFile => ({
  uri: path.startsWith('/') ? `file://${path}` : path,
  name: filename,
  type: mime,
  size,
});
