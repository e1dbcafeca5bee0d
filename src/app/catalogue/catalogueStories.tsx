import type { ReactNode } from 'react';
import { GuidedLearningHomeContent } from '#/features/home/guidedLearning/GuidedLearningHomeContent';
import { WatchVideoCard } from '#/features/pronunciation/methodVideos/WatchVideoCard';
import { noop } from '#/ui-kit/noop';

type StoryGroup = { name: string; stories: { name: string; render: () => ReactNode }[] };

/** What the catalogue shows, in its order. */
export const catalogueStories: StoryGroup[] = [
  {
    name: 'Screens',
    stories: [{ name: 'GuidedLearningHomeContent', render: () => <GuidedLearningHomeContent /> }],
  },
  {
    name: 'Cards',
    stories: [
      {
        name: 'WatchVideoCard',
        render: () => <WatchVideoCard onPress={noop} video={{ title: 'Introduction' }} />,
      },
    ],
  },
];
