/*
 * Shows a notice above a list of languages that can't be chosen, with a pale layer over the rows.
 * The notice is stacked above that layer, so it stays clear and its button can be tapped. Whether
 * a language pair is given decides both if that button appears and which row is marked as
 * selected.
 */
import type { LanguageModule, LanguagePairCode } from '@tavrel/models';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { StyleSheet, Text, View } from 'react-native';
import { openUrl } from '#/platform/appLifecycle';
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import { log } from '#/services/log';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { CloudErrorSVG } from '#/ui-kit/drawings/CloudErrorSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { SelectLanguageItem } from './SelectLanguageItem';

type Props = {
  languages: readonly LanguageModule[];
  /**
   * When given, the row with this code is shown as selected and the View Method button is left
   * out.
   */
  langPairCode?: LanguagePairCode;
};

/**
 * Nothing waits for the page to open, so a failure is caught here and logged as a warning;
 * otherwise it would be an unhandled rejection.
 */
const viewMethod = () => {
  openUrl(GLOBAL_CONSTANTS.tavrel_ombrin_method_url).catch((failure) =>
    log('warn', `The method page did not open: ${getErrorMessage(failure)}`, 'ONBOARDING'),
  );
};

/** The languages that can't be learned at the moment, and why. */
export const DisabledLanguages = ({ languages, langPairCode }: Props) => (
  <View>
    <View style={styles.notice}>
      <View style={styles.picture}>
        <CloudErrorSVG width={45} height={45} />
      </View>
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('SELECT_LANGUAGE.disabled.title')}
        </Text>
        <Text style={styles.description}>{t('SELECT_LANGUAGE.disabled.description')}</Text>
        {langPairCode ? null : (
          <TavrelButton text="View Method" containerStyle={styles.button} onPress={viewMethod} />
        )}
      </View>
    </View>
    {languages.map((language) => (
      <SelectLanguageItem
        key={language.code}
        language={language}
        selected={language.code === langPairCode}
        disabled
      />
    ))}
    <View style={styles.wash} />
  </View>
);

/**
 * The order of the layers matters: the wash fills the whole component at zIndex 1 and covers the
 * rows, and the notice lies above it at 2. At an alpha of 0.65 the rows look faded but can still
 * be read.
 */
const styles = StyleSheet.create({
  notice: {
    zIndex: 2,
    flexDirection: 'row',
    gap: 16,
    paddingLeft: 35,
    paddingRight: 20,
    paddingTop: 24,
    paddingBottom: 12,
  },
  picture: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 6 },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18, lineHeight: 24 },
  description: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 15,
    lineHeight: 22,
  },
  button: { width: 136, marginTop: 8 },
  wash: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    backgroundColor: getColorWithAlpha(colorNames.link_water, 0.65),
  },
});
