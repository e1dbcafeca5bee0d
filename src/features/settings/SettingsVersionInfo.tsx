/*
 * Shows the app's version and build in one line, with the label of the installed update if the
 * store has one.
 */
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { selectCodePushLabel } from '#/state/codePush';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { testIdProps } from '#/ui-kit/testIds';

export const SettingsVersionInfo = () => {
  const updateLabel = useSelector(selectCodePushLabel);
  // Empty parts are dropped before joining, so no stray space remains: 120 and "v7" give "120 v7",
  // 120 alone gives "120".
  const build = [config.app_build_number, updateLabel].filter(Boolean).join(' ');
  return (
    <Text style={styles.line} {...testIdProps('Version')}>
      {t('VERSION_NUMBER', { version: config.app_version, build })}
    </Text>
  );
};

const styles = StyleSheet.create({
  line: { ...getMediumFontForSize(13), marginTop: 20, color: '#8c8c8c', textAlign: 'center' },
});
