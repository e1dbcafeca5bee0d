import type { PickedPhoto } from '#/platform/photos';
import { config } from '#/ui-kit/config';

/** What the phone's camera or photo library answers with; a finished drawing comes in the same form. */
export type ImagePickerResponse = PickedPhoto;

export const formatPickerImagePathForAccess = ({ uri = '' }: ImagePickerResponse): string =>
  uri.replace('file://', '');

export const getImagePathFromPickerResponse = ({ uri }: ImagePickerResponse): string | undefined =>
  !uri || config.isIos || uri.startsWith('file://') ? uri || undefined : `file://${uri}`;
