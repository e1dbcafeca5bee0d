/*
 * Shows the translation button only on a card's back, and only if the menu options include
 * SEE_TRANSLATION, so the button and the menu follow the same list.
 */
import type { CardMenuOptionKey } from '../card/cardMenuOptions';
import type { FlashcardSide } from '../card/FlashcardRendererProps';
import { TranslationIcon } from './TranslationIcon';

type Props = {
  onPress: () => void;
  side: FlashcardSide;
  cardMenuOptions: readonly CardMenuOptionKey[];
};

export const SeeTranslation = ({ onPress, side, cardMenuOptions }: Props) =>
  side === 'BACK' && cardMenuOptions.includes('SEE_TRANSLATION') ? (
    <TranslationIcon onPress={onPress} />
  ) : null;
