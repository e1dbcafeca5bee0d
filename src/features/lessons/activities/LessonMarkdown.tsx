/*
 * Renders markdown through the shared `Markdown` component in a small, compact style. A caller's
 * styles are merged into `body` and `strong` alone, in new objects, so one caller's changes don't
 * reach another.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { Markdown } from '#/ui-kit/Markdown';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

type Props = {
  children: string;
  /**
   * Merged key by key: `{ fontSize: 20 }` leaves the line height at `MVS(20)`, so larger text
   * should bring its own.
   */
  textStyle?: TextStyle;
  /** Of what the text stresses. */
  strongStyle?: TextStyle;
};

/** The smaller notes of a lesson. */
export const LessonMarkdown = ({ children, textStyle, strongStyle }: Props) => (
  <Markdown
    styles={{
      ...styles,
      body: { ...styles.body, ...textStyle },
      strong: { ...styles.strong, ...strongStyle },
    }}
  >
    {children}
  </Markdown>
);

/**
 * Scales its arguments itself, so they are passed unscaled: `heading(16, 22, 12)` gives a size of
 * `MVS(16)`, a line height of `MVS(22)` and a top margin of `MVS(12)`.
 */
const heading = (size: number, lineHeight: number, marginTop: number) => ({
  marginTop: MVS(marginTop),
  color: palette.shark,
  fontFamily: config.font_bold,
  fontSize: MVS(size),
  lineHeight: MVS(lineHeight),
});
/**
 * This and the next two constants must stand above `styles`, which reads them as the module loads.
 */
const code = { backgroundColor: palette.grey_200, fontFamily: 'monospace' };
/**
 * Shared by `code_block` and `fence`, so indented and fenced code look alike.
 */
const codeBlock = { ...code, marginBottom: 8, padding: 8, borderRadius: 6 };
const cell = { padding: 6 };

const styles = StyleSheet.create({
  body: {
    color: palette.grey_700,
    fontFamily: config.font,
    fontSize: MVS(14),
    lineHeight: MVS(20),
  },
  heading1: heading(18, 24, 0),
  heading2: heading(16, 22, 12),
  heading3: heading(14, 20, 8),
  paragraph: { marginTop: 0, marginBottom: 8 },
  bullet_list: { marginBottom: 8 },
  ordered_list: { marginBottom: 8 },
  list_item: { marginBottom: 4 },
  strong: { fontFamily: config.font_bold, fontWeight: 'normal' },
  blockquote: {
    marginLeft: 0,
    marginBottom: 8,
    padding: 8,
    borderColor: palette.royal_blue,
    borderLeftWidth: 4,
    backgroundColor: palette.grey_100,
  },
  code_inline: { ...code, padding: 2 },
  code_block: codeBlock,
  fence: codeBlock,
  table: { marginBottom: 8, borderColor: palette.grey_300, borderWidth: 1, borderRadius: 6 },
  tr: { flexDirection: 'row', borderColor: palette.grey_300, borderBottomWidth: 1 },
  th: { ...cell, fontFamily: config.font_bold },
  td: cell,
});
