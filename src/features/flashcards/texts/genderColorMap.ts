import { palette } from '#/ui-kit/palette';

/** The ground of a highlighted word, by its grammatical gender. */
export const genderColorMap: Readonly<Record<string, string>> = {
  'de - masculine/feminine': palette.turquoise,
  feminine: palette.classic_rose,
  'het - neuter': palette.cream_can,
  masculine: palette.dodger_blue,
  'masculine/feminine': palette.cream_can,
  neuter: palette.cream_can,
};
