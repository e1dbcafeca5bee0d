import type { LanguagePairCode } from '@tavrel/models';
import type { Dispatch } from '#/state/createDynamicReducer';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { type UserLanguageProgress, userProgressActions } from '#/state/userProgress';
import { isNewerState } from '../goals/studyDay';

/**
 * Keeps the phone and the server in step: the record with the newer streak day wins. `langPairCode` is
 * the pair that the server was asked about.
 */
export const updateUserProgress = (
  dispatch: Dispatch,
  state: RootState,
  record?: Partial<UserLanguageProgress>,
  langPairCode: LanguagePairCode | undefined = selectUserLanguagePairCode(state),
): void => {
  if (!langPairCode) return;
  const entry = state.userProgress[langPairCode];
  if (!record) {
    if (!entry) dispatch(userProgressActions.initialize({ langPairCode }));
  } else if (!entry || isNewerState(record, entry)) {
    dispatch(userProgressActions.fetchSuccess({ data: record, langPairCode }));
  } else if (langPairCode === selectUserLanguagePairCode(state)) {
    // Only the current pair's entry can be saved.
    dispatch(userProgressActions.save());
  }
};
