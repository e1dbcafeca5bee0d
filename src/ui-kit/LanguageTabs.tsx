/*
 * Finds the names of a language pair in the store and hands them to TopTabs as upper-case titles
 * keyed by language code. Changes come back from TopTabs as plain strings, which are checked and
 * narrowed before the caller hears of them. A pair that the store does not know draws nothing.
 */
import type { LanguageCode, LanguagePairCode } from '@tavrel/models';
import { isLanguageCode } from '@tavrel/models/languages';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { selectGetAvailableLanguage } from '#/state/realTimeConfigSelectors';
import type { RootState } from '#/state/rootReducer';
import { TopTabs } from './TopTabs';

type Props = {
  langPairCode: LanguagePairCode;
  isLearnLanguageFirst?: boolean;
  selectedLanguageCode?: LanguageCode;
  onTabChanged: (code: LanguageCode, previousCode: LanguageCode) => void;
  style?: StyleProp<ViewStyle>;
};

/** A tab for the language the learner knows and one for the language they learn. */
export const LanguageTabs = ({
  langPairCode,
  isLearnLanguageFirst = false,
  selectedLanguageCode,
  onTabChanged,
  style,
}: Props) => {
  const language = useSelector((state: RootState) =>
    selectGetAvailableLanguage(state)(langPairCode),
  );
  if (!language) return null;

  const { known_code, known_lang, learn_code, learn_lang } = language;
  const known = { key: known_code, title: known_lang.toUpperCase() };
  const learn = { key: learn_code, title: learn_lang.toUpperCase() };
  // Tabs are told apart by key, so a pair of one language with itself gets one tab.
  const items = known_code === learn_code ? [known] : [known, learn];

  const onChanged = (key: string, previousKey: string) => {
    // The keys were language codes when the tabs were built; this check lets the compiler see them
    // as such again, and throws if one is not.
    if (!isLanguageCode(key) || !isLanguageCode(previousKey)) {
      throw new Error('Unknown language code');
    }
    // Choosing the tab that is already selected is not a change for the caller.
    if (key !== previousKey) onTabChanged(key, previousKey);
  };

  // reverse works in place, which is harmless because items is built anew on each render. The
  // initial key follows the same flag, so the first tab starts out selected.
  return (
    <TopTabs
      items={isLearnLanguageFirst ? items.reverse() : items}
      initialKey={isLearnLanguageFirst ? learn_code : known_code}
      currentKey={selectedLanguageCode}
      onChanged={onChanged}
      style={style}
    />
  );
};
