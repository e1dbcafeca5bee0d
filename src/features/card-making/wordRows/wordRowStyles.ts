import { StyleSheet } from 'react-native';
import { globalStyles } from '#/ui-kit/globalStyles';

/** How far a card slides from the buttons under it. */
export const OPEN_ROW_OFFSET = 160;

export const wordRowStyles = StyleSheet.create({
  buttons: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 5,
    flexDirection: 'row',
    alignItems: 'center',
  },
  card: { ...globalStyles.whiteRoundedCard, ...globalStyles.shadowLight, padding: 0 },
});
