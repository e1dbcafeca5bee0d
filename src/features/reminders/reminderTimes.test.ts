/*
 * Pins how stored times are worded and which slot a wheel position stands for.
 */
import { from24To12HourTimeString } from './reminderTimes';
import { getCentredSlot, getWheelValue } from './wheelGeometry';

it.each([
  ['00:00', '12:00 am'],
  ['09:30', '9:30 am'],
  ['12:30', '12:30 pm'],
  ['23:30', '11:30 pm'],
])('says %s as %s', (time, text) => expect(from24To12HourTimeString(time)).toBe(text));

it.each(['25:00', '', 'soon'])('refuses "%s"', (time) =>
  expect(() => from24To12HourTimeString(time)).toThrow('Invalid time'),
);

it('reads the time in the centre of the wheel, also between rows and beyond the ends', () => {
  expect(getCentredSlot(getWheelValue(20))).toBe(20);
  // These results fit 3 - value / 25, rounded and held within 0 to 47: 12.5 gives 2.5, hence 3.
  expect([75, 0, -12.5, 12.5, 100, -1130].map(getCentredSlot)).toEqual([0, 3, 4, 3, 0, 47]);
});
