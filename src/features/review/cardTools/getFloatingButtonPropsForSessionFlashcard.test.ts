/*
 * Checks which tools each kind of card gets on its front and on its back. A helper boils the props
 * down to a short list, and a table of cards gives the expected list for both sides.
 */
import type { AnyFlashcard } from '@tavrel/models';
import type { SessionFlashcard } from '#/state/reviewSession';
import { reviewSession } from '../testSessions/reviewSession';
import { getFlashcards } from '../testSessions/testReviewSessions';
import { getFloatingButtonPropsForSessionFlashcard } from './getFloatingButtonPropsForSessionFlashcard';

/**
 * Lays the given changes over the first sample card of a type and lists its tools in a fixed
 * order: single audio, several audios, recording, typing. Absent tools are filtered out, so an
 * empty list means none. The answer counts as seen exactly when the back is up.
 */
const getTools = (type: AnyFlashcard['type'], change: object, isFront: boolean, back = 0) => {
  const { audioButtonProps, multiAudioButtonProps, audioRecordingButtonProps, ...rest } =
    getFloatingButtonPropsForSessionFlashcard({
      card: {
        ...getFlashcards(type)[0],
        ...change,
      } as unknown as SessionFlashcard,
      currentBackIndex: back,
      isFront,
      seenAnswer: !isFront,
      sentences: reviewSession.sentences,
    });
  return [
    audioButtonProps?.url,
    multiAudioButtonProps?.urls,
    audioRecordingButtonProps && 'record',
    rest.flashcardTextInputButtonProps && 'type',
  ].filter(Boolean);
};

const tone = { word_audio_url: 'word', extra_tone_word_audio: 'tone' };
const pair = { word1_audio_url: 'one', word2_audio_url: 'two' };
/**
 * Two backs with different audio, so that the result shows which one was picked.
 */
const backs = ['a', 'b'].map((word_audio_url) => ({ type: 'WORD_TO_PIC', word_audio_url }));

// The columns are type, changes, tools on the front, tools on the back and the index of the shown
// back, 0 if left out. With index 1 WORD_TO_ANY has to give 'b'.
test.each<[AnyFlashcard['type'], object, unknown[], unknown[], number?]>([
  ['ALPHABET', {}, ['record'], ['record']],
  ['MINIMAL_PAIR', { ...pair, minimalPair: { correctAnswer: 2 } }, ['two'], []],
  ['MINIMAL_PAIR', pair, [], []],
  ['PIC_TO_WORD', { word_audio_url: 'word' }, [], ['word']],
  ['PRONOUNCE', tone, ['record'], [['tone', 'word'], 'record']],
  ['SPELLING', tone, ['word', 'type'], ['word', 'type']],
  ['STROKE_ORDER', {}, [], []],
  ['TONE', tone, [['word']], [['tone', 'word']]],
  ['WORD_TO_ANY', { backs }, [], ['b'], 1],
  ['FILL_IN_THE_BLANK', { sentence_id: 'unknown' }, [], []],
])('%s %j: front %j, back %j', (type, change, front, back, index = 0) => {
  expect(getTools(type, change, true, index)).toEqual(front);
  expect(getTools(type, change, false, index)).toEqual(back);
});
