/*
 * Tests times against slots, which have a start and a length in minutes, and cuts slots to a
 * window. The tests share `isWithin`, where both ends count as inside. The cut is stricter: a slot
 * of some length that only touches the window is dropped.
 */
import type { BasicTimeSlot } from '@tavrel/models';
import { DateTime } from 'luxon';

type Interval = { from: DateTime; to: DateTime };

/**
 * Luxon times compare by their milliseconds, so the two sides may be in different zones.
 */
const isWithin = (time: DateTime, { from, to }: Interval) => from <= time && time <= to;

export const isTimeInsideSlot = ({
  slot,
  dateTime,
}: {
  slot: BasicTimeSlot;
  dateTime: DateTime;
}) => {
  const from = DateTime.fromISO(slot.utcTime, { zone: slot.timezone });
  return isWithin(dateTime, { from, to: from.plus({ minutes: slot.duration }) });
};

export const isTimeInsideAnAvailableSlot = ({
  timeSlots,
  dateTime,
}: {
  timeSlots: readonly (BasicTimeSlot & { type: string })[];
  dateTime: DateTime;
}) => timeSlots.some((slot) => slot.type === 'available' && isTimeInsideSlot({ slot, dateTime }));

/** Intervals that only touch intersect too. */
export const doDateTimesIntersect = ({
  aFrom,
  aTo,
  bFrom,
  bTo,
}: {
  aFrom: DateTime;
  aTo: DateTime;
  bFrom: DateTime;
  bTo: DateTime;
}) => {
  const a = { from: aFrom, to: aTo };
  const b = { from: bFrom, to: bTo };
  // The checks on b's ends catch a b that lies inside a: for 9:00 to 12:00 and 10:00 to 11:00,
  // neither end of a is within b.
  return isWithin(aFrom, b) || isWithin(aTo, b) || isWithin(bFrom, a) || isWithin(bTo, a);
};

const getMinutes = (from: DateTime, to: DateTime) => (to.toMillis() - from.toMillis()) / 60_000;

/** The parts of the slots that lie in the window, each with the other fields of its slot. */
export const getIntersectionOfTimeSlots = <Slot extends BasicTimeSlot>({
  fromUTC,
  toUTC,
  timeSlots,
}: {
  fromUTC: DateTime;
  toUTC: DateTime;
  timeSlots: readonly Slot[];
}): Slot[] =>
  timeSlots.flatMap((slot) => {
    const start = DateTime.fromISO(slot.utcTime, { zone: 'utc' });
    const end = start.plus({ minutes: slot.duration });
    if (start >= fromUTC && end <= toUTC) return [slot];
    if (end <= fromUTC || start >= toUTC) return [];
    // A slot at 10:00 for 60 minutes in a window from 10:30 to 12:00 becomes one at 10:30 for 30
    // minutes.
    const from = start < fromUTC ? fromUTC : start;
    const to = end > toUTC ? toUTC : end;
    const utcTime = start < fromUTC ? (fromUTC.toISO() ?? slot.utcTime) : slot.utcTime;
    return [{ ...slot, utcTime, duration: getMinutes(from, to) }];
  });
