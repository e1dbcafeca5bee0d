let count = 0;

/** Unique within this run and unlikely to meet a name of another. */
export const createTemporaryName = (extension: string) => {
  count += 1;
  return `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}-${count}.${extension}`;
};

/** A name that came from outside, without anything that could lead to another folder. */
export const fileNameOnly = (name: string): string => {
  const last = name.split(/[/\\]/).pop()!.replaceAll('\0', '');
  return /^\.*$/.test(last) ? 'file' : last;
};
