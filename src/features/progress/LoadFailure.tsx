/*
 * Centres an error text above a button; the wording is fixed, while the button's label, the text's
 * colour and what a press does come from the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';

type Props = {
  buttonText?: string;
  /**
   * Reaches the error text only; the button is not given it.
   */
  color?: string;
  onPress: () => void;
};

/** In place of what could not be loaded. */
export const LoadFailure = ({ buttonText, color = palette.milano_red, onPress }: Props) => (
  <View style={styles.view}>
    <Text style={[styles.text, { color }]}>{t('UNEXPECTED_ERROR_MESSAGE')}</Text>
    <TavrelButton
      text={buttonText}
      size="medium"
      containerStyle={styles.button}
      onPress={onPress}
    />
  </View>
);

/**
 * The view can only centre itself in a parent that gives it height, as the growing scroll content
 * of LoadedScreen does.
 */
const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 30, padding: 24 },
  text: { fontFamily: config.font_medium, fontSize: 22, lineHeight: 30, textAlign: 'center' },
  button: { width: '60%' },
});
