import { StyleSheet } from 'react-native';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';

/** A page with one message, and what comes next at its foot. */
export const deletionCardStyles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    margin: 20,
    padding: 24,
    borderRadius: 16,
    backgroundColor: palette.white,
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  title: { ...getBoldFontForSize(22), color: palette.shark, textAlign: 'center' },
  text: { ...getMediumFontForSize(17), color: palette.shark, textAlign: 'center' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
