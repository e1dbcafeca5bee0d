let logOutsBegun = 0;

export const noteLogOut = (): void => {
  logOutsBegun += 1;
};

/**
 * Answers, whenever asked, whether a log-out has begun since: what a slow answer then brings belongs
 * to a learner who has left, and must not reach the next one.
 */
export const watchForLogOut = (): (() => boolean) => {
  const before = logOutsBegun;
  return () => logOutsBegun !== before;
};
