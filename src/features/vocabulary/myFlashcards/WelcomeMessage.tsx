/*
 * Draws a box with an icon, a title, a text and a button to dismiss it. The title comes in three
 * texts because the middle one is underlined. Nothing is stored here: the box stays until its
 * parent stops rendering it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { MyFlashcardsIconSVG } from '#/ui-kit/drawings/MyFlashcardsIconSVG';
import { palette } from '#/ui-kit/palette';
import { moderateScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';

/**
 * While enableDismiss is false the button is still shown, but pressing it doesn't call onDismiss.
 */
type Props = { enableDismiss: boolean; onDismiss: () => void };

const ICON_SIZE = moderateScale(30);

/** Tells on the first visit what the list is. */
export const WelcomeMessage = ({ enableDismiss, onDismiss }: Props) => (
  <View style={styles.box}>
    <MyFlashcardsIconSVG width={ICON_SIZE} height={ICON_SIZE} />
    <Text style={styles.title}>
      {t('MY_FLASHCARDS.welcomeNotificationMessageTitlePart1')}
      <Text style={styles.underlined}>
        {t('MY_FLASHCARDS.welcomeNotificationMessageTitlePart2')}
      </Text>
      {t('MY_FLASHCARDS.welcomeNotificationMessageTitlePart3')}
    </Text>
    <Text style={styles.body}>{t('MY_FLASHCARDS.welcomeNotificationMessageBody')}</Text>
    <TavrelButton
      containerStyle={styles.button}
      disabled={!enableDismiss}
      onPress={onDismiss}
      palette="secondary"
      size="medium"
      text={t('MY_FLASHCARDS.welcomeNotificationConfirmationButtonText')}
    />
  </View>
);

/**
 * The box takes 40 on either side, half margin and half padding. When it spans a screen 375 wide,
 * that leaves 295 inside, and the button takes 275 of it.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 12,
    margin: 20,
    padding: 20,
    backgroundColor: colorNames.concrete,
    borderRadius: 12,
  },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18, textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  body: { color: palette.shark, fontFamily: config.font, fontSize: 16, textAlign: 'center' },
  button: { width: config.device_width - 100 },
});
