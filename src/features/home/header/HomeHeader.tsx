/*
 * Draws the white bar at the top of the home screen, with the flag on the left and the icon
 * buttons on the right. The outer component reads the store and the safe area, then passes the
 * pair code and streak down as props.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { selectUserProgressForCurrentLanguage } from '#/state/userProgressSelectors';
import { config } from '#/ui-kit/config';
import { Flag } from '#/ui-kit/Flag';
import { palette } from '#/ui-kit/palette';
import { type HeaderIconsProps, HeaderSubitemMenu } from './HeaderSubitemMenu';

/**
 * Without a pair an empty view takes the flag's place. The row spreads its children apart, so a
 * lone menu would otherwise move to the left edge.
 */
export const HomeHeaderIcons = ({ langPairCode, currentStreak }: HeaderIconsProps) => (
  <View style={styles.row}>
    {langPairCode ? (
      <View style={styles.flag}>
        <Flag langPairCode={langPairCode} width={30} height={30} />
      </View>
    ) : (
      <View />
    )}
    <HeaderSubitemMenu langPairCode={langPairCode} currentStreak={currentStreak} />
  </View>
);

export const HomeHeader = () => {
  // Used as padding, so the white background also fills the area behind the status bar.
  const { top } = useSafeAreaInsets();
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const currentStreak = useSelector(selectUserProgressForCurrentLanguage)?.currentStreak;
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <HomeHeaderIcons langPairCode={langPairCode} currentStreak={currentStreak} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { width: '100%', backgroundColor: palette.white },
  row: {
    width: config.device_width,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    paddingRight: 6,
    borderBottomWidth: 1,
    borderBottomColor: palette.grey_200,
  },
  flag: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: config.color_light_grey,
    overflow: 'hidden',
  },
});
