/*
 * Holds the base styles of a goal's card, from the frame down to the duration text.
 * HomeTaskComponent puts its conditional styles after these, so a completed task's border width of
 * 0 replaces the 1 set here, and its grey replaces the text colours. The shadow properties serve
 * iOS and elevation serves Android, so a change of depth needs both.
 */
import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';

/**
 * Worked out once when the module loads, then fixed in the style sheet; a later change of window
 * size does not reach it.
 */
const padding = responsiveValue({ all: 16, smallPhone: 12 });

/** What the cards of all tasks share. */
export const singleHomeTaskStyles = StyleSheet.create({
  container: {
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.grey_200,
    backgroundColor: palette.white,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.06,
    shadowRadius: 6,
    elevation: 2,
  },
  contentWrapper: { gap: 10, padding },
  iconAndTitleRow: { flexDirection: 'row', alignItems: 'center' },
  iconWrapper: {
    width: 40,
    height: 40,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.catskill_white,
  },
  taskTitle: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 17,
    lineHeight: 23,
  },
  progressText: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 14,
    textAlign: 'center',
  },
  progressBarContainer: { padding: 0, paddingRight: 0, backgroundColor: palette.white },
  progressBarStar: { right: -4 },
  timeAndChevronRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  timeGroup: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  durationText: { color: palette.grey_600, fontFamily: config.font, fontSize: 14 },
});
