/*
 * Shows one example sentence of a grammar rule as a bordered card. The audio button stands beside
 * the sentence and its translation, with the notes on context and the boxed explanation below.
 * Sentence and explanation are both Markdown, but only the sentence passes its own text and strong
 * styles, which is how the grammar in it gets its colour.
 */
import type { GrammarRuleItem } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { activityStyles } from '../activityStyles';
import { ContextNotes } from '../ContextNotes';
import { LessonAudioButton } from '../LessonAudioButton';
import { LessonMarkdown } from '../LessonMarkdown';

/**
 * Taken from the model's own list element, so that TeachGrammarItem can spread an example straight
 * into the props.
 */
type Props = GrammarRuleItem['exampleSentencesUsingThisGrammarRule'][number];

export const ExampleSentence = ({
  audioUrl,
  contextOfWhenThisSentenceCanBeUsed,
  explainHowThisSentenceIsUsingTheGrammarRuleInMarkdownFormat,
  sentenceTextInMarkdownFormatHighlightingGrammar,
  translation,
}: Props) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <LessonAudioButton path={audioUrl} scale={0.78} />
      <View style={styles.texts}>
        <LessonMarkdown textStyle={styles.sentence} strongStyle={styles.highlight}>
          {sentenceTextInMarkdownFormatHighlightingGrammar}
        </LessonMarkdown>
        <Text style={[activityStyles.translation, styles.translation]}>{translation}</Text>
      </View>
    </View>
    <ContextNotes context={contextOfWhenThisSentenceCanBeUsed} />
    <View style={activityStyles.box}>
      <LessonMarkdown>{explainHowThisSentenceIsUsingTheGrammarRuleInMarkdownFormat}</LessonMarkdown>
    </View>
  </View>
);

/**
 * The flex on texts gives them the width left beside the button, so long sentences wrap there. The
 * translation style comes after the shared one in its array and therefore overrides its alignment.
 */
const styles = StyleSheet.create({
  card: {
    gap: MVS(12),
    padding: 12,
    borderWidth: 1,
    borderColor: palette.grey_200,
    borderRadius: 16,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  sentence: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: MVS(18),
    lineHeight: MVS(26),
  },
  highlight: { color: palette.royal_blue },
  translation: { textAlign: 'left' },
});
