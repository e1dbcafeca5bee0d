/** What is written on a slide, the things shown beside it, and what the speaker says. */
export type Slide = [headline: string, things: string, speech: string];

/** The videos about the method, by the file names under which the app asks for them. */
export const videos: Record<string, Slide[]> = {
  'Welcome+Video.mp4': [
    ['Welcome!', 'waving hand', 'Welcome! In a moment you will know how to learn here.'],
    [
      'Hear it first',
      'ear',
      'You begin with sounds. Once your ear can tell them apart, new words are much easier to keep.',
    ],
    [
      'Make a card',
      'dog, camera',
      'Then you make flashcards. Each word gets pictures that you choose yourself, so it means something to you.',
    ],
    [
      'Meet it again',
      'calendar',
      'The app brings every card back just before you would forget it. That takes a few minutes a day.',
    ],
    [
      'Day by day',
      'fire, seedling',
      'Come back tomorrow, and the day after. Small steps, taken often, carry you a long way.',
    ],
  ],
  'App_Intro.mp4': [
    ['A look around', 'compass', 'Let us take a look around the app.'],
    [
      'Home',
      'house',
      'The home screen shows what today is about: a review, some new words, perhaps a lesson. Tick them off in any order.',
    ],
    [
      'Review',
      'repeat, check mark',
      'A review shows the cards that are due. Say the answer to yourself, turn the card, and tell the app honestly whether you knew it.',
    ],
    [
      'New words',
      'books, apple',
      'Under words you find the most useful ones first. Search for any word you need, and add it with pictures of your own.',
    ],
    [
      'Pronunciation',
      'speaking head',
      'The pronunciation trainer teaches the sounds and the spelling of your new language, pair by pair.',
    ],
    ['Your turn', 'star', 'That is all you need. Start with one review, and see how it feels.'],
  ],
  'Pitch+Video3.mp4': [
    [
      'Why does it work?',
      'thinking face',
      'Why do some words stay with you, while others are gone by the evening?',
    ],
    [
      'Sounds',
      'ear',
      'First, your brain drops what it cannot hear. So we train your ears before anything else.',
    ],
    [
      'Pictures',
      'cat, framed picture',
      'Second, a translation is one thin thread to a word. A picture, a place and a feeling are a rope.',
    ],
    [
      'Remembering',
      'brain',
      'Third, memory grows when you use it. Trying to recall a word does more than reading it ten times.',
    ],
    [
      'Timing',
      'hourglass',
      'And last, the best moment to recall is just before you forget. The app finds that moment for each card.',
    ],
  ],
  'Choosing+Images+(Basic).mp4': [
    ['Pick your picture', 'framed picture', 'How do you choose a good picture for a simple word?'],
    [
      'One clear thing',
      'apple',
      'Take one that shows a single thing clearly. If you need a second to find the apple, take another picture.',
    ],
    [
      'Make it yours',
      'dog, camera',
      'Better still, take one that reminds you of something. Your own dog beats every other dog in the world.',
    ],
    [
      'Surprise helps',
      'elephant, umbrella',
      'Odd and funny pictures are remembered longest. Nobody forgets an elephant with an umbrella.',
    ],
    [
      'Up to four',
      'sun, beach',
      'You may choose several. Two or three that differ show what the word really covers.',
    ],
  ],
  'Choosing+Images+2+(Sentences).mp4': [
    [
      'Pictures for sentences',
      'speech balloon',
      'In a sentence, some words can be seen, and others cannot. What does the word "of" look like?',
    ],
    [
      'Show the story',
      'hot beverage, girl',
      'Do not look for the small word. Picture the whole sentence instead: who is there, and what happens?',
    ],
    [
      'One sentence, one scene',
      'house, dog',
      'The dog is in the house. Find a dog that looks out of a window, and the little word "in" comes along by itself.',
    ],
    [
      'Keep them apart',
      'sun, snowflake',
      'Give each sentence a scene of its own. Two cards with the same picture will be mixed up.',
    ],
  ],
  'Choosing+Words+1+-+Pronunciation.mp4': [
    ['Words for your ears', 'ear', 'The first words you meet were chosen for how they sound.'],
    [
      'Pairs',
      'ewe, ship',
      'Some come in pairs that differ in one sound only, like sheep and ship. They show your ears where to listen.',
    ],
    [
      'Every spelling',
      'pencil',
      'The others cover each way of spelling a sound. When you know them, you can read words you have never seen.',
    ],
  ],
  'Choosing+Words+2+(Basic).mp4': [
    ['Words you need first', 'key', 'A few hundred words do most of the work in any language.'],
    [
      'Often used',
      'house, bread, droplet',
      'We took words that people use every day: house, bread, water, go, big.',
    ],
    [
      'Easy to picture',
      'framed picture, apple',
      'And we took those that you can see, so that every one of them can have a picture and no translation.',
    ],
    [
      'In small sets',
      'books',
      'They come in small sets without look-alikes, since words that are too similar get in each other’s way.',
    ],
  ],
  'Choosing+Words+3+(Advanced).mp4': [
    [
      'What comes next?',
      'world map',
      'After the first words, your own life decides what comes next.',
    ],
    [
      'Follow your interests',
      'soccer ball, guitar',
      'Do you cook? Do you play the guitar? Look up the words for it. You will use them, and so you will keep them.',
    ],
    [
      'Take whole sentences',
      'speech balloon',
      'From now on, learn words inside sentences. They bring their grammar with them.',
    ],
  ],
  'Reviewing+1+-+Pronunciation+.mp4': [
    [
      'Review with your ears',
      'ear',
      'Reviewing sounds takes a little patience, and a quiet place.',
    ],
    [
      'Listen before you look',
      'headphone',
      'Play the recording first, and decide what you have heard. Only then turn the card.',
    ],
    [
      'Say it aloud',
      'speaking head',
      'Then say it yourself, aloud. Your mouth learns along with your ears.',
    ],
    [
      'Wrong is fine',
      'seedling',
      'If you were wrong, listen to both words once more. Every mistake shows your ears something new.',
    ],
  ],
  'Reviewing+2+-Basic+Vocab.mp4': [
    ['Review your words', 'repeat', 'A good review is quick and honest.'],
    [
      'A few seconds',
      'stopwatch',
      'Look at the picture, and let the word come. If it is not there after ten seconds, turn the card.',
    ],
    [
      'Be honest',
      'check mark',
      'Almost right counts as right when you would be understood. But do not cheat: the app plans with your answers.',
    ],
    [
      'Every day a little',
      'calendar, fire',
      'Ten minutes every day do more than an hour on Sunday. Set a reminder for a time that suits you.',
    ],
  ],
  'Talk+Why+Learning+Languages+Is+Hard.mp4': [
    [
      'Why is it so hard?',
      'thinking face',
      'Children learn a language without trying. So why is it so hard for the rest of us?',
    ],
    [
      'Time',
      'hourglass',
      'For one thing, we forget how long a child takes. By the age of six, a child has listened for more than ten thousand hours.',
    ],
    [
      'Old habits',
      'ear',
      'For another, our ears have become experts in one language. They sort new sounds into old drawers, and so we miss half of what is said.',
    ],
    [
      'Lists of words',
      'books',
      'And then we are handed lists. A word on a list is tied to another word, not to anything that we have seen or felt.',
    ],
    [
      'The good news',
      'sun',
      'None of this is a lack of talent. Ears can be trained, words can be tied to pictures, and memory can be given the right moment.',
    ],
    [
      'What adults can do',
      'light bulb',
      'We can even do what no child can: choose what to learn first, and know why it works.',
    ],
    [
      'So start small',
      'seedling',
      'Take ten words today. Tomorrow most of them will still be there, and that is how every language begins.',
    ],
  ],
};

/** Comes with the app, and fills an upright phone. */
export const welcomeVideo: Slide[] = [
  ['Welcome!', 'waving hand', 'Welcome! Here is how you will learn.'],
  [
    'Listen',
    'ear',
    'First you train your ears. What you can hear, you can say, and you can remember.',
  ],
  [
    'Make it yours',
    'dog, camera',
    'Then you make flashcards with pictures that mean something to you. No translations needed.',
  ],
  [
    'A few minutes',
    'calendar',
    'Every day we show you the words that you are about to forget. A few minutes are enough.',
  ],
  ['Ready?', 'rocket', 'That is all. Let us make your first words stay.'],
];
