export type BlankOption = { text: string; isCorrect: boolean };

/**
 * Reads a sentence whose blank holds its choices, as in "She {{go|*goes}} home". Only the first blank
 * is asked, and only a star at the very beginning of a choice marks it as right.
 */
export const extractOptions = (sentence: string) => {
  const group = /\{\{(.*?)\}\}/.exec(sentence);
  const options = (group?.[1]?.split('|') ?? []).map(
    (piece): BlankOption => ({
      text: piece.replace('*', '').trim(),
      isCorrect: piece.startsWith('*'),
    }),
  );
  const rightOption = options.find(({ isCorrect }) => isCorrect);
  return {
    options,
    isMalformed: !rightOption,
    sentenceWithBlanks: sentence.replace(/\{\{.*?\}\}/g, '______'),
    answer: group ? sentence.replace(group[0], () => rightOption?.text ?? '') : undefined,
  };
};
