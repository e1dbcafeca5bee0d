/*
 * Supplies seven more Italian lessons in the same record shape, moving from the future and
 * conditional through commands and the gerund to comparison and relative clauses. The short fields
 * are plain strings, while each content field is a complete Markdown document that opens with its
 * own level-one heading, worded differently from the title. The entries are static data, evaluated
 * once on import and shared by every importer. Explanations reach back to earlier entries, and in
 * places to the imperfect lesson in the intermediate1 array, so a change to one lesson can leave a
 * reference in another without its basis.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The future must stay ahead of the conditional, which teaches only new endings on stems already
 * learned: "avrò" gives "avrei" and "farò" gives "farei". Likewise the comparatives prepare the
 * superlatives, where "migliore" becomes "il migliore". The introductions are single-quoted, so an
 * apostrophe needs a backslash, as in "three o'clock" in the first entry; the content strings use
 * backticks and take apostrophes unescaped, including forms such as "va'" and "di'". Bold markers
 * nested in italics pick out a word or an ending, as in "cercando" plus a bold "lo", so both pairs
 * of asterisks must stay balanced when an example is edited.
 */
export const intermediate2: GrammarTopic[] = [
  {
    title: 'The future tense',
    level: 'Intermediate',
    introduction:
      'Parlerò, sarai, verranno: the future has one set of endings for all verbs. Find out when Italians really use it, and why "it will be three o\'clock" is often only a guess about now.',
    content: `# The future tense: plans, promises and guesses

For tomorrow evening the present is enough: *Domani ceno da Luca.* (Tomorrow I'm having dinner at Luca's.) The future tense is for what is further away, less certain or more solemn: *Un giorno **vivrò** in Italia.* (One day I'll live in Italy.)

## Forms

Take the infinitive without its last *-e* and add the endings. In verbs in *-are* the *a* becomes *e*.

| Person | parlare | prendere | partire |
| --- | --- | --- | --- |
| io | *parlerò* | *prenderò* | *partirò* |
| tu | *parlerai* | *prenderai* | *partirai* |
| lui, lei | *parlerà* | *prenderà* | *partirà* |
| noi | *parleremo* | *prenderemo* | *partiremo* |
| voi | *parlerete* | *prenderete* | *partirete* |
| loro | *parleranno* | *prenderanno* | *partiranno* |

Spelling keeps the sound: *cercherò, pagherò*, but *mangerò, comincerò* without the *i*.

## Irregular stems

The endings never change, only the stem does.

| What happens | Examples |
| --- | --- |
| a vowel drops out | *andrò, avrò, dovrò, potrò, saprò, vedrò, vivrò* |
| double r | *verrò (venire), vorrò (volere), rimarrò (rimanere), berrò (bere)* |
| keeps its a | *farò, darò, starò* |
| on its own | *sarò (essere)* |

## When to use it

- **Distant or open plans:** *L'anno prossimo cambieremo casa.* (Next year we'll move.)
- **Promises:** *Ti chiamerò, davvero!* (I'll call you, really!)
- **Forecasts:** *Domani pioverà al Nord.* (It will rain in the north tomorrow.)

After *quando* and *se* Italian puts the future in **both** halves, or the present in both: *Quando arriverò, ti scriverò.* (When I arrive, I'll write to you.)

## Guessing about the present

This use is everywhere in conversation. The future says "probably":

- *Dov'è Anna? **Sarà** in ufficio.* (Where's Anna? She's probably at the office.)
- *Che ore sono? **Saranno** le tre.* (What time is it? It must be about three.)

For a guess about the past, use *avrò* or *sarò* with a participle: *Avrà perso il treno.* (He must have missed the train.) The same form marks what will be finished first: *Quando avrò finito, uscirò.* (When I've finished, I'll go out.)

## Good intentions

*Da gennaio andrò in palestra, mangerò meno dolci e mi alzerò alle sei.* (Starting in January I'll go to the gym, eat fewer sweets and get up at six.)

*Sì, certo. Vedremo!* (Yes, of course. We'll see!)

*Vedremo* on its own is a friendly way to show that you have your doubts.

## What English speakers overdo

- *I'll have a coffee* at the bar is *Prendo un caffè*. A spontaneous decision stays in the present.
- *I'm going to eat* is not *vado a mangiare*, unless you are really on your way to the table.
- The accents on *parlerò* and *parlerà* aren't optional. They show the stress.

Use the present for what is fixed or close, and the future for dreams, promises and forecasts. And when you are only guessing, let *sarà* do it for you.
`,
  },
  {
    title: 'The conditional',
    level: 'Intermediate',
    introduction:
      'Would like, could, should: the conditional makes requests polite, advice gentle and wishes clear. If you know the future tense, you already know all the stems.',
    content: `# The conditional: vorrei, potresti, dovrebbe

You have been using it since your first coffee: *Vorrei un cappuccino.* (I'd like a cappuccino.) *Vorrei* is the conditional of *volere*, and it opens the door to courteous Italian.

## Same stem as the future, new endings

| Person | parlare | essere | potere |
| --- | --- | --- | --- |
| io | *parlerei* | *sarei* | *potrei* |
| tu | *parleresti* | *saresti* | *potresti* |
| lui, lei | *parlerebbe* | *sarebbe* | *potrebbe* |
| noi | *parleremmo* | *saremmo* | *potremmo* |
| voi | *parlereste* | *sareste* | *potreste* |
| loro | *parlerebbero* | *sarebbero* | *potrebbero* |

So *avrò* gives *avrei*, *verrò* gives *verrei*, *farò* gives *farei*. There is nothing irregular left to learn.

Listen for *noi*: *parleremo* with one *m* is "we will speak", *parleremmo* with two "we would speak".

## Asking nicely

The more you want from someone, the more you need this form.

| Direct | Polite |
| --- | --- |
| *Puoi aiutarmi?* | *Potresti aiutarmi?* |
| *Mi dà il sale?* | *Mi darebbe il sale?* |
| *Voglio prenotare.* | *Vorrei prenotare.* |

(Can you, could you help me? Will you, would you give me the salt? I want to, I'd like to book.)

## Giving advice

*Dovresti* is "you should", without a raised finger:

- *Dovresti dormire di più.* (You should sleep more.)
- *Al posto tuo prenderei il treno.* (If I were you, I'd take the train.)

## Wishes and possibilities

- *Mi piacerebbe imparare a sciare.* (I'd like to learn to ski.)
- *Con più tempo leggerei di più.* (With more time I would read more.)
- *Sarebbe bello!* (That would be nice!)
- *Potrebbe piovere.* (It might rain.)

## Reports you can't vouch for

Newspapers use the conditional for news that isn't confirmed: *Il ministro sarebbe in ospedale.* (The minister is said to be in the hospital.) If you read this as "would be", the sentence makes no sense, so keep this use in mind.

## Could and would have two faces

English *could* and *would* don't always call for a conditional.

| English | Meaning | Italian |
| --- | --- | --- |
| I could come. | it's an option | *Potrei venire.* |
| I couldn't come. | past fact | *Non potevo venire.* |
| I would help you. | if... | *Ti aiuterei.* |
| We would often sing. | past habit | *Cantavamo spesso.* |

## Planning an evening

*Ti andrebbe di uscire stasera?* (Would you feel like going out tonight?)

*Volentieri! Preferirei un posto tranquillo, però.* (I'd love to! I'd prefer somewhere quiet, though.)

*Allora potremmo provare la trattoria vicino al ponte.* (Then we could try the trattoria near the bridge.)

## Slips to listen for

- *Vorrebbe* for "I would like". The *io* form ends in *-ei*: *vorrei*.
- *Io vorrei piacere* for "I'd like": with *piacere* say *mi piacerebbe*.
- Using *voglio* with waiters and strangers. It isn't wrong grammar, only rough manners.

If the future says *will*, the conditional says *would*. Keep the stem, change the ending to *-ei, -esti, -ebbe*, and your requests, tips and dreams will sound as friendly as you mean them.
`,
  },
  {
    title: 'Giving instructions',
    level: 'Intermediate',
    introduction:
      'Turn left, wait a moment, do not worry: recipes, directions and friendly orders use the imperative. The polite form differs from the familiar one, and so does the place of the pronouns.',
    content: `# Giving instructions: the imperative for tu, Lei and voi

Someone asks you the way. Is it a child or an elderly gentleman? *Gira a destra* or *Giri a destra*: in the imperative one vowel shows your respect.

## The forms

| | parlare | prendere | dormire | finire |
| --- | --- | --- | --- | --- |
| tu | *parla* | *prendi* | *dormi* | *finisci* |
| Lei | *parli* | *prenda* | *dorma* | *finisca* |
| noi | *parliamo* | *prendiamo* | *dormiamo* | *finiamo* |
| voi | *parlate* | *prendete* | *dormite* | *finite* |

*Noi* and *voi* are the present tense you know. For *tu*, only *-are* verbs differ from the present: *parla!* For *Lei* the vowels seem to swap places: *-are* gets *-i*, the others get *-a*.

*Noi* means "let's": *Andiamo!* (Let's go!)

## Irregular verbs

| Verb | tu | Lei | voi |
| --- | --- | --- | --- |
| *andare* | *va'* or *vai* | *vada* | *andate* |
| *fare* | *fa'* or *fai* | *faccia* | *fate* |
| *dire* | *di'* | *dica* | *dite* |
| *venire* | *vieni* | *venga* | *venite* |
| *essere* | *sii* | *sia* | *siate* |
| *avere* | *abbi* | *abbia* | *abbiate* |

*Dare* and *stare* work like *fare*: *da'* or *dai*, *sta'* or *stai*; polite *dia, stia*.

## Don't!

Only *tu* is special: *non* plus the **infinitive**.

- *Non parlare!* (Don't talk!) *Non avere paura!* (Don't be afraid!)
- *Non parli!* (polite) *Non parlate!* (plural)

## Where do the pronouns go?

With *tu, noi* and *voi* they are glued to the end. With *Lei* they stay in front.

| tu | Lei | English |
| --- | --- | --- |
| *Scusami!* | *Mi scusi!* | Excuse me! |
| *Siediti!* | *Si sieda!* | Sit down! |
| *Dimmi!* | *Mi dica!* | Tell me! |
| *Dammelo!* | *Me lo dia!* | Give it to me! |

After the one-syllable forms *va', fa', di', da', sta'* the consonant of the pronoun doubles: *dimmi, fallo, dacci*. Only *gli* doesn't: *digli* (tell him).

In the negative with *tu* both places are possible: *Non ti preoccupare!* or *Non preoccuparti!* (Don't worry!)

## On the street, in the kitchen

- *Vada dritto e poi giri a sinistra.* (Go straight ahead and then turn left.)
- *Aggiungete il sale e mescolate bene.* (Add the salt and stir well.)
- *Fammi vedere!* (Let me see!)
- *Senta, scusi!* (Excuse me! Literally: listen, pardon.)

Written instructions often use the infinitive instead: *Spingere* (Push), *Non toccare* (Do not touch).

## Softening an order

A bare imperative can sound abrupt, as in English. Add *per favore* or *pure*, which gives permission: *Entri pure!* (Do come in!) *Prendi pure!* (Go ahead, take one!)

## Mistakes that stand out

- *Scusa, signora!* Familiar form with a polite title. Say *Scusi, signora!*
- *Non parla!* to a friend. After *non* it must be the infinitive.
- *Mi scusa* as an order. Either *scusami* or *mi scusi*.

Before you give an order, decide between *tu* and *Lei*; everything else follows from that. Friends get *parla* and a pronoun behind, strangers get *parli* and a pronoun in front.
`,
  },
  {
    title: 'Stare with the gerund',
    level: 'Intermediate',
    introduction:
      'Sto mangiando means "I am eating, at this very moment". See how to form the gerund, when the simple present is better, and how stare per says that something is about to happen.',
    content: `# Right now and any minute: stare with the gerund

The phone rings in the middle of dinner. *Scusa, **sto mangiando**, ti richiamo!* (Sorry, I'm eating, I'll call you back!) The simple present *mangio* would be correct too, but *sto mangiando* puts the action under a magnifying glass.

## How to build it

Take the present of *stare* and the gerund, which never changes.

| Infinitive | Gerund | Example |
| --- | --- | --- |
| -are: *parlare* | *parlando* | *sto parlando* |
| -ere: *leggere* | *leggendo* | *stai leggendo* |
| -ire: *dormire* | *dormendo* | *sta dormendo* |

Note that *-ere* and *-ire* share the ending *-endo*. A few verbs use their old stem, as in the imperfect: *facendo* (fare), *dicendo* (dire), *bevendo* (bere).

For the past, put *stare* into the imperfect: *Stavo dormendo.* (I was sleeping.) Other past tenses of *stare* are not used here.

## Only for now

English uses *-ing* much more freely. Italian allows this form only for an action **in progress** at the moment you talk about.

| English | Italian |
| --- | --- |
| I'm working. (now) | *Sto lavorando.* |
| I'm working in Rome this year. | *Quest'anno lavoro a Roma.* |
| I'm leaving tomorrow. | *Parto domani.* |
| She's wearing a hat. | *Porta un cappello.* |
| I'm sitting here. | *Sono seduto qui.* |

The last two are states, not actions. For positions such as sitting or lying Italian uses *essere* with a participle.

Nor does it go with *essere, avere* in the sense of owning, *sapere, potere* or *volere*.

## Pronouns

They stand before *stare* or are attached to the gerund:

- *Lo sto cercando.* or *Sto cercando**lo***. (I'm looking for it.)
- *Mi sto vestendo.* or *Sto vestendo**mi***. (I'm getting dressed.)

The first version is more common in speech.

## About to happen: stare per

Change the gerund to **per** and the infinitive, and the action lies just ahead:

- *Il treno sta per partire.* (The train is about to leave.)
- *Sto per piangere.* (I'm about to cry.)
- *Stavo per chiamarti!* (I was just about to call you!)

| Moment | Phrase |
| --- | --- |
| just before | *Sto per uscire.* |
| during | *Sto uscendo.* |
| just after | *Sono appena uscita.* |

## On the phone

*Ti disturbo? Che stai facendo?* (Am I disturbing you? What are you doing?)

*Niente di speciale, sto cucinando. I bambini stanno facendo i compiti.* (Nothing special, I'm cooking. The children are doing their homework.)

*Allora faccio presto: sto per prenotare i biglietti.* (Then I'll be quick: I'm about to book the tickets.)

## False friends of -ing

- *Sono mangiando*: the helper is *stare*, never *essere*.
- *Mi piace nuotando*: after another verb, *-ing* becomes an infinitive: *Mi piace nuotare.* (I like swimming.)
- *Prima di uscendo*: after a preposition too: *prima di uscire* (before going out).
- *Domani sto lavorando*: plans take the plain present.

Use *sto* with *-ando* or *-endo* when you could add "right now, don't disturb me". For everything else that English does with *-ing*, the simple present or the infinitive is waiting.
`,
  },
  {
    title: 'Comparing things',
    level: 'Intermediate',
    introduction:
      'Bigger, cheaper, as good as: comparisons in Italian are made with più, meno and come. The one real difficulty is the little word for "than", which can be di or che.',
    content: `# Comparing things: più di, più che, come

Italian adjectives have no form like *bigger*. You say "more big": *più grande*. "Less big" is *meno grande*. That part takes a minute; "than" takes a little longer.

## Than is usually di

Use **di**, joined to the article where there is one, when you compare **two people or things** with respect to one quality.

- *Roma è più grande **di** Firenze.* (Rome is bigger than Florence.)
- *Il treno è più comodo dell'autobus.* (The train is more comfortable than the bus.)
- *Sono meno stanca **di** te.* (I'm less tired than you.)

After *di* the pronouns are *me, te, lui, lei, noi, voi, loro*, so "than me" is *di me*.

Numbers take *di* as well: *più di cento persone* (more than a hundred people).

## Than is che when two of a kind meet

Use **che** when the things on both sides are the same sort of word and belong to **one** subject:

| Compared | Example |
| --- | --- |
| two adjectives | *È più furbo che intelligente.* |
| two activities | *È più facile dire che fare.* |
| two nouns by quantity | *Bevo più tè che caffè.* |
| two phrases with a preposition | *Fa più caldo a Bari che a Pisa.* |

(He's more cunning than intelligent. It's easier said than done. I drink more tea than coffee. It's hotter in Bari than in Pisa.)

A test: if you could finish with "than X is", it's *di*. *Rome is bigger than Florence **is**.* If you couldn't, try *che*.

Before a whole clause with a verb, use *di quanto* or *di quello che*: *È più caro di quello che pensavo.* (It's more expensive than I thought.)

## As ... as

Put **come** or **quanto** before the second part. The first "as" (*così, tanto*) is normally left out.

- *Mio figlio è alto **come** me.* (My son is as tall as me.)
- *Guadagno **quanto** te.* (I earn as much as you.)

With nouns *tanto* and *quanto* agree: *Ho tanti amici quanti ne hai tu.* (I have as many friends as you do.)

## Better and worse

*Buono* and *cattivo* can have special forms, and so can *grande* and *piccolo*.

| Adjective | Comparative | English |
| --- | --- | --- |
| *buono* | *migliore* | better |
| *cattivo* | *peggiore* | worse |
| *grande* | *maggiore* | greater, older |
| *piccolo* | *minore* | lesser, younger |

For brothers and sisters: *la mia sorella maggiore* (my older sister). For size say *più grande*.

With verbs you need adverbs: *meglio* and *peggio*. *Questo vino è migliore.* (This wine is better.) *Oggi sto meglio.* (I'm better today.)

## More and more

*Sempre più* shows a growing amount: *È sempre più difficile.* (It's getting more and more difficult.)

## Check yourself

- *Più meglio* and *più migliore* are double, like *more better*.
- *Più alto che me* should be *più alto di me*.
- *Come* never means "than".

Start with *di* whenever two separate people or things compete. Save *che* for two qualities, amounts, actions or places inside the same sentence. With equals, *come* is all you need.
`,
  },
  {
    title: 'Superlatives',
    level: 'Intermediate',
    introduction:
      'Il più bello is "the most beautiful", bellissimo is "really beautiful". Learn to build both kinds, where to put the article, and the elegant short forms such as ottimo and pessimo.',
    content: `# The best and the very good: superlatives

Two friends come out of a movie theater. One says *È un film bellissimo!*, the other *È il film più bello dell'anno!* The first is simply enthusiastic. The second compares: no other movie this year comes close.

## The winner of a group

Article, noun, *più* or *meno*, adjective:

- *È **la** città **più bella** d'Italia.* (It's the most beautiful city in Italy.)
- *Qual è **il** piatto **meno caro**?* (Which is the least expensive dish?)

The article appears only once. *La città la più bella* is a very common mistake.

Without the noun it stays in front of *più*: *Marco è il più simpatico.* (Marco is the nicest.)

English says *in the world, in the family*; Italian says **di** or *tra*: *il più alto **del** mondo* (the tallest in the world), *la più giovane **della** famiglia* (the youngest in the family), *il più veloce **tra** noi* (the fastest of us).

## Very, very: -issimo

Drop the last vowel and add *-issimo*, which agrees like any adjective in *-o*.

| Adjective | With -issimo |
| --- | --- |
| *bello* | *bellissimo, -a, -i, -e* |
| *grande* | *grandissimo* |
| *lungo* | *lunghissimo* |
| *stanco* | *stanchissimo* |
| *simpatico* | *simpaticissimo* |

It is warmer than *molto bello*, and Italians use it generously: *Sono stanchissima!* (I'm exhausted!) *Le lasagne erano buonissime.* (The lasagna was delicious.)

It works with some adverbs too: *benissimo* (very well), *prestissimo* (very early), *tantissimo* (a whole lot). *Grazie, sto benissimo!*

Don't strengthen it again. *Molto bellissimo* is like *very wonderful* plus one *very* too many.

## Special forms

| Adjective | The most | Very |
| --- | --- | --- |
| *buono* | *il migliore* (the best) | *ottimo* |
| *cattivo* | *il peggiore* (the worst) | *pessimo* |
| *grande* | *il maggiore* (the greatest) | *massimo* |
| *piccolo* | *il minore* (the least) | *minimo* |

The regular forms *il più buono, buonissimo* are also right, especially for food and for kind people.

- *Conosco un ottimo ristorante.* (I know an excellent restaurant.)
- *È stata la giornata migliore della mia vita.* (It was the best day of my life.)
- *Che tempo pessimo!* (What awful weather!)

*Migliore* can come before the noun: *il mio migliore amico* (my best friend).

## As much as possible

*Il più possibile* and *il più presto possibile* are everyday phrases: *Vieni il più presto possibile!* (Come as soon as possible!)

## Other ways to exaggerate

In speech you will also hear *super*, *davvero* (really) and simple repetition: *un caffè caldo caldo* (a nice hot coffee), *piano piano* (very slowly).

A last check before you praise anything. Are you comparing it with others? Then *il più*, followed by *di*. Are you only carried away? Then *-issimo*, without *molto* and without holding back.
`,
  },
  {
    title: 'Relatives che and cui',
    level: 'Intermediate',
    introduction:
      'Join two short sentences into one elegant one. Che is enough for most cases, cui follows a preposition, and unlike English, Italian can never leave the pronoun out.',
    content: `# Who, which, that, whose: relative pronouns che and cui

*Ho un'amica. Abita a Lecce.* Correct, but choppy. *Ho un'amica **che** abita a Lecce.* (I have a friend who lives in Lecce.) One sentence, much better.

## Che: who, which, that

*Che* never changes. It stands for people and things, singular and plural, subject and direct object.

- *Il ragazzo **che** parla è mio fratello.* (The boy who is talking is my brother.)
- *Il libro **che** leggo è noioso.* (The book I'm reading is boring.)
- *Le persone **che** ho conosciuto sono gentili.* (The people I met are kind.)

Look at the last two translations: English drops *that*, Italian can't. *Il libro leggo* is impossible.

## Cui: after a preposition

As soon as a preposition is needed, *che* gives way to *cui*, and the preposition stands in front of it.

| Italian | English |
| --- | --- |
| *la donna **con cui** lavoro* | the woman I work with |
| *la città **in cui** vivo* | the city I live in |
| *il film **di cui** parli* | the movie you're talking about |
| *l'amico **a cui** scrivo* | the friend I'm writing to |
| *il motivo **per cui** chiamo* | the reason I'm calling |

English likes to leave the preposition at the end. Pick it up and carry it forward.

For places, *dove* is a handy alternative: *la città dove vivo*.

## Il quale: the formal cousin

*Il quale, la quale, i quali, le quali* can replace *cui*, and join the preposition like an article: *la donna con la quale lavoro, l'amico al quale scrivo*. You will meet them in writing, and they help when two nouns compete: *la sorella di Luca, **la quale** vive a Londra* (Luca's sister, who lives in London).

## Whose: il cui

Put *cui* between the article and the noun. The article belongs to the thing that is owned.

- *uno scrittore **il cui** nome non ricordo* (a writer whose name I don't remember)
- *una ragazza **i cui** genitori sono greci* (a girl whose parents are Greek)

## Without a noun before it

| Italian | English |
| --- | --- |
| *quello che, ciò che* | what, the thing that |
| *tutto quello che* | everything that |
| *chi* | those who, anyone who |

- *Non capisco quello che dici.* (I don't understand what you're saying.)
- *Ecco tutto quello che ho.* (Here's everything I have.)
- *Chi dorme non piglia pesci.* (You snooze, you lose. Literally: who sleeps catches no fish.)

*Chi* takes a singular verb, even if many people are meant.

## Points teachers underline in red

- *Il ragazzo chi parla*: after a noun it must be *che*.
- *La donna che lavoro con*: say *con cui lavoro*.
- *Tutto che ho*: "everything that" needs *quello* in the middle.
- *Il quale* for everything. It sounds stiff; *che* is nearly always better.

Ask one question: does the verb need a preposition here? No: *che*. Yes: preposition and *cui*. With those two words you can link almost any pair of sentences.
`,
  },
];
