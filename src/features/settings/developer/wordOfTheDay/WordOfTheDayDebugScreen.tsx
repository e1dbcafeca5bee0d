/*
 * Shows the rounds of the word of the day and changes the two dates that can be changed from here:
 * the one the app takes for now and the one on which the banner was dismissed. The rounds live in
 * a state machine that fetches them, while both dates are preferences in the store. Buttons
 * dispatch to the store or send events to the machine, and the selectors and the machine's
 * snapshot bring the result back to the screen.
 */
import { toISOWithOffset } from '@tavrel/utils/dates';
import { DateTime, type DurationLike } from 'luxon';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import {
  selectDebugDateOverwrite,
  selectLastWordOfTheDayDismissedDate,
} from '#/features/home/wordOfTheDay/wordOfTheDaySelectors';
import { getNowDate } from '#/features/home/wordOfTheDay/wordOfTheDayService';
import { navigationApi } from '#/navigation/navigationApi';
import { updateLanguagePreferences, updateUserPreferences } from '#/state/preferences';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { config } from '#/ui-kit/config';
import { RefreshableScrollView } from '#/ui-kit/RefreshableScrollView';
import { Spinner } from '#/ui-kit/Spinner';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { RoundDetails } from './RoundDetails';
import { useInitializedWordOfTheDayDebugMachine } from './wordOfTheDayDebugMachine';

/**
 * Stands for a banner that was never dismissed. Clearing writes this date instead of removing the
 * value, and the screen treats it like a missing one.
 */
const NOT_DISMISSED = '1990-01-01';
const DAY_FORMAT = 'yyyy LLL dd';

/**
 * The text is also the React key of its button, so no two steps may share it. Negative amounts
 * make luxon go back in time.
 */
const steps: readonly [text: string, change: DurationLike][] = [
  ['-1 day', { days: -1 }],
  ['-1 hour', { hours: -1 }],
  ['+1 hour', { hours: 1 }],
  ['+1 day', { days: 1 }],
];

/**
 * Without a date the overwrite becomes undefined, which is how it is cleared. A given date is put
 * in the local zone first, so that it is written with the local offset.
 */
const setPerceivedDate = (date?: DateTime) =>
  store.dispatch(
    updateUserPreferences({
      debugDateOverwrite: date && toISOWithOffset(date.toLocal() as DateTime<true>),
    }),
  );

const Box = ({ children }: { children: ReactNode }) => <View style={styles.box}>{children}</View>;

/** Lets a developer walk through the words of the day without waiting for the days. */
export const WordOfTheDayDebugScreen = () => {
  const { context, value } = useInitializedWordOfTheDayDebugMachine();
  // This send comes from the machine's context and throws until INITIALIZE has been handled, so it
  // mustn't be called during the first render.
  const { loading, rounds, send, success } = context;
  const code = useSelector(selectExistingUserLanguageCode);
  const dismissedDate = useSelector(selectLastWordOfTheDayDismissedDate);
  // Besides choosing between the button and the text below, this subscription renders the screen
  // again when the overwrite changes. The perceived date is read by a plain call during rendering
  // and would otherwise stay as it was.
  const overwrite = useSelector(selectDebugDateOverwrite);
  const insets = useSafeAreaInsets();
  // Pressing or pulling again during a fetch does no harm, because the machine has no transition
  // for this event while it is fetching.
  const fetchRounds = () => send({ type: 'FETCH_ROUNDS' });

  // Starts the first fetch as soon as the machine has left init. A failed fetch sets success to
  // false, not undefined, so the effect doesn't try again without end; after that it takes the
  // button or a pull.
  useEffect(() => {
    if (value === 'idle' && success === undefined) send({ type: 'FETCH_ROUNDS' });
  }, [send, success, value]);

  // Each step counts from what getNowDate returns at the moment of the press, not from the time on
  // the screen: at 10:05, '-1 hour' stores 09:05 even if 10:00 is still shown. The rounds are
  // hidden during a fetch although the context still holds the earlier ones.
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <TavrelButton text="Go Back" containerStyle={styles.back} onPress={navigationApi.goBack} />
      <RefreshableScrollView
        contentContainerStyle={styles.column}
        isRefreshing={loading}
        onRefresh={fetchRounds}
      >
        <Text style={styles.title}>Word of the Day Debugging Screen</Text>
        <TavrelButton
          text="Refresh Rounds"
          containerStyle={styles.refresh}
          disabled={loading}
          onPress={fetchRounds}
        />
        {dismissedDate && dismissedDate !== NOT_DISMISSED ? (
          <Box>
            <Text style={styles.text}>
              Last banner dimissed date: {DateTime.fromISO(dismissedDate).toFormat(DAY_FORMAT)}
            </Text>
            <TavrelButton
              text="Clear banner dismissed date"
              containerStyle={styles.clearBanner}
              onPress={() =>
                store.dispatch(
                  updateLanguagePreferences({
                    code,
                    preferences: { lastWordOfTheDayDismissedDate: NOT_DISMISSED },
                  }),
                )
              }
            />
          </Box>
        ) : null}
        <Box>
          <Text style={styles.text}>
            Current percieved date: {getNowDate().toFormat(`${DAY_FORMAT}, HH:mm`)}
          </Text>
          <View style={styles.steps}>
            {steps.map(([text, change]) => (
              <TavrelButton
                key={text}
                containerStyle={styles.step}
                size="small"
                text={text}
                onPress={() => setPerceivedDate(getNowDate().plus(change))}
              />
            ))}
          </View>
          {overwrite ? (
            <TavrelButton
              text="Clear Percieved Date"
              containerStyle={styles.clearDate}
              onPress={() => setPerceivedDate()}
            />
          ) : (
            <Text style={[styles.text, styles.realDate]}>It's the real date</Text>
          )}
        </Box>
        <Box>
          <Text style={[styles.text, styles.heading]}>Word of the day rounds</Text>
          {loading ? <Spinner color="black" radius={20} /> : null}
          {loading
            ? null
            : rounds?.map((round) => (
                <RoundDetails key={round.round} code={code} round={round} rounds={rounds} />
              ))}
        </Box>
      </RefreshableScrollView>
    </View>
  );
};

/**
 * In box, paddingVertical wins over padding above and below, so the padding is 20 there and 10 at
 * the sides. The texts that combine two styles put the special one last, so that it adds to the
 * shared one or overrides it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  back: { alignSelf: 'flex-start', width: 'auto', marginVertical: 10, marginLeft: 20 },
  column: { alignItems: 'center', paddingHorizontal: 20, paddingBottom: 40 },
  title: { marginTop: 20, fontFamily: config.font, fontSize: 36, textAlign: 'center' },
  refresh: { width: 'auto', marginTop: 5, marginBottom: 20 },
  box: {
    alignItems: 'center',
    alignSelf: 'stretch',
    borderRadius: 10,
    marginTop: 10,
    padding: 10,
    paddingVertical: 20,
    backgroundColor: '#E2E8F0',
  },
  text: { fontFamily: config.font, textAlign: 'center' },
  clearBanner: { width: 'auto', marginTop: 10 },
  steps: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignSelf: 'stretch',
    marginVertical: 10,
  },
  step: { width: 'auto' },
  clearDate: { width: 'auto', paddingHorizontal: 20 },
  realDate: { marginTop: 10 },
  heading: { marginBottom: 10, fontSize: 20 },
});
