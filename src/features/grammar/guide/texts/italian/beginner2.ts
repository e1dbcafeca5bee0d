/*
 * Continues the Italian beginner course with a second array of lessons in the same form, again
 * pure data. It starts with avere, which the closing lesson on essere in beginner1 already points
 * to for hunger and age, so the two arrays read naturally in that sequence. Within the array, the
 * lesson on -ere and -ire verbs assumes the endings of parlare from the one before it. The lesson
 * on surprising nouns assumes the -o and -a rule taught in beginner1. The lesson on Lei reuses the
 * third person singular forms that the verb lessons introduce.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Verb and adjective endings are marked by nesting bold inside italics, so the asterisk counts
 * must balance: in *parl**o*** the first asterisk opens italics, the next two open bold, and the
 * final three close both. With one asterisk missing, stray marks show up in the table cell.
 * Underscores can't replace them here, since CommonMark doesn't let underscores open emphasis in
 * the middle of a word. The title and introduction of the c'è lesson use double quotes because
 * their text contains apostrophes, which would end a single-quoted string; inside the template
 * literals apostrophes need no such care.
 */
export const beginner2: GrammarTopic[] = [
  {
    title: 'Avere: to have',
    level: 'Beginner',
    introduction:
      'Avere means "to have", but Italians also use it where English says "to be": for age, hunger, thirst, cold and being right. Learn its six forms and the phrases that come with it.',
    content: `# Avere: to have, to be hungry, to be twenty

In Italian you *have* hunger, you *have* thirst, and you even *have* your age. This one idea explains a dozen everyday phrases.

## The forms

| Person | Form | Sounds like |
| --- | --- | --- |
| io | **ho** | [ɔ] |
| tu | **hai** | [ai] |
| lui, lei | **ha** | [a] |
| noi | **abbiamo** | [abˈbjamo] |
| voi | **avete** | [aˈvete] |
| loro | **hanno** | [ˈanno] |

The *h* is silent. It is there for the eye: *ho* (I have) and *o* (or), *hanno* (they have) and *anno* (year) sound alike and are told apart only in writing.

## Having things and people

- *Hai un ombrello?* (Do you have an umbrella?)
- *Abbiamo due figli.* (We have two children.)
- *Non ho tempo.* (I don't have time.)

Italian needs no helper like *do*: the question is simply *Hai...?*, the negative simply *Non ho...*

## Having where English is being

| Italian | Literally | English |
| --- | --- | --- |
| *ho fame* | I have hunger | I'm hungry |
| *ho sete* | I have thirst | I'm thirsty |
| *ho sonno* | I have sleep | I'm sleepy |
| *ho caldo, freddo* | I have heat, cold | I'm hot, cold |
| *ho paura* | I have fear | I'm scared |
| *ho fretta* | I have haste | I'm in a hurry |
| *ho ragione, torto* | I have right, wrong | I'm right, wrong |

These nouns have no article. For "very hungry" say *ho molta fame*, with *molto* agreeing with the noun.

Two more phrases continue with *di*:

- *Ho bisogno **di** aiuto.* (I need help.)
- *Ho voglia **di** un gelato.* (I feel like an ice cream.)

## How old are you?

- *Quanti anni hai?* (How old are you?)
- *Ho ventisei anni.* (I'm twenty-six.)

The word *anni* stays in: *Ho ventisei* alone sounds unfinished, unless the question has just been asked.

## When something hurts

Use *avere mal di* and the part of the body: *Ho mal di testa.* (I have a headache.) *Luca ha mal di denti.* (Luca has a toothache.)

## In the waiting room

*Buongiorno, ho un appuntamento alle dieci.* (Good morning, I have an appointment at ten.)

*Quanti anni ha?* (How old are you?)

*Ho trentun anni.* (I'm thirty-one.)

*E che cosa ha?* (And what's the matter with you?)

*Ho mal di gola e ho la febbre.* (I have a sore throat and a fever.)

*La febbre* takes an article, *mal di gola* doesn't. Learn illnesses as whole phrases: *ho il raffreddore* (I have a cold), *ho la tosse* (I have a cough).

## Mistakes to avoid

- *Sono fame* would claim that you are hunger itself. And *sono caldo* describes your temperature to the touch or your temperament, so say *ho caldo*.
- For the weather neither verb is right: *Fa caldo.* (It's hot.) uses *fare*, "to make".

Think of hunger, sleep, fear and years as things you carry in your pocket. Whatever you carry, you **have**, and *avere* is your verb.
`,
  },
  {
    title: "C'è and ci sono",
    level: 'Beginner',
    introduction:
      "To say what a town, a room or a fridge contains, Italian uses c'è for one thing and ci sono for several. Learn to ask with it, to deny with it, and to keep it apart from the verb è.",
    content: `# C'è and ci sono: there is and there are

*Scusi, c'è un bancomat qui vicino?* (Excuse me, is there an ATM near here?) With this little phrase you can find almost anything in a strange city.

| | One thing | Several things |
| --- | --- | --- |
| Statement | **c'è** *un parco* | **ci sono** *due parchi* |
| Negative | **non c'è** *un parco* | **non ci sono** *parchi* |
| Question | **c'è** *un parco?* | **ci sono** *parchi?* |

*C'è* is short for *ci è*: *ci* means "there", *è* means "is". It is pronounced [tʃɛ], like the start of *check*. The plural *ci sono* is never shortened.

## Which one?

Look at what follows. If it is singular, use *c'è*, even when it is a quantity you can't count:

- *C'è latte in frigo?* (Is there any milk in the fridge?)
- *C'è molta gente.* (There are a lot of people.) *Gente* is singular in Italian.
- *Ci sono tre camere.* (There are three bedrooms.)

In a list that begins with a singular noun, many speakers start with *c'è*: *C'è un letto e una scrivania.* With *ci sono* you are always on safe ground there.

## Is it there, or what is it?

*È* describes something that you already have in view. *C'è* announces that something exists or is present.

| Italian | English |
| --- | --- |
| *C'è un ristorante in piazza.* | There's a restaurant in the square. |
| *È un ristorante famoso.* | It's a famous restaurant. |
| *Il ristorante è in piazza.* | The restaurant is in the square. |

The first sentence brings news: a restaurant. The third starts from a restaurant you both know and says where it is.

## Useful everyday phrases

*C'è* also tells you whether a person is in:

- *C'è Giulia?* (Is Giulia there?) *No, non c'è.* (No, she isn't.)
- *Che cosa c'è?* (What's the matter?)
- *C'è il sole.* (It's sunny.) *C'è vento.* (It's windy.)
- *Non c'è problema.* (No problem.)

## Describing your room

Combine *c'è* and *ci sono* with words of place, and you can describe any photo:

| Italian | English |
| --- | --- |
| *A destra c'è una finestra.* | On the right there's a window. |
| *A sinistra ci sono due sedie.* | On the left there are two chairs. |
| *Sul tavolo c'è un vaso.* | On the table there's a vase. |
| *Dietro la porta c'è il gatto.* | Behind the door there's the cat. |

Begin with the place, as here, or end with it: *C'è un vaso sul tavolo.*

## Common mistakes

- Saying *è un bar qui?* for "is there a bar here?". Without *ci* you are asking whether this place **is** a bar.
- Using *c'è* for plurals, as in spoken English *there's two*. Written Italian insists on *ci sono due*.
- Adding a second "there": *C'è un bar là* is fine only if you really point at it.

So look ahead to the noun: one or uncountable, *c'è*; more than one, *ci sono*. To deny it put *non* in front, to ask just raise your voice.
`,
  },
  {
    title: 'Adjectives',
    level: 'Beginner',
    introduction:
      'Italian adjectives change their ending to match the noun, and most of them stand after it. Learn the two types, the colors that never change, and the short words that come first.',
    content: `# Adjectives: matching endings and word order

*Una macchina rossa*, literally "a car red". Two things differ from English here: the adjective comes second, and it dresses like its noun.

## Two types of adjective

Look at the form in the dictionary. If it ends in *-o*, it has four forms. If it ends in *-e*, it has two.

| | Type *rosso* (red) | Type *grande* (big) |
| --- | --- | --- |
| masculine singular | *ross**o*** | *grand**e*** |
| feminine singular | *ross**a*** | *grand**e*** |
| masculine plural | *ross**i*** | *grand**i*** |
| feminine plural | *ross**e*** | *grand**i*** |

The adjective copies the gender and number of the noun, **not its last letter**:

- *un cane piccolo* (a small dog): both end in *-o* by luck
- *una chiave piccola* (a small key): feminine, so *-a*
- *due notti tranquille* (two quiet nights)
- *una casa grande* (a big house)

For a mixed group use the masculine plural: *Marco e Anna sono simpatici.* (Marco and Anna are nice.)

## Before or after the noun?

**After** is the normal place, and always right for colors, nationalities and shapes: *il vino bianco* (white wine), *una ragazza inglese* (an English girl), *un tavolo rotondo* (a round table).

**Before** is usual for a few short, frequent ones: *bello* (beautiful), *buono* (good), *bravo* (good at something), *grande* (big), *piccolo* (small), *nuovo* (new), *vecchio* (old), *altro* (other). *È un piccolo problema.* (It's a small problem.) They can also follow, and then sound more precise: *la casa piccola* is the small house, not the other one.

With *molto*, any adjective goes after the noun: *un film molto bello* (a very good movie).

## Spelling in the plural

- *bianco, bianchi, bianche* (white) and *lungo, lunghi, lunghe* (long) keep the hard sound.
- *simpatico, simpatici, simpatiche* (nice) softens it in the masculine.

## Colors that stay the same

*Blu, rosa, viola, beige* and *marrone* behave differently from the others. The first four never change: *due gonne rosa* (two pink skirts). *Marrone* may become *marroni*, and both forms are accepted.

## Opposites to learn together

| Adjective | Opposite |
| --- | --- |
| *nuovo* (new) | *vecchio* (old) |
| *alto* (tall, high) | *basso* (short, low) |
| *caro* (expensive) | *economico* (cheap) |
| *facile* (easy) | *difficile* (difficult) |
| *felice* (happy) | *triste* (sad) |

- *L'albergo è vecchio, ma le camere sono nuove.* (The hotel is old, but the rooms are new.)
- *Questi esercizi sono facili.* (These exercises are easy.)

## Typical mistakes

- *Sono stanco* from a woman. She says *sono stanca*, since the adjective also agrees across the verb *essere*.
- A capital letter for nationalities. Italian writes *un ristorante giapponese* with a small *g*.
- English word order: *un rosso vino* sounds like poetry, not like an order.

Before you say an adjective, ask the noun two things: are you masculine or feminine, one or many? Then choose the ending, and unless it is one of the short familiar words, place it behind.
`,
  },
  {
    title: 'Present of -are verbs',
    level: 'Beginner',
    introduction:
      'Most Italian verbs end in -are, and nearly all of them follow one pattern. With six endings you can talk about work, food, music and what you are doing right now.',
    content: `# Present tense of verbs in -are: parlo, parli, parla

Take *parlare* (to speak), remove *-are*, and you have the stem *parl-*. Add an ending and it tells you **who** speaks. That is why Italians can leave out *io* and *tu*.

| Person | Ending | parlare |
| --- | --- | --- |
| io | -o | *parl**o*** |
| tu | -i | *parl**i*** |
| lui, lei | -a | *parl**a*** |
| noi | -iamo | *parl**iamo*** |
| voi | -ate | *parl**ate*** |
| loro | -ano | *parl**ano*** |

## One tense, two English ones

The Italian present covers both "I speak" and "I am speaking", and often the near future:

- *Lavoro in banca.* (I work in a bank.)
- *Aspetto l'autobus.* (I'm waiting for the bus.)
- *Domani compro i biglietti.* (I'll buy the tickets tomorrow.)

## Where to put the stress

Say *PAR-lo*, *PAR-li*, *PAR-la*, but *par-LIA-mo*, *par-LA-te*. In the *loro* form the stress goes back to where it was in *io*: *PAR-la-no*, not *par-LA-no*. Many learners stumble here, so practice it aloud: *abito, abitano* (I live, they live) are stressed on the first *a*.

## Verbs to start with

*abitare* (to live somewhere), *lavorare* (to work), *mangiare* (to eat), *comprare* (to buy), *guardare* (to watch), *ascoltare* (to listen to), *cercare* (to look for), *pagare* (to pay), *studiare* (to study), *aspettare* (to wait for).

## Spelling that protects the sound

| Verb | io | tu | noi |
| --- | --- | --- | --- |
| *cercare* | *cerco* | *cerc**h**i* | *cerc**h**iamo* |
| *pagare* | *pago* | *pag**h**i* | *pag**h**iamo* |
| *mangiare* | *mangio* | *mangi* | *mangiamo* |
| *studiare* | *studio* | *studi* | *studiamo* |

Verbs in *-care* and *-gare* add an *h* before *i*, to keep the hard sound. Verbs in *-iare* normally don't write two *i* in a row.

## No little words

*Aspettare, ascoltare, guardare* and *cercare* take their object directly, although English has *for, to* and *at*:

- *Ascolti la radio?* (Are you listening to the radio?)
- *Cerchiamo un albergo.* (We're looking for a hotel.)

## A day in six sentences

- *La mattina studio italiano.* (In the morning I study Italian.)
- *A mezzogiorno mangiamo insieme.* (At noon we eat together.)
- *Marco lavora fino alle sei.* (Marco works until six.)
- *I bambini giocano in giardino.* (The children are playing in the garden.)
- *La sera guardate la televisione?* (Do you watch television in the evening?)
- *Non ballo mai.* (I never dance.)

Change the person in each sentence, and you have a complete exercise: *La mattina studi? Marco e Anna lavorano?*

## Mistakes teachers hear every day

- *Io sono parlare* or *sono parlo* for "I am speaking". One word is enough: *parlo*.
- Using the *lui* form for everyone. In English only *he speaks* differs; in Italian all six do.

Only four verbs in *-are* break the pattern: *andare, dare, fare* and *stare*, which you will meet separately. For the thousands of others, cut off *-are*, add *-o, -i, -a, -iamo, -ate, -ano*, and you are done.
`,
  },
  {
    title: 'Verbs in -ere and -ire',
    level: 'Beginner',
    introduction:
      'The other two families of regular verbs share most of their endings. The only novelty is a group in -ire that slips -isc- into four of its six forms, such as capisco, "I understand".',
    content: `# Verbs in -ere and -ire: prendo, dormo, capisco

If you know *parlo, parli, parliamo*, you already know half of this topic: the endings for *io*, *tu* and *noi* are the same in all three families.

| Person | prendere (take) | dormire (sleep) | capire (understand) |
| --- | --- | --- | --- |
| io | *prend**o*** | *dorm**o*** | *cap**isco*** |
| tu | *prend**i*** | *dorm**i*** | *cap**isci*** |
| lui, lei | *prend**e*** | *dorm**e*** | *cap**isce*** |
| noi | *prend**iamo*** | *dorm**iamo*** | *cap**iamo*** |
| voi | *prend**ete*** | *dorm**ite*** | *cap**ite*** |
| loro | *prend**ono*** | *dorm**ono*** | *cap**iscono*** |

The *voi* form keeps the vowel of the family: *parlate, prendete, dormite*.

## The -isc- group

*Capire* has the endings of *dormire*, with *-isc-* in between, but only in the singular and in the *loro* form. *Noi* and *voi* do without it.

Mind the sound: *capisco* and *capiscono* have [sk], *capisci* and *capisce* have [ʃ], like English *sh*.

Which verbs in *-ire* belong to which group? You can't see it, but the lists are short:

- like **dormire**: *aprire* (open), *partire* (leave), *sentire* (hear, feel), *offrire* (offer), *seguire* (follow), *vestire* (dress)
- like **capire**: *finire* (finish), *preferire* (prefer), *pulire* (clean), *spedire* (send), *costruire* (build)

Most other verbs in *-ire* go with *capire*.

## Ordering, traveling, asking

- *Che cosa prendi?* (What are you having?) *Prendo un tè.* (I'll have a tea.)
- *A che ora parte il treno?* (What time does the train leave?)
- *Non capisco. Può ripetere?* (I don't understand. Can you repeat that?)
- *Preferiamo il vino rosso.* (We prefer red wine.)
- *Quando finisci di lavorare?* (When do you finish work?)

## Verbs in -ere you need soon

*Vedere* (see), *leggere* (read), *scrivere* (write), *vivere* (live), *chiudere* (close), *mettere* (put), *chiedere* (ask), *rispondere* (answer), *perdere* (lose).

In *leggere* the sound changes with the vowel: *leggo* [ˈlɛɡɡo] is hard, *leggi* [ˈlɛddʒi] soft. No *h* is added here.

## A small exception: bere

*Bere* (to drink) looks short because it has lost a piece. In the present the old stem *bev-* comes back, and then everything is regular: *bevo, bevi, beve, beviamo, bevete, bevono*.

- *Che cosa bevete?* (What are you drinking?)
- *Io bevo solo acqua.* (I only drink water.)

*Rimanere* (to stay) and *scegliere* (to choose) are irregular in two forms, which both have a hard *g*: *rimango, rimangono; scelgo, scelgono*.

## Watch your step

- Say *prendono* and *dormono*, with *-ono*. The ending *-ano* belongs to verbs in *-are*.
- *Noi capisciamo* does not exist: *noi capiamo*.
- The stress of *prendono* is on the first syllable: *PREN-do-no*.
- *Leggere* and *prendere* are themselves stressed early: *LEG-ge-re*. *Vedere* is not: *ve-DE-re*.

To pull it together: learn the *io* form with every new verb in *-ire*. *Dormo* or *finisco* tells you at once which column to use, and the rest follows by itself.
`,
  },
  {
    title: 'Nouns that surprise',
    level: 'Beginner',
    introduction:
      'Some very common nouns do not follow the -o and -a rule: masculine words in -a, words in -ista for men and women, and body parts that change gender in the plural.',
    content: `# Nouns that surprise: il problema, la mano, le uova

You know that *-o* is masculine and *-a* feminine. Here are the rebels. They are few, but you will use them every day, so it pays to learn them as a small gang.

## Masculine words in -a

Many of them came from Greek and end in *-ma*. Their English cousins often look the same. The plural ends in *-i*.

| Singular | Plural | English |
| --- | --- | --- |
| *il problema* | *i problemi* | problem |
| *il programma* | *i programmi* | program |
| *il sistema* | *i sistemi* | system |
| *il tema* | *i temi* | topic |
| *il clima* | *i climi* | climate |

*Il papà* (dad) and *il cinema* are masculine too, and keep one form: *i papà, i cinema*. But don't suspect every word in *-ma*: *la mamma* (mom) and *la forma* (shape) are feminine as expected.

## One form for him and her: -ista

*Il dentista* is a man, *la dentista* a woman. In the plural the two part ways:

- *i dentisti* (men, or a mixed group)
- *le dentiste* (women)

The same goes for *il/la turista* (tourist), *il/la barista* (bartender), and also *il/la collega* (colleague): *i colleghi, le colleghe*.

## Feminine words in -o

*La mano* (hand) has the plural *le mani*. The short words *la foto, la moto, l'auto* and *la radio* never change: *le foto, le auto*.

## Singular il, plural le

A group of old nouns, many of them parts of the body, are masculine in the singular and feminine in *-a* in the plural.

| One | Two or more | English |
| --- | --- | --- |
| *l'uovo* | *le uova* | egg |
| *il dito* | *le dita* | finger |
| *il braccio* | *le braccia* | arm |
| *il ginocchio* | *le ginocchia* | knee |
| *il paio* | *le paia* | pair |

Adjectives follow the gender of the moment: *un uovo fresco*, but *due uova fresche* (a fresh egg, two fresh eggs).

## Fully irregular

*L'uomo* (man) becomes *gli uomini*, and *la moglie* (wife) becomes *le mogli*.

## Same word, two genders

In a few pairs the article changes the meaning:

| Masculine | Feminine |
| --- | --- |
| *il fine* (purpose) | *la fine* (end) |
| *il capitale* (money) | *la capitale* (capital city) |
| *il fronte* (war front) | *la fronte* (forehead) |

*Il fine settimana* (the weekend) is masculine although it means the end of the week. Its plural is the same: *i fine settimana*.

## Try them out

- *Ho un piccolo problema.* (I have a small problem.)
- *Vorrei sei uova e un paio di arance.* (I'd like six eggs and a couple of oranges.)
- *Mi fanno male le braccia.* (My arms hurt.)
- *La mia dentista è molto brava.* (My dentist is very good.)

The usual mistake is to trust the final letter and say *la problema* or *il mano*. Adjectives give you away as well: it is *un problema serio* and *una mano fredda* (a cold hand).

When a noun surprises you, don't learn a rule: learn a phrase. *Il problema è serio, la mano è fredda, le uova sono fresche.* Three sentences, and the gang is under control.
`,
  },
  {
    title: 'Tu or Lei?',
    level: 'Beginner',
    introduction:
      'Italian has a familiar and a polite "you". The polite Lei looks like "she" and takes the same verb form. Learn whom to address how, and the greetings that go with each.',
    content: `# Tu or Lei? Being friendly and being polite

To a friend you say *Come stai?*, to your friend's grandmother *Come sta?* Both mean "How are you?". The choice is part of good manners, and Italians notice it.

## Who gets which?

- **Tu**: friends, family, children, people of your own age in relaxed places, most colleagues.
- **Lei**: strangers, shop staff, officials, doctors, older people you don't know well.
- **Voi**: any group of people, friends or strangers.

When in doubt begin with *Lei*. The other person may soon offer: *Possiamo darci del tu?* (Shall we use *tu*?)

## Lei takes the "she" form

The polite *Lei* uses the third person singular, for men and women alike.

| Tu | Lei | English |
| --- | --- | --- |
| *Come stai?* | *Come sta?* | How are you? |
| *Di dove sei?* | *Di dov'è?* | Where are you from? |
| *Come ti chiami?* | *Come si chiama?* | What's your name? |
| *Parli inglese?* | *Parla inglese?* | Do you speak English? |
| *Scusa!* | *Scusi!* | Excuse me! |
| *E tu?* | *E Lei?* | And you? |

You will see *Lei* with a capital in letters and textbooks; a small *lei* is common too.

Doesn't that lead to confusion with "she"? Hardly ever. If someone looks at you and asks *È americano?*, you know whom they mean. Adjectives agree with the real person: to a man *Lei è molto gentile, signor Neri*, to a woman *È stanca, signora?*

## Greetings

| When | Friendly | Polite |
| --- | --- | --- |
| daytime | *Ciao!* | *Buongiorno!* |
| evening | *Ciao!* | *Buonasera!* |
| leaving | *Ciao! A presto!* | *Arrivederci!* |
| to bed | *Buonanotte!* | *Buonanotte!* |

*Salve!* lies between the two and saves you when you can't decide. *Buongiorno* turns into *buonasera* in the afternoon; the exact hour depends on the region.

## A short scene

*Buongiorno, signora. Come sta?* (Good morning, madam. How are you?)

*Bene, grazie. E Lei?* (Fine, thanks. And you?)

*Non c'è male, grazie.* (Not bad, thank you.)

## Titles

With a surname, use *signore* or *signora*. *Signore* loses its *-e* before the name, and so do other titles in *-ore*: *signor Conti, dottor Conti, professor Conti*. The feminine forms stay whole: *signora Conti, dottoressa Conti*.

*Dottore* and *dottoressa* are not only for physicians; anyone with a university degree may be called so at work. Without a name, *Scusi, signora!* is a polite way to speak to a woman you don't know, and for a man a simple *Scusi!* is enough.

## What English speakers get wrong

- Saying *ciao* to everybody. To a police officer or an elderly stranger it sounds too casual.
- Mixing: *Scusi, sai dov'è la stazione?* begins politely and ends with a friend. Say *Scusi, sa dov'è la stazione?* (Excuse me, do you know where the station is?)
- Using *Lei* for two people. The plural is simply *voi*: *Siete inglesi?* (Are you English?)

The polite form costs you no new endings: take the verb form you would use for *she*, smile, and you are being courteous. Keep *tu* for friends, family and anyone who has offered it.
`,
  },
  {
    title: 'Asking questions',
    level: 'Beginner',
    introduction:
      'Italian questions need no helper verb: your voice or a question word does the work. This topic brings all the important question words together and shows where the small prepositions go.',
    content: `# Asking questions: chi, che cosa, dove, quanto

English builds questions with *do*, *does* and a change of order. Italian does nothing of the kind. *Parli italiano* is a statement, *Parli italiano?* with a rising voice is a question. That's all.

## The question words

| Italian | English | Example |
| --- | --- | --- |
| *chi* | who | *Chi è?* |
| *che cosa, cosa, che* | what | *Cosa fai?* |
| *dove* | where | *Dove abiti?* |
| *quando* | when | *Quando parti?* |
| *come* | how | *Come va?* |
| *perché* | why | *Perché ridi?* |
| *quale, quali* | which | *Quale vuoi?* |
| *quanto* | how much | *Quanto costa?* |

(Who is it? What are you doing? Where do you live? When are you leaving? How's it going? Why are you laughing? Which one do you want? How much is it?)

*Che cosa*, *cosa* and *che* mean the same; choose the one you like. *Perché* also means "because": *Perché non vieni? Perché sono stanco.* (Why aren't you coming? Because I'm tired.)

## Two that change

*Quanto* agrees when a noun follows: *quanto tempo* (how much time), *quanta pasta* (how much pasta), *quanti giorni* (how many days), *quante persone* (how many people).

*Quale* has the plural *quali*: *Quali scarpe prendi?* (Which shoes are you taking?) Before *è* it becomes *qual*, without an apostrophe: *Qual è il tuo numero?* (What's your number?)

Before *è* two others are shortened **with** one: *Dov'è il bagno?* (Where's the bathroom?) *Com'è l'hotel?* (What's the hotel like?)

## Who comes last?

If you name the subject, put it at the end:

- *Dove lavora Marta?* (Where does Marta work?)
- *Quando arrivano i tuoi amici?* (When are your friends arriving?)

## Prepositions lead the way

English leaves the little word dangling: *Who are you going **with**?* In Italian it must stand in front.

- ***Con** chi vai?* (Who are you going with?)
- ***Di** dove sei?* (Where are you from?)
- ***A** che ora apre?* (What time does it open?)
- ***Per** chi è il regalo?* (Who is the present for?)

## Tag and yes-no questions

Add *vero?* or *no?* for "isn't it, don't you": *Sei di Londra, vero?* (You're from London, aren't you?) Answers are short: *Sì. No. Certo!* (Of course!)

## Getting to know someone

Five questions will carry you through any train ride:

- *Di dove sei?* (Where are you from?)
- *Che lavoro fai?* (What do you do?)
- *Da quanto tempo studi italiano?* (How long have you been studying Italian?)
- *Quanti fratelli hai?* (How many brothers and sisters do you have?)
- *Che tipo di musica ascolti?* (What kind of music do you listen to?)

In *che lavoro* and *che tipo* the word *che* stands before a noun and means "what" or "which".

## Mistakes to drop early

- *Chi vai con?* Move *con* to the front.
- *Che è il tuo nome?* For "what's your name" Italians ask *Come ti chiami?*, literally "how do you call yourself".

Sum it up like this: question word first, with its preposition if it has one, then the verb, then the subject. And for a plain yes or no, just let your voice climb.
`,
  },
];
