/*
 * Covers its parent with a maintenance notice, an optional spinner and a link to the blog. The
 * link checks that the address can be opened before opening it, and failures go to the log, not to
 * the user.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { canOpenUrl, openUrl } from '#/platform/appLifecycle';
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import { logFailure } from '#/services/logFailure';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { MVS, verticalScale } from '#/ui-kit/scaling';

/**
 * Everything that can fail is awaited inside the `try`, so the promise given to `onPress` doesn't
 * reject. If the address can't be opened, the press does nothing and logs nothing.
 */
const openBlog = async () => {
  const { blog_url } = GLOBAL_CONSTANTS;
  try {
    if (await canOpenUrl(blog_url)) await openUrl(blog_url);
  } catch (failure) {
    logFailure('The blog did not open', failure);
  }
};

export const Maintenance = ({ loading = false }: { loading?: boolean }) => (
  <View style={styles.screen}>
    <ImgLoader source="maintenance" />
    <Text accessibilityRole="header" style={styles.title}>
      {t('MAINTENANCE_TITLE')}
    </Text>
    <Text style={styles.text}>{t('MAINTENANCE_SUBTITLE')}</Text>
    <Text style={[styles.text, styles.message]}>{t('MAINTENANCE_MESSAGE')}</Text>
    <View style={styles.spinnerArea}>{loading ? <Spinner radius={SPINNER_RADIUS} /> : null}</View>
    <Text accessibilityRole="link" onPress={openBlog} style={[styles.text, styles.link]}>
      {t('MAINTENANCE_LINK')}
    </Text>
  </View>
);

/**
 * Must stay above `styles`, which reads it while the module loads. The component above may use it
 * because it reads it at render time. The spinner's area is three radii high, 72 for a radius of
 * 24, whether or not the spinner shows, so the link below doesn't jump when `loading` changes.
 */
const SPINNER_RADIUS = verticalScale(24);

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    backgroundColor: palette.white,
  },
  title: {
    marginTop: verticalScale(28),
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(26),
    lineHeight: MVS(33),
    textAlign: 'center',
  },
  text: {
    marginTop: verticalScale(14),
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(24),
    textAlign: 'center',
  },
  message: { marginTop: verticalScale(32), color: palette.shark, fontFamily: config.font_bold },
  spinnerArea: { height: 3 * SPINNER_RADIUS, marginTop: verticalScale(16) },
  link: { color: palette.royal_blue, textDecorationLine: 'underline' },
});
