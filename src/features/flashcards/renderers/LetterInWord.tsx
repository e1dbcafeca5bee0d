/*
 * Joins a letter, a connecting phrase and a sample word into one line of card text. The letter and
 * the word are bold and the connector is grey.
 */
import type { AlphabetFlashcard, LanguagePairCode, StrokeOrderFlashcard } from '@tavrel/models';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import { CardBody } from '../face/CardBody';
import { boldCardText, cardText } from '../texts/cardText';

type Props = {
  card: AlphabetFlashcard | StrokeOrderFlashcard;
  /**
   * Passed in already translated, so that each kind of card can word the link its own way.
   */
  connector: string;
  langPairCode: LanguagePairCode;
};

/** "ñ as in niño", on the front of the cards about letters. */
export const LetterInWord = ({ card, connector, langPairCode }: Props) => (
  <CardBody
    langPairCode={langPairCode}
    style={{ marginTop: verticalScale(5) }}
    texts={[
      boldCardText(card.letter_learn_txt),
      cardText(connector, { color: config.color_light_grey_text }),
      boldCardText(card.word_learn_txt),
    ]}
  />
);
