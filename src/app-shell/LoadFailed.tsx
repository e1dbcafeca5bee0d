/*
 * Draws a centred picture, a message and a button that asks to try again. It holds no state: a
 * press calls `onRetry`, and the parent decides what is loaded anew.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ErrorImage } from '#/images/ErrorImage';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { t } from './i18n';

/** Stands in for a part of the app that the browser could not fetch. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <ErrorImage width={150} />
    <Text style={styles.text}>{t('GENERIC_SERVER_ERROR')}</Text>
    <TavrelButton text={t('ALERT_TO_CRITICAL_PRIMARY_ACTION_TEXT')} onPress={onRetry} />
  </View>
);

/**
 * Defined below the component that uses it, which works because the styles are read at render
 * time, after the module has run.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: palette.white,
  },
  text: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 25,
    textAlign: 'center',
  },
});
