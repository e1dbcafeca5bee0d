/*
 * Shows the result of a submission: the colour scale, the learner's words coloured by score, the
 * phrase that was practised, buttons to listen and the tutor's text. The learner's own take is
 * played from the local file by a small hook that keeps at most one sound and lets go of it when
 * the view unmounts. Example audio goes through the shared audio wrapper instead, so the hook does
 * not stop it.
 */
import type { FeedbackExampleResponsePayload, FeedbackResponsePayload } from '@tavrel/models';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AudioButtonWrapper } from '#/features/flashcards/audio/AudioButtonWrapper';
import type { PracticePhraseInfo } from '#/features/flashcards/face/PronunciationInvocationIcon';
import { openSound, type Sound } from '#/platform/sound';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MarkdownRenderer } from './MarkdownRenderer';
import { ExamplePhrase, ExampleSentence } from './PhraseCards';
import { getWordStyling, PronunciationAccuracyMeter } from './PronunciationAccuracyMeter';

type Props = {
  /**
   * The scores may be missing; the row of words is then empty and the rest is shown as usual.
   */
  feedbackResponse: Pick<FeedbackResponsePayload, 'feedbackText'> &
    Partial<Pick<FeedbackResponsePayload, 'wordsAccuracy'>>;
  /** The local file of the learner's take. */
  userAudio: string;
  feedbackExample?: FeedbackExampleResponsePayload;
  /**
   * A typed phrase that is not empty suppresses the example card, since the example was then not
   * what the learner said.
   */
  userInputPhrase?: string;
  practicePhraseInfo?: PracticePhraseInfo;
};

/** Each play begins anew, and the last one ends with the view. */
const useLocalAudio = () => {
  const player = useRef<Sound>(undefined);
  // Counts the stops, so that a sound still being opened can find out that it has been overtaken.
  const newest = useRef(0);
  // Raising the counter also cancels a sound that is still loading and is therefore not in the
  // player yet.
  const stop = () => {
    newest.current += 1;
    player.current?.release();
    player.current = undefined;
  };
  // The effect returns stop as its cleanup and has no dependencies, so it runs when the view
  // unmounts.
  useEffect(() => stop, []);

  return async (path: string) => {
    stop();
    // Read after stop has raised the counter. If a first tap gets 1 and a second tap gets 2 while
    // the first file is still opening, the first finds 1 against 2 and releases its sound
    // unplayed.
    const thisPlay = newest.current;
    try {
      const sound = await openSound(path);
      if (thisPlay !== newest.current) {
        sound.release();
        return;
      }
      // Stored before it plays, so that the next tap or the unmount can release it.
      player.current = sound;
      sound.play((isSuccess) => {
        if (!isSuccess) console.log('Sound did not play successfully');
      });
    } catch (error) {
      // A file that cannot be opened is only logged, and the sheet stays usable.
      console.log('Error loading sound:', error);
    }
  };
};

/**
 * Only the look of a button; the touch is handled by whatever wraps it.
 */
const AudioPill = ({ text }: { text: string }): ReactNode => (
  <View style={styles.pill}>
    <Icon name="speaker" size={18} color={palette.white} />
    <Text style={styles.pillText}>{text}</Text>
  </View>
);

export const PronunciationFeedbackView2 = ({
  feedbackResponse,
  userAudio,
  feedbackExample,
  userInputPhrase,
  practicePhraseInfo,
}: Props) => {
  const playAudio = useLocalAudio();
  // Each entry is an object with the word as its key, and its first pair is taken: { hola: 83 }
  // becomes ["hola", 83]. An empty entry adds nothing. A list of entries, unlike one big object,
  // can hold the same word twice.
  const words = (feedbackResponse.wordsAccuracy ?? []).flatMap((entry) =>
    Object.entries(entry).slice(0, 1),
  );
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      style={styles.scrolling}
    >
      <PronunciationAccuracyMeter />
      <Text style={styles.words}>
        {words.map(([word, score], index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a word may come twice, and none moves
          <Text key={index} style={{ color: getWordStyling(score) }}>{`${word} `}</Text>
        ))}
      </Text>
      {feedbackExample && !userInputPhrase ? (
        <ExampleSentence item={feedbackExample} omitAudio />
      ) : null}
      {practicePhraseInfo ? (
        <ExamplePhrase practicePhraseInfo={practicePhraseInfo} omitHeading />
      ) : null}
      <View style={styles.buttons}>
        {feedbackExample?.audio ? (
          <AudioButtonWrapper
            gestureFriendly
            render={() => <AudioPill text="Example audio" />}
            url={feedbackExample.audio}
          />
        ) : null}
        <TouchableOpacity accessibilityRole="button" onPress={() => void playAudio(userAudio)}>
          <AudioPill text="Listen to You" />
        </TouchableOpacity>
      </View>
      <MarkdownRenderer content={feedbackResponse.feedbackText} />
    </ScrollView>
  );
};

/**
 * The height is capped so that long feedback scrolls inside the sheet: on a screen 800 high, the
 * view takes 600 at most.
 */
const styles = StyleSheet.create({
  scrolling: { maxHeight: 0.75 * config.device_height },
  content: { alignItems: 'center', gap: 16, paddingTop: 10, paddingBottom: 20 },
  words: { fontFamily: config.font_medium, fontSize: 16, textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: palette.royal_blue,
  },
  pillText: { color: palette.white, fontFamily: config.font_bold, fontSize: 14 },
});
