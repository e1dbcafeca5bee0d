/*
 * Lists the topics of a guide in one sideways row of cards per level, narrowed by a search field
 * on top. The typed text is the only state: each change filters the joined lists again, and the
 * sections that come back are drawn in their order. A tapped card passes its whole topic to the
 * caller. When nothing matches, a line quoting the search text takes the place of the rows.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';
import { findTopics } from './findTopics';
import { GrammarTopicCard } from './GrammarTopicCard';
import type { GrammarData, GrammarTopic } from './grammarTopic';
import { SearchBar } from './SearchBar';
import { dealDrawings } from './topicCardLooks';

type Props = GrammarData & { onTopicSelect: (topic: GrammarTopic) => void };

/** The topics of a guide, with a search through them. */
export const GrammarGuideHomeContent = ({
  beginnerTopics,
  intermediateTopics,
  advancedTopics,
  onTopicSelect,
}: Props) => {
  // Kept here and not in the search bar, since the filter and the no-match line need it too.
  const [query, setQuery] = useState('');
  // Remembered until one of the lists changes, so typing neither joins the lists nor deals the
  // drawings again. The drawings are dealt for the full list, not for the matches, so a card keeps
  // its drawing while the search narrows. They are looked up by title, which relies on titles
  // being unique within a guide.
  const { topics, drawings } = useMemo(() => {
    const all = [...beginnerTopics, ...intermediateTopics, ...advancedTopics];
    return { topics: all, drawings: dealDrawings(all) };
  }, [beginnerTopics, intermediateTopics, advancedTopics]);
  // An empty query matches every topic, so the full guide shows at first. The joined order,
  // beginner to advanced, becomes the order of the sections.
  const sections = findTopics(topics, query);

  // Both the outer list and the rows let handled taps through while the keyboard is open.
  // Otherwise the first tap on a card after typing would only close the keyboard.
  return (
    <View style={styles.content}>
      <SearchBar query={query} onChange={setQuery} placeholder="Search topics..." />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={styles.listContent}
      >
        {sections.map((section) => (
          <View key={section.level}>
            <Text accessibilityRole="header" style={styles.level}>
              {section.level}
            </Text>
            <ScrollView
              horizontal
              keyboardShouldPersistTaps="handled"
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.row}
            >
              {section.topics.map((topic) => (
                <GrammarTopicCard
                  key={topic.title}
                  topic={topic}
                  Drawing={drawings.get(topic.title)!}
                  onPress={() => onTopicSelect(topic)}
                />
              ))}
            </ScrollView>
          </View>
        ))}
        {sections.length === 0 ? (
          <Text style={styles.noMatch}>{`No topics found matching "${query}"`}</Text>
        ) : null}
      </ScrollView>
    </View>
  );
};

/**
 * The right padding of a row matches what a card leaves of the width. With a device_width of 400
 * the card takes 280 and the padding 120, so even the last card can be scrolled to the left edge.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  list: { flex: 1, marginTop: MVS(10) },
  listContent: { paddingBottom: MVS(24) },
  level: {
    marginHorizontal: scale(16),
    marginTop: MVS(12),
    color: palette.shark,
    fontFamily: config.font_black,
    fontSize: MVS(24),
  },
  row: {
    paddingVertical: MVS(12),
    paddingLeft: scale(16),
    paddingRight: config.device_width * 0.3,
  },
  noMatch: {
    margin: scale(24),
    color: palette.shark,
    fontFamily: config.font,
    fontSize: MVS(16),
    textAlign: 'center',
  },
});
