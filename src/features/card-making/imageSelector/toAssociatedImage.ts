import type { Image } from '@tavrel/models';

/** What the service keeps of a chosen picture. */
export const toAssociatedImage = ({
  url,
  thumbnailUrl,
  private: isPrivate,
  hash,
}: Image): Image => ({
  url,
  ...(thumbnailUrl !== undefined && { thumbnailUrl }),
  ...(isPrivate !== undefined && { private: isPrivate }),
  ...(hash !== undefined && { hash }),
});
