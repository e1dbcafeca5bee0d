/*
 * Holds the advanced topics of the French guide, as plain data without logic. The list goes
 * through the French guide to the loader and on to the guide screen, where title and introduction
 * appear on a card and can be searched. The content is Markdown and is rendered only once a topic
 * is opened. The order of the array is the order of the cards, and the texts lean on it: the topic
 * on regrets uses the pluperfect taught just before it, and the one on conjunctions follows the
 * choice between subjunctive and indicative.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The guide test sets the limits for an entry: title 5 to 25 characters, introduction 60 to 280,
 * content 1900 to 5600, with at least one table and no links, HTML, code blocks or horizontal
 * rules. Every table row needs as many cells as its header, so the pronoun chart with its five
 * columns needs five in each. Level must be 'Advanced' throughout, and no title may recur in the
 * French guide. Contents are template literals: a bare backtick would end the text, and a dollar
 * sign before a brace would start an expression.
 */
export const advanced: GrammarTopic[] = [
  {
    title: 'The pluperfect',
    level: 'Advanced',
    introduction:
      'When I arrived, the film had already begun: the plus-que-parfait takes one step further back than the rest of your story. French is stricter about it than English.',
    content: `# The pluperfect

*Quand je suis arrivé à la gare, le train **était** déjà **parti**.* (When I got to the station, the train had already left.) Two past events, but one of them was over before the other took place. The earlier one goes into the **plus-que-parfait**.

## Form

You need nothing new. Put the helper, *avoir* or *être*, into the imperfect and add the participle.

| Person | with avoir | with être |
| --- | --- | --- |
| je, j' | *j'**avais** mangé* | *j'**étais** parti(e)* |
| tu | *tu **avais** mangé* | *tu **étais** parti(e)* |
| il, elle | *il **avait** mangé* | *elle **était** partie* |
| nous | *nous **avions** mangé* | *nous **étions** parti(e)s* |
| vous | *vous **aviez** mangé* | *vous **étiez** parti(e)(s)* |
| ils, elles | *ils **avaient** mangé* | *elles **étaient** parties* |

The verbs with *être*, the place of *pas* and the agreement of the participle are all as in the passé composé: *Je **n'avais pas** compris.* (I hadn't understood.) *Elle **s'était** levée tôt.* (She had gotten up early.)

## Three layers of a story

1. background: *Il **faisait** nuit.* (It was dark.)
2. main event: *J'**ai cherché** mes clés.* (I looked for my keys.)
3. earlier event: *Je les **avais laissées** au bureau.* (I had left them at the office.)

The third layer often gives the reason for the second. That is why it goes well with *parce que* and *car*, and with *déjà* and *ne ... pas encore*.

## Where English takes a short cut

English speakers often say "I found the book you **gave** me", though the giving came first. French marks it: *J'ai retrouvé le livre que tu m'**avais donné**.* As soon as one action clearly precedes another past one, you should expect the pluperfect.

- *Il m'a dit qu'il **avait perdu** son passeport.* (He told me he had lost his passport, or: he lost his passport.)
- *On a mangé le gâteau que Léa **avait fait**.* (We ate the cake Léa made.)

If the events are simply told in their order, there is no need for it: *Je me suis levé, j'ai pris une douche et je suis sorti.*

## Feelings and gentle reproaches

- *Si seulement j'**avais su** !* (If only I had known!)
- *Je te l'**avais dit** !* (I told you so!)
- *J'**étais venu** vous demander un service.* (I came to ask you a favor. It sounds modest, because it is pushed into the distance.)

## Not everything with had

"I had been waiting for an hour" is still going on at that moment in the past. With *depuis*, French uses the plain imperfect: *J'**attendais depuis** une heure.* Saying *j'avais attendu depuis une heure* is the mistake that catches even fluent speakers.

The tense comes down to *avais* or *étais* plus participle. What takes practice is noticing when English blurs the order of events with a simple past. Retell a day on which everything went wrong, beginning with *J'avais oublié ...*, and you will need it in every other sentence.
`,
  },
  {
    title: 'Regrets: if I had',
    level: 'Advanced',
    introduction:
      'If I had known, I would have come: with the pluperfect and the past conditional you can rewrite the past, regret it or blame somebody else for it.',
    content: `# Regrets and missed chances

You know *Si je peux, je viendrai* and *Si je pouvais, je viendrais*. Both still leave the door ajar. The third pattern closes it, because the moment has passed: ***Si j'avais pu**, je **serais venu**.* (If I had been able to, I would have come.)

| Condition | Result |
| --- | --- |
| **si** + pluperfect | past conditional |
| *Si tu m'**avais appelé** ...* (If you had called me ...) | *... je t'**aurais aidé**.* (... I would have helped you.) |
| *S'il **avait fait** beau ...* (If the weather had been good ...) | *... on **serait allés** à la plage.* (... we would have gone to the beach.) |

## The past conditional

It consists of the conditional of *avoir* or *être* and the participle:

| Person | faire | aller |
| --- | --- | --- |
| je, j' | *j'**aurais** fait* | *je **serais** allé(e)* |
| tu | *tu **aurais** fait* | *tu **serais** allé(e)* |
| il, elle | *il **aurait** fait* | *elle **serait** allée* |
| nous | *nous **aurions** fait* | *nous **serions** allé(e)s* |
| vous | *vous **auriez** fait* | *vous **seriez** allé(e)(s)* |
| ils, elles | *ils **auraient** fait* | *elles **seraient** allées* |

The old rule holds: no *-rais* form after this *si*. *Si j'aurais su* is widely heard, even from native speakers, and just as widely corrected.

## Mixed sentences

A condition in the past can have a result in the present. Then each half takes the tense that it needs:

- *Si j'**avais appris** le piano, je **jouerais** avec toi.* (If I had learned the piano, I would play with you now.)

It also works the other way around, when the condition is a lasting fact:

- *Si j'**étais** plus courageux, je lui **aurais parlé**.* (If I were braver, I would have spoken to her.)

## Should have, could have

The past conditional of *devoir* and *pouvoir* is a treasure for regrets and reproaches. English changes the second verb, French the first:

1. *J'**aurais dû** réserver.* (I should have booked.)
2. *Tu **aurais pu** me le dire !* (You could have told me!)
3. *On n'**aurait** pas **dû** partir si tard.* (We shouldn't have left so late.)

After *dû* and *pu*, the verb stays in the infinitive. *J'aurais dû réservé* is a spelling mistake that the ear cannot catch.

Similarly, *j'aurais aimé* and *j'aurais voulu* look back on an unfulfilled wish: *J'**aurais aimé** te voir.* (I would have liked to see you.)

## News that nobody has confirmed

As with the simple conditional, journalists use this form for reports without proof: *L'incendie **aurait fait** deux blessés.* (The fire is said to have injured two people.)

Think of a decision in your life and complete the sentence: *Si je n'avais pas ..., je n'aurais jamais ...* Pluperfect in one half, *aurais* or *serais* in the other. It may be too late to change what happened, but at least you can now talk about it properly.
`,
  },
  {
    title: 'Subjunctive or not?',
    level: 'Advanced',
    introduction:
      "Je pense qu'il vient, but je suis content qu'il vienne. This topic sorts the expressions with que by what they do to a fact: report it, want it, judge it or doubt it.",
    content: `# Subjunctive or indicative

After *il faut que* and *je veux que*, you already use the subjunctive without hesitation. Beyond these, ask what the first half of the sentence does with the second. If it **presents** something as a fact, use the indicative. If it **reacts** to it, wants it or questions it, use the subjunctive.

| First half | Mood | Example |
| --- | --- | --- |
| stating, thinking: *je sais, je pense, je crois, il est clair que* | indicative | *Je pense qu'il **est** là.* |
| will, necessity: *je veux, il faut, il est important que* | subjunctive | *Il est important qu'il **soit** là.* |
| feeling: *je suis content, j'ai peur, c'est dommage que* | subjunctive | *Je suis content qu'il **soit** là.* |
| doubt, possibility: *je doute, il est possible que* | subjunctive | *Je doute qu'il **soit** là.* |

## Feelings: the fact may well be true

In *Je suis triste que tu **partes*** (I'm sad that you're leaving), nobody doubts the leaving. It is the comment that counts. So do not learn the subjunctive as "the mood of uncertainty"; half of its uses would seem illogical.

- *C'est dommage que vous ne **puissiez** pas rester.* (It's a pity you can't stay.)
- *Ça m'étonne qu'elle **sache** conduire.* (I'm surprised she can drive.)

## Opinions can tip over

*Penser, croire* and *trouver* take the indicative. Made negative, they express doubt and normally call for the subjunctive:

1. *Je crois qu'il **a** raison.* (I think he's right.)
2. *Je ne crois pas qu'il **ait** raison.* (I don't think he's right.)

In relaxed speech you will also hear the indicative in the second sentence.

## Four deceptive expressions

- **Espérer** (to hope) takes the indicative: *J'espère que tu **viendras**.* (I hope you'll come.)
- **Souhaiter** (to wish) takes the subjunctive: *Je souhaite que tu **viennes**.*
- **Il est probable que** takes the indicative, **il est possible que** the subjunctive.
- **Il paraît que** (I've heard that) takes the indicative.

## After superlatives and unknown things

A clause with *qui* or *que* can have the subjunctive as well. It does so after a superlative that gives a personal judgment, and when you are looking for something that may not exist:

- *C'est le meilleur film que j'**aie** vu.* (It's the best film I've seen.)
- *Je cherche quelqu'un qui **sache** réparer un vélo.* (I'm looking for somebody who can repair a bike.)

If you know the person, it is a fact: *Je connais quelqu'un qui **sait** réparer un vélo.*

## One person, no que

If both halves have the same subject, use **de** and the infinitive: *Je suis content **de** te voir* (I'm happy to see you), not *que je te voie*.

There is no subjunctive future: *J'ai peur qu'il **pleuve** demain* (I'm afraid it will rain tomorrow).

A reporter uses the indicative, a commentator the subjunctive. Ask yourself which of the two is speaking in the first half of your sentence. Then keep *espérer* and the negative of *croire* in mind, and the rest will follow quite reliably.
`,
  },
  {
    title: 'Bien que, pour que',
    level: 'Advanced',
    introduction:
      'Although, so that, before, unless: some conjunctions always bring the subjunctive with them, others never do. Here too is the past subjunctive, for what is already done.',
    content: `# Linking ideas with bien que, pour que, avant que

When you argue, plan or make conditions, you need better links than *et* and *mais*. With conjunctions you have no mood to choose, since each one has its fixed habit.

| Conjunction | Meaning | Example |
| --- | --- | --- |
| **bien que, quoique** | although | *Bien qu'il **pleuve**, on sort.* (Although it's raining, we're going out.) |
| **pour que, afin que** | so that | *Parle plus fort pour que je t'**entende**.* (Speak up so that I can hear you.) |
| **avant que** | before | *Rentrons avant qu'il **fasse** nuit.* (Let's go home before it gets dark.) |
| **jusqu'à ce que** | until | *Reste ici jusqu'à ce que je **revienne**.* (Stay here until I come back.) |
| **à condition que** | provided that | *D'accord, à condition que tu **viennes** aussi.* (All right, provided you come too.) |
| **sans que** | without | *Il est parti sans que je le **voie**.* (He left without my seeing him.) |

*À moins que* (unless) belongs here too, and often brings a small **ne** that has no negative meaning: *On mange dehors, à moins qu'il **ne** pleuve.* (We're eating outside unless it rains.) You find this *ne* after *avant que* and *avoir peur que* as well. It is elegant, never compulsory.

## These keep the indicative

- *parce que, puisque* (because, since)
- *pendant que* (while), *dès que* (as soon as)
- *alors que* (whereas)
- **après que** (after): *après qu'il **est** parti*. Many French people use the subjunctive here, by analogy with *avant que*, but careful writers avoid it.

*Même si* (even if) takes the indicative as well, and is a handy way around *bien que*: ***Même s'il** pleut, on sort.*

## Same subject: make it short

If the same person acts in both halves, most of these links turn into a preposition with an infinitive:

1. *Je téléphone **avant de** partir.* (I'll phone before I leave.)
2. *Il travaille **pour** gagner sa vie.* (He works to earn his living.)
3. *Elle est sortie **sans** dire au revoir.* (She went out without saying goodbye.)

*Bien que* and *jusqu'à ce que* have no such short form and keep their clause: *Bien que je **sois** fatigué, je viens.*

## Already done: the past subjunctive

If the action after *que* is finished, put *avoir* or *être* into the subjunctive and add the participle:

- *Bien qu'elle **ait** beaucoup **travaillé**, elle n'a pas réussi.* (Although she worked hard, she didn't succeed.)
- *Je suis content que vous **soyez venus**.* (I'm glad you came.)

It is used after feelings and doubts too, whenever the fact comes first and the reaction later.

## A word that looks the same

**Quoique** in one word is "although". **Quoi que** in two is "whatever": *Quoi que tu fasses, je t'aiderai.* (Whatever you do, I'll help you.)

A purpose, a limit in time, a concession, a condition: these are the ideas behind the subjunctive links. Causes and facts stay in the indicative. And before you build any of them, see whether the two subjects are the same, for then an infinitive is lighter and better French.
`,
  },
  {
    title: 'Two pronouns at once',
    level: 'Advanced',
    introduction:
      "I'll give it to you, send it to them, there isn't any: when two object pronouns meet before a verb, their order is fixed. One chart covers nearly every case.",
    content: `# Two pronouns together

*Tu me prêtes ton vélo ? Oui, je **te le** prête.* (Will you lend me your bike? Yes, I'll lend it to you.) Each pronoun is familiar. What is new is their order, which has nothing to do with importance: it never varies.

| 1st | 2nd | 3rd | 4th | 5th |
| --- | --- | --- | --- | --- |
| me, te, se, nous, vous | le, la, les | lui, leur | y | en |

Read the chart from left to right, take the two that you need, and place them before the verb.

- *Il **me l'a** dit.* (He told me.) Columns 1 and 2.
- *Je **le lui** ai rendu.* (I gave it back to him.) Columns 2 and 3.
- *On **leur en** a parlé.* (We spoke to them about it.) Columns 3 and 5.
- *Il **y en** a trois.* (There are three of them.) Columns 4 and 5.

## A short way to remember it

With **me, te, nous, vous**, the person comes first: *je **te le** donne*. With **lui, leur**, the thing comes first: *je **le lui** donne*. English speakers tend to keep one order for all and say *je lui le donne*, which is the classic mistake.

In everyday speech, *le* is sometimes swallowed, and you hear *Je lui ai dit* for *Je **le** lui ai dit*.

## Negatives, infinitives, past

The pair behaves like one pronoun and cannot be split:

1. *Je ne **te le** dirai pas.* (I won't tell you.)
2. *Tu peux **me la** montrer ?* (Can you show it to me?)
3. *Je ne **les leur** ai pas envoyés.* (I didn't send them to them.)

In the third sentence the participle agrees with *les*, the direct object that comes before it.

## Commands

In a positive command, the pronouns follow the verb, joined by hyphens. *Le, la* and *les* now come before the person in every case, while *en* stays last:

| Command | Negative command |
| --- | --- |
| *Donne-**le-moi** !* (Give it to me!) | *Ne **me le** donne pas !* |
| *Dites-**le-lui** !* (Tell him!) | *Ne **le lui** dites pas !* |
| *Donne-**m'en** !* (Give me some!) | *Ne **m'en** donne pas !* |
| *Va-**t'en** !* (Go away!) | *Ne **t'en** va pas !* |

*Moi* and *toi* become **m'** and **t'** before *en*. You will also hear *donne-moi-z-en*, but do not copy it.

## Pairs that are forbidden

*Me, te, se, nous, vous* cannot stand beside *lui* or *leur*, nor beside each other. If you want to say "I'll introduce you to him", the second person goes behind the verb with *à*:

- *Je **te** présente **à lui**.* (I'll introduce you to him.)
- *Je **vous** présente **à eux**.* (I'll introduce you to them.)

But *Je **te la** présente* (I'll introduce her to you) is fine: columns 1 and 2.

Nobody consults a chart while speaking. Learn three sentences as melodies, *je te le donne*, *je le lui donne* and *il y en a*, and build new ones on the same tune. The combination you need most often is *me le* or *te le*, so begin there.
`,
  },
  {
    title: 'Dont, lequel and ce qui',
    level: 'Advanced',
    introduction:
      'The film I told you about, the chair I am sitting on, what surprises me: once a preposition is involved, qui and que are not enough. Meet the three words that help out.',
    content: `# Dont, lequel and ce qui

*Qui, que* and *où* link simple sentences. But what about "the film I'm talking **about**"? The verb is *parler **de***, and this *de* has to go somewhere.

## Dont swallows de

**Dont** replaces *de* plus a person or thing. It never changes:

- *le film **dont** je parle* (the film I'm talking about): *parler **de***
- *l'outil **dont** j'ai besoin* (the tool I need): *avoir besoin **de***
- *la fille **dont** il est amoureux* (the girl he's in love with): *amoureux **de***

It is also "whose": *un ami **dont** la mère est japonaise* (a friend whose mother is Japanese). The order is that of a normal sentence, and the noun keeps its article, unlike in English: *dont **la** mère*.

*Le film que je parle* is the mistake to avoid. Ask yourself whether the verb has a *de* and, if so, let *dont* take it.

## Lequel after other prepositions

With *sur, avec, dans, pour, à* and so on, things take **lequel**, which agrees:

| | Masculine | Feminine |
| --- | --- | --- |
| Singular | **lequel** | **laquelle** |
| Plural | **lesquels** | **lesquelles** |
| With *à* | **auquel, auxquels** | **à laquelle, auxquelles** |

1. *la chaise **sur laquelle** je suis assis* (the chair I'm sitting on)
2. *le projet **auquel** je pense* (the project I'm thinking of)
3. *les outils **avec lesquels** il travaille* (the tools he works with)

For people, *qui* is more common: *l'amie **avec qui** je vis*. And for places, *où* is often simpler: *la maison **où** j'habite*.

After longer prepositions that end in *de*, *dont* is not possible. Use **duquel**, **de laquelle** and so on: *le parc **à côté duquel** j'habite* (the park I live next to).

## Ce qui, ce que, ce dont: what

When "what" means "the thing that" and no noun comes before it, put **ce** in front:

| Form | Job | Example |
| --- | --- | --- |
| **ce qui** | subject | ***Ce qui** m'intéresse, c'est l'histoire.* (What interests me is history.) |
| **ce que** | object | *Je ne comprends pas **ce que** tu dis.* (I don't understand what you're saying.) |
| **ce dont** | with *de* | *C'est **ce dont** j'ai besoin.* (That's what I need.) |

"Everything that" is **tout ce qui** or **tout ce que**: *Prends **tout ce que** tu veux.* (Take everything you want.) *Tout que* does not exist.

They can also comment on a whole sentence, where English has "which": *Il est en retard, **ce qui** m'étonne.* (He's late, which surprises me.)

## Questions with lequel

*Lequel* can stand alone as "which one": *J'ai deux pulls. **Lequel** tu préfères ?* (I have two sweaters. Which one do you prefer?)

Find the preposition, and you have found the pronoun: none gives *qui* or *que*, *de* gives *dont*, any other gives *lequel*, and with no noun in sight you add *ce*. Since French never leaves a preposition dangling at the end, these words let you say things that until now you had to cut into two sentences.
`,
  },
  {
    title: 'Participle agreement',
    level: 'Advanced',
    introduction:
      "Les fleurs que j'ai achetées, elle s'est lavé les mains: even French people look these up. The rules fit into three questions that you can ask in order.",
    content: `# Past participle agreement

Should it be *acheté, achetée, achetés* or *achetées*? You usually cannot hear it, but every careful letter shows it. Ask three questions, one after the other.

| Question | If yes | Example |
| --- | --- | --- |
| 1. Is the helper *être*, without *se*? | agree with the subject | *Elles sont **parties**.* |
| 2. Is it *avoir*? | agree with a direct object **before** the verb | *Les fleurs que j'ai **achetées**.* |
| 3. Is the verb reflexive? | mostly as with *avoir* | *Elle s'est **lavée**.* |

## With avoir: look to the left

Nothing happens if the object follows: *J'ai **acheté** des fleurs.* If it comes first, the participle knows already what it is about and agrees. An object can come first in three ways:

- as a pronoun: *Ces photos, je **les** ai **prises** hier.* (I took these photos yesterday.)
- through *que*: *la robe **que** tu as **mise*** (the dress you put on)
- in a question: ***Quelle** route avez-vous **prise** ?* (Which road did you take?)

Now and then you can hear it: *pris* and *prise*, *fait* and *faite*, *ouvert* and *ouverte*. *La lettre que j'ai écrit**e*** ends in a clear t.

An **indirect** object has no effect: *Je **leur** ai **parlé**.* Nor, normally, does **en**: *Des pommes ? J'en ai **mangé** deux.*

## Reflexive verbs: whom or what?

The little pronoun can be direct or indirect. Look at the hands:

1. *Elle **s'est** **lavée**.* (She washed herself.) *Se* is the direct object and comes first, so the participle agrees.
2. *Elle s'est **lavé** les mains.* (She washed her hands.) The direct object is *les mains*. It follows, so there is no agreement.
3. *Ils se sont **parlé**.* (They talked to each other.) You speak *à* somebody, so *se* is indirect.

The same goes for *se téléphoner, s'écrire, se dire, se plaire*. Verbs that are always reflexive agree with the subject: *Elle s'est **souvenue** de moi.* (She remembered me.)

## Before an infinitive

**Faire** followed by an infinitive never changes: *la voiture que j'ai **fait** réparer* (the car I had repaired).

With verbs of seeing and hearing, the participle agrees if the object itself carries out the second action:

| Sentence | Who acts? |
| --- | --- |
| *la chanteuse que j'ai **entendue** chanter* | the singer sings: agreement |
| *la chanson que j'ai **entendu** chanter* | the song is sung: none |

## Weather and existence

Impersonal verbs stay as they are: *la chaleur qu'il a **fait*** (the heat we had), *les problèmes qu'il y a **eu*** (the problems there were).

## How much does it matter?

In conversation, very little; many French speakers skip the agreement even where it could be heard. In an application or an exam, a good deal.

Proofread backwards, then. Find each *avoir* and look to its left for a direct object; find each *se* and ask whether it means "whom" or "to whom". Two habits, and you will make fewer mistakes here than many people who grew up with the language.
`,
  },
  {
    title: 'The passive',
    level: 'Advanced',
    introduction:
      'The house was built in 1900, French is spoken here: English loves the passive. French has one as well, but often prefers on or a reflexive verb instead.',
    content: `# The passive and its lighter alternatives

*Le musée **a été construit** en 1889.* (The museum was built in 1889.) Who built it is unknown or unimportant. The passive puts the thing in first place and may leave the doer out.

## Être plus participle

The tense is shown by *être*, and the participle agrees with the subject:

| Tense | Example | English |
| --- | --- | --- |
| Present | *La porte **est fermée** par le gardien.* | is closed |
| Passé composé | *La porte **a été fermée**.* | was closed, has been closed |
| Imperfect | *La porte **était fermée** chaque soir.* | was closed |
| Future | *La porte **sera fermée**.* | will be closed |
| Infinitive | *La porte doit **être fermée**.* | must be closed |

*Été* itself never changes; only the last participle does: *Les lettres ont été **envoyées**.*

The doer, if named, comes with **par**: *un roman écrit **par** une Canadienne* (a novel written by a Canadian woman). With feelings and descriptions you may also see **de**: *Elle est aimée **de** tous.* (She's loved by everybody.)

## An action or a state?

*La porte est fermée* usually means that it is shut, not that somebody is shutting it. For a single event in the past, therefore, use *a été*: *Mon sac **a été volé**.* (My bag was stolen.) *Mon sac était volé* sounds like the description of a stolen bag.

## What cannot be said

Only a **direct** object can become the subject. English happily says "I was given a book" or "She was asked to wait". French cannot turn *à moi* or *à elle* into a subject:

1. *On m'**a donné** un livre.* (I was given a book.)
2. *On lui **a demandé** d'attendre.* (She was asked to wait.)

*J'ai été donné un livre* is a thoroughly English sentence in French clothes.

## Alternative 1: on

*On* is the normal solution in conversation when nobody in particular acts:

- *On **parle** français ici.* (French is spoken here.)
- *On m'**a volé** mon portefeuille.* (My wallet has been stolen.)

It does not work if you want to name the doer.

## Alternative 2: a reflexive verb

For what is generally done, the thing can seem to do it to itself:

- *Ça ne **se dit** pas.* (You don't say that.)
- *Ce vin **se boit** frais.* (This wine is drunk chilled.)
- *Comment ça **s'écrit** ?* (How is that spelled?)

## Alternative 3: se faire

When something, often unpleasant, happens to a person, you will hear **se faire** with an infinitive: *Il **s'est fait voler** son vélo.* (He had his bike stolen.) The participle *fait* does not change: *Elle s'est **fait** mordre.* (She got bitten.)

## Which to choose

Newspapers, history and official notices like the true passive. At the table, choose *on*. For customs and instructions, take the reflexive verb.

When the next English passive comes to your mind, do not translate it at once. See first whether *on* would do. It usually will, it spares you an agreement, and it makes your French sound like speech and not like a report.
`,
  },
  {
    title: 'Reported speech',
    level: 'Advanced',
    introduction:
      'Passing on what somebody said or asked means moving tenses, pronouns and time words. English does much the same, so only a few points need your full attention.',
    content: `# Reported speech

Marie says: *"Je suis malade."* You pass it on: *Marie dit **qu'elle est** malade.* (Marie says she's sick.) The pronoun has changed, and **que** has appeared. English may drop "that"; French never drops *que*.

## If the first verb is in the past

When you report later, the tenses move one step back:

| What was said | What you report | Change |
| --- | --- | --- |
| *"Je **suis** fatigué."* | *Il a dit qu'il **était** fatigué.* | present → imperfect |
| *"J'**ai mangé**."* | *Il a dit qu'il **avait mangé**.* | passé composé → pluperfect |
| *"Je **viendrai**."* | *Il a dit qu'il **viendrait**.* | future → conditional |
| *"J'**étais** là."* | *Il a dit qu'il **était** là.* | imperfect stays |

The conditional stays as well. In speech, if a thing is still true, people often leave it in the present: *Il m'a dit qu'il **habite** à Metz.*

## Reporting a question

Questions lose their question form. There is no *est-ce que*, no inversion and no question mark.

**Yes or no questions** are introduced by **si** (whether):

- *"Tu viens ?"* → *Elle m'a demandé **si** je venais.* (She asked me whether I was coming.)

**Question words** stay as they are:

- *"Où est-ce que tu habites ?"* → *Il m'a demandé **où** j'habitais.* (He asked me where I lived.)

**"What"** is the one to watch. *Qu'est-ce que* becomes **ce que**, and *qu'est-ce qui* becomes **ce qui**:

1. *"Qu'est-ce que tu fais ?"* → *Il veut savoir **ce que** je fais.* (He wants to know what I'm doing.)
2. *"Qu'est-ce qui se passe ?"* → *Elle demande **ce qui** se passe.* (She asks what's going on.)

*Je ne sais pas qu'est-ce que c'est* is heard in the street, but the correct sentence is *Je ne sais pas **ce que** c'est*.

Note that this *si* may be followed by a conditional: *Je me demandais s'il **viendrait**.* (I was wondering whether he would come.)

## Reporting a command

Use **de** with the infinitive:

- *"Attends-moi !"* → *Il m'a dit **de** l'attendre.* (He told me to wait for him.)
- *"Ne partez pas !"* → *Elle nous a demandé **de ne pas** partir.* (She asked us not to leave.)

## Time words move too

If you report on another day, "tomorrow" is no longer tomorrow:

| Said then | Reported later |
| --- | --- |
| *aujourd'hui* (today) | *ce jour-là* |
| *hier* (yesterday) | *la veille* |
| *demain* (tomorrow) | *le lendemain* |
| *la semaine prochaine* (next week) | *la semaine suivante* |

On the same day, you keep *demain* and *hier*, as common sense would tell you.

## Better verbs than dire

*Expliquer* (explain), *ajouter* (add), *répondre* (answer), *promettre* (promise) and *avouer* (admit) make a report livelier: *Il **a avoué** qu'il avait oublié.*

Tell a friend about a telephone call you had today. You will need *il m'a dit que*, *je lui ai demandé si* and *il m'a répondu que* over and over. Get *que*, *si* and *ce que* right, and the tenses will mostly follow your English instinct.
`,
  },
  {
    title: 'En faisant: the gerund',
    level: 'Advanced',
    introduction:
      'While walking, by practicing, on arriving: the form in -ant says how or when something is done. It looks like the English -ing form but has far fewer jobs.',
    content: `# The gerund and the present participle

*J'écoute la radio **en cuisinant**.* (I listen to the radio while cooking.) Two actions, one person, half the words. This form, **en** plus a verb in **-ant**, is called the *gérondif*.

## Form

Take the *nous* form of the present and replace **-ons** by **-ant**:

| Verb | nous | Gerund |
| --- | --- | --- |
| *parler* | *parlons* | **en parlant** |
| *finir* | *finissons* | **en finissant** |
| *faire* | *faisons* | **en faisant** |
| *manger* | *mangeons* | **en mangeant** |

Only three verbs are irregular: *être → **étant***, *avoir → **ayant***, *savoir → **sachant***. The form never agrees.

## What it can express

- **At the same time:** *Il chante **en travaillant**.* (He sings while he works.)
- **How, by what means:** *J'ai appris le français **en regardant** des films.* (I learned French by watching films.)
- **When, on doing something:** ***En sortant**, fermez la porte.* (Close the door when you leave.)
- **If:** ***En partant** maintenant, tu arriveras à l'heure.* (If you leave now, you'll arrive on time.)

Add **tout** to stress that two things happen together or do not fit together: ***Tout en** souriant, il a refusé.* (He refused, though with a smile.)

## The same person in both halves

The gerund belongs to the subject of the main verb. *J'ai vu Paul **en sortant** du cinéma* means that I was coming out. If Paul was, say *J'ai vu Paul **qui sortait** du cinéma*.

## Without en: the participle

Without *en*, the form belongs mainly to writing. It can replace a clause with *qui* or give a reason:

1. *Les voyageurs **ayant** un billet peuvent monter.* (Passengers who have a ticket may board.)
2. ***Étant** malade, elle est restée chez elle.* (Being sick, she stayed at home.)
3. ***Ayant fini** son travail, il est parti.* (Having finished his work, he left.)

In conversation, people prefer *qui ont un billet* and *comme elle était malade*.

Some participles have become real adjectives, and these do agree: *une histoire **intéressante*** (an interesting story), *des enfants **obéissants*** (obedient children).

## Most English -ing forms are something else

This is where the traps lie:

| English | French |
| --- | --- |
| I **am reading**. | *Je **lis**.* |
| **Swimming** is healthy. | ***Nager**, c'est bon pour la santé.* |
| I like **dancing**. | *J'aime **danser**.* |
| without **thinking** | *sans **réfléchir*** |
| before **eating** | *avant de **manger*** |
| after **eating** | *après **avoir mangé*** |

*En* is the only preposition that goes with -ant. After all others you need an infinitive, and after *après* it must be the past one.

## A proverb to finish

*C'est **en forgeant** qu'on devient forgeron.* (It is by working at the forge that one becomes a blacksmith: practice makes perfect.)

So use *en* with *-ant* for "while" and "by", check that both actions have the same subject, and give every other -ing a second thought. You will learn it, of course, *en pratiquant*.
`,
  },
];
