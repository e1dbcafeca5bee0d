/*
 * Gathers the app's fixed values, and derives the blog and method addresses from the one site
 * address in the build settings.
 */
import { buildSettings } from './buildSettings';

export const GLOBAL_CONSTANTS = {
  base_vocab_sets_page_size: 8,
  max_num_images_per_flashcard: 4,
  url_scheme: 'tavrelombrin',
  site_url: buildSettings.SITE_URL,
  blog_url: `${buildSettings.SITE_URL}/blog`,
  tavrel_ombrin_method_url: `${buildSettings.SITE_URL}/method`,
} as const;

export const EXPLORE_MAX_SEARCH_RESULTS = 50;
export const NUM_PICKER_IMAGES = 6;

/** A clip out of the masterclass series. */
export const { MASTERCLASS_SAMPLE_VIDEO_URL } = buildSettings;
