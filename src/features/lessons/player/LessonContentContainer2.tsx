/*
 * Validates the lesson against its schema before LessonPlayer and its hooks get to run. A lesson
 * that fails is logged and replaced by an error message, from which the button closes at once
 * while the frame's close button asks first.
 */
import type { Lesson } from '@tavrel/models';
import { LessonSchema } from '@tavrel/models/lessons';
import { useMemo } from 'react';
import { palette } from '#/ui-kit/palette';
import { LessonMessageView } from './LessonMessageView';
import { LessonPlayer } from './LessonPlayer';
import { PlayerFrame } from './PlayerFrame';
import type { LessonPlayerProps } from './useLessonRun';

/**
 * Only the verdict is used: the player gets the original lesson, not the parsed copy.
 */
const isPlayable = (lesson: Lesson | undefined) => {
  const { error } = LessonSchema.safeParse(lesson);
  if (error) console.error('Lesson validation error:', error);
  return !error;
};

/** Plays a lesson, if it is one. */
export const LessonContentContainer2 = (props: LessonPlayerProps) => {
  const { lesson, onClose } = props;
  // Validates again only when the lesson object changes, not on each render.
  if (useMemo(() => isPlayable(lesson), [lesson])) return <LessonPlayer {...props} />;
  return (
    <PlayerFrame onClose={onClose}>
      <LessonMessageView
        icon="exclamation-triangle"
        iconColor={palette.persimmon_red}
        title="Something Went Wrong."
        buttonText="Go Back"
        buttonColor={palette.persimmon_red}
        onPress={onClose}
      />
    </PlayerFrame>
  );
};
