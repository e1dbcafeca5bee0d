/*
 * Turns a button's size, palette, attention level and disabled state into the styles of its
 * container and text, plus the content colour and gap. Colours come from fixed tables, chosen by
 * state; measures come from the size, with tighter ones on small phones.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { colorNames } from './colorNames';
import { config } from './config';
import { getColorWithAlpha } from './getColorWithAlpha';
import { palette as colors } from './palette';
import { deviceQueries } from './responsive';
import { MVS } from './scaling';

export enum Palette {
  PRIMARY = 'primary',
  PRIMARY_TWO = 'primary-2',
  SECONDARY = 'secondary',
  TERTIARY = 'tertiary',
}

/**
 * Begins at 1 so that a given level is truthy; a level of 0 would be passed over when the colours
 * are chosen.
 */
export enum AttentionLevel {
  ONE = 1,
  TWO = 2,
}

export type ButtonSize = 'small' | 'medium' | 'big';

type Look = {
  size: ButtonSize;
  /**
   * The template type also admits the plain strings, such as 'primary-2', beside the enum members.
   */
  palette: Palette | `${Palette}`;
  attentionLevel?: AttentionLevel;
  disabled: boolean;
};
type Colors = { background: string; content: string; border?: string };

/**
 * Black made faint by an alpha suffix: 0.07 of 255 rounds to 18, hex 12, and 0.22 gives 56, hex
 * 38.
 */
const DISABLED_COLORS: Colors = {
  background: getColorWithAlpha(colors.black, 0.07),
  content: getColorWithAlpha(colors.black, 0.22),
};

const ATTENTION_COLORS: Record<AttentionLevel, Colors> = {
  [AttentionLevel.ONE]: { background: colorNames.burnt_sienna, content: colors.black },
  [AttentionLevel.TWO]: { background: colorNames.cream_can, content: colors.shark },
};

/**
 * Entries without a border get width 0 and a transparent line.
 */
const PALETTE_COLORS: Record<Palette, Colors> = {
  [Palette.PRIMARY]: { background: colors.pastel_green, content: colors.shark },
  [Palette.PRIMARY_TWO]: { background: colors.dodger_blue, content: colors.shark },
  [Palette.SECONDARY]: { background: colors.shark, content: colors.white },
  [Palette.TERTIARY]: { background: colors.white, content: colors.shark, border: colors.shark },
};

/** The value for the size; any size but "small" and "medium" counts as big. */
export const SMB = <T>(size: ButtonSize, small: T, medium: T, big: T): T =>
  size === 'small' ? small : size === 'medium' ? medium : big;

/**
 * The order sets the rank: disabled beats attention, and attention beats the palette. A disabled
 * button with level ONE is therefore grey, not burnt_sienna.
 */
const getColors = ({ disabled, attentionLevel, palette }: Look): Colors => {
  if (disabled) return DISABLED_COLORS;
  if (attentionLevel) return ATTENTION_COLORS[attentionLevel];
  return PALETTE_COLORS[palette as Palette];
};

export const getTavrelButtonStyles = (look: Look) => {
  const { size } = look;
  const { background, content, border } = getColors(look);
  const isSmallPhone = deviceQueries.isSmallPhone;

  // The gap grows with the screen's long side through MVS, while heights, paddings and font sizes
  // are fixed steps. A medium button is 36 high, or 32 on a small phone.
  return {
    contentColor: content,
    gap: SMB(size, MVS(5), MVS(7.5), MVS(10)),
    container: {
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: background,
      borderColor: border ?? 'transparent',
      borderWidth: border ? 2 : 0,
      borderRadius: SMB(size, 13, 18, 24),
      height: isSmallPhone ? SMB(size, 24, 32, 44) : SMB(size, 26, 36, 48),
      paddingHorizontal: isSmallPhone ? SMB(size, 6, 10, 20) : SMB(size, 8, 12, 22),
      paddingVertical: isSmallPhone ? SMB(size, 2, 6, 10) : SMB(size, 3, 8, 12),
    } satisfies ViewStyle,
    text: {
      color: content,
      fontFamily: config.font_medium,
      fontSize: SMB(size, 12, 14, 16),
      letterSpacing: SMB(size, 0.2, 0.3, 0.4),
      textAlign: 'center',
      flexShrink: 1,
    } satisfies TextStyle,
  };
};
