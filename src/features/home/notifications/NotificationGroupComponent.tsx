/*
 * Lays out the notifications of one day: the date tile beside or above a column of cards. It turns
 * the group's place in the list into start delays, so that tiles and cards appear one after
 * another down the screen. In test mode a button above the group opens its raw data.
 */
import type { LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { DateIndicator } from './DateIndicator';
import type { HomeNotificationGroup } from './homeNotifications';
import { SingleNotification } from './SingleNotification';
import { TestInfo } from './TestInfo';

type Props = {
  index: number;
  group: HomeNotificationGroup;
  isLast: boolean;
  isTestMode: boolean;
  langPairCode: LanguagePairCode;
  userLevel: Level;
  userPronunciationLevel: PronunciationLevel;
};

const FIRST_DELAY = 200;
const STEP = 75;

/**
 * `learner` gathers the props not named here, the language pair and both levels, and hands them on
 * to each card. A prop added to `Props` reaches the cards as well unless it is taken out here.
 */
export const NotificationGroupComponent = ({
  index,
  group,
  isLast,
  isTestMode,
  ...learner
}: Props) => {
  const { date, singleNotifications } = group;
  // The third group (index 2) starts at 200 + 75 * 2 = 350 ms, together with its first card; its
  // second card follows at 425 ms.
  const delay = FIRST_DELAY + STEP * index;
  return (
    <View style={styles.withTestInfo}>
      {isTestMode ? (
        <TestInfo
          title={`Notification Group ${index}`}
          info={[
            { name: 'notificationGroup', value: JSON.stringify(group, null, '\t') },
            { name: 'isLast', value: String(isLast) },
          ]}
        />
      ) : null}
      <View style={styles.group}>
        <DateIndicator date={date} delay={delay} />
        <View style={styles.cards}>
          {singleNotifications.map((notification, position) => (
            <SingleNotification
              key={`${notification.type ?? ''} ${notification.title} ${notification.startDate}`}
              delay={delay + STEP * position}
              notification={notification}
              isLast={isLast && position === singleNotifications.length - 1}
              {...learner}
            />
          ))}
        </View>
      </View>
    </View>
  );
};

/**
 * Tall devices get the tile to the left, with the cards filling the remaining width; on others the
 * tile sits above the cards.
 */
const styles = StyleSheet.create({
  withTestInfo: { gap: 8 },
  group: { flexDirection: config.is_device_tall ? 'row' : 'column', gap: 12 },
  cards: config.is_device_tall ? { flex: 1 } : {},
});
