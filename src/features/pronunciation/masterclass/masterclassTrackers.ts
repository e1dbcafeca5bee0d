/*
 * Creates the masterclass trackers once, at load, each with its own event name.
 */
import { createTracker } from '#/services/createTracker';

export const trackUserPlaysMasterclassSampleVideo = createTracker(
  'acq_plays_masterclass_sample_video',
);
export const trackUserTapsButtonToOpenMasterclassContent = createTracker(
  'acq_taps_button_to_see_masterclass_content',
);
