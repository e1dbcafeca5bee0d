/*
 * Lists the videos of one section under two tabs, unwatched and watched. Videos come from the
 * store, and the screen asks for them on mount if the section has none there. A card opens the
 * player, and finishing the video there starts marking it as watched. While loading, a loading
 * screen replaces the tabs; after a failure with nothing to show, a retry button takes the list's
 * place.
 */
import type { MethodVideosSection, TheMethodVideo } from '@tavrel/models';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual, useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { logFailure } from '#/services/logFailure';
import { fetchMethodVideos } from '#/state/learn';
import {
  selectIsLearnDataError,
  selectIsLoadingLearnData,
  selectTheMethodVideosOfSection,
} from '#/state/learnSelectors';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TopTabs } from '#/ui-kit/TopTabs';
import { getSortedWatchedTheMethodVideos } from './getSortedWatchedTheMethodVideos';
import { handleTheMethodVideoWatched } from './handleTheMethodVideoWatched';
import { NoNewVideosLeft } from './NoNewVideosLeft';
import { PronunciationAndTheMethodNoWatchedVideos } from './PronunciationAndTheMethodNoWatchedVideos';
import { WatchVideoCard } from './WatchVideoCard';

type Props = {
  route: {
    params: {
      /** As the learner reads it. */
      sectionTitle: string;
      /**
       * Picks the videos from the store; the title above is used for the header and the analytics
       * event.
       */
      videoSection: MethodVideosSection;
    };
  };
};

/**
 * The keys are compared as plain strings in the screen, so renaming one here means changing it
 * there too.
 */
const tabs = [
  { key: 'unwatched', title: 'Videos' },
  { key: 'watched', title: 'Watched Videos' },
];

/**
 * Asks for the videos without naming a section. Used both on mount and by the retry button.
 */
const loadVideos = () => store.dispatch(fetchMethodVideos());

const openVideo = (video: TheMethodVideo, sectionTitle: string) => {
  // The section title opens the event's name: 'Videos of ours' gives 'Videos of ours - Video
  // Playback Started'.
  analytics.track(`${sectionTitle} - Video Playback Started`, { title: video.title });
  navigationApi.navigate('Video', {
    video,
    shouldGoBackOnFinish: true,
    // Nothing here waits for the marking, so a rejection is caught and logged instead of being
    // left unhandled.
    onFinish: () =>
      handleTheMethodVideoWatched(video).catch((error) =>
        logFailure('The video was not marked as watched', error),
      ),
  });
};

const NotLoaded = () => (
  <View style={styles.failure}>
    <Text style={styles.failureText}>{t('UNEXPECTED_ERROR_MESSAGE')}</Text>
    <TavrelButton text={t('METRICS.tryAgain')} onPress={loadVideos} />
  </View>
);

export const VideosListScreen = ({ route }: Props) => {
  const { sectionTitle, videoSection } = route.params;
  const { bottom } = useSafeAreaInsets();
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const isLoading = useSelector(selectIsLoadingLearnData);
  const hasFailed = useSelector(selectIsLearnDataError);
  // The selector is made anew on each render, so shallowEqual compares the results item by item: a
  // new array with the same videos causes no extra render. The empty array stands in for a section
  // without a value.
  const videos = useSelector(selectTheMethodVideosOfSection(videoSection), shallowEqual) ?? [];
  // Kept here and not only in TopTabs, which is unmounted during loading; initialKey then gives it
  // back the tab that was open.
  const [tab, setTab] = useState('unwatched');

  // Once: a section may well be empty.
  useEffect(() => {
    // A section that already has videos is shown as it is, without a new request.
    if (videos.length === 0) loadVideos();
  }, []);

  // Must stay below the hooks, which have to run in the same order on each render. The effect
  // above therefore runs even when nothing is shown.
  if (!langPairCode) return null;

  const renderTab = () => {
    // Comes before the empty states, so that a failed load is not taken for 'all watched'. If
    // videos are already there, a failure leaves them visible.
    if (hasFailed && videos.length === 0) return <NotLoaded />;
    const shown =
      tab === 'watched'
        ? getSortedWatchedTheMethodVideos(videos)
        : videos.filter(({ first_view }) => !first_view);
    if (shown.length > 0) {
      return shown.map((video) => (
        <WatchVideoCard
          key={video.id}
          onPress={() => openVideo(video, sectionTitle)}
          video={video}
        />
      ));
    }
    // Reached only with nothing to show: on this tab that means each video is watched or the
    // section is empty.
    if (tab === 'unwatched') return <NoNewVideosLeft />;
    return (
      <PronunciationAndTheMethodNoWatchedVideos
        text={t('THE_METHOD_NO_WATCHED_VIDEOS.description')}
      />
    );
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        onBackOrCrossButtonPressed={navigationApi.goBack}
        routeName="VideosListScreen"
        text={sectionTitle}
      />
      {isLoading ? (
        <LoadingScreen style={styles.loading} />
      ) : (
        <>
          <TopTabs initialKey={tab} items={tabs} onChanged={setTab} />
          <ScrollView contentContainerStyle={styles.list}>{renderTab()}</ScrollView>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: config.color_off_white },
  loading: { flex: 1 },
  list: { gap: 20, padding: 20 },
  failure: { alignItems: 'center', gap: 20, marginTop: 50 },
  failureText: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 16,
    textAlign: 'center',
  },
});
