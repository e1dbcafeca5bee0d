/*
 * Builds the HTML of the sign-in form and of a plain message page, as strings that `drawPage`
 * wraps with a shared style. One function draws both log-in and sign-up; `isSignUp` picks the
 * texts, the name fields and the password rules. The app's OAuth request travels through the page
 * twice, as hidden fields for the POST and in the link that switches between the two forms.
 * Whatever comes from outside has to go through `escapeHtml` before it is put into the markup.
 */
import { MIN_PASSWORD_LENGTH } from './accounts';
import { drawPage, escapeHtml } from './page';

/**
 * The second `min-height` replaces the first where `dvh` is known, so that a phone's address bar
 * does not push the page out of view. Low windows lose the logo and the tagline, to leave room for
 * the fields. Inputs keep 16px because iOS zooms in on smaller ones when they get the focus.
 */
const style = `
body { min-height: 100vh; min-height: 100dvh; background: var(--green); display: flex; flex-direction: column; align-items: center; }
header { padding: 44px 24px 28px; text-align: center; }
header svg { display: block; margin: 0 auto 14px; }
h1 { margin: 0; font-size: 26px; line-height: 1.25; letter-spacing: -.01em; }
header p { margin: 6px 0 0; }
main { flex: 1; width: 100%; max-width: 440px; background: #fff; border-radius: 28px 28px 0 0; padding: 28px 24px 32px; }
@media (min-height: 860px) and (min-width: 480px) { main { flex: none; border-radius: 28px; } }
@media (max-height: 700px) {
  header { padding: 18px 24px 14px; }
  header svg, header p { display: none; }
  main { padding-top: 20px; }
}
label { display: block; margin-bottom: 16px; font-weight: 600; font-size: 14px; }
input:not([type=hidden]) { display: block; width: 100%; margin-top: 6px; padding: 13px 14px; border: 1.5px solid var(--line); border-radius: 12px; background: #FAFCFB; font-size: 16px; font-weight: 400; }
input:focus { outline: 3px solid #74E09A88; border-color: var(--deep); }
small { font-weight: 400; color: var(--soft); }
.names { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; }
button { width: 100%; border: 0; border-radius: 999px; padding: 14px; font-weight: 700; cursor: pointer; }
.go { background: var(--deep); color: #fff; margin-top: 6px; }
.go:active { transform: scale(.985); }
.cancel { background: none; color: var(--soft); margin-top: 6px; }
.switch { text-align: center; margin: 18px 0 0; }
.error { margin: 0 0 18px; padding: 12px 14px; border-radius: 12px; background: #FCEBEA; color: var(--red); font-weight: 600; font-size: 15px; }
`;

const logo = `<svg width="56" height="56" viewBox="0 0 56 56" aria-hidden="true">
<rect x="7" y="13" width="32" height="36" rx="8" fill="#fff" opacity=".65" transform="rotate(-9 23 31)"/>
<rect x="16" y="8" width="32" height="38" rx="8" fill="#fff"/>
<path d="M24 28.5l6 6 11-13" fill="none" stroke="#1F7A48" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

type SignInPage = {
  isSignUp: boolean;
  /** The app's request, carried through the form. */
  request: URLSearchParams;
  /**
   * Plain text; it is escaped when drawn.
   */
  error?: string;
  /**
   * What was typed before a failed attempt, to be filled in again. There is no password among it.
   */
  values?: { email?: string; firstName?: string; lastName?: string };
};

export const drawSignInPage = ({ isSignUp, request, error, values = {} }: SignInPage) => {
  // `value` is escaped, but `label` and `attributes` go in as they are, so they must be fixed text
  // from this file.
  const input = (name: string, label: string, attributes: string, value = '') =>
    `<label>${label}<input name="${name}" ${attributes} value="${escapeHtml(value)}"></label>`;
  // The POST handler reads the request from the form alone; without these fields it would refuse
  // with 400.
  const hidden = [...request].map(
    ([name, value]) =>
      `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value)}">`,
  );
  // A copy, so that the caller's request stays as it came. Only the hint differs for the other
  // form, which keeps the challenge, state and redirect.
  const other = new URLSearchParams(request);
  if (isSignUp) other.delete('screen_hint');
  else other.set('screen_hint', 'signup');
  const names = `<div class="names">
${input('first_name', 'First name', 'required autofocus autocomplete="given-name" maxlength="100"', values.firstName)}
${input('last_name', 'Last name', 'autocomplete="family-name" maxlength="100"', values.lastName)}
</div>`;
  const title = isSignUp ? 'Create your account' : 'Welcome back';
  const hint = isSignUp ? ` <small>(at least ${MIN_PASSWORD_LENGTH} characters)</small>` : '';
  // This lands inside the quotes of `autocomplete`. For sign-up it closes them and opens
  // `minlength`, which the template's own quote then ends: with 8 that gives
  // autocomplete="new-password" minlength="8".
  const passwordKind = isSignUp
    ? `new-password" minlength="${MIN_PASSWORD_LENGTH}`
    : 'current-password';
  // The title needs no escaping here, being one of two fixed texts. The go button must stay before
  // Cancel, as Enter in a field presses the first submit button; `formnovalidate` lets Cancel post
  // while required fields are empty.
  return drawPage(
    title,
    style,
    `<header>${logo}<h1>${title}</h1><p>${isSignUp ? 'Your words will wait for you here.' : 'Log in to go on learning.'}</p></header>
<main>
${error ? `<p class="error" role="alert">${escapeHtml(error)}</p>` : ''}
<form method="post" action="/authorize">
${hidden.join('\n')}
${isSignUp ? names : ''}
${input('email', 'Email', `type="email" required autocomplete="email" inputmode="email"${isSignUp ? '' : ' autofocus'}`, values.email)}
${input('password', `Password${hint}`, `type="password" required autocomplete="${passwordKind}"`)}
<button class="go" name="action" value="${isSignUp ? 'sign-up' : 'log-in'}">${isSignUp ? 'Sign up' : 'Log in'}</button>
<button class="cancel" name="action" value="cancel" formnovalidate>Cancel</button>
</form>
<p class="switch">${isSignUp ? 'Already have an account?' : 'New here?'} <a href="/authorize?${escapeHtml(other.toString())}">${isSignUp ? 'Log in' : 'Sign up'}</a></p>
</main>`,
  );
};

/**
 * Title and message are both escaped, so callers pass plain text and not markup.
 */
export const drawMessagePage = (title: string, message: string) =>
  drawPage(
    title,
    style,
    `<header>${logo}<h1>${escapeHtml(title)}</h1></header><main><p>${escapeHtml(message)}</p></main>`,
  );
