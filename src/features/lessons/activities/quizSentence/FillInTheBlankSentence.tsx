/*
 * Asks the learner to pick the word that fills the gap in a sentence, with audio, image and hint
 * to help. The sentence is parsed on each render into options and a text with blanks. A pick is
 * passed up through onInteraction, and the translation appears only from then on, so that it does
 * not give the answer away.
 */
import type { QuizSentenceOrPhraseFillInTheBlank } from '@tavrel/models';
import { useState } from 'react';
import { Text } from 'react-native';
import { ActivityInstruction } from '../ActivityPage';
import { activityStyles } from '../activityStyles';
import { BrokenQuestion } from '../BrokenQuestion';
import { extractOptions } from '../extractOptions';
import { HintBox } from '../HintBox';
import { LessonAudioButton } from '../LessonAudioButton';
import { WholeLessonImage } from '../LessonImage';
import { OptionButtons } from '../OptionButtons';

type Props = {
  item: QuizSentenceOrPhraseFillInTheBlank;
  onInteraction: (isCorrect: boolean) => void;
};

export const FillInTheBlankSentence = ({ item, onInteraction }: Props) => {
  const { completionHintForRedactedWord, sentence, sentenceWithRedactedWordForQuiz } = item;
  const [isAnswered, setIsAnswered] = useState(false);
  const { isMalformed, options, sentenceWithBlanks } = extractOptions(
    sentenceWithRedactedWordForQuiz,
  );
  // The return must stay below useState, since hooks have to run in the same order on each render.
  // A question that cannot be read counts as wrong once the learner continues.
  if (isMalformed) return <BrokenQuestion onContinue={() => onInteraction(false)} />;

  const handleOptionSelected = (isCorrect: boolean) => {
    setIsAnswered(true);
    onInteraction(isCorrect);
  };

  return (
    <>
      <ActivityInstruction>Choose the correct answer</ActivityInstruction>
      <LessonAudioButton path={sentence.audioUrl} style={activityStyles.centred} />
      <WholeLessonImage images={sentence.images} />
      <Text style={activityStyles.sentence}>{sentenceWithBlanks}</Text>
      {isAnswered ? <Text style={activityStyles.translation}>{sentence.translation}</Text> : null}
      <HintBox hint={completionHintForRedactedWord} canClose />
      <OptionButtons options={options} onOptionSelected={handleOptionSelected} />
    </>
  );
};
