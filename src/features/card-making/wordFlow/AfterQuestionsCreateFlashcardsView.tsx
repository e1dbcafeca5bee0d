/*
 * Shows the learned word once more, with its sound and any picture, and explains why flashcards
 * are worth making. It has no state, and its single button hands control back through
 * `onContinue`.
 */
import type { Image, LanguagePairCode, SpecialWord } from '@tavrel/models';
import { ScrollView, Text } from 'react-native';
import { BottomOneButton } from '#/features/flashcards/quiz/bottomButtons';
import { t } from '#/texts/i18n';
import { SlideInView } from './SlideInView';
import { WordAndAudio } from './WordAndAudio';
import { WordImage } from './WordImage';
import { wordFlowStyles } from './wordFlowStyles';

type Props = {
  word: SpecialWord;
  /**
   * May be missing, in which case no space is kept for it and the word moves to the top.
   */
  image?: Image;
  langPairCode: LanguagePairCode;
  /**
   * Called when the button is pressed. The cards are not made here, so whoever renders the view
   * has to do that or go on to it.
   */
  onContinue: () => void;
};

export const AfterQuestionsCreateFlashcardsView = ({
  word,
  image,
  langPairCode,
  onContinue,
}: Props) => (
  <SlideInView>
    <ScrollView contentContainerStyle={wordFlowStyles.content}>
      {image ? <WordImage image={image} /> : null}
      <WordAndAudio word={word} langPairCode={langPairCode} />
      <Text style={[wordFlowStyles.text, wordFlowStyles.strongText]}>
        {t('WORD_FLASHCARD_CREATION_FLOW.learnedTheWord')}
      </Text>
      <Text style={wordFlowStyles.text}>
        {t('WORD_FLASHCARD_CREATION_FLOW.createFlashcardsTip')}
      </Text>
      <Text style={wordFlowStyles.text}>
        {t('WORD_FLASHCARD_CREATION_FLOW.youWillPracticeThisWordAgain')}
      </Text>
    </ScrollView>
    <BottomOneButton
      buttonText={t('WORD_FLASHCARD_CREATION_FLOW.createFlashcards')}
      onPressButton={onContinue}
    />
  </SlideInView>
);
