/*
 * Shows a note as a compact card with an icon and title chosen by its type, above Markdown content
 * that scrolls when it is too tall.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { LessonMarkdown } from '../LessonMarkdown';

/**
 * The keys double as the allowed values of the type prop, so adding an entry here is enough to
 * support another kind of note. The const assertion keeps the icon names literal.
 */
const kinds = {
  GRAMMAR: { icon: 'book', title: 'Grammar' },
  PRONUNCIATION: { icon: 'microphone', title: 'Pronunciation' },
  CONTEXT: { icon: 'info-circle', title: 'Context' },
} as const;

type Props = { type: keyof typeof kinds; content: string };

/** A note on a sentence of a story. */
export const InfoCard = ({ type, content }: Props) => {
  const { icon, title } = kinds[type];
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Icon name={icon} size={18} color={palette.royal_blue} />
        <Text style={styles.title}>{title}</Text>
      </View>
      <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} style={styles.content}>
        <LessonMarkdown>{content}</LessonMarkdown>
      </ScrollView>
    </View>
  );
};

/**
 * A card takes half the device width plus 20, so 220 on a screen 400 wide. The content's height is
 * capped, which keeps a long note from stretching the card.
 */
const styles = StyleSheet.create({
  card: {
    width: config.device_width / 2 + 20,
    gap: 8,
    padding: 12,
    borderRadius: 14,
    backgroundColor: palette.grey_50,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: MVS(15) },
  content: { maxHeight: MVS(170) },
});
