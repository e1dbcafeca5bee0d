import { coveredBySystem } from './appLifecycle.web';
import type { AndroidPermission, PermissionAnswer } from './permissions';

// Not every browser can tell; asking then finds out.
const readMicrophonePermission = async () => {
  try {
    return (await navigator.permissions.query({ name: 'microphone' })).state;
  } catch {
    return 'prompt';
  }
};

// Browsers that forget a yes would otherwise be asked before every take.
let isMicrophoneGranted = false;

const askForMicrophone = async (): Promise<PermissionAnswer> => {
  if (isMicrophoneGranted || (await readMicrophonePermission()) === 'granted') return 'granted';
  return coveredBySystem(async () => {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      for (const track of stream.getTracks()) track.stop();
      isMicrophoneGranted = true;
      return 'granted';
    } catch {
      return 'denied';
    }
  });
};

/** Always seen by the app as a prompt: screens wait for its end to read the answer. */
export const askForNotifications = (): Promise<PermissionAnswer> =>
  coveredBySystem(async () => {
    if (!('Notification' in window)) return 'denied';
    return (await Notification.requestPermission()) === 'granted' ? 'granted' : 'denied';
  });

const ASK: Record<AndroidPermission, () => Promise<PermissionAnswer>> = {
  'android.permission.RECORD_AUDIO': askForMicrophone,
  'android.permission.READ_EXTERNAL_STORAGE': async () => 'granted',
  'android.permission.WRITE_EXTERNAL_STORAGE': async () => 'granted',
  'android.permission.POST_NOTIFICATIONS': askForNotifications,
};

export const requestPermissions = async <Name extends AndroidPermission>(names: Name[]) => {
  const answers = {} as Record<Name, PermissionAnswer>;
  for (const name of names) answers[name] = await ASK[name]();
  return answers;
};
