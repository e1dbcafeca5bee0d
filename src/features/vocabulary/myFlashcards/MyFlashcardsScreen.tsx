/*
 * Shows the learner's flashcard words page by page and turns what they do there into events for
 * one state machine. The machine holds the words and the paging and does the navigating; the
 * component derives its flags from the machine's state and passes them to the list. Whether the
 * welcome message was dismissed comes from the Redux store instead. Fetching starts with the INIT
 * event, which an effect sends after mounting.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { LanguagePairCode } from '@tavrel/models';
import { isLearnLanguageRTL } from '@tavrel/utils/languages';
import { useMachine } from '@xstate/react';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  selectHasDismissedMyFlashcardsWelcomeMessage,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { FlashcardWordsList } from './FlashcardWordsList';
import { myFlashcardWordsMachine } from './myFlashcardWordsMachine';

const MyFlashcards = ({ langPairCode }: { langPairCode: LanguagePairCode }) => {
  const hasDismissedMyFlashcardsWelcomeMessage = useSelector(
    selectHasDismissedMyFlashcardsWelcomeMessage,
  );
  // The input is read once, when the machine is created. A later change of langPairCode wouldn't
  // reach it, which is why the key below remounts the component.
  const [snapshot, send] = useMachine(myFlashcardWordsMachine, { input: { langPairCode } });
  const { hasFetchedAllWords, words } = snapshot.context;
  const isFetchingFirstPage = snapshot.matches('initialFetchInProgress');

  // Hands the machine its own send, which it keeps to report the return from making flashcards.
  // This effect must stay ahead of the focus effect, so that INIT comes first.
  useEffect(() => send({ type: 'INIT', send }), [send]);
  // Not every way back from where flashcards are made says so. Otherwise this is ignored.
  useFocusEffect(useCallback(() => send({ type: 'CREATED_FLASHCARDS' }), [send]));

  return (
    <View style={styles.screen}>
      <MainHeader
        backgroundColor={palette.white}
        routeName="MyFlashcards"
        showBackButton
        text={t('MY_FLASHCARDS.title')}
        onBackOrCrossButtonPressed={() => send({ type: 'GO_BACK' })}
      />
      <FlashcardWordsList
        allowDismissingWelcomeMessage={!isFetchingFirstPage && !snapshot.matches('idle')}
        data={words}
        hasDismissedMyFlashcardsWelcomeMessage={hasDismissedMyFlashcardsWelcomeMessage}
        isRTLLanguage={isLearnLanguageRTL(langPairCode)}
        loading={isFetchingFirstPage || snapshot.matches('subsequentFetchInprogress')}
        onAudioPress={(learnText) => send({ type: 'AUDIO_PLAY_INITIATED', learnText })}
        onDismissWelcomeMessage={() => send({ type: 'DISMISS_WELCOME_MESSAGE' })}
        onEndReached={() => send({ type: 'LOAD_MORE' })}
        onPressCreateFlashcards={() => send({ type: 'CREATE_FLASHCARDS' })}
        reachedEnd={hasFetchedAllWords}
        showLoadingSkelton={isFetchingFirstPage}
        showNoFlashcardsView={snapshot.matches('initialFetchSuccess') && words.length === 0}
      />
    </View>
  );
};

/** All words that the learner has flashcards of, in the language they learn now. */
export const MyFlashcardsScreen = () => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // Without a pair there is nothing to fetch, so no machine is made. A new pair gives a new key,
  // and with it a fresh machine that holds no words of the old language.
  return langPairCode ? <MyFlashcards key={langPairCode} langPairCode={langPairCode} /> : null;
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
