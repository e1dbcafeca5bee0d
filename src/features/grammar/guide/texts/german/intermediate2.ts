/*
 * Supplies eight intermediate German lessons, written in English, as one exported array of plain
 * data with no functions and no computed values. Each entry pairs a short plain-text introduction
 * with a full lesson body held as Markdown in a template literal, so headings, tables, lists and
 * emphasis take shape only when a consumer renders that string. The import is type-only and is
 * erased on compilation, which leaves this module with no runtime dependency of its own. The array
 * is built once when the module is first evaluated, and importers then share that same instance,
 * so a change made to it by one is seen by the others.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Body text stays flush left because a template literal keeps leading whitespace, and Markdown
 * reads four spaces of indentation after a blank line as a code block. A backtick or a dollar sign
 * followed by an opening brace would need escaping, as would an apostrophe in the single-quoted
 * introductions. Tables need a blank line before them, and a literal pipe inside a cell would
 * start a new column. Endings are marked with asterisks because underscores don't give emphasis
 * inside a word: in *denken, dach**te***, the last three asterisks close the bold ending first,
 * then the italic phrase.
 */
export const intermediate2: GrammarTopic[] = [
  {
    title: 'Past tense in stories',
    level: 'Intermediate',
    introduction:
      'Novels, news and fairy tales tell the past with one short verb instead of two. You will read this tense everywhere, and with some verbs you will say it every day.',
    content: `# The past of written German

In conversation you say *Ich habe ein Haus gekauft* (I bought a house). In a newspaper or novel you read *Sie **kaufte** ein Haus* (She bought a house). Both tell the same past. The simple past is the calmer, more formal choice, and it lets a long story flow without a participle at the end of each sentence.

## Regular verbs: add -te

| Person | machen (to do, make) | arbeiten (to work) | gehen (to go) |
| --- | --- | --- | --- |
| ich | mach**te** | arbeit**ete** | **ging** |
| du | mach**test** | arbeit**etest** | ging**st** |
| er, sie, es | mach**te** | arbeit**ete** | **ging** |
| wir | mach**ten** | arbeit**eten** | ging**en** |
| ihr | mach**tet** | arbeit**etet** | ging**t** |
| sie, Sie | mach**ten** | arbeit**eten** | ging**en** |

The *-te* matches the English "-ed". *Ich* and *er* have the same form, as with modal verbs.

## Irregular verbs: a new vowel

As in "go, went" or "sing, sang", the stem itself changes, and there is no ending for *ich* and *er*. Many of them are close to English:

| Infinitive | Simple past | Participle |
| --- | --- | --- |
| kommen (to come) | kam | gekommen |
| sehen (to see) | sah | gesehen |
| geben (to give) | gab | gegeben |
| finden (to find) | fand | gefunden |
| schreiben (to write) | schrieb | geschrieben |
| fahren (to go, drive) | fuhr | gefahren |

A few verbs have both a new vowel and *-te*: *bringen, brach**te***; *denken, dach**te***; *wissen, wuss**te***.

## When people really say it

Some verbs prefer the simple past in speech too:

- **sein, haben**: *Ich war müde.* (I was tired.)
- **the modals**, always without umlaut: *konnte, musste, durfte, wollte, sollte*. *Ich **musste** gestern arbeiten.* (I had to work yesterday.)
- **es gab** (there was): *Es gab keine Karten mehr.* (There were no tickets left.)

In northern Germany you also hear forms like *ich ging* and *er kam*. In the south, in Austria and in Switzerland, the perfect rules nearly everything.

## A small story

*Es war einmal eine alte Frau. Sie wohnte allein im Wald und hatte nur eine Katze. Eines Tages kam ein Mann an ihre Tür und bat um Brot.* (Once upon a time there was an old woman. She lived alone in the forest and had only a cat. One day a man came to her door and asked for bread.)

## Typical slips

1. **Reading a difference of meaning into it.** "I did" and "I have done" differ in English. *Ich machte* and *ich habe gemacht* differ only in style.
2. **Adding -te to irregular verbs.** *Er gehte* sounds like "he goed".
3. **An ending on *er*.** *Er gingt* and *er machtet* don't exist.
4. **Using it for every chat.** *Ich aß eine Pizza* is correct, but to a friend say *Ich habe eine Pizza gegessen*.

For speaking, learn *war, hatte, gab* and the modals actively. For reading, learn to recognize the rest: look for *-te* or an unfamiliar vowel and ask which infinitive hides behind it. The three forms *sehen, sah, gesehen* are best learned as one.
`,
  },
  {
    title: 'The genitive',
    level: 'Intermediate',
    introduction:
      'The fourth German case links two nouns and follows a few prepositions. It gives your German a polished touch and is essential for reading.',
    content: `# The case of belonging

When one noun belongs to another, English says "of" or uses "'s". German can put the owner in the **genitive**, and the owner comes **second** (*meines Vaters Auto* is old-fashioned poetry):

- *das Auto **meines Vaters*** (my father's car)
- *die Farbe **der Tür*** (the color of the door)

## The forms

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| the | **des** Mann**es** | **der** Frau | **des** Kind**es** | **der** Leute |
| a, my | **eines** Mann**es** | **einer** Frau | **meines** Kind**es** | **meiner** Eltern |

Masculine and neuter nouns add something themselves:

- **-es** for most words of one syllable, and always after *-s, -ß, -x* or *-z*: *des Tages, des Hauses*
- **-s** for longer words: *des Lehrers, des Computers*

Feminine and plural nouns stay as they are. Adjectives after these articles end in *-en*: *das Ende des lang**en** Tages* (the end of the long day).

## Names go first

With names, the owner stands in front, and there is no apostrophe: *Marias Wohnung* (Maria's apartment), *Deutschlands Hauptstadt* (Germany's capital). Only when a name already ends in an *s* sound does an apostrophe replace the ending: *Max' Fahrrad* (Max's bicycle).

## Prepositions with the genitive

| Preposition | Meaning | Example |
| --- | --- | --- |
| **wegen** | because of | *Wegen des Regens bleiben wir hier.* (Because of the rain we're staying here.) |
| **trotz** | in spite of | *Trotz der Kälte ging er schwimmen.* (In spite of the cold he went swimming.) |
| **während** | during | *Während des Films schlief sie ein.* (During the movie she fell asleep.) |
| **statt** | instead of | *Nimm den Zug statt des Autos.* (Take the train instead of the car.) |
| **innerhalb** | within | *innerhalb einer Woche* (within a week) |

In conversation many people use the dative after *wegen*: *wegen dem Regen*. You may hear it every day, but write *wegen des Regens*. With pronouns there are special forms: *meinetwegen, deinetwegen* (on my account, on your account).

## What people say instead

In speech, **von** plus dative often replaces the genitive:

- Written: *die Schwester meines Freundes*
- Spoken: *die Schwester von meinem Freund* (my friend's sister)

Both are fine in a chat. In a letter to an office, a report or an exam, the genitive is the better choice.

## Set phrases

- *eines Tages* (one day)
- *Ende des Monats* (at the end of the month)
- *meiner Meinung nach* (in my opinion; this one looks like a genitive but is a dative)

Read *des* and *der* after a noun as "of the", and most genitives open up by themselves. To use it, start with *wegen, trotz* and *während*, because these three will serve you in nearly every serious conversation.
`,
  },
  {
    title: 'Relative clauses',
    level: 'Intermediate',
    introduction:
      'With a relative clause you can describe something even if you lack the exact word: the thing that opens bottles. The little word for who or that looks almost like the article.',
    content: `# Adding information to a noun

Two short sentences:

*Das ist der Mann. **Er** wohnt nebenan.*

One better sentence:

*Das ist der Mann, **der** nebenan **wohnt**.* (That's the man who lives next door.)

The relative pronoun *der* takes up the noun again, and the verb goes to the end. A comma stands before the clause, and another one after it if the main sentence continues.

## The forms

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| Nominative | der | die | das | die |
| Accusative | den | die | das | die |
| Dative | dem | der | dem | **denen** |
| Genitive | **dessen** | **deren** | **dessen** | **deren** |

Only the bold forms differ from the article.

## Choosing the right one

Two questions lead you there:

1. **Gender and number** come from the noun you describe.
2. **Case** comes from the job inside the relative clause.

| Job in the clause | Example |
| --- | --- |
| subject | *der Film, **der** heute läuft* (the movie that's on today) |
| direct object | *der Film, **den** ich sehen will* (the movie I want to see) |
| dative object | *der Freund, **dem** ich helfe* (the friend I'm helping) |
| "whose" | *die Frau, **deren** Hund bellt* (the woman whose dog is barking) |

## With a preposition

The preposition moves to the front of the clause. It can't be left hanging at the end as in English.

- *Die Kollegin, **mit der** ich arbeite, ist nett.* (The colleague I work with is nice.)
- *Das ist das Haus, **in dem** ich geboren bin.* (That's the house I was born in.)

For places, **wo** is an easy alternative: *die Stadt, wo ich wohne* (the city where I live).

## Was after alles, etwas and nichts

When the clause refers to an indefinite word or to a whole sentence, use **was**:

- *Das ist alles, **was** ich weiß.* (That's all I know.)
- *Er hat angerufen, **was** mich sehr gefreut hat.* (He called, which made me very happy.)

## When you don't know the word

This is where relative clauses save the day:

- *Wie heißt das Ding, mit dem man Flaschen öffnet?* (What's the thing called that you open bottles with?)
- *Ich suche ein Geschäft, das auch sonntags offen ist.* (I'm looking for a store that's also open on Sundays.)

## Where English leads you astray

- **You can't drop the pronoun.** "The book I'm reading" has no "that", but German needs it: *das Buch, **das** ich lese*.
- **Who is not *wer*.** *Der Mann, wer dort steht* is wrong. Use *der*.
- **People and things are treated alike.** German has no separate words for "who" and "which".
- **The case may change.** In *Ich kenne den Mann, **der** dort steht* (I know the man who is standing there), the man is first an object, then a subject.

In short, borrow the gender from the noun, find the case inside the clause, and keep the verb for last. Start by describing people you know: *Ich habe eine Freundin, die in Chile lebt und die ich jeden Sommer besuche.* (I have a friend who lives in Chile and whom I visit every summer.)
`,
  },
  {
    title: 'Warten auf, denken an',
    level: 'Intermediate',
    introduction:
      'In English you wait for a bus and think of a friend. German verbs have fixed partners too, but often other ones than you expect, and they lead to the handy words darauf and worauf.',
    content: `# Verbs and their partners

You can't guess why English says "wait **for**" but "listen **to**". In German the partners are just as fixed, so learn the verb, the preposition and the case as one unit.

| Verb | English | Example |
| --- | --- | --- |
| warten **auf** + acc. | to wait for | *Ich warte auf den Bus.* (I'm waiting for the bus.) |
| denken **an** + acc. | to think of | *Denkst du an mich?* (Are you thinking of me?) |
| sich freuen **auf** + acc. | to look forward to | *Wir freuen uns auf die Ferien.* (We're looking forward to the vacation.) |
| sich freuen **über** + acc. | to be happy about | *Sie freut sich über den Brief.* (She's happy about the letter.) |
| sich kümmern **um** + acc. | to take care of | *Er kümmert sich um die Kinder.* (He takes care of the children.) |
| Angst haben **vor** + dat. | to be afraid of | *Ich habe Angst vor Spinnen.* (I'm afraid of spiders.) |
| träumen **von** + dat. | to dream of | *Ich träume vom Meer.* (I dream of the sea.) |
| teilnehmen **an** + dat. | to take part in | *Nimmst du an dem Kurs teil?* (Are you taking part in the course?) |

With *auf* and *über*, these fixed pairs usually take the accusative. The idea of "where" or "where to" doesn't help here.

## It: darauf, daran, davon

To replace a **thing** after a preposition, German doesn't say *auf es*. It joins **da-** and the preposition. If the preposition begins with a vowel, an *r* comes between.

- *Freust du dich auf die Party?* (Are you looking forward to the party?) *Ja, ich freue mich **darauf**.* (Yes, I'm looking forward to it.)
- *Ich weiß nichts **davon**.* (I know nothing about it.)

For **people**, keep the preposition and a pronoun: *Ich warte **auf ihn**.* (I'm waiting for him.)

## What for: worauf, woran, wovon

Questions follow the same logic with **wo-**.

| | Thing | Person |
| --- | --- | --- |
| Question | ***Worauf** wartest du?* (What are you waiting for?) | ***Auf wen** wartest du?* (Who are you waiting for?) |
| Answer | *Auf den Zug.* (For the train.) | *Auf Eva.* (For Eva.) |

*Auf was wartest du?* is common in speech, but *worauf* is better style.

## A whole sentence after the preposition

If the "thing" is an entire idea, *darauf* and its friends announce it:

- *Ich freue mich **darauf**, dich zu sehen.* (I'm looking forward to seeing you.)
- *Denk **daran**, dass wir morgen früh losfahren.* (Remember that we're leaving tomorrow morning.)

## Mistakes English speakers make

1. ***Warten für*** is the classic one. It is *warten **auf***.
2. ***Denken über*** for "think of". *Denken **an*** means that something is on your mind; for "think about" in the sense of considering, use *nachdenken **über***.
3. **A preposition at the end.** *Was wartest du auf?* is impossible in German.
4. ***Darauf* for people.** *Ich warte darauf* can refer to the mail, never to your sister.

Write these verbs on your cards as complete little sentences, not as lists: *Ich warte auf dich. Ich denke an dich. Ich freue mich auf dich.* The sentence keeps preposition and case together, and you can use it the same day.
`,
  },
  {
    title: 'Infinitives with zu',
    level: 'Intermediate',
    introduction:
      'I am trying to sleep, it is nice to see you, I came in order to help: German uses zu much like English to, but in a different place and not after every verb.',
    content: `# The little word zu

After many verbs and phrases a second action follows with **zu** and the infinitive. Both go to the end of the sentence.

- *Ich versuche, früher **aufzustehen**.* (I'm trying to get up earlier.)
- *Hast du Lust, ins Kino **zu gehen**?* (Do you feel like going to the movies?)

With separable verbs *zu* slips **inside**, and everything is written as one word: *an**zu**rufen, ein**zu**kaufen, mit**zu**kommen*.

## What it follows

| Type | Examples |
| --- | --- |
| verbs of planning and trying | *versuchen* (to try), *vergessen* (to forget), *anfangen* (to begin), *hoffen* (to hope) |
| *es ist* + adjective | *Es ist schön, dich zu sehen.* (It's nice to see you.) |
| noun + *haben* | *Ich habe keine Zeit, jeden Tag zu kochen.* (I don't have time to cook every day.) |

## No zu after these

1. **Modal verbs**: *Ich muss gehen.* (I have to go.)
2. **gehen, bleiben**: *Wir gehen schwimmen.* (We're going swimming.)
3. **sehen, hören, lassen**: *Ich höre ihn singen.* (I hear him singing.)

## In order to: um ... zu

To explain the purpose of an action, open the clause with **um**:

- *Ich spare, **um** ein Auto **zu kaufen**.* (I'm saving up to buy a car.)
- *Sie ist nach Wien gezogen, **um** Musik **zu studieren**.* (She moved to Vienna to study music.)

English often has a plain "to" here. If you could say "in order to", German needs *um*.

Two other pairs follow the same build:

| Pair | Meaning | Example |
| --- | --- | --- |
| **ohne ... zu** | without doing | *Er ging, ohne etwas zu sagen.* (He left without saying anything.) |
| **statt ... zu** | instead of doing | *Sie schläft, statt zu lernen.* (She's sleeping instead of studying.) |

## When the second person is different: damit

*Um ... zu* works only if the same person does both things. Otherwise use **damit** (so that) and a full clause:

- *Ich mache das Licht aus, **um** besser **zu schlafen**.* (I'm turning off the light to sleep better.)
- *Ich mache das Licht aus, **damit** du **schlafen kannst**.* (I'm turning off the light so that you can sleep.)

In the same way, "I want you to come" can't be built with *zu*. German says *Ich möchte, **dass** du kommst*.

## The comma

Put a comma before the group with *um, ohne* or *statt*, and also before longer groups with *zu*. Current spelling rules ask for it, and it makes the sentence easier to read.

Whenever English has "to" before a verb, stop for a moment: after a modal, nothing; for a purpose, *um ... zu*; for someone else's action, *dass* or *damit*; in most other cases, a simple *zu*. Tell a friend why you are learning German: *Ich lerne Deutsch, um mit meiner Familie zu sprechen.* (I'm learning German to speak with my family.)
`,
  },
  {
    title: 'The future: werden',
    level: 'Intermediate',
    introduction:
      'German has a future tense, but people often do without it. Learn how werden builds it, and when a promise, a forecast or a guess really calls for it.',
    content: `## The present can do the job

If a word such as *morgen* makes the time clear, Germans simply use the present:

- *Morgen fliege ich nach Rom.* (I'm flying to Rome tomorrow.)
- *Ich rufe dich später an.* (I'll call you later.)

So you can talk about nearly all your plans without a new tense. The future with **werden** adds weight: a promise, a forecast, a firm intention.

## How it is formed

Put **werden** in second place and the infinitive at the end.

| Person | werden | Example |
| --- | --- | --- |
| ich | werde | *Ich werde dir helfen.* (I will help you.) |
| du | **wirst** | *Du wirst es schaffen.* (You'll make it.) |
| er, sie, es | **wird** | *Es wird regnen.* (It's going to rain.) |
| wir | werden | *Wir werden sehen.* (We'll see.) |
| ihr | werdet | *Ihr werdet Spaß haben.* (You'll have fun.) |
| sie, Sie | werden | *Sie werden bald heiraten.* (They'll get married soon.) |

In a dependent clause *werden* moves to the end: *Ich glaube, dass es regnen **wird**.* (I think it's going to rain.)

## Three good reasons to use it

1. **Promises and intentions**: *Ich werde nie wieder rauchen.* (I'll never smoke again.)
2. **Forecasts**: *Die Preise werden steigen.* (Prices will rise.)
3. **When no time word is there**: *Das wirst du verstehen.* (You'll understand that one day.) With the present it could sound like now.

## Guessing about the present

With **wohl** (probably) or **schon**, the same form says what you suppose is true right now. English does this too: "That'll be the mailman."

- *Er ist nicht da. Er **wird wohl** krank **sein**.* (He isn't here. He's probably sick.)
- *Das **wird schon** stimmen.* (I'm sure that's right.)

## The three lives of werden

| What follows? | Meaning | Example |
| --- | --- | --- |
| a noun or adjective | to become, get | *Ich werde müde.* (I'm getting tired.) |
| an infinitive at the end | will | *Ich werde schlafen.* (I will sleep.) |
| a participle at the end | passive | *Das Haus wird verkauft.* (The house is being sold.) |

You only know which one it is when you reach the end of the sentence. Patience pays off.

## Mistakes to watch for

- ***Ich will*** is not "I will". *Ich will dir helfen* means "I want to help you". For "I will", say *Ich werde* or use the present.
- ***Ich bin gehen*** for "I'm going to" doesn't work. "I'm going to cook" is *Ich koche gleich* or *Ich werde kochen*.
- **Too much werden.** *Morgen werde ich um acht Uhr in den Zug einsteigen* is correct but stiff. *Morgen steige ich um acht in den Zug* sounds natural.
- ***Bekommen*** is not "become". *Ich bekomme ein Steak* is what you say when you order or receive one.

So the everyday recipe is a time word plus the present. Keep *werden* for the moments that matter: when you promise something, predict something, or want to encourage a nervous friend with *Du wirst das schaffen!* (You'll make it!)
`,
  },
  {
    title: 'Würde, hätte, könnte',
    level: 'Intermediate',
    introduction:
      'Could you help me, I would like, if I had more time: for politeness and imagination German uses the subjunctive. A few forms are enough for almost everything.',
    content: `# Stepping away from reality

*Ich habe Zeit* is a fact. *Ich **hätte** gern Zeit* (I'd like to have time) is a wish. The special verb form tells the listener that this is not real, or that you are asking politely. Grammars call it *Konjunktiv II*.

## The forms you need

| Person | haben | sein | können | other verbs |
| --- | --- | --- | --- | --- |
| ich | hätte | wäre | könnte | würde + infinitive |
| du | hättest | wärst | könntest | würdest |
| er, sie, es | hätte | wäre | könnte | würde |
| wir | hätten | wären | könnten | würden |
| ihr | hättet | wärt | könntet | würdet |
| sie, Sie | hätten | wären | könnten | würden |

*Haben, sein* and the modals have their own short forms. For nearly all other verbs take **würde** and the infinitive at the end, like English "would": *Ich würde gern reisen.* (I'd like to travel.)

Further modals are *müsste* (would have to), *dürfte* (would be allowed to), *sollte* (should) and *wollte*.

## Being polite

The further you step back from reality, the softer you sound.

| Direct | Polite |
| --- | --- |
| *Helfen Sie mir!* | ***Könnten** Sie mir bitte helfen?* (Could you please help me?) |
| *Ich will einen Tisch.* | *Ich **hätte** gern einen Tisch.* (I'd like a table.) |
| *Mach das Fenster zu!* | ***Würdest** du das Fenster zumachen?* (Would you close the window?) |

## Giving advice

- *Du **solltest** mehr schlafen.* (You should sleep more.)
- *An deiner Stelle **würde** ich den Zug nehmen.* (If I were you, I'd take the train.)

## If I were rich

For an unreal condition, use the subjunctive in **both** halves:

- *Wenn ich mehr Zeit **hätte**, **würde** ich Klavier lernen.* (If I had more time, I'd learn to play the piano.)
- *Wenn das Wetter besser **wäre**, **könnten** wir grillen.* (If the weather were better, we could have a barbecue.)

Compare a real condition, with normal verbs: *Wenn ich Zeit **habe**, **komme** ich.* (If I have time, I'll come.)

## Wishes that begin with if only

Add *doch* or *nur* and let the clause stand alone: *Wenn ich doch fliegen könnte!* (If only I could fly!) or *Wäre es nur schon Freitag!* (If only it were Friday already!)

## Mistakes to avoid

1. **Würde with haben and sein.** *Ich würde haben* is understandable, but *ich **hätte*** is what people say.
2. **Forgetting the dots.** *Konnte* means "was able to", *könnte* means "could, might". *Hatte* is "had", *hätte* is "would have".
3. **The subjunctive in only one half.** *Wenn ich reich bin, würde ich ...* mixes a fact with a dream. Use *wäre*.
4. **A literal "I would like".** *Ich würde mögen* isn't used. Say *ich möchte* or *ich hätte gern*.

Begin with three phrases for the next time you go out: *Ich hätte gern ..., Könnte ich ...?* and *Würden Sie bitte ...?* Then let yourself dream a little: what would you do with a free year? *Ich würde um die Welt reisen und hätte endlich Zeit für meine Freunde.* (I'd travel around the world and finally have time for my friends.)
`,
  },
  {
    title: 'The passive',
    level: 'Intermediate',
    introduction:
      'Instructions, news and signs often leave out the person who acts. The passive puts the action in the center, and German builds it with werden, not with to be.',
    content: `# The action in the spotlight

- Active: *Der Mechaniker repariert das Auto.* (The mechanic is repairing the car.)
- Passive: *Das Auto **wird repariert**.* (The car is being repaired.)

In the second sentence it doesn't matter who does the work. The object of the active sentence has become the subject.

## How to build it

Take a form of **werden** and put the **participle** at the end.

| Tense | Example | English |
| --- | --- | --- |
| present | *Das Haus **wird verkauft**.* | The house is being sold. |
| simple past | *Das Haus **wurde verkauft**.* | The house was sold. |
| perfect | *Das Haus **ist verkauft worden**.* | The house has been sold. |
| with a modal | *Das Haus **muss verkauft werden**.* | The house has to be sold. |

The past forms of *werden* are *ich wurde, du wurdest, er wurde, wir wurden, ihr wurdet, sie wurden*. In the perfect, *werden* loses its *ge-*: **worden**, not *geworden*.

## Naming the doer

If you do want to say who acted, use **von** with the dative. For a means or a cause, **durch** with the accusative is common.

- *Das Bild wurde **von** einem Kind gemalt.* (The picture was painted by a child.)
- *Das Dorf wurde **durch** ein Feuer zerstört.* (The village was destroyed by a fire.)

## Where you will meet it

- In recipes and instructions: *Zuerst werden die Zwiebeln geschnitten.* (First the onions are chopped.)
- In the news: *Zwei Personen wurden verletzt.* (Two people were injured.)
- In history: *Die Brücke wurde 1890 gebaut.* (The bridge was built in 1890.)
- At work: *Sie werden gleich abgeholt.* (You'll be picked up in a moment.)

## Dative stays dative

Verbs like *helfen* keep the person in the dative, so there is no real subject, and the verb is always singular:

- *Mir wurde geholfen.* (I was helped.)
- *Den Gästen wird geholfen.* (The guests are being helped.) Many guests, but still *wird*.

You can even have a passive with nobody and nothing as the subject: *Hier wird gebaut.* (There's construction going on here.) *Heute wird getanzt!* (Today there's dancing!)

## The easy way around: man

In conversation Germans often prefer an active sentence with **man**:

| Passive | With man |
| --- | --- |
| *Hier wird Deutsch gesprochen.* | *Hier spricht man Deutsch.* |
| *Wie wird das geschrieben?* | *Wie schreibt man das?* |

Both pairs mean the same: "German is spoken here" and "How is that spelled?"

## Typical errors

1. **Sein instead of werden.** English "is sold" tempts you to say *Das Haus ist verkauft*. That describes the result: it is already sold. The process needs *wird*.
2. ***Bei* for "by".** The doer takes *von*: ***von** meinem Chef* (by my boss).
3. **Ich war geholfen.** It must be *Mir wurde geholfen*.

Remember the team: *werden* plus participle. To practice, explain how something is made, step by step: *Das Wasser wird gekocht, der Tee wird in die Kanne gegeben, dann wird fünf Minuten gewartet.* (The water is boiled, the tea is put in the pot, then you wait for five minutes.)
`,
  },
];
