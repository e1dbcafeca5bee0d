/*
 * Takes the learner through the words one at a time, moving on when `WordGuessComponent` reports
 * that its word is done.
 */
import { ActivityItems } from '../ActivityItems';
import type { ActivityProps } from '../activityProps';
import { WordGuessComponent } from './WordGuessComponent';

export const TeachVocabComponent = ({ dataGroup, onComplete }: ActivityProps<'teachVocab'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete} slidesOut={false}>
    {(word, onDone) => <WordGuessComponent word={word} onComplete={onDone} />}
  </ActivityItems>
);
