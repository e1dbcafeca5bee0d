type Control = (...args: never[]) => unknown;

const controls: Record<string, Control> = {};

Object.assign(globalThis, { phone: controls });

/**
 * What a hand or the network does to a phone from outside (open a link, tap a notification) has no
 * counterpart in a browser. `window.phone` offers it to the console and to the browser tests.
 */
export const addPhoneControl = (name: string, control: Control) => {
  controls[name] = control;
};
