/*
 * Shows a horizontal carousel of section cards and, below it, the entries of the section scrolled
 * to. The scroll position is the only source of the active section: a press on a card merely
 * scrolls, and the resulting scroll events then change the index. That index selects the list
 * below and restarts its entrance animation. Sections that are hidden or have no entries are left
 * out first, so indexes refer to the filtered array, and widths depend on its length.
 */
import type { PronunciationSectionsData } from '@tavrel/utils';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSelector } from 'react-redux';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { cardSnapping } from './cardSnapping';
import {
  PronunciationGroupsOrTasksList,
  type PronunciationSelectCallbacks,
} from './PronunciationGroupsOrTasksList';
import { PronunciationSectionCard } from './PronunciationSectionCard';
import { pronunciationSections } from './pronunciationSections';

type Props = PronunciationSelectCallbacks & {
  pronunciationScreenSectionsData: PronunciationSectionsData;
  shouldHideBasicsOfSpellingSection: boolean;
  shouldHideEarTrainingSection: boolean;
};

/**
 * Serves both as the margin of each card and as the padding of the row, and is part of the
 * interval below.
 */
const MARGIN = 0.05 * config.device_width;
const ENTRANCE_MS = 700;
const ENTRANCE_OFFSET = 30;

/** The kinds of exercise to swipe through, and below them what the middle one has to offer. */
export const PronunciationSectionsAndContent = ({
  pronunciationScreenSectionsData,
  shouldHideBasicsOfSpellingSection,
  shouldHideEarTrainingSection,
  ...callbacks
}: Props) => {
  const language = useSelector(selectActiveLanguage)?.learn_lang ?? '';
  // Holds a card index, not pixels. Most scroll events round to the same index, so they change no
  // state.
  const [scrolledTo, setScrolledTo] = useState(0);
  const list = useRef<ScrollView>(null);
  // The initialiser function creates the animated value once; later renders reuse it.
  const [offset] = useState(() => new Animated.Value(ENTRANCE_OFFSET));
  const isHidden = {
    videos: false,
    ear_training: shouldHideEarTrainingSection,
    pronunce: shouldHideBasicsOfSpellingSection,
  };
  // Finished entries count too, so a section stays visible after everything in it is done.
  const sections = pronunciationSections.filter(({ data, type }) => {
    const { completed, incomplete } = pronunciationScreenSectionsData[data];
    return !isHidden[type] && completed.length + incomplete.length > 0;
  });
  // A single card is wider because no neighbour has to peek in. On a device 400 wide, one card is
  // 360 and several are 296 each; with margins of 20 the interval is 400 or 336.
  const cardWidth = (sections.length === 1 ? 0.9 : 0.74) * config.device_width;
  const interval = cardWidth + 2 * MARGIN;
  // Phones report positions beyond both ends while a list bounces.
  const activeIndex = Math.min(Math.max(scrolledTo, 0), sections.length - 1);

  // Each change of section starts the list anew, 30 lower and transparent. The cleanup stops a
  // running entrance, so quick swipes don't leave two animations on one value.
  useEffect(() => {
    offset.setValue(ENTRANCE_OFFSET);
    const entrance = Animated.timing(offset, {
      toValue: 0,
      duration: ENTRANCE_MS,
      useNativeDriver: true,
    });
    entrance.start();
    return () => entrance.stop();
  }, [activeIndex, offset]);

  // The nearest card wins: with an interval of 336, an offset of 500 gives 1.49 and so index 1.
  // The end of the row also reaches the last card: three cards and 40 of padding in a list 400
  // wide leave 648 to scroll, which is 1.93 and so index 2.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setScrolledTo(Math.round(nativeEvent.contentOffset.x / interval));

  // Has to come after the hooks, whose order must not vary, and before sections is indexed:
  // without sections, activeIndex is -1.
  if (sections.length === 0) {
    return (
      <View style={styles.nothing}>
        <Text style={styles.nothingText}>{t('FEATURE_NOT_AVAILABLE', { language })}</Text>
      </View>
    );
  }
  // One value drives both movement and fading: at 30 the list is invisible, at 15 half visible, at
  // 0 opaque and in place.
  const opacity = offset.interpolate({ inputRange: [0, ENTRANCE_OFFSET], outputRange: [1, 0] });
  return (
    <>
      <View style={styles.carousel}>
        <ScrollView
          ref={list}
          contentContainerStyle={styles.cards}
          decelerationRate="fast"
          horizontal
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
          snapToAlignment="center"
          snapToInterval={interval}
          style={cardSnapping.list}
        >
          {sections.map((section, index) => (
            <PronunciationSectionCard
              key={section.type}
              item={{
                ...section,
                progress: pronunciationScreenSectionsData[section.data].progress,
              }}
              margin={MARGIN}
              // Whoever has a mouse can't swipe.
              onPress={() => list.current?.scrollTo({ x: index * interval })}
              width={cardWidth}
            />
          ))}
        </ScrollView>
      </View>
      <Animated.View style={[styles.list, { opacity, transform: [{ translateY: offset }] }]}>
        <PronunciationGroupsOrTasksList
          {...callbacks}
          activeSection={sections[activeIndex]!.type}
          pronunciationScreenSectionsData={pronunciationScreenSectionsData}
        />
      </Animated.View>
    </>
  );
};

const styles = StyleSheet.create({
  carousel: {
    paddingVertical: verticalScale(16),
    borderBottomWidth: 1,
    borderBottomColor: palette.alto,
  },
  cards: { paddingHorizontal: MARGIN },
  list: { flex: 1 },
  nothing: { flex: 1, justifyContent: 'center', padding: 25 },
  nothingText: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
});
