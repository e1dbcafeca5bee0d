/*
 * Carries messages between tabs of the same origin over one channel. A tab doesn't hear its own
 * posts, since the channel skips its sender.
 */
import type { Unsubscribe } from './listeners';
import type { TabMessage } from './otherTabs';

const channel = new BroadcastChannel('tabs');

export const tellOtherTabs = (message: TabMessage): void => channel.postMessage(message);

export const onOtherTabs = (listener: (message: TabMessage) => void): Unsubscribe => {
  const hear = ({ data }: MessageEvent<TabMessage>) => listener(data);
  channel.addEventListener('message', hear);
  return () => channel.removeEventListener('message', hear);
};
