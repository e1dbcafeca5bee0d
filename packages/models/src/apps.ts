/** The makers' own applications and services, as server tools name them. */
export const apps = [
  'learner-app',
  'learner-site',
  'coach-portal',
  'educator-portal',
  'content-studio',
  'service-api',
  'media-service',
  'notification-service',
  'report-service',
] as const;
export type AppName = (typeof apps)[number];

export const isAppName = (value: unknown): value is AppName =>
  (apps as readonly unknown[]).includes(value);
