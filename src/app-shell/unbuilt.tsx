/*
 * Draws one page with a short notice and a back button, for use either as a screen or as a modal.
 * The two differ only in how they are left: the screen goes back through the navigator, the modal
 * closes itself through modalApi.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { IdeaPersonSVG } from '#/ui-kit/drawings/IdeaPersonSVG';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import { t } from './i18n';
import { modalApi } from './modalApi';
import { navigationApi } from './navigationApi';

const Page = ({ onBack }: { onBack: () => void }) => (
  <View style={styles.page}>
    <IdeaPersonSVG height={180} />
    <Text style={styles.text}>This page is still being made.</Text>
    <TavrelButton text={t('BACK')} containerStyle={styles.button} onPress={onBack} />
  </View>
);

/** Stands where a screen is still to come; it goes when the last one is there. */
export const UnbuiltScreen = () => <Page onBack={navigationApi.goBack} />;

export const UnbuiltModal = () => {
  // The device's back button must do the same as the button on the page, or the two ways out would
  // part.
  useBackButton(() => {
    modalApi.closeModal();
    // By React Native's convention, true says that the press has been dealt with.
    return true;
  });
  return <Page onBack={modalApi.closeModal} />;
};

/**
 * Declared below Page, which works because the styles are read only when Page is drawn, after the
 * module has run.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: palette.white,
  },
  text: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
  button: { width: 160 },
});
