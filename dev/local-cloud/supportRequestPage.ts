import { drawPage, escapeHtml } from './page';

const style = `
body { background: #F4F8F6; }
main { max-width: 640px; margin: 0 auto; padding: 32px 24px 64px; }
h1 { font-size: 30px; line-height: 1.2; margin: 0 0 18px; }
p { font-size: 18px; }
dl { display: grid; grid-template-columns: auto 1fr; gap: 8px 18px; padding: 18px; border-radius: 16px; background: #fff; }
dt { color: var(--soft); } dd { margin: 0; overflow-wrap: anywhere; }
`;

/** The app packs who asks, and with which phone, into one text of the address. */
const readRequest = (packed: string): [name: string, value: string][] => {
  try {
    // An address reads "+" as a blank.
    const text = Buffer.from(packed.replaceAll(' ', '+'), 'base64').toString('utf8');
    return Object.entries(JSON.parse(text)).map(([name, value]) => [name, String(value)]);
  } catch {
    return [];
  }
};

/** Nobody reads requests here, and the page says so; it shows what a support team would be given. */
export const drawSupportRequestPage = (packed = ''): string => {
  const rows = readRequest(packed).map(
    ([name, value]) =>
      `<dt>${escapeHtml(name.replaceAll('_', ' '))}</dt><dd>${escapeHtml(value)}</dd>`,
  );
  return drawPage(
    'Contact Support',
    style,
    `<main><h1>Contact Support</h1>
<p>This app runs with a cloud of its own on this machine, so there is no support team behind this page. <a href="/help/faq">The most frequent questions</a> may help you.</p>
${rows.length > 0 ? `<p>With a question, a team would receive:</p><dl>${rows.join('')}</dl>` : ''}</main>`,
  );
};
