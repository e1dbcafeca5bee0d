/*
 * Turns a group of words into a quiz and hands its questions to ActivityItems, with renderItem
 * choosing the renderer by each question's type. The questions are generated once and then kept in
 * state.
 */
import { useState } from 'react';
import { ActivityItems } from '../ActivityItems';
import type { ActivityProps } from '../activityProps';
import { GuessFromAudioRenderer } from './GuessFromAudioRenderer';
import { GuessWordFromMultipleImagesRenderer } from './GuessWordFromMultipleImagesRenderer';
import { generateVocabQuizItems, type VocabQuizItem } from './generateVocabQuizItems';
import { MatchWordAudioToTextRenderer } from './MatchWordAudioToTextRenderer';
import { SortWordPartsRenderer } from './SortWordPartsRenderer';

/**
 * No default branch: a type added to VocabQuizItem needs its own case here.
 */
const renderItem = (item: VocabQuizItem, onDone: () => void) => {
  switch (item.type) {
    case 'guessFromAudio':
      return <GuessFromAudioRenderer item={item} onDone={onDone} />;
    case 'matchWordToImage':
      return <MatchWordAudioToTextRenderer item={item} onDone={onDone} />;
    case 'sortWordParts':
      return <SortWordPartsRenderer item={item} onDone={onDone} />;
    case 'guessWordFromMultipleImages':
      return <GuessWordFromMultipleImagesRenderer item={item} onDone={onDone} />;
  }
};

export const QuizVocabComponent = ({ dataGroup, onComplete }: ActivityProps<'quizVocab'>) => {
  // The generator draws at random, so running it on every render would swap questions midway. It
  // throws below two words, hence the empty list.
  const [quizItems] = useState(() =>
    dataGroup.items.length < 2 ? [] : generateVocabQuizItems(dataGroup.items),
  );
  return (
    <ActivityItems items={quizItems} onComplete={onComplete} slidesOut={false}>
      {renderItem}
    </ActivityItems>
  );
};
