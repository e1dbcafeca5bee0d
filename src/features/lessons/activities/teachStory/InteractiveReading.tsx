/*
 * Shows the whole story as a list of tappable sentences, with a bar to end it and a panel of notes
 * for the tapped sentence. A tap sets `selected`, which highlights the row, mounts the panel and
 * lets `useRowAbove` scroll the row clear of it. The measuring callbacks have to stay attached to
 * the rows, the bar, the panel and the list, since the hook works out from them how much is
 * hidden. Closing runs the other way round: the panel fades first, and only then is `selected`
 * cleared.
 */
import type { StoryItem } from '@tavrel/models';
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';
import { LessonButton } from '../../LessonButton';
import { activityStyles } from '../activityStyles';
import { SentencePanel } from './SentencePanel';
import { animateTo, getSlideStyle } from './storyMotion';
import { storyStyles } from './storyStyles';
import { useRowAbove } from './useRowAbove';

type Props = { story: StoryItem['story']; onEndStory: () => void };

const END_BAR_DELAY = 200;

/** The learner taps what they want to hear again or know more about. */
export const InteractiveReading = ({ story, onEndStory }: Props) => {
  // Undefined means that no panel is open; index 0 is a real choice, so test against undefined and
  // not for truthiness.
  const [selected, setSelected] = useState<number>();
  const [presence] = useState(() => new Animated.Value(0));
  const [endBar] = useState(() => new Animated.Value(0));
  // Starts as shown, so the very first panel appears without sliding. After a close the value is
  // 0, and the next tap slides the panel in.
  const [panel] = useState(() => new Animated.Value(1));

  const { covered, listProps, measureBar, measurePanel, measureRow } = useRowAbove(selected);

  useEffect(() => {
    // The list comes in first, from the right, where the first reading left to the left. The bar
    // follows after a pause: with 300 ms for the list and a 200 ms delay it starts at 500 ms and
    // stands at 800 ms.
    const entrance = Animated.sequence([
      animateTo(presence, 1, 300),
      Animated.delay(END_BAR_DELAY),
      animateTo(endBar, 1, 300),
    ]);
    entrance.start();
    // Stops whatever part of the sequence is still running when the view unmounts.
    return entrance.stop;
  }, [presence, endBar]);

  // Also serves a tap while the panel is open or closing: the new animation to 1 takes over the
  // shared `panel` value and stops a fade that is under way.
  const handleSentenceTap = (index: number) => {
    setSelected(index);
    animateTo(panel, 1, 200).start();
  };
  // The sentence stays selected during the fade, or the panel would vanish at once. Close at 0 ms
  // and tap another row at 100 ms: the fade is stopped, `finished` is false, and the new selection
  // survives.
  const handleCloseBottomContainer = () =>
    animateTo(panel, 0, 200).start(({ finished }) => {
      // A sentence tapped meanwhile keeps the panel.
      if (finished) setSelected(undefined);
    });

  // `key={selected}` builds a fresh `SentencePanel` for each newly chosen sentence, so that no
  // state, such as how far the cards were scrolled, carries over. The padding under the list
  // equals the covered height, which gives even the last row room to move above the panel.
  return (
    <>
      <Animated.View
        style={[storyStyles.fill, getSlideStyle(presence, 'translateX', config.device_width)]}
      >
        <ScrollView
          {...listProps}
          contentContainerStyle={[storyStyles.list, covered > 0 && { paddingBottom: covered }]}
        >
          {story.map(({ sentence }, index) => (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: the story stays as it is
              key={index}
              accessibilityRole="button"
              onLayout={measureRow(index)}
              onPress={() => handleSentenceTap(index)}
              style={styles.row}
            >
              <Text style={[storyStyles.sentence, index === selected && storyStyles.current]}>
                {sentence}
              </Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </Animated.View>
      <Animated.View
        onLayout={measureBar}
        style={[styles.endBar, getSlideStyle(endBar, 'translateY', 50)]}
      >
        <Text style={activityStyles.translation}>
          You can now tap on any sentence to listen and view more information.
        </Text>
        <LessonButton text="End story" onPress={onEndStory} />
      </Animated.View>
      {selected === undefined ? null : (
        <Animated.View
          onLayout={measurePanel}
          style={[styles.panel, getSlideStyle(panel, 'translateY', 50)]}
        >
          <SentencePanel
            key={selected}
            sentence={story[selected]!}
            onClose={handleCloseBottomContainer}
          />
        </Animated.View>
      )}
    </>
  );
};

/**
 * The panel is taken out of the layout and laid over the foot of the screen. It therefore hides
 * the end bar as well and doesn't shrink the list when it opens.
 */
const styles = StyleSheet.create({
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  endBar: {
    alignItems: 'center',
    gap: MVS(10),
    paddingHorizontal: scale(16),
    paddingVertical: MVS(14),
    borderTopWidth: 1,
    borderColor: palette.grey_200,
    backgroundColor: palette.white,
  },
  panel: { position: 'absolute', bottom: 0, width: '100%', zIndex: 1 },
});
