import { commonStories } from './commonStories';
import { buttonStories, cardStories, pickerStories } from './controlStories';
import { svgStories } from './drawingStories';
import { imageStories } from './images/imageStories';
import { modalStories } from './modalStories';
import { screenStories } from './screenStories';
import { japaneseStories, mandarinStories } from './scriptStories';
import { deepLinkStories, remoteConfigStories } from './serviceStories';
import { guestGroups, type StoryGroup } from './storyGroup';

/** What the catalogue shows, in its order. */
export const storyGroups: StoryGroup[] = [
  commonStories,
  buttonStories,
  pickerStories,
  imageStories,
  cardStories,
  modalStories,
  screenStories,
  deepLinkStories,
  remoteConfigStories,
  svgStories,
  japaneseStories,
  mandarinStories,
  ...(guestGroups.load ? [guestGroups.load()] : []),
];
