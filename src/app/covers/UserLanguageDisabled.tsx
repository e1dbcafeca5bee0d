/*
 * Tells the learner that the language they are learning is disabled and offers one button for
 * choosing another. It holds no state: the language pair and the reaction to the button come from
 * the caller, and the texts from the translations.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { getLearnLanguage, getLearnLanguageName } from '@tavrel/models/languages';
import { StyleSheet, Text, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';

type Props = {
  langPairCode: LanguagePairCode;
  onSelectAnotherLanguagePressed: () => void;
};

/**
 * The pair is reduced to its learned language, and that language's name fills `lang` in the
 * description. The caller must therefore have a pair before rendering this.
 */
export const UserLanguageDisabled = ({ langPairCode, onSelectAnotherLanguagePressed }: Props) => (
  <View style={styles.screen}>
    <Text accessibilityRole="header" style={styles.title}>
      {t('USER_LANGUAGE_DISABLED.title')}
    </Text>
    <ImgLoader source="maintenance" height={180} resizeMode="contain" />
    <Text style={styles.description}>
      {t('USER_LANGUAGE_DISABLED.description', {
        lang: getLearnLanguageName(getLearnLanguage(langPairCode)),
      })}
    </Text>
    <TavrelButton
      text={t('USER_LANGUAGE_DISABLED.button')}
      containerStyle={styles.button}
      onPress={onSelectAnotherLanguagePressed}
    />
  </View>
);

/**
 * Font sizes and line heights are scaled alike with MVS; change them together to keep the spacing
 * of the lines.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 32,
    backgroundColor: palette.white,
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(25),
    lineHeight: MVS(32),
    textAlign: 'center',
  },
  description: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: MVS(17),
    lineHeight: MVS(26),
    textAlign: 'center',
  },
  button: { width: 160 },
});
