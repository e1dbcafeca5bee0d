/*
 * Shows a learner's coaching sentences in two tabs and leads from a chosen sentence through its
 * pictures and a preview to new flashcards. A state machine holds the data and the current step;
 * the screen picks a view by the machine's state and turns presses into events. The checks return
 * early, so the tabs and the list are what remains when no other state matches. The machine lives
 * as long as the mounted component, which is tied to the language pair.
 */
import { useMachine } from '@xstate/react';
import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { FlashcardImagesSelector } from '#/features/card-making/imageSelector/FlashcardImagesSelector';
import { FlashcardPreview } from '#/features/card-making/preview/FlashcardPreview';
import { ErrorImage } from '#/images/ErrorImage';
import { navigationApi } from '#/navigation/navigationApi';
import { updateQelBootcampLastViewed } from '#/state/preferences';
import { selectIsLearnLanguageRTL, selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { globalStyles } from '#/ui-kit/globalStyles';
import { InfoTip } from '#/ui-kit/InfoTip';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TopTabs } from '#/ui-kit/TopTabs';
import { type CoachingTab, tabFields } from './qelBootcampContext';
import { qelBootcampMachine } from './qelBootcampMachine';
import { SentencesList } from './SentencesList';

/**
 * The keys have to be CoachingTab values, because changeTab casts the key it receives and looks it
 * up in tabFields.
 */
const tabs = [
  { key: 'new', title: 'New' },
  { key: 'created', title: 'Created' },
] as const;
const noSentencesTexts = {
  new: 'QEL_BOOTCAMP_NO_AVAILABLE_NEW_SENTENCES',
  created: 'QEL_BOOTCAMP_NO_AVAILABLE_CREATED_SENTENCES',
} as const;

type HeaderProps = { text: string; onBack: () => void };

const Header = ({ text, onBack }: HeaderProps) => (
  <MainHeader
    backgroundColor={palette.white}
    routeName="QELBootcamp"
    showBackButton
    text={text}
    onBackOrCrossButtonPressed={onBack}
  />
);

/**
 * Going back leaves the screen through the navigation, while trying again is left to the machine.
 */
const ErrorView = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <>
    <Header text="Go Back" onBack={navigationApi.goBack} />
    <View style={styles.error}>
      <ErrorImage />
      <Text style={globalStyles.text.h2}>Oops we encountered an error!</Text>
      <Text style={[globalStyles.text.p, styles.centered]}>
        We were unable to process your request. Please try again later.
      </Text>
      <TavrelButton text="Try Again" size="medium" onPress={onTryAgain} />
    </View>
  </>
);

const CoachingSentences = ({ headerText }: { headerText: string }) => {
  const isRTLLanguage = useSelector(selectIsLearnLanguageRTL);
  const [snapshot, send] = useMachine(qelBootcampMachine);
  const { context } = snapshot;
  const { currentSentence, selectedTab, word } = context;
  // Used by the image and preview steps, where back is an event for the machine. The header above
  // the list leaves the screen instead.
  const goBack = () => send({ type: 'GO_BACK' });

  // Runs once per mount. A change of language pair mounts the component again, so the time is then
  // stored anew.
  useEffect(() => {
    store.dispatch(updateQelBootcampLastViewed(DateTime.now().toISO()));
  }, []);

  // These two states replace the whole screen. Loading a further page is a state of its own,
  // 'subsequentFetchInprogress', which is not caught here, so the list stays visible meanwhile.
  if (snapshot.matches('fetching') || snapshot.matches('addingFlashcards')) {
    return <LoadingScreen />;
  }
  if (snapshot.matches('error')) {
    return <ErrorView onTryAgain={() => send({ type: 'TRY_AGAIN' })} />;
  }
  if (snapshot.matches('imageSelection')) {
    // The word is undefined when none of the sentence's words equals its learn word. The header is
    // outside that check, so there is still a way back.
    return (
      <>
        <Header text={t('VOCAB')} onBack={goBack} />
        {word ? (
          <FlashcardImagesSelector
            infoTipText={t('CREATE_SENTENCE_FLASHCARDS')}
            onImagesSelected={(images) => send({ type: 'ADD_IMAGES', images })}
            selectedImages={word.images}
            selectImagesButtonText={t('ADD_IMAGES')}
            sentence={currentSentence}
            shouldAutoPlayAudio
            word={word}
          />
        ) : null}
      </>
    );
  }
  if (snapshot.matches('flashcardPreview')) {
    return word ? (
      <FlashcardPreview
        isRTLLanguage={isRTLLanguage}
        onAddCards={(flashcardTypes) => send({ type: 'ADD_WORD_FLASHCARDS', flashcardTypes })}
        onClose={goBack}
        sentence={currentSentence}
        vocabularyCardAvailable
        word={word}
        wordOrderCardAvailable
      />
    ) : null;
  }

  const changeTab = (key: string, previousKey: string) => {
    // Without this check, a repeated press on the open tab could ask for another page.
    if (key === previousKey) return;
    const tab = key as CoachingTab;
    // Asks for the next page on a switch to any tab that is not complete, even if it has sentences
    // already. The event names its tab, because the selected one changes only with the event after
    // it.
    if (!context[tabFields[tab].isComplete]) send({ type: 'LOAD_MORE_SENTENCES', tab });
    send({ type: 'SELECT_TAB', tab });
  };
  // The key gives each tab a list of its own, so that no scroll position or other list state
  // carries over. Sentences under 'created' get no long press handler, since reporting is meant
  // for new ones.
  return (
    <>
      <Header text={headerText} onBack={navigationApi.goBack} />
      <TopTabs initialKey={selectedTab} items={tabs} onChanged={changeTab} />
      <InfoTip text={t('SENTENCE_PICKER_CHOOSE_SENTENCE_INFO_TIP')} />
      <Text style={[globalStyles.text.h2, styles.heading]}>{t('QEL_BOOTCAMP_HEADING')}</Text>
      <SentencesList
        key={selectedTab}
        isRTLLanguage={isRTLLanguage}
        loading={snapshot.matches('subsequentFetchInprogress')}
        noSentencesText={t(noSentencesTexts[selectedTab])}
        onEndReached={() => send({ type: 'LOAD_MORE_SENTENCES', tab: selectedTab })}
        onLongPressSentence={
          selectedTab === 'new'
            ? (sentenceId) => send({ type: 'LONG_PRESS_SENTENCE', sentenceId })
            : undefined
        }
        onPressSentence={(sentenceId) => send({ type: 'SELECT_SENTENCE', sentenceId })}
        reachedEnd={context[tabFields[selectedTab].isComplete]}
        sentences={context[tabFields[selectedTab].sentences]}
      />
    </>
  );
};

/** The sentences of the learner's coaching course, and what they have made of them. */
export const QELBootcampScreen = ({ route }: { route: { params: { headerText: string } } }) => {
  // Without a language pair nothing is shown and no machine starts. Another pair changes the key,
  // which discards the machine with its loaded pages and starts a fresh one.
  const langPairCode = useSelector(selectUserLanguagePairCode);
  return langPairCode ? (
    <View style={styles.screen}>
      <CoachingSentences key={langPairCode} headerText={route.params.headerText} />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  heading: { paddingHorizontal: 25, paddingVertical: 15, textAlign: 'left' },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 30 },
  centered: { textAlign: 'center' },
});
