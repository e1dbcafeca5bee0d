/*
 * Gives each markdown element its look, with small helpers for what headings, lists and code have
 * in common. The sheet is more than input for `Markdown`: the text rule of
 * `MarkdownTopicInfoRenderer` also reads font size and line height from the table and heading
 * entries, so a change there reaches stressed words inside them too. The header and body cells
 * leave their horizontal padding to `MarkdownTableCell`, whose value has to match the computed
 * column widths.
 */
import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';

/**
 * The line height follows the size, so a heading of 20 gets `MVS(27)`. Without `as const` the
 * direction would widen to `string`, which the style types don't accept.
 */
const heading = (size: number) => ({
  flexDirection: 'column' as const,
  marginVertical: MVS(6),
  color: palette.royal_blue,
  fontFamily: config.font_bold,
  fontSize: MVS(size),
  letterSpacing: scale(0.1),
  lineHeight: MVS(size * 1.35),
});

/**
 * Bullet and ordered lists use this very object and `list_item` spreads it, so a change here moves
 * the lists and their items alike.
 */
const list = {
  marginVertical: MVS(3),
  marginLeft: scale(3),
  fontFamily: config.font,
  fontSize: MVS(16),
};

/**
 * Colours and font for code within a line as well as for blocks; each adds its own spacing.
 */
const code = {
  backgroundColor: palette.grey_200,
  color: palette.shark,
  fontFamily: config.font,
};

/**
 * Serves both `code_block` and `fence`, so indented and fenced code look the same.
 */
const codeBlock = { ...code, marginVertical: MVS(12), padding: scale(10), borderRadius: 6 };

/** How every teaching text of the app looks, by the elements of markdown. */
export const markdownStyles = StyleSheet.create({
  body: { padding: scale(12), fontFamily: config.font },
  heading1: heading(20),
  heading2: heading(19),
  heading3: heading(18),
  heading4: { marginVertical: MVS(6), fontFamily: config.font_bold },
  paragraph: {
    marginVertical: MVS(10),
    color: palette.shark,
    fontFamily: config.font,
    fontSize: MVS(16),
    letterSpacing: scale(0.1),
    lineHeight: MVS(24),
  },
  strong: { color: palette.black, fontFamily: config.font_bold, fontSize: MVS(16) },
  em: {
    color: palette.royal_blue,
    fontFamily: config.font_lato,
    fontSize: MVS(15),
    fontStyle: 'italic',
    fontWeight: '500',
  },
  bullet_list: list,
  ordered_list: list,
  list_item: { ...list, flexDirection: 'row', color: palette.shark, lineHeight: MVS(24) },
  blockquote: {
    marginLeft: 0,
    marginVertical: MVS(6),
    paddingHorizontal: scale(12),
    borderColor: '#3498db',
    borderLeftWidth: 4,
    borderRadius: 6,
    backgroundColor: palette.grey_200,
  },
  code_inline: { ...code, padding: 2, fontSize: MVS(14) },
  code_block: codeBlock,
  fence: codeBlock,
  hr: { height: 1, marginVertical: MVS(24), backgroundColor: '#e2e8f0' },
  link: { color: '#2b6cb0', fontWeight: '500', textDecorationLine: 'underline' },
  table: {
    alignSelf: 'stretch',
    marginHorizontal: scale(5),
    marginVertical: MVS(12),
    overflow: 'hidden',
    borderColor: palette.shark,
    borderWidth: 1.4,
    borderBottomColor: palette.white,
    borderBottomWidth: 1,
    borderRadius: 8,
    backgroundColor: palette.white,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: MVS(13),
    lineHeight: MVS(19),
  },
  thead: { borderColor: palette.grey_200, backgroundColor: palette.grey_300 },
  th: {
    alignItems: 'center',
    paddingVertical: scale(10),
    fontFamily: config.font_bold,
    textAlign: 'center',
  },
  tr: { flexDirection: 'row', borderBottomWidth: 1, borderColor: palette.grey_400 },
  td: { padding: 0, paddingVertical: scale(10) },
});
