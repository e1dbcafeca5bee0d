/*
 * Draws both sides of a listening card about two similar words. The front plays one of them and
 * lists both as options; the back names the one that was played and offers both for comparison.
 * Which word counts as the answer comes from the correctAnswer prop and not from the card, so the
 * same card can ask for either word. No practice phrase is passed to FlashcardFace.
 */
import type { MinimalPairFlashcard } from '@tavrel/models';
import { StyleSheet, Text } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { SpeakerIconSvg } from '#/ui-kit/drawings/SpeakerIconSvg';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { AudioButtonWrapper } from '../audio/AudioButtonWrapper';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { trackMinimalPairPlayButtonPressed } from '../card/reviewTrackers';
import { CardBody } from '../face/CardBody';
import { CardHeader, CardQuestion } from '../face/CardHeader';
import { FlashcardFace } from '../face/FlashcardFace';
import { TextSection } from '../face/TextSection';
import { FrontWordOptions } from './FrontWordOptions';
import { MinimalPairCornerIndicator } from './MinimalPairCornerIndicator';
import { MinimalPairWordTiles } from './MinimalPairWordTiles';

export const MinimalPair = (props: FlashcardRendererProps<MinimalPairFlashcard>) => {
  const { card, correctAnswer, isShown, langPairCode } = props;
  // Text and recording are picked together, so the word named on the back is the one heard on the
  // front. With correctAnswer 2 the pair is word2_txt and word2_audio_url; any value other than 1
  // leads there too.
  const [answer, audio] =
    correctAnswer === 1
      ? [card.word1_txt, card.word1_audio_url]
      : [card.word2_txt, card.word2_audio_url];
  const isFront = props.side === 'FRONT';
  // The front gives the answer away only by sound: the speaker button gets its recording, while
  // FrontWordOptions receives the card without correctAnswer. On both sides isShown is handed on,
  // so that audio stops once the card is no longer shown.
  return (
    <FlashcardFace
      {...props}
      owner={card}
      menuOptions={['REPORT_ERROR', 'DELETE_FLASHCARD']}
      corner={isFront ? <MinimalPairCornerIndicator /> : null}
    >
      {isFront ? (
        <>
          <TextSection>
            <CardQuestion text={t('CARD_MINIMAL_PAIR_TIP')} />
          </TextSection>
          <AudioButtonWrapper
            accessibilityLabel={t('REVIEW_LISTEN_BUTTON')}
            gestureFriendly
            onPress={trackMinimalPairPlayButtonPressed}
            render={() => <SpeakerIconSvg height={verticalScale(29)} width={verticalScale(29)} />}
            shouldStop={!isShown}
            style={styles.speaker}
            url={audio}
          />
          <FrontWordOptions card={card} />
        </>
      ) : (
        <>
          <TextSection>
            <CardHeader
              texts={[{ text: `${t('CARD_MINIMAL_PAIR_ANSWER')} `, style: styles.answerTitle }]}
            />
            <CardBody
              langPairCode={langPairCode}
              texts={[{ text: answer, style: styles.answer }]}
            />
          </TextSection>
          <MinimalPairWordTiles card={card} correctAnswer={correctAnswer} isShown={isShown} />
          <Text style={styles.instruction}>{t('CARD_MINIMALPAIR_TAPWORDS')}</Text>
        </>
      )}
    </FlashcardFace>
  );
};

/**
 * In instruction the font styles are spread first, so the keys written after them win.
 */
const styles = StyleSheet.create({
  speaker: { marginTop: 5, marginBottom: 40 },
  answerTitle: { fontFamily: config.font, fontSize: verticalScale(18) },
  answer: {
    marginTop: verticalScale(5),
    fontFamily: config.font_bold,
    fontSize: verticalScale(20),
    lineHeight: verticalScale(24),
  },
  instruction: {
    ...getMediumFontForSize(verticalScale(20)),
    width: '100%',
    marginTop: verticalScale(30),
    color: palette.black,
    textAlign: 'center',
  },
});
