/*
 * Builds the app's palette from the kit's: four colours are left out, and the three set here win
 * over kit colours of the same name.
 */
import {
  mainHeaderBackgroundColor as kitMainHeaderBackgroundColor,
  palette as kitPalette,
} from '@tavrel/ui-kit/src/palette';

const { alabaster, electric_blue, malachite, red_blood, ...sharedColors } = kitPalette;

export const palette = {
  ...sharedColors,
  blue: '#0071E3',
  darkest_grey: '#494949',
  light_grey: '#F3F4F4',
} as const;

export const mainHeaderBackgroundColor = kitMainHeaderBackgroundColor;
