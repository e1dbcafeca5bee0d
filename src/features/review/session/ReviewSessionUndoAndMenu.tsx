/*
 * Draws the undo button of a review session, or nothing at all while canUndoAnswer is false.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { UndoArrowSvg } from '#/ui-kit/drawings/UndoArrowSvg';
import { palette } from '#/ui-kit/palette';

type Props = { canUndoAnswer: boolean; onUndoAnswer: () => void };

export const ReviewSessionUndoAndMenu = ({ canUndoAnswer, onUndoAnswer }: Props) =>
  canUndoAnswer ? (
    <View style={styles.slot}>
      <TouchableOpacity accessibilityRole="button" onPress={onUndoAnswer} style={styles.control}>
        <UndoArrowSvg size={24} />
        <Text style={styles.text}>{t('UNDO')}</Text>
      </TouchableOpacity>
    </View>
  ) : null;

/**
 * The control is taken out of the layout so that it can outgrow its slot: from top -16 and 50
 * high, it reaches 16 above the slot and 14 below it (-16 + 50 - 20). Only the slot's 80 by 20
 * takes up room in the header.
 */
const styles = StyleSheet.create({
  // The header stays as low as without the button, which is larger than it.
  slot: { width: 80, height: 20 },
  control: {
    position: 'absolute',
    top: -16,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    width: 80,
    height: 50,
  },
  text: { marginLeft: 5, color: palette.shark, fontFamily: config.font_medium, fontSize: 16 },
});
