/*
 * Supplies ten intermediate French grammar lessons, written in English, as plain data with no
 * logic of its own. Each entry pairs a title, a level and a short plain-text introduction with a
 * long Markdown body, and the type-only import lets the compiler check that shape while adding
 * nothing at run time. The lessons lean on one another in array order: the simple future teaches
 * the stems that the conditional reuses, and the lesson on si then combines both tenses. Moving or
 * removing an entry can therefore leave phrases such as "soon return in the conditional" pointing
 * the wrong way.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Each content string is a template literal, so line breaks and leading spaces reach the reader of
 * the string unchanged. Keep the Markdown at column zero, because four spaces of indentation would
 * turn a paragraph into a code block, and keep the blank lines around tables and lists. A backtick
 * or a dollar sign followed by an opening brace in the text must be escaped. Bold inside italics
 * marks the part being taught: in *parler**ai***, the last three asterisks close the bold and then
 * the italics, so dropping one breaks the styling. Single-quoted introductions need apostrophes
 * escaped or double quotes, as the last entry uses.
 */
export const intermediate2: GrammarTopic[] = [
  {
    title: 'Relative pronouns',
    level: 'Intermediate',
    introduction:
      'The friend who lives here, the film that I saw, the town where I was born: relative pronouns turn two short sentences into one. Qui and que are not who and that.',
    content: `# Relative pronouns: qui, que and où

*J'ai une amie. Elle habite à Lille.* Two sentences, a little childish. Join them: *J'ai une amie **qui** habite à Lille.* (I have a friend who lives in Lille.)

## Subject or object?

English chooses between "who" and "which" by asking "person or thing?" French does not care about that. It asks what the word does in the second half of the sentence.

| Pronoun | Job | People and things |
| --- | --- | --- |
| **qui** | subject: it does the action | *l'homme **qui** parle* (the man who is speaking), *le bus **qui** arrive* (the bus that's coming) |
| **que, qu'** | object: another subject follows | *l'homme **que** je vois* (the man I see), *le bus **que** je prends* (the bus I take) |
| **où** | place or time | *la rue **où** j'habite* (the street where I live) |

A quick test: look at the next word. If a verb follows, alone or with a small word like *ne* or *me*, take **qui**. If a new subject follows (*je, tu, Paul, mes parents*), take **que**.

1. *C'est une chanson **qui** est très connue.* (It's a song that is very well known.)
2. *C'est une chanson **que** tout le monde connaît.* (It's a song that everybody knows.)

*Que* becomes *qu'* before a vowel: *le livre **qu'elle** lit*. **Qui never shrinks**: *le livre qui est là*.

## You may not leave it out

English drops "that" all the time: "the book I bought". French always keeps it: *le livre **que** j'ai acheté*. This is the mistake to hunt for in your own sentences.

After *que*, the participle with *avoir* agrees, because the object comes first: *la veste **que** j'ai achet**ée*** (the jacket I bought).

## Où for time as well

Surprisingly, *où* also means "when" after a noun of time:

- *le jour **où** je suis arrivé* (the day I arrived)
- *l'année **où** elle est née* (the year she was born)

*Le jour quand* is a literal translation and wrong.

## After a preposition

For people, put *qui* after the preposition. It never goes to the end:

- *l'ami **avec qui** je voyage* (the friend I'm traveling with)
- *la collègue **à qui** j'ai écrit* (the colleague I wrote to)

Things need another word, *lequel*, which belongs to a later stage.

## Putting something in the spotlight

*C'est ... qui* and *c'est ... que* stress one part of a sentence:

- *C'est Marie **qui** a gagné.* (It was Marie who won.)
- *C'est ce gâteau **que** je veux.* (It's this cake that I want.)

Practice by describing without naming: *C'est une chose **qui** est ronde, **que** tu manges au petit-déjeuner* ... Such guessing games use both pronouns naturally. And if ever in doubt, look one word ahead: verb means *qui*, new subject means *que*, place or moment means *où*.
`,
  },
  {
    title: 'The simple future',
    level: 'Intermediate',
    introduction:
      'Promises, forecasts and distant plans take the futur simple, a one-word future. Its endings are always the same; the irregular stems are the part to learn.',
    content: `# The simple future

You can already say *Je vais partir* (I'm going to leave). French has a second future, made of a single word: *Je **partirai*** (I'll leave). Weather reports, promises and long-term plans prefer it.

## Infinitive plus endings

The endings are close to the present of *avoir*: **-ai, -as, -a, -ons, -ez, -ont**. Attach them to the whole infinitive. Verbs in -re drop their last e.

| Person | parler | finir | attendre |
| --- | --- | --- | --- |
| je, j' | *parler**ai*** | *finir**ai*** | *attendr**ai*** |
| tu | *parler**as*** | *finir**as*** | *attendr**as*** |
| il, elle, on | *parler**a*** | *finir**a*** | *attendr**a*** |
| nous | *parler**ons*** | *finir**ons*** | *attendr**ons*** |
| vous | *parler**ez*** | *finir**ez*** | *attendr**ez*** |
| ils, elles | *parler**ont*** | *finir**ont*** | *attendr**ont*** |

There is always an **r** before the ending. It is the sound of the future.

## Irregular stems

Some of the most frequent verbs change their stem, never their endings:

| Verb | Future | Verb | Future |
| --- | --- | --- | --- |
| *être* | **je serai** | *venir* | **je viendrai** |
| *avoir* | **j'aurai** | *voir* | **je verrai** |
| *aller* | **j'irai** | *pouvoir* | **je pourrai** |
| *faire* | **je ferai** | *vouloir* | **je voudrai** |
| *savoir* | **je saurai** | *devoir* | **je devrai** |
| *envoyer* | **j'enverrai** | *falloir* | **il faudra** |

## When to use it

- a forecast: *Demain, il **fera** beau.* (Tomorrow the weather will be fine.)
- a promise: *Je t'**appellerai** ce soir.* (I'll call you tonight.)
- a distant plan: *Un jour, nous **aurons** une maison.* (One day we'll have a house.)
- a polite instruction: *Vous **tournerez** à gauche.* (You turn left.)

For what is already decided or about to happen, the near future is more natural: *Attention, tu **vas tomber** !* (Careful, you're going to fall!) In daily conversation the two often overlap, so you need not worry too much.

## Quand: the great difference from English

English says "when I **arrive**, I'll call", with a present. French is logical and uses the future in both halves:

1. *Quand j'**arriverai**, je t'**appellerai**.* (When I arrive, I'll call you.)
2. *Dès qu'il **sera** là, on **mangera**.* (As soon as he's here, we'll eat.)

After **si** (if), on the other hand, stay in the present: *S'il **pleut**, on restera ici.* (If it rains, we'll stay here.)

## Will that is not future

"Will you help me?" is a request: *Tu **veux** bien m'aider ?* And "I'll have a coffee" in a café is simply *Je **prends** un café*.

Write down three things you will do next year, beginning with *J'irai*, *Je ferai* and *Je serai*. Infinitive, r, ending: that is the whole pattern, and a dozen irregular stems will take you through almost every real conversation. The same stems soon return in the conditional.
`,
  },
  {
    title: 'The conditional',
    level: 'Intermediate',
    introduction:
      'I would like, could you, you should: the conditional softens what you say and lets you dream aloud. You know its stem and its endings already from two other tenses.',
    content: `# The conditional

*Je **voudrais** un renseignement.* (I'd like some information.) You have been using a conditional since your first visit to a café. Now you can make it with any verb.

## Two old friends in one form

Take the stem of the **future** and the endings of the **imperfect**:

| Person | aimer | être | pouvoir |
| --- | --- | --- | --- |
| je, j' | *aimer**ais*** | *ser**ais*** | *pourr**ais*** |
| tu | *aimer**ais*** | *ser**ais*** | *pourr**ais*** |
| il, elle, on | *aimer**ait*** | *ser**ait*** | *pourr**ait*** |
| nous | *aimer**ions*** | *ser**ions*** | *pourr**ions*** |
| vous | *aimer**iez*** | *ser**iez*** | *pourr**iez*** |
| ils, elles | *aimer**aient*** | *ser**aient*** | *pourr**aient*** |

Whatever is irregular in the future is irregular here in just the same way: *j'aurais, j'irais, je ferais, je viendrais, je verrais*.

*Je serai* (I will be) and *je serais* (I would be) sound nearly or exactly alike, depending on the speaker. In writing, the -s matters.

## To be polite

| Direct | Softer | English |
| --- | --- | --- |
| *Je veux ...* | *Je **voudrais** ..., J'**aimerais** ...* | I'd like ... |
| *Pouvez-vous ... ?* | ***Pourriez**-vous ... ?* | Could you ...? |
| *Avez-vous ... ?* | ***Auriez**-vous ... ?* | Would you have ...? |

- *Tu **pourrais** parler moins vite ?* (Could you speak a little slower?)
- ***Auriez**-vous une table près de la fenêtre ?* (Would you have a table by the window?)

## To give advice

The conditional of *devoir* is "should":

1. *Tu **devrais** te reposer.* (You should rest.)
2. *On **devrait** réserver.* (We should book.)

Another friendly formula is *À ta place, je ...* (If I were you, I ...): *À ta place, je **prendrais** le train.*

## To wish and imagine

- *J'**aimerais** vivre au bord de la mer.* (I'd love to live by the sea.)
- *Ce **serait** génial !* (That would be great!)

## To pass on unconfirmed news

In the media, a conditional warns you that nobody is certain: *Le président **serait** malade.* (The president is reported to be sick.) English needs extra words for this.

## Not every would, not every could

- A habit in the past takes the imperfect: "We would go there every year" is *On y **allait** tous les ans*.
- "I could swim when I was four", a real ability in the past, is *Je **savais** nager à quatre ans*.
- *Je **pourrais*** means "I could" in the sense of "I would be able to".

And do not add a word for "would". It is inside the ending.

Future stem, imperfect ending: if you know both tenses, there is nothing new to memorize. Start by swapping *je veux* for *je voudrais* and *tu dois* for *tu devrais*. People will find your French not only more correct but also noticeably kinder.
`,
  },
  {
    title: 'If sentences',
    level: 'Intermediate',
    introduction:
      'If it rains, we will stay; if I had time, I would come. Two patterns cover real possibilities and dreams, with one firm rule about what may not follow si.',
    content: `# If sentences with si

A sentence with *si* has two halves: a condition and its result. Which tenses you take depends on how real the condition is to you.

| Condition | Result | Example |
| --- | --- | --- |
| **si** + present | present, future or imperative | *Si tu **veux**, on **ira** au lac.* (If you like, we'll go to the lake.) |
| **si** + imperfect | conditional | *Si j'**avais** le temps, je **viendrais**.* (If I had time, I'd come.) |

## It may well happen

When something is possible, *si* goes with the present, just as in English:

- *Si le train **est** en retard, je t'**appelle**.* (If the train is late, I'll call you.)
- *Si vous **avez** faim, **prenez** un sandwich.* (If you're hungry, have a sandwich.)
- *S'il **fait** beau demain, nous **mangerons** dehors.* (If it's nice tomorrow, we'll eat outside.)

## It is only imagined

When the condition is not true, or unlikely, move to the imperfect. The imperfect here does not speak of the past at all:

1. *Si j'**étais** riche, j'**achèterais** un bateau.* (If I were rich, I'd buy a boat.)
2. *Si on **habitait** plus près, on se **verrait** souvent.* (If we lived closer, we'd see each other often.)
3. *Qu'est-ce que tu **ferais** si tu **gagnais** ?* (What would you do if you won?)

## The golden rule

In sentences like these, neither the future nor the conditional may stand directly after *si*. French children learn it as a saying: *Les « si » n'aiment pas les « -rais »*. So *si j'aurais* is wrong, and so is *si tu viendras*. The r-forms belong in the other half.

There is one *si* that does accept them: the one that means "whether". *Je ne sais pas **si** elle **viendra**.* (I don't know whether she'll come.) No condition is involved there.

## Order and spelling

You can start with either half. A comma separates them only when *si* comes first:

- *Je viendrais si je pouvais.* (I'd come if I could.)
- *Si je pouvais, je viendrais.*

*Si* becomes **s'** before *il* and *ils*, and only there: ***s'il** vient*, but ***si elle** vient*, ***si on** veut*.

## A whole sentence out of one half

With the imperfect and a question mark, *si* makes a proposal: *Si on **partait** maintenant ?* (What if we left now?) With an exclamation mark, it becomes a sigh: *Si seulement j'**avais** un parapluie !* (If only I had an umbrella!)

## If or when?

*Si* leaves open whether it happens, *quand* does not. "When I get home, I'll cook" is therefore *Quand je **rentrerai**, je cuisinerai*, with a future after *quand*.

Keep two model sentences in your ear, *Si je peux, je viendrai* and *Si je pouvais, je viendrais*. They differ by very few sounds, yet the first is half a promise and the second a polite refusal.
`,
  },
  {
    title: 'Jamais, rien, personne',
    level: 'Intermediate',
    introduction:
      'Ne does not always need pas. With jamais, rien, personne, plus and que you can say never, nothing, nobody, no longer and only, if you watch where they stand.',
    content: `# Never, nothing, nobody

Take *Je ne fume **pas*** and replace the last word. *Je ne fume **plus*** (I don't smoke anymore) and *Je ne fume **jamais*** (I never smoke) are quite different messages.

| French | English | Example |
| --- | --- | --- |
| **ne ... jamais** | never | *Il ne boit **jamais** de café.* (He never drinks coffee.) |
| **ne ... plus** | no longer, no more | *Je n'ai **plus** faim.* (I'm not hungry anymore.) |
| **ne ... rien** | nothing | *On ne voit **rien**.* (We can't see anything.) |
| **ne ... personne** | nobody | *Je ne connais **personne** ici.* (I don't know anybody here.) |
| **ne ... pas encore** | not yet | *Elle n'est **pas encore** là.* (She's not here yet.) |
| **ne ... que** | only | *Je n'ai **que** dix euros.* (I only have ten euros.) |

## No pas in addition

These words take the place of *pas*. *Je ne vois pas rien* is a double negative that French does not accept. But they may combine with one another: *Il ne dit **plus jamais rien**.* (He never says anything anymore.)

## In the passé composé

Most of them stand between the helper and the participle, like *pas*:

- *Je n'ai **rien** mangé.* (I haven't eaten anything.)
- *Nous ne sommes **jamais** allés en Grèce.* (We've never been to Greece.)

**Personne** waits until after the participle:

- *Je n'ai vu **personne**.* (I didn't see anybody.)

So does *que*, which moves to the word it limits: *Je n'ai mangé **qu'une** pomme.* (I only ate an apple.)

## Nobody and nothing as subjects

*Rien* and *personne* can begin the sentence. *Ne* stays:

1. ***Personne** ne répond.* (Nobody answers.)
2. ***Rien** n'est ouvert le dimanche.* (Nothing is open on Sundays.)

## Neither ... nor

**Ne ... ni ... ni** joins two things. *Un, du* and *des* disappear, while *le, la, les* stay:

- *Je n'ai **ni** frère **ni** sœur.* (I have neither a brother nor a sister.)
- *Elle n'aime **ni** le thé **ni** le café.* (She likes neither tea nor coffee.)

## One-word answers

Without a verb there is no *ne*:

- *Qu'est-ce que tu fais ? **Rien**.* (What are you doing? Nothing.)
- *Qui a appelé ? **Personne**.* (Who called? Nobody.)
- *Tu fumes ? **Jamais**.* (Do you smoke? Never.)

## Something good, nothing new

An adjective after *rien, personne, quelque chose* or *quelqu'un* needs **de** and stays masculine: *rien **de** nouveau* (nothing new), *quelque chose **de** bon* (something good).

Notice that *ne ... que* is not a true negative. The article does not change to *de*: *Je ne bois **que de l'eau*** (I only drink water).

All these words follow the pattern you know from *ne ... pas*; the one to remember is *personne*, which comes late in the past tense. With *plus*, *jamais* and *rien*, you can finally refuse in the exact way you mean.
`,
  },
  {
    title: 'Adverbs in -ment',
    level: 'Intermediate',
    introduction:
      'Slowly, really, often, well: adverbs say how and how often. Most are made from the feminine adjective plus -ment, and their place in the sentence differs from English.',
    content: `# Adverbs in -ment

An adjective describes a thing: *un train **lent*** (a slow train). An adverb describes what happens: *Le train avance **lentement*** (The train moves slowly). The French **-ment** corresponds to the English "-ly".

## Building them

Start from the **feminine** form of the adjective:

| Masculine | Feminine | Adverb |
| --- | --- | --- |
| *lent* | *lente* | **lentement** (slowly) |
| *heureux* | *heureuse* | **heureusement** (fortunately) |
| *doux* | *douce* | **doucement** (gently, softly) |
| *facile* | *facile* | **facilement** (easily) |

If the masculine ends in a vowel other than a silent e, you normally use the masculine: *vrai → **vraiment*** (really), *absolu → **absolument*** (absolutely).

Adjectives in **-ant** and **-ent** have their own endings, and both sound the same:

1. *courant → cour**amment*** (fluently)
2. *récent → réc**emment*** (recently)
3. *évident → évid**emment*** (obviously, of course)

*Lent* is an exception to this, as the first table shows. Other special forms are *gentil → **gentiment*** (kindly) and *précis → **précisément*** (precisely).

## The ones without -ment

The most frequent adverbs are short words that you learn singly:

| Adjective | Adverb | Example |
| --- | --- | --- |
| *bon* (good) | **bien** (well) | *Elle chante **bien**.* |
| *mauvais* (bad) | **mal** (badly) | *J'ai **mal** dormi.* |
| *rapide* (quick) | **vite** or *rapidement* | *Tu parles **vite**.* |

*Vite* is only an adverb. "A fast car" is *une voiture **rapide***.

Adverbs never agree: *Elles parlent **lentement**.*

## Their place

**After the verb.** English can put an adverb before the verb: "I **often** go there." French cannot. It comes after the verb with the ending:

- *Je vais **souvent** au marché.* (I often go to the market.)
- *Il oublie **toujours** ses clés.* (He always forgets his keys.)

*Je souvent vais* is perhaps the most typical mistake of English speakers at this level.

**In the passé composé**, short adverbs stand before the participle, long ones mostly after it:

- *J'ai **trop** mangé.* (I ate too much.)
- *Il a parlé **lentement**.* (He spoke slowly.)

**Before an adjective or another adverb:** *C'est **vraiment** bon.* (It's really good.)

**At the edge of the sentence**, adverbs of time and comment feel at home: ***Malheureusement**, c'est complet.* (Unfortunately it's full.)

## False friends

*Actuellement* means "at the moment", not "actually", which is *en fait*. *Éventuellement* means "possibly", not "eventually", which is *finalement*.

Do not overuse -ment. French often prefers a phrase, such as *avec plaisir* (with pleasure) or *en silence* (silently). For the rest, think feminine plus *-ment*, and let the verb go first. That single change of order will make your sentences sound far less translated.
`,
  },
  {
    title: 'Depuis, pendant, il y a',
    level: 'Intermediate',
    introduction:
      'For, since, ago, in: English and French divide time differently. With five small words you can say how long something has lasted, when it was and when it will be.',
    content: `# How long, how long ago

"I've been learning French **for** six months." "I lived there **for** six months." Both have "for" in English, but French hears two different things: one is still going on, the other is finished.

| Word | Meaning | Tense | Example |
| --- | --- | --- | --- |
| **depuis** | for, since (still true) | present | *J'apprends le français **depuis** six mois.* |
| **pendant** | for, during (complete) | often past | *J'ai habité là-bas **pendant** six mois.* |
| **il y a** | ago | past | *Je suis arrivé **il y a** six mois.* |
| **dans** | in (from now) | present, future | *Je pars **dans** six mois.* |
| **pour** | for (planned) | present, future | *Je pars **pour** six mois.* |

## Depuis and the present tense

This is the point where English gets in the way. If it is still true today, French takes the **present**:

- *Je **travaille** ici **depuis** 2020.* (I've been working here since 2020.)
- *Nous **attendons depuis** une heure !* (We've been waiting for an hour!)
- *Tu **habites** ici **depuis** quand ?* (How long have you lived here?)

*J'ai travaillé ici depuis 2020* sounds wrong to a French ear.

In the negative, the passé composé is normal, since something has not happened: *Je ne l'**ai** pas **vue depuis** Noël.* (I haven't seen her since Christmas.)

Another way to say the same is *Ça fait une heure **que** j'attends* (I've been waiting for an hour).

## Pendant: from beginning to end

*Pendant* looks at the complete stretch. It may also be left out:

1. *Il a plu **pendant** trois jours.* (It rained for three days.)
2. *J'ai dormi dix heures.* (I slept for ten hours.)
3. ***Pendant** les vacances, je lis beaucoup.* (During vacation I read a lot.)

## Il y a: counting back

*Il y a* goes **before** the time, while "ago" comes after it: ***il y a** deux jours* (two days ago). It has nothing to do here with "there is".

## Dans or en?

Both can be "in":

- *Je serai prêt **dans** dix minutes.* (I'll be ready in ten minutes, ten minutes from now.)
- *Je l'ai fait **en** dix minutes.* (I did it in ten minutes, it took me that long.)

## Watch pour

*Pour* is for time ahead, mostly with *partir, aller* and *venir*: *Elle est venue **pour** une semaine.* (She has come for a week.) For time that was actually spent, *pour* is not possible. *J'ai étudié pour trois ans* must be ***pendant** trois ans*.

Tell your own story with the set: *Je suis né **il y a** trente ans. J'ai habité à Boston **pendant** dix ans. Je vis à Chicago **depuis** 2015. Je pars **dans** deux mois **pour** un an.* If it is still going on, choose *depuis* and the present; if it is over, *pendant*; if you count back, *il y a*.
`,
  },
  {
    title: 'Meet the subjunctive',
    level: 'Intermediate',
    introduction:
      'After il faut que, je veux que and a few others, French switches to a special set of verb forms. Here is how they are made and where you need them first.',
    content: `# Meeting the subjunctive

*Tu viens* states a fact: you are coming. *Il faut que tu **viennes*** does not. It says that your coming is necessary. For things that are wanted or needed rather than reported, French has the **subjunctive**.

You will hardly ever choose it freely. Certain expressions with **que** trigger it, and you will meet them every day:

- **il faut que** (it is necessary that): *Il faut que je **parte**.* (I have to leave.)
- **vouloir que** (to want somebody to): *Je veux que tu **restes**.* (I want you to stay.)
- **j'aimerais que** (I'd like): *J'aimerais que vous **m'aidiez**.* (I'd like you to help me.)

## How it is made

Take the present form with *ils*, remove **-ent** and add the endings. For *nous* and *vous*, the result looks like the imperfect.

| Person | parler | finir | venir |
| --- | --- | --- | --- |
| que je | *parl**e*** | *finiss**e*** | *vienn**e*** |
| que tu | *parl**es*** | *finiss**es*** | *vienn**es*** |
| qu'il, qu'elle | *parl**e*** | *finiss**e*** | *vienn**e*** |
| que nous | *parl**ions*** | *finiss**ions*** | *ven**ions*** |
| que vous | *parl**iez*** | *finiss**iez*** | *ven**iez*** |
| qu'ils, qu'elles | *parl**ent*** | *finiss**ent*** | *vienn**ent*** |

With -er verbs you notice a difference only with *nous* and *vous*.

## The irregular ones

| Verb | que je | que nous | qu'ils |
| --- | --- | --- | --- |
| *être* | **sois** | **soyons** | **soient** |
| *avoir* | **aie** | **ayons** | **aient** |
| *aller* | **aille** | **allions** | **aillent** |
| *faire* | **fasse** | **fassions** | **fassent** |
| *pouvoir* | **puisse** | **puissions** | **puissent** |
| *savoir* | **sache** | **sachions** | **sachent** |

*Être* and *avoir* also have *qu'il **soit*** and *qu'il **ait***.

## Two different people

*Vouloir que* needs two subjects. If the same person wants and acts, use an infinitive:

1. *Je veux **partir**.* (I want to leave.)
2. *Je veux **que tu partes**.* (I want you to leave.)

The English pattern "I want you to leave" cannot be copied. *Je veux toi partir* is not a French sentence.

With *il faut*, both constructions exist. *Il faut **partir*** is general (it's time to go), *Il faut que **tu partes*** names the person.

## Sentences to keep

- *Il faut que j'**aille** aux toilettes.* (I have to go to the bathroom.)
- *Il faut qu'on **soit** là à huit heures.* (We have to be there at eight.)
- *Tu veux que je **fasse** du café ?* (Do you want me to make coffee?)

Do not be afraid of its reputation. Most forms are those you know, and the trigger comes first, so you have a moment to get ready. Begin with *il faut que*, learn *sois, aie, aille* and *fasse*, and add other triggers one at a time.
`,
  },
  {
    title: 'Savoir or connaître',
    level: 'Intermediate',
    introduction:
      'English knows everything with one verb, French needs two. Savoir is for facts and skills, connaître for people, places and things you are familiar with.',
    content: `# To know: savoir or connaître

*Tu **connais** Marc ? Tu **sais** où il habite ?* (Do you know Marc? Do you know where he lives?) The first question is about being familiar with someone, the second about having a piece of information.

| Person | savoir | connaître |
| --- | --- | --- |
| je | *sais* | *connais* |
| tu | *sais* | *connais* |
| il, elle, on | *sait* | *connaît* |
| nous | *savons* | *connaissons* |
| vous | *savez* | *connaissez* |
| ils, elles | *savent* | *connaissent* |

Participles: **su** and **connu**. In the traditional spelling, *il connaît* wears a circumflex over the i, because a t follows.

## What comes after the verb?

You can choose almost mechanically:

| After the verb | Use |
| --- | --- |
| a person, a place, a work of art | **connaître** |
| *que, si, où, quand, comment, pourquoi* ... | **savoir** |
| an infinitive | **savoir** |
| nothing at all | **savoir** |

- *Je **connais** bien Bruxelles.* (I know Brussels well.)
- *Vous **connaissez** un bon restaurant ?* (Do you know a good restaurant?)
- *Je **sais** que c'est loin.* (I know that it's far.)
- *Elle ne **sait** pas si le musée est ouvert.* (She doesn't know whether the museum is open.)
- *Je ne **sais** pas.* (I don't know.)

*Connaître* must have a noun or pronoun with it. *Je connais que* is impossible, and so is *Je sais Marc*.

## Savoir means can

With an infinitive, *savoir* says that you have learned how to do something:

1. *Tu **sais** conduire ?* (Can you drive?)
2. *Mon fils **sait** déjà lire.* (My son can already read.)

Do not add *comment*: "I know how to cook" is *Je **sais** cuisiner*. And compare *Je **sais** nager, mais je ne **peux** pas aujourd'hui* (I can swim, but I can't today).

## Some nouns allow both

Things you can learn by heart or look up go with either verb, with a slight difference:

- *Je **connais** cette chanson.* (I know this song, I've heard it before.)
- *Je **sais** cette chanson par cœur.* (I know this song by heart.)
- *Tu **connais** la réponse ?* or *Tu **sais** la réponse ?* (Do you know the answer?)

## In the past

Both verbs change their flavor in the passé composé, because it marks a moment:

- *J'**ai connu** ma femme à Dijon.* (I met my wife in Dijon.)
- *J'**ai su** la nouvelle hier.* (I found out the news yesterday.)

For a state, use the imperfect: *Je **savais** que tu viendrais.* (I knew you would come.)

In short, you *know of* things with *connaître* and *know that* something is so with *savoir*. A noun that you could visit, meet or listen to wants the first; a whole clause or another verb wants the second. And when somebody asks you something too difficult, *Je ne sais pas* is always right.
`,
  },
  {
    title: 'Verb plus infinitive',
    level: 'Intermediate',
    introduction:
      "I want to go, I'm learning to drive, I forgot to call: English links two verbs with to, French sometimes with à, sometimes with de and sometimes with nothing at all.",
    content: `# Verb plus infinitive

The first verb decides what stands before the second one. No logic will tell you reliably, but the most useful verbs fall into three groups, and you already know many from practice.

| Link | Verbs | Example |
| --- | --- | --- |
| nothing | *vouloir, pouvoir, devoir, aimer, préférer, espérer, aller* | *J'**espère venir**.* (I hope to come.) |
| **à** | *commencer, apprendre, aider, réussir, continuer, hésiter* | *J'**apprends à** conduire.* (I'm learning to drive.) |
| **de** | *essayer, oublier, décider, finir, arrêter, refuser* | *J'**essaie de** dormir.* (I'm trying to sleep.) |

## Nothing: wishes, abilities, likes

- *Tu **préfères rester** ici ?* (Do you prefer to stay here?)
- *On **aime voyager** en train.* (We like traveling by train.)

*J'aimerais **de** venir* is a frequent error. *Aimer* goes straight to the infinitive.

## With à: often a movement toward something

Many of these verbs describe a beginning, an effort or a success:

- *Il **commence à** pleuvoir.* (It's starting to rain.)
- *Elle m'**aide à** porter les valises.* (She's helping me carry the suitcases.)
- *J'**ai réussi à** réparer le vélo.* (I managed to repair the bike.)

## With de: the largest group

- *N'**oublie** pas **de** fermer la porte.* (Don't forget to close the door.)
- *Nous **avons décidé de** partir.* (We've decided to leave.)
- *Il **a arrêté de** fumer.* (He has stopped smoking.)

Phrases with *avoir* belong here too: *avoir besoin **de**, envie **de**, peur **de**, le temps **de***. So do most phrases with *être* plus an adjective: *Je suis content **de** vous voir.* (I'm happy to see you.)

## Asking and telling people

When you tell somebody to do something, the person gets **à** and the action gets **de**:

1. *J'ai demandé **à** Paul **d'attendre**.* (I asked Paul to wait.)
2. *Dis **aux** enfants **de** venir.* (Tell the children to come.)
3. *Le médecin m'a conseillé **de** marcher.* (The doctor advised me to walk.)

## Not merging with le and les

If the second verb has a pronoun, *à* and *de* leave it alone: *J'ai oublié **de le** faire.* (I forgot to do it.) Here *du* would be a mistake, since *le* is not an article.

## English -ing

After prepositions, English has "-ing": "without paying", "before leaving". French has the infinitive: *sans **payer**, avant **de partir**, pour **apprendre***. The one exception is *en*, which has a form of its own.

## How to remember them

Write the small word on the same card as the verb: not *essayer*, but *essayer **de***. Then make a sentence about yourself: *J'ai commencé **à** apprendre le français en mai.*

If you have to guess, *de* is the best bet for a verb you do not know. But the eight or ten verbs that you use each day deserve to be learned properly, because with them you will build half of everything you say.
`,
  },
];
