/*
 * Draws a tappable card for a task or video: a picture on the left, and on the right whichever of
 * title, subtitle, duration and completion bar apply. Being complete and being disabled are
 * separate: completion adds the bar, while greying out and blocking taps also depend on
 * enableIfCompleted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { ClockIconSvg } from '#/ui-kit/drawings/ClockIconSvg';
import { palette } from '#/ui-kit/palette';

type Props = {
  title?: string;
  subtitle?: string;
  /** In minutes. */
  duration?: number;
  /**
   * Called on each render of the card, so the caller decides on the picture and its size.
   */
  renderSvg: () => ReactNode;
  isComplete?: boolean;
  /** A completed task can't be opened otherwise. */
  enableIfCompleted?: boolean;
  onPress: () => void;
};

/**
 * Without the two flags a card counts as unfinished and can be tapped.
 */
export const PronunciationTaskCard = ({
  title,
  subtitle,
  duration,
  renderSvg,
  isComplete = false,
  enableIfCompleted = false,
  onPress,
}: Props) => {
  // A complete card is disabled unless enableIfCompleted is set: true and false give disabled,
  // true and true give a normal card with a bar. An incomplete card is enabled either way.
  const isDisabled = isComplete && !enableIfCompleted;
  // False when the card is enabled; React Native skips false entries in a style list.
  const faded = isDisabled && styles.faded;
  // An empty title or subtitle is left out like a missing one. The duration is compared with
  // undefined instead, so 0 would still show the chip. The bar has no text, so its label is what
  // tells a screen reader that the task is complete.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.card, isDisabled && styles.disabledCard]}
    >
      {renderSvg()}
      <View style={styles.column}>
        {title ? <Text style={[styles.title, faded]}>{title}</Text> : null}
        {subtitle ? <Text style={[styles.subtitle, faded]}>{subtitle}</Text> : null}
        {duration === undefined ? null : (
          <View style={styles.chip}>
            <ClockIconSvg height={16.5} />
            <Text style={styles.duration}>{t('AROUND_N_MINUTES', { n: duration })}</Text>
          </View>
        )}
        {isComplete ? (
          <View accessibilityLabel={t('COMPLETE_ADJECTIVE')} style={styles.bar} />
        ) : null}
      </View>
    </TouchableOpacity>
  );
};

/**
 * The faded style stands after the normal text style in the lists above, so its colour replaces
 * the dark one. The column takes the width left over by the picture, which lets long titles wrap.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderRadius: 12,
    backgroundColor: palette.white,
  },
  disabledCard: { backgroundColor: palette.grey_200 },
  faded: { color: palette.boulder },
  column: { flex: 1, alignItems: 'flex-start', gap: 5 },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 17 },
  subtitle: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 15,
    lineHeight: 20,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 3,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: palette.grey_100,
  },
  duration: { color: palette.shark, fontFamily: config.font_medium, fontSize: 13 },
  // Only a finished task shows a bar, and then it is full.
  bar: {
    alignSelf: 'stretch',
    height: 3,
    marginTop: 5,
    borderRadius: 2,
    backgroundColor: palette.pastel_green,
  },
});
