/*
 * Lets the learner choose the review's controls in a modal. The toggles hold no value of their
 * own: a change is dispatched to the preferences in the store, and the selectors bring the new
 * value back to the toggle. The second option depends on the first and is drawn only while swiping
 * is enabled.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { device } from '#/platform/device';
import { updateUserPreferences } from '#/state/preferences';
import {
  selectShouldDisableReviewButtonControls,
  selectShouldEnableReviewSwipingControls,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { Toggle } from '#/ui-kit/Toggle';

type OptionProps = { label: string; value: boolean; onValueChange: (value: boolean) => void };

/**
 * The label is both drawn and handed to the toggle as its accessibility label, since the visible
 * text is a separate element beside it.
 */
const Option = ({ label, ...toggle }: OptionProps) => (
  <View style={styles.option}>
    <Toggle {...toggle} accessibilityLabel={label} style={styles.toggle} />
    <Text style={styles.label}>{label}</Text>
  </View>
);

/** How cards are answered: by swiping, with the buttons, or both. */
export const ReviewControlsModalContent = () => {
  const isSwipingEnabled = useSelector(selectShouldEnableReviewSwipingControls);
  // This flag says that the buttons are off, so the toggle is on when they are disabled. Turning
  // swiping off hides the option but does not dispatch a change to this preference.
  const areButtonsDisabled = useSelector(selectShouldDisableReviewButtonControls);
  return (
    <View style={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('REVIEW_SESSION_CONTROLS.TITLE')}
      </Text>
      <Option
        label={t('REVIEW_SESSION_CONTROLS.SWIPING_OPTION')}
        value={isSwipingEnabled}
        onValueChange={(userEnabledReviewFlashcardSwiping) =>
          store.dispatch(updateUserPreferences({ userEnabledReviewFlashcardSwiping }))
        }
      />
      {isSwipingEnabled ? (
        <Option
          label={t('REVIEW_SESSION_CONTROLS.BUTTON_CONTROLS_OPTION')}
          value={areButtonsDisabled}
          onValueChange={(userDisabledReviewButtonControls) =>
            store.dispatch(updateUserPreferences({ userDisabledReviewButtonControls }))
          }
        />
      ) : null}
    </View>
  );
};

const TITLE_HEIGHT = 42;
/**
 * With one option, 42 + 48 = 90 of the content's 162 are taken; the second brings that to 138, and
 * 24 stay free. A label that wraps may make its row higher than this.
 */
const OPTION_HEIGHT = 48;

const styles = StyleSheet.create({
  // The sheet takes its height once: the second option finds its place free.
  content: { minHeight: TITLE_HEIGHT + 2 * OPTION_HEIGHT + 24 },
  title: { ...getBoldFontForSize(20), height: TITLE_HEIGHT, color: palette.royal_blue },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: OPTION_HEIGHT },
  toggle: { transform: [{ scale: device.platform === 'ios' ? 0.78 : 0.99 }] },
  label: { ...getMediumFontForSize(17), flexShrink: 1, marginLeft: 12, color: palette.shark },
});
