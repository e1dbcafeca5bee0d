/*
 * Supplies eight beginner French grammar lessons as plain data, with no logic and no state that
 * changes at run time. Each entry pairs a short plain-text introduction with a full lesson written
 * in Markdown, using headings, tables, lists and emphasis. The lessons run from spelling and sound
 * through gender, articles and plurals to subject pronouns and the two verbs être and avoir, and
 * later ones lean on earlier ones. The type import is erased on compilation, so it only checks the
 * shape of the entries and loads nothing at run time.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The order is a teaching sequence: gender comes before the articles that depend on it, and être
 * sends age and hunger to avoir, which follows directly. Each content value is a template literal,
 * so apostrophes as in l'hôtel need no escape, but a backtick or a dollar sign followed by an
 * opening brace in the text would end the string or start an expression. Line breaks and leading
 * spaces are part of the string, so lesson text stays at the left margin; four spaces of indent
 * can turn a Markdown paragraph into a code block. The single-quoted introductions would need an
 * apostrophe escaped.
 */
export const beginner1: GrammarTopic[] = [
  {
    title: 'Accents and liaison',
    level: 'Beginner',
    introduction:
      'French spelling looks harder than it is. This topic shows what the accents tell you, which final letters you leave out and when two words flow into each other.',
    content: `# Accents, silent letters and liaison

Most French words can be read aloud correctly once you know a few habits of the spelling. Learn them early: grammar is often written but not heard, and you will want to know which letters matter to the ear.

## What the accents do

| Sign | Name | Example | What it tells you |
| --- | --- | --- | --- |
| é | accent aigu | *café* | a closed sound, a little like "ay" cut short |
| è | accent grave | *mère* (mother) | an open sound, as in "bed" |
| ê | accent circonflexe | *fête* (party) | usually open, like è |
| ë, ï | tréma | *Noël* (Christmas) | say the two vowels separately |
| ç | cédille | *garçon* (boy) | c sounds like s |

On *à* and *ù* the accent does not change the sound. It separates words that would look the same:

- *a* (has) and *à* (to, at)
- *ou* (or) and *où* (where)
- *la* (the) and *là* (there)

An accent is part of the spelling, not a decoration. *Je mange* means "I eat", but *mangé* means "eaten".

## Letters you do not say

A final **-e** without an accent is normally silent, and so are most final consonants, above all **-s**, **-t**, **-d**, **-x** and **-p**:

- *petit* (small): the last t is silent
- *petite* (small, feminine): now the t is heard, because an e follows it
- *trop* (too much), *grand* (big), *deux* (two): the last letter is silent

Final **c, r, f** and **l** are often pronounced: *avec* (with), *bonjour* (hello), *neuf* (nine), *avril* (April). The great exception is **-er** at the end of a verb, which sounds like é: *parler* (to speak).

The letter **h** is never heard. *Hôtel* begins with the sound o.

## Liaison: the silent letter comes back

When the next word starts with a vowel sound, a silent consonant may wake up and join it. A final s or x then sounds like z.

1. *les amis* (the friends): "lay-zami"
2. *vous avez* (you have): "voo-zavay"
3. *un petit hôtel* (a small hotel): the t of *petit* is heard

Never make a liaison after *et* (and): in *un café et un thé*, the t of *et* stays silent.

## Two traps for English speakers

- Stressing a word somewhere in the middle. French puts a light stress on the last syllable of a group: *une uni-ver-si-**té***.
- Pronouncing the plural **-s**. *Le livre* and *les livres* differ to the ear only in *le* and *les*.

In short, accents change the sound of e and c or keep small words apart, most final consonants are silent, and liaison brings some of them back before a vowel. Listen to the little word before the noun: it usually carries the information that the silent ending hides.
`,
  },
  {
    title: 'Masculine or feminine',
    level: 'Beginner',
    introduction:
      'Every French noun is either masculine or feminine, even a table or an idea. Here you learn which endings give the gender away and how to store it with the word.',
    content: `# Masculine or feminine: the gender of nouns

In English only people and animals are "he" or "she". In French every noun has a gender: *le train* (the train) is masculine, *la voiture* (the car) is feminine. Nothing about a car is female. Gender is simply a property of the word, and it decides the form of articles, adjectives and pronouns around it.

## Endings that help you guess

The last letters of a noun are a good clue. They are right most of the time, not always.

| Usually masculine | Example | Usually feminine | Example |
| --- | --- | --- | --- |
| -age | *le voyage* (trip) | -tion, -sion | *la question* (question) |
| -ment | *le moment* (moment) | -té | *la santé* (health) |
| -eau | *le bureau* (office, desk) | -ette | *la cigarette* (cigarette) |
| -isme | *le tourisme* (tourism) | -ence, -ance | *la chance* (luck) |
| -oir | *le miroir* (mirror) | -ure | *la voiture* (car) |

Some well-known rebels: *la page* (page), *la plage* (beach), *l'eau* (water, feminine), *le silence* (silence), *l'été* (summer, masculine).

Days, months, seasons, languages and colors used as nouns are masculine: *le lundi* (Monday), *le français* (French), *le bleu* (blue).

## People and their jobs

For people, gender normally follows the person. The feminine is often made from the masculine:

| Pattern | Masculine | Feminine | Meaning |
| --- | --- | --- | --- |
| add -e | *un étudiant* | *une étudiante* | student |
| -er → -ère | *un boulanger* | *une boulangère* | baker |
| -eur → -euse | *un serveur* | *une serveuse* | waiter, waitress |
| -teur → -trice | *un acteur* | *une actrice* | actor |
| -ien → -ienne | *un musicien* | *une musicienne* | musician |
| no change | *un dentiste* | *une dentiste* | dentist |

A few nouns keep one gender whoever is meant. *Une personne* (a person) and *une victime* (a victim) are feminine even for a man.

## How to learn it

Do not learn *maison = house*. Learn ***une** maison*. *Un* and *une* sound different and never hide behind an apostrophe, so they are better companions than *le* and *la*, which both become *l'* before a vowel.

Say it in a short sentence as well:

- *C'est **une** bonne idée.* (It's a good idea.)
- *J'ai **un** problème.* (I have a problem.)
- *Je cherche **un** hôtel.* (I'm looking for a hotel.)

*Problème* is a favorite mistake: it ends in -e but is masculine, like *un système* and *un programme*. A final -e alone proves nothing.

So gender belongs to the word, not to the thing. Use the endings to guess, check the exceptions, and always store a new noun with *un* or *une*. If you get one wrong in conversation, people will still understand you, so keep talking.
`,
  },
  {
    title: 'The definite article',
    level: 'Beginner',
    introduction:
      'French has four words for the one English word the. You need them not only for particular things but also to say what you like and to speak in general.',
    content: `# The definite article: le, la, l' and les

*Où est **la** gare ?* (Where is the station?) To ask even this, you have to choose the right form of "the". The choice depends on gender, on number and on the first sound of the next word.

| | Before a consonant | Before a vowel or silent h |
| --- | --- | --- |
| Masculine singular | **le** *train* (the train) | **l'** as in *l'avion* (the plane) |
| Feminine singular | **la** *gare* (the station) | **l'** as in *l'adresse* (the address) |
| Plural, both genders | **les** *trains*, **les** *gares* | **les** *avions*, **les** *adresses* |

The apostrophe is not optional. *Le avion* and *la adresse* do not exist. In the plural there is nothing to shorten, but you hear a z: *les avions* sounds like "lay-zavyon".

## A word about h

The letter h is always silent, yet there are two kinds. Most words let the article shrink: *l'hôtel*, *l'homme* (the man), *l'heure* (the hour). A smaller group refuses: *le héros* (the hero), *la Hollande*, *les haricots* (the beans, without the z sound). Dictionaries mark this second group, called *h aspiré*, often with an asterisk.

## Where French says "the" and English does not

This is the part that English speakers forget. French uses the definite article for a whole kind of thing and for ideas in general:

- ***Le** café est cher ici.* (Coffee is expensive here.)
- ***La** patience est importante.* (Patience is important.)

It therefore follows verbs of liking, which speak about a thing in general:

- *J'aime **le** chocolat.* (I like chocolate.)
- *Elle adore **les** chats.* (She loves cats.)
- *Je déteste **la** pluie.* (I hate rain.)

You also find it with

1. languages: *J'apprends **le** français.* (I'm learning French.)
2. most countries: ***La** France est belle.* (France is beautiful.)
3. days, for something that happens every week: *Je travaille **le** samedi.* (I work on Saturdays.)
4. parts of the body: *J'ai mal à **la** tête.* (I have a headache.)

## No article here

Leave it out before most cities and people's names: *Paris est grand*, *Marie est ici*. After *parler*, the name of a language usually stands alone as well: *Je parle français* (I speak French).

Compare a single day with a habit: *Je travaille samedi* (I'm working this Saturday), but *Je travaille **le** samedi* (I work on Saturdays).

To sum up: *le* is masculine, *la* is feminine, both become *l'* before a vowel sound, and *les* is the plural for everyone. When you talk about what you like, or about something in general, put the article in even though English would leave it out.
`,
  },
  {
    title: 'The indefinite article',
    level: 'Beginner',
    introduction:
      'Un and une mean a or an, and des is their plural, a word that English simply leaves out. You use them to mention something for the first time or to order it.',
    content: `# The indefinite article: un, une and des

Walk into a café and you need this word at once: ***Un** café, s'il vous plaît.* (A coffee, please.)

| | Singular | Plural |
| --- | --- | --- |
| Masculine | **un** *croissant* (a croissant) | **des** *croissants* (croissants, some croissants) |
| Feminine | **une** *baguette* (a baguette) | **des** *baguettes* (baguettes, some baguettes) |

*Un* and *une* also mean the number one. *J'ai **une** sœur* can be "I have a sister" or "I have one sister".

## The plural that English lacks

English says "I have friends in Lyon", with nothing before "friends". A French noun rarely stands alone, so you say *J'ai **des** amis à Lyon*.

- *Il y a **des** toilettes ici ?* (Are there restrooms here?)
- *Je cherche **des** chaussures noires.* (I'm looking for black shoes.)
- *Elle achète **des** fleurs.* (She is buying flowers.)

If you can put "some" before an English plural, French wants *des*.

## A or the?

The difference works much as in English. The first time you mention a thing it is *un* or *une*; once both of you know which one is meant, it becomes *le* or *la*.

*Il y a **un** restaurant dans la rue. **Le** restaurant est ouvert.* (There's a restaurant in the street. The restaurant is open.)

Be careful with liking and disliking. "I like dogs" is *J'aime **les** chiens*, because you mean dogs in general. *J'ai **des** chiens* means that you own some.

## Two moments when the article changes

**After a negation**, *un*, *une* and *des* normally become **de**, or **d'** before a vowel:

- *J'ai **une** voiture.* → *Je n'ai pas **de** voiture.* (I don't have a car.)
- *J'ai **des** enfants.* → *Je n'ai pas **d'enfants**.* (I don't have children.)

With *être* (to be) nothing changes: *Ce n'est pas **une** erreur.* (It's not a mistake.)

**Before an adjective that stands in front of a plural noun**, careful French also prefers *de*: ***de** bons restaurants* (good restaurants). In everyday speech you will hear *des bons restaurants* too.

## Jobs take no article

After *être*, a profession stands without an article, unlike in English:

- *Je suis professeur.* (I'm a teacher.)
- *Elle est médecin.* (She's a doctor.)

*Je suis un professeur* is the typical mistake here.

Remember the trio, then: *un* for masculine, *une* for feminine, *des* for several. Do not leave the plural noun bare, change to *de* after *pas*, and say your job without any article at all.
`,
  },
  {
    title: 'The plural of nouns',
    level: 'Beginner',
    introduction:
      'Most French nouns add a silent -s in the plural, a few groups take -x instead. This topic gives you the patterns and shows where you actually hear the difference.',
    content: `## The plural of nouns

*Un billet, deux billets*: one ticket, two tickets. The rule looks the same as in English, but with a twist. The French plural **-s** is silent, so *billet* and *billets* sound exactly alike.

What your listener hears is the word in front:

- *le billet* / *les billets* (the ticket / the tickets)
- *mon ami* / *mes amis* (my friend / my friends)
- *un euro* / *dix euros* (one euro / ten euros)

That is why a wrong article confuses people far more than a missing -s.

### The patterns in writing

| Singular ends in | Plural | Example |
| --- | --- | --- |
| most letters | add **-s** | *une clé, des clés* (keys) |
| -s, -x, -z | no change | *un bus, des bus* (buses) |
| -eau, -au, -eu | add **-x** | *un gâteau, des gâteaux* (cakes) |
| -al | **-aux** | *un journal, des journaux* (newspapers) |
| -ou | usually add **-s** | *un trou, des trous* (holes) |

In this table, only the change from -al to -aux can be heard: *un cheval* (a horse), *des chevaux* (horses).

### The exceptions worth knowing

- *Un pneu* (a tire) becomes *des pneus*, with -s.
- *Un festival*, *un bal* (a dance) and *un carnaval* simply add -s: *des festivals*.
- Seven nouns in -ou take -x. The most useful are *des bijoux* (jewels), *des genoux* (knees) and *des choux* (cabbages).
- *Un travail* (a job, work) becomes *des travaux*, which often means roadworks or building work.
- *Un œil* (an eye) has the surprising plural *des yeux*.
- *Monsieur*, *madame* and *mademoiselle* change inside as well: *messieurs*, *mesdames*, *mesdemoiselles*.

### Plural in one language only

Some words do not match English in number. These are singular in French:

1. *un pantalon* (pants, one pair)
2. *un jean* (jeans, one pair)
3. *un pyjama* (pajamas)

And these are plural: *les vacances* (vacation), *les gens* (people), *les toilettes* (the restroom). So you say ***Les** vacances **sont** courtes* (The vacation is short), with a plural verb.

### Family names

A family name does not take an -s. "The Martins are here" is *Les Martin sont là*.

Try turning a shopping list into the plural: *un œuf* → *six œufs* (the f is heard in the singular and silent in the plural), *un oiseau* → *deux oiseaux* (birds), *un prix* → *des prix* (prices).

The short version: add a silent -s, leave words in -s, -x and -z alone, give -eau and -eu an -x and turn -al into -aux. And since the ending is seldom heard, make sure that *les*, *des*, *mes* or a number announces the plural.
`,
  },
  {
    title: 'Subject pronouns',
    level: 'Beginner',
    introduction:
      'I, you, he, she, we, they: French verbs always need such a word in front. You also have to decide between two kinds of you, and you will meet on, the everyday we.',
    content: `# Subject pronouns, and choosing tu or vous

A French verb almost never stands without its subject. Several verb forms sound the same, so the pronoun tells the listener who is acting.

| Pronoun | Meaning | Example |
| --- | --- | --- |
| **je** (j') | I | *Je parle.* (I speak.) |
| **tu** | you, one person you know well | *Tu parles.* |
| **il** / **elle** | he / she, also it | *Elle parle.* |
| **on** | we, people in general | *On parle.* |
| **nous** | we | *Nous parlons.* |
| **vous** | you, polite or several people | *Vous parlez.* |
| **ils** / **elles** | they | *Ils parlent.* |

*Je* is written with a small letter inside a sentence and shrinks to **j'** before a vowel or silent h: *j'aime* (I like), *j'habite* (I live).

## Tu or vous?

Use **tu** with family, friends, children, animals and usually with fellow students. Use **vous** with adults you do not know, in shops and offices, and with anyone you would address by their title. Several people are always *vous*, even your best friends.

- *Tu as faim, Léo ?* (Are you hungry, Léo?)
- *Vous avez une chambre libre ?* (Do you have a free room?)
- *Les enfants, vous êtes prêts ?* (Children, are you ready?)

If you are unsure, begin with *vous*. Somebody who prefers *tu* will tell you: *On peut se tutoyer.* (We can say tu to each other.)

## There is no separate word for it

Things are *il* or *elle*, according to the gender of the noun:

1. *Où est mon téléphone ? **Il** est sur la table.* (Where's my phone? It's on the table.)
2. *Et la clé ? **Elle** est ici.* (And the key? It's here.)

In the plural use *ils* or *elles*. *Elles* refers only to feminine people or things. One man in a group of ten women is enough for *ils*.

## The friendly little word on

In conversation, French speakers use **on** for "we" much more than *nous*. The verb takes the same form as with *il*:

- *On mange à midi.* (We eat at noon.)
- *On va au cinéma ?* (Shall we go to the movies?)

*On* can also mean people in general: *En France, **on** mange beaucoup de pain.* (In France, people eat a lot of bread.)

## Watch out for

- leaving the pronoun out: *suis fatigué* must be ***je** suis fatigué* (I'm tired);
- using a plural verb after *on*: *on parlons* is wrong, *on parle* is right;
- saying *tu* to a salesperson, which can sound rude.

All in all, keep a subject in front of your verb, treat things as *il* or *elle*, and let *on* do the work of "we" in everyday talk. For "you", the safe choice with strangers is *vous*.
`,
  },
  {
    title: 'Être in the present',
    level: 'Beginner',
    introduction:
      'Être means to be and is the most used verb in French. You need it for your name, job, nationality, mood and place, and later on for several tenses.',
    content: `# Être in the present

*Je **suis** américain, je **suis** à Paris et je **suis** fatigué.* (I'm American, I'm in Paris and I'm tired.) One verb form, three things about you. *Être* is irregular, so learn its six forms by heart.

| Person | Form | Meaning |
| --- | --- | --- |
| je | **suis** | I am |
| tu | **es** | you are |
| il, elle, on | **est** | he, she is; we are |
| nous | **sommes** | we are |
| vous | **êtes** | you are |
| ils, elles | **sont** | they are |

*Es* and *est* sound alike. In *vous êtes* the s of *vous* is heard as a z. Watch the circumflex on *êtes*.

## What you can say with it

**Who somebody is.** Nationalities as adjectives have a small letter, and jobs take no article:

- *Je suis canadienne.* (I'm Canadian, said by a woman.)
- *Il est cuisinier.* (He's a cook.)

**What somebody is like.** The adjective agrees with the subject:

- *Elle est contente.* (She's happy.)
- *Nous sommes prêts.* (We're ready.)

**Where somebody or something is:**

- *Les clés sont dans le sac.* (The keys are in the bag.)
- *Vous êtes à la gare ?* (Are you at the station?)

**What day it is:** *On est lundi* or *Nous sommes lundi.* (It's Monday.)

## To be in the middle of something

English builds "I am eating" with "to be". French does not. The simple present does both jobs:

| English | French | Not |
| --- | --- | --- |
| I am eating. | *Je mange.* | *Je suis manger.* |
| She is working. | *Elle travaille.* | *Elle est travailler.* |

If you want to stress that something is going on right now, there is the phrase **être en train de** with an infinitive: *Je suis en train de manger.* (I'm in the middle of eating.)

## When English "to be" is not être

For age, hunger, thirst, heat and cold, French uses *avoir* (to have):

1. *J'**ai** vingt ans.* (I'm twenty.)
2. *Nous **avons** faim.* (We're hungry.)
3. *J'**ai** froid.* (I'm cold.)

*Je suis vingt ans* makes no sense in French, and *je suis froid* describes a cold character.

For how you are, the verb is *aller* (to go): *Je **vais** bien, merci.* (I'm fine, thank you.)

To close, say the forms aloud until they come by themselves: *je suis, tu es, il est, nous sommes, vous êtes, ils sont*. Use them for identity, description and place, but leave "I am doing" to the simple present and your age to *avoir*.
`,
  },
  {
    title: 'Avoir in the present',
    level: 'Beginner',
    introduction:
      'Avoir means to have, but French also has its age, its hunger and its fear. Learn the six forms together with the set phrases in which English says to be.',
    content: `# Avoir in the present: having, age and hunger

| Person | Form | Example |
| --- | --- | --- |
| j' | **ai** | *J'ai une question.* (I have a question.) |
| tu | **as** | *Tu as un stylo ?* (Do you have a pen?) |
| il, elle, on | **a** | *Elle a deux frères.* (She has two brothers.) |
| nous | **avons** | *Nous avons le temps.* (We have time.) |
| vous | **avez** | *Vous avez la carte ?* (Do you have the menu?) |
| ils, elles | **ont** | *Ils ont un chien.* (They have a dog.) |

*Je* always becomes *j'* here. *Tu as* and *il a* sound the same, and in *nous avons*, *vous avez*, *ils ont* the s of the pronoun is heard as a z.

That z matters. *Ils **ont*** (they have) has a z sound; *ils **sont*** (they are) has a sharp s. Mixing them up changes the sentence.

## French "has" what English "is"

You cannot translate these word for word. Learn each as one piece:

| French | English |
| --- | --- |
| *avoir faim* / *avoir soif* | to be hungry / thirsty |
| *avoir chaud* / *avoir froid* | to be hot / cold |
| *avoir peur (de)* | to be afraid (of) |
| *avoir sommeil* | to be sleepy |
| *avoir raison* / *avoir tort* | to be right / wrong |
| *avoir de la chance* | to be lucky |

- *Tu as raison, il est tard.* (You're right, it's late.)
- *J'ai peur des araignées.* (I'm afraid of spiders.)

To make them stronger, people add *très*: *J'ai très faim.* (I'm very hungry.)

## Your age

Ask *Quel âge as-tu ?* or, more casually, *Tu as quel âge ?* Answer with *avoir*, and do not drop the word *ans* (years):

- *J'ai trente **ans**.* (I'm thirty.)
- *Ma fille a six **ans**.* (My daughter is six.)

## Needing, wanting, hurting

Three more phrases will serve you every day:

1. ***avoir besoin de*** (to need): *J'ai besoin d'un médecin.* (I need a doctor.)
2. ***avoir envie de*** (to feel like): *On a envie de sortir.* (We feel like going out.)
3. ***avoir mal à*** (to have a pain in): *J'ai mal au dos.* (My back hurts.)

## Not having

After *pas*, the little word *un*, *une* or *des* turns into **de**: *Je n'ai pas **de** monnaie.* (I don't have any change.) But the phrases above have no article to change: *Je n'ai pas faim.* (I'm not hungry.)

The mistake that gives away an English speaker is *je suis faim*. Think "I have hunger" and the right verb will follow. With *avoir* you can now talk about your things, your family, your age and how your body feels, which covers a good half of any first conversation.
`,
  },
];
