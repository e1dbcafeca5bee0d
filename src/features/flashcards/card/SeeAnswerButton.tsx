/*
 * Shows one of two buttons under a card, depending on which side is up: one leads to the answer,
 * the other, in quieter colours, back to the question. Both call the same onPress, so the owner
 * decides which way to turn.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/i18n';
import { AttentionLevel, Palette, TavrelButton } from '#/ui-kit/TavrelButton';

/** The button is small, and pressed at every card. */
const HIT_SLOP = { top: 14, right: 40, bottom: 14, left: 40 };

/**
 * flipped means that the answer is up, so the button then offers the question.
 */
type Props = { flipped: boolean; onPress: () => void };

/** Turns a card over. */
export const SeeAnswerButton = ({ flipped, onPress }: Props) => (
  <View style={styles.strip}>
    {flipped ? (
      <TavrelButton
        size="small"
        palette={Palette.TERTIARY}
        text={t('REVIEW_SEE_QUESTION')}
        testId="SeeQuestionButton"
        containerStyle={styles.button}
        hitSlop={HIT_SLOP}
        onPress={onPress}
      />
    ) : (
      <TavrelButton
        size="small"
        attentionLevel={AttentionLevel.TWO}
        text={t('REVIEW_SEE_ANSWER')}
        testId="SeeAnswerButton"
        containerStyle={styles.button}
        hitSlop={HIT_SLOP}
        onPress={onPress}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  strip: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  button: { width: 'auto', paddingHorizontal: 16 },
});
