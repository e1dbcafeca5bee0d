/*
 * Shows one centred line of credit for a single language pair and renders nothing for the others.
 * The code is compared whole, so both languages of the pair have to match.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { StyleSheet, Text } from 'react-native';
import { t } from '#/texts/i18n';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';

/** Credits the dictionary behind the Japanese words. */
export const SettingsAttributionSection = ({ langPairCode }: { langPairCode: LanguagePairCode }) =>
  langPairCode === 'en-US_ja-JP' ? (
    <Text style={styles.caption}>{t('JISHO_ATTRIBUTION')}</Text>
  ) : null;

const styles = StyleSheet.create({
  caption: {
    ...getMediumFontForSize(14),
    marginTop: 14,
    color: palette.boulder,
    textAlign: 'center',
  },
});
