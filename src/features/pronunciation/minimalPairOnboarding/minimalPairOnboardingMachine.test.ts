/*
 * Runs the real machine against a test store, with navigation and analytics mocked. Both tests
 * start at the question, and check which page, event and callback follow from there.
 */
import { createActor } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { minimalPairOnboardingCompleted } from '#/state/commonActions';
import { startAppStore } from '#/state/testStore';
import { minimalPairOnboardingMachine } from './minimalPairOnboardingMachine';

jest.mock('#/services/analytics');
// Only goBack is needed, as the machine calls nothing else of the navigation.
jest.mock('#/navigation/navigationApi', () => ({ navigationApi: { goBack: jest.fn() } }));

const openQuestion = () => {
  // The mocks live as long as the module, so calls from an earlier test would spoil the counts.
  jest.clearAllMocks();
  const { seen } = startAppStore();
  const onComplete = jest.fn();
  const actor = createActor(minimalPairOnboardingMachine, { input: { onComplete } });
  actor.start();
  const next = () => actor.send({ type: 'NAVIGATE_NEXT' });
  // Four steps lead from screen1 to screen5.
  for (let page = 1; page < 5; page += 1) next();
  const isCompleted = () => seen.some(({ type }) => type === minimalPairOnboardingCompleted.type);
  return { actor, isCompleted, next, onComplete };
};

test('the last answer counts, and the end is reached once however often it is pressed', () => {
  const { actor, isCompleted, next, onComplete } = openQuestion();
  // Without an answer both guards fail, so the machine stays on the question.
  next();
  expect(actor.getSnapshot().value).toBe('screen5');
  actor.send({ type: 'SELECT_ANSWER', answer: 'yes' });
  actor.send({ type: 'SELECT_ANSWER', answer: 'no' });
  next();
  expect(actor.getSnapshot().value).toBe('answeredNo');
  expect(analytics.track).toHaveBeenLastCalledWith(
    'nug_minimal_pair_onboarding_answered',
    expect.objectContaining({ answer: 'no' }),
  );
  // The first press completes the machine; the second reaches an actor that is done.
  next();
  next();
  expect(isCompleted()).toBe(true);
  expect(navigationApi.goBack).toHaveBeenCalledTimes(1);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

test('the cross leaves it for another time', () => {
  const { actor, isCompleted, onComplete } = openQuestion();
  actor.send({ type: 'CLOSE' });
  expect(navigationApi.goBack).toHaveBeenCalledTimes(1);
  expect([isCompleted(), onComplete.mock.calls.length]).toEqual([false, 0]);
});
