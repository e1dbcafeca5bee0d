/** The longest time between the two halves of a double tap, with some to spare. */
export const DOUBLE_TAP_MS = 400;
