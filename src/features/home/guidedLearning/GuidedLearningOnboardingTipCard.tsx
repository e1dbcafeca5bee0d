/*
 * Welcomes the learner to guided learning with a short text and a close button. The card has no
 * hidden state of its own: closing only writes a flag to user data, and whoever renders it must
 * use that flag to leave it out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';

const dismiss = () =>
  store.dispatch(updateUserAppDataUpstream({ hasDismissedGuidedLearningOnboardingTipCard: true }));

export const GuidedLearningOnboardingTipCard = () => (
  <View style={styles.card}>
    <Text style={styles.text}>
      Welcome to the Tavrel Ombrin app. Look for the blue goal below for what to do next in your
      language learning journey.
    </Text>
    <RoundCloseButton size={24} crossSize={10} onPress={dismiss} style={styles.close} />
  </View>
);

/**
 * The close button reaches 8 + 24 = 32 in from the right edge, exactly the horizontal padding, so
 * the text does not run under it.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 32,
    paddingVertical: 20,
    borderRadius: 16,
    backgroundColor: palette.classic_rose,
  },
  text: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
  },
  close: { position: 'absolute', top: 8, right: 8 },
});
