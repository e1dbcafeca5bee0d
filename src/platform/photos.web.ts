/*
 * Gets an image through a hidden file input, redraws it on a canvas at the size `fitPhoto` gives
 * and writes it as a jpeg to a temporary path. `pick` turns a closed chooser into `didCancel` and
 * a failure on the way into an error code.
 */
import { createTemporaryPath, writeBlob } from './browserFiles';
import { canvasToBlob } from './canvasToBlob';
import { fitPhoto } from './photoSize';
import type { PickedPhoto } from './photos';

const chooseFile = (capture?: 'environment') =>
  new Promise<File | undefined>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (capture) input.setAttribute('capture', capture);
    input.hidden = true;
    const settle = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener('change', settle);
    // A closed chooser fires no `change`; without this the promise would stay open and the input
    // in the page.
    input.addEventListener('cancel', settle);
    document.body.append(input);
    input.click();
  });

const store = async (file: File) => {
  // Rejects for a file that the browser can't decode, which `pick` answers with `others`.
  const bitmap = await createImageBitmap(file);
  const { width, height } = fitPhoto(bitmap.width, bitmap.height);
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const drawing = canvas.getContext('2d')!;
  // Jpeg knows no transparency and would turn it black.
  drawing.fillStyle = '#fff';
  drawing.fillRect(0, 0, width, height);
  drawing.drawImage(bitmap, 0, 0, width, height);
  // Frees the decoded pixels now, not at some later garbage collection.
  bitmap.close();
  const path = createTemporaryPath('jpg');
  await writeBlob(path, await canvasToBlob(canvas, 'jpg'));
  return path;
};

const pick = async (capture?: 'environment'): Promise<PickedPhoto> => {
  try {
    const file = await chooseFile(capture);
    return file ? { uri: `file://${await store(file)}` } : { didCancel: true };
  } catch (error) {
    console.warn('The picture could not be read', error);
    return { errorCode: 'others' };
  }
};

export const takePhoto = () => pick('environment');
export const choosePhoto = () => pick();
