/*
 * Fills the general no-results screen with the texts and the drawing for a word without
 * translations, and with a button that leads to a custom flashcard. The keyword is shortened
 * before it is put into the description.
 */
import { t } from '#/texts/i18n';
import { SeeItLearnItNoResultsSVG } from '#/ui-kit/drawings/SeeItLearnItNoResultsSVG';
import { NoResultsContent } from './NoResultsContent';

/**
 * Counts the keyword without the dots: one of 32 stays whole, one of 33 is cut to 32 and gets
 * three dots, 35 in all.
 */
const MAX_TERM_LENGTH = 32;

/** What was searched for, short enough to be named in a text. */
export const shortenTerm = (keyword: string): string =>
  keyword.length > MAX_TERM_LENGTH ? `${keyword.slice(0, MAX_TERM_LENGTH)}...` : keyword;

type Props = { keyword: string; onCustomTranslationButtonPressed: () => void };

export const NoTranslationsContent = ({ keyword, onCustomTranslationButtonPressed }: Props) => (
  <NoResultsContent
    errorText={t('SEE_IT_LEARN_IT.no_results.error')}
    text={t('SEE_IT_LEARN_IT.no_results.description', { term: shortenTerm(keyword) })}
    SVGComponent={SeeItLearnItNoResultsSVG}
    buttonText={t('CREATE_CUSTOM_FLASHCARD')}
    onButtonPress={onCustomTranslationButtonPressed}
  />
);
