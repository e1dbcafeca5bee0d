import { describeSounds, FRAMES_PER_SECOND, type Frame, measureFrames } from './speechFeatures';
import type { SpokenWord } from './synthesise';

/** Quieter than this is no speech, however quiet the rest is. */
const SILENCE_DB = -50;
/** From the loudest moment down to the quietest that still belongs to a word. */
const SPEECH_RANGE_DB = 35;
const SHORTEST_PAUSE_FRAMES = 0.3 * FRAMES_PER_SECOND;
const SHORTEST_SPEECH_FRAMES = 0.15 * FRAMES_PER_SECOND;

/** From the shortest throat to the longest. */
const STRETCHES = [0.85, 0.92, 1, 1.08, 1.16, 1.24];

/** How far the sounds of two voices are apart that say the same, and that say something else. */
const [SAME, OTHER] = [0.56, 0.88];

type Speech = { frames: Frame[]; start: number };

/** Without the silence around it; nothing when nobody speaks. */
const findSpeech = (samples: Float32Array): Speech | undefined => {
  const frames = measureFrames(samples);
  const loudest = frames.reduce((most, { loudness }) => Math.max(most, loudness), SILENCE_DB);
  const isSpeech = ({ loudness }: Frame) =>
    loudness > Math.max(SILENCE_DB, loudest - SPEECH_RANGE_DB);
  const start = frames.findIndex(isSpeech);
  const speech = frames.slice(start, frames.findLastIndex(isSpeech) + 1);
  return start < 0 || speech.length < SHORTEST_SPEECH_FRAMES
    ? undefined
    : { frames: speech, start };
};

export type SpeechMeasures = {
  seconds: number;
  pauses: number;
  /** The mean of what is said, in decibels below the loudest that can be recorded. */
  loudness: number;
  isDistorted: boolean;
};

const DISTORTED_SHARE = 0.002;

const measure = ({ frames }: Speech, samples: Float32Array): SpeechMeasures => {
  const loudest = Math.max(...frames.map(({ loudness }) => loudness));
  const isHeard = ({ loudness }: Frame) => loudness > loudest - SPEECH_RANGE_DB;
  const heard = frames.filter(isHeard);
  let pauses = 0;
  let quiet = 0;
  for (const frame of frames) {
    quiet = isHeard(frame) ? 0 : quiet + 1;
    if (quiet === SHORTEST_PAUSE_FRAMES) pauses += 1;
  }
  return {
    seconds: frames.length / FRAMES_PER_SECOND,
    pauses,
    loudness: heard.reduce((sum, { loudness }) => sum + loudness, 0) / heard.length,
    isDistorted:
      samples.filter((sample) => Math.abs(sample) > 0.985).length / samples.length >
      DISTORTED_SHARE,
  };
};

const distance = (left: Float64Array, right: Float64Array) => {
  let sum = 0;
  for (let index = 0; index < left.length; index += 1) {
    sum += (left[index]! - right[index]!) ** 2;
  }
  return Math.sqrt(sum / left.length);
};

/** Two steps in one cost a little less than one after the other. */
const SIDE_COST = 1.2;
const DIAGONAL_COST = 2;

/**
 * Lays the take along the example, faster here and slower there, so that it fits best. For each frame
 * of the example: how far the sounds are apart there, how far any are, and the frame of the take.
 */
