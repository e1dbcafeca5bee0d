/*
 * Draws the review header and, once mounted, opens the congratulations modal over it. The way
 * onward is the modal's primary button, which calls onComplete.
 */
import type { SpecialWord } from '@tavrel/models';
import { useEffect } from 'react';
import { modalApi } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';
import { OnboardingCompleteModalContent } from './OnboardingCompleteModalContent';

type Props = {
  onboardingWord: SpecialWord;
  onComplete: () => void;
};

/** The review screen seems to stay, under the congratulations. */
export const OnboardingComplete = ({ onboardingWord, onComplete }: Props) => {
  // The empty dependency list opens the modal once per mount instead of on each render. It
  // therefore keeps the word and the onComplete of the first render; later props do not reach a
  // modal that is already open.
  useEffect(() => {
    modalApi.openModal('TaskProgress', {
      heading: t('NICE_JOB'),
      subheading: `\u201c${t('COMPLETE_ONBOARDING_TUTORIAL', { count: 1 })}\u201d completed.`,
      content: <OnboardingCompleteModalContent onboardingWord={onboardingWord} />,
      primaryActionButtonText: t('START_YOUR_LANGUAGE_JOURNEY'),
      onPrimaryActionButtonPress: onComplete,
    });
  }, []);

  return (
    <MainHeader
      backgroundColor={palette.white}
      menuOptions={[{ title: '', onPress: noop }]}
      showBackButton
      text={t('REVIEW_TITLE')}
    />
  );
};
