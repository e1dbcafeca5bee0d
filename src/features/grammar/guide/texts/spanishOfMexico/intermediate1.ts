/*
 * Supplies seven intermediate lessons as static data in the same shape as the beginner set, with a
 * plain introduction and a Markdown body per entry. The first five deal with the past: irregular
 * preterites, spelling and vowel changes, the imperfect, the choice between the two tenses, and
 * the present perfect set against the preterite. The last two turn to pronouns, first le and les
 * alone, then the pairs in which they become se. Order matters within both groups, since the
 * storytelling lesson assumes both tenses and the pair lesson assumes that le is known.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Some facts are repeated across entries and must stay in step: the shifted meanings of supe,
 * conocí and no quise appear in the first lesson and return in the table of the storytelling one.
 * Counts in the prose follow the material as well. "The other four" is the five persons of the
 * tables minus yo, "three small rules" matches the numbered rule headings, and "four jobs" matches
 * the bold paragraphs below it. Bold inside a word, as in "bus**qu**é", marks just the letters
 * that change, and it needs asterisks because Markdown underscores do not work in mid-word.
 */
export const intermediate1: GrammarTopic[] = [
  {
    title: 'Irregular preterites',
    level: 'Intermediate',
    introduction:
      'The most common verbs are irregular in the past, but they share one set of endings. Learn the new stems in groups and you can tell any story.',
    content: `# Irregular preterites

Regular verbs say *hablé* and *comió*, with a strong last syllable. The irregular ones do the opposite: their stress falls on the **stem**, and so they carry no accent mark. *Tuve* (I had) is TU-ve, *hizo* (he did) is HI-zo.

## New stem, shared endings

The endings are **-e, -iste, -o, -imos, -ieron** for all of these verbs.

| Verb | Stem | I | he, she |
| --- | --- | --- | --- |
| *tener* (to have) | tuv- | *tuve* | *tuvo* |
| *estar* (to be) | estuv- | *estuve* | *estuvo* |
| *andar* (to walk, go about) | anduv- | *anduve* | *anduvo* |
| *poder* (can) | pud- | *pude* | *pudo* |
| *poner* (to put) | pus- | *puse* | *puso* |
| *saber* (to know) | sup- | *supe* | *supo* |
| *hacer* (to do, make) | hic- | *hice* | ***hizo*** |
| *querer* (to want) | quis- | *quise* | *quiso* |
| *venir* (to come) | vin- | *vine* | *vino* |

*Hizo* has a *z* only to keep the *s* sound before *o*.

Verbs whose stem ends in **j** drop the *i* of the last ending: *decir* gives *dije, dijiste, dijo, dijimos, **dijeron***. *Traer* (*traje, trajeron*) and *traducir* (*traduje, tradujeron*) do the same.

## Four short verbs

| Person | *ir* and *ser* | *dar* | *ver* |
| --- | --- | --- | --- |
| yo | fui | di | vi |
| tú | fuiste | diste | viste |
| él, ella, usted | fue | dio | vio |
| nosotros | fuimos | dimos | vimos |
| ellos, ellas, ustedes | fueron | dieron | vieron |

*Ir* and *ser* are identical. A destination tells you that it's *ir*: ***Fui** a la farmacia.* (I went to the pharmacy.) A description tells you that it's *ser*: ***Fue** muy divertido.* (It was a lot of fun.)

The past of *hay* is **hubo**, for one event or several: *Anoche **hubo** dos temblores.* (There were two earth tremors last night.)

## A Sunday that went wrong

*El domingo **vinieron** mis suegros. **Hice** un pastel, pero no lo **pude** terminar porque se fue la luz. Mi esposo **tuvo** que ir por pollo rostizado. Mi suegra no **dijo** nada, pero **trajo** su propio postre.*

(On Sunday my in-laws came. I made a cake, but I couldn't finish it because the power went out. My husband had to go get roast chicken. My mother-in-law didn't say anything, but she brought her own dessert.)

## Meanings that shift

In the preterite some verbs name the moment when something happened:

- ***Supe** la noticia ayer.* (I **found out** the news yesterday.)
- ***Conocí** a mi novia en Tepoztlán.* (I **met** my girlfriend in Tepoztlán.)
- *No **quiso** venir.* (She **refused** to come.)
- *No **pude** abrir la puerta.* (I tried to open the door and **failed**.)

## Check your forms

Learners often mix the two systems and say "tuvé", "hací" or "dijieron". Remember: no accents, no regular stems, and *dijeron* without an *i*. You'll also hear *trajistes* or *dijistes*; the correct forms end in *-iste*.

Learn the *yo* form of each verb, and the shared endings will give you the other four. *Fui, di* and *vi* are worth saying aloud until they come without thinking.
`,
  },
  {
    title: 'Preterite spelling',
    level: 'Intermediate',
    introduction:
      'Many verbs that sound regular in the past look odd on paper, and some -ir verbs change a vowel for he, she and they. Three small rules explain all of it.',
    content: `# Busqué, leyó, pidió

These verbs take the regular endings of *hablé* and *comí*. They differ in one detail each, and always for a reason you can hear.

## Rule 1: keep the sound before -é

An *e* changes how *c* and *g* are read. So in the *yo* form of *-ar* verbs the spelling changes to save the sound.

| Verb | Change | yo | él, ella |
| --- | --- | --- | --- |
| *buscar* (to look for) | c to qu | *bus**qu**é* | *buscó* |
| *llegar* (to arrive) | g to gu | *lle**gu**é* | *llegó* |
| *empezar* (to begin) | z to c | *empe**c**é* | *empezó* |

More verbs of this kind: *tocar* (to touch, to play), *explicar* (to explain), *pagar* (to pay), *jugar* (to play), *almorzar* (to have a mid-morning meal or lunch), *cruzar* (to cross). Only the *yo* form is affected, because it's the only one whose ending starts with an *e*.

## Rule 2: no i between two vowels

When the stem of an *-er* or *-ir* verb ends in a vowel, the *i* of *-ió* and *-ieron* turns into **y**. In most of these verbs the other forms have an accent on the *í*.

| Person | *leer* (to read) | *oír* (to hear) |
| --- | --- | --- |
| yo | leí | oí |
| tú | leíste | oíste |
| él, ella, usted | le**y**ó | o**y**ó |
| nosotros | leímos | oímos |
| ellos, ellas, ustedes | le**y**eron | o**y**eron |

*Creer* (to believe) and *caerse* (to fall down) work the same way: *se cayó* (he fell). Verbs in *-uir* have the *y* too, but an accent only on *-í* and *-ó*: *construí, construiste, construyó* (to build).

## Rule 3: -ir verbs change in the third person

If an *-ir* verb changes its stem in the present, it also does so in the preterite, but only for **he, she, you (usted)** and **they, you all**. There *e* becomes *i* and *o* becomes *u*.

| Present | Preterite, yo | Preterite, él | Preterite, ellos |
| --- | --- | --- | --- |
| *pido* (I ask for) | *pedí* | *p**i**dió* | *p**i**dieron* |
| *me siento* (I feel) | *me sentí* | *se s**i**ntió* | *se s**i**ntieron* |
| *duermo* (I sleep) | *dormí* | *d**u**rmió* | *d**u**rmieron* |

Verbs in *-ar* and *-er* never do this: *pensó, volvió, perdió*.

## In real life

- *¿Cuánto **pagaste**? **Pagué** doscientos pesos.* (How much did you pay? I paid two hundred pesos.)
- *Mi hijo **se cayó**, pero no lloró.* (My son fell down, but he didn't cry.)
- ***Pidieron** la cuenta y se fueron.* (They asked for the check and left.)
- *¿**Oyeron** la alerta sísmica?* (Did you all hear the earthquake alarm?)
- *Mi abuelo **murió** en 2015.* (My grandfather died in 2015.)

## Where the errors come from

Spell-checkers catch "buscé" and "llegé", but not your tongue. The vowels are what people hear: "pedió" and "dormió" are the two classic slips. When you learn a verb like *servir* or *repetir*, say three forms in a row: *sirvo, serví, sirvió*.

To sum up: *qu, gu* and *c* before *-é*; *y* between vowels; and *i* or *u* in the third persons of *-ir* verbs that change. The endings themselves never leave the pattern.
`,
  },
  {
    title: 'The imperfect',
    level: 'Intermediate',
    introduction:
      'Childhood memories, old habits, the weather on the day it happened: the imperfect paints the background of the past. It is also the most regular tense in Spanish.',
    content: `# The imperfect

*Cuando **era** niña, **vivíamos** en Veracruz y los domingos **íbamos** a la playa.* (When I was a girl, we lived in Veracruz, and on Sundays we would go to the beach.)

No event happens in that sentence. It describes how life **was**. For this Spanish has a tense of its own.

## The forms

| Person | *jugar* | *comer* | *vivir* |
| --- | --- | --- | --- |
| yo | jug**aba** | com**ía** | viv**ía** |
| tú | jug**abas** | com**ías** | viv**ías** |
| él, ella, usted | jug**aba** | com**ía** | viv**ía** |
| nosotros | jug**ábamos** | com**íamos** | viv**íamos** |
| ellos, ellas, ustedes | jug**aban** | com**ían** | viv**ían** |

No stem ever changes here: *puedo* but *podía*, *quiero* but *quería*, *tengo* but *tenía*. Only three verbs in the whole language are irregular:

| Person | *ser* | *ir* | *ver* |
| --- | --- | --- | --- |
| yo | era | iba | veía |
| tú | eras | ibas | veías |
| él, ella, usted | era | iba | veía |
| nosotros | éramos | íbamos | veíamos |
| ellos, ellas, ustedes | eran | iban | veían |

The past of *hay* is **había**, for one thing or many: ***Había** muchos árboles.* (There were many trees.)

## Four jobs

**Habits.** English says "used to" or "would": *Mi abuelo **tomaba** café de olla todas las mañanas.* (My grandfather used to drink spiced pot coffee every morning.)

**Descriptions.** *La casa **era** azul y **tenía** un patio grande.* (The house was blue and had a big courtyard.)

**Feelings and thoughts.** ***Estaba** nerviosa. No **sabía** qué decir.* (I was nervous. I didn't know what to say.)

**Time and age.** ***Eran** las seis y yo **tenía** diez años.* (It was six o'clock, and I was ten years old.)

Good companions are *antes* (before, in the past), *siempre, todos los días, a veces* and *de niño* or *de niña* (as a child).

## Softening a request

The imperfect also makes a wish sound modest, as in the English "I was wondering":

- ***Quería** preguntarle algo.* (I wanted to ask you something.)
- *¿Qué **buscaba**, señorita?* (What were you looking for, miss?) A clerk may well say this, though you're still looking.

## From English to Spanish

English "would" has two faces. In "We would play in the street every day" it's a habit, so it is the imperfect: ***Jugábamos** en la calle todos los días.* In "We would play if it stopped raining" it's a condition and needs another form.

Don't look for a word that means "used to". There is *soler* (*solíamos jugar*), but in everyday Mexican speech the plain imperfect is enough.

And because *yo* and *él* share one form, add the pronoun when two people appear in a story: ***Yo** cocinaba y **ella** lavaba los platos.* (I cooked and she washed the dishes.)

Remember the endings: *-aba* for *-ar* verbs, *-ía* for the rest, three exceptions. Use it when you say what life was like, what you always did, and how you felt.
`,
  },
  {
    title: 'Telling stories',
    level: 'Intermediate',
    introduction:
      'Every story in Spanish moves between two past tenses. The imperfect sets the stage, the preterite makes things happen, and choosing one can change the message.',
    content: `# Preterite or imperfect?

Think of a film. The camera first shows a street: it's raining, people are waiting for the bus, a man is reading. That's the **imperfect**. Then a dog steals the man's sandwich. That's the **preterite**.

***Llovía** y la gente **esperaba** el camión. Un señor **leía** el periódico. De repente, un perro **saltó** y le **robó** la torta.*

(It was raining, and people were waiting for the bus. A man was reading the paper. Suddenly a dog jumped up and stole his sandwich.)

## Two questions to ask

1. Does this sentence answer **"And then what happened?"** Use the preterite.
2. Does it answer **"What was going on? What was it like?"** Use the imperfect.

| Imperfect | Preterite |
| --- | --- |
| *Todos los veranos **íbamos** a Acapulco.* (Every summer we went to Acapulco.) | *El verano pasado **fuimos** a Acapulco.* (Last summer we went to Acapulco.) |
| *Mi tía **trabajaba** en un hospital.* (My aunt worked at a hospital.) | *Mi tía **trabajó** ahí tres años.* (My aunt worked there for three years.) |
| ***Estaba** cansado.* (I was tired.) | ***Me cansé**.* (I got tired.) |

The length of time isn't what counts. *Viví veinte años en Tijuana* is preterite, because the twenty years are seen as one closed block with an end.

## One interrupts the other

With *cuando* (when) and *mientras* (while) the tenses often meet in a single sentence:

- ***Me estaba bañando** cuando **sonó** el teléfono.* (I was taking a shower when the phone rang.)
- *Mientras **cocinaba**, **se fue** la luz.* (While I was cooking, the power went out.)

For "was doing" you can use either *estaba cocinando* or simply *cocinaba*.

## Same verb, different news

| Verb | Imperfect | Preterite |
| --- | --- | --- |
| *conocer* | *la conocía* (I knew her) | *la conocí* (I met her) |
| *saber* | *sabía* (I knew) | *supe* (I found out) |
| *tener que* | *tenía que ir* (I was supposed to go) | *tuve que ir* (I had to go, and did) |
| *querer* | *quería llamar* (I wanted to call) | *no quise llamar* (I refused to call) |
| *poder* | *podía salir* (I was able to leave, I was allowed to) | *pude salir* (I managed to get out) |

*Tenía que estudiar* leaves open whether you studied. *Tuve que estudiar* says that you did.

## "Was" is not a signal

English speakers tend to turn every "was" into *era* or *estaba*. But "The party was great" sums up an event that's over, so it's *La fiesta **estuvo** muy buena* or *La fiesta **fue** un éxito* (a success). *La fiesta **estaba** muy buena* sounds as if something is about to happen: ... *cuando llegó la policía*.

## Try it with your own day

Write two sentences of scenery (*Eran las ocho, hacía frío, tenía sueño*) and then three events (*Salí, perdí el camión, tomé un taxi*). That is the build of nearly every anecdote.

Background, habits and states take the imperfect; events, changes and closed periods take the preterite. When both seem possible, both probably are. Ask which picture you want your listener to see.
`,
  },
  {
    title: 'He comido or comí?',
    level: 'Intermediate',
    introduction:
      'English I have done often becomes a simple past in Mexico. Learn to form he comido, when Mexicans really use it, and why they say ya comí instead.',
    content: `# The present perfect, the Mexican way

You've just had lunch and someone offers you a taco. English answers "I've already eaten." Many textbooks would give you *ya he comido*. In Mexico you say ***Ya comí***.

The perfect exists in Mexico too, but it has a job of its own.

## How it's formed

A form of **haber** plus a participle in *-ado* or *-ido*. Nothing may come between the two parts, and the participle never changes.

| Person | haber | Participle |
| --- | --- | --- |
| yo | **he** | *viajado* (traveled) |
| tú | **has** | *comido* (eaten) |
| él, ella, usted | **ha** | *vivido* (lived) |
| nosotros | **hemos** | *estado* (been) |
| ellos, ellas, ustedes | **han** | *sido* (been) |

Irregular participles you'll meet every day:

| Verb | Participle | Verb | Participle |
| --- | --- | --- | --- |
| *hacer* | **hecho** | *poner* | **puesto** |
| *decir* | **dicho** | *ver* | **visto** |
| *escribir* | **escrito** | *volver* | **vuelto** |
| *abrir* | **abierto** | *romper* | **roto** |
| *morir* | **muerto** | *cubrir* | **cubierto** |

## When Mexicans use it

The perfect is for something that **still goes on, or may happen again**. The door is open.

- ***He vivido** aquí toda mi vida.* (I've lived here all my life.) And I still do.
- *¿**Has probado** los chapulines?* (Have you ever tried grasshoppers?) You still can.
- *Últimamente **he dormido** mal.* (I've been sleeping badly lately.) It hasn't stopped.
- *Nunca **hemos ido** a Chihuahua.* (We've never been to Chihuahua.)

## When they don't

If the thing is done, even a minute ago, it takes the **preterite**. The door is closed.

| English | Mexico |
| --- | --- |
| I've lost my keys. | ***Perdí** mis llaves.* |
| Has the bus left yet? | *¿Ya **se fue** el camión?* |
| What have you done today? | *¿Qué **hiciste** hoy?* |
| She's just called. | *Acaba de llamar.* |

Compare: *Este mes **fui** dos veces al dentista* reports two visits that are finished. *Este mes **he ido** dos veces al dentista* suggests that there may be a third.

## Not yet

For something that is still expected, you can say *Todavía no **ha llegado***. Just as common in Mexico is the plain present: *Todavía no **llega**.* (He hasn't arrived yet.) In the same way, *¿Ya **llegó**?* asks whether he's here.

## Things to avoid

1. Splitting the pair: not "he siempre vivido" but *siempre **he vivido***. Pronouns go first as well: ***Lo he** visto.* (I've seen it.)
2. Using *tener*: "tengo comido" is not "I have eaten".
3. Translating "I have lived here for two years" with the perfect. Better: ***Llevo** dos años viviendo aquí*, or *Vivo aquí **desde hace** dos años*.

*Haber* plus participle for what is still open, preterite for what is done. If you can add "so far" in English, *he comido* is right. If you can add "and that's that", say *comí*.
`,
  },
  {
    title: 'Pronouns le and les',
    level: 'Intermediate',
    introduction:
      'When you give, send, tell or lend, somebody is at the receiving end. Spanish marks that person with me, te, le, nos or les, even when the name is there as well.',
    content: `# Indirect objects

***Le** compré flores **a mi mamá**.* (I bought flowers for my mom.) Two things are touched by the buying. The flowers are bought: they're the direct object. Mom gets them: she's the **indirect object**.

| Receiver | Pronoun | Example |
| --- | --- | --- |
| me | **me** | *¿Me prestas tu pluma?* (Will you lend me your pen?) |
| you (tú) | **te** | *Te mando la ubicación.* (I'll send you the location.) |
| him, her, you (usted) | **le** | *Le escribí ayer.* (I wrote to him yesterday.) |
| us | **nos** | *Nos trajo pan.* (She brought us bread.) |
| them, you all | **les** | *Les cuento un chiste.* (I'll tell you all a joke.) |

*Me, te* and *nos* you know already. Only the third person has special forms: **le** and **les**, the same for men and women.

## Saying it twice

English uses either "her" or "my sister". Spanish likes both. The pronoun comes first, and the person follows with **a**:

- ***Le** pedí un favor **a mi vecino**.* (I asked my neighbor a favor.)
- ***Les** dije la verdad **a mis papás**.* (I told my parents the truth.)

The pronoun is the part you can't do without. "Dije la verdad a mis papás" isn't wrong, but it sounds stiff in Mexico. You add *a él, a ella, a usted* when *le* alone isn't clear: *Le di las llaves **a ella**, no a él.*

## Lo or le?

Mexico keeps the two roles cleanly apart, which makes your life easier.

| Question | Pronoun | Example |
| --- | --- | --- |
| Who or what is seen, called, helped? | **lo, la** | *A Juan **lo** vi ayer.* (I saw Juan yesterday.) |
| To whom or for whom? | **le** | *A Juan **le** di el dinero.* (I gave Juan the money.) |

Test with the English sentence: if you can add a thing ("I gave him **the money**"), the person is *le*.

## More than giving

The indirect object also shows **who is affected**, where English uses "my", "from" or "for":

- ***Le** robaron la cartera.* (They stole his wallet. The wallet was taken from him.)
- ***Me** cortaron el pelo muy corto.* (They cut my hair very short.)
- *¿**Le** pones gasolina al coche?* (Will you put gas in the car?)

And of course it lives in verbs such as *gustar* and *doler*: *A Pati **le** duele la espalda.* (Pati's back hurts.)

## Verbs that call for it

*Dar* (to give), *decir* (to tell), *preguntar* (to ask), *pedir* (to ask for), *enseñar* (to teach, to show), *mandar* (to send), *prestar* (to lend), *regalar* (to give as a gift), *explicar* (to explain), *contestar* (to answer).

Keep two of them apart. With **preguntar** you want information, with **pedir** you want a thing or a favor: *Le **pregunté** la hora.* (I asked him the time.) *Le **pedí** un vaso de agua.* (I asked him for a glass of water.)

Put *le* or *les* before the verb whenever someone receives, hears or suffers something, and name the person with *a* afterwards if it helps. Let *lo* and *la* keep the things.
`,
  },
  {
    title: 'Two pronouns at once',
    level: 'Intermediate',
    introduction:
      'I will send it to you. She told it to him. When both the person and the thing are pronouns, they follow a fixed order, and le turns into se.',
    content: `# Two pronouns at once

- *¿Me prestas tu cargador?* (Will you lend me your charger?)
- *Sí, ahorita **te lo** doy.* (Yes, I'll give it to you in a minute.)

English says "it to you". Spanish says "you it": **person first, thing second**, both before the verb.

| Person | Thing | Verb | English |
| --- | --- | --- | --- |
| **me** | **lo** | *explicas* | you explain it to me |
| **te** | **la** | *mando* | I'll send it to you |
| **nos** | **los** | *regaló* | he gave them to us |

## Why le becomes se

*Le lo* and *les las* would be hard to say, so Spanish doesn't allow two pronouns with *l* in a row. Before *lo, la, los* and *las*, both **le** and **les** turn into **se**:

- *Le doy el boleto.* becomes ***Se lo** doy.* (I give it to him.)
- *Les mandé las fotos.* becomes ***Se las** mandé.* (I sent them to them.)

This *se* has nothing to do with *se levanta*. It's simply *le* in disguise.

Since *se* can now mean to him, to her, to you or to them, people often add who it is: *Se lo dije **a Marta**.* (I told Marta.) *Se lo doy **a usted**.* (I'm giving it to you.)

## Where the pair stands

The two never separate. Either both go before the verb, or both hang on the end of a dictionary form, an *-ndo* form or a command.

| In front | On the end |
| --- | --- |
| *¿**Me lo** puedes repetir?* | *¿Puedes repetír**melo**?* |
| ***Se la** voy a llevar.* | *Voy a llevár**sela**.* |
| ***Te lo** estoy diciendo.* | *Estoy diciéndo**telo**.* |

These mean "Can you repeat it to me?", "I'm going to take it to her" and "I'm telling you." With two pronouns on the end, the verb always needs a written accent, because the stress must stay where it was.

## Short exchanges

1. *¿Quién te regaló esos aretes? **Me los** regaló mi abuela.* (Who gave you those earrings? My grandma gave them to me.)
2. *¿Ya le devolviste el libro a Luis? Sí, **se lo** devolví ayer.* (Have you given Luis his book back? Yes, I gave it back to him yesterday.)
3. *¿Les cuento el secreto? No, no **se lo** cuentes.* (Shall I tell them the secret? No, don't tell them.)
4. *¿Y mi sándwich? **Me lo** comí.* (And my sandwich? I ate it up.)

## A Mexican habit

When several people receive **one** thing, you'll often hear *se **los** dije* for "I told you all". The *-s* really belongs to "you all", but it jumps over to *lo*, since *se* can't carry it. You'll hear it everywhere, even on the news. In careful writing, keep *se **lo** dije a ustedes*.

## Build it step by step

Take "I sent the documents to my boss." First the two nouns: *Le mandé los documentos a mi jefe*. Then replace the thing: *documentos* is *los*. Then change *le*: ***Se los** mandé*. With practice the steps melt into one.

The two usual mistakes are English order ("lo te doy") and keeping *le* ("le lo doy"). Person before thing, *se* instead of *le* and *les*, and the pair stays together.
`,
  },
];
