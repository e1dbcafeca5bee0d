/*
 * Teaches grammar rules one item at a time: the explanation in Markdown first, then a card for
 * each example sentence. ActivityItems hands every item an onDone, which the page's continue
 * button calls.
 */
import type { GrammarRuleItem } from '@tavrel/models';
import { MarkdownTopicInfoRenderer } from '#/features/grammar/markdown/MarkdownTopicInfoRenderer';
import { ActivityItems } from '../ActivityItems';
import { ActivityPage } from '../ActivityPage';
import type { ActivityProps } from '../activityProps';
import { ContinueLesson } from '../ContinueLesson';
import { ExampleSentence } from './ExampleSentence';

const TeachGrammarItem = ({ item }: { item: GrammarRuleItem }) => (
  <>
    <MarkdownTopicInfoRenderer content={item.grammarRuleAndExplanationInMarkdownFormat} />
    {item.exampleSentencesUsingThisGrammarRule.map((example, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is
      <ExampleSentence key={position} {...example} />
    ))}
  </>
);

/**
 * The continue bar is there from the start, as reading the rule leaves no action to wait for.
 */
export const TeachGrammarComponent = ({ dataGroup, onComplete }: ActivityProps<'teachGrammar'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {(item, onDone) => (
      <ActivityPage bar={<ContinueLesson onContinue={onDone} />}>
        <TeachGrammarItem item={item} />
      </ActivityPage>
    )}
  </ActivityItems>
);
