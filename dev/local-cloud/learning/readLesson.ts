/*
 * Turns the YAML of one lesson into the Lesson that the app reads. Zod schemas both check and
 * reshape: small ones split "text = meaning" strings and blanks, and each section's schema ends in
 * a teaching group followed by a quiz group made from the same items. readLesson parses the YAML,
 * runs the whole through lessonText and then wraps each written section in a trainer. Objects are
 * strict, so a misspelt key fails the lesson instead of being dropped.
 */
import {
  type DataGroup,
  type Lesson,
  LessonSchema,
  type LetterSymbolAlphabetItem,
  type TrainerType,
} from '@tavrel/models';
import { parse } from 'yaml';
import { z } from 'zod';
import { toPictureId } from './media';

/**
 * Without the g flag, exec keeps no position between calls, so this one pattern can be shared by
 * all sentences.
 */
const BLANK = /\{\{(.+?)\}\}/;

// Paths below the media of the language pair.
const say = (text: string) => `/speech/${encodeURIComponent(text.replace(/[*—]/g, '').trim())}`;
const draw = (picture: string) => `/pictures/${toPictureId(picture)}.svg`;

/**
 * A bare number in the YAML arrives as a number and is refused; an answer such as 5 has to be
 * quoted.
 */
const text = z.string().min(1);
/**
 * May be left out, which gives an empty string. A key written with nothing after it is null in
 * YAML, and that fails.
 */
const note = z.string().default('');

/** "hola = hello": the learnt language and what it means. */
const meaning = text.transform((value, context) => {
  // The spaces belong to the separator: "hola=hello" stays in one part and "a = b = c" gives
  // three, so both are refused.
  const [learn, known, ...others] = value.split(' = ');
  if (!learn || !known || others.length > 0) {
    context.addIssue({ code: 'custom', message: `"${value}" is not "text = meaning"` });
    // The added issue is what fails the parse; this value only satisfies the type.
    return z.NEVER;
  }
  return { learn, known };
});

/** Also with a blank: "Yo {{*soy|eres}} Ana. = I am Ana." */
const sentence = meaning.transform(({ learn, known }, context) => {
  // "Yo {{*soy|eres}} Ana." gives ["*soy", "eres"]; a sentence without a blank gives undefined and
  // skips the check below.
  const options = BLANK.exec(learn)?.[1]?.split('|');
  const right = options?.filter((option) => option.startsWith('*'));
  // {{soy|eres}} has no starred option, {{*soy|*eres}} has two and {{*soy}} has nothing to choose
  // from, so all three fail.
  if (options && (right?.length !== 1 || new Set(options).size < 2)) {
    context.addIssue({ code: 'custom', message: `"${learn}" needs one right answer among others` });
    return z.NEVER;
  }
  // From the example, plain is "Yo soy Ana." for speech and reading, while marked keeps the braces
  // and the star for the quiz. The replacement is a function so that a "$" in the answer is taken
  // literally.
  return {
    known,
    marked: learn,
    hasBlank: options !== undefined,
    plain: learn.replace(BLANK, () => right?.[0]?.slice(1) ?? ''),
  };
});
/**
 * The refinement sees the output of the transform, so it can ask for hasBlank. Grammar questions
 * and chat lines use this; the sentences section takes both kinds.
 */
const sentenceWithBlank = sentence.refine(
  ({ hasBlank }) => hasBlank,
  'There is nothing to fill in',
);

const words = z
  .array(
    z
      .object({ word: meaning, picture: text, sentences: z.array(meaning).min(1) })
      .strict()
      .transform(({ word, picture, sentences }) => ({
        word: word.learn,
        translation: word.known,
        audioUrl: say(word.learn),
        images: [draw(picture)],
        exampleSentences: sentences.map(({ learn, known }) => ({
          sentence: learn,
          translation: known,
        })),
      })),
  )
  .min(2)
  .transform((items): DataGroup[] => [
    { type: 'teachVocab', items },
    { type: 'quizVocab', items },
  ]);

