import type { GetRoundsWOTDData, Image, WordOfTheDay } from '@tavrel/models';
import type { DateTime } from 'luxon';
import type { ServiceContext } from '../serviceApi';
import { getChosenPictures } from './chosenPictures';
import { getWordsWithCards } from './deck';
import { getContent } from './languageContent';
import type { CourseWord } from './loadWords';
import { toShortMeaning } from './loadWords';
import { createMedia, toPictureId } from './media';
import { stableId } from './stableId';

const PICTURES = 3;

const iconOf = (url: string) => /([^/]+)\.\d+\.svg$/.exec(url)?.[1] ?? url;

/**
 * The word's own picture first, and others that fit, each of another thing. The app shows them by the
 * length of their addresses, so some are shorter: else the right one would always stand in one place.
 */
const getPictures = (context: ServiceContext, word: CourseWord, wordId: string): Image[] => {
  const media = createMedia(context.link, context.langPairCode);
  const own = media.picture(word.picture);
  const byIcon = new Map([[word.picture, own]]);
  const pictures = context.cloud.pictures.search(toShortMeaning(word.known), {
    firstId: toPictureId(word.picture),
  });
  for (const { path } of pictures) {
    if (!byIcon.has(iconOf(path))) byIcon.set(iconOf(path), { url: context.link(path) });
  }
  // Some things have no relatives among the pictures: then those of the same set stand beside them.
  const set = getContent(context.langPairCode).sets.find(({ words }) => words.includes(word));
  for (const { picture } of set?.words ?? []) {
    if (byIcon.size < PICTURES) byIcon.set(picture, media.picture(picture));
  }
  const others = [...byIcon.values()].slice(1);
  const isShorter = ({ url }: Image) => url.length < own.url.length;
  const place = Number.parseInt(wordId.slice(0, 6), 16) % PICTURES;
  const chosen = [
    ...others.filter(isShorter).slice(0, place),
    ...others.filter((image) => !isShorter(image)).slice(0, PICTURES - 1 - place),
  ];
  return [...new Set([own, ...chosen, ...others])].slice(0, PICTURES);
};

/** Counts all learners here. Cards show the word's own picture until somebody chooses another. */
const findMostPopular = (context: ServiceContext, word: CourseWord, pictures: Image[]) => {
  const votes = pictures.map(() => 0);
  for (const { id } of context.cloud.accounts.all()) {
    const learner: ServiceContext = {
      ...context,
      store: (name) => context.cloud.learnerRecords(id, context.langPairCode, name),
    };
    const chosen = getChosenPictures(learner, { kind: 'word', id: word.id });
    if (!chosen) {
      if (getWordsWithCards(learner).has(word.id)) votes[0]! += 1;
      continue;
    }
    const icons = new Set(chosen.map(({ url }) => iconOf(url)));
    pictures.forEach(({ url }, index) => {
      if (icons.has(iconOf(url))) votes[index]! += 1;
    });
  }
  return votes.indexOf(Math.max(...votes));
};

/** A round is a week. All words have their turn, each time in another order. */
const chooseWord = ({ langPairCode }: ServiceContext, day: DateTime) => {
  const { words } = getContent(langPairCode);
  const dayNumber = Math.floor(Date.UTC(day.year, day.month - 1, day.day) / 86_400_000);
  const turn = Math.floor(dayNumber / words.length);
  const shuffled = words
    .map((word) => ({ word, wordId: stableId('word of the day', turn, word.id) }))
    .sort((left, right) => (left.wordId < right.wordId ? -1 : 1));
  return { ...shuffled[dayNumber % words.length]!, round: Math.floor(dayNumber / 7) };
};

export const getWordOfTheDay = (
  context: ServiceContext,
  day: DateTime<true>,
  { isAnswered }: { isAnswered: boolean },
): WordOfTheDay => {
  // The id is the turn's own: an old vote would answer the question when the word comes back.
  const { round, word, wordId } = chooseWord(context, day);
  const pictures = getPictures(context, word, wordId);
  const mostPopular = isAnswered ? findMostPopular(context, word, pictures) : undefined;
  return {
    audioUrl: createMedia(context.link, context.langPairCode).speech(word.spoken),
    day: day.toISODate(),
    knownTxt: word.known,
    learnTxt: word.learn,
    popularImages: pictures.map(({ url }, index) => ({
      id: iconOf(url),
      isMostPopular: index === mostPopular || undefined,
      url,
    })),
    reading: word.reading,
    round,
    wordId,
  };
};

/** The weeks around a day, as developers look at them. */
export const getRounds = (context: ServiceContext, day: DateTime<true>): GetRoundsWOTDData => {
  const words = Array.from({ length: 21 }, (_, index) =>
    getWordOfTheDay(context, day.plus({ days: index - 10 }), { isAnswered: false }),
  );
  return [...new Set(words.map(({ round }) => round))]
    .map((round) => ({ round, data: words.filter((word) => word.round === round) }))
    .filter(({ data }) => data.length === 7);
};
