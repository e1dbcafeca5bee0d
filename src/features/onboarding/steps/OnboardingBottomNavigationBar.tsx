/*
 * Lays out the back and next buttons of a step. The callbacks decide what can be done: without
 * onBack there is no back button, and without onNext the next button is faded and disabled.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { MinimalBackSVG } from '#/ui-kit/drawings/MinimalBackSVG';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { MVS } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';

type Props = {
  backgroundColor?: string;
  /**
   * Leave it out where there is nothing to go back to; the column stays, so the next button
   * doesn't move.
   */
  onBack?: () => void;
  /** Given once the step's answer is complete. */
  onNext?: () => void;
};

/**
 * Worked out once when the module loads, not on each render.
 */
const ARROW_SIZE = responsiveValue({ all: 24, smallPhone: 20 });

export const OnboardingBottomNavigationBar = ({
  backgroundColor = palette.white,
  onBack,
  onNext,
}: Props) => (
  <View style={[styles.bar, { backgroundColor }]}>
    <View style={styles.column}>
      {onBack ? (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={onBack}
          style={styles.back}
          {...testIdProps('nav.button.back')}
        >
          <MinimalBackSVG
            width={ARROW_SIZE}
            height={ARROW_SIZE}
            stroke={palette.black}
            strokeWidth={15}
          />
          <Text style={styles.backText}>{t('ONBOARDING_SELECTIONS.navigation.back')}</Text>
        </TouchableOpacity>
      ) : null}
    </View>
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!onNext}
      onPress={onNext}
      style={styles.column}
      {...testIdProps('nav.button.next')}
    >
      <Text style={[styles.nextText, { opacity: onNext ? 1 : 0.3 }]}>
        {t('ONBOARDING_SELECTIONS.navigation.next')}
      </Text>
    </TouchableOpacity>
    <View style={styles.column} />
  </View>
);

/**
 * Three equal columns, the last one empty, keep the next button in the middle. In a bar 360 wide
 * each gets 120, so next spans 120 to 240 whether or not back is shown.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: '100%', paddingVertical: 14 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  back: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  backText: { color: palette.black, fontFamily: config.font, fontSize: MVS(17) },
  nextText: { color: palette.shark, fontFamily: config.font_bold, fontSize: MVS(24) },
});
