/*
 * Loads one lesson by its id and shows a spinner, an error with a retry, or the lesson player.
 * `useLesson` owns the fetch and its outcome, and the screen picks the view from that. Both the
 * player and the error view leave through the same `leave`, which calls the route's `onClose`.
 */
import type { Lesson } from '@tavrel/models';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import { fetchLessonDataById } from './fetchLessonDataById';
import { LessonContentContainer2 } from './player/LessonContentContainer2';
import { processLessonOnEvent } from './processLessonOnEvent';
import { reportLessonProgress } from './reportLessonProgress';

const useLesson = (id: string) => {
  // One value holds all three outcomes, so the two strings must be ruled out before it is used as
  // a lesson.
  const [lesson, setLesson] = useState<Lesson | 'loading' | 'failed'>('loading');
  // Its number means nothing to the view; a change merely makes the effect run again for the same
  // id.
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    // Belongs to this run of the effect alone. The cleanup clears it, so a late answer for a
    // former id, or after unmounting, cannot overwrite newer state.
    let isWanted = true;
    // Brings the spinner back on a retry or a new id, in place of the old outcome.
    setLesson('loading');
    fetchLessonDataById({ id }).then(
      (fetched) => {
        if (isWanted) setLesson(fetched);
      },
      (error) => {
        console.error(getErrorMessage(error));
        if (isWanted) setLesson('failed');
      },
    );
    return () => {
      isWanted = false;
    };
  }, [id, attempt]);

  return { lesson, tryAgain: () => setAttempt(attempt + 1) };
};

type Props = {
  route: { params: { lessonId: string; completedActivities: number; onClose: () => void } };
};

export const LessonScreen = ({ route: { params } }: Props) => {
  const { lesson, tryAgain } = useLesson(params.lessonId);
  // A ref changes at once, whereas state would wait for the next render and let a quick second
  // press through.
  const hasLeft = useRef(false);
  // By React Native's convention, true marks the back press as handled.
  useBackButton(() => true);

  // `onClose` runs at most once per mounted screen, however often closing is asked for.
  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    params.onClose();
  };

  return (
    <NotchAwareFullView>
      {lesson === 'loading' ? (
        <LoadingScreen spinnerColor={palette.blue} />
      ) : lesson === 'failed' ? (
        <View style={styles.error}>
          <Text style={styles.message}>{t('UNEXPECTED_ERROR_MESSAGE')}</Text>
          <TavrelButton text="Try Again" containerStyle={styles.button} onPress={tryAgain} />
          <TavrelButton
            text={t('CLOSE')}
            palette={Palette.TERTIARY}
            containerStyle={styles.button}
            onPress={leave}
          />
        </View>
      ) : (
        <LessonContentContainer2
          lesson={lesson}
          completedActivities={params.completedActivities}
          onClose={leave}
          reportProgress={(lessonId, completedActivities) =>
            reportLessonProgress({ lessonId, completedActivities })
          }
          onEvent={processLessonOnEvent}
        />
      )}
    </NotchAwareFullView>
  );
};

const styles = StyleSheet.create({
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  message: { color: palette.shark, fontFamily: config.font, fontSize: 22 },
  button: { width: '50%' },
});
