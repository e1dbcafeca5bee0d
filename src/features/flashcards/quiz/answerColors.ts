/*
 * Holds the quiz answer colours in one place and picks right or wrong from a boolean.
 */
import { colorNames } from '#/ui-kit/colorNames';
import { palette } from '#/ui-kit/palette';

export const answerColors = {
  right: palette.pastel_green,
  wrong: colorNames.light_red,
  open: colorNames.catskill_white,
} as const;

export const getAnswerColor = (isRight: boolean): string =>
  isRight ? answerColors.right : answerColors.wrong;
