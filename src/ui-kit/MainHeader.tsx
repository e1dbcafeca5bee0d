/*
 * Lays out the top bar of a screen: a start part with the way back or a flag, a spacer, an end
 * part with a cross, menu or custom content, and a progress bar below when asked. One callback
 * serves the arrow, the cross and the hardware back button. Touches reach it through
 * useHeaderPress, while the hardware press calls it directly and uses its result to decide whether
 * other handlers get a turn.
 */
import type { LanguagePairCode } from '@tavrel/models';
import type { ComponentType, ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigationApi } from '#/navigation/navigationApi';
import type { RouteName } from '#/navigation/routeNames';
import { config } from './config';
import { MainHeaderEnd } from './MainHeaderEnd';
import { MainHeaderStart } from './MainHeaderStart';
import type { MenuOption } from './Menu';
import { noop } from './noop';
import { mainHeaderBackgroundColor } from './palette';
import { deviceQueries } from './responsive';
import { TavrelProgressBar } from './TavrelProgressBar';
import { testIdProps } from './testIds';
import { useBackButton } from './useBackButton';
import { useHeaderPress } from './useHeaderPress';

export type MainHeaderProps = {
  text?: string;
  showBackButton?: boolean;
  showCrossButton?: boolean;
  /** False lets a hardware back press go on to other handlers. */
  // biome-ignore lint/suspicious/noConfusingVoidType: most callers return nothing at all
  onBackOrCrossButtonPressed?: () => void | boolean;
  langPairCode?: LanguagePairCode;
  /**
   * Takes the place of the whole start part, so text, langPairCode and the arrow are not drawn
   * then. wantsToEnd is true when showBackButton is not set.
   */
  BackButtonComponent?: ComponentType<{ onPress: () => void; wantsToEnd: boolean }>;
  backgroundColor?: string;
  disabled?: boolean;
  menuOptions?: readonly MenuOption[];
  /**
   * Asked only when menuOptions is empty.
   */
  getMenuOptions?: () => readonly MenuOption[];
  renderAppendedComponent?: () => ReactNode;
  reviewProgress?: { reviewProgressPercentage: number };
  /** The hardware back press is answered only while this route shows. */
  routeName?: RouteName;
  shouldCenterText?: boolean;
  /**
   * When false, no room is left for the status bar or notch above the row.
   */
  useInsets?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
};

export const MainHeader = ({
  text,
  showBackButton = false,
  showCrossButton = false,
  onBackOrCrossButtonPressed = noop,
  langPairCode,
  BackButtonComponent,
  backgroundColor = mainHeaderBackgroundColor,
  disabled = false,
  menuOptions = [],
  getMenuOptions,
  renderAppendedComponent,
  reviewProgress,
  routeName,
  shouldCenterText = false,
  useInsets = true,
  onLayout,
}: MainHeaderProps) => {
  const insets = useSafeAreaInsets();
  // Arrow, cross and BackButtonComponent share this one handler, so a hasty second tap is held
  // back whichever of them it hits.
  const onPress = useHeaderPress(onBackOrCrossButtonPressed);

  // The function returns true to take the press and false to pass it on.
  useBackButton(() => {
    // Without an arrow or cross the header offers no way back, so it leaves the press to others
    // and does not run the callback.
    if (!showBackButton && !showCrossButton) return false;
    // A header can stay mounted under another screen; with routeName Home and Settings showing, it
    // must not answer.
    if (routeName && navigationApi.getCurrentRoute()?.name !== routeName) return false;
    // Only an explicit false passes the press on. A callback that returns nothing gives undefined,
    // which counts as handled, and so does the default noop.
    return onBackOrCrossButtonPressed() !== false;
  });

  // While disabled, pointerEvents keeps touches from the header and everything in it.
  return (
    <View
      onLayout={onLayout}
      pointerEvents={disabled ? 'none' : 'auto'}
      style={{ backgroundColor, paddingTop: useInsets ? insets.top : 0 }}
      {...testIdProps('MainHeader')}
    >
      <View style={[styles.row, { backgroundColor }]}>
        {BackButtonComponent ? (
          <BackButtonComponent onPress={onPress} wantsToEnd={!showBackButton} />
        ) : (
          <MainHeaderStart
            text={text}
            showBackButton={showBackButton}
            langPairCode={langPairCode}
            isCentered={shouldCenterText}
            onPress={onPress}
          />
        )}
        <View style={!shouldCenterText && styles.spacer} />
        <MainHeaderEnd
          showCrossButton={showCrossButton}
          onCrossPress={onPress}
          menuOptions={menuOptions}
          getMenuOptions={getMenuOptions}
          renderAppendedComponent={renderAppendedComponent}
        />
      </View>
      {reviewProgress ? (
        <TavrelProgressBar progressPercentage={reviewProgress.reviewProgressPercentage} />
      ) : null}
    </View>
  );
};

/**
 * The spacer pushes the end part to the right edge and keeps at least 12 between it and the title.
 * With a centred title it goes without this style, since the start part then stretches itself.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: config.device_width,
    paddingHorizontal: 20,
    paddingVertical: deviceQueries.isSmallPhone ? 14 : 18,
  },
  spacer: { flex: 1, minWidth: 12 },
});
