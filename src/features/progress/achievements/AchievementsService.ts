import type { AchievementDefinition, UserAchievementsData } from '@tavrel/models';
import { isUserAchievementsData } from '@tavrel/models/achievements';
import { type DocumentData, getDocument, onDocument } from '#/platform/cloudDocuments';

const COLLECTION = 'user-achievements';

const defaultAchievements: UserAchievementsData = {};

const parse = (data: DocumentData = {}): UserAchievementsData => {
  if (isUserAchievementsData(data)) return data;
  console.error({
    data: JSON.stringify(data),
    message: "Couldn't parse user achievements document data",
  });
  return defaultAchievements;
};

/** What the learner has earned, and what there is to earn. The app only reads both. */
export const AchievementsService = {
  defaultAchievements,

  getUserAchievements: async (userId: string): Promise<UserAchievementsData> => {
    try {
      return parse((await getDocument(COLLECTION, userId)).data);
    } catch (error) {
      console.error('[AchivementsService:getAchievements] error =', error);
      return defaultAchievements;
    }
  },

  getAchievementsMetadata: async (): Promise<AchievementDefinition[]> => {
    try {
      const { data } = await getDocument('tavrel-ombrin', 'achievements-metadata');
      return (data?.metadata ?? []) as AchievementDefinition[];
    } catch (error) {
      console.error('[AchievementsService:getAchievementsMetadata] error =', error);
      return [];
    }
  },

  /** Follows what the learner has earned, until the answered function is called. */
  subscribe: (userId: string, listener: (earned: UserAchievementsData) => void): (() => void) =>
    onDocument(
      COLLECTION,
      userId,
      ({ exists, data }) => {
        if (!exists) return listener(defaultAchievements);
        const earned = parse(data);
        console.log('[AchievementsService:onSnapshot] documentData =', JSON.stringify(earned));
        listener(earned);
      },
      (error) => {
        console.error('[AchievementsService:onSnapshot] error =', error);
        listener(defaultAchievements);
      },
    ),
};
