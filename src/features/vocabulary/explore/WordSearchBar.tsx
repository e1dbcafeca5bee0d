/*
 * Ties a word search to the search field: the state of the search sets what the field shows, and
 * typing, clearing and submitting call back into it. A failed load and a search without results
 * look alike here, as either sets `isError`.
 */
import { isLanguageRTL } from '@tavrel/utils/languages';
import { t } from '#/texts/i18n';
import { TavrelSearchBar } from '#/ui-kit/TavrelSearchBar';
import type { WordSearch } from './useWordSearch';

type Props = { search: WordSearch; blurOnKeyboardDismiss?: boolean };

export const WordSearchBar = ({ search, blurOnKeyboardDismiss }: Props) => (
  <TavrelSearchBar
    blurOnKeyboardDismiss={blurOnKeyboardDismiss}
    disabled={!search.isEnabled}
    isError={search.hasLoadError || search.hasNoResults}
    isLoading={search.isLoading}
    isRTLLanguage={isLanguageRTL(search.selectedLanguage)}
    placeholder={t('EXPLORE.SearchPlaceholder')}
    text={search.keyword}
    onClearText={search.resetSearch}
    onSubmit={search.submit}
    onTextChanged={search.changeKeyword}
  />
);
