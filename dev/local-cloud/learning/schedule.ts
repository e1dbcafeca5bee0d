import type { ReviewAnswerResult, SrsInfo } from '@tavrel/models';

/** What a learner did with a card, with the learner's clock. */
export type ReviewEvent = {
  at: string;
  /** What the learner's clock said, where that was too far ahead to go by. */
  sentAt?: string;
} & ({ kind: 'answer'; answer: ReviewAnswerResult; movesDate: boolean } | { kind: 'undo' });

const FIRST_INTERVALS = [1, 3, 6];
const START_EASINESS = 2.5;
const LEAST_EASINESS = 1.3;
/** An undo takes back what was just answered; it must not reach into an earlier day's review. */
const UNDO_REACH_MS = 12 * 3_600_000;

type Answer = Extract<ReviewEvent, { kind: 'answer' }>;

/**
 * The answers that stand. Requests overtake each other, so it is the learner's clock that tells which
 * answer an undo belongs to, not the order in which the two arrived.
 */
const getStandingAnswers = (events: readonly ReviewEvent[]): Answer[] => {
  const inOrder = events
    .map((event) => ({ event, time: Date.parse(event.at) }))
    .sort(
      (left, right) =>
        left.time - right.time ||
        Number(left.event.kind === 'undo') - Number(right.event.kind === 'undo'),
    );
  const standing: { event: Answer; time: number }[] = [];
  for (const { event, time } of inOrder) {
    if (event.kind === 'answer') standing.push({ event, time });
    else if (standing.length > 0 && standing.at(-1)!.time + UNDO_REACH_MS >= time) standing.pop();
  }
  return standing.map(({ event }) => event);
};

/** The learner's date, which each moment begins with. Thousands are asked for at every review. */
const getDay = (moment: string, days = 0) => {
  const date = moment.slice(0, 10);
  return days ? new Date(Date.parse(date) + days * 86_400_000).toISOString().slice(0, 10) : date;
};

/**
 * A remembered card comes back after a longer time, a forgotten one the next day. Whoever reviews the
 * same cards on two devices, or goes on with a paused review, has not remembered them twice as long.
 */
const answerCard = (card: SrsInfo, { answer, at }: Answer): SrsInfo => {
  const { easiness_factor, interval, next_scheduled = '', repetition } = card;
  const isEarly = interval > 0 && next_scheduled > getDay(at);
  if (isEarly && (answer === 'correct' || repetition === 0)) return card;
  if (answer === 'incorrect') {
    return {
      easiness_factor: Math.max(LEAST_EASINESS, Number((easiness_factor - 0.2).toFixed(2))),
      interval: 1,
      next_scheduled: getDay(at, 1),
      repetition: 0,
    };
  }
  const nextInterval = FIRST_INTERVALS[repetition] ?? Math.round(interval * easiness_factor);
  return {
    easiness_factor,
    interval: nextInterval,
    next_scheduled: getDay(at, nextInterval),
    repetition: repetition + 1,
  };
};

/** Where a card stands that is due from a moment on and was answered since. */
export const getSchedule = (dueFrom: string, events: readonly ReviewEvent[]): SrsInfo =>
  getStandingAnswers(events)
    .filter(({ movesDate }) => movesDate)
    .reduce(answerCard, {
      easiness_factor: START_EASINESS,
      interval: 0,
      next_scheduled: getDay(dueFrom),
      repetition: 0,
    });
