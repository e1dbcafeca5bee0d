/*
 * Reads the account's facts from the `secure` slice. A missing value is passed on, replaced by a
 * default or, in the selector for code that can't go on without a user, turned into an error.
 */
import type { RootState } from './rootReducer';

/**
 * A flag that isn't set yet counts as not verified.
 */
export const selectIsEmailVerified = (state: RootState) => state.secure.isEmailVerified === true;
export const selectUserId = (state: RootState) => state.secure.userID;
export const selectUserCreatedAt = (state: RootState) => state.secure.userCreatedAt;
export const selectUserEmailOrDefault = (state: RootState) => state.secure.userEmail ?? '';
export const selectIdentityProviderOrDefault = (state: RootState) =>
  state.secure.identityProvider ?? '';

export const selectExistingUserId = (state: RootState): string => {
  const userId = selectUserId(state);
  if (!userId) throw new Error('User ID is not set');
  return userId;
};
