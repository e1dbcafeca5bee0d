/*
 * Asks for the stress of a word on the front and answers on the back, with the marked part
 * coloured and the IPA line under it. The front takes the plain text of the word and the back the
 * marked-up one, so the question doesn't give the answer away. Pictures and translation stand
 * outside the branch and follow on both sides.
 */
import type { WordStressFlashcard } from '@tavrel/models';
import { getLearnLanguage, isLearnLanguageRTL } from '@tavrel/utils/languages';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { CardHeader, CardQuestion } from '../face/CardHeader';
import { CardSubHeader } from '../face/CardSubHeader';
import { TextSection } from '../face/TextSection';
import { CardNotes } from '../panels/CardNotes';
import { markupToText } from '../texts/markupToText';
import { IpaLine } from './IpaLine';
import { PicturesWithTranslation } from './PicturesWithTranslation';
import { PremadeWordFace } from './PremadeWordFace';

/**
 * The marked part stands out by colour alone, as boldStyle brings no font of its own.
 */
const stressStyles = {
  boldStyle: { color: palette.dodger_blue },
  normalStyle: { fontFamily: config.font_medium },
};
export const WordStress = (props: FlashcardRendererProps<WordStressFlashcard>) => {
  const { card } = props;
  // Japanese changes both sides: the front asks with another text, and the back puts the card's
  // notes above the word.
  const isJapanese = getLearnLanguage(props.langPairCode) === 'ja-JP';
  return (
    <PremadeWordFace {...props}>
      {props.side === 'FRONT' ? (
        <TextSection>
          <CardQuestion
            text={t(isJapanese ? 'CARD_WORDSTRESS_TIP_JAPANESE' : 'CARD_WORDSTRESS_TIP')}
          />
          <CardSubHeader style={styles.word} text={card.word_learn_txt} />
        </TextSection>
      ) : (
        <TextSection>
          {isJapanese ? <CardNotes text={card.notes} /> : null}
          <CardHeader
            learnLanguageWordsIncluded
            style={isLearnLanguageRTL(props.langPairCode) && styles.rightToLeft}
            texts={markupToText(card.word_learn_txt_bold, stressStyles)}
          />
          <IpaLine text={card.word_ipa_txt} />
        </TextSection>
      )}
      <PicturesWithTranslation {...props} />
    </PremadeWordFace>
  );
};

/**
 * row-reverse puts the first piece of the marked-up word at the right, where reading begins in
 * these languages.
 */
const styles = StyleSheet.create({
  rightToLeft: { flexDirection: 'row-reverse' },
  word: {
    marginTop: verticalScale(2),
    fontSize: verticalScale(18),
    lineHeight: verticalScale(22),
  },
});
