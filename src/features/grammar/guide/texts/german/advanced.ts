/*
 * Holds the advanced German lessons as plain data: an ordered array of topics, with no functions
 * and nothing computed at load time. Every topic pairs a title, a level label and a short
 * plain-text introduction with a longer lesson body written in Markdown, mostly headings, tables,
 * lists and example sentences with English translations. The bodies are static template literals,
 * so their line breaks and leading spaces are part of the text itself. The import is type-only and
 * leaves nothing behind at run time; it just lets the checker test the shape of the entries.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Body lines start at column zero because a template literal keeps indentation, and four leading
 * spaces can turn Markdown into a code block. A backtick or a dollar sign followed by an opening
 * brace needs escaping inside a body, and an apostrophe needs it in the single-quoted
 * introductions. Emphasis is nested: in "***Obwohl** es **regnet**, gehe ich raus.*" three
 * asterisks open italic and bold, the next pair closes the bold, and the last one closes the
 * italic, so dropping one asterisk upsets the whole example. Table rows must stay on consecutive
 * lines, and a literal pipe in a cell would start another column.
 */
export const advanced: GrammarTopic[] = [
  {
    title: 'The past perfect',
    level: 'Advanced',
    introduction:
      'When a story jumps back to something that happened even earlier, German uses hatte or war with a participle. Words like nachdem and bevor put the events in order.',
    content: `# The past before the past

You are telling a story in the past and need to mention something that was already over at that point. English says "had gone". German does nearly the same:

*Als ich ankam, **war** der Zug schon **abgefahren**.* (When I arrived, the train had already left.)

## Form

Take the perfect and move its helper into the past: *habe* becomes **hatte**, *bin* becomes **war**. The participle stays at the end.

| Perfect | Past perfect | English |
| --- | --- | --- |
| *ich habe gegessen* | *ich **hatte** gegessen* | I had eaten |
| *sie ist gegangen* | *sie **war** gegangen* | she had left |
| *wir haben es vergessen* | *wir **hatten** es vergessen* | we had forgotten it |

Verbs that use *sein* in the perfect use *war* here. English speakers like to say *hatte gegangen*, but it is ***war** gegangen*.

## Nachdem: one tense further back

After **nachdem** (after), the two halves of the sentence stand one step apart in time.

| The main clause is in the ... | After *nachdem* use the ... |
| --- | --- |
| past | past perfect |
| present or future | perfect |

- *Nachdem wir gegessen **hatten**, **gingen** wir spazieren.* (After we had eaten, we went for a walk.)
- *Nachdem ich gegessen **habe**, **gehe** ich immer spazieren.* (After I've eaten, I always go for a walk.)

English is relaxed about this ("after we ate"); German teachers are not.

## Other words that order events

- **bevor** (before): both halves usually have the same tense. *Bevor ich losfuhr, trank ich einen Kaffee.* (Before I set off, I had a coffee.)
- **sobald** (as soon as): *Sobald ich etwas weiß, rufe ich dich an.* (As soon as I know something, I'll call you.)
- **bis** (until): *Warte, bis der Regen aufhört.* (Wait until the rain stops.)
- **seit** or **seitdem** (since): *Seit sie umgezogen ist, sehe ich sie selten.* (Since she moved, I've rarely seen her.)

All of them send the verb to the end.

## Three families of "after" and "before"

| | Before a noun | Before a clause | On its own |
| --- | --- | --- | --- |
| after | **nach** dem Essen | **nachdem** wir gegessen hatten | **danach** gingen wir |
| before | **vor** dem Essen | **bevor** wir aßen | **vorher** kochten wir |

Mixing up the columns is the most frequent mistake with this topic. *Nach ich gegessen hatte* is not possible, because a clause needs *nachdem*.

## How much is too much?

Use the past perfect to step back, then return to your normal past. A whole page of *hatte* sounds heavy. It is enough to mark the jump:

*Gestern traf ich Lena. Sie **hatte** ihren Job **gekündigt** und suchte etwas Neues.* (Yesterday I met Lena. She had quit her job and was looking for something new.)

In conversation you can build it just the same way: *Ich hatte dich angerufen, aber du warst nicht da.* (I had called you, but you weren't there.) Ask yourself which event came first. If both lie in the past, the earlier one gets *hatte* or *war*, and your listener will never lose the thread.
`,
  },
  {
    title: 'Obwohl and trotzdem',
    level: 'Advanced',
    introduction:
      'Although, nevertheless, therefore: these words turn single statements into an argument. What they mean is easy; what matters is where each one sends the verb.',
    content: `# Same thought, different grammar

It is raining, and you go out all the same. German offers three ways to say this:

- ***Obwohl** es **regnet**, gehe ich raus.* (Although it's raining, I'm going out.)
- *Es regnet. **Trotzdem gehe** ich raus.* (It's raining. I'm going out anyway.)
- ***Trotz** des Regens gehe ich raus.* (In spite of the rain I'm going out.)

The word you choose decides the word order.

## The three types side by side

| Relation | Verb at the end | Counts as position 1 | Before a noun |
| --- | --- | --- | --- |
| reason | weil, da | | wegen |
| result | sodass | deshalb, daher, deswegen | |
| contrast | obwohl | trotzdem, dennoch | trotz |
| condition | wenn, falls | sonst (otherwise) | bei |
| comparison | während (whereas) | dagegen (by contrast) | im Gegensatz zu |

**Type 1** opens a dependent clause: the verb goes last.

**Type 2** are adverbs. They open a main clause and are followed directly by the verb, or they stand a little later: *Ich gehe **trotzdem** raus.*

**Type 3** are prepositions with a noun behind them.

## Reason and result look in opposite directions

English speakers sometimes swap *weil* and *deshalb*. *Weil* introduces the **cause**, *deshalb* the **result**:

- *Ich bin müde, **weil** ich schlecht geschlafen habe.* (I'm tired because I slept badly.)
- *Ich habe schlecht geschlafen, **deshalb** bin ich müde.* (I slept badly, so I'm tired.)

**Da** means the same as *weil*, but it suits causes that are already known, and it often comes first: *Da morgen Feiertag ist, sind die Läden zu.* (Since tomorrow is a holiday, the stores are closed.) To answer the question *Warum?* only *weil* will do.

## By doing something: indem

To explain the method, use **indem**. English has "by" and an *-ing* form.

- *Man lernt eine Sprache, indem man sie spricht.* (You learn a language by speaking it.)

## In a discussion

*Viele Leute fahren mit dem Auto zur Arbeit, obwohl es oft Stau gibt. Die Bahn ist zwar schneller, aber teuer. Deshalb sollten die Tickets billiger werden. Sonst ändert sich nichts.* (Many people drive to work although there are often traffic jams. The train is faster, to be sure, but expensive. That's why tickets should get cheaper. Otherwise nothing will change.)

## Errors that cost points

1. ***Trotzdem es regnet, ...*** You may find it in old books, but today *trotzdem* doesn't open a dependent clause. Use *obwohl*.
2. ***Deshalb ich bleibe hier*.** The adverb fills position one, so the verb must follow: *Deshalb **bleibe** ich hier.*
3. ***Obwohl* as "however".** To start a new thought with "however", use *allerdings* or *jedoch*.
4. **So for "so".** In the sense of "that's why", write *deshalb* or *also*: *Es war spät, **also** gingen wir.* (It was late, so we left.)

When you learn a new connector, note its type together with its meaning. A simple mark will do: "end" for *obwohl*, "verb next" for *trotzdem*, "noun" for *trotz*. Then take one opinion of yours and defend it in four sentences, with a different link in each.
`,
  },
  {
    title: 'Paired connectors',
    level: 'Advanced',
    introduction:
      'Either or, neither nor, the more the better: some links come in two parts. They make your speech balanced and precise, as long as both halves are in place.',
    content: `# Links that work as a team

One half announces what is coming, the other delivers it. Your listener hears *entweder* and already knows that a choice will follow.

| Pair | Meaning | Example |
| --- | --- | --- |
| **entweder ... oder** | either ... or | *Wir fahren entweder ans Meer oder in die Berge.* (We're going either to the sea or to the mountains.) |
| **weder ... noch** | neither ... nor | *Er isst weder Fleisch noch Fisch.* (He eats neither meat nor fish.) |
| **sowohl ... als auch** | both ... and | *Sie spricht sowohl Polnisch als auch Russisch.* (She speaks both Polish and Russian.) |
| **nicht nur ..., sondern auch** | not only ... but also | *Das Hotel ist nicht nur schön, sondern auch billig.* (The hotel is not only nice but also cheap.) |
| **zwar ..., aber** | it's true ... but | *Die Wohnung ist zwar klein, aber hell.* (The apartment may be small, but it's bright.) |
| **einerseits ..., andererseits** | on the one hand ..., on the other | *Einerseits will ich reisen, andererseits muss ich sparen.* (On the one hand I want to travel, on the other I have to save.) |

## Commas

Write a comma before *sondern* and *aber*, and before *andererseits*. There is none before *oder, noch* and *als auch* when they only join words or phrases.

## The more, the merrier: je ... desto

This pair has an order all its own. The first half is a dependent clause, the second a main clause, and each contains a comparative.

| Link | Comparative | What follows | Verb |
| --- | --- | --- | --- |
| **Je** | länger | ich hier **wohne**, | last |
| **desto** | besser | **gefällt** es mir. | at once |

(The longer I live here, the better I like it.)

So after *je* the verb goes to the end. After *desto* and its comparative, it follows at once. *Umso* can replace *desto*:

- *Je mehr du übst, **umso** leichter wird es.* (The more you practice, the easier it gets.)
- *Je früher, desto besser.* (The sooner, the better.) Short forms without any verb are common.

## Whole sentences in pairs

When the parts open full sentences, watch the verb:

- ***Weder** hat er angerufen, **noch** hat er geschrieben.* (He has neither called nor written.) Both words count as position one.
- ***Entweder** du kommst mit, **oder** du bleibst hier.* (Either you come along or you stay here.) After *entweder*, *kommst du* is possible as well.
- ***Zwar** regnet es, **aber** wir gehen trotzdem.* (It may be raining, but we're going anyway.) *Zwar* counts, *aber* doesn't.

## Typical mistakes

1. **A double negative with *weder*.** *Er isst weder kein Fleisch ...* has one "no" too many. *Weder* is already negative.
2. **Both as *beide*.** "Both Anna and Tom" is ***sowohl** Anna **als auch** Tom*. *Beide* means "both of them" and stands alone or before a noun: *beide Kinder*.
3. ***Je mehr, je besser*.** Older German had it, but today the second half begins with *desto* or *umso*.
4. **Nicht nur ... aber auch.** After a *nicht*, the correction is *sondern*.

These pairs are ideal for opinions, because they show that you have seen both sides. Take a decision you are facing at the moment and weigh it up with *einerseits* and *andererseits*, then close with *je ... desto*: *Je länger ich darüber nachdenke, desto schwieriger wird es.* (The longer I think about it, the harder it gets.)
`,
  },
  {
    title: 'Finer word order',
    level: 'Advanced',
    introduction:
      'Between the verb and the end of the sentence there can be a crowd of pronouns, objects, times and places. A few principles tell you who stands where.',
    content: `# What happens between the verbs

You know the frame: one verb in second place, another at the end. The space between them is flexible, but not free. In *Ich habe ... gekauft*, what comes first: *gestern, ihr, in der Stadt* or *ein Buch*?

*Ich habe **ihr gestern in der Stadt ein Buch** gekauft.* (I bought her a book in town yesterday.)

## Principle 1: light before heavy

Pronouns come first, right behind the verb or the subject. Among themselves they follow the order **nominative, accusative, dative**.

| Objects | Example |
| --- | --- |
| two nouns: dative first | *Ich gebe **dem Kind den Ball**.* |
| one pronoun: pronoun first | *Ich gebe **ihn dem Kind**.* or *Ich gebe **ihm den Ball**.* |
| two pronouns: accusative first | *Ich gebe **ihn ihm**.* |

## Principle 2: known before new

What everybody knows about stands early. The news comes late, where it gets attention. You can often hear this in the articles: *der* things move left, *ein* things move right.

- *Ich habe dem Nachbarn **einen Schlüssel** gegeben.* (I gave the neighbor a key.) The key is news.
- *Ich habe den Schlüssel **einem Nachbarn** gegeben.* (I gave the key to a neighbor.) The person is news.

## Principle 3: time, cause, manner, place

For adverbs and similar phrases, this neutral order is a reliable guide:

| When? | Why? | How? | Where? |
| --- | --- | --- | --- |
| heute | wegen des Streiks | mit dem Auto | zur Arbeit |

*Ich fahre heute wegen des Streiks mit dem Auto zur Arbeit.* (Because of the strike I'm driving to work today.)

Four in a row is a lot. Good style moves one to the front: *Wegen des Streiks fahre ich heute mit dem Auto zur Arbeit.*

## Principle 4: close partners stand last

Whatever forms a unit with the verb stays next to the end: directions (*nach Hause*), fixed objects (*Klavier spielen*) and adjectives with *sein*.

- *Sie hat als Kind jeden Tag **Klavier** gespielt.* (As a child she played the piano every day.)

That is also why *nicht* stands before such partners: *Er fährt heute nicht **nach Hause**.* (He isn't going home today.)

## After the last verb

Normally nothing follows the final verb. There are a few welcome exceptions:

- Comparisons: *Er hat mehr gegessen **als ich**.* (He ate more than I did.)
- Dependent clauses: *Ich habe ihr gesagt, **dass ich komme**.* (I told her that I'm coming.)

## English habits to drop

1. **Place before time.** *Ich war in Berlin letzte Woche* reverses the order. Say *Ich war **letzte Woche in Berlin***.
2. **Adverbs between subject and verb.** "I often go" can't become *Ich oft gehe*. It is *Ich gehe **oft***.
3. **Late pronouns.** *Ich habe gestern ihn gesehen* puts a strong stress on *him*. Neutral is *Ich habe **ihn gestern** gesehen*.

None of these principles is a law; shifting a part gives it a different weight. Start from the neutral order, then move what you want to stress to the front or toward the end. Reading a sentence aloud in two or three versions is the best way to develop a feeling for it.
`,
  },
  {
    title: 'Nouns that take -n',
    level: 'Advanced',
    introduction:
      'Some masculine nouns add -n or -en in every form except the nominative singular. Most name people or animals, and you use several of them every day.',
    content: `## A small group with its own rule

*Der Student ist neu* (The student is new), but *Kennst du den Student**en**?* (Do you know the student?) Normally only the article shows the case. With the nouns in this group, often called weak nouns, the noun changes too.

| | Singular | Plural |
| --- | --- | --- |
| Nominative | der Student | die Studenten |
| Accusative | den Student**en** | die Studenten |
| Dative | dem Student**en** | den Studenten |
| Genitive | des Student**en** | der Studenten |

The rule is short: the first box is bare, all others have **-en**, or just **-n** if the noun already ends in *-e*. *Nachbar* (neighbor) takes *-n* too. The genitive has no *-s*.

## How to recognize them

They are all masculine, and most fit one of these types:

| Type | Examples |
| --- | --- |
| people and animals in **-e** | der Junge (boy), der Kollege (colleague), der Kunde (customer), der Affe (monkey) |
| nationalities in **-e** | der Franzose (Frenchman), der Türke (Turk), der Schwede (Swede) |
| **-ent, -ant, -ist** | der Patient, der Praktikant (intern), der Tourist |
| **-oge, -at, -graf** | der Biologe, der Soldat, der Fotograf |
| short words | der Mensch (human being), der Herr (gentleman), der Bär (bear), der Nachbar (neighbor) |

## In everyday sentences

- *Ich muss noch einen Kunden anrufen.* (I still have to call a customer.)
- *Frag doch den Nachbarn!* (Why don't you ask the neighbor?)
- *Sie arbeitet mit einem Franzosen zusammen.* (She works with a Frenchman.)
- *Können Sie Herrn Weber etwas ausrichten?* (Can you give Mr. Weber a message?)

*Herr* takes **-n** in the singular and **-en** in the plural: *mit dem Herrn* (with the gentleman), *mit den Herren* (with the gentlemen). On an envelope you write *Herrn Paul Weber*, because the letter is for him.

## The name group: an extra -s

A few nouns that don't stand for living things add *-n* as well, and in the genitive **-ns**:

- *der Name* (name): *Ich habe deinen Namen vergessen.* (I've forgotten your name.) *Des Namens.*
- *der Gedanke* (thought): *den Gedanken, des Gedankens*
- *der Buchstabe* (letter): *den Buchstaben, des Buchstabens*

One neuter noun keeps them company: **das Herz** (heart). Its accusative is plain *das Herz*, but the dative is *dem Herzen* and the genitive *des Herzens*: *von ganzem Herzen* (with all my heart).

## What doesn't belong here

1. Nouns in **-or** and **-er** are normal: *den Professor, den Lehrer*.
2. **Der Deutsche** (the German) behaves like an adjective: *der Deutsche*, but *ein Deutsch**er***.
3. **Female forms** never change in the singular: *die Kollegin, der Kollegin*.

## Common errors

- ***Ich habe einen Kollege*.** It needs *einen Kolleg**en***.
- **Reading a plural into it.** *Den Studenten* can be one student (accusative) or several (dative plural). The verb tells you which.
- ***Mein Namen ist ...*** In the nominative there is no *-n*: *Mein **Name** ist ...*

When a new masculine noun names a person and the stress falls on the last syllable, or when it ends in *-e*, suspect this group and check. Put the accusative on your card: *der Kunde, den Kunden*. Even native speakers sometimes drop the ending in casual speech, so getting it right makes an excellent impression.
`,
  },
  {
    title: 'Regrets with hätte',
    level: 'Advanced',
    introduction:
      'If I had known, we would have come: to imagine a different past, German needs just one form, hätte or wäre with a participle.',
    content: `# A past that never happened

You missed the party because nobody told you. Now you say:

*Wenn ich das **gewusst hätte**, **wäre** ich **gekommen**.* (If I had known that, I would have come.)

Neither part is true: you didn't know, and you didn't come. For this kind of thinking German uses the past subjunctive.

## One form where English has two

English separates "had known" from "would have come". German uses the same pattern in both halves: **hätte** or **wäre** plus the **participle**.

| Verb type | Form | English |
| --- | --- | --- |
| perfect with *haben* | *ich **hätte** gefragt* | I would have asked, had I asked |
| perfect with *sein* | *ich **wäre** gegangen* | I would have gone, had I gone |
| to be | *ich **wäre** dort gewesen* | I would have been there |
| to have | *ich **hätte** Zeit gehabt* | I would have had time |

If you know whether a verb takes *haben* or *sein* in the perfect, you know everything. There is no *würde* in this form.

## What you can do with it

**Talk about missed chances**

- *Wenn du angerufen hättest, hätte ich dich abgeholt.* (If you had called, I would have picked you up.)

**Express regret** with *doch* or *nur*

- *Hätte ich doch mehr gelernt!* (If only I had studied more!)
- *Wäre ich nur zu Hause geblieben!* (If only I had stayed home!)

**Say that something nearly happened** with *fast* or *beinahe*

- *Ich hätte fast den Zug verpasst.* (I almost missed the train.)

English uses a plain past here. German insists on the subjunctive, because in the end you caught it.

**Describe how something seemed** with *als ob*

- *Er tat, als ob er nichts gehört hätte.* (He acted as if he hadn't heard anything.)

## Without wenn

You can drop *wenn* and start with the verb, just as in English "Had I known":

***Hätte** ich das gewusst, wäre ich gekommen.*

## Now and then in one sentence

The two halves may belong to different times:

| Condition | Result | Example |
| --- | --- | --- |
| past | present | *Wenn ich mehr **geschlafen hätte**, **wäre** ich jetzt fit.* (If I had slept more, I'd be fit now.) |
| general | past | *Wenn ich reich **wäre**, **hätte** ich das Haus **gekauft**.* (If I were rich, I would have bought the house.) |

Don't copy "would have" word for word: *wenn ich würde gewusst haben* is not German. And mind the dots, because *hatte* without them is an ordinary past.

The recipe is pleasantly short: take the perfect, change *habe* to *hätte* or *bin* to *wäre*, and the past becomes a dream. Think of a decision you made years ago and imagine the alternative: *Wenn ich in Spanien geblieben wäre, hätte ich nie Deutsch gelernt.* (If I had stayed in Spain, I would never have learned German.)
`,
  },
  {
    title: 'Two final infinitives',
    level: 'Advanced',
    introduction:
      'I should have called, I had to wait, I had my hair cut: with modal verbs and lassen, the perfect ends in two infinitives instead of a participle.',
    content: `# Where the participle disappears

The perfect of *arbeiten* is *Ich habe gearbeitet*. What is the perfect of *Ich muss arbeiten*? You might expect *gemusst* at the end, but German says:

*Ich habe **arbeiten müssen**.* (I had to work.)

When a modal verb has another verb with it, its participle is replaced by the infinitive. So two infinitives stand at the end, the modal last.

| Present | Perfect | English |
| --- | --- | --- |
| *Ich muss warten.* | *Ich habe **warten müssen**.* | I had to wait. |
| *Er kann nicht schlafen.* | *Er hat nicht **schlafen können**.* | He couldn't sleep. |
| *Sie will gehen.* | *Sie hat **gehen wollen**.* | She wanted to leave. |

The helper is always *haben*, even with verbs of movement. In practice most people prefer the simple past here: *Ich musste warten*. There is one use, though, where you can't get around the double infinitive.

## Should have, could have

For criticism and regrets, use **hätte** and two infinitives. This is the everyday home of the pattern.

- *Du **hättest anrufen können**!* (You could have called!)
- *Ich **hätte** früher **aufstehen sollen**.* (I should have gotten up earlier.)
- *Das **hätte** nicht **passieren dürfen**.* (That shouldn't have happened.)
- *Wir **hätten** nicht **warten müssen**.* (We wouldn't have had to wait.)

## Lassen: having something done

**Lassen** behaves like a modal. It means "to let", but also "to have something done by somebody else".

| Tense | Example | English |
| --- | --- | --- |
| present | *Ich lasse mein Auto reparieren.* | I'm having my car repaired. |
| perfect | *Ich habe mein Auto **reparieren lassen**.* | I had my car repaired. |

- *Ich habe mir die Haare schneiden lassen.* (I had my hair cut.) *Ich habe mir die Haare geschnitten* would mean that you held the scissors yourself.

**Sehen** usually follows the same pattern, and **hören** often does: *Ich habe ihn kommen sehen.* (I saw him coming.)

## When the participle comes back

If there is no second verb, the normal participle returns:

- *Das habe ich nicht **gewollt**.* (I didn't want that.)
- *Ich habe den Schirm im Bus **gelassen**.* (I left the umbrella on the bus.)

## A surprise in dependent clauses

Normally the conjugated verb goes last. With two infinitives it stands **in front of them**:

- *Ich weiß, dass ich **hätte anrufen sollen**.* (I know that I should have called.)
- *Er ärgert sich, weil er **hat warten müssen**.* (He's annoyed because he had to wait.)

If this feels like too much, say *weil er warten musste*. It means the same.

## Errors to watch for

1. ***Ich sollte haben angerufen*.** This translates "should have called" piece by piece. German turns it around: *Ich **hätte** anrufen **sollen***.
2. ***Ich habe arbeiten gemusst*.** With a second verb, no *ge-* form.
3. ***Ich hätte sollen anrufen*.** The modal comes last in standard German.

Learn one model sentence by heart, *Das hättest du mir sagen sollen* (You should have told me that), and swap the verbs. For plain reports about the past, stay with *musste, konnte, wollte*. You then have the best of both worlds: simple German for facts, precise German for regrets.
`,
  },
  {
    title: 'Instead of the passive',
    level: 'Advanced',
    introduction:
      'The store is open, the problem can be solved, the form has to be filled out: German has elegant ways to say such things without the usual passive with werden.',
    content: `# Process or result?

Imagine a store at nine in the morning. Someone turns the key: *Der Laden **wird geöffnet*** (The store is being opened). An hour later: *Der Laden **ist geöffnet*** (The store is open). The first describes an action, the second the state it leaves behind.

| | Process: werden | State: sein |
| --- | --- | --- |
| present | *Der Tisch **wird** gedeckt.* (The table is being set.) | *Der Tisch **ist** gedeckt.* (The table is set.) |
| past | *Die Tür **wurde** geschlossen.* (The door was closed by someone.) | *Die Tür **war** geschlossen.* (The door was closed, not open.) |

English "was closed" can be either. Ask yourself whether you could add "already" and mean a condition. If so, take *sein*.

## Can be done: three choices

| Pattern | Example |
| --- | --- |
| passive with *können* | *Das Problem **kann gelöst werden**.* |
| **sich lassen** + infinitive | *Das Problem **lässt sich lösen**.* |
| **sein** + adjective in **-bar** | *Das Problem ist **lösbar**.* |

All three mean "The problem can be solved". *Sich lassen* sounds light and natural: *Das Fenster lässt sich nicht öffnen.* (The window won't open.)

The ending *-bar* works like English "-able": *essbar* (edible), *machbar* (doable), *bezahlbar* (affordable). You can't form it from every verb, so collect the ones you hear.

## Must be done: sein + zu

In forms, rules and instructions you often read **sein** with **zu** and an infinitive. Depending on the situation it means "must" or "can".

- *Das Formular **ist** bis Freitag **abzugeben**.* (The form must be handed in by Friday.)
- *Der Text **ist** leicht **zu verstehen**.* (The text is easy to understand.)
- *Hunde **sind** an der Leine **zu führen**.* (Dogs must be kept on a leash.)

To a friend this would sound like a police officer. Write it, read it, but don't say it over coffee.

## Getting something done to you: bekommen

When a person receives something, everyday German likes **bekommen** (or casually *kriegen*) with a participle:

- *Ich habe das Rad **geschenkt bekommen**.* (I was given the bike as a present.)
- *Sie bekommt das Essen **gebracht**.* (She gets her food brought to her.)

It makes the receiver the subject, which the normal passive can't do, since *Ich wurde ein Rad geschenkt* is wrong.

## Picking the right one

1. In conversation: *man* or *sich lassen*. *Das lässt sich machen.* (That can be arranged.)
2. In a report: the passive with *werden*.
3. In rules and official letters: *sein* with *zu*.

## Where mistakes creep in

- ***Die Brücke ist 1890 gebaut*.** A date points to an event, so you need the process: *Die Brücke **wurde** 1890 gebaut.*
- **A forgotten sich.** *Die Tür lässt öffnen* is incomplete: *lässt **sich** öffnen*.
- **Zu with separable verbs.** It goes inside: *ab**zu**geben, aus**zu**füllen*.

Take one sentence, such as "This can't be repaired", and say it in every way you know: *Das kann man nicht reparieren. Das kann nicht repariert werden. Das lässt sich nicht reparieren. Das ist nicht zu reparieren.* Four sentences, one meaning, four levels of style.
`,
  },
  {
    title: 'Reported speech',
    level: 'Advanced',
    introduction:
      'News reports and formal texts mark what others have said with a verb form of its own. Once you recognize it, you always know whose opinion you are reading.',
    content: `# Whose words are these?

Compare two headlines:

- *Der Minister **ist** krank.* (The minister is sick.) The paper states a fact.
- *Der Minister **sei** krank.* (The minister is said to be sick.) The paper only passes on what somebody said.

This form is called *Konjunktiv I*. It keeps the writer at a distance: "I'm not saying it's true or false, I'm just reporting." You need it mainly for reading, and for writing reports and essays.

## The forms

Take the stem of the infinitive and add an *-e* for *er, sie, es*. That is the form you will see nine times out of ten.

| Infinitive | Normal | Reported |
| --- | --- | --- |
| haben | er hat | er **habe** |
| kommen | er kommt | er **komme** |
| können | er kann | er **könne** |
| werden | er wird | er **werde** |
| sein | er ist, sie sind | er **sei**, sie **seien** |

Only *sein* has a full set that is easy to recognize. With other verbs, the plural looks just like the normal present (*sie haben*). To keep the signal visible, German then borrows the *hätte* and *würde* forms:

- *Sie sagten, sie **hätten** keine Zeit.* (They said they had no time.)

## No shifting of tenses

English moves everything back: "I **am** sick" becomes "He said he **was** sick". German doesn't care about the tense of *sagte*. It only asks what the person originally said.

| Original words | Reported |
| --- | --- |
| *Ich **bin** krank.* | *Er sagte, er **sei** krank.* |
| *Ich **war** krank.* or *Ich **bin** krank **gewesen**.* | *Er sagte, er **sei** krank **gewesen**.* |
| *Ich **werde** kommen.* | *Er sagte, er **werde** kommen.* |

All past tenses turn into one: *habe* or *sei* plus the participle.

## Questions and orders

- *Sie fragte, **ob** ich Zeit **hätte**.* (She asked if I had time.)
- *Er fragte, wo der Bahnhof **sei**.* (He asked where the station was.)
- *Der Arzt sagte, ich **solle** mehr schlafen.* (The doctor said I should sleep more.)

Remember to change the pronouns and words like *hier* or *heute*, as in English.

## What people say at home

In conversation most people use normal verbs, often with *dass*: *Er hat gesagt, dass er krank **ist***. Nobody will correct you. If you want some distance, *wäre* and *hätte* are common too.

## Rumors and claims: soll and will

Two modal verbs can report as well, in any style:

- *Das Restaurant **soll** sehr gut sein.* (The restaurant is supposed to be very good. People say so.)
- *Er **will** nichts gesehen haben.* (He claims not to have seen anything.)

## Pitfalls

1. ***Er sagte, er war krank*** means that he was sick earlier, not at the time he spoke.
2. **Taking *sei* for an order.** *Sei ruhig!* is a command; *er sei ruhig* is a report.
3. **Using it for facts.** After *wissen* (to know) it makes no sense: *Ich weiß, dass er krank **ist**.*

When you read the news, mark every *sei, habe, könne* and *werde*. Each one is like a small quotation mark. Reports may go on like this for several sentences without repeating "he said", and the verb alone tells you that the speaker is still the same.
`,
  },
  {
    title: 'Verbs as adjectives',
    level: 'Advanced',
    introduction:
      'A sleeping child, boiled eggs, the train that arrived yesterday: German packs whole clauses in front of a noun. Learn to unpack them, and newspapers lose their terror.',
    content: `# Two participles, two points of view

| | Present participle | Past participle |
| --- | --- | --- |
| Form | infinitive + **d** | as in the perfect |
| Meaning | active, still going on | finished, mostly passive |
| Example | *das **kochende** Wasser* (the boiling water) | *die **gekochten** Eier* (the boiled eggs) |

Both stand in front of the noun and take normal adjective endings:

- *Weck das schlafende Kind nicht!* (Don't wake the sleeping child!)
- *Ich suche mein gestohlenes Fahrrad.* (I'm looking for my stolen bicycle.)
- *in der kommenden Woche* (in the coming week)

With verbs that take *sein* in the perfect, the past participle is active: *der angekommene Zug* (the train that has arrived).

## Packing a clause in front of the noun

English puts longer descriptions **behind** the noun: "the train that arrived from Hamburg yesterday". Written German can place everything **between the article and the noun**:

*der **gestern aus Hamburg angekommene** Zug*

It looks frightening, but it is a relative clause in a suitcase.

## Unpacking in three steps

Take *die von vielen Touristen besuchte Stadt*.

1. Find the article and its noun: *die ... Stadt* (the city).
2. Find the participle just before the noun: *besuchte* (visited).
3. Read what is in between: *von vielen Touristen* (by many tourists).

Result: "the city visited by many tourists". As a relative clause it would be *die Stadt, die von vielen Touristen besucht wird*.

| Packed | Unpacked |
| --- | --- |
| *die steigenden Preise* | *die Preise, die steigen* (the prices that are rising) |
| *das 1920 gebaute Haus* | *das Haus, das 1920 gebaut wurde* (the house that was built in 1920) |
| *ein in Wien lebender Autor* | *ein Autor, der in Wien lebt* (an author who lives in Vienna) |

If two articles stand side by side, as in *die **das** Land verlassenden Menschen* (the people leaving the country), you can be sure that a suitcase has been opened.

## Something still to be done

With **zu**, the present participle means "that must be" or "that can be" done: *die zu lösende Aufgabe* (the task to be solved). You will find it mostly in official texts.

## People made from participles

Drop the noun, write a capital letter, and you have a person. The endings remain those of an adjective:

- *der Reisende, ein Reisender* (traveler)
- *die Angestellte* (female employee)
- *die Studierenden* (students)

## Common errors

- **The present participle as "-ing" tense.** *Ich bin lesend* isn't "I am reading". Say *Ich lese gerade*.
- **No ending.** *Das schlafend Kind* needs its *-e*.
- ***Interessiert* and *interessant*.** *Ein interessierter Student* wants to know more. *Ein interessanter Student* is one you want to know more about.
- **Overpacking in speech.** In conversation, use a relative clause. It is kinder to everyone.

Use short participles freely and recognize the long ones. When a sentence seems to have too many words before the noun, jump from the article straight to the noun, then go back and collect the rest.
`,
  },
  {
    title: 'Modal particles',
    level: 'Advanced',
    introduction:
      'These tiny words have no exact translation, yet Germans use them in almost every sentence. They show attitude: surprise, patience, interest or a friendly push.',
    content: `# The flavor of spoken German

*Komm her!* is an order. *Komm **doch mal** her!* is an invitation. The facts are the same, but the mood is different. English does this with the voice or with phrases like "you know", "after all" and "why don't you". German sprinkles in particles.

| Particle | What it adds | Example |
| --- | --- | --- |
| **mal** | makes a request casual | *Schau **mal**!* (Take a look!) |
| **doch** | a friendly push, or "you should know that" | *Setz dich **doch**!* (Do sit down!) |
| **ja** | "as we both know", or surprise | *Du bist **ja** schon da!* (Oh, you're here already!) |
| **denn** | interest, in questions only | *Wie heißt du **denn**?* (So, what's your name?) |
| **halt, eben** | "that's just how it is" | *Dann gehen wir **halt** zu Fuß.* (Then we'll just walk.) |
| **eigentlich** | a new thought, "by the way" | *Wo wohnst du **eigentlich**?* (Where do you live, by the way?) |
| **schon** | comforting, "don't worry" | *Das klappt **schon**.* (It'll work out.) |
| **wohl** | "I suppose" | *Er ist **wohl** krank.* (I suppose he's sick.) |

*Halt* is especially popular in the south, but today you hear it everywhere.

## Where they stand

Particles live in the middle of the sentence. They are not stressed and can't open a sentence. They follow the verb and short pronouns, and come before the new information:

- *Ich habe es dir **doch** gestern gesagt.* (But I told you yesterday!)
- *Kannst du mir **mal** helfen?* (Can you give me a hand?)

## Ja and doch: what do we both know?

Both remind the listener of something. **Ja** assumes that you agree. **Doch** suspects that you have forgotten it or think otherwise.

- *Wir haben **ja** Zeit.* (We have time, after all.) Relaxed.
- *Wir haben **doch** Zeit!* (But we do have time!) Why are you rushing?

## One word, several jobs

Many particles lead a second life as ordinary words. The stress gives them away.

| Word | As a particle | As an ordinary word |
| --- | --- | --- |
| doch | *Das ist doch klar.* (That's obvious, isn't it?) | *Doch!* (Yes, it is!) |
| denn | *Was ist denn los?* (What's the matter?) | *..., denn es regnet.* (because it's raining) |
| schon | *Du schaffst das schon.* (You'll manage.) | *Ich bin schon fertig.* (I'm already done.) |

## They like company

*Doch mal, ja wohl, denn eigentlich* and even *doch einfach mal* are normal combinations: *Ruf **doch einfach mal** an!* (Why don't you just give them a call?)

## Advice for learners

1. **Start with two.** *Mal* in requests and *denn* in questions are safe and make you sound friendlier at once.
2. **Don't translate them one by one.** Ask what the speaker feels, not what the word means.
3. **Leave them out of formal writing.** A report needs no *halt*.
4. **Watch your tone.** *Was willst du denn?* can be kind or annoyed, depending on the voice.

Nobody will misunderstand you without particles, but with them you sound warm and at home in the language. Listen to a conversation or a series, pick one particle, and count how often it comes up. Then borrow the whole sentence. *Probier es doch einfach mal!* (Just give it a try!)
`,
  },
];
