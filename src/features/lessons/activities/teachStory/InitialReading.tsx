/*
 * Plays a story sentence by sentence without input from the learner, then slides away and reports
 * the end. `readingIndex` drives it: the row at that index is highlighted and holds the single
 * audio button, which plays by itself and moves the index on when it ends. After the last sentence
 * the exit animation runs, and `onEnd` follows once it has finished. An empty story mounts no
 * button and so would never end; the caller has to pass at least one sentence.
 */
import type { StoryItem } from '@tavrel/models';
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import { LessonAudioButton } from '../LessonAudioButton';
import { animateTo, getSlideStyle } from './storyMotion';
import { storyStyles } from './storyStyles';

type Props = { story: StoryItem['story']; onEnd: () => void };

const SCROLL_DELAY = 100;
const ROW_HEIGHT = verticalScale(40);

/** Reads the story aloud. A sentence that can't be played counts as read. */
export const InitialReading = ({ story, onEnd }: Props) => {
  const [readingIndex, setReadingIndex] = useState(0);
  const [presence] = useState(() => new Animated.Value(1));
  const list = useRef<ScrollView>(null);

  useEffect(() => {
    // Clearing the timer when the index changes or the view goes keeps an outdated position from
    // being scrolled to.
    const timer = setTimeout(
      () => list.current?.scrollTo({ y: readingIndex * ROW_HEIGHT }),
      SCROLL_DELAY,
    );
    return () => clearTimeout(timer);
  }, [readingIndex]);

  const handleInitialAudioEnd = () => {
    // With three sentences, indices 0 and 1 move on and index 2 falls through to the exit. Moving
    // on unmounts this row's button and mounts the next one, whose `autoPlay` carries the reading
    // further.
    if (readingIndex + 1 < story.length) return setReadingIndex(readingIndex + 1);
    animateTo(presence, 0, 300).start(({ finished }) => {
      // A stopped animation also calls back, with `finished` false, and must not switch the phase.
      if (finished) onEnd();
    });
  };

  return (
    <Animated.View
      style={[storyStyles.fill, getSlideStyle(presence, 'translateX', -config.device_width)]}
    >
      <ScrollView ref={list} contentContainerStyle={storyStyles.list}>
        {story.map(({ audioUrl, sentence }, index) => {
          // The slot beside the text keeps its width while empty, so sentences don't shift as the
          // button passes down the rows.
          const isCurrent = index === readingIndex;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: the story stays as it is
            <View key={index} style={styles.row}>
              <View style={styles.slot}>
                {isCurrent ? (
                  <LessonAudioButton
                    path={audioUrl}
                    scale={0.6}
                    autoPlay
                    disabled
                    onEnd={handleInitialAudioEnd}
                    style={styles.audio}
                  />
                ) : null}
              </View>
              <Text style={[storyStyles.sentence, isCurrent && storyStyles.current]}>
                {sentence}
              </Text>
            </View>
          );
        })}
      </ScrollView>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  slot: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  // It can't be tapped, but it is at work.
  audio: { opacity: 1 },
});
