/*
 * Renders one notification as a card that rises into view, with a dot while it is unseen. If it
 * has a URL, the whole card becomes a link, and a tap hands the notification and the learner's
 * settings to the service that opens it.
 */
import type { LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { config } from '#/ui-kit/config';
import { NewIndicator } from '#/ui-kit/NewIndicator';
import { palette } from '#/ui-kit/palette';
import type { HomeNotificationView } from './homeNotifications';
import { openHomeNotificationUrl } from './homeNotificationsService';
import { RiseIn } from './RiseIn';

type Props = {
  delay: number;
  notification: HomeNotificationView;
  isLast: boolean;
  langPairCode: LanguagePairCode;
  userLevel: Level;
  userPronunciationLevel: PronunciationLevel;
};

export const SingleNotification = ({ delay, notification, isLast, ...learner }: Props) => {
  // `url` decides on the behaviour: without it the touchable is disabled and has no link role, so
  // the card is plain text to touch and screen readers alike.
  const { description, seen, title, url } = notification;
  return (
    <RiseIn delay={delay} style={!isLast && styles.spaceBelow}>
      <TouchableOpacity
        accessibilityRole={url ? 'link' : undefined}
        disabled={!url}
        onPress={() => openHomeNotificationUrl({ notification, ...learner })}
        style={styles.card}
      >
        <NewIndicator visible={!seen} style={styles.dot} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </TouchableOpacity>
    </RiseIn>
  );
};

/**
 * React Native draws the `shadow…` values on iOS, while Android takes its shadow from `elevation`,
 * so a change of depth needs both. The title's right padding keeps long titles clear of the dot in
 * the corner.
 */
const styles = StyleSheet.create({
  spaceBelow: { marginBottom: 14 },
  card: {
    paddingHorizontal: 18,
    paddingVertical: 16,
    borderRadius: 16,
    backgroundColor: palette.white,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.08,
    shadowRadius: 6,
    elevation: 2,
  },
  dot: { top: 12, right: 12, width: 12, height: 12, borderRadius: 6 },
  title: {
    paddingRight: 14,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 17,
    lineHeight: 23,
  },
  description: {
    marginTop: 6,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 15,
    lineHeight: 22,
  },
});
