/*
 * Runs through the letters of a group, showing each with TeachLetter, whose completion callback is
 * the item's onDone.
 */
import { ActivityItems } from '../ActivityItems';
import type { ActivityProps } from '../activityProps';
import { TeachLetter } from './TeachLetter';

export const TeachLetterComponent = ({ dataGroup, onComplete }: ActivityProps<'teachLetter'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete} slidesOut={false}>
    {(item, onDone) => <TeachLetter item={item} onComplete={onDone} />}
  </ActivityItems>
);
