/*
 * Holds the fixed list of tips and picks from it the ids that can be shown for a language pair.
 * Each entry keeps a text key instead of the words, so the texts are looked up elsewhere by that
 * key. What is available is worked out from the list and the arguments alone; no state is kept
 * here.
 */
import type { FlashTip, LanguagePairCode } from '@tavrel/models';
import type { prompts } from '#/texts/prompts';

type Tip = Pick<FlashTip, 'id' | 'languagePairs' | 'type'> & {
  /**
   * Keys that end in _button are excluded by the type, so using one as a tip's text fails to
   * compile.
   */
  text: Exclude<keyof typeof prompts.FLASH_TIPS, `${string}_button`>;
};

/**
 * An empty languagePairs means no restriction: the filter below lets such a tip through for every
 * pair.
 */
const tip = (id: string, type: FlashTip['type'], text: Tip['text']): Tip => ({
  id,
  languagePairs: [],
  type,
  text,
});

/** Advice on the method, each for the place in the app that it is about. */
export const flashTips: readonly Tip[] = [
  tip('7db74033-c31e-4959-a631-a88f30f40d84', 'HOME_SCREEN_LOADED', 'foundATip'),
  tip('1c51a8c6-2522-4314-8890-e46c97f15fdb', 'ABSTRACT_WORD_ON_IMAGE_SELECTOR', 'abstract'),
  tip('1e920703-0296-46a0-a928-7333c219bcf0', 'BASICS_OF_SPELLING', 'basicsOfSpellingTip1'),
  tip('bb289eb4-81e2-4843-904b-98f103d58f8e', 'BASICS_OF_SPELLING', 'basicsOfSpellingTip2'),
  tip('ab469180-7518-4ee0-ab28-81467d651d6a', 'EAR_TRAINER', 'earTrainer'),
  tip('4a5af6b9-74e6-408b-8acf-6eb9b52d36b8', 'VOCAB_AND_GRAMMAR_SETS', 'vocabAndGrammarSets'),
  tip('10e46460-0e5e-4484-abbb-462e723e39a0', 'VOCAB_AND_GRAMMAR_SET', 'vocabAndGrammarSetTip1'),
  tip('de68e05d-7936-44d1-b7ed-13fad37e86c6', 'VOCAB_AND_GRAMMAR_SET', 'vocabAndGrammarSetTip2'),
  tip('ee0c1f8b-005b-401b-aeb8-090eeb6c951d', 'VOCAB_AND_GRAMMAR_SET', 'vocabAndGrammarSetTip3'),
];

/** The tips for a language pair that the learner hasn't dismissed. */
export const getAvailableFlashTipIds = (
  dismissedIds: readonly string[],
  langPairCode: LanguagePairCode,
): string[] =>
  flashTips
    .filter(
      ({ id, languagePairs }) =>
        (languagePairs.length === 0 || languagePairs.includes(langPairCode)) &&
        !dismissedIds.includes(id),
    )
    .map(({ id }) => id);
