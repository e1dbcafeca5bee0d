import type { AchievementDefinition } from '@tavrel/models';
import { getTypeValidationFunction } from '@tavrel/models/typeValidation';
import { getTypedKeys } from '@tavrel/utils/records';
import type { ComponentType } from 'react';
import { z } from 'zod';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { achievementBadgesById } from './achievementBadgesById';

export interface DisplayableAchievement extends AchievementDefinition {
  Icon: ComponentType<PictureDrawingProps>;
  name: string;
  description: string;
  earned: boolean;
}

type AchievementId = keyof typeof achievementBadgesById;

/** The service may know achievements that came after this version of the app. */
export const isSupportedAchievementId = getTypeValidationFunction(
  z.enum(getTypedKeys(achievementBadgesById) as [AchievementId, ...AchievementId[]]),
);

/** Gives nothing for what can't be shown, or not yet. */
export const getAchievementDetails = ({
  achievementItem,
  earned,
}: {
  achievementItem: AchievementDefinition;
  earned: boolean;
}): DisplayableAchievement | undefined => {
  const { hiddenUntilEarned, id } = achievementItem;
  if (!isSupportedAchievementId(id) || (hiddenUntilEarned && !earned)) return undefined;
  const language = selectActiveLanguage(store.getState());
  if (!language) throw new Error("getAchievementDetails:: Couldn't find active language");
  const { Earned, Unearned } = achievementBadgesById[id];
  return {
    ...achievementItem,
    Icon: earned ? Earned : Unearned,
    name: t(`ACHIEVEMENTS.achievementInfo.${id}.name`) ?? '',
    description:
      t(`ACHIEVEMENTS.achievementInfo.${id}.description`, { language: language.learn_lang }) ?? '',
    earned,
  };
};