/**
 * The audio is made from "spoken", not from the letter, so a writer can spell out what the voice
 * should say. The minimum of three is what othersOf relies on.
 */
const letters = z
  .array(
    z
      .object({
        letter: text,
        spoken: text,
        soundsLike: text,
        notes: z.array(text),
        words: z.array(meaning).min(1),
      })
      .strict()
      .transform(
        ({ letter, spoken, soundsLike, notes, words }): LetterSymbolAlphabetItem => ({
          symbol: letter,
          audioUrl: say(spoken),
          phoneticSpelling: soundsLike,
          pronunciationHelpNotes: notes,
          exampleWords: words.map(({ learn, known }) => ({
            word: learn,
            translation: known,
            audioUrl: say(learn),
          })),
        }),
      ),
  )
  .min(3)
  .transform((items): DataGroup[] => {
    // Takes the next two letters, wrapping round at the end: of four letters, the last (index 3)
    // gets indexes 0 and 1. With only two letters, the second step would come back to the letter
    // itself.
    const othersOf = (index: number) => [1, 2].map((step) => items[(index + step) % items.length]!);
    // Every letter is asked twice, first all by sound and then all by text, so three letters make
    // six questions. The first kind takes the other letters as bare symbols, the second as whole
    // items.
    return [
      { type: 'teachLetter', items },
      {
        type: 'quizLetter',
        items: [
          ...items.map((symbol, index) => ({
            type: 'guessLetterFromSound' as const,
            symbol,
            twoOtherSimilarSoundingLettersOrSymbols: othersOf(index).map((other) => other.symbol),
          })),
          ...items.map((symbol, index) => ({
            type: 'guessSoundFromLetterText' as const,
            symbol,
            twoOtherSimilarSoundingLettersOrSymbols: othersOf(index),
          })),
        ],
      },
    ];
  });

/**
 * The one IPA text fills the phonemic breakdown and the phonetic spelling too, and the word itself
 * stands as its transliteration.
 */
const soundAlike = z
  .object({ word: meaning, ipa: text })
  .strict()
  .transform(({ word: { learn, known }, ipa }) => ({
    word: learn,
    translation: known,
    ipa,
    audioUrl: say(learn),
    phonemicBreakdown: ipa,
    phoneticSpelling: ipa,
    romanizedTransliteration: learn,
  }));

const pairs = z
  .array(
    z
      .object({ pair: z.tuple([soundAlike, soundAlike]), difference: text, tips: text })
      .strict()
      .transform(({ pair, difference, tips }) => ({
        pair,
        explanationOfDifferentiationInSoundsInMarkdownFormat: difference,
        tipsOnPronunciationOfEachInMarkdownFormat: tips,
      })),
  )
  .min(1)
  .transform((items): DataGroup[] => [
    { type: 'teachMinimalPair', items },
    {
      type: 'quizMinimalPair',
      items: items.map((pair) => ({ type: 'chooseWhichSoundYouHeard', pair })),
    },
  ]);

/** Those with a blank are asked as such, the others are built from their words. */
const sentences = z
  .array(
    z
      .object({
        sentence,
        picture: text,
        context: text,
        grammar: text,
        culture: z.array(text).optional(),
        hint: note,
      })
      .strict()
      .transform(({ sentence: { plain, known, marked, hasBlank }, hint, ...about }) => ({
        marked,
        hasBlank,
        hint,
        item: {
          sentence: plain,
          translation: known,
          audioUrl: say(plain),
          images: [draw(about.picture)],
          contextOfWhenThisSentenceCanBeUsed: about.context,
          sentenceGrammarExplanationInMarkdownFormat: about.grammar,
          ...(about.culture && { culturalUsageNotes: about.culture }),
        },
      })),
  )
  .min(2)
  .transform((all): DataGroup[] => [
    { type: 'teachSentenceOrPhrase', items: all.map(({ item }) => item) },
    {
      type: 'quizSentence',
      items: all.map(({ item, marked, hasBlank, hint }) =>
        hasBlank
          ? {
              type: 'fillInTheBlankSentence',
              sentence: item,
              sentenceWithRedactedWordForQuiz: marked,
              completionHintForRedactedWord: hint,
            }
          : { type: 'listenSoundAndBuildSentence', sentence: item },
      ),
    },
  ]);

