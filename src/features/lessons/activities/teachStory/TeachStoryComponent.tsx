/*
 * Leads the learner through each story of the group in turn. `Story` holds the phase and shows one
 * view per phase; the views know nothing of each other and only call back when they are done. The
 * usual path is introduction, first reading, free reading and completion, after which `onDone`
 * lets `ActivityItems` go on.
 */
import type { StoryItem } from '@tavrel/models';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LessonButton } from '../../LessonButton';
import { ActivityItems } from '../ActivityItems';
import { ActivityInstruction } from '../ActivityPage';
import type { ActivityProps } from '../activityProps';
import { InitialReading } from './InitialReading';
import { InteractiveReading } from './InteractiveReading';
import { StoryIntroduction } from './StoryIntroduction';
import { storyStyles } from './storyStyles';

/**
 * The order is for the reader only: phases are compared by equality, and each handler names the
 * one that follows.
 */
enum StoryPhase {
  INTRODUCTION,
  INITIAL_READING,
  INTERACTIVE_READING,
  COMPLETION,
}

type StoryProps = { item: StoryItem; onDone: () => void };

const Story = ({ item, onDone }: StoryProps) => {
  const { story, title } = item;
  const [phase, setPhase] = useState(StoryPhase.INTRODUCTION);
  // A story with no sentences goes straight to completion, since the first reading ends on the
  // sound of its last sentence and would wait for ever.
  const handleStartStory = () =>
    setPhase(story.length > 0 ? StoryPhase.INITIAL_READING : StoryPhase.COMPLETION);
  const handleEndStory = () => setPhase(StoryPhase.COMPLETION);

  if (phase === StoryPhase.INTRODUCTION) {
    return <StoryIntroduction story={item} onStart={handleStartStory} />;
  }
  if (phase === StoryPhase.COMPLETION) {
    return (
      <View style={styles.completion}>
        <ActivityInstruction>
          Bravo! You've completed the story. Now, let's explore some questions to test your
          comprehension.
        </ActivityInstruction>
        <LessonButton text="Continue" onPress={onDone} />
      </View>
    );
  }
  // Both readings share this frame, so the title stays in place while one list slides out and the
  // other in.
  return (
    <View style={storyStyles.fill}>
      <Text accessibilityRole="header" style={storyStyles.title}>
        {title}
      </Text>
      {phase === StoryPhase.INITIAL_READING ? (
        <InitialReading story={story} onEnd={() => setPhase(StoryPhase.INTERACTIVE_READING)} />
      ) : (
        <InteractiveReading story={story} onEndStory={handleEndStory} />
      )}
    </View>
  );
};

/**
 * `onDone` belongs to a single item; `onComplete` is left to `ActivityItems`, which receives the
 * whole list.
 */
export const TeachStoryComponent = ({ dataGroup, onComplete }: ActivityProps<'teachStory'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete} endsAtOnce>
    {(item, onDone) => <Story item={item} onDone={onDone} />}
  </ActivityItems>
);

const styles = StyleSheet.create({
  completion: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
});
