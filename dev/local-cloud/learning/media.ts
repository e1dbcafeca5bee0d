import { getLearnLanguage, type Image, type LanguagePairCode } from '@tavrel/models';
import type { ServiceContext } from '../serviceApi';

const GROUNDS = 8;

const choose = (text: string) =>
  [...text].reduce((sum, character) => sum + character.codePointAt(0)!, 0) % GROUNDS;

/** The name under which a picture of a thing is drawn, always on the same ground. */
export const pictureFile = (name: string) => `${name}.${choose(name)}.svg`;

/** Addresses of sound and pictures, made for the device that asks. */
export const createMedia = (link: ServiceContext['link'], pair: LanguagePairCode) => ({
  speech: (text: string) =>
    link(`/media/speech/${getLearnLanguage(pair)}/${encodeURIComponent(text)}`),
  picture: (name: string): Image => ({
    url: link(`/media/pictures/${pictureFile(name)}`),
    width: 600,
    height: 600,
  }),
  strokes: (character: string) => link(`/media/strokes/${encodeURIComponent(character)}.svg`),
});

export type Media = ReturnType<typeof createMedia>;
