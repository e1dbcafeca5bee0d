/*
 * Shows the rules of one of two game versions and leads on to the matching game screen. The route
 * brings the data of both versions, and gameVersion decides which is used. When the learner gives
 * the clues, a word is picked from the list here and can be changed before play. In the other
 * version the data is passed on as it came.
 */
import type {
  BotGameVersion,
  BotGameWord,
  GetCluesVersionData,
  GiveCluesVersionData,
} from '@tavrel/models';
import { languagePairNamesMap } from '@tavrel/utils/languages';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { BrainGameSvg } from '#/ui-kit/drawings/BrainGameSvg';
import { MinimalBackSVG } from '#/ui-kit/drawings/MinimalBackSVG';
import { globalStyles } from '#/ui-kit/globalStyles';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import { BotWordInfo } from './BotWordInfo';
import { GameControlButtons } from './GameControlButtons';
import { GameInfo } from './GameInfo';
import { GameRules } from './GameRules';

export type BotWordGameEntryParams = {
  gameVersion: BotGameVersion;
  getCluesVersionData: GetCluesVersionData;
  giveCluesVersionData: GiveCluesVersionData;
};

type Props = { route: { params: BotWordGameEntryParams } };

/**
 * The word is missing when the list is empty; the info and the rules are shown all the same.
 */
const GiveCluesBotGameView = ({ word, language }: { word?: BotGameWord; language: string }) => (
  <>
    <GameInfo language={language} gameVersion="give_clues" />
    <BotWordInfo word={word} showTranslation />
    <GameRules language={language} gameVersion="give_clues" />
  </>
);

const GetCluesBotGameView = ({ language }: { language: string }) => (
  <>
    <GameInfo language={language} gameVersion="get_clues" />
    <GameRules language={language} gameVersion="get_clues" />
  </>
);

/** Explains the chosen version of the day's game and starts it. */
export const BotWordGameEntryScreen = ({
  route: {
    params: { gameVersion, getCluesVersionData, giveCluesVersionData },
  },
}: Props) => {
  const { words } = giveCluesVersionData;
  // The first word is taken on mounting only, so a later change of the params doesn't reset the
  // choice.
  const [word, setWord] = useState<BotGameWord | undefined>(words[0]);
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const { top } = useSafeAreaInsets();
  // Without a language pair neither the texts nor the game can be set up. The return stands after
  // the hooks because they must run in the same order on every render.
  if (!langPairCode) return null;

  const language = languagePairNamesMap[langPairCode];
  // Anything other than 'give_clues' is handled as the version in which the learner guesses.
  const isGivingClues = gameVersion === 'give_clues';

  const changeWord = () => {
    // The search is by id and steps round the list: of three words, the last at position 2 leads
    // to 3 % 3 = 0, the first again. With a single word the choice stays the same.
    const position = words.findIndex(({ wordId }) => wordId === word?.wordId);
    setWord(words[(position + 1) % words.length]);
  };
  // With no word to describe, pressing play in the giving version does nothing. The game gets the
  // word chosen here, not the whole list.
  const play = () => {
    if (!isGivingClues) {
      navigationApi.navigate('BotWordGameGetClues', {
        ...getCluesVersionData,
        langPairCode,
      });
    } else if (word) {
      const { gameId } = giveCluesVersionData;
      navigationApi.navigate('BotWordGame', {
        gameId,
        langPairCode,
        word,
      });
    }
  };

  // On screens without a top inset the content gets its own 20 points of padding. The handler for
  // changing the word is left out where the learner guesses, as no word is chosen there.
  return (
    <NotchAwareFullView>
      <ScrollView contentContainerStyle={[styles.content, top === 0 && styles.belowNoInset]}>
        <TouchableOpacity
          accessibilityLabel={t('GO_BACK')}
          accessibilityRole="button"
          hitSlop={12}
          onPress={navigationApi.goBack}
          style={styles.back}
        >
          <MinimalBackSVG width={24} height={24} />
        </TouchableOpacity>
        <BrainGameSvg width={scale(140)} height={scale(140)} />
        {isGivingClues ? (
          <GiveCluesBotGameView word={word} language={language} />
        ) : (
          <GetCluesBotGameView language={language} />
        )}
      </ScrollView>
      <View style={styles.bar}>
        <GameControlButtons onPlay={play} onChangeWord={isGivingClues ? changeWord : undefined} />
      </View>
    </NotchAwareFullView>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, paddingHorizontal: 20, paddingBottom: 24 },
  belowNoInset: { paddingTop: 20 },
  back: { alignSelf: 'flex-start' },
  bar: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: palette.grey_200,
    backgroundColor: palette.white,
    ...globalStyles.shadowLight,
  },
});