/**
 * A rule makes one teaching item with all its examples, but each question is a quiz item of its
 * own. The list of examples may be empty, though its key must be there. Only the questions are
 * read for blanks.
 */
const grammar = z
  .object({
    rule: text,
    examples: z.array(z.object({ sentence: meaning, context: text, explanation: text }).strict()),
    questions: z
      .array(z.object({ task: text, sentence: sentenceWithBlank, hint: note }).strict())
      .min(2),
  })
  .strict()
  .transform(({ rule, examples, questions }): DataGroup[] => [
    {
      type: 'teachGrammar',
      items: [
        {
          grammarRuleAndExplanationInMarkdownFormat: rule,
          exampleSentencesUsingThisGrammarRule: examples.map(
            ({ sentence, context, explanation }) => ({
              sentenceTextInMarkdownFormatHighlightingGrammar: sentence.learn,
              translation: sentence.known,
              audioUrl: say(sentence.learn),
              contextOfWhenThisSentenceCanBeUsed: context,
              explainHowThisSentenceIsUsingTheGrammarRuleInMarkdownFormat: explanation,
            }),
          ),
        },
      ],
    },
    {
      type: 'quizGrammar',
      items: questions.map(({ task, sentence, hint }) => ({
        type: 'chooseCorrectGrammar',
        grammarQuestion: {
          promptLearnerToQuizOnTheRedactedWord: task,
          sentenceWithRedactedWordForQuiz: sentence.marked,
          translation: sentence.known,
          completionHintForRedactedWord: hint,
        },
      })),
    },
  ]);

/**
 * Every line needs a blank, because the quiz has the learner complete the whole conversation.
 */
const chat = z
  .object({
    context: text,
    lines: z
      .array(
        z.object({ speaker: text, line: sentenceWithBlank, grammar: note, hint: note }).strict(),
      )
      .min(2),
  })
  .strict()
  .transform(({ context, lines }): DataGroup[] => {
    // The text and the audio have the right word filled in; only the quiz field keeps the blank
    // with its options.
    const item = {
      contextOfConversationInMarkdownFormat: context,
      conversation: lines.map(({ speaker, line, grammar, hint }) => ({
        speakerName: speaker,
        sentenceText: line.plain,
        translation: line.known,
        audioUrl: say(line.plain),
        explanationOfGrammarRulesInMarkdownFormat: grammar,
        sentenceTextWithRedactedWordForQuiz: line.marked,
        completionHintForRedactedWord: hint,
      })),
    };
    return [
      { type: 'teachQuickChat', items: [item] },
      { type: 'quizQuickChat', items: [{ type: 'completeConversation', item }] },
    ];
  });

/**
 * The check on wrong answers compares exact strings, so answers that differ only in case or
 * spacing count as different.
 */
