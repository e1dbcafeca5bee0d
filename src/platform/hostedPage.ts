import * as WebBrowser from 'expo-web-browser';

/** The address at which a hosted page hands the learner back to the app. */
export const returnAddress = (scheme: string): string => `${scheme}://`;

/** Shows the page until it returns to the app; answers the address it came back with, or nothing when closed. */
export const openHostedPage = async (
  url: string,
  returnsTo: string,
): Promise<string | undefined> => {
  const result = await WebBrowser.openAuthSessionAsync(url, returnsTo);
  return result.type === 'success' ? result.url : undefined;
};
