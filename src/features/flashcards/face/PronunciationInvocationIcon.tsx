/*
 * Offers a round microphone button that opens pronunciation practice for the card's phrase, with a
 * one-time tip above it. The outer component decides from side and language whether the button is
 * offered; the inner one keeps the state of the tip. The tip is marked as shown in the user's app
 * data, either on the first press or when the component unmounts.
 */
import { isSupportedPronunciationFeedbackLanguage } from '@tavrel/utils/languages';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { selectUserAppData } from '#/state/userAppData';
import { updateHasShownReviewPronunciationTip } from '#/state/userAppDataMarks';
import { MicrophoneSVG } from '#/ui-kit/drawings/MicrophoneSVG';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import type { FlashcardSide } from '../card/FlashcardRendererProps';
import { PRACTICE_TIP, PronunciationTooltip } from './PronunciationTooltip';
import { RoundCardButton } from './RoundCardButton';

export type PracticePhraseInfo = { audio?: string; phrase: string };

type Props = {
  practicePhraseInfo: PracticePhraseInfo;
  side: FlashcardSide;
  /** Else the tip waits for another card. */
  hasRoomForTip: boolean;
};

const InvocationIcon = ({
  practicePhraseInfo,
  hasRoomForTip,
  isOffered,
}: Props & { isOffered: boolean }) => {
  const hasShownTip = Boolean(
    useSelector(selectUserAppData).hasShownReviewPronunciationPracticeTooltip,
  );
  // Keeps the value from mount. If the tip had been shown before this card came, unmounting has
  // nothing to mark.
  const hadShownTipAtFirst = useRef(hasShownTip);

  // The tip goes with one card only, whether or not the learner followed it.
  useEffect(
    () => () => {
      // With an empty dependency list this cleanup runs only at unmount and sees hasRoomForTip as
      // it was at mount.
      if (hasRoomForTip && !hadShownTipAtFirst.current) updateHasShownReviewPronunciationTip();
    },
    [],
  );

  // Returning here, not in the parent, keeps the component mounted when isOffered turns false, so
  // turning the card does not run the cleanup above.
  if (!isOffered) return null;

  const practise = () => {
    if (!hasShownTip) updateHasShownReviewPronunciationTip();
    navigationApi.navigate('PronunciationFeedback', {
      isReviewSessionFlashcard: true,
      practicePhraseInfo,
    });
  };
  return (
    <RoundCardButton
      accessibilityLabel={PRACTICE_TIP}
      color={palette.dodger_blue}
      onPress={practise}
      shadowOpacity={0.3}
      size={verticalScale(42)}
      tooltip={hasShownTip || !hasRoomForTip ? null : <PronunciationTooltip />}
    >
      <MicrophoneSVG width={verticalScale(24)} height={verticalScale(24)} />
    </RoundCardButton>
  );
};

/** Leads from a card's back to practising its word or sentence aloud. */
export const PronunciationInvocationIcon = (props: Props) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  if (!langPairCode) return null;
  const isOffered = props.side === 'BACK' && isSupportedPronunciationFeedbackLanguage(langPairCode);
  return <InvocationIcon {...props} isOffered={isOffered} />;
};
