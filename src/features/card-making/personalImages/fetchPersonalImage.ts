import type { ImagePickerResponse } from '#/features/flashcards/images/pickedPhotoPaths';
import { choosePhoto, takePhoto } from '#/platform/photos';

/** Both resolve when the picker closes, whatever came of it. */
export const fetchImageFromCamera = (): Promise<ImagePickerResponse> => takePhoto();
export const fetchImageFromLibrary = (): Promise<ImagePickerResponse> => choosePhoto();
