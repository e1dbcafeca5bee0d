/*
 * Teaches a sentence by letting the learner guess its meaning from the text, audio and picture
 * before revealing the translation. Pressing the audio button or revealing the translation sets
 * one shared flag, and that flag brings the continue button. Notes on context, grammar and culture
 * follow below, the last two as folding cards that appear if the item has them.
 */
import type { SentenceItem } from '@tavrel/models';
import { useState } from 'react';
import { Text } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { ActivityItems } from '../ActivityItems';
import { ActivityInstruction, ActivityPage } from '../ActivityPage';
import type { ActivityProps } from '../activityProps';
import { activityStyles } from '../activityStyles';
import { ContextNotes } from '../ContextNotes';
import { ContinueLesson } from '../ContinueLesson';
import { FoldingCard } from '../FoldingCard';
import { LessonAudioButton } from '../LessonAudioButton';
import { WholeLessonImage } from '../LessonImage';
import { LessonMarkdown } from '../LessonMarkdown';
import { TranslationText } from '../TranslationText';

/**
 * Shown as plain text, so Markdown marks in these notes would appear as typed.
 */
const CulturalUsageNotes = ({ content }: { content: string }) => (
  <FoldingCard
    title="Cultural notes"
    icon="globe"
    iconColor={palette.blue}
    backgroundColor={palette.grey_100}
  >
    <Text style={activityStyles.text}>{content}</Text>
  </FoldingCard>
);

/**
 * Unlike the cultural notes, this content is Markdown and needs LessonMarkdown to format it.
 */
const GrammarNotesCard = ({ content }: { content: string }) => (
  <FoldingCard
    title="Grammar"
    icon="book"
    iconColor={palette.royal_blue}
    backgroundColor={palette.grey_50}
  >
    <LessonMarkdown>{content}</LessonMarkdown>
  </FoldingCard>
);

type ItemProps = { item: SentenceItem; onDone: () => void };

const TeachSentence = ({ item, onDone }: ItemProps) => {
  // One flag for both actions: either is enough, and neither takes it back. The folding cards are
  // given no callback, so opening them does not bring the continue button.
  const [hasInteracted, setHasInteracted] = useState(false);
  const handleInteraction = () => setHasInteracted(true);
  // Both are optional. The grammar is a single text, and an empty one hides its card; the cultural
  // notes are a list, joined below with one note per line.
  const { culturalUsageNotes, sentenceGrammarExplanationInMarkdownFormat: grammar } = item;

  return (
    <ActivityPage bar={hasInteracted && <ContinueLesson onContinue={onDone} />}>
      <ActivityInstruction>Guess what this means</ActivityInstruction>
      <Text style={activityStyles.sentence}>{item.sentence}</Text>
      <LessonAudioButton
        path={item.audioUrl}
        scale={0.88}
        onPress={handleInteraction}
        style={activityStyles.centred}
      />
      <WholeLessonImage images={item.images} />
      <TranslationText text={item.translation} onReveal={handleInteraction} />
      <ContextNotes context={item.contextOfWhenThisSentenceCanBeUsed} />
      {grammar ? <GrammarNotesCard content={grammar} /> : null}
      {culturalUsageNotes ? <CulturalUsageNotes content={culturalUsageNotes.join('\n')} /> : null}
    </ActivityPage>
  );
};

/**
 * The activity's key is teachSentenceOrPhrase, so single phrases come through here too and are
 * treated just like sentences.
 */
export const TeachSentenceComponent = ({
  dataGroup,
  onComplete,
}: ActivityProps<'teachSentenceOrPhrase'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {(item, onDone) => <TeachSentence item={item} onDone={onDone} />}
  </ActivityItems>
);
