/*
 * Shows two scrolling rows of tiles for learning on one's own. Each row takes a fixed list of
 * definitions, drops those whose condition fails for the active language, and puts the most tapped
 * first. A tap raises the tile's count before opening it, and since the order is read from the
 * same state, the tiles can change places afterwards. The number of flashcards due is read once
 * and handed to both rows.
 */
import type { LanguageModule } from '@tavrel/models';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { selectCachedReviewSessionForCurrentLanguage } from '#/features/review/reviewSessionSelectors';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { AnimatedTile } from './AnimatedTile';
import { LearnTile } from './LearnTile';
import { type LearnTileDefinition, learnTilesRow1, learnTilesRow2 } from './learnTiles';
import { getTileTapCountIfMoreThan2, updateTapCount } from './tileTaps';

type RowProps = {
  tiles: readonly LearnTileDefinition[];
  language: LanguageModule;
  flashcardsToReview: number;
};

/** What the learner opens most stands first. */
const TileRow = ({ tiles, language, flashcardsToReview }: RowProps) => {
  // Filtering builds a new array on each run, so shallowEqual is needed to avoid a render after
  // every store change.
  const shown = useSelector((state: RootState) => {
    const getTaps = ({ id }: LearnTileDefinition) => getTileTapCountIfMoreThan2(id, state);
    // Sorting in place is harmless to the shared definitions because filter has already made a
    // copy. Counts of 0, 5 and 3 put the second tile first, then the third, then the first; equal
    // counts keep the order of the definitions.
    return tiles
      .filter(({ condition }) => !condition || condition(language, state))
      .sort((a, b) => getTaps(b) - getTaps(a));
  }, shallowEqual);
  // Tiles are keyed by id, not position, so a tile that changes places stays mounted and does not
  // slide in again from below. Only the review tile gets a pending count.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {shown.map(({ id, getText, Icon, size, open }, index) => (
        <AnimatedTile key={id} index={index}>
          <LearnTile
            text={getText(language)}
            Icon={Icon}
            extraIconProps={{ size, style: styles.picture }}
            pendingItems={id === 'review' ? flashcardsToReview : 0}
            onPress={() => {
              updateTapCount(id);
              open(language);
            }}
          />
        </AnimatedTile>
      ))}
    </ScrollView>
  );
};

export const LearnHomeTiles = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const language = useSelector(selectActiveLanguage);
  // Without a cached review session the count is 0.
  const flashcardsToReview =
    useSelector(selectCachedReviewSessionForCurrentLanguage)?.flashcards.length ?? 0;

  // Placed after both hooks, which must run on every render even while no language is active.
  if (!language) return null;
  const row = { language, flashcardsToReview };
  return (
    <View style={[styles.block, style]}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('HOME_LEARN_ON_YOUR_OWN.header')}
      </Text>
      <TileRow tiles={learnTilesRow1} {...row} />
      <TileRow tiles={learnTilesRow2} {...row} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingTop: 24 },
  heading: {
    marginHorizontal: 16,
    marginBottom: 8,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
  },
  row: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  picture: { alignSelf: 'center' },
});
