import { t } from '#/texts/i18n';

/** Nothing for a number that has no tip, or in a language without them. */
export const getStreakTip = (serialNumber = 1): string | undefined =>
  t(`STREAK_MODAL_TIPS.${serialNumber}` as const);
