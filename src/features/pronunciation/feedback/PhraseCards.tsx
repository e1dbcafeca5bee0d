/*
 * Draws the blue cards that show the learner what to say. Both exported cards are thin wrappers
 * round one private card, which decides what is left out: the heading by a flag, the play button
 * when there is no audio address. The form shows them in full, and the feedback sheet asks for
 * shorter variants.
 */
import type { FeedbackExampleResponsePayload } from '@tavrel/models';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AudioButton } from '#/features/flashcards/audio/AudioButton';
import type { PracticePhraseInfo } from '#/features/flashcards/face/PronunciationInvocationIcon';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';

type CardProps = { hasHeading: boolean; audio?: string; learnText: string; children?: ReactNode };

/**
 * An undefined or empty audio address draws no button, so a phrase without a recording still gets
 * a card. Children come below the phrase inside the blue box.
 */
const PhraseCard = ({ hasHeading, audio, learnText, children }: CardProps) => (
  <View style={styles.card}>
    {hasHeading ? <Text style={styles.heading}>Try to correctly pronunce this:</Text> : null}
    <View style={styles.box}>
      {audio ? (
        <View style={styles.audio}>
          <AudioButton url={audio} />
        </View>
      ) : null}
      <LearnWordText containerStyle={styles.centered} text={learnText} style={styles.learnText} />
      {children}
    </View>
  </View>
);

/**
 * Leaving out the heading keeps the play button, unlike omitAudio below.
 */
type ExamplePhraseProps = { practicePhraseInfo: PracticePhraseInfo; omitHeading?: boolean };

/** The word or the sentence of a flashcard. */
export const ExamplePhrase = ({ practicePhraseInfo, omitHeading = false }: ExamplePhraseProps) => (
  <PhraseCard
    audio={practicePhraseInfo.audio}
    hasHeading={!omitHeading}
    learnText={practicePhraseInfo.phrase}
  />
);

/**
 * Setting omitAudio drops the heading as well as the button, because the feedback sheet has an
 * audio button of its own and the learner has already spoken.
 */
type ExampleSentenceProps = { item: FeedbackExampleResponsePayload; omitAudio?: boolean };

/** An everyday phrase with its translation. */
export const ExampleSentence = ({ item, omitAudio = false }: ExampleSentenceProps) => (
  <PhraseCard
    audio={omitAudio ? undefined : item.audio}
    hasHeading={!omitAudio}
    learnText={item.learnText}
  >
    <Text style={styles.knownText}>{item.knownText}</Text>
  </PhraseCard>
);

/**
 * The transform shrinks only the drawing of the audio button; its place in the layout keeps the
 * full size.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: 10 },
  heading: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 15,
    textAlign: 'center',
  },
  box: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: getColorWithAlpha(palette.dodger_blue, 0.2),
  },
  audio: { transform: [{ scale: 0.75 }] },
  centered: { justifyContent: 'center' },
  learnText: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 16,
    textAlign: 'center',
  },
  knownText: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 14,
    textAlign: 'center',
  },
});
