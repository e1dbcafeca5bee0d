/*
 * Tells the learner which streak was broken and that a new flashcard within 48 hours repairs it.
 * It only informs: nothing here checks the deadline or changes the streak. The number comes from
 * the modal's parameters, while closing goes through the closeModal that the wrapper passes to its
 * child, used by the round button and the OK button alike.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Divider } from '#/ui-kit/Divider';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';

/** Tells how a broken streak can be repaired. */
export const DailyStreakBreakRepairTipModal = ({
  modal,
}: ModalProps<{ brokenStreakValue: number }>) => (
  <TavrelModalWrapper>
    {({ closeModal }) => (
      <View style={styles.card}>
        <RoundCloseButton onPress={closeModal} />
        <Text accessibilityRole="header" style={styles.heading}>
          Streak Break!
        </Text>
        <Divider />
        <Text style={styles.text}>
          {`Oh, no! You broke your streak of ${modal.getParam('brokenStreakValue')}. No worries - repair it now by creating at least 1 flashcard within the next 48 hours.`}
        </Text>
        <TavrelButton onPress={closeModal} text={t('OK')} />
      </View>
    )}
  </TavrelModalWrapper>
);

/**
 * The card stops growing at 360 and leaves 24 points free on narrower screens: a width of 375
 * gives 351. This is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  card: {
    width: Math.min(360, config.device_width - 24),
    padding: 20,
    gap: 16,
    borderRadius: 20,
    backgroundColor: palette.white,
  },
  heading: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 24,
    lineHeight: 34,
    textAlign: 'center',
  },
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 26,
    textAlign: 'center',
  },
});
