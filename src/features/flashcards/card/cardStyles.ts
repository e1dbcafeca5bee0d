/*
 * Holds the styles shared by the parts of a card. The shadow properties draw the shadow on iOS and
 * elevation does so on Android, so a change of depth needs both. The overlay repeats the card's
 * radius of 10 to match its corners.
 */
import { StyleSheet } from 'react-native';
import { palette } from '#/ui-kit/palette';

export const cardStyles = StyleSheet.create({
  card: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
    borderRadius: 10,
    elevation: 3,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 4,
  },
  cardContainer: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  flashcard: { position: 'absolute', width: '100%', height: '100%' },
  overlay: {
    position: 'absolute',
    zIndex: 100,
    width: '100%',
    height: '100%',
    backgroundColor: palette.white,
    borderRadius: 10,
  },
});
