/*
 * Shows the learner the day's word game and lets them pick which side of it to play. The stored
 * language pair feeds useGameOfTheDay, whose loading flag, error and game decide what is drawn
 * below the close button. While loading there is only a picture with dots; afterwards come the
 * error, the two version cards with the rules, or both, and then the leaderboard link. Pressing a
 * card navigates to the entry route with the chosen version and the data of both.
 */
import type { BotGameVersion } from '@tavrel/models';
import { languagePairNamesMap } from '@tavrel/utils/languages';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { BrainBookFlySvg } from '#/ui-kit/drawings/BrainBookFlySvg';
import { BrainGameSvg } from '#/ui-kit/drawings/BrainGameSvg';
import { BrainRocketSvg } from '#/ui-kit/drawings/BrainRocketSvg';
import { WordGameLeaderboardIconSVG } from '#/ui-kit/drawings/WordGameLeaderboardIconSVG';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { GameCloseButton } from './GameCloseButton';
import { GameErrorInfo } from './GameErrorInfo';
import { GameRules } from './GameRules';
import { gameTextStyles } from './gameTextStyles';
import { type GameOfTheDay, useGameOfTheDay } from './useGameOfTheDay';
import { VersionCard } from './VersionCard';

/**
 * Expects a loaded game. GameRules gets no version here, so it shows the general rules rather than
 * those of either card.
 */
const Versions = ({ game, language }: { game: GameOfTheDay; language: string }) => {
  // The route receives the data of both versions whichever card was pressed; gameVersion alone
  // tells them apart.
  const open = (gameVersion: BotGameVersion) =>
    navigationApi.navigate('BotWordGameEntry', {
      gameVersion,
      getCluesVersionData: game.getCluesVersion,
      giveCluesVersionData: game.giveCluesVersion,
    });
  return (
    <>
      <Text style={gameTextStyles.paragraph}>
        {`Select a format to test your ${language} in a game with Zembo the Brain, an AI-powered polyglot.`}
      </Text>
      <View style={styles.versions}>
        <VersionCard
          title="Get Clues"
          subtitle="Get clues as you try to guess the word Zembo the Brain picked"
          color={palette.green_100}
          onPress={() => open('get_clues')}
        />
        <VersionCard
          title="Give Clues"
          subtitle="Give clues as Zembo the Brain tries to guess the word you picked"
          color={palette.light_blue}
          onPress={() => open('give_clues')}
        />
      </View>
      <GameRules language={language} />
    </>
  );
};

/**
 * Depends on neither the game nor the error, so the leaderboard can still be reached when there is
 * no game to play.
 */
const LeaderboardLink = () => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={() => navigationApi.navigate('BotWordGameLeaderboard')}
    style={styles.link}
  >
    <WordGameLeaderboardIconSVG width={56} height={56} />
    <Text style={styles.linkText}>{t('WORDGAME_LEADERBOARD.gameScreenLeaderboardMessage')}</Text>
  </TouchableOpacity>
);

/** The door to the day's word game. */
export const BotWordGameVersionSelectionScreen = () => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // Has to stay above the early return, since React needs the same hooks in the same order on each
  // render. The hook is therefore also called while there is no language pair.
  const { isLoading, error, game } = useGameOfTheDay(langPairCode);
  const { top } = useSafeAreaInsets();
  // Past this point the code is known to be set, which lets renderContent use it as a key of
  // languagePairNamesMap.
  if (!langPairCode) return null;

  const renderContent = () => {
    if (isLoading) {
      return (
        <>
          <BrainRocketSvg width={200} height={200} />
          <Dots color={palette.pastel_green} />
        </>
      );
    }
    // Error and game are tested apart, not as alternatives: with both set, both are drawn, and
    // with neither, only the leaderboard link remains.
    return (
      <>
        {error ? (
          <>
            <BrainBookFlySvg width={200} height={200} />
            <GameErrorInfo text={error} />
          </>
        ) : null}
        {game ? (
          <>
            <BrainGameSvg width={130} height={130} />
            <Versions game={game} language={languagePairNamesMap[langPairCode]} />
          </>
        ) : null}
        <LeaderboardLink />
      </>
    );
  };

  // On a device whose top inset is 0 the content gets 20 of padding; with any other inset the
  // condition yields false, which React Native skips in a style array.
  return (
    <NotchAwareFullView>
      <ScrollView contentContainerStyle={[styles.content, top === 0 && styles.belowNoInset]}>
        <GameCloseButton onPress={navigationApi.goBack} />
        {renderContent()}
      </ScrollView>
    </NotchAwareFullView>
  );
};

/**
 * The content centres its children, so the row of versions must stretch itself to give the two
 * cards the full width to share.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 18, paddingHorizontal: 20, paddingBottom: 24 },
  belowNoInset: { paddingTop: 20 },
  versions: { flexDirection: 'row', gap: 12, alignSelf: 'stretch' },
  link: { alignItems: 'center', gap: 4, padding: 6 },
  linkText: {
    color: palette.royal_blue,
    fontFamily: config.font_medium,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
});
