/*
 * Holds the app's sample deep links against the local cloud's sentences, so that neither can
 * change without the other.
 */
import type { LanguagePairCode } from '@tavrel/models';
import {
  exampleInvalidDeepLinks,
  exampleValidDeepLinks,
} from '../../../src/app/deepLinks/sampleDeepLinks';
import { getContent } from './languageContent';

const leadsToSentence = (link: string) => {
  const [pair, , id] = link.split('//')[1]!.split('/');
  return getContent(pair as LanguagePairCode).sentencesById.has(id!);
};

it("has a sentence for each of the app's sample links, and none for the link to a missing one", () => {
  expect(exampleValidDeepLinks.filter((link) => !leadsToSentence(link))).toEqual([]);
  expect(leadsToSentence(exampleInvalidDeepLinks[3]!)).toBe(false);
});
