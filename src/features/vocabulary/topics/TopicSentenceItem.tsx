import type { TopicSentenceWithFlashcardsCount } from '@tavrel/models';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { KnownWordText } from '#/features/flashcards/texts/KnownWordText';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { MinimalBackSVG } from '#/ui-kit/drawings/MinimalBackSVG';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';

type Props = {
  sentence: TopicSentenceWithFlashcardsCount;
  backgroundColor: string;
  onPress: () => void;
};

export const TopicSentenceItem = ({
  sentence: { createdFlashcards, id, knownTxt, learnTxt },
  backgroundColor,
  onPress,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.row, { backgroundColor }]}
    {...testIdProps(`TopicSentenceItem.${id}`)}
  >
    <View style={styles.texts}>
      <LearnWordText text={learnTxt} style={styles.learnText} />
      <KnownWordText text={knownTxt} style={styles.knownText} />
      {createdFlashcards ? (
        <Text style={styles.label}>{t('FLASHCARDS_CREATED_FOR_TOPIC_SENTENCE')}</Text>
      ) : null}
    </View>
    <MinimalBackSVG width={scale(18)} height={scale(24)} style={styles.chevron} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: config.device_width,
    paddingHorizontal: scale(25),
    paddingVertical: verticalScale(16),
  },
  texts: { flex: 1, gap: 5 },
  learnText: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18 },
  knownText: { color: palette.shark, fontFamily: config.font, fontSize: 16 },
  label: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 3,
    backgroundColor: palette.green_100,
    borderRadius: 4,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 12,
    overflow: 'hidden',
  },
  chevron: { transform: [{ scaleX: -1 }] },
});
