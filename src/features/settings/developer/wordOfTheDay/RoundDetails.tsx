/*
 * Shows the words of one round in the order of their days and lets the developer take back the
 * votes given in it. The votes come from the store, while the rounds come in as props. Clearing
 * writes the remaining votes to the preferences of the given language, and the selector then
 * renders the marks and the button anew.
 */
import type { GetRoundsWOTDData, LanguagePairCode } from '@tavrel/models';
import { DateTime } from 'luxon';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectWordOfTheDayVotes } from '#/features/home/wordOfTheDay/wordOfTheDaySelectors';
import { updateLanguagePreferences } from '#/state/preferences';
import { store } from '#/state/store';
import { config } from '#/ui-kit/config';
import { TavrelButton } from '#/ui-kit/TavrelButton';

type Props = {
  code: LanguagePairCode;
  /**
   * The whole list is needed besides the one round, because clearing looks for other entries with
   * the same round number.
   */
  rounds: GetRoundsWOTDData;
  round: GetRoundsWOTDData[number];
};

const timeOf = (day: string) => DateTime.fromISO(day).toMillis();

/** One round's words by day, with those marked that the learner has voted for. */
export const RoundDetails = ({ code, rounds, round: { data, round } }: Props) => {
  const votes = useSelector(selectWordOfTheDayVotes) ?? [];
  // Copied before sorting, since sort works in place and would reorder the array that belongs to
  // the caller.
  const words = [...data].sort((a, b) => timeOf(a.day) - timeOf(b.day));
  const hasVote = (wordId: string) => votes.some((vote) => vote.wordId === wordId);

  const clearVotes = () => {
    // Collects the word ids of every entry with this round number, so votes for words that aren't
    // listed here can go too. With votes for a, b and c and a round of a and b, the vote for c is
    // left.
    const ofRound = new Set(
      rounds
        .filter((other) => other.round === round)
        .flatMap((other) => other.data.map(({ wordId }) => wordId)),
    );
    const wordOfTheDayVotes = votes.filter(({ wordId }) => !ofRound.has(wordId));
    store.dispatch(updateLanguagePreferences({ code, preferences: { wordOfTheDayVotes } }));
  };

  // The day of each word is read and written in UTC, so that midnight UTC on 30 March doesn't show
  // as 29 March west of Greenwich. A round without words has no button and no start day.
  return (
    <View style={styles.round}>
      <Text style={styles.title}>Round: {round}</Text>
      {words.some(({ wordId }) => hasVote(wordId)) ? (
        <TavrelButton containerStyle={styles.clear} text="Clear round votes" onPress={clearVotes} />
      ) : null}
      <Text style={styles.start}>Starts at: {words[0]?.day}</Text>
      <Text style={styles.words}>Words in round:</Text>
      {words.map(({ day, knownTxt, learnTxt, wordId }) => (
        <View key={wordId} style={styles.word}>
          <Text style={styles.text}>{`- ${learnTxt} (${knownTxt})`}</Text>
          <Text style={styles.day}>
            {`(${DateTime.fromISO(day, { zone: 'utc' }).toFormat('yyyy LLL dd')} )`}
          </Text>
          {hasVote(wordId) ? <Text style={styles.voted}>[VOTED]</Text> : null}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  round: { alignSelf: 'stretch', alignItems: 'flex-start', marginTop: 10 },
  title: { fontFamily: config.font_bold, fontSize: 18 },
  clear: { width: 'auto', marginVertical: 5, paddingHorizontal: 20 },
  start: { marginTop: 5, fontFamily: config.font },
  words: { marginVertical: 5, fontFamily: config.font },
  word: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: 5 },
  text: { fontFamily: config.font },
  day: { marginLeft: 5, color: '#475569', fontFamily: config.font },
  voted: { marginLeft: 5, color: '#334155', fontFamily: config.font },
});
