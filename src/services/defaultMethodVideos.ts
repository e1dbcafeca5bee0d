/*
 * Holds the built-in list of method videos. A small builder turns each row of arguments into the
 * model's shape and puts the media address before the file name, once, when the module loads.
 */
import type { TheMethodVideo } from '@tavrel/models';
import { buildSettings } from '#/platform/buildSettings';

/**
 * Title and file are both plain strings, so the compiler does not notice when they are swapped.
 * The file name is not escaped: 'App_Intro.mp4' becomes the bucket address followed by
 * /static/App_Intro.mp4.
 */
const video = (
  id: string,
  section: TheMethodVideo['section'],
  minutes: number,
  title: string,
  file: string,
): TheMethodVideo => ({
  id,
  section,
  duration: minutes,
  title,
  url: `${buildSettings.MEDIA_BUCKET_URL}/static/${file}`,
});

/**
 * The list is not sorted by section: after seven entries of this one, the last goes back to
 * 'videos'. Group by the field, not by position.
 */
const MORE = 'learn_more_effectively';

/** Shown until the cloud sends a list of its own. */
export const defaultMethodVideos: TheMethodVideo[] = [
  video('welcome', 'videos', 1, 'Tavrel Ombrin in 90 Seconds', 'Welcome+Video.mp4'),
  video('introduction', 'videos', 3, 'Introduction', 'App_Intro.mp4'),
  video('pitch', 'videos', 3, 'Why is Tavrel Ombrin Effective?', 'Pitch+Video3.mp4'),
  video(
    'choosing-basic-vocabulary-images',
    MORE,
    3,
    'How to Choose Images for Basic Vocabulary',
    'Choosing+Images+(Basic).mp4',
  ),
  video(
    'choosing-sentence-images',
    MORE,
    3,
    'How to Choose Images for Sentences',
    'Choosing+Images+2+(Sentences).mp4',
  ),
  video(
    'how-we-chose-pronunciation-words',
    MORE,
    1,
    'How We Chose Our Words: Pronunciation',
    'Choosing+Words+1+-+Pronunciation.mp4',
  ),
  video(
    'how-we-chose-basic-vocabulary-words',
    MORE,
    2,
    'How We Chose Our Words: Basic Vocabulary',
    'Choosing+Words+2+(Basic).mp4',
  ),
  video(
    'how-we-chose-advanced-words',
    MORE,
    1,
    'How We Chose Our Words: Advanced Words',
    'Choosing+Words+3+(Advanced).mp4',
  ),
  video(
    'reviewing-pronunciation',
    MORE,
    2,
    'How to Review Efficiently: Pronunciation',
    'Reviewing+1+-+Pronunciation+.mp4',
  ),
  video(
    'reviewing-basic-vocabulary',
    MORE,
    2,
    'How to Review Efficiently: Basic Vocabulary',
    'Reviewing+2+-Basic+Vocab.mp4',
  ),
  video(
    'why-learning-languages-is-hard',
    'videos',
    17,
    'Why Learning Languages Is Hard',
    'Talk+Why+Learning+Languages+Is+Hard.mp4',
  ),
];
