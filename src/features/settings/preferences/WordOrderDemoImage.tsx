import type { ComponentProps } from 'react';
import { ImgLoader } from '#/images/ImgLoader';

/** A word order flashcard, as an example. */
export const WordOrderDemoImage = (props: Omit<ComponentProps<typeof ImgLoader>, 'source'>) => (
  <ImgLoader source="word_order_demo" resizeMode="contain" {...props} />
);
