/*
 * Draws one category as a card: a coloured bar with the title, a description, and one sideways
 * scrolling row of badges for each sub-category. The rows are worked out from a flat list on each
 * render, so nothing has to be kept in step. Data only goes down; a press on a badge is dealt with
 * in Achievement.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { AchievementsCategoryLearningJourneySVG } from '#/ui-kit/drawings/AchievementsCategoryLearningJourneySVG';
import { AchievementsCategoryStrongStartSVG } from '#/ui-kit/drawings/AchievementsCategoryStrongStartSVG';
import { palette } from '#/ui-kit/palette';
import { Achievement } from './Achievement';
import type { DisplayableAchievement } from './getAchievementDetails';

/** In turn, whatever the categories are. */
const looks = [
  { color: palette.green_100, Icon: AchievementsCategoryStrongStartSVG },
  { color: palette.light_warm_blue, Icon: AchievementsCategoryLearningJourneySVG },
];

type Props = {
  /**
   * Becomes the last part of the text keys, so '1' reads ACHIEVEMENTS.categoryName.1.
   */
  category: string;
  /** The card's place on the screen. */
  place: number;
  /**
   * May mix sub-categories in any order, as grouping and sorting happen here.
   */
  achievements: readonly DisplayableAchievement[];
};

// Categories that came after this version of the app have no texts.
const textOf = (kind: 'categoryName' | 'categoryDescription', category: string) =>
  t(`ACHIEVEMENTS.${kind}.${category as '1' | '2'}`);

const AchievementsCategoryTitleAndHeader = ({ category, place }: Omit<Props, 'achievements'>) => {
  // Places 0, 1 and 2 take the first, second and again the first look. A place must be a whole
  // number from 0 up; a negative one could find no look and throw.
  const { color, Icon } = looks[place % looks.length]!;
  return (
    <>
      <View style={[styles.bar, { backgroundColor: color }]}>
        <Icon size={28} />
        <Text accessibilityRole="header" style={styles.title}>
          {textOf('categoryName', category)}
        </Text>
      </View>
      <Text style={styles.description}>{textOf('categoryDescription', category)}</Text>
    </>
  );
};

/**
 * The badges are keyed by id, so an id may appear only once within a row.
 */
const AchievementsCategoryContent = ({ achievements }: Pick<Props, 'achievements'>) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.achievements}
  >
    {achievements.map((achievement) => (
      <Achievement key={achievement.id} achievement={achievement} />
    ))}
  </ScrollView>
);

export const AchievementsCategory = ({ category, place, achievements }: Props) => {
  // The set drops repeats, and the comparison is by number: 10, 2, 2 becomes 2, 10. Without a
  // comparison function sort goes by text and would put 10 first.
  const subCategories = [...new Set(achievements.map(({ subCategoryId }) => subCategoryId))].sort(
    (left, right) => left - right,
  );
  // Sorting happens in place, but on the new array that filter makes, so the caller's list keeps
  // its order.
  return (
    <View style={styles.card}>
      <AchievementsCategoryTitleAndHeader category={category} place={place} />
      {subCategories.map((id) => (
        <AchievementsCategoryContent
          key={id}
          achievements={achievements
            .filter(({ subCategoryId }) => subCategoryId === id)
            .sort((left, right) => left.orderInSubCategory - right.orderInSubCategory)}
        />
      ))}
    </View>
  );
};

/**
 * Hiding the overflow cuts the coloured bar to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: config.device_width,
    paddingBottom: 8,
    borderRadius: 16,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14 },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 19, lineHeight: 27 },
  description: {
    paddingHorizontal: 16,
    paddingTop: 12,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 23,
  },
  achievements: { gap: 14, paddingHorizontal: 16, paddingTop: 18, paddingBottom: 10 },
});
