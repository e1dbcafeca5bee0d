/*
 * Plays an endless demonstration of a word row sliding open and shut, under a highlight with a tip
 * and a closing button. One Animated.Value drives the movement. A timer first lets the screen
 * settle, then sets the highlight and starts the loop together; unmounting ends both. The
 * dismissal goes to the parent through the highlight wrapper.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { WordRowCard } from '#/features/card-making/wordRows/WordRowCard';
import { WordRowCardControl } from '#/features/card-making/wordRows/WordRowCardControl';
import type { WordRowRecord } from '#/features/card-making/wordRows/wordRowRecord';
import { OPEN_ROW_OFFSET, wordRowStyles } from '#/features/card-making/wordRows/wordRowStyles';
import { markupToText } from '#/features/flashcards/texts/markupToText';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { easeInOut } from '#/ui-kit/easing';
import { HighlightedComponentWrapper } from '#/ui-kit/HighlightedComponentWrapper';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';

type Props = {
  word: WordRowRecord;
  isKanjiOrKanaLanguage: boolean;
  isRTLLanguage: boolean;
  onDismiss: () => void;
};

/**
 * One round takes 3500 ms: a pause of 1000 and a slide of 750, once in each direction.
 */
const SLIDE_MS = 750;
const PAUSE_MS = 1000;
/** The screen has slid in by then; before, the row isn't where it will be. */
const START_DELAY_MS = 500;

/**
 * The translated text holds markup, which is split into pieces so that each can carry its own
 * style inside one Text.
 */
const Tip = () => (
  <Text style={styles.tip}>
    {markupToText(t('TOOLTIP_SWIPE_WORD')).map(({ text, style }) => (
      <Text key={text} style={style}>
        {text}
      </Text>
    ))}
  </Text>
);

const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.close}>
    <Text style={styles.closeText}>{t('OK_GOT_IT')}</Text>
  </TouchableOpacity>
);

/** Looks like the row of a word, and shows by itself how one slides open. */
export const BaseVocabOnboarding = ({
  word,
  isKanjiOrKanaLanguage,
  isRTLLanguage,
  onDismiss,
}: Props) => {
  // The initialiser runs on the first render only, so later renders keep the same value and the
  // running animation stays attached to it.
  const [position] = useState(() => new Animated.Value(0));
  const [hasStarted, setHasStarted] = useState(false);

  useEffect(() => {
    // The delay belongs to each slide, so the row rests both when shut and when open. The native
    // driver can be used because the value only feeds a transform.
    const slideTo = (toValue: number) =>
      Animated.timing(position, {
        toValue,
        delay: PAUSE_MS,
        duration: SLIDE_MS,
        easing: easeInOut,
        isInteraction: false, // Lists draw no further rows during an interaction.
        useNativeDriver: true,
      });
    const showing = Animated.loop(Animated.sequence([slideTo(OPEN_ROW_OFFSET), slideTo(0)]));
    const timer = setTimeout(() => {
      // The highlight waits for the same timer as the movement, since it has to find the row in
      // its final place.
      setHasStarted(true);
      showing.start();
    }, START_DELAY_MS);
    // Clearing the timer covers an unmount before the start, and stopping the loop covers one
    // after it.
    return () => {
      clearTimeout(timer);
      showing.stop();
    };
  }, [position]);

  // The buttons do nothing when pressed, as they are only there to be uncovered. The card comes
  // after them and is drawn on top. It gets position twice: as the transform that moves it and as
  // a prop of WordRowCard.
  return (
    <HighlightedComponentWrapper
      shouldHighlight={hasStarted}
      hideOriginalOnHighlight
      modalProps={{
        onDismiss,
        renderModal: () => <Tip />,
        renderCloseButton: (close: () => void) => <CloseButton onPress={close} />,
      }}
    >
      <View>
        <View style={wordRowStyles.buttons}>
          <WordRowCardControl
            type="primary"
            imageSource="know"
            text={t('WORDROW_KNOW_IT')}
            onPress={noop}
          />
          <WordRowCardControl
            type="secondary"
            imageSource="skip"
            text={t('WORDROW_SKIP_IT')}
            onPress={noop}
          />
        </View>
        <Animated.View style={[wordRowStyles.card, { transform: [{ translateX: position }] }]}>
          <WordRowCard
            word={word}
            isKanjiOrKanaLanguage={isKanjiOrKanaLanguage}
            isRTLLanguage={isRTLLanguage}
            position={position}
          />
        </Animated.View>
      </View>
    </HighlightedComponentWrapper>
  );
};

const styles = StyleSheet.create({
  tip: { color: config.color_darkest_grey, fontSize: 14 },
  close: { alignSelf: 'flex-start', paddingHorizontal: 20, paddingBottom: 20 },
  closeText: { color: palette.pastel_green, fontFamily: config.font_bold, fontSize: 16 },
});
