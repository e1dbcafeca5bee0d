/*
 * Invites the learner to join a monthly word game quest and passes the answer to the opener
 * through one of two callbacks. Each button runs its callback and then closes the modal, so the
 * opener needn't close it. Without params nothing is drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { WordGameIconSvg } from '#/ui-kit/drawings/WordGameIconSvg';
import { WordGameLeaderboardIconSVG } from '#/ui-kit/drawings/WordGameLeaderboardIconSVG';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TextButton } from '#/ui-kit/TextButton';

type JoinMonthlyGameQuestParams = {
  onConfirm: () => void;
  onDismiss: () => void;
};

export const JoinMonthlyGameQuestContentModal = ({
  modal,
}: ModalProps<JoinMonthlyGameQuestParams>) => {
  const { top } = useSafeAreaInsets();
  const { params } = modal;
  if (!params) return null;
  // Builds a press handler and doesn't call anything while rendering. The callback comes first, so
  // one that throws leaves the modal open.
  const answer = (callback: () => void) => () => {
    callback();
    modal.closeModal();
  };
  return (
    <View style={[styles.card, { marginTop: top + 20 }]}>
      <View>
        <WordGameLeaderboardIconSVG width={verticalScale(100)} height={verticalScale(100)} />
        <WordGameIconSvg
          width={verticalScale(60)}
          height={verticalScale(60)}
          style={styles.gameIcon}
        />
      </View>
      <Text style={styles.message}>{t('WORD_GAME.joinQuestMessage')}</Text>
      <TavrelButton
        size="big"
        text={t('COUNT_ME_IN')}
        containerStyle={styles.button}
        onPress={answer(params.onConfirm)}
      />
      <TextButton
        text={t('NOT_RIGHT_NOW')}
        style={styles.decline}
        fontStyle={styles.declineText}
        onPress={answer(params.onDismiss)}
      />
    </View>
  );
};

/**
 * Before scaling, the small picture spans 60 to 120 across and 68 to 128 down, over a large one of
 * 100 by 100. It is positioned absolutely and takes up no room, so the message's top margin of 44
 * has to cover the 28 by which it hangs out below.
 */
const styles = StyleSheet.create({
  card: {
    width: config.device_width - 20,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingTop: 28,
    paddingBottom: 16,
    borderRadius: 16,
    backgroundColor: palette.white,
  },
  // Over the lower right corner of the other picture.
  gameIcon: { position: 'absolute', left: verticalScale(60), top: verticalScale(68) },
  message: {
    marginTop: 44,
    marginBottom: 24,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
  button: { alignSelf: 'stretch' },
  decline: { marginTop: 10, minHeight: 44 },
  declineText: { fontFamily: config.font_medium, fontSize: 16 },
});
