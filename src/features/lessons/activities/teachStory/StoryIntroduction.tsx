/*
 * Opens a story with its title, the translated title and a note on what the story teaches, and
 * waits for the learner to start. The text scrolls, while the start button floats over it at the
 * foot. Nothing is played or loaded from here: `onStart` hands control back to the parent, which
 * picks the next phase.
 */
import type { StoryItem } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';
import { LessonButton } from '../../LessonButton';
import { activityStyles } from '../activityStyles';
import { LessonMarkdown } from '../LessonMarkdown';
import { storyStyles } from './storyStyles';

/**
 * Takes the whole item, unlike the two readings, because the titles and the note stand beside the
 * sentences and not among them.
 */
type Props = { story: StoryItem; onStart: () => void };

export const StoryIntroduction = ({ story, onStart }: Props) => (
  <View style={storyStyles.fill}>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <View>
        <Text accessibilityRole="header" style={styles.title}>
          {story.title}
        </Text>
        <Text style={activityStyles.translation}>{story.titleTranslation}</Text>
      </View>
      <View style={[activityStyles.box, styles.box]}>
        <LessonMarkdown>
          {story.howDoesThisStoryHelpUserUnderstandTargetLanguageInMarkdownFormat}
        </LessonMarkdown>
        <Text style={styles.advice}>Listen carefully and follow along!</Text>
      </View>
    </ScrollView>
    <LessonButton text="Start Story" icon="play-circle" onPress={onStart} style={styles.start} />
  </View>
);

/**
 * `paddingBottom` belongs together with `start`: the button sits `MVS(28)` above the foot, so of
 * the `MVS(110)` left free, 82 scaled units remain for its height and a gap. A taller button needs
 * more padding, or it covers the last line of the advice.
 */
const styles = StyleSheet.create({
  content: {
    gap: MVS(20),
    paddingHorizontal: scale(16),
    paddingTop: MVS(24),
    paddingBottom: MVS(110),
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(28),
    lineHeight: MVS(38),
    textAlign: 'center',
  },
  box: { backgroundColor: palette.light_warm_blue },
  advice: { color: palette.shark, fontFamily: config.font_medium, fontSize: MVS(15) },
  start: { position: 'absolute', bottom: MVS(28), alignSelf: 'center' },
});
