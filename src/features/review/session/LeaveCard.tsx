/*
 * Shows the pause card with a picture, a description and two buttons, one to leave and one to go
 * on. The device's back button does the same as the keep button, so going back resumes the review
 * instead of leaving it. The card holds no state and leaves both outcomes to its callbacks.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { PauseImage } from '#/images/PauseImage';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { AttentionLevel, TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';

/**
 * Each text falls back to its translated default on its own, so a caller can replace just one.
 */
export type LeaveCardTexts = {
  description?: string;
  leaveButtonText?: string;
  keepButtonText?: string;
};

type Props = LeaveCardTexts & {
  onLeave: () => void;
  onKeep: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Lies over the flashcard while the learner pauses. */
export const LeaveCard = ({
  description = t('REVIEW_SESSION.PAUSE_DESCRIPTION'),
  leaveButtonText = t('REVIEW_SESSION.PAUSE_REVIEW'),
  keepButtonText = t('REVIEW_SESSION.RESUME_REVIEW'),
  onLeave,
  onKeep,
  style,
}: Props) => {
  // Works only while the card is mounted, which CardManager limits to the pause.
  useBackButton(() => {
    onKeep();
    // Reports the press as handled, in the manner of React Native's BackHandler.
    return true;
  });
  return (
    <View style={[styles.card, style]}>
      <View style={styles.picture}>
        <PauseImage width={PICTURE_WIDTH} />
      </View>
      <View style={styles.box}>
        <Text style={styles.description}>{description}</Text>
      </View>
      <View style={styles.buttons}>
        <TavrelButton
          size="big"
          attentionLevel={AttentionLevel.TWO}
          text={leaveButtonText}
          onPress={onLeave}
        />
        <TavrelButton size="big" text={keepButtonText} onPress={onKeep} />
      </View>
    </View>
  );
};

const PICTURE_HEIGHT = 160;
/**
 * Follows from the height to keep the picture's proportions: 160 gives about 134.6.
 */
const PICTURE_WIDTH = PICTURE_HEIGHT / 1.1891;

const styles = StyleSheet.create({
  card: {
    flex: 1,
    justifyContent: 'center',
    gap: verticalScale(32),
    paddingHorizontal: 20,
    backgroundColor: palette.white,
  },
  picture: { alignItems: 'center', height: PICTURE_HEIGHT },
  box: { padding: 16, backgroundColor: palette.green_100, borderRadius: 10 },
  description: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: verticalScale(16),
    lineHeight: verticalScale(24),
    textAlign: 'center',
  },
  buttons: { gap: 15 },
});
