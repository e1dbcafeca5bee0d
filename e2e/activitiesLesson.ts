/*
 * Builds one lesson by hand whose single trainer pairs teaching and quiz groups for words,
 * sentences, grammar, stories, letters, minimal pairs and quick chats. Small factories fill in the
 * fields that would otherwise repeat, and most of the objects they return go into a teaching group
 * and its quiz alike, so a changed text reaches both. Addresses of sounds and pictures are derived
 * from the texts, so no separate list of media has to be kept in step. Everything is evaluated
 * once, on import, so a constant has to stand above the first one that uses it.
 */
import type { DataGroup, Lesson, WordItem } from '@tavrel/models';

// From the media of the language pair back to what is drawn and spoken on demand.
const say = (text: string) => `/../speech/es-MX/${encodeURIComponent(text)}.wav`;
/**
 * The name goes into the path unencoded, unlike the text of a sound, so it has to be fit for a URL
 * as it stands, as "bread" is.
 */
const draw = (name: string) => `/../pictures/of/${name}`;

/**
 * The sound is found by the word and the picture by its translation: "café" with "coffee" gives a
 * path ending in caf%C3%A9.wav and one ending in coffee.
 */
const word = (text: string, translation: string, sentence: string, meaning: string): WordItem => ({
  word: text,
  translation,
  audioUrl: say(text),
  images: [draw(translation)],
  exampleSentences: [{ sentence, translation: meaning }],
});
const bread = word('pan', 'bread', 'El pan está caliente.', 'The bread is warm.');
const coffee = word('café', 'coffee', 'Quiero un café con leche.', 'I want a coffee with milk.');

/**
 * Only the texts and the picture vary. The grammar note explains "Quiero", so it fits a sentence
 * with that verb; one with another verb would need a note of its own.
 */
const sentence = (text: string, translation: string, picture: string) => ({
  sentence: text,
  translation,
  audioUrl: say(text),
  images: [draw(picture)],
  contextOfWhenThisSentenceCanBeUsed: 'At the counter of a bakery.',
  sentenceGrammarExplanationInMarkdownFormat:
    '**Quiero** comes from *querer*, to want:\n\n- yo **quiero**\n- tú **quieres**',
  culturalUsageNotes: ['Add "por favor" to sound polite.', 'Bread is often sold by the piece.'],
});
/**
 * The grammar example below borrows the translation, sound and context of this sentence and
 * repeats its text with the ending in bold, so both texts have to change together.
 */
const order = sentence('Quiero dos panes.', 'I want two rolls.', 'bread');

/**
 * A letter is heard through its example word, not by itself: the one for "a" plays the sound of
 * "pan".
 */
const letter = (symbol: string, phoneticSpelling: string, example: WordItem) => ({
  symbol,
  phoneticSpelling,
  audioUrl: say(example.word),
  exampleWords: [example],
  pronunciationHelpNotes: ['Keep it short.'],
});
const a = letter('a', 'ah', bread);
const e = letter('e', 'eh', coffee);
const o = letter('o', 'oh', coffee);

/**
 * The IPA text also serves as the phonemic breakdown, and the word as its own spelling and
 * transliteration, which is enough for words in Latin script.
 */
const soundAlike = (text: string, translation: string, ipa: string) => ({
  word: text,
  translation,
  ipa,
  audioUrl: say(text),
  phonemicBreakdown: ipa,
  phoneticSpelling: text,
  romanizedTransliteration: text,
});
/**
 * The two words differ in the r alone. The assertion makes the array a tuple of exactly two;
 * without it the compiler would infer an array of any length.
 */
const pair = {
  pair: [soundAlike('pero', 'but', 'ˈpeɾo'), soundAlike('perro', 'dog', 'ˈpero')] as [
    ReturnType<typeof soundAlike>,
    ReturnType<typeof soundAlike>,
  ],
  explanationOfDifferentiationInSoundsInMarkdownFormat: 'One **r** taps once, two **rr** roll.',
  tipsOnPronunciationOfEachInMarkdownFormat: 'Let your tongue flutter for *perro*.',
};

/**
 * The redacted text lists the choices in double braces, parted by bars, with a star before the
 * right one. The starred word has to give back the spoken sentence: "Quiero {{*pan|perro}}."
 * becomes "Quiero pan."
 */
const line = (
  speakerName: string,
  sentenceText: string,
  translation: string,
  redacted: string,
) => ({
  speakerName,
  sentenceText,
  translation,
  audioUrl: say(sentenceText),
  sentenceTextWithRedactedWordForQuiz: redacted,
  completionHintForRedactedWord: 'Think of the counter.',
  explanationOfGrammarRulesInMarkdownFormat: '',
});
/**
 * The right word comes first in one line and second in the other, so its place doesn't give it
 * away.
 */
const chat = {
  contextOfConversationInMarkdownFormat: 'Ana buys **bread**.',
  conversation: [
    line('Ana', 'Quiero pan.', 'I want bread.', 'Quiero {{*pan|perro}}.'),
    line('Luis', 'Aquí tienes.', 'Here you are.', 'Aquí {{tengo|*tienes}}.'),
  ],
};

/**
 * Each line gets the same notes. The one on grammar holds for "compra" and "toma", which both end
 * in -a; a verb with another ending would contradict it.
 */
