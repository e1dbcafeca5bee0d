/*
 * Draws an arrow with a label and also listens for the back press that `useBackButton` reports.
 * Both lead to the same `onPress`, so a screen needs only one handler for leaving.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { t } from '#/texts/i18n';
import { config, scaleAmount } from './config';
import { BackSVG } from './drawings/BackSVG';
import { useBackButton } from './useBackButton';

type Props = {
  onPress?: () => void;
  _accessibilityLabel?: string;
  _accessible?: boolean;
  _testID?: string;
};

export const BackButton = ({ onPress, _accessibilityLabel, _accessible, _testID }: Props) => {
  // The result tells whether the press was dealt with. Without `onPress` it is false, so that this
  // button doesn't swallow a press that it can't act on.
  useBackButton(() => {
    onPress?.();
    return onPress !== undefined;
  });

  return (
    <TouchableOpacity
      accessibilityLabel={_accessibilityLabel}
      accessibilityRole="button"
      accessible={_accessible}
      onPress={onPress}
      style={styles.row}
      testID={_testID}
    >
      <BackSVG width={16 * scaleAmount} height={16 * scaleAmount} />
      <Text style={styles.text}>{t('BACK')}</Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    height: 93 * scaleAmount,
    paddingLeft: 26 * scaleAmount,
    gap: 9 * scaleAmount,
  },
  text: {
    fontFamily: config.font,
    fontSize: 12 * scaleAmount,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
  },
});
