/*
 * Invites the learner from the home page to the word of the day, and drives the state machine
 * behind it. The effects tell the machine about language changes, about the need to load and about
 * the return to this page; its data then decides on the text. A tap hands the whole machine
 * snapshot to the screen, so that screen votes through the same send function. Without a text, or
 * soon after being closed, the banner draws nothing while its effects keep running.
 */
import { useIsFocused } from '@react-navigation/native';
import type { GetYesterdayAndTodayWOTDData } from '@tavrel/models';
import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { markupToText } from '#/features/flashcards/texts/markupToText';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { useDidUpdateEffect } from '#/ui-kit/useDidUpdateEffect';
import { useInitializedWordOfTheDayMachine } from './wordOfTheDayMachine';
import { selectLastWordOfTheDayDismissedDate } from './wordOfTheDaySelectors';

/** Whoever closed the banner sees it again after two in the morning of the next day. */
const isBackFrom = (dismissedDate: string | undefined, now: DateTime) =>
  dismissedDate === undefined ||
  now.diff(DateTime.fromISO(dismissedDate).plus({ hours: 2 })).as('hours') > 24;

/**
 * With neither word the result is undefined, which the banner takes as nothing to show.
 */
const getText = ({ today, yesterday }: GetYesterdayAndTodayWOTDData) => {
  if (today && yesterday) return t('WORD_OF_THE_DAY.banner.word_and_results');
  if (today) return t('WORD_OF_THE_DAY.banner.word_only');
  return yesterday && t('WORD_OF_THE_DAY.banner.yesterday_results_only');
};

export const WordOfTheDayHomeBanner = () => {
  const machine = useInitializedWordOfTheDayMachine();
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const dismissedDate = useSelector(selectLastWordOfTheDayDismissedDate);
  const isFocused = useIsFocused();
  const { data, getNowDate, send, success } = machine.context;
  const isIdle = machine.matches('idle');

  // Words are stored per language pair, so the machine has to hear about a new pair.
  useDidUpdateEffect(() => send({ type: 'LANGUAGE_CHANGED' }), [langPairCode]);
  useEffect(() => {
    // Asks for data only while the machine is idle and has no outcome yet. Once success is true or
    // false, this effect does not ask again, so it cannot loop on a failed load.
    if (isIdle && success === undefined) send({ type: 'FETCH_WOTD' });
  }, [isIdle, success]);
  useDidUpdateEffect(() => {
    // The effect also runs when the page loses focus; the check lets only the return through.
    if (isFocused) send({ type: 'FOCUSED' });
  }, [isFocused]);

  // No language pair, or no data for it yet, falls back to an empty object and so to no text.
  const text = getText((langPairCode && data[langPairCode]) ?? {});
  // Has to stay below the hooks: they must run in the same order on every render, and a hidden
  // banner still needs them to get its data. The time comes from the machine and not from the
  // device clock directly. A dismissal stored as a bare date counts from midnight, plus 2 hours,
  // plus more than 24, so one from Monday ends just after two on Tuesday.
  if (!text || !isBackFrom(dismissedDate, getNowDate())) return null;
  return (
    <View style={styles.banner}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() =>
          navigationApi.navigate('WordOfTheDayScreen', { initializedWordOfTheDayMachine: machine })
        }
        style={styles.link}
      >
        <Text style={styles.text}>
          {markupToText(text, { boldStyle: { fontFamily: config.font_medium_italic } }).map(
            (part) => (
              <Text key={part.text} style={part.style}>
                {part.text}
              </Text>
            ),
          )}
        </Text>
      </TouchableOpacity>
      <RoundCloseButton
        size={26}
        crossSize={10}
        onPress={() => send({ type: 'DISMISS_BANNER' })}
        style={styles.close}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 14,
    backgroundColor: palette.light_blue,
  },
  link: { flex: 1, paddingHorizontal: 16, paddingVertical: 14 },
  text: { color: palette.shark, fontSize: 16, lineHeight: 23 },
  close: { borderWidth: 1.5, borderColor: palette.shark, backgroundColor: palette.white },
});
