/*
 * Supplies the first half of the advanced Italian lessons as plain data, with no functions and no
 * state. Each entry pairs a short plain-text teaser with a full lesson written in Markdown inside
 * a template literal. The lessons build on one another: the imperfect subjunctive comes first, the
 * compound forms reuse it as a helper, the conditional sentences need both, and reported speech
 * relies on the past conditional taught just before it. The closing lesson on conjunctions assumes
 * the tense sequence is known. Reordering entries would therefore put some explanations ahead of
 * the forms they depend on.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Array order is reading order, and the parent list spreads this array first, so these five topics
 * take indexes 0 to 4 there. Template literals keep every character, which is why the lesson text
 * sits flush left: indenting it to match the code would put those spaces into the Markdown, where
 * four or more can turn a heading into a code block. The heading also starts right after the
 * backtick so that no blank line precedes it. A literal backtick or a dollar sign followed by an
 * opening brace needs a backslash; apostrophes do not, unlike in the single-quoted titles and
 * introductions.
 */
export const advanced1: GrammarTopic[] = [
  {
    title: 'Past subjunctive',
    level: 'Advanced',
    introduction:
      'When opinions and wishes lie in the past, or when a wish is politely unreal, Italian needs forms like fosse, avessi and parlasse. They are surprisingly regular.',
    content: `# The imperfect subjunctive: pensavo che fosse

*Penso che Anna **sia** a casa* moves into the past: *Pensavo che Anna **fosse** a casa.* (I thought Anna was at home.) The reason for the subjunctive is the same as before, an opinion. Only the time has changed, and the verb after *che* follows it.

## Forms

Take the imperfect stem, the one in *parla-vo, vede-vo, dormi-vo*, and add these endings.

| Person | parlare | vedere | dormire |
| --- | --- | --- | --- |
| io, tu | *parlassi* | *vedessi* | *dormissi* |
| lui, lei | *parlasse* | *vedesse* | *dormisse* |
| noi | *parlassimo* | *vedessimo* | *dormissimo* |
| voi | *parlaste* | *vedeste* | *dormiste* |
| loro | *parlassero* | *vedessero* | *dormissero* |

The stress of *parlassimo* and *parlassero* is on *-las-*.

Verbs with a longer stem in the imperfect keep it here: *facessi, dicessi, bevessi*. Only three are really irregular:

| Verb | io, tu | lui, lei | loro |
| --- | --- | --- | --- |
| *essere* | *fossi* | *fosse* | *fossero* |
| *dare* | *dessi* | *desse* | *dessero* |
| *stare* | *stessi* | *stesse* | *stessero* |

## After a main verb in the past

- *Credevo che tu sapessi guidare.* (I thought you could drive.)
- *Avevo paura che piovesse.* (I was afraid it would rain.)
- *Era importante che tutti capissero.* (It was important that everyone should understand.)
- *Non sapevo se fosse vero.* (I didn't know whether it was true.)

With one subject, use the infinitive as in the present: *Pensavo di arrivare prima.* (I thought I would arrive earlier.)

## After vorrei che

This is the use that surprises most. *Vorrei* is a present wish, and still the imperfect subjunctive follows, because the wish isn't reality:

- *Vorrei che tu **venissi** con me.* (I'd like you to come with me.)
- *Mi piacerebbe che **restaste** a cena.* (I'd like you all to stay for dinner.)

Compare *Voglio che tu venga* (I want you to come), which sounds like a demand.

## Alone: wishes and surprise

- *Magari **fosse** vero!* (If only it were true!)
- *Se solo **avessi** più tempo!* (If only I had more time!)
- *Che **fosse** lui?* (Could it have been him?)

## Like, as if

*Come se* always takes a past subjunctive: *Parla come se sapesse tutto.* (He talks as if he knew everything.)

## Where attention is needed

- *Pensavo che è* mixes two times. Speakers do say *pensavo che era*, but in careful Italian it is *che fosse*.
- *Vorrei che vieni* and *vorrei che tu venga*: after *vorrei che* say *venissi*.
- *Dassi* and *stassi* are famous mistakes even among Italians. It is *dessi* and *stessi*.
- *Io* and *tu* are identical, so add the pronoun when it isn't clear who is meant.

See the form as an echo: a main verb in the past, or a wish in the conditional, is answered by *-ssi, -sse, -ssero*. Once *fosse* and *avesse* come without effort, the others follow their rhythm.
`,
  },
  {
    title: 'The four subjunctives',
    level: 'Advanced',
    introduction:
      'I think he left, I thought he had left: with the two compound subjunctives the system is complete. One table shows which tense follows which main verb.',
    content: `# The four subjunctives and the sequence of tenses

You can already say *Penso che parta* (I think he's leaving) and *Pensavo che partisse* (I thought he was leaving). What if he has left before you start thinking about it? For earlier events there are two more forms, both built from familiar material.

## The compound forms

| Tense | Helper | Example |
| --- | --- | --- |
| past | present subjunctive | *abbia parlato, sia partito* |
| pluperfect | imperfect subjunctive | *avessi parlato, fossi partito* |

Choice of helper and agreement follow the usual rules: *Penso che Anna sia partita.* (I think Anna has left.)

## Ask two questions

1. Is the main verb in the **present** or in the **past**?
2. Does the other action happen **before** it, or **at the same time or later**?

| Main verb | Same time or later | Earlier |
| --- | --- | --- |
| present: *penso che* | *parta* | *sia partito* |
| past: *pensavo che* | *partisse* | *fosse partito* |

That is the entire system. The imperfect, *passato prossimo* and *trapassato* all count as past; the future and the imperative count as present.

- *Spero che abbiate mangiato bene.* (I hope you've eaten well.)
- *È strano che non abbia chiamato.* (It's odd that she hasn't called.)
- *Temevo che il treno fosse già partito.* (I was afraid the train had already left.)
- *Ero contenta che fossi venuto.* (I was glad you had come.)

## Later than a past moment

To make it clear that something was still to come, opinions may also take the past conditional: *Pensavo che sarebbe partito il giorno dopo.* (I thought he would leave the next day.) With *volere* and other verbs of wishing stay with the subjunctive: *Volevo che partisse.* (I wanted him to leave.)

## A past state seen from today

If you have an opinion **now** about how something **was** for a while, use the imperfect subjunctive even after a present:

- *Credo che da giovane fosse molto bella.* (I think she was very beautiful when she was young.)

The test is simple: as a fact you would say *era bella*, in the imperfect. So the subjunctive is imperfect as well. For *è partita* you take *sia partita*.

| Fact | Opinion today |
| --- | --- |
| *È malato.* | *Credo che sia malato.* |
| *È stato malato.* | *Credo che sia stato malato.* |
| *Era malato.* | *Credo che fosse malato.* |

## After vorrei

A main verb in the conditional behaves like a past: *Vorrei che tu fossi qui.* (I wish you were here.) *Vorrei che tu non l'avessi detto.* (I wish you hadn't said it.)

## What to check in your own sentences

- *Penso che è partito*: understandable, but the standard form is *sia partito*.
- *Pensavo che sia partito*: the past main verb asks for *fosse*.
- *Spero che hai dormito bene* is heard often. In writing choose *abbia dormito*.

Don't hunt for the English tense. Look at the main verb and then at the order of events: *sia* and *abbia* belong to today's opinions, *fosse* and *avesse* to yesterday's. The participle says "earlier".
`,
  },
  {
    title: 'If sentences',
    level: 'Advanced',
    introduction:
      'Se piove, se piovesse, se avesse piovuto: three kinds of condition, from the quite likely to the hopelessly late. You will also learn the past conditional for regrets.',
    content: `# If sentences: what will, would and would have happened

Every *if* opens a small imaginary world. How far is it from the real one? Italian shows the distance through the verb forms.

## Three distances

| Kind | After se | Result |
| --- | --- | --- |
| real | present or future | present, future, imperative |
| imaginary | imperfect subjunctive | conditional |
| too late | pluperfect subjunctive | past conditional |

- *Se **ho** tempo, ti **chiamo**.* (If I have time, I'll call you.)
- *Se **avessi** tempo, ti **chiamerei**.* (If I had time, I would call you.)
- *Se **avessi avuto** tempo, ti **avrei chiamato**.* (If I had had time, I would have called you.)

The halves can change places: *Ti chiamerei, se avessi tempo.*

## The past conditional

Take the conditional of *avere* or *essere* and add the participle.

| | with avere | with essere |
| --- | --- | --- |
| io | *avrei mangiato* | *sarei andato, -a* |
| lui, lei | *avrebbe mangiato* | *sarebbe andato, -a* |
| loro | *avrebbero mangiato* | *sarebbero andati, -e* |

It also stands alone, above all for regrets and reproaches:

- *Avrei dovuto studiare di più.* (I should have studied more.)
- *Avresti potuto avvisarmi!* (You could have let me know!)
- *Mi sarebbe piaciuto venire.* (I would have liked to come.)

In English the second verb carries the past (*should **have studied***). In Italian the first one does: *avrei dovuto* plus a simple infinitive.

## Mixing times

A missed chance can have results today. Then each half takes the form that suits its time:

- *Se avessi preso il treno, ora sarei a casa.* (If I had taken the train, I'd be at home now.)
- *Se fossi più ordinata, non avrei perso le chiavi.* (If I were neater, I wouldn't have lost the keys.)

## The relaxed version

In conversation you will constantly hear two imperfects in place of the third type: *Se lo sapevo, non venivo.* (If I'd known, I wouldn't have come.) Understand it, enjoy it among friends, and write *Se l'avessi saputo, non sarei venuto.*

## Other ways to say if

*Nel caso che* (in case) and *a condizione che* (on condition that) take the subjunctive in every case. *Anche se* (even though) is followed by ordinary tenses when it speaks of facts: *Esco anche se piove.* (I'm going out even though it's raining.)

*Se* can also mean "whether": *Non so se verrà.* (I don't know whether he'll come.) This has nothing to do with conditions.

## The mistake everybody knows

*Se avrei* is the error for which Italian children are scolded at school. After a conditional *se* there is **never** a conditional. English invites it a little, with *if you would wait*, so be on your guard: the *-rei* belongs to the result.

- Wrong: *Se avrei soldi, viaggerei.*
- Right: *Se avessi soldi, viaggerei.* (If I had money, I'd travel.)

Likewise *se sarebbe* must be *se fosse*.

Learn one sentence in its three versions and use it as a tuning fork: *se posso, vengo; se potessi, verrei; se avessi potuto, sarei venuto*. Any other condition can be played in the same key.
`,
  },
  {
    title: 'Reported speech',
    level: 'Advanced',
    introduction:
      'Passing on what others said means moving tenses, people and time words to your own point of view. The greatest surprise is the Italian way of saying "would" in the past.',
    content: `# Reported speech: he said that he would come

Luca on Monday: "*Domani vengo da te.*" You on Friday: *Luca ha detto che il giorno dopo **sarebbe venuto** da me.* (Luca said he would come to my place the next day.) The verb, the person and the time have all moved.

## If the main verb is in the present

Nothing happens to the tenses. Only the people change.

*"Sono stanca."* becomes *Anna dice che è stanca.* (Anna says she's tired.)

## If the main verb is in the past

| Original words | Reported |
| --- | --- |
| present: *"Lavoro."* | *Ha detto che lavorava.* |
| past: *"Ho lavorato."* | *Ha detto che aveva lavorato.* |
| imperfect: *"Lavoravo."* | *Ha detto che lavorava.* |
| future: *"Lavorerò."* | *Ha detto che avrebbe lavorato.* |
| conditional: *"Lavorerei."* | *Ha detto che avrebbe lavorato.* |

If something is still true, the present may stay: *Ha detto che abita a Parma.* (He said he lives in Parma.)

## The future in the past

Here English and Italian part company. English says *he said he **would come***, with a simple form. Italian takes the **past conditional**, whether he came or not:

- *Mi aveva promesso che avrebbe chiamato.* (She had promised me that she would call.)
- *Sapevo che saresti arrivato tardi.* (I knew you would arrive late.)

*Ha detto che verrebbe* is the typical English speaker's sentence. Say *che sarebbe venuto*.

## Questions

Yes-no questions begin with *se*, others keep their question word. In careful style the subjunctive is common after a past verb, in speech the imperfect.

- *Mi ha chiesto se avevo fame* or *se avessi fame*. (She asked me if I was hungry.)
- *Voleva sapere dove abitassi.* (He wanted to know where I lived.)

## Orders and requests

Use *di* and the infinitive: *"Aspetta!"* becomes *Mi ha detto di aspettare.* (He told me to wait.) For the negative put *non* before the infinitive: *Ci ha chiesto di non fumare.* (She asked us not to smoke.)

## Words of time and place

| Then they said | Now you report |
| --- | --- |
| *oggi* | *quel giorno* |
| *domani* | *il giorno dopo* |
| *ieri* | *il giorno prima* |
| *qui* | *lì* |
| *tra un'ora* | *un'ora dopo* |
| *questo* | *quello* |

Change them only when your own "today" or "here" is different. If you report on the same afternoon, *domani* is still tomorrow.

*Venire* and *andare* change too, with the point of view: *"Vengo da te"* was said to me, so I report *sarebbe venuto da me*. A third person would say *sarebbe andato da lei*.

## Which verb to open with?

*Dire* works always. For variety take *rispondere* (answer), *spiegare* (explain), *aggiungere* (add), *raccontare* (tell a story), *ammettere* (admit).

When you pass on news, stand still for a moment and look back from where you are now. Present turns into imperfect, past into *aveva* or *era* with a participle, and whatever was still to come becomes *avrebbe* or *sarebbe* with one.
`,
  },
  {
    title: 'Although and unless',
    level: 'Advanced',
    introduction:
      'Some conjunctions always bring the subjunctive with them, whatever you think of the facts. Learn the most useful ones by meaning, together with everyday alternatives that avoid it.',
    content: `# Although, so that, unless: linking words with congiuntivo

*Benché **sia** tardi, non ho sonno.* (Although it's late, I'm not sleepy.) It really **is** late; there is no doubt, no wish, no opinion. And still the subjunctive. Here the conjunction alone is responsible.

## The main group

| Conjunction | Meaning |
| --- | --- |
| *benché, sebbene, nonostante* | although |
| *affinché, perché* | so that |
| *purché, a patto che* | provided that |
| *a meno che non* | unless |
| *prima che* | before |
| *senza che* | without |
| *nel caso che* | in case |

- *Ti presto la macchina, **purché** tu **guidi** piano.* (I'll lend you the car provided you drive slowly.)
- *Ripeto, **affinché** tutti **capiscano**.* (I'll repeat it so that everyone understands.)
- *Andiamo via **prima che** **piova**.* (Let's leave before it rains.)
- *È uscito **senza che** me ne **accorgessi**.* (He went out without my noticing.)
- *Vengo, **a meno che** non **ci sia** sciopero.* (I'm coming, unless there's a strike.)

The *non* after *a meno che* is a habit of the language and doesn't make the sentence negative.

The tense follows the main verb: *parto prima che arrivi*, but *sono partita prima che arrivasse* (I leave before he arrives, I left before he arrived).

## Perché has two lives

With ordinary tenses it means "because", with the subjunctive "so that":

| Sentence | Meaning |
| --- | --- |
| *Parlo piano perché il bambino dorme.* | because he's asleep |
| *Parlo piano perché il bambino dorma.* | so that he may sleep |

One vowel changes the cause into a purpose.

## One subject: infinitive

If both halves have the same subject, most of these become prepositions:

- *prima **di** uscire* (before going out)
- *senza salutare* (without saying goodbye)
- *per capire* (in order to understand)

## The easy alternatives

You don't have to use the subjunctive every time you want to say "although". *Anche se* takes ordinary tenses and is by far the most common choice in speech: *Anche se è tardi, non ho sonno.* *Dopo che* (after), *mentre* (while), *siccome* and *dato che* (since) take ordinary tenses as well.

## Whoever, whatever, wherever

Words in *-unque* also bring the subjunctive:

- *Chiunque **sia**, non aprire!* (Whoever it is, don't open the door!)
- *Qualunque cosa **succeda**, chiamami.* (Whatever happens, call me.)
- *Ovunque tu **vada**, porta l'acqua.* (Wherever you go, take water.)

## After a superlative, or for something you are looking for

- *È il libro più bello che io **abbia** mai letto.* (It's the best book I've ever read.)
- *Cerco una stanza che **abbia** il balcone.* (I'm looking for a room with a balcony.) It may not exist. If you know it does, say *che ha*.

## Danger zones

- *Benché è tardi*: use *sia*, or change to *anche se è*.
- *Anche se sia tardi*: the same mistake in reverse.
- *Prima che esco*: one subject, so *prima di uscire*.

Store each conjunction with a verb attached: *benché sia, purché sia, prima che sia*. Then the subjunctive is no longer a decision, only the second half of the word.
`,
  },
];
