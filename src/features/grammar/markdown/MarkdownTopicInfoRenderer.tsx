import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Markdown, type MarkdownRules } from '#/ui-kit/Markdown';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { startsWithHebrew } from '../startsWithHebrew';
import { MarkdownTable, MarkdownTableCell } from './MarkdownTable';
import { markdownStyles } from './markdownStyles';

/** What is stressed has a size of its own in running text, but not in these. */
const keepsSize = ['table', 'heading1', 'heading2', 'heading3', 'heading4'] as const;

/** An English line stays one when its first word is Hebrew. */
const LEFT_TO_RIGHT = '\u200e';
/** A line may not end between the hyphen of an ending and the ending, as in "-ar". */
const HYPHEN_OF_ENDING = /(?<![\p{L}\p{N}])-(?=\p{L})/gu;
const NO_BREAK = '\u2060';

const setText = (text: string) =>
  (startsWithHebrew(text) ? LEFT_TO_RIGHT : '') + text.replace(HYPHEN_OF_ENDING, `-${NO_BREAK}`);

const rules: MarkdownRules = {
  softbreak: () => <Text> </Text>,
  table: ({ node, children, boxStyle }) => (
    <MarkdownTable node={node} style={boxStyle}>
      {children}
    </MarkdownTable>
  ),
  td: ({ node, children, boxStyle }) => (
    <MarkdownTableCell column={node.index} style={boxStyle}>
      {children}
    </MarkdownTableCell>
  ),
  text: ({ node, parents, textStyle }) => {
    const owner = keepsSize.find((type) => parents.some((parent) => parent.type === type));
    const { fontSize, lineHeight } = owner
      ? StyleSheet.flatten<TextStyle>(markdownStyles[owner])
      : textStyle;
    return <Text style={[textStyle, { fontSize, lineHeight }]}>{setText(node.content)}</Text>;
  },
  th: ({ node, children, boxStyle }) => (
    <MarkdownTableCell column={node.index} style={boxStyle}>
      {children}
    </MarkdownTableCell>
  ),
};

/** Of Japanese in Latin letters. The font of emphasis lacks them, and another one would fill in. */
const LONG_VOWEL = /[āēīōū]/i;
const emphasisWithLongVowels = {
  ...markdownStyles.em,
  fontFamily: config.font_medium_italic,
  fontStyle: 'normal',
} as const;

type Props = { content: string; backgroundColor?: string };

/** Draws a teaching text: a topic of the guide, a grammar rule, an explanation. */
export const MarkdownTopicInfoRenderer = ({ content, backgroundColor = palette.white }: Props) => (
  <View style={[styles.area, { backgroundColor }]}>
    <Markdown
      rules={rules}
      styles={{
        ...markdownStyles,
        body: { ...markdownStyles.body, backgroundColor },
        em: LONG_VOWEL.test(content) ? emphasisWithLongVowels : markdownStyles.em,
      }}
    >
      {content}
    </Markdown>
  </View>
);

const styles = StyleSheet.create({
  area: { flexGrow: 1, paddingBottom: verticalScale(10) },
});
