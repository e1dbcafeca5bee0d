/*
 * Draws the control page as a single HTML text with its style and script inside. The script fills
 * the form from the control state, sends each edit back as a partial change and shows the state
 * that comes in answer. Apart from the form, it polls the journal and adds new events to a table.
 * Field names tie the parts together: they must equal the keys of the control state, except for
 * the language pair boxes, which together make up one list.
 */
import { languagePairCodes } from '@tavrel/models';
import { drawPage } from './page';

/**
 * The colours --line, --deep, --soft and --red are used but not set here, so they must come from
 * the page that drawPage builds. With the fixed table layout the first three columns have set
 * widths and the details take the rest.
 */
const style = `
body { background: #F4F8F6; }
main { max-width: 1000px; margin: 0 auto; padding: 28px 20px 60px; }
h1 { margin: 0 0 4px; font-size: 26px; } h2 { font-size: 17px; margin: 0 0 12px; }
section { background: #fff; border: 1px solid var(--line); border-radius: 16px; padding: 18px 20px; margin-top: 18px; }
.grid { display: grid; grid-template-columns: repeat(auto-fill, minmax(210px, 1fr)); gap: 8px 18px; }
label { display: flex; align-items: center; gap: 8px; }
input[type=checkbox] { width: 18px; height: 18px; accent-color: var(--deep); }
input[type=number], textarea { width: 100%; border: 1px solid var(--line); border-radius: 8px; padding: 7px 9px; font: inherit; }
textarea { font: 13px/1.5 ui-monospace, monospace; min-height: 70px; }
button { border: 0; border-radius: 999px; padding: 9px 16px; background: var(--deep); color: #fff; font-weight: 600; cursor: pointer; }
button.quiet { background: #E6F4EC; color: var(--deep); }
.row { display: flex; gap: 10px; flex-wrap: wrap; align-items: center; }
.field { display: block; font-size: 14px; color: var(--soft); }
#message { color: var(--red); min-height: 1.5em; margin: 8px 0 0; }
table { width: 100%; border-collapse: collapse; font-size: 13px; table-layout: fixed; }
td { padding: 7px 6px; border-top: 1px solid var(--line); vertical-align: top; overflow-wrap: anywhere; }
td:nth-child(1) { width: 84px; color: var(--soft); } td:nth-child(2) { width: 80px; font-weight: 600; } td:nth-child(3) { width: 32%; }
pre { margin: 0; white-space: pre-wrap; font: 12px/1.5 ui-monospace, monospace; }
`;

/**
 * The name must be the key of a boolean in the control state and also stand in the script's list
 * of checkboxes, or the box is never filled in. Both texts go into the markup as they stand, so
 * pass plain words.
 */
const checkbox = (name: string, label: string) =>
  `<label><input type="checkbox" name="${name}">${label}</label>`;

/**
 * Runs in the browser, but is a template text here: a backtick, a backslash or a dollar sign with
 * a brace would be taken by TypeScript first. An edit sends only its own field, though a pair box
 * sends the full list of unticked pairs. An emptied number field becomes 0, which the delay
 * accepts and the token lifetime, at least 1, refuses. After a refusal show gets undefined and
 * leaves the form alone. Polling asks for events after the last number seen; of 250 new ones the
 * latest 100 are drawn, newest on top. Values enter as textContent, so markup in an event stays
 * text.
 */
