/*
 * Shows a card that offers a retry until no attempts are left, then switches to a critical version
 * that can only be left. The state machine owns the flow: the buttons merely send it RETRY or
 * DISMISS, and each render picks its picture, texts and controls from the state that comes back.
 * The modal itself is closed from an effect, once the machine has reached its closed state.
 */
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ErrorImage } from '#/images/ErrorImage';
import { PauseImage } from '#/images/PauseImage';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { ActivityIndicatorModal } from '#/ui-kit/ActivityIndicatorModal';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { StandardButton } from '#/ui-kit/StandardButton';
import { TextButton } from '#/ui-kit/TextButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import { type AlertToCriticalInput, alertToCriticalMachine } from './alertToCriticalMachine';

interface AlertToCriticalModalParams extends AlertToCriticalInput {
  alertTitle?: string;
  alertMessage?: string;
  criticalTitle?: string;
  criticalMessage?: string;
  primaryActionText?: string;
  secondaryActionText?: string;
}

/** An empty text for the critical alert stands for the one before it. */
const getTexts = ({ modal: { params = {} } }: ModalProps<AlertToCriticalModalParams>) => {
  // With ?? an empty string passed by the opener is kept, so an alert can be shown without a
  // title; only a missing value gets the translation.
  const alertTitle = params.alertTitle ?? t('ALERT_TO_CRITICAL_TITLE');
  const alertMessage = params.alertMessage ?? t('ALERT_TO_CRITICAL_MESSAGE');
  // The critical texts use || instead, so empty strings fall through as well. With alertTitle
  // 'Paused' and criticalTitle '' the critical title is 'Paused'; with both empty it is the
  // translated default.
  return {
    alert: { title: alertTitle, message: alertMessage },
    critical: {
      title: params.criticalTitle || alertTitle || t('ALERT_TO_CRITICAL_TITLE'),
      message: params.criticalMessage || alertMessage || t('ALERT_TO_CRITICAL_MESSAGE'),
    },
    retry: params.primaryActionText ?? t('ALERT_TO_CRITICAL_PRIMARY_ACTION_TEXT'),
    leave: params.secondaryActionText ?? t('CANCEL'),
  };
};

export const AlertToCriticalModal = (props: ModalProps<AlertToCriticalModalParams>) => {
  const { modal } = props;
  const { criticalOnly, onPrimaryActionPressed, onSecondaryActionPressed } = modal.params ?? {};
  // The machine takes its input when it is created, so params that change while the modal is open
  // do not reach it.
  const [state, send] = useMachine(alertToCriticalMachine, {
    input: { criticalOnly, onPrimaryActionPressed, onSecondaryActionPressed },
  });
  const isClosed = state.matches('closed');

  // Closing acts on something outside this component, so it waits for an effect instead of
  // happening during render. Depending on isClosed alone keeps later renders from closing again.
  useEffect(() => {
    if (isClosed) modal.closeModal();
  }, [isClosed]);
  // Gives true while an action runs, which by React Native's convention marks the back press as
  // handled.
  useBackButton(() => state.matches('attempting') || state.matches('dismissing'));

  // The early returns must stay below the hooks, which React needs to run in the same order on
  // every render.
  if (isClosed) return null;
  if (state.matches('dismissing')) return <ActivityIndicatorModal />;

  const isCritical = state.context.attemptsRemaining === 0;
  const texts = getTexts(props);
  const { title, message } = isCritical ? texts.critical : texts.alert;
  // Serves both versions of the card, so secondaryActionText also labels the only button of the
  // critical one.
  const leave = () => send({ type: 'DISMISS' });

  return (
    <View style={styles.card}>
      {isCritical ? <ErrorImage width={90} /> : <PauseImage width={90} />}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.message}>{message}</Text>
      <View style={styles.actions}>
        {state.matches('attempting') ? (
          <Spinner />
        ) : isCritical ? (
          <StandardButton text={texts.leave} style={styles.button} onPress={leave} />
        ) : (
          <>
            <StandardButton
              text={texts.retry}
              style={styles.button}
              onPress={() => send({ type: 'RETRY' })}
            />
            <TextButton
              text={texts.leave}
              style={styles.leave}
              fontStyle={styles.leaveText}
              onPress={leave}
            />
          </>
        )}
      </View>
    </View>
  );
};

/**
 * The two buttons need 50 + 4 + 40 = 94, which fits the 96 reserved for the actions; the spinner
 * or a single button is centred in that same space.
 */
const styles = StyleSheet.create({
  card: {
    width: config.device_width - 48,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingTop: 32,
    paddingBottom: 20,
    backgroundColor: colorNames.alabaster,
    borderRadius: 16,
  },
  title: {
    marginTop: 20,
    color: palette.gunpowder,
    fontFamily: config.font_bold,
    fontSize: 24,
    lineHeight: 31,
    textAlign: 'center',
  },
  message: {
    marginTop: 10,
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
  // Both buttons' height, so that the card keeps its size while the action runs.
  actions: { minHeight: 96, marginTop: 24, alignItems: 'center', justifyContent: 'center' },
  button: { height: 50, maxWidth: '100%' },
  leave: { marginTop: 4, minHeight: 40 },
  leaveText: { fontSize: 15 },
});
