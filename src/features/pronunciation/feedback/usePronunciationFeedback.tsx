/*
 * Carries out the requests of the feedback screen and shows their outcome. Fetching an example and
 * submitting a take both run through one helper, which puts up the tip, drops results that are no
 * longer wanted and turns errors into a flag. A submission uploads the take, asks for feedback on
 * it and opens a sheet with the answer; closing that sheet also leaves the screen.
 */
import type { FeedbackExampleResponsePayload, LanguagePairCode } from '@tavrel/models';
import { languagePairNamesMap } from '@tavrel/utils/languages';
import { useEffect, useState } from 'react';
import type { PracticePhraseInfo } from '#/features/flashcards/face/PronunciationInvocationIcon';
import { leaveRoute } from '#/navigation/leaveRoute';
import { modalApi } from '#/navigation/modalApi';
import { logFailure } from '#/services/logFailure';
import {
  getPronunciationFeedbackExample,
  getPronunciationFeedbackV2,
} from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import { useIsShown } from '#/ui-kit/useIsShown';
import type { Take } from './AudioRecordingForPronunciation';
import { getRandomLanguagePronunciationTip } from './getRandomLanguagePronunciationTip';
import { PronunciationFeedbackView2 } from './PronunciationFeedbackView2';
import {
  trackProununciationFeedbackLoaded,
  trackProununciationFeedbackProcessingError,
  trackProununciationFeedbackProcessingSuccessful,
  trackProununciationFeedbackUserClosed,
  trackProununciationFeedbackUserSubmitted,
  type Workflow,
} from './pronunciationFeedbackTrackers';
import { uploadAudioToFirebase } from './recordingUpload';

type Submission = {
  take: Take;
  feedbackExample?: FeedbackExampleResponsePayload;
  practicePhraseInfo?: PracticePhraseInfo;
  userInputPhrase: string;
};

/**
 * The upload must finish first, because the request refers to the recording by its storage path.
 * An empty phrase and the default workflow are left out of the request.
 */
const requestFeedback = async (
  { path, duration }: Take,
  phrase: string | undefined,
  workflow: Workflow,
) => {
  const recording = await uploadAudioToFirebase(path);
  const feedback = await getPronunciationFeedbackV2({
    duration: Math.ceil(duration),
    recording,
    ...(phrase && { phrase }),
    ...(workflow === 'review' && { workflow }),
  });
  // An answer without text is treated like a failed request, so no empty sheet opens.
  if (!feedback?.feedbackText) throw new Error("Didn't get feedback");
  return feedback;
};

/** The requests of the feedback screen. While one is under way, `coverText` gives a tip to read. */
export const usePronunciationFeedback = (langPairCode: LanguagePairCode, workflow: Workflow) => {
  const [coverText, setCoverText] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const isShown = useIsShown();

  useEffect(() => trackProununciationFeedbackLoaded(workflow), []);

  // Serves the close button, the error view and the closing of the sheet. The event is sent only
  // if the route was really left.
  const goBack = () => {
    if (leaveRoute('PronunciationFeedback')) trackProununciationFeedbackUserClosed(workflow);
  };

  /** Gives nothing when it has failed, or when nobody waits for it any more. */
  const runBehindTip = async <Result,>(
    request: () => Promise<Result>,
    onFailure?: () => void,
  ): Promise<Result | undefined> => {
    // Begun before the request, so that the check made afterwards refers to the state at its
    // start.
    const isOfThisLearner = beginErrand({ ofPair: true });
    const isWanted = () => isShown.current && isOfThisLearner();
    const tip = getRandomLanguagePronunciationTip(langPairCode) ?? '';
    setCoverText(`Quick ${languagePairNamesMap[langPairCode]} tip:\n${tip}`);
    try {
      const result = await request();
      return isWanted() ? result : undefined;
    } catch (error) {
      logFailure('The pronunciation feedback failed', error);
      // The error is logged in any case, but the tracking event and the error view are only for a
      // learner who still waits.
      if (isWanted()) {
        onFailure?.();
        setHasFailed(true);
      }
    } finally {
      // Asks only whether the screen is shown, so the cover also goes away when the result itself
      // is dropped.
      if (isShown.current) setCoverText(undefined);
    }
  };

  const processSubmission = async ({ take, ...phrases }: Submission) => {
    const { feedbackExample, practicePhraseInfo, userInputPhrase } = phrases;
    // The flashcard wins over typed text, and that over the example; empty strings are passed
    // over. With no source the phrase stays undefined.
    const phrase = practicePhraseInfo?.phrase || userInputPhrase || feedbackExample?.learnText;
    trackProununciationFeedbackUserSubmitted(phrase, workflow);
    const feedbackResponse = await runBehindTip(
      () => requestFeedback(take, phrase, workflow),
      () => trackProununciationFeedbackProcessingError(phrase, workflow),
    );
    // Failures have been dealt with by now, so there is nothing left to show.
    if (!feedbackResponse) return;
    trackProununciationFeedbackProcessingSuccessful(workflow);
    // The sheet plays the local take, not the uploaded copy.
    modalApi.openModal('SwipeUpModal', {
      backdropOpacity: 0.2,
      canBackOut: false,
      canScroll: true,
      content: (
        <PronunciationFeedbackView2
          {...phrases}
          feedbackResponse={feedbackResponse}
          userAudio={take.path}
        />
      ),
      fitContent: true,
      hasXButton: true,
      remainOpenOnBackgroundTap: true,
      runOnClose: goBack,
    });
  };

  // Has no failure callback, so a failed example shows the error view without a processing event.
  const getExample = () => runBehindTip(getPronunciationFeedbackExample);

  return { coverText, hasFailed, getExample, goBack, processSubmission };
};
