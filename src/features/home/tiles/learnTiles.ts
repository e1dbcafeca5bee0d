/*
 * Describes the learn tiles of the home page as data, in two ordered rows. An entry pairs an id
 * with a picture, a text getter, an action for the tap and, where needed, a condition on the
 * course language or the app state. The arrays filter nothing themselves: whoever renders them has
 * to ask the condition first and pass the current language to the callbacks. Tap handlers act
 * directly on the navigation object and the store, so they work outside React components.
 */
import type { LanguageModule } from '@tavrel/models';
import { QuickChatsEnabledLanguages } from '@tavrel/models/quickChats';
import { isSupportedGrammarGuideLanguage } from '@tavrel/models/sentenceGrammar';
import { isEnglishLanguage } from '@tavrel/utils/languages';
import type { ComponentType } from 'react';
import { openGrammarGuide } from '#/features/grammar/openGrammarGuide';
import { navigationApi } from '#/navigation/navigationApi';
import { canSeeBotWordGameIcon } from '#/services/featureSelectors';
import {
  trackGrammarTileTapped,
  trackQuickChatsTileTapped,
  trackWordsTileTapped,
} from '#/services/homeTrackers';
import {
  getAreCustomSentencesEnabled,
  getIsBootcampTileEnabled,
} from '#/services/remoteConfigFlags';
import { selectShouldUserSeeBasicVocabSets } from '#/state/learnSelectors';
import { selectIsBootcampParticipant } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { store } from '#/state/store';
import {
  updateHasAccessedOrDismissedGrammarGuideFeature,
  updateHasAccessedOrDismissedQuickChatsFeature,
} from '#/state/userAppDataMarks';
import { t } from '#/texts/i18n';
import { CustomSentenceSVG } from '#/ui-kit/drawings/CustomSentenceSVG';
import { GrammarGuideIconSvg } from '#/ui-kit/drawings/GrammarGuideIconSvg';
import { GrammarNavColorSVG } from '#/ui-kit/drawings/GrammarNavColorSVG';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { PronunciationNavSvg } from '#/ui-kit/drawings/PronunciationNavSvg';
import { QELNavSvg } from '#/ui-kit/drawings/QELNavSvg';
import { QuickChatsTileIconSvg } from '#/ui-kit/drawings/QuickChatsTileIconSvg';
import { ReviewNavSvg } from '#/ui-kit/drawings/ReviewNavSvg';
import { WeeklyCoachingNavSvg } from '#/ui-kit/drawings/WeeklyCoachingNavSvg';
import { WordGameIconSvg } from '#/ui-kit/drawings/WordGameIconSvg';
import { WordsNavSvg } from '#/ui-kit/drawings/WordsNavSvg';
import { verticalScale } from '#/ui-kit/scaling';
import {
  handleNavigationToWordGame,
  navigateToPronunciation,
  navigateToReview,
} from '../homeNavigation';
import type { TileId } from './tileTaps';

export type LearnTileDefinition = {
  /**
   * Has to be a key of the tap counters, so a new tile needs its counter there before it compiles.
   */
  id: TileId;
  /** Without one, the tile always shows. */
  condition?: (language: LanguageModule, state: RootState) => boolean;
  /**
   * A function and not a plain string, so that the translation is looked up when the tile is drawn
   * and not once when the module loads.
   */
  getText: (language: LanguageModule) => string;
  Icon: ComponentType<PictureDrawingProps>;
  /** Of the picture; most fill their card. */
  size?: number;
  /**
   * Gets the current course; handlers that need no language simply ignore the argument.
   */
  open: (language: LanguageModule) => void;
};

/**
 * Shared by the words and grammar tiles, which therefore appear and disappear together.
 */
const isNotEnglish = ({ code }: LanguageModule) => !isEnglishLanguage(code);
/**
 * Serves both as the tile's text and as the header of the screen it opens, which keeps the two the
 * same.
 */
const getCourseName = ({ learn_lang }: LanguageModule) =>
  t('QEL_BOOTCAMP', { language: learn_lang });

/**
 * Array order is the order of the tiles within the row.
 */
