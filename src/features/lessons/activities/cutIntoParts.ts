/** Cuts a text at its blanks; one without any, into chunks of that size. */
export const cutIntoParts = (text: string, chunkSize: number): string[] => {
  if (text.includes(' ')) return text.split(' ');
  const count = Math.ceil(text.length / chunkSize);
  return Array.from({ length: count }, (_, index) =>
    text.slice(index * chunkSize, (index + 1) * chunkSize),
  );
};
