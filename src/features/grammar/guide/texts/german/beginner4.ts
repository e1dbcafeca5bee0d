/*
 * Supplies a fixed run of beginner German grammar lessons as plain data, with no logic of its own.
 * Each entry pairs a title, a level and a short plain-text introduction with a long Markdown body,
 * so a list or preview can be built without parsing the lesson itself. The lessons lean on one
 * another in array order: prepositions with a fixed case come first, and the perfect with haben
 * leads into the perfect with sein and then war and hatte. The import is type-only, so it is
 * erased on compilation and adds no runtime dependency.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Keep the order when editing: the haben lesson closes by calling sein "the next step", and the
 * accusative lesson speaks of "the two fixed groups", which presumes the dative one before it.
 * Each body is a template literal, so a backtick or a dollar sign followed by an opening brace
 * must be escaped. Its lines start at column zero because indentation would enter the string, and
 * four spaces can turn Markdown into a code block. Tables need their pipes and separator row. Two
 * bodies open with a second-level heading, so a first-level one can't be assumed.
 */
export const beginner4: GrammarTopic[] = [
  {
    title: 'Always with dative',
    level: 'Beginner',
    introduction:
      'A small group of prepositions is always followed by the dative. They tell where you come from, who you are with and how you travel.',
    content: `# The dative prepositions

A preposition is a small word in front of a noun, like "with" or "from". In German each one decides the case of the noun behind it. After the following words it is always the **dative**, whatever the sentence is about.

| Preposition | Main meanings | Example |
| --- | --- | --- |
| **aus** | out of, from | *Ich komme aus der Schweiz.* (I come from Switzerland.) |
| **bei** | at, near, at the home of | *Ich wohne bei meinen Eltern.* (I live with my parents.) |
| **mit** | with, by | *Wir fahren mit dem Bus.* (We're going by bus.) |
| **nach** | after, to | *Nach dem Essen schlafe ich.* (After the meal I sleep.) |
| **seit** | since, for | *Ich lerne seit einem Jahr Deutsch.* (I've been learning German for a year.) |
| **von** | from, of, by | *Die Blumen sind von ihm.* (The flowers are from him.) |
| **zu** | to | *Ich gehe zum Arzt.* (I'm going to the doctor.) |

*Gegenüber* (opposite) belongs here as well: *gegenüber dem Bahnhof* (opposite the station).

## Short forms

Some pairs melt together, and the short form is the normal one:

- bei + dem = **beim**: *beim Friseur* (at the hairdresser's)
- von + dem = **vom**: *vom Bahnhof* (from the station)
- zu + dem = **zum**: *zum Supermarkt* (to the supermarket)
- zu + der = **zur**: *zur Arbeit* (to work)

## Two words for "to"

| Going to ... | Use | Example |
| --- | --- | --- |
| a city or a country without an article | **nach** | *nach Berlin, nach Spanien* (never *zu Berlin*) |
| a person, a shop, an event | **zu** | *zu Anna, zum Bäcker, zur Party* |
| your own home | **nach Hause** | *Ich gehe nach Hause.* |

Don't confuse *nach Hause* (going home) with ***zu** Hause* (at home): *Ich bin zu Hause* (I'm at home).

## From: aus or von?

Use *aus* for your origin and for coming out of something closed: *aus Kanada, aus dem Haus*. Use *von* for a starting point or a person: *vom Arzt* (from the doctor's), *von Hamburg nach Bremen* (from Hamburg to Bremen).

## Seit and the present tense

For something that began in the past and still goes on, English says "I have lived". German uses the **present**:

- *Ich wohne seit drei Jahren hier.* (I have lived here for three years.)
- *Seit wann kennst du ihn?* (How long have you known him?)

It helps to learn the group as a chant: *aus, bei, mit, nach, seit, von, zu*. Then describe a trip from start to finish: *Ich fahre mit dem Zug von München nach Wien und wohne dort bei einer Freundin.* (I'm taking the train from Munich to Vienna and staying with a friend there.)
`,
  },
  {
    title: 'Always accusative',
    level: 'Beginner',
    introduction:
      'Five common prepositions are always followed by the accusative. Since only masculine articles change there, this is one of the friendlier corners of German grammar.',
    content: `# The accusative prepositions

Is the gift for *der* or *den* Mann? After **für** it is *den*, because *für* always takes the accusative. Four other everyday prepositions do the same.

| Preposition | Meaning | Example |
| --- | --- | --- |
| **für** | for | *Das ist für den Chef.* (That's for the boss.) |
| **ohne** | without | *Ich trinke Tee ohne Zucker.* (I drink tea without sugar.) |
| **durch** | through | *Wir gehen durch den Park.* (We're walking through the park.) |
| **gegen** | against, around (a time) | *Er spielt gegen seinen Bruder.* (He's playing against his brother.) |
| **um** | around, at (a time) | *Wir sitzen um den Tisch.* (We're sitting around the table.) |

The word **bis** (until, as far as) is part of the group too, but it is mostly used without an article: *bis Montag* (until Monday), *bis Köln* (as far as Cologne).

## A look at the forms

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| the | für **den** Mann | für die Frau | für das Kind | für die Leute |
| a, no | für **einen** Mann | für eine Frau | für ein Kind | für keine Leute |
| my | für **meinen** Mann | für meine Frau | für mein Kind | für meine Leute |

Pronouns come in the accusative as well: *für mich, ohne dich, gegen ihn, für uns*.

In speech, *für das, durch das* and *um das* often shrink to *fürs, durchs* and *ums*: *Danke fürs Warten* (Thanks for waiting).

## In real sentences

- *Ich habe ein Geschenk für dich.* (I have a present for you.)
- *Ohne meinen Kaffee sage ich nichts.* (Without my coffee I don't say anything.)
- *Der Supermarkt ist gleich um die Ecke.* (The supermarket is just around the corner.)
- *Haben Sie etwas gegen Husten?* (Do you have something for a cough?)
- *Ich bin für den ersten Plan.* (I'm in favor of the first plan.)

The cough sentence is worth a second look. English takes something **for** a cough, German takes something **against** it. *Etwas für Husten* would help the cough along!

## For is not always für

English "for" with time is a well-known trap.

| English | German |
| --- | --- |
| I've been living here **for** two years. | *Ich wohne **seit** zwei Jahren hier.* |
| I worked **for** two hours. | *Ich habe zwei Stunden gearbeitet.* |
| I'm going to Rome **for** a week. | *Ich fahre **für** eine Woche nach Rom.* |

Only when you look ahead at a planned stay does *für* fit.

## More points to watch

- After *ohne* there is often no article at all: *ohne Auto* (without a car), *ohne Milch* (without milk).
- *Um* means "at" only with clock times. "At the corner" is *an der Ecke*.
- Don't use *mir* after *für*. *Für mir* is a frequent slip; it must be *für **mich***.

Keep the two fixed groups of prepositions apart by learning this one as a short line: *durch, für, gegen, ohne, um*. If one of these stands in front of a masculine noun, add the *-n* you know from *den* and *einen*. Everywhere else, relax, because nothing happens.
`,
  },
  {
    title: 'Giving commands',
    level: 'Beginner',
    introduction:
      'To ask someone to wait, listen or sit down, you need the imperative. German has one form for each kind of you, and a bitte makes all of them friendly.',
    content: `# The imperative

Recipes, directions, advice, a warning on the street: all of these tell you to do something. English uses the bare verb ("Wait!"), no matter who is listening. German looks at the person first.

| You speak to | Form | warten (to wait) | kommen (to come) |
| --- | --- | --- | --- |
| a friend (*du*) | stem, sometimes + e | *Warte!* | *Komm!* |
| several friends (*ihr*) | same as the *ihr* form | *Wartet!* | *Kommt!* |
| someone you call *Sie* | *Sie* form, then *Sie* | *Warten Sie!* | *Kommen Sie!* |

With *du* and *ihr* the pronoun disappears. With *Sie* it stays, right after the verb.

## Building the du form

1. Take the *du* form and drop its ending: *du gehst* becomes **Geh!** (Go!)
2. If the stem ends in *-t, -d* or *-ig*, keep an *-e*: **Warte!** (Wait!), **Entschuldige!** (Sorry!)
3. Verbs that change *e* to *i* or *ie* keep the change: **Nimm!** (Take!), **Lies!** (Read!), **Iss!** (Eat!)
4. Verbs that change *a* to *ä* lose the dots: *du fährst*, but **Fahr!** (Drive!)

## The irregular one: sein

| | sein (to be) | Meaning |
| --- | --- | --- |
| du | **Sei** ruhig! | Be quiet! |
| ihr | **Seid** ruhig! | Be quiet, all of you! |
| Sie | **Seien Sie** ruhig! | Be quiet! (polite) |

## Separable verbs and negatives

The prefix goes to the end, as always: *Steh auf!* (Get up!), *Hören Sie gut zu!* (Listen carefully!) To say "don't", simply add *nicht* or *kein*:

- *Vergiss deinen Pass nicht!* (Don't forget your passport!)
- *Hab keine Angst!* (Don't be afraid!)

## How to sound friendly

On its own, an imperative can be sharp. Soften it with **bitte** (please) or **mal**, a little word that makes a request casual.

- *Komm mal her!* (Come over here for a second!)
- *Gib mir bitte das Brot.* (Please pass me the bread.)
- *Nehmen Sie bitte Platz.* (Please take a seat.)

With strangers, a question is even more polite: *Können Sie mir bitte helfen?* (Can you help me, please?)

## Let's do it together

For "let's", use the *wir* form with the verb first: *Gehen wir!* (Let's go!) or *Machen wir eine Pause!* (Let's take a break!)

## Signs and labels

On signs and in recipes you often see a bare infinitive at the end instead: *Bitte nicht rauchen!* (No smoking, please!), *Tür schließen!* (Close the door!) It speaks to everybody at once.

## Asking the way

*Gehen Sie geradeaus. Nehmen Sie die zweite Straße links. Fragen Sie dann noch einmal.* (Go straight ahead. Take the second street on the left. Then ask again.)

## Mistakes to avoid

- *Kommen her!* without *Sie* is incomplete. Say *Kommen **Sie** her!*
- *Esse!* and *Nehme!* are heard, but *Iss!* and *Nimm!* are correct.
- *Du komm!* sounds rude or foreign. Leave the *du* out.

First decide whom you are talking to, then choose the form: short for *du*, with *-t* for *ihr*, with *Sie* for *Sie*. Add *bitte* whenever you want something for yourself, and people will be glad to help.
`,
  },
  {
    title: 'Es gibt: there is',
    level: 'Beginner',
    introduction:
      'There is a bakery, there are no tickets, is there any milk? German has one short phrase for all of these, and it never changes to a plural.',
    content: `# Es gibt: there is, there are

*Es gibt* literally means "it gives", but you use it to say that something exists or is available. Whether it is one thing or a hundred, the phrase stays the same.

- *Es gibt hier einen Park.* (There is a park here.)
- *Es gibt hier viele Parks.* (There are many parks here.)

## The case after it

What there is stands in the **accusative**. You notice it with masculine nouns.

| Gender | Positive | Negative |
| --- | --- | --- |
| masculine | *Es gibt **einen** Aufzug.* (There's an elevator.) | *Es gibt **keinen** Aufzug.* |
| feminine | *Es gibt eine Bar.* (There's a bar.) | *Es gibt keine Bar.* |
| neuter | *Es gibt ein Schwimmbad.* (There's a pool.) | *Es gibt kein Schwimmbad.* |
| plural | *Es gibt Handtücher.* (There are towels.) | *Es gibt keine Handtücher.* |

## Questions

Turn the two words around: **Gibt es ...?** In everyday speech this becomes *Gibt's ...?*

- *Gibt es hier WLAN?* (Is there Wi-Fi here?)
- *Gibt es noch Karten für heute?* (Are there any tickets left for today?)
- *Was gibt's zum Frühstück?* (What's for breakfast?)
- *Was gibt's Neues?* (What's new?)

If another word opens the sentence, *es* moves behind the verb: *Heute **gibt es** Fisch.* (Today there's fish.)

## When es gibt is not the right choice

*Es gibt* says that something exists at all. When you point out where a certain thing or person is at this moment, German prefers verbs such as *sein, liegen* (to lie) or *stehen* (to stand).

| You want to say | German |
| --- | --- |
| There are two good schools in our town. | *In unserer Stadt **gibt es** zwei gute Schulen.* |
| There's a man at the door. | *Da **ist** ein Mann an der Tür.* |
| There's a letter on the table. | *Auf dem Tisch **liegt** ein Brief.* |
| There's a car in front of the house. | *Vor dem Haus **steht** ein Auto.* |

A rule of thumb: if you can say "exists" or "is available", use *es gibt*. If you could point a finger at it, use *sein, liegen* or *stehen*.

To talk about the past, change one vowel: *Es **gab** keinen Kaffee mehr* (There was no coffee left). You will hear this form in every travel story.

## Es in other phrases

The same empty *es* appears with the weather and with time, just like "it" in English:

- *Es regnet.* (It's raining.)
- *Es ist kalt.* (It's cold.)
- *Es ist schon spät.* (It's late already.)

Use *es gibt* to describe your own neighborhood to a visitor: *Es gibt einen Bäcker, zwei Cafés und leider keinen Supermarkt.* (There's a baker, two cafés and unfortunately no supermarket.) One phrase, one form, and the accusative behind it: that's all there is to it.
`,
  },
  {
    title: 'Und, aber, oder, denn',
    level: 'Beginner',
    introduction:
      'Short sentences become real conversation when you link them. Five little words do this without disturbing the word order at all.',
    content: `## Links that change nothing

German has many linking words, and some of them push the verb around. The five in this topic don't. They stand **between** two sentences, take up no position, and the second sentence continues as usual.

| Word | Meaning | Example |
| --- | --- | --- |
| **und** | and | *Ich koche **und** du deckst den Tisch.* (I'll cook and you'll set the table.) |
| **aber** | but | *Ich bin müde, **aber** ich komme mit.* (I'm tired, but I'm coming along.) |
| **oder** | or | *Bleibst du hier **oder** gehst du?* (Are you staying or going?) |
| **denn** | because, for | *Ich gehe, **denn** es ist spät.* (I'm going, because it's late.) |
| **sondern** | but, but rather | *Er ist nicht krank, **sondern** faul.* (He isn't sick but lazy.) |

## Position zero

The verb stays in second place. The linking word simply isn't counted:

| Link (0) | 1 | 2: verb | The rest |
| --- | --- | --- | --- |
| | Ich | habe | Hunger, |
| aber | der Kühlschrank | ist | leer. |
| und | heute | ist | Sonntag. |

(I'm hungry, but the fridge is empty, and today is Sunday.)

## Aber or sondern?

English "but" has two translations.

- **Aber** adds a contrast. Both parts are true: *Das Zimmer ist klein, **aber** schön.* (The room is small but nice.)
- **Sondern** corrects something. The first part has *nicht* or *kein* in it, and the second puts it right: *Ich trinke keinen Kaffee, **sondern** Tee.* (I don't drink coffee but tea.)

Test it with "but instead" or "but rather". If that fits, you need *sondern*.

A negative alone isn't enough, though. *Er ist nicht reich, **aber** glücklich* (He isn't rich, but he's happy) has no correction: happy doesn't replace rich, it is something extra.

## Leaving out what is the same

If both halves share the subject, you don't have to repeat it after *und, aber, oder* and *sondern*:

- *Ich stehe auf und mache Kaffee.* (I get up and make coffee.)

After *denn* the subject must be there: *Ich bleibe zu Hause, denn **ich** bin krank.* (I'm staying home because I'm sick.)

## The comma

Always write a comma before *aber, denn* and *sondern*. Before *und* and *oder* you don't need one.

## Mistakes with these words

1. **Swapping subject and verb after the link.** *Aber habe ich keine Zeit* is wrong as a statement. Say *Aber **ich habe** keine Zeit.*
2. **Mixing up *denn* and *dann*.** *Dann* means "then" and does take a position: *Dann gehe ich.* (Then I'll go.)
3. **Starting an answer with *denn*.** To the question *Warum?* reply with *Weil ...*, which you will learn with longer sentences.

Try telling a small story with all five: *Ich möchte nicht kochen, sondern essen gehen, denn ich bin müde. Das Restaurant am Markt ist klein und gut, aber teuer. Gehen wir hin oder bestellen wir Pizza?* (I don't want to cook but to eat out, because I'm tired. The restaurant on the market square is small and good but expensive. Shall we go there or order pizza?) Place the link, then start the next sentence as if nothing had happened.
`,
  },
  {
    title: 'Perfect with haben',
    level: 'Beginner',
    introduction:
      'To tell friends what you did yesterday, you use the perfect tense. Most verbs build it with haben and a participle that waits at the end of the sentence.',
    content: `# Talking about the past

In conversation Germans normally use the perfect for things that are over. It has two parts:

- a present form of **haben** in second position
- the **participle** at the very end

*Ich **habe** gestern ein Fahrrad **gekauft**.* (I bought a bicycle yesterday.)

It looks like "I have bought", but it means "I bought" just as well. Words like *gestern* (yesterday) are no problem.

## Regular participles: ge ... t

Take the stem, put **ge-** in front and **-t** behind.

| Infinitive | Participle | Meaning |
| --- | --- | --- |
| kaufen | **ge**kauf**t** | bought |
| machen | **ge**mach**t** | made, done |
| spielen | **ge**spiel**t** | played |
| arbeiten | **ge**arbeit**et** | worked |

## Irregular participles: ge ... en

Many common verbs end in **-en**, often with a new vowel. English has the same family: "speak, spoken".

| Infinitive | Participle | Meaning |
| --- | --- | --- |
| essen | gegessen | eaten |
| trinken | getrunken | drunk |
| sehen | gesehen | seen |
| sprechen | gesprochen | spoken |
| schreiben | geschrieben | written |
| finden | gefunden | found |

A handful mix both types, with a new vowel and *-t*: *bringen, gebracht* (brought); *denken, gedacht* (thought).

## Where ge- goes, and where it is missing

1. **Separable verbs** put it in the middle: *einkaufen, ein**ge**kauft* (shopped); *anrufen, an**ge**rufen* (called).
2. **Verbs with be-, ent-, er-, ge-, ver-** and the like have no extra *ge-*: *besuchen, besucht* (visited); *verstehen, verstanden* (understood).
3. **Verbs in -ieren** don't have it either: *telefonieren, telefoniert* (talked on the phone).

## Questions and negatives

- *Hast du gut geschlafen?* (Did you sleep well?)
- *Was haben Sie gesagt?* (What did you say?)
- *Ich habe das nicht gewusst.* (I didn't know that.)

In a yes-or-no question, *haben* comes first and the participle still waits at the end: *Hast du meinen Schlüssel gesehen?* (Have you seen my key?)

## How was your weekend?

*Am Samstag habe ich lange geschlafen. Dann habe ich eine Freundin getroffen. Wir haben gekocht und einen Film gesehen.* (On Saturday I slept late. Then I met a friend. We cooked and watched a movie.)

## What goes wrong most often

- **The participle too early.** *Ich habe gekauft ein Auto* is English order. Send it to the end: *Ich habe ein Auto **gekauft**.*
- **A missing haben.** *Ich gestern gearbeitet* has no verb in second place.
- **Everything with -t.** *Ich habe getrinkt* will be understood, but it sounds like "drinked".

Whenever you learn a new verb, add its participle: *trinken, getrunken*. Keep *haben* in second place and close the sentence with the participle. With a few dozen of them, you can tell people nearly everything about your day. A small group of verbs, mostly about movement, uses *sein* instead, and that is the next step.
`,
  },
  {
    title: 'Perfect with sein',
    level: 'Beginner',
    introduction:
      'Verbs of going somewhere or changing into a new state build the past with sein instead of haben. Learn the idea behind it and a short list of exceptions.',
    content: `# When I have becomes I am

*Ich **habe** Pizza gegessen* (I ate pizza), but *Ich **bin** nach Hause gegangen* (I went home). Both are the perfect tense. The participle works the same way, only the helper is different. Older English did this as well: "He **is** risen", "They **are** gone".

## Which verbs take sein?

Ask whether the subject ends up in a **new place** or a **new state**, and whether there is no direct object.

| Reason | Verb | Example |
| --- | --- | --- |
| new place | gehen (to go) | *Wir sind ins Kino **gegangen**.* (We went to the movies.) |
| new place | fahren (to go, drive) | *Sie ist nach Ulm **gefahren**.* (She went to Ulm.) |
| new place | kommen (to come) | *Wann bist du **gekommen**?* (When did you come?) |
| new state | aufwachen (to wake up) | *Ich bin früh **aufgewacht**.* (I woke up early.) |
| new state | werden (to become) | *Er ist Arzt **geworden**.* (He became a doctor.) |
| new state | sterben (to die) | *Sein Opa ist **gestorben**.* (His grandpa died.) |

Other members of the first group are *fliegen, geflogen* (to fly), *laufen, gelaufen* (to run), *reisen, gereist* (to travel) and *fallen, gefallen* (to fall). To the second belong *einschlafen, eingeschlafen* (to fall asleep) and *aufstehen, aufgestanden* (to get up).

## Three verbs you must simply remember

They don't fit the idea, but they take *sein* all the same:

- **sein**: *Ich bin in Rom **gewesen**.* (I have been to Rome.)
- **bleiben**: *Wir sind zu Hause **geblieben**.* (We stayed home.)
- **passieren**: *Was ist **passiert**?* (What happened?)

## Fahren with an object

If *fahren* or *fliegen* has a direct object, the helper changes to *haben*:

- *Ich **bin** nach Köln gefahren.* (I went to Cologne.)
- *Ich **habe** meine Tochter nach Köln gefahren.* (I drove my daughter to Cologne.)

## A travel story

*Wir sind am Freitag nach Hamburg geflogen. Dort haben wir Freunde besucht. Am Samstag sind wir spät aufgestanden und haben am Hafen gefrühstückt. Am Sonntag sind wir zurückgekommen.* (We flew to Hamburg on Friday. There we visited friends. On Saturday we got up late and had breakfast at the harbor. On Sunday we came back.)

Notice how the helper changes from sentence to sentence: the trips take *sein*, the visit and the breakfast take *haben*.

## Errors to avoid

1. *Ich habe gegangen* is the most common one, because English always says "have". Say *Ich **bin** gegangen*.
2. Don't use *sein* for every activity. Dancing, working and sleeping lead to no new place or state: *Ich **habe** getanzt, gearbeitet, geschlafen*.
3. *Ich bin gefahren* is past, not "I am driving". The participle at the end tells you.

If you are unsure about a verb, picture a person before and after. Is the person now somewhere else, or different from before? Then it is *sein*. Otherwise it is almost certainly *haben*. Add *sein, bleiben* and *passieren* to your list, and you are ready to tell any travel story.
`,
  },
  {
    title: 'War and hatte',
    level: 'Beginner',
    introduction:
      'For most verbs you use the perfect when you talk about the past. With sein and haben, however, everybody prefers the short forms war and hatte.',
    content: `## Short forms for the two most frequent verbs

You could say *Ich bin krank gewesen* (I have been sick). It is correct, but long. In most situations people say *Ich **war** krank* (I was sick). The same is true of *Ich habe Fieber gehabt*, which usually becomes *Ich **hatte** Fieber* (I had a fever).

| Person | sein: was, were | haben: had |
| --- | --- | --- |
| ich | war | hatte |
| du | warst | hattest |
| er, sie, es | war | hatte |
| wir | waren | hatten |
| ihr | wart | hattet |
| sie, Sie | waren | hatten |

As with modal verbs, the forms for *ich* and *er* are the same. *Hatte* has two *t*'s all the way through.

## What you can say with them

**War** for places, people, qualities and weather:

- *Wo warst du gestern?* (Where were you yesterday?)
- *Das Essen war sehr gut.* (The food was very good.)
- *Wir waren im Sommer in Österreich.* (We were in Austria in the summer.)
- *Warst du schon einmal in Berlin?* (Have you ever been to Berlin?)

**Hatte** for possessions, time and how you felt:

- *Als Kind hatte ich einen Hund.* (As a child I had a dog.)
- *Wir hatten keine Zeit.* (We didn't have time.)
- *Hattet ihr Hunger?* (Were you hungry?)

And for "there was" and "there were", say **es gab**: *Es gab viel Schnee.* (There was a lot of snow.)

## Mixing the tenses

In German conversation it is perfectly normal to use *war* and *hatte* next to the perfect of other verbs:

*Gestern **war** ich krank. Ich **hatte** Kopfschmerzen und **habe** den ganzen Tag **geschlafen**. Heute bin ich wieder fit.* (Yesterday I was sick. I had a headache and slept all day. Today I'm fine again.)

| Verb | Use in conversation |
| --- | --- |
| sein | *ich war* |
| haben | *ich hatte* |
| most others | *ich habe gemacht, ich bin gegangen* |

Don't worry if you hear *Ich bin in Rom gewesen*, above all in the south. It means the same as *Ich war in Rom* (I was in Rome).

## Polite and useful phrases

- *Wie war dein Tag?* (How was your day?)
- *Es war schön mit euch.* (It was nice being with you.)
- *Wie war Ihr Name noch mal?* (What was your name again?)

## Three traps

1. **War is not "war".** It rhymes roughly with "far", and it means "was". The English noun is *der Krieg*.
2. **Hatte and hätte.** With dots, *hätte* means "would have": *Ich hätte gern einen Tee* (I'd like a tea). Without them it is the past.
3. **Building an English past.** "I was working" isn't *Ich war arbeiten* when you simply mean the activity. Use the perfect: *Ich habe gearbeitet.*

Whenever you want to say "was", "were" or "had", reach for *war* or *hatte* first. Try a few sentences about your last vacation: where you were, how the weather was, what you had with you. *Wir waren am Meer, das Wetter war toll, und wir hatten viel Spaß.* (We were by the sea, the weather was great, and we had a lot of fun.)
`,
  },
];
