/*
 * Runs the chat in which the learner describes a word and the bot tries to name it. A clue is
 * checked here before it goes to the state machine, which keeps the messages, the count and the
 * bot's last response. Whether that response names the word is worked out on this screen, and the
 * result picks the event that ends the game or opens the next turn.
 */
import { languagePairNamesMap } from '@tavrel/utils/languages';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { showNativeInfoAlert } from '#/ui-kit/showNativeInfoAlert';
import { useBackButton } from '#/ui-kit/useBackButton';
import { SpeechBubble } from '../SpeechBubble';
import { PromptGuessedAnswer } from './answerPanels';
import { BotGreeting } from './BotGreeting';
import { BotWordInfo } from './BotWordInfo';
import type { BotWordGameParams } from './botWordGameContext';
import { botWordGameMachine } from './botWordGameMachine';
import { GameChatPage } from './GameChatPage';
import { GameErrorInfo } from './GameErrorInfo';
import { GameResultPage } from './GameResultPage';
import { GameRules } from './GameRules';
import {
  CloseGameView,
  ProcessedClueWithErrorView,
  ProcessingClueIndicator,
} from './messagePanels';
import { TurnInput } from './TurnInput';
import {
  ALLOWED_CLUE_LENGTH,
  checkIfResponseContainsWordText,
  GAME_CHANCES,
  preProcessUserClueInput,
} from './wordGameRules';

type Props = { route: { params: BotWordGameParams } };

/** The learner gives clues about a word, and the bot guesses it. */
export const BotWordGameScreen = ({ route: { params } }: Props) => {
  const { langPairCode, word } = params;
  // The machine takes the params once, on creation, so a game keeps the word it began with.
  const [state, send] = useMachine(botWordGameMachine, { input: params });
  // The default gives the text field a string before the first clue is typed.
  const { cluesPosted, lastClue = '', lastResponse, messages } = state.context;
  const isLost = state.matches('closeAfterNoCluesLeft');

  // The machine receives send inside the event, since it has no other access to the hook's
  // function. It must come before any other event of the game.
  useEffect(() => send({ type: 'INITIALIZE', send }), [send]);
  // The press counts as handled, so the way out is the page's own closing action, which sends a
  // status.
  useBackButton(() => true);

  // A loss and a win share the page; a win passes no text and leaves the message to GameErrorInfo.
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
        <GameErrorInfo
          text={
            isLost
              ? 'You used all your clues for this game. Zembo the Brain was unable to guess your word.'
              : undefined
          }
        />
        <GameRules language={languagePairNamesMap[langPairCode]} gameVersion="give_clues" />
      </GameResultPage>
    );
  }

  const submit = (text: string) => {
    if (!text) return;
    // Both the learned and the known form of the word are handed over, so the clue can be judged
    // against either language.
    const { clueText, errorMessage } = preProcessUserClueInput(
      text,
      word.learnWordText,
      word.knownWordText,
    );
    // An undefined clueText means the clue was refused. The learner sees why, and as no event is
    // sent, the refused clue costs no chance and the typed text stays in place.
    if (clueText === undefined) {
      showNativeInfoAlert({ title: 'Error', message: errorMessage, buttonText: 'Ok' });
    } else {
      // The processed text is sent, which may differ from what was typed.
      send({ type: 'SUBMITTED_CLUE', clue: clueText });
    }
  };

  // Before the first response there is nothing to check, and the result is false. Naming the word
  // in either language is enough.
  const hasGuessed =
    lastResponse !== undefined &&
    checkIfResponseContainsWordText(lastResponse, word.learnWordText, word.knownWordText);
  // The order matters: a right answer to the last clue also has cluesPosted equal to GAME_CHANCES,
  // and testing the win first keeps it from counting as a loss.
  const goOn = () => {
    if (hasGuessed) send({ type: 'USER_WON' });
    else if (cluesPosted === GAME_CHANCES) send({ type: 'EXHAUSTED_CLUES' });
    else send({ type: 'WANTS_TO_ENTER_NEW_CLUE' });
  };

  const renderPanel = () => {
    // The state alone isn't enough, as the panel has to quote the response. Its action is goOn,
    // whichever way the guess went.
    if (state.matches('showingClueResponse') && lastResponse) {
      return (
        <PromptGuessedAnswer
          input={lastClue}
          guessedText={lastResponse}
          hasGuessedCorrect={hasGuessed}
          onAction={goOn}
        />
      );
    }
    if (state.matches('processingClue')) return <ProcessingClueIndicator />;
    // After an error the learner returns to entering a clue, by the same event as after a wrong
    // guess.
    if (state.matches('processedClueWithError')) {
      return (
        <ProcessedClueWithErrorView onPress={() => send({ type: 'WANTS_TO_ENTER_NEW_CLUE' })} />
      );
    }
    if (state.matches('closeAfterError')) {
      return <CloseGameView onPress={() => send({ type: 'CLOSE', status: 'completed_error' })} />;
    }
    return null;
  };

  // Closing from the chat depends on the count: with no clue posted the game is still
  // 'yet_to_start', after one it is 'in_progress'. The greeting stays for counts 0 and 1 and
  // disappears with the second clue. A message that isn't plain text is written as the word with
  // its translation in brackets.
  return (
    <GameChatPage
      onClose={() => send({ type: 'CLOSE', status: cluesPosted ? 'in_progress' : 'yet_to_start' })}
      bottomBar={
        <TurnInput
          allowedCharLength={ALLOWED_CLUE_LENGTH}
          onSubmit={submit}
          onTextChanged={(clue) => send({ type: 'ENTERED_CLUE', clue })}
          placeholder="Describe the word"
          text={lastClue}
          unit="chance"
          used={cluesPosted}
        />
      }
      panel={renderPanel()}
    >
      <BotWordInfo word={word} />
      {(cluesPosted ?? 0) < 2 ? <BotGreeting text="I'm ready for your first clue!" /> : null}
      {messages.map(({ role, content }, index) => (
        <SpeechBubble
          // biome-ignore lint/suspicious/noArrayIndexKey: messages are only ever added at the end
          key={index}
          side={role === 'user' ? 'right' : 'left'}
          text={typeof content === 'string' ? content : `${content.word} (${content.translation})`}
        />
      ))}
    </GameChatPage>
  );
};
