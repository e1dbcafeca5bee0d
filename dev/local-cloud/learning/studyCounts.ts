/*
 * Counts what a learner has done, for the weekly progress reports and the trainer's progress.
 * listDeeds turns cards, reviews and video views into one list of dated deeds, each with the name
 * of the count it belongs to. Both exported functions work from that list: one counts the deeds
 * before each Monday, the other compares the trainer cards added with those there are. Nothing is
 * stored, so the figures follow from the records at each call.
 */
import type { ProgressReport, ProgressReportData } from '@tavrel/models';
import { DateTime } from 'luxon';
import type { ServiceContext } from '../serviceApi';
import { cardsOf, type StoredCard } from './deck';
import { getContent } from './languageContent';
import { getVideoViews } from './pronunciationLessons';

type Counted = keyof ProgressReportData;
type DatedDeed = { counts: Counted; at: string };

/** The cards that everybody begins with count from the first answer. */
const getLearnedAt = ({ createdAt, events, isStarter }: StoredCard) =>
  isStarter ? events[0]?.at : createdAt;

/** Minimal pairs train the ear; all other cards of the trainer teach spelling and sounds. */
const getPronunciationKind = ({ type }: { type: string }) =>
  type === 'MINIMAL_PAIR' ? 'wordPairs' : 'pronunciationPatterns';

/**
 * Trainer cards count one by one, while other cards count by the different words they teach. Hence
 * the map for words and the plain list for the trainer.
 */
const listDeeds = (context: ServiceContext): DatedDeed[] => {
  const { sentenceWordsById } = getContent(context.langPairCode);
  const learnedWords = new Map<string, string>();
  const pronunciation: DatedDeed[] = [];
  for (const card of cardsOf(context).all()) {
    const at = getLearnedAt(card);
    // A starter card without an answer has no date yet and counts for nothing.
    if (!at) continue;
    if (card.source.kind === 'premade_flashcard_word') {
      pronunciation.push({ counts: getPronunciationKind(card), at });
      continue;
    }
    // The backs take the date of their card, as they are counted through it.
    for (const { source } of [card, ...(card.backs ?? [])]) {
      // Forms with the same root count as one word. A source that is no word of a sentence goes by
      // its own id.
      const word = sentenceWordsById.get(source.id)?.word.rootId ?? source.id;
      const before = learnedWords.get(word);
      // The earliest date is kept, so a word counts from the first card that taught it. The
      // moments are parsed because texts with different offsets don't sort by time.
      if (!before || Date.parse(at) < Date.parse(before)) learnedWords.set(word, at);
    }
  }
  const reviews = context.store<{ at: string }>('completedReviews').all();
  const videos = context.accountStore<{ first_view: string }>('watchedMethodVideos').all();
  return [
    ...pronunciation,
    ...[...learnedWords.values()].map((at) => ({ counts: 'spellingPatterns' as const, at })),
    ...reviews.map(({ at }) => ({ counts: 'reviews' as const, at })),
    ...getVideoViews(context).map(({ at }) => ({ counts: 'videosWatched' as const, at })),
    ...videos.map(({ first_view: at }) => ({ counts: 'videosWatched' as const, at })),
  ];
};

/** What had been reached by each Monday, for the weeks in which something was done. */
export const getProgressReports = (context: ServiceContext): ProgressReport[] => {
  const deeds = listDeeds(context);
  // Each deed belongs to the Monday after it, in the learner's zone: one on Wednesday 2024-05-01
  // gives 2024-05-06. The set holds milliseconds, since two DateTime objects for the same Monday
  // would count as different.
  const mondays = new Set(
    deeds.map(({ at }) =>
      DateTime.fromISO(at, { zone: context.now.zone })
        .startOf('week')
        .plus({ weeks: 1 })
        .toMillis(),
    ),
  );
  // A Monday still to come is left out, so the present week gets no report until it has ended.
  return [...mondays]
    .filter((monday) => monday <= context.now.toMillis())
    .sort((left, right) => left - right)
    .map((monday) => {
      // Counts everything up to that Monday, not just the week before it: 3 reviews in one week
      // and 2 in the next give 3, then 5. A deed at the very start of a Monday falls into the
      // following report.
      const count = (counted: Counted) =>
        deeds.filter(({ counts, at }) => counts === counted && Date.parse(at) < monday).length;
      return {
        data: {
          pronunciationPatterns: count('pronunciationPatterns'),
          reviews: count('reviews'),
          spellingPatterns: count('spellingPatterns'),
          videosWatched: count('videosWatched'),
          wordPairs: count('wordPairs'),
        },
        reportedAt: DateTime.fromMillis(monday, { zone: context.now.zone }).toISO()!,
      };
    });
};

/**
 * The totals come from the language's content and the added ones from the learner's cards. Both
 * are sorted by getPronunciationKind, so they stay comparable.
 */
export const getPronunciationFlashcardsProgress = (context: ServiceContext) => {
  const cards = getContent(context.langPairCode).pronunciationSets.flatMap((set) => set.cards);
  const deeds = listDeeds(context);
  const total = (kind: Counted) =>
    cards.filter((card) => getPronunciationKind(card) === kind).length;
  const added = (kind: Counted) => deeds.filter(({ counts }) => counts === kind).length;
  return {
    addedBasicsOfSpellingFlashcards: added('pronunciationPatterns'),
    addedEarTrainingFlashcards: added('wordPairs'),
    totalBasicsOfSpellingFlashcards: total('pronunciationPatterns'),
    totalEarTrainingFlashcards: total('wordPairs'),
  };
};
