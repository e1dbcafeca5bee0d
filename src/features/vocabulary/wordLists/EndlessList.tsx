/*
 * Wraps FlatList with paging and a footer that shows loading or the end of the list. The parent
 * owns the pages and the two flags; the list only asks for more through onEndReached. Whether the
 * user has scrolled is the one thing remembered here, and it decides if the closing message may
 * appear.
 */
import { useState } from 'react';
import { FlatList, type FlatListProps, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';

/**
 * The omitted props are set by the component itself, with the item's id as key, so ids must be
 * unique within the list.
 */
type Props<Item> = Omit<FlatListProps<Item>, 'keyExtractor' | 'ListFooterComponent'> & {
  loading: boolean;
  reachedEnd: boolean;
  onEndReached: () => void;
};

const LoadingView = () => (
  <View style={styles.loading}>
    <Text style={styles.loadingText}>{t('MY_FLASHCARDS.loading')}</Text>
    <Spinner color={palette.gunpowder} radius={10} />
  </View>
);

const ReachedEndView = () => (
  <Text style={styles.reachedEnd}>{t('MY_FLASHCARDS.reachedEndMessage')}</Text>
);

/** A list that asks for its next page when its end comes near. */
export const EndlessList = <Item extends { id: string }>({
  loading,
  reachedEnd,
  onEndReached,
  ...list
}: Props<Item>) => {
  // Once true it stays true, also when the data is replaced.
  const [hasDragged, setHasDragged] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const renderFooter = () => {
    // Loading comes first, so the closing message can't show while a page is on its way.
    if (loading) return <LoadingView />;
    // A list too short to scroll would otherwise announce its end right away.
    return reachedEnd && hasDragged ? <ReachedEndView /> : null;
  };
  // Props before the spread are defaults that a caller may change; those after it are fixed.
  return (
    <FlatList
      bounces={false}
      initialNumToRender={10}
      {...list}
      keyExtractor={({ id }) => id}
      ListFooterComponent={
        <View style={[styles.footer, { marginBottom: bottom }]}>{renderFooter()}</View>
      }
      onEndReached={() => {
        // FlatList can report the end again while a page is loading, and this keeps one approach
        // from asking twice. With a threshold of 1, the report comes one visible length before the
        // end.
        if (!loading && !reachedEnd) onEndReached();
      }}
      onEndReachedThreshold={1}
      // Browsers don't tell of the drag, only of what comes of it.
      onScroll={({ nativeEvent }) => nativeEvent.contentOffset.y > 0 && setHasDragged(true)}
      onScrollBeginDrag={() => setHasDragged(true)}
    />
  );
};

const styles = StyleSheet.create({
  footer: { alignItems: 'center', padding: 20 },
  loading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  loadingText: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 16,
    fontWeight: '700',
  },
  reachedEnd: {
    color: colorNames.boulder,
    fontFamily: config.font,
    fontSize: 16,
    textAlign: 'center',
  },
});
