/*
 * Lists story groups as plain data; each render is a function, so the element is created only when
 * its story is rendered.
 */
import type { ReactNode } from 'react';
import { GuidedLearningHomeContent } from '#/features/home/guidedLearning/GuidedLearningHomeContent';

type StoryGroup = { name: string; stories: { name: string; render: () => ReactNode }[] };

/** What the catalogue shows, in its order. */
export const catalogueStories: StoryGroup[] = [
  {
    name: 'Screens',
    stories: [{ name: 'GuidedLearningHomeContent', render: () => <GuidedLearningHomeContent /> }],
  },
];
