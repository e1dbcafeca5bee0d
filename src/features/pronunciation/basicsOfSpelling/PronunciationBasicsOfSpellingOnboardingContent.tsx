/*
 * Lays out the introduction to the spelling lesson, a drawing above a text. It has no props, state
 * or button, so the surrounding screen supplies the way on. The styles come from the mini review,
 * so changing them there changes this view too.
 */
import { View } from 'react-native';
import { BasicsOfSpellingConnectedBrainSvg } from '#/ui-kit/drawings/BasicsOfSpellingConnectedBrainSvg';
import { getContiguousI18NStrings } from '#/ui-kit/getContiguousI18NStrings';
import { MediumAndBoldText } from '#/ui-kit/MediumAndBoldText';
import { verticalScale } from '#/ui-kit/scaling';
import { miniReviewStyles } from '../miniReview/miniReviewStyles';

export const PronunciationBasicsOfSpellingOnboardingContent = () => (
  <View style={miniReviewStyles.wrapper}>
    <View style={miniReviewStyles.svgWrapper}>
      <BasicsOfSpellingConnectedBrainSvg size={verticalScale(147)} />
    </View>
    <View style={miniReviewStyles.textWrapper}>
      <MediumAndBoldText
        basicText={miniReviewStyles.basicText}
        text={getContiguousI18NStrings('BASICS_OF_SPELLING_ONBOARDING')}
      />
    </View>
  </View>
);
