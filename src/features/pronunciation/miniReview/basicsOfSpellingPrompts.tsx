/*
 * Holds the contents of the spelling review prompts, without any buttons or logic. The
 * introduction lists its steps one under another, while the other two share a layout of one
 * drawing above one paragraph. Shared styles keep them alike, and drawing heights are scaled to
 * the screen.
 */
import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { BasicsOfSpellingCelebratingHands } from '#/ui-kit/drawings/BasicsOfSpellingCelebratingHands';
import { BasicsOfSpellingCoolDude } from '#/ui-kit/drawings/BasicsOfSpellingCoolDude';
import { BasicsOfSpellingHappyFaceWithList } from '#/ui-kit/drawings/BasicsOfSpellingHappyFaceWithList';
import { getContiguousI18NStrings } from '#/ui-kit/getContiguousI18NStrings';
import { MediumAndBoldText } from '#/ui-kit/MediumAndBoldText';
import { verticalScale } from '#/ui-kit/scaling';
import { miniReviewStyles } from './miniReviewStyles';

/**
 * Shown in this order. The keys also serve as React keys, so they must stay distinct; as const
 * keeps them as literal types.
 */
const STEPS = [
  'BASICS_OF_SPELLING_MINI_REVIEW_INTRODUCTION.1',
  'BASICS_OF_SPELLING_MINI_REVIEW_INTRODUCTION.2',
  'BASICS_OF_SPELLING_MINI_REVIEW_INTRODUCTION.3',
] as const;

/**
 * The top margin is added from the second step on: index 0 yields false, which React Native
 * ignores in a style list.
 */
export const MiniReviewPronunciationIntroduction = () => (
  <View style={miniReviewStyles.wrapper}>
    <View style={miniReviewStyles.svgWrapper}>
      <BasicsOfSpellingHappyFaceWithList height={verticalScale(164)} />
    </View>
    {STEPS.map((step, index) => (
      <View
        key={step}
        style={[
          miniReviewStyles.textWrapper,
          index > 0 && miniReviewStyles.textWrapperWithMarginTop,
        ]}
      >
        <Text
          style={[miniReviewStyles.basicText, miniReviewStyles.mediumText, { textAlign: 'left' }]}
        >
          {t(step)}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * The drawing comes as a ready element, so each caller sets its height. The key goes through
 * getContiguousI18NStrings, not straight to t, because MediumAndBoldText takes that function's
 * result.
 */
const DrawingAndParagraph = ({ drawing, textKey }: { drawing: ReactElement; textKey: string }) => (
  <View style={miniReviewStyles.wrapper}>
    <View style={miniReviewStyles.svgWrapper}>{drawing}</View>
    <View style={miniReviewStyles.textWrapper}>
      <MediumAndBoldText
        basicText={miniReviewStyles.basicText}
        text={getContiguousI18NStrings(textKey)}
      />
    </View>
  </View>
);

/**
 * Its drawing is 128 high before scaling, against 164 in the introduction.
 */
export const MiniReviewPronunciationEasierMemorization = () => (
  <DrawingAndParagraph
    drawing={<BasicsOfSpellingCelebratingHands height={verticalScale(128)} />}
    textKey="BASICS_OF_SPELLING_MEMORIZATION"
  />
);

/**
 * The tallest drawing of the three, 173 before scaling, so check this one first when space gets
 * tight.
 */
export const MiniReviewPronunciationImprovement = () => (
  <DrawingAndParagraph
    drawing={<BasicsOfSpellingCoolDude height={verticalScale(173)} />}
    textKey="BASICS_OF_SPELLING_PRONUNCIATION_IMPROVEMENT"
  />
);
