/*
 * Compares a learner's recording with synthesised speech of the same phrase and returns feedback
 * and a likeness for each word. The recording is checked and decoded first, then the phrase is
 * spoken, and both go into one comparison. A second route picks a random topic sentence to
 * practise with.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import {
  type FeedbackExampleResponsePayload,
  FeedbackRequestPayloadSchema,
  type FeedbackResponsePayload,
  getLearnLanguage,
  PATH,
} from '@tavrel/models';
import { HttpError } from '../http';
import { describeSpeechComparison } from '../learning/describeSpeechComparison';
import { getContent } from '../learning/languageContent';
import { createMedia } from '../learning/media';
import { compareSpeech } from '../media/compareSpeech';
import { readSound } from '../media/readSound';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

/** What the app records at most, and a little more. */
const LONGEST_SECONDS = 16;
const LARGEST_BYTES = 5_000_000;
const LONGEST_PHRASE = 256;

const PayloadSchema = FeedbackRequestPayloadSchema.omit({ local_time: true });

const readRecording = async ({ cloud, learner }: ServiceContext, recording: string) => {
  // Ownership comes before any look at the disk, so a foreign path is not even tested for
  // existence.
  cloud.files.assertOwn(learner.id, recording);
  const file = cloud.files.locate(recording);
  // A failed stat becomes undefined and so ends in the same 404 as a folder does. The size is
  // checked before the file is read into memory.
  const found = await stat(file).catch(() => undefined);
  if (!found?.isFile()) throw new HttpError(404, 'There is no such recording.');
  if (found.size > LARGEST_BYTES) throw new HttpError(400, 'This recording is too long.');
  try {
    // The await is needed here: without it a failed decoding would reject outside this try and
    // miss the 400 below.
    return await readSound(await readFile(file), LONGEST_SECONDS);
  } catch (error) {
    console.warn(`A recording could not be read: ${error}`);
    throw new HttpError(400, 'This is no sound that can be read.');
  }
};

const speakPhrase = async ({ cloud, langPairCode }: ServiceContext, phrase: string) => {
  const language = getLearnLanguage(langPairCode);
  const { recording, words } = await cloud.speech.speakWithTimes(language, phrase);
  // The example is decoded under the same time limit as the learner's take.
  return { samples: await readSound(recording, LONGEST_SECONDS), words };
};

const giveFeedback = async (context: ServiceContext): Promise<FeedbackResponsePayload> => {
  const { phrase = '', recording } = PayloadSchema.parse(context.body);
  if (phrase.length > LONGEST_PHRASE) throw new HttpError(400, 'This phrase is too long.');
  const take = await readRecording(context, recording);
  // Speech is made only for a phrase with at least one letter of any script. For an empty phrase
  // or "123" the comparison runs without an example.
  const example = /\p{L}/u.test(phrase) ? await speakPhrase(context, phrase) : undefined;
  const comparison = compareSpeech(take, example);
  return {
    feedbackText: describeSpeechComparison(comparison),
    id: randomUUID(),
    // Nothing here understands words.
    transcription: '',
    // Any speech has sounds in common with another: words that were never said get no score.
    wordsAccuracy: comparison.isLikelyPhrase
      ? comparison.words.map(({ text, likeness }) => ({ [text]: likeness }))
      : [],
  };
};

const chooseExample = ({ langPairCode, link }: ServiceContext): FeedbackExampleResponsePayload => {
  const { topicSentences } = getContent(langPairCode);
  // This must come before the draw, since randomInt throws for an upper bound of 0. The bound
  // itself is never drawn: with 5 sentences the index runs from 0 to 4.
  if (topicSentences.length === 0) throw new HttpError(404, 'There are no phrases to speak.');
  const { known, learn, spoken } = topicSentences[randomInt(topicSentences.length)]!;
  return {
    audio: createMedia(link, langPairCode).speech(spoken),
    knownText: known,
    learnText: learn,
  };
};

export const routes: ServiceRoute[] = [
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.PRONUNCIATION_FEEDBACK,
    handler: giveFeedback,
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_PRONUNCIATION_EXAMPLE_SENTENCE,
    handler: chooseExample,
  },
];
