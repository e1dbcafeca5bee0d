/*
 * Builds the two panels that follow a turn, one for the learner's guess and one for the bot's.
 * Both wrap their texts in the same verdict, which picks the picture and the celebration, and both
 * end in a single button that moves the game on. The learner's guess is judged here, whereas the
 * result of the bot's guess is passed in.
 */
import type { BotGameWord, BotResponseContent } from '@tavrel/models';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { config } from '#/ui-kit/config';
import { BrainQuestionMarkSvg } from '#/ui-kit/drawings/BrainQuestionMarkSvg';
import { BrainWinnerTrophySvg } from '#/ui-kit/drawings/BrainWinnerTrophySvg';
import { palette } from '#/ui-kit/palette';
import { GamePanel, UserActionOnGuessButton } from './GamePanel';
import { checkIfGuessedWordText } from './wordGameRules';

const Verdict = ({ isRight, children }: { isRight: boolean; children: ReactNode }) => {
  // The capital letter matters: JSX treats a lowercase name as a built-in element, not as a
  // variable holding a component.
  const Picture = isRight ? BrainWinnerTrophySvg : BrainQuestionMarkSvg;
  return (
    <GamePanel isCelebration={isRight}>
      <Picture width={150} height={150} />
      {children}
    </GamePanel>
  );
};

type QuoteProps = { label: string; text: string; maxHeight: number };

/**
 * Long texts scroll within their own maxHeight, so the button below is not pushed far down. As the
 * panel itself scrolls, Android needs nestedScrollEnabled for the inner one to move.
 */
const Quote = ({ label, text, maxHeight }: QuoteProps) => (
  <ScrollView
    alwaysBounceVertical={false}
    contentContainerStyle={styles.quote}
    nestedScrollEnabled
    style={[styles.quoteFrame, { maxHeight }]}
  >
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.text}>{text}</Text>
  </ScrollView>
);

type GuessProps = {
  guessText: string;
  word: BotGameWord;
  onCorrectGuess: () => void;
  onWrongGuess: () => void;
};

/** Tells the learner whether the guess was right. */
export const PromptGuessFeedback = ({
  guessText,
  word,
  onCorrectGuess,
  onWrongGuess,
}: GuessProps) => {
  // This decides the win and may accept a guess that differs from the word's spelling.
  const isRight = checkIfGuessedWordText(guessText, word);
  // Only letter case is forgiven here. If "cafe" is accepted for "café", isRight is true and
  // isExact false, so the accent reminder appears with the proper spelling; "Café" would win
  // without it.
  const isExact = guessText.toLowerCase() === word.learnWordText.toLowerCase();
  return (
    <Verdict isRight={isRight}>
      <Quote label="You guessed:" text={guessText} maxHeight={200} />
      {isRight ? null : <Text style={styles.label}>Unfortunately, that is not correct.</Text>}
      {isRight && !isExact ? (
        <>
          <Text style={styles.label}>Remember to use accents</Text>
          <Text style={styles.text}>{`${word.learnWordText} (${word.knownWordText})`}</Text>
        </>
      ) : null}
      <UserActionOnGuessButton
        text={isRight ? 'You won!' : 'Ask for another clue'}
        onPress={isRight ? onCorrectGuess : onWrongGuess}
      />
    </Verdict>
  );
};

type AnswerProps = {
  input: string;
  /**
   * Both the bot's word and its translation are shown, as "word (translation)".
   */
  guessedText: BotResponseContent;
  hasGuessedCorrect: boolean;
  /**
   * Called by the one button after a right and a wrong guess alike, so the caller must itself tell
   * a win from a further clue.
   */
  onAction: () => void;
};

/** Shows what the bot makes of the learner's clue. */
export const PromptGuessedAnswer = ({
  input,
  guessedText,
  hasGuessedCorrect,
  onAction,
}: AnswerProps) => (
  <Verdict isRight={hasGuessedCorrect}>
    <Quote label="You gave me the clue:" text={input} maxHeight={200} />
    <Quote
      label="It is:"
      text={`${guessedText.word} (${guessedText.translation})`}
      maxHeight={230}
    />
    <UserActionOnGuessButton
      text={hasGuessedCorrect ? 'You won!' : 'Give another clue'}
      onPress={onAction}
    />
  </Verdict>
);

/**
 * Keeping flexGrow at 0 lets a quote be only as tall as its text, since a ScrollView would
 * otherwise grow to fill free space.
 */
const styles = StyleSheet.create({
  quoteFrame: { flexGrow: 0, alignSelf: 'stretch' },
  quote: { alignItems: 'center', gap: 4 },
  label: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  text: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
});
