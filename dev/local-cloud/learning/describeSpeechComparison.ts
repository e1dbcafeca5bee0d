/*
 * Turns the measurements of a recording, and of an example if there is one, into markdown for the
 * learner. Without speech in the take the answer is a single fixed message; without an example or
 * words only the take's own measures are listed; otherwise the two are compared. Verdicts on
 * single words, tempo and rhythm are given only if the take is likely to be the phrase. A helper
 * that has nothing to say returns undefined, and the list then leaves that point out.
 */
import type { SpeechComparison, SpeechMeasures, WordComparison } from '../media/compareSpeech';

const QUIET_DB = -38;
/** Whoever comes this close has nothing to repeat. */
const CLOSE = 81;
/**
 * Bounds for the take's length divided by the example's: 3.2 seconds against 2.0 give 1.6, which
 * counts as much slower. A ratio of 1.4 lies between the bands, so the lengths are told without a
 * remark.
 */
const [MUCH_SLOWER, MUCH_FASTER] = [1.5, 0.7];
const [SLOWER, FASTER] = [1.25, 0.8];
const [HELD, HURRIED] = [1.6, 0.55];
/** Short words are as often held as not. */
const FEWEST_LETTERS = 4;

const toSeconds = (seconds: number) => `${seconds.toFixed(1)} seconds`;
/**
 * Trimming comes before escaping, so the bold marks touch a letter or digit and marks inside the
 * word, as in "don't", stay.
 */
const bold = (text: string) =>
  `**${text.replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, '').replace(/[\\`*_[\]<>#]/g, '\\$&')}**`;

const describeLoudness = ({ isDistorted, loudness }: SpeechMeasures) => {
  if (isDistorted) return 'so loud that the recording is distorted. Move a little away.';
  if (loudness < QUIET_DB) return 'rather quiet. Speak up, or come closer to the microphone.';
  return 'just right for the microphone.';
};

const describeLength = (take: SpeechMeasures, example: SpeechMeasures, isLikelyPhrase = false) => {
  const tempo = take.seconds / example.seconds;
  const lengths = `you spoke for ${toSeconds(take.seconds)}, the example for ${toSeconds(example.seconds)}.`;
  if (!isLikelyPhrase) return lengths;
  if (tempo > MUCH_SLOWER)
    return `${lengths} Slow is fine to begin with; next, let the words flow.`;
  if (tempo < MUCH_FASTER) return `${lengths} Give each syllable a little more time.`;
  return tempo < SLOWER && tempo > FASTER ? `${lengths} That is close.` : lengths;
};

/**
 * Takes the first word in the given order that is beyond a bound, not the most extreme one, and a
 * held word wins over a hurried one.
 */
const describeRhythm = (words: readonly WordComparison[]) => {
  const long = words.filter(({ text }) => text.length >= FEWEST_LETTERS);
  const held = long.find(({ relativeLength }) => relativeLength > HELD);
  const hurried = long.find(({ relativeLength }) => relativeLength < HURRIED);
  if (held) return `you held ${bold(held.text)} longer than the example does.`;
  if (hurried) return `you passed over ${bold(hurried.text)} faster than the example does.`;
  return undefined;
};

/**
 * Needs at least one word, which the caller ensures by returning early for an empty list. Likeness
 * of 90, 85 and 81 praises every word; 90 and 60 name both words. Sorting a copy leaves the
 * caller's order alone for the rhythm.
 */
const describeSounds = (words: readonly WordComparison[]) => {
  const sorted = [...words].sort((left, right) => right.likeness - left.likeness);
  const [closest, farthest] = [sorted[0]!, sorted.at(-1)!];
  if (sorted.length > 1 && farthest.likeness >= CLOSE) {
    return 'every word came close to the example.';
  }
  if (sorted.length === 1) return `${closest.likeness} percent alike.`;
  return `${bold(closest.text)} came closest to the example, and ${bold(farthest.text)} was farthest from it. Listen to that word again, and repeat it by itself.`;
};

const toList = (points: Record<string, string | undefined>) =>
  Object.entries(points)
    .flatMap(([name, text]) => (text ? [`- **${name}:** ${text}`] : []))
    .join('\n');

/** Tells in markdown what was measured, and never more than that. */
export const describeSpeechComparison = ({
  take,
  example,
  isLikelyPhrase,
  words,
}: SpeechComparison): string => {
  if (!take) {
    return 'There is no speech to be heard in your recording, so nothing could be compared. Hold the button, wait for a moment, and then speak close to the microphone.';
  }
  // Only pauses beyond the example's count: 3 against 1 are told as "2 times", and fewer than the
  // example's go unmentioned. Without an example, each one counts.
  const pauses = take.pauses - (example?.pauses ?? 0);
  const general = {
    Loudness: describeLoudness(take),
    Pauses:
      pauses > 0
        ? `you stopped ${pauses === 1 ? 'once' : `${pauses} times`} on the way. Try to say it in one breath.`
        : undefined,
  };
  if (!example || words.length === 0) {
    return [
      'Nobody told which phrase this is, so the sounds of your words could not be compared with anything. Only these were measured:',
      toList({ Length: `you spoke for ${toSeconds(take.seconds)}.`, ...general }),
      'Enter the phrase next time, or ask for an example, and each word is compared with a voice that says it.',
    ].join('\n\n');
  }
  return [
    isLikelyPhrase
      ? 'Your recording was measured against a computer voice that says the same phrase. The colors show how alike the sounds of each word are. They are a hint and no verdict: every voice differs a little, and noise counts too.'
      : 'Your recording was measured against a computer voice that says the phrase.',
    toList({
      Sounds: isLikelyPhrase
        ? describeSounds(words)
        : 'they do not fit the phrase well. Was it another one, or was it loud around you?',
      Length: describeLength(take, example, isLikelyPhrase),
      Rhythm: isLikelyPhrase ? describeRhythm(words) : undefined,
      ...general,
    }),
  ].join('\n\n');
};
