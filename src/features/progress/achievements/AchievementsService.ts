import type { AchievementDefinition, UserAchievementsData } from '@tavrel/models';
import {
  AchievementDefinitionSchema,
  isUserAchievementsData,
  UserAchievementSchema,
} from '@tavrel/models/achievements';
import { perLanguagePair } from '@tavrel/models/perLanguagePair';
import { readableItems } from '@tavrel/models/readableItems';
import { z } from 'zod';
import { type DocumentData, getDocument, onDocument } from '#/platform/cloudDocuments';

const COLLECTION = 'user-achievements';

const defaultAchievements: UserAchievementsData = {};

const EarnedSchema = readableItems(UserAchievementSchema).optional();
const ReadableAchievementsSchema = z.object({
  accountAchievements: EarnedSchema,
  languageAchievements: perLanguagePair(EarnedSchema).optional(),
});

/** The events are the service's business, and may be younger than this app. */
const CatalogueSchema = readableItems(
  AchievementDefinitionSchema.omit({ associatedEvents: true, perLanguage: true }).passthrough(),
);

/** Leaves out single badges that can't be read; nothing when not even the lists can. */
const parse = (data: DocumentData = {}): UserAchievementsData | undefined => {
  if (isUserAchievementsData(data)) return data;
  console.error({
    data: JSON.stringify(data),
    message: "Couldn't parse user achievements document data",
  });
  return ReadableAchievementsSchema.safeParse(data).data;
};

/** What the learner has earned, and what there is to earn. The app only reads both. */
export const AchievementsService = {
  defaultAchievements,

  /** Nothing when they can't be read just now. */
  getUserAchievements: async (userId: string): Promise<UserAchievementsData | undefined> => {
    try {
      return parse((await getDocument(COLLECTION, userId)).data);
    } catch (error) {
      console.error('[AchivementsService:getAchievements] error =', error);
      return undefined;
    }
  },

  getAchievementsMetadata: async (): Promise<AchievementDefinition[]> => {
    const { data } = await getDocument('tavrel-ombrin', 'achievements-metadata');
    return CatalogueSchema.catch([]).parse(data?.metadata) as AchievementDefinition[];
  },

  /** Follows what the learner has earned, until the answered function is called. */
  subscribe: (userId: string, listener: (earned: UserAchievementsData) => void): (() => void) =>
    onDocument(
      COLLECTION,
      userId,
      ({ exists, data }) => {
        const earned = exists ? parse(data) : defaultAchievements;
        if (!earned) return;
        console.log('[AchievementsService:onSnapshot] documentData =', JSON.stringify(earned));
        listener(earned);
      },
      // Whoever loses the connection has lost no badge.
      (error) => console.error('[AchievementsService:onSnapshot] error =', error),
    ),
};
