/*
 * Plays a word and lets the learner pick its spelling from up to three options. QuestionPage hands
 * down onAnswer, which takes the verdict of the picked option.
 */
import type { QuizVocabItemGuessFromAudio } from '@tavrel/models';
import { shuffle } from '@tavrel/utils/shuffle';
import { useState } from 'react';
import { ActivityInstruction } from '../ActivityPage';
import { activityStyles } from '../activityStyles';
import { LessonAudioButton } from '../LessonAudioButton';
import { OptionButtons } from '../OptionButtons';
import { QuestionPage } from '../QuestionPage';

type Props = { item: QuizVocabItemGuessFromAudio; onDone: () => void };

export const GuessFromAudioRenderer = ({ item, onDone }: Props) => {
  // Built once, so the order holds while the learner answers. Correctness goes by spelling, so
  // another word spelled like the asked one would count as right too.
  const [options] = useState(() =>
    shuffle([item.word, ...item.otherWords.slice(0, 2)]).map(({ word }) => ({
      text: word,
      isCorrect: word === item.word.word,
    })),
  );
  return (
    <QuestionPage onDone={onDone}>
      {(onAnswer) => (
        <>
          <ActivityInstruction>What do you hear?</ActivityInstruction>
          <LessonAudioButton path={item.word.audioUrl} style={activityStyles.centred} />
          <OptionButtons options={options} onOptionSelected={onAnswer} />
        </>
      )}
    </QuestionPage>
  );
};
