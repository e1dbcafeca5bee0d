/*
 * Wraps the picture selector in a screen with a header and tells the opener how the choice ended.
 * A confirmed choice goes to the opener's onImagesSelected, and the screen waits under a cover
 * until that settles before it goes back. Leaving by the header or by a swipe calls onCancel
 * instead.
 */
import { useNavigation } from '@react-navigation/native';
import type { Image } from '@tavrel/models';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logFailure } from '#/services/logFailure';
import { beginErrand } from '#/state/errand';
import { ActivityIndicatorModal } from '#/ui-kit/ActivityIndicatorModal';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { FlashcardImagesSelector } from './FlashcardImagesSelector';
import type { FlashcardImagesSelectorParams } from './FlashcardImagesSelectorParams';

/** The step of making or changing flashcards in which their pictures are chosen. */
export const FlashcardImagesSelectorScreen = ({
  route: { params },
}: {
  route: { params: FlashcardImagesSelectorParams };
}) => {
  // What concerns leaving and finishing is used here; the rest goes on to the selector as it came.
  const {
    comesFromGrammarFlow,
    headerText,
    isCustomSentenceOrWordFlow,
    navigateBackOnFinish = true,
    onCancel,
    onImagesSelected,
    showBackButton = false,
    showCrossButton = true,
    snackbarSuccessMessage,
    ...selector
  } = params;
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const [isFinishing, setIsFinishing] = useState(false);
  const isShown = useRef(true);
  // A ref changes at once, while isFinishing takes effect with the next render, too late to stop a
  // quick second tap.
  const hasConfirmed = useRef(false);
  const latestOnCancel = useRef(onCancel);
  // The listener below is registered once per navigation object, so it reads the present onCancel
  // from here.
  latestOnCancel.current = onCancel;
  const isSwipeOff = comesFromGrammarFlow || isCustomSentenceOrWordFlow;

  useLayoutEffect(() => {
    if (isSwipeOff) navigation.setOptions({ gestureEnabled: false });
  }, [isSwipeOff, navigation]);

  useEffect(() => {
    isShown.current = true;
    const unsubscribe = navigation.addListener('beforeRemove', ({ data }) => {
      // The cancel method below leaves with goBack, which sends GO_BACK, so onCancel isn't called
      // a second time for it.
      if (data.action.type === 'POP') latestOnCancel.current?.();
    });
    return () => {
      isShown.current = false;
      unsubscribe();
    };
  }, [navigation]);

  const cancel = () => {
    onCancel?.();
    if (navigateBackOnFinish) navigation.goBack();
  };

  // Hands the choice over and waits. A failure is logged and the screen stays; after a success it
  // goes back, if asked to, and shows the message.
  const finish = async (images: Image[]) => {
    // A second tap may come before the cover is drawn.
    if (hasConfirmed.current) return;
    hasConfirmed.current = true;
    const isWanted = beginErrand();
    setIsFinishing(true);
    try {
      await onImagesSelected(images);
    } catch (error) {
      // Who opened the screen has told the learner, who may try again from here.
      logFailure('The pictures were not kept', error);
      return;
    } finally {
      // Runs after a failure too, despite the return above, and so makes another try possible.
      hasConfirmed.current = false;
      if (isShown.current) setIsFinishing(false);
    }
    if (!isWanted()) return;
    // If the learner has left already, going back would close some other screen. The message
    // doesn't depend on that.
    if (navigateBackOnFinish && isShown.current) navigation.goBack();
    if (snackbarSuccessMessage) {
      SnackbarAPI.showSnackbar(snackbarSuccessMessage, { marginBottom: insets.bottom });
    }
  };

  return (
    <View style={styles.screen}>
      <MainHeader
        backgroundColor={palette.white}
        routeName="FlashcardImagesSelector"
        showBackButton={showBackButton}
        showCrossButton={showCrossButton}
        text={headerText}
        onBackOrCrossButtonPressed={cancel}
      />
      <FlashcardImagesSelector {...selector} onImagesSelected={finish} />
      {isFinishing ? <ActivityIndicatorModal /> : null}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
