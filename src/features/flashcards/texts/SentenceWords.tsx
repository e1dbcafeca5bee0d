import type { SentenceWord } from '@tavrel/models';
import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { LearnWordText } from './LearnWordText';
import { TextPieces } from './TextPieces';

type Props<Word> = {
  words: readonly Word[];
  /** For what stands between the words. */
  style: StyleProp<TextStyle>;
  isRTL?: boolean;
  renderWord: (word: Word) => ReactElement;
};

/** A sentence as the pieces of a wrapping row, with each word drawn as the caller wants it. */
export const SentenceWords = <
  Word extends Pick<SentenceWord, 'learn_txt' | 'post_learn_txt' | 'pre_learn_txt'>,
>({
  words,
  style,
  isRTL,
  renderWord,
}: Props<Word>) => {
  const toPiece = (text: string) => ({
    text,
    element: <LearnWordText text={text} style={style} />,
  });
  return (
    <TextPieces
      isRTL={isRTL}
      pieces={words.flatMap((word) => [
        toPiece(word.pre_learn_txt),
        { text: word.learn_txt, element: renderWord(word) },
        toPiece(word.post_learn_txt),
      ])}
    />
  );
};
