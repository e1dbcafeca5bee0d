/*
 * Shows a word with its picture, sound and details above two fixed buttons. Only the upper part
 * scrolls, so the buttons stay in reach however long the notes are. It keeps no state: both
 * buttons just call back, and a missing picture, ipa text, gender or translation is left out
 * rather than shown empty.
 */
import type { Image, LanguagePairCode, SpecialWord } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { WordSingularPluralTextNotes } from '#/features/flashcards/panels/WordSingularPluralTextNotes';
import { BottomTwoColumnButtons } from '#/features/flashcards/quiz/bottomButtons';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { WordAndAudio } from './WordAndAudio';
import { WordImage } from './WordImage';
import { wordFlowStyles } from './wordFlowStyles';

type Props = {
  word: SpecialWord;
  /**
   * Undefined when neither the selection, nor the word, nor the fallback list has one; the word is
   * then shown without a frame.
   */
  image?: Image;
  langPairCode: LanguagePairCode;
  onContinue: () => void;
  onChangeImage: () => void;
};

/** The word as the learner first meets it. */
export const WordInfoContainer = ({
  word,
  image,
  langPairCode,
  onContinue,
  onChangeImage,
}: Props) => (
  <View style={wordFlowStyles.fill}>
    <ScrollView contentContainerStyle={wordFlowStyles.content}>
      {image ? <WordImage image={image} /> : null}
      <WordAndAudio word={word} langPairCode={langPairCode} fontSize={30} />
      <View style={styles.details}>
        {word.ipa_txt ? <Text style={styles.ipa}>[{word.ipa_txt}]</Text> : null}
        {word.word_learn_gender ? (
          <Text style={styles.gender}>{word.word_learn_gender.toUpperCase()}</Text>
        ) : null}
        {word.known_txt ? <Text style={wordFlowStyles.text}>{word.known_txt}</Text> : null}
        <WordSingularPluralTextNotes word={word} />
      </View>
    </ScrollView>
    <BottomTwoColumnButtons
      button1Text={t('WORD_FLASHCARD_CREATION_FLOW.learnWord')}
      onPressButton1={onContinue}
      button2Text={t('WORD_FLASHCARD_CREATION_FLOW.changeImage')}
      onPressButton2={onChangeImage}
    />
  </View>
);

/**
 * The brackets round the ipa text and the gender's capitals come from the markup above, so f is
 * shown as F without a style for it.
 */
const styles = StyleSheet.create({
  details: { alignItems: 'center', gap: 8 },
  ipa: { color: colorNames.boulder, fontFamily: config.font_lato, fontSize: 18 },
  gender: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 13,
    letterSpacing: 1,
  },
});
