/*
 * Finds a tip by its id and swaps its text key for the translated title and description; an
 * unknown id gives undefined.
 */
import type { FlashTip } from '@tavrel/models';
import { t } from '#/texts/i18n';
import { flashTips } from './flashTips';

export const getFlashTipById = (id: string): FlashTip | undefined => {
  const found = flashTips.find((candidate) => candidate.id === id);
  if (!found) return undefined;
  const { text, ...tip } = found;
  return {
    ...tip,
    title: t(`FLASH_TIPS.${text}.title`),
    description: t(`FLASH_TIPS.${text}.description`),
  };
};
