/*
 * Fills the space of a flow that can't go on with a given message and one Close button; how to
 * leave is up to the caller, as onClose goes straight to the button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { wordFlowStyles } from './wordFlowStyles';

/** Says that something is wrong, and lets the learner go. */
export const WordFlowFailure = ({ text, onClose }: { text: string; onClose: () => void }) => (
  <View style={styles.column}>
    <Text style={wordFlowStyles.text}>{text}</Text>
    <TavrelButton size="big" text={t('CLOSE')} onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  column: {
    flex: 1,
    justifyContent: 'center',
    gap: 24,
    padding: 25,
    backgroundColor: palette.white,
  },
});
