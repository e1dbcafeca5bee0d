/*
 * Supplies seven beginner lessons on Italian grammar, written in English, as one exported constant
 * array. The module has no functions and computes nothing: the array is built once when the module
 * loads, and importers share that same instance. Each entry pairs a short plain-text introduction
 * with a long Markdown body that opens with its own top-level heading, worded differently from the
 * entry's title, so editing one leaves the other as it was. The lessons run from numbers, through
 * clock times that rely on those numbers, to irregular verbs, negation, modal verbs, possessives
 * and demonstratives. The type import is erased on compilation and only checks the shape of the
 * entries.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Each body is a template literal, so its line breaks and leading spaces are part of the text. The
 * lines stay flush left because Markdown reads four spaces of indentation after a blank line as a
 * code block. A backtick inside a lesson would end the string, and a dollar sign followed by an
 * opening brace would start an interpolation; both need a backslash. Blank lines keep dialogue
 * turns as separate paragraphs. Table rows must match their divider: the four-verb table has an
 * empty corner cell plus four verbs, hence five divider cells. Introductions are single-quoted, so
 * an apostrophe there needs escaping.
 */
export const beginner3: GrammarTopic[] = [
  {
    title: 'Numbers and prices',
    level: 'Beginner',
    introduction:
      'Count, pay and give your phone number. Italian numbers are built like a construction kit, with a few vowels that disappear where two parts meet.',
    content: `# Numbers from zero to a million, and prices

At the market, at the station, on the phone: numbers come at you quickly. The good news is that after twenty almost everything is assembled from parts you know.

## Zero to nineteen

| 0 to 4 | 5 to 9 | 10 to 14 | 15 to 19 |
| --- | --- | --- | --- |
| *zero* | *cinque* | *dieci* | *quindici* |
| *uno* | *sei* | *undici* | *sedici* |
| *due* | *sette* | *dodici* | *diciassette* |
| *tre* | *otto* | *tredici* | *diciotto* |
| *quattro* | *nove* | *quattordici* | *diciannove* |

Up to sixteen the small number comes first (*quin-dici*), from seventeen on it comes last (*dici-otto*).

## The tens

*Venti* (20), *trenta* (30), *quaranta* (40), *cinquanta* (50), *sessanta* (60), *settanta* (70), *ottanta* (80), *novanta* (90).

Join the unit in one word: *ventidue* (22), *quarantasei* (46). Two details:

- Before *uno* and *otto* the ten loses its last vowel: *ventuno* (21), *trentotto* (38).
- *Tre* at the end gets an accent: *ventitré* (23), *cinquantatré* (53).

## Hundreds and thousands

| Number | Italian |
| --- | --- |
| 100 | *cento* |
| 200 | *duecento* |
| 365 | *trecentosessantacinque* |
| 1.000 | *mille* |
| 2.000 | *duemila* |
| 1.000.000 | *un milione* |

*Cento* never changes, *mille* becomes *mila* in the plural. There is no "one" and no "and": *centodieci* is one hundred and ten. *Milione* is a noun and takes *di* when a noun follows directly: *un milione di euro*.

Italian writes the point and the comma the other way around: **1.500** is fifteen hundred, **1,50** is one and a half.

## Paying

- *Quanto costa?* (How much is it?) *Quanto costano le mele?* (How much are the apples?)
- *Tre euro e cinquanta.* (Three euros fifty.)
- *Il conto, per favore.* (The check, please.)

*Euro* has no plural form: *un euro, venti euro*. *Centesimo* has one: *dieci centesimi* (ten cents).

## First, second, third

*Primo, secondo, terzo, quarto, quinto, sesto, settimo, ottavo, nono, decimo.* They are adjectives and agree: *il terzo giorno* (the third day), *la seconda strada a destra* (the second street on the right). From eleven on, drop the last vowel and add *-esimo*: *undicesimo, ventesimo*.

## On the phone

Italians read phone numbers digit by digit or in pairs, and a pause helps more than speed:

*Qual è il tuo numero?* (What's your number?)

*Tre quattro sette, ventidue, zero otto, novantuno.* (347 22 08 91.)

*Può ripetere, per favore?* (Can you repeat that, please?)

For sums, *più* is plus, *meno* minus, *per* times and *diviso* divided by: *Due più due fa quattro.* (Two plus two is four.)

## Slips to avoid

- *Uno caffè*: before a noun *uno* behaves like the article, so *un caffè, una birra*.
- Mixing up *sessanta* (60) and *settanta* (70). Listen for the *s* or the *t* in the middle.

Learn the first twenty by heart and the tens as a song; the rest is gluing. Drop a vowel before *uno* and *otto*, add an accent to a final *tré*, and every price tag is readable.
`,
  },
  {
    title: 'What time is it?',
    level: 'Beginner',
    introduction:
      'Make an appointment without missing it: how to tell the time, say "at" and "from ... to", name the days and months, and give the date.',
    content: `# What time is it? Hours, days and dates

*Ci vediamo sabato alle otto!* (See you on Saturday at eight!) For a sentence like this you need the hours, the days and one small preposition.

## Telling the time

Ask *Che ore sono?* or *Che ora è?* Both are correct. The answer is plural, because hours are: *Sono le tre.* (It's three o'clock.) Only three answers are singular: *È l'una* (one o'clock), *È mezzogiorno* (noon), *È mezzanotte* (midnight).

| Clock | Italian |
| --- | --- |
| 4:00 | *Sono le quattro.* |
| 4:10 | *Sono le quattro e dieci.* |
| 4:15 | *Sono le quattro e un quarto.* |
| 4:30 | *Sono le quattro e mezza.* |
| 4:45 | *Sono le cinque meno un quarto.* |
| 4:50 | *Sono le cinque meno dieci.* |

*E* adds minutes, *meno* takes them away from the next hour. Timetables use the 24-hour clock: *Il treno parte alle 16.45*, said *alle sedici e quarantacinque*.

## At what time?

*At* is *a* joined to the article:

- *A che ora mangiamo?* (What time are we eating?) *Alle otto.* (At eight.)
- *all'una* (at one), *a mezzogiorno* (at noon)
- *dalle nove alle cinque* (from nine to five)
- *verso le sei* (around six)

Add *di mattina*, *di pomeriggio*, *di sera* or *di notte* if it isn't clear: *le sette di mattina* (seven in the morning).

## Days and months

The week begins on Monday: *lunedì, martedì, mercoledì, giovedì, venerdì, sabato, domenica*. All are masculine except *domenica*. There is no word for *on*:

- *Venerdì vado a Torino.* (I'm going to Turin on Friday.)
- *La domenica dormo.* (On Sundays I sleep.)

The months: *gennaio, febbraio, marzo, aprile, maggio, giugno, luglio, agosto, settembre, ottobre, novembre, dicembre*. "In" is *a* or *in*: *a maggio, in maggio*.

Days and months are written with a small letter.

## The date

Use *il*, the plain number, then the month. Only the first of the month is an ordinal.

| Question | Answer |
| --- | --- |
| *Quanti ne abbiamo oggi?* | *Ne abbiamo dodici.* |
| *Che giorno è?* | *È il 12 marzo.* |
| *Quando è la festa?* | *Il primo maggio.* |

(What's the date today? It's the twelfth. What day is it? It's March 12. When is the party? On May 1st.)

Years take the article too: *Sono nata nel 1998.* (I was born in 1998.)

## Making an appointment

*Sei libera giovedì?* (Are you free on Thursday?)

*Giovedì no, lavoro fino alle sette. Venerdì?* (Not Thursday, I'm working until seven. Friday?)

*Va bene. A che ora?* (All right. What time?)

*Alle otto e un quarto, davanti al cinema.* (At a quarter past eight, in front of the movie theater.)

Useful companions are *oggi* (today), *domani* (tomorrow), *dopodomani* (the day after tomorrow), *presto* (early) and *tardi* (late).

## Easy to get wrong

- *Su lunedì* for "on Monday". Days have no preposition: just *lunedì*.
- Written dates put the day first: 5/7 is the fifth of July.
- *È le tre* is a classic slip. Three hours are plural: *sono le tre*.

Remember the pair *sono le* (it is) and *alle* (at). Put a number behind either of them and you will be on time.
`,
  },
  {
    title: 'Andare, fare, venire',
    level: 'Beginner',
    introduction:
      'The most used verbs are the least regular ones. Seven of them, from andare to uscire, will let you talk about going, coming, doing, giving, saying and how you feel.',
    content: `# Irregular verbs you need daily: andare, fare, venire

Words that are used all the time wear down like old steps. That is why English has *go* and *went*, and why Italian has *vado* and *andiamo*. There are not many such verbs, but no day passes without them.

## Four short ones in -are

| | andare (go) | fare (do, make) | stare (stay, be) | dare (give) |
| --- | --- | --- | --- | --- |
| io | *vado* | *faccio* | *sto* | *do* |
| tu | *vai* | *fai* | *stai* | *dai* |
| lui, lei | *va* | *fa* | *sta* | *dà* |
| noi | *andiamo* | *facciamo* | *stiamo* | *diamo* |
| voi | *andate* | *fate* | *state* | *date* |
| loro | *vanno* | *fanno* | *stanno* | *danno* |

Read the rows, not only the columns: *vai, fai, stai, dai* rhyme, and so do *vanno, fanno, stanno, danno*.

## Three in -ire

| | venire (come) | uscire (go out) | dire (say) |
| --- | --- | --- | --- |
| io | *vengo* | *esco* | *dico* |
| tu | *vieni* | *esci* | *dici* |
| lui, lei | *viene* | *esce* | *dice* |
| noi | *veniamo* | *usciamo* | *diciamo* |
| voi | *venite* | *uscite* | *dite* |
| loro | *vengono* | *escono* | *dicono* |

## What they do besides their dictionary meaning

**Fare** is a jack of all trades: *fare colazione* (have breakfast), *fare la spesa* (buy groceries), *fare una foto* (take a photo), *fare una domanda* (ask a question). It also makes the weather: *Fa freddo.* (It's cold.)

**Stare** asks after your health: *Come stai? Sto bene.* (How are you? I'm fine.) It also means staying: *Sto a casa.* (I'm staying at home.) For who and what you are, keep *essere*.

**Andare** takes *a* before another verb: *Vado a dormire.* (I'm going to bed.) This is real movement, not the English future *I'm going to*.

## Coming or going?

*Venire* is movement toward the speaker or the listener, or joining them:

- *Vieni al cinema con noi?* (Are you coming to the movies with us?)
- *Sì, vengo!* (Yes, I'm coming!)
- *Stasera andiamo al mare.* (We're going to the beach tonight.)

## A phone call

*Ciao, che fai stasera?* (Hi, what are you doing tonight?)

*Esco con Giulia, andiamo a mangiare una pizza. Vieni anche tu?* (I'm going out with Giulia, we're going for a pizza. Are you coming too?)

*Volentieri! Ma Marco sta male e non viene.* (Gladly! But Marco is sick and isn't coming.)

*Che dici, alle otto?* (What do you say, at eight?)

## Often confused

- *Sono bene* for "I'm fine". Health goes with *stare*: *sto bene*.
- *Prendere una foto* is English in disguise. Photos are *made*: *fare una foto*.
- *Dà* (gives) has an accent, to tell it from *da* (from). *Va, fa* and *sta* have none.

Learn two verbs a day, always in little sentences: *Vado a casa. Che fai? Esco alle otto.* After a week the irregular forms will feel more natural than the regular ones.
`,
  },
  {
    title: 'Saying no',
    level: 'Beginner',
    introduction:
      'One small word before the verb makes a sentence negative. For "nothing", "nobody", "never" and "no longer" Italian uses two negatives together, and they do not cancel each other out.',
    content: `# Saying no: non, niente, nessuno, mai, più

At school you may have been told that *I don't know nothing* is wrong. In Italian exactly that is right: *Non so niente.*

## The simple no

*Non* stands directly before the verb. There is no *don't* or *doesn't*.

- *Non mangio carne.* (I don't eat meat.)
- *Il negozio non è aperto.* (The shop isn't open.)

As an answer "no" is *no*, and "not" in *not me* or *not today* is *non* or a final *no*: *Non oggi. Io no.* (Not today. Not me.)

## Non plus a partner

Put *non* before the verb and the second word after it.

| Pair | Meaning | Example |
| --- | --- | --- |
| *non ... niente* | nothing | *Non vedo niente.* |
| *non ... nessuno* | nobody | *Non conosco nessuno.* |
| *non ... mai* | never | *Non bevo mai caffè.* |
| *non ... più* | no longer | *Non abito più qui.* |
| *non ... ancora* | not yet | *Non è ancora pronto.* |

(I don't see anything. I don't know anybody. I never drink coffee. I don't live here anymore. It isn't ready yet.)

*Nulla* is another word for *niente*. You can even stack them: *Non dice mai niente a nessuno.* (He never says anything to anyone.)

## When the partner goes first

If *nessuno* or *niente* stands **before** the verb, *non* disappears:

- *Nessuno parla inglese.* (Nobody speaks English.)
- *Niente è gratis.* (Nothing is free.)

One negative must always stand before the verb; that is the whole logic.

## Neither, nor, not even

- *Non bevo né vino né birra.* (I drink neither wine nor beer.)
- *Non ho fame. Neanch'io.* (I'm not hungry. Neither am I.)
- *Non ho neanche un euro.* (I don't even have one euro.)

To agree with a positive sentence use *anche*: *Ho fame. Anch'io!* (I'm hungry. Me too!)

## Nessuno before a noun

It means "no, not a single" and changes like *uno*: *Non c'è nessun problema.* (There's no problem at all.) *Non ho nessuna fretta.* (I'm in no hurry at all.) The noun is singular.

## How often?

The opposite of *mai* is *sempre* (always). Between them lie *spesso* (often), *qualche volta* (sometimes) and *raramente* (rarely). They usually follow the verb: *Mangio sempre a casa.* (I always eat at home.)

## Refusing politely

A bare *no* can sound harsh. Soften it:

- *No, grazie, sono a posto.* (No thanks, I'm fine.)
- *Mi dispiace, non posso.* (I'm sorry, I can't.)
- *Purtroppo non ho tempo.* (Unfortunately I don't have time.)
- *Non importa.* (It doesn't matter.)
- *Non ancora.* (Not yet.)

And if you do want to be firm: *Assolutamente no!* (Absolutely not!)

## What to watch

- *Io mai bevo caffè* copies the English order. Say *Non bevo mai caffè*.
- In a question *mai* alone means "ever": *Vai mai a teatro?* (Do you ever go to the theater?)

Two negatives make a stronger no, never a yes. Start with *non*, say the verb, and let *niente, nessuno, mai* or *più* finish the thought.
`,
  },
  {
    title: 'Want, can, must, know',
    level: 'Beginner',
    introduction:
      'Four irregular verbs that stand before another verb and open up a great deal: wishes, permission, duties and skills. Includes the difference between potere and sapere, and sapere and conoscere.',
    content: `# Want, can, must, know: volere, potere, dovere, sapere

*Posso pagare con la carta?* (Can I pay by card?) One form of *potere*, one infinitive, and the job is done. The second verb never changes, so these four let you use hundreds of verbs you haven't learned to conjugate yet.

| | volere | potere | dovere | sapere |
| --- | --- | --- | --- | --- |
| io | *voglio* | *posso* | *devo* | *so* |
| tu | *vuoi* | *puoi* | *devi* | *sai* |
| lui, lei | *vuole* | *può* | *deve* | *sa* |
| noi | *vogliamo* | *possiamo* | *dobbiamo* | *sappiamo* |
| voi | *volete* | *potete* | *dovete* | *sapete* |
| loro | *vogliono* | *possono* | *devono* | *sanno* |

The infinitive follows directly, with nothing in between: *Voglio dormire.* (I want **to** sleep.)

## Volere: wishes

- *Vuoi venire con noi?* (Do you want to come with us?)
- *Vogliamo un tavolo fuori.* (We want a table outside.)

For a polite request replace *voglio* with **vorrei**: *Vorrei un caffè.* (I'd like a coffee.) In a shop *voglio* sounds like a child's order.

## Dovere: duties

- *Devo andare.* (I have to go.)
- *Dovete cambiare a Bologna.* (You have to change in Bologna.)

*Non devi pagare* can mean "you mustn't pay" or "you don't have to pay". To make the second meaning clear, say *Non c'è bisogno di pagare.*

## Can: potere or sapere?

English *can* hides two ideas.

| Idea | Verb | Example |
| --- | --- | --- |
| It's possible or allowed | potere | *Oggi non posso nuotare, ho la febbre.* |
| I have learned how | sapere | *Non so nuotare.* |

(I can't swim today, I have a fever. I can't swim, I never learned.)

So "Can you cook?" is *Sai cucinare?*, and "Can you cook tonight?" is *Puoi cucinare tu stasera?*

## To know: sapere or conoscere?

**Sapere** is for facts and information: *Sai dov'è Luca?* (Do you know where Luca is?) *Non lo so.* (I don't know.)

**Conoscere** is for people and places you are familiar with: *Conosco Luca.* (I know Luca.) *Conosci Venezia?* (Do you know Venice?) It is regular: *conosco, conosci, conosce, conosciamo, conoscete, conoscono*.

## Asking for permission and help

Three openings cover most situations, from shop to train compartment:

- *Posso...?* asks for permission: *Posso entrare?* (May I come in?)
- *Puoi...?* or polite *Può...?* asks for a favor: *Può parlare più lentamente?* (Can you speak more slowly?)
- *Si può...?* asks whether a thing is allowed at all: *Si può fumare qui?* (Is smoking allowed here?)

Put simply: *voglio* wishes, *posso* is free to, *devo* is obliged to, *so* has learned to. Choose one, add any infinitive, and you have a complete sentence.
`,
  },
  {
    title: 'My, your, his, her',
    level: 'Beginner',
    introduction:
      'Italian says "the my car", and the possessive agrees with the thing owned, not with the owner. Close relatives in the singular are the famous exception.',
    content: `# My, your, his, her: possessives and the family rule

*La mia macchina*, literally "the my car". The article belongs to the possessive like a shoe to a foot, and both agree with what is owned.

| Owner | m. sing. | f. sing. | m. plural | f. plural |
| --- | --- | --- | --- | --- |
| my | *il mio* | *la mia* | *i miei* | *le mie* |
| your (tu) | *il tuo* | *la tua* | *i tuoi* | *le tue* |
| his, her, its | *il suo* | *la sua* | *i suoi* | *le sue* |
| our | *il nostro* | *la nostra* | *i nostri* | *le nostre* |
| your (voi) | *il vostro* | *la vostra* | *i vostri* | *le vostre* |
| their | *il loro* | *la loro* | *i loro* | *le loro* |

*Loro* never changes; only its article does. The polite "your" for *Lei* is *il Suo*.

## His or her? Italian doesn't say

*Il suo libro* can be his book or her book. It is *suo* because *libro* is masculine. *La sua borsa* can be his bag or her bag.

- *Marco cerca la sua borsa.* (Marco is looking for his bag.)
- *Anna cerca il suo telefono.* (Anna is looking for her phone.)

If it must be clear, use *di lui* or *di lei*, or a name: *il telefono di Anna* (Anna's phone). There is no apostrophe *s* in Italian.

## The family rule

With **one** close relative, drop the article:

- *mia madre* (my mother), *tuo fratello* (your brother), *suo marito* (her husband), *nostra figlia* (our daughter)

The article comes back in these cases:

| Case | Example |
| --- | --- |
| more than one | *i miei fratelli* (my brothers) |
| with *loro* | *il loro padre* (their father) |
| with a description | *la mia sorella maggiore* (my older sister) |
| pet forms | *la mia sorellina* (my little sister) |

With *mamma* and *papà* both ways are heard: *mia mamma* or *la mia mamma*. Friends and partners are not family in grammar: *il mio amico, la mia ragazza* (my girlfriend).

## Without a noun

After *essere*, "mine" and "yours" usually go without an article: *È tuo? Sì, è mio.* (Is it yours? Yes, it's mine.)

A few fixed phrases put the possessive last: *a casa mia* (at my place), *Mamma mia!*

## Less is more

When the owner is obvious, Italian leaves the possessive out, above all with the body and clothes: *Mi lavo le mani.* (I wash my hands.) *Prendo la giacca.* (I'm taking my jacket.)

## A family photo

*Questa è la mia famiglia. Mio padre si chiama Aldo e mia madre Rita. A destra ci sono i miei nonni con il loro cane. E questa è mia sorella con suo marito e i suoi due figli.*

(This is my family. My father's name is Aldo and my mother's Rita. On the right are my grandparents with their dog. And this is my sister with her husband and her two children.)

Each possessive obeys the rule: singular relatives bare, everything else with an article.

The short version: article plus possessive, both matching the thing. One single relative stands alone: *mia madre*, but *i miei genitori* (my parents).
`,
  },
  {
    title: 'This and that',
    level: 'Beginner',
    introduction:
      'Point at things near and far. Quello before a noun changes like the articles il, lo, la, and the adjective bello does exactly the same, so you get two for one.',
    content: `# This and that: questo, quello and the forms of bello

You are standing at the bakery and don't know the names of the cakes. No problem: *Vorrei questo, questo e quello!* (I'd like this one, this one and that one!)

## Questo: near me

*Questo* is an ordinary adjective in *-o*: *questo libro* (this book), *questa sera* (this evening), *questi guanti* (these gloves), *queste scarpe* (these shoes). Before a vowel it may be shortened in the singular: *quest'anno* (this year).

## Quello: over there

Before a noun *quello* copies the endings of the article "the". If you say *lo zaino*, you say *quello zaino*.

| Article | quello | bello |
| --- | --- | --- |
| *il libro* | *quel libro* | *un bel libro* |
| *lo specchio* | *quello specchio* | *un bello specchio* |
| *l'albero* | *quell'albero* | *un bell'albero* |
| *la casa* | *quella casa* | *una bella casa* |
| *i libri* | *quei libri* | *dei bei libri* |
| *gli alberi* | *quegli alberi* | *dei begli alberi* |
| *le case* | *quelle case* | *delle belle case* |

The third column is a bonus: **bello** (beautiful, nice) follows the same pattern when it stands **before** the noun.

## On their own

Without a noun both words are simple: *questo, questa, questi, queste* and *quello, quella, quelli, quelle*.

- *Quale giacca prendi? Quella.* (Which jacket are you taking? That one.)
- *Questi sono i miei, quelli sono i tuoi.* (These are mine, those are yours.)

So there are two plurals: *quei guanti* with the noun, *quelli* alone. The same is true for *bello*: *Che bei fiori!* (What beautiful flowers!), but *I fiori sono belli.* (The flowers are beautiful.)

## The one with, the one in

*Quello* is also how Italian says "the one":

- *Quale vino? Quello bianco.* (Which wine? The white one.)
- *Il mio ombrello è quello rosso.* (My umbrella is the red one.)
- *Chi è Sara? Quella con gli occhiali.* (Which one is Sara? The one with the glasses.)

Don't add *uno* here; "the red one" is never *il rosso uno*.

## This as an introduction

Present people with the form that fits them: *Questa è mia moglie, e questi sono i miei figli.* (This is my wife, and these are my children.)

To say "that's nice" about a situation, Italians often use no pronoun at all: *È vero.* (That's true.) *Che bello!* (How nice!)

## In the shop

*Quanto costa quella borsa?* (How much is that bag?)

*Quale, questa?* (Which one, this one?)

*No, quella verde, vicino a quegli stivali.* (No, the green one, next to those boots.)

*Ah, è una bella borsa. Costa ottanta euro.* (Ah, that's a nice bag. It costs eighty euros.)

When you hesitate, say the noun with its article first. *Gli* amici gives *quegli amici*, *i* ragazzi gives *quei ragazzi*. The article always knows the answer.
`,
  },
];
