import app from '../../app.json';
import { showAlert } from './alerts';
import type { AppLifecycleState } from './appLifecycle';
import { addPhoneControl } from './browserPhone';
import { createListeners } from './listeners';

declare global {
  var startLink: string | undefined;
}

const stateListeners = createListeners<[AppLifecycleState]>();
const urlListeners = createListeners<[string]>();

const readVisibility = (): AppLifecycleState => (document.hidden ? 'background' : 'active');

let state = readVisibility();

const setState = (next: AppLifecycleState) => {
  if (next === state) return;
  state = next;
  stateListeners.call(next);
};

document.addEventListener('visibilitychange', () => setState(readVisibility()));

export const getAppState = () => state;
export const onAppStateChange = stateListeners.add;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * A phone covers the app with its prompts, so that the app sees itself leave and come back, and
 * reads permissions anew. Browser prompts tell nobody; this plays the phone's part. The pause lets
 * screens draw the state in between.
 */
export const coveredBySystem = async <Result>(prompt: () => Promise<Result>): Promise<Result> => {
  setState('inactive');
  try {
    return await prompt();
  } finally {
    await pause(50);
    setState(readVisibility());
  }
};

const ownSchemes = app.expo.scheme.map((scheme) => `${scheme}:`);
const outsideSchemes = ['http:', 'https:', 'mailto:', 'tel:', 'sms:'];

const getScheme = (url: string) => (/^[a-z][a-z\d+.-]*:/i.exec(url)?.[0] ?? '').toLowerCase();

/** The page has taken it out of its address, so that no reload opens it again. */
export const getInitialUrl = async () => window.startLink ?? null;
export const onUrl = urlListeners.add;

addPhoneControl('openLink', (url: string) => urlListeners.call(url));

export const canOpenUrl = async (url: string) =>
  [...ownSchemes, ...outsideSchemes].includes(getScheme(url));

export const openUrl = async (url: string) => {
  const scheme = getScheme(url);
  if (ownSchemes.includes(scheme)) {
    urlListeners.call(url);
    return;
  }
  if (!outsideSchemes.includes(scheme)) throw new Error(`Nothing here opens ${url}`);
  const opened = window.open(url, '_blank');
  if (!opened) throw new Error(`The browser did not open ${url}`);
  opened.opener = null;
};

export const openAppSettings = () =>
  coveredBySystem(
    () =>
      new Promise<void>((resolve) =>
        showAlert(
          'Browser settings',
          'What this page may use is set in the browser: open the site settings beside the address.',
          [{ text: 'OK', onPress: resolve }],
        ),
      ),
  );
