/*
 * Puts a header with a back button over a scrolling body, and picks that body from what useLoad
 * answers. A failure is asked about first, then the data, and the dots stand in while there is
 * neither. The failure's button is handed fetchData, so a press goes back to useLoad.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigationApi } from '#/navigation/navigationApi';
import { Dots } from '#/ui-kit/Dots';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { LoadFailure } from './LoadFailure';
import { useLoad } from './useLoad';

type Props<Data> = {
  /** The screen's own name. */
  name: string;
  title?: string;
  tryAgainText?: string;
  load: () => Promise<Data>;
  /**
   * Called with truthy data only: an empty array counts as loaded, while null or 0 leaves the dots
   * in place.
   */
  children: (data: NonNullable<Data>) => ReactNode;
};

/** A page of figures that are loaded as it opens. */
export const LoadedScreen = <Data,>({ name, title, tryAgainText, load, children }: Props<Data>) => {
  // Added to the fixed 24, so an inset of 34 gives 58 of padding below the last row.
  const { bottom } = useSafeAreaInsets();
  const { data, hasFailed, fetchData } = useLoad(name, load);
  return (
    <View style={styles.screen}>
      <MainHeader
        backgroundColor={palette.white}
        showBackButton
        text={title}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      <ScrollView
        alwaysBounceVertical
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        {hasFailed ? (
          <LoadFailure buttonText={tryAgainText} onPress={fetchData} />
        ) : data ? (
          children(data)
        ) : (
          <View style={styles.loading}>
            <Dots color={palette.pastel_green} />
          </View>
        )}
      </ScrollView>
    </View>
  );
};

/**
 * The content's flexGrow makes it at least as tall as the scroll view, which gives the dots room
 * to centre; longer content still scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.catskill_white },
  content: { flexGrow: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
