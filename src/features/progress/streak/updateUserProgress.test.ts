import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import {
  fetchUserProgress,
  fetchDailyGoals as requestDailyGoals,
  saveUserProgress,
} from '#/services/olderServiceClient';
import { RESTORE_STATE } from '#/state/createDynamicReducer';
import { flashcardsCreated } from '#/state/dailyGoals';
import type { UserLanguageProgress } from '#/state/userProgress';
import { german, goals, pass, setNow, startProgressStore } from '../progressTestBed';

jest.mock('#/navigation/isFreeForNews', () => ({ isFreeForNews: () => true }));
jest.mock('#/services/analytics');
jest.mock('#/services/serviceClient');
jest.mock('#/services/olderServiceClient');
jest.mock('#/services/remoteConfigFlags');

afterEach(() => jest.useRealTimers());

// Day by day, who studied. Before, both had a streak of 5.
test.each([
  ['phone offline, tablet', 7, 7],
  ['phone offline, tablet, phone offline', 8, 8],
  ['phone offline, tablet offline, nobody', 7, 7],
  ['phone offline + tablet, tablet, phone', 8, 8],
  ['phone offline, phone offline + tablet, tablet', 8, 8],
  ['phone offline, nobody, tablet', 1, 6],
])('%s: the streak is %i, the highest %i', async (story, streak, highest) => {
  const bed = startProgressStore();
  const { store } = bed;
  const before = {
    currentStreak: 5,
    maxStreak: 5,
    dailyStreakDate: '2024-05-01T03:00:00.000+02:00',
  };
  let kept: Partial<UserLanguageProgress> = before;
  let isOnline = true;
  jest.mocked(requestDailyGoals).mockResolvedValue(goals);
  jest.mocked(fetchUserProgress).mockImplementation(async () => {
    return (isOnline ? kept : { response: 'SERVER_ERROR', status: false }) as typeof before;
  });
  jest.mocked(saveUserProgress).mockImplementation(async (progress) => {
    if (!isOnline) throw new Error('offline');
    const { unsavedStreaks: _unsaved, ...record } = progress as Partial<UserLanguageProgress>;
    kept = record;
  });
  bed.setProgress(before);
  await pass();

  const keep = () => JSON.parse(JSON.stringify(store.getState()));
  const devices: Record<string, unknown> = { phone: keep(), tablet: keep() };
  const open = async (device: string, does?: () => void) => {
    const { dailyGoals, userProgress } = devices[device] as ReturnType<typeof store.getState>;
    store.dispatch({ type: RESTORE_STATE, payload: { dailyGoals, userProgress } });
    AppVisibilityApi.onVisibilityChange('active');
    await pass();
    does?.();
    await pass(50);
    devices[device] = keep();
  };

  for (const [index, who] of story.split(', ').entries()) {
    setNow(`2024-05-0${index + 2}T10:00:00+02:00`);
    for (const visit of who === 'nobody' ? [] : who.split(' + ')) {
      const [device, state] = visit.split(' ');
      isOnline = state !== 'offline';
      await open(device!, () => store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] })));
    }
  }
  isOnline = true;
  // Twice, as what has been joined may not be added again.
  for (const device of ['phone', 'tablet', 'phone', 'tablet']) {
    await open(device);
  }
  expect(kept).toMatchObject({ currentStreak: streak, maxStreak: highest });
  expect(store.getState().userProgress[german]).toMatchObject({ currentStreak: streak });
});
