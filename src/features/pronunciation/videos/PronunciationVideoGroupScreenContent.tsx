/*
 * Lays out a lesson's videos under a header: first the remaining ones, then, if there are any, the
 * watched ones below a heading with a count. It holds no state and gets both lists ready-made.
 * Taps go back to the caller through selectVideo and goBack.
 */
import type { PronunciationVideoItem } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { GreenTickedCheckboxIconSvg } from '#/ui-kit/drawings/GreenTickedCheckboxIconSvg';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { PronunciationLessonScreenVideoCard } from './PronunciationLessonScreenVideoCard';

type Props = {
  title: string;
  /**
   * Shown in the given order, as is the list of watched videos; nothing is sorted here.
   */
  remainingItemsInLesson: readonly PronunciationVideoItem[];
  completedItemsInLesson: readonly PronunciationVideoItem[];
  selectVideo: (video: PronunciationVideoItem) => void;
  goBack: () => void;
};

export const PronunciationVideoGroupScreenContent = ({
  title,
  remainingItemsInLesson: remaining,
  completedItemsInLesson: completed,
  selectVideo,
  goBack,
}: Props) => {
  // Added to the list's bottom padding, so that the last card can be scrolled clear of the
  // system's bar: an inset of 34 gives 54.
  const { bottom } = useSafeAreaInsets();
  // Completion is passed in by the caller rather than read from the video, so a card always agrees
  // with the section it stands in.
  const renderCard = (video: PronunciationVideoItem, isComplete: boolean) => (
    <PronunciationLessonScreenVideoCard
      key={video.id}
      isComplete={isComplete}
      selectVideo={selectVideo}
      video={video}
    />
  );
  // The section of watched videos, heading included, is missing while nothing has been watched.
  // Its tag counts watched videos against both lists together: 2 watched and 3 remaining give
  // "2/5". With all watched, the section simply follows the header.
  return (
    <View style={styles.screen}>
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        onBackOrCrossButtonPressed={goBack}
        routeName="PronunciationVideoGroup"
        text={title}
      />
      <ScrollView
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}
        showsVerticalScrollIndicator={false}
      >
        {remaining.map((video) => renderCard(video, false))}
        {completed.length > 0 ? (
          <>
            <View style={styles.watched}>
              <GreenTickedCheckboxIconSvg size={24} />
              <Text accessibilityRole="header" style={styles.heading}>
                {t('WATCHED_VIDEOS')}
              </Text>
              <Text style={styles.tag}>
                {`${completed.length}/${completed.length + remaining.length}`}
              </Text>
            </View>
            {completed.map((video) => renderCard(video, true))}
          </>
        ) : null}
      </ScrollView>
    </View>
  );
};

/**
 * The list's paddingBottom, set during rendering, wins over the general padding of 20. The tag
 * hides its overflow because on iOS a Text doesn't otherwise clip its background to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.grey_100 },
  list: { gap: 14, padding: 20 },
  watched: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10 },
  heading: { flex: 1, color: palette.shark, fontFamily: config.font_bold, fontSize: 18 },
  tag: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: palette.green_100,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 14,
    overflow: 'hidden',
  },
});
