/*
 * Turns a topic id into what a card needs: translated title and subtitle, and an icon. It also
 * filters, because an id outside the supported ones gives undefined, which callers have to deal
 * with.
 */
import type { LanguagePairCode } from '@tavrel/models';
import type { ComponentType } from 'react';
import { isSupportedTopicId, type SupportedTopicId } from '#/services/topics/topics';
import { getTranslatedLearnLanguage } from '#/texts/getTranslatedLearnLanguage';
import { t } from '#/texts/i18n';
import { DatingLifeTopicIconSvg } from '#/ui-kit/drawings/DatingLifeTopicIconSvg';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { RestaurantsTopicIconSvg } from '#/ui-kit/drawings/RestaurantsTopicIconSvg';
import { ShoppingTopicIconSvg } from '#/ui-kit/drawings/ShoppingTopicIconSvg';
import { SocializingTopicIconSvg } from '#/ui-kit/drawings/SocializingTopicIconSvg';
import { TransportTopicIconSvg } from '#/ui-kit/drawings/TransportTopicIconSvg';

type TopicToShow = {
  topicId: SupportedTopicId;
  title: string;
  subtitle: string;
  Svg: ComponentType<PictureDrawingProps>;
};

/**
 * The Record type demands an icon for each supported id, so adding a topic without one does not
 * compile.
 */
const icons: Record<SupportedTopicId, TopicToShow['Svg']> = {
  'dating-life': DatingLifeTopicIconSvg,
  restaurants: RestaurantsTopicIconSvg,
  shopping: ShoppingTopicIconSvg,
  socializing: SocializingTopicIconSvg,
  transport: TransportTopicIconSvg,
};

/**
 * Texts are looked up on each call, not when the module loads, so they follow the language in use
 * at that time.
 */
export const getSupportedTopic = ({
  langPairCode,
  topicId,
}: {
  langPairCode: LanguagePairCode;
  topicId: string;
}): TopicToShow | undefined => {
  // Past this check the compiler knows the id as a supported one, which the text keys and the icon
  // lookup below rely on.
  if (!isSupportedTopicId(topicId)) return undefined;
  // Only the subtitle names the language being learnt.
  const language = getTranslatedLearnLanguage(langPairCode);
  return {
    topicId,
    title: t(`SUPPORTED_TOPICS.${topicId}.title`),
    subtitle: t(`SUPPORTED_TOPICS.${topicId}.subtitle`, { language }),
    Svg: icons[topicId],
  };
};
