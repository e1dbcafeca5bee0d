import { choosePhoto, takePhoto } from '#/platform/photos';
import type { ImagePickerResponse } from '../images/pickedPhotoPaths';

/** Both resolve when the picker closes, whatever came of it. */
export const fetchImageFromCamera = (): Promise<ImagePickerResponse> => takePhoto();
export const fetchImageFromLibrary = (): Promise<ImagePickerResponse> => choosePhoto();
