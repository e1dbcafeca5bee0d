/*
 * Plays a conversation as a growing chat. A timer brings the first line, and the end of each
 * newest line's audio brings the next, until the lines run out and the continue button appears.
 * newestLine drives it all: which messages are shown, which may be played and when the page
 * scrolls to its end.
 */
import type { QuickChatItem } from '@tavrel/models';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { ActivityItems } from '../ActivityItems';
import { ActivityPage } from '../ActivityPage';
import type { ActivityProps } from '../activityProps';
import { ContinueLesson } from '../ContinueLesson';
import { NotePanel } from '../NotePanel';
import { TaughtMessage } from './TaughtMessage';

type ItemProps = { item: QuickChatItem; onDone: () => void };

const FIRST_LINE_DELAY = 1000;
const SCROLL_DELAY = 100;

/** Tells a conversation line by line: each comes when the one before it was heard. */
const Conversation = ({ item, onDone }: ItemProps) => {
  const { contextOfConversationInMarkdownFormat, conversation } = item;
  // Index of the last line shown. At -1 the slice below is empty, so just the context note is
  // visible.
  const [newestLine, setNewestLine] = useState(-1);
  const [isFinished, setIsFinished] = useState(false);
  // The sentence tapped by the learner, cleared when a line's audio ends. Lines that play by
  // themselves do not set it.
  const [playingSentence, setPlayingSentence] = useState<string>();
  const page = useRef<ScrollView>(null);

  // After the last line, or at once for an empty conversation, there is nothing to add and the
  // conversation is finished.
  const showNextLine = () => {
    if (newestLine + 1 < conversation.length) setNewestLine(newestLine + 1);
    else setIsFinished(true);
  };

  // Runs once on mounting; later lines come from handleAudioEnd.
  useEffect(() => {
    const timer = setTimeout(showNextLine, FIRST_LINE_DELAY);
    return () => clearTimeout(timer);
  }, []);

  // Skips the start, when no line is shown yet. The short delay leaves the new line time to be
  // laid out, so that the scroll reaches it.
  useEffect(() => {
    if (newestLine < 0) return;
    const timer = setTimeout(() => page.current?.scrollToEnd(), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [newestLine]);

  const handleAudioEnd = (line: number) => {
    setPlayingSentence(undefined);
    // An earlier line with the same words can be heard again meanwhile.
    if (line === newestLine) showNextLine();
  };

  // While the conversation is being told, just the newest sentence can be played. Afterwards all
  // can, until one is tapped: the others then stay disabled until it ends. Texts are compared, so
  // lines with the same words are enabled together.
  const isDisabled = ({ sentenceText }: { sentenceText: string }) =>
    isFinished
      ? playingSentence !== undefined && playingSentence !== sentenceText
      : conversation[newestLine]?.sentenceText !== sentenceText;

  return (
    <ActivityPage ref={page} bar={isFinished && <ContinueLesson onContinue={onDone} />}>
      <NotePanel
        content={contextOfConversationInMarkdownFormat}
        backgroundColor={palette.light_warm_blue}
      />
      {conversation.slice(0, newestLine + 1).map((message, line) => (
        <TaughtMessage
          // biome-ignore lint/suspicious/noArrayIndexKey: lines only join at the end
          key={line}
          message={message}
          isRight={line % 2 === 1}
          onAudioEnd={() => handleAudioEnd(line)}
          disableAudioButton={isDisabled(message)}
          currentlyPlayingForSentence={setPlayingSentence}
        />
      ))}
    </ActivityPage>
  );
};

/**
 * Runs through the group's conversations, each moving on by its own continue button.
 */
export const TeachQuickChatComponent = ({
  dataGroup,
  onComplete,
}: ActivityProps<'teachQuickChat'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {(item, onDone) => <Conversation item={item} onDone={onDone} />}
  </ActivityItems>
);
