import { showAlert } from '#/platform/alerts';
import { noop } from './noop';

type InfoAlert = {
  title: string;
  message?: string;
  buttonText: string;
  buttonAction?: () => void;
};

/** Completes as soon as the alert shows, without waiting for its button. */
export const showNativeInfoAlert = async ({
  title,
  message,
  buttonText,
  buttonAction = noop,
}: InfoAlert): Promise<void> => {
  showAlert(title, message, [{ text: buttonText, onPress: buttonAction }]);
};
