/**
 * Maps the identity provider of an account to the label and icon that stand for it, with email as
 * the answer for whatever isn't in the table.
 */
type LoginMethod = {
  label: string;
  /** A named picture and its size in design points. */
  icon: string;
  width: number;
  height: number;
};

const methods: Record<string, LoginMethod> = {
  facebook: { label: 'via Facebook', icon: 'facebook', width: 20, height: 20 },
  'google-oauth2': { label: 'via Google', icon: 'google', width: 22, height: 22 },
  apple: { label: 'via Apple', icon: 'apple', width: 30, height: 30 },
};
const email: LoginMethod = { label: 'Email', icon: 'email', width: 20, height: 15 };

/**
 * Only the table's own keys count, so a name that objects inherit, such as "constructor", gives
 * email too.
 */
export const getLoginMethod = (identityProvider: string): LoginMethod =>
  Object.hasOwn(methods, identityProvider) ? methods[identityProvider]! : email;

export const getLoginMethodFromIdentityProvider = (identityProvider: string): string =>
  getLoginMethod(identityProvider).label;
