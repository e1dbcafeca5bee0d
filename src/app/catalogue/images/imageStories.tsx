/*
 * Builds the catalogue's image stories from two sample addresses. The single picture takes the
 * first one directly, while the two list tools receive the whole list through `withSamples`.
 */
import type { ComponentType } from 'react';
import { buildSettings } from '#/platform/buildSettings';
import { CenteredView } from '../CenteredView';
import { storyGroup } from '../storyGroup';
import { ImageChecker } from './ImageChecker';
import { deserializeImageUrls, serializeImageUrls } from './imageChecks';
import { PublicImages } from './PublicImages';
import { PublicImageWithDebugInfo } from './PublicImageWithDebugInfo';

const samples = ['whale', 'sunrise'].map(
  (thing) => `${buildSettings.MEDIA_BUCKET_URL}/pictures/of/${thing}`,
);

/** Another list of samples starts the tool afresh. */
const withSamples = (Tool: ComponentType<{ imageUrls: readonly string[] }>) => () => {
  // The list goes to JSON and back on every render, which makes a new array each time. The key is
  // text, so equal contents give an equal key and the tool keeps its state.
  const imageUrls = deserializeImageUrls(serializeImageUrls(samples));
  return <Tool key={serializeImageUrls(imageUrls)} imageUrls={imageUrls} />;
};

export const imageStories = storyGroup('Images', {
  'Public Image': () => (
    <CenteredView>
      <PublicImageWithDebugInfo uri={samples[0]!} />
    </CenteredView>
  ),
  'Public Images': withSamples(PublicImages),
  'Image Checker': withSamples(ImageChecker),
});
