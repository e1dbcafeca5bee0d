/*
 * Keeps the flags for the upgrade, maintenance and mandatory update covers, along with the tap
 * handling and the current index. Each setter replaces one field and keeps the others. The service
 * client raises the upgrade and maintenance flags when the service reports them.
 */
import { resetApp } from './commonActions';
import { createDynamicReducer, type StateWith } from './createDynamicReducer';

export type CoverState = {
  upgradeRequired: boolean;
  serviceMaintenance: boolean;
  mandatoryUpdatePending: boolean;
  /** False while a pop-up menu is open, so that a tap beside it only closes the menu. */
  tapGestureHandlerEnabled: boolean;
  currentIndex: number;
};

export const COVER_INITIAL_STATE: CoverState = {
  upgradeRequired: false,
  serviceMaintenance: false,
  mandatoryUpdatePending: false,
  tapGestureHandlerEnabled: true,
  currentIndex: 0,
};

export const coverReducer = createDynamicReducer('COVER', COVER_INITIAL_STATE);

/**
 * The field decides the payload's type: 'currentIndex' gives a creator that takes a number,
 * 'upgradeRequired' one that takes a boolean. Names must differ, since a second setter with the
 * same name would replace the handler of the first.
 */
const setterOf = <Field extends keyof CoverState>(name: string, field: Field) =>
  coverReducer.createAction<CoverState[Field]>(name, (state, { payload }) => ({
    ...state,
    [field]: payload,
  }));

export const updateUpgradeRequired = setterOf('UPDATE_UPGRADE_REQUIRED', 'upgradeRequired');
export const updateServiceMaintenance = setterOf(
  'UPDATE_SERVICE_MAINTENANCE',
  'serviceMaintenance',
);
export const mandatoryUpdatePending = setterOf(
  'MANDATORY_UPDATE_PENDING',
  'mandatoryUpdatePending',
);
export const enableTapGestureHandler = setterOf(
  'ENABLE_TAP_GESTURE_HANDLER',
  'tapGestureHandlerEnabled',
);
export const setCoverIndex = setterOf('UPDATE_CURRENT_COVER_INDEX', 'currentIndex');

// Lowers the cover flags too; they stay down until they are dispatched anew.
coverReducer.createReducer(resetApp, () => COVER_INITIAL_STATE);

type State = StateWith<'cover', CoverState>;

/**
 * The flags are independent, so several of these selectors can be true at once; no precedence is
 * set here.
 */
export const selectShouldShowServiceMaintenanceCover = (state: State): boolean =>
  state.cover.serviceMaintenance;
export const selectShouldShowUpgradeRequiredCover = (state: State): boolean =>
  state.cover.upgradeRequired;
export const selectShouldShowMandatoryUpdateCover = (state: State): boolean =>
  state.cover.mandatoryUpdatePending;
