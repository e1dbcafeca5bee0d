/*
 * Builds the styled runs that card texts consist of, in the normal or the bold font or on a
 * coloured ground, and picks the spelling a word card shows. Highlighting goes through cardText,
 * so it shares the font set there.
 */
import type { Tag } from '@tavrel/models';
import type { TextStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { getGenderFromTagList } from '../content/cardTexts';
import { genderColorMap } from './genderColorMap';

/** One styled run of a card's text; a text is a list of them, drawn one after another. */
export type CardTextSegment = {
  text: string;
  style: TextStyle;
  /** Furigana or pinyin, shown above the text. */
  reading?: string;
};

/**
 * The font comes after the given style, so a fontFamily passed in has no effect.
 */
export const cardText = (
  text: string,
  style: TextStyle = {},
  reading?: string,
): CardTextSegment => ({ text, reading, style: { ...style, fontFamily: config.font } });

export const boldCardText = (
  text: string,
  style: TextStyle = {},
  reading?: string,
): CardTextSegment => ({ text, reading, style: { ...style, fontFamily: config.font_bold } });

export const highlightedCardText = ({
  reading,
  style,
  tags,
  text,
}: CardTextSegment & { tags: readonly Tag[] }): CardTextSegment => {
  const gender = getGenderFromTagList(tags);
  // Without a gender, or with one the map lacks, the ground is pastel green.
  const backgroundColor = (gender && genderColorMap[gender]) || palette.pastel_green;
  return cardText(text, { ...style, backgroundColor }, reading);
};

/**
 * An empty spelling with diacritics counts as none and gives way to the plain one.
 */
export const getLearnTextFromWordCard = (card: {
  word_learn_txt: string;
  word_learn_txt_diacritics?: string;
}): string => card.word_learn_txt_diacritics || card.word_learn_txt;
