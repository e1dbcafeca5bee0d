/*
 * Takes or chooses one photo with the system's screens and scales it down where `fitPhoto` asks
 * for it. Both ways end in `pick`, which answers with a uri, a cancellation or an error code.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { fitPhoto } from './photoSize';

export type PickedPhoto = { uri?: string; didCancel?: boolean; errorCode?: string };

const scaleDown = async ({ uri, width, height }: ImagePickerAsset) => {
  const size = fitPhoto(width, height);
  // A photo of 400 by 300 keeps its own file; one of 1200 by 900 is written anew as a jpeg of 600
  // by 450.
  if (size.width === width) return uri;
  const image = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
  return saved.uri;
};

const pick = async (open: () => Promise<ImagePickerResult>): Promise<PickedPhoto> => {
  try {
    const { assets } = await open();
    return assets?.[0] ? { uri: await scaleDown(assets[0]) } : { didCancel: true };
  } catch (error) {
    console.warn('The picture picker failed', error);
    return { errorCode: 'others' };
  }
};

/** One new photo of at most 600 by 600, not saved to the library. Never rejects. */
export const takePhoto = async (): Promise<PickedPhoto> => {
  // This runs outside the `try` of `pick`, so a failed request is caught here and counts as a
  // refusal.
  const { granted } = await requestCameraPermissionsAsync().catch(() => ({ granted: false }));
  return granted
    ? pick(() => launchCameraAsync({ mediaTypes: ['images'] }))
    : { errorCode: 'permission' };
};

/** One photo of the library, scaled down to at most 600 by 600. Never rejects. */
export const choosePhoto = (): Promise<PickedPhoto> =>
  pick(() => launchImageLibraryAsync({ mediaTypes: ['images'] }));
