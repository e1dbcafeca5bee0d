/*
 * Holds the beginner German lessons that run from possessives to dative pronouns, again as
 * constant objects of the shared topic type with Markdown bodies. Later entries lean on earlier
 * ones, so array order carries meaning. Modal verbs precede separable verbs, because that lesson
 * shows the prefix rejoining its verb behind a modal, as in "Ich muss früh aufstehen". The dative
 * articles precede the dative pronouns, which are explained by their matching last letters, dem
 * with ihm and der with ihr. The possessives take their endings from ein and kein, and the
 * accusative pronouns assume that der turning into den is already known.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The array is built once when the module loads, and importers share the same objects, so sorting
 * or editing it in place would show up everywhere; copy it first. The annotation makes the
 * compiler reject an entry that lacks a required field or misspells one, but it can't check the
 * German or the Markdown. Facts repeated inside a lesson must be changed together. In the time
 * lesson, "halb neun" is 8:30 in the table, and the text counts from it: five before gives 8:25,
 * five after gives 8:35. Likewise, the rule that the person precedes the thing with two nouns
 * appears in both dative lessons.
 */
export const beginner3: GrammarTopic[] = [
  {
    title: 'My, your, his and her',
    level: 'Beginner',
    introduction:
      'Possessive words tell people whose bag, friend or idea you mean. Choose the word by the owner, and the ending by the thing that is owned.',
    content: `# Two decisions for every possessive

For *my mother* English needs one piece of knowledge: who is the owner? German asks a second question: what gender is the noun that follows? The owner gives you the **word**, the noun gives you the **ending**.

## Step 1: the owner

| Owner | Word | Meaning |
| --- | --- | --- |
| ich | **mein** | my |
| du | **dein** | your |
| er, es | **sein** | his, its |
| sie (she) | **ihr** | her |
| wir | **unser** | our |
| ihr | **euer** | your (of you all) |
| sie (they) | **ihr** | their |
| Sie | **Ihr** | your (polite) |

## Step 2: the ending

All these words take the endings of *ein* and *kein*.

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| Nominative | mein | mein**e** | mein | mein**e** |
| Accusative | mein**en** | mein**e** | mein | mein**e** |

- *Mein Bruder heißt Paul.* (My brother is called Paul.)
- *Ist das deine Jacke?* (Is that your jacket?)
- *Ich suche meinen Schlüssel.* (I'm looking for my key.)
- *Unsere Nachbarn sind nett.* (Our neighbors are nice.)

*Euer* drops an *e* when it gets an ending: *euer Hund* (your dog), but ***eure** Katze* (your cat).

## His or her?

English speakers often hesitate here, because both the owner and the noun have a gender. Keep the two apart:

- Anna has a brother: *ihr Bruder* (her brother). Owner: Anna, so *ihr*. *Bruder* is masculine, so no ending.
- Tom has a sister: *seine Schwester* (his sister). Owner: Tom, so *sein*. *Schwester* is feminine, so *-e*.

The *-e* in *seine* doesn't make the owner a woman. It only matches *Schwester*.

## Whose is it? Names and von

With names, German adds an *-s* without an apostrophe: *Annas Auto* (Anna's car), *Peters Büro* (Peter's office). In conversation you can also use *von*: *das Auto von Anna*. For other nouns, *von* is the simplest choice: *das Auto von meinem Vater* (my father's car).

## Introducing your family

*Das ist meine Familie. Mein Vater ist Koch, meine Mutter ist Ärztin. Meine Schwester und ihr Mann haben zwei Kinder. Ihre Tochter heißt Mia, ihr Sohn heißt Leo.* (This is my family. My father is a cook, my mother is a doctor. My sister and her husband have two children. Their daughter is called Mia, their son is called Leo.)

## Easy to mix up

1. *ihr* can be "her", "their" or the pronoun "you all". If a noun follows, it is a possessive.
2. *Ihr* with a capital in mid-sentence is the polite "your": *Ist das Ihr Koffer?* (Is that your suitcase?)
3. *Unser* already ends in *-er*. That is part of the word, not an ending: *unser Haus* (our house).

Take your time with the two steps at first: owner, then noun. Point at things around you and say *mein Handy, meine Tasche, meine Bücher* (my phone, my bag, my books), then give them all to a friend: *sein Handy, seine Tasche, seine Bücher*.
`,
  },
  {
    title: 'Accusative pronouns',
    level: 'Beginner',
    introduction:
      'I see him, she knows me, call us: when a person or thing is the object of the verb, the pronoun changes its form. English does this too, so the idea is familiar.',
    content: `## From "he" to "him"

You say "I know **him**", not "I know he". German works the same way: *Ich kenne **ihn***. The object forms below belong to the accusative case, the same case in which *der* turns into *den*.

| Subject | Object | Meaning |
| --- | --- | --- |
| ich | **mich** | me |
| du | **dich** | you |
| er | **ihn** | him, it |
| sie | sie | her, it |
| es | es | it |
| wir | **uns** | us |
| ihr | **euch** | you all |
| sie | sie | them |
| Sie | Sie | you (polite) |

As with the articles, feminine, neuter and third person plural stay the same. *Der, den* and *er, ihn* go together: both end in *-n* as objects.

## People

- *Ich liebe dich.* (I love you.)
- *Kennst du ihn?* (Do you know him?)
- *Rufst du mich morgen an?* (Will you call me tomorrow?)
- *Wir besuchen euch im Mai.* (We'll visit you guys in May.)
- *Ich verstehe Sie leider nicht.* (Unfortunately I don't understand you.)

## Things

Remember that objects have a gender in German. "It" can therefore be *ihn, sie* or *es*.

| Question | Answer |
| --- | --- |
| *Wo ist **der** Schlüssel?* (Where is the key?) | *Ich suche **ihn**.* (I'm looking for it.) |
| *Wo ist **die** Zeitung?* (Where is the newspaper?) | *Ich lese **sie** gerade.* (I'm reading it right now.) |
| *Wo ist **das** Brot?* (Where is the bread?) | *Ich kaufe **es** später.* (I'll buy it later.) |
| *Wo sind **die** Tickets?* (Where are the tickets?) | *Ich habe **sie**.* (I have them.) |

## Where the pronoun stands

Short pronouns like to be close to the verb. They come right after it, or right after the subject if that follows the verb, and before words like *heute* or *nicht*.

- *Ich sehe **ihn** heute nicht.* (I'm not seeing him today.)
- *Heute sehe ich **ihn** nicht.* (Today I'm not seeing him.)

In a yes-or-no question the pronoun follows the subject: *Siehst du **ihn**?* (Do you see him?) With a second verb at the end it still comes early: *Ich möchte **dich** bald besuchen.* (I'd like to visit you soon.)

## After some small words

You also need these forms after the prepositions *für* (for), *ohne* (without) and *gegen* (against):

- *Das Geschenk ist für dich.* (The gift is for you.)
- *Geh nicht ohne mich!* (Don't go without me!)

## Watch out

- **"It" is not always *es*.** If you talk about your coffee, say *Ich trinke **ihn** schwarz* (I drink it black), because it is *der Kaffee*.
- ***Ihn* and *ihnen* are different words.** *Ihn* means "him"; *ihnen* means "to them".
- **Some German verbs want another case.** "Help me" is *Hilf mir*, with the dative. Such verbs are few, and you will learn them separately.

A quick drill: pick up something, name it with its article, and say that you need it. *Der Stift? Ich brauche ihn. Die Brille? Ich brauche sie. Das Handy? Ich brauche es.* (The pen? I need it. The glasses? I need them. The phone? I need it.) After a few rounds the link between article and pronoun becomes automatic.
`,
  },
  {
    title: 'Modal verbs',
    level: 'Beginner',
    introduction:
      'Can, must, may, want to, should: modal verbs say how you stand to an action. The action itself waits at the very end of the sentence.',
    content: `# Saying what you can, must and want to do

A modal verb rarely comes alone. It works with a second verb, which stays in the infinitive and moves to the **end** of the sentence.

- *Ich **kann** heute nicht **kommen**.* (I can't come today.)
- *Wir **müssen** um sechs Uhr **aufstehen**.* (We have to get up at six o'clock.)

## What they mean

- **können**: can, to be able to. *Sie kann gut kochen.* (She can cook well.)
- **müssen**: must, to have to. *Ich muss arbeiten.* (I have to work.)
- **dürfen**: may, to be allowed to. *Darf ich hier parken?* (May I park here?)
- **wollen**: to want to. *Wir wollen ein Haus kaufen.* (We want to buy a house.)
- **sollen**: should, to be supposed to. *Ich soll viel schlafen.* (I'm supposed to sleep a lot.) Someone else, such as a doctor, has said so.

## The forms

| | können | müssen | dürfen | wollen | sollen |
| --- | --- | --- | --- | --- | --- |
| ich | kann | muss | darf | will | soll |
| du | kannst | musst | darfst | willst | sollst |
| er, sie, es | kann | muss | darf | will | soll |
| wir | können | müssen | dürfen | wollen | sollen |
| ihr | könnt | müsst | dürft | wollt | sollt |
| sie, Sie | können | müssen | dürfen | wollen | sollen |

Two things make the table easier. The forms for *ich* and *er* are always the same and have no ending. And apart from *sollen*, the singular has a vowel of its own, while the plural looks like the infinitive.

## Leaving out the second verb

If the meaning is clear, the action can be dropped, above all with places and languages:

- *Ich muss nach Hause.* (I have to go home.)
- *Kannst du Deutsch?* (Do you know German?)

## Three false friends

| Looks like | But means | Example |
| --- | --- | --- |
| *ich will* = I will | I **want to** | *Ich will schlafen.* (I want to sleep.) |
| *ich muss nicht* = I must not | I **don't have to** | *Du musst nicht warten.* (You don't have to wait.) |
| *ich darf nicht* = I dare not | I **must not**, am not allowed to | *Du darfst hier nicht rauchen.* (You must not smoke here.) |

The middle one matters most. If a sign says that you must not do something, German uses *nicht dürfen*, never *nicht müssen*.

## Other things to remember

1. No *zu* before the second verb. "I want **to** eat" is *Ich will essen*.
2. Don't put the two verbs together as in English. *Ich kann sprechen Deutsch* should be *Ich kann Deutsch **sprechen***.
3. *Ich will ein Bier* sounds demanding. When you order, *ich möchte* (I would like) is the friendly choice.

Picture the modal verb and the infinitive as two bookends that hold the rest of the sentence between them. Make up one sentence for each modal about your week, for example *Am Montag muss ich arbeiten, aber am Sonntag kann ich lange schlafen* (On Monday I have to work, but on Sunday I can sleep late), and you have practiced form and order together.
`,
  },
  {
    title: 'Likes and wishes',
    level: 'Beginner',
    introduction:
      'English uses like for hobbies, food, people and polite orders. German divides the work between gern, mögen and möchte, and each has its own place.',
    content: `# Three ways to like something

A hobby, a person and a cup of coffee each need a word of their own.

| You want to say that you ... | Use | Example |
| --- | --- | --- |
| enjoy doing something | verb + **gern** | *Ich tanze **gern**.* (I like dancing.) |
| like a person or thing | **mögen** | *Ich **mag** Schokolade.* (I like chocolate.) |
| would like something now | **möchte** | *Ich **möchte** ein Eis.* (I'd like an ice cream.) |

## Gern goes with actions

*Gern* is not a verb but a little word meaning "gladly". Take a normal sentence and add it after the verb.

- *Ich lese gern.* (I like reading.)
- *Spielst du gern Fußball?* (Do you like playing soccer?)
- *Sie kocht nicht gern.* (She doesn't like cooking.)

To say what you prefer, use **lieber**, and for your favorite, **am liebsten**:

- *Ich trinke lieber Tee.* (I prefer to drink tea.)
- *Am liebsten esse ich Pizza.* (Most of all I like eating pizza.)

## Mögen goes with nouns

| Person | mögen (to like) | möchte (would like) |
| --- | --- | --- |
| ich | mag | möchte |
| du | magst | möchtest |
| er, sie, es | mag | möchte |
| wir | mögen | möchten |
| ihr | mögt | möchtet |
| sie, Sie | mögen | möchten |

- *Magst du Katzen?* (Do you like cats?)
- *Ich mag meinen Chef.* (I like my boss.)
- *Wir mögen keinen Fisch.* (We don't like fish.)

## Möchte is for polite wishes

Use it with a thing, or with an infinitive at the end.

- *Was möchten Sie trinken?* (What would you like to drink?)
- *Ich möchte bitte zahlen.* (I'd like to pay, please.)
- *Möchtest du mitkommen?* (Would you like to come along?)

Compare: *Ich **mag** Kaffee* says that you like coffee in general. *Ich **möchte** einen Kaffee* gets you a cup.

## Gern as a friendly answer

*Gern* or *gerne*, both are fine, is also a complete reply:

- *Kommst du mit ins Kino?* (Are you coming to the movies?) *Ja, gern!* (Yes, I'd love to!)
- *Danke für die Hilfe.* (Thanks for the help.) *Gern geschehen.* (You're welcome.)

## Strong feelings

For more than "like", use **lieben**: *Ich liebe Musik* (I love music). For less, say *Ich mag das nicht so gern* (I don't like that so much), which is more polite at the dinner table than a plain *Das mag ich nicht*.

## What to avoid

1. ***Ich mag schwimmen.*** You may hear it, but for hobbies *Ich schwimme **gern*** is the better German.
2. **Using *wie* for "like".** *Wie* is the "like" of comparisons: *Er schwimmt wie ein Fisch* (He swims like a fish).
3. ***Ich will* in a restaurant.** It is correct grammar but sounds like a child who is about to cry. Say *Ich möchte* or *Ich hätte gern*.

Now describe yourself in three sentences, one of each kind: *Ich koche gern. Ich mag scharfes Essen. Heute möchte ich Curry machen.* (I like cooking. I like spicy food. Today I'd like to make curry.) Actions take *gern*, things take *mögen*, and wishes for this moment take *möchte*.
`,
  },
  {
    title: 'Separable verbs',
    level: 'Beginner',
    introduction:
      'Many German verbs come apart in a sentence: the front piece breaks off and moves to the end. English has something similar in get up and call back.',
    content: `## Verbs in two pieces

The verb *anrufen* means "to call". But "I'm calling my mother" is *Ich **rufe** meine Mutter **an***. The prefix *an-* has jumped to the end. Verbs that do this are called separable, and daily life is full of them.

| Infinitive | Meaning | In a sentence |
| --- | --- | --- |
| **auf**stehen | to get up | *Ich stehe um sieben **auf**.* |
| **ein**kaufen | to shop | *Wir kaufen heute **ein**.* |
| **an**fangen | to begin | *Der Kurs fängt um neun **an**.* |
| **fern**sehen | to watch TV | *Sie sieht abends **fern**.* |
| **mit**kommen | to come along | *Kommst du **mit**?* |
| **aus**gehen | to go out | *Am Freitag gehen wir **aus**.* |

## How to recognize them

The prefix is usually a short word of its own, and it carries the stress: **AUF**stehen, **EIN**kaufen. Typical ones are *ab, an, auf, aus, ein, fern, mit, vor, weg, zu* and *zurück*.

Some prefixes **never** separate: **be-, emp-, ent-, er-, ge-, ver-, zer-**. The stress is then on the main verb.

- *Ich **ver**stehe dich.* (I understand you.)
- *Wir **be**suchen Oma.* (We're visiting Grandma.)

## When they stay together

The two pieces meet again at the end of the sentence when a modal verb takes the second position.

- *Ich **muss** früh **aufstehen**.* (I have to get up early.)
- *Kannst du mich **zurückrufen**?* (Can you call me back?)

So there are two pictures to keep in mind:

1. Alone: *Ich **rufe** dich morgen **an**.* (I'll call you tomorrow.)
2. With a modal: *Ich **kann** dich morgen **anrufen**.* (I can call you tomorrow.)

## Questions and requests

The prefix still goes last.

- *Wann kommt der Zug an?* (When does the train arrive?)
- *Machen Sie bitte das Fenster zu!* (Please close the window!)

## A morning in seven verbs

*Ich wache um halb sieben auf. Ich stehe auf und ziehe mich an. Dann räume ich die Küche auf. Um acht gehe ich weg. Der Bus fährt um zehn nach acht ab. Um neun fange ich an.* (I wake up at half past six. I get up and get dressed. Then I clean up the kitchen. At eight I leave. The bus departs at ten past eight. At nine I start.)

## Typical mistakes

- **Forgetting the prefix.** *Ich rufe dich* means "I'm shouting for you". Without *an*, nobody reaches for a phone.
- **Leaving the verb whole.** *Ich aufstehe um sieben* must be *Ich **stehe** um sieben **auf***.
- **Placing the prefix too early.** English lets you say "I'm picking up my son". German waits: *Ich hole meinen Sohn **ab***.
- **Missing the last word when listening.** *Ich mache das Licht ...* could end in *an* (on) or *aus* (off). Listen all the way.

Treat the prefix as the second half of a bracket: it opens with the verb and closes with the last word. Learn new verbs with the stress marked, and you will know at once whether they come apart.
`,
  },
  {
    title: 'Telling the time',
    level: 'Beginner',
    introduction:
      'Trains run on the 24-hour clock, friends use a simpler one. Learn both, and beware of halb, which counts toward the next hour.',
    content: `# What time is it?

Ask *Wie spät ist es?* or *Wie viel Uhr ist es?* Both mean "What time is it?" The answer begins with *Es ist ...*

There are two systems. At stations, on the radio and for appointments you hear the official one. Among friends the everyday one is more common.

| Clock | Official | Everyday |
| --- | --- | --- |
| 8:00 | *acht Uhr* | *acht* |
| 8:10 | *acht Uhr zehn* | *zehn nach acht* |
| 8:15 | *acht Uhr fünfzehn* | *Viertel nach acht* |
| 8:30 | *acht Uhr dreißig* | *halb neun* |
| 8:45 | *acht Uhr fünfundvierzig* | *Viertel vor neun* |
| 8:55 | *acht Uhr fünfundfünfzig* | *fünf vor neun* |

**Nach** is "past", **vor** is "to". In parts of the south and east you will also hear *viertel neun* for 8:15 and *drei viertel neun* for 8:45.

## Halb looks ahead

This is the most important point on the page. *Halb neun* is **half past eight**, not half past nine. Think of it as "half of the ninth hour is over". If someone invites you for *halb acht*, be there at 7:30.

Around the half hour, people count from it: *fünf vor halb neun* is 8:25, and *fünf nach halb neun* is 8:35.

## The 24-hour clock

After noon, the official system simply goes on counting.

- *Der Zug fährt um 14:20 Uhr.* You say: *vierzehn Uhr zwanzig.* (The train leaves at 2:20 p.m.)
- *Das Museum schließt um achtzehn Uhr.* (The museum closes at 6 p.m.)

The everyday system uses 1 to 12. To be clear, add *morgens* (in the morning), *nachmittags* (in the afternoon) or *abends* (in the evening): *um acht Uhr abends*.

## At, from and until

| Word | Use | Example |
| --- | --- | --- |
| **um** | an exact time | *Wir essen um sieben.* (We eat at seven.) |
| **gegen** | roughly | *Ich komme gegen acht.* (I'll come around eight.) |
| **von ... bis** | from ... to | *Ich arbeite von neun bis fünf.* (I work from nine to five.) |
| **ab** | from then on | *Ab zehn Uhr ist geöffnet.* (It's open from ten o'clock on.) |

If a plan is still vague, *mittags* (around noon), *am Nachmittag* (in the afternoon) or *später* (later) will do. *Mitternacht* is midnight, and on tickets it appears as 0:00 or 24:00 *Uhr*.

## Uhr is not hour

- *Es ist drei Uhr* means "It is three o'clock".
- *Es dauert drei **Stunden*** means "It takes three hours".

Also note *ein Uhr* but *Es ist eins*: the *s* appears only when *Uhr* is missing.

## Making a date

- *Wann treffen wir uns?* (When are we meeting?)
- *Um halb sieben vor dem Kino?* (At half past six in front of the movie theater?)
- *Das ist zu früh. Geht Viertel nach sieben?* (That's too early. Does a quarter past seven work?)

If you are ever unsure, use the official way: hour, *Uhr*, minutes. It is always correct and always clear. But train your ear for *halb*, because friends will use it, and an hour late makes a poor start to an evening.
`,
  },
  {
    title: 'Days and dates',
    level: 'Beginner',
    introduction:
      'Three short words place an event in time: am for days, im for months and seasons, um for the clock. With ordinal numbers you can also give your birthday.',
    content: `# When does it happen?

## Choosing the little word

| Word | For | Examples |
| --- | --- | --- |
| **am** | days, parts of the day, dates | *am Montag, am Abend, am 3. Mai* |
| **im** | months and seasons | *im Juli, im Winter* |
| **um** | clock times | *um neun Uhr* |
| none | years | *2019* or *im Jahr 2019* |

- *Am Samstag gehen wir wandern.* (On Saturday we're going hiking.)
- *Im August habe ich Urlaub.* (In August I'm on vacation.)
- *Ich bin 1995 geboren.* (I was born in 1995.)

One exception: "at night" is ***in der** Nacht*.

## The words themselves

The days are *Montag, Dienstag, Mittwoch, Donnerstag, Freitag, Samstag* (in the north also *Sonnabend*) and *Sonntag*. The week starts on Monday. The months are *Januar, Februar, März, April, Mai, Juni, Juli, August, September, Oktober, November, Dezember*, and the seasons *Frühling, Sommer, Herbst, Winter*. They are all masculine and all have capitals.

For things that happen every week, add an *-s* and use a small letter: *montags* (on Mondays), *abends* (in the evenings).

## Giving the date

German says "the third May". Up to 19 the number takes **-te**, from 20 on **-ste**.

| Number | Ordinal | Number | Ordinal |
| --- | --- | --- | --- |
| 1 | der **erste** | 8 | der **achte** |
| 2 | der zweite | 10 | der zehnte |
| 3 | der **dritte** | 20 | der zwanzigste |
| 7 | der **siebte** | 31 | der einunddreißigste |

After *am* the ending becomes *-ten* or *-sten*:

- *Heute ist der dritte Mai.* (Today is May third.)
- *Ich habe **am** drit**ten** Mai Geburtstag.* (My birthday is on May third.)

In writing, a period stands for the ending: *am 3. Mai*.

## Day before month

In numbers, the day comes first, with periods between: **04.07.2025** is the fourth of July, not April seventh. This can decide whether you catch your flight.

## Today, tomorrow and so on

| Back and now | Ahead |
| --- | --- |
| *heute* (today) | *morgen* (tomorrow) |
| *gestern* (yesterday) | *übermorgen* (the day after tomorrow) |
| *gestern Abend* (last night) | *morgen früh* (tomorrow morning) |
| *letztes Jahr* (last year) | *nächste Woche* (next week) |

*Morgen* with a small letter is "tomorrow", and *der Morgen* is "the morning". That is why "tomorrow morning" is *morgen früh*.

To ask for the date, say *Der Wievielte ist heute?* or *Welches Datum haben wir heute?* Both mean "What's the date today?"

## Slips to avoid

1. **"In 2019".** *In 2019* is copied from English. Say *2019* or *im Jahr 2019*.
2. ***Im Montag* or *am Juli*.** Days take *am*, months take *im*.
3. **Forgetting the ending.** *Am drei Mai* sounds like "on three May". Use *am dritten*.

When you make plans, go from large to small: day, then time. *Am Freitag um acht* (on Friday at eight) is all a friend needs to know. Say your own birthday a few times too, because you will need it at every office.
`,
  },
  {
    title: 'The dative',
    level: 'Beginner',
    introduction:
      'When you give, show or tell something, there is a person who receives it. That person stands in the dative case, and this time every article changes.',
    content: `# The person who receives

*Ich gebe **dem Kind** einen Apfel* means "I'm giving the child an apple". There are three players in this sentence:

1. *Ich* does the giving: subject, **nominative**.
2. *Einen Apfel* is what is given: direct object, **accusative**.
3. *Dem Kind* is who gets it: indirect object, **dative**.

English shows the receiver by word order or with "to": "I give the apple **to the child**". German shows it with the article.

## The forms

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| Nominative | der | die | das | die |
| Accusative | den | die | das | die |
| **Dative** | **dem** | **der** | **dem** | **den** + n |

*Ein, kein, mein* and the others follow the same last letters:

| | Masculine | Feminine | Neuter | Plural |
| --- | --- | --- | --- | --- |
| Dative | ein**em** | ein**er** | ein**em** | mein**en** + n |

In short: **m, r, m, n**. Many learners hum it like a tune.

## The extra -n in the plural

In the dative plural the noun itself adds an *-n*, unless it already ends in *-n* or *-s*.

- *die Kinder*, but *mit den Kinder**n*** (with the children)
- *die Freunde*, but *Ich helfe meinen Freunde**n**.* (I'm helping my friends.)
- *die Autos*, and *mit den Autos* (with the cars)

## Verbs with two objects

These verbs often have a person in the dative and a thing in the accusative:

- **geben** (to give): *Ich gebe der Frau das Buch.* (I'm giving the woman the book.)
- **zeigen** (to show): *Er zeigt dem Gast das Zimmer.* (He's showing the guest the room.)
- **schenken** (to give as a gift): *Wir schenken unserer Mutter Blumen.* (We're giving our mother flowers.)
- **schicken** (to send): *Schickst du deinem Bruder das Foto?* (Are you sending your brother the photo?)
- **erklären** (to explain): *Sie erklärt den Schülern die Regel.* (She's explaining the rule to the students.)

With two nouns, the person normally comes first, then the thing.

## To ask about the person

The question word is **wem** (to whom): *Wem gehört der Koffer?* (Whose suitcase is it? Literally: to whom does the suitcase belong?) *Dem Mann dort.* (That man's over there.)

## Where English speakers stumble

- **Translating "to" with *zu*.** *Ich gebe das Buch zu dem Mann* is wrong. The dative already says "to": *Ich gebe **dem Mann** das Buch.*
- **Taking *der Frau* for a mistake.** *Der* is not always masculine. In the dative it is the feminine article.
- **Confusing *den* and *den*.** *Den Mann* is accusative singular; *den Männern* is dative plural. The noun's *-n* helps you.

Think of the dative as the case for the person on the receiving end. Make sentences about gifts: who gets what from you? *Ich schenke meinem Vater ein Buch, meiner Schwester einen Schal und den Kindern Schokolade.* (I'm giving my father a book, my sister a scarf and the children chocolate.)
`,
  },
  {
    title: 'Mir, dir and ihm',
    level: 'Beginner',
    introduction:
      'Dative pronouns mean to me, to you, to him. You need them for giving things, and also after helfen, gefallen and a few other common verbs.',
    content: `## The forms

| Nominative | Accusative | Dative | Dative in English |
| --- | --- | --- | --- |
| ich | mich | **mir** | (to) me |
| du | dich | **dir** | (to) you |
| er | ihn | **ihm** | (to) him |
| sie | sie | **ihr** | (to) her |
| es | es | **ihm** | (to) it |
| wir | uns | **uns** | (to) us |
| ihr | euch | **euch** | (to) you all |
| sie | sie | **ihnen** | (to) them |
| Sie | Sie | **Ihnen** | (to) you, polite |

The endings match the articles: *de**m*** and *ih**m***, *de**r*** and *ih**r***.

- *Kannst du mir das Salz geben?* (Can you pass me the salt?)
- *Ich schreibe dir morgen.* (I'll write to you tomorrow.)
- *Wir zeigen Ihnen die Wohnung.* (We'll show you the apartment.)

## Verbs that always take the dative

Some verbs have only one object, and it is a dative one, although English has a simple object.

| Verb | Meaning | Example |
| --- | --- | --- |
| **helfen** | to help | *Hilf **mir** bitte!* (Please help me!) |
| **danken** | to thank | *Ich danke **Ihnen**.* (I thank you.) |
| **gehören** | to belong to | *Das gehört **ihr**.* (That belongs to her.) |
| **antworten** | to answer | *Er antwortet **mir** nicht.* (He doesn't answer me.) |
| **passen** | to fit, suit | *Die Hose passt **ihm**.* (The pants fit him.) |
| **schmecken** | to taste good | *Schmeckt es **dir**?* (Do you like it?) |

## Gefallen turns things around

*Gefallen* means "to please". What you like is the subject, and you are in the dative:

- *Das Bild gefällt mir.* (I like the picture. Literally: the picture pleases me.)
- *Die Schuhe gefallen mir.* (I like the shoes.)

The verb goes with the thing, so it is *gefällt* for one picture and *gefallen* for a pair of shoes.

## How you feel

Many sentences about your state use the dative:

- *Wie geht es dir?* (How are you?) *Mir geht es gut.* (I'm fine.)
- *Mir ist kalt.* (I'm cold.)
- *Das tut mir leid.* (I'm sorry.)
- *Mir tut der Kopf weh.* (My head hurts.)

## When both objects are pronouns

With two nouns, the person comes first. With two pronouns, the **accusative** comes first:

- *Ich gebe dem Mann den Schlüssel.* (I'm giving the man the key.)
- *Ich gebe **ihn ihm**.* (I'm giving it to him.)

## Common errors

1. *Ich helfe dich* should be *Ich helfe **dir***. Learn the verb with a person: *jemandem helfen* (to help somebody).
2. *Ich bin gut* as an answer to *Wie geht's?* means that you are good at something. Say *Mir geht's gut*.
3. *Ihr* has many jobs. In *Ich helfe ihr* it is "her", because the verb already has its subject, *ich*.

To make these stick, learn whole phrases rather than lists: *Das gefällt mir, das schmeckt mir, das passt mir, das tut mir leid.* Four little sentences that all begin with *das* will get you through a shopping trip, a dinner and an apology.
`,
  },
];
