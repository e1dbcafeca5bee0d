/*
 * Shows yesterday's result and today's question on one page, and sends the learner's answer. The
 * words and the send function come from the machine snapshot in the route, while the votes come
 * from the Redux store. A picture is first selected locally; submitting sends it to the machine,
 * and as soon as a vote for today's word appears in the store, the page locks the pictures and
 * swaps the button for a note to return tomorrow.
 */
import type { WordOfTheDay } from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/models/languages';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { CloseButton } from '#/ui-kit/CloseButton';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { HardShadowButton } from './HardShadowButton';
import { TodayWordOfTheDay } from './TodayWordOfTheDay';
import type { WordOfTheDaySnapshot } from './wordOfTheDayMachine';
import { selectWordOfTheDayVotes } from './wordOfTheDaySelectors';
import { YesterdayResults } from './YesterdayResults';

type Props = {
  route: { params: { initializedWordOfTheDayMachine: WordOfTheDaySnapshot } };
};

/** The order of the answer would tell which picture is the right one. */
const sortImages = (word: WordOfTheDay | undefined) =>
  word && {
    ...word,
    popularImages: [...word.popularImages].sort((a, b) => a.url.length - b.url.length),
  };

export const WordOfTheDayScreen = ({ route }: Props) => {
  // Taken from the route and not from the machine's hook, so the page works on the snapshot that
  // the banner passed when it was tapped.
  const { data, send } = route.params.initializedWordOfTheDayMachine.context;
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // Subscribed separately from the snapshot, so a new vote redraws the page.
  const votes = useSelector(selectWordOfTheDayVotes);
  // Holds the choice until it is sent; undefined means none, and the button is then disabled.
  const [localSelection, setLocalSelection] = useState<string>();
  const insets = useSafeAreaInsets();
  // Sorting goes by the length of the picture's address: lengths 60, 48 and 52 are shown as 48,
  // 52, 60, the same on each visit. It works on a copy, because sort changes an array in place and
  // this one belongs to the machine's data.
  const { today, yesterday } = useMemo(() => {
    // Either day may be missing; it then stays undefined and its section is left out.
    const words = langPairCode && data[langPairCode];
    return { today: sortImages(words?.today), yesterday: sortImages(words?.yesterday) };
  }, [data, langPairCode]);

  // Placed after the hooks, which have to run on every render.
  if (!langPairCode) return null;
  // Matches by word id and not by date, so the same lookup serves both days; undefined means that
  // the learner has not voted on that word.
  const voteFor = (word: WordOfTheDay | undefined) =>
    word && votes?.find(({ wordId }) => wordId === word.wordId);
  // Decides most of the page: whether pictures can be tapped, which one is marked, and whether the
  // button or the closing note shows. A stored vote wins over the local selection.
  const todaysVote = voteFor(today);
  const languageCode = getLearnLanguage(langPairCode);

  const submit = () => {
    // Repeats the conditions under which the button shows and is enabled, so no vote goes out
    // without a word or a picture, or once one is stored. It also narrows the types for the lines
    // below.
    if (!today || !localSelection || todaysVote) return;
    const vote = { dismissed: false, imageId: localSelection, wordId: today.wordId };
    send({ type: 'SUBMIT_VOTE', data: vote });
  };

  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <CloseButton onClose={navigationApi.goBack} style={styles.close} />
      <View style={styles.panel}>
        <ScrollView
          contentContainerStyle={[styles.column, { paddingBottom: todaysVote ? 20 : 100 }]}
        >
          {yesterday ? (
            <YesterdayResults
              audioUrl={yesterday.audioUrl}
              learnTxt={yesterday.learnTxt}
              reading={yesterday.reading}
              popularImages={yesterday.popularImages}
              chosenImageId={voteFor(yesterday)?.imageId}
              correctImageId={
                yesterday.popularImages.find(({ isMostPopular }) => isMostPopular)?.id ?? ''
              }
              languageCode={languageCode}
            />
          ) : null}
          {today ? (
            <TodayWordOfTheDay
              audioUrl={today.audioUrl}
              learnTxt={today.learnTxt}
              reading={today.reading}
              popularImages={today.popularImages}
              canSelectImages={!todaysVote}
              selectedImageId={todaysVote ? todaysVote.imageId : localSelection}
              onSelectImage={setLocalSelection}
              languageCode={languageCode}
            />
          ) : null}
          {todaysVote ? (
            <Text style={styles.backTomorrow}>{t('WORD_OF_THE_DAY.screen.back_tomorrow')}</Text>
          ) : null}
        </ScrollView>
        {today && !todaysVote ? (
          <View style={styles.submit}>
            <HardShadowButton text="Submit Answer" disabled={!localSelection} onPress={submit} />
          </View>
        ) : null}
      </View>
    </View>
  );
};

/**
 * The submit bar floats over the list, so the list ends with a padding of 100 while the bar shows
 * and 20 once it is gone. Before scaling the bar is 90 high: a button of 54 with a margin of 18
 * above and below. A taller button needs more padding, or it covers the last pictures.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  close: { alignSelf: 'flex-end', paddingHorizontal: 20, paddingVertical: 14 },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: 20,
    marginHorizontal: 10,
    marginBottom: 10,
    backgroundColor: palette.grey_100,
  },
  column: { gap: 28, paddingHorizontal: 14, paddingTop: 16 },
  backTomorrow: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
  },
  submit: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: palette.grey_100,
  },
});
