import { DateTime } from 'luxon';

/** The word game's months begin and end there. */
const QUEST_ZONE = 'America/Chicago';

export const getDayInCurrentMonth = (zone = QUEST_ZONE): number => DateTime.now().setZone(zone).day;

/** Such as "Mar-2024", whatever the language of the device. */
export const getJoinGameQuestCurrentMonthValue = (zone = QUEST_ZONE): string =>
  DateTime.now().setZone(zone).setLocale('en-US').toFormat('MMM-yyyy');
