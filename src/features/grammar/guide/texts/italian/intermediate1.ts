/*
 * Supplies seven Italian grammar lessons as plain data, running from object pronouns through ci
 * and ne to the two past tenses. Each entry pairs a title, a level and a short plain-text
 * introduction with a full lesson written as Markdown in a template literal. Nothing is computed
 * here: the array is built once when the module loads, and importers share that same instance. The
 * type import is erased on compilation, so it checks the shape of the entries without adding a
 * runtime dependency. The lessons lean on one another, so the array order doubles as a teaching
 * order.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Keep the pronoun lessons in sequence: the combined forms such as "glielo" assume that both the
 * direct and the indirect sets are known, and the lesson on choosing a past tense assumes the
 * imperfect. Inside a content string, a backtick would end the literal, a dollar sign followed by
 * an opening brace would start an interpolation, and a backslash would begin an escape. Line
 * breaks are kept as typed, and the blank lines separate Markdown blocks. Table rows need matching
 * cell counts: the combined-pronoun header has an empty first cell plus lo, la, li, le, so its
 * separator has five cells too.
 */
export const intermediate1: GrammarTopic[] = [
  {
    title: 'Direct object pronouns',
    level: 'Intermediate',
    introduction:
      'Stop repeating the noun: "Where is the key? I have it." Learn the pronouns for him, her, it and them, where they stand, and why the participle changes after them in the past.',
    content: `# Direct object pronouns: lo, la, li, le

*Conosci Marta? Sì, conosco Marta, ho incontrato Marta ieri.* Nobody talks like that. The second time, Marta becomes *la*: *Sì, **la** conosco.* (Yes, I know her.)

## The forms

A direct object is the person or thing that the verb acts on without any preposition.

| Person | Singular | Plural |
| --- | --- | --- |
| first | *mi* (me) | *ci* (us) |
| second | *ti* (you) | *vi* (you) |
| third masculine | *lo* (him, it) | *li* (them) |
| third feminine | *la* (her, it) | *le* (them) |

The polite "you" is *La*, for men as well: *La ringrazio, signor Riva.* (Thank you, Mr. Riva.)

Things have gender, so "it" is *lo* or *la*:

- *Il vino? Lo porto io.* (The wine? I'll bring it.)
- *La torta? La fa Giulia.* (The cake? Giulia is making it.)
- *I biglietti? Li compro domani.* (The tickets? I'll buy them tomorrow.)

## Where do they stand?

**Before** a conjugated verb, even in the negative: *Non la vedo.* (I don't see her.)

**Attached** to an infinitive, which drops its final *-e*: *È difficile capir**lo**.* (It's hard to understand him.)

With *volere, potere, dovere* and *sapere* both places are correct:

- *Lo voglio comprare.*
- *Voglio comprar**lo**.* (I want to buy it.)

Before a vowel and before *ho, hai, ha...* the singular *lo* and *la* are usually shortened: *L'ascolto.* (I'm listening to him or her.) *Li* and *le* are never shortened.

## The participle agrees in the past

After *lo, la, li, le* the participle takes their ending, as if it were an adjective.

| Question | Answer |
| --- | --- |
| *Hai visto Paolo?* | *Sì, l'ho visto.* |
| *Hai visto Anna?* | *Sì, l'ho vista.* |
| *Hai visto i bambini?* | *Sì, li ho visti.* |
| *Hai visto le chiavi?* | *Sì, le ho viste.* |

With *mi, ti, ci, vi* agreement is optional: a woman can say *Mi ha visto* or *Mi ha vista*. (He saw me.)

## Lo for a whole idea

*Lo* can stand for a complete statement, where English often has nothing:

- *Dov'è il museo? Non **lo** so.* (Where is the museum? I don't know.)
- *Quando torna? **Lo** chiedo a Sara.* (When is he coming back? I'll ask Sara.)

## Packing for a trip

*Hai preso i passaporti?* (Did you get the passports?)

*Sì, li ho messi nello zaino. E la macchina fotografica?* (Yes, I put them in the backpack. And the camera?)

*Non la trovo! L'hai vista?* (I can't find it! Have you seen it?)

*Eccola, è sul letto.* (Here it is, on the bed.)

With *ecco* (here is) the pronoun is attached: *eccolo, eccola, eccomi*.

## Mistakes to correct

- *Conosco lo* follows the English order. The pronoun comes first: *lo conosco*.
- *Aspetto per lui*: *aspettare, ascoltare, guardare* and *cercare* have direct objects in Italian, so *lo aspetto, la ascolto, li guardo, le cerco*.
- *L'ho visto* about Anna. A feminine person needs *vista*.

To finish, a routine for every sentence: find the noun you don't want to repeat, check its gender and number, put *lo, la, li* or *le* in front of the verb. If the verb is in the past, let the participle echo the pronoun.
`,
  },
  {
    title: 'Pronouns mi, ti, gli, le',
    level: 'Intermediate',
    introduction:
      'Giving, telling, writing and phoning involve a person who receives something. Learn the pronouns for "to him" and "to her", and which Italian verbs want them although English does not.',
    content: `# Indirect object pronouns: mi, ti, gli, le

*Scrivo a mia madre* (I'm writing to my mother) contains the little word *a*. When a person comes with *a*, the pronoun that replaces them is an **indirect** one: ***Le** scrivo.* (I'm writing to her.)

## Compare the two sets

Only the third person is different, so concentrate on that part of the table.

| English | Direct | Indirect |
| --- | --- | --- |
| me, to me | *mi* | *mi* |
| you, to you | *ti* | *ti* |
| him, to him | *lo* | ***gli*** |
| her, to her | *la* | ***le*** |
| us, to us | *ci* | *ci* |
| you, to you (plural) | *vi* | *vi* |
| them, to them | *li, le* | ***gli*** |

For "to them" careful writers also use *loro*, placed after the verb: *Ho scritto loro.* In daily speech *gli* is normal for men and women: *Gli ho scritto.* (I wrote to them.)

The polite form is *Le*: *Le posso offrire un caffè?* (May I offer you a coffee?)

## Verbs that want a person with a

Some are obvious: *dare* (give), *dire* (say), *scrivere* (write), *mandare* (send), *regalare* (give as a present), *portare* (bring), *spiegare* (explain).

Others surprise English speakers, because English has no *to*:

| Verb | Example |
| --- | --- |
| *telefonare a* | *Gli telefono.* (I'll phone him.) |
| *chiedere a* | *Le chiedo il numero.* (I'll ask her for the number.) |
| *rispondere a* | *Non gli rispondo.* (I'm not answering him.) |
| *insegnare a* | *Le insegno l'inglese.* (I teach her English.) |
| *voler bene a* | *Ti voglio bene.* (I love you, to family and friends.) |

*Chiamare*, on the other hand, is direct. *Lo chiamo* and *gli telefono* mean the same thing.

## Position

The same as for direct pronouns: before the conjugated verb, or attached to an infinitive.

- *Non gli dico niente.* (I'm not telling him anything.)
- *Vorrei parlar**le**.* (I'd like to speak to her.)
- *Le devo dare una risposta* or *Devo dar**le** una risposta.* (I have to give her an answer.)

## No agreement in the past

Here the participle stays in *-o*. That is a good way of telling the two *le* apart:

- *Le ho scritt**o**.* (I wrote to her.) Indirect.
- *Le ho scritt**e**.* (I wrote them, for example the letters.) Direct.

## For emphasis: a lui, a lei

To contrast people use *a* with the strong forms *me, te, lui, lei, noi, voi, loro*: *Lo dico a te, non a lui.* (I'm telling you, not him.) After other prepositions you need these forms anyway: *con me, per lei, senza di te* (with me, for her, without you).

## Typical mistakes

- *La telefono* should be *le telefono*.
- *Gli* for one woman. You will hear it in casual speech, but say and write *le*.
- *Ho detto lui* should be *gli ho detto* (I told him).

When you learn a verb, learn whether its person comes with *a*. If so, *gli* and *le* are right; if not, it's *lo* and *la*. English can't tell you, the Italian verb can.
`,
  },
  {
    title: 'Two pronouns at once',
    level: 'Intermediate',
    introduction:
      '"Give it to me" has two pronouns, and Italian puts them side by side before the verb. They change shape a little when they meet. One table shows every combination.',
    content: `# Two pronouns at once: me lo, te la, glielo

*Mi presti la bici?* (Will you lend me your bike?) *Sì, **te la** presto.* (Yes, I'll lend it to you.) In three short words there is a receiver, a thing and an action.

## First the person, then the thing

The order is always the same: **to whom**, then **what**. On contact *mi, ti, ci, vi* turn their *i* into *e*.

| | lo | la | li | le |
| --- | --- | --- | --- | --- |
| mi | *me lo* | *me la* | *me li* | *me le* |
| ti | *te lo* | *te la* | *te li* | *te le* |
| gli, le | *glielo* | *gliela* | *glieli* | *gliele* |
| ci | *ce lo* | *ce la* | *ce li* | *ce le* |
| vi | *ve lo* | *ve la* | *ve li* | *ve le* |

The third person is written as **one word**, and *glielo* serves for "to him", "to her", "to them" and polite "to you". Context does the rest.

- *Hai dato le chiavi a Sara? Sì, gliele ho date.* (Did you give Sara the keys? Yes, I gave them to her.)
- *Signora, il conto? Glielo porto subito.* (Madam, the check? I'll bring it to you at once.)

The same thing happens with *ne* (of it, of them): *me ne, te ne, gliene, ce ne, ve ne*. *Quante mele vuole? Me ne dia sei.* (How many apples would you like? Give me six.)

## Reflexive verbs join in

When you wash your hands, the hands can become a pronoun too: *Ti sei lavato le mani? Sì, **me le** sono lavate.* (Have you washed your hands? Yes, I have.)

*Si* becomes *se*: *Se lo mette.* (He puts it on.)

## In front or attached

The pair never separates. It goes before the conjugated verb or onto the infinitive:

- *Te lo voglio dire.*
- *Voglio dir**telo**.* (I want to tell you.)

Attached pairs are written in one word: *dirmelo, portarcela, spiegarglielo*.

## And the past?

The participle agrees with the **thing**, since that is the direct object:

| Thing | Sentence |
| --- | --- |
| *il libro* | *Me l'ha regalato Ugo.* |
| *la borsa* | *Me l'ha regalata Ugo.* |
| *i fiori* | *Me li ha regalati Ugo.* |
| *le rose* | *Me le ha regalate Ugo.* |

(Ugo gave it to me, gave them to me.)

## Phrases worth having ready

- *Me lo dici?* (Will you tell me?)
- *Te l'ho detto!* (I told you so!)
- *Ce la fai?* (Can you manage?)
- *Me lo può ripetere?* (Could you repeat that for me?)

## Borrowing between neighbors

*Mi presti l'aspirapolvere?* (Will you lend me the vacuum cleaner?)

*Certo, te lo porto stasera. Quando me lo ridai?* (Sure, I'll bring it to you tonight. When will you give it back to me?)

*Te lo ridò domani. E le sedie di Carla?* (I'll give it back tomorrow. And Carla's chairs?)

*Gliele ho già restituite.* (I've already returned them to her.)

## Where learners trip

- *Lo mi dai* copies the English order "it to me". Person first: *me lo dai*.
- *Mi lo dai* forgets the change from *i* to *e*.
- *Le lo do* doesn't exist. To her as well as to him it is *glielo do*.

Don't try to calculate these pairs while talking. Repeat four model phrases until they run by themselves: *me lo dai, te lo do, glielo dico, ce li porta*. All others are variations of these.
`,
  },
  {
    title: 'The many lives of ci',
    level: 'Intermediate',
    introduction:
      'Besides meaning "us", ci replaces places and phrases with a, in, su or con. It also turns up in everyday verbs such as volerci and metterci, which tell how long something takes.',
    content: `# The many lives of ci: there, about it, with it

You know *ci* from *c'è* and from *ci vediamo*. It has a third talent: it saves you from repeating a place or a whole phrase.

## Ci for a place

English can simply drop the place: *Are you going to the party? Yes, I'm going.* Italian wants a reminder of it.

- *Vai spesso a Venezia? Sì, **ci** vado ogni anno.* (Do you often go to Venice? Yes, I go every year.)
- *Sei mai stata in Sardegna? No, non **ci** sono mai stata.* (Have you ever been to Sardinia? No, I've never been there.)
- *Come vai in ufficio? **Ci** vado a piedi.* (How do you get to the office? I walk.)

If you stress the place, use *lì* or *là* instead: *Mettilo lì!* (Put it there!)

## Ci for a, in, su, con plus a thing

Certain verbs are followed by a preposition. *Ci* swallows the preposition and the thing together.

| Verb | Full phrase | With ci |
| --- | --- | --- |
| *pensare a* | *Penso al lavoro.* | *Ci penso.* |
| *credere a* | *Credo a questa storia.* | *Ci credo.* |
| *contare su* | *Conto sul tuo aiuto.* | *Ci conto.* |
| *riuscire a* | *Riesco a dormire.* | *Ci riesco.* |
| *giocare con* | *Gioco con la palla.* | *Ci gioco.* |

(I'm thinking about work. I believe this story. I'm counting on your help. I manage to sleep. I play with the ball.)

For people with *a*, use *gli* or *le* or a strong pronoun: *Penso a lei.* (I'm thinking of her.)

## How long does it take?

**Volerci** is impersonal: "it takes". It agrees with the time.

- *Ci vuole un'ora.* (It takes one hour.)
- *Ci vogliono due ore.* (It takes two hours.)

**Metterci** has a person: "I take".

- *Quanto ci metti?* (How long does it take you?)
- *Ci metto venti minuti in bici.* (It takes me twenty minutes by bike.)

*Volerci* also works for things you need: *Per la torta ci vogliono tre uova.* (You need three eggs for the cake.) In the past it takes *essere*: *Ci sono volute tre ore.* (It took three hours.)

## Other verbs with a built-in ci

| Verb | Meaning | Example |
| --- | --- | --- |
| *vederci* | be able to see | *Non ci vedo bene.* |
| *sentirci* | be able to hear | *Mio nonno non ci sente.* |
| *averci* (spoken) | have | *Ce l'ho.* (I've got it.) |
| *entrarci* | be relevant | *Che c'entra?* |

*Che c'entra?* is a lovely way to say "What has that got to do with it?".

## Position

*Ci* stands where all small pronouns stand: *Non ci vado. Voglio andar**ci**.* Before *lo, la, li, le, ne* it becomes *ce*.

## Errors to avoid

- *Sì, vado* as an answer to *Vai al mercato?* sounds unfinished. Say *Sì, ci vado*.
- *Ci vuole due ore*: two hours are plural, so *ci vogliono*.
- *Prendo due ore* for "it takes me two hours". Use *ci metto*.

Whenever you want to repeat a place, or a thing after *a, in, su* or *con*, let *ci* carry it. For durations, remember the pair: *ci vuole* for everybody, *ci metto* for me.
`,
  },
  {
    title: 'The little word ne',
    level: 'Intermediate',
    introduction:
      'When you answer "I will take two", Italian adds a tiny word that means "of them". Ne belongs to every quantity without a noun, and it replaces phrases with di and some with da.',
    content: `# Ne: of it, of them, about it

*Quanti fratelli hai? **Ne** ho due.* (How many brothers do you have? I have two.) English is happy with *two*. Italian insists on "of them", and that is *ne*.

## With quantities

Use *ne* when a number or an amount stands without its noun.

| Question | Answer |
| --- | --- |
| *Quante mele vuole?* | *Ne vorrei cinque.* |
| *Hai dei nemici?* | *Non ne ho nessuno.* |
| *Vuoi del vino?* | *Sì, ne prendo un po'.* |
| *Ci sono turisti?* | *Ce ne sono molti.* |

(How many apples would you like? I'd like five. Do you have any enemies? I have none. Do you want some wine? Yes, I'll have a little. Are there any tourists? There are lots.)

The amount agrees with the hidden noun: *molti* for tourists, *molte* for apples.

If you mean **all** of something, there is no part of it, so use a direct pronoun: *Le mele? Le prendo tutte.* (The apples? I'll take them all.) Compare *Ne prendo tre.* (I'll take three.)

## With di: about it

Many verbs and expressions are followed by *di*. *Ne* replaces *di* and what follows.

- *parlare di*: *Ne parliamo domani.* (Let's talk about it tomorrow.)
- *avere bisogno di*: *Prendi l'ombrello, ne hai bisogno.* (Take the umbrella, you need it.)
- *avere voglia di*: *Un gelato? Non ne ho voglia.* (An ice cream? I don't feel like one.)
- *essere sicuro di*: *Ne sei sicura?* (Are you sure about it?)
- *pensare di*, for opinions: *Che ne pensi?* (What do you think of it?)

Compare the last one with *Ci penso* (I'm thinking about it), which comes from *pensare a*.

## With da: from there, out of it

*È entrato in banca e ne è uscito dopo un minuto.* (He went into the bank and came out after a minute.) This use is more common in writing.

## Agreement in the past

With a quantity, the participle agrees with the noun you don't say:

- *Quante foto hai fatto? Ne ho fatt**e** cento.* (How many photos did you take? I took a hundred.)
- *Quanti caffè hai bevuto? Ne ho bevut**i** tre.* (How many coffees did you have? I had three.)

When *ne* means "about it", there is no agreement: *Ne abbiamo parlato.* (We talked about it.)

## Phrases with a fixed ne

| Italian | English |
| --- | --- |
| *Me ne vado.* | I'm leaving. |
| *Non ne posso più!* | I can't take it anymore! |
| *Ne vale la pena.* | It's worth it. |
| *Quanti ne abbiamo oggi?* | What's the date today? |

## At the fruit stand

*Vorrei delle pesche. Sono mature?* (I'd like some peaches. Are they ripe?)

*Maturissime! Quante ne vuole?* (Very ripe! How many would you like?)

*Ne prendo un chilo. E dei fichi, ne avete?* (I'll take a kilo. And figs, do you have any?)

*No, oggi non ne abbiamo.* (No, we don't have any today.)

## Learners' mistakes

- *Ho due* as an answer. It leaves Italians waiting for the noun: *ne ho due*.
- *Ne ho due fratelli.* If the noun is there, *ne* goes.
- *Parlo di lo* is impossible. Say *ne parlo*.

Two questions will lead you to *ne*: am I giving an amount without the noun? Is there a *di* phrase that I don't want to repeat? If either answer is yes, put *ne* before the verb.
`,
  },
  {
    title: 'The imperfect',
    level: 'Intermediate',
    introduction:
      'Childhood memories, old habits, the weather on that day: the imperfetto describes the past without saying when it ended. It is the most regular tense in Italian.',
    content: `# The imperfect: how things used to be

*Da bambina **abitavo** in campagna e **avevo** un cane.* (As a child I lived in the country and had a dog.) No event, no beginning, no end: just a picture from the past. That is the job of the *imperfetto*.

## Take off -re, add one set of endings

The endings are the same for all verbs. Only the vowel before them differs.

| Person | parlare | vedere | dormire |
| --- | --- | --- | --- |
| io | *parlavo* | *vedevo* | *dormivo* |
| tu | *parlavi* | *vedevi* | *dormivi* |
| lui, lei | *parlava* | *vedeva* | *dormiva* |
| noi | *parlavamo* | *vedevamo* | *dormivamo* |
| voi | *parlavate* | *vedevate* | *dormivate* |
| loro | *parlavano* | *vedevano* | *dormivano* |

The stress: *par-LA-vo*, *par-la-VA-mo*, *par-LA-va-no*. Verbs with *-isc-* in the present are regular here: *capivo, finivo*.

## The few irregular ones

**Essere** stands alone: *ero, eri, era, eravamo, eravate, erano*.

Four others go back to an older, longer stem and are then regular:

| Verb | Stem | Form |
| --- | --- | --- |
| *fare* | *face-* | *facevo* |
| *dire* | *dice-* | *dicevo* |
| *bere* | *beve-* | *bevevo* |
| *tradurre* (translate) | *traduce-* | *traducevo* |

## What it is for

1. **Habits:** *Ogni estate andavamo al mare.* (Every summer we used to go to the beach.)
2. **Descriptions:** *La casa era piccola, ma aveva un bel giardino.* (The house was small, but it had a lovely garden.)
3. **States of mind and body:** *Ero stanco e non volevo uscire.* (I was tired and didn't want to go out.)
4. **Age, time, weather:** *Avevo sei anni. Erano le due. Pioveva.* (I was six. It was two o'clock. It was raining.)
5. **Something in progress:** *Che facevi ieri alle otto?* (What were you doing at eight yesterday?)

Words that often come with it: *sempre* (always), *di solito* (usually), *ogni giorno* (every day), *da piccolo* (as a child), *mentre* (while).

## Two extra uses in conversation

**Politeness:** *Volevo chiedere un'informazione.* (I wanted to ask for some information.) The past tense makes the request softer, as in English.

**Since when, in the past:** *Lavoravo lì da due anni.* (I had been working there for two years.) As with the present, *da* gives the length of time.

## Would and used to

English *would* can describe a habit: *On Sundays we would visit Grandma.* Don't use the Italian conditional for this. It is simply *La domenica andavamo dalla nonna.*

## Then and now

| Then | Now |
| --- | --- |
| *Prendevo l'autobus.* | *Vado in bici.* |
| *Non mi piaceva il caffè.* | *Ne bevo tre al giorno.* |
| *Abitavamo in centro.* | *Abitiamo fuori città.* |

(I used to take the bus, I go by bike. I didn't like coffee, I drink three a day. We lived in the center, we live outside the city.)

## Easy slips

- *Io era*: the *io* form ends in *-o*, so *io ero*.
- *Sono stato stanco quando ero bambino* for a general description. Background wants *ero*.

The imperfect is a painter, not a reporter. If you are filling in the scenery, the mood or the routine, drop the *-re*, add *-vo, -vi, -va*, and paint on.
`,
  },
  {
    title: 'Which past tense?',
    level: 'Intermediate',
    introduction:
      'A story needs both past tenses: one for what was going on, one for what happened. Learn to hear the difference, and see how a few verbs change their meaning with the tense.',
    content: `# Imperfect or passato prossimo? Scene and event

Imagine a movie. The camera shows a street: it is raining, people are hurrying home. Suddenly a car stops. The rain and the people are *imperfetto*; the car that stops is *passato prossimo*.

*Pioveva e la gente correva a casa. All'improvviso una macchina **si è fermata**.*

## The basic contrast

| Imperfetto | Passato prossimo |
| --- | --- |
| was going on | happened |
| no visible end | finished |
| used to, was doing | did, has done |
| *mentre, di solito, sempre* | *ieri, poi, a un tratto* |

## Three patterns

**1. Background and interruption.** *Dormivo quando ha suonato il telefono.* (I was sleeping when the phone rang.)

**2. Two things going on side by side.** *Mentre cucinavo, ascoltavo la radio.* (While I was cooking, I was listening to the radio.) After *mentre*, "while", you need the imperfect.

**3. One event after another.** *Sono entrata, ho acceso la luce e ho visto il gatto sul tavolo.* (I came in, switched on the light and saw the cat on the table.)

## A limit closes the action

If you say exactly **how long** or **how many times**, the action is complete, however long it took:

- *Ho abitato a Torino per dieci anni.* (I lived in Turin for ten years.)
- *L'anno scorso siamo andati al mare tre volte.* (Last year we went to the beach three times.)

Without the limit, the imperfect returns: *Quando ero studente, abitavo a Torino.* (When I was a student, I lived in Turin.)

## Verbs that change their meaning

| Verb | Imperfetto | Passato prossimo |
| --- | --- | --- |
| *sapere* | *sapevo*: I knew | *ho saputo*: I found out |
| *conoscere* | *conoscevo*: I knew | *ho conosciuto*: I met |
| *dovere* | *dovevo*: I was supposed to | *ho dovuto*: I had to, and did |
| *potere* | *potevo*: I could | *ho potuto*: I was able to, and did |
| *volere* | *volevo*: I wanted to | *ho voluto*: I insisted on |

- *Non lo sapevo. L'ho saputo da Carla.* (I didn't know. I found out from Carla.)
- *Dovevo studiare, ma sono uscito.* (I was supposed to study, but I went out.)

## Read a little story

*Era una bella mattina e non avevo voglia di lavorare. Ho preso la bici e sono andata al lago. C'erano poche persone. Mentre leggevo, un cane mi ha rubato il panino!*

(It was a lovely morning and I didn't feel like working. I took my bike and went to the lake. There were few people. While I was reading, a dog stole my sandwich!)

Take the *passato prossimo* verbs alone and you still have a plot. Take the imperfects alone and you have only a landscape.

## Where English misleads you

The English simple past serves for both: *I worked* can be *lavoravo* or *ho lavorato*. So don't translate the form. Ask: could I say *used to* or *was working*? Then it is the imperfect.

In every past sentence decide what the verb is doing: setting the scene or moving the story on. The scene is *-vo*, the next step of the story is *ho* or *sono* with a participle.
`,
  },
];
