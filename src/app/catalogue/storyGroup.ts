import type { ReactNode } from 'react';

export type Story = { name: string; render: () => ReactNode };
export type StoryGroup = { name: string; stories: readonly Story[] };

/** A name of the catalogue's list, and the stories behind it in their order. */
export const storyGroup = (name: string, stories: Record<string, Story['render']>): StoryGroup => ({
  name,
  stories: Object.entries(stories).map(([storyName, render]) => ({ name: storyName, render })),
});

/** Groups from outside the app, which `npm run dev` adds. */
export const guestGroups: { load?: () => StoryGroup } = {};
