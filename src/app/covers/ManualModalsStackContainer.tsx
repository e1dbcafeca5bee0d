import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  selectShouldShowMandatoryUpdateCover,
  selectShouldShowServiceMaintenanceCover,
  selectShouldShowUpgradeRequiredCover,
} from '#/state/cover';
import { selectShouldBlockOverDailyGoalsLoading } from '#/state/dailyGoalsSelectors';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import {
  selectIsUserLanguageDisabled,
  selectShouldShowMaintenance,
} from '#/state/realTimeConfigSelectors';
import type { RootState } from '#/state/rootReducer';
import {
  selectShouldShowDeepLinkContent,
  selectShouldShowGetStarted,
} from '#/state/sharedSelectors';
import { LoadingScreenModal } from '#/ui-kit/LoadingScreenModal';
import { UpgradeRequired } from '#/ui-kit/UpgradeRequired';
import { DeepLinkContentContainer } from '../deepLinks/DeepLinkContentContainer';
import { MandatoryUpdateModalContainer } from './MandatoryUpdateModalContainer';
import { ServiceMaintenanceContainer } from './ServiceMaintenanceContainer';

/** The first whose condition holds covers the app. */
const covers: [condition: (state: RootState) => boolean, Cover: ComponentType][] = [
  [selectShouldShowServiceMaintenanceCover, ServiceMaintenanceContainer],
  [selectShouldShowUpgradeRequiredCover, UpgradeRequired],
  [selectShouldShowMandatoryUpdateCover, MandatoryUpdateModalContainer],
  [selectShouldBlockOverDailyGoalsLoading, LoadingScreenModal],
];

const selectCover = (state: RootState) => covers.find(([isUp]) => isUp(state))?.[1];

/** What a link leads to waits until the learner could use it. */
const selectCanShowDeepLinkContent = (state: RootState) =>
  selectShouldShowDeepLinkContent(state) &&
  selectUserLanguagePairCode(state) !== undefined &&
  !selectShouldShowGetStarted(state) &&
  !selectShouldShowMaintenance(state) &&
  !selectIsUserLanguageDisabled(state) &&
  !selectShouldBlockOverDailyGoalsLoading(state);

export const ManualModalsStackContainer = () => {
  const canShowDeepLinkContent = useSelector(selectCanShowDeepLinkContent);
  const Cover = useSelector(selectCover);

  return (
    <>
      {canShowDeepLinkContent ? (
        <View style={StyleSheet.absoluteFill}>
          <DeepLinkContentContainer />
        </View>
      ) : null}
      {Cover ? (
        <View style={StyleSheet.absoluteFill}>
          <Cover />
        </View>
      ) : null}
    </>
  );
};
