export const isGUIDv4 = (text: string) => /^[a-z\d-]{14}4[a-z\d-]{21}$/i.test(text);

/** Not every script engine that we run on has a source of secure random numbers; ids need none. */
const getRandomBytes = () =>
  globalThis.crypto?.getRandomValues?.(new Uint8Array(16)) ??
  Uint8Array.from({ length: 16 }, () => Math.random() * 256);

export const createGUIDv4 = (): string => {
  const hex = Array.from(getRandomBytes(), (byte) => byte.toString(16).padStart(2, '0')).join('');
  const variant = '89ab'.charAt(Number.parseInt(hex.charAt(16), 16) % 4);
  return [
    hex.slice(0, 8),
    hex.slice(8, 12),
    `4${hex.slice(13, 16)}`,
    variant + hex.slice(17, 20),
    hex.slice(20),
  ].join('-');
};
