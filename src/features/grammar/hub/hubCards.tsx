/*
 * Makes the cards of the hub out of one factory, which fixes the test id, title, picture and
 * picture size of a card and leaves the rest to props. The factory accepts more props than most
 * cards want, so the declared type of an exported card narrows what a caller may pass.
 */
import type { LanguagePairCode } from '@tavrel/models';
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { CustomSentenceSVG } from '#/ui-kit/drawings/CustomSentenceSVG';
import { GrammarArticlesTileIconSvg } from '#/ui-kit/drawings/GrammarArticlesTileIconSvg';
import { GrammarGuideIconSvg } from '#/ui-kit/drawings/GrammarGuideIconSvg';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { SearchForSentencesTileIconSvg } from '#/ui-kit/drawings/SearchForSentencesTileIconSvg';
import { SentenceSetsTileIconSvg } from '#/ui-kit/drawings/SentenceSetsTileIconSvg';
import { TopicsUnlockedTileIconSvg } from '#/ui-kit/drawings/TopicsUnlockedTileIconSvg';
import { RightRoundedCardItem } from '#/ui-kit/RightRoundedCardItem';

type CardProps = {
  langPairCode: LanguagePairCode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The title comes as a function so that `t` runs at each render; a plain string would keep the
 * language that was set when the module loaded. The props are spread first, so a caller can't
 * replace the icon, test id or title. The size is both width and height of the picture.
 */
const createCard =
  (
    testIdPrefix: string,
    getTitle: () => string,
    Picture: ComponentType<PictureDrawingProps>,
    size = 80,
  ) =>
  (props: CardProps & { hasNewIndicator?: boolean; subtitle?: string }) => (
    <RightRoundedCardItem
      {...props}
      icon={<Picture width={size} height={size} />}
      testIdPrefix={testIdPrefix}
      title={getTitle()}
    />
  );

/**
 * Kept inside the module: callers give a number of sets, and only `SentencesCard` turns it into a
 * subtitle.
 */
const SetsCard = createCard('SentenceSets', () => t('SENTENCE_SETS'), SentenceSetsTileIconSvg);

/**
 * A count of 0 is treated like a missing one and gives no subtitle, while 3 gives the translated
 * text with `count` 3.
 */
export const SentencesCard = ({
  remainingCount,
  ...card
}: CardProps & { remainingCount?: number }) => (
  <SetsCard
    {...card}
    subtitle={remainingCount ? t('SETS_REMAINING', { count: remainingCount }) : undefined}
  />
);

export const ExploreCard: ComponentType<CardProps> = createCard(
  'SearchForSentences',
  () => t('EXPLORE.Header'),
  SearchForSentencesTileIconSvg,
);

export const GrammarGuideTile: ComponentType<CardProps> = createCard(
  'GrammarGuide',
  () => t('GRAMMAR_GUIDE'),
  GrammarGuideIconSvg,
  76,
);

export const AddYourContentCard: ComponentType<CardProps> = createCard(
  'AddYourContent',
  () => t('HOME_LEARN_ON_YOUR_OWN.custom_sentence'),
  CustomSentenceSVG,
  75,
);

/**
 * The indicator is optional in the factory but required here, so a caller can't forget to decide
 * on it.
 */
export const GrammarArticlesTile: ComponentType<CardProps & { hasNewIndicator: boolean }> =
  createCard('GrammarArticles', () => t('GRAMMAR_ARTICLES'), GrammarArticlesTileIconSvg);

export const EverydayTopicsCard: ComponentType<CardProps> = createCard(
  'EverydayTopicsTileId',
  () => t('HOME_LEARN_ON_YOUR_OWN.topics'),
  TopicsUnlockedTileIconSvg,
);
