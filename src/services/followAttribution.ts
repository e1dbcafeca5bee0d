/*
 * Handles each session that the attribution platform reports: it logs the parameters, reports the
 * install on a first session, then dispatches the deep link. Logged and tracked values pass
 * through the filter for log-in secrets, while the link's path is dispatched unchanged.
 */
import {
  type AttributionParams,
  type AttributionSession,
  attribution,
} from '#/platform/attribution';
import type { EventClient } from '#/platform/eventClient';
import { toJsonWithoutLogInSecrets, withoutLogInSecrets } from '#/platform/withoutLogInSecrets';
import { deepLinkDetected } from '#/state/deepLink';
import { store } from '#/state/store';
import { logFailure } from './logFailure';

const trackInstall = (eventClient: EventClient, first: AttributionParams) => {
  // A missing parameter becomes an empty text, so the event has the same properties each time.
  const read = (name: string) => withoutLogInSecrets(String(first[name] ?? ''));
  eventClient.track('Install Attributed', {
    campaign: read('~campaign'),
    channel: read('~channel'),
    creation_source: read('~creation_source'),
    feature: read('~feature'),
    marketing: read('~marketing'),
    marketing_title: read('$marketing_title'),
    one_time_use: read('$one_time_use'),
    touch_id: read('~id'),
    url: read('~referring_link'),
  });
  eventClient.identify('', {
    'utm_campaign [last touch]': read('~campaign'),
    'utm_content [last touch]': read('$marketing_title'),
    'utm_medium [last touch]': read('~feature'),
    'utm_source [last touch]': read('~channel'),
  });
};

/** Records what brought the learner here, once, and opens the link that a session came with. */
export const followAttribution = (eventClient: EventClient): void => {
  const handleSession = async ({ error, params = {} }: AttributionSession) => {
    if (error) return logFailure('The attribution did not arrive', error);
    console.log(`[analytics] attribution = ${toJsonWithoutLogInSecrets(params)}`);
    const first = await attribution.getFirstReferringParams();
    // Needs the boolean true, not the text 'true', and at least one parameter to report.
    if (params['+is_first_session'] === true && Object.keys(first ?? {}).length > 0) {
      trackInstall(eventClient, first);
    }
    const path = params.$deeplink_path;
    // The parameters are untyped input, so anything but a non-empty text is passed over.
    if (typeof path === 'string' && path) store.dispatch(deepLinkDetected(path));
  };
  attribution.subscribe((session) => {
    // The subscriber does not wait for the promise, so a rejection has to be caught here.
    handleSession(session).catch((error) => logFailure('The attribution was not handled', error));
  });
};
