/*
 * Finds the component for a data group by looking up its `type` in a table, and hands it the group
 * and `onComplete` unchanged. The mapped type keeps the table complete: a member of `ActivityType`
 * without an entry does not compile, and each entry must accept the props of its own type. Where
 * the look-up finds nothing, the error component gets `onComplete` as its `onNext`, so the user
 * can still go on.
 */
import type { DataGroup } from '@tavrel/models';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '#/ui-kit/palette';
import type { ActivityProps, ActivityType } from './activityProps';
import { DataGroupErrorComponent } from './DataGroupErrorComponent';
import { QuizGrammarComponent } from './quizGrammar/QuizGrammarComponent';
import { QuizLetterComponent } from './quizLetter/QuizLetterComponent';
import { QuizMinimalPairComponent } from './quizMinimalPair/QuizMinimalPairComponent';
import { QuizQuickChatComponent } from './quizQuickChat/QuizQuickChatComponent';
import { QuizSentenceComponent } from './quizSentence/QuizSentenceComponent';
import { QuizStoryComponent } from './quizStory/QuizStoryComponent';
import { QuizVocabComponent } from './quizVocab/QuizVocabComponent';
import { TeachGrammarComponent } from './teachGrammar/TeachGrammarComponent';
import { TeachLetterComponent } from './teachLetter/TeachLetterComponent';
import { TeachMinimalPairComponent } from './teachMinimalPair/TeachMinimalPairComponent';
import { TeachQuickChatComponent } from './teachQuickChat/TeachQuickChatComponent';
import { TeachSentenceComponent } from './teachSentence/TeachSentenceComponent';
import { TeachStoryComponent } from './teachStory/TeachStoryComponent';
import { TeachVocabComponent } from './teachVocab/TeachVocabComponent';

/** One line a kind of activity; what has no line can only be passed over. */
const renderers: { [Type in ActivityType]: ComponentType<ActivityProps<Type>> } = {
  quizGrammar: QuizGrammarComponent,
  quizLetter: QuizLetterComponent,
  quizMinimalPair: QuizMinimalPairComponent,
  quizQuickChat: QuizQuickChatComponent,
  quizSentence: QuizSentenceComponent,
  quizStoryGroup: QuizStoryComponent,
  quizVocab: QuizVocabComponent,
  teachGrammar: TeachGrammarComponent,
  teachLetter: TeachLetterComponent,
  teachMinimalPair: TeachMinimalPairComponent,
  teachQuickChat: TeachQuickChatComponent,
  teachSentenceOrPhrase: TeachSentenceComponent,
  teachStory: TeachStoryComponent,
  teachVocab: TeachVocabComponent,
};

type Props = { dataGroup: DataGroup; onComplete: () => void };

/**
 * The keys are the type names of the data, not of the components: `quizStoryGroup` leads to
 * `QuizStoryComponent` and `teachSentenceOrPhrase` to `TeachSentenceComponent`.
 */
export const DataGroupRenderer = ({ dataGroup, onComplete }: Props) => {
  // The table pairs each type with its own renderer; the compiler can't follow that through a look-up.
  const Renderer = renderers[dataGroup.type] as ComponentType<Props> | undefined;
  // Data can carry a type the table lacks, and React throws on an undefined component, hence the
  // check before rendering.
  return (
    <View style={styles.area}>
      {Renderer ? (
        <Renderer dataGroup={dataGroup} onComplete={onComplete} />
      ) : (
        <DataGroupErrorComponent onNext={onComplete} />
      )}
    </View>
  );
};

/**
 * The clipping matters for `ActivityItems`, which moves items in and out by a full device width.
 */
const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', backgroundColor: palette.white },
});
