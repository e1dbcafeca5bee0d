/*
 * Draws a round-the-clock identical trash button, a square as wide as a card tool is high, and
 * leaves the deleting to the caller's onPress. The caller's style comes last in the list, so it
 * can place the button and round its corners to fit the tool it belongs to.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { TrashSVG } from '#/ui-kit/drawings/TrashSVG';
import { palette } from '#/ui-kit/palette';
import { CARD_TOOL_HEIGHT } from './cardToolStyles';

type Props = { onPress: () => void; style: StyleProp<ViewStyle> };

/** Stands at the left end of a spoken or written answer. */
export const DeleteAnswerButton = ({ onPress, style }: Props) => (
  <TouchableOpacity
    accessibilityLabel={t('DELETE_FLASHCARD.confirmationButton')}
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.button, style]}
  >
    <TrashSVG width={22} height={22} stroke={palette.white} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CARD_TOOL_HEIGHT,
    height: CARD_TOOL_HEIGHT,
    backgroundColor: palette.black,
  },
});
