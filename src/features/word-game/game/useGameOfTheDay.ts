/*
 * Fetches both versions of the daily game for a language pair and offers them as one state:
 * loading, an error text or the game. fetchGame turns a failure into an error text, so the hook
 * can end the loading with whatever comes back. Once there is a game, a second effect preloads
 * media for its first words only.
 */
import type { GetNewBotGameResultV2Type, LanguagePairCode } from '@tavrel/models';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { useEffect, useState } from 'react';
import { beginErrand } from '#/state/errand';
import { preloadWordAudios, preloadWordImages } from './preloadWordMedia';
import { fetchNewGameDataProcedure } from './wordGameRequests';

const WORDS_WITH_PRELOADED_IMAGES = 10;
const WORDS_WITH_PRELOADED_AUDIO = 5;

export type GameOfTheDay = Required<
  Pick<GetNewBotGameResultV2Type, 'getCluesVersion' | 'giveCluesVersion'>
>;

type State = { isLoading: boolean; error?: string; game?: GameOfTheDay };

const fetchGame = async (langPairCode: LanguagePairCode): Promise<Omit<State, 'isLoading'>> => {
  try {
    const { errorMessage, getCluesVersion, giveCluesVersion } = await fetchNewGameDataProcedure({
      langPairCode,
    });
    if (errorMessage) return { error: errorMessage };
    // Having just one version counts as a failure, since GameOfTheDay promises both.
    if (!getCluesVersion || !giveCluesVersion) throw new Error('A version of the game is missing');
    return { game: { getCluesVersion, giveCluesVersion } };
  } catch (error) {
    console.error({
      error: getErrorMessage(error),
      message: 'BotWordGameScreenEntry::fetchGameData:: Error',
    });
    return { error: 'Something went wrong!' };
  }
};

/** Fetches the day's game once; an error says why there is none to play. */
export const useGameOfTheDay = (langPairCode?: LanguagePairCode): State => {
  const [state, setState] = useState<State>({ isLoading: true });

  useEffect(() => {
    // Until the pair is known, the state stays at loading.
    if (!langPairCode) return;
    let isShown = true;
    const isWanted = beginErrand({ ofPair: true });
    // Replaces the whole state, so the former pair's game or error doesn't linger while the new
    // one loads.
    setState({ isLoading: true });
    fetchGame(langPairCode).then((fetched) => {
      if (!isShown || !isWanted()) return;
      setState({ isLoading: false, ...fetched });
    });
    // Runs on unmount and also before the effect starts for another pair, so a slow answer for the
    // former pair can't overwrite the newer one.
    return () => {
      isShown = false;
    };
  }, [langPairCode]);

  // Once the screen is drawn, so that its own pictures come first.
  const words = state.game?.giveCluesVersion.words;
  useEffect(() => {
    if (!words) return;
    preloadWordImages(words.slice(0, WORDS_WITH_PRELOADED_IMAGES));
    preloadWordAudios(words.slice(0, WORDS_WITH_PRELOADED_AUDIO));
  }, [words]);

  return state;
};
