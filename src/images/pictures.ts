/*
 * Table of the pictures that ImgLoader can show by name. ImgLoader looks the name up, multiplies
 * the design size by scaleAmount where the caller gives none, and calls source while it renders.
 * Each path is written out in its own require, because the Metro bundler collects the files when
 * it builds and can't follow a path put together at run time. A new picture therefore needs its
 * file and its own entry here.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * A repeated call of source is cheap: require keeps a module once it is loaded, so each render
 * gets the same value.
 */
type Picture = {
  /** Read when the picture is first shown: the app starts without any of them. */
  source: () => ImageSourcePropType;
  /** Design size in points; 0 for pictures that only the caller gives a size. */
  width: number;
  /**
   * ImgLoader takes width and height separately and keeps no proportion between them. A caller who
   * gives chat only a width of 100 still gets a height of 218 * scaleAmount.
   */
  height: number;
};

/**
 * The keys are plain strings to the compiler, so a misspelt name passes the type check and ends as
 * a picture without a source. When a key is renamed, its users have to be found by searching for
 * the text.
 */
export const pictures: Record<string, Picture> = {
  chat: { source: () => require('./graphics/chat.png'), width: 247, height: 218 },
  kid_dialog_blue: {
    // From chat to trophy the entries share 247 by 218, so one can take another's place without
    // moving what is around it.
    source: () => require('./graphics/kid_dialog_blue.png'),
    width: 247,
    height: 218,
  },
  guy_laptop_blue: {
    // The colour is part of the name. Blue and brown have a file each, and ImgLoader does not tint
    // one into the other.
    source: () => require('./graphics/guy_laptop_blue.png'),
    width: 247,
    height: 218,
  },
  guy_laptop_brown: {
    source: () => require('./graphics/guy_laptop_brown.png'),
    width: 247,
    height: 218,
  },
  girl_dialog_brown: {
    source: () => require('./graphics/girl_dialog_brown.png'),
    width: 247,
    height: 218,
  },
  girl_dialog_blue: {
    // To keep the proportions in another size a caller has to work out both sides: for a width of
    // 150 the height is 150 * 218 / 247, about 132.
    source: () => require('./graphics/girl_dialog_blue.png'),
    width: 247,
    height: 218,
  },
  guy_holding_artwork: {
    source: () => require('./graphics/guy_holding_artwork.png'),
    width: 247,
    height: 218,
  },
  hand_holding_phone: {
    source: () => require('./graphics/hand_holding_phone.png'),
    width: 247,
    height: 218,
  },
  girl_playing_volleyball_next_to_tv: {
    source: () => require('./graphics/girl_playing_volleyball_next_to_tv.png'),
    width: 247,
    height: 218,
  },
  trophy: { source: () => require('./graphics/trophy.png'), width: 247, height: 218 },
  step4: { source: () => require('./graphics/step4.png'), width: 220, height: 264 },
  tab_bar: { source: () => require('./graphics/tab_bar.png'), width: 375, height: 60 },
  video_banner: { source: () => require('./graphics/video_banner.png'), width: 320, height: 155 },
  onboarding_intro: {
    // At a scaleAmount of 0.5 this would be drawn at 190 by 143.
    source: () => require('./graphics/onboarding_intro.png'),
    width: 380,
    height: 286,
  },
  onboarding_review_prompt_help: {
    // Among the larger design sizes: even at a scaleAmount of 0.5 it would take 261 by 236.
    source: () => require('./graphics/onboarding_review_prompt_help.png'),
    width: 522,
    height: 472,
  },
  onboarding_complete: {
    source: () => require('./graphics/onboarding_complete.png'),
    width: 478,
    height: 470,
  },
  onboarding_leave_tutorial: {
    // PauseImage reads the same file without this table, so a new file changes both. Its default
    // size is also 222 by 264, but unscaled, while ImgLoader multiplies these numbers by
    // scaleAmount.
    source: () => require('./graphics/onboarding_leave_tutorial.png'),
    width: 222,
    height: 264,
  },
  pronunciation_1: {
    // The small form has the shape of video_banner, 320 by 155.
    source: () => require('./graphics/pronunciation_1.png'),
    width: 320,
    height: 155,
  },
  pronunciation_1_large: {
    // Not the small picture enlarged but a file of its own in another shape: 375 by 390 is nearly
    // square, while 320 by 155 is about twice as wide as high. One can't stand in for the other
    // without cropping or empty space.
    source: () => require('./graphics/pronunciation_1_large.png'),
    width: 375,
    height: 390,
  },
  pronunciation_2: {
    source: () => require('./graphics/pronunciation_2.png'),
    width: 320,
    height: 155,
  },
  pronunciation_2_large: {
    // Same size as the large form of pronunciation_1, so the two can be swapped in one layout.
    source: () => require('./graphics/pronunciation_2_large.png'),
    width: 375,
    height: 390,
  },
  swipe_left: { source: () => require('./graphics/swipe_left.png'), width: 219, height: 230 },
  swipe_right: { source: () => require('./graphics/swipe_right.png'), width: 185, height: 246 },
  tap: { source: () => require('./graphics/tap.png'), width: 173, height: 246 },
  vocabulary_thumbnail: {
    // The three thumbnails share 96 by 133, which keeps them even when they stand side by side.
    source: () => require('./graphics/vocabulary_thumbnail.png'),
    width: 96,
    height: 133,
  },
  root_word_thumbnail: {
    source: () => require('./graphics/root_word_thumbnail.png'),
    width: 96,
    height: 133,
  },
  word_order_thumbnail: {
    source: () => require('./graphics/word_order_thumbnail.png'),
    width: 96,
    height: 133,
  },
  image_upload_duplicate_error: {
    // Higher than wide. ImgLoader's default mode is cover, which fills the box and cuts off the
    // rest: a picture of these proportions in a box of 97 by 97 would be drawn 97 by 128 and lose
    // 31 of its height.
    source: () => require('./graphics/image_upload_duplicate_error.png'),
    width: 194,
    height: 256,
  },
  validate_email: {
    // At a scaleAmount of 1.5 this would be 393 by 345.
    source: () => require('./graphics/validate_email.png'),
    width: 262,
    height: 230,
  },
  maintenance: { source: () => require('./graphics/maintenance.png'), width: 216, height: 166 },
  settings: { source: () => require('./graphics/settings.png'), width: 318, height: 279 },
  reset_data: { source: () => require('./graphics/reset_data.png'), width: 202, height: 178 },
  info_icon: { source: () => require('./icons/info_icon.png'), width: 18, height: 18 },
  info_icon_grey: { source: () => require('./icons/i_grey.png'), width: 42, height: 42 },
  Tooltip_tip: { source: () => require('./Tooltip_tip.png'), width: 17, height: 8 },
  email: { source: () => require('./icons/email.png'), width: 40, height: 30 },
  facebook: { source: () => require('./icons/facebook.png'), width: 40, height: 40 },
  google: { source: () => require('./icons/google.png'), width: 40, height: 40 },
  apple: { source: () => require('./icons/apple.png'), width: 40, height: 40 },
  arrow_nav_indicator: { source: () => require('./icons/right_arrow.png'), width: 12, height: 24 },
  Loading: { source: () => require('./icons/Loading.png'), width: 49, height: 49 },
  Oops: { source: () => require('./icons/Oops.png'), width: 20, height: 20 },
  search: { source: () => require('./icons/search.png'), width: 28.8, height: 24.9 },
  Search_grey: { source: () => require('./icons/Search_grey.png'), width: 17, height: 17 },
  arrow_left: { source: () => require('./ArrowLeft.png'), width: 16, height: 16 },
  arrow_right: { source: () => require('./Arrowright.png'), width: 16, height: 16 },
  lock: { source: () => require('./icons/lock.png'), width: 36, height: 34 },
  go_back_left_arrow: {
    // Key and file name differ here, as they do for info_icon_grey and arrow_nav_indicator, so
    // look for the path as well as the key before a file is moved. Upper and lower case in a path
    // count too, on file systems that tell them apart.
    source: () => require('./icons/back_left_arrow.png'),
    width: 22,
    height: 38,
  },
  swipe_skip: { source: () => require('./icons/swipe_skip.png'), width: 34, height: 34 },
  swipe_know: { source: () => require('./icons/swipe_know.png'), width: 42, height: 28 },
  camera: { source: () => require('./icons/camera.png'), width: 58, height: 44 },
  onboarding_first_launch_camera: {
    // Has the size of camera but its own file, so either can change without the other.
    source: () => require('./icons/onboarding_first_launch_camera.png'),
    width: 58,
    height: 44,
  },
  explore_search: { source: () => require('./graphics/search_explore.png'), width: 0, height: 0 },
  explore_search_error: {
    // With 0 by 0 the scaled design size is 0 as well. The picture stays invisible unless the
    // caller gives both sides, or a style that sets them, since the style comes after the size.
    source: () => require('./graphics/search_explore_error.png'),
    width: 0,
    height: 0,
  },
  search_black: { source: () => require('./icons/search_black.png'), width: 0, height: 0 },
  payment_error: { source: () => require('./graphics/paymentError.png'), width: 0, height: 0 },
  bottom_green_box_triangle: {
    // Lies next to this table and not in graphics or icons; the paths are relative to this folder.
    source: () => require('./bottom_green_box_triangle.png'),
    width: 0,
    height: 0,
  },
  placeholder_image: {
    // Without a design size there is no proportion to read here either, so the caller has to know
    // the shape.
    source: () => require('./graphics/placeholder_image.png'),
    width: 0,
    height: 0,
  },
  fire: { source: () => require('./graphics/fire.gif'), width: 120, height: 120 },
  image_upload_progress: {
    // React Native's own Image needs Fresco's GIF module in an Android build to play a GIF, so
    // this one and fire depend on more than their entry.
    source: () => require('./graphics/image_upload_progress.gif'),
    width: 640,
    height: 640,
  },
  pronunciation_lesson_card_0: {
    // The lesson cards run from 0 to 31, which makes 32 entries of 106 by 120. A name put together
    // from pronunciation_lesson_card_ and a number has to stay in that range: 32 has no entry, and
    // the fallback to a first picture exists for set banners only.
    source: () => require('./icons/pronunciation_lessons/Level0.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_1: {
    // The number in the key and the one in the file name are the same, without an offset: card 1
    // is Level1, and the first card is 0.
    source: () => require('./icons/pronunciation_lessons/Level1.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_2: {
    source: () => require('./icons/pronunciation_lessons/Level2.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_3: {
    source: () => require('./icons/pronunciation_lessons/Level3.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_4: {
    source: () => require('./icons/pronunciation_lessons/Level4.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_5: {
    source: () => require('./icons/pronunciation_lessons/Level5.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_6: {
    source: () => require('./icons/pronunciation_lessons/Level6.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_7: {
    source: () => require('./icons/pronunciation_lessons/Level7.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_8: {
    source: () => require('./icons/pronunciation_lessons/Level8.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_9: {
    source: () => require('./icons/pronunciation_lessons/Level9.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_10: {
    // Numbers are not padded with zeros: card_5 is found, card_05 is not.
    source: () => require('./icons/pronunciation_lessons/Level10.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_11: {
    source: () => require('./icons/pronunciation_lessons/Level11.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_12: {
    source: () => require('./icons/pronunciation_lessons/Level12.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_13: {
    source: () => require('./icons/pronunciation_lessons/Level13.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_14: {
    source: () => require('./icons/pronunciation_lessons/Level14.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_15: {
    source: () => require('./icons/pronunciation_lessons/Level15.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_16: {
    source: () => require('./icons/pronunciation_lessons/Level16.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_17: {
    source: () => require('./icons/pronunciation_lessons/Level17.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_18: {
    source: () => require('./icons/pronunciation_lessons/Level18.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_19: {
    source: () => require('./icons/pronunciation_lessons/Level19.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_20: {
    // Scaled sizes are not rounded: at a scaleAmount of 1.2 a card measures 127.2 by 144.
    source: () => require('./icons/pronunciation_lessons/Level20.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_21: {
    source: () => require('./icons/pronunciation_lessons/Level21.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_22: {
    source: () => require('./icons/pronunciation_lessons/Level22.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_23: {
    source: () => require('./icons/pronunciation_lessons/Level23.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_24: {
    source: () => require('./icons/pronunciation_lessons/Level24.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_25: {
    source: () => require('./icons/pronunciation_lessons/Level25.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_26: {
    source: () => require('./icons/pronunciation_lessons/Level26.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_27: {
    source: () => require('./icons/pronunciation_lessons/Level27.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_28: {
    source: () => require('./icons/pronunciation_lessons/Level28.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_29: {
    source: () => require('./icons/pronunciation_lessons/Level29.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_30: {
    source: () => require('./icons/pronunciation_lessons/Level30.png'),
    width: 106,
    height: 120,
  },
  pronunciation_lesson_card_31: {
    // The last card. One more needs its file first, as the bundler stops at a require whose file
    // it can't find.
    source: () => require('./icons/pronunciation_lessons/Level31.png'),
    width: 106,
    height: 120,
  },
  base_vocab_set_1: {
    // Has to stay in the table under this name: ImgLoader shows it for every set banner that has
    // no entry, and does so without a check.
    source: () => require('./base_vocab_sets/Set1.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_2: {
    // From here on the names match the banner pattern in ImgLoader, so these pictures are laid
    // behind the caller's children. The same children given to tab_bar would not be drawn.
    source: () => require('./base_vocab_sets/Set2.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_3: {
    source: () => require('./base_vocab_sets/Set3.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_4: {
    source: () => require('./base_vocab_sets/Set4.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_5: {
    source: () => require('./base_vocab_sets/Set5.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_6: {
    source: () => require('./base_vocab_sets/Set6.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_7: {
    source: () => require('./base_vocab_sets/Set7.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_8: {
    source: () => require('./base_vocab_sets/Set8.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_9: {
    source: () => require('./base_vocab_sets/Set9.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_10: {
    // The pattern asks for one digit and ignores what follows, so 10 is a banner just as 1 is.
    source: () => require('./base_vocab_sets/Set10.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_11: {
    source: () => require('./base_vocab_sets/Set11.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_12: {
    source: () => require('./base_vocab_sets/Set12.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_13: {
    source: () => require('./base_vocab_sets/Set13.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_14: {
    source: () => require('./base_vocab_sets/Set14.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_15: {
    source: () => require('./base_vocab_sets/Set15.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_16: {
    source: () => require('./base_vocab_sets/Set16.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_17: {
    source: () => require('./base_vocab_sets/Set17.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_18: {
    source: () => require('./base_vocab_sets/Set18.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_19: {
    // The banners are JPEGs, which have no transparency. One with see-through parts would need
    // another format, and with it another path here.
    source: () => require('./base_vocab_sets/Set19.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_20: {
    source: () => require('./base_vocab_sets/Set20.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_21: {
    source: () => require('./base_vocab_sets/Set21.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_22: {
    source: () => require('./base_vocab_sets/Set22.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_23: {
    source: () => require('./base_vocab_sets/Set23.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_24: {
    source: () => require('./base_vocab_sets/Set24.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_25: {
    source: () => require('./base_vocab_sets/Set25.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_26: {
    source: () => require('./base_vocab_sets/Set26.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_27: {
    source: () => require('./base_vocab_sets/Set27.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_28: {
    source: () => require('./base_vocab_sets/Set28.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_29: {
    source: () => require('./base_vocab_sets/Set29.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_30: {
    // All the banners have the same design size, 379 by 176. ImgLoader sizes the box from the
    // entry, so an entry with other numbers would make that one banner stand out from its
    // neighbours.
    source: () => require('./base_vocab_sets/Set30.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_31: {
    source: () => require('./base_vocab_sets/Set31.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_32: {
    source: () => require('./base_vocab_sets/Set32.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_33: {
    source: () => require('./base_vocab_sets/Set33.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_34: {
    source: () => require('./base_vocab_sets/Set34.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_35: {
    source: () => require('./base_vocab_sets/Set35.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_36: {
    source: () => require('./base_vocab_sets/Set36.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_37: {
    source: () => require('./base_vocab_sets/Set37.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_38: {
    source: () => require('./base_vocab_sets/Set38.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_39: {
    source: () => require('./base_vocab_sets/Set39.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_40: {
    // The picture fills its box to 100% both ways, so these numbers set the size of the box and
    // the resize mode decides what is cut off.
    source: () => require('./base_vocab_sets/Set40.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_41: {
    source: () => require('./base_vocab_sets/Set41.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_42: {
    source: () => require('./base_vocab_sets/Set42.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_43: {
    source: () => require('./base_vocab_sets/Set43.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_44: {
    source: () => require('./base_vocab_sets/Set44.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_45: {
    source: () => require('./base_vocab_sets/Set45.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_46: {
    source: () => require('./base_vocab_sets/Set46.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_47: {
    source: () => require('./base_vocab_sets/Set47.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_48: {
    source: () => require('./base_vocab_sets/Set48.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_49: {
    source: () => require('./base_vocab_sets/Set49.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_50: {
    // A caller who gives a banner a width of 300 and no height gets 300 by 176 * scaleAmount.
    source: () => require('./base_vocab_sets/Set50.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_51: {
    source: () => require('./base_vocab_sets/Set51.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_52: {
    source: () => require('./base_vocab_sets/Set52.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_53: {
    source: () => require('./base_vocab_sets/Set53.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_54: {
    source: () => require('./base_vocab_sets/Set54.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_55: {
    source: () => require('./base_vocab_sets/Set55.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_56: {
    source: () => require('./base_vocab_sets/Set56.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_57: {
    source: () => require('./base_vocab_sets/Set57.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_58: {
    source: () => require('./base_vocab_sets/Set58.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_59: {
    source: () => require('./base_vocab_sets/Set59.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_60: {
    // Nothing but care ties the key to the file. The test asks only whether each source yields
    // something, so Set59.jpg under this key would pass it.
    source: () => require('./base_vocab_sets/Set60.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_61: {
    source: () => require('./base_vocab_sets/Set61.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_62: {
    source: () => require('./base_vocab_sets/Set62.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_63: {
    source: () => require('./base_vocab_sets/Set63.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_64: {
    source: () => require('./base_vocab_sets/Set64.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_65: {
    source: () => require('./base_vocab_sets/Set65.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_66: {
    source: () => require('./base_vocab_sets/Set66.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_67: {
    source: () => require('./base_vocab_sets/Set67.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_68: {
    source: () => require('./base_vocab_sets/Set68.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_69: {
    source: () => require('./base_vocab_sets/Set69.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_70: {
    // A pasted entry that keeps its old key is caught by TypeScript, which refuses the same key
    // twice in one object literal.
    source: () => require('./base_vocab_sets/Set70.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_71: {
    source: () => require('./base_vocab_sets/Set71.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_72: {
    source: () => require('./base_vocab_sets/Set72.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_73: {
    source: () => require('./base_vocab_sets/Set73.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_74: {
    source: () => require('./base_vocab_sets/Set74.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_75: {
    source: () => require('./base_vocab_sets/Set75.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_76: {
    source: () => require('./base_vocab_sets/Set76.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_77: {
    source: () => require('./base_vocab_sets/Set77.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_78: {
    source: () => require('./base_vocab_sets/Set78.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_79: {
    source: () => require('./base_vocab_sets/Set79.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_80: {
    // Each file required here goes into the app, whether it is ever shown or not. Reading it late
    // saves time at the start but no space.
    source: () => require('./base_vocab_sets/Set80.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_81: {
    source: () => require('./base_vocab_sets/Set81.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_82: {
    source: () => require('./base_vocab_sets/Set82.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_83: {
    source: () => require('./base_vocab_sets/Set83.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_84: {
    source: () => require('./base_vocab_sets/Set84.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_85: {
    source: () => require('./base_vocab_sets/Set85.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_86: {
    source: () => require('./base_vocab_sets/Set86.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_87: {
    source: () => require('./base_vocab_sets/Set87.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_88: {
    source: () => require('./base_vocab_sets/Set88.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_89: {
    // The highest set number. ImgLoader's test uses set 90 as its example of a missing banner, so
    // that test has to change when a set 90 is added.
    source: () => require('./base_vocab_sets/Set89.jpg'),
    width: 379,
    height: 176,
  },
  base_vocab_set_6_old: {
    // A key of its own beside base_vocab_set_6, with its own file. It still matches the banner
    // pattern, which has no end anchor, so it holds children like the others.
    source: () => require('./base_vocab_sets/Set6_old.jpg'),
    width: 379,
    height: 176,
  },
};
