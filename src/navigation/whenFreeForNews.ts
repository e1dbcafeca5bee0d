import { isFreeForNews } from './isFreeForNews';

/** What closes has faded by then, and what follows it has opened. */
const LOOK_EVERY_MS = 500;

/** Runs `open` on the next screen where the learner is free for it, unless nobody wants it any more. */
export const whenFreeForNews = (isWanted: () => boolean, open: () => void): void => {
  let wasFree = false;
  const timer = setInterval(() => {
    const isFree = isFreeForNews();
    if (isWanted() && !(isFree && wasFree)) {
      wasFree = isFree;
      return;
    }
    clearInterval(timer);
    if (isWanted()) open();
  }, LOOK_EVERY_MS);
};
