/*
 * Shows every achievement badge in a scrolling list, the earned drawing followed by the unearned
 * one. The drawings are found by names put together from the list below, which also sets their
 * order.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import * as badges from '#/ui-kit/drawings/achievementBadges';
import { palette } from '#/ui-kit/palette';

const achievements = [
  'LearnHowEarTrainersWork',
  'CompletedFirstPronunciationLesson',
  'ReadMore',
  'WordsComeFirst',
  'SkipWord',
  'KnowWord',
  'PersonalizeImage',
  'TranslationHelp',
  'OutWithOld',
  'ChangeItUp',
  'MoreImageResults',
  'BeAKorvelin',
  'Perfection',
  'Persistence',
  'DejaVu',
];

/**
 * The wider type allows a lookup by a built name, at the price of compile-time checks.
 */
const drawings: Record<string, ComponentType> = badges;

/** Each badge as it is once earned, and as it stands before. */
export const AchievementsBadgesContainer = () => (
  <ScrollView bounces={false} contentContainerStyle={styles.badges} style={styles.list}>
    {achievements
      .flatMap((name) => [`AchievementEarned${name}SVG`, `AchievementUnEarned${name}SVG`])
      .map((name) => {
        // 'SkipWord' leads to AchievementEarnedSkipWordSVG and AchievementUnEarnedSkipWordSVG.
        // Both exports must exist, or React throws on drawing an undefined component.
        const Badge = drawings[name]!;
        return <Badge key={name} />;
      })}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { marginBottom: 50 },
  badges: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 50,
    backgroundColor: palette.white,
  },
});
