/*
 * Shows the languages to learn as a scrolling list under a header. Enabled languages are sorted
 * into display order and drawn as pressable rows; disabled ones follow in a block of their own,
 * which appears only when there are some. The component keeps no state: the parent supplies the
 * current pair and receives the pressed language through onLanguageSelected.
 */
import type { LanguageModule, LanguagePairCode } from '@tavrel/models';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { DisabledLanguages } from './DisabledLanguages';
import { sortByDisplayOrder } from './learnLanguageDisplayOrder';
import { SelectLanguageItem } from './SelectLanguageItem';

type Props = {
  /**
   * May come in any order: the sort works on a copy, so the caller's array stays as it was.
   */
  enabledLanguages: readonly LanguageModule[];
  disabledLanguages: readonly LanguageModule[];
  /** The learner's current pair. */
  langPairCode?: LanguagePairCode;
  /**
   * Leaving this out also turns off the header's back button.
   */
  onBackButtonPressed?: () => void;
  onLanguageSelected: (language: LanguageModule) => void;
};

export const SelectLanguage = ({
  enabledLanguages,
  disabledLanguages,
  langPairCode,
  onBackButtonPressed,
  onLanguageSelected,
}: Props) => (
  <NotchAwareFullView>
    <MainHeader
      backgroundColor={palette.white}
      text={t('SELECT_LANGUAGE.header')}
      showBackButton={Boolean(onBackButtonPressed)}
      onBackOrCrossButtonPressed={onBackButtonPressed}
      useInsets={false}
    />
    <ScrollView style={styles.list}>
      {sortByDisplayOrder(enabledLanguages).map((language) => (
        <SelectLanguageItem
          key={language.code}
          language={language}
          selected={language.code === langPairCode}
          onPress={onLanguageSelected}
        />
      ))}
      {disabledLanguages.length > 0 ? (
        <DisabledLanguages languages={disabledLanguages} langPairCode={langPairCode} />
      ) : null}
    </ScrollView>
  </NotchAwareFullView>
);

const styles = StyleSheet.create({ list: { flex: 1 } });
