/*
 * Builds the tile for pronunciation flashcards. Instead of a list of stats it supplies a component
 * as content, which draws the progress bars. The loading and error flags are read from the
 * flashcard data itself and go both to the tile and to those bars.
 */
import { trackPronunciationTileInfoButtonTapped } from '#/features/pronunciation/pronunciationTrackers';
import type { UserLanguageProgress } from '#/state/userProgress';
import { t } from '#/texts/i18n';
import { PronunciationProgress } from './PronunciationProgress';
import type { ProfileTileData } from './profileTile';

type Options = {
  /**
   * Becomes the tile's isVisible; the tile is built either way, and leaving it out is up to
   * whoever lists it.
   */
  isPronunciationProgressVisible: boolean;
  pronunciationFlashcards: UserLanguageProgress['pronunciationFlashcards'];
  shouldHideBasicsOfSpelling: boolean;
};

/** How many of the pronunciation flashcards the learner has added. */
export const getCefrPronunciationTile = ({
  isPronunciationProgressVisible,
  pronunciationFlashcards,
  shouldHideBasicsOfSpelling,
}: Options): ProfileTileData => {
  const { error: isError, loading: isLoading } = pronunciationFlashcards;
  return {
    item: {
      title: 'Pronunciation Flashcards',
      // Takes no props, since the counts and flags are captured from this call; new data needs a
      // newly built tile.
      content: () => (
        <PronunciationProgress
          isError={isError}
          isLoading={isLoading}
          pronunciationFlashcards={pronunciationFlashcards}
          shouldHideBasicsOfSpelling={shouldHideBasicsOfSpelling}
        />
      ),
    },
    infoTextBody: t('CEFR_INFO_TEXT_PRONUNCIATION_PROGRESS'),
    isLoading,
    isError,
    isVisible: isPronunciationProgressVisible,
    onInfoTapped: trackPronunciationTileInfoButtonTapped,
  };
};
