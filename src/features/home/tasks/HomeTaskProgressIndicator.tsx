/*
 * Shows how many of the day's tasks are done; both numbers go into one translated text, so each
 * language can set its own word order.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Props = {
  numCompletedTasks: number;
  numTotalTasks: number;
};

export const HomeTaskProgressIndicator = ({ numCompletedTasks, numTotalTasks }: Props) => (
  <Text style={styles.text}>{t('X_OF_Y_TASKS', { x: numCompletedTasks, y: numTotalTasks })}</Text>
);

const styles = StyleSheet.create({
  text: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 15,
    textAlign: 'center',
  },
});
