import { getLearnLanguage, type Image, type LanguagePairCode } from '@tavrel/models';
import type { ServiceContext } from '../serviceApi';

const GROUNDS = 8;

const choose = (text: string) =>
  [...text].reduce((sum, character) => sum + character.codePointAt(0)!, 0) % GROUNDS;

/** The picture of a thing that cards show, always on the same ground. */
export const toPictureId = (name: string) => `${name}.${choose(name)}`;

/** Addresses of sound and pictures, made for the device that asks. */
export const createMedia = (link: ServiceContext['link'], pair: LanguagePairCode) => ({
  speech: (text: string) =>
    link(`/media/speech/${getLearnLanguage(pair)}/${encodeURIComponent(text)}`),
  picture: (name: string): Image => ({
    url: link(`/media/pictures/${toPictureId(name)}.svg`),
    width: 600,
    height: 600,
  }),
  strokes: (character: string) => link(`/media/strokes/${encodeURIComponent(character)}.svg`),
});

export type Media = ReturnType<typeof createMedia>;
