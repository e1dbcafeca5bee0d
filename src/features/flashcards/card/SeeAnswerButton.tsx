import { StyleSheet, View } from 'react-native';
import { t } from '#/app-shell/i18n';
import { AttentionLevel, Palette, TavrelButton } from '#/ui-kit/TavrelButton';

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
        onPress={onPress}
      />
    ) : (
      <TavrelButton
        size="small"
        attentionLevel={AttentionLevel.TWO}
        text={t('REVIEW_SEE_ANSWER')}
        testId="SeeAnswerButton"
        containerStyle={styles.button}
        onPress={onPress}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  strip: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  button: { width: 'auto', paddingHorizontal: 16 },
});
