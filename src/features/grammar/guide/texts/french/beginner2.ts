/*
 * Supplies eight beginner French grammar lessons as static data, with no functions and no work at
 * load time beyond building one array. Each entry pairs a plain-text title and introduction with a
 * longer Markdown body, so whatever displays the body has to understand headings, lists, nested
 * emphasis and pipe tables. The lessons lean on each other in array order: negation comes before
 * the yes-or-no questions that reuse "si" to contradict a negative, and adjective agreement comes
 * before adjective placement. Moving or removing an entry can therefore leave a later explanation
 * without its groundwork.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The annotation makes the compiler check each literal against GrammarTopic, but nothing checks
 * the Markdown inside the strings. Template literals keep whitespace exactly, so body lines start
 * at column zero; indenting them to match the code by four or more spaces could turn paragraphs
 * into Markdown code blocks. A backtick or a dollar sign followed by an opening brace would need
 * escaping. Table rows need matching cell counts, and a literal pipe would split a cell. Asterisks
 * nest: in "*Je **ne** fume **pas**.*" the outer pair italicizes the sentence and the inner pairs
 * embolden "ne" and "pas", so dropping one disturbs the rest.
 */
export const beginner2: GrammarTopic[] = [
  {
    title: 'Regular -er verbs',
    level: 'Beginner',
    introduction:
      'About nine out of ten French verbs end in -er and nearly all of them follow one pattern. Learn one set of endings and you can use hundreds of verbs.',
    content: `# Regular -er verbs in the present tense

*Parler, manger, habiter, travailler, regarder*: almost any verb you look up in your first weeks ends in **-er**. Take off the -er, keep the stem and add an ending.

| Person | Ending | parler (to speak) | aimer (to like, to love) |
| --- | --- | --- | --- |
| je, j' | **-e** | *je parle* | *j'aime* |
| tu | **-es** | *tu parles* | *tu aimes* |
| il, elle, on | **-e** | *il parle* | *elle aime* |
| nous | **-ons** | *nous parlons* | *nous aimons* |
| vous | **-ez** | *vous parlez* | *vous aimez* |
| ils, elles | **-ent** | *ils parlent* | *elles aiment* |

## Five spellings, three sounds

The endings -e, -es and -ent are all silent. *Parle*, *parles* and *parlent* sound exactly the same. You only hear an ending with *nous* (-ons) and *vous* (-ez). The -ent of *ils parlent* is the one learners love to pronounce. Resist!

## One present for two English ones

*Je travaille* means both "I work" and "I am working". The context makes it clear:

- *Je **travaille** dans une banque.* (I work in a bank.)
- *Chut, je **travaille** !* (Hush, I'm working!)

There is also nothing like the English "do": "Do you speak English?" is simply *Vous parlez anglais ?*

## Verbs to start with

- *habiter* (to live): *J'habite à Boston.* (I live in Boston.)
- *chercher* (to look for): *Nous cherchons la plage.* (We're looking for the beach.)
- *écouter* (to listen to): *Tu écoutes la radio.* (You're listening to the radio.)
- *regarder* (to watch, to look at): *Ils regardent un film.* (They're watching a film.)
- *demander* (to ask, to ask for): *Elle demande l'addition.* (She asks for the check.)

Notice that *chercher*, *écouter* and *regarder* need no little word after them, although English says "look **for**", "listen **to**" and "look **at**". *J'écoute à la musique* is a typical slip; say *J'écoute la musique*.

## Small changes of spelling

To keep the sound of the stem, verbs in **-ger** add an e before -ons, and verbs in **-cer** take a cedilla:

1. *nous mang**e**ons* (we eat)
2. *nous commen**ç**ons* (we begin)

*Aller* (to go) ends in -er too, but it goes its own way and has a topic to itself.

## Two verbs in a row

After *aimer*, *adorer* and *détester*, put the second verb in the infinitive: *J'aime **danser**.* (I like dancing.) Only the first verb gets an ending.

So, stem plus **-e, -es, -e, -ons, -ez, -ent**, and only two of these endings are heard. Pick five verbs that describe your own day and say them with *je*, then with *vous*: that is already a conversation.
`,
  },
  {
    title: 'Saying no: ne ... pas',
    level: 'Beginner',
    introduction:
      'French wraps its not around the verb in two parts, ne and pas. This topic shows the word order, what happens to the article, and what people really say in the street.',
    content: `# Saying no: ne ... pas

English puts one word after a helper: "I do **not** smoke." French puts two words around the verb itself: *Je **ne** fume **pas**.*

| Positive | Negative | Meaning |
| --- | --- | --- |
| *Je parle russe.* | *Je **ne** parle **pas** russe.* | I don't speak Russian. |
| *Il est là.* | *Il **n'est** **pas** là.* | He isn't here. |
| *Nous avons faim.* | *Nous **n'avons** **pas** faim.* | We aren't hungry. |
| *C'est cher.* | *Ce **n'est** **pas** cher.* | It isn't expensive. |

Before a vowel or silent h, *ne* shrinks to **n'**: *Je **n'habite** pas ici.* (I don't live here.)

## The article after pas

When you say that there is none of something, *un*, *une* and *des* become **de** (or **d'**). So do *du* and *de la*, the words for "some" that you will soon meet:

- *J'ai **un** parapluie.* → *Je n'ai pas **de** parapluie.* (I don't have an umbrella.)
- *Il mange **de la** viande.* → *Il ne mange pas **de** viande.* (He doesn't eat meat.)
- *Il y a **des** œufs.* → *Il n'y a pas **d'œufs**.* (There aren't any eggs.)

Two things stay as they are:

1. *le, la, l', les*: *Je n'aime pas **le** fromage.* (I don't like cheese.)
2. articles after *être*: *Ce n'est pas **un** problème.* (It's not a problem.)

## With two verbs

If a verb is followed by an infinitive, the two parts go around the **first** verb, the one with the ending:

- *Je **ne** veux **pas** partir.* (I don't want to leave.)
- *On **ne** va **pas** manger ici.* (We're not going to eat here.)

When the infinitive itself is negative, both parts stand together in front of it: *Je préfère **ne pas** sortir.* (I prefer not to go out.)

## What you will hear

In relaxed speech the *ne* often vanishes and *pas* does all the work: *Je sais pas.* (I don't know.) *C'est pas grave.* (It doesn't matter.) You can speak like this among friends. In writing, and in any exam, keep the *ne*.

## Short answers

- *Non, pas aujourd'hui.* (No, not today.)
- *Pas moi !* (Not me!)
- *Pas du tout.* (Not at all.)

To contradict a negative question, do not say *oui* but **si**:

*Tu n'aimes pas le vin ? **Si**, j'adore ça !* (You don't like wine? Yes, I do, I love it!)

The classic error is to forget the second half, because English has only one word: *Je ne parle* is unfinished. Put *ne* before the verb, *pas* after it, turn *un* or *du* into *de*, and your "no" will be perfectly clear.
`,
  },
  {
    title: 'Yes or no questions',
    level: 'Beginner',
    introduction:
      'You can ask the same thing with your voice, with est-ce que or by turning the verb and its subject around. The words differ little, the style does.',
    content: `# Yes or no questions: three ways to ask

Suppose you want to know whether somebody speaks English. French offers three questions, and all of them are correct.

| Way | Question | Style |
| --- | --- | --- |
| Raise your voice | *Vous parlez anglais ?* | everyday, spoken |
| Add **est-ce que** | *Est-ce que vous parlez anglais ?* | neutral, works anywhere |
| Turn around | *Parlez-vous anglais ?* | formal, written, polite |

## 1. Let your voice do it

Keep the order of a normal sentence and let the voice climb at the end. This is by far the most common way in conversation:

- *Tu viens ?* (Are you coming?)
- *Il y a un bus ?* (Is there a bus?)
- *C'est ouvert ?* (Is it open?)

## 2. Put est-ce que in front

*Est-ce que* (say "ess-kuh") turns any sentence into a question. The rest does not move at all. Before a vowel it becomes **est-ce qu'**:

- *Est-ce que le musée est gratuit ?* (Is the museum free?)
- *Est-ce qu'elle travaille demain ?* (Is she working tomorrow?)

Think of it as a question mark that you can hear. If you learn only one form to begin with, take this one.

## 3. Turn verb and pronoun around

The pronoun moves behind the verb, joined by a hyphen:

- *Avez-vous une table pour deux ?* (Do you have a table for two?)
- *Es-tu prêt ?* (Are you ready?)

If the verb ends in a vowel and *il*, *elle* or *on* follows, put **-t-** in between. It means nothing and only makes the words easier to say:

- *Parle-**t**-il français ?* (Does he speak French?)
- *A-**t**-on le temps ?* (Do we have time?)

With a noun as the subject, the noun stays in front and a pronoun follows the verb: *Le train est-il à l'heure ?* (Is the train on time?) You will mostly read this kind.

Avoid turning *je* around. *Est-ce que je parle trop vite ?* (Do I speak too fast?) is what people say. Set phrases such as *Puis-je ... ?* (May I ...?) are the exception.

## Do not look for "do"

English needs "do" and "does" in questions. French has nothing of the kind, so do not go looking for a word to translate it. Just take the ordinary verb: "Do you speak ...?" is *Vous parlez ... ?*

## Answers

*Oui* (yes), *non* (no), and **si** for a yes that contradicts a negative question:

*Tu n'as pas froid ? **Si**, un peu.* (Aren't you cold? Yes, a little.)

Which one should you choose, then? With friends, raise your voice. With anybody, *est-ce que* is safe and clear. Keep the inverted form for letters and polite requests, and recognize it when a waiter uses it with you.
`,
  },
  {
    title: 'Question words',
    level: 'Beginner',
    introduction:
      'Who, what, where, when, how, why and how much: with these words you can find out almost anything. Learn where they stand in the sentence and how quel agrees.',
    content: `# Question words: qui, que, où, quand, comment

| French | English | A question to try |
| --- | --- | --- |
| **où** | where | *Où est la pharmacie ?* (Where is the pharmacy?) |
| **quand** | when | *Quand est-ce que tu pars ?* (When are you leaving?) |
| **comment** | how | *Comment ça va ?* (How are you?) |
| **pourquoi** | why | *Pourquoi est-ce que c'est fermé ?* (Why is it closed?) |
| **combien** | how much, how many | *Ça coûte combien ?* (How much does it cost?) |
| **qui** | who | *Qui est-ce ?* (Who is it?) |
| **que, quoi** | what | *Qu'est-ce que c'est ?* (What is it?) |

## Where to put them

There are two easy places. Either the question word opens the sentence and *est-ce que* follows, or it waits at the end, as in everyday speech:

- *Où est-ce que vous habitez ?* (Where do you live?)
- *Vous habitez où ?* (same meaning, more relaxed)

In formal French, verb and pronoun change places instead: *Où habitez-vous ?*

*Pourquoi* is the odd one out: it likes to stand at the beginning.

## What: three faces of one word

"What" is the difficult one.

1. With *est-ce que*, use **qu'est-ce que**: *Qu'est-ce que tu fais ?* (What are you doing?)
2. At the end of a casual question, use **quoi**: *Tu fais quoi ?*
3. When "what" is the subject of the verb, use **qu'est-ce qui**: *Qu'est-ce qui se passe ?* (What's happening?)

*Quoi* alone, for "What did you say?", is rather blunt. Say *Pardon ?* or *Comment ?*

## Which: quel agrees

**Quel** goes with a noun and takes its gender and number. All four forms sound the same.

| | Masculine | Feminine |
| --- | --- | --- |
| Singular | **quel** *jour* (which day) | **quelle** *heure* (what time) |
| Plural | **quels** *films* (which films) | **quelles** *villes* (which cities) |

English often has "what" here: *Quel est votre nom ?* (What is your name?), *Quelle est l'adresse ?* (What is the address?) *Qu'est-ce que est ton nom* is a mistake that everybody makes once.

## Combien needs de

Before a noun, *combien* is followed by **de** or **d'**: *Combien **de** nuits ?* (How many nights?) *Combien **d'enfants** avez-vous ?* (How many children do you have?)

## Small words, long questions

Put a preposition in front of the question word, never at the end as English does:

- ***Avec** qui est-ce que tu voyages ?* (Who are you traveling with?)
- ***D'où** venez-vous ?* (Where do you come from?)

To get going, combine a question word with *est-ce que* and a normal sentence. The recipe works for all of them, sounds natural everywhere and leaves you only one choice to make: *que* for a thing you do not know, *quel* when a noun is there.
`,
  },
  {
    title: 'Adjective agreement',
    level: 'Beginner',
    introduction:
      'French adjectives change with the noun they describe. Most add -e for the feminine and -s for the plural, and a handful of patterns cover nearly all the rest.',
    content: `# Adjective agreement

In English a hat and ten shoes can both be "green". In French the adjective copies the gender and number of its noun: *un chapeau **vert**, des chaussures **vertes***.

## The basic rule

| | Singular | Plural |
| --- | --- | --- |
| Masculine | *un **petit** sac* (a small bag) | *des **petits** sacs* |
| Feminine | *une **petite** valise* (a small suitcase) | *des **petites** valises* |

Add **-e** for the feminine, **-s** for the plural, **-es** for both. The plural -s is silent, but the -e often makes a hidden consonant appear: *petit* ends in a vowel sound, *petite* ends in t. So you really do hear whether *Il est content* or *Elle est contente* (happy).

An adjective that already ends in -e has nothing to add in the feminine: *un homme **jeune**, une femme **jeune*** (young).

## Other feminines

| Masculine | Feminine | Example |
| --- | --- | --- |
| -eux | **-euse** | *heureux, heureuse* (happy) |
| -if | **-ive** | *sportif, sportive* (sporty) |
| -er | **-ère** | *cher, chère* (expensive, dear) |
| -en, -on | **-enne, -onne** | *bon, bonne* (good) |
| -el | **-elle** | *naturel, naturelle* (natural) |

Some common adjectives have to be learned one by one: *blanc, blanche* (white), *long, longue* (long), *gentil, gentille* (kind), *frais, fraîche* (fresh, cool), *doux, douce* (soft, mild).

## Masculine plurals

- Nothing is added after -s or -x: *un pull gris, des pulls gris* (gray sweaters).
- *-al* normally becomes **-aux**: *un menu spécial, des menus spéciaux* (special menus). The feminine is regular: *spéciales*.

## After être too

Agreement does not stop when a verb comes between:

1. *La soupe est **froide**.* (The soup is cold.)
2. *Mes parents sont **fatigués**.* (My parents are tired.)
3. *Marie et Anne sont **anglaises**.* (Marie and Anne are English.)

If the group is mixed, the masculine plural wins: *Paul et Marie sont **anglais**.*

## Colors with a mind of their own

Color words that are really the names of things do not change: *des yeux **marron*** (brown eyes, from the chestnut), *des chaussures **orange***. A color made more exact by a second word stays fixed as well: *une robe **bleu clair*** (a light blue dress).

When you speak about yourself, choose your own form once and keep it. A woman says *Je suis **prête*** (I'm ready), a man says *Je suis **prêt***. English speakers tend to learn the masculine and use it for everything.

Agreement, then, means asking two quick questions: is the noun feminine, is it plural? An -e and an -s answer most of them, and the table above takes care of the others.
`,
  },
  {
    title: 'Placing adjectives',
    level: 'Beginner',
    introduction:
      'Most French adjectives follow the noun, while a short list of very common ones comes first. A few even change their meaning when they change sides.',
    content: `# Where adjectives stand

English order is fixed: a red car, an interesting book. French normally does it the other way around: *une voiture **rouge**, un livre **intéressant***. Say the thing first, then describe it.

## After the noun: the great majority

These follow the noun:

- colors: *un vin **blanc*** (a white wine)
- nationalities: *la cuisine **italienne*** (Italian cooking)
- shapes: *une table **ronde*** (a round table)
- and most long adjectives: *une ville **magnifique*** (a magnificent city)

## Before the noun: the short list

A small group of short, frequent adjectives goes first. They describe beauty, age, goodness and size.

| Idea | Adjectives | Example |
| --- | --- | --- |
| Beauty | *beau, joli* | *une **jolie** plage* (a pretty beach) |
| Age | *jeune, vieux, nouveau* | *un **jeune** homme* (a young man) |
| Goodness | *bon, mauvais, meilleur* | *une **bonne** idée* (a good idea) |
| Size | *grand, petit, gros, long* | *un **grand** lit* (a big bed) |

Ordinal numbers and *autre* (other) belong here as well: *la **première** rue* (the first street), *une **autre** question* (another question).

## Beau, nouveau and vieux

These three have a special masculine form before a vowel or silent h, so that the words flow:

| Before a consonant | Before a vowel | Feminine |
| --- | --- | --- |
| *un **beau** jardin* | *un **bel** arbre* (a beautiful tree) | *une **belle** maison* |
| *un **nouveau** film* | *un **nouvel** hôtel* (a new hotel) | *une **nouvelle** amie* |
| *un **vieux** pont* | *un **vieil** homme* (an old man) | *une **vieille** ville* |

## Two adjectives at once

Each keeps its own place: *une **petite** voiture **rouge*** (a small red car). If both follow the noun, join them with *et*: *un café **calme et agréable*** (a quiet and pleasant café).

## The same word, another meaning

Some adjectives can stand on either side. Before the noun their meaning is more figurative:

1. *un **ancien** collègue* (a former colleague), *une maison **ancienne*** (an old house)
2. *ma **chère** amie* (my dear friend), *un hôtel **cher*** (an expensive hotel)
3. *ma **propre** chambre* (my own room), *une chambre **propre*** (a clean room)
4. *le **pauvre** homme !* (the poor man, I feel for him), *un homme **pauvre*** (a man with no money)

Keeping the English order is the mistake to work on. *Une rouge voiture* sounds as odd to a French ear as "a car red" does to yours. Start from the rule "noun first", learn the short list of *beau, bon, grand, petit* and their friends as exceptions, and the right order will soon feel normal.
`,
  },
  {
    title: 'My, your, his and her',
    level: 'Beginner',
    introduction:
      'French possessives agree with the thing owned, not with the owner. That is why son livre can be his book or her book. Here are all the forms and a trap with vowels.',
    content: `## My, your, his and her

Talking about your family, your room or your luggage takes one of these little words. The form depends on the noun that follows.

| Owner | Masculine noun | Feminine noun | Plural noun |
| --- | --- | --- | --- |
| my | **mon** *frère* | **ma** *sœur* | **mes** *parents* |
| your (tu) | **ton** *sac* | **ta** *chambre* | **tes** *clés* |
| his, her, its | **son** *père* | **sa** *mère* | **ses** *enfants* |
| our | **notre** *train* | **notre** *table* | **nos** *places* |
| your (vous) | **votre** *nom* | **votre** *adresse* | **vos** *papiers* |
| their | **leur** *chien* | **leur** *maison* | **leurs** *amis* |

### Look at the thing, not at the owner

This is where English thinking leads you astray. English chooses between "his" and "her" by looking at the person. French looks at the thing:

- *Paul cherche **sa** clé.* (Paul is looking for his key.) *Clé* is feminine.
- *Marie cherche **son** sac.* (Marie is looking for her bag.) *Sac* is masculine.

So *son* never means "his" only, nor *sa* "her" only. If you really must make the owner clear, add *à lui* or *à elle*: *C'est son sac **à elle**.* (It's **her** bag.)

### The vowel trap

Before a feminine noun that begins with a vowel or silent h, use **mon, ton, son** instead of *ma, ta, sa*. It is only a matter of sound; the noun stays feminine.

1. ***mon** amie Claire* (my friend Claire)
2. ***ton** adresse* (your address)
3. ***son** histoire* (his or her story)

If an adjective comes between, the first letter of the adjective counts: ***ma** meilleure amie* (my best friend), ***mon** ancienne école* (my former school).

### Leur or leurs?

Use *leur* when the things owned are one, *leurs* when they are several. *Ils adorent **leur** fille* (one daughter), *Ils adorent **leurs** filles* (more than one). Both sound the same before a consonant. There is no form *leure*.

### Repeat it in a list

In English you can say "my brother and sister". French repeats the word: ***mon** frère et **ma** sœur*.

### Parts of the body

Here French often prefers *le, la, les*, since the owner is obvious: *Elle ferme **les** yeux.* (She closes her eyes.)

Useful sentences for your next trip:

- *Voici **mon** passeport.* (Here is my passport.)
- *Où sont **nos** valises ?* (Where are our suitcases?)
- *Quel est **votre** numéro ?* (What is your number?)

The whole topic rests on one idea: let the noun decide. Feminine gives *ma, ta, sa*, except before a vowel, where the masculine-looking form steps in, and any plural gives *mes, tes, ses, nos, vos, leurs*.
`,
  },
  {
    title: 'This and that: ce, cet',
    level: 'Beginner',
    introduction:
      'With ce, cette and ces you point at things: this train, that street, these shoes. French usually does not separate this from that, but it can when it matters.',
    content: `# This and that: ce, cet, cette and ces

You are at the market and want **those** tomatoes. Point and say: ***Ces** tomates, s'il vous plaît.* One set of words covers "this" and "that", "these" and "those".

| Noun | Word | Example |
| --- | --- | --- |
| masculine, consonant | **ce** | ***ce** train* (this train, that train) |
| masculine, vowel or silent h | **cet** | ***cet** hôtel* (this hotel) |
| feminine | **cette** | ***cette** rue* (this street) |
| plural | **ces** | ***ces** chaussures* (these shoes) |

*Cet* and *cette* sound the same, so by ear you cannot tell *cet ami* (this male friend) from *cette amie*. Only spelling separates them. *Ces* has the same form for both genders, and its s is heard as z before a vowel: *ces enfants* (these children).

## Here and there

If you need to contrast two things, hang **-ci** (near) or **-là** (farther away) onto the noun:

- *Je prends **ce gâteau-ci**, et mon ami prend **ce gâteau-là**.* (I'll take this cake, and my friend will take that one there.)

In everyday speech, *-là* alone is often enough, near or far: *À **cette heure-là**, tout est fermé.* (At that time everything is closed.)

## Time expressions

These words place you in the present day or the present stretch of time:

1. ***ce** matin* (this morning), ***cet** après-midi* (this afternoon), ***ce** soir* (this evening, tonight)
2. ***cette** semaine* (this week), ***cette** année* (this year)
3. ***cette** nuit* (last night or tonight, depending on the verb)

"Today" is a word of its own: *aujourd'hui*.

## This, on its own

*Ce* needs a noun. When "this" or "that" stands alone, use **ça**, or *cela* in writing:

- *Je voudrais **ça**.* (I'd like that.)
- *Ça coûte combien ?* (How much is that?)
- *J'aime **ça** !* (I like that!)

Before *est*, the short form is *c'*: *C'est parfait.* (That's perfect.)

## Do not confuse

| Word | Meaning | Example |
| --- | --- | --- |
| **ces** | these, those | *ces clés* (these keys) |
| **ses** | his, her | *ses clés* (his or her keys) |
| **c'est** | it is | *C'est ma clé.* (It's my key.) |

The first two sound alike, so ask yourself in writing: am I pointing, or speaking of an owner?

Another frequent slip is *ce hôtel* or *ce ami*. Whenever a masculine word starts with a vowel sound, slip in the t: *ce**t** ami*.

Pointing at things in French, in a nutshell: *ce* and *cet* for masculine nouns, *cette* for feminine ones, *ces* for several, *ça* when no noun follows. Forget about near and far until somebody asks *Celui-ci ou celui-là ?* (This one or that one?).
`,
  },
];
