import { PATH } from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { findWords, toComparable } from '../learning/findWords';
import { getContent } from '../learning/languageContent';
import { createMedia } from '../learning/media';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const TextSchema = z.object({ text: z.string().min(1) });

/** As it is typed on a phone, with or without its full stop. */
const toPlain = (text: string) =>
  toComparable(text)
    .replace(/[’`]/g, "'")
    .replace(/[.!?]+$/, '');

/** Only what is taught has a translation; a made-up one would be learnt. */
const translate = ({ langPairCode, query }: ServiceContext) => {
  const { text } = TextSchema.parse(query);
  const { coachingSentences, sentences, topicSentences } = getContent(langPairCode);
  const wanted = toPlain(text);
  const found =
    [...sentences, ...topicSentences, ...coachingSentences].find(
      ({ known }) => toPlain(known) === wanted,
    ) ?? findWords(langPairCode, { text, side: 'known', isExact: true })[0];
  if (!found) throw new HttpError(404, 'There is no translation of this text.');
  return { text: found.learn };
};

/** What learners type themselves, translated and spoken. */
export const routes: ServiceRoute[] = [
  { method: 'GET', path: PATH.LANGUAGE_PREFIX + PATH.TRANSLATE_SENTENCE, handler: translate },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.AUDIO.PREFIX + PATH.AUDIO.TTS,
    handler: ({ langPairCode, link, query }) =>
      // The app encodes it once more than a query needs.
      createMedia(link, langPairCode).speech(decodeURI(TextSchema.parse(query).text)),
  },
];
