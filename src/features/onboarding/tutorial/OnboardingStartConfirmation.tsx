/*
 * Offers the tutorial before it begins: a picture and two texts are centred in the free space,
 * with a start and a skip button beneath. Both presses go to the caller, which decides what
 * follows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImgLoader } from '#/images/ImgLoader';
import { t } from '#/texts/i18n';
import { scale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { onboardingStyles } from './onboardingStyles';

/**
 * Skipping is reported at once, without a question in between; the confirmation popup belongs to
 * leaving with the back button.
 */
type Props = {
  startTutorial: () => void;
  skipTutorial: () => void;
};

export const OnboardingStartConfirmation = ({ startTutorial, skipTutorial }: Props) => {
  // Each inset gets 24 more, so a top inset of 47 gives 71 and a device without insets keeps a
  // margin of 24.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      style={[onboardingStyles.container, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}
    >
      <View style={styles.invitation}>
        <ImgLoader source="onboarding_intro" width={scale(190)} height={scale(143)} />
        <Text accessibilityRole="header" style={onboardingStyles.title}>
          {t('ONBOARDING_LETS_CREATE_FIRST_FLASHCARDS')}
        </Text>
        <Text style={onboardingStyles.message}>
          {t('ONBOARDING_START_CONFIRMATION_PICK_IMAGE_MESSAGE')}
        </Text>
      </View>
      <View style={styles.buttons}>
        <TavrelButton
          onPress={startTutorial}
          size="big"
          text={t('ONBOARDING_START_TUTORIAL_BUTTON')}
        />
        <TavrelButton
          onPress={skipTutorial}
          palette="tertiary"
          size="big"
          text={t('ONBOARDING_SKIP_TUTORIAL_BUTTON')}
        />
      </View>
    </View>
  );
};

/**
 * The invitation takes all height the buttons leave. The buttons stretch because the container
 * centres its children, which would otherwise shrink them to their text.
 */
const styles = StyleSheet.create({
  invitation: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  buttons: { alignSelf: 'stretch', gap: 12 },
});
