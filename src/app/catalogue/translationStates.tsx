/*
 * Draws the loading and error states of the translation choice as plain views without props. Both
 * put translated, upper-cased texts into the same centred block, and the error adds a picture
 * above them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { Spinner } from '#/ui-kit/Spinner';
import { MVS, verticalScale } from '#/ui-kit/scaling';

const CenteredView = ({ children }: { children: ReactNode }) => (
  <View style={styles.centered}>
    <View style={styles.block}>{children}</View>
  </View>
);

/**
 * A missing translation becomes an empty text instead of throwing. The locale's own rules apply,
 * so under a Turkish locale 'i' becomes 'İ'.
 */
const upperCase = (text: string | undefined) => (text ?? '').toLocaleUpperCase();

export const ChooseTranslationLoading = () => (
  <CenteredView>
    <Text style={styles.textInfo}>{upperCase(t('LOADING_TRANSLATIONS'))}</Text>
    <Spinner style={styles.apart} />
  </CenteredView>
);

export const ChooseTranslationError = () => (
  <CenteredView>
    <ImgLoader
      source="internet_service_error"
      width={verticalScale(92)}
      height={verticalScale(90)}
    />
    <Text style={[styles.textInfo, styles.apart]}>{upperCase(t('UNEXPECTED_ERROR_MESSAGE'))}</Text>
    <Text style={[styles.textInfo, styles.next]}>{upperCase(t('TRY_SEARCH_AGAIN'))}</Text>
  </CenteredView>
);

/**
 * The negative margin lifts the block above the middle by half its size, since centring counts the
 * margin too: a margin of -50 moves it up by 25.
 */
const styles = StyleSheet.create({
  centered: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  block: { alignItems: 'center', marginTop: -MVS(50) },
  textInfo: {
    color: colorNames.dusty_gray,
    fontFamily: config.font,
    fontSize: verticalScale(18),
    textAlign: 'center',
  },
  apart: { marginTop: verticalScale(30) },
  next: { marginTop: verticalScale(10) },
});
