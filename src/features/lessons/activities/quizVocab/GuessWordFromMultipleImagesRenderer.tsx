/*
 * Shows a word with its audio and asks which of up to two pictures belongs to it. The first pick
 * is final: it disables both cards, marks the picked one and reveals the translations, while
 * QuestionPage gets the verdict through onAnswer.
 */
import type { WordItem } from '@tavrel/models';
import { shuffle } from '@tavrel/utils/shuffle';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MVS } from '#/ui-kit/scaling';
import { ActivityInstruction } from '../ActivityPage';
import { activityStyles } from '../activityStyles';
import { ChoiceButton } from '../ChoiceButton';
import { LessonAudioButton } from '../LessonAudioButton';
import { LessonImage } from '../LessonImage';
import { QuestionPage } from '../QuestionPage';
import type { ImageQuestion } from './generateVocabQuizItems';

type Props = { item: ImageQuestion; onDone: () => void };

export const GuessWordFromMultipleImagesRenderer = ({ item, onDone }: Props) => {
  const { word, otherWord } = item;
  // Without another word there is a single card. The order is drawn once and the same objects are
  // kept, which the later check of choice against chosen by identity needs.
  const [choices] = useState(() => shuffle(otherWord ? [word, otherWord] : [word]));
  // Until a pick is made, the cards are labelled 'Picture 1' and 'Picture 2' for screen readers,
  // because the translation would tell them the answer.
  const [chosen, setChosen] = useState<WordItem>();
  // Also false before any pick, but it is read only for the card that was chosen.
  const isRight = chosen?.word === word.word;

  return (
    <QuestionPage onDone={onDone}>
      {(onAnswer) => (
        <>
          <ActivityInstruction>Do you remember the word?</ActivityInstruction>
          <LessonAudioButton path={word.audioUrl} style={activityStyles.centred} />
          <Text style={activityStyles.sentence}>{word.word}</Text>
          <View style={styles.cards}>
            {choices.map((choice, position) => (
              <ChoiceButton
                key={choice.word}
                accessibilityLabel={chosen ? choice.translation : `Picture ${position + 1}`}
                disabled={chosen !== undefined}
                onPress={() => {
                  setChosen(choice);
                  // Compared by the word's text and worked out from choice itself, since chosen
                  // still holds its old value in this render.
                  onAnswer(choice.word === word.word);
                }}
                verdict={choice === chosen ? (isRight ? 'right' : 'wrong') : undefined}
                style={styles.card}
              >
                <LessonImage
                  images={choice.images}
                  resizeMode="contain"
                  containerStyle={styles.picture}
                  style={styles.picture}
                />
                {chosen ? (
                  <Text style={activityStyles.translation}>{choice.translation}</Text>
                ) : null}
              </ChoiceButton>
            ))}
          </View>
        </>
      )}
    </QuestionPage>
  );
};

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  card: { width: '48%', minHeight: MVS(150), gap: 8, paddingHorizontal: 6, paddingVertical: 6 },
  picture: { width: '100%', aspectRatio: 1 },
});
