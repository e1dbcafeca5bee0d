/*
 * Writes the time of a view into one pronunciation item and returns a new state. Both exported
 * functions go through one inner function, which finds the lesson holding the task, has the item
 * copied with its date and rebuilds only the path to it. A missing lesson list, an unknown task or
 * an item of the wrong kind throws.
 */
import type { PronunciationLessonData, PronunciationLessonItem } from '@tavrel/models';

type WithLessons = {
  pronunciationLessons?: PronunciationLessonData[];
};

type ItemStamp<State> = {
  state: State;
  taskId: number;
  datetime: string;
};

const stampItem = (
  item: PronunciationLessonItem,
  datetime: string,
  isVideo: boolean,
): PronunciationLessonItem => {
  if (isVideo) {
    if (item.type !== 'VIDEO') throw new Error(`Task ${item.id} is not a pronunciation video`);
    return { ...item, first_view: datetime };
  }
  if (item.type === 'VIDEO') {
    throw new Error(`Task ${item.id} is not a pronunciation flashcard task`);
  }
  return { ...item, last_view: datetime };
};

const innerGetPronunciationStateWithChangedItemDatetime = <State extends WithLessons>(
  { state, taskId, datetime }: ItemStamp<State>,
  isVideo: boolean,
): State => {
  const lessons = state.pronunciationLessons;
  if (!lessons) {
    throw new Error('Tried to create pronunciation flashcards without pronunciation levels');
  }
  const lesson = lessons.find(({ items }) => items.some(({ id }) => id === taskId));
  if (!lesson) throw new Error(`Pronunciation lesson for task id ${taskId} not found`);
  const index = lesson.items.findIndex(({ id }) => id === taskId);
  // `with` copies the array, so the old state keeps its items. The index can't be -1, since the
  // lesson was picked for holding this id.
  const items = lesson.items.with(index, stampItem(lesson.items[index]!, datetime, isVideo));
  // Only the lesson found is swapped; the others keep their identity.
  return {
    ...state,
    pronunciationLessons: lessons.map((other) => (other === lesson ? { ...lesson, items } : other)),
  };
};

/** The learner has made the flashcards of a task. */
export const getPronunciationStateWithChangedLessonLastView = <State extends WithLessons>(
  stamp: ItemStamp<State>,
): State => innerGetPronunciationStateWithChangedItemDatetime(stamp, false);

/** The learner has watched a video, be it for the first time or again. */
export const getPronunciationStateWithChangedVideoFirstView = <State extends WithLessons>(
  stamp: ItemStamp<State>,
): State => innerGetPronunciationStateWithChangedItemDatetime(stamp, true);
