/*
 * Supplies a run of beginner French grammar lessons as plain data, with no functions and nothing
 * computed when the module loads. Each entry pairs a short plain-text introduction with a full
 * lesson written in Markdown, and a consumer gets them all through the one exported array. The
 * type import only checks the shape of the entries and leaves nothing behind at run time. Array
 * order carries meaning, because later lessons lean on earlier ones: the quantities lesson opens
 * with "after all those articles", which follows the partitive, and the venir lesson contrasts its
 * past with the je vais manger form taught under aller.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Lesson bodies are template literals, so line breaks and leading spaces become part of the
 * string. The text therefore stays flush left: four spaces of indentation would turn a Markdown
 * paragraph into a code block. A backtick or a dollar sign followed by an opening brace inside a
 * body needs escaping, or it would end the string or start an interpolation. A bar inside a table
 * cell would split the cell. Runs of three asterisks are deliberate: in ***Il est** huit heures.*
 * they open italics and bold together, then bold closes first. Titles and introductions containing
 * apostrophes, such as "C'est or il est", use double quotes.
 */
export const beginner3: GrammarTopic[] = [
  {
    title: "C'est or il est",
    level: 'Beginner',
    introduction:
      "It is, he is, she is, they are: French splits these between c'est and il est. What follows the verb tells you which one to take.",
    content: `# C'est or il est

Somebody shows you a photo. "Who is that?" ***C'est** mon frère. **Il est** médecin.* (It's my brother. He's a doctor.) Both sentences contain "is", but they do different jobs. *C'est* presents; *il est* describes.

## Look at the next word

| After the verb | Use | Example |
| --- | --- | --- |
| article, *mon, ce* ... + noun | **c'est** | *C'est **une** amie.* (She's a friend.) |
| a name or a pronoun | **c'est** | *C'est **Julie**. C'est **moi**.* (It's Julie. It's me.) |
| an adjective about a known person or thing | **il est, elle est** | *Elle est **drôle**.* (She's funny.) |
| a job without an article | **il est, elle est** | *Il est **acteur**.* (He's an actor.) |
| an adjective about a whole situation | **c'est** | *C'est **génial** !* (That's great!) |

So you have two ways to state a profession. *Il est professeur* has no article. *C'est **un** professeur* has one, and you need this second form as soon as you add a description: *C'est un **bon** professeur.* (He's a good teacher.) The sentence *Il est un bon professeur* is what English speakers say, and it sounds wrong.

## In the plural

*C'est* becomes **ce sont**, though many people keep *c'est* when they speak:

- *Ce sont mes voisins.* (They're my neighbors.)
- *Ils sont très gentils.* (They're very kind.)

## Thing or situation?

With an adjective alone, decide what you mean:

1. *Tu aimes cette soupe ? Oui, **elle est** bonne.* (Do you like this soup? Yes, it's good.) You mean this particular soup, a feminine noun.
2. *La soupe en été, **c'est** bon !* (Soup in summer is nice!) You mean the whole idea.

After *c'est*, the adjective always stays masculine singular: *La mer, c'est **beau**.* (The sea is beautiful.)

## Il est for the clock

Time has a phrase of its own: ***Il est** huit heures.* (It's eight o'clock.) Here *il* is nobody in particular. For the day you say ***C'est** lundi* or *On est lundi*.

## The negative

- *Ce **n'est** **pas** loin.* (It's not far.)
- *Il **n'est** **pas** français.* (He isn't French.)

Note the small letter. As an adjective, a nationality follows *il est*: *Il est français.* As a noun with an article, it takes a capital: *C'est un **F**rançais.* (He's a Frenchman.)

If an article or another little word opens what follows, you want *c'est*. If a bare adjective or a bare job follows and you can name the person or thing, you want *il est* or *elle est*. And to comment on anything around you, *c'est* plus an adjective never fails: *C'est bon, c'est cher, c'est parfait.*
`,
  },
  {
    title: 'Au, aux, du, des',
    level: 'Beginner',
    introduction:
      'The prepositions à and de melt together with le and les. You need the results whenever you go to a place, come from one or say what belongs to whom.',
    content: `# When à and de meet an article

**À** means "to", "at" or "in". **De** means "of", "from" or "about". Both are everywhere, and both refuse to stand next to *le* and *les*. They merge instead.

| | le | la | l' | les |
| --- | --- | --- | --- | --- |
| **à** | **au** | à la | à l' | **aux** |
| **de** | **du** | de la | de l' | **des** |

Only the masculine and the plural change. *À la* and *de la*, *à l'* and *de l'* remain two words.

## Going and being: à

- *Je vais **au** marché.* (I'm going to the market.)
- *Elle est **à la** plage.* (She's at the beach.)
- *On mange **à l'hôtel** ?* (Shall we eat at the hotel?)
- *Il parle **aux** touristes.* (He's talking to the tourists.)

Food and flavors use it as well: *une glace **au** chocolat* (a chocolate ice cream), *une tarte **aux** pommes* (an apple tart), *un café **au** lait* (coffee with milk).

So do aches and pains: *J'ai mal **au** ventre.* (I have a stomach ache.) *J'ai mal **aux** pieds.* (My feet hurt.)

## Coming from and belonging to: de

- *Je sors **du** bureau.* (I'm coming out of the office.)
- *C'est à côté **de la** gare.* (It's next to the station.)
- *Voici la clé **de l'appartement**.* (Here's the key to the apartment.)
- *Où est la chambre **des** enfants ?* (Where is the children's room?)

French has no apostrophe-s for owners. Turn the phrase around and use *de*: "Paul's car" is *la voiture **de** Paul*, "the neighbor's cat" is *le chat **du** voisin*.

## Games and music

Two uses of *jouer* (to play) depend on these little words:

1. sports and games take **à**: *jouer **au** tennis*, *jouer **aux** cartes*
2. instruments take **de**: *jouer **du** piano*, *jouer **de la** guitare*

## No article, no merging

If there is no article, *à* and *de* stay as they are: *à Paris*, *de Marie*, *à mon ami*, *de cette ville*. *De* then becomes *d'* before a vowel: *la sœur **d'Anne*** (Anne's sister).

The pronouns *le* and *les* (him, it, them) never merge either. You will meet them later in sentences like *J'ai oublié **de le** faire* (I forgot to do it).

## The usual slips

- *à le restaurant* should be ***au** restaurant*
- *de les amis* should be ***des** amis*
- *à la hôtel* should be ***à l'hôtel***

You cannot choose here: the merged forms are compulsory. Repeat the four of them as two pairs, *au* and *aux*, *du* and *des*, and fix them with places you really go to: *au travail, à la maison, à l'école, aux toilettes.*
`,
  },
  {
    title: 'Aller: to go',
    level: 'Beginner',
    introduction:
      'Aller takes you to places and also into the future: put an infinitive after it and you can talk about tomorrow without learning a new tense.',
    content: `# Aller: to go, and the near future

*Aller* looks like a regular -er verb and is anything but. Four of its six forms have nothing in common with the infinitive.

| Person | Form | Example |
| --- | --- | --- |
| je | **vais** | *Je vais à la gare.* (I'm going to the station.) |
| tu | **vas** | *Tu vas où ?* (Where are you going?) |
| il, elle, on | **va** | *On va au parc.* (We're going to the park.) |
| nous | **allons** | *Nous allons en ville.* (We're going into town.) |
| vous | **allez** | *Vous allez bien ?* (Are you well?) |
| ils, elles | **vont** | *Elles vont à Nice.* (They're going to Nice.) |

## Going somewhere

*Aller* wants a destination. English can say "I'm going" and stop; in French you add where, or you say *J'y vais* (I'm going there, I'm off) or *Je pars* (I'm leaving).

To visit a person, use **chez**: *Je vais **chez** le médecin.* (I'm going to the doctor's.) *On va **chez** Léa.* (We're going to Léa's.)

## How are you?

The same verb asks after somebody's health:

- *Comment **allez**-vous ?* (How are you? Polite.)
- *Ça **va** ?* (All right?)
- *Je **vais** très bien, merci.* (I'm very well, thank you.)

## Talking about the future

Take the present of *aller* and add an infinitive. It matches the English "going to" piece by piece:

1. *Je **vais prendre** le train.* (I'm going to take the train.)
2. *Il **va pleuvoir**.* (It's going to rain.)
3. *Nous **allons dîner** à huit heures.* (We're going to have dinner at eight.)

French speakers use it all the time for plans and for what is about to happen. Words such as *demain* (tomorrow), *ce soir* (tonight) and *bientôt* (soon) go well with it.

## Negatives and questions

*Ne* and *pas* hug the form of *aller*, and the infinitive follows:

- *Je **ne vais pas** attendre.* (I'm not going to wait.)
- *Est-ce que tu **vas** téléphoner ?* (Are you going to call?)
- *Qu'est-ce que vous **allez** faire demain ?* (What are you going to do tomorrow?)

## Two things to avoid

Do not put *à* or *de* before the infinitive because English has "to": *je vais à manger* is wrong, *je vais manger* is right.

And do not read "going to" into every *aller*: if a place follows, as in *Je vais au marché*, somebody is really on the way there.

A good exercise is to tell somebody about your next weekend in five sentences with *je vais* or *on va*. With six irregular forms and any infinitive from the dictionary, you can already speak about everything that lies ahead.
`,
  },
  {
    title: 'Cities and countries',
    level: 'Beginner',
    introduction:
      'In France, in Canada, in Paris: English has one word, French has several. The gender of the country decides, and there is an easy way to guess it.',
    content: `# Cities and countries: à, en, au and aux

Where do you live, where are you going, where do you come from? French uses the **same** preposition for "in" and "to", so you only have two columns to learn.

| Place | in, to | from |
| --- | --- | --- |
| City | **à** *Paris* | **de** *Paris* |
| Feminine country | **en** *France* | **de** *France* |
| Country beginning with a vowel | **en** *Iran* | **d'** as in *d'Iran* |
| Masculine country | **au** *Canada* | **du** *Canada* |
| Plural country | **aux** *États-Unis* | **des** *États-Unis* |

- *J'habite **à** Chicago, **aux** États-Unis.* (I live in Chicago, in the United States.)
- *Nous allons **en** Italie cet été.* (We're going to Italy this summer.)
- *Elle vient **du** Japon.* (She comes from Japan.)

## Guess the gender by the last letter

Countries that end in **-e** are feminine: *la France, l'Espagne* (Spain), *l'Allemagne* (Germany), *la Suisse* (Switzerland), *la Chine* (China).

The others are masculine: *le Canada, le Japon, le Maroc* (Morocco), *le Portugal, le Brésil*.

There are few exceptions. The best known are *le Mexique*, *le Cambodge* and *le Mozambique*, which are masculine in spite of their -e: *Je vais **au** Mexique.*

Continents take *en* too: ***en** Europe*, ***en** Afrique*, ***en** Asie*.

## When the country is the subject

With no preposition before it, a country keeps its article:

1. ***La** Belgique est petite.* (Belgium is small.)
2. *J'adore **le** Portugal.* (I love Portugal.)
3. *On visite **les** Pays-Bas.* (We're visiting the Netherlands.)

*Visiter* is for places and takes no preposition. For people, say *rendre visite à*: *Je rends visite à ma tante.* (I'm visiting my aunt.)

## Regions, states and islands

French regions and American states follow the same idea. Feminine ones take *en*: *en Bretagne* (in Brittany), *en Californie, en Floride*. Masculine ones often take **dans le**: *dans le Colorado*, although you also hear *au Texas*.

Islands behave in their own ways. Learn them singly: *à Cuba*, *en Corse* (in Corsica), *à la Réunion*.

## Some cities own an article

*Le Havre* and *Le Mans* contain an article, and it melts as usual: *Je travaille **au** Havre.* (I work in Le Havre.)

## What goes wrong

"In Paris" tempts you to say *dans Paris* or *en Paris*. The neutral choice is always *à*. And "in Canada" is never *en Canada*.

Where you are and where you are heading look alike in French, which halves the work. City: *à*. Feminine country: *en*. Masculine: *au*. Plural: *aux*. Now say where you were born, where you live and where you dream of going.
`,
  },
  {
    title: 'The partitive',
    level: 'Beginner',
    introduction:
      'Bread, water, time, luck: you cannot count them, but you can have some. French marks this with a special article that English does not have.',
    content: `# The partitive: du, de la and de l'

At breakfast you do not eat all the bread in the world, nor "a bread". You eat an unknown amount of it: *Je mange **du** pain.* This "some", which English mostly swallows, must be said in French.

| Noun | Article | Example |
| --- | --- | --- |
| masculine | **du** | *Il y a **du** café.* (There's coffee.) |
| feminine | **de la** | *Je prends **de la** confiture.* (I'm having jam.) |
| vowel or silent h | **de l'** | *Tu veux **de l'eau** ?* (Do you want some water?) |
| plural | **des** | *Elle achète **des** légumes.* (She's buying vegetables.) |

The partitive is not only for food. Anything that comes in a mass will do: *J'ai **du** travail.* (I have work to do.) *Vous avez **de la** chance.* (You're lucky.) *Il faut **du** courage.* (It takes courage.) Sports with *faire* use it too: *Je fais **du** vélo.* (I go cycling.)

## Three articles, three meanings

Take one noun and watch the article change the message:

1. *J'aime **le** chocolat.* (I like chocolate, all of it, in general.)
2. *Je mange **du** chocolat.* (I'm eating some chocolate.)
3. *Je voudrais **un** chocolat.* (I'd like one chocolate, or a cup of hot chocolate.)

The verb helps you to choose. With *aimer, adorer, préférer* and *détester*, use *le, la, les*. With *manger, boire* (to drink), *prendre, acheter, avoir* and *vouloir*, you usually want the partitive.

*J'aime du café* is one of the commonest mistakes of all. It would mean that you like some part of the coffee. Say *J'aime **le** café*.

## After pas: only de

In a negative sentence, the whole set shrinks to **de** or **d'**:

- *Je ne bois pas **de** vin.* (I don't drink wine.)
- *Il n'y a plus **de** lait.* (There's no milk left.)
- *On n'a pas **d'huile**.* (We have no oil.)

The exception is *être*: *Ce n'est pas **du** beurre.* (That's not butter.)

## With and without

*Avec* keeps the partitive for real things: *un thé avec **du** lait* (tea with milk). *Sans* drops it: *un thé **sans** sucre* (tea without sugar).

## Is it du or du?

*Du* can also be *de* + *le* in the sense of "of the" or "from the": *le prix **du** pain* (the price of the bread). The form is the same and the meaning comes from the sentence, so nothing new has to be learned.

Before you name a food or drink in French, then, ask yourself a question. Do I mean all of it, one of it, or some of it? *Le*, *un* and *du* are the three answers, and after *pas* everything that is "some" becomes *de*.
`,
  },
  {
    title: 'Beaucoup de, trop de',
    level: 'Beginner',
    introduction:
      'A lot, a little, a kilo, a glass: after every expression of quantity, French uses plain de. One short rule helps you through markets, recipes and restaurants.',
    content: `# Quantities: beaucoup de, un kilo de

Good news after all those articles: once you say **how much**, they disappear. Between a quantity and its noun stands only **de**, or **d'** before a vowel, whatever the gender and number.

- *J'achète **du** fromage.* → *J'achète **200 grammes de** fromage.* (I'm buying 200 grams of cheese.)
- *Il y a **des** touristes.* → *Il y a **beaucoup de** touristes.* (There are a lot of tourists.)

## How much, roughly

| French | English | Example |
| --- | --- | --- |
| **beaucoup de** | much, many, a lot of | *beaucoup de bruit* (a lot of noise) |
| **un peu de** | a little | *un peu de sel* (a little salt) |
| **peu de** | little, few | *peu de temps* (little time) |
| **assez de** | enough | *assez d'argent* (enough money) |
| **trop de** | too much, too many | *trop de sucre* (too much sugar) |
| **plus de / moins de** | more / less, fewer | *moins de monde* (fewer people) |

*Un peu de* only works with things you cannot count. For "a few" things, say **quelques**, without *de*: ***quelques** minutes* (a few minutes).

Never put *très* before *beaucoup*. "Very much" is simply *beaucoup*.

## How much, exactly

At the market or in a bar you will need containers and measures:

1. *un kilo **de** tomates* (a kilo of tomatoes)
2. *une bouteille **d'eau*** (a bottle of water)
3. *un verre **de** vin rouge* (a glass of red wine)
4. *une tranche **de** jambon* (a slice of ham)
5. *une douzaine **d'œufs*** (a dozen eggs)

*Une tasse de thé* is a cup of tea that you can drink, while *une tasse à thé* is an empty teacup.

## Plain numbers need nothing

After an ordinary number, the noun follows at once: *trois pommes* (three apples). With *million*, which is a noun, *de* returns: *un million **d'habitants*** (a million inhabitants).

## When de la and des come back

*La plupart* (most) is the exception to remember: *la plupart **des** gens* (most people).

You also see an article when a particular thing is meant: *Je voudrais un peu **du** gâteau de Marie.* (I'd like a little of Marie's cake.)

## Without a noun

When no noun follows, *de* goes as well:

- *Merci **beaucoup**.* (Thank you very much.)
- *Je mange **trop**.* (I eat too much.)
- *Un peu, s'il vous plaît.* (A little, please.)

The trap is to keep the article you have just learned so carefully: *beaucoup des amis* and *un kilo du sucre* are typical mistakes. A quantity needs only *de*. Write your next shopping list in French, with an amount before each item, and the rule will settle in.
`,
  },
  {
    title: 'Finir and attendre',
    level: 'Beginner',
    introduction:
      'After the -er verbs come two smaller families, in -ir and in -re. Here are both sets of endings, and a third little group around partir and dormir.',
    content: `# Verbs like finir and attendre

French sorts its regular verbs by the last letters of the infinitive. You know *parler*. Now meet **finir** (to finish) and **attendre** (to wait, to wait for).

| Person | finir | attendre |
| --- | --- | --- |
| je, j' | *je fin**is*** | *j'attend**s*** |
| tu | *tu fin**is*** | *tu attend**s*** |
| il, elle, on | *il fin**it*** | *elle attend* |
| nous | *nous fin**issons*** | *nous attend**ons*** |
| vous | *vous fin**issez*** | *vous attend**ez*** |
| ils, elles | *ils fin**issent*** | *elles attend**ent*** |

## The -ir family: listen for -iss-

The plural inserts **-iss-**. Verbs that work like this include

- *choisir* (to choose): *Vous choisissez un dessert ?* (Are you choosing a dessert?)
- *réussir* (to succeed): *Elle réussit toujours.* (She always succeeds.)
- *grandir* (to grow up), *grossir* (to put on weight), *rougir* (to blush)

Many of them come from adjectives: *grand*, *gros*, *rouge*.

## The -re family: a d that comes and goes

In the singular, the d is silent: *il attend* ends in a nasal vowel. In the plural it is heard: *ils atten**d**ent*. With *il* and *elle* there is no ending at all. Others of this kind:

- *vendre* (to sell): *Ils vendent des timbres.* (They sell stamps.)
- *répondre* (to answer): *Tu ne réponds pas.* (You're not answering.)
- *perdre* (to lose): *Je perds toujours mes clés.* (I always lose my keys.)
- *entendre* (to hear): *Vous entendez la musique ?* (Can you hear the music?)

*Attendre* already includes "for": *J'attends **le bus**.* (I'm waiting for the bus.) On the other hand, *répondre* needs **à**: *Je réponds **à** un message.* (I'm answering a message.)

## Not every -ir verb says -iss-

A small but very busy group drops the last consonant of its stem in the singular and has no -iss- in the plural:

| | partir (to leave) | dormir (to sleep) |
| --- | --- | --- |
| je | *je pars* | *je dors* |
| tu | *tu pars* | *tu dors* |
| il, elle, on | *il part* | *elle dort* |
| nous | *nous partons* | *nous dormons* |
| vous | *vous partez* | *vous dormez* |
| ils, elles | *ils partent* | *elles dorment* |

*Sortir* (to go out) and *servir* (to serve) belong here too: *On sort ce soir ?* (Are we going out tonight?)

*Ouvrir* (to open) and *offrir* (to offer, to give) are stranger still. They borrow the endings of *parler*: *j'ouvre, tu ouvres, nous ouvrons*.

Saying *nous finons* or *nous partissons* means that you have swapped the groups. When you meet a new -ir verb, learn its *nous* form with it: *finissons* or *partons*? That one word tells you how the whole verb behaves.
`,
  },
  {
    title: 'Faire, prendre, venir',
    level: 'Beginner',
    introduction:
      'To do, to take, to come: three irregular verbs that turn up in every conversation, from the weather to ordering lunch and telling what you have just done.',
    content: `# Faire, prendre and venir

No rule will give you these forms, but you will hear them so often that they soon stick.

| Person | faire (to do, make) | prendre (to take) | venir (to come) |
| --- | --- | --- | --- |
| je | *fais* | *prends* | *viens* |
| tu | *fais* | *prends* | *viens* |
| il, elle, on | *fait* | *prend* | *vient* |
| nous | *faisons* | *prenons* | *venons* |
| vous | **faites** | *prenez* | *venez* |
| ils, elles | **font** | *prennent* | *viennent* |

Look out for *vous **faites***, never *vous faisez*. In *nous faisons*, the first syllable sounds like "fuh".

## Faire: activities and weather

*Faire* appears in many phrases where English has a verb of its own:

- *faire la cuisine* (to cook), *faire les courses* (to do the shopping)
- *faire du sport* (to play sports), *faire de la natation* (to swim)
- *faire la queue* (to stand in line)

It also makes the weather, with an *il* that stands for nobody:

1. *Il **fait** beau.* (The weather's nice.)
2. *Il **fait** froid.* (It's cold.)
3. *Il **fait** trente degrés.* (It's thirty degrees.)

Rain and snow have their own verbs: *Il pleut* (it's raining), *Il neige* (it's snowing).

## Prendre: transport, food and more

- *Je **prends** le métro.* (I take the metro.)
- *Vous **prenez** un dessert ?* (Are you having a dessert?)
- *Nous **prenons** la première rue à droite.* (We take the first street on the right.)

Where English says "to have" a meal or a drink, French takes it: *prendre le petit-déjeuner* (to have breakfast), *prendre un café*. *Apprendre* (to learn) and *comprendre* (to understand) are built on the same verb: *Je ne **comprends** pas.* (I don't understand.)

## Venir: coming, and having just done

- *Tu **viens** avec nous ?* (Are you coming with us?)
- *Ils **viennent** de Lyon.* (They come from Lyon.)

Put **de** and an infinitive after *venir*, and you get the immediate past, "to have just done":

- *Je **viens de** manger.* (I've just eaten.)
- *Le train **vient de** partir.* (The train has just left.)

It is the mirror image of *je vais manger* (I'm going to eat). *Devenir* (to become) and *revenir* (to come back) follow *venir*, and *tenir* (to hold) shares its forms.

Two English habits to drop here: *Je suis froid* for "I'm cold" (say *J'ai froid*; for the weather, *Il fait froid*), and *J'ai juste mangé* for "I've just eaten".

*Prendre* and *venir* share one stem between *nous* and *vous*, *faire* does not, and all three keep a surprise for the *ils* form. Say *ils font, ils prennent, ils viennent* a few times a day, and you will own the hardest part.
`,
  },
  {
    title: 'Vouloir and pouvoir',
    level: 'Beginner',
    introduction:
      'With these three verbs and an infinitive you can make plans, ask for help and say what has to be done. Learn their forms and the polite versions too.',
    content: `# Want, can, must: vouloir, pouvoir and devoir

| Person | vouloir (to want) | pouvoir (can) | devoir (must) |
| --- | --- | --- | --- |
| je | *veux* | *peux* | *dois* |
| tu | *veux* | *peux* | *dois* |
| il, elle, on | *veut* | *peut* | *doit* |
| nous | *voulons* | *pouvons* | *devons* |
| vous | *voulez* | *pouvez* | *devez* |
| ils, elles | *veulent* | *peuvent* | *doivent* |

The pattern is the same each time: one stem for *nous* and *vous*, another one for everybody else. Note the **-x** in *je veux* and *je peux*.

## One form plus an infinitive

The second verb stays in the infinitive, and nothing stands between the two:

- *Je **veux apprendre** le français.* (I want to learn French.)
- *On **peut payer** par carte ?* (Can we pay by card?)
- *Vous **devez changer** à Dijon.* (You have to change at Dijon.)

The English "to" in "want **to** learn" tempts people to add *à* or *de*. Leave it out.

## Vouloir: be polite

*Je veux* sounds like a child who demands something. In shops and restaurants, say **je voudrais** (I would like):

- *Je **voudrais** une chambre pour deux nuits.* (I'd like a room for two nights.)

*Vouloir* also takes a noun, and it makes friendly offers: *Tu **veux** un café ?* (Do you want a coffee?) To accept, answer *Oui, je veux bien* (Yes, I'd love one).

## Pouvoir: ability and permission

1. *Je ne **peux** pas venir demain.* (I can't come tomorrow.)
2. *Est-ce que je **peux** entrer ?* (May I come in?)
3. *Vous **pouvez** m'aider ?* (Can you help me?)

For something you have learned to do, French uses **savoir** (to know how): *Je **sais** nager.* (I can swim.) *Je ne peux pas nager* would mean that something stops you today, for example a broken arm.

## Devoir: duty, guess and debt

- *Je **dois** partir.* (I must leave, I have to leave.)
- *Il **doit** être malade.* (He must be sick. This is a guess.)
- *Je vous **dois** combien ?* (How much do I owe you?)

In the negative, take care: *Tu ne **dois** pas payer* normally means "You mustn't pay". For "You don't have to pay", say *Tu n'es pas obligé de payer*.

An impersonal way to say that something is necessary is **il faut**: ***Il faut** réserver.* (You have to book.) It exists only with *il*.

Here is a small dialogue that uses them all: *Tu **veux** sortir ? Je ne **peux** pas, je **dois** travailler.* (Do you want to go out? I can't, I have to work.) Change the infinitives and you have a hundred conversations. Just keep *je voudrais* ready for people you do not know.
`,
  },
  {
    title: 'Numbers and prices',
    level: 'Beginner',
    introduction:
      'French numbers are easy up to 69 and then begin to calculate. This topic explains seventy, eighty and ninety, the spelling of round numbers and how to say a date.',
    content: `# Numbers, prices and dates

Learn *un* to *seize* (1 to 16) as separate words. After that, French builds: *dix-sept* (17), *dix-huit* (18), *dix-neuf* (19), *vingt* (20), *vingt et un* (21), *vingt-deux* (22).

| Number | French | How it is made |
| --- | --- | --- |
| 30, 40, 50, 60 | *trente, quarante, cinquante, soixante* | simple words |
| 70 | *soixante-dix* | 60 + 10 |
| 71 | *soixante et onze* | 60 + 11 |
| 75 | *soixante-quinze* | 60 + 15 |
| 80 | *quatre-vingts* | 4 × 20 |
| 81 | *quatre-vingt-un* | 4 × 20 + 1 |
| 90 | *quatre-vingt-dix* | 4 × 20 + 10 |
| 99 | *quatre-vingt-dix-neuf* | 4 × 20 + 19 |
| 100 | *cent* | never *un cent* |
| 1,000 | *mille* | never *un mille* |

In Belgium and Switzerland you will hear *septante* (70) and *nonante* (90), which spare you the sums.

*Et* appears in 21, 31, 41, 51, 61 and 71, but not in 81 and 91.

## The -s that comes and goes

*Quatre-vingts* and *cents* have an -s only when no other number follows:

- *quatre-vingt**s** euros*, but *quatre-vingt-trois euros*
- *deux cent**s** pages*, but *deux cent dix pages*

*Mille* never takes an -s: *trois mille personnes* (three thousand people).

## Prices

Say the euros, then the cents: *12,50 €* is *douze euros cinquante*. French writes a comma where English has a point. A space separates the thousands: *10 000*.

*Ça fait **vingt-trois euros**.* (That makes 23 euros.)

## Dates

Only the first day of the month has a special form. All the others use the plain number (two, three, four), with **le** in front:

1. ***le premier** mai* (the first of May)
2. ***le deux** mai* (the second of May)
3. ***le quatorze** juillet* (the fourteenth of July)

Days and months are written with a small letter: *lundi 3 mars*. In figures, the day comes before the month, so 03/04 is the third of April.

- *Quelle est la date d'aujourd'hui ?* (What's today's date?) *On est le 8 juin.*
- *Je suis né **en** 1995.* (I was born in 1995.) Say *mille neuf cent quatre-vingt-quinze*.
- *Mon anniversaire est **en** mars.* (My birthday is in March.)

Do not translate "on": "on Monday" is *lundi*, and "on May 5" is *le 5 mai*.

## First, second, third

Add **-ième** to the number: *deuxième, troisième, dixième*. "First" is *premier* or *première*. Small changes occur in *quatrième, cinquième* and *neuvième*.

When somebody dictates a phone number, it comes in pairs, and *soixante* may turn into 72 while your pen is already writing 60. Wait for the end of each pair. Practice with prices and house numbers until 70 to 99 no longer feel like arithmetic.
`,
  },
  {
    title: 'Telling the time',
    level: 'Beginner',
    introduction:
      'What time does it open, when does the train leave? Learn to ask for the time, to understand both the everyday clock and the 24-hour clock, and to say from when to when.',
    content: `# Telling the time

*Quelle heure est-il ?* or, more relaxed, *Il est quelle heure ?* (What time is it?) To a stranger in the street you say *Vous avez l'heure, s'il vous plaît ?* (Do you have the time, please?)

The answer starts with **il est** and always contains the word **heure(s)**, where English can drop "o'clock":

| Clock | Everyday | Timetable |
| --- | --- | --- |
| 1:00 | *Il est une heure.* | *une heure* |
| 8:10 | *Il est huit heures dix.* | *huit heures dix* |
| 8:15 | *Il est huit heures et quart.* | *huit heures quinze* |
| 8:30 | *Il est huit heures et demie.* | *huit heures trente* |
| 8:40 | *Il est neuf heures moins vingt.* | *huit heures quarante* |
| 8:45 | *Il est neuf heures moins le quart.* | *huit heures quarante-cinq* |

After the half hour, everyday French counts back from the next hour with **moins** (minus).

Noon is *midi* and midnight is *minuit*, both without *heures*: *Il est midi et demi.* (It's half past twelve.)

## Morning or evening?

Stations, movie theaters and official texts use the 24-hour clock: *Le film commence à **vingt heures trente**.* (The film starts at 8:30 p.m.) In writing you see *20 h 30*.

Among friends, say the small number and add the part of the day if it is not clear:

- *sept heures **du matin*** (seven in the morning)
- *trois heures **de l'après-midi*** (three in the afternoon)
- *neuf heures **du soir*** (nine in the evening)

Do not mix the two systems: *quinze heures et quart* is unusual; say *quinze heures quinze* or *trois heures et quart*.

## At what time?

For "at", use **à**:

1. *Le magasin ouvre **à** neuf heures.* (The shop opens at nine.)
2. *On mange **vers** midi.* (We eat around noon.)
3. *C'est ouvert **de** dix heures **à** dix-huit heures.* (It's open from ten to six.)

## Heure, temps, fois

English "time" has three translations, and this is where most mistakes happen.

| French | Meaning | Example |
| --- | --- | --- |
| **l'heure** | time on the clock | *C'est l'heure.* (It's time.) |
| **le temps** | time that passes | *Je n'ai pas le temps.* (I don't have time.) |
| **une fois** | an occasion | *deux fois par jour* (twice a day) |

## Matin or matinée?

*Le matin* names the moment, *la matinée* the whole stretch. Thus *demain matin* (tomorrow morning), but *toute la matinée* (all morning). The pairs *soir, soirée* and *jour, journée* work in the same way: *Bonne journée !* (Have a good day!)

To meet somebody on time, you need little more than *à* and the hour. Speak with *et quart*, *et demie* and *moins le quart*, but train your ear for the 24-hour clock, because the loudspeaker at the station will use nothing else.
`,
  },
  {
    title: 'Il y a: there is',
    level: 'Beginner',
    introduction:
      'Il y a means there is and there are. Together with a dozen words such as devant, sous and à côté de, it lets you describe a room or find your way in town.',
    content: `# Il y a and words of place

**Il y a** never changes. It serves for one thing or for a hundred, where English must choose between "there is" and "there are".

- *Il y a **une** banque ici ?* (Is there a bank here?)
- *Il y a **trois** chambres.* (There are three bedrooms.)
- *Il n'y a pas **de** taxi.* (There's no taxi.)

In quick speech you hear only "ya": *Y a un problème.* In formal questions the order changes: *Y a-t-il un médecin ?*

## Saying where

| French | English | Example |
| --- | --- | --- |
| **dans** | in, inside | *dans le sac* (in the bag) |
| **sur** / **sous** | on / under | *sous le lit* (under the bed) |
| **devant** / **derrière** | in front of / behind | *devant la gare* (in front of the station) |
| **entre** | between | *entre la poste et le café* |
| **à côté de** | next to | *à côté du cinéma* |
| **en face de** | opposite | *en face de l'hôtel* |
| **près de** / **loin de** | near / far from | *près de la mer* (near the sea) |

The first four rows take the noun directly. The others need **de**, which merges with *le* and *les*: *à côté **du** parc*, *loin **des** magasins*.

English "in front of" and "opposite" are easily confused. *Devant* is on the same side, just before the thing. *En face de* is across the street.

## Giving directions

1. *Allez **tout droit**.* (Go straight on.)
2. *Tournez **à gauche**, puis **à droite**.* (Turn left, then right.)
3. *C'est **au bout de** la rue.* (It's at the end of the street.)

*Tout droit* and *à droite* are only one sound apart, so listen for the t at the end of *droite*.

## Dans la rue, sur la place

Some phrases do not match English:

- ***dans** la rue* (in the street, on the street)
- ***sur** la place* (in the square)
- ***dans** le bus, **dans** le train* (on the bus, on the train)
- ***à** la télé* (on television)

## Il y a or c'est?

*Il y a* says that something exists. *C'est* says what it is.

*Il y a un musée près d'ici. C'est un musée d'art moderne.* (There's a museum near here. It's a museum of modern art.)

When you show or hand over something, use **voilà** or **voici**: *Voilà le bus !* (There's the bus!) Here *Il y a le bus* would not work, because you are pointing and not just stating that it exists.

Try it with the room you are in. Name five things with *il y a*, and put each of them somewhere with a word from the table. If the word ends in *de*, remember to turn *de le* into *du*, and your description will be both clear and correct.
`,
  },
  {
    title: 'Reflexive verbs',
    level: 'Beginner',
    introduction:
      'I get up, I wash, my name is: in French these verbs carry a small extra pronoun. You need them for your daily routine and every time you introduce yourself.',
    content: `# Reflexive verbs

*Je **m'appelle** Tom.* Word for word that is "I call myself Tom". You have used a reflexive verb since your first day: one in which the subject does something to himself or herself.

The dictionary lists them with **se** or **s'**: *se lever* (to get up), *s'habiller* (to get dressed). In a sentence, *se* changes with the person.

| Person | se laver (to wash) | s'appeler (to be called) |
| --- | --- | --- |
| je | *je **me** lave* | *je **m'appelle*** |
| tu | *tu **te** laves* | *tu **t'appelles*** |
| il, elle, on | *il **se** lave* | *elle **s'appelle*** |
| nous | *nous **nous** lavons* | *nous **nous** appelons* |
| vous | *vous **vous** lavez* | *vous **vous** appelez* |
| ils, elles | *ils **se** lavent* | *elles **s'appellent*** |

The double *nous nous* and *vous vous* are correct, strange as they look.

## A day in reflexive verbs

- *Je **me réveille** à sept heures.* (I wake up at seven.)
- *Je **me lève** tout de suite.* (I get up at once.)
- *Je **m'habille** et je **me brosse** les dents.* (I get dressed and brush my teeth.)
- *Le soir, je **me repose**.* (In the evening I rest.)
- *Je **me couche** vers onze heures.* (I go to bed at about eleven.)

For the body, French says *les dents*, not *mes dents*: the reflexive pronoun already shows whose teeth they are.

## With or without se

Drop the pronoun, and the action goes to somebody or something else:

1. *Je **me** lave.* (I wash myself.) / *Je lave la voiture.* (I wash the car.)
2. *Elle **se** promène.* (She's going for a walk.) / *Elle promène le chien.* (She's walking the dog.)

## Each other

In the plural, *se* can also mean "each other": *Ils **s'aiment**.* (They love each other.) *On **se** voit demain ?* (Shall we see each other tomorrow?)

## Negatives, questions, infinitives

*Ne* goes before the extra pronoun, *pas* after the verb: *Je **ne me** lève **pas** tôt.* (I don't get up early.)

To ask, use your voice or *est-ce que*: *Tu **t'appelles** comment ?* (What's your name?)

In the infinitive, the pronoun still follows the person: *Je vais **me** reposer.* (I'm going to rest.) *Nous voulons **nous** asseoir.* (We want to sit down.) Saying *je vais se reposer* is a very common mistake.

## A question of habit

Not every French reflexive has "myself" in English. *Se souvenir* (to remember), *se dépêcher* (to hurry) and *s'ennuyer* (to be bored) simply have to be learned with their *se*.

So do not translate the little pronoun; just make it match the subject: *je me, tu te, il se, nous nous, vous vous, ils se*. Tell somebody about your morning from the alarm clock to the front door, and you will have used half a dozen of them.
`,
  },
  {
    title: 'Past with avoir',
    level: 'Beginner',
    introduction:
      'I ate, I have eaten, I did eat: one French tense says all three. Take the present of avoir, add a past participle, and you can tell what happened yesterday.',
    content: `# The passé composé with avoir

*Hier, j'**ai visité** le Louvre.* (Yesterday I visited the Louvre.) This is the tense for things that happened and are over. It has two parts: a present form of **avoir** and a **past participle**.

| Person | visiter | Meaning |
| --- | --- | --- |
| j' | *j'**ai** visité* | I visited, I have visited |
| tu | *tu **as** visité* | you visited |
| il, elle, on | *elle **a** visité* | she visited |
| nous | *nous **avons** visité* | we visited |
| vous | *vous **avez** visité* | you visited |
| ils, elles | *ils **ont** visité* | they visited |

Only *avoir* changes. The participle stays put.

## Making the participle

- **-er** becomes **-é**: *manger → mangé* (eaten)
- **-ir** becomes **-i**: *finir → fini* (finished)
- **-re** becomes **-u**: *attendre → attendu* (waited)

Many frequent verbs have a form of their own:

| Verb | Participle | Verb | Participle |
| --- | --- | --- | --- |
| *avoir* (have) | **eu** | *prendre* (take) | **pris** |
| *être* (be) | **été** | *mettre* (put) | **mis** |
| *faire* (do) | **fait** | *dire* (say) | **dit** |
| *voir* (see) | **vu** | *écrire* (write) | **écrit** |
| *boire* (drink) | **bu** | *ouvrir* (open) | **ouvert** |
| *lire* (read) | **lu** | *pouvoir* (can) | **pu** |

*Eu* is pronounced like the French letter u.

## In a sentence

- *J'**ai perdu** mon téléphone.* (I've lost my phone.)
- *On **a pris** un taxi.* (We took a taxi.)
- *Vous **avez bien dormi** ?* (Did you sleep well?)

Short adverbs such as *bien, déjà* (already) and *beaucoup* slip in between the two parts.

## Saying that you did not

*Ne* and *pas* surround *avoir*, and the participle waits behind:

1. *Je **n'ai pas** compris.* (I didn't understand.)
2. *Elle **n'a pas** répondu.* (She didn't answer.)

## One tense for two

English separates "I ate" from "I have eaten". French does not, so *J'ai mangé* serves for both. Do not look for a "did" either: "Did you eat?" is *Tu as mangé ?*

Three mistakes to check for:

- forgetting *avoir*: *je mangé* is not a sentence;
- writing the infinitive, since it sounds the same: *j'ai manger* should be *j'ai mang**é***;
- using it for "I have been living here for two years". That is still true, so French takes the present: *J'habite ici depuis deux ans.*

A small group of verbs, among them *aller* and *venir*, uses *être* in place of *avoir*; you will meet them at the next level. For everything else you now have a complete past: *avoir* in the present, participle behind it, time word in front. What did you eat, see and buy yesterday?
`,
  },
];
