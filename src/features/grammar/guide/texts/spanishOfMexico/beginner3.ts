/*
 * Supplies a set of beginner Spanish grammar lessons as plain data, with Mexican usage in the
 * wording and examples. Nothing is computed here: each entry pairs a short plain-text introduction
 * with a long Markdown body, and the type-only import lets the compiler check the entries' shape
 * while leaving no runtime import behind. The lessons are written to be read in array order, since
 * later ones lean on earlier ones. For example, the lesson on irregular yo forms mentions the
 * "boot-shaped pattern" without explaining it, because the stem-changing lesson just before it
 * draws that boot.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Bodies are template literals, so a backtick or a dollar sign with an opening brace inside the
 * prose would end the string or start an interpolation. Text stays at the left margin because
 * Markdown reads four leading spaces as a code block, and tables need their header and dash rows
 * to match in column count. Emphasis nests: in ***mi** casa* the inner pair closes first, giving
 * an italic phrase with only "mi" bold. Asterisks also work inside a word, as in qu**ie**ro, where
 * underscores would not. Introductions are single-quoted, so an apostrophe there needs escaping.
 */
export const beginner3: GrammarTopic[] = [
  {
    title: 'Whose is it?',
    level: 'Beginner',
    introduction:
      'How to say my, your, his, her and our, why su can mean five different things, and how de clears up the confusion.',
    content: `# My, your, his, her, our

Family photos on the phone, your coat at a party, the check on the table: you constantly need to say whose things are.

| Owner | One thing | Several things |
| --- | --- | --- |
| my | ***mi** casa* | ***mis** casas* |
| your (tú) | ***tu** casa* | ***tus** casas* |
| his, her, its, your (usted) | ***su** casa* | ***sus** casas* |
| our | ***nuestra** casa* | ***nuestras** casas* |
| their, your (ustedes) | ***su** casa* | ***sus** casas* |

The ending follows the **thing**, not the owner. One person with two brothers says *mis hermanos*. Five people may own one dog, and it's still *su perro* (their dog).

Only *nuestro* also shows gender: *nuestro coche* (our car), *nuestra hija* (our daughter).

## The trouble with su

*Su hermano* can be his, her, their or your brother. Usually the situation makes it clear. If not, say *de* plus the person:

- *el hermano **de ella*** (her brother)
- *el hermano **de ellos*** (their brother)
- *¿Este paraguas es **de usted**?* (Is this umbrella yours?)

Names work the same way. Spanish has no 's:

- *la bici **de Carlos*** (Carlos's bike)
- *la mamá **de mi novio*** (my boyfriend's mom)

## Mine, yours, ours

When the noun isn't there, use the long forms. They match the thing that is owned.

| | Masculine | Feminine |
| --- | --- | --- |
| mine | *mío* | *mía* |
| yours (tú) | *tuyo* | *tuya* |
| his, hers, theirs, yours | *suyo* | *suya* |
| ours | *nuestro* | *nuestra* |

- *¿De quién es esta chamarra?* (Whose jacket is this?) *Es **mía**.* (It's mine.)
- *Un amigo **mío** vive en Monterrey.* (A friend of mine lives in Monterrey.)

## A house that isn't yours

If a Mexican host gives you an address and adds ***su casa*** or *aquí tienes tu casa*, they are still talking about **their** home. It's a warm way of saying "make yourself at home".

## Showing a family photo

- *¿Quiénes son?* (Who are they?)
- *Ella es **mi** hermana y él es **su** esposo.* (She's my sister, and he's her husband.)
- *¿Y los niños?* (And the children?)
- *Son **sus** hijos, **mis** sobrinos. Y este es **nuestro** perro.* (They're their children, my nephews. And this is our dog.)
- *¡Qué bonita es **tu** familia!* (What a lovely family you have!)

Each *su* is clear here, because the person has just been named. In such a chain nobody needs *de ella* or *de ellos*.

## Common mistakes

1. *Tu* or *tú*? **Tu** mamá is "your mom". **Tú** is "you".
2. "Me lavo mis manos." With parts of your own body, Spanish prefers the article: *Me lavo **las** manos.* (I wash my hands.)
3. Choosing *sus* because there are several owners. *Los niños y **su** maestra* is right, for there is one teacher.

Let the word agree with the thing owned, use *su* freely, and reach for *de ella, de usted* or *de Carlos* when people look puzzled.
`,
  },
  {
    title: 'Este, ese, aquel',
    level: 'Beginner',
    introduction:
      'Point at things in a bakery or on a map with este, ese and aquel, and use esto and eso when you have no name for the thing at all.',
    content: `# Este, ese, aquel

In a Mexican bakery you'll face forty kinds of sweet bread without knowing a single name. No matter: ***Este**, **ese** y **esos** dos, por favor.* (This one, that one and those two, please.)

## Three distances

| | this, near me | that, near you or not far | that, over there |
| --- | --- | --- | --- |
| Masculine | **este** *pan* | **ese** *pan* | **aquel** *pan* |
| Feminine | **esta** *concha* | **esa** *concha* | **aquella** *concha* |
| Masc. plural | **estos** *panes* | **esos** *panes* | **aquellos** *panes* |
| Fem. plural | **estas** *conchas* | **esas** *conchas* | **aquellas** *conchas* |

A memory aid for the first two: *this* and *these* have a **t**, and so do *este, esta, estos, estas*. Take the *t* away and you get *ese, esa, esos, esas*.

In daily talk *ese* does most of the work for "that". *Aquel* is for things clearly far off, in space or in time:

- ***Aquella** montaña es el Popocatépetl.* (That mountain over there is Popocatépetl.)
- *En **aquella** época no había celulares.* (In those days there were no cell phones.)

The matching places are **aquí** or **acá** (here), **ahí** (there) and **allá** (over there).

## Without the noun

You can drop the noun when it's clear. English adds "one", Spanish adds nothing:

- *¿Quieres esta mesa o **esa**?* (Do you want this table or that one?)
- *Estos zapatos son cómodos, pero **aquellos** son más baratos.* (These shoes are comfortable, but those over there are cheaper.)

In older books you may see *éste* and *ése* with an accent in such sentences. Today it isn't needed.

## Esto and eso: no name, no gender

When you don't know what something is, or when you mean a whole situation, use the forms in **-o**. They never stand before a noun.

| Spanish | English |
| --- | --- |
| *¿Qué es **esto**?* | What's this? |
| ***Eso** no es justo.* | That's not fair. |
| *¡**Eso** es!* | That's it! |
| *por **eso*** | that's why |

*Llueve mucho, **por eso** traigo paraguas.* (It's raining a lot, that's why I have an umbrella with me.)

## In a clothes store

- *¿Cuánto cuesta **esta** camisa?* (How much is this shirt?)
- ***Esa** cuesta cuatrocientos pesos.* (That one is four hundred pesos.)
- *¿Y **aquellas** de allá?* (And those over there?)

The customer is holding the shirt and says *esta*. For the clerk, the same shirt is near the other person, so it becomes *esa*. It works just like "this" and "that".

## Two traps

**"Esto libro".** The masculine singular is irregular. It ends in *-e*, not *-o*: ***este** libro*, but plural ***estos** libros*.

**Este... as a filler.** You'll hear Mexicans stretch the word while they think: *Este... no sé.* It means "um" and points at nothing.

*Este* with me, *ese* with you or nearby, *aquel* far away. Match them to the noun, and keep *esto* and *eso* for things without a name.
`,
  },
  {
    title: 'Tener: age, hunger',
    level: 'Beginner',
    introduction:
      'Tener means to have. In Spanish you also have years, hunger, cold and luck, where English says that you are old, hungry, cold or lucky.',
    content: `# Tener

You need **tener** for what you own and for your family: *Tengo dos hijos.* (I have two children.) But it also replaces "to be" in a whole set of everyday phrases.

| Person | Tener |
| --- | --- |
| yo | **tengo** |
| tú | **tienes** |
| él, ella, usted | **tiene** |
| nosotros | **tenemos** |
| ellos, ellas, ustedes | **tienen** |

## How old are you?

*¿Cuántos años **tienes**?* means "How many years do you have?"

- ***Tengo** treinta y un años.* (I'm thirty-one.)
- *Mi bebé **tiene** ocho meses.* (My baby is eight months old.)

Watch the **ñ**. *Año* is a year; *ano* is a part of the body that you don't want to count.

## You have it, you aren't it

| Spanish | Literally | English |
| --- | --- | --- |
| *tengo hambre* | I have hunger | I'm hungry |
| *tengo sed* | I have thirst | I'm thirsty |
| *tengo frío, calor* | I have cold, heat | I'm cold, hot |
| *tengo sueño* | I have sleepiness | I'm sleepy |
| *tengo prisa* | I have hurry | I'm in a hurry |
| *tengo miedo* | I have fear | I'm scared |
| *tienes razón* | you have reason | you're right |
| *tienes suerte* | you have luck | you're lucky |

## "Very" becomes "much"

*Hambre* and *frío* are nouns here, so "very" is **mucho** or **mucha**, never *muy*:

- *Tengo **mucha** hambre.* (I'm very hungry.)
- *Tenemos **mucho** calor.* (We're very hot.)

*Hambre, sed, prisa, suerte* and *razón* are feminine. *Frío, calor, sueño* and *miedo* are masculine.

## Hot weather, hot soup, hot people

Three things can be hot, with three different verbs:

1. The weather: ***Hace** calor.* (It's hot out.)
2. A thing: *La sopa **está** caliente.* (The soup is hot.)
3. You: ***Tengo** calor.* (I'm hot.)

Keep them apart. *Estoy caliente* doesn't mean that you'd like the window open; it usually means that you're aroused.

## More phrases to pick up

- ***Tengo ganas de** un café.* (I feel like a coffee.)
- *¿**Tienes tiempo**?* (Do you have time?)
- ***Ten cuidado**.* (Be careful.)

## With a sick friend

- *¿Qué **tienes**?* (What's the matter?)
- ***Tengo** fiebre y dolor de cabeza.* (I have a fever and a headache.)
- *¿**Tienes** hambre?* (Are you hungry?)
- *No, pero **tengo** mucha sed.* (No, but I'm very thirsty.)

*¿Qué tienes?* is what people ask when you look ill or upset. To say that nothing is wrong, answer *No **tengo** nada.* (It's nothing.) For a cold, say *Tengo gripa*, with the Mexican ending in *-a*.

## What to remember

Most mistakes come from translating "I am". "Soy 25 años" and "Soy hambre" are typical beginner sentences, and both want *tengo*. If English says *am* plus hungry, thirsty, cold, hot, sleepy, scared, right or lucky, or gives an age, Spanish says *tengo* plus a noun, and makes it stronger with *mucho* or *mucha*.
`,
  },
  {
    title: 'Ir and ir a',
    level: 'Beginner',
    introduction:
      'The verb ir takes you places, and with the little word a and a second verb it gives you the future tense that people in Mexico really use.',
    content: `# Ir: going places and making plans

Five short forms open up both the map and the calendar.

| Person | Ir |
| --- | --- |
| yo | **voy** |
| tú | **vas** |
| él, ella, usted | **va** |
| nosotros | **vamos** |
| ellos, ellas, ustedes | **van** |

## Going somewhere

The destination follows **a**. With *el*, the two words merge into **al**.

- *Voy **a** la tienda.* (I'm going to the store.)
- *¿Vas **al** gimnasio?* (Are you going to the gym?)
- *¿**A** dónde van?* (Where are you all going?)
- *Vamos **a** casa.* (We're going home.) Your own home needs no article.

How you get there goes with **en**: *Voy **en** metro, **en** camión o **en** coche.* (I go by subway, by bus or by car.) On foot is *caminando* or *a pie*.

## Going to do something

Put a verb in its dictionary form after *a*, and you have the future:

| Form of ir | a | Verb | English |
| --- | --- | --- | --- |
| *voy* | *a* | *cocinar* | I'm going to cook |
| *vas* | *a* | *ver* | you're going to see |
| *va* | *a* | *llover* | it's going to rain |
| *vamos* | *a* | *salir* | we're going to go out |

This is by far the most common way to talk about the future in Mexico, for tonight's dinner as well as for next year:

- *El próximo año **vamos a comprar** un coche.* (Next year we're going to buy a car.)
- *¿Qué **vas a hacer** mañana?* (What are you going to do tomorrow?)
- *No **voy a ir**.* (I'm not going to go.)

Useful time words: *hoy en la noche* (tonight), *mañana* (tomorrow), *el fin de semana* (on the weekend), *la próxima semana* (next week).

## Let's go!

**Vamos** also means "let's go", and *vamos a* plus a verb can be "let's": *¡Vamos a bailar!* (Let's dance!) In Mexico you'll hear *vámonos* (let's get going) and the cheerful *¡Vamos!* to a team.

## Going or coming?

When someone calls you to the table, English answers "I'm coming!" Spanish looks at it from where **you** stand: ***¡Ya voy!*** *Venir* (to come) is only for movement toward the place where the speaker is, or for joining the speaker on the way.

## Making a plan

- *¿Qué **van a hacer** el sábado?* (What are you all going to do on Saturday?)
- ***Vamos a ir** a Xochimilco. ¿**Vas a venir**?* (We're going to go to Xochimilco. Are you going to come?)
- *Sí, pero primero **voy a pasar** por mi prima.* (Yes, but first I'm going to pick up my cousin.)
- *Perfecto. **Nos vamos a ver** en la entrada.* (Perfect. We'll meet at the entrance.)

Notice *vamos a ir*: the verb appears twice, just like "going to go", and it's perfectly good Spanish.

## Typical mistakes

- Leaving out the *a*: not "Voy comer" but *Voy **a** comer*.
- Changing the second verb: not "Voy a como". It stays *comer*.
- Writing "a el": it is always ***al***, except before a name such as *El Salvador*.

*Voy a* plus a place is where you're going, *voy a* plus a verb is what you're going to do. With today's verbs and this one pattern, your future is settled.
`,
  },
  {
    title: 'Stem-changing verbs',
    level: 'Beginner',
    introduction:
      'Some of the most useful verbs change a vowel in their stem when the stress falls on it. Three patterns cover nearly all of them, and nosotros never takes part.',
    content: `# Stem-changing verbs

The endings of these verbs are the regular ones you know. What changes is the last vowel **before** the ending, and only where it carries the stress.

| Person | e to ie: *querer* (to want) | o to ue: *poder* (can) | e to i: *pedir* (to ask for) |
| --- | --- | --- | --- |
| yo | qu**ie**ro | p**ue**do | p**i**do |
| tú | qu**ie**res | p**ue**des | p**i**des |
| él, ella, usted | qu**ie**re | p**ue**de | p**i**de |
| nosotros | queremos | podemos | pedimos |
| ellos, ellas, ustedes | qu**ie**ren | p**ue**den | p**i**den |

Trace a line around the changed forms in your notebook and you'll see the outline of a boot. *Nosotros* stays outside the boot.

## Which verbs belong where

**e to ie:** *pensar* (to think), *empezar* (to start), *cerrar* (to close), *entender* (to understand), *preferir* (to prefer), *perder* (to lose).

**o to ue:** *dormir* (to sleep), *encontrar* (to find), *costar* (to cost), *volver* (to return), *recordar* (to remember), *contar* (to count, to tell).

**e to i** (only *-ir* verbs): *servir* (to serve), *repetir* (to repeat), *seguir* (to follow, to go on).

**u to ue** happens in one verb only: *jugar* (to play), *juego, juegas, juega, jugamos, juegan*.

## In a restaurant

- *¿Qué **quieren** tomar?* (What would you all like to drink?)
- *Yo siempre **pido** agua de jamaica.* (I always order hibiscus water.)
- *¿**Prefieres** la salsa verde o la roja?* (Do you prefer the green salsa or the red one?)
- *¿Cuánto **cuesta** la comida corrida?* (How much is the set lunch?)
- *No **entiendo** el menú. ¿**Puede** repetir?* (I don't understand the menu. Can you repeat that?)

## How will I know?

You can't tell from the dictionary form. *Pensar* changes, *pasar* has no *e* to change, and *comer* has an *o* that stays put. Learn the *yo* form along with the verb: ***dormir, duermo***.

| Learn it as a pair | Meaning |
| --- | --- |
| *cerrar, cierro* | to close, I close |
| *volver, vuelvo* | to return, I return |
| *repetir, repito* | to repeat, I repeat |

## Making an arrangement

- *¿A qué hora **empieza** el partido?* (What time does the game start?)
- *A las ocho. ¿**Puedes** venir?* (At eight. Can you come?)
- *Sí, pero **vuelvo** temprano a mi casa. Mañana **juego** tenis.* (Yes, but I'm going home early. I'm playing tennis tomorrow.)
- *Yo tampoco **duermo** mucho hoy: mis hijos **se despiertan** a las seis.* (I won't sleep much tonight either: my children wake up at six.)

Weather verbs join in too: *Llueve* (it's raining, from *llover*) and *nieva* (it's snowing, from *nevar*).

## Two common slips

1. Changing *nosotros*: "puedemos" and "quieremos" don't exist. Say *podemos, queremos*.
2. Forgetting that the change disappears in the dictionary form: *Quiero **dormir***, not "quiero duermir".

The stress wakes the vowel up. *E* becomes *ie* or *i*, *o* becomes *ue*, and in *nosotros*, where the stress moves to the ending, nothing happens.
`,
  },
  {
    title: 'Hago, salgo, conozco',
    level: 'Beginner',
    introduction:
      'A dozen very common verbs are irregular only, or mostly, when you speak about yourself. Grouping them by sound makes them easy to keep.',
    content: `# Hago, salgo, conozco, sé

You talk about yourself more than about anybody else, so these forms are worth an evening. The good news is that in most of these verbs the other persons are regular.

## The -go family

| Verb | yo | tú | Meaning |
| --- | --- | --- | --- |
| *hacer* | **hago** | *haces* | to do, to make |
| *poner* | **pongo** | *pones* | to put |
| *salir* | **salgo** | *sales* | to go out, to leave |
| *traer* | **traigo** | *traes* | to bring, to have on you |
| *oír* | **oigo** | *oyes* | to hear |
| *venir* | **vengo** | *vienes* | to come |
| *decir* | **digo** | *dices* | to say, to tell |

*Venir* and *decir* also change their stem in the boot-shaped pattern: *viene, vienen; dice, dicen*. *Oír* puts in a *y*: *oyes, oye, oyen*, but *oímos*.

## The -zco family

Most verbs that end in a vowel plus **-cer** or **-cir** get a *z* (*hacer* and *decir* don't):

- *conocer*: ***conozco*** (I know a person or place)
- *traducir*: ***traduzco*** (I translate)
- *ofrecer*: ***ofrezco*** (I offer)

## Four short ones

| Verb | yo | Rest |
| --- | --- | --- |
| *saber* (to know) | **sé** | *sabes, sabe, sabemos, saben* |
| *ver* (to see) | **veo** | *ves, ve, vemos, ven* |
| *dar* (to give) | **doy** | *das, da, damos, dan* |
| *ir* (to go) | **voy** | *vas, va, vamos, van* |

## A morning in the first person

***Salgo** de la casa a las siete. **Pongo** el radio, **oigo** las noticias y **hago** una lista. **Traigo** mi comida porque **sé** que la cafetería es cara. A veces **veo** a mi vecina, pero casi no la **conozco**.*

(I leave the house at seven. I put on the radio, hear the news and make a list. I bring my lunch because I know that the cafeteria is expensive. Sometimes I see my neighbor, but I hardly know her.)

## Traer in Mexico

Mexicans use *traer* for whatever you have on you, wear or carry:

- *¿**Traes** dinero?* (Do you have any money on you?)
- *Hoy **traigo** zapatos nuevos.* (I'm wearing new shoes today.)

## Saber or conocer?

Both mean "to know". **Saber** is for facts and skills, **conocer** for people and places you've met or visited:

- ***Sé** dónde vive.* (I know where he lives.)
- ***Conozco** a su hermano.* (I know his brother.)
- *No **conozco** Chiapas.* (I've never been to Chiapas.)

If a sentence goes on with *que, dónde, cuándo* or another verb, it's always *saber*: *No **sé** cocinar.* (I can't cook.)

## Mistakes to listen for

- "Yo sabo" and "yo hace". Even Mexican children say *sabo* for a while, and then they learn ***sé***.
- "Conoco" for ***conozco***.
- *Se* and *sé*: with the accent it is "I know".

Think of three families, *-go, -zco* and the short ones. Say them in pairs (*hago, haces; salgo, sales*), and the odd form will soon sound like the only possible one.
`,
  },
  {
    title: 'Muy, mucho, poco',
    level: 'Beginner',
    introduction:
      'Very, a lot, a little, too much: small words that make descriptions precise. The main question is whether they stand with an adjective, a verb or a noun.',
    content: `## Very hot, a lot of heat

*El chile habanero es **muy** picoso. Pica **mucho**. Tiene **mucho** picante.* (The habanero pepper is very hot. It burns a lot. It has a lot of heat.) Three sentences, one idea, and the choice depends on the next word.

| It goes with | Use | Example |
| --- | --- | --- |
| an adjective | **muy** | *muy caro* (very expensive) |
| an adverb | **muy** | *muy bien* (very well) |
| a verb | **mucho** | *trabajo mucho* (I work a lot) |
| a noun | **mucho, -a, -os, -as** | *muchas cosas* (many things) |

So *mucho* only changes its ending when it counts or measures a noun: *mucho ruido* (a lot of noise), *mucha gente* (a lot of people), *muchos perros, muchas calles*. After a verb it stays *mucho*, no matter who is speaking: *Ellas viajan **mucho**.* (They travel a lot.)

### Never "muy mucho"

For "very much" say *muchísimo*: *Te extraño **muchísimo**.* (I miss you so much.) And if somebody asks *¿Está muy lejos?* you can answer with one word: *Sí, mucho.* (Yes, very.)

## The whole scale

| Spanish | With a noun | English |
| --- | --- | --- |
| *poco* | *poca sal* | little salt, not much |
| *un poco de* | *un poco de sal* | a little salt |
| *bastante* | *bastante sal* | quite a lot of salt |
| *suficiente* | *suficiente sal* | enough salt |
| *demasiado* | *demasiada sal* | too much salt |

*Poco* and *demasiado* agree with the noun: *pocos turistas* (few tourists), *demasiadas preguntas* (too many questions). *Bastante* and *suficiente* only have a plural: *bastantes sillas*.

**Poco** and **un poco** feel different. *Hablo **poco** español* says that I don't speak much. *Hablo **un poco de** español* is the friendly "I speak a little Spanish", and that's the one you want when you introduce yourself.

## How Mexicans turn it up

- **Bien** can mean "really": *Está **bien** rico.* (It's really tasty.)
- **Súper** works too: *Es **súper** fácil.* (It's super easy.)
- The ending **-ísimo** makes any adjective stronger: *grande, grandísimo; cara, carísima.*
- **Un buen** is slang for "a ton": *Hay un buen de tráfico.* (There's a ton of traffic.)

## Ordering with care

- *¿La salsa es **muy** picosa?* (Is the salsa very hot?)
- *No, pica **poco**.* (No, it's not very hot.)
- *Entonces **un poco de** salsa y **mucho** limón, por favor.* (Then a little salsa and lots of lime, please.)
- *¿Con cebolla?* (With onion?)
- *Sí, pero no **demasiada**.* (Yes, but not too much.)

*Demasiada* stands alone at the end, but it still means *cebolla*, so it keeps the feminine ending.

## Where English gets in the way

1. "Mucho bueno" mixes the two up. "Very good" is ***muy** bueno*.
2. "Muy gente" has the opposite problem. A noun needs ***mucha** gente*.
3. "Very hungry" has a noun in Spanish: *Tengo **mucha** hambre*.

*Muy* before adjectives and adverbs, *mucho* after verbs, and *mucho, mucha, muchos, muchas* before nouns.
`,
  },
  {
    title: 'Words a, de, en, con',
    level: 'Beginner',
    introduction:
      'Four prepositions do most of the work in Spanish. See what each one covers, how al and del arise, and which little words follow a preposition.',
    content: `# A, de, en, con

English chooses between "in", "on" and "at". Spanish mostly says **en** and gets on with it. Instead of a word-for-word list, learn the core idea of each preposition.

| Word | Core idea | Example |
| --- | --- | --- |
| **a** | toward; at a time | *Voy a Morelia.* (I'm going to Morelia.) |
| **de** | from; of; belonging to | *Vengo de la oficina.* (I'm coming from the office.) |
| **en** | in, on, at | *Estoy en la escuela.* (I'm at school.) |
| **con** | with | *Café con leche.* (Coffee with milk.) |
| **sin** | without | *Sin cebolla, por favor.* (Without onion, please.) |

## Two words that melt

- *a + el* becomes **al**: *Vamos **al** cine.* (We're going to the movies.)
- *de + el* becomes **del**: *la puerta **del** baño* (the bathroom door)

With *la, los* and *las* nothing melts: *a la playa, de los niños*. And *él* with an accent (he) stays whole: *Es de **él**.* (It's his.)

## En: one word, three translations

- *El gato está **en** la caja.* (The cat is **in** the box.)
- *El plato está **en** la mesa.* (The plate is **on** the table.)
- *Nos vemos **en** la entrada.* (See you **at** the entrance.)

If "on" matters, say *arriba de* or *sobre*. If "inside" matters, say *adentro de* or *dentro de*.

## De glues nouns together

English puts two nouns side by side. Spanish turns them around and joins them with *de*:

| English | Spanish |
| --- | --- |
| orange juice | *jugo **de** naranja* |
| bus station | *central **de** autobuses* |
| chicken soup | *caldo **de** pollo* |
| a gold ring | *un anillo **de** oro* |

## With me, for you

After a preposition, *yo* and *tú* become **mí** and **ti**. All other persons keep the form you know:

- *Es **para ti**.* (It's for you.)
- *Es **para mí**.* (It's for me.)
- *Voy **con ellos**.* (I'm going with them.)

*Con* has two special forms: **conmigo** (with me) and **contigo** (with you). *¿Vienes conmigo?* (Are you coming with me?)

## From here to there

*De* and *a* work as a pair for distances and times, and *desde* and *hasta* do the same with more weight:

- *La tienda abre **de** nueve **a** seis.* (The store is open from nine to six.)
- *Manejo **desde** Toluca **hasta** Querétaro.* (I drive all the way from Toluca to Querétaro.)
- *Hay dos horas **de** aquí **a** la playa.* (It's two hours from here to the beach.)

*Entre* is "between" or "among": *entre tú y yo* (between you and me). After *entre* the forms stay *tú* and *yo*.

## Don't let English choose

1. "I arrive **in** Mexico" is *llego **a** México*. Arriving is movement, so it takes *a*.
2. "I think **about** you" is *pienso **en** ti*.
3. "I dream **about** the beach" is *sueño **con** la playa*.
4. "On Monday" has no preposition at all: *el lunes*.

*A* points to a goal, *de* to an origin or owner, *en* to a place where you stay, *con* to company. Write *al* and *del* as one word, and learn verbs together with the preposition they like.
`,
  },
];
