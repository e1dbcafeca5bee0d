import type { ReactNode } from 'react';
import type { CardMenuOptionKey } from '../card/cardMenuOptions';
import type { FaceProps } from '../card/FlashcardRendererProps';
import type { CardOrBack } from '../content/cardRecords';
import { CardMenu } from './CardMenu';
import { FlashcardLeftBottomIcons } from './FlashcardLeftBottomIcons';
import { InnerCardWrapper } from './InnerCardWrapper';
import {
  type PracticePhraseInfo,
  PronunciationInvocationIcon,
} from './PronunciationInvocationIcon';
import { ScrollingFlashcardWrapper } from './ScrollingFlashcardWrapper';
import { SeeTranslation } from './SeeTranslation';

type Props = FaceProps & {
  /** What the menu and the buttons act on. */
  owner: CardOrBack;
  menuOptions: readonly CardMenuOptionKey[];
  practicePhraseInfo?: PracticePhraseInfo;
  isShown: boolean;
  /** Scrolls. */
  children: ReactNode;
  /** Stays in place above the menu. */
  corner?: ReactNode;
  /** Stays in place below the scrolling content. */
  footer?: ReactNode;
};

/** The frame of a face: its menu, its buttons and a scrolling middle. */
export const FlashcardFace = ({
  owner,
  menuOptions,
  practicePhraseInfo,
  isShown,
  children,
  corner,
  footer,
  ...props
}: Props) => {
  const { side, seenAnswer, visible, isSwipingFlashcard, hideFlashcardMenuOptions } = props;
  const offeredOptions = menuOptions.filter((option) => !hideFlashcardMenuOptions.includes(option));
  return (
    <InnerCardWrapper>
      {corner}
      <CardMenu
        options={offeredOptions}
        visible={seenAnswer && visible && !isSwipingFlashcard}
        onMenuOptionSelected={(option) => props.onMenuOptionSelected({ card: owner, option })}
      />
      {practicePhraseInfo ? (
        <FlashcardLeftBottomIcons>
          <PronunciationInvocationIcon
            practicePhraseInfo={practicePhraseInfo}
            side={side}
            // Without the button below it, the tools that float over the card's foot would cover the tip.
            hasRoomForTip={offeredOptions.includes('SEE_TRANSLATION')}
          />
          <SeeTranslation
            cardMenuOptions={offeredOptions}
            onPress={() => props.seeTranslation({ card: owner })}
            side={side}
          />
        </FlashcardLeftBottomIcons>
      ) : null}
      <ScrollingFlashcardWrapper
        initializedReviewSessionMachine={props.initializedReviewSessionMachine}
        shouldResetScroll={!isShown}
      >
        {children}
      </ScrollingFlashcardWrapper>
      {footer}
    </InnerCardWrapper>
  );
};
