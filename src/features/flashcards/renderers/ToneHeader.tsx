/*
 * Builds the heading on the back of the pronunciation and tone cards from up to three headers:
 * tones with a model word, a separating "or", and the word itself. The parts about tones and the
 * model word drop out independently when the card lacks them.
 */
import type { PronounceFlashcard, ToneFlashcard } from '@tavrel/models';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import { CardHeader } from '../face/CardHeader';

type Props = {
  card: PronounceFlashcard | ToneFlashcard;
  /** Joins the tones to the word that has them too. */
  asIn: string;
};

const greyStyle = {
  color: config.color_light_grey_text,
  fontFamily: config.font,
  fontSize: verticalScale(16),
  lineHeight: verticalScale(20),
};
const tonesStyle = { ...greyStyle, paddingBottom: 2 };

/** The tones of a word, another word with the same ones, and the word itself. */
export const ToneHeader = ({ card, asIn }: Props) => {
  const { tone_numbers, extra_tone_word, word_learn_txt } = card;
  const hasTones = tone_numbers !== undefined && tone_numbers !== '';
  // With tone_numbers '3' this gives the label joined directly to 3, then the asIn phrase. Any
  // space between label and number has to come from the translated label.
  const tones = hasTones
    ? [
        { text: `${t('CARD_TONES')}${tone_numbers}`, style: tonesStyle },
        { text: asIn, style: tonesStyle },
      ]
    : [];
  // The model word follows asIn in the same header. Without one, the "or" goes too, and asIn leads
  // straight to the card's own word below.
  const modelWord = extra_tone_word ? [{ text: extra_tone_word, style: {} }] : [];
  return (
    <>
      <CardHeader learnLanguageWordsIncluded texts={[...tones, ...modelWord]} />
      {extra_tone_word ? <CardHeader texts={[{ text: t('OR'), style: greyStyle }]} /> : null}
      <CardHeader
        learnLanguageWordsIncluded
        style={{ marginTop: verticalScale(4) }}
        texts={[{ text: word_learn_txt, style: {} }]}
      />
    </>
  );
};
