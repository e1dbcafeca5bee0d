import { getLearnLanguage } from '@tavrel/utils/languages';
import { useSelector } from 'react-redux';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { selectShouldHideLanguageReadingText } from '#/state/sharedSelectors';
import { WordText, type WordTextProps } from './WordText';

type Props = Omit<WordTextProps, 'languageCode' | 'hideLanguageReading'>;

/** A word of the language that the learner learns, with its reading if the learner wants to see it. */
export const LearnWordText = (props: Props) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const hideLanguageReading = useSelector(selectShouldHideLanguageReadingText);
  if (!langPairCode) return null;
  return (
    <WordText
      {...props}
      languageCode={getLearnLanguage(langPairCode)}
      hideLanguageReading={hideLanguageReading}
    />
  );
};
