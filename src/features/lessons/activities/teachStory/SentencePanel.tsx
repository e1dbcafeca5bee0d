/*
 * Lays out the notes on one sentence: a row with its sound, translation and close button, and
 * below it a sideways scrolling strip of three cards. It keeps no state and doesn't hide itself;
 * closing is passed to the parent through `onClose`, which animates the panel and then unmounts
 * it. The sound waits for a tap here, as the button isn't given `autoPlay`.
 */
import type { StoryItem } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { MVS, scale } from '#/ui-kit/scaling';
import { activityStyles } from '../activityStyles';
import { LessonAudioButton } from '../LessonAudioButton';
import { InfoCard } from './InfoCard';

/**
 * One element of the story array, so a new field on a sentence reaches the panel without a change
 * to this type.
 */
type Props = { sentence: StoryItem['story'][number]; onClose: () => void };

/** All there is to know of one sentence of the story. */
export const SentencePanel = ({ sentence, onClose }: Props) => (
  <View style={styles.panel}>
    <View style={styles.row}>
      <LessonAudioButton path={sentence.audioUrl} scale={0.75} />
      <Text style={[activityStyles.text, styles.translation]}>{sentence.translation}</Text>
      <RoundCloseButton onPress={onClose} style={styles.close} />
    </View>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    >
      <InfoCard
        type="GRAMMAR"
        content={sentence.sentenceStructureGrammarExplanationInMarkdownFormat}
      />
      <InfoCard
        type="PRONUNCIATION"
        content={sentence.pronunciationGuidanceNotesInMarkdownFormat}
      />
      <InfoCard type="CONTEXT" content={sentence.contextNotesInMarkdownFormat} />
    </ScrollView>
  </View>
);

/**
 * The height limit keeps at least 80 points of the screen free above the panel, however long the
 * translation is. In the row, `flex: 1` makes that text wrap between the two buttons, and the
 * close button stays at the top when it does.
 */
const styles = StyleSheet.create({
  panel: {
    maxHeight: config.device_height - 80,
    gap: MVS(14),
    paddingVertical: MVS(16),
    borderWidth: 1,
    borderColor: palette.grey_200,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: palette.white,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.12)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: scale(16) },
  translation: { flex: 1 },
  close: { alignSelf: 'flex-start' },
  cards: { gap: 12, paddingHorizontal: scale(16) },
});
