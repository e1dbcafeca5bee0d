/*
 * Holds the beginner part of a German grammar guide as plain data: an ordered array of lessons,
 * each pairing a short plain-text introduction with a long Markdown body. Nothing is computed
 * here, and the type-only import is erased on compilation, so loading the module just builds the
 * array. The annotation makes the compiler check each entry's fields against the shared topic
 * type, but the Markdown inside the strings goes unchecked. The lessons build on one another, from
 * sounds through pronouns and verbs to nouns, so array order carries meaning: the ein/eine lesson,
 * for example, picks its form by the gender taught just before it.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Bodies are template literals, so line breaks and leading spaces reach the Markdown as typed.
 * Keep the text flush left: four spaces of indent after a blank line would turn a paragraph into a
 * code block. A backtick or a dollar sign followed by an opening brace needs escaping, as does an
 * apostrophe in the single-quoted introductions. Bold nests inside italics to mark endings, so
 * *lern**st*** shows lernst with only st bold; dropping one asterisk spoils the emphasis. Some
 * bodies open with a level-one heading and others with level two, so code reading them can't count
 * on a leading title; the title field holds it.
 */
export const beginner1: GrammarTopic[] = [
  {
    title: 'Spelling and sounds',
    level: 'Beginner',
    introduction:
      'German is read almost exactly as it is written. Learn a handful of letters and letter pairs, and you can say nearly any new word aloud, and write it with its capital in the right place.',
    content: `# German spelling and sounds

German uses the 26 letters you know and four more: **ä**, **ö**, **ü** and **ß**. The good news is that spelling is reliable. Once you know what a letter pair stands for, it sounds the same in almost every word.

## The four extra letters

- **ä** sounds like the *e* in "bed" when it is short: *Äpfel* (apples). When long, it is close to the vowel in "air": *spät* (late).
- **ö** has no English twin. Say a long German *e*, as in *Tee*, and round your lips: *schön* (beautiful).
- **ü** works the same way. Say "ee" and round your lips as if to whistle: *Tür* (door).
- **ß** is a sharp *s*. It stands after a long vowel or a vowel pair: *Straße* (street), *heiß* (hot). After a short vowel you write *ss*: *Wasser* (water).

The dots matter: *schon* means "already", *schön* means "beautiful".

## Letters that sound different from English

| Letters | Sound | Example |
| --- | --- | --- |
| ei | like "eye" | *mein* (my) |
| ie | like "ee" | *Liebe* (love) |
| eu, äu | like "oy" in "boy" | *neu* (new) |
| w | like English v | *Wein* (wine) |
| v | mostly like f | *Vater* (father) |
| z | like "ts" | *Zeit* (time) |
| j | like y in "yes" | *ja* (yes) |
| s before a vowel | like z | *Sonne* (sun) |
| sch | like "sh" | *Schule* (school) |
| st, sp at the start | "sht", "shp" | *Stadt* (city) |

The pair **ch** has two sounds. After *a, o, u* and *au* it is made far back in the throat: *Buch* (book). After other vowels and after consonants it is a soft hiss, like the first sound of "huge": *ich* (I), *Milch* (milk).

At the end of a word, *b, d* and *g* harden to *p, t* and *k*: *Hund* (dog) ends in a clear *t*.

## Capitals: every noun has one

In German all nouns start with a capital letter, not only names.

- *Der Hund schläft im Garten.* (The dog is sleeping in the garden.)
- *Ich trinke Kaffee mit Milch.* (I drink coffee with milk.)

The word *ich* (I) is small unless it begins the sentence. So are adjectives of nationality: *ein deutsches Auto* (a German car).

## Spelling your name

At a hotel or on the phone you may hear *Wie schreibt man das?* (How do you spell that?) Most letters sound close to their English names, but watch the vowels: **A** is "ah", **E** is "ay", **I** is "ee". **J** is called *Jot*, **V** *Vau*, **W** *We* and **Y** *Ypsilon*.

## What English speakers often get wrong

- They mix up *ei* and *ie*. A trick: say the English name of the **second** letter. In *Wein* you hear "i", in *Liebe* you hear "e".
- They leave out the dots. If your keyboard has no *ä, ö, ü, ß*, write *ae, oe, ue, ss* instead.
- They swallow a final *e*. In *Name* (name) and *bitte* (please) you hear it, short and weak.

Read new words slowly, letter pair by letter pair, and trust the spelling. Round your lips for *ö* and *ü*, keep *ei* and *ie* apart, and give each noun its capital.
`,
  },
  {
    title: 'Personal pronouns',
    level: 'Beginner',
    introduction:
      'Pronouns such as I, you and she say who is doing something. German has one for each person, and the word sie has to do three jobs.',
    content: `# Personal pronouns as the subject

Before you can use a verb, you need to say who is acting. These are the German words for "I", "you", "he" and so on when they are the subject of a sentence.

| | Singular | Plural |
| --- | --- | --- |
| 1st person | **ich** (I) | **wir** (we) |
| 2nd person, informal | **du** (you) | **ihr** (you all) |
| 3rd person | **er** (he), **sie** (she), **es** (it) | **sie** (they) |
| 2nd person, formal | **Sie** (you) | **Sie** (you) |

- *Ich komme aus Kanada.* (I come from Canada.)
- *Wir lernen Deutsch.* (We are learning German.)
- *Wo wohnt ihr?* (Where do you all live?)

## Things can be "he" or "she"

In English a table is "it". In German the pronoun follows the grammatical gender of the noun. A *der* noun becomes **er**, a *die* noun becomes **sie**, and a *das* noun becomes **es**.

| Noun | Pronoun | Example |
| --- | --- | --- |
| **der** Tisch (the table) | er | *Er ist neu.* (It is new.) |
| **die** Lampe (the lamp) | sie | *Sie ist schön.* (It is beautiful.) |
| **das** Bett (the bed) | es | *Es ist bequem.* (It is comfortable.) |
| **die** Stühle (the chairs) | sie | *Sie sind alt.* (They are old.) |

If someone asks *Wo ist der Schlüssel?* (Where is the key?), the answer is *Er ist hier* (It is here), because *Schlüssel* is a *der* word.

## One word, three meanings: sie

How do you know whether *sie* means "she", "they" or the polite "you"? Two clues help.

1. **Look at the verb.** *Sie wohnt hier* can only mean "She lives here". With *wohnen* it is "they" or "you".
2. **Look for the capital.** Inside a sentence, *Sie* with a capital S is the polite "you": *Wohnen Sie hier?* (Do you live here?). With a small *s* it is "they": *Wohnen sie hier?* (Do they live here?)

When you listen, the situation tells you which is meant.

## Meeting someone new

- *Das ist Eva. Sie kommt aus Polen.* (This is Eva. She comes from Poland.)
- *Und das sind Jan und Kai. Sie wohnen auch hier.* (And these are Jan and Kai. They live here too.)

## The handy word man

For people in general, German uses **man**. It takes the same verb form as *er*.

- *Hier spricht man Deutsch.* (People speak German here.)
- *Wie schreibt man das?* (How do you spell that?)

Don't confuse it with *der Mann* (the man), which has a capital and two n's.

## Typical slips

- *Wo ist mein Kaffee? Es ist kalt* sounds wrong: coffee is *der Kaffee*, so say ***Er** ist kalt*.
- *Ich* gets a capital only at the start of a sentence, unlike "I".
- *Ihr* is for two or more people you know well. Don't use it for one person.

Learn the list as a row: *ich, du, er, sie, es, wir, ihr, sie, Sie*. Verb tables always follow this order. Then remember that things keep their gender when you replace them with a pronoun, and let the verb tell you which *sie* you are dealing with.
`,
  },
  {
    title: 'Du, ihr or Sie',
    level: 'Beginner',
    introduction:
      'English has one you, German has three. Which one you choose depends on how many people you speak to and how well you know them.',
    content: `## Why the choice matters

When you speak German, you decide in every sentence how close you are to the other person. **Du** is for one person you know well, **ihr** for several such people, and **Sie** for anyone you treat with polite distance. Nobody expects a learner to be perfect, but the right word makes a good first impression.

| You are talking to | Use | How are you? |
| --- | --- | --- |
| one friend, relative or child | **du** | *Wie geht es dir?* |
| several friends, relatives or children | **ihr** | *Wie geht es euch?* |
| one or more people you don't know well | **Sie** | *Wie geht es Ihnen?* |

## When to use which

Say **du** or **ihr** to:

- family, friends and children
- fellow students, and people in most clubs and sports groups
- colleagues, if that is the custom where you work
- animals

Say **Sie** to:

- adults you meet in shops, offices, at the doctor's or on the street
- people you call *Frau* or *Herr* with their last name
- a new boss or customer, until they offer you the *du*

First names usually go with *du*, last names with *Sie*: *Anna, kommst du?* (Anna, are you coming?) but *Frau Weber, kommen Sie?* (Ms. Weber, are you coming?)

## The verb changes too

| Pronoun | kommen (to come) | haben (to have) | sein (to be) |
| --- | --- | --- | --- |
| du | komm**st** | ha**st** | **bist** |
| ihr | komm**t** | hab**t** | **seid** |
| Sie | komm**en** | hab**en** | **sind** |

*Sie* has the same verb form whether you speak to one person or to ten. In writing it always has a capital S, and so do its relatives *Ihnen* (to you) and *Ihr* (your).

- *Haben Sie einen Tisch für zwei?* (Do you have a table for two?)
- *Hast du Hunger?* (Are you hungry?)
- *Habt ihr Zeit?* (Do you guys have time?)

Greetings go the same way. *Hallo* and *Tschüs* (bye) fit people you call *du*. With *Sie*, *Guten Tag* (hello) and *Auf Wiedersehen* (goodbye) are the safe pair, though many shops are relaxed about it.

## Moving from Sie to du

Two adults who have started with *Sie* may agree to change. As a rule the older person, or the one with the higher position, makes the offer:

- *Wollen wir uns duzen?* (Shall we say *du* to each other?)
- *Gern, ich bin Thomas.* (Gladly, I'm Thomas.)

After that you stay with *du*. Going back to *Sie* would sound cold.

## What to watch out for

- Don't mix the forms in one conversation: *Haben Sie dein Buch?* jumps from polite to friendly. Say *Haben Sie **Ihr** Buch?*
- Don't use *du* for a whole group. Two friends are *ihr*.
- Don't read *Sie* as unfriendly. In a bakery it is simply normal.

If you are unsure, start with *Sie* to adults you don't know and listen to what comes back. When they say *du*, you can too. Among young people, and in many newer companies, *du* is the usual choice from the first minute.
`,
  },
  {
    title: 'Sein and haben',
    level: 'Beginner',
    introduction:
      'These two verbs are the most useful in the language: they introduce you, describe things and later help to build the past. Both are irregular, so learn them by heart.',
    content: `# Sein and haben in the present tense

With *sein* (to be) and *haben* (to have) you can already say who you are, how you feel and what you own.

| Person | sein | haben |
| --- | --- | --- |
| ich | **bin** | **habe** |
| du | **bist** | **hast** |
| er, sie, es | **ist** | **hat** |
| wir | **sind** | **haben** |
| ihr | **seid** | **habt** |
| sie, Sie | **sind** | **haben** |

*Haben* is nearly regular; it only loses its *b* in *hast* and *hat*. *Sein* follows no pattern at all, just like "am, are, is".

## Using sein

Use *sein* for names, origins, jobs, qualities and places.

- *Ich bin Laura.* (I am Laura.)
- *Er ist Lehrer.* (He is a teacher.) There is no word for "a" before a job.
- *Wir sind müde.* (We are tired.)
- *Seid ihr zu Hause?* (Are you at home?)

The adjective after *sein* never changes: *Der Mann ist nett* (the man is nice), *die Kinder sind nett* (the children are nice).

## Using haben

Use *haben* for things you own, people in your life, and time.

- *Ich habe einen Hund.* (I have a dog.)
- *Sie hat zwei Brüder.* (She has two brothers.)
- *Haben Sie heute Zeit?* (Do you have time today?)

*Haben* also helps you ask for things politely in a store. *Haben Sie das in Blau?* (Do you have this in blue?) works for sweaters, cups and bicycles alike. And *Ich habe eine Frage* (I have a question) opens nearly any conversation.

## Where German has and English is

Some everyday feelings are nouns in German, so you "have" them:

| German | Word for word | English |
| --- | --- | --- |
| *Ich habe Hunger.* | I have hunger. | I am hungry. |
| *Ich habe Durst.* | I have thirst. | I am thirsty. |
| *Ich habe Angst.* | I have fear. | I am afraid. |
| *Du hast recht.* | You have right. | You are right. |
| *Wir haben Glück.* | We have luck. | We are lucky. |

Age, on the other hand, goes with *sein*, as in English: *Ich bin dreißig* (I am thirty).

## Mistakes to avoid

- *Ich bin kalt* tells people that you are a cold person, or cold to the touch. If you feel cold, say *Mir ist kalt*. The same goes for heat: *Mir ist warm*.
- *Ihr seid* (you are) and *seit* (since) sound alike but are spelled differently.
- There is no *-ing* form. *I am having breakfast* is not built with *sein*; a simple verb does the job: *Ich frühstücke*.

## A short conversation

- *Hallo, bist du Max?* (Hi, are you Max?)
- *Ja, das bin ich. Und wer seid ihr?* (Yes, that's me. And who are you two?)
- *Wir sind Nina und Tom. Hast du Hunger?* (We're Nina and Tom. Are you hungry?)
- *Ja, und ich habe auch Durst!* (Yes, and I'm thirsty too!)

Say both columns aloud until they come without thinking: *bin, bist, ist, sind, seid, sind* and *habe, hast, hat, haben, habt, haben*. You will need them again for the past tense, so the effort pays off twice.
`,
  },
  {
    title: 'Regular verbs',
    level: 'Beginner',
    introduction:
      'Most German verbs follow one simple pattern in the present tense. Take off the ending of the infinitive, add the ending for the person, and you can talk about daily life, habits and plans.',
    content: `# The present tense of regular verbs

In a dictionary you find verbs in the infinitive: *lernen* (to learn), *wohnen* (to live), *kaufen* (to buy). Nearly all end in **-en**. Remove that ending and you have the **stem**: *lern-, wohn-, kauf-*. Each person then adds an ending of its own.

| Person | Ending | lernen | wohnen |
| --- | --- | --- | --- |
| ich | -e | lern**e** | wohn**e** |
| du | -st | lern**st** | wohn**st** |
| er, sie, es | -t | lern**t** | wohn**t** |
| wir | -en | lern**en** | wohn**en** |
| ihr | -t | lern**t** | wohn**t** |
| sie, Sie | -en | lern**en** | wohn**en** |

Notice that *wir, sie* and *Sie* simply use the infinitive, and that *er* and *ihr* look the same here.

## One tense for three English ones

*Ich lerne Deutsch* can mean "I learn German", "I am learning German" or "I do learn German". German makes no difference between them. With a word for a future time, the same form also covers plans:

- *Ich arbeite gerade.* (I am working right now.)
- *Sie arbeitet jeden Samstag.* (She works every Saturday.)
- *Morgen kaufe ich ein Fahrrad.* (Tomorrow I'm going to buy a bicycle.)

## Small changes that make verbs easier to say

1. If the stem ends in **-t** or **-d**, an *e* slips in before *-st* and *-t*: *du arbeit**e**st, er arbeit**e**t, ihr arbeit**e**t*. So do verbs like *öffnen* (to open): *er öffn**e**t*.
2. If the stem ends in **-s, -ß, -z** or **-x**, the *du* form adds only *-t*: *du tanz**t*** (you dance), *du heiß**t*** (you are called).
3. Verbs in **-eln** and **-ern** add just *-n* with *wir* and *sie*: *wir samm**eln*** (we collect). In the *ich* form, *-eln* verbs usually drop an *e*: *ich samm**le***.

| Person | arbeiten (to work) | tanzen (to dance) |
| --- | --- | --- |
| ich | arbeite | tanze |
| du | arbeitest | tanzt |
| er, sie, es | arbeitet | tanzt |
| wir | arbeiten | tanzen |
| ihr | arbeitet | tanzt |
| sie, Sie | arbeiten | tanzen |

## Verbs to start with

In the present tense these are all regular: *machen* (to do, make), *sagen* (to say), *fragen* (to ask), *hören* (to hear), *kochen* (to cook), *spielen* (to play), *suchen* (to look for), *brauchen* (to need), *bleiben* (to stay) and *kommen* (to come).

## Don't translate "am", "do" and "does"

- "I am learning" is *ich lerne*, never *ich bin lernen*.
- "Do you live here?" is *Wohnst du hier?* No extra verb is needed.
- "She doesn't smoke" is *Sie raucht nicht*.

Another common slip is to forget the ending after *ich*. In quick speech you may hear *ich wohn hier*, but write *ich wohn**e** hier*.

Practice with a verb you use every day. Say where you live, what you do for work and what you like to drink: *Ich wohne in Boston, ich arbeite in einem Büro und ich trinke viel Tee* (I live in Boston, I work in an office and I drink a lot of tea). The endings **-e, -st, -t, -en, -t, -en** will carry you through thousands of verbs.
`,
  },
  {
    title: 'Noun gender',
    level: 'Beginner',
    introduction:
      'Every German noun is masculine, feminine or neuter, and the word for the shows which. Endings and meanings give good hints, so you need not guess.',
    content: `# Three words for "the"

English has one definite article, German has three in the basic form. Which one you need depends on the gender of the noun.

| Gender | Article | Example |
| --- | --- | --- |
| masculine | **der** | *der Mann* (the man), *der Löffel* (the spoon) |
| feminine | **die** | *die Frau* (the woman), *die Gabel* (the fork) |
| neuter | **das** | *das Kind* (the child), *das Messer* (the knife) |
| plural, all genders | **die** | *die Männer, die Frauen, die Kinder* |

As the cutlery shows, gender has little to do with the thing itself. It belongs to the **word**. That is why you should learn each noun together with its article: not *Tisch*, but *der Tisch* (the table).

## Endings that tell you the gender

Some endings are almost always right:

| Article | Endings | Examples |
| --- | --- | --- |
| die | -ung, -heit, -keit, -schaft, -ion, -tät | *die Wohnung* (apartment), *die Freiheit* (freedom), *die Station* (station) |
| das | -chen, -lein, -ment | *das Mädchen* (girl), *das Dokument* (document) |
| der | -ling, -ismus, -or | *der Frühling* (spring), *der Motor* (engine) |

Nouns ending in **-e** are mostly feminine: *die Lampe* (lamp), *die Straße* (street). But there are exceptions such as *der Name* (name), *der Käse* (cheese) and *das Ende* (end).

## Groups that share a gender

- **der**: days, months and seasons (*der Montag, der Mai, der Sommer*), most weather words (*der Regen*, rain), and men's jobs (*der Arzt*, doctor)
- **die**: women's jobs with *-in* (*die Ärztin*), most trees and flowers (*die Rose*), and numbers as nouns (*die Drei*)
- **das**: verbs used as nouns (*das Essen*, food), most metals (*das Gold*), and colors as nouns (*das Blau*)

## Compound nouns follow the last part

German loves to join nouns. The last one decides:

- *die Hand* + *der Schuh* → **der** *Handschuh* (glove)
- *das Haus* + *die Tür* → **die** *Haustür* (front door)

## Where learners go wrong

- They expect people to have a natural gender every time. Mostly they do, but *das Mädchen* is neuter because of *-chen*.
- They learn bare words and add the article later. That costs double the work. Write *die Tasche* on your card, not *Tasche*.
- They say *der* for everything. You will be understood, but endings on other words depend on gender too, so it pays to be careful from the start.

Try it with things around you: *Das ist die Tür, das ist der Stuhl, das ist das Fenster* (That's the door, that's the chair, that's the window). In these sentences the first *das* means "that" and never changes.

In short: learn the article as part of the noun, use the endings as a guide, and let the last part of a long word decide. In the plural you can relax, because everything is **die**.
`,
  },
  {
    title: 'Ein and eine',
    level: 'Beginner',
    introduction:
      'The indefinite article introduces something new: a table, a question, an idea. Learn its two basic forms and the places where German leaves it out.',
    content: `## A new thing enters the conversation

Use **ein** or **eine** when you mention something for the first time or mean any one of its kind. After that, switch to *der, die* or *das*, as in English.

- *Das ist **eine** Katze.* (That is a cat.)
- ***Die** Katze heißt Mimi.* (The cat is called Mimi.)

## The forms

| Gender | the | a, an | Example |
| --- | --- | --- | --- |
| masculine | der | **ein** | *ein Garten* (a garden) |
| feminine | die | **eine** | *eine Küche* (a kitchen) |
| neuter | das | **ein** | *ein Zimmer* (a room) |
| plural | die | none | *Zimmer* (rooms) |

So *ein* covers both *der* and *das* words, and only feminine nouns add an *-e*. There is no plural: "a book" is *ein Buch*, "books" is simply *Bücher*.

These are the forms for the subject and after *sein*. When a masculine noun is the object of a verb, *ein* turns into *einen*: *Ich habe **einen** Garten* (I have a garden). You will meet that rule with the accusative.

## Where German uses no article

English says "a" in some sentences where German says nothing at all.

| German | English |
| --- | --- |
| *Ich bin Studentin.* | I am a student. |
| *Er ist Arzt.* | He is a doctor. |
| *Sie ist Amerikanerin.* | She is an American. |
| *Ich habe Fieber.* | I have a fever. |
| *Hast du Kopfschmerzen?* | Do you have a headache? |

Jobs, nationalities and many complaints stand alone. If you add an adjective, though, the article comes back: *Sie ist **eine** gute Ärztin* (She is a good doctor).

Things you can't count have no article either, just as in English: *Ich trinke Wasser* (I drink water), *Wir brauchen Brot* (We need bread).

## Ein also means one

The article and the number are the same word. Only the stress differs: *Ich habe **ein** Kind* with a strong *ein* means "one child". When you count without a noun, say *eins*: *eins, zwei, drei*.

## Describing your home

Read these aloud and pay attention to the gender of each noun:

- *Hier ist ein Tisch.* (Here is a table.)
- *Dort steht eine Lampe.* (There's a lamp over there.)
- *Das ist ein Bild von Oma.* (That's a picture of Grandma.)
- *Sind das Blumen? Wie schön!* (Are those flowers? How lovely!)

## Common mistakes

1. **An extra article with jobs.** Not *Ich bin ein Lehrer*, but *Ich bin Lehrer*.
2. **Choosing by sound.** English "an" depends on the next sound, *eine* on gender. It is *ein Apfel* (an apple), because *Apfel* is masculine.
3. **A plural of ein.** "Some friends" is *Freunde* or *ein paar Freunde* (a few friends), never *eine Freunde*.

To choose correctly you only have to answer one question: is the noun feminine? If it is, say **eine**. If not, say **ein**. And when you tell people what you do or where you come from, say neither.
`,
  },
  {
    title: 'Plural nouns',
    level: 'Beginner',
    introduction:
      'English adds an s and is done; German has five ways to do it and sometimes changes the vowel as well. A few patterns let you predict most plurals correctly.',
    content: `# The plural of nouns

One apple is *ein Apfel*, two are *zwei Äpfel*. One car is *ein Auto*, two are *zwei Autos*. German plurals look wild at first, but nearly every noun belongs to one of five groups.

| Ending | Singular | Plural |
| --- | --- | --- |
| **-e**, often with umlaut | der Tag (day), die Stadt (city) | die Tag**e**, die St**ä**dt**e** |
| **-er**, umlaut if possible | das Kind (child), das Buch (book) | die Kind**er**, die B**ü**ch**er** |
| **-n** or **-en** | die Lampe (lamp), die Frau (woman) | die Lampe**n**, die Frau**en** |
| **-s** | das Auto (car), das Café (café) | die Auto**s**, die Café**s** |
| no ending, some with umlaut | der Lehrer (teacher), der Apfel (apple) | die Lehrer, die **Ä**pfel |

The article is easy: whatever the gender, "the" in the plural is **die**.

## Which noun takes which ending?

These rules of thumb work most of the time.

- **Feminine nouns** usually take *-n* or *-en*: *die Blume, die Blumen* (flowers); *die Wohnung, die Wohnungen* (apartments).
- **Women's jobs in -in** double the *n*: *die Ärztin, die Ärztinnen* (doctors).
- **Masculine nouns** often take *-e*: *der Tisch, die Tische* (tables); *der Zug, die Züge* (trains).
- **Short neuter nouns** take *-er* or *-e*: *das Haus, die Häuser* (houses); *das Jahr, die Jahre* (years).
- **Masculine and neuter nouns in -er, -en or -el** add nothing: *das Fenster, die Fenster* (windows).
- **Nouns in -chen** never change: *das Mädchen, die Mädchen* (girls).
- **Words ending in -a, -i, -o or -u**, and many borrowed words, take *-s*: *das Foto, die Fotos*.

## Umlaut can be the only sign

In a few words the dots do all the work: *die Mutter, die M**ü**tter* (mothers); *der Bruder, die Br**ü**der* (brothers); *der Vogel, die V**ö**gel* (birds). Only *a, o, u* and *au* can take an umlaut, and *au* becomes *äu*.

## At the market

- *Zwei Äpfel und drei Bananen, bitte.* (Two apples and three bananas, please.)
- *Haben Sie auch Eier?* (Do you have eggs too?)
- *Wie viel kosten die Tomaten?* (How much are the tomatoes?)

## Mistakes and surprises

- Don't add *-s* to everything. *Die Lehrers* is as odd as "mouses".
- Weights and many amounts stay singular after a number: *zwei Kilo Kartoffeln* (two kilos of potatoes), *drei Euro* (three euros), *zwei Glas Wein* (two glasses of wine).
- Some words are singular in German but plural in English: *die Brille* (glasses), *die Hose* (pants), *die Schere* (scissors). *Meine Brille **ist** neu* means "My glasses are new".

The safest habit is to learn three things at once: article, singular, plural. Say *das Buch, die Bücher* or *der Stuhl, die Stühle* like a short rhyme. Use the patterns above when you meet a new word, and check the ones you use often.
`,
  },
];
