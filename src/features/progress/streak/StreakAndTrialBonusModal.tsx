/*
 * Turns the params of a reached streak day into a celebration page with one button to continue.
 * The streak number is settled first, then isSpecialDay decides between the festive container and
 * the regular one, and just the regular one can carry a tip. The button closes the modal and then
 * calls onClose.
 */
import { StyleSheet, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { ModalPage } from '../ModalPage';
import { getStreakTip } from './getStreakTip';
import { RegularStreakContainer } from './RegularStreakContainer';
import { SpecialStreakContainer } from './SpecialStreakContainer';

export type StreakAndTrialBonusModalParams = {
  /** The streak after the day just reached. */
  newDailyStreak?: number;
  /** The longest streak, when it grew. */
  newHighStreak?: number;
  /**
   * Left out, it makes getStreakTip fall back to tip 1.
   */
  streakTipSerialNumber?: number;
  /** Called once the celebration has closed. */
  onClose: () => void;
};

const FIRST_DAYS = [7, 14, 21, 30, 50];
const LAST_DAY_WITH_TIP = 14;

/**
 * Special are 7, 14, 21, 30 and 50, then each fifty from 100 to 350, then whole years: 365, 730
 * and so on. 400 is a regular day. The check for more than 0 matters because 0 % 365 is 0 too.
 */
const isSpecialDay = (streak: number): boolean =>
  FIRST_DAYS.includes(streak) ||
  (streak > 50 && streak < 351 && streak % 50 === 0) ||
  (streak > 0 && streak % 365 === 0);

/** Celebrates a day that has become a streak day. */
export const StreakAndTrialBonusModal = ({ modal }: ModalProps<StreakAndTrialBonusModalParams>) => {
  const { newDailyStreak, newHighStreak, onClose, streakTipSerialNumber } = modal.params ?? {};
  // The || also passes over a 0, so a high streak of 0 gives way to the daily one.
  const streak = newHighStreak || newDailyStreak || 0;
  return (
    <ModalPage
      footer={
        <TavrelButton
          onPress={() => {
            modal.closeModal();
            onClose?.();
          }}
          size="big"
          text={t('CONTINUE')}
        />
      }
    >
      <View style={styles.celebration}>
        {isSpecialDay(streak) ? (
          <SpecialStreakContainer streak={streak} />
        ) : (
          <RegularStreakContainer
            streak={streak}
            tip={streak <= LAST_DAY_WITH_TIP ? getStreakTip(streakTipSerialNumber) : undefined}
          />
        )}
      </View>
    </ModalPage>
  );
};

const styles = StyleSheet.create({
  celebration: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
