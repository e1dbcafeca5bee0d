/*
 * Puts a yes or no question about new sentence notifications and reports one of three outcomes to
 * the opener: accepted, rejected or dismissed. All three go through the same helper, which runs
 * the callback and then closes the modal. Nothing is stored or requested here; that is left to the
 * callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { TutorSvg } from '#/ui-kit/drawings/TutorSvg';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { StandardButton } from '#/ui-kit/StandardButton';
import { scale, verticalScale } from '#/ui-kit/scaling';

/**
 * Closing with the cross is kept apart from a no, so the opener can treat an undecided learner
 * differently.
 */
type Params = {
  onAccept: () => void;
  onReject: () => void;
  onDismiss: () => void;
};

/** Asks whether the learner wants to hear of the sentences that tutors are writing. */
export const NewSentenceNotificationModal = ({ modal }: ModalProps<Params>) => {
  // The modal has to be opened with params: there is no fallback, and destructuring undefined
  // would throw.
  const { onAccept, onReject, onDismiss } = modal.params!;
  const answer = (callback: () => void) => () => {
    callback();
    modal.closeModal();
  };
  return (
    <View style={styles.card}>
      <RoundCloseButton
        crossSize={12}
        testId="DismissNewSentenceNotificationButton"
        onPress={answer(onDismiss)}
      />
      <TutorSvg width={scale(199)} />
      <Text accessibilityRole="header" style={styles.title}>
        {t('NEW_SENTENCES_NOTIFICATION.title')}
      </Text>
      <Text style={styles.explanation}>{t('NEW_SENTENCES_NOTIFICATION.explanation')}</Text>
      <View style={styles.buttons}>
        <StandardButton
          {...button}
          text={t('NO')}
          backgroundColor={palette.light_orange}
          onPress={answer(onReject)}
        />
        <StandardButton {...button} text={t('YES')} onPress={answer(onAccept)} />
      </View>
    </View>
  );
};

/**
 * Shared by both buttons so that they stay equal in size. The component above may use it, since it
 * is read at rendering, after the module has loaded.
 */
const button = {
  color: palette.shark,
  fontSize: 16,
  width: scale(119),
  style: { height: verticalScale(50) },
};

/**
 * Two buttons of 119 and the gap of 15 make 253 before scaling, which fits the card's 360 less its
 * padding.
 */
const styles = StyleSheet.create({
  card: {
    width: scale(360),
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingTop: 52,
    paddingBottom: 28,
    borderRadius: 16,
    backgroundColor: palette.white,
  },
  title: {
    marginTop: 20,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
  explanation: {
    marginTop: 10,
    marginBottom: 24,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: scale(15) },
});
