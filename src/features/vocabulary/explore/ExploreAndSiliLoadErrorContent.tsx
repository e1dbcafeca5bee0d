/*
 * Shows the load error message with its picture, leaving the spacing to the caller through style.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { BackgroundImageWithText } from './BackgroundImageWithText';

export const ExploreAndSiliLoadErrorContent = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <BackgroundImageWithText image="explore_search_error" text={t('EXPLORE.Error')} style={style} />
);
