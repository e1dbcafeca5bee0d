/** No store stands behind a page, so there is nothing to rate it in. */
export const requestStoreReview = async (): Promise<void> => {};