export const learnTilesRow1: readonly LearnTileDefinition[] = [
  {
    id: 'words',
    condition: isNotEnglish,
    getText: () => t('HOME_LEARN_ON_YOUR_OWN.words'),
    Icon: WordsNavSvg,
    open: () => {
      // Read from the store at the moment of the tap, so the choice follows the latest state: with
      // basic vocab sets to show the tap leads to Vocab, otherwise to SeeItLearnIt.
      const hasSets = selectShouldUserSeeBasicVocabSets(store.getState());
      navigationApi.navigate(hasSets ? 'Vocab' : 'SeeItLearnIt');
      trackWordsTileTapped();
    },
  },
  {
    id: 'review',
    getText: () => t('HOME_LEARN_ON_YOUR_OWN.reviewTile'),
    Icon: ReviewNavSvg,
    open: navigateToReview,
  },
  {
    id: 'pronunciation',
    getText: () => t('HOME_LEARN_ON_YOUR_OWN.pronunciation'),
    Icon: PronunciationNavSvg,
    open: navigateToPronunciation,
  },
  {
    id: 'grammar',
    condition: isNotEnglish,
    getText: () => t('HOME_LEARN_ON_YOUR_OWN.grammar'),
    Icon: GrammarNavColorSVG,
    open: () => {
      navigationApi.navigate('Grammar');
      trackGrammarTileTapped();
    },
  },
  {
    id: 'owncontent',
    condition: getAreCustomSentencesEnabled,
    getText: () => t('HOME_LEARN_ON_YOUR_OWN.custom_sentence'),
    Icon: CustomSentenceSVG,
    // The code of the course travels with the navigation, so the screen receives the language that
    // the tile was opened for.
    open: ({ code }) => navigationApi.navigate('CustomSentenceScreen', { langPairCode: code }),
  },
  {
    id: 'qel',
    // Both must hold. The participant check comes first, so the remote flag is read only for
    // participants.
    condition: (_, state) => selectIsBootcampParticipant(state) && getIsBootcampTileEnabled(),
    getText: getCourseName,
    Icon: QELNavSvg,
    open: (language) =>
      navigationApi.navigate('QELBootcamp', { headerText: getCourseName(language) }),
  },
];

export const learnTilesRow2: readonly LearnTileDefinition[] = [
  {
    id: 'livecoaching',
    getText: () => t('HOME_LEARN_ON_YOUR_OWN.liveCoaching'),
    Icon: WeeklyCoachingNavSvg,
    // Opens the same screen as the qel tile; only the header text differs.
    open: () =>
      navigationApi.navigate('QELBootcamp', { headerText: t('WEEKLY_COACHING_TILE_TITLE') }),
  },
  {
    id: 'quickchats',
    // Depends on the language alone, unlike the qel condition, which looks only at the state and
    // the remote flag.
    condition: ({ code }) => QuickChatsEnabledLanguages.includes(code),
    getText: () => t('QUICK_CHATS.homeTileText'),
    Icon: QuickChatsTileIconSvg,
    open: ({ code }) => {
      navigationApi.navigate('QuickChats', { langPairCode: code });
      // Marks the feature as seen on a tap here as well, since the same mark covers both opening
      // and dismissing it.
      updateHasAccessedOrDismissedQuickChatsFeature();
      trackQuickChatsTileTapped();
    },
  },
  {
    id: 'wordgame',
    condition: ({ code }) => canSeeBotWordGameIcon({ langPairCode: code }),
    getText: () => t('HOME_LEARN_ON_YOUR_OWN.game'),
    Icon: WordGameIconSvg,
    size: verticalScale(70),
    open: handleNavigationToWordGame,
  },
  {
    id: 'grammar-guide',
    // Keeps the tile away from languages that the grammar guide does not support, as the handler
    // below passes the code straight on to it.
    condition: ({ code }) => isSupportedGrammarGuideLanguage(code),
    getText: () => t('GRAMMAR_GUIDE'),
    Icon: GrammarGuideIconSvg,
    size: verticalScale(82),
    open: ({ code }) => {
      openGrammarGuide(code);
      updateHasAccessedOrDismissedGrammarGuideFeature();
    },
  },
];
