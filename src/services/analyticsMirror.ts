import { cloudAnalytics } from '#/platform/cloudAnalytics';
import { bug } from './debugTrace';

export type EventProperties = Record<string, string | number | boolean | readonly string[]>;

const SHORT_PREFIXES = [
  ['Acquisition', 'ACQ'],
  ['Card Creation', 'CRT'],
  ['Card Review', 'REV'],
  ['Explore', 'XPL'],
  ['Mobile Application', 'MOBAP'],
  ['Onboarding', 'NBD'],
] as const;

const LONGEST_NAME = 40;

/** The cloud's analytics take letters, digits and "_", and no long names. */
const shortenEventName = (name: string): string => {
  const entry = SHORT_PREFIXES.find(([prefix]) => name.startsWith(prefix));
  const shortened = entry ? entry[1] + name.slice(entry[0].length) : name;
  return shortened
    .replace(/[^A-Za-z0-9]+/g, '_')
    .slice(0, LONGEST_NAME)
    .replace(/_$/, '');
};

/** The cloud's own analytics, a second home for every event. A tracker never fails because of it. */
export const analyticsMirror = {
  track: (name: string, properties?: EventProperties): void => {
    cloudAnalytics.logEvent(shortenEventName(name), properties).catch(bug);
  },
  screen: (name: string): void => {
    cloudAnalytics.logScreenView({ screen_name: name }).catch(bug);
  },
  identify: async (userId: string, traits: EventProperties = {}): Promise<void> => {
    await cloudAnalytics.setUserId(userId).catch(bug);
    try {
      for (const [name, value] of Object.entries(traits)) {
        await cloudAnalytics.setUserProperty(name, JSON.stringify(value));
      }
    } catch (error) {
      bug(error);
    }
  },
};
