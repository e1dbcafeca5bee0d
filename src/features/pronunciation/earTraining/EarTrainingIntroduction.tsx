/*
 * Shows the page that precedes an ear training task: two paragraphs, each followed by a drawing,
 * and a button to start. The task number selects one of two fixed sets of texts and drawings, so
 * consecutive tasks alternate between them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { EarTrainingIntroductionMouthBubblesSvg } from '#/ui-kit/drawings/EarTrainingIntroductionMouthBubblesSvg';
import { EarTrainingIntroductionMouthLettersSvg } from '#/ui-kit/drawings/EarTrainingIntroductionMouthLettersSvg';
import { EarTrainingIntroductionTalkingGirlSvg } from '#/ui-kit/drawings/EarTrainingIntroductionTalkingGirlSvg';
import { EarTrainingIntroductionThinkingGirlSvg } from '#/ui-kit/drawings/EarTrainingIntroductionThinkingGirlSvg';
import { verticalScale } from '#/ui-kit/scaling';
import {
  FullScreenConfirmation,
  fullScreenConfirmationStyles,
} from '../miniReview/FullScreenConfirmation';

type Props = { taskNumber: number; onProceed: () => void; onBack: () => void };

/**
 * Texts and drawings belong together as one set. The heights are unscaled and go through
 * verticalScale when rendered; both sets need the same keys, since the component destructures
 * whichever it gets.
 */
const oddTask = {
  first: 'EAR_TRAINING_START_FIRST_PARAGRAPH.1',
  FirstDrawing: EarTrainingIntroductionMouthLettersSvg,
  firstHeight: 96,
  second: 'EAR_TRAINING_START_SECOND_PARAGRAPH.1',
  SecondDrawing: EarTrainingIntroductionThinkingGirlSvg,
  secondHeight: 157,
} as const;
const evenTask = {
  first: 'EAR_TRAINING_START_FIRST_PARAGRAPH.2',
  FirstDrawing: EarTrainingIntroductionMouthBubblesSvg,
  firstHeight: 145,
  second: 'EAR_TRAINING_START_SECOND_PARAGRAPH.2',
  SecondDrawing: EarTrainingIntroductionTalkingGirlSvg,
  secondHeight: 173,
} as const;

export const EarTrainingIntroduction = ({ taskNumber, onProceed, onBack }: Props) => {
  // Tasks 1 and 3 get the odd set, 2 and 4 the even one; 0, which stands for a name without a
  // number, counts as even. The drawings have capitalised names because JSX would take a lowercase
  // tag for a built-in element.
  const { first, FirstDrawing, firstHeight, second, SecondDrawing, secondHeight } =
    taskNumber % 2 === 1 ? oddTask : evenTask;
  return (
    <FullScreenConfirmation
      buttonAction={onProceed}
      buttonTestId="earTrainingIntroductionConfirmationButton"
      buttonText={t('START_LESSON')}
      onBack={onBack}
      renderContent={() => (
        <View style={[fullScreenConfirmationStyles.textContainerStyle, styles.column]}>
          <Text style={fullScreenConfirmationStyles.textStyle}>{t(first)}</Text>
          <View style={styles.drawing}>
            <FirstDrawing height={verticalScale(firstHeight)} />
          </View>
          <Text style={fullScreenConfirmationStyles.textStyle}>{t(second)}</Text>
          <View style={styles.drawing}>
            <SecondDrawing height={verticalScale(secondHeight)} />
          </View>
        </View>
      )}
    />
  );
};

/**
 * `column` fills the height and spreads paragraphs and drawings evenly, so spare room on tall
 * screens goes between them.
 */
const styles = StyleSheet.create({
  drawing: { flexDirection: 'row', justifyContent: 'center', width: '100%' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', width: '90%' },
});
