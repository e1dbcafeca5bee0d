/*
 * Holds six intermediate lessons of a Spanish grammar guide as plain data, with no functions and
 * no state of its own. Each entry pairs a title, a level and a short introduction with a long
 * lesson body written as Markdown in a template literal. The array order carries meaning: the
 * first lesson builds the present subjunctive, and the second relies on those forms to express
 * wishes about other people. Later lessons stand more on their own, covering impersonal se,
 * relative words, verbs with prepositions and diminutives. The verb tables leave out vosotros and
 * give ellos, ellas and ustedes one shared row, so new tables should match.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The type checks only the shape of each entry, so mistakes inside the Markdown compile unnoticed.
 * Body lines start at column zero because Markdown can read deep indentation as a code block, and
 * a backtick or a dollar sign with an opening brace would need escaping. In cells such as
 * cas**ita***, the three closing asterisks end the bold and then the italics, so dropping one
 * breaks both. Some quoted Spanish is wrong on purpose, like "La casa vivo en", and must stay so.
 * New examples should follow the stated recipes: tener gives tengo, loses the -o to leave teng-,
 * then takes a for tenga.
 */
export const intermediate3: GrammarTopic[] = [
  {
    title: 'Meet the subjunctive',
    level: 'Intermediate',
    introduction:
      'The subjunctive is the verb form for things that are wished, doubted or still open. If you can say pase and venga to a stranger, you know most of it already.',
    content: `# The present subjunctive: forms

- *Sé que **vienes**.* (I know that you're coming.) A fact.
- *Quiero que **vengas**.* (I want you to come.) Not a fact, only my wish.

The first verb is in the indicative, the normal form for information. The second is in the **subjunctive**. English has a trace of it in "I suggest that he **be** here", but in Spanish it's part of every conversation. This topic builds the forms.

## The recipe

1. Take the *yo* form of the present: *hablo, tengo, conozco*.
2. Drop the *-o*.
3. Add the "opposite" vowel: **e** for *-ar* verbs, **a** for *-er* and *-ir* verbs.

| Person | *hablar* | *comer* | *tener* |
| --- | --- | --- | --- |
| yo | habl**e** | com**a** | teng**a** |
| tú | habl**es** | com**as** | teng**as** |
| él, ella, usted | habl**e** | com**a** | teng**a** |
| nosotros | habl**emos** | com**amos** | teng**amos** |
| ellos, ellas, ustedes | habl**en** | com**an** | teng**an** |

Because you start from *yo*, odd first persons carry over to **all** forms: *haga, hagas, haga, hagamos, hagan; conozca; diga; salga; traiga*.

## Stem changes

Verbs in *-ar* and *-er* change where they do in the present, so *nosotros* stays plain: *piense, pensemos; pueda, podamos*.

Verbs in *-ir* have an extra change in *nosotros*:

| Person | *dormir* | *sentir* | *pedir* |
| --- | --- | --- | --- |
| yo | duerma | sienta | pida |
| tú | duermas | sientas | pidas |
| él, ella, usted | duerma | sienta | pida |
| nosotros | d**u**rmamos | s**i**ntamos | p**i**damos |
| ellos, ellas, ustedes | duerman | sientan | pidan |

## Six irregular verbs

| Verb | Forms |
| --- | --- |
| *ser* | sea, seas, sea, seamos, sean |
| *ir* | vaya, vayas, vaya, vayamos, vayan |
| *estar* | esté, estés, esté, estemos, estén |
| *dar* | dé, des, dé, demos, den |
| *saber* | sepa, sepas, sepa, sepamos, sepan |
| *haber* | haya, hayas, haya, hayamos, hayan |

*Haya* is also the subjunctive of *hay*: *Espero que **haya** lugar.* (I hope there's room.)

## Spelling that saves the sound

Before *e*, the usual changes appear: *buscar, bus**qu**e; llegar, lle**gu**e; empezar, empie**c**e*. Before *a*, *g* becomes *j* and *gu* becomes *g*: *escoger, esco**j**a* (to choose); *seguir, si**g**a*.

## First sentences to practice

**Ojalá** (hopefully, I hope) always takes the subjunctive, so it makes a perfect training ground:

- *Ojalá **llueva**.* (I hope it rains.)
- *Ojalá **ganemos**.* (I hope we win.)
- *Ojalá no **haya** tráfico.* (Hopefully there's no traffic.)
- *¡Que te **vaya** bien!* (Have a good day! All the best!) You'll hear this one at every goodbye.

## Two things that trip people up

The endings look like those of the other verb group. *Coma* isn't a misprint for *come*; the swapped vowel **is** the message. And "vayamos" isn't the everyday "let's go", which is *vamos*.

So the recipe is: *yo* form minus *-o* plus the opposite vowel, six irregulars, and *u* or *i* in the *nosotros* of *-ir* verbs that change. Practice the forms after *ojalá* until they feel normal. Then it's time to learn when else they're needed.
`,
  },
  {
    title: 'Quiero que vengas',
    level: 'Intermediate',
    introduction:
      'When you want somebody else to do something, Spanish uses que and the subjunctive. This is the first and most useful place for the new forms.',
    content: `# Wishing for what others do

Compare:

- *Quiero **ir** al doctor.* (I want to go to the doctor.) I want, I go. One person.
- *Quiero **que vayas** al doctor.* (I want **you to go** to the doctor.) I want, you go. Two people.

As long as one person does both things, the dictionary form is enough. When the wish reaches out to **someone else**, you need *que* plus the subjunctive. English builds "want you to go"; Spanish builds "want that you go".

## Verbs that push or wish

| Spanish | English | Example |
| --- | --- | --- |
| *querer que* | to want | *Quiere que **lleguemos** temprano.* |
| *esperar que* | to hope | *Espero que **estés** bien.* |
| *preferir que* | to prefer | *Prefiero que **pagues** tú.* |
| *pedir que* | to ask | *Les pido que **guarden** silencio.* |
| *recomendar que* | to recommend | *Te recomiendo que **pruebes** el mole.* |
| *dejar que* | to let | *No deja que su hijo **maneje**.* |

In English: "She wants us to arrive early." "I hope you're well." "I'd rather you paid." "I ask you all to be quiet." "I recommend that you try the mole." "She doesn't let her son drive."

## It's important that ...

The same push can come from an impersonal phrase:

- *Es importante que **tomes** agua.* (It's important that you drink water.)
- *Es mejor que **salgan** antes de las siete.* (You'd all better leave before seven.)
- *Es necesario que **firme** aquí.* (It's necessary for you to sign here.)
- *No hace falta que **traigas** nada.* (You don't need to bring anything.)

If no particular person is meant, go back to the dictionary form: *Es importante **tomar** agua.*

## Two meanings of decir

*Decir* can pass on information or an order. Only the order takes the subjunctive:

| Sentence | Meaning |
| --- | --- |
| *Mi mamá dice que **comes** mucho.* | My mom says that you eat a lot. |
| *Mi mamá dice que **comas** más.* | My mom says you should eat more. |

## Que at the start

Leave out "I hope" or "I want", and a short wish remains. These are everywhere in Mexican life:

- *¡**Que te mejores**!* (Get well soon!)
- *¡**Que descanses**!* (Sleep well!)
- *¡**Que les vaya bien**!* (All the best to you all!)
- *¡**Que pase** el siguiente!* (Next, please!)

## A message to a roommate

*Hola, Toño. Te pido que **laves** los platos antes de salir. También quiero que **hablemos** de la renta. Espero que no **te enojes**. ¡Que **tengas** buen día!*

(Hi, Toño. I'm asking you to wash the dishes before you go out. I'd also like us to talk about the rent. I hope you won't get angry. Have a good day!)

## The English trap

"I want you to help me" tempts learners into "Te quiero ayudar" (I want to help **you**) or "Quiero tú ayudarme" (no language at all). Take it apart: who does the second action? *You*. So: *Quiero que me **ayudes***.

One more: *que* can't be dropped. English says "I hope you come", Spanish always *Espero **que** vengas*.

One person, dictionary form; two people, *que* plus subjunctive. It holds for wanting, hoping, asking, advising and allowing.
`,
  },
  {
    title: 'Se vende, se renta',
    level: 'Intermediate',
    introduction:
      'Signs, recipes and rules seldom say who does something. Spanish uses se for this, where English says one, you, they, or a passive.',
    content: `# Se: when it doesn't matter who

Take a walk and read the signs: ***Se renta** cuarto* (room for rent), ***Se venden** tamales* (tamales for sale), ***Se solicita** mesera* (waitress wanted), ***No se aceptan** devoluciones* (no returns). Who rents, sells or looks for a waitress? It doesn't matter, so Spanish leaves the person out and puts **se** before the verb.

## Singular or plural?

If there's a thing in the sentence, the verb agrees with it. If there isn't, the verb stays singular.

| Sentence | Why |
| --- | --- |
| *Se **vende** casa.* (House for sale.) | one house |
| *Se **venden** casas.* (Houses for sale.) | several houses |
| *Aquí se **habla** español.* (Spanish is spoken here.) | one language |
| *En esta fonda se **come** bien.* (You eat well at this diner.) | nothing to agree with |
| *Se **busca** a los testigos.* (The witnesses are being sought.) | particular people with *a*: always singular |

## How English says the same

There is no single translation. Choose what sounds natural:

- *¿Cómo **se dice** "spoon"?* (How **do you** say "spoon"?)
- *¿Cómo **se escribe** tu nombre?* (How **is** your name spelled?)
- *¿**Se puede** entrar?* (Can **one** go in? May I come in?)
- ***Se dice** que va a subir la gasolina.* (**They** say that gas is going up.)
- *Eso no **se hace**.* (That's just **not done**.)

For learners the first two are pure gold. Ask them ten times a day.

## Recipes and instructions

A Mexican cookbook may tell you how to make guacamole like this:

1. ***Se parten** los aguacates.* (Cut the avocados open.)
2. ***Se pica** la cebolla.* (Chop the onion.)
3. ***Se mezcla** todo con limón y sal.* (Mix everything with lime and salt.)
4. ***Se sirve** con totopos.* (Serve with tortilla chips.)

## Other ways to hide the person

**They**, without a pronoun, for somebody you can't or won't name: *Me **robaron** el celular.* (My phone was stolen.) ***Están tocando** la puerta.* (Someone's knocking at the door.)

**Uno** or **una** includes yourself: *A esa edad **uno** no piensa en el futuro.* (At that age you don't think about the future.) You need it with reflexive verbs, since two *se* in a row aren't possible: ***Uno se** acostumbra.* (You get used to it.)

**Tú** works as a general "you" in casual talk: ***Llegas**, **pagas** y te dan un número.* (You get there, you pay, and they give you a number.)

## Don't copy the English passive

"Spanish is spoken here" turned word for word into "Español es hablado aquí" is grammatical but sounds like a translation. Spanish reaches for *se* first. Keep the passive with *ser* for news and history, above all when the doer is named: *La pirámide **fue construida por** los mayas.* (The pyramid was built by the Maya.) With *se* you don't name the doer.

Pay attention to the plural as well. You'll see signs that say "Se vende tamales", but the careful form is *Se **venden** tamales*.

*Se* plus singular for one thing or none, *se* plus plural for several things. It turns "somebody does it" into "it's done", and that's how the public voice of Mexico speaks.
`,
  },
  {
    title: 'Joining sentences',
    level: 'Intermediate',
    introduction:
      'The man who called, the house where I grew up, what you said: relative words tie two short sentences into one. In Spanish they can never be left out.',
    content: `# Relative words

Two short sentences: *Tengo una amiga. Mi amiga vive en Cancún.* One better sentence: *Tengo una amiga **que** vive en Cancún.* (I have a friend who lives in Cancún.)

## Que does most of the work

It stands for people and things, for "who", "which" and "that".

- *el señor **que** vende elotes* (the man who sells corn on the cob)
- *la película **que** vimos anoche* (the movie we saw last night)

Look at the second example. English can drop the word: "the movie we saw". Spanish never can. If you feel a gap between a noun and a new subject, put ***que*** there.

## With a preposition

English lets the preposition trail behind: "the friend I travel **with**". Spanish puts it in front, usually followed by an article and *que*. The article agrees with the noun.

| Preposition + relative | Example |
| --- | --- |
| *con **el que*** | *el amigo **con el que** viajo* (the friend I travel with) |
| *en **la que*** | *la empresa **en la que** trabajo* (the company I work for) |
| *de **los que*** | *los libros **de los que** te hablé* (the books I told you about) |
| *por **las que*** | *las razones **por las que** me fui* (the reasons why I left) |

For people you can also use **quien**, plural **quienes**: *el amigo **con quien** viajo*. It's a little more formal. *Quien* is for people only.

## Where, and the way

- *el pueblo **donde** nací* (the town where I was born)
- *el día **que** nos conocimos* (the day we met)
- *Me gusta **cómo** cocinas.* (I like the way you cook.)

*Donde* is for places, not for time. "The day when" is *el día **que*** or *el día **en que***.

## Lo que: the thing that

When "what" isn't a question but means "the thing that", say **lo que**:

| Spanish | English |
| --- | --- |
| ***Lo que** dices es cierto.* | What you say is true. |
| *No es **lo que** pedí.* | It's not what I ordered. |
| *Haz **lo que** quieras.* | Do what you like. |
| *Todo **lo que** necesitas está aquí.* | Everything you need is here. |

The second one will serve you well in restaurants: *Disculpe, esto no es **lo que** pedí.*

*El que, la que, los que, las que* mean "the one who, the ones that": *¿Cuál es tu hermano? **El que** trae gorra.* (Which one is your brother? The one wearing a cap.)

## With and without a comma

- *Mis primos **que viven en Chicago** vienen en diciembre.* Only those cousins come.
- *Mis primos, **que viven en Chicago**, vienen en diciembre.* All my cousins live there, and all of them come.

As in English, the comma (or the pause) turns the information into an aside.

## Whose

**Cuyo** agrees with the thing owned: *una escritora **cuyos** libros me encantan* (a writer whose books I love). It belongs to writing. In conversation people rearrange: *una escritora que tiene unos libros que me encantan*.

## Common mistakes

1. "La persona **quien** llamó". Without a preposition or a comma it's *la persona **que** llamó*.
2. "La casa vivo en". Say *la casa **en la que** vivo* or *la casa **donde** vivo*.
3. "**Qué** dices es cierto". An accent on *qué* asks. Here you need ***lo que***.

*Que* for nearly everything, preposition plus *el que* or *quien* in the middle, *donde* for places, *lo que* for "what". And never leave the gap open.
`,
  },
  {
    title: 'Pensar en, soñar con',
    level: 'Intermediate',
    introduction:
      'Think about, dream of, fall in love with: each verb has its favorite little word, and Spanish rarely chooses the same one as English. Learn them in small groups.',
    content: `# Pensar en, soñar con

*Sueño **contigo**, pienso **en** ti, me enamoré **de** ti.* Half of all Mexican love songs are built from three verbs and three prepositions. Word for word they say "I dream **with** you, I think **in** you, I fell in love **of** you". There's no logic to discover. The preposition belongs to the verb and has to be learned with it.

## Verbs by preposition

| With **a** | Meaning |
| --- | --- |
| *empezar a* + verb | to start to |
| *aprender a* + verb | to learn to |
| *ayudar a* + verb | to help to |
| *invitar a* | to invite to |
| *parecerse a* | to look like |

| With **de** | Meaning |
| --- | --- |
| *acordarse de* | to remember |
| *olvidarse de* | to forget |
| *darse cuenta de* | to realize |
| *enamorarse de* | to fall in love with |
| *tratar de* + verb | to try to |
| *dejar de* + verb | to stop doing |
| *quejarse de* | to complain about |

| With **en** | Meaning |
| --- | --- |
| *pensar en* | to think about |
| *confiar en* | to trust |
| *fijarse en* | to notice, to pay attention to |
| *tardarse en* + verb | to take long to |

| With **con** | Meaning |
| --- | --- |
| *soñar con* | to dream about |
| *casarse con* | to marry |
| *contar con* | to count on |
| *encontrarse con* | to run into |

## In sentences

- *¿Te **acuerdas de** mí?* (Do you remember me?)
- ***Dejé de** fumar hace un año.* (I quit smoking a year ago.)
- *Mi hija **se parece a** su abuela.* (My daughter looks like her grandmother.)
- *Estoy **tratando de** bajar de peso.* (I'm trying to lose weight.)
- *Ayer **me encontré con** tu primo en el súper.* (Yesterday I ran into your cousin at the supermarket.)

After a preposition the next verb stands in its dictionary form, never in *-ndo*: *dejar de **fumar***, though English says "stop smok**ing**".

## One verb, two prepositions

Some verbs change their meaning with the little word:

- *¿Qué **piensas de** mi idea?* (What's your opinion of my idea?)
- *¿**En** qué **piensas**?* (What's on your mind?)

And *acabar* alone means "to finish", but *acabar **de*** plus a verb means that something has just happened: ***Acabo de** llegar.* (I've just arrived.)

## None at all

Don't carry English prepositions over to verbs that need none:

| English | Spanish |
| --- | --- |
| to look **for** | *buscar* |
| to wait **for** | *esperar* |
| to listen **to** | *escuchar* |
| to pay **for** the drinks | *pagar las bebidas* |
| to ask **for** | *pedir* |

People still get their personal *a*: *Espero **a** Sandra.* (I'm waiting for Sandra.)

## Before que

The preposition stays when a whole sentence follows: *Me di cuenta **de que** era tarde.* (I realized that it was late.) *Me acuerdo **de que** llovía.* In speech many people drop the *de*; in writing, keep it. But don't add one where the verb has none: *Pienso **que** sí*, never "pienso de que".

Write the verb on your card **with** its preposition and a short example. Ten of them a week, and the songs will make sense.
`,
  },
  {
    title: 'Ahorita, cafecito',
    level: 'Intermediate',
    introduction:
      'Mexicans add -ito to nearly everything, and size is the least of it. Learn to form diminutives, to hear the warmth or the politeness in them, and what ahorita means.',
    content: `# Cafecito, ahorita, grandote

*¿Gusta un **cafecito**?* The cup may be huge. The ending **-ito** doesn't measure the coffee. It makes the offer warm. In Mexico you'll hear such words in every conversation, from *un **momentito*** on the phone to *la **cuentita*** from the waiter.

## Building them

| The word ends in | Usually | Example |
| --- | --- | --- |
| -o or -a | replace it with -ito, -ita | *perro, perr**ito**; casa, cas**ita*** |
| a consonant except n, r | add -ito, -ita | *papel, papel**ito*** |
| n, r | add -cito, -cita | *camión, camion**cito**; mujer, mujer**cita*** |
| -e | add -cito, -cita | *coche, coche**cito*** |
| a stressed vowel | add -cito, -cita | *café, cafe**cito*** |
| one syllable, consonant at the end | add -ecito, -ecita | *sol, sol**ecito**; flor, flor**ecita*** |

The spelling protects the sound: *poco, po**qu**ito; amigo, ami**gu**ito; taza, ta**c**ita*. An accent in the base word disappears, because the stress moves to the *i*.

There are exceptions and local tastes (*mano* gives *manita* in Mexico, and both *panecito* and *pancito* are heard), so collect the ones you hear.

## What they do

- **Affection:** *mi **abuelita*** (my grandma), *mi **hijita*** (my dear girl)
- **Politeness:** *¿Me regala una **firmita**?* (Could I have your signature?) *Regalar* (to give as a present) is a soft "to give" here.
- **Softening:** *Está **gordito**.* (He's a bit chubby.) *Es **viejita**.* (She's an old lady.)
- **Size, after all:** *una **cajita*** (a little box)

Even adjectives and adverbs take the ending, and then it often makes them stronger:

| Word | With -ito | Meaning |
| --- | --- | --- |
| *cerca* | *cerquita* | very near |
| *temprano* | *tempranito* | nice and early |
| *solo* | *solito* | all by oneself |
| *tanto* | *tantito* | a little bit |
| *igual* | *igualito* | exactly the same |

*Espérame **tantito**.* (Wait a second for me.) *Eres **igualito** a tu papá.* (You're the image of your dad.)

## The famous ahorita

*Ahora* is "now", so *ahorita* should be "right now". It depends on the tense and the tone:

1. ***Ahorita** estoy ocupado.* (I'm busy right now.) With the present it's really now.
2. ***Ahorita** voy.* (I'll be there soon.) Five minutes? Forty?
3. ***Ahorita** no, gracias.* (Not now, thanks.) That's a courteous "no".
4. ***Ahorita** vino.* (He was here just a moment ago.)

If it's urgent, people say ***ahorita mismo*** or ***ya***.

## The other direction

**-ote** and **-ota** make things big, and sometimes clumsy or impressive: *un perr**ote*** (a huge dog), *una cas**ota*** (a mansion), *grand**ote***. **-azo** can mean a great thing or a blow: *un gol**azo*** (a fantastic goal), *un codazo* (a jab with the elbow).

## Use them with care

A doctor who speaks of *una **inyeccioncita*** wants to calm you. But in a formal letter, such endings look childish. And some have a life of their own: *mamacita* is a catcall as well as "mommy", and a *señorita* is simply "Miss".

As a rule of thumb: *-ito* for words in *-o* and *-a*, *-cito* for most others. Start with *un momentito, un poquito* and *tantito*, and let the rest grow on you.
`,
  },
];
