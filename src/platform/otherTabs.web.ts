import type { Unsubscribe } from './listeners';

const channel = new BroadcastChannel('learner');

export const tellOtherTabs = (learner: string | undefined): void => channel.postMessage(learner);

export const onLearnerInOtherTab = (
  listener: (learner: string | undefined) => void,
): Unsubscribe => {
  const hear = ({ data }: MessageEvent<string | undefined>) => listener(data);
  channel.addEventListener('message', hear);
  return () => channel.removeEventListener('message', hear);
};
