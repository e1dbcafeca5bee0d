/*
 * Supplies a block of intermediate Italian grammar lessons as plain data, with no logic of its
 * own. Each entry pairs a short title, level and introduction with a full lesson written in
 * Markdown inside a template literal. The lessons run from adverbs and impersonal si through the
 * trapassato prossimo to the subjunctive and verb-plus-infinitive patterns, and some lean on their
 * neighbours: the forms of the subjunctive come first and leave its use to the entry right after.
 * The import is type-only, so it is erased when compiled and serves just to check the shape of the
 * entries.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Keep array order when editing, since the lesson on using the subjunctive assumes the forms
 * taught just before it. Lesson text sits flush left because a template literal keeps leading
 * spaces, and four of them would turn a Markdown paragraph into a code block. Inside content, a
 * backtick or a dollar sign followed by an opening brace needs a backslash; apostrophes as in
 * l'italiano are fine there, but would end the single-quoted title or introduction. Table rows
 * need equal cell counts: a three-column row such as lento, lenta / lentamente / feminine + mente
 * has four pipes, and an extra one would split a cell.
 */
export const intermediate3: GrammarTopic[] = [
  {
    title: 'Adverbs: bene, male',
    level: 'Intermediate',
    introduction:
      'Adverbs tell how, how often and how much. Learn to make them from adjectives, to keep buono and bene apart, and to put them in the place where an Italian would.',
    content: `# Adverbs: lentamente, bene, and where they go

*Marco è lento* describes Marco: he is slow. *Marco parla lentamente* describes the way he talks. The first word is an adjective and agrees, the second is an adverb and **never changes**.

## The ending -mente

English adds *-ly*, Italian *-mente*. It is attached to the feminine form.

| Adjective | Adverb | Rule |
| --- | --- | --- |
| *lento, lenta* | *lentamente* | feminine + mente |
| *veloce* | *velocemente* | -e stays |
| *facile* | *facilmente* | -le loses its -e |
| *regolare* | *regolarmente* | -re loses its -e |

The last two apply when a vowel comes before the *l* or *r*. Note also *leggero, leggermente* (lightly) and *violento, violentemente* (violently).

Some useful ones: *finalmente* (at last), *probabilmente* (probably), *purtroppo* (unfortunately, without *-mente*), *veramente* (really), *attualmente* (at present, not "actually").

## Good and well

| Adjective | Adverb |
| --- | --- |
| *buono, bravo* (good) | *bene* (well) |
| *cattivo* (bad) | *male* (badly) |
| *migliore* (better) | *meglio* (better) |
| *peggiore* (worse) | *peggio* (worse) |

- *Parli bene l'italiano!* (You speak Italian well!)
- *Il dolce è buono.* (The dessert is good.)
- *Anna è brava in matematica.* (Anna is good at math.)

English speakers often say *parlo buono*, because *I speak good Italian* is close at hand. With a verb it must be *bene*.

## Molto, poco, troppo, tanto

Before a noun they are adjectives and agree. With a verb, an adjective or another adverb they are adverbs and end in *-o* forever:

- *Lavoro troppo.* (I work too much.)
- *Sono molto stanche.* (They're very tired, said of women.)

## Adjectives on adverb duty

A few short adjectives serve as adverbs without *-mente*: *parlare piano, forte* (speak softly, loudly), *andare dritto* (go straight ahead), *costare caro* (cost dearly), *lavorare sodo* (work hard). They stay in the masculine singular.

## Where do they stand?

**After the verb** is the basic position: *Mangio spesso fuori.* (I often eat out.) English puts *often* before the verb, so this needs practice.

**Between the two parts** of a compound tense go short ones like *già, mai, sempre, ancora, appena*: *Ho sempre amato il mare.* (I've always loved the sea.)

**At the start** of the sentence stand comments on the whole statement: *Purtroppo non posso venire.* (Unfortunately I can't come.)

| English order | Italian order |
| --- | --- |
| I always drink tea. | *Bevo sempre il tè.* |
| She speaks French well. | *Parla bene il francese.* |
| He has already left. | *È già partito.* |

The second line shows another habit: the adverb stays close to the verb, and the object follows.

## In a nutshell

Ask what the word describes. A person or thing wants an adjective that agrees. An action, a quality or a whole sentence wants an adverb that stays as it is: *-mente*, or one of the short ones like *bene, male, piano*. Place it right behind the verb, and you will rarely be wrong.
`,
  },
  {
    title: 'The impersonal si',
    level: 'Intermediate',
    introduction:
      'How do you say it, what does one eat here, are dogs allowed? When nobody in particular is meant, Italian uses si. The verb is singular or plural, depending on what follows.',
    content: `# One, you, people in general: the impersonal si

*Come **si** dice "strawberry" in italiano?* (How do you say "strawberry" in Italian?) You don't mean one particular person, but anybody. English has *you, one, they* or *people* for this; Italian has *si*.

## Without an object: always singular

If the verb has no direct object, it stands in the third person singular.

- *Qui si mangia bene.* (You eat well here.)
- *Come si arriva al museo?* (How do you get to the museum?)
- *In treno si dorme male.* (One sleeps badly on the train.)

## With an object: the verb agrees with it

If a thing follows, it becomes the subject, and the verb is singular or plural accordingly.

| Thing | Example |
| --- | --- |
| singular | *Qui **si parla** inglese.* |
| plural | *Qui **si parlano** tre lingue.* |
| singular | *Dove **si compra** il biglietto?* |
| plural | *Dove **si comprano** i biglietti?* |

(English is spoken here. Three languages are spoken here. Where do you buy the ticket, the tickets?)

You can read such sentences as a passive too: "tickets are bought". Both views lead to the same form.

Shop windows live on this pattern: *Affittasi* (For rent), *Vendesi* (For sale). In these old formulas *si* is attached to the verb.

## What you may and may not do

*Si può* and *si deve* with an infinitive are the language of rules:

- *Si può pagare con la carta?* (Can one pay by card?)
- *Non si può fumare.* (Smoking isn't allowed.)
- *Non si fa!* (That's not done!)

With a plural object it is *si possono*: *Si possono fare foto?* (Is it allowed to take photos?)

## Adjectives go plural

This looks odd at first. After *si* and *essere* the verb is singular, but the adjective is masculine plural, because "people" are many:

- *Quando si è **giovani**, si è **ottimisti**.* (When you're young, you're optimistic.)

## Reflexive verbs: ci si

*Si si alza* would be hard to say, so the first *si* becomes *ci*:

- *In vacanza ci si alza tardi.* (On vacation you get up late.)
- *Ci si diverte molto.* (It's great fun.)

## In the past

The auxiliary is *essere*. *Ieri si è mangiato bene.* (We ate well yesterday.) With an object the participle agrees: *Si sono viste molte cose.* (Many things were seen.)

In Tuscany, and in speech elsewhere, *si* can simply mean "we": *Si va al cinema?* (Shall we go to the movies?)

## Alternatives

| Italian | English |
| --- | --- |
| *Dicono che è bello.* | They say it's nice. |
| *La gente parla.* | People talk. |
| *Uno non sa cosa dire.* | One doesn't know what to say. |
| *Se vuoi dimagrire...* | If you want to lose weight... |

When you catch yourself thinking of *people* or a general *you*, start with *si*. Then look to the right: one thing or none, singular; several things, plural.
`,
  },
  {
    title: 'What happened before',
    level: 'Intermediate',
    introduction:
      'When a story looks back to something even earlier, Italian uses the trapassato prossimo: I had eaten, she had left. It is built from the imperfect of avere or essere and a participle.',
    content: `# What had happened before: the trapassato prossimo

*Sono arrivata alla stazione, ma il treno **era partito**.* (I arrived at the station, but the train had left.) Two past events, and the second one in the sentence happened first. The tense tells you so, even without *before* or *after*.

## Nothing new to learn by heart

Put *avere* or *essere* into the imperfect and add the participle you know from the *passato prossimo*.

| Person | with avere | with essere |
| --- | --- | --- |
| io | *avevo mangiato* | *ero andato, -a* |
| tu | *avevi mangiato* | *eri andato, -a* |
| lui, lei | *aveva mangiato* | *era andato, -a* |
| noi | *avevamo mangiato* | *eravamo andati, -e* |
| voi | *avevate mangiato* | *eravate andati, -e* |
| loro | *avevano mangiato* | *erano andati, -e* |

The choice between the two and the agreement of the participle follow the same rules as before: *Mi ero alzata presto.* (I had gotten up early.) *Le chiavi? Le avevo lasciate a casa.* (The keys? I had left them at home.)

## When you need it

**To explain a situation in the past.** *Ero stanco perché avevo dormito poco.* (I was tired because I had slept little.)

**With già, appena, ancora, mai.**

- *Quando hai chiamato, avevo già cenato.* (When you called, I had already had dinner.)
- *Eravamo appena usciti.* (We had just gone out.)
- *Non avevo mai visto il mare.* (I had never seen the sea.)

**To report what someone said about an earlier event.** *Ha detto che aveva perso il passaporto.* (He said he had lost his passport.)

## Three layers of the past

| Layer | Tense | Example |
| --- | --- | --- |
| scenery | *imperfetto* | *Pioveva.* |
| event | *passato prossimo* | *Ho cercato l'ombrello.* |
| earlier event | *trapassato* | *L'avevo dimenticato in treno.* |

(It was raining. I looked for my umbrella. I had left it on the train.)

Try telling a small disaster of your own in these three steps. It is the best exercise there is.

## Do I really need it?

If you tell the events in their natural order, no: *Ho cenato e poi hai chiamato.* (I had dinner and then you called.) The tense is for looking back.

English is relaxed here and often says *I was late because I missed the bus*. Italian prefers to be exact: *Ero in ritardo perché **avevo perso** l'autobus.*

After *dopo* with the same subject, Italians like an even shorter form: *dopo aver mangiato* (after eating), *dopo essere uscita* (after going out).

## A polite trick

*Ero venuto per parlare con il direttore.* (I came to speak to the manager.) As with *volevo*, moving back in time makes a request more discreet.

Whenever you could say *had already* in English, step one floor down: *avevo* or *ero*, plus the participle. Your listener will know at once which event came first.
`,
  },
  {
    title: 'Present subjunctive',
    level: 'Intermediate',
    introduction:
      'The congiuntivo has a frightening reputation and a friendly set of forms: all three singular persons are the same. Learn the regular pattern and the irregular verbs that follow from the io form.',
    content: `# The present subjunctive: how to form it

You have already met it in disguise. The polite commands *scusi, senta, venga* are subjunctive forms. So this topic is less a mountain than a hill you have half climbed.

Where it is used is a question of its own. For now, take one typical opening, *Spero che...* (I hope that...), and concentrate on the endings.

## Regular verbs

| Person | parlare | prendere | dormire | finire |
| --- | --- | --- | --- | --- |
| io, tu, lui, lei | *parli* | *prenda* | *dorma* | *finisca* |
| noi | *parliamo* | *prendiamo* | *dormiamo* | *finiamo* |
| voi | *parliate* | *prendiate* | *dormiate* | *finiate* |
| loro | *parlino* | *prendano* | *dormano* | *finiscano* |

Three observations make the table small:

1. The singular has **one** form for everybody.
2. The vowels cross over: *-are* verbs, which love *a*, now have *i*; the others now have *a*.
3. *Noi* is the same as in the ordinary present, and *voi* always ends in *-iate*.

*Loro* is the singular plus *-no*: *parli, parlino; prenda, prendano*. The stress doesn't move: *PAR-li-no*.

## Irregular verbs: start from io

Most irregular verbs take the *io* form of the present and change its *-o* to *-a*.

| io, present | Subjunctive | noi |
| --- | --- | --- |
| *vengo* | *venga* | *veniamo* |
| *faccio* | *faccia* | *facciamo* |
| *dico* | *dica* | *diciamo* |
| *vado* | *vada* | *andiamo* |
| *posso* | *possa* | *possiamo* |
| *voglio* | *voglia* | *vogliamo* |
| *esco* | *esca* | *usciamo* |

*Devo* gives *debba* (also *deva*, which is rarer).

## The ones that go their own way

| Verb | Singular | noi, voi | loro |
| --- | --- | --- | --- |
| *essere* | *sia* | *siamo, siate* | *siano* |
| *avere* | *abbia* | *abbiamo, abbiate* | *abbiano* |
| *sapere* | *sappia* | *sappiamo, sappiate* | *sappiano* |
| *dare* | *dia* | *diamo, diate* | *diano* |
| *stare* | *stia* | *stiamo, stiate* | *stiano* |

## Spelling

Verbs in *-care* and *-gare* keep the hard sound with an *h* throughout: *cerchi, paghino*. Verbs in *-iare* normally have a single *i*: *mangi, studi*.

## Say who it is

Because *io, tu, lui* and *lei* share one form, the pronoun is often needed for clarity:

- *Spero che **tu** stia bene.* (I hope you're well.)
- *Spero che **lui** venga.* (I hope he comes.)

## Train your ear

Read these aloud, then change the person:

- *Spero che il treno arrivi in orario.* (I hope the train arrives on time.)
- *Spero che voi abbiate fame.* (I hope you're hungry.)
- *Spero che i bambini dormano.* (I hope the children are asleep.)

The usual slips are *parla* for *parli* and *prende* for *prenda*, that is, the ordinary present in place of the subjunctive. Think "wrong vowel": if it sounds swapped, it is right.

Take away three things: one form for the whole singular, the crossed vowels, and *io* as the key to the irregular verbs. With *sia* and *abbia* in your pocket, you have most of what conversation asks for.
`,
  },
  {
    title: 'Using the subjunctive',
    level: 'Intermediate',
    introduction:
      'Facts take the ordinary present, while opinions, wishes, feelings and doubts call for the subjunctive. See the openings that trigger it, those that do not, and the shortcut with di.',
    content: `# When to use the subjunctive: penso che sia

*So che Anna **è** a casa.* (I know that Anna is at home.) *Penso che Anna **sia** a casa.* (I think Anna is at home.) In English nothing changes. In Italian the verb shows whether you are stating a fact or offering a view of it.

## The triggers

The subjunctive appears after **che**, when the first part of the sentence expresses one of these:

| Type | Openings |
| --- | --- |
| opinion | *penso che, credo che, mi sembra che* |
| doubt | *dubito che, non sono sicuro che* |
| wish, will | *voglio che, spero che, preferisco che* |
| feeling | *sono contento che, mi dispiace che, ho paura che* |
| judgment | *è importante che, è meglio che, è strano che* |

- *Credo che il museo sia chiuso.* (I think the museum is closed.)
- *Voglio che tu mi dica la verità.* (I want you to tell me the truth.)
- *Mi dispiace che non possiate venire.* (I'm sorry you can't come.)
- *È meglio che prendiamo un taxi.* (It's better if we take a taxi.)

Notice the second one: English says *I want you to*, with an infinitive. Italian needs *che* and a subjunctive.

## No subjunctive here

After certainty and plain reporting the ordinary tenses remain:

- *So che, sono sicuro che, è vero che, è chiaro che, vedo che, dico che*
- *Sono sicura che viene.* (I'm sure he's coming.)
- *Secondo me è troppo caro.* (In my opinion it's too expensive.) *Secondo me* and *forse* (maybe) are the easy way around the subjunctive.

## Same person? Use di

If the subject is the same in both halves, there is no *che* at all:

| Two people | One person |
| --- | --- |
| *Spero che tu vinca.* | *Spero di vincere.* |
| *Penso che Ugo parta.* | *Penso di partire.* |
| *Voglio che lei resti.* | *Voglio restare.* |

(I hope you win, I hope to win. I think Ugo is leaving, I'm thinking of leaving. I want her to stay, I want to stay.)

*Volere* and *preferire* take the bare infinitive, *pensare, credere* and *sperare* take *di*.

## What about the future?

There is no future subjunctive. The present covers it: *Spero che domani faccia bello.* (I hope the weather will be nice tomorrow.) After *credere* and *pensare* you can also use the ordinary future: *Credo che pioverà.*

## Do Italians really say it?

In casual speech you will hear *Penso che è tardi*. Many people don't mind, but in writing, at work and in exams it counts as a mistake. After *voglio che* and *è importante che* even relaxed speakers keep the subjunctive.

## Errors to work on

- *Voglio tu vieni*: both *che* and the subjunctive are missing. *Voglio che tu venga.*
- *Penso che io sia stanco*: one person, so *penso di essere stanco*.
- *So che sia*: knowledge needs no subjunctive.

Listen to your own first words. *I know, I see, it's true* lead to the normal present. *I think, I hope, I want, I'm glad* lead through *che* to *sia, abbia, venga*. And if nobody else is involved, the infinitive gets you there faster.
`,
  },
  {
    title: 'Verb plus verb',
    level: 'Intermediate',
    introduction:
      'Comincio a capire, smetto di fumare, voglio uscire: when two verbs meet, the first one decides what stands between them. Learn the most frequent verbs in three groups.',
    content: `# Verb plus verb: a, di or nothing before the infinitive

English has two solutions: *I start **to** cook* or *I stop **smoking***. Italian has three, and always uses the infinitive: nothing, *a* or *di*. The first verb makes the choice, and it makes it once and for all.

## Nothing in between

| Group | Verbs |
| --- | --- |
| will, duty, ability | *volere, dovere, potere, sapere* |
| likes and wishes | *piacere, preferire, desiderare, amare* |
| impersonal phrases | *è facile, è meglio, bisogna, basta* |

- *Preferisco restare a casa.* (I prefer to stay at home.)
- *Bisogna prenotare.* (It's necessary to book.)
- *È vietato entrare.* (Entry is forbidden.)

## With a: starting, going, learning

Think of an arrow: the first verb moves **toward** the second.

- **Movement:** *andare, venire, uscire, correre.* *Andiamo a ballare!* (Let's go dancing!)
- **Beginning and carrying on:** *cominciare, iniziare, continuare, mettersi.* *Comincio a capire.* (I'm beginning to understand.)
- **Learning, helping, managing:** *imparare, insegnare, aiutare, riuscire, provare.* *Non riesco a dormire.* (I can't get to sleep.)

*Riuscire a* deserves special attention. It is "can" in the sense of "manage": *Sei riuscita a parlare con lui?* (Did you manage to talk to him?)

## With di: ending, deciding, thinking

| Group | Verbs |
| --- | --- |
| stopping | *finire, smettere* |
| deciding, trying | *decidere, cercare, tentare* |
| thinking, hoping | *pensare, credere, sperare* |
| remembering | *ricordarsi, dimenticare* |
| saying, asking | *dire, chiedere, promettere* |

- *Ho smesso di fumare.* (I've stopped smoking.)
- *Cerco di imparare dieci parole al giorno.* (I try to learn ten words a day.)
- *Non dimenticare di chiamare la nonna!* (Don't forget to call Grandma!)
- *Ho chiesto a Marco di aiutarmi.* (I asked Marco to help me.)

Phrases with *avere* also belong here: *avere bisogno di, avere voglia di, avere paura di, avere tempo di*.

## Verbs with two faces

- *Cercare* without an infinitive is "look for"; *cercare di* is "try to".
- *Pensare di* is a plan, *pensare a* a concern: *Penso di partire. Ci penso io a cucinare.* (I'm thinking of leaving. I'll see to the cooking.)
- *Provare a* is to give something a go: *Prova a spingere!* (Try pushing!)

## Da and per

*Da* says what is left to do: *Ho molto da fare.* (I have a lot to do.) *qualcosa da mangiare* (something to eat). *Per* gives the purpose: *Studio per passare l'esame.* (I'm studying in order to pass the exam.)

## Typical wrong turns

- *Voglio di andare* and *posso a venire*: these verbs stand bare.
- *Ho smesso fumando*: after another verb *-ing* is an infinitive.
- *Vado vedere Anna*: movement needs *a*: *vado a trovare Anna* (I'm going to visit Anna).

There is a rough logic: *a* looks ahead to a beginning, *di* looks at an action as a topic or an end. But logic only helps your memory. The safe method is to learn each verb with its partner: not *smettere*, but *smettere di*.
`,
  },
];
