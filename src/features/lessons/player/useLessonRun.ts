/*
 * Runs a lesson as a small state machine: start, content, end. Starting fades to the content, each
 * finished activity raises the count and moves the position on, and the end follows when no next
 * activity is found. State drives what is rendered, while two refs change at once and stop
 * repeated taps before a render or animation has caught up. Progress and events go out through the
 * callbacks, so this hook knows neither the store nor the trackers.
 */
import type { Lesson } from '@tavrel/models';
import { getLessonTotalDataGroups } from '@tavrel/models/lessons';
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { config } from '#/ui-kit/config';
import type { LessonEvent } from '../processLessonOnEvent';
import { calculateInitialIndices } from './calculateInitialIndices';

export type LessonPlayerProps = {
  lesson: Lesson;
  /** How far the learner came the last time. */
  completedActivities: number;
  onClose: () => void;
  reportProgress: (lessonId: string, completedActivities: number) => void;
  onEvent: (event: LessonEvent) => void;
};

/**
 * LessonPlayer uses these values as keys for its views.
 */
export enum LessonViewState {
  START = 'start',
  CONTENT = 'content',
  END = 'end',
}

/**
 * The native driver can animate opacity and transforms, but not layout properties such as width.
 */
const moveTo = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true });

/**
 * Places the view one screen width to the right as soon as it is called, even before the returned
 * animation is started.
 */
const slideIn = (offset: Animated.Value, duration: number) => {
  offset.setValue(config.device_width);
  return moveTo(offset, 0, duration);
};

/** How far a lesson has come, what is reported of it, and how its views follow each other. */
export const useLessonRun = ({
  lesson,
  completedActivities,
  onClose,
  reportProgress,
  onEvent,
}: LessonPlayerProps) => {
  const { id, trainers } = lesson;
  const total = getLessonTotalDataGroups(lesson);
  // A finished lesson, say 5 of 5, is both restarted and resumed. A lesson without activities
  // counts as restarted, since 0 >= 0.
  const isRestartedLesson = completedActivities >= total;
  const isResumedLesson = completedActivities > 0;

  const [view, setView] = useState(LessonViewState.START);
  // Read on the first render only, so stored progress that changes during play doesn't disturb the
  // count.
  const [completed, setCompleted] = useState(isRestartedLesson ? 0 : completedActivities);
  // The completed count is also the number of the next activity: with trainers of 3, 0 and 2
  // activities, 3 completed leads to trainer 2, group 0.
  const [position, setPosition] = useState(() => calculateInitialIndices(lesson, completed));
  const [viewOffset] = useState(() => new Animated.Value(0));
  const [viewOpacity] = useState(() => new Animated.Value(1));
  const [activityOffset] = useState(() => new Animated.Value(0));
  // The view being moved to. It runs ahead of `view`, which changes only after the fade-out.
  const nextView = useRef(view);
  const lastFinished = useRef('');

  const dataGroup = trainers[position.trainerIndex]?.dataGroups[position.groupIndex];
  const activityKey = `${position.trainerIndex}/${position.groupIndex}`;

  const changeView = (next: LessonViewState) => {
    if (nextView.current === next) return;
    nextView.current = next;
    // The views are swapped while nothing is visible. An animation that was stopped reports
    // finished as false, and then leaves the view as it is.
    moveTo(viewOpacity, 0, 300).start(({ finished }) => {
      if (!finished) return;
      setView(next);
      Animated.parallel([slideIn(viewOffset, 300), moveTo(viewOpacity, 1, 300)]).start();
      if (next === LessonViewState.CONTENT) slideIn(activityOffset, 300).start();
    });
  };
  const transitionToEndView = () => changeView(LessonViewState.END);

  // Without an activity at the position, as in an empty lesson, nothing could ever call back as
  // finished, so the end is shown straight away.
  useEffect(() => {
    if (view === LessonViewState.CONTENT && !dataGroup) transitionToEndView();
  }, [view, dataGroup]);

  const handleStartLesson = () => {
    if (nextView.current !== LessonViewState.START) return;
    changeView(LessonViewState.CONTENT);
    onEvent({
      event: isResumedLesson ? 'resume' : 'start',
      activityCompleted: completed,
      id,
      isRestartedLesson,
      isResumedLesson,
    });
  };

  // Within a trainer the old activity slides out before the position changes; the next trainer's
  // first activity appears without a slide. With [2, 1] that is 0/0, slide, 0/1, then 1/0, then
  // the end. A next trainer without activities also ends the lesson.
  const moveOn = () => {
    const { trainerIndex, groupIndex } = position;
    if (groupIndex + 1 < trainers[trainerIndex]!.dataGroups.length) {
      moveTo(activityOffset, -config.device_width, 130).start(({ finished }) => {
        if (!finished) return;
        setPosition({ trainerIndex, groupIndex: groupIndex + 1 });
        slideIn(activityOffset, 130).start();
      });
    } else if (trainers[trainerIndex + 1]?.dataGroups.length) {
      activityOffset.setValue(0);
      setPosition({ trainerIndex: trainerIndex + 1, groupIndex: 0 });
    } else {
      transitionToEndView();
    }
  };

  const handleDataGroupComplete = () => {
    // A finished activity can still be tapped while it slides away.
    if (lastFinished.current === activityKey) return;
    lastFinished.current = activityKey;
    // `completed` keeps its old value within this render, so the delayed reports need the new
    // count in a variable.
    const count = completed + 1;
    setCompleted(count);
    // Reports after the current handler is through, progress before events. Nothing cancels the
    // timer, so closing the player doesn't lose the report.
    setTimeout(() => {
      reportProgress(id, count);
      onEvent({ event: 'activity_complete', activityCompleted: count, id });
      if (count < total) return;
      onEvent({
        event: 'complete',
        activityCompleted: count,
        id,
        isRestartedLesson,
        isResumedLesson,
      });
    }, 0);
    moveOn();
  };

  // Once everything is completed, or if there was nothing to complete, no early exit is reported.
  const closeEarly = () => {
    if (completed < total) onEvent({ event: 'incomplete_exit', activityCompleted: completed, id });
    onClose();
  };

  return {
    activityKey,
    activityOffset,
    closeEarly,
    completed,
    dataGroup,
    handleDataGroupComplete,
    handleStartLesson,
    isRestartedLesson,
    isResumedLesson,
    total,
    view,
    viewOffset,
    viewOpacity,
  };
};
