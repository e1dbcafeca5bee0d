/*
 * Plays with the browser's clock to check when a streak survives, breaks or is taken over from the
 * server. Each walk sets the time before the learner starts, then restarts the app at a later time
 * and reads the streak label.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { way } from './way';

const PAIR = 'en-US_de-DE';
/**
 * Three o'clock in local time, where a study day begins, written as UTC.
 */
const dayOf = (date: string) => new Date(`${date}T03:00:00`).toISOString();
const seeStreak = (phone: Phone, days: number) =>
  phone.page.getByLabel(`Streak: ${days}`).waitFor();
const restartAt = async (phone: Phone, time: string) => {
  await phone.startAt(time);
  await phone.see(/^0 of \d goals completed$/);
};

way('A streak lives until a study day is missed, and the day ends at three', async (phone) => {
  await phone.page.clock.install({ time: new Date('2024-05-22T20:00:00') });
  await phone.startAsLearner({
    pair: PAIR,
    streak: { currentStreak: 6, maxStreak: 9, dailyStreakDate: dayOf('2024-05-21') },
  });
  await seeStreak(phone, 6);
  // Five minutes before three it is still the study day of May 22, so the last study on May 21 was
  // only yesterday.
  await restartAt(phone, '2024-05-23T02:55:00');
  await seeStreak(phone, 6);
  // Now May 22 has ended without study.
  await restartAt(phone, '2024-05-23T03:05:00');
  await phone.see(/You broke your streak of 6\./);
  await phone.tap('Ok');
  await seeStreak(phone, 0);
});

way(
  'A streak that went on elsewhere goes on here, and stays whole on the server',
  async (phone) => {
    const path = `/api/v1/${PAIR}/user/progress`;
    await phone.page.clock.install({ time: new Date('2024-05-22T20:00:00') });
    const { token } = await phone.startAsLearner({
      pair: PAIR,
      streak: { currentStreak: 6, maxStreak: 9, dailyStreakDate: dayOf('2024-05-22') },
    });
    await seeStreak(phone, 6);
    const elsewhere = { currentStreak: 8, maxStreak: 9, dailyStreakDate: dayOf('2024-05-24') };
    // Counted from the phone's own May 22, two days would be missed by May 25; the server's May 24
    // leaves none.
    await phone.cloud.call(path, { token, body: elsewhere });

    await restartAt(phone, '2024-05-25T09:00:00');
    await seeStreak(phone, 8);
    assert.equal(await phone.page.getByText(/You broke your streak/).count(), 0);
    const { body } = await phone.cloud.call(path, { token });
    assert.equal(body.data.currentStreak, 8);
  },
);
