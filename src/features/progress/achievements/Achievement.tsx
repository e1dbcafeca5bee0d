/*
 * Draws one badge as a button, with a green border and a check mark once it is earned. A press
 * opens the info modal with the badge's details and then reports the tap. The handler stands
 * outside the component and needs nothing but the achievement.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { modalApi } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { AchievementEarnedCheckMarkSVG } from '#/ui-kit/drawings/AchievementEarnedCheckMarkSVG';
import { palette } from '#/ui-kit/palette';
import { trackUserTapsAchievementBadge } from './achievementTrackers';
import type { DisplayableAchievement } from './getAchievementDetails';

type Props = {
  achievement: DisplayableAchievement;
};

export const onPressAchievementBadge = ({ achievement }: Props): void => {
  const { Icon, earned, id, description, name } = achievement;
  // The modal has its own names for two of the fields: the description goes in as the message, and
  // the name as the title.
  modalApi.openModal('AchievementInfoModal', {
    Icon,
    earned,
    id,
    message: description,
    title: name,
  });
  // Here the title is the id, not the name shown to the learner.
  trackUserTapsAchievementBadge({ earned, title: id });
};

export const Achievement = ({ achievement }: Props) => {
  const { Icon, earned, name } = achievement;
  // The spoken label adds the word for an earned badge, since the check mark and the border only
  // tell it to the eye.
  return (
    <TouchableOpacity
      accessibilityLabel={earned ? `${name}, earned` : name}
      accessibilityRole="button"
      onPress={() => onPressAchievementBadge({ achievement })}
      style={styles.badge}
    >
      <View style={[styles.tile, earned ? styles.earned : styles.unearned]}>
        <Icon size={earned ? 118 : 116} />
        {earned ? <AchievementEarnedCheckMarkSVG style={styles.checkMark} /> : null}
      </View>
      <Text style={styles.name}>{name}</Text>
    </TouchableOpacity>
  );
};

/**
 * Both tiles fill the badge's width of 122: an earned icon of 118 has a border of 2 on either
 * side, an unearned one of 116 has a margin of 3. Change an icon's size together with these.
 */
const styles = StyleSheet.create({
  badge: { width: 122, alignItems: 'center', gap: 8 },
  tile: { borderRadius: 16 },
  earned: { borderWidth: 2, borderColor: palette.pastel_green },
  unearned: { margin: 3, borderRadius: 14, backgroundColor: palette.shark },
  checkMark: { position: 'absolute', top: -9, right: -9 },
  name: {
    maxWidth: 119,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
  },
});
