/*
 * Builds a small web site from text files and hands it back as one Hono app. Files are read and
 * drawn when `createSite` runs, and the routes give out those finished strings, so an edited text
 * shows after the next call. The support request page is the exception: it is drawn for each
 * request, from the `app` query value.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { Hono } from 'hono';
import { drawPage, escapeHtml } from './page';
import { drawSupportRequestPage } from './supportRequestPage';

const FOLDER = path.join(__dirname, 'site');

const style = `
body { background: #F4F8F6; }
main { max-width: 640px; margin: 0 auto; padding: 32px 24px 64px; }
h1 { font-size: 30px; line-height: 1.2; margin: 0 0 18px; } h2 { font-size: 20px; margin: 30px 0 0; }
p { font-size: 18px; margin: 12px 0 0; }
video { width: 100%; margin: 14px 0 0; border-radius: 8px; }
`;

const tags: [mark: string, tag: string][] = [
  ['## ', 'h2'],
  ['# ', 'h1'],
];

const drawBlock = (block: string) => {
  // A block is a video when it is one line with a name free of blanks; anything else falls through
  // to text.
  const [, video] = /^video: (\S+)$/.exec(block) ?? [];
  if (video) return `<video controls preload="metadata" src="/media/static/${video}"></video>`;
  // The mark's length also cuts it off: "## Tips" becomes an h2 with "Tips", and a block without a
  // mark loses nothing and becomes a p.
  const [mark, tag] = tags.find(([start]) => block.startsWith(start)) ?? ['', 'p'];
  return `<${tag}>${escapeHtml(block.slice(mark.length))}</${tag}>`;
};

const readPage = (name: string) => {
  const blocks = readFileSync(path.join(FOLDER, `${name}.md`), 'utf8')
    .trim()
    .split(/\n{2,}/);
  // Title and summary stay in `blocks` too, so the page itself still shows them.
  const [heading = '', summary = ''] = blocks;
  return { address: `/${name}`, title: heading.replace('# ', ''), summary, blocks };
};

const readFolder = (folder: string) =>
  readdirSync(path.join(FOLDER, folder)).map((file) =>
    readPage(`${folder}/${path.parse(file).name}`),
  );

/** The makers' web site, as far as the app leads to it: the method, help, surveys, and the blog. */
export const createSite = () => {
  const posts = readFolder('blog');
  const pages = new Map(
    [
      ...posts,
      ...readFolder('surveys'),
      readPage('method'),
      readPage('help/faq'),
      readPage('s/masterclass'),
    ].map(({ address, title, blocks }) => [
      address,
      drawPage(title, style, `<main>${blocks.map(drawBlock).join('\n')}</main>`),
    ]),
  );
  const list = posts.map(
    ({ address, title, summary }) =>
      `<h2><a href="${address}">${escapeHtml(title)}</a></h2>${drawBlock(summary)}`,
  );
  pages.set('/blog', drawPage('Blog', style, `<main><h1>Blog</h1>${list.join('\n')}</main>`));

  const site = new Hono();
  for (const [address, page] of pages) site.get(address, (c) => c.html(page));
  site.get('/help/requests/new', (c) => c.html(drawSupportRequestPage(c.req.query('app'))));
  return site;
};
