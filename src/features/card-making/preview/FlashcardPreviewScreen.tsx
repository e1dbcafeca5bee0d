/*
 * Puts the preview on a navigation screen: the route's params become its props, apart from two
 * flags that only decide whether the back swipe works.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { FlashcardPreview, type FlashcardPreviewProps } from './FlashcardPreview';

type FlashcardPreviewParams = FlashcardPreviewProps & {
  /** These flows have to hear of every way out, so the back swipe is off in them. */
  comesFromGrammarFlow?: boolean;
  isCustomSentenceOrWordFlow?: boolean;
};

export const FlashcardPreviewScreen = ({
  route,
}: {
  route: { params: FlashcardPreviewParams };
}) => {
  // The flags are taken out here, so the rest can be spread as exactly the preview's props.
  const { comesFromGrammarFlow, isCustomSentenceOrWordFlow, ...preview } = route.params;
  const navigation = useNavigation();
  const isSwipeOff = comesFromGrammarFlow || isCustomSentenceOrWordFlow;

  // A layout effect, so that the gesture is off before the screen is painted. It only ever
  // switches the gesture off; otherwise the navigator's own setting stays.
  useLayoutEffect(() => {
    if (isSwipeOff) navigation.setOptions({ gestureEnabled: false });
  }, [isSwipeOff, navigation]);

  return (
    <View style={styles.screen}>
      <FlashcardPreview {...preview} />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
