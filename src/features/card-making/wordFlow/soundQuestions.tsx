/*
 * Shows two questions about a recording, both laid out by QuestionView: which of two words is
 * heard, and whether a named word is heard. A shared hook draws the distractor and the coin flips;
 * each component turns them into the recording to play and the right answer. Each button passes
 * QuestionView's `answer` callback a boolean telling whether that tap was right.
 */
import type { SpecialWord } from '@tavrel/models';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AudioButton } from '#/features/flashcards/audio/AudioButton';
import { getAnswerColor } from '#/features/flashcards/quiz/answerColors';
import { BooleanQuestionButtons } from '#/features/flashcards/quiz/BooleanQuestionButtons';
import { TwoWordButtons } from '#/features/flashcards/quiz/TwoWordButtons';
import { get0Or1Random, getRandomElement } from '#/services/helpers';
import { t } from '#/texts/i18n';
import { type QuestionProps, QuestionView } from './QuestionView';

type Props = QuestionProps & { word: SpecialWord; otherWords: readonly SpecialWord[] };

/**
 * Without a recording it renders nothing, and the question stands without a play button.
 */
const Sound = ({ url }: { url?: string }) =>
  url ? (
    <View style={styles.sound}>
      <AudioButton autoPlay url={url} />
    </View>
  ) : null;

const useSoundQuestion = (otherWords: readonly SpecialWord[]) => {
  // The lazy initializer draws once per mount, so a re-render cannot change the recording or the
  // button order mid-question. `otherWords` must hold at least one word, because fields of the
  // distractor are read.
  const [choices] = useState(() => ({
    distractor: getRandomElement(otherWords)!,
    isWordPlayed: get0Or1Random() === 0,
    isWordFirst: get0Or1Random() === 0,
  }));
  return choices;
};

/** Asks which of two words is spoken. */
export const WhatWordDoYouHearWithAudioQuestion = ({ word, otherWords, ...question }: Props) => {
  const { distractor, isWordFirst, isWordPlayed } = useSoundQuestion(otherWords);
  // The first button is right when both flips agree. With `isWordFirst` false and `isWordPlayed`
  // true the word stands second, so this is false and `onWord2` answers true.
  const isFirstPlayed = isWordFirst === isWordPlayed;
  const [word1, word2] = isWordFirst ? [word, distractor] : [distractor, word];
  return (
    <QuestionView
      {...question}
      subject={<Sound url={(isWordPlayed ? word : distractor).audio_url} />}
      prompt={t('WORD_FLASHCARD_CREATION_FLOW.whatDoYouHearQuestion')}
      renderAnswers={(answer) => (
        <TwoWordButtons
          word1Text={word1.learn_txt}
          word2Text={word2.learn_txt}
          onWord1={() => answer(isFirstPlayed)}
          onWord2={() => answer(!isFirstPlayed)}
          word1BackgroundColorOnTap={getAnswerColor(isFirstPlayed)}
          word2BackgroundColorOnTap={getAnswerColor(!isFirstPlayed)}
        />
      )}
    />
  );
};

/** Asks whether it is the word that is spoken. */
export const WordBeingPlayedWithAudioQuestion = ({ word, otherWords, ...question }: Props) => {
  const { distractor, isWordPlayed } = useSoundQuestion(otherWords);
  return (
    <QuestionView
      {...question}
      subject={<Sound url={(isWordPlayed ? word : distractor).audio_url} />}
      prompt={t('WORD_FLASHCARD_CREATION_FLOW.theWordBeingPlayedQuestion', {
        wordText: word.learn_txt,
      })}
      renderAnswers={(answer) => (
        <BooleanQuestionButtons
          onTrue={() => answer(isWordPlayed)}
          onFalse={() => answer(!isWordPlayed)}
          trueOptionBackgroundColorOnTap={getAnswerColor(isWordPlayed)}
          falseOptionBackgroundColorOnTap={getAnswerColor(!isWordPlayed)}
        />
      )}
    />
  );
};

const styles = StyleSheet.create({ sound: { marginVertical: 40 } });
