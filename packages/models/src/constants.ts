/** What a component returns to show nothing. */
export const noRenderNull = null;
export const dbNull = null;

export const platforms = ['ios', 'android', 'windows', 'macos', 'web'] as const;
export type Platform = (typeof platforms)[number];
