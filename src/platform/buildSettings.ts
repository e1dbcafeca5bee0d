import { pageOrigin, pageSettings } from './pageSettings';

// The bundler replaces only these literal readings, so they can't be looped over.
const bundled = {
  API_ENDPOINT: process.env.EXPO_PUBLIC_API_ENDPOINT,
  BUILD: process.env.EXPO_PUBLIC_BUILD,
  MEDIA_BUCKET_URL: process.env.EXPO_PUBLIC_MEDIA_BUCKET_URL,
  SITE_URL: process.env.EXPO_PUBLIC_SITE_URL,
  MASTERCLASS_SAMPLE_VIDEO_URL: process.env.EXPO_PUBLIC_MASTERCLASS_SAMPLE_VIDEO_URL,
  AUDIO_CACHE_STALE_MINUTES: process.env.EXPO_PUBLIC_AUDIO_CACHE_STALE_MINUTES,
  AUTH0_CLIENT_ID: process.env.EXPO_PUBLIC_AUTH0_CLIENT_ID,
  AUTH0_DOMAIN: process.env.EXPO_PUBLIC_AUTH0_DOMAIN,
  AUTH0_AUDIENCE: process.env.EXPO_PUBLIC_AUTH0_AUDIENCE,
  COGNITO_DOMAIN: process.env.EXPO_PUBLIC_COGNITO_DOMAIN,
  COGNITO_CLIENT_ID: process.env.EXPO_PUBLIC_COGNITO_CLIENT_ID,
  COGNITO_USER_POOL_ID: process.env.EXPO_PUBLIC_COGNITO_USER_POOL_ID,
  COGNITO_IDENTITY_POOL_ID: process.env.EXPO_PUBLIC_COGNITO_IDENTITY_POOL_ID,
  ANALYTICS_WRITE_KEY: process.env.EXPO_PUBLIC_ANALYTICS_WRITE_KEY,
  ANALYTICS_TRACK_SCREENS: process.env.EXPO_PUBLIC_ANALYTICS_TRACK_SCREENS,
  CRASH_REPORT_API_KEY: process.env.EXPO_PUBLIC_CRASH_REPORT_API_KEY,
  REMOTE_LOG_APP_KEY: process.env.EXPO_PUBLIC_REMOTE_LOG_APP_KEY,
  ANDROID_PACKAGE_NAME: process.env.EXPO_PUBLIC_ANDROID_PACKAGE_NAME,
  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID,
};

type SettingName = keyof typeof bundled;

const read = (name: SettingName, fallback = ''): string =>
  pageSettings[name] || bundled[name] || fallback;

const apiEndpoint = read('API_ENDPOINT', pageOrigin && `${pageOrigin}/api`);

/** Where the hosted clouds answer: beside the service API. */
export const cloudAddress = apiEndpoint.replace(/\/api\/?$/, '');

/** A setting that is not given reads as empty text, unless a default stands here. */
export const buildSettings = {
  API_ENDPOINT: apiEndpoint,
  /** "DEV" and "TEST" turn on the developer tools. */
  BUILD: read('BUILD'),
  MEDIA_BUCKET_URL: read('MEDIA_BUCKET_URL', `${cloudAddress}/media`),
  SITE_URL: read('SITE_URL', cloudAddress),
  MASTERCLASS_SAMPLE_VIDEO_URL: read(
    'MASTERCLASS_SAMPLE_VIDEO_URL',
    `${cloudAddress}/media/static/Talk+Why+Learning+Languages+Is+Hard.mp4`,
  ),
  AUDIO_CACHE_STALE_MINUTES: Number(read('AUDIO_CACHE_STALE_MINUTES', '60')),
  AUTH0_CLIENT_ID: read('AUTH0_CLIENT_ID', 'tavrel'),
  /** A host name, or a whole address where the sign-in pages are not served over https. */
  AUTH0_DOMAIN: read('AUTH0_DOMAIN', cloudAddress),
  AUTH0_AUDIENCE: read('AUTH0_AUDIENCE', apiEndpoint),
  COGNITO_DOMAIN: read('COGNITO_DOMAIN', cloudAddress),
  COGNITO_CLIENT_ID: read('COGNITO_CLIENT_ID', 'tavrelombrinlocalcloud0000'),
  COGNITO_USER_POOL_ID: read('COGNITO_USER_POOL_ID', 'us-east-1_Tavrel001'),
  COGNITO_IDENTITY_POOL_ID: read(
    'COGNITO_IDENTITY_POOL_ID',
    'us-east-1:00000000-0000-4000-8000-000000000001',
  ),
  ANALYTICS_WRITE_KEY: read('ANALYTICS_WRITE_KEY'),
  ANALYTICS_TRACK_SCREENS: read('ANALYTICS_TRACK_SCREENS'),
  CRASH_REPORT_API_KEY: read('CRASH_REPORT_API_KEY'),
  REMOTE_LOG_APP_KEY: read('REMOTE_LOG_APP_KEY'),
  /** The app's pages in the two stores. */
  ANDROID_PACKAGE_NAME: read('ANDROID_PACKAGE_NAME', 'com.tavrel_ombrin.tavrelapp'),
  APP_STORE_ID: read('APP_STORE_ID'),
} as const;

export const isDevMode = buildSettings.BUILD === 'DEV' || buildSettings.BUILD === 'TEST';
