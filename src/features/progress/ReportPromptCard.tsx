/*
 * Draws a card with a question and two answers inside TavrelModalWrapper, which hands it
 * closeModal. Both answers close this modal and then run their callback, while the round button
 * runs its callback and then closes all modals. The card holds no state: the wording and both
 * callbacks come from the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { modalApi } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { ProgressReportModalSVG } from '#/ui-kit/drawings/ProgressReportModalSVG';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { StandardButton } from '#/ui-kit/StandardButton';
import { scale } from '#/ui-kit/scaling';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';

type Props = {
  closeTestId: string;
  title: string;
  text: string;
  declineText: string;
  acceptText: string;
  onAccept: () => void;
  /**
   * Runs for the decline button and for the round button alike, so the callback can't tell which
   * of them was pressed.
   */
  onDismiss: () => void;
};

/** Asks whether the learner wants to see a report that is ready. */
export const ReportPromptCard = ({
  closeTestId,
  title,
  text,
  declineText,
  acceptText,
  onAccept,
  onDismiss,
}: Props) => (
  <TavrelModalWrapper>
    {({ closeModal }) => {
      // The outer call picks the callback while rendering, the inner function runs at the press.
      // Closing goes first, so anything the callback opens comes after this modal was told to
      // close.
      const answer = (callback: () => void) => () => {
        closeModal();
        callback();
      };
      return (
        <View style={styles.card}>
          <RoundCloseButton
            testId={closeTestId}
            onPress={() => {
              // The order is the reverse of that in answer, and all modals are closed, so
              // onDismiss can't count on a modal it opens here staying up.
              onDismiss();
              modalApi.closeAllModals();
            }}
          />
          <ProgressReportModalSVG />
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.text}>{text}</Text>
          <View style={styles.buttons}>
            <StandardButton
              {...button}
              text={declineText}
              backgroundColor={palette.light_orange}
              onPress={answer(onDismiss)}
            />
            <StandardButton
              {...button}
              text={acceptText}
              backgroundColor={palette.pastel_green}
              onPress={answer(onAccept)}
            />
          </View>
        </View>
      );
    }}
  </TavrelModalWrapper>
);

/**
 * Spread into both buttons to keep them equal in size. It may stand below the component because it
 * is read only when the card renders, after the module has been evaluated.
 */
const button = { color: palette.shark, fontSize: 17, width: scale(130), style: { height: 50 } };

const styles = StyleSheet.create({
  card: {
    width: '95%',
    maxWidth: 700,
    alignItems: 'center',
    paddingHorizontal: 22,
    paddingTop: 48,
    paddingBottom: 28,
    borderRadius: 20,
    backgroundColor: palette.white,
  },
  title: {
    marginTop: 18,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
  },
  text: {
    marginTop: 10,
    marginBottom: 24,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 25,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: 15 },
});