const script = `
const form = document.forms[0];
const message = document.getElementById('message');
const call = async (method, path, body) => {
  const answer = await fetch(path, { method, headers: { 'content-type': 'application/json' }, body: body && JSON.stringify(body) });
  const data = await answer.json();
  message.textContent = answer.ok ? '' : data.message;
  return answer.ok ? data : undefined;
};
const show = (state) => {
  if (!state) return;
  for (const name of ['maintenance', 'forceUpgrade', 'newAccountsAreVerified']) form[name].checked = state[name];
  for (const name of ['delayMs', 'accessTokenSeconds']) form[name].value = state[name];
  for (const name of ['failingPaths', 'configuration', 'dailyGoals']) form[name].value = JSON.stringify(state[name]);
  for (const box of form.querySelectorAll('[name=pair]')) box.checked = !state.disabledPairs.includes(box.value);
};
form.addEventListener('change', async ({ target }) => {
  let change;
  try {
    if (target.name === 'pair') change = { disabledPairs: [...form.querySelectorAll('[name=pair]')].filter((box) => !box.checked).map((box) => box.value) };
    else if (target.type === 'checkbox') change = { [target.name]: target.checked };
    else if (target.type === 'number') change = { [target.name]: Number(target.value) };
    else change = { [target.name]: JSON.parse(target.value) };
  } catch (error) { message.textContent = 'Not JSON: ' + error.message; return; }
  show(await call('PATCH', '/control/state', change));
});
document.getElementById('reset').onclick = async () => show(await call('DELETE', '/control/state'));
document.getElementById('expire').onclick = async () => show(await call('PATCH', '/control/state', { expireTokens: true }));
const rows = document.getElementById('rows');
let last = 0;
const KEPT_ROWS = 100;
document.getElementById('clear').onclick = async () => { await call('DELETE', '/control/events'); rows.textContent = ''; };
const kind = document.getElementById('kind');
kind.onchange = () => { for (const row of rows.children) row.hidden = kind.value && row.dataset.kind !== kind.value; };
const poll = async () => {
  const { events } = await call('GET', '/control/events?after=' + last) ?? { events: [] };
  for (const event of events.slice(-KEPT_ROWS)) {
    last = event.number;
    const row = rows.insertRow(0);
    row.dataset.kind = event.kind;
    row.hidden = kind.value && event.kind !== kind.value;
    if (![...kind.options].some((option) => option.value === event.kind)) kind.add(new Option(event.kind, event.kind));
    row.insertCell().textContent = new Date(event.receivedAt).toLocaleTimeString();
    row.insertCell().textContent = event.kind;
    row.insertCell().textContent = event.name;
    const details = document.createElement('pre');
    details.textContent = event.properties === undefined ? '' : JSON.stringify(event.properties, null, 1);
    row.insertCell().append(details);
  }
  while (rows.rows.length > KEPT_ROWS) rows.deleteRow(-1);
};
call('GET', '/control/state').then(show);
poll(); setInterval(() => poll().catch(() => { message.textContent = 'The local cloud does not answer.'; }), 1500);
`;

/**
 * The script stands last because it looks up the form, the table and the buttons as soon as it
 * runs. The form has to stay the first on the page, since the script takes document.forms[0], and
 * it never submits, so Enter in a field does not reload the page. The kind filter lies outside the
 * form: inside, choosing a kind would count as an edit and be sent as a change of state.
 */
export const drawControlPage = () =>
  drawPage(
    'Local cloud',
    style,
    `<main>
<h1>Local cloud</h1>
<div>Changes hold at once and until the next start. Scripts send the same to <code>/control/state</code>.</div>
<p id="message" role="alert"></p>
<form onsubmit="return false">
<section><h2>Service</h2><div class="grid">
${checkbox('maintenance', 'Maintenance')}${checkbox('forceUpgrade', 'Forced upgrade')}${checkbox('newAccountsAreVerified', 'New accounts are verified')}
</div><br><div class="grid">
<label class="field">Delay, milliseconds<input type="number" name="delayMs" min="0"></label>
<label class="field">Tokens last, seconds<input type="number" name="accessTokenSeconds" min="1"></label>
</div><br>
<label class="field">Failing paths, such as [{"path":"/flashcards","status":500}]<textarea name="failingPaths"></textarea></label>
<label class="field">Remote configuration values that differ<textarea name="configuration"></textarea></label>
<label class="field">Goals of new study days: null for the usual ones, else such as [{"type":"COMPLETE_REVIEW_SESSION","totalAmount":1,"bonus":false,"duration":7}]<textarea name="dailyGoals"></textarea></label><br>
<div class="row"><button type="button" id="expire">Expire all tokens</button><button type="button" class="quiet" id="reset">Put everything back</button></div></section>
<section><h2>Language pairs that are open</h2><div class="grid">
${languagePairCodes.map((code) => `<label><input type="checkbox" name="pair" value="${code}">${code}</label>`).join('')}
</div></section></form>
<section><div class="row"><h2 style="flex:1;margin:0">The last hundred events, crashes, log lines and mails</h2><select id="kind" aria-label="Kind"><option value="">all</option></select><button type="button" class="quiet" id="clear">Clear</button></div><br>
<table><tbody id="rows"></tbody></table></section>
</main><script>${script}</script>`,
  );
