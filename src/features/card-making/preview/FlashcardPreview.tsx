/*
 * Keeps two pieces of state, the switches for the kinds and the card type in view, and derives the
 * list of cards from the switches on each render. That list feeds the carousel, the count on the
 * button and the types handed to onAddCards, so the three cannot disagree. Presses in the control
 * panel change the switches, swipes in the carousel change the type in view, and the panel's bar
 * follows both. The word order preference is read straight from the store at chosen moments, not
 * subscribed to.
 */
import type { AnySentence } from '@tavrel/models';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  selectAreWordOrderFlashcardsEnabled,
  selectHasDismissedWordOrderFlashcardsModal,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { ElevatedContainer } from '#/ui-kit/ElevatedContainer';
import { InfoTip } from '#/ui-kit/InfoTip';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { FlashcardsControlPanel } from './FlashcardsControlPanel';
import {
  type FlashcardKind,
  flashcardKinds,
  getCardTypes,
  kindTitles,
  type PreviewCardType,
} from './flashcardKinds';
import { HighlightedAddText } from './HighlightedAddText';
import { openDeactivateWordOrderModal } from './openDeactivateWordOrderModal';
import { PreviewCarousel } from './PreviewCarousel';
import { PreviewMapper } from './PreviewMapper';
import type { PreviewWord } from './previewRecords';

export type FlashcardPreviewProps = {
  word: PreviewWord;
  /**
   * Whether a sentence is given decides which card types a kind stands for: without one,
   * vocabulary gives PIC_TO_WORD and WORD_TO_PIC instead of the sentence cards.
   */
  sentence?: AnySentence;
  isRTLLanguage?: boolean;
  vocabularyCardAvailable?: boolean;
  wordOrderCardAvailable?: boolean;
  rootWordCardAvailable?: boolean;
  /**
   * Receives the types in the order of flashcardKinds, whatever order the switches were pressed
   * in.
   */
  onAddCards: (types: PreviewCardType[]) => void;
  onClose: () => void;
};

type Switches = Record<FlashcardKind, boolean>;

/**
 * Reads the preference at the moment of the call. A change while the preview is open does not move
 * the switches, but the next call sees it.
 */
const areWordOrderCardsWanted = () => selectAreWordOrderFlashcardsEnabled(store.getState());

/** Shows the cards that are about to be made, and lets the learner leave kinds of them out. */
export const FlashcardPreview = ({
  word,
  sentence,
  isRTLLanguage,
  vocabularyCardAvailable = false,
  wordOrderCardAvailable = false,
  rootWordCardAvailable = false,
  onAddCards,
  onClose,
}: FlashcardPreviewProps) => {
  const insets = useSafeAreaInsets();
  const available: Switches = {
    vocabulary: vocabularyCardAvailable,
    wordOrder: wordOrderCardAvailable,
    dictionaryForm: rootWordCardAvailable,
  };
  // Taken once at mount and never set again, so it still tells how the switches began after the
  // learner has changed them. A kind that is available starts on, except word order, which also
  // needs the preference.
  const [initiallyOn] = useState<Switches>(() => ({
    ...available,
    wordOrder: wordOrderCardAvailable && areWordOrderCardsWanted(),
  }));
  const [isOn, setIsOn] = useState(initiallyOn);
  // A ref, because nothing drawn depends on it. It lasts as long as this mounted preview, so
  // opening the preview again allows another offer.
  const hasOfferedDeactivation = useRef(false);

  const getTypes = (kind: FlashcardKind) => getCardTypes(kind, sentence !== undefined);
  // Filtering flashcardKinds instead of the switches keeps the order fixed. With a sentence and
  // all kinds on, this gives two vocabulary cards, one word order card and two dictionary form
  // cards.
  const getChosenTypes = (switches: Switches) =>
    flashcardKinds.filter((kind) => switches[kind]).flatMap(getTypes);
  const cardTypes = getChosenTypes(isOn);
  // Undefined when no kind is on at mount, for instance when only word order is available and the
  // preference is off.
  const [currentType, setCurrentType] = useState(cardTypes[0]);

  const offerDeactivationOnce = () => {
    // The offer makes sense only if word order cards were on from the start and the preference
    // still asks for them. Someone who switched them on just for this word is not asked.
    if (hasOfferedDeactivation.current || !initiallyOn.wordOrder || !areWordOrderCardsWanted()) {
      return;
    }
    if (selectHasDismissedWordOrderFlashcardsModal(store.getState())) return;
    hasOfferedDeactivation.current = true;
    openDeactivateWordOrderModal();
  };

  const toggle = (kind: FlashcardKind) => {
    const next = { ...isOn, [kind]: !isOn[kind] };
    const nextTypes = getChosenTypes(next);
    // At least one card has to stay, so switching off the last kind leaves everything as it was.
    // This returns before any state is set and before the offer.
    if (nextTypes.length === 0) return;
    setIsOn(next);
    // The card in view stays if it is still in the list. Otherwise the first card takes over: with
    // all kinds on and WORD_ORDER in view, switching word order off moves to WORD_TO_SENTENCE. It
    // also fills the gap when nothing was on before.
    if (!currentType || !nextTypes.includes(currentType)) setCurrentType(nextTypes[0]);
    if (kind === 'wordOrder' && !next.wordOrder) offerDeactivationOnce();
  };

  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <MainHeader
        backgroundColor={palette.white}
        showBackButton
        text={t('SENTENCE_PICKER_FLASHCARDS_PREVIEW.header')}
        onBackOrCrossButtonPressed={() => onClose()}
      />
      <InfoTip containerStyle={styles.tip} text={t('SENTENCE_PICKER_FLASHCARDS_PREVIEW.info')} />
      <FlashcardsControlPanel
        currentSelection={currentType}
        data={flashcardKinds.map((kind) => ({
          title: t(kindTitles[kind]),
          types: getTypes(kind),
          available: available[kind],
          enabled: isOn[kind],
          onToggle: () => toggle(kind),
        }))}
      />
      <View style={styles.cards}>
        <View style={[StyleSheet.absoluteFill, styles.waiting]}>
          <Spinner />
        </View>
        <PreviewCarousel
          // Another choice of cards starts a new carousel, all cards on their fronts.
          key={cardTypes.join()}
          firstCard={Math.max(0, cardTypes.indexOf(currentType!))}
          onCardChanged={(index) => setCurrentType(cardTypes[index])}
          cards={cardTypes.map((type) => (
            <PreviewMapper
              key={type}
              type={type}
              word={word}
              sentence={sentence}
              isRTLLanguage={isRTLLanguage}
              numberOfSelectedFlashcards={cardTypes.length}
            />
          ))}
        />
      </View>
      <ElevatedContainer containerStyle={styles.footer}>
        <TavrelButton
          size="big"
          disabled={cardTypes.length === 0}
          testId="AddCards"
          onPress={() => onAddCards(cardTypes)}
        >
          <HighlightedAddText count={cardTypes.length} style={styles.addText} />
        </TavrelButton>
      </ElevatedContainer>
    </View>
  );
};

/**
 * The waiting layer covers the whole card area and comes before the carousel in the tree, so the
 * cards are drawn over the spinner.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%', alignItems: 'center' },
  tip: { backgroundColor: palette.catskill_white },
  cards: { flex: 1, width: '100%', backgroundColor: colorNames.alabaster },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  footer: { paddingHorizontal: 50 },
  addText: { color: palette.shark, fontFamily: config.font_medium, fontSize: 14 },
});
