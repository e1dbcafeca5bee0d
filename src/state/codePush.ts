/*
 * Remembers the over-the-air update that is running and gives out its label, which becomes part of
 * the user agent.
 */
import type { UpdatePackage } from '#/platform/updates';
import { createDynamicReducer, type StateWith } from './createDynamicReducer';

export type CodePushState = {
  /** The over-the-air update that is running, if any. */
  localPackage?: UpdatePackage;
};

const INITIAL_STATE: CodePushState = {};

/**
 * No handler for resetApp is registered here, so the package stays known through a reset.
 */
export const codePushReducer = createDynamicReducer('CODE_PUSH', INITIAL_STATE);

export const updateLocalPackage = codePushReducer.createAction<UpdatePackage | undefined>(
  'UPDATE_LOCAL_PACKAGE',
  (state, { payload }) => ({ ...state, localPackage: payload }),
);

export const selectCodePushLabel = (
  state: StateWith<'codePush', CodePushState>,
): string | undefined => state.codePush.localPackage?.label;
