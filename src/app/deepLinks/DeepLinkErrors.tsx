/*
 * Lists what is wrong with a link under a title and a picture, with one button to leave. The
 * component only displays: the caller supplies the messages and clears them when the button is
 * pressed.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { StandardButton } from '#/ui-kit/StandardButton';
import { MVS, verticalScale } from '#/ui-kit/scaling';

type Props = {
  errors: readonly string[];
  onOkPressed: () => void;
};

/**
 * Each message is its own key, so the list must hold no duplicates; resolveSentenceLink filters
 * out those already known. The picture's width and height both use the vertical scale, which keeps
 * its proportions.
 */
export const DeepLinkErrors = ({ errors, onOkPressed }: Props) => (
  <View style={styles.screen}>
    <Text accessibilityRole="header" style={styles.title}>
      {t('DEEP_LINK_ERROR')}
    </Text>
    <ImgLoader
      source="payment_error"
      width={verticalScale(152)}
      height={verticalScale(117)}
      resizeMode="contain"
    />
    <ScrollView style={styles.list} contentContainerStyle={styles.errors}>
      {errors.map((error) => (
        <Text key={error} style={styles.error}>
          {`- ${error}`}
        </Text>
      ))}
    </ScrollView>
    <StandardButton text={t('OK')} onPress={onOkPressed} />
  </View>
);

/**
 * The list takes the height left between picture and button, so many errors scroll instead of
 * pushing the button off the screen.
 */
const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    gap: verticalScale(32),
    paddingHorizontal: 28,
    paddingTop: verticalScale(96),
    paddingBottom: verticalScale(48),
    backgroundColor: palette.white,
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(25),
    lineHeight: MVS(32),
    textAlign: 'center',
  },
  list: { flex: 1, alignSelf: 'stretch' },
  errors: { gap: 12 },
  error: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(24),
  },
});
