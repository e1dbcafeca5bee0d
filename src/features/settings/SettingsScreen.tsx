/*
 * Stacks the sections of the settings in one scrolling list below a header. The screen works out
 * once whether navigating is allowed and hands that to the sections that take it, while the
 * language pair goes to the header and the attribution. A route parameter is passed through to the
 * preferences, and the debug section is added only in dev mode.
 */
import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { useModalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { config } from '#/ui-kit/config';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { SettingsDebugSection } from './developer/SettingsDebugSection';
import { SettingsLanguageSettingsSection } from './language/SettingsLanguageSettingsSection';
import { SettingsPreferencesSection } from './preferences/SettingsPreferencesSection';
import { SettingsAboutSection } from './SettingsAboutSection';
import { SettingsAdvancedToolsSection } from './SettingsAdvancedToolsSection';
import { SettingsAttributionSection } from './SettingsAttributionSection';
import { SettingsAuthenticationDetailsSection } from './SettingsAuthenticationDetailsSection';
import { SettingsVersionInfo } from './SettingsVersionInfo';
import { SettingsSupportSection } from './support/SettingsSupportSection';

/**
 * The screen can be opened with no parameters at all, so both levels are optional.
 */
type Props = {
  route: { params?: { openLocalPushNotificationTimeModal?: boolean } };
};

/**
 * The default `{}` lets `params` be read below when the route has none; the preferences then get
 * undefined.
 */
export const SettingsScreen = ({ route: { params = {} } }: Props) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const { currentModal } = useModalApi();
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  // False while a modal is up or another screen has the focus, so a second tap during a transition
  // doesn't open a screen twice.
  const canNavigate = !currentModal && isFocused;

  // Stands after all the hooks, since React needs the same hooks to run at every render, with or
  // without a language pair.
  if (!langPairCode) return null;
  // The bottom inset is added to the padding of the list so that its last line can be scrolled
  // clear of the system's edge: an inset of 34 gives 54.
  return (
    <View style={styles.screen}>
      <MainHeader
        text="Settings"
        showBackButton
        langPairCode={langPairCode}
        backgroundColor={palette.catskill_white}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={{ paddingBottom: 20 + bottom }}
      >
        <SettingsAboutSection canNavigate={canNavigate} />
        <SettingsLanguageSettingsSection canNavigate={canNavigate} />
        <SettingsAttributionSection langPairCode={langPairCode} />
        <SettingsPreferencesSection
          openLocalPushNotificationTimeModal={params.openLocalPushNotificationTimeModal}
        />
        <SettingsSupportSection canNavigate={canNavigate} />
        <SettingsAdvancedToolsSection />
        <View style={styles.gap} />
        <SettingsAuthenticationDetailsSection />
        <SettingsVersionInfo />
        {config.isDevMode ? <SettingsDebugSection canNavigate={canNavigate} /> : null}
      </ScrollView>
    </View>
  );
};

/**
 * `gap` comes on top of the next section's own margin, and margins don't collapse in React Native:
 * 20 and 20 set the account rows 40 scaled units apart from the tools.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.catskill_white },
  gap: { height: verticalScale(20) },
});