const storyLine = (text: string, translation: string) => ({
  sentence: text,
  translation,
  audioUrl: say(text),
  contextNotesInMarkdownFormat: 'Ana goes there **every** morning.',
  pronunciationGuidanceNotesInMarkdownFormat: 'The *h* is silent.',
  sentenceStructureGrammarExplanationInMarkdownFormat: 'The verb ends in **-a**: *she* does it.',
});
/**
 * The right answer is whichever option comes first, so callers have to put it there: "Pan" in the
 * first question, "Un café" in the second. An empty list would leave it undefined, as the
 * exclamation mark only quiets the compiler.
 */
const question = (text: string, translation: string, options: string[]) => ({
  multipleChoiceQuestion: text,
  multipleChoiceQuestionTranslation: translation,
  answerOptions: options,
  correctAnswer: options[0]!,
});
const story = {
  title: 'El pan de Ana',
  titleTranslation: "Ana's bread",
  howDoesThisStoryHelpUserUnderstandTargetLanguageInMarkdownFormat:
    'Meet the **present tense**:\n\n- what Ana does\n- what she wants',
  story: [
    storyLine('Ana compra pan.', 'Ana buys bread.'),
    storyLine('Luego toma un café.', 'Then she has a coffee.'),
  ],
  thisStoryReadingComprehensionQuizQuestions: [
    question('¿Qué compra Ana?', 'What does Ana buy?', ['Pan', 'Un perro', 'Leche']),
    question('¿Qué toma luego?', 'What does she have then?', ['Un café', 'Un té']),
  ],
};

/**
 * Without "as const" the type would widen to string, and the compiler could no longer tell by it
 * which kind of quiz item this is.
 */
const grammarQuestion = (text: string, translation: string) => ({
  type: 'chooseCorrectGrammar' as const,
  grammarQuestion: {
    promptLearnerToQuizOnTheRedactedWord: 'Pick the right form',
    sentenceWithRedactedWordForQuiz: text,
    translation,
    completionHintForRedactedWord: 'Who is it about?',
  },
});

/**
 * Each teaching group stands before the quiz on the same material. Starred choices have to restore
 * the sentence they come from: "{{Quiere|*Quiero}} dos panes." gives the text of the order. The
 * two letter quizzes take their wrong choices differently: bare symbols where a letter is to be
 * guessed from a sound, whole letters with their sounds where a sound is to be guessed from a
 * letter.
 */
const dataGroups: DataGroup[] = [
  { type: 'teachVocab', items: [bread, coffee] },
  { type: 'quizVocab', items: [bread, coffee] },
  { type: 'teachSentenceOrPhrase', items: [order] },
  {
    type: 'quizSentence',
    items: [
      { type: 'listenSoundAndBuildSentence', sentence: order },
      {
        type: 'fillInTheBlankSentence',
        sentence: order,
        sentenceWithRedactedWordForQuiz: '{{Quiere|*Quiero}} dos panes.',
        completionHintForRedactedWord: 'You speak for yourself.',
      },
    ],
  },
  {
    type: 'teachGrammar',
    items: [
      {
        grammarRuleAndExplanationInMarkdownFormat:
          '## One or many\n\nAdd **-s** after a vowel, **-es** after a consonant.\n\n| one | many |\n|---|---|\n| café | cafés |\n| pan | panes |',
        exampleSentencesUsingThisGrammarRule: [
          {
            sentenceTextInMarkdownFormatHighlightingGrammar: 'Quiero dos pan**es**.',
            translation: order.translation,
            audioUrl: order.audioUrl,
            contextOfWhenThisSentenceCanBeUsed: order.contextOfWhenThisSentenceCanBeUsed,
            explainHowThisSentenceIsUsingTheGrammarRuleInMarkdownFormat:
              '*Pan* ends in a consonant: **-es**.',
          },
        ],
      },
    ],
  },
  {
    type: 'quizGrammar',
    items: [
      grammarQuestion('Ana {{compro|*compra|compran}} pan.', 'Ana buys bread.'),
      grammarQuestion('Yo {{quiere|*quiero}} un café.', 'I want a coffee.'),
    ],
  },
  { type: 'teachStory', items: [story] },
  { type: 'quizStoryGroup', items: [{ type: 'quizStory', item: story }] },
  { type: 'teachLetter', items: [a] },
  {
    type: 'quizLetter',
    items: [
      {
        type: 'guessLetterFromSound',
        symbol: a,
        twoOtherSimilarSoundingLettersOrSymbols: ['e', 'o'],
      },
      {
        type: 'guessSoundFromLetterText',
        symbol: a,
        twoOtherSimilarSoundingLettersOrSymbols: [e, o],
      },
    ],
  },
  { type: 'teachMinimalPair', items: [pair] },
  {
    type: 'quizMinimalPair',
    items: [
      { type: 'chooseWhichSoundYouHeard', pair },
      { type: 'chooseWhichSoundYouHeard', pair },
    ],
  },
  { type: 'teachQuickChat', items: [chat] },
  { type: 'quizQuickChat', items: [{ type: 'completeConversation', item: chat }] },
];

/** All kinds of activities, each with something to get right and something to get wrong. */
export const activitiesLesson: Lesson = {
  id: 'activities',
  level: 'Beginner',
  title: 'At the Bakery',
  summaryDescriptionOfLesson: 'Buy bread and coffee.',
  trainers: [
    {
      id: 'all',
      type: 'words',
      summaryDescriptionOfWhatIsBeingTaughtInThisTrainer: 'Everything',
      dataGroups,
    },
  ],
};
