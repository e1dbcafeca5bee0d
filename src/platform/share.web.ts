/*
 * Shares a file through the browser's own dialog, or downloads it where the browser can't share
 * it.
 */
import { readBlob } from './browserFiles';
import { fileNameOnly } from './fileNames';
import type { ShareContent, ShareResult } from './share';

const download = (file: File) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  // The download may still be reading the address after the click, so it stays valid for a minute.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

export const share = async (content: ShareContent): Promise<ShareResult> => {
  const { url, type, filename, message, subject, title } = content;
  const file = new File([await readBlob(url)], fileNameOnly(filename), { type });
  const shared = { files: [file], text: message, title: title ?? subject };
  // A browser without canShare takes this way too.
  if (!navigator.canShare?.(shared)) {
    download(file);
    return { success: true, message: 'download' };
  }
  await navigator.share(shared);
  return { success: true, message: 'browser' };
};
