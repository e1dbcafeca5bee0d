/*
 * Checks with a word of the Hebrew course that toSpecialWord removes the stress mark U+05AB from
 * the shown text while the audio address keeps it.
 */
import { getContent } from './languageContent';
import { createMedia } from './media';
import { toSpecialWord } from './records';

test('the mark of the stressed syllable reaches the voice, and no Hebrew word on the screen', () => {
  const media = createMedia((path) => path, 'en-US_he-IL');
  const up = getContent('en-US_he-IL').words.find(({ key }) => key === 'up')!;
  const { audio_url, learn_txt_diacritics } = toSpecialWord(up, media);
  expect(learn_txt_diacritics).toBe('לְמַעְלָה');
  expect(decodeURIComponent(audio_url!)).toContain('\u05ab');
});
