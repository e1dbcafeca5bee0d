/*
 * Lays out the hub as a header above a body that shows one of three things: a loading screen, an
 * error message or the sections. The header stays in place in all three cases, so the learner can
 * go back even while loading or after a failure. Apart from the back handler, the props go to the
 * body, which passes the select callbacks and the hiding flags on to the sections.
 */
import type { PronunciationSectionsData } from '@tavrel/utils';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { palette } from '#/ui-kit/palette';
import { MainHeaderWithFlagFromStore } from './MainHeaderWithFlagFromStore';
import type { PronunciationSelectCallbacks } from './PronunciationGroupsOrTasksList';
import { PronunciationSectionsAndContent } from './PronunciationSectionsAndContent';

type Props = PronunciationSelectCallbacks & {
  error: boolean;
  loading: boolean;
  screenSectionsData: PronunciationSectionsData;
  shouldHideBasicsOfSpellingSection: boolean;
  shouldHideEarTrainingSection: boolean;
  onBackButtonPressed: () => void;
};

const Body = ({
  error,
  loading,
  screenSectionsData,
  ...props
}: Omit<Props, 'onBackButtonPressed'>) => {
  // Loading is tested before the error, so a renewed fetch shows the loading screen even if the
  // earlier error is still set.
  if (loading) return <LoadingScreen style={styles.fill} />;
  if (error) {
    return (
      <View style={[styles.fill, styles.centered]}>
        <Text style={styles.error}>{t('UNEXPECTED_ERROR_MESSAGE')}</Text>
      </View>
    );
  }
  // Empty data isn't treated as an error here; the sections component has its own message for it.
  return (
    <View style={[styles.fill, styles.sections]}>
      <PronunciationSectionsAndContent
        {...props}
        pronunciationScreenSectionsData={screenSectionsData}
      />
    </View>
  );
};

export const PronunciationScreenContent = ({ onBackButtonPressed, ...props }: Props) => (
  <View style={styles.screen}>
    <MainHeaderWithFlagFromStore
      backgroundColor={palette.white}
      onBackOrCrossButtonPressed={onBackButtonPressed}
      routeName="Pronunciation"
      showBackButton
      text={t('PRONUNCIATION')}
    />
    <Body {...props} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: config.color_off_white },
  fill: { flex: 1 },
  centered: { alignItems: 'center', justifyContent: 'center', padding: 25 },
  sections: { backgroundColor: palette.white },
  error: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 18,
    textAlign: 'center',
  },
});
