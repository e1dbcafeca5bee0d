/*
 * Shows a labelled dictionary form under a word, drawn by WordText with the word's own language
 * and reading. Whether that reading is hidden comes from the store, not from the caller.
 */
import type { LanguageCode } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectShouldHideLanguageReadingText } from '#/state/sharedSelectors';
import { t } from '#/texts/i18n';
import { WordText } from '../texts/WordText';
import { flashcardSubtitleStyles } from './flashcardSubtitleStyles';

type Props = {
  dictionaryForm?: string;
  isExtendedWord: boolean;
  languageCode: LanguageCode;
  reading?: string;
};

export const DictionaryFormSubtitle = ({ dictionaryForm, ...word }: Props) => {
  const hideLanguageReading = useSelector(selectShouldHideLanguageReadingText);
  // An empty form is treated like a missing one. The check stands after the selector because hooks
  // must run in the same order on each render.
  if (!dictionaryForm) return null;
  return (
    <View style={styles.column}>
      <Text style={flashcardSubtitleStyles.subtitleText}>{t('DICTIONARY_FORM')}:</Text>
      <WordText
        {...word}
        containerStyle={styles.form}
        hideLanguageReading={hideLanguageReading}
        style={[flashcardSubtitleStyles.subtitleText, flashcardSubtitleStyles.boldText]}
        text={dictionaryForm}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'center' },
  form: { justifyContent: 'center', marginTop: 2 },
});
