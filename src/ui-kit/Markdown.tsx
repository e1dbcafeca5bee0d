import { StyleSheet } from 'react-native';
import MarkdownDisplay, { type RenderRules } from 'react-native-markdown-display';
import { openUrl } from '#/platform/appLifecycle';
import { config } from './config';

type Props = {
  children: string;
  /** Styles by element: `body`, `heading1`, `paragraph`, `strong`, `bullet_list`… */
  styles?: StyleSheet.NamedStyles<Record<string, unknown>>;
  /** How to draw elements for which a style is not enough. */
  rules?: RenderRules;
};

// Phones have a font of its own for each weight and slant.
const fonts = StyleSheet.create({
  body: { fontFamily: config.font },
  strong: { fontFamily: config.font_bold, fontWeight: 'normal' },
  em: { fontFamily: config.font_medium_italic, fontStyle: 'normal' },
});

const openLink = (address: string) => {
  if (!/^https?:/i.test(address)) return false;
  openUrl(address).catch((failure) => console.warn(`${address} did not open:`, failure));
  return false;
};

/** Draws a markdown text; what the given styles leave out looks as plain as possible. */
export const Markdown = ({ children, styles, rules }: Props) => (
  <MarkdownDisplay style={{ ...fonts, ...styles }} onLinkPress={openLink} rules={rules}>
    {children}
  </MarkdownDisplay>
);
