import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { PictureType } from './canvasToBlob';
import type { Stroke } from './drawingStrokes';

export type Drawing = {
  view: RefObject<View | null>;
  strokes: Stroke[];
  type: PictureType;
  width: number;
  height: number;
};

/** Writes the drawing into a temporary file and gives its path. */
export const drawPicture = ({ view, type }: Drawing): Promise<string> =>
  captureRef(view, { format: type, quality: 0.9, result: 'tmpfile' });
