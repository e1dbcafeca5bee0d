/*
 * Supplies a run of beginner Italian grammar lessons as plain data: an exported array of objects,
 * each pairing a title, level and short introduction with a full lesson body in Markdown. Nothing
 * is computed here; the bodies are template literals without substitutions, so they are fixed once
 * the module loads. The lessons lean on one another in array order: joined prepositions build on
 * the simple ones, the words for "some" reuse the joined forms of "di", and the past with "essere"
 * picks up the reflexive verbs, "piacere" and the "avere" past taught earlier. The import brings
 * in only a type, so it leaves no trace at run time.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Order matters to the text: the "avere" lesson defers movement verbs to a separate topic, which
 * is the entry after it. Introductions are single-quoted, so an unescaped apostrophe would end the
 * string; bodies are template literals, where apostrophes are fine but a backtick or a dollar sign
 * before an opening brace needs escaping. Body lines start at column zero because indentation
 * becomes part of the string, and four spaces can turn Markdown into a code block. Keep prose
 * totals in step with tables: "thirty-five words" is five prepositions times seven article forms,
 * split into tables of four and three columns.
 */
export const beginner4: GrammarTopic[] = [
  {
    title: 'Di, a, da, in, con',
    level: 'Beginner',
    introduction:
      'Prepositions rarely match one to one between languages. See the main jobs of the Italian ones, and learn which of them takes you to a city, to a country, to the doctor and home.',
    content: `# Small words, big job: di, a, da, in, con, su, per

*Vado **a** Roma, **in** Italia, **da** Marco.* In English all three are "to". That's why prepositions are best learned by the job they do, not by translation.

## A map of the main jobs

| Word | Main idea | Example |
| --- | --- | --- |
| *di* | of, belonging to | *la moto di Luca* |
| *a* | to, at, in a city | *Abito a Pisa.* |
| *da* | from, since, at someone's | *Vengo da Bari.* |
| *in* | in, to a country, by | *Vado in treno.* |
| *con* | with | *Esco con Sara.* |
| *su* | on, about | *un libro su Dante* |
| *per* | for, in order to | *È per te.* |
| *tra, fra* | between, in (time) | *tra due giorni* |

(Luca's motorcycle; I live in Pisa; I come from Bari; I'm going by train; I'm going out with Sara; a book about Dante; it's for you; in two days)

*Tra* and *fra* mean the same.

## Where are you, where are you going?

Italian doesn't separate "in" from "to". The **kind of place** decides.

- **a** with cities and small islands: *Sono a Milano. Vado a Capri.*
- **in** with countries, regions, big islands and streets: *Abito in Francia. Andiamo in Sicilia. in via Garibaldi*
- **da** with people: *Vado dal medico.* (I'm going to the doctor's.) *Sono da Giulia.* (I'm at Giulia's.)

Many everyday places come without an article and must be learned:

| With a | With in |
| --- | --- |
| *a casa* (at home) | *in ufficio* (at the office) |
| *a scuola* (at school) | *in banca* (at the bank) |
| *a teatro* (at the theater) | *in centro* (in the center) |
| *a letto* (in bed) | *in montagna* (in the mountains) |

## From: di or da?

For your home town use *essere di*: *Sono di Boston.* (I'm from Boston.) With *venire* use *da*: *Vengo da Boston.*

## Since and for: da with the present

If something began in the past and is still going on, Italian uses the **present** with *da*:

- *Studio italiano da due mesi.* (I've been studying Italian for two months.)
- *Abito qui da maggio.* (I've lived here since May.)

## What is it made for, what is it made of?

*Da* gives the purpose, *di* the content or material: *una tazza da tè* is a teacup, *una tazza di tè* a cup of tea.

## Longer expressions

Expressions of two words often end in *a*, *da* or *di*:

| Italian | English |
| --- | --- |
| *vicino a casa* | near home |
| *accanto a me* | next to me |
| *davanti a noi* | in front of us |
| *lontano da qui* | far from here |
| *prima di cena* | before dinner |
| *dopo cena* | after dinner |

*Dopo*, *dietro* (behind), *sotto* (under) and *sopra* (above) are followed directly by the noun.

## Frequent mistakes

- *Vado a Italia*: countries want *in*.
- *In Roma*: cities want *a*.
- *Vado in piedi* for "on foot". It's *a piedi*, though trains, cars and buses take *in*: *in macchina*.

Take it place by place: city *a*, country *in*, person *da*. With these three right, you can already find your way around the map of Italy without sounding lost.
`,
  },
  {
    title: 'Al, del, nella, sui',
    level: 'Beginner',
    introduction:
      'When a, da, di, in or su meets the article "the", the two melt into one word. One table gives you all the forms, and a few hints tell you when the article is needed at all.',
    content: `# Al, del, nella, sui: prepositions that join the article

You can't say *a il bar*. The two words grow together: ***al** bar* (to the bar). The same happens with five prepositions and all seven forms of "the".

| | il | lo | la | l' |
| --- | --- | --- | --- | --- |
| a | *al* | *allo* | *alla* | *all'* |
| da | *dal* | *dallo* | *dalla* | *dall'* |
| di | *del* | *dello* | *della* | *dell'* |
| in | *nel* | *nello* | *nella* | *nell'* |
| su | *sul* | *sullo* | *sulla* | *sull'* |

| | i | gli | le |
| --- | --- | --- | --- |
| a | *ai* | *agli* | *alle* |
| da | *dai* | *dagli* | *dalle* |
| di | *dei* | *degli* | *delle* |
| in | *nei* | *negli* | *nelle* |
| su | *sui* | *sugli* | *sulle* |

Don't learn thirty-five words. Learn one row and see the system:

1. Only *di* and *in* change their body: they become **de-** and **ne-**.
2. Before an article that begins with *l*, the *l* is doubled: *a + la = alla*. *Il* loses its *i*: *a + il = al*.

## The others stay apart

*Per, tra* and *fra* never join: *per il treno* (for the train), *tra gli alberi* (among the trees). *Con* normally doesn't either: *con il cane*. The form *col cane* is common in speech.

## In use

- *Il gatto è sul divano.* (The cat is on the sofa.)
- *Le chiavi sono nella borsa.* (The keys are in the bag.)
- *La porta della camera è aperta.* (The bedroom door is open.)
- *Andiamo al mare!* (Let's go to the beach!)
- *Il volo parte dagli Stati Uniti.* (The flight leaves from the United States.)

## When is the article there?

If you would say the noun with "the" in Italian, the preposition joins it. Some fixed place phrases have no article, but get one as soon as the place is described:

| General | Particular |
| --- | --- |
| *in ufficio* | *nell'ufficio di Carla* |
| *in Italia* | *nell'Italia del Nord* |
| *a scuola* | *alla scuola di mio figlio* |

(at the office, in Carla's office; in Italy, in northern Italy; at school, at my son's school)

Close relatives in the singular have no article, so nothing joins: *il compleanno di mia madre* (my mother's birthday), but *il compleanno dei miei genitori* (my parents' birthday).

## Asking the way

*Scusi, come arrivo alla stazione?* (Excuse me, how do I get to the station?)

*Vada dritto fino al semaforo, poi a destra. La stazione è di fronte all'ospedale.* (Go straight ahead to the traffic light, then right. The station is across from the hospital.)

*È lontana dal centro?* (Is it far from the center?)

Longer expressions such as *vicino a, di fronte a* and *lontano da* join the article in just the same way.

## Traps

- *In la borsa* and *di il libro* are impossible. If you hear yourself say them, melt them: *nella borsa, del libro*.
- *Al lunedì* is regional. For "on Mondays" simply say *il lunedì*.
- *Negli Stati Uniti* (in the United States) takes the article because the country is plural.

Choose the preposition, choose the article, press them together. After a few weeks your ear does the pressing for you, and *nella* will feel like one word, as it should.
`,
  },
  {
    title: 'Mi piace: I like it',
    level: 'Beginner',
    introduction:
      'In Italian you do not like pizza: pizza pleases you. Once you turn the sentence around, piace and piacciono are easy, and you can talk about tastes, hobbies and people.',
    content: `# Mi piace: saying what you like

*Mi piace la pizza.* Word for word: "To me pleases the pizza." The pizza is the subject, it does the pleasing. You are only the lucky person to whom it happens.

## One thing or several?

Because the thing is the subject, the verb agrees with **it**, not with you.

| What you like | Verb | Example |
| --- | --- | --- |
| one thing | **piace** | *Mi piace il mare.* |
| several things | **piacciono** | *Mi piacciono i gatti.* |
| an activity | **piace** | *Mi piace cucinare.* |

(I like the sea. I like cats. I like cooking.)

Activities stand in the infinitive, and even two of them keep the singular: *Mi piace leggere e viaggiare.* (I like reading and traveling.)

Remember the article: things in general have one in Italian, *Mi piace **il** caffè*.

## Who likes it?

| Short form | With a | English |
| --- | --- | --- |
| *mi piace* | *a me piace* | I like |
| *ti piace* | *a te piace* | you like |
| *gli piace* | *a lui piace* | he likes |
| *le piace* | *a lei piace* | she likes |
| *ci piace* | *a noi piace* | we like |
| *vi piace* | *a voi piace* | you like |
| *gli piace* | *a loro piace* | they like |

The polite form is *Le piace*: *Le piace il vino, signora?* (Do you like the wine, madam?)

With a name use *a*: *A Marco piace il calcio.* (Marco likes soccer.)

The long forms are for contrast: *A me piace il mare, a lui piace la montagna.* (I like the sea, he likes the mountains.)

## Not liking, and liking a lot

- *Non mi piace il pesce.* (I don't like fish.)
- *A Sara non piacciono i funghi.* (Sara doesn't like mushrooms.)
- *Mi piace molto questa canzone.* (I like this song a lot.)

*Mi dispiace* is not "I dislike". It means "I'm sorry".

## Me too, me neither

These answers keep the *a*:

- *Mi piace l'Italia. **Anche a me!*** (I like Italy. Me too!)
- *Non mi piace il freddo. **Neanche a me.*** (I don't like the cold. Me neither.)
- *Non mi piace. **A me sì.*** (I don't like it. I do.)

## Other verbs that work like this

*Mi serve una penna.* (I need a pen.) *Mi manca la mia famiglia.* (I miss my family.) *Mi fa male la testa.* (My head hurts.) In each case the thing or person after the verb is the subject.

## Degrees of liking

| Italian | English |
| --- | --- |
| *Mi piace tantissimo.* | I love it. |
| *Mi piace abbastanza.* | I like it well enough. |
| *Non mi piace tanto.* | I don't like it much. |
| *Non mi piace per niente.* | I don't like it at all. |

For people, *mi piace Luca* suggests attraction. If you simply find him nice, say *Luca mi è simpatico* or *Luca è simpatico*.

## Mistakes of English speakers

- *Io piace la pizza* or *io piaccio la pizza*. The second one tells the world that you please the pizza.
- *Mi piace i gatti*: cats are plural, so *piacciono*.
- *A me mi piace* is very common in speech, but teachers mark it in writing. Choose one.

Turn the English sentence around before you begin: what pleases, and whom? One thing *piace*, many things *piacciono*, and the person is *mi, ti, gli* or *le*.
`,
  },
  {
    title: 'Reflexive verbs',
    level: 'Beginner',
    introduction:
      'Getting up, washing, dressing, having fun: many daily actions need a small pronoun in Italian. You already know one such verb, because it is the one in "my name is".',
    content: `# Reflexive verbs: mi chiamo, mi alzo, ci vediamo

*Mi chiamo Peter* means literally "I call myself Peter". The action comes back to the person who does it, like a ball thrown against a wall. Italian has many verbs of this kind, and the dictionary lists them with *-si*: *chiamarsi, alzarsi, lavarsi*.

## A pronoun for each person

Conjugate the verb as usual and put the matching pronoun in front.

| Person | alzarsi (get up) | vestirsi (get dressed) |
| --- | --- | --- |
| io | ***mi** alzo* | ***mi** vesto* |
| tu | ***ti** alzi* | ***ti** vesti* |
| lui, lei | ***si** alza* | ***si** veste* |
| noi | ***ci** alziamo* | ***ci** vestiamo* |
| voi | ***vi** alzate* | ***vi** vestite* |
| loro | ***si** alzano* | ***si** vestono* |

*Non* goes before the pronoun: *Non mi alzo mai presto.* (I never get up early.)

## A morning in Italian

*Mi sveglio alle sette, ma mi alzo alle sette e mezza. Mi lavo, mi vesto e faccio colazione. Poi mi metto la giacca ed esco.*

(I wake up at seven, but I get up at seven thirty. I wash, get dressed and have breakfast. Then I put on my jacket and go out.)

English hardly ever says *myself* here. Italian can't do without it.

## Feelings belong here too

- *divertirsi*: *Ti diverti?* (Are you having fun?)
- *annoiarsi*: *I bambini si annoiano.* (The children are bored.)
- *sentirsi*: *Non mi sento bene.* (I don't feel well.)
- *preoccuparsi*: *Mia madre si preoccupa sempre.* (My mother always worries.)

## With or without: a different action

| With the pronoun | Without it |
| --- | --- |
| *Mi lavo.* (I wash.) | *Lavo la macchina.* (I wash the car.) |
| *Si sveglia.* (He wakes up.) | *Sveglia i figli.* (He wakes the children.) |
| *Mi chiamo Ugo.* (My name is Ugo.) | *Chiamo Ugo.* (I'm calling Ugo.) |

## Each other

In the plural the pronoun can also mean "each other":

- *Ci vediamo domani!* (See you tomorrow!)
- *Si conoscono da anni.* (They've known each other for years.)

## After another verb

With *voglio, posso, devo* you have a choice: before the first verb, or attached to the infinitive, which loses its last *-e*.

- *Mi devo alzare presto.*
- *Devo alzar**mi** presto.* (I have to get up early.)

The pronoun still fits the person: *Vogliamo divertir**ci***. (We want to have fun.)

## Questions for a friend

- *A che ora ti svegli?* (What time do you wake up?)
- *Come ti senti oggi?* (How are you feeling today?)
- *Ti ricordi di me?* (Do you remember me?)
- *Quando si sposano Ugo e Carla?* (When are Ugo and Carla getting married?)

For polite *Lei* use *si*: *Come si sente, signora?* (How are you feeling, madam?)

## Watch these

- *Io chiamo Anna* is a phone call, not an introduction.
- *Mi lavo le mie mani* says it twice. *Mi lavo le mani* is enough.
- *Io si alzo*: *si* belongs only to the third person.

Whenever a verb in the dictionary ends in *-si*, take that *-si* seriously: turn it into *mi, ti, si, ci, vi, si* and put it before the verb. Your whole daily routine depends on it.
`,
  },
  {
    title: 'Some and a few',
    level: 'Beginner',
    introduction:
      'How to speak of an amount you do not want to count: some, any, a little, a few, much and many. Several Italian words share this job, and each has its own grammar.',
    content: `# Some bread, a few friends: del, un po' di, qualche

You need milk, bread and apples, but not an exact number of anything. English says *some*. Italian gives you a small choice.

## Di plus article

The joined forms of *di* also mean "some":

- ***del** pane* (some bread), ***dello** zucchero* (some sugar)
- ***della** frutta* (some fruit), *dell'acqua* (some water)
- ***dei** pomodori* (some tomatoes), ***degli** amici* (some friends), ***delle** mele* (some apples)

In the plural this is the everyday partner of *un* and *una*: *un amico, degli amici*.

## Four ways to say some

| Expression | Followed by | Example |
| --- | --- | --- |
| *del, della, dei...* | anything | *del formaggio* |
| *un po' di* | mostly uncountable | *un po' di formaggio* |
| *qualche* | **singular** noun | *qualche amico* |
| *alcuni, alcune* | plural noun | *alcuni amici* |

*Qualche* is a strange bird: the meaning is plural, the noun singular. *Qualche giorno* is "a few days", never *qualche giorni*.

*Un po'* is short for *un poco*, so it has an apostrophe, not an accent.

## No "any" in negatives

In a negative sentence Italian usually has nothing at all before the noun:

- *Non ho fratelli.* (I don't have any brothers.)
- *Non c'è latte.* (There isn't any milk.)

In questions both are possible: *Hai del pane?* or *Hai pane?* (Do you have any bread?)

In lists and general statements the article also disappears: *Mangio pane e formaggio.* (I eat bread and cheese.)

## Much, many, too much

*Molto* (much, many), *poco* (little, few), *troppo* (too much, too many) and *tanto* (so much, a lot of) agree with the noun.

| | Singular | Plural |
| --- | --- | --- |
| masculine | *molto tempo* | *molti amici* |
| feminine | *molta pazienza* | *molte idee* |

Before an adjective they mean "very, too" and never change: *Le case sono molto belle.* (The houses are very beautiful.)

## All and every

- *Tutto* takes the article after it: *tutto il giorno* (all day), *tutti i giorni* (every day).
- *Ogni* is followed by a singular and never changes: *ogni giorno* (every day).

## At the market

- *Vorrei del prosciutto e un po' di insalata.* (I'd like some ham and a little salad.)
- *Quanto? Due etti.* (How much? Two hundred grams.)
- *Compro anche delle olive.* (I'm buying some olives too.)

After an exact measure there is only *di*: *un chilo di mele* (a kilo of apples), *una bottiglia di vino* (a bottle of wine).

## Something, someone, everyone

Three handy words stand alone: *qualcosa* (something), *qualcuno* (someone) and *tutti* (everyone).

- *Vuoi qualcosa da bere?* (Do you want something to drink?)
- *C'è qualcuno?* (Is anybody there?)
- *Tutti parlano.* (Everyone is talking.) The verb is plural, unlike in English.

When you can't decide, *del, della, dei, delle* are never far wrong. Keep *qualche* and *ogni* with singular nouns, and use nothing at all after *non*.
`,
  },
  {
    title: 'Talking about the past',
    level: 'Beginner',
    introduction:
      'The passato prossimo tells what you did yesterday or what has happened today. Most verbs build it with avere and a past participle. Learn the pattern and the irregular participles you need first.',
    content: `# Talking about the past: ho mangiato, ho visto

*Ho mangiato una pizza.* It looks like "I have eaten a pizza", but it also means "I ate a pizza". In conversation this one tense, the *passato prossimo*, does the work of both.

## Two parts

Take the present of *avere* and add the past participle.

| avere | Participle | English |
| --- | --- | --- |
| *ho* | *parlato* | I spoke, I have spoken |
| *hai* | *parlato* | you spoke |
| *ha* | *parlato* | he, she spoke |
| *abbiamo* | *parlato* | we spoke |
| *avete* | *parlato* | you spoke |
| *hanno* | *parlato* | they spoke |

The participle stays the same for every person.

## Regular participles

- *-are* gives **-ato**: *comprare, comprato* (bought)
- *-ere* gives **-uto**: *vendere, venduto* (sold)
- *-ire* gives **-ito**: *dormire, dormito* (slept)

## The irregular ones

Most of them are verbs in *-ere*. Learn them in groups with the same ending:

| Group | Participles |
| --- | --- |
| -tto | *fatto* (done), *detto* (said), *letto* (read), *scritto* (written), *rotto* (broken) |
| -so | *preso* (taken), *chiuso* (closed), *perso* (lost), *speso* (spent), *messo* (put) |
| -sto | *visto* (seen), *chiesto* (asked), *risposto* (answered) |
| -rto | *aperto* (opened), *offerto* (offered) |
| others | *bevuto* (drunk), *vinto* (won), *stato* (been) |

They belong to *fare, dire, leggere, scrivere, rompere; prendere, chiudere, perdere, spendere, mettere; vedere, chiedere, rispondere; aprire, offrire; bere, vincere, essere* and *stare*.

## When did it happen?

*Ieri* (yesterday), *ieri sera* (last night), *stamattina* (this morning), *la settimana scorsa* (last week), *due giorni fa* (two days ago). Note that *fa* (ago) follows the time, as in English.

- *Ieri ho visto un bel film.* (I saw a good movie yesterday.)
- *Che cosa hai fatto nel fine settimana?* (What did you do over the weekend?)
- *Non ho capito.* (I didn't understand.)

## Words that go in the middle

*Già* (already), *mai* (ever, never), *ancora* (yet), *sempre* (always) and *appena* (just) usually stand between the two parts:

- *Ho già pagato.* (I've already paid.)
- *Hai mai mangiato il gelato al pistacchio?* (Have you ever eaten pistachio ice cream?)

*Non* goes in front of everything: *Non ho ancora finito.* (I haven't finished yet.)

## A short report

*Ieri ho lavorato fino alle cinque. Poi ho fatto la spesa e ho preparato la cena. Ho chiamato mia sorella e abbiamo parlato per un'ora.*

(Yesterday I worked until five. Then I did the shopping and made dinner. I called my sister and we talked for an hour.)

*Per un'ora* gives the length of something that is over. Compare *da un'ora* with the present, for something that still goes on.

## Pitfalls

- *Ho prenduto, ho scrivuto*: children say that too. Learn *preso* and *scritto* early.
- *Ho andato*: some verbs, mostly of movement, don't use *avere* but *essere*. They have a topic of their own.

In brief: *ho, hai, ha* plus *-ato, -uto, -ito*. With a dozen irregular participles on top you can tell anyone what you did all weekend.
`,
  },
  {
    title: 'Past with essere',
    level: 'Beginner',
    introduction:
      'Verbs of movement, change and daily routine build their past with essere instead of avere. The participle then behaves like an adjective and agrees with the subject.',
    content: `# Sono andata, siamo partiti: the past with essere

A man says *Sono andato a Roma*, a woman *Sono andata a Roma*. Both mean "I went to Rome". With some verbs the past is built with *essere*, and then the participle agrees, exactly as *stanco* and *stanca* do.

| Subject | andare | Ending |
| --- | --- | --- |
| one man | *è andat**o*** | -o |
| one woman | *è andat**a*** | -a |
| men, mixed group | *sono andat**i*** | -i |
| women only | *sono andat**e*** | -e |

With *io* and *tu* think of the real person: *Anna, quando sei arrivat**a**?* (Anna, when did you arrive?)

## Which verbs take essere?

**1. Going and staying.** *Andare* (go), *venire* (come), *arrivare* (arrive), *partire* (leave), *tornare* (return), *uscire* (go out), *entrare* (enter), *salire* (go up), *scendere* (go down), *cadere* (fall), *restare* (stay).

**2. Being and becoming.** *Essere* (be), *stare* (stay, be), *nascere* (be born), *morire* (die), *diventare* (become), *crescere* (grow).

**3. All reflexive verbs.** *Mi sono alzato tardi.* (I got up late.) *Ci siamo divertiti.* (We had fun.)

**4. Verbs like piacere.** *Ti è piaciuto il film?* (Did you like the movie?) *Mi sono piaciute le lasagne.* (I liked the lasagna.)

## Their irregular participles

| Infinitive | Participle |
| --- | --- |
| *essere, stare* | *stato* |
| *venire* | *venuto* |
| *nascere* | *nato* |
| *morire* | *morto* |
| *rimanere* (remain) | *rimasto* |
| *scendere* | *sceso* |

## A quick test

Can you put a direct object after the verb, something you eat, see or buy? Then it is *avere*. *Ho mangiato... una mela.* If you can't, *essere* is likely, but not certain: *dormire, camminare* (walk), *viaggiare* (travel), *ballare* (dance) and *lavorare* have no object and still take *avere*: *Ho dormito bene.* (I slept well.)

Some verbs use both, with a change of meaning:

- *Ho finito il libro.* (I've finished the book.) *Il film è finito.* (The movie is over.)
- *Ho cambiato casa.* (I've moved.) *Sei cambiata!* (You've changed!)

## A weekend by the sea

*Sabato siamo andati a Rimini. Siamo partiti presto e abbiamo fatto colazione in treno. Laura è rimasta a casa. La sera siamo tornati stanchi ma contenti.*

(On Saturday we went to Rimini. We left early and had breakfast on the train. Laura stayed at home. In the evening we came back tired but happy.)

## With volere, potere, dovere

These three usually borrow the auxiliary of the verb that follows:

- *Ho dovuto lavorare.* (I had to work.)
- *Sono dovuta partire.* (I had to leave, says a woman.)

In conversation many Italians use *avere* in both cases, so *ho dovuto partire* is not a mistake.

## Mistakes to hunt down

- *Ho andato, ho arrivato*: the pull of English "have".
- *Maria è andato*: don't forget the *-a*.
- *Mi ho lavato*: with a reflexive pronoun it is always *mi sono lavato*.

Ask yourself whether the subject moves, changes or acts on itself. If so, reach for *essere* and let the participle match, as you would with any adjective.
`,
  },
];
