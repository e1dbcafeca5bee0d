import MarkdownIt, { type Token } from 'markdown-it';

export type MarkdownNode = {
  /** `body`, `heading1`, `paragraph`, `strong`, `bullet_list`, `text`… */
  type: string;
  content: string;
  /** Of a list's item: what stands behind its number. */
  markup: string;
  attributes: Record<string, string>;
  /** Its place among its parent's children. */
  index: number;
  children: MarkdownNode[];
};

const parser = new MarkdownIt({ typographer: true });

const getType = ({ type, tag }: Token) => {
  if (type === 'inline') return 'textgroup';
  return type === 'heading_open' ? `heading${tag.slice(1)}` : type.replace(/_open$/, '');
};

const createNode = (type: string, node?: Partial<MarkdownNode>): MarkdownNode => ({
  type,
  content: '',
  markup: '',
  attributes: {},
  index: 0,
  children: [],
  ...node,
});

const nest = (tokens: Token[]) => {
  const root = createNode('body');
  const open = [root];
  for (const token of tokens) {
    const parent = open[open.length - 1] ?? root;
    if (token.nesting === -1) {
      open.pop();
      continue;
    }
    const type = getType(token);
    if (type === 'text' && !token.content) continue;
    const node = createNode(type, {
      content: token.content,
      markup: token.markup,
      attributes: Object.fromEntries(
        (token.attrs ?? []).map(([name, value]) => [name, String(value)]),
      ),
      index: parent.children.length,
      children: token.children ? nest(token.children).children : [],
    });
    // The first lines of an item stand beside its bullet, without a paragraph's margins.
    const isFirstOfItem = parent.type === 'list_item' && parent.children.length === 0;
    if (type === 'paragraph' && isFirstOfItem) open.push(parent);
    else {
      parent.children.push(node);
      if (token.nesting === 1) open.push(node);
    }
  }
  return root;
};

export const parseMarkdown = (text: string) => nest(parser.parse(text, {}));
