export const BLANK_PLACEHOLDER = 'BLANK_PLACEHOLDER';

/** Reads the first blank of a sentence, written as {{a|*b|c}}: the star marks the right option. */
export const parseRedactedText = (text: string) => {
  const group = /\{\{([^}]+)\}\}/.exec(text);
  if (!group) return { correctOption: '', options: [], textWithBlank: text };
  const pieces = group[1]!.split('|').map((piece) => piece.trim());
  return {
    correctOption: pieces.find((piece) => piece.startsWith('*'))?.slice(1) ?? '',
    options: pieces.map((piece) => piece.replace(/^\*/, '')),
    textWithBlank: text.replace(group[0], BLANK_PLACEHOLDER),
  };
};
