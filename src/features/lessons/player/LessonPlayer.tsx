/*
 * Draws what useLessonRun decides. The hook holds the current view, the position and the animated
 * values, and this component maps each view state to a start page, the running activity or a
 * closing message. Presses and finished activities go back to the hook's handlers, whose state
 * changes lead to the next render. The whole view slides and fades, while the activity also slides
 * on its own below the progress bar.
 */
import { Animated, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';
import { DataGroupRenderer } from '../activities/DataGroupRenderer';
import { LessonMessageView } from './LessonMessageView';
import { LessonProgressBar } from './LessonProgressBar';
import { LessonStartView } from './LessonStartView';
import { PlayerFrame } from './PlayerFrame';
import { type LessonPlayerProps, LessonViewState, useLessonRun } from './useLessonRun';

/**
 * The restart check must come first, because a finished lesson counts as resumed too: 3 of 3
 * completed sets both flags and gives 'Restart', 2 of 3 gives 'Resume' and 0 of 3 'Continue'.
 */
const getStartText = (isRestartedLesson: boolean, isResumedLesson: boolean) => {
  if (isRestartedLesson) return 'Restart';
  return isResumedLesson ? 'Resume' : 'Continue';
};

/** The activities of a lesson one by one, between a start and an end. */
export const LessonPlayer = (props: LessonPlayerProps) => {
  const { lesson, onClose } = props;
  const { title } = lesson;
  const run = useLessonRun(props);

  // These are functions, so only the current view's elements are created. A new LessonViewState
  // needs an entry here.
  const views = {
    [LessonViewState.START]: () => (
      <LessonStartView
        lesson={lesson}
        total={run.total}
        buttonText={getStartText(run.isRestartedLesson, run.isResumedLesson)}
        onStart={run.handleStartLesson}
      />
    ),
    // With 2 of 5 completed the bar stands at 40; the check for a total of 0 avoids 0/0, which is
    // NaN. The key changes with the position, so each activity mounts afresh and keeps no state of
    // the one before.
    [LessonViewState.CONTENT]: () => (
      <>
        <View style={styles.progress}>
          <LessonProgressBar progress={run.total === 0 ? 0 : (run.completed / run.total) * 100} />
          <Text style={styles.count}>
            <Text style={styles.figures}>{`${run.completed}/${run.total}`}</Text> activities
            completed
          </Text>
        </View>
        <Animated.View style={[styles.fill, { transform: [{ translateX: run.activityOffset }] }]}>
          {run.dataGroup ? (
            <DataGroupRenderer
              key={run.activityKey}
              dataGroup={run.dataGroup}
              onComplete={run.handleDataGroupComplete}
            />
          ) : (
            <Text style={styles.count}>Loading...</Text>
          )}
        </Animated.View>
      </>
    ),
    [LessonViewState.END]: () => (
      <LessonMessageView
        icon="check-circle"
        iconColor={palette.pastel_green}
        title="Great job!"
        text={
          title ? `You have completed the "${title}" lesson.` : 'You have completed the lesson.'
        }
        buttonText="Close"
        onPress={onClose}
      />
    ),
  };

  return (
    <PlayerFrame onClose={run.closeEarly}>
      <Animated.View
        style={[
          styles.fill,
          { opacity: run.viewOpacity, transform: [{ translateX: run.viewOffset }] },
        ]}
      >
        {views[run.view]()}
      </Animated.View>
    </PlayerFrame>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  progress: { gap: MVS(6), paddingHorizontal: scale(16), paddingBottom: MVS(8) },
  count: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: MVS(15),
    lineHeight: MVS(22),
    textAlign: 'center',
  },
  figures: { color: palette.blue, fontFamily: config.font_bold },
});
