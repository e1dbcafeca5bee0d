/*
 * Draws the strokes anew on a canvas, stores the picture under a temporary path and gives that
 * path back.
 */
import { createTemporaryPath, writeBlob } from './browserFiles';
import { canvasToBlob } from './canvasToBlob';
import type { Drawing } from './drawPicture';

export const drawPicture = async ({ strokes, type, width, height }: Drawing) => {
  const canvas = document.createElement('canvas');
  const scale = window.devicePixelRatio || 1;
  // Setting the size resets the context, so it comes before scale. At a ratio of 2, 300 by 200
  // becomes 600 by 400 pixels, while the strokes keep their own coordinates.
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const drawing = canvas.getContext('2d')!;
  drawing.scale(scale, scale);
  // The ground is painted first; afterwards it would cover the strokes.
  drawing.fillStyle = '#fff';
  drawing.fillRect(0, 0, width, height);
  drawing.lineCap = 'round';
  drawing.lineJoin = 'round';
  for (const stroke of strokes) {
    drawing.strokeStyle = stroke.color;
    drawing.lineWidth = stroke.width;
    drawing.stroke(new Path2D(stroke.path));
  }
  const path = createTemporaryPath(type);
  await writeBlob(path, await canvasToBlob(canvas, type));
  return path;
};
