import { createHash } from 'node:crypto';

/** The same id for the same thing on every machine and after every start, in the form of a UUID. */
export const stableId = (...names: (string | number)[]) => {
  const hex = createHash('sha1').update(names.join('/')).digest('hex');
  const variant = ((Number.parseInt(hex[16]!, 16) & 3) | 8).toString(16);
  return [
    hex.slice(0, 8),
    hex.slice(8, 12),
    `5${hex.slice(13, 16)}`,
    variant + hex.slice(17, 20),
    hex.slice(20, 32),
  ].join('-');
};
