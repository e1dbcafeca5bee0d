/*
 * Builds the two questions about a word's picture on one shared question view. Each draws its
 * random choice once, turns it into a prompt or two buttons, and tells the view through answer
 * whether the tapped option was right. The tap colours come from the same comparison, so colour
 * and result can't disagree.
 */
import type { Image, SpecialWord } from '@tavrel/models';
import { useState } from 'react';
import { getAnswerColor } from '#/features/flashcards/quiz/answerColors';
import { BooleanQuestionButtons } from '#/features/flashcards/quiz/BooleanQuestionButtons';
import { TwoWordButtons } from '#/features/flashcards/quiz/TwoWordButtons';
import { get0Or1Random, getRandomElement } from '#/services/helpers';
import { t } from '#/texts/i18n';
import { type QuestionProps, QuestionView } from './QuestionView';
import { WordImage } from './WordImage';

type Props = QuestionProps & {
  word: SpecialWord;
  image?: Image;
  otherWords: readonly SpecialWord[];
};

/** Asks whether the picture shows this or another word. */
export const ThisIsAWordWithPictureQuestion = ({ word, image, otherWords, ...question }: Props) => {
  // Drawn once per mount, or each render could change the question. The word stands beside all the
  // others: with three others, a fair draw names the word itself in one of four cases.
  const [wordText] = useState(() => getRandomElement([word, ...otherWords])!.learn_txt);
  // Compares texts, not ids, so another word spelled the same also counts as true.
  const isTrue = wordText === word.learn_txt;
  return (
    <QuestionView
      {...question}
      subject={image ? <WordImage image={image} /> : null}
      prompt={t('WORD_FLASHCARD_CREATION_FLOW.thisIsWordQuestion', { wordText })}
      renderAnswers={(answer) => (
        <BooleanQuestionButtons
          onTrue={() => answer(isTrue)}
          onFalse={() => answer(!isTrue)}
          trueOptionBackgroundColorOnTap={getAnswerColor(isTrue)}
          falseOptionBackgroundColorOnTap={getAnswerColor(!isTrue)}
        />
      )}
    />
  );
};

/** Asks which of two words the picture shows. */
export const WhatsThisWithPictureQuestion = ({ word, image, otherWords, ...question }: Props) => {
  // If false, the word is on the second button, and onWord2 answers with !false, which is true.
  const [isWordFirst] = useState(() => get0Or1Random() === 0);
  // Needs at least one other word; the screen shows a failure view instead of the quiz when there
  // is none.
  const [distractor] = useState(() => getRandomElement(otherWords)!.learn_txt);
  return (
    <QuestionView
      {...question}
      subject={image ? <WordImage image={image} /> : null}
      prompt={t('WORD_FLASHCARD_CREATION_FLOW.whatsThisQuestion')}
      renderAnswers={(answer) => (
        <TwoWordButtons
          word1Text={isWordFirst ? word.learn_txt : distractor}
          word2Text={isWordFirst ? distractor : word.learn_txt}
          onWord1={() => answer(isWordFirst)}
          onWord2={() => answer(!isWordFirst)}
          word1BackgroundColorOnTap={getAnswerColor(isWordFirst)}
          word2BackgroundColorOnTap={getAnswerColor(!isWordFirst)}
        />
      )}
    />
  );
};
