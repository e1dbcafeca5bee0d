/*
 * Supplies the second half of the advanced Italian lessons as static data in the same entry shape
 * as the first half. It moves from moods and tense sequence to a literary past tense, then to
 * constructions that reshape a sentence: passives, causatives, clauses without a person, and verbs
 * fused with pronouns. These lessons lean less on one another, but they do assume earlier material
 * such as participle agreement, the choice between avere and essere, and where pronouns attach.
 * The importing list appends this array after the first half, so its first entry follows directly
 * on the lesson about conjunctions.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Tables need a blank line before them, a dash row under the header, and the same number of cells
 * in each row, since Markdown drops surplus cells and leaves missing ones empty. Triple asterisks
 * give bold italics; in the prendere table they mark the three irregular persons, so keep them in
 * step with the rule in the prose: presi with -i, -e, -ero gives presi, prese, presero, while
 * prendesti, prendemmo and prendeste stay regular. Translations in parentheses below a table
 * follow its row order, so moving or adding a row means changing that line too.
 */
export const advanced2: GrammarTopic[] = [
  {
    title: 'The passato remoto',
    level: 'Advanced',
    introduction:
      'Nacque, disse, andarono: novels, fairy tales and history books are full of this tense. Learn to recognize it quickly, and how its irregular verbs follow a 1-3-3 pattern.',
    content: `# The passato remoto: reading stories and history

*C'era una volta un re. Un giorno **partì** per la guerra.* (Once upon a time there was a king. One day he left for the war.) Open any Italian novel and this tense greets you on page one. You can live in Milan for years and hardly say it, but you can't read without it.

## What it means

It tells of a completed event that has no tie with the present. In English it is simply "he went, she said". The *imperfetto* remains the partner for descriptions: *Pioveva. Marta **aprì** la porta e **vide** un gatto.* (It was raining. Marta opened the door and saw a cat.)

In the south and in Tuscany people also use it in conversation. In the north the *passato prossimo* covers everything.

## Regular forms

| Person | parlare | credere | dormire |
| --- | --- | --- | --- |
| io | *parlai* | *credei (credetti)* | *dormii* |
| tu | *parlasti* | *credesti* | *dormisti* |
| lui, lei | *parlò* | *credé (credette)* | *dormì* |
| noi | *parlammo* | *credemmo* | *dormimmo* |
| voi | *parlaste* | *credeste* | *dormiste* |
| loro | *parlarono* | *crederono (credettero)* | *dormirono* |

Stories are mostly told in the third person, so *parlò* and *parlarono* are the forms to know first. The accent matters: *parlo* is "I speak", *parlò* "he spoke".

## Irregular verbs: 1, 3 and 3

Many verbs in *-ere* are irregular in only three persons: *io, lui* and *loro*. The other three are regular. If you know the *io* form, you can build the rest: *-i, -e, -ero*.

| prendere | Form |
| --- | --- |
| io | ***presi*** |
| tu | *prendesti* |
| lui, lei | ***prese*** |
| noi | *prendemmo* |
| voi | *prendeste* |
| loro | ***presero*** |

## A reader's list

| Verb | he, she | they |
| --- | --- | --- |
| *essere* | *fu* | *furono* |
| *avere* | *ebbe* | *ebbero* |
| *fare* | *fece* | *fecero* |
| *dire* | *disse* | *dissero* |
| *vedere* | *vide* | *videro* |
| *venire* | *venne* | *vennero* |
| *scrivere* | *scrisse* | *scrissero* |
| *nascere* | *nacque* | *nacquero* |
| *dare* | *diede* | *diedero* |
| *stare* | *stette* | *stettero* |

*Andare* is regular: *andò, andarono*.

## In a biography

*Dante **nacque** a Firenze nel 1265. **Scrisse** la Divina Commedia in esilio e **morì** a Ravenna nel 1321.*

(Dante was born in Florence in 1265. He wrote the Divine Comedy in exile and died in Ravenna in 1321.)

## Good to know

- It isn't a matter of years. *Sono nato nel 1960* is quite normal, because the speaker is still alive. The distance is in the mind.
- Don't use it for this morning: *Stamattina andai al mercato* sounds comic to most ears.
- *Fu* and *era* differ as event and scenery: *Fu una sorpresa.* (It was a surprise, it came as one.) *Era una bella casa.* (It was a beautiful house.)

Learn to **recognize** the whole tense and to **produce** little of it. If you can turn *disse* into *dire* and *nacque* into *nascere* without stopping, the Italian bookstore is open to you.
`,
  },
  {
    title: 'The passive',
    level: 'Advanced',
    introduction:
      'Italian has more than one passive. Essere is neutral, venire stresses the action, and andare says that something must be done. See when each is at home, and when an active sentence is better.',
    content: `# The passive: è fatto, viene fatto, va fatto

*Il parmigiano è fatto con il latte. Viene prodotto in Emilia. Va conservato in frigo.* (Parmesan is made from milk. It is produced in Emilia. It should be kept in the fridge.) Three sentences, three passives, three shades of meaning.

## With essere

Put *essere* in the tense you need and add the participle, which agrees with the subject. The doer comes with *da*.

| Tense | Example |
| --- | --- |
| present | *La porta è aperta da Ugo.* |
| imperfect | *La porta era aperta da Ugo.* |
| *passato prossimo* | *La porta è stata aperta da Ugo.* |
| future | *La porta sarà aperta da Ugo.* |

In the *passato prossimo* both participles agree: *I ladri sono stati arrestati.* (The thieves have been arrested.)

## With venire: something happens

*La porta è aperta* usually describes a state: the door is open. To show the **action**, take *venire*:

- *Il museo viene aperto alle nove.* (The museum is opened at nine.)
- *I piatti vengono lavati a mano.* (The dishes are washed by hand.)

*Venire* works only in simple tenses: *viene, veniva, verrà*. For "has been opened" you go back to *è stato aperto*.

## With andare: it must be done

*Andare* with a participle expresses a duty, without naming who has to do it:

- *Questa medicina va presa a stomaco pieno.* (This medicine should be taken on a full stomach.)
- *Il modulo andava firmato ieri.* (The form should have been signed yesterday.)

Recipes, labels and office mail love this form. With verbs of losing and destroying it means that something simply happened: *La lettera è andata persa.* (The letter got lost.)

## With si

For general statements without a doer the *si* construction is lighter than any passive: *Qui si vendono francobolli.* (Stamps are sold here.)

| Idea | Italian |
| --- | --- |
| state | *Il conto è pagato.* |
| action | *Il conto viene pagato.* |
| duty | *Il conto va pagato.* |
| people in general | *Il conto si paga alla cassa.* |

## What can't become passive

English can say *I was given a book*. In Italian only the **direct** object can become the subject, so the person can't. Use an active sentence:

- *Mi hanno dato un libro.* (I was given a book.)
- *Mi è stato detto di aspettare.* (I was told to wait.) Here the message is the subject, and the person stays *mi*.

## Spoken Italian prefers the active

Where English reaches for the passive, Italians often use "they", or move the object to the front and pick it up with a pronoun:

- *Mi hanno rubato la bici.* (My bike has been stolen.)
- *La cena **la** prepara Marco.* (Dinner is being made by Marco.)

## Frequent errors

- *È stato costruita*: both parts must agree, *è stata costruita*.
- *Fatto per Marco* for "made by". The doer has *da*: *fatto da Marco*.
- *È venuto aperto* doesn't exist; compound tenses need *essere*.
- *Sono nato* (I was born) isn't a passive at all, in spite of the English.

Choose by meaning. *Essere* for the plain fact, *venire* for the event, *andare* for the obligation, *si* for everyone. And if you can name who did it, ask yourself whether an active sentence wouldn't be shorter.
`,
  },
  {
    title: 'Having things done',
    level: 'Advanced',
    introduction:
      'You make someone laugh, let them go, have your hair cut: Italian does all this with fare or lasciare and an infinitive. Learn where the people and the pronouns stand.',
    content: `# Having things done: fare and lasciare plus infinitive

*Ho riparato la bici* means that you did it yourself. *Ho **fatto riparare** la bici* means that somebody did it for you: you had it repaired. One extra word, and your hands stay clean.

## Fare plus infinitive

English has several verbs here: *make* someone do something, *have* or *get* something done. Italian needs only *fare*, with the infinitive **directly** behind it.

- *Mi fai ridere!* (You make me laugh!)
- *Ho fatto aspettare Giulia.* (I made Giulia wait.)
- *Facciamo venire un tecnico.* (Let's get a technician to come.)
- *Fammi vedere!* (Let me see!)

Note the order: *fare aspettare Giulia*, not "make Giulia wait". Nouns come after **both** verbs.

## Who and what

If there is only one object, it is direct. If there are two, a thing and a person, the person gets *a*.

| Objects | Noun | Pronoun |
| --- | --- | --- |
| person only | *Faccio cantare Ugo.* | *Lo faccio cantare.* |
| thing only | *Faccio lavare l'auto.* | *La faccio lavare.* |
| both | *Faccio lavare l'auto a Ugo.* | *Gliela faccio lavare.* |

(I make Ugo sing. I have the car washed. I have Ugo wash the car.)

*A Ugo* could also be understood as "for Ugo". To be clear use *da*: *Faccio lavare l'auto da Ugo.*

Pronouns stand before *fare*, never on the second infinitive. They are attached only where *fare* itself is an infinitive, a gerund or a *tu, noi, voi* imperative: *Voglio farlo riparare.* (I want to have it repaired.)

## Farsi: for yourself

If it happens to your own body or for your own benefit, use *farsi*:

- *Mi faccio tagliare i capelli.* (I'm having my hair cut.)
- *Si è fatta accompagnare a casa.* (She had someone take her home.)
- *Fatti sentire!* (Keep in touch! Literally: make yourself heard.)

In compound tenses *farsi* takes *essere*: *Mi sono fatto tagliare i capelli.*

## Lasciare: letting

*Lasciare* follows the same pattern and means "let, allow":

- *Lasciami dormire!* (Let me sleep!)
- *Non lasciano entrare i cani.* (They don't let dogs in.)
- *Lascia stare!* (Leave it! Never mind!)

It can also be followed by *che* and the subjunctive: *Lascia che parli lui.* (Let him talk.)

## Seeing and hearing

*Vedere* and *sentire* take an infinitive too, where English often has *-ing*:

- *Ho visto arrivare Marta.* (I saw Marta arriving.)
- *Li sento cantare ogni mattina.* (I hear them singing every morning.)

## Set phrases

| Italian | English |
| --- | --- |
| *far sapere* | let someone know |
| *far vedere* | show |
| *far entrare* | let in |
| *far cadere* | drop, knock over |

*Fare* often loses its *-e* before an infinitive: *far vedere*. *Ti faccio sapere domani.* (I'll let you know tomorrow.)

## Common mistakes

- *Ho riparato l'auto* claims the mechanic's work as your own. Say *ho fatto riparare l'auto*. Only with hair are Italians less strict: *Mi sono tagliata i capelli* can also mean that a hairdresser did it.
- *Faccio Ugo lavare l'auto* has English word order.
- *Faccio lavarla* should be *la faccio lavare*.

Treat *fare* and its infinitive as a single verb with two parts: no noun comes between them, pronouns go in front, nouns behind. Then *far fare* will soon be doing your work for you.
`,
  },
  {
    title: 'Shorter sentences',
    level: 'Advanced',
    introduction:
      'Uscendo di casa, finita la cena, dopo aver letto: three forms without a person can replace whole clauses with while, because or after. They make written Italian compact and elegant.',
    content: `# Saying more with less: gerund, participle, infinitive

*Mentre uscivo di casa, ho incontrato Marco.* Correct, a little heavy. ***Uscendo** di casa, ho incontrato Marco.* (Leaving the house, I met Marco.) A single form has replaced *mentre* and a conjugated verb.

## The gerund: while, by, because, if

You know *parlando, leggendo, dormendo* from *sto parlando*. Without *stare* the gerund becomes a short clause of its own. What it means depends on the context.

| Meaning | Example |
| --- | --- |
| while | *Ascolto la radio **guidando**.* |
| by, how | ***Sbagliando** s'impara.* |
| because | ***Essendo** stanca, resto a casa.* |
| if | ***Prendendo** il taxi, arriviamo in tempo.* |

(I listen to the radio while driving. One learns by making mistakes. Being tired, I'm staying at home. If we take the taxi, we'll arrive in time.)

With *pur* it means "although": *Pur essendo ricco, vive in modo semplice.* (Although he's rich, he lives simply.)

For something earlier there is a past form: *Avendo perso il treno, ho preso l'autobus.* (Having missed the train, I took the bus.)

**The golden rule:** the gerund normally has the same subject as the main verb. In *Ho visto Marco uscendo dal bar* it is **I** who was leaving the bar. If Marco was leaving, say *Ho visto Marco che usciva dal bar.*

## The participle: once that was done

A past participle alone says that something is finished before the next thing begins. It agrees with its noun, or with the subject.

- ***Finita** la cena, siamo usciti.* (When dinner was over, we went out.)
- ***Arrivata** a casa, Anna ha acceso la luce.* (Once home, Anna switched on the light.)

With *appena* it is "as soon as": *Appena arrivati, vi chiamiamo.* (As soon as we arrive, we'll call you.)

## The infinitive: after prepositions, and as a noun

| Pattern | Example |
| --- | --- |
| *prima di* | *Prima di partire, chiudi il gas.* |
| *dopo* + past infinitive | *Dopo aver mangiato, dormo.* |
| *senza* | *È uscito senza parlare.* |
| *invece di* | *Invece di lamentarti, aiutami!* |
| *per* + past infinitive | *Grazie per essere venuta.* |

(Before you leave, turn off the gas. After eating, I sleep. He went out without speaking. Instead of complaining, help me! Thank you for coming.)

The past infinitive is *aver* or *essere* with a participle. With *essere* the participle agrees.

As a subject the infinitive is a noun, where English has *-ing*: *Viaggiare è bello.* (Traveling is wonderful.) *Nuotare fa bene.* (Swimming is good for you.)

## Pronouns

They are attached to all three forms: *vedendola* (seeing her), *dopo averlo letto* (after reading it), *vistolo* (having seen him, only in formal writing).

## Where English leads you astray

- *Nuotando è bello*: as a subject *-ing* is an infinitive.
- *Senza parlando, prima di partendo*: never a gerund after a preposition.
- *La ragazza portando un cappello* for "the girl wearing a hat". Describe a noun with *che*: *la ragazza che porta un cappello*.

These forms are seasoning, not the main dish. One in a paragraph makes your writing flow; five make it hard to follow. Check who the subject is, choose *-ndo* for "while" and "by", the participle for "once", the infinitive after any preposition.
`,
  },
  {
    title: 'Farcela and andarsene',
    level: 'Advanced',
    introduction:
      'Some everyday verbs carry pronouns that cannot be translated one by one. Learn how the most popular ones are conjugated, and you will understand a good deal more of real conversation.',
    content: `# Farcela, andarsene, cavarsela: verbs with extras

*Ce la fai? Sì, me la cavo.* Every word is familiar, and yet the sentence makes no sense word by word: "There it you do? Yes, me it I pull out." In truth it means: "Can you manage? Yes, I'm getting by." The pronouns have melted into the verb and given it a new meaning.

## Three models

Everything else follows one of these patterns.

| | farcela (manage) | andarsene (leave) | cavarsela (get by) |
| --- | --- | --- | --- |
| io | *ce la faccio* | *me ne vado* | *me la cavo* |
| tu | *ce la fai* | *te ne vai* | *te la cavi* |
| lui, lei | *ce la fa* | *se ne va* | *se la cava* |
| noi | *ce la facciamo* | *ce ne andiamo* | *ce la caviamo* |
| voi | *ce la fate* | *ve ne andate* | *ve la cavate* |
| loro | *ce la fanno* | *se ne vanno* | *se la cavano* |

In *farcela* the *ce* is fixed, since it comes from *ci*. In the other two the first pronoun is reflexive and changes with the person. *La* and *ne* never change.

## In the past

*Farcela* takes *avere*, the reflexive ones *essere*. With *la* the participle ends in *-a*, because it agrees with that mysterious "it".

- *Ce l'ho fatta!* (I did it!)
- *Se ne sono andati alle due.* (They left at two.)
- *Marco se l'è cavata bene.* (Marco did all right.)

## The ones you will hear most

| Verb | Meaning | Example |
| --- | --- | --- |
| *avercela con* | be angry with | *Ce l'hai con me?* |
| *prendersela* | take offense | *Non te la prendere!* |
| *sentirsela* | feel up to it | *Non me la sento.* |
| *godersela* | enjoy oneself | *Se la godono!* |
| *fregarsene* | not care (rude) | *Se ne frega.* |
| *smetterla* | stop it | *Smettila!* |
| *piantarla* | cut it out | *Piantatela!* |

(Are you angry with me? Don't take it badly! I don't feel up to it. They're having a great time! He doesn't give a damn. Stop it! Cut it out, all of you!)

For a milder version of *me ne frego* say *non m'importa*.

## With infinitives and commands

The extras travel like all pronouns: in front, or attached at the end.

- *Non ce la posso fare* or *Non posso farcela.* (I can't do it.)
- *Devo andarmene.* (I have to go.)
- *Vattene!* (Go away!) It is very direct, so don't use it lightly.

## Andare or andarsene?

*Vado* needs a destination: *Vado a casa.* *Me ne vado* looks only at the leaving: *Sono stanca, me ne vado.* (I'm tired, I'm off.)

In the same way *stare* and *starsene* differ in mood: *Se ne sta tutto il giorno in camera.* (He stays in his room all day long, and we find that a bit odd.)

Don't take these verbs apart to find out what *la* or *ne* stands for; even Italians couldn't tell you. Learn each as one small melody, *ce la faccio, me ne vado, me la cavo*, and sing it in all persons.
`,
  },
];
