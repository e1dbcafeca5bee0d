/*
 * Gives German nouns their capital letter and leaves other learn texts as they are. Each exported
 * function takes the gender from where its input holds it, the tags of a sentence word or the
 * word_learn_gender of a special word, and isGermanNoun decides from that and the pair code.
 */
import type { LanguagePairCode, SpecialWord } from '@tavrel/models';
import { isGenderString } from './genderStrings';

/**
 * The rest is lowercased as well, so "HUND" becomes "Hund". The default for first keeps an empty
 * text empty.
 */
const capitalize = (text: string) => {
  const [first = '', ...rest] = text.toLowerCase();
  return first.toUpperCase() + rest.join('');
};

/** German writes its nouns with a capital letter, and only nouns have a gender. */
const isGermanNoun = (langPairCode: LanguagePairCode, genders: readonly unknown[]) =>
  langPairCode === 'en-US_de-DE' && genders.some(isGenderString);

type SentenceWordTexts = { learn_txt: string; root_txt: string };

/**
 * A noun gives a new object with the two texts only, while another word comes back as the same
 * object.
 */
export const getCapitalizedSentenceWordText = ({
  langPairCode,
  sentenceWord,
}: {
  langPairCode: LanguagePairCode;
  sentenceWord: SentenceWordTexts & { tags?: readonly string[] };
}): SentenceWordTexts =>
  isGermanNoun(langPairCode, sentenceWord.tags ?? [])
    ? {
        learn_txt: capitalize(sentenceWord.learn_txt),
        root_txt: capitalize(sentenceWord.root_txt),
      }
    : sentenceWord;

export const getCapitalizedWordEntryLearnText = ({
  langPairCode,
  specialWord,
  wordEntryLearnText,
}: {
  langPairCode: LanguagePairCode;
  specialWord: Pick<SpecialWord, 'word_learn_gender'>;
  wordEntryLearnText: string;
}) =>
  isGermanNoun(langPairCode, [specialWord.word_learn_gender])
    ? capitalize(wordEntryLearnText)
    : wordEntryLearnText;

export const getCapitalizedSpecialWordLearnText = ({
  langPairCode,
  specialWord,
}: {
  langPairCode: LanguagePairCode;
  specialWord: Pick<SpecialWord, 'learn_txt' | 'word_learn_gender'>;
}) =>
  getCapitalizedWordEntryLearnText({
    langPairCode,
    specialWord,
    wordEntryLearnText: specialWord.learn_txt,
  });
