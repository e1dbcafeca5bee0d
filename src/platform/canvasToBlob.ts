/**
 * Writes a canvas out as a JPEG or PNG blob, and rejects when the browser yields none.
 */
export type PictureType = 'jpg' | 'png';

export const canvasToBlob = (canvas: HTMLCanvasElement, type: PictureType): Promise<Blob> =>
  new Promise((resolve, reject) =>
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error('The picture could not be written'))),
      type === 'jpg' ? 'image/jpeg' : 'image/png',
      0.9,
    ),
  );
