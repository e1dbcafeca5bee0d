/*
 * Puts the flashcard picture selector, in its onboarding mode, under a header and passes the
 * chosen pictures on to the caller unchanged.
 */
import type { Image, SpecialWord } from '@tavrel/models';
import { Level } from '@tavrel/models/levels';
import { useSelector } from 'react-redux';
import { FlashcardImagesSelector } from '#/features/card-making/imageSelector/FlashcardImagesSelector';
import { selectExistingUserLevel } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';

type Props = {
  word: SpecialWord;
  onImagesSelected: (images: Image[]) => void;
};

/**
 * Returns a fragment, so header and selector are laid out directly by the view that contains this
 * component.
 */
export const OnboardingImageSelector = ({ word, onImagesSelected }: Props) => {
  // Only the advanced level gets the title that mentions grammar; other values, a missing level
  // included, fall back to plain vocabulary.
  const isAdvanced = useSelector(selectExistingUserLevel) === Level.Advanced;
  return (
    <>
      <MainHeader
        backgroundColor={palette.white}
        text={t(isAdvanced ? 'VOCAB_AND_GRAMMAR' : 'VOCAB')}
      />
      <FlashcardImagesSelector
        isOnboarding
        selectImagesButtonText={t('ADD_IMAGES')}
        shouldAutoPlayAudio
        word={word}
        onImagesSelected={onImagesSelected}
      />
    </>
  );
};
