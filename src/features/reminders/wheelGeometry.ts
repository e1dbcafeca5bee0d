import { HALF_HOUR_TIME_SLOTS } from './reminderTimes';

export const ROW_HEIGHT = 25;
export const VISIBLE_ROWS = 7;
/** From the top of the wheel's window to its centre row. */
export const CENTRE_OFFSET = (ROW_HEIGHT * (VISIBLE_ROWS - 1)) / 2;

const ROWS_ABOVE_CENTRE = (VISIBLE_ROWS - 1) / 2;

/** How far down the column of times stands when the slot is in the centre row. */
export const getWheelValue = (slot: number): number => CENTRE_OFFSET - ROW_HEIGHT * slot;

/** The slot in the centre row. Halfway between two rows it is the later one. */
export const getCentredSlot = (wheelValue: number): number => {
  const slot = Math.floor(-wheelValue / ROW_HEIGHT + 0.5) + ROWS_ABOVE_CENTRE;
  return Math.min(HALF_HOUR_TIME_SLOTS.length - 1, Math.max(0, slot));
};
