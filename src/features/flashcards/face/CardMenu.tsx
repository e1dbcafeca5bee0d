/*
 * Draws the menu row of a card from the options offered to it. The entry for grammar stays out
 * unless the learner's language pair is known and has a guide. When the menu is not visible, Menu
 * is unmounted but the row remains and holds its height.
 */
import { isSupportedGrammarGuideLanguage } from '@tavrel/models/sentenceGrammar';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { Menu } from '#/ui-kit/Menu';
import { scale } from '#/ui-kit/scaling';
import { type CardMenuOptionKey, cardMenuOptions } from '../card/cardMenuOptions';

type Props = {
  options: readonly CardMenuOptionKey[];
  visible: boolean;
  onMenuOptionSelected: (option: CardMenuOptionKey) => void;
  style?: StyleProp<ViewStyle>;
};

const allOptions = Object.keys(cardMenuOptions) as CardMenuOptionKey[];

export const CardMenu = ({ options, visible, onMenuOptionSelected, style }: Props) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const hasGrammarGuide =
    langPairCode !== undefined && isSupportedGrammarGuideLanguage(langPairCode);
  // Starting from the full list keeps the entries in the order of cardMenuOptions, whatever order
  // the caller used, and a repeated option still gives one entry.
  const items = allOptions
    .filter((option) => options.includes(option))
    .filter((option) => option !== 'SEE_GRAMMAR' || hasGrammarGuide)
    .map((option) => ({
      title: t(cardMenuOptions[option]),
      onPress: () => onMenuOptionSelected(option),
    }));
  return <View style={[styles.row, style]}>{visible ? <Menu options={items} /> : null}</View>;
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    width: '100%',
    // The face must not move when the menu comes and goes.
    minHeight: 10 + scale(30),
    paddingHorizontal: 10,
    paddingTop: 10,
  },
});
