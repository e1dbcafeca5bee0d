/*
 * Two cards that lead to word features, built on the same rounded card with a fixed title, icon
 * and test id, while the caller supplies the language pair, press handler and style.
 */
import type { RightRoundedCardItemProps } from '@tavrel/ui-kit/src/RightRoundedCard';
import { t } from '#/texts/i18n';
import { SearchForSentencesTileIconSvg } from '#/ui-kit/drawings/SearchForSentencesTileIconSvg';
import { WordsNavSvg } from '#/ui-kit/drawings/WordsNavSvg';
import { RightRoundedCardItem } from '#/ui-kit/RightRoundedCardItem';

type Props = Pick<RightRoundedCardItemProps, 'langPairCode' | 'onPress' | 'style'>;

const ICON_SIZE = 80;

/**
 * The subtitle appears only for a positive count: 3 gives the text for three remaining sets, while
 * 0, also the default, leaves the card with its title alone.
 */
export const WordSetsCard = ({
  remainingCount = 0,
  ...props
}: Props & { remainingCount?: number }) => (
  <RightRoundedCardItem
    {...props}
    title={t('WORD_LISTS')}
    subtitle={remainingCount > 0 ? t('SETS_REMAINING', { count: remainingCount }) : undefined}
    icon={<WordsNavSvg width={ICON_SIZE} height={ICON_SIZE} />}
    testIdPrefix="WordSets"
  />
);

export const WordLookUpCard = (props: Props) => (
  <RightRoundedCardItem
    {...props}
    title={t('WORD_LOOKUP.cardTitle')}
    icon={<SearchForSentencesTileIconSvg width={ICON_SIZE} height={ICON_SIZE} />}
    testIdPrefix="SearchForWords"
  />
);
