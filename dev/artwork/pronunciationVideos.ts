import type { LanguageCode } from '@tavrel/models';
import type { Slide } from './videos';

/**
 * The short videos of the pronunciation trainer. What stands between stars is said by the voice of
 * the language, all else in English.
 */
export const pronunciationVideos: Partial<Record<LanguageCode, Record<string, Slide[]>>> = {
  'es-MX': {
    'es-MX-vowels.mp4': [
      [
        'a e i o u',
        'speaking head',
        'Spanish has five vowels, and each has one sound. *a, e, i, o, u.*',
      ],
      [
        'casa<small>house</small>',
        'house',
        'Open your mouth for the a. Both of them sound alike. *casa.*',
      ],
      [
        'mesa<small>table</small>',
        'fork and knife with plate',
        'Keep the e short, and stop before your tongue moves. *mesa.*',
      ],
      [
        'uno<small>one</small>',
        'keycap 1',
        'Round your lips for the u, and hold them still for the o. *uno.*',
      ],
      ['Your turn', 'ear, speaking head', 'Listen, and then say it yourself. *casa. mesa. uno.*'],
    ],
    'es-MX-silent-letters.mp4': [
      ['h', 'shushing face', 'One Spanish letter is always silent. It is the h.'],
      [
        'hola<small>hello</small>',
        'waving hand',
        'Begin with the vowel, without any breath. *hola.*',
      ],
      ['huevo<small>egg</small>', 'egg', 'The same is true here. *huevo.*'],
      ['queso<small>cheese</small>', 'cheese wedge', 'After a q, you do not hear the u. *queso.*'],
      ['guitarra<small>guitar</small>', 'guitar', 'Between g and i, it is silent too. *guitarra.*'],
    ],
    'es-MX-enye.mp4': [
      ['n or ñ?', 'thinking face', 'A little wave on top of the n makes a new letter.'],
      [
        'ñ',
        'speaking head',
        'Press the middle of your tongue against the roof of your mouth. *eñe.*',
      ],
      ['niño<small>boy</small>', 'boy', 'It is one sound, and not two. *niño.*'],
      ['piña<small>pineapple</small>', 'pineapple', 'Try it with something sweet. *piña.*'],
    ],
    'es-MX-one-tap.mp4': [
      ['r', 'speaking head', 'A single r between vowels is very short.'],
      [
        'One tap',
        'index pointing up',
        'The tip of your tongue touches the ridge behind your teeth, once.',
      ],
      [
        'cara<small>face</small>',
        'slightly smiling face',
        'It is as quick as the middle of the English word butter. *cara.*',
      ],
      ['pera<small>pear</small>', 'pear', 'Do not curl your tongue back. *pera.*'],
      ['Your turn', 'ear, speaking head', 'Now say both of them. *cara. pera.*'],
    ],
    'es-MX-rolled-r.mp4': [
      ['rr', 'guitar', 'Two of them together are rolled.'],
      [
        'Let it shake',
        'dashing away',
        'Keep the tip of your tongue loose, and push air over it until it shakes.',
      ],
      ['perro<small>dog</small>', 'dog', 'You need it for this word. *perro.*'],
      ['pero<small>but</small>', 'thinking face', 'With only one tap, it means but. *pero.*'],
      [
        'rana<small>frog</small>',
        'frog',
        'At the start of a word, a single r is rolled too. *rana.*',
      ],
    ],
  },
  'de-DE': {
    'de-DE-ue.mp4': [
      ['ü', 'speaking head', 'This German vowel does not exist in English, but you can build it.'],
      ['Step one', 'grinning face', 'Say the vowel of see, and hold it.'],
      [
        'Step two',
        'kissing face',
        'Now round your lips as if to whistle, and leave your tongue where it is.',
      ],
      ['Tür<small>door</small>', 'door', 'There it is. *Tür.*'],
      ['grün<small>green</small>', 'green apple', 'And once more. *grün.*'],
    ],
    'de-DE-oe.mp4': [
      ['ö', 'speaking head', 'Here is another vowel with two dots.'],
      ['Round lips', 'kissing face', 'Say the vowel of bed, and round your lips while you do it.'],
      ['Löffel<small>spoon</small>', 'spoon', 'It can be short. *Löffel.*'],
      ['Löwe<small>lion</small>', 'lion', 'Or it can be long. *Löwe.*'],
    ],
    'de-DE-ei-ie.mp4': [
      ['ei or ie?', 'thinking face', 'These two are easy to mix up. Look at the second letter.'],
      [
        'Ei<small>egg</small>',
        'egg',
        'When it ends in i, it sounds like the English word eye. *Ei.*',
      ],
      ['drei<small>three</small>', 'keycap 3', 'You know it from this number. *drei.*'],
      [
        'vier<small>four</small>',
        'keycap 4',
        'When it ends in e, it sounds like a long English e. *vier.*',
      ],
      ['Biene<small>bee</small>', 'honeybee', 'The same happens in this one. *Biene.*'],
    ],
    'de-DE-soft-ch.mp4': [
      [
        'ich<small>I</small>',
        'person raising hand',
        'The letters c h have two sounds. The soft one comes after e and i. *ich.*',
      ],
      ['Whisper it', 'shushing face', 'Begin the English word huge, and stay on its first sound.'],
      ['Milch<small>milk</small>', 'glass of milk', 'It comes after consonants, too. *Milch.*'],
      [
        'Licht<small>light</small>',
        'light bulb',
        'Keep your tongue high and your lips wide. *Licht.*',
      ],
    ],
    'de-DE-rough-ch.mp4': [
      [
        'Buch<small>book</small>',
        'open book',
        'After a, o and u, the same letters sound rough. *Buch.*',
      ],
      ['Far back', 'speaking head', 'Put your tongue where you say a k, but let the air pass.'],
      ['acht<small>eight</small>', 'keycap 8', 'Try it with this number. *acht.*'],
      ['Both', 'ear', 'Can you hear the difference? *ich. acht.*'],
    ],
  },
  'fr-FR': {
    'fr-FR-on.mp4': [
      ['on', 'nose', 'French sends some vowels through the nose. You do not hear the n itself.'],
      [
        'Round lips',
        'kissing face',
        'For this one, round your lips, and let the air out through your nose.',
      ],
      ['pont<small>bridge</small>', 'bridge at night', 'The n and the t are both silent. *pont.*'],
      [
        'avion<small>plane</small>',
        'airplane',
        'Your tongue never touches your teeth at the end. *avion.*',
      ],
    ],
    'fr-FR-an.mp4': [
      ['an, en', 'nose', 'These two spellings have one sound.'],
      [
        'Open wide',
        'astonished face',
        'Open your mouth as at the doctor, and speak through your nose.',
      ],
      ['dent<small>tooth</small>', 'tooth', 'Listen for the vowel. *dent.*'],
      [
        'orange<small>orange</small>',
        'tangerine',
        'You know this word, but not how it sounds. *orange.*',
      ],
    ],
    'fr-FR-in.mp4': [
      ['in, ain', 'nose', 'For the third vowel, spread your lips as if to smile.'],
      [
        'pain<small>bread</small>',
        'baguette bread',
        'It has nothing to do with the English word pain. *pain.*',
      ],
      ['lapin<small>rabbit</small>', 'rabbit', 'Here it is again, at the end. *lapin.*'],
      ['All three', 'ear', 'Listen to them side by side. *pont. dent. pain.*'],
    ],
    'fr-FR-silent-endings.mp4': [
      [
        'Shh!',
        'shushing face',
        'French writes many letters that nobody says, most of all at the end of words.',
      ],
      ['chat<small>cat</small>', 'cat', 'The t is silent. *chat.*'],
      ['souris<small>mouse</small>', 'mouse', 'The s is silent. *souris.*'],
      [
        'pomme<small>apple</small>',
        'red apple',
        'The e is silent, but the m before it is heard. *pomme.*',
      ],
    ],
    'fr-FR-liaison.mp4': [
      [
        'les chats<small>the cats</small>',
        'cat, cat',
        'Before a consonant, the s of the little word is silent. *les chats.*',
      ],
      [
        'les amis<small>the friends</small>',
        'people hugging',
        'Before a vowel, it wakes up and sounds like a z. *les amis.*',
      ],
      [
        'deux oranges<small>two oranges</small>',
        'tangerine, tangerine',
        'An x does the same. *deux oranges.*',
      ],
      ['Your turn', 'ear, speaking head', 'Let the two words flow into one. *les amis.*'],
    ],
  },
};
