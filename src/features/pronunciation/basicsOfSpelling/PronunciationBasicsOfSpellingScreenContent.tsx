/*
 * Chooses between the introduction, the image selector for the current word and nothing at all. It
 * keeps no state: the view and the word come in as props, and pressing on, going back and picking
 * images leave through callbacks.
 */
import type { BasicsOfSpellingTask, Image, SpecialWord } from '@tavrel/models';
import { noRenderNull } from '@tavrel/models/constants';
import { isSpecialWord } from '@tavrel/models/words';
import { FlashcardImagesSelector } from '#/features/card-making/imageSelector/FlashcardImagesSelector';
import { t } from '#/texts/i18n';
import { InfoTip } from '#/ui-kit/InfoTip';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { FullScreenConfirmation } from '../miniReview/FullScreenConfirmation';
import { TaskWindow } from '../tasks/TaskWindow';
import { getSelectedItemAsAlphabetWordOrSpecialWord } from './basicsOfSpellingReview';
import { PronunciationBasicsOfSpellingOnboardingContent } from './PronunciationBasicsOfSpellingOnboardingContent';

type Props = {
  /**
   * Undefined for states that have nothing to show.
   */
  view?: 'onboarding' | 'imagesSelector';
  task: BasicsOfSpellingTask;
  /**
   * May be missing, for instance when the index has no word behind it.
   */
  selectedItem?: SpecialWord;
  headerText: string;
  onContinue: () => void;
  onBack: () => void;
  /**
   * Receives the images chosen for the current word.
   */
  addImages: (images: Image[]) => void;
};

export const PronunciationBasicsOfSpellingScreenContent = ({
  view,
  task,
  selectedItem,
  headerText,
  onContinue,
  onBack,
  addImages,
}: Props) => {
  // Comes before the word is checked, because the introduction doesn't need one.
  if (view === 'onboarding') {
    return (
      <FullScreenConfirmation
        buttonAction={onContinue}
        buttonTestId="basicsOfSpellingOnboardingConfirmationButton"
        buttonText={t('START_LESSON')}
        onBack={onBack}
        renderContent={() => <PronunciationBasicsOfSpellingOnboardingContent />}
      />
    );
  }
  // Besides covering a missing view or word, this check narrows selectedItem to a SpecialWord,
  // which the key and the word conversion below rely on.
  if (view !== 'imagesSelector' || !isSpecialWord(selectedItem)) return noRenderNull;
  return (
    <TaskWindow>
      <MainHeader
        backgroundColor={palette.white}
        onBackOrCrossButtonPressed={onBack}
        showCrossButton
        text={headerText}
      />
      <FlashcardImagesSelector
        // Each word starts without the pictures of the one before.
        key={selectedItem.id}
        onImagesSelected={addImages}
        selectImagesButtonText={t('PRACTICE_FLASHCARD')}
        shouldAutoPlayAudio
        targetFlashcardType="PREMADE_FLASHCARD"
        underHeaderComponent={<InfoTip text={t('BASICS_OF_SPELLING_TIP')} />}
        word={getSelectedItemAsAlphabetWordOrSpecialWord({ selectedItem, task })}
      />
    </TaskWindow>
  );
};
