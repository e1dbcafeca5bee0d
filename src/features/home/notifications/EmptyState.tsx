/*
 * Renders a drawing, a title and a line of text in the middle of the notifications screen, which
 * uses it when there are no groups to list.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { BrainWithMegaphoneSVG } from '#/ui-kit/drawings/BrainWithMegaphoneSVG';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

export const EmptyState = () => (
  <View style={styles.content}>
    <BrainWithMegaphoneSVG width={MVS(200)} height={MVS(175)} />
    <Text style={styles.title}>{t('NOTIFICATIONS.empty.title')}</Text>
    <Text style={styles.body}>{t('NOTIFICATIONS.empty.body')}</Text>
  </View>
);

/**
 * Centring vertically needs a parent with height to spare; the notifications screen provides for
 * that with `flexGrow: 1` on its scroll content.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  title: { marginTop: 24, color: palette.shark, fontFamily: config.font_bold, fontSize: 24 },
  body: {
    marginTop: 10,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 25,
    textAlign: 'center',
  },
});