const story = z
  .object({
    title: meaning,
    teaches: text,
    sentences: z
      .array(
        z.object({ sentence: meaning, grammar: text, pronunciation: text, context: text }).strict(),
      )
      .min(2),
    questions: z
      .array(
        z
          .object({ question: meaning, answer: text, wrong: z.array(text).min(1) })
          .strict()
          .refine(({ answer, wrong }) => !wrong.includes(answer), 'The answer is also wrong'),
      )
      .min(1),
  })
  .strict()
  .transform(({ title, teaches, sentences, questions }): DataGroup[] => {
    // The right answer is listed first among the options, and correctAnswer names it by its text,
    // not its position. That is why no wrong answer may equal it.
    const item = {
      title: title.learn,
      titleTranslation: title.known,
      howDoesThisStoryHelpUserUnderstandTargetLanguageInMarkdownFormat: teaches,
      story: sentences.map(({ sentence, grammar, pronunciation, context }) => ({
        sentence: sentence.learn,
        translation: sentence.known,
        audioUrl: say(sentence.learn),
        sentenceStructureGrammarExplanationInMarkdownFormat: grammar,
        pronunciationGuidanceNotesInMarkdownFormat: pronunciation,
        contextNotesInMarkdownFormat: context,
      })),
      thisStoryReadingComprehensionQuizQuestions: questions.map(({ question, answer, wrong }) => ({
        multipleChoiceQuestion: question.learn,
        multipleChoiceQuestionTranslation: question.known,
        answerOptions: [answer, ...wrong],
        correctAnswer: answer,
      })),
    };
    return [
      { type: 'teachStory', items: [item] },
      { type: 'quizStoryGroup', items: [{ type: 'quizStory', item }] },
    ];
  });

/**
 * These keys are the section names in the YAML, the keys of trainers and the endings of trainer
 * ids. Renaming one changes all of these, and a new one needs an entry in trainers to compile.
 */
const sections = { words, letters, pairs, sentences, grammar, chat, story };
/**
 * The order matters: partial makes the sections optional, and extend then adds fields that stay
 * required.
 */
const lessonText = z
  .object(sections)
  .partial()
  .extend({ title: text, level: LessonSchema.shape.level, summary: text, picture: text })
  .strict();

const trainers: Record<keyof typeof sections, [TrainerType, summary: string]> = {
  words: ['words', 'New words'],
  letters: ['letterSymbolAlphabet', 'Letters and their sounds'],
  pairs: ['minimalPairs', 'Words that sound alike'],
  sentences: ['sentence', 'Useful sentences'],
  grammar: ['grammarRule', 'A rule of grammar'],
  chat: ['quickChatsConversation', 'A conversation'],
  story: ['story', 'A story'],
};
/**
 * Sorts the sections from the title, level, summary and picture that stand beside them in the
 * YAML.
 */
const isSection = (name: string): name is keyof typeof sections => Object.hasOwn(sections, name);

/** Writers type plain apostrophes, and plain blanks before French question marks. */
const typeset = (_key: unknown, value: unknown) =>
  typeof value === 'string'
    ? value.replaceAll("'", '’').replace(/ (?=[?!:;»](\s|$))/g, '\u00a0')
    : value;

/** Each section is taught and then quizzed, in the order of the file. */
export const readLesson = (id: string, yaml: string): Lesson => {
  // The typographic changes happen here, before any check, so the schemas, the speech paths and
  // the comparison of answers all see the changed text.
  const written: Record<string, unknown> = parse(yaml, typeset);
  // Throws on the first call for a faulty or empty file, so Object.keys below gets an object whose
  // sections have passed.
  const lesson = lessonText.parse(written);
  // The trainers follow the keys of the raw YAML, as the order of the parsed object is that of the
  // schema, not the writer's.
  return {
    id,
    title: lesson.title,
    level: lesson.level,
    summaryDescriptionOfLesson: lesson.summary,
    image: `/banners/${lesson.picture}.svg`,
    trainers: Object.keys(written)
      .filter(isSection)
      .map((section) => {
        const [type, summary] = trainers[section];
        // In a lesson "cafe", the section "pairs" becomes the trainer "cafe-pairs" of type
        // minimalPairs. A section name occurs once in a lesson, so these ids don't clash within
        // it.
        return {
          id: `${id}-${section}`,
          type,
          summaryDescriptionOfWhatIsBeingTaughtInThisTrainer: summary,
          dataGroups: lesson[section]!,
        };
      }),
  };
};
