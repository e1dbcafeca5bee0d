/*
 * Turns progress numbers into the data for three tiles, in the order in which they are to be
 * shown. It is a plain mapping that fetches nothing. The known words and CEFR tiles share the
 * loading and error flags of the language progress, whereas the streak tile has both fixed at
 * false, because its numbers come from the separate user progress.
 */
import type { CEFRLevel } from '@tavrel/models';
import { getStreakExplanation } from '#/features/progress/streak/getStreakExplanation';
import type { getCurrentLanguageProgress } from '#/state/languageProgressSelectors';
import type { UserLanguageProgress } from '#/state/userProgress';
import { t } from '#/texts/i18n';
import { FlameSVGActive } from '#/ui-kit/drawings/FlameSVGActive';
import { FlameSVGInactive } from '#/ui-kit/drawings/FlameSVGInactive';
import { palette } from '#/ui-kit/palette';
import type { ProfileTileData } from './profileTile';

type Progress = {
  /**
   * Calculated by the caller, as is wordsToNextLevel; the two are displayed side by side, so they
   * have to rest on the same word count.
   */
  cefrLevel: CEFRLevel;
  knownWordsCount: number;
  languageProgress: ReturnType<typeof getCurrentLanguageProgress>;
  /**
   * May be undefined before any user progress is stored; the function then destructures an empty
   * object and both streak values are undefined.
   */
  userProgress?: Partial<UserLanguageProgress>;
  wordsToNextLevel: number;
};

/**
 * Only exactly 1 is singular: 1 gives "day", while 0, 2 and an undefined count give "days". This
 * works just for units that take a plain s.
 */
const unitOf = (unit: 'day' | 'word', count?: number) => (count === 1 ? unit : `${unit}s`);

/** The tiles of the profile: daily streak, known words and CEFR level. */
export const getCefrBarTiles = ({
  cefrLevel,
  knownWordsCount,
  languageProgress: { isFetching: isLoading, dataFetchError: isError },
  userProgress: { currentStreak, maxStreak } = {},
  wordsToNextLevel,
}: Progress): ProfileTileData[] => [
  {
    item: {
      title: 'Daily Streak',
      icon: <FlameSVGActive width={22} height={20} />,
      iconDisabled: <FlameSVGInactive width={22} height={20} />,
      stats: [
        {
          descriptor: 'Current streak',
          value: currentStreak,
          unit: unitOf('day', currentStreak),
          accentColor: palette.green_100,
        },
        { descriptor: 'Highest streak', value: maxStreak, unit: unitOf('day', maxStreak) },
      ],
    },
    infoTextBody: getStreakExplanation(),
    isLoading: false,
    isError: false,
    isVisible: true,
  },
  {
    item: {
      title: 'Known Words',
      stats: [
        {
          descriptor: 'Words Memorized',
          value: knownWordsCount,
          unit: unitOf('word', knownWordsCount),
        },
      ],
    },
    infoTextBody: t('CEFR_INFO_TEXT_KNOWN_WORDS'),
    isLoading,
    isError,
    isVisible: true,
  },
  {
    item: {
      title: 'CEFR Level',
      stats: [
        { descriptor: 'Current level', value: cefrLevel },
        {
          descriptor: 'Words until next level',
          value: wordsToNextLevel,
          unit: unitOf('word', wordsToNextLevel),
          accentColor: palette.catskill_white,
        },
      ],
    },
    infoTextBody: t('CEFR_INFO_TEXT_CEFR_LEVEL'),
    isLoading,
    isError,
    isVisible: true,
  },
];
