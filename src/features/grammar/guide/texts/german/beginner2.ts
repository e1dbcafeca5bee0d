/*
 * Supplies a run of beginner German grammar lessons as plain data, with no functions and nothing
 * computed. Each entry pairs a title, a level and a one-paragraph teaser with a long Markdown
 * body, and the shared topic type fixes that shape at compile time; the import is type-only, so it
 * leaves nothing behind at run time. The lessons build on one another in array order: verb-second
 * statements come first, questions then move the verb, and the accusative table prepares the
 * masculine "keinen" of the kein lesson. The closing lesson on nicht defines its use by contrast
 * with kein, so the two have to agree when either is edited.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Bodies are template literals, so line breaks and leading spaces are part of the text. That is
 * why the Markdown sits flush left: indenting it to match the code by four spaces would turn
 * paragraphs after a blank line into code blocks. Keep the blank line before tables and lists, and
 * the same number of cells in each table row. A literal backtick or a dollar sign followed by an
 * opening brace needs a backslash, as does an apostrophe in the single-quoted introductions. Bold
 * often marks just part of an italic word, as in "schl**ä**fst", so moving an asterisk changes
 * which letters stand out.
 */
export const beginner2: GrammarTopic[] = [
  {
    title: 'Basic word order',
    level: 'Beginner',
    introduction:
      'In a German statement the verb has a fixed seat: the second one. Whatever you put first, the verb follows at once, and the subject may have to move.',
    content: `# The verb always takes second place

*I drink coffee* and *Ich trinke Kaffee* have the same word order, so German seems easy. The difference shows as soon as you start with another word:

- English: Today **I drink** coffee.
- German: *Heute **trinke ich** Kaffee.*

English keeps the subject in front of the verb. German keeps the **verb in second position** and lets the subject step behind it.

| Position 1 | Position 2: verb | The rest |
| --- | --- | --- |
| Ich | **trinke** | heute Kaffee. |
| Heute | **trinke** | ich Kaffee. |
| Kaffee | **trinke** | ich heute. |

All three sentences mean "I'm drinking coffee today". The first is neutral. The second sets the scene with the time. The third stresses the coffee: coffee, not tea.

## Second position is not the second word

Position 1 can hold a whole group of words, as long as they belong together.

- *Am Wochenende **spielen** wir Tennis.* (On the weekend we play tennis.)
- *Meine Schwester und ihr Mann **wohnen** in Wien.* (My sister and her husband live in Vienna.)
- *Nach der Arbeit **gehe** ich nach Hause.* (After work I go home.)

Ask yourself what the group answers. *Am Wochenende* answers "when?", so it is one unit.

## Time comes before place

In the rest of the sentence, German normally says **when** before **where**. English does the opposite.

| | When | Where |
| --- | --- | --- |
| Ich gehe | heute | ins Kino. |
| Wir fahren | im Sommer | nach Italien. |
| Sie arbeitet | jeden Tag | zu Hause. |

*Ich gehe heute ins Kino* is "I'm going to the movies today".

If you mention two times, the larger one comes first: *Wir treffen uns **morgen um acht*** (We're meeting at eight tomorrow). And if you want to stress the time, move it to the front: *Im Sommer fahren wir nach Italien.* (In the summer we're going to Italy.)

## What doesn't count as a position

*Ja* and *nein*, cut off by a comma, stand outside the sentence. So do the linking words *und* (and), *aber* (but) and *oder* (or):

- *Ja, ich **komme** gern.* (Yes, I'd love to come.)
- *Aber morgen **habe** ich keine Zeit.* (But tomorrow I don't have time.)

## The mistake nearly everyone makes

*Heute ich gehe ins Kino* is the classic English speaker's error. There are two things in front of the verb, *heute* and *ich*, and only one is allowed. Correct it by swapping: *Heute **gehe ich** ins Kino.*

Also, don't put a comma after the opening words. English may write "On Monday, I work", but German writes *Am Montag arbeite ich*.

A good exercise is to tell someone about your day and to begin every sentence with a time: *Um sieben stehe ich auf. Dann frühstücke ich. Um acht fahre ich zur Arbeit.* (I get up at seven. Then I have breakfast. At eight I go to work.) If the verb comes right after the first unit each time, you have mastered the most important rule of German sentences.
`,
  },
  {
    title: 'Yes-or-no questions',
    level: 'Beginner',
    introduction:
      'To ask a question that can be answered with yes or no, just put the verb first. German also has a special little word for contradicting a negative: doch.',
    content: `# Questions that begin with the verb

English needs a helper for most questions: "**Do** you speak English?" German needs nothing but a swap. Move the verb to the front, and put the subject right behind it.

| Statement | Question |
| --- | --- |
| *Du sprichst Englisch.* (You speak English.) | *Sprichst du Englisch?* (Do you speak English?) |
| *Er kommt aus Bern.* (He comes from Bern.) | *Kommt er aus Bern?* (Does he come from Bern?) |
| *Das ist frei.* (That is free.) | *Ist das frei?* (Is that free?) |
| *Sie haben Brot.* (You have bread.) | *Haben Sie Brot?* (Do you have bread?) |

Your voice goes up at the end, as in English.

## Questions for your first day in Germany

- *Ist der Platz noch frei?* (Is this seat still free?)
- *Fährt der Bus zum Bahnhof?* (Does the bus go to the train station?)
- *Sprechen Sie Englisch?* (Do you speak English?)
- *Kann ich mit Karte zahlen?* (Can I pay by card?)
- *Gibt es hier eine Toilette?* (Is there a restroom here?)

## Three answers: ja, nein, doch

After a normal question, answer *ja* or *nein*. After a question with a negative in it (*nicht* or *kein*), *ja* would be unclear. If you want to say that the opposite is true, use **doch**.

| Question | If it is true that you have time | If you have no time |
| --- | --- | --- |
| *Hast du Zeit?* (Do you have time?) | **Ja.** | **Nein.** |
| *Hast du keine Zeit?* (Don't you have time?) | **Doch.** | **Nein.** |

*Doch* also answers statements. It is like "yes, I do!" or "yes, it is!":

- *Du kommst nicht mit.* (You're not coming along.) *Doch!* (Yes, I am!)
- *Das ist nicht teuer.* (That isn't expensive.) *Doch, sehr!* (Yes, it is, very!)

Between *ja* and *nein* there is room for more: *vielleicht* (maybe), *natürlich* (of course), *ich glaube schon* (I think so), *leider nicht* (unfortunately not).

## Checking what you heard

You can turn a statement into a question by adding *oder?* or *nicht wahr?* at the end. English has many such tags ("isn't it?", "don't you?"), and German makes do with one for all of them.

- *Du kommst aus Texas, oder?* (You're from Texas, aren't you?)
- *Das Wetter ist schön, nicht wahr?* (The weather is nice, isn't it?)

## Slips to avoid

1. **Translating "do".** *Tust du sprechen Deutsch?* is not how German works. Say *Sprichst du Deutsch?*
2. **Answering *ja* to a negative question.** If someone asks *Magst du keinen Käse?* (Don't you like cheese?) and you love it, say *Doch!* A simple *ja* leaves people puzzled.
3. **Copying English short answers.** "Yes, I do" is just *Ja*. *Ja, ich tue* is not said.

So remember two steps: verb to the front for the question, and *doch* when you disagree with a "not". That little word is used all day long, and using it at the right moment makes you sound surprisingly natural.
`,
  },
  {
    title: 'Question words',
    level: 'Beginner',
    introduction:
      'Who, what, where, when and why: with these words you get the information you need. German also asks three different questions where English only says where.',
    content: `# Asking for information

Put the question word first and the verb second. The subject comes third, unless the question word is the subject itself, as in *Wer kommt?* (Who is coming?) No helper like "do" is needed.

| Question word | Meaning | Example |
| --- | --- | --- |
| **wer** | who | *Wer ist das?* (Who is that?) |
| **was** | what | *Was machst du?* (What are you doing?) |
| **wo** | where | *Wo ist die Bank?* (Where is the bank?) |
| **wann** | when | *Wann beginnt der Film?* (When does the movie start?) |
| **warum** | why | *Warum lernst du Deutsch?* (Why are you learning German?) |
| **wie** | how | *Wie geht es dir?* (How are you?) |
| **wie viel** | how much | *Wie viel kostet das?* (How much is that?) |
| **wie viele** | how many | *Wie viele Kinder haben Sie?* (How many children do you have?) |

## Where, where to, where from

English uses "where" for all of these. German wants to know whether somebody is in a place, going there or coming from there.

- **Wo** *wohnst du?* (Where do you live?) *In Hamburg.*
- **Wohin** *fährst du?* (Where are you going?) *Nach Hamburg.*
- **Woher** *kommst du?* (Where do you come from?) *Aus Hamburg.*

Think of the old words "whither" and "whence", and it makes sense. In conversation the words are often split: *Wo kommst du her? Wo gehst du hin?*

## Asking about a kind or a choice

**Welcher, welche, welches** (which) takes the same endings as *der, die, das*:

- *Welcher Bus fährt zum Zoo?* (Which bus goes to the zoo?)
- *Welche Farbe magst du?* (Which color do you like?)
- *Welches Hotel ist billig?* (Which hotel is cheap?)

**Was für ein** asks what kind: *Was für ein Auto ist das?* (What kind of car is that?)

With **wie** you can build more questions yourself, just like English "how": *Wie lange dauert das?* (How long does that take?), *Wie oft fährt der Bus?* (How often does the bus run?), *Wie weit ist es?* (How far is it?)

## Where a different word is needed than you expect

| English | German | Not |
| --- | --- | --- |
| What is your name? | *Wie heißt du?* | *Was ist dein Name?* |
| What is your phone number? | *Wie ist deine Telefonnummer?* | *Was ist deine Nummer?* |
| What is that called in German? | *Wie heißt das auf Deutsch?* | *Was ist das in Deutsch?* |
| What time is it? | *Wie spät ist es?* | *Was Zeit ist es?* |

People will understand some of the forms on the right, but the middle column is what you will hear.

## Wer and wo: a famous trap

*Wer* looks like "where", and *wo* sounds a bit like "who". It is exactly the other way around:

- **wer** = who
- **wo** = where

Picture it: *Wer wohnt wo?* (Who lives where?)

Try a first interview with someone you know: *Wie heißt du? Woher kommst du? Wo wohnst du? Was machst du gern?* (What's your name? Where are you from? Where do you live? What do you like to do?) Once you can ask these four and keep *wo, wohin* and *woher* apart, you can get to know anybody.
`,
  },
  {
    title: 'Vowel-changing verbs',
    level: 'Beginner',
    introduction:
      'Some very common verbs change the vowel of their stem, but only with du and with er, sie or es. The endings stay regular, so there is just one thing to remember.',
    content: `## What happens

Compare *ich schlafe* (I sleep) with *du schl**ä**fst* (you sleep). The endings are the ones you know, but the vowel is different. This happens in the **du** form and the **er, sie, es** form of certain verbs, and nowhere else in the present tense.

| Person | fahren (to drive, go) | essen (to eat) | lesen (to read) |
| --- | --- | --- | --- |
| ich | fahre | esse | lese |
| **du** | **fährst** | **isst** | **liest** |
| **er, sie, es** | **fährt** | **isst** | **liest** |
| wir | fahren | essen | lesen |
| ihr | fahrt | esst | lest |
| sie, Sie | fahren | essen | lesen |

## Three kinds of change

**a becomes ä**

- *schlafen* (to sleep): *er schläft*
- *tragen* (to carry, wear): *er trägt*
- *waschen* (to wash): *er wäscht*
- *laufen* (to run): *er läuft*

**e becomes i**

- *sprechen* (to speak): *er spricht*
- *geben* (to give): *er gibt*
- *helfen* (to help): *er hilft*
- *treffen* (to meet): *er trifft*

**e becomes ie**

- *sehen* (to see): *er sieht*
- *empfehlen* (to recommend): *er empfiehlt*

A few change a little more: *nehmen* (to take) becomes *du nimmst, er nimmt*, and *wissen* (to know) is irregular in the whole singular: *ich weiß, du weißt, er weiß*.

## Sentences from daily life

- *Fährst du mit dem Auto?* (Are you going by car?)
- *Mein Sohn isst kein Fleisch.* (My son doesn't eat meat.)
- *Sie spricht drei Sprachen.* (She speaks three languages.)
- *Nimmst du Zucker?* (Do you take sugar?)
- *Der Arzt empfiehlt viel Wasser.* (The doctor recommends lots of water.)

Questions to a friend use the changed form all the time, because they need *du*: *Was liest du?* (What are you reading?), *Siehst du das?* (Do you see that?), *Wann schläfst du?* (When do you sleep?) To a group, the vowel goes back to normal: *Was lest ihr?*

## How do I know which verbs change?

You can't see it in the infinitive. *Sagen* (to say) and *leben* (to live) look like *tragen* and *geben*, yet they are regular: *er sagt, er lebt*. Dictionaries give the *er* form for this reason. Make it a habit to learn two forms together: *geben, er gibt* and *schlafen, er schläft*. There are only a few dozen of these verbs in daily use.

## Typical mistakes

1. **Changing the ihr form.** It is *ihr fahrt* and *ihr esst*, without a change. This also helps you tell *er fährt* from *ihr fahrt*.
2. **Changing the ich form.** *Ich gib* and *ich nimm* are heard in some dialects, but the standard forms are *ich gebe* and *ich nehme*.
3. **An extra e in the ending.** *Halten* (to hold, stop) changes its vowel, so it needs no helping *e*: *du hältst, er hält*.

Think of the table as a shoe: the forms for *ich, wir, ihr* and *sie* share one vowel, and only those for *du* and *er* stand apart. If you can say *ich nehme, du nimmst, er nimmt, wir nehmen* without stopping, the pattern is yours.
`,
  },
  {
    title: 'Numbers, prices, age',
    level: 'Beginner',
    introduction:
      'German says the ones before the tens: four-and-twenty instead of twenty-four. With this one trick you can understand prices, phone numbers and ages.',
    content: `# Counting in German

The numbers up to twelve have to be learned one by one. After that you build them yourself.

| 0 to 6 | 7 to 12 | 13 to 19 | Tens |
| --- | --- | --- | --- |
| null | sieben | dreizehn | zwanzig (20) |
| eins | acht | vierzehn | dreißig (30) |
| zwei | neun | fünfzehn | vierzig (40) |
| drei | zehn | **sechzehn** | fünfzig (50) |
| vier | elf | **siebzehn** | **sechzig** (60) |
| fünf | zwölf | achtzehn | **siebzig** (70) |
| sechs | | neunzehn | achtzig, neunzig (80, 90) |

The bold ones are a little shorter than you might expect: *sech**s*** loses its *s*, and *sieb**en*** its *en*. *Dreißig* is the only ten with *ß*.

## The ones come first

From 21 on, say the small number, then **und**, then the ten, all as one word:

- 21: *einundzwanzig* (without the *s* of *eins*)
- 34: *vierunddreißig*
- 99: *neunundneunzig*

Hundreds and thousands stand in front, as in English: 365 is *dreihundertfünfundsechzig*, and 2,500 is *zweitausendfünfhundert*. A million is *eine Million*, but *eine Milliarde* is an English billion.

## Prices

*Wie viel kostet das?* (How much is that?) The word *Euro* goes between euros and cents, and it has no plural *-s* after a number.

| You see | You hear |
| --- | --- |
| 3,50 € | *drei Euro fünfzig* |
| 12,99 € | *zwölf Euro neunundneunzig* |
| 0,80 € | *achtzig Cent* |
| 1.200 € | *tausendzweihundert Euro* |

Look closely at the signs: German uses a **comma** for decimals and a **period** for thousands, the reverse of American usage.

## Age and phone numbers

- *Wie alt bist du?* (How old are you?)
- *Ich bin achtundzwanzig Jahre alt.* (I'm twenty-eight years old.)
- *Meine Tochter ist vier.* (My daughter is four.)
- *Meine Nummer ist null eins sieben sechs ...* (My number is zero one seven six ...)

On the phone you may hear *zwo* instead of *zwei*, because *zwei* and *drei* are easily confused.

For amounts in a store, put the number first: *zweihundert Gramm Käse* (two hundred grams of cheese), *ein halbes Kilo Tomaten* (half a kilo of tomatoes), *anderthalb Liter* (one and a half liters).

## Ein or eins?

Use *eins* when you count or name a number: *Zimmer eins* (room one). In front of a noun it becomes *ein* or *eine*: *ein Euro, eine Stunde* (one hour).

## Where people slip

- **Swapping the digits.** You hear *fünfundvierzig* and write 54. Write the second digit you hear first, or wait until the whole word is out.
- **Mixing up -zehn and -zig.** *Vierzehn* is 14, *vierzig* is 40. Listen to the end of the word.
- **Adding *und* after hundred.** 105 is normally *hundertfünf*.

Numbers come at you fast in real life, so train your ears: read price tags, license plates and page numbers aloud in German. Keep "ones, *und*, tens" in mind, and soon *siebenundachtzig* will no longer make you stop and count.
`,
  },
  {
    title: 'The accusative',
    level: 'Beginner',
    introduction:
      'When somebody sees, buys or has something, that something stands in the accusative case. Only masculine words change their article, so there is less to learn than you may fear.',
    content: `# The direct object and its case

In *Der Mann sucht den Hund* (The man is looking for the dog), the man acts and the dog is what he is looking for. The person who acts is the **subject**, in the nominative case. The person or thing the action is aimed at is the **direct object**, in the **accusative** case.

English shows the difference only in pronouns: "he" but "him". German shows it in the articles.

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| Nominative | der, ein | die, eine | das, ein | die |
| Accusative | **den, einen** | die, eine | das, ein | die |

Only one column changes. If the noun is feminine, neuter or plural, you have nothing to do.

## How to find the object

Ask *wen?* (whom?) or *was?* (what?) after the verb.

- *Ich kaufe einen Tisch.* What do I buy? *Einen Tisch.* (I'm buying a table.)
- *Wir besuchen die Oma.* Whom do we visit? *Die Oma.* (We're visiting Grandma.)
- *Kennst du das Restaurant?* What do you know? *Das Restaurant.* (Do you know the restaurant?)

Verbs you use all the time with an accusative object include *haben* (to have), *kaufen* (to buy), *essen* (to eat), *trinken* (to drink), *sehen* (to see), *suchen* (to look for), *brauchen* (to need), *nehmen* (to take) and *finden* (to find).

## In the café

- *Ich nehme den Apfelkuchen.* (I'll have the apple cake.)
- *Ich möchte einen Kaffee und ein Wasser.* (I'd like a coffee and a water.)
- *Haben Sie einen Tisch am Fenster?* (Do you have a table by the window?)
- *Es gibt heute eine Suppe.* (There is a soup today.)

After *es gibt* (there is, there are) the noun is always in the accusative.

Words like *dies-* (this) and *jed-* (every) end in *-en* before masculine objects as well: *Kennst du diesen Film?* (Do you know this movie?) Time expressions without a preposition are accusative too: *Ich trinke **jeden** Tag Tee.* (I drink tea every day.)

## Why it is useful

Because the article shows who does what, German can turn the sentence around:

- *Der Hund beißt den Mann.* (The dog bites the man.)
- *Den Mann beißt der Hund.* (The dog bites the man.)

Both mean the same thing. Don't trust the order, trust **der** and **den**.

## Mistakes to watch for

1. **Accusative after sein.** *Das ist einen Hund* is wrong. *Sein* has no object, so both sides are nominative: *Das ist **ein** Hund.*
2. **Changing the other genders.** *Ich habe einen Katze* doesn't work, since *Katze* is feminine: ***eine** Katze*.
3. **Forgetting -en in speech.** *Einen* is often shortened to *'nen*, so listen for the *n* at the end: *Ich hab 'nen Termin* (I have an appointment).

For every sentence, ask two questions. Is the noun the direct object? Is it masculine? Only if both answers are yes do you need the *-n*: **den** or **einen**. Practice it with things you have and need: *Ich habe einen Computer, aber ich brauche einen Drucker* (I have a computer, but I need a printer).
`,
  },
  {
    title: 'Kein and keine',
    level: 'Beginner',
    introduction:
      'To say that you have no time, no car or no idea, German puts a k in front of ein. Use kein with nouns that would otherwise have ein or no article at all.',
    content: `# Kein: the negative article

*Ich habe ein Auto* (I have a car). *Ich habe **k**ein Auto* (I don't have a car). One letter turns the sentence into its opposite. English has several ways to say this: "no car", "not a car", "not any cars". German uses **kein** for all of them.

## The forms

*Kein* behaves just like *ein*, but it also has a plural.

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| Nominative | kein | keine | kein | keine |
| Accusative | **keinen** | keine | kein | keine |

- *Das ist kein Problem.* (That's no problem.)
- *Ich habe keinen Bruder.* (I don't have a brother.)
- *Wir haben keine Kinder.* (We don't have any children.)

## When to use it

Take the positive sentence and look at the noun.

1. If it has **ein** or **eine**, change that to *kein* or *keine*.
2. If it has **no article**, put *kein* or *keine* in front.

| Positive | Negative | Meaning of the negative |
| --- | --- | --- |
| *Ich trinke Kaffee.* | *Ich trinke **keinen** Kaffee.* | I don't drink coffee. |
| *Sie hat eine Schwester.* | *Sie hat **keine** Schwester.* | She doesn't have a sister. |
| *Hier gibt es Hotels.* | *Hier gibt es **keine** Hotels.* | There are no hotels here. |

If the noun has *der, die, das* or a word like *mein* (my), use *nicht* instead: *Das ist nicht mein Koffer* (That isn't my suitcase).

## Phrases you will need

- *Ich habe keine Ahnung.* (I have no idea.)
- *Ich habe heute keine Zeit.* (I don't have time today.)
- *Keine Sorge!* (Don't worry!)
- *Kein Wunder.* (No wonder.)
- *Ich habe keinen Hunger mehr.* (I'm not hungry anymore.)
- *Wir haben kein Brot mehr.* (We're out of bread.)

The last two show a useful pair: **kein ... mehr** means "no more" or "not any longer".

## On its own, without a noun

When it is clear what you mean, the noun can go. Masculine *kein* then becomes **keiner**, and neuter *kein* becomes **keins**:

- *Hast du ein Taschentuch?* (Do you have a tissue?) *Nein, ich habe keins.* (No, I don't have one.)
- *Keiner weiß das.* (Nobody knows that.)

## A short talk about food

- *Isst du keine Tomaten?* (Don't you eat tomatoes?)
- *Doch, aber ich mag keinen Käse.* (Yes, I do, but I don't like cheese.)
- *Kein Problem, hier ist ein Salat ohne Käse.* (No problem, here's a salad without cheese.)

## Errors English speakers make

- **Nicht ein.** *Ich habe nicht ein Auto* is a word-for-word translation. Say *Ich habe **kein** Auto*.
- **Two negatives.** *Ich habe nicht keine Zeit* would cancel itself out. One negative is enough.
- **A missing -en.** Masculine objects need it: *Ich habe **keinen** Schlüssel* (I don't have a key).

To sum up, *kein* takes care of nouns with *ein* or without any article. It has the endings of *ein*, plus *keine* in the plural. Go through your kitchen and name three things that you don't have: *keine Milch, keinen Zucker, kein Salz* (no milk, no sugar, no salt).
`,
  },
  {
    title: 'Nicht: how to say not',
    level: 'Beginner',
    introduction:
      'Nicht makes a verb, an adjective or a whole sentence negative. The word never changes its form; the only question is where it belongs.',
    content: `## What nicht does

German has no "don't" or "doesn't". You keep the verb as it is and add **nicht**.

- *Ich rauche nicht.* (I don't smoke.)
- *Er kommt heute nicht.* (He isn't coming today.)
- *Das ist nicht teuer.* (That isn't expensive.)

Use *nicht* for everything except nouns with *ein* or without an article. Those take *kein*: *Ich habe kein Geld* (I have no money).

## Finding the right place

The basic idea: *nicht* wants to stand **near the end**, but some parts of the sentence stand even later.

| nicht stands ... | Example | Meaning |
| --- | --- | --- |
| after the verb, if nothing else follows | *Ich schlafe **nicht**.* | I'm not sleeping. |
| after an object with *der, mein* and so on | *Ich kenne den Film **nicht**.* | I don't know the movie. |
| after time words such as *heute* | *Wir arbeiten heute **nicht**.* | We aren't working today. |
| before an adjective | *Die Suppe ist **nicht** heiß.* | The soup isn't hot. |
| before a place or direction | *Ich wohne **nicht** in Köln.* | I don't live in Cologne. |
| before a second verb at the end | *Ich kann **nicht** schwimmen.* | I can't swim. |

So objects and definite times come before *nicht*. Adjectives, places and final verbs come after it.

## Stressing one part

You can also place *nicht* right in front of the one thing you want to deny. Usually **sondern** (but rather) brings the correction.

- *Ich komme **nicht** heute, sondern morgen.* (I'm coming not today but tomorrow.)
- *Das ist **nicht** mein Bruder, sondern mein Cousin.* (That's not my brother but my cousin.)

## Useful partners

- **noch nicht** (not yet): *Ich bin noch nicht fertig.* (I'm not ready yet.)
- **nicht mehr** (no longer): *Er wohnt nicht mehr hier.* (He doesn't live here anymore.)
- **gar nicht** (not at all): *Das ist gar nicht schwer.* (That's not hard at all.)
- **auch nicht** (not either): *Ich weiß es auch nicht.* (I don't know either.)

## Nicht or kein? A quick test

| In the positive sentence you have | Use |
| --- | --- |
| *ein* or a noun without an article | kein |
| *der, die, das, mein, dieser* | nicht |
| no noun at all | nicht |

## Common errors

1. **Putting it before the verb.** *Ich nicht verstehe* follows other languages. The verb stays second: *Ich verstehe nicht.* (I don't understand.)
2. **Placing it too early.** *Ich kenne nicht den Film* only works if a correction follows. Normally say *Ich kenne den Film nicht.*
3. **Confusing nicht and nichts.** *Nichts* means "nothing": *Ich verstehe nichts.* (I understand nothing.)

When you are unsure, build the positive sentence first, then let *nicht* travel as far to the right as it can, stopping before an adjective, a place or a final verb. That gives you the right answer nearly every time.
`,
  },
];
