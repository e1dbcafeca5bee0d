import { StyleSheet } from 'react-native';
import { globalStyles } from '#/ui-kit/globalStyles';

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
