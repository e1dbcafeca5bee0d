/*
 * Draws a word in the language the learner already knows, taken from the language pair in the
 * store; without a pair it draws nothing.
 */
import { getKnownLanguage } from '@tavrel/utils/languages';
import { useSelector } from 'react-redux';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { WordText } from './WordText';
import type { ScriptTextProps } from './wordTextStyles';

export const KnownWordText = (props: ScriptTextProps) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  if (!langPairCode) return null;
  return <WordText {...props} languageCode={getKnownLanguage(langPairCode)} />;
};
