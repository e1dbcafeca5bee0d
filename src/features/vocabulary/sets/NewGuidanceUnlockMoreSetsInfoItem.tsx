/*
 * Lays out a white row: a translated title and subtitle that take up the free width, and a drawing
 * at their right. The count goes straight into the title's text and is not checked here, so a
 * count of 0 would be shown like any other; VocabSetsScreen renders the panel only for counts
 * above 0.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { UnlockSetsSVG } from '#/ui-kit/drawings/UnlockSetsSVG';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { scale } from '#/ui-kit/scaling';

type Props = { remainingIncompleteSetCount: number };

/** Tells that more sets wait behind the ones that are shown. */
export const NewGuidanceUnlockMoreSetsInfoItem = ({ remainingIncompleteSetCount }: Props) => (
  <View style={styles.panel}>
    <View style={styles.texts}>
      <Text style={styles.title}>
        {t('VOCAB_TAB.MORE_AVAILABLE.title', { amount: remainingIncompleteSetCount })}
      </Text>
      <Text style={styles.subtitle}>{t('VOCAB_TAB.MORE_AVAILABLE.subtitle')}</Text>
    </View>
    <UnlockSetsSVG />
  </View>
);

/**
 * Worked out once, when the module loads, and shared by both texts, which differ only in their
 * font.
 */
const fontSize = responsiveValue({ all: 16, smallPhone: 15 });

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    width: scale(335),
    padding: 15,
    backgroundColor: palette.white,
    borderRadius: 8,
  },
  texts: { flex: 1, gap: 4 },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize },
  subtitle: { color: palette.shark, fontFamily: config.font, fontSize },
});
