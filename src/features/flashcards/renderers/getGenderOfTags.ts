/*
 * Looks for the gender in tags that may have gaps; a missing list counts as empty.
 */
import type { Tag } from '@tavrel/models';
import { rejectUndefined } from '@tavrel/utils/lists';
import { getGenderFromTagList } from '../content/cardTexts';

export const getGenderOfTags = (tags: readonly (Tag | undefined)[] = []) =>
  getGenderFromTagList(rejectUndefined(tags));
