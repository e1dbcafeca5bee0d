import { way } from './way';

way('A streak lives until a study day is missed, and the day ends at three', async (phone) => {
  const { clock } = phone.page;
  const seeStreak = (days: number) => phone.page.getByLabel(`Streak: ${days}`).waitFor();
  const restartAt = async (time: string) => {
    await clock.setSystemTime(new Date(time));
    await phone.start();
    await phone.see(/^0 of \d goals completed$/);
  };
  await clock.install({ time: new Date('2024-05-22T20:00:00') });
  await phone.startAsLearner({
    pair: 'en-US_de-DE',
    streak: {
      currentStreak: 6,
      maxStreak: 9,
      dailyStreakDate: new Date('2024-05-21T03:00:00').toISOString(),
    },
  });
  await seeStreak(6);
  await restartAt('2024-05-23T02:55:00');
  await seeStreak(6);
  await restartAt('2024-05-23T03:05:00');
  await phone.see(/You broke your streak of 6\./);
  await phone.tap('Ok');
  await seeStreak(0);
});
