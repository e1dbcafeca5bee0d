/*
 * Lays out a full page inside a TaskWindow: content supplied by the caller fills the space, and a
 * big button stays at the bottom. The caller decides what the button does and whether a back
 * button appears. The styles are exported as well, so a change to them can reach beyond this
 * component.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/i18n';
import { BackButton } from '#/ui-kit/BackButton';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TaskWindow } from '../tasks/TaskWindow';

type Props = {
  /**
   * Called on each render of the page, so it should only build elements and have no side effects.
   */
  renderContent: () => ReactNode;
  buttonAction: () => void;
  /**
   * When left out, the translation of CONFIRM is looked up at render time, not once at load.
   */
  buttonText?: string;
  buttonTestId?: string;
  /**
   * Its presence alone decides whether the back button is shown.
   */
  onBack?: () => void;
};

/** A page that is left by its one big button, and by going back where that is offered. */
export const FullScreenConfirmation = ({
  renderContent,
  buttonAction,
  buttonText = t('CONFIRM'),
  buttonTestId,
  onBack,
}: Props) => {
  // Applied as padding inside the window, so that content and button keep clear of the screen's
  // edges.
  const insets = useSafeAreaInsets();
  return (
    <TaskWindow>
      <View
        style={[
          fullScreenConfirmationStyles.wrapper,
          { paddingTop: insets.top, paddingBottom: insets.bottom },
        ]}
      >
        <View style={fullScreenConfirmationStyles.contentWrapper}>
          {onBack ? (
            <View style={fullScreenConfirmationStyles.backButtonContainer}>
              <BackButton onPress={onBack} />
            </View>
          ) : null}
          {renderContent()}
        </View>
        <View style={fullScreenConfirmationStyles.successButtonContainer}>
          <TavrelButton onPress={buttonAction} size="big" testId={buttonTestId} text={buttonText} />
        </View>
      </View>
    </TaskWindow>
  );
};

/**
 * The back button is absolute and takes no room from the content. It is rendered before the
 * content, so its zIndex of 1 keeps it on top where the two overlap.
 */
export const fullScreenConfirmationStyles = StyleSheet.create({
  wrapper: { flex: 1 },
  contentWrapper: { flex: 1, width: '100%', alignItems: 'center' },
  backButtonContainer: { position: 'absolute', top: 0, left: 0, zIndex: 1 },
  successButtonContainer: { paddingHorizontal: 25, paddingVertical: verticalScale(24) },
  textContainerStyle: { marginTop: verticalScale(80) },
  textStyle: {
    color: config.color_darkest_grey_text,
    fontFamily: config.font_medium,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
});
