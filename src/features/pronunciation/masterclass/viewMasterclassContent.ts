import { openUrl } from '#/platform/appLifecycle';
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import { bug } from '#/services/debugTrace';
import { trackUserTapsButtonToOpenMasterclassContent } from './masterclassTrackers';

export const viewMasterclassContent = (): void => {
  openUrl(`${GLOBAL_CONSTANTS.site_url}/s/masterclass`).catch((error) =>
    bug('The masterclass page did not open', error),
  );
  trackUserTapsButtonToOpenMasterclassContent();
};
