/*
 * Draws the home screen's tab bar from a list of tabs and the one that is active. It keeps no
 * state: a press goes to onTabChange, also for the tab that is already active, and the parent
 * decides what follows. Label and drawing come from one table keyed by tab.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { config } from '#/ui-kit/config';
import { HomeIconActiveSvg } from '#/ui-kit/drawings/HomeIconActiveSvg';
import { HomeIconInActiveSvg } from '#/ui-kit/drawings/HomeIconInActiveSvg';
import { MicrophoneFilledSVG } from '#/ui-kit/drawings/MicrophoneFilledSVG';
import { globalStyles } from '#/ui-kit/globalStyles';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import type { HomeTab } from './homeNavigation';

type Props = {
  activeTab: HomeTab;
  tabs: readonly HomeTab[];
  onTabChange: (tab: HomeTab) => void;
};

type TabLook = {
  label: string;
  draw: (isActive: boolean) => ReactNode;
};

/**
 * Keyed by the whole HomeTab union, so a tab added there without a look here fails type checking
 * instead of crashing at looks[tab].label.
 */
const looks: Record<HomeTab, TabLook> = {
  home: {
    label: 'Home',
    draw: (isActive) =>
      isActive ? (
        <HomeIconActiveSvg width={28} height={28} />
      ) : (
        <HomeIconInActiveSvg width={28} height={28} />
      ),
  },
  'pronunciation-feedback': {
    label: 'Pronunciation feedback',
    // Ignores isActive, as profile and settings do, so only the home icon changes with the
    // selection.
    draw: () => <MicrophoneFilledSVG width={18} height={24} fill={palette.shark} />,
  },
  profile: { label: 'Profile', draw: () => <Icon name="user-o" size={26} /> },
  settings: { label: 'Settings', draw: () => <Icon name="sliders" size={26} /> },
};

export const HomeNavTabs = ({ activeTab, tabs, onTabChange }: Props) => {
  // The bottom inset becomes a margin inside the bar, so the white background also fills that
  // strip: with an inset of 34 a tab takes 56 + 34 = 90.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.bar} accessibilityRole="tablist">
      {tabs.map((tab) => (
        <TouchableOpacity
          key={tab}
          accessibilityLabel={looks[tab].label}
          accessibilityRole="tab"
          aria-selected={tab === activeTab}
          onPress={() => onTabChange(tab)}
          style={[styles.tab, { marginBottom: bottom }]}
        >
          {looks[tab].draw(tab === activeTab)}
        </TouchableOpacity>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    ...globalStyles.shadowLight,
    width: config.device_width,
    flexDirection: 'row',
    backgroundColor: palette.white,
    borderTopWidth: 1,
    borderTopColor: palette.grey_200,
  },
  tab: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center' },
});
