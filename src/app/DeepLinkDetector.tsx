/*
 * Hands deep links to its parent through one callback and draws its children unchanged. Links are
 * logged without their log-in secrets, but the callback gets them whole.
 */
import { type ReactNode, useEffect } from 'react';
import { getInitialUrl, onUrl } from '#/platform/appLifecycle';
import { withoutLogInSecrets } from '#/platform/withoutLogInSecrets';
import { logFailure } from '#/services/logFailure';

type Props = {
  children: ReactNode;
  onDeepLinkDetected: (url: string) => void;
};

/** Reports the link that opened the app and every link that arrives while it runs. */
export const DeepLinkDetector = ({ children, onDeepLinkDetected }: Props) => {
  useEffect(() => {
    // An effect must not return a promise, hence the inner async function. A start without a link
    // reports nothing.
    const askForInitialUrl = async () => {
      const url = await getInitialUrl();
      console.log(`[DeepLinkDetector] initialUrl = ${url ? withoutLogInSecrets(url) : url}`);
      if (url) onDeepLinkDetected(url);
    };
    askForInitialUrl().catch((failure) =>
      logFailure('The link that opened the app was not found', failure),
    );
    // The returned value is the effect's clean-up. With no dependencies, the callback from the
    // first render serves throughout.
    return onUrl((url) => {
      console.log(`[DeepLinkDetector] url = ${withoutLogInSecrets(url)}`);
      onDeepLinkDetected(url);
    });
  }, []);

  return children;
};
