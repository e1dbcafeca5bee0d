/*
 * Draws one entry of a section's list as a card with an icon, a title and a progress bar. It
 * decides nothing about access itself: the list passes two independent flags, one that blocks
 * presses and one that adds the lock. Either flag greys the card, and blocking also fades it.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { BasicsOfSpellingIconSvg } from '#/ui-kit/drawings/BasicsOfSpellingIconSvg';
import { EarTrainingIconSvg } from '#/ui-kit/drawings/EarTrainingIconSvg';
import { LockSvg } from '#/ui-kit/drawings/LockSvg';
import { VideoTaskIconSvg } from '#/ui-kit/drawings/VideoTaskIconSvg';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import type { PronunciationSectionType } from './pronunciationSections';

type Props = {
  /**
   * A percentage that becomes the bar's width. At 0 the whole track is left out, not drawn empty.
   */
  progress: number;
  onPress: () => void;
  title: string;
  type: PronunciationSectionType;
  /**
   * This alone stops presses. A finished task is disabled without being locked, so it looks grey
   * with a full bar and no lock.
   */
  isDisabled: boolean;
  /**
   * Only draws the lock and greys the card; a locked card that must not open has to be disabled as
   * well.
   */
  isLocked: boolean;
};

/**
 * Keyed by section type, so a new type without an icon fails to compile where this is indexed. The
 * elements are created once and shared by the cards.
 */
const icons = {
  videos: <VideoTaskIconSvg width={52} />,
  ear_training: <EarTrainingIconSvg width={52} />,
  pronunce: <BasicsOfSpellingIconSvg width={48} />,
};

const LOCK_SIZE = verticalScale(36);

/**
 * The lock is a sibling of the touchable inside a plain wrapper, so it keeps its full opacity when
 * the card fades and can stick out over the corner.
 */
export const PronunciationTaskOrGroupCard = ({
  progress,
  onPress,
  title,
  type,
  isDisabled,
  isLocked,
}: Props) => (
  <View>
    {isLocked ? (
      <View style={styles.lock}>
        <LockSvg height={LOCK_SIZE} width={LOCK_SIZE} />
      </View>
    ) : null}
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={onPress}
      style={[
        styles.card,
        isDisabled || isLocked ? styles.done : [styles.open, globalStyles.shadowLight],
        isDisabled && styles.disabled,
      ]}
    >
      {icons[type]}
      <View style={styles.texts}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {progress ? (
          <View style={styles.track}>
            <View style={[styles.bar, { width: `${progress}%` }]} />
          </View>
        ) : null}
      </View>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 84,
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderColor: palette.alto,
    borderRadius: 12,
    borderWidth: 1.2,
  },
  open: { borderBottomWidth: 4, backgroundColor: palette.white },
  done: { backgroundColor: `${palette.alto}50` },
  disabled: { opacity: 0.72 },
  lock: { position: 'absolute', top: -10, left: -10, zIndex: 1 },
  texts: { flex: 1, gap: 8 },
  title: { color: palette.shark, fontFamily: config.font_medium, fontSize: 17, lineHeight: 23 },
  track: { height: 3, borderRadius: 2, backgroundColor: palette.boulder, overflow: 'hidden' },
  bar: { height: '100%', backgroundColor: palette.pastel_green },
});
