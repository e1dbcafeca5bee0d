/*
 * Supplies a run of intermediate French grammar lessons as plain data, with no functions and no
 * computed values. Each lesson pairs short display strings with a long Markdown body held in a
 * template literal, so the text reaches the importer exactly as typed, line breaks included. The
 * type import is erased at compile time, leaving a module that only builds one array when it
 * loads. The lessons lean on each other in sequence: the two past tenses come before the lesson
 * that contrasts them, and direct and indirect object pronouns come before y and en, whose text
 * sends readers back to lui and leur.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Array order carries the teaching order, so moving an entry can leave references such as "the
 * other pronouns" without their background. Body lines stay flush left because indentation inside
 * backticks becomes part of the string, and four leading spaces can turn Markdown prose into a
 * code block. A raw backtick would end the literal and a dollar sign followed by an opening brace
 * would start an interpolation, so both need escaping. Bold uses asterisks because they work
 * inside a word: in *je mang**e**ais* only the e is bold, which double underscores would not
 * achieve in CommonMark. Table rows need matching cell counts.
 */
export const intermediate1: GrammarTopic[] = [
  {
    title: 'Past with être',
    level: 'Intermediate',
    introduction:
      'Going, coming, arriving, leaving: a small group of verbs builds its past with être, and so do all reflexive verbs. The participle then behaves like an adjective.',
    content: `# The passé composé with être

You already say *j'ai mangé* and *j'ai vu*. But "I went" is *je **suis** allé*, not *j'ai allé*. About fifteen verbs and their relatives take **être** as their helper.

## Which verbs?

Most of them describe a change of place or of state. They are easiest to remember in pairs of opposites:

| Verb | Participle | Opposite | Participle |
| --- | --- | --- | --- |
| *aller* (go) | **allé** | *venir* (come) | **venu** |
| *arriver* (arrive) | **arrivé** | *partir* (leave) | **parti** |
| *entrer* (go in) | **entré** | *sortir* (go out) | **sorti** |
| *monter* (go up) | **monté** | *descendre* (go down) | **descendu** |
| *naître* (be born) | **né** | *mourir* (die) | **mort** |

Add *rester* (to stay), *tomber* (to fall), *retourner* (to return) and *passer* (to come by). Verbs built on these follow suit: *revenir, devenir, rentrer, repartir*.

Not every verb of movement belongs here: *marcher* (to walk), *courir* (to run) and *voyager* (to travel) take *avoir*.

## The participle agrees

With *être*, the participle takes the gender and number of the subject, like an adjective:

- *Paul est **allé** à Nice.* / *Marie est **allée** à Nice.*
- *Mes parents sont **arrivés**.* (My parents have arrived.)
- *Elles sont **parties** tôt.* (They left early, all women.)

You rarely hear these endings, except in *mort, morte*. With *vous*, think of the person: one man is *vous êtes venu*, several people are *vous êtes venus*.

## Reflexive verbs

All of them take *être*, with the small pronoun in front:

1. *Je **me suis levé** tard.* (I got up late.)
2. *Elle **s'est couchée** à minuit.* (She went to bed at midnight.)
3. *On ne **s'est** pas **ennuyés**.* (We weren't bored.)

The participle normally agrees, but it does not when a direct object follows: *Elle s'est **lavé** les mains.* (She washed her hands.)

## Verbs that can do both

*Monter, descendre, sortir, rentrer* and *passer* switch to *avoir* when they have a direct object:

- *Je **suis sorti** hier soir.* (I went out last night.)
- *J'**ai sorti** la poubelle.* (I took the trash out.)
- *On **a passé** une bonne soirée.* (We had a good evening.)

## Where it goes wrong

English speakers say *j'ai allé* because English has only "have". They also write *je suis mangé*, once *être* has become familiar. If the verb is not in the pairs above and has no *se*, go back to *avoir*.

The pairs are few enough to learn in an evening. Picture a house: you arrive, enter, go up, come down, stay a while, fall perhaps, leave and return. All of it with *être*, all of it with a participle that matches whoever moved.
`,
  },
  {
    title: 'The imperfect',
    level: 'Intermediate',
    introduction:
      'For childhood memories, old habits and the scenery of a story, French uses the imparfait. It is the most regular of all tenses, with a single exception.',
    content: `# The imperfect: how things used to be

*Quand j'**étais** petit, nous **habitions** à la campagne.* (When I was little, we lived in the country.) Nobody says when that began or ended. The imperfect opens a window on the past and leaves it open.

## One recipe for all verbs

Take the present form with *nous*, remove **-ons**, add the endings:

| Person | Ending | parler (nous parlons) | finir (nous finissons) |
| --- | --- | --- | --- |
| je | **-ais** | *je parlais* | *je finissais* |
| tu | **-ais** | *tu parlais* | *tu finissais* |
| il, elle, on | **-ait** | *il parlait* | *elle finissait* |
| nous | **-ions** | *nous parlions* | *nous finissions* |
| vous | **-iez** | *vous parliez* | *vous finissiez* |
| ils, elles | **-aient** | *ils parlaient* | *elles finissaient* |

The recipe also works for irregular verbs: *nous avons → j'avais*, *nous faisons → je faisais*, *nous prenons → je prenais*, *nous buvons → je buvais*.

Only **être** steps out of line. Its stem is **ét-**: *j'étais, tu étais, il était, nous étions, vous étiez, ils étaient*.

All the endings except *-ions* and *-iez* sound alike. Verbs in -ger keep their e before a: *je mang**e**ais*, but *nous mangions*.

## Four good reasons to use it

**Habits.** English has "used to" or "would":

- *Le dimanche, on **mangeait** chez ma grand-mère.* (On Sundays we used to eat at my grandmother's.)

**Descriptions.** Weather, looks, feelings, age:

- *Il **faisait** froid et j'**avais** faim.* (It was cold and I was hungry.)

**Something in progress.** English has "was doing":

- *Je **dormais** quand tu as appelé.* (I was sleeping when you called.)

**A suggestion,** with *si*:

- *Et si on **allait** au cinéma ?* (How about going to the cinema?)

## Helpful companions

Some expressions often call for this tense:

1. *avant* (before, in the past), *à l'époque* (at that time)
2. *tous les jours* (every day), *souvent* (often), *d'habitude* (usually)
3. *quand j'étais ...* (when I was ...)

They are hints, not laws. *Souvent* can also go with a finished action.

## Beware of would

English "would" has two lives. In "Every summer we **would** go to the lake", it describes a habit, so French needs the imperfect: *Tous les étés, on **allait** au lac.* In "I would go if I could", it is the conditional, which is a different form.

A spelling trap: *nous étudions* is present, *nous étud**ii**ons* is imperfect. Verbs in -ier really do have two i's there.

Describe the street where you grew up, the people who lived there and what you did after school. You will fill a page without leaving the imperfect, and you will have practiced every one of its endings with hardly a form to look up.
`,
  },
  {
    title: 'Which past tense?',
    level: 'Intermediate',
    introduction:
      'Both tenses speak of the past, but one moves the story on and the other paints its background. This topic trains the choice that English does not ask you to make.',
    content: `# Passé composé or imperfect

Think of a film. The **imperfect** is the set: the weather, the people in the café, what was going on. The **passé composé** is the plot: the door opened, somebody shouted, the lights went out. If the action moves the story one step further, it is passé composé.

*Il **pleuvait**. Je **lisais** un livre. Soudain, le téléphone **a sonné**.*
(It was raining. I was reading a book. Suddenly the phone rang.)

## Side by side

| Imperfect | Passé composé |
| --- | --- |
| What was it like? | What happened? |
| What was going on? | What happened next? |
| What did people usually do? | What did somebody do that time? |
| *Je travaillais.* (I was working.) | *J'ai travaillé.* (I worked, and finished.) |

## The interrupted action

The most typical pattern joins both tenses with *quand*:

- *On **dînait** quand ils **sont arrivés**.* (We were having dinner when they arrived.)
- *Elle **traversait** la rue quand elle **a vu** Marc.* (She was crossing the street when she saw Marc.)

Put both verbs in the passé composé and the meaning changes: *Quand ils sont arrivés, on **a dîné*** means that dinner started after their arrival.

## How long is not the question

Many learners believe that long actions take the imperfect. Not so. If the length is stated and the whole thing is over, use the passé composé:

1. *J'**ai habité** dix ans à Rome.* (I lived in Rome for ten years.)
2. *Il **a plu** toute la journée.* (It rained all day.)

You look at the event from outside, as a finished block.

## Verbs that shift their meaning

With some verbs, English needs a different word for each tense:

| Verb | Imperfect | Passé composé |
| --- | --- | --- |
| *savoir* | *je savais* (I knew) | *j'ai su* (I found out) |
| *vouloir* | *je voulais* (I wanted) | *j'ai voulu* (I tried, I decided to) |
| *pouvoir* | *je pouvais* (I could, was able) | *j'ai pu* (I managed to) |
| *devoir* | *je devais* (I was supposed to) | *j'ai dû* (I had to, and did) |
| *avoir* | *j'avais peur* (I was afraid) | *j'ai eu peur* (I got a fright) |

## A short story to copy

*Hier, j'**étais** fatigué, alors je **suis resté** à la maison. Il **faisait** froid dehors. J'**ai regardé** un film, mais il n'**était** pas très bon. À dix heures, je **me suis couché**.*

(Yesterday I was tired, so I stayed at home. It was cold outside. I watched a film, but it wasn't very good. At ten I went to bed.)

When you hesitate, ask "and then?" If the verb answers it, choose the passé composé. If it only tells you how things were at that moment, choose the imperfect. Stories need both, and a good one moves back and forth between them.
`,
  },
  {
    title: 'Direct object pronouns',
    level: 'Intermediate',
    introduction:
      'Do you know Paul? Yes, I know him. To avoid repeating a noun, French puts a small pronoun in front of the verb, exactly where English speakers do not expect it.',
    content: `# Direct object pronouns

*Tu connais Paul ? Oui, je **le** connais.* (Do you know Paul? Yes, I know him.) The direct object is the person or thing that the verb acts upon, without a preposition in between. Once it has been named, a pronoun can replace it.

| Pronoun | Meaning | Example |
| --- | --- | --- |
| **me, m'** | me | *Tu **m'entends** ?* (Can you hear me?) |
| **te, t'** | you | *Je **t'aime**.* (I love you.) |
| **le, l'** | him, it | *Je **le** prends.* (I'll take it.) |
| **la, l'** | her, it | *Je **la** vois.* (I see her.) |
| **nous** | us | *Il **nous** attend.* (He's waiting for us.) |
| **vous** | you | *Je **vous** écoute.* (I'm listening to you.) |
| **les** | them | *Je **les** adore.* (I love them.) |

## In front of the verb

This is the whole difficulty. English says "I see **her**", French says "I **her** see". The pronoun clings to the verb, and not even *ne* or *pas* may separate them:

- *Je ne **la** connais pas.* (I don't know her.)
- *Vous **les** voulez ?* (Do you want them?)

**With an infinitive**, it goes before the verb that it belongs to, normally the second one:

1. *Je vais **l'acheter**.* (I'm going to buy it.)
2. *Tu peux **m'aider** ?* (Can you help me?)

**In the passé composé**, it stands before *avoir*: *Je **l'ai** vu hier.* (I saw him yesterday.)

## A visible trace

When the object comes before *avoir*, the participle agrees with it. This mostly concerns spelling:

- *Cette lettre ? Je l'ai écrit**e** hier.* (This letter? I wrote it yesterday.)
- *Les clés ? Je les ai trouvé**es**.* (The keys? I've found them.)

## Choose by the French verb

English can mislead you here. These French verbs take a direct object, though English uses a preposition:

| French | English |
| --- | --- |
| *attendre quelqu'un* | to wait **for** somebody |
| *écouter quelqu'un* | to listen **to** somebody |
| *regarder quelque chose* | to look **at** something |
| *chercher quelque chose* | to look **for** something |

So "I'm looking for them" is just *Je **les** cherche*.

## Le can stand for a whole idea

*Il est malade ? Oui, je **le** sais.* (He's sick? Yes, I know.) In speech, people often drop it: *Je sais.*

For a thing you have not yet named, or with *aimer* and things in general, use **ça**: *Le jazz ? J'adore **ça**.* (Jazz? I love it.)

Train with things on your table. *Le café ? Je le bois. La tasse ? Je la lave. Les clés ? Je les prends.* The pronoun comes before the verb, takes the gender of the noun and loses its vowel before another one. When this order feels normal, the other pronouns will find their place easily.
`,
  },
  {
    title: 'Pronouns lui and leur',
    level: 'Intermediate',
    introduction:
      'I give him a book, I phone her, I answer them: when a French verb needs à before a person, the pronoun is lui or leur. The trick is to know which verbs these are.',
    content: `## Indirect object pronouns

*Je téléphone **à** ma mère.* (I'm phoning my mother.) There is an **à** between the verb and the person. Replace *à ma mère* by a pronoun, and you get *Je **lui** téléphone*.

| Pronoun | Stands for | Example |
| --- | --- | --- |
| **me, m'** | to me | *Il **me** parle.* (He's talking to me.) |
| **te, t'** | to you | *Je **t'écris**.* (I'm writing to you.) |
| **lui** | to him, to her | *Je **lui** réponds.* (I answer him, her.) |
| **nous** | to us | *Elle **nous** prête sa voiture.* (She lends us her car.) |
| **vous** | to you | *Je **vous** explique.* (I'll explain to you.) |
| **leur** | to them | *On **leur** dit bonjour.* (We say hello to them.) |

### Lui can be a woman

*Lui* serves for both sexes here. *Je lui donne les clés* is "I give him the keys" or "I give her the keys". The conversation makes it plain.

### Only the third person is different

*Me, te, nous* and *vous* are the same as direct and as indirect objects. You have a real choice only with "him, her, them": **le, la, les** without *à*, **lui, leur** with *à*.

1. *Je vois **mon ami**.* → *Je **le** vois.*
2. *Je parle **à mon ami**.* → *Je **lui** parle.*

### Verbs that want à

Verbs of speaking and giving are the core of the list:

- *dire* (tell, say), *demander* (ask), *expliquer* (explain), *répondre* (answer)
- *donner* (give), *prêter* (lend), *envoyer* (send), *montrer* (show), *offrir* (give as a present)
- *téléphoner* (phone), *ressembler* (resemble), *manquer* (be missed)

In English you can say "I asked **him**", "I answered **them**", "I phoned **her**", with no "to" in sight. In French the *à* is there, and so *je le téléphone* is wrong.

### Where it stands

The place is the same as for direct objects, just before the verb:

- *Je ne **lui** ai pas parlé.* (I haven't spoken to him.)
- *Tu peux **leur** demander ?* (Can you ask them?)

In the passé composé, the participle does **not** agree with an indirect object: *Je leur ai **parlé**.*

### The upside-down verbs

With *plaire* (to please) and *manquer* (to be missing), the sentence is turned around:

- *Ce film **me** plaît.* (I like this film. Literally: it pleases me.)
- *Tu **me** manques.* (I miss you. Literally: you are missing to me.)

### Leur has two jobs

Before a verb, *leur* is a pronoun and never takes an -s. Before a noun it means "their" and can be plural: *Je **leur** montre **leurs** chambres.* (I show them their rooms.)

So learn the verb together with its little word: not *téléphoner*, but *téléphoner **à** quelqu'un*. Then there is nothing left to guess. An *à* before a person calls for *lui* or *leur*, and everything else stays where you know it.
`,
  },
  {
    title: 'The pronouns y and en',
    level: 'Intermediate',
    introduction:
      "J'y vais, j'en veux: two tiny words that replace whole phrases. Y takes over from places and from à plus a thing, en from quantities and everything with de.",
    content: `# The pronouns y and en

*Tu vas à la plage ? Oui, j'**y** vais.* (Are you going to the beach? Yes, I'm going there.)
*Tu veux du café ? Oui, j'**en** veux.* (Do you want coffee? Yes, I want some.)

English often leaves these words out. French cannot: *Oui, je vais* and *Oui, je veux* feel unfinished.

| Replaced phrase | Pronoun | Example |
| --- | --- | --- |
| a place with *à, en, dans, chez, sur* | **y** | *Elle habite **à Lyon**.* → *Elle **y** habite.* |
| *à* + a thing | **y** | *Je pense **au travail**.* → *J'**y** pense.* |
| *du, de la, des* + noun | **en** | *Il mange **du pain**.* → *Il **en** mange.* |
| a noun after a number or quantity | **en** | *J'ai **deux sœurs**.* → *J'**en** ai deux.* |
| *de* + a thing or place | **en** | *Je parle **du film**.* → *J'**en** parle.* |

## Y: there, to it

- *Le musée ? On **y** est allés hier.* (The museum? We went there yesterday.)
- *Ta lettre ? J'**y** réponds ce soir.* (Your letter? I'll answer it tonight.)

*Y* is not for people. After *parler à* or *répondre à* a person, use *lui* or *leur*.

## En: some, of them, from there

Keep the number or the quantity, and let *en* stand for the noun:

1. *Combien de valises avez-vous ? J'**en** ai **trois**.* (How many suitcases do you have? I have three.)
2. *Tu as des amis ici ? Oui, j'**en** ai **beaucoup**.* (Do you have friends here? Yes, a lot.)
3. *Il reste des places ? Non, il n'y **en** a plus.* (Are there any seats left? No, there are none left.)

*J'ai trois*, without *en*, is a direct copy of English and wrong.

*En* also goes with verbs and phrases that need *de*: *avoir besoin de* (need), *avoir envie de* (feel like), *se souvenir de* (remember).

- *Ce stylo, tu **en** as besoin ?* (This pen, do you need it?)

## Le or en?

If the noun had *le, la, les, mon* or *ce*, you mean one particular thing: *Tu veux **le** gâteau ? Je **le** veux.* If it had *un, du* or *des*, you mean some of the kind: *Tu veux **du** gâteau ? J'**en** veux.*

## Their place

Both stand before the verb, like the other pronouns: *Je n'**y** vais pas. Je vais **en** acheter.* If the two meet, *y* comes first, as in *il **y en** a* (there are some).

## Ready-made phrases

- *J'**y** vais !* (I'm off!)
- *Ça **y** est !* (That's it, done!)
- *On **y** va ?* (Shall we go?)
- *J'**en** ai marre !* (I'm fed up!)

To decide quickly, look at the little word that opened the phrase. A place or an *à* gives *y*; a *de*, a *des* or a number gives *en*. Answer ten simple questions about your kitchen, and *j'en ai un*, *j'en ai deux*, *je n'en ai pas* will come without thinking.
`,
  },
  {
    title: 'Stressed pronouns',
    level: 'Intermediate',
    introduction:
      'When a pronoun stands alone, follows a preposition or carries weight, je and il are too light. French then uses moi, toi, lui, elle, nous, vous, eux and elles.',
    content: `# Stressed pronouns

Who wants ice cream? Never *Je !* but ***Moi !*** The pronouns *je, tu, il* cannot live without a verb. For every other position, French has a stronger set.

| Subject | Stressed | Example |
| --- | --- | --- |
| je | **moi** | *avec moi* (with me) |
| tu | **toi** | *pour toi* (for you) |
| il / elle | **lui / elle** | *chez lui, chez elle* (at his, her place) |
| nous / vous | **nous / vous** | *sans nous* (without us) |
| ils / elles | **eux / elles** | *derrière eux* (behind them) |

## 1. After a preposition

This is the most frequent use:

- *Tu viens avec **moi** ?* (Are you coming with me?)
- *On mange chez **eux** ce soir.* (We're eating at their place tonight.)
- *C'est pour **elle**.* (It's for her.)

*Avec je* or *pour il* do not exist.

## 2. On its own, in short answers

- *Qui a fini ? **Lui**.* (Who has finished? He has.)
- *J'ai froid. **Moi aussi**.* (I'm cold. Me too.)
- *Je n'aime pas ça. **Moi non plus**.* (I don't like that. Me neither.)

Take care with the reply: *moi aussi* agrees with a positive sentence, *moi non plus* with a negative one. To disagree with a negative, say *Moi, **si***.

## 3. To give weight

English raises the voice: "**I** don't agree." French adds a pronoun and keeps the normal subject as well:

1. ***Moi**, je ne suis pas d'accord.* (I don't agree.)
2. ***Toi**, tu restes ici.* (You are staying here.)
3. ***Eux**, ils ont de la chance.* (They are the lucky ones.)

## 4. After c'est and in comparisons

- *Allô, c'est **moi**.* (Hello, it's me.)
- *C'est **toi** qui as appelé ?* (Was it you who called?) The verb agrees with the person: *toi qui **as***, *moi qui **suis***.
- *Elle est plus grande que **lui**.* (She is taller than him.)

## 5. With et, ou and même

Two subjects joined by *et* need the strong form: ***Toi et moi**, on part demain.* (You and I are leaving tomorrow.) With *-même* you get "myself, yourself": *Je l'ai fait **moi-même**.* (I made it myself.)

## Whose is it?

*Être à* plus a stressed pronoun shows the owner: *Ce sac est à **vous** ?* (Is this bag yours?) *Non, il est à **elle**.* (No, it's hers.)

## À moi or me?

Most verbs with *à* put a light pronoun in front: *Il **me** parle.* A few keep the strong form behind, above all *penser à*: *Je pense à **toi**.* (I'm thinking of you.) *Je te pense* is not French.

And for things? After most prepositions, French avoids *lui* and *elle* for objects. You say *C'est dedans* (It's in it), not *dans lui*.

The rule of thumb: right beside its verb, a pronoun is light; anywhere else it must be strong. Learn *moi, toi, lui, elle, nous, vous, eux, elles* in one breath, and start your opinions with *Moi, je ...*: it sounds very French.
`,
  },
  {
    title: 'The imperative',
    level: 'Intermediate',
    introduction:
      "Turn left, wait for me, don't worry, let's go! The imperative has just three forms, but pronouns change their place in it, and that takes a little practice.",
    content: `# The imperative

Road directions, recipes, invitations and warnings all use the same form. Take the present of *tu*, *vous* or *nous* and leave out the pronoun.

| Person | tourner (to turn) | finir | prendre |
| --- | --- | --- | --- |
| (tu) | **tourne** | **finis** | **prends** |
| (vous) | **tournez** | **finissez** | **prenez** |
| (nous) | **tournons** | **finissons** | **prenons** |

**The missing -s.** Verbs in -er lose the -s of the *tu* form: *tu regardes*, but *Regarde !* (Look!) The same happens with *aller* (*Va !*) and with *ouvrir* (*Ouvre !*).

The *nous* form means "let's": *Allons-y !* (Let's go!) In speech, *On y va !* is more usual.

## Irregular forms

- *être:* **sois, soyez, soyons** as in *Sois prudent !* (Be careful!)
- *avoir:* **aie, ayez, ayons** as in *N'ayez pas peur.* (Don't be afraid.)
- *savoir:* **sache, sachez, sachons** as in *Sachez que c'est fermé.* (Please note that it's closed.)
- *vouloir:* **veuillez**, very formal: *Veuillez patienter.* (Please wait.)

## Pronouns move behind the verb

In a positive command, the object pronoun follows, tied on with a hyphen, and *me, te* become **moi, toi**:

1. *Attends-**moi** !* (Wait for me!)
2. *Regardez-**les**.* (Look at them.)
3. *Assieds-**toi**.* (Sit down.)
4. *Donne-**lui** la clé.* (Give him the key.)

In a negative command, everything returns to its usual place in front, and the hyphens go:

| Positive | Negative |
| --- | --- |
| *Prends-**le** !* (Take it!) | *Ne **le** prends pas !* (Don't take it!) |
| *Lève-**toi** !* (Get up!) | *Ne **te** lève pas !* (Don't get up!) |
| *Dis-**moi** !* (Tell me!) | *Ne **me** dis rien !* (Don't tell me anything!) |

Before *y* and *en*, the lost -s comes back for the sake of sound: *Va**s**-y !* (Go on!) *Mange**s**-en !* (Eat some!)

## Is it polite?

A bare imperative can be as blunt as in English. Add *s'il te plaît* or *s'il vous plaît*, or ask a question: *Vous pouvez fermer la porte ?* (Can you close the door?) In directions and recipes, however, it is perfectly normal: *Prenez la deuxième rue à gauche.* (Take the second street on the left.)

On signs and in written instructions you often see an infinitive instead: ***Ne pas fumer***, ***Pousser*** (Push).

## Frequent slips

- writing *Parles !* with an -s;
- saying *Me donne* for *Donne-**moi***;
- forgetting the reflexive pronoun: "Hurry up!" is *Dépêche-**toi** !*, not *Dépêche !*

Try explaining the way from the station to your home, once to a friend with *tu* and once to a stranger with *vous*. You will need *prends*, *tourne*, *continue* and *traverse*, and you will notice that the imperative has less to learn than almost any other form.
`,
  },
  {
    title: 'Spelling changes',
    level: 'Intermediate',
    introduction:
      'Some -er verbs adjust their stem so that spelling and sound stay together. The endings are regular; only an accent, a doubled letter or a y moves.',
    content: `# Spelling changes in -er verbs

*Acheter*, *appeler*, *préférer*, *payer*: these verbs are regular to the ear of a French person, yet they write *j'ach**è**te*, *j'appe**ll**e*, *je préf**è**re*, *je pa**i**e*. There is one idea behind it all. When the ending is silent, the vowel before it must carry the word and gets a fuller sound.

The silent endings belong to *je, tu, il* and *ils*. *Nous* and *vous* have endings you can hear, so their stem stays as in the infinitive.

| Person | acheter (buy) | appeler (call) | préférer (prefer) |
| --- | --- | --- | --- |
| je, j' | *ach**è**te* | *appe**ll**e* | *préf**è**re* |
| tu | *ach**è**tes* | *appe**ll**es* | *préf**è**res* |
| il, elle | *ach**è**te* | *appe**ll**e* | *préf**è**re* |
| nous | *achetons* | *appelons* | *préférons* |
| vous | *achetez* | *appelez* | *préférez* |
| ils, elles | *ach**è**tent* | *appe**ll**ent* | *préf**è**rent* |

Draw a line around the changed forms in this table and you get the shape of a boot, which is how many people remember it.

## Who goes with whom?

- like *acheter*: *se lever* (get up), *se promener* (go for a walk), *peser* (weigh), *geler* (freeze)
- like *appeler*: *s'appeler* (be called), *jeter* (throw away): *je je**tt**e*
- like *préférer*: *espérer* (hope), *répéter* (repeat), *s'inquiéter* (worry)

## Verbs in -yer

Here *y* turns into *i* in the same four persons:

1. *envoyer* (send): *j'envo**i**e*, *nous envoyons*
2. *nettoyer* (clean): *tu netto**i**es*, *vous nettoyez*
3. *essuyer* (wipe): *il essu**i**e*

With **-ayer** you are free: *je paie* and *je paye* are both correct.

## Verbs in -ger and -cer

This change happens only before **a** and **o**, to keep the soft sound of g and c:

- *nous voyag**e**ons* (we travel), *je voyag**e**ais* (I was traveling)
- *nous commen**ç**ons* (we begin), *il commen**ç**ait* (he was beginning)

## What about other tenses?

| Tense | Example | Stem |
| --- | --- | --- |
| passé composé | *j'ai acheté* | unchanged |
| imperfect | *j'achetais* | unchanged |
| future | *j'ach**è**terai* | changed in all persons |
| conditional | *j'appe**ll**erais* | changed in all persons |

Verbs like *préférer* traditionally keep é in the future: *je préférerai*. The spelling *je préfèrerai* is accepted too.

## Sentences for tomorrow

- *Je **préfère** le thé.* (I prefer tea.)
- *Comment tu t'**appelles** ?* (What's your name?)
- *J'**espère** que vous allez bien.* (I hope you're well.)

Typical mistakes are to write *j'achete* without its accent, or to carry the change into *nous achètons*. Say the word aloud: if you hear the ending, leave the stem alone; if you do not, give the stem its accent, its second consonant or its i.
`,
  },
  {
    title: 'Comparing things',
    level: 'Intermediate',
    introduction:
      'Bigger, less expensive, as good as, the best: French compares with three small words and que. Only good, well and bad have forms of their own.',
    content: `# Comparing people and things

English has two systems: "cheap**er**", but "**more** expensive". French has one. Put **plus**, **moins** or **aussi** before the adjective and **que** after it.

| Meaning | Pattern | Example |
| --- | --- | --- |
| more | **plus ... que** | *Le train est **plus** rapide **que** le bus.* (The train is faster than the bus.) |
| less | **moins ... que** | *Ce vin est **moins** cher **que** l'autre.* (This wine is cheaper than the other.) |
| as | **aussi ... que** | *Elle est **aussi** grande **que** moi.* (She's as tall as me.) |

The adjective agrees with the first thing. After *que*, use *moi, toi, lui, elle*, not *je* or *il*.

Adverbs work in the same way: *Parlez **plus** lentement, s'il vous plaît.* (Speak more slowly, please.)

## Comparing amounts

With nouns, add **de**, and "as much" becomes **autant**:

- *J'ai **plus de** temps que toi.* (I have more time than you.)
- *Il y a **moins de** monde.* (There are fewer people.)
- *On a **autant de** bagages que vous.* (We have as much luggage as you.)

With verbs, use *plus, moins* and *autant* alone: *Je travaille **autant que** lui.* (I work as much as he does.)

## Better and worse

| Base | Comparative | Superlative |
| --- | --- | --- |
| *bon* (good) | **meilleur(e)(s)** | **le meilleur, la meilleure** |
| *bien* (well) | **mieux** | **le mieux** |
| *mauvais* (bad) | **plus mauvais** or **pire** | **le plus mauvais, le pire** |

*Meilleur* belongs to a noun, *mieux* to a verb. English says "better" for both, which is why this pair needs care:

1. *Ce café est **meilleur**.* (This coffee is better.)
2. *Je dors **mieux** ici.* (I sleep better here.)

*Plus bon* and *plus bien* are not used.

## The most and the least

Add the article: **le plus**, **la plus**, **les plus**. "In" after a superlative is **de**:

- *C'est **la plus** belle ville **du** pays.* (It's the most beautiful city in the country.)
- *Où est l'hôtel **le moins** cher ?* (Where is the cheapest hotel?)

An adjective that follows its noun brings a second article along: *la question **la plus** difficile* (the most difficult question).

## Do you say the s in plus?

For "more" before an adjective, the s is silent (or a z before a vowel): *plus grand*. At the end of a phrase with the meaning "more", you normally hear it: *J'en veux plus* with a sounded s is "I want more". In *ne ... plus* (no longer) it is silent.

## More and more

*De plus en plus cher* means "more and more expensive", *de moins en moins* "less and less".

To build any comparison, you choose between plus, minus and equals, and close with *que*. Then watch for the three rebels: a better thing is *meilleur*, a thing done better is *mieux*, and the worst is *le pire*.
`,
  },
];
