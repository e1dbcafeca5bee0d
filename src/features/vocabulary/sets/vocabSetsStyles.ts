/*
 * Shared layout for the screens with word sets: a full-height background, a loading area that
 * fills it, and a centred column of content.
 */
import { StyleSheet } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';

export const vocabSetsStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorNames.catskill_white },
  loading: { flex: 1, height: 'auto' },
  content: { alignItems: 'center', gap: 10, paddingVertical: 20 },
});
