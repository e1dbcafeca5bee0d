/*
 * Shows a word in the language being learnt above its meaning and, when there is a sentence, the
 * sentence's translation below with the matching words marked. The word may be a word of a
 * sentence or a whole card, and `getTexts` brings both to the same pair of texts. The pieces of
 * the translation come from `getSentenceHighlightingProps`, which also tells whether a note about
 * a missing translation is due.
 */
import { isBootcampSentence } from '@tavrel/models/bootcampSentences';
import { isSentenceWord } from '@tavrel/models/sentenceWords';
import { StyleSheet, Text, View } from 'react-native';
import { getLearnTextFromWordCard } from '#/features/flashcards/texts/cardText';
import { KnownSentenceText } from '#/features/flashcards/texts/KnownSentenceText';
import { t } from '#/texts/i18n';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import type { TranslationProps } from '../reviewSessionContext';
import { getSentenceHighlightingProps } from './getSentenceHighlightingProps';

/**
 * `word` may be absent in `TranslationProps` but not here, so the caller has to check it before
 * rendering.
 */
type Props = Pick<TranslationProps, 'sentence' | 'wordExactMatch'> & {
  word: NonNullable<TranslationProps['word']>;
};

/**
 * Sentence words and cards name their texts differently. A card without `word_learn_txt` yields
 * neither text, and both lines stay empty instead of failing.
 */
const getTexts = (word: Props['word']) => {
  if (isSentenceWord(word)) return { learnText: word.learn_txt, knownText: word.known_txt };
  if (!('word_learn_txt' in word)) return {};
  return { learnText: getLearnTextFromWordCard(word), knownText: word.word_known_txt };
};

/** A card's word and what it means, with the sentence that it stands in. */
export const SeeTranslationModal = ({ sentence, word, wordExactMatch }: Props) => {
  const { learnText, knownText } = getTexts(word);
  // Without a sentence this answers with no pieces and `noTranslationAvailable` set, which is why
  // both parts below ask for `sentence` first.
  const { noTranslationAvailable, splitHighlightedWords } = getSentenceHighlightingProps(
    sentence,
    word,
    wordExactMatch,
  );
  // The note needs three things: a sentence, no marked piece in its translation, and a sentence
  // that is not from the bootcamp. A word shown alone therefore never gets it.
  return (
    <View style={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('REVIEW_CARD_TRANSLATION_TITLE')}
      </Text>
      <View style={sentence ? styles.word : styles.wordAlone}>
        <Text style={styles.learnText}>{learnText}</Text>
        <Text style={styles.knownText}>{knownText}</Text>
      </View>
      {sentence && (
        <KnownSentenceText splitWords={splitHighlightedWords} containerStyle={styles.sentence} />
      )}
      {sentence && noTranslationAvailable && !isBootcampSentence(sentence) && (
        <View style={styles.note}>
          <Text style={styles.noteText}>{t('SENTENCE_PICKER_NO_TRANSLATION_AVAILABLE')}</Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: 20 },
  title: { ...getBoldFontForSize(20), color: palette.shark },
  word: { alignItems: 'center', marginTop: 12 },
  wordAlone: { alignItems: 'center', marginVertical: 28, marginHorizontal: 32 },
  learnText: { ...getBoldFontForSize(20), color: palette.shark, textAlign: 'center' },
  knownText: { ...getMediumFontForSize(18), color: palette.gunpowder, textAlign: 'center' },
  sentence: { justifyContent: 'center', marginTop: 16 },
  note: {
    marginTop: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: palette.grey_100,
    borderRadius: 10,
  },
  noteText: { ...getMediumFontForSize(14), color: palette.gunpowder, textAlign: 'center' },
});
