/*
 * Puts analytics events on a queue of its own, each with the user who was identified last.
 * Tracking, screens and identifying go through one helper, which adds the user id and the write
 * key. On request the client also follows the app's life cycle and compares the running version
 * with the stored one to tell an installation from an update.
 */
import { onAppStateChange } from './appLifecycle';
import { device } from './device';
import { createEventQueue, type EventQueueSettings } from './eventQueue';
import { keyValueStorage } from './keyValueStorage';

type Properties = Record<string, unknown>;

interface EventClientSettings extends EventQueueSettings {
  writeKey: string;
  /** The client's own events: installed, updated, opened, backgrounded. */
  trackAppLifecycleEvents: boolean;
}

export type EventClient = {
  track(name: string, properties?: Properties): void;
  screen(name: string, properties?: Properties): void;
  /** An empty user id adds the traits to whoever is known already. */
  identify(userId: string, traits?: Properties): void;
  /** Forgets the identified user. */
  reset(): void;
};

const VERSION_KEY = 'event-client-version';

const trackLifecycle = async (track: EventClient['track']) => {
  const version = device.appVersion;
  // Listens before the first await, so that no change of state is missed while the storage is
  // read.
  onAppStateChange((state) => {
    if (state === 'active') track('Application Opened', { version, from_background: true });
    if (state === 'background') track('Application Backgrounded');
  });
  // Null means that no version was ever stored. With "1.0" stored and "1.1" running, an update is
  // tracked and then the opening.
  const previous = await keyValueStorage.getItem(VERSION_KEY);
  if (previous === null) track('Application Installed', { version });
  else if (previous !== version) {
    track('Application Updated', { version, previous_version: previous });
  }
  track('Application Opened', { version, from_background: false });
  // Written last: if storing fails, the next start tells of the same installation or update again.
  if (previous !== version) await keyValueStorage.setItem(VERSION_KEY, version);
};

export const createEventClient = ({
  writeKey,
  trackAppLifecycleEvents,
  ...queueSettings
}: EventClientSettings): EventClient => {
  const queue = createEventQueue(queueSettings);
  let knownUser: string | undefined;

  // The write key is spread in last, so a property of the same name can't replace it; an empty key
  // is left out.
  const add = (kind: string, name: string, properties: Properties = {}) =>
    queue.add({
      kind,
      name,
      properties: writeKey ? { ...properties, writeKey } : properties,
      userId: knownUser,
    });

  const client: EventClient = {
    track: (name, properties) => add('track', name, properties),
    screen: (name, properties) => add('screen', name, properties),
    identify: (userId, traits) => {
      // Set before the event is added, so that the identify event already carries the new id.
      knownUser = userId || knownUser;
      add('identify', knownUser ?? '', traits);
    },
    reset: () => {
      knownUser = undefined;
    },
  };

  if (trackAppLifecycleEvents) {
    // Not awaited: the client is usable at once, and a failing storage ends in a warning.
    trackLifecycle(client.track).catch((error) =>
      console.warn('The life-cycle events could not be tracked', error),
    );
  }
  return client;
};
