/*
 * Adapts a coaching sentence to the general sentence choice: it splits the known text into words,
 * adds a chip for the flashcard count and binds the sentence's id to the presses.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import {
  getFlashcardsCountChip,
  SentenceChoice,
} from '#/features/card-making/cardSelector/SentenceChoice';
import { splitSentenceKnownTxt } from '#/features/flashcards/texts/splitSentenceKnownTxt';
import type { CoachingSentence } from './qelBootcampContext';

type Props = {
  sentence: CoachingSentence;
  isRTLLanguage: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: (sentenceId: string) => void;
  onLongPress?: (sentenceId: string) => void;
};

/**
 * No word is highlighted here. A missing long press handler is passed on as undefined, not wrapped
 * in a function that does nothing.
 */
export const QELBootcampSentenceComponent = ({
  sentence,
  isRTLLanguage,
  style,
  onPress,
  onLongPress,
}: Props) => (
  <SentenceChoice
    sentence={sentence}
    splitWords={splitSentenceKnownTxt(sentence.known_txt).map((word) => ({
      word,
      isHighlighted: false,
    }))}
    isRTLLanguage={isRTLLanguage}
    chip={getFlashcardsCountChip(sentence.flashcardsCount)}
    style={style}
    onPress={() => onPress(sentence.id)}
    onLongPress={onLongPress && (() => onLongPress(sentence.id))}
  />
);
