import { StyleSheet } from 'react-native';
import { config } from './config';
import { palette } from './palette';

/** The contents of sheets that the learner may choose not to see again. */
export const dismissibleModalContentStyles = StyleSheet.create({
  text: {
    flexGrow: 0,
    color: palette.gunpowder,
    fontFamily: config.font_medium,
    fontSize: 18,
    lineHeight: 22,
    textAlign: 'center',
  },
  wrapper: { width: 260 },
});
