/*
 * Connects the hub's state machine to the store, the navigation and the view. Selectors supply the
 * lessons and the loading state, effects translate changes of these into machine events, and
 * presses in the view are sent to the machine as events too. The machine then does the navigating,
 * so nothing here opens a screen directly.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { PronunciationInteractiveTask, PronunciationLevel } from '@tavrel/models';
import { noRenderNull } from '@tavrel/models/constants';
import {
  getIsTooAdvancedForBasicsOfSpelling,
  getIsTooAdvancedForEarTraining,
} from '@tavrel/utils/pronunciationItems';
import { useMachine } from '@xstate/react';
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getPronunciationScreenSectionData } from '#/features/progress/taskProgress/getPronunciationScreenSectionData';
import { showPronunciationUserGuidanceModalIfApplicable } from '#/modals/guidance/userGuidance';
import {
  selectHasPronunciationLessons,
  selectIsLearnDataError,
  selectIsLoadingLearnData,
  selectPronunciationLessons,
} from '#/state/learnSelectors';
import { pronunciationScreenFocused } from '#/state/main';
import { selectUserPronunciationLevel } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { PronunciationScreenContent } from './PronunciationScreenContent';
import { pronunciationScreenMachine } from './pronunciationScreenMachine';
import { useProgressModalWatch } from './useProgressModalWatch';

const Hub = ({ level }: { level: PronunciationLevel }) => {
  const loading = useSelector(selectIsLoadingLearnData);
  const error = useSelector(selectIsLearnDataError);
  const lessons = useSelector(selectPronunciationLessons) ?? [];
  const hasLessons = useSelector(selectHasPronunciationLessons);
  const [snapshot, send] = useMachine(pronunciationScreenMachine);
  const startTask = (task: PronunciationInteractiveTask) =>
    send({ type: 'START_PRONUNCIATION_TASK', task });

  // Effects run in the order they are written, so send is stored before LOADED or ERROR goes out
  // below. The machine's error state has no handler for SET_SEND.
  useEffect(() => {
    send({ type: 'SET_SEND', send });
  }, []);

  useEffect(() => {
    if (hasLessons) showPronunciationUserGuidanceModalIfApplicable();
  }, [hasLessons]);

  // Only a change of loading triggers this, and error is read at that moment. When a later fetch
  // succeeds, loading turns true and then false again, and LOADED leads out of the error state.
  useEffect(() => {
    if (!loading) send({ type: error ? 'ERROR' : 'LOADED' });
  }, [loading]);

  // The callback must keep its identity, or the focus effect would run again on every render.
  useFocusEffect(
    useCallback(() => {
      store.dispatch(pronunciationScreenFocused());
    }, []),
  );

  // Without this the hub would stay in its modal state, where presses are ignored, if no modal
  // came up or it closed without an answer.
  useProgressModalWatch(snapshot.matches('modal'), () => send({ type: 'CLOSE_MODAL' }));

  return (
    <PronunciationScreenContent
      error={error}
      loading={loading}
      onBackButtonPressed={() => send({ type: 'GO_BACK' })}
      onSelectBasicsOfSpellingTask={startTask}
      onSelectEarTrainingTask={startTask}
      onSelectVideoGroup={(videoGroup) => send({ type: 'OPEN_VIDEO_GROUP', videoGroup })}
      screenSectionsData={getPronunciationScreenSectionData(lessons)}
      shouldHideBasicsOfSpellingSection={getIsTooAdvancedForBasicsOfSpelling(level)}
      shouldHideEarTrainingSection={getIsTooAdvancedForEarTraining(level)}
    />
  );
};

/** The way to everything that trains the pronunciation of the current language. */
export const PronunciationScreen = () => {
  // Hub is a component of its own so that its hooks and its machine start only once a level is
  // known.
  const level = useSelector(selectUserPronunciationLevel);
  if (level === undefined) {
    console.warn('User has not set pronunciation level');
    return noRenderNull;
  }
  return <Hub level={level} />;
};
