import { Fragment, type ReactNode, useMemo } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { openUrl } from '#/platform/appLifecycle';
import { logFailure } from '#/services/logFailure';
import { config } from './config';
import { type MarkdownNode, parseMarkdown } from './parseMarkdown';

type ElementStyle = TextStyle & ViewStyle;

type Drawing = {
  node: MarkdownNode;
  /** The nearest one first. */
  parents: MarkdownNode[];
  children: ReactNode;
  /** What the element's style says of its box. */
  boxStyle: ViewStyle;
  /** What the element and all around it say of their letters. */
  textStyle: TextStyle;
};

type Draw = (drawing: Drawing) => ReactNode;
export type MarkdownRules = Record<string, Draw>;

type Props = {
  children: string;
  /** Styles by element: `body`, `heading1`, `paragraph`, `strong`, `bullet_list`… */
  styles?: StyleSheet.NamedStyles<Record<string, unknown>>;
  /** How to draw elements for which a style is not enough. */
  rules?: MarkdownRules;
};

const openLink = (address = '') => {
  if (!/^https?:/i.test(address)) return;
  openUrl(address).catch((failure) => logFailure(`${address} did not open`, failure));
};

/** On phones a text inherits nothing from the boxes around it, so these are handed down by hand. */
const LETTERS =
  /^(color|font\w+|includeFontPadding|letterSpacing|lineHeight|text\w+|writingDirection)$/;

const divideStyle = (style: ElementStyle) => {
  const entries = Object.entries(style);
  return {
    boxStyle: Object.fromEntries(entries.filter(([name]) => !LETTERS.test(name))) as ViewStyle,
    letters: Object.fromEntries(entries.filter(([name]) => LETTERS.test(name))) as TextStyle,
  };
};

const drawBox: Draw = ({ boxStyle, children }) => <View style={boxStyle}>{children}</View>;
/** The text inside knows all of its styles; a size out here would only move it in its line. */
const drawSpan: Draw = ({ children }) => <Text>{children}</Text>;
const drawLetters: Draw = ({ node, boxStyle, textStyle }) => (
  <Text style={[textStyle, boxStyle]}>{node.content.replace(/\n$/, '')}</Text>
);
const drawBreak: Draw = () => <Text>{'\n'}</Text>;

const drawItem: Draw = ({ node, parents: [list], children, boxStyle, textStyle }) => {
  const number = Number(list?.attributes.start ?? 1) + node.index;
  return (
    <View style={boxStyle}>
      <Text style={[textStyle, plain.bullet]}>
        {list?.type === 'ordered_list' ? `${number}${node.markup}` : '•'}
      </Text>
      <View style={plain.besideBullet}>{children}</View>
    </View>
  );
};

const plainRules: MarkdownRules = {
  code_block: drawLetters,
  code_inline: drawLetters,
  em: drawSpan,
  fence: drawLetters,
  hardbreak: drawBreak,
  // Its description: a text has no room for pictures.
  image: drawSpan,
  link: ({ node, children }) => (
    <Text accessibilityRole="link" onPress={() => openLink(node.attributes.href)}>
      {children}
    </Text>
  ),
  list_item: drawItem,
  s: drawSpan,
  softbreak: drawBreak,
  strong: drawSpan,
  text: drawLetters,
  textgroup: ({ children, textStyle: { textAlign } }) => (
    <Text style={{ textAlign }}>{children}</Text>
  ),
};

/** Draws a markdown text; what the given styles leave out looks as plain as possible. */
export const Markdown = ({ children: text, styles, rules }: Props) => {
  const root = useMemo(() => parseMarkdown(text), [text]);
  const allRules = { ...plainRules, ...rules };

  const draw = (node: MarkdownNode, parents: MarkdownNode[], outerText: TextStyle): ReactNode => {
    const own = StyleSheet.flatten([plainStyles[node.type], styles?.[node.type] as ElementStyle]);
    const { boxStyle, letters } = divideStyle(own ?? {});
    const textStyle = { ...outerText, ...letters };
    const inner = node.children.map((child) => draw(child, [node, ...parents], textStyle));
    const drawNode = allRules[node.type] ?? drawBox;
    return (
      <Fragment key={node.index}>
        {drawNode({ node, parents, children: inner, boxStyle, textStyle })}
      </Fragment>
    );
  };
  return draw(root, [], {});
};

const plain = StyleSheet.create({
  bullet: { marginHorizontal: 10 },
  besideBullet: { flex: 1 },
});

const code = { padding: 10, borderRadius: 4, backgroundColor: '#f5f5f5', fontFamily: 'monospace' };
const cell = { flex: 1, padding: 5 };

const plainStyles: Record<string, ElementStyle> = StyleSheet.create({
  body: { fontFamily: config.font },
  heading1: { flexDirection: 'row', fontSize: 32 },
  heading2: { flexDirection: 'row', fontSize: 24 },
  heading3: { flexDirection: 'row', fontSize: 18 },
  heading4: { flexDirection: 'row', fontSize: 16 },
  paragraph: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: 10, width: '100%' },
  // Phones have a font of its own for each weight and slant.
  strong: { fontFamily: config.font_bold, fontWeight: 'normal' },
  em: { fontFamily: config.font_medium_italic, fontStyle: 'normal' },
  s: { textDecorationLine: 'line-through' },
  link: { textDecorationLine: 'underline' },
  list_item: { flexDirection: 'row' },
  blockquote: { paddingHorizontal: 5, borderLeftWidth: 4 },
  code_inline: code,
  code_block: code,
  fence: code,
  hr: { height: 1, backgroundColor: '#000' },
  table: { borderWidth: 1, borderRadius: 3 },
  tr: { flexDirection: 'row', borderBottomWidth: 1 },
  th: cell,
  td: cell,
});
