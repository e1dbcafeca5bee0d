/*
 * Puts app events, screen views and user properties into one shared queue, which is created with
 * the first of them. The current user id is kept here and copied into each entry as it is added.
 * The installation's id goes another way: it is read from key-value storage, or created there.
 */
import { createGUIDv4 } from '@tavrel/utils/ids';
import { createEventQueue } from './eventQueue';
import { keyValueStorage } from './keyValueStorage';

const INSTANCE_KEY = 'cloud-analytics-instance';

let queue: ReturnType<typeof createEventQueue> | undefined;
let userId: string | undefined;

const add = (kind: string, name: string, properties?: Record<string, unknown>) => {
  queue ??= createEventQueue({ flushAt: 20, flushInterval: 30, maxBatch: 50 });
  queue.add({ kind, name, properties, userId });
};

const logEvent = async (name: string, properties?: Record<string, unknown>) =>
  add('cloud_event', name, properties);

const logScreenView = async (view: { screen_name: string }) =>
  add('cloud_screen', view.screen_name);

/**
 * Affects later entries only: those already queued keep the id they were added with. Null signs
 * the user off.
 */
const setUserId = async (id: string | null) => {
  userId = id ?? undefined;
};

const setUserProperty = async (name: string, value: string | null) =>
  add('cloud_user_property', name, { value });

/** Names this installation, for as long as it lasts. */
const getAppInstanceId = async (): Promise<string | null> => {
  const stored = await keyValueStorage.getItem(INSTANCE_KEY);
  if (stored) return stored;
  const created = createGUIDv4();
  // Stored before it is answered, so a caller never gets an id that failed to be saved.
  await keyValueStorage.setItem(INSTANCE_KEY, created);
  return created;
};

export const cloudAnalytics = {
  logEvent,
  logScreenView,
  setUserId,
  setUserProperty,
  getAppInstanceId,
};
