import { modalApi } from '#/navigation/modalApi';
import { whenFreeForNews } from '#/navigation/whenFreeForNews';
import { beginErrand } from '#/state/errand';
import type { AchievementId } from './supportedAchievements';

type Badge = {
  id: AchievementId;
};

let waiting: { badges: Badge[]; isWanted: () => boolean } | undefined;

/** Badges that are earned amid a review or the like are celebrated together, on the next free screen. */
export const celebrateWhenFree = (badges: readonly Badge[]): void => {
  if (badges.length === 0) return;
  if (waiting?.isWanted()) {
    const { badges: others } = waiting;
    others.push(...badges.filter(({ id }) => !others.some((other) => other.id === id)));
    return;
  }
  const next = { badges: [...badges], isWanted: beginErrand() };
  waiting = next;
  whenFreeForNews(next.isWanted, () => {
    waiting = undefined;
    modalApi.openModal('AchievementsEarnedCelebrationModal', { achievements: next.badges });
  });
};
