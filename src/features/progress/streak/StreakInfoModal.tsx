/*
 * Shows the learner's current and highest streak on a card, with the rank and calendar below when
 * a rank is known. Everything shown comes from three selectors on the store, so the card follows
 * changes while it is open. The close button tells the opener through onClose, and the link at the
 * bottom opens a second modal with the explanation. The calendar gets the raw streak dates;
 * StreakRankAndCalendar turns them into local days.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type ModalProps, modalApi } from '#/navigation/modalApi';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import {
  selectUserProgressForCurrentLanguage,
  selectUserStreakRankAndDates,
} from '#/state/userProgressSelectors';
import { config } from '#/ui-kit/config';
import { StreakFlameSvg } from '#/ui-kit/drawings/StreakFlameSvg';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { scale } from '#/ui-kit/scaling';
import { getStreakExplanation } from './getStreakExplanation';
import { StreakRankAndCalendar } from './StreakRankAndCalendar';

/**
 * The unit is a Text inside the number's Text, so both share one line while the unit keeps its
 * smaller font. A 1 reads "1 day"; 0 and the rest read "days".
 */
const Figure = ({ label, days }: { label: string; days: number }) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.days}>
      {days}
      <Text style={styles.unit}>{days === 1 ? ' day' : ' days'}</Text>
    </Text>
  </View>
);

/**
 * The text is put together at the tap, from the store as it is then, so it names the goal of that
 * moment and not the one from when the card opened.
 */
const explainStreaks = () => modalApi.openModal('InfoTextModal', { body: getStreakExplanation() });

/** Where the learner's streak stands. */
export const StreakInfoModal = ({ modal }: ModalProps<{ onClose: () => void }>) => {
  // The three selectors must stay above the early return: React needs the same hooks in the same
  // order on every render, also on those without a language.
  const progress = useSelector(selectUserProgressForCurrentLanguage);
  const language = useSelector(selectActiveLanguage);
  const rankAndDates = useSelector(selectUserStreakRankAndDates);
  if (!language) return null;
  // The close button stands outside the ScrollView, so it stays in its corner while long content
  // scrolls beneath it. Without progress both figures show 0. The check on rank hides the ranking
  // and the calendar together for 0 or a missing rank, but lets -1 through, which stands for a
  // learner outside the ranking.
  return (
    <View style={styles.card}>
      <RoundCloseButton
        onPress={() => {
          // The card is told to close before the opener hears of it; without params nobody is
          // told.
          modal.closeModal();
          modal.params?.onClose();
        }}
      />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.titleRow}>
          <StreakFlameSvg width={scale(30)} height={scale(30)} />
          <Text accessibilityRole="header" style={styles.title}>
            Daily Streak
          </Text>
        </View>
        <View style={styles.figures}>
          <Figure label="Current streak" days={progress?.currentStreak ?? 0} />
          <Figure label="Highest streak" days={progress?.maxStreak ?? 0} />
        </View>
        {rankAndDates?.rank ? (
          <StreakRankAndCalendar
            dates={rankAndDates.streakDates}
            language={language.learn_lang}
            rank={rankAndDates.rank}
            total={rankAndDates.totalUsers}
          />
        ) : null}
        <Text accessibilityRole="button" onPress={explainStreaks} style={styles.link}>
          What is a streak?
        </Text>
      </ScrollView>
    </View>
  );
};

/**
 * The card leaves 10 points free on either side when centred. Its height is a limit, not a fixed
 * size: short content makes a short card, and longer content scrolls.
 */
const styles = StyleSheet.create({
  card: {
    width: config.device_width - 20,
    maxHeight: config.device_height - 20,
    borderRadius: 20,
    backgroundColor: palette.white,
  },
  content: { paddingHorizontal: 16, paddingVertical: 16, gap: 12 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 24, lineHeight: 34 },
  figures: { flexDirection: 'row', gap: 12 },
  figure: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: 14,
    backgroundColor: palette.light_orange,
  },
  label: { color: palette.gunpowder, fontFamily: config.font, fontSize: 15, lineHeight: 22 },
  days: { color: palette.shark, fontFamily: config.font_bold, fontSize: 30, lineHeight: 40 },
  unit: { fontFamily: config.font, fontSize: 16 },
  link: {
    alignSelf: 'center',
    paddingVertical: 4,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 24,
    textDecorationLine: 'underline',
  },
});
