/*
 * Runs the chat in which the learner guesses a word from clues. The state machine holds the
 * messages, the count of clues and the current guess; the screen draws its state and answers with
 * events. A round goes from a clue to a guess, then to the feedback panel, which leads to a win,
 * another clue or the end. Two closing states replace the chat with a result page.
 */
import type { BotGameInputMessage } from '@tavrel/models';
import { languagePairNamesMap } from '@tavrel/utils/languages';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { useBackButton } from '#/ui-kit/useBackButton';
import { RevealedTranslation } from '../RevealedTranslation';
import { SpeechBubble } from '../SpeechBubble';
import { AskForFirstClueView } from './AskForFirstClueView';
import { PromptGuessFeedback } from './answerPanels';
import { BotGreeting } from './BotGreeting';
import { BotWordInfo } from './BotWordInfo';
import type { BotWordGameParams } from './botWordGameContext';
import { botWordGetCluesGameMachine } from './botWordGetCluesGameMachine';
import { GameChatPage } from './GameChatPage';
import { GameErrorInfo } from './GameErrorInfo';
import { GameResultPage } from './GameResultPage';
import { GameRules } from './GameRules';
import { gameTextStyles } from './gameTextStyles';
import { CloseGameView, GettingClueErroredView, ProcessingClueIndicator } from './messagePanels';
import { TurnInput } from './TurnInput';
import { ALLOWED_INPUT_WORD_LENGTH, GAME_CHANCES, GET_FIRST_CLUE_TEXT } from './wordGameRules';

const GuessingMessage = ({ role, content }: BotGameInputMessage) => {
  // The request for the first clue is part of the conversation but isn't something the learner
  // typed, so it gets no bubble.
  if (content === GET_FIRST_CLUE_TEXT) return null;
  const side = role === 'user' ? 'right' : 'left';
  // A message is either plain text or a word with an optional translation, and only the latter
  // offers something to reveal.
  if (typeof content === 'string') return <SpeechBubble side={side} text={content} />;
  return (
    <SpeechBubble side={side} text={content.word}>
      {content.translation ? <RevealedTranslation translation={content.translation} /> : null}
    </SpeechBubble>
  );
};

type Props = { route: { params: BotWordGameParams } };

/** The bot gives clues about a word, and the learner guesses it. */
export const BotWordGameGetCluesScreen = ({ route: { params } }: Props) => {
  const { langPairCode, word } = params;
  const language = languagePairNamesMap[langPairCode];
  // The input is read when the machine is created; later params don't restart a running game.
  const [state, send] = useMachine(botWordGetCluesGameMachine, { input: params });
  // lastGuess is undefined until something is entered, and the default keeps the text field
  // controlled from the start.
  const { cluesGiven, lastGuess = '', messages } = state.context;
  const isLost = state.matches('closeAfterNoCluesLeft');

  // The event carries send itself, which gives the machine a way to post events back. As send is
  // stable, this happens once per mount.
  useEffect(() => send({ type: 'INITIALIZE', send }), [send]);
  // By React Native's convention, true marks the press of the back button as handled, so it
  // doesn't leave the game without a status.
  useBackButton(() => true);

  // These two states differ in the status sent on closing. The word is spelled out only after a
  // loss, since a winner has just named it.
  if (isLost || state.matches('closeAfterGameWonByUser')) {
    return (
      <GameResultPage
        onClose={() =>
          send({
            type: 'CLOSE',
            status: isLost ? 'completed_guessed_wrong' : 'completed_guessed_right',
          })
        }
      >
        {isLost ? (
          <>
            <Text style={gameTextStyles.paragraph}>{'The word was: '}</Text>
            <View style={styles.word}>
              <BotWordInfo word={word} showTranslation hideImage />
            </View>
            <GameErrorInfo text="You used all your guesses for this game." />
          </>
        ) : (
          <GameErrorInfo />
        )}
        <GameRules language={language} gameVersion="get_clues" />
      </GameResultPage>
    );
  }

  const renderPanel = () => {
    // The feedback needs a guess to compare with the word. After a wrong one the count decides: if
    // cluesGiven equals GAME_CHANCES the game is lost, otherwise the machine is asked for another
    // clue.
    if (state.matches('showingGuessFeedback') && lastGuess) {
      return (
        <PromptGuessFeedback
          guessText={lastGuess}
          word={word}
          onCorrectGuess={() => send({ type: 'USER_WON' })}
          onWrongGuess={() =>
            send({ type: cluesGiven === GAME_CHANCES ? 'EXHAUSTED_CLUES' : 'WANTS_ANOTHER_CLUE' })
          }
        />
      );
    }
    if (state.matches('gettingClue')) return <ProcessingClueIndicator />;
    if (state.matches('gettingClueErrored')) {
      // Trying again sends the same event as asking for another clue.
      return <GettingClueErroredView onPress={() => send({ type: 'WANTS_ANOTHER_CLUE' })} />;
    }
    if (state.matches('closeAfterError')) {
      return <CloseGameView onPress={() => send({ type: 'CLOSE', status: 'completed_error' })} />;
    }
    // In the remaining states, such as while the learner types, there is no panel.
    return null;
  };

  // Leaving early reports 'yet_to_start' if no clue has been given and 'in_progress' from the
  // first one on. Until the first clue is asked for, a button takes the place of the text field.
  // The reminder about the language shows for counts 0 to 2 and goes with the third clue.
  return (
    <GameChatPage
      onClose={() => send({ type: 'CLOSE', status: cluesGiven ? 'in_progress' : 'yet_to_start' })}
      bottomBar={
        state.matches('idle') || state.matches('askForFirstClue') ? (
          <AskForFirstClueView onPress={() => send({ type: 'USER_ASKED_FOR_FIRST_CLUE' })} />
        ) : (
          <TurnInput
            allowedCharLength={ALLOWED_INPUT_WORD_LENGTH}
            onSubmit={(guess) => {
              // An empty guess is dropped here and never reaches the machine, so it can't use up a
              // turn.
              if (guess) send({ type: 'SUBMITTED_GUESS', guess });
            }}
            onTextChanged={(guess) => send({ type: 'ENTERED_GUESS', guess })}
            placeholder="Guess the word"
            text={lastGuess}
            unit="clue"
            used={cluesGiven}
          />
        )
      }
      panel={renderPanel()}
    >
      {(cluesGiven ?? 0) < 3 ? (
        <BotGreeting text={`Remember: You must guess the word only in ${language} to win.`} />
      ) : null}
      {messages.map((message, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: messages are only ever added at the end
        <GuessingMessage key={index} {...message} />
      ))}
    </GameChatPage>
  );
};

const styles = StyleSheet.create({
  word: {
    alignSelf: 'stretch',
    padding: 16,
    backgroundColor: palette.catskill_white,
    borderRadius: 16,
  },
});