const align = (example: Float64Array[], take: Float64Array[]) => {
  const distances = example.map((sound) =>
    Float64Array.from(take, (other) => distance(sound, other)),
  );
  const costs = example.map(() => new Float64Array(take.length));
  const waysTo = (row: number, column: number) => {
    const here = distances[row]![column]!;
    return [
      row && column
        ? costs[row - 1]![column - 1]! + DIAGONAL_COST * here
        : Number.POSITIVE_INFINITY,
      row ? costs[row - 1]![column]! + SIDE_COST * here : Number.POSITIVE_INFINITY,
      column ? costs[row]![column - 1]! + SIDE_COST * here : Number.POSITIVE_INFINITY,
    ] as const;
  };
  for (let row = 0; row < example.length; row += 1) {
    for (let column = 0; column < take.length; column += 1) {
      costs[row]![column] = row || column ? Math.min(...waysTo(row, column)) : 0;
    }
  }
  const matches = example.map((_, row) => ({
    any: distances[row]!.reduce((sum, value) => sum + value, 0) / take.length,
    count: 0,
    first: 0,
    sum: 0,
  }));
  let [row, column] = [example.length - 1, take.length - 1];
  while (row >= 0) {
    const match = matches[row]!;
    match.count += 1;
    match.first = column;
    match.sum += distances[row]![column]!;
    if (row === 0 && column === 0) break;
    const ways = waysTo(row, column);
    const best = ways.indexOf(Math.min(...ways));
    if (best !== 2) row -= 1;
    if (best !== 1) column -= 1;
  }
  return matches.map(({ any, count, first, sum }) => ({ any, first, matched: sum / count }));
};

type Match = ReturnType<typeof align>[number];

const compareMatches = (matches: readonly Match[]) =>
  matches.reduce((sum, { matched }) => sum + matched, 0) /
  matches.reduce((sum, { any }) => sum + any, 0);

export type WordComparison = {
  text: string;
  /** How alike the sounds are, in percent. */
  likeness: number;
  /** How long the word takes, compared with the example and with the take's other words. */
  relativeLength: number;
};

export type SpeechComparison = {
  take?: SpeechMeasures;
  example?: SpeechMeasures;
  /** Whether it was this phrase, as far as that can be told. */
  isLikelyPhrase?: boolean;
  words: WordComparison[];
};

type Example = { samples: Float32Array; words: readonly SpokenWord[] };

/** Words flow into each other, and the shortest are judged with a little of what is around them. */
const OVERLAP_FRAMES = 0.05 * FRAMES_PER_SECOND;

/**
 * Any speech laid along another finds something alike. Who says the phrase fits it better than the
 * same speech does backwards; of other voices that say it, few stay below this surplus.
 */
const LEAST_FIT = 72;

const toPercent = (ratio: number) =>
  Math.round(100 * Math.min(1, Math.max(0, (OTHER - ratio) / (OTHER - SAME))));

/** Measures a take, and compares its sounds with those of an example where there is one. */
export const compareSpeech = (take: Float32Array, example?: Example): SpeechComparison => {
  const said = findSpeech(take);
  if (!said) return { words: [] };
  const measures = measure(said, take);
  const model = example && findSpeech(example.samples);
  if (!model) return { take: measures, words: [] };

  const modelSounds = describeSounds(model.frames);
  const alignFrames = (frames: readonly Frame[]) =>
    STRETCHES.map((stretch) => align(modelSounds, describeSounds(frames, stretch))).sort(
      (left, right) => compareMatches(left) - compareMatches(right),
    )[0]!;
  const matches = alignFrames(said.frames);
  const backwards = alignFrames(said.frames.toReversed());
  const last = model.frames.length;
  const starts = example.words.map(({ seconds }) =>
    Math.min(last - 1, Math.max(0, Math.round(seconds * FRAMES_PER_SECOND) - model.start)),
  );
  const tempo = said.frames.length / last;
  const compareWord = (all: readonly Match[], start: number, end: number) =>
    toPercent(compareMatches(all.slice(Math.max(0, start - OVERLAP_FRAMES), end + OVERLAP_FRAMES)));
  let fit = 0;
  const words = example.words.map(({ text }, index) => {
    const start = starts[index]!;
    const end = Math.max(start + 1, starts[index + 1] ?? last);
    const length = (matches[end]?.first ?? said.frames.length) - matches[start]!.first;
    const likeness = compareWord(matches, start, end);
    fit += 2 * likeness - compareWord(backwards, start, end);
    return { text, likeness, relativeLength: length / (end - start) / tempo };
  });
  return {
    take: measures,
    example: measure(model, example.samples),
    isLikelyPhrase: fit / words.length >= LEAST_FIT,
    words,
  };
};
