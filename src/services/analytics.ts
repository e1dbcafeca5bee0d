/*
 * Passes events, screens and identities on to the event client and to the cloud mirror, and tells
 * the attribution service who is logged in. One shared instance is created and started on import,
 * so importing this module is enough to begin following attribution.
 */
import { attribution } from '#/platform/attribution';
import { buildSettings } from '#/platform/buildSettings';
import { createEventClient } from '#/platform/eventClient';
import { analyticsMirror, type EventProperties } from './analyticsMirror';
import { followAttribution } from './followAttribution';

const eventClient = createEventClient({
  writeKey: buildSettings.ANALYTICS_WRITE_KEY,
  flushAt: 5,
  flushInterval: 15,
  maxBatch: 20,
  trackAppLifecycleEvents: true,
});

/** Every event and identity of the app passes here. */
export class Analytics {
  /**
   * The setting is read as a number: '1' turns screens on, while '0' or a word such as 'true',
   * which gives NaN, leaves them off.
   */
  readonly trackScreens = Boolean(Number(buildSettings.ANALYTICS_TRACK_SCREENS));

  init(): void {
    this.setupAttribution();
  }

  setupAttribution(): void {
    followAttribution(eventClient);
  }

  track(name: string, properties?: EventProperties): void {
    eventClient.track(name, properties);
    analyticsMirror.track(name, properties);
  }

  screen(name: string): void {
    if (!this.trackScreens) return;
    eventClient.screen(name);
    analyticsMirror.screen(name);
  }

  identify(userId: string, traits?: EventProperties): void {
    attribution.setIdentity(userId);
    eventClient.identify(userId, traits);
    // Not awaited: the mirror catches its own failures, and callers need no result.
    void analyticsMirror.identify(userId, traits);
  }

  logout(): void {
    attribution.logout();
    eventClient.reset();
  }
}

export const analytics = new Analytics();
analytics.init();
