/*
 * Puts the legal text in a scroll view between two back buttons, so that a reader can leave from
 * either end without scrolling back.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackButton } from '#/ui-kit/BackButton';
import { config, scaleAmount } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { TermsOfService } from './TermsOfService';

type Props = {
  navigation: { goBack: () => void };
};

/** The Terms of Service: one long text to read, and nothing in it to press. */
export const ReviewText = ({ navigation }: Props) => {
  // Both buttons share this handler, which calls the navigation without arguments, whatever a
  // press may hand over.
  const goBack = () => navigation.goBack();
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <BackButton onPress={goBack} />
        <TermsOfService />
        <View style={styles.gap} />
        <BackButton onPress={goBack} />
      </ScrollView>
    </View>
  );
};

/**
 * The minimum height lets the scroll content fill the view even when the text is shorter.
 */
const styles = StyleSheet.create({
  screen: {
    width: config.device_width,
    height: config.device_height,
    justifyContent: 'flex-start',
    backgroundColor: palette.white,
  },
  content: { minHeight: '100%' },
  gap: { height: 40 * scaleAmount },
});
