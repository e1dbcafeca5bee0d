/*
 * Turns a marked-up text into runs in two passes: the first takes out the tags and notes the bold
 * stretches, the second fills the gaps between them with normal ones. Both count positions in the
 * text without tags, so the runs can be sliced straight from it.
 */
import type { TextStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import type { CardTextSegment } from './cardText';

const OPENING_TAG = '<span class="bold">';
const CLOSING_TAG = '</span>';

type Boundary = { start: number; end: number; isBold: boolean };

/** The text without its tags, and where it is bold. */
const calculateBoldWordBoundaries = (markup: string) => {
  const boundaries: Boundary[] = [];
  let text = markup;
  let position = 0;
  for (;;) {
    const start = text.indexOf(OPENING_TAG, position);
    if (start === -1) return { text, boundaries };
    // The tag goes before the end is looked for, so that both positions fit the final text. With
    // "a", an opening tag, "b" and a closing tag, start is 1 and end is 2 in "ab".
    text = text.slice(0, start) + text.slice(start + OPENING_TAG.length);
    const end = text.indexOf(CLOSING_TAG, start);
    // The opening tag is already gone here, and what followed it stays normal text.
    if (end === -1) return { text, boundaries };
    text = text.slice(0, end) + text.slice(end + CLOSING_TAG.length);
    boundaries.push({ start, end, isBold: true });
    position = end;
  }
};

const intersperseNormalWordBoundaries = (boundaries: readonly Boundary[], length: number) => {
  const all: Boundary[] = [];
  let position = 0;
  const addNormalUntil = (end: number) => {
    // Skips empty gaps, as between two bold stretches that touch; an empty text gives no runs.
    if (end > position) all.push({ start: position, end, isBold: false });
  };
  for (const boundary of boundaries) {
    addNormalUntil(boundary.start);
    all.push(boundary);
    position = boundary.end;
  }
  addNormalUntil(length);
  return all;
};

/** Reads texts whose bold stretches stand between `<span class="bold">` and `</span>`. */
export const markupToText = (
  markup: string,
  { boldStyle, normalStyle }: { boldStyle?: TextStyle; normalStyle?: TextStyle } = {},
): CardTextSegment[] => {
  const { text, boundaries } = calculateBoldWordBoundaries(markup);
  return intersperseNormalWordBoundaries(boundaries, text.length).map(({ start, end, isBold }) => ({
    text: text.slice(start, end),
    style: isBold
      ? { fontFamily: config.font_bold, ...boldStyle }
      : { fontFamily: config.font, ...normalStyle },
  }));
};
