/*
 * Draws the page on which the user reads the warnings, ticks the acceptance and holds the button.
 * It keeps no state of its own: what it shows follows from its props, and touches go out through
 * callbacks. While the countdown runs, the warnings and the checkbox fade, the remaining seconds
 * take the place of the instructions, and the lower go-back button vanishes. The holdable button
 * stays mounted through that change, so the release of a finger already resting on it still
 * arrives.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { TimerSvg } from '#/ui-kit/drawings/TimerSvg';
import { WarningIconSvg } from '#/ui-kit/drawings/WarningIconSvg';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { getContiguousI18NStrings } from '#/ui-kit/getContiguousI18NStrings';
import { MainHeader } from '#/ui-kit/MainHeader';
import { MediumAndBoldText } from '#/ui-kit/MediumAndBoldText';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { verticalScale } from '#/ui-kit/scaling';
import { TextButton } from '#/ui-kit/TextButton';
import { BasicCheckbox } from './BasicCheckbox';
import { HoldableButton } from './HoldableButton';

type Props = {
  /**
   * Sets both the tick and the look of the holdable button. That button reports presses even
   * without acceptance, so whoever receives them has to check it.
   */
  hasAccepted: boolean;
  /** Seconds */
  timeLeft: number;
  /**
   * True while the button is held and the seconds run. It switches the fading, the countdown text
   * and the lower go-back button together; timeLeft is not drawn while it is false.
   */
  shouldShowTimeLeft: boolean;
  /**
   * Concerns the header only: the text button under the holdable one does not look at it.
   */
  shouldShowGoBackButton: boolean;
  /**
   * Called from the box and from the text beside it, without a new value, so the owner has to flip
   * hasAccepted. Fading does not block it: a touch during the countdown still gets here.
   */
  onCheckboxToggle: () => void;
  onButtonPressIn: () => void;
  onButtonPressOut: () => void;
  onGoBack: () => void;
};

/**
 * Last parts of the text keys, in the order of display. The const assertion keeps the three
 * literals, so the key built from them can be checked as an exact key instead of a plain string.
 */
const bullets = ['bullet1', 'bullet2', 'bullet3'] as const;

export const AccountDeletionMainView = ({
  hasAccepted,
  timeLeft,
  shouldShowTimeLeft,
  shouldShowGoBackButton,
  onCheckboxToggle,
  onButtonPressIn,
  onButtonPressOut,
  onGoBack,
}: Props) => {
  // Either the faded style or false, which React Native skips, so it can stand alone or in a style
  // array.
  const dimmed = shouldShowTimeLeft && styles.dimmed;
  return (
    <NotchAwareFullView
      backgroundColor={palette.light_red}
      topNotchBackgroundColor={palette.persimmon_red}
    >
      <MainHeader
        text={t('DELETE_ACCOUNT.screenTitle')}
        backgroundColor={palette.persimmon_red}
        shouldCenterText
        showBackButton={shouldShowGoBackButton}
        onBackOrCrossButtonPressed={onGoBack}
        useInsets={false}
      />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <View style={[styles.row, dimmed]}>
            <WarningIconSvg width={verticalScale(26)} />
            <Text accessibilityRole="header" style={styles.warning}>
              {t('DELETE_ACCOUNT.warningTitle')}
            </Text>
          </View>
          <View style={dimmed}>
            {bullets.map((bullet) => (
              <View key={bullet} style={styles.bullet}>
                <Text style={styles.text}>•</Text>
                <Text style={[styles.text, styles.fill]}>{t(`DELETE_ACCOUNT.${bullet}`)}</Text>
              </View>
            ))}
          </View>
          <View style={[styles.acceptance, dimmed]}>
            <BasicCheckbox
              label={t('DELETE_ACCOUNT.acceptance')}
              testId="AcceptDeletionCheckbox"
              isSelected={hasAccepted}
              onSelect={onCheckboxToggle}
              checkboxSize={verticalScale(18)}
              touchableAreaSize={verticalScale(40)}
              backgroundCheckedColor={palette.shark}
              checkColor={palette.light_warm_blue}
            />
            <Text onPress={onCheckboxToggle} style={[styles.text, styles.fill]}>
              {t('DELETE_ACCOUNT.acceptance')}
            </Text>
          </View>
          <View style={styles.instruction}>
            {shouldShowTimeLeft ? (
              <View style={styles.row}>
                <TimerSvg width={verticalScale(26)} />
                <Text style={styles.countdown}>
                  {t('DELETE_ACCOUNT.deletingIn', { num: timeLeft })}
                </Text>
              </View>
            ) : (
              <MediumAndBoldText
                text={getContiguousI18NStrings('DELETE_ACCOUNT.deleteInstructions')}
                basicText={styles.hold}
              />
            )}
          </View>
          <HoldableButton
            text={t('DELETE_ACCOUNT.holdToDeleteAccount')}
            backgroundColor={palette.persimmon_red}
            backgroundColorPressed={getColorWithAlpha(palette.black, 0.1)}
            isDisabled={!hasAccepted}
            onPressIn={onButtonPressIn}
            onPressOut={onButtonPressOut}
          />
          <TextButton
            text={t('GO_BACK')}
            disabled={shouldShowTimeLeft}
            style={[styles.goBack, shouldShowTimeLeft && styles.hidden]}
            fontStyle={styles.goBackText}
            onPress={onGoBack}
          />
        </View>
      </ScrollView>
    </NotchAwareFullView>
  );
};

/**
 * Shared by the bullets and the acceptance text. The hold instruction adds one to it, which gives
 * 16, or 14 with the small-phone value.
 */
const TEXT_SIZE = responsiveValue({ all: 15, smallPhone: 13 });

/**
 * The page and the card grow to the full height, so the automatic top margin of the instruction
 * pushes it and the buttons to the bottom. Its minimum height keeps the button from moving under
 * the finger when the countdown replaces the text. The go-back button is hidden by opacity for the
 * same reason: it keeps its space. The negative margin of the acceptance row offsets the touch
 * area: 40 around a box of 18 leaves 11 on each side.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: responsiveValue({ all: 20, smallPhone: 12 }) },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    padding: responsiveValue({ all: 20, smallPhone: 14 }),
    borderRadius: 16,
    backgroundColor: palette.white,
  },
  dimmed: { opacity: 0.2 },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  warning: {
    ...getBoldFontForSize(responsiveValue({ all: 18, smallPhone: 15 })),
    flexShrink: 1,
    color: palette.shark,
  },
  text: { ...getMediumFontForSize(TEXT_SIZE), color: palette.shark },
  bullet: { flexDirection: 'row', gap: 10, marginTop: 10 },
  acceptance: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: responsiveValue({ all: 20, smallPhone: 8 }),
    marginLeft: -verticalScale(11),
  },
  instruction: {
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 'auto',
    marginBottom: 12,
  },
  hold: { color: palette.shark, fontSize: TEXT_SIZE + 1, lineHeight: 24, textAlign: 'center' },
  countdown: { ...getBoldFontForSize(18), color: palette.shark },
  goBack: { minHeight: 44, marginTop: 4 },
  goBackText: { fontSize: 16, textDecorationLine: 'underline' },
  hidden: { opacity: 0 },
});
