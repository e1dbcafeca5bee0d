/**
 * Builds the props by which automated tests find elements. Until the environment is configured
 * with dev mode on, elements get no such props.
 */
type TestIdEnvironment = { isDevMode: boolean; platform: string };

let environment: TestIdEnvironment = { isDevMode: false, platform: '' };

/** The app tells the kit once, at start, whether automated tests may find elements. */
export const configureTestIds = (next: TestIdEnvironment): void => {
  environment = next;
};

export type TestIdProps = { accessible?: false; testID?: string; accessibilityLabel?: string };

export const testIdProps = (testId?: string | null): TestIdProps => {
  if (!environment.isDevMode || !testId) return {};
  if (environment.platform === 'ios') return { accessible: false, testID: testId };
  // Android gets the id as its accessibility label.
  if (environment.platform === 'android') return { accessible: false, accessibilityLabel: testId };
  return {};
};

/**
 * Falsy parts vanish: ['a', null, 'b'] gives 'a.b', and a numeric 0 is dropped too.
 */
export const concatTestIds = (parts: readonly unknown[]): string => parts.filter(Boolean).join('.');
