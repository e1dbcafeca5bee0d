/*
 * Lays out the masterclass page: a header over a drawing, then titles, the sample video, a button
 * to the other videos and a text about them. The video container reports when it enters or leaves
 * fullscreen, and the page keeps its own flag from these reports. While the flag is set,
 * everything but the video is taken away and scrolling stops, so the player can fill the screen.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { BackgroundSvg } from './BackgroundSvg';
import { MasterclassVideoContainer } from './MasterclassVideoContainer';
import { trackUserPlaysMasterclassSampleVideo } from './masterclassTrackers';
import { SwipeLikeButton } from './SwipeLikeButton';
import { viewMasterclassContent } from './viewMasterclassContent';

/** The makers' recorded talks: a sample, and the way to the others. */
export const MasterclassScreen = () => {
  // The bottom inset is used as padding only outside fullscreen, where the video may reach the
  // screen's edge.
  const { bottom } = useSafeAreaInsets();
  // A copy of the container's own flag, changed only through its two callbacks, so the container
  // must call one of them on each change.
  const [isFullscreen, setIsFullscreen] = useState(false);

  // The parts hidden in fullscreen become null in place, so the video container stays the second
  // child of the ScrollView. React therefore keeps it mounted with its state; moving it into a
  // branch of its own would restart the video on each change.
  return (
    <View style={[styles.screen, !isFullscreen && { paddingBottom: bottom }]}>
      {isFullscreen ? null : (
        <>
          <BackgroundSvg width={config.device_width} style={styles.background} />
          <MainHeader
            showBackButton
            backgroundColor={palette.white}
            onBackOrCrossButtonPressed={navigationApi.goBack}
            routeName="Masterclass"
            text={t('BACK')}
          />
        </>
      )}
      <ScrollView
        alwaysBounceVertical
        contentContainerStyle={[styles.content, isFullscreen && styles.fullscreen]}
        scrollEnabled={!isFullscreen}
      >
        {isFullscreen ? null : (
          <>
            <Text accessibilityRole="header" style={styles.title}>
              {t('Masterclass.header')}
            </Text>
            <Text style={styles.subHeader}>{t('Masterclass.subHeader')}</Text>
          </>
        )}
        <MasterclassVideoContainer
          onEnterFullScreen={() => setIsFullscreen(true)}
          onExitFullScreen={() => setIsFullscreen(false)}
          onPlay={trackUserPlaysMasterclassSampleVideo}
        />
        {isFullscreen ? null : (
          <>
            <SwipeLikeButton
              onPress={viewMasterclassContent}
              style={styles.seeAll}
              text={t('Masterclass.seeAllVideos')}
            />
            <View style={styles.about}>
              <Text style={styles.aboutHeading}>{t('Masterclass.aboutHeading')}</Text>
              <Text style={styles.aboutText}>{t('Masterclass.about')}</Text>
            </View>
          </>
        )}
      </ScrollView>
    </View>
  );
};

/**
 * The horizontal padding of 20 on both sides matches the 40 that the video box takes off the
 * device width; change them together. The fullscreen style is applied after content, so its
 * paddingBottom of 0 wins over 30.
 */
const styles = StyleSheet.create({
  screen: { width: config.device_width, flex: 1, backgroundColor: palette.white },
  background: { position: 'absolute', top: verticalScale(150), right: 0, bottom: 0 },
  content: { alignItems: 'center', paddingHorizontal: 20, paddingBottom: 30 },
  fullscreen: { flexGrow: 1, justifyContent: 'center', paddingBottom: 0 },
  title: {
    marginTop: 10,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 30,
    textAlign: 'center',
  },
  subHeader: {
    marginTop: 6,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 18,
    textAlign: 'center',
  },
  seeAll: { backgroundColor: palette.pastel_green },
  about: { alignSelf: 'stretch', gap: 10, marginTop: 30 },
  aboutHeading: { color: palette.shark, fontFamily: config.font_bold, fontSize: 20 },
  aboutText: { color: palette.shark, fontFamily: config.font, fontSize: 16, lineHeight: 23 },
});
