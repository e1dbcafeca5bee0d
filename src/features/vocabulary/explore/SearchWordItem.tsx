/*
 * Draws one row of the search results: a word, its translation and its number of sentences. The
 * language being learned, not the one searched in, chooses between two layouts. The plain one
 * greys out what the learner has not typed; the other is for languages with a reading text and
 * puts the learned word with its reading on top. For the plain one, the typed part is looked up in
 * copies without accents and capitals, and the places found there cut the original text.
 */
import type { LanguageCode, LanguagePairCode, SearchWord } from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/models/languages';
import { doesLanguageHaveReadingText, isLanguageRTL } from '@tavrel/utils/languages';
import { StyleSheet, Text, View } from 'react-native';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { fullTrim } from '#/services/helpers';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { ListItem, ListItemTextStyle } from '#/ui-kit/ListItem';

type Props = {
  word: SearchWord;
  keyword: string;
  /**
   * The language searched in, and so the language of `display_txt`; `translation_txt` is in the
   * other one of the pair.
   */
  selectedLanguageCode: LanguageCode;
  userLanguagePairCode: LanguagePairCode;
  isLoading: boolean;
  onPress: () => void;
};

/** Each character stays one, so that places in the text stay the same. */
const withoutAccents = (text: string) =>
  text.replace(/./gsu, (character) => character.normalize('NFD').charAt(0)).toLowerCase();

/**
 * What the learner has typed of the word, and what stands around it. Hebrew writes articles onto
 * words. A form that is written quite differently, such as "va" for "ir", is what was meant as a whole.
 */
const getSearchWordParts = (text: string, keyword: string): [string, string, string] => {
  const word = fullTrim(text);
  const typed = fullTrim(keyword);
  // For "El Árbol" and "arb" the copies are "el arbol" and "arb". The match starts at 3 and ends
  // at 6, which gives "El ", "Árb" and "ol", with accent and capital kept. Only the first match
  // counts.
  const start = withoutAccents(word).indexOf(withoutAccents(typed));
  // Without a match the whole word takes the middle place and is shown as if typed. An empty
  // keyword does not end here: it is found at 0, so the whole word lands in the last part and is
  // grey.
  if (start < 0) return ['', word, ''];
  const end = start + typed.length;
  return [word.slice(0, start), word.slice(start, end), word.slice(end)];
};

const SentenceCount = ({ count }: { count: number }) => (
  <Text style={styles.count}>{t('EXPLORE.Result.Sentences', { count })}</Text>
);

const PlainSearchWord = (props: Props) => {
  const { keyword, selectedLanguageCode, userLanguagePairCode, word } = props;
  const [before, typed, after] = getSearchWordParts(word.display_txt, keyword);
  const isSearchRTL = isLanguageRTL(selectedLanguageCode);
  const learnLanguage = getLearnLanguage(userLanguagePairCode);
  // The translation is in the learned language only if the search was not. With Hebrew learned and
  // English searched in, the translation goes to the right; with Hebrew searched in, the word's
  // line is reversed and the translation stays at the left.
  const isTranslationRTL = isLanguageRTL(learnLanguage) && selectedLanguageCode !== learnLanguage;
  return (
    <>
      <View style={[styles.line, isSearchRTL && styles.reversedLine]}>
        <Text style={[styles.word, isSearchRTL && styles.atRight]}>
          {before ? <Text style={styles.rest}>{before}</Text> : null}
          {typed}
          {after ? <Text style={styles.rest}>{after}</Text> : null}
        </Text>
        <SentenceCount count={word.no_of_sentences} />
      </View>
      <Text style={[styles.translation, isTranslationRTL && styles.atRight]}>
        {word.translation_txt}
      </Text>
    </>
  );
};

const SearchWordListItemForReadingSupportedLanguage = ({ selectedLanguageCode, word }: Props) => {
  // `SearchWordItem` picks this layout only if the learned language has a reading text, so a
  // selected language that has one is taken to be the learned one.
  const isInLearnLanguage = doesLanguageHaveReadingText(selectedLanguageCode);
  // The learned word goes on top and the known one below, whichever of them was searched for. For
  // the reading, `||` passes over an empty sentence reading too and takes that of the special
  // word.
  const { display_txt, translation_txt } = word;
  return (
    <>
      <View style={styles.countLine}>
        <SentenceCount count={word.no_of_sentences} />
      </View>
      <LearnWordText
        text={isInLearnLanguage ? display_txt : translation_txt}
        reading={word.sentence_word_reading || word.special_word_reading}
        style={styles.readableWord}
      />
      <Text style={styles.translation}>{isInLearnLanguage ? translation_txt : display_txt}</Text>
    </>
  );
};

/** One word that sentences contain. */
export const SearchWordItem = (props: Props) => {
  // The learned language stays the same when the learner switches the search language, so the rows
  // keep their layout. Both components are defined at module level; one created here would be
  // mounted anew on each render.
  const Content = doesLanguageHaveReadingText(getLearnLanguage(props.userLanguagePairCode))
    ? SearchWordListItemForReadingSupportedLanguage
    : PlainSearchWord;
  return (
    <ListItem isLoading={props.isLoading} onPress={props.onPress}>
      <Content {...props} />
    </ListItem>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  reversedLine: { flexDirection: 'row-reverse' },
  word: { ...ListItemTextStyle, flex: 1 },
  rest: { color: config.color_grey, fontWeight: 'normal' },
  atRight: { textAlign: 'right' },
  countLine: { alignItems: 'flex-end' },
  count: {
    color: config.color_grey,
    fontFamily: config.font_medium,
    fontSize: 12,
    letterSpacing: 0.4,
  },
  readableWord: { color: config.color_darkest_grey_text, fontSize: 20 },
  translation: {
    color: config.color_darkest_grey_text,
    fontFamily: config.font,
    fontSize: 16,
    letterSpacing: 1,
    lineHeight: 24,
  },
});
