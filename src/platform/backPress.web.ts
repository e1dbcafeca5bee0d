import { createBackStack } from './backStack';
import { addPhoneControl } from './browserPhone';

const stack = createBackStack();

export const addBackHandler = stack.add;
export const pressBack = stack.press;

// The browser's back button is caught on an entry of our own above the page's. Browsers skip entries
// that no learner has touched, so a lost one is put back at the next touch.
const isOnOwnEntry = () => history.state?.catchesBack === true;
const catchBack = () => {
  if (!isOnOwnEntry()) history.pushState({ catchesBack: true }, '');
};

catchBack();
window.addEventListener('pointerdown', catchBack, true);
window.addEventListener('popstate', () => {
  if (isOnOwnEntry()) return;
  if (stack.press()) catchBack();
  else history.back();
});
window.addEventListener('keydown', (event) => {
  if (event.key === 'Escape' && !event.isComposing && stack.press()) event.preventDefault();
});

addPhoneControl('pressBack', stack.press);
