/*
 * Shows an alert in the browser as a modal `dialog` built from page elements. `showAlert` makes
 * sure the styles are there, assembles title, message and buttons, and opens the dialog. Clicks
 * and the Escape key both end in `press`, which removes the dialog and then calls the handler of
 * the chosen button.
 */
import type { AlertButton } from './alerts';

const STYLES = `
.phone-alert { border: 0; padding: 0; width: min(300px, calc(100vw - 64px)); border-radius: 18px;
  background: #fff; color: #1f2329; font: 16px/1.4 system-ui, sans-serif; overflow: hidden;
  box-shadow: 0 16px 48px rgb(0 0 0 / .28); animation: phone-alert-in .18s cubic-bezier(.2, 0, .2, 1) }
.phone-alert::backdrop { background: rgb(15 20 25 / .45) }
.phone-alert h2 { margin: 0; padding: 24px 24px 0; font-size: 19px; line-height: 1.3 }
.phone-alert p { margin: 0; padding: 10px 24px 0; color: #545b64; white-space: pre-line;
  overflow-wrap: anywhere; max-height: 50vh; overflow-y: auto }
.phone-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; padding: 16px 12px 12px }
.phone-alert button { border: 0; border-radius: 10px; background: none; padding: 11px 14px;
  font: 600 15px system-ui, sans-serif; color: #0b7a43; cursor: pointer }
.phone-alert button:hover, .phone-alert button:focus-visible { background: #e9f8ef; outline: none }
.phone-alert button[data-style=cancel] { color: #545b64 }
.phone-alert button[data-style=destructive] { color: #c8322b }
@keyframes phone-alert-in { from { opacity: 0; transform: scale(.94) } }`;

/**
 * Stays in the page after the first alert, so later ones share the one style element.
 */
let styleSheet: HTMLStyleElement | undefined;

const addStyles = () => {
  if (styleSheet) return;
  styleSheet = document.createElement('style');
  styleSheet.textContent = STYLES;
  document.head.append(styleSheet);
};

const addText = (parent: HTMLElement, tag: 'h2' | 'p' | 'button', text: string) => {
  const element = document.createElement(tag);
  // As `textContent`, any markup in a title or message shows up as plain characters.
  element.textContent = text;
  parent.append(element);
  return element;
};

export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
) => {
  addStyles();
  const dialog = document.createElement('dialog');
  dialog.className = 'phone-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  if (title) addText(dialog, 'h2', title);
  if (message) addText(dialog, 'p', message);

  // The dialog is gone before the handler runs, so a handler may open the next alert without this
  // one lying beneath it.
  const press = (button: AlertButton | undefined) => {
    dialog.close();
    dialog.remove();
    button?.onPress?.();
  };
  const row = document.createElement('div');
  for (const button of buttons) {
    const element = addText(row, 'button', button.text);
    // The style sheet picks its colours by this attribute; "default" has no rule of its own and
    // keeps the colour of all buttons.
    element.dataset.style = button.style ?? 'default';
    element.addEventListener('click', () => press(button));
  }
  dialog.append(row);

  // Escape means the gentle way out; where the buttons offer none, the learner has to choose.
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  dialog.addEventListener('keydown', (event) => {
    // Keys pressed in the dialog don't bubble on to key listeners of the page behind it.
    event.stopPropagation();
    if (event.key !== 'Escape') return;
    event.preventDefault();
    // Of "Keep" (cancel) and "Delete", Escape presses "Keep"; a lone "OK" is pressed too. With
    // "Yes" and "No", neither styled as cancel, the dialog stays open.
    const wayOut = buttons.find(({ style }) => style === 'cancel');
    if (wayOut || buttons.length === 1) press(wayOut ?? buttons[0]);
  });

  // Has to come before `showModal`, which throws for a dialog outside the document.
  document.body.append(dialog);
  dialog.showModal();
};
