/*
 * Shows a word with its picture and sound after a question and lets the learner keep the picture
 * or change it. The answer's outcome affects the texts alone: the word, the picture and both
 * buttons are the same either way. The component holds no state and reports the choice through its
 * two callbacks.
 */
import type { Image, LanguagePairCode, SpecialWord } from '@tavrel/models';
import { ScrollView, Text } from 'react-native';
import { BottomTwoRowButtons } from '#/features/flashcards/quiz/bottomButtons';
import { t } from '#/texts/i18n';
import { SlideInView } from './SlideInView';
import { WordAndAudio } from './WordAndAudio';
import { WordImage } from './WordImage';
import { wordFlowStyles } from './wordFlowStyles';

type Props = {
  word: SpecialWord;
  answeredCorrect: boolean;
  /**
   * Without a picture the view simply begins with the word.
   */
  image?: Image;
  langPairCode: LanguagePairCode;
  onChangeImage: () => void;
  onContinue: () => void;
};

export const AfterQuestionViewWithWordAndChangeButtons = ({
  word,
  answeredCorrect,
  image,
  langPairCode,
  onChangeImage,
  onContinue,
}: Props) => {
  // The first text becomes the bold heading and the rest plain lines: a correct answer gives a
  // heading and two lines, a wrong one a heading and one line. The lines serve as their own React
  // keys below, so the translations within one list must differ from each other.
  const [heading, ...lines] = answeredCorrect
    ? [
        t('WORD_FLASHCARD_CREATION_FLOW.greatJob'),
        t('WORD_FLASHCARD_CREATION_FLOW.happyWithThisImage'),
        t('WORD_FLASHCARD_CREATION_FLOW.wantToChangeImage'),
      ]
    : [
        t('WORD_FLASHCARD_CREATION_FLOW.imagesAreEffective'),
        t('WORD_FLASHCARD_CREATION_FLOW.considerChangingImage'),
      ];
  return (
    <SlideInView>
      <ScrollView contentContainerStyle={wordFlowStyles.content}>
        {image ? <WordImage image={image} /> : null}
        <WordAndAudio word={word} langPairCode={langPairCode} />
        <Text style={[wordFlowStyles.text, wordFlowStyles.strongText]}>{heading}</Text>
        {lines.map((line) => (
          <Text key={line} style={wordFlowStyles.text}>
            {line}
          </Text>
        ))}
      </ScrollView>
      <BottomTwoRowButtons
        button1Text={t('WORD_FLASHCARD_CREATION_FLOW.changeIt')}
        onPressButton1={onChangeImage}
        button2Text={t('WORD_FLASHCARD_CREATION_FLOW.keepIt')}
        onPressButton2={onContinue}
      />
    </SlideInView>
  );
};
