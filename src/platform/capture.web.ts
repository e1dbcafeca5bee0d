/*
 * Draws a shown view into a PNG in the browser's temporary files, and answers its file address.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { createTemporaryPath, writeBlob } from './browserFiles';

export const captureView = async (view: RefObject<View | null>) => {
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('The view to capture is not shown');
  const { toBlob } = await import('html-to-image');
  const picture = await toBlob(element);
  if (!picture) throw new Error('The view could not be drawn');
  const path = createTemporaryPath('png');
  // Awaited, so that the address can be read or displayed as soon as the caller has it.
  await writeBlob(path, picture);
  return `file://${path}`;
};
