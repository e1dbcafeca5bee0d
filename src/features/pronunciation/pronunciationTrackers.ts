import { createTracker } from '#/services/createTracker';

export const trackPronunciationTileInfoButtonTapped = createTracker('pro_tile_info_button_tapped');
