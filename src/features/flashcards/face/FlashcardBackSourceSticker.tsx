/*
 * Picks one sticker for a card or back and pins it to the top left corner. findSource tries the
 * kinds in a fixed order and the first match wins, so the order of its checks decides what a card
 * of several kinds shows. Abstract words and coaching sentences are decided before the remote flag
 * is read; the other stickers depend on it.
 */
import { isAnyPremadeFlashcard, isMinimalPairFlashcard } from '@tavrel/models/premadeFlashcards';
import { isAnyBootcampSentenceFlashcard } from '@tavrel/models/sentenceFlashcards';
import { StyleSheet } from 'react-native';
import { getShouldShowFlashcardStickers } from '#/services/remoteConfigFlags';
import { t } from '#/texts/i18n';
import type { TextKey } from '#/texts/textKeys';
import { colorNames } from '#/ui-kit/colorNames';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { moderateVerticalScale } from '#/ui-kit/scaling';
import {
  isFlashcardOrBackAbstractSentenceWordFlashcard,
  isFlashcardOrBackCustomSentenceCreatedByUser,
  isFlashcardOrBackSpecialWord,
} from '../content/cardKinds';
import type { CardOrBack } from '../content/cardRecords';
import type { Sentences } from '../content/cardWords';
import { Sticker } from '../panels/Sticker';

type Props = { flashcardOrBack: CardOrBack; sentences: Sentences };
type Source = { textKey: TextKey; backgroundColor: string };

const translucentBlue = getColorWithAlpha(palette.dodger_blue, 0.5);

/**
 * The satisfies clause checks each entry against Source yet keeps the literal text keys, which the
 * call to t then receives.
 */
const sources = {
  abstractWord: { textKey: 'STICKERS.abstractWord', backgroundColor: colorNames.cotton_candy },
  coaching: { textKey: 'FLASHCARD_STICKERS.coaching', backgroundColor: translucentBlue },
  earTraining: {
    textKey: 'FLASHCARD_STICKERS.earTraining',
    backgroundColor: getColorWithAlpha(palette.pastel_green, 0.5),
  },
  pronunciation: { textKey: 'FLASHCARD_STICKERS.pronunciation', backgroundColor: translucentBlue },
  specialWord: {
    textKey: 'FLASHCARD_STICKERS.specialWord',
    backgroundColor: `${colorNames.maize}80`,
  },
  vocabAndGrammar: {
    textKey: 'FLASHCARD_STICKERS.vocabAndGrammar',
    backgroundColor: palette.alto,
  },
} as const satisfies Record<string, Source>;

const findSource = (props: Props) => {
  const card = props.flashcardOrBack;
  if (isFlashcardOrBackAbstractSentenceWordFlashcard(props)) return sources.abstractWord;
  // A bootcamp sentence that the learner made does not count as coaching. It goes on to the checks
  // below and, with the flag on, can end as vocabAndGrammar.
  if (
    isAnyBootcampSentenceFlashcard(card) &&
    !isFlashcardOrBackCustomSentenceCreatedByUser(props)
  ) {
    return sources.coaching;
  }
  // Must stay below the two checks above: moved up, it would hide their stickers too whenever the
  // flag is off.
  if (!getShouldShowFlashcardStickers()) return undefined;
  // Tested before the wider premade check, so that a minimal pair gets the ear training sticker
  // whatever that check says of it.
  if (isMinimalPairFlashcard(card)) return sources.earTraining;
  if (isAnyPremadeFlashcard(card)) return sources.pronunciation;
  // This is the fallback: a card that matches nothing else still gets a sticker here.
  return isFlashcardOrBackSpecialWord(props) ? sources.specialWord : sources.vocabAndGrammar;
};

/** Tells on a back what kind of material it comes from. */
export const FlashcardBackSourceSticker = (props: Props) => {
  const source = findSource(props);
  if (!source) return null;
  const { textKey, backgroundColor } = source;
  return <Sticker containerStyle={[styles.place, { backgroundColor }]} text={t(textKey)} />;
};

const MARGIN = moderateVerticalScale(8);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, marginTop: MARGIN, marginLeft: MARGIN },
});
