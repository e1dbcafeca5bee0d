import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Shows the store's own rating dialog where there is one; the store decides whether it appears. */
export const requestStoreReview = async (): Promise<void> => {
  if (await isAvailableAsync()) await requestReview();
};
