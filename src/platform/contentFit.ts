/** The resize modes of pictures and videos, as browsers and the media libraries name them. */
export const CONTENT_FIT = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'none',
} as const;
