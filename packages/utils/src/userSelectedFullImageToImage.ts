/*
 * Turns a user's choice of image, with its size and offsets, into a flat `Image`. A deleted image
 * keeps its id and size but loses its thumbnail and shows the given replacement. Private takes
 * both a user id and a source.
 */
import type { Image } from '@tavrel/models';

export type UserSelectedFullImage = {
  id: string;
  userId?: string;
  height: number;
  width: number;
  xOffset: number;
  yOffset: number;
  image: Pick<Image, 'deleted_at' | 'source' | 'thumbnailUrl' | 'url'>;
};

export const userSelectedFullImageToImage = ({
  notAvailableImageUrl,
  userImage: { height, id, image, userId, width, xOffset, yOffset },
}: {
  notAvailableImageUrl: string;
  userImage: UserSelectedFullImage;
}): Image => ({
  height,
  id,
  private: Boolean(userId && image.source),
  thumbnailUrl: image.deleted_at ? undefined : image.thumbnailUrl,
  url: image.deleted_at ? notAvailableImageUrl : image.url,
  width,
  x_offset: xOffset,
  y_offset: yOffset,
});
