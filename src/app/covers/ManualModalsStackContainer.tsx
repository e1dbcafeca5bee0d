/*
 * Stacks up to three layers: the app itself, the content of a link, and one cover. Two selectors
 * decide what is drawn, and both results feed `outOfReach`, so the app below is marked whenever
 * something lies over it. The children stay mounted throughout, which keeps their state for when
 * the layers go. A cover comes later in the tree than the link's content and so is drawn over it.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { outOfReach } from '#/platform/outOfReach';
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
import { BackStop } from '#/ui-kit/BackStop';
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

/**
 * Order in the table is priority: with both service maintenance and a mandatory update due, `find`
 * stops at the first and yields ServiceMaintenanceContainer. With none due the result is
 * undefined. The components come straight from the constant table, so an unchanged choice is the
 * same reference and causes no new render.
 */
const selectCover = (state: RootState) => covers.find(([isUp]) => isUp(state))?.[1];

/** What a link leads to waits until the learner could use it. */
const selectCanShowDeepLinkContent = (state: RootState) =>
  selectShouldShowDeepLinkContent(state) &&
  selectUserLanguagePairCode(state) !== undefined &&
  !selectShouldShowGetStarted(state) &&
  !selectShouldShowMaintenance(state) &&
  !selectIsUserLanguageDisabled(state) &&
  !selectShouldBlockOverDailyGoalsLoading(state);

/**
 * BackStop comes before the children, so they are drawn over it.
 */
const Layer = ({ children }: { children: ReactNode }) => (
  <View style={StyleSheet.absoluteFill}>
    <BackStop />
    {children}
  </View>
);

/** Covers its children while the app can't be used, or a link leads elsewhere. */
export const ManualModalsStackContainer = ({ children }: { children: ReactNode }) => {
  // DeepLinkContentContainer navigates as soon as it mounts, so these conditions must hold before
  // it is rendered; hiding it afterwards would be too late.
  const canShowDeepLinkContent = useSelector(selectCanShowDeepLinkContent);
  const Cover = useSelector(selectCover);

  return (
    <>
      <View style={styles.fill} {...outOfReach(canShowDeepLinkContent || Cover !== undefined)}>
        {children}
      </View>
      {canShowDeepLinkContent ? (
        <Layer>
          <DeepLinkContentContainer />
        </Layer>
      ) : null}
      {Cover ? (
        <Layer>
          <Cover />
        </Layer>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
