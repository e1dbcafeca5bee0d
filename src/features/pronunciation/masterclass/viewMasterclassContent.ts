/*
 * Opens the masterclass page of the site and tracks the tap at once. The tracker does not wait for
 * the page, so a rejected opening is logged and still counted.
 */
import { openUrl } from '#/platform/appLifecycle';
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import { logFailure } from '#/services/logFailure';
import { trackUserTapsButtonToOpenMasterclassContent } from './masterclassTrackers';

export const viewMasterclassContent = (): void => {
  openUrl(`${GLOBAL_CONSTANTS.site_url}/s/masterclass`).catch((error) =>
    logFailure('The masterclass page did not open', error),
  );
  trackUserTapsButtonToOpenMasterclassContent();
};
