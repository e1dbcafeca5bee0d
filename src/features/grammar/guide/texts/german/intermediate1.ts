/*
 * Holds German grammar lessons for English speakers as plain data, with no logic of its own. Each
 * entry pairs a short plain-text introduction with a longer Markdown body, and the array order is
 * the order in which an importer receives them. The sequence matters to the teaching: the lesson
 * on endings after "ein" compares its table with the one after "der", and the lesson without an
 * article assumes the definite article's endings are already known. Moving or rewriting one of
 * these three can therefore leave a reference in another without its basis.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Bodies are template literals, so line breaks and leading spaces become part of the text. Lines
 * stay flush left because Markdown reads four spaces of indentation as a code block, and a literal
 * backtick or dollar-brace would need escaping. Emphasis uses asterisks since they also work
 * inside a word: "gut**er**" bolds just the ending, which underscores would not do. Some prose
 * counts table cells, so edit both together: the "der" table has five -e boxes (three singular
 * nominatives plus feminine and neuter accusative), leaving eleven of sixteen with -en, and the
 * "ein" table differs from it in exactly three.
 */
export const intermediate1: GrammarTopic[] = [
  {
    title: 'Two-way prepositions',
    level: 'Intermediate',
    introduction:
      'Nine prepositions take either the dative or the accusative. The choice is not random: it tells the listener whether something is in a place or on its way there.',
    content: `# One preposition, two cases

English has pairs like "in" and "into", or "on" and "onto". German uses a single preposition and lets the **case** make the difference.

- *Ich bin **im** Park.* (I'm in the park.) Where? Dative.
- *Ich gehe **in den** Park.* (I'm going into the park.) Where to? Accusative.

The question is not simply whether anything moves, but whether something **crosses over to a new place**. *Wir joggen im Park* (We jog in the park) has plenty of movement, yet you stay inside the park all the time, so it is dative.

## The nine words

| Preposition | Meaning | Where? Dative | Where to? Accusative |
| --- | --- | --- | --- |
| **in** | in, into | im Haus | ins Haus |
| **an** | at, on (a side) | an der Wand | an die Wand |
| **auf** | on (top of) | auf dem Tisch | auf den Tisch |
| **unter** | under | unter dem Bett | unter das Bett |
| **über** | over, above | über dem Sofa | über das Sofa |
| **vor** | in front of | vor der Tür | vor die Tür |
| **hinter** | behind | hinter dem Auto | hinter das Auto |
| **neben** | next to | neben der Bank | neben die Bank |
| **zwischen** | between | zwischen den Häusern | zwischen die Häuser |

Short forms are normal: *in dem* becomes **im**, *in das* **ins**, *an dem* **am**, and *an das* **ans**.

## Verbs that come in pairs

German likes to say exactly how things are placed. One verb puts the thing there, the other describes the result.

| Putting (accusative) | Being (dative) |
| --- | --- |
| *Ich **stelle** die Flasche auf **den** Tisch.* | *Die Flasche **steht** auf **dem** Tisch.* |
| *Ich **lege** das Buch auf **den** Tisch.* | *Das Buch **liegt** auf **dem** Tisch.* |
| *Ich **hänge** das Bild an **die** Wand.* | *Das Bild **hängt** an **der** Wand.* |

*Stellen* and *stehen* are for things that are upright, *legen* and *liegen* for things that lie flat.

## Time is dative

When *in, an* or *vor* answer "when?", they take the dative: *in einer Woche* (in a week), *am Montag* (on Monday), *vor einem Jahr* (a year ago). Note that *vor* with a time means "ago".

## Questions to expect

- *Wo ist mein Handy?* (Where's my phone?) *Es liegt unter der Zeitung.* (It's under the newspaper.)
- *Wohin fahrt ihr im Urlaub?* (Where are you going on vacation?) *Ans Meer.* (To the sea.)
- *Gehen wir heute ins Kino?* (Shall we go to the movies today?)

## Common mistakes

1. *Ich gehe im Supermarkt* would mean that you are walking up and down inside the store. On the way there, it is *in **den** Supermarkt*.
2. *Auf der Wand* puts the picture on top of the wall. Pictures hang ***an** der Wand*.
3. The cases of other prepositions never switch. *Zu, nach, mit* and *von* keep the dative even when you are moving.

Ask **wo?** or **wohin?** before you choose the article. *Wo?* leads to the dative, *wohin?* to the accusative. Walk through your apartment and say where things are, then move them and say where you put them.
`,
  },
  {
    title: 'Weil, dass, ob',
    level: 'Intermediate',
    introduction:
      'Reasons, opinions and indirect questions need a second sentence inside the first. In that dependent clause the verb gives up its second place and goes to the very end.',
    content: `# The dependent clause

With *denn* and *und*, two sentences stand side by side as equals. Words like **weil** (because), **dass** (that) and **ob** (whether) do something else: they open a clause that depends on the main one. You recognize it by the verb in last position.

- *Ich bleibe zu Hause. Ich **bin** krank.*
- *Ich bleibe zu Hause, weil ich krank **bin**.* (I'm staying home because I'm sick.)

| Link | Meaning | Example |
| --- | --- | --- |
| **weil** | because | *Ich lerne Deutsch, **weil** meine Frau aus Bonn **kommt**.* (I'm learning German because my wife comes from Bonn.) |
| **dass** | that | *Ich glaube, **dass** er recht **hat**.* (I think that he's right.) |
| **ob** | whether, if | *Weißt du, **ob** der Laden offen **ist**?* (Do you know whether the store is open?) |

A comma always separates the two clauses, also where English has none.

## What if there are two verbs?

The verb that would have been in second place goes last, behind everything else.

- Modal verb: *..., weil ich heute arbeiten **muss**.* (because I have to work today)
- Perfect: *..., dass sie schon gegessen **hat**.* (that she has already eaten)
- Separable verb: the pieces meet again. *..., weil der Zug um acht **abfährt**.* (because the train leaves at eight)

## Starting with the dependent clause

The whole clause can also come first. It then fills position one, and the main verb follows right after the comma:

*Weil ich krank **bin**, **bleibe** ich zu Hause.*

You get two verbs side by side, with a comma between them. That pattern is the sign of a correct sentence.

## Question words work the same way

When you put a question inside another sentence, the question word acts as the link:

| Direct question | Indirect question |
| --- | --- |
| *Wo **ist** der Bahnhof?* | *Wissen Sie, wo der Bahnhof **ist**?* |
| *Wann **kommt** er an?* | *Ich weiß nicht, wann er **ankommt**.* |
| ***Kommt** sie mit?* | *Ich frage sie, ob sie **mitkommt**.* |

A yes-or-no question has no question word, so *ob* steps in. These indirect forms are a polite way to ask strangers for help.

## Wenn is not for whether

English "if" is sometimes "whether": "I don't know **if** he's coming." Here German needs *ob*, never *wenn*: *Ich weiß nicht, **ob** er kommt.*

## Errors to look out for

- **English order after *weil*.** You will hear *weil ich bin krank* in casual speech, but in writing and in tests it counts as wrong.
- **Das or dass?** If you could replace it with "this" or "which", write *das*. If it only links two clauses, write *dass*.
- **Leaving the verb out at the end.** In long sentences, keep the verb in mind until you arrive there.

After *glauben, denken* and *finden* you may skip *dass* and keep normal order: *Ich glaube, er hat recht.* (I think he's right.) Otherwise the rule is simple: link word first, verb last, comma between. Begin with short answers to *Warum?* and lengthen them little by little: *Weil ich müde bin. Weil ich heute sehr müde bin.*
`,
  },
  {
    title: 'Wenn, als or wann',
    level: 'Intermediate',
    introduction:
      'When I was a child, when it rains, when does it start: English manages with one word. German picks one of three, depending on whether you ask, look back or repeat.',
    content: `## Three jobs, three words

| You want to ... | Use | Example |
| --- | --- | --- |
| ask about a time | **wann** | ***Wann** fängt das Konzert an?* (When does the concert start?) |
| speak of one event or period in the past | **als** | ***Als** ich klein war, hatten wir einen Hund.* (When I was little, we had a dog.) |
| speak of the present, the future or something repeated | **wenn** | ***Wenn** ich Zeit habe, koche ich.* (When I have time, I cook.) |

All three send the verb to the end when they open a dependent clause. Only *wann* in a direct question has the verb in second place.

## Als looks back once

Use *als* for a single moment or one stretch of life that is over.

- *Als wir ankamen, regnete es.* (When we arrived, it was raining.)
- *Als Studentin habe ich in Jena gewohnt.* (As a student I lived in Jena.) Without a verb, *als* means "as".
- *Ich war zwanzig, als ich meinen Mann kennengelernt habe.* (I was twenty when I met my husband.)

Childhood lasted many years, but you had only one, so it takes *als*.

## Wenn repeats or looks ahead

- *Immer wenn er uns besuchte, brachte er Kuchen mit.* (Whenever he visited us, he brought cake.)
- *Ruf mich an, wenn du zu Hause bist.* (Call me when you're home.)

If it happened again and again in the past, it is *wenn*. Adding *immer* (always) or *jedes Mal* (every time) makes that clear.

## Wenn also means if

German doesn't separate "when I see him" from "if I see him". *Wenn ich ihn sehe, frage ich ihn* can be both. If you want to stress that it is uncertain, use **falls** (in case, if):

- *Falls es regnet, bleiben wir hier.* (If it rains, we'll stay here.)

## Wann inside a sentence

*Wann* keeps its place whenever a question about time is hidden in the sentence. A test: could you replace "when" with "at what time"?

- *Ich weiß nicht, **wann** er kommt.* (I don't know when he's coming.)
- *Sag mir, **wann** du fertig bist.* (Tell me when you will be finished.) You want to hear a time.
- *Sag mir Bescheid, **wenn** du fertig bist.* (Let me know when you're finished.) You want to be told at that moment.

## A decision in three steps

1. Is there a question about time, open or hidden? Take **wann**.
2. If not: did it happen once, in the past? Take **als**.
3. In every other case, take **wenn**.

## Where learners go wrong

- *Wenn ich ein Kind war* is probably the most frequent slip of English speakers. You were a child once: ***Als** ich ein Kind war*.
- *Wann ich Zeit habe, lese ich* is no question. It needs *wenn*.
- *Als* also means "than" in comparisons: *größer als ich* (taller than me). The rest of the sentence tells you which one it is.

A rule of thumb sums it up: once in the past is *als*, every time is *wenn*. Tell someone two things about your past and two about your habits, and you will have used both: *Als ich zehn war, wollte ich Pilot werden. Wenn ich heute fliege, schlafe ich.* (When I was ten, I wanted to be a pilot. When I fly today, I sleep.)
`,
  },
  {
    title: 'Endings after der',
    level: 'Intermediate',
    introduction:
      'An adjective in front of a noun needs an ending. After the definite article there are only two to choose from, and the table is easier to remember than it looks.',
    content: `# The red car, the red cars

After *sein*, adjectives have no ending: *Das Auto ist rot* (The car is red). In front of the noun they nearly always do: *das rot**e** Auto* (the red car).

When the article is **der, die, das** or one of their forms, it already shows gender and case clearly. The adjective can relax and takes just **-e** or **-en**.

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| Nominative | der neu**e** Film | die neu**e** Bar | das neu**e** Café | die neu**en** Läden |
| Accusative | den neu**en** Film | die neu**e** Bar | das neu**e** Café | die neu**en** Läden |
| Dative | dem neu**en** Film | der neu**en** Bar | dem neu**en** Café | den neu**en** Läden |
| Genitive | des neu**en** Films | der neu**en** Bar | des neu**en** Cafés | der neu**en** Läden |

## The shortcut

Five boxes have *-e*: the three singular nominatives, plus the accusative of feminine and neuter. If you draw a line around them, you get the shape of a frying pan. Everything outside the pan is **-en**.

Or think of it this way: as long as the article still looks like the dictionary form (*der* for masculine, *die* for a single feminine noun, *das*), use **-e**. As soon as the article has changed or the noun is plural, use **-en**.

## Other words that work like der

The same endings follow these words, because they carry the same signals as the article:

- **dieser** (this): *dieser alte Baum* (this old tree)
- **jeder** (every): *jede kleine Hilfe* (every little bit of help)
- **welcher** (which): *Welches große Zimmer?* (Which big room?)
- **alle** (all), in the plural: *alle guten Freunde* (all good friends)

## Talking about what you see

- *Siehst du den großen Mann dort?* (Do you see the tall man over there?)
- *Ich nehme die grüne Jacke.* (I'll take the green jacket.)
- *Wir wohnen in dem gelben Haus.* (We live in the yellow house.)
- *Die frischen Brötchen sind schon weg.* (The fresh rolls are already gone.)

Two adjectives in a row get the same ending: *der kleine schwarze Hund* (the little black dog).

## A few adjectives misbehave

| Basic form | In front of a noun | What changes |
| --- | --- | --- |
| dunkel (dark) | der dunkle Wald | loses an *e* |
| teuer (expensive) | das teure Hotel | loses an *e* |
| hoch (high) | der hohe Berg | *c* disappears |
| rosa (pink), lila (purple) | die rosa Blume | no ending at all |

## Typical mistakes

1. **No ending.** *Das rot Auto* sounds unfinished. Apart from words like *rosa*, there is always something in front of a noun.
2. **An ending after *sein*.** *Das Auto ist rote* has one too many.
3. **-e in the plural.** *Die neue Schuhe* should be *die neu**en** Schuhe*. The article *die* looks the same as the feminine one, so check whether you mean one or several.

For practice, describe people at a café to a friend: *die junge Frau mit der roten Tasche, der alte Mann mit dem kleinen Hund* (the young woman with the red bag, the old man with the little dog). You will notice how the dative after *mit* gives you *-en* every single time.
`,
  },
  {
    title: 'Endings after ein',
    level: 'Intermediate',
    introduction:
      'Ein guter Wein, ein gutes Bier: after ein the adjective sometimes has to show the gender itself. Only three forms differ from the ones after der, die and das.',
    content: `# When the article keeps a secret

*Der* tells you that a noun is masculine, *das* that it is neuter. But *ein* is used for both, so it doesn't give the gender away. Somebody has to, and that is the job of the adjective:

- *der gute Wein*, but *ein gut**er** Wein* (a good wine)
- *das gute Bier*, but *ein gut**es** Bier* (a good beer)

The *-r* of *der* and the *-s* of *das* have moved to the adjective.

## The full table

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| Nominative | ein neu**er** Hut | eine neu**e** Uhr | ein neu**es** Hemd | meine neu**en** Schuhe |
| Accusative | einen neu**en** Hut | eine neu**e** Uhr | ein neu**es** Hemd | meine neu**en** Schuhe |
| Dative | einem neu**en** Hut | einer neu**en** Uhr | einem neu**en** Hemd | meinen neu**en** Schuhen |
| Genitive | eines neu**en** Huts | einer neu**en** Uhr | eines neu**en** Hemds | meiner neu**en** Schuhe |

Compare it with the endings after *der, die, das*, and you will find that just three boxes are new: masculine nominative (*-er*) and neuter nominative and accusative (*-es*). These are the three places where *ein* has no ending of its own.

The same endings follow *kein* and all the possessives: *mein, dein, sein, ihr, unser, euer*.

## Shopping and small talk

- *Ich suche ein warmes Hemd.* (I'm looking for a warm shirt.)
- *Haben Sie einen kleineren Koffer?* (Do you have a smaller suitcase?)
- *Das ist eine gute Idee!* (That's a good idea!)
- *Mein alter Computer ist kaputt.* (My old computer is broken.)
- *Wir haben keine frischen Tomaten mehr.* (We have no fresh tomatoes left.)
- *Sie kommt mit ihrem neuen Freund.* (She's coming with her new boyfriend.)

## Wishes you say every day

Many greetings are leftovers of longer sentences such as *Ich wünsche dir einen guten Tag* (I wish you a good day). That explains their accusative endings:

| Greeting | Full idea |
| --- | --- |
| *Guten Tag!* | (einen) guten Tag |
| *Gute Nacht!* | (eine) gute Nacht |
| *Schönes Wochenende!* | (ein) schönes Wochenende |

## Don't be misled by unser and euer

*Unser* and *euer* end in *-er*, but this belongs to the word. It says nothing about gender, so the adjective still has to: *unser neu**es** Haus* (our new house), *unser neu**er** Nachbar* (our new neighbor).

A useful way to think: the signal for gender and case must appear **once**, either on the article or on the adjective. If *ein* stands there bare, the adjective does the work with *-er* or *-es*. If the article has its own ending, the adjective can rest.
`,
  },
  {
    title: 'Without an article',
    level: 'Intermediate',
    introduction:
      'Menus, ads and shopping lists are full of adjectives with no article before them. In that case the adjective takes over the endings of der, die and das.',
    content: `# The adjective works alone

*Frisch**es** Brot, kalt**er** Kaffee, heiß**e** Suppe*: where no article shows the gender and case, the adjective has to do all of it. Luckily you know the endings already. They are those of the definite article.

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| Nominative | kalt**er** Tee | kalt**e** Milch | kalt**es** Wasser | kalt**e** Getränke |
| Accusative | kalt**en** Tee | kalt**e** Milch | kalt**es** Wasser | kalt**e** Getränke |
| Dative | kalt**em** Tee | kalt**er** Milch | kalt**em** Wasser | kalt**en** Getränken |

Put *der, den, dem, die, das* next to the endings and you see the family likeness: *d**er*** and *kalt**er***, *d**em*** and *kalt**em***, *da**s*** and *kalte**s***.

In the genitive, masculine and neuter adjectives take *-en*, because the noun itself already has the *-s*: *trotz schlecht**en** Wetters* (in spite of bad weather). Feminine and plural have *-er*.

## Where you meet these forms

**With things you can't count:**

- *Ich trinke gern schwarzen Tee.* (I like drinking black tea.)
- *Sie kocht mit frischem Gemüse.* (She cooks with fresh vegetables.)
- *Wir hatten schlechtes Wetter.* (We had bad weather.)

**With plurals in general:**

- *Ich mag alte Filme.* (I like old movies.)
- *Er hilft kranken Tieren.* (He helps sick animals.)

**After numbers and words for an amount:**

- *zwei kleine Kinder* (two small children)
- *viele nette Leute* (many nice people)
- *ein paar gute Tipps* (a few good tips)

## Many, all, few: which ending follows?

| After ... | Plural ending | Example |
| --- | --- | --- |
| numbers, *viele, wenige, einige, mehrere* | **-e** | *einige gute Bücher* (some good books) |
| *alle, keine, meine, die, diese* | **-en** | *alle guten Bücher* (all good books) |

The words in the first row count as additional adjectives, those in the second as articles.

## Etwas Gutes, nichts Neues

After *etwas* (something), *nichts* (nothing), *viel* and *wenig*, an adjective can turn into a noun. It gets a capital letter and **-es**:

- *Ich möchte etwas Süßes.* (I'd like something sweet.)
- *Es gibt nichts Neues.* (There's nothing new.)

After *alles* (everything) the ending is *-e*: *Alles Gute zum Geburtstag!* (Happy birthday! Literally: all good things.)

## Reading a menu

*Gebratener Lachs mit grünem Salat und warmem Brot, dazu kühler Weißwein* (fried salmon with green salad and warm bread, served with cool white wine). Try to name the case of each adjective. *Mit* asks for the dative, the rest is nominative.

## Errors to avoid

1. ***Mit kalte Milch*.** After *mit* you need the dative, and no article helps you here: *mit kalt**er** Milch*.
2. ***Viele guten Freunde*.** *Viele* isn't an article, so it is *viele gut**e** Freunde*.
3. **No ending on borrowed phrases.** Even *cool* gets one: *coole Musik* (cool music).

If nothing stands in front of the adjective, imagine *der, die* or *das* there, take its last letters and hang them on the adjective. *Das* gives *-es*, *dem* gives *-em*, *die* gives *-e*. Your shopping list is the perfect exercise book.
`,
  },
  {
    title: 'Comparing things',
    level: 'Intermediate',
    introduction:
      'Cheaper, better, the oldest: comparisons help you choose and argue. German adds -er and -st to every adjective, however long it is, and never uses more or most.',
    content: `# The three steps of comparison

| | Basic form | Comparative: -er | Superlative: am ... -sten |
| --- | --- | --- | --- |
| regular | schnell (fast) | schnell**er** | am schnell**sten** |
| regular, long | interessant | interessant**er** | am interessant**esten** |
| with umlaut | alt (old) | **ä**lt**er** | am **ä**lt**esten** |
| with umlaut | groß (big) | gr**ö**ß**er** | am gr**ö**ß**ten** |

English switches to "more interesting" with long words. German doesn't: it is always *interessanter*, never *mehr interessant*.

Many short adjectives with *a, o* or *u* take an umlaut: *warm, wärmer; jung, jünger; kurz, kürzer; kalt, kälter; stark, stärker*. After *-d, -t, -s, -ß* or *-z* the superlative usually has an extra *e*: *am kürz**e**sten*. *Am größten* is an exception.

## Irregular ones you need daily

| Basic form | Comparative | Superlative |
| --- | --- | --- |
| gut (good) | besser | am besten |
| viel (much) | mehr | am meisten |
| gern (gladly) | lieber | am liebsten |
| hoch (high) | höher | am höchsten |
| nah (near) | näher | am nächsten |

## Than and as

- Different: **comparative + als**. *Mein Bruder ist älter **als** ich.* (My brother is older than me.)
- The same: **so + basic form + wie**. *Sie ist so groß **wie** ihre Mutter.* (She's as tall as her mother.)
- Not the same: **nicht so ... wie**. *Der Bus ist nicht so schnell wie die Bahn.* (The bus isn't as fast as the train.)

After *als* and *wie* the case stays the same as for the thing you compare with: *Er ist größer als **ich***, not *als mich*.

## The superlative has two shapes

After a verb, use **am ...-sten**. In front of a noun, use the article and normal adjective endings.

- *Dieses Café ist **am schönsten**.* (This café is the nicest.)
- *Das ist **das schönste Café** in der Stadt.* (That's the nicest café in town.)
- *Wer läuft **am schnellsten**?* (Who runs fastest?)

The comparative takes endings too: *Ich brauche einen größer**en** Tisch.* (I need a bigger table.)

## More and more, and much more

- **immer + comparative**: *Es wird immer kälter.* (It's getting colder and colder.)
- **viel + comparative**: *Das ist viel besser.* (That's much better.)

## Helping someone decide

*Die rote Jacke ist billiger, aber die blaue ist wärmer. Am besten gefällt mir die grüne.* (The red jacket is cheaper, but the blue one is warmer. I like the green one best.)

## Watch your step

1. ***Mehr billig*** is English in disguise. Say *billiger*.
2. ***Besser wie ich*** is common in some regions, but in standard German it is *besser **als** ich*.
3. **Am and das mixed up.** *Das ist am schönste Café* combines both shapes. Choose one.
4. **Mehr with an ending.** *Mehr* and *weniger* never change: *mehr Zeit, weniger Leute* (more time, fewer people).

So there are two signal words to connect: difference goes with *als*, sameness goes with *wie*. Compare two cities, two friends or two phones in five sentences, and finish with your favorite: *am liebsten*.
`,
  },
  {
    title: 'Reflexive verbs',
    level: 'Intermediate',
    introduction:
      'Some verbs point back at the person who acts, like to hurt yourself. German has many more of them than English, and you meet them whenever you talk about routines and feelings.',
    content: `# The verb that looks back

*Ich wasche das Auto* (I'm washing the car). *Ich wasche **mich*** (I'm washing myself). In the second sentence subject and object are the same person. The object is then a reflexive pronoun.

| Person | Accusative | Dative | Example |
| --- | --- | --- | --- |
| ich | mich | **mir** | *Ich beeile mich.* (I'm hurrying.) |
| du | dich | **dir** | *Beeil dich!* (Hurry up!) |
| er, sie, es | **sich** | **sich** | *Sie beeilt sich.* (She's hurrying.) |
| wir | uns | uns | *Wir beeilen uns.* (We're hurrying.) |
| ihr | euch | euch | *Beeilt euch!* (Hurry up, you guys!) |
| sie, Sie | **sich** | **sich** | *Beeilen Sie sich!* (Please hurry!) |

The only new word is **sich**. It has a small *s* even with the polite *Sie*.

## Reflexive in German, not in English

For many of these verbs English has no "myself". Learn them together with *sich*:

- **sich freuen** (to be happy): *Ich freue mich auf das Wochenende.* (I'm looking forward to the weekend.)
- **sich treffen** (to meet): *Wir treffen uns um acht.* (We're meeting at eight.)
- **sich fühlen** (to feel): *Wie fühlst du dich?* (How do you feel?)
- **sich setzen** (to sit down): *Setzen Sie sich bitte.* (Please sit down.)
- **sich erinnern** (to remember): *Erinnerst du dich an ihn?* (Do you remember him?)
- **sich interessieren** (to be interested): *Er interessiert sich für Kunst.* (He's interested in art.)

## When does it become mir?

If there is another object in the sentence, that one takes the accusative, and the person moves to the **dative**. This happens above all with parts of the body and clothes.

| One object | Two objects |
| --- | --- |
| *Ich wasche **mich**.* (I'm washing myself.) | *Ich wasche **mir** die Hände.* (I'm washing my hands.) |
| *Ich ziehe **mich** an.* (I'm getting dressed.) | *Ich ziehe **mir** eine Jacke an.* (I'm putting on a jacket.) |

You see the difference only with *ich* and *du*. Notice that German says "I wash me **the** hands", not "my hands".

Some verbs always have the dative: *Das kann ich **mir** vorstellen* (I can imagine that), *Ich merke **mir** die Nummer* (I'll remember the number).

## Each other

In the plural, the pronoun can also mean "each other": *Sie lieben sich* (They love each other). *Wir kennen uns seit Jahren* (We've known each other for years).

## Its place in the sentence

The pronoun stands early, right after the verb and subject: *Heute fühle ich **mich** besser.* (Today I feel better.) In a dependent clause it follows the subject: *..., weil ich **mich** freue*.

English speakers tend to leave the pronoun out. *Ich fühle gut* sounds cut off, and after *Wir treffen um acht* people wait to hear whom you are meeting.

Describe your morning to practice both cases: *Ich dusche mich, putze mir die Zähne, ziehe mich an und setze mich an den Tisch.* (I shower, brush my teeth, get dressed and sit down at the table.) One object gives *mich*, two give *mir*.
`,
  },
];
