/*
 * Defines the analytics events of the feedback screen, each as a name and a function that turns
 * the tracker's arguments into properties. Events that concern a submission also carry the phrase.
 */
import { createTracker } from '#/services/createTracker';

export type Workflow = 'default' | 'review';

const ofWorkflow = (workflow: Workflow) => ({ workflow });
/**
 * An undefined or empty phrase leaves the key out altogether: '' with 'review' gives just {
 * workflow: 'review' }.
 */
const ofPhrase = (phrase: string | undefined, workflow: Workflow) => ({
  ...(phrase && { phrase }),
  workflow,
});

export const trackProununciationFeedbackLoaded = createTracker(
  'Pronunciation Feedback Screen Shown',
  ofWorkflow,
);
export const trackProununciationFeedbackUserRecorded = createTracker(
  'Pronunciation Feedback User Recorded',
  ofWorkflow,
);
export const trackProununciationFeedbackUserSubmitted = createTracker(
  'Pronunciation Feedback User Submitted',
  ofPhrase,
);
export const trackProununciationFeedbackProcessingSuccessful = createTracker(
  'Pronunciation Feedback Processing Successful',
  ofWorkflow,
);
export const trackProununciationFeedbackProcessingError = createTracker(
  'Pronunciation Feedback Processing Errored',
  ofPhrase,
);
export const trackProununciationFeedbackUserClosed = createTracker(
  'Pronunciation Feedback User Closed',
  ofWorkflow,
);
