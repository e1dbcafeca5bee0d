/*
 * Turns a catalogue entry and its earned state into what a badge on screen needs: a drawing, a
 * name and a description. The texts are looked up by id, and the active language is read from the
 * store at the time of the call.
 */
import type { AchievementDefinition } from '@tavrel/models';
import type { ComponentType } from 'react';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { achievementBadgesById } from './achievementBadgesById';
import { isSupportedAchievement } from './supportedAchievements';

export interface DisplayableAchievement extends AchievementDefinition {
  Icon: ComponentType<PictureDrawingProps>;
  name: string;
  description: string;
  earned: boolean;
}

/** Gives nothing for what can't be shown, or not yet. */
export const getAchievementDetails = ({
  achievementItem,
  earned,
}: {
  achievementItem: AchievementDefinition;
  earned: boolean;
}): DisplayableAchievement | undefined => {
  // Also narrows the id, so the drawing lookup below is sure to find a pair.
  if (!isSupportedAchievement(achievementItem)) return undefined;
  const { hiddenUntilEarned, id } = achievementItem;
  if (hiddenUntilEarned && !earned) return undefined;
  const language = selectActiveLanguage(store.getState());
  // Reached only for a badge that would be shown; skipped entries return before a language is
  // needed.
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
