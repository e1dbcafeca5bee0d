/*
 * Supplies a set of beginner grammar lessons for the Spanish of Spain, written for English
 * speakers, as plain static data with no logic of its own. Each lesson pairs short plain-text
 * fields with a long Markdown body held in a template literal, so the body reaches a consumer as
 * one string with its line breaks intact. The import is type-only: it lets the compiler check the
 * shape of the entries and leaves nothing behind at run time. The lessons lean on one another in
 * array order, because later texts take earlier rules as known.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Keep the order when editing: the personal a lesson says "as always" about al and "you already
 * know" about the other a, both relying on the prepositions lesson before it. Title and body
 * heading are separate strings, so renaming one leaves the other: "Querer and poder" opens with
 * the heading "Two verbs at once". Body lines start at column zero because template literals keep
 * indentation, and Markdown can read four leading spaces as a code block. Inside a body, a
 * backtick, a backslash or a dollar sign followed by an opening brace needs escaping; in the
 * single-quoted introductions, an apostrophe does.
 */
export const beginner4: GrammarTopic[] = [
  {
    title: 'Prepositions of place',
    level: 'Beginner',
    introduction:
      'Say where things are and where you are coming from or going to. Learn the little words en, a, de and desde, and the longer ones for on top, under and next to.',
    content: `# Prepositions of place

## The three small ones

English chooses between *in, on* and *at*. Spanish usually says **en** for all three.

| Preposition | Idea | Example |
| --- | --- | --- |
| **en** | being somewhere | Estoy en la parada. (I'm at the stop.) |
| **a** | going somewhere | Vamos a Segovia. (We're going to Segovia.) |
| **de** | coming from | Vengo de la oficina. (I'm coming from the office.) |

*En la mesa* is *on the table*, *en la nevera* is *in the fridge*, *en el aeropuerto* is *at the airport*. The thing itself tells you which.

**A** and **de** merge with *el*: *al parque, del parque*.

For the full stretch, use *de... a* or *desde... hasta*: *de Madrid a Toledo* (from Madrid to Toledo), *desde aquí hasta el puente* (from here to the bridge).

## Exactly where?

These phrases come with **de** before the noun.

| Spanish | English |
| --- | --- |
| encima de | on top of |
| debajo de | under |
| delante de | in front of |
| detrás de | behind |
| al lado de | next to |
| enfrente de | across from |
| dentro de | inside |
| fuera de | outside |
| cerca de, lejos de | near, far from |

**Entre** (between) stands alone: *entre el banco y la iglesia*.

If you don't name the place, the **de** disappears: *El gato está debajo* (The cat is underneath), *Vivo cerca* (I live nearby).

## Helping someone find your home

*Vivo en la calle Mayor, número 8, tercero izquierda. Hay una frutería al lado del portal y una farmacia enfrente. El bar de mi hermano está detrás de la iglesia.*

(I live at 8 Mayor Street, fourth floor, on the left. There's a fruit store next to the entrance and a pharmacy across the street. My brother's bar is behind the church.)

*Tercero* is *third*, yet an American would say *fourth floor*: in Spain the street level is *la planta baja* and counting starts above it.

## Left, right and straight ahead

- *Sigue todo recto.* (Go straight ahead.)
- *La segunda calle a la izquierda.* (The second street on the left.)
- *Está a dos paradas de aquí.* (It's two stops from here.)

Distances take **a**, even though nothing moves: *a diez minutos* (ten minutes away), *a cien metros* (a hundred meters away).

## Don't say it like this

- *Estoy a casa* → **Estoy en casa.** No movement, no **a**.
- *Llego en Madrid a las dos* → **Llego a Madrid a las dos.** Arriving counts as movement.
- *cerca la playa* → **cerca de la playa**
- *al lado de el hotel* → **al lado del hotel**
- *Delante de* and *enfrente de* are not the same. The car parked at your door is *delante de tu casa*, the shop across the road is *enfrente*.

If you only take one rule along: resting is **en**, heading there is **a**, coming back is **de**. The longer phrases simply make the picture sharper.
`,
  },
  {
    title: 'The personal a',
    level: 'Beginner',
    introduction:
      'When the verb acts on a person, Spanish puts an a before that person. English has nothing like it, so learn where it belongs and where it does not.',
    content: `# The personal *a*

Look at these two sentences:

- *Busco mi móvil.* (I'm looking for my cell phone.)
- *Busco **a** mi hermano.* (I'm looking for my brother.)

The only difference is that a brother is a person. Spanish marks people who are on the receiving end of a verb with **a**. It has no translation.

## Why it is there

Word order in Spanish is free, and the **a** shows who does what. *Llama Ana* means *Ana is calling*. *Llama a Ana* means that somebody else is calling Ana. One letter, and the call goes the other way.

## When to use it

| After the verb comes | a? | Example |
| --- | --- | --- |
| a certain person | yes | ¿Conoces a mi mujer? (Do you know my wife?) |
| a pet with a name | yes | Paseo a Luna. (I walk Luna.) |
| *nadie, alguien, quién* | yes | No conozco a nadie. (I don't know anybody.) |
| a thing or a place | no | Conozco Asturias. (I know Asturias.) |
| just anybody of a kind | no | Buscan camarero. (They're looking for a waiter.) |

With *el*, you get **al** as always: *Esperamos al médico* (We're waiting for the doctor).

## Tener and hay

After **hay** there is never an *a*: *Hay tres personas en la cola* (There are three people in line). After **tener** it is normally missing too, since you only state that the person exists: *Tengo dos hermanas* (I have two sisters).

## Questions

If the question is about the person who receives the action, the **a** moves to the front with *quién*:

- *¿A quién llamas?* (Who are you calling?)
- *¿A quién esperáis?* (Who are you all waiting for?)

Compare *¿Quién llama?* (Who is calling?), where the person acts.

## Verbs you will need it with

- *ver*: *El domingo veo a mis padres.* (I'm seeing my parents on Sunday.)
- *ayudar*: *Ayudo a Marcos con el inglés.* (I help Marcos with his English.)
- *visitar*: *Visitamos a la abuela.* (We're visiting Grandma.)
- *llevar*: *Llevo a los niños al colegio.* (I take the kids to school.)
- *invitar*: *¿Invitamos a Inés?* (Shall we invite Inés?)

## Two kinds of *a*

You already know another **a**, the one that means *to*: *Escribo a Sara* (I write to Sara). There, English has a word for it. With *veo a Sara* it has none, and that is exactly why this one is so easily forgotten. You will meet both before people, never the personal one before objects.

## Mistakes that give you away

- *Veo Laura* → **Veo a Laura.**
- *Veo a la tele* → **Veo la tele.** Things don't get one.
- *¿Quién buscas?* → **¿A quién buscas?**
- *Espero para mi amiga* → **Espero a mi amiga.** *For* is already in the verb, and the **a** marks the friend.

Before you name someone after a verb, ask yourself whether you could shake hands with them. If so, put in the **a**. For a bus, a beer or a beach, leave it out.
`,
  },
  {
    title: 'Querer and poder',
    level: 'Beginner',
    introduction:
      'Put a second verb after querer, poder or tener que, and you can say what you want, can and have to do. Only the first verb changes, the second stays as it is.',
    content: `# Two verbs at once

In *I want to eat* there are two verbs, and only one of them shows the person. Spanish works the same way, except that nothing stands for *to*.

**Quiero + comer** = *Quiero comer.*

| First verb | Meaning | Example |
| --- | --- | --- |
| **querer** | to want to | Queremos pagar. (We want to pay.) |
| **poder** | can, may | ¿Puedo entrar? (May I come in?) |
| **saber** | to know how to | No sé nadar. (I can't swim.) |
| **tener que** | to have to | Tengo que trabajar. (I have to work.) |
| **deber** | must, should | Debes descansar. (You should rest.) |
| **necesitar** | to need to | Necesito dormir. (I need to sleep.) |

Only *tener* brings a little word along: **que**. Without it the sentence falls apart.

## Can: poder or saber?

English *can* covers two ideas. If it is a skill you have learned, use **saber**. If it is about permission or about what the situation allows, use **poder**.

- *Sé conducir, pero hoy no puedo: no tengo las gafas.* (I can drive, but today I can't: I don't have my glasses.)

## Asking politely

A question with **poder** is the standard way to ask a favor in Spain. The bare present is friendly enough.

- *¿Puedes abrir la ventana?* (Can you open the window?)
- *¿Podemos sentarnos fuera?* (Can we sit outside?)
- *¿Me puedes traer la cuenta?* (Can you bring me the check?)

To order, *quiero* sounds a little blunt. *Quería un café* (I'd like a coffee) is softer, and *¿Me pones un café?* is what you will hear at the bar.

## General duties

If nobody in particular has to do it, use **hay que**:

- *Hay que reciclar.* (One has to recycle.)
- *No hay que reservar.* (You don't need to book.)

## Where do the pronouns go?

At the end, attached to the infinitive, or right before the first verb. Never between the two.

- *Tengo que irme.* = *Me tengo que ir.* (I have to go.)

## Turning down an invitation

- *¿Quieres venir a cenar el viernes?* (Do you want to come to dinner on Friday?)
- *Quiero, pero no puedo. Tengo que cuidar a mi sobrino.* (I want to, but I can't. I have to look after my nephew.)

In a single answer you have all three verbs, and nobody will be offended.

## Check your sentence

- *Quiero a comer* → **Quiero comer.**
- *Puedo hablo español* → **Sé hablar español**, or simply **Hablo español.**
- *Tengo a estudiar* → **Tengo que estudiar.**
- *Puedo nadar muy bien* for a skill → **Sé nadar muy bien.**

With these few starters and a pocketful of infinitives, you can get through a surprising number of conversations. Change the first verb, leave the second alone, and don't forget the **que** after *tener*.
`,
  },
  {
    title: 'Muy or mucho?',
    level: 'Beginner',
    introduction:
      'Very is muy and a lot is mucho, but English speakers mix them up all the time. See which words each one goes with, and when mucho has to agree.',
    content: `# *Muy* and *mucho*

*Estoy muy cansado porque trabajo mucho.* (I'm very tired because I work a lot.) Both words are in that sentence, each in its natural place.

| Word | Goes with | Example |
| --- | --- | --- |
| **muy** | adjectives | El metro es muy rápido. (The subway is very fast.) |
| **muy** | adverbs | Cocinas muy bien. (You cook very well.) |
| **mucho** | verbs | Llueve mucho. (It rains a lot.) |
| **mucho, -a, -os, -as** | nouns | Hay mucha gente. (There are a lot of people.) |

**Muy** never changes. **Mucho** changes only before a noun: *mucho ruido* (a lot of noise), *mucha prisa*, *muchos coches*, *muchas veces* (many times). After a verb it stays *mucho*, whoever is speaking: *Ellas estudian mucho*.

## Much better, much more

Before *más, menos, mejor* and *peor*, use **mucho**:

- *Hoy estoy mucho mejor.* (I'm much better today.)
- *Es mucho más barato.* (It's much cheaper.)

Only if *más* or *menos* belongs to a noun does *mucho* agree again: *muchas más horas* (many more hours).

## The whole scale

| Amount | With a noun | With an adjective |
| --- | --- | --- |
| little, few | poca leche, pocos amigos | poco práctico (not very practical) |
| some, a bit | un poco de leche | un poco caro (a bit expensive) |
| quite, quite a lot | bastante leche | bastante caro |
| a lot, very | mucha leche | muy caro |
| too much, too | demasiada leche | demasiado caro |

**Poco** and **un poco** are not the same. *Tengo poco tiempo* complains: there is hardly any. *Tengo un poco de tiempo* offers: there is some.

*Bastante* has a plural, *bastantes*, but no feminine of its own: *bastantes personas*.

## In real life

- *¿Te gusta? Sí, mucho.* (Do you like it? Yes, a lot.)
- *¿Estás cansada? Sí, mucho.* (Are you tired? Yes, very.)
- *Esta habitación es demasiado pequeña.* (This room is too small.)
- *Tengo mucha hambre.* (I'm very hungry.)

The second answer is worth noting: **muy** cannot stand alone. When the adjective disappears, *muy* turns into *mucho*.

The last one looks odd, too, but *hambre* is a noun: you have *much hunger*.

## Even stronger

For *very, very*, Spaniards love the ending **-ísimo**: *Es carísimo* (It's extremely expensive), *Hay muchísima gente* (There are an awful lot of people). It agrees like any adjective in *-o*.

## Typical errors

- *Es mucho caro* → **Es muy caro.**
- *Muy gente* → **Mucha gente.**
- *Me gusta muy mucho* → **Me gusta mucho** or **muchísimo.**
- *Tengo muy calor* → **Tengo mucho calor.**

So before you choose, look one word ahead. A quality or a manner calls for **muy**. A thing or an action calls for **mucho**.
`,
  },
  {
    title: 'Comparing things',
    level: 'Beginner',
    introduction:
      'Bigger, cheaper, better: Spanish compares with más and menos, and only a handful of words have forms of their own. Compare cities, prices and people.',
    content: `# First comparisons

English has two ways: *cheaper*, but *more expensive*. Spanish makes life easy and has only the second one.

| Pattern | Meaning | Example |
| --- | --- | --- |
| **más** + adjective + **que** | more than | Bilbao es más pequeño que Madrid. (Bilbao is smaller than Madrid.) |
| **menos** + adjective + **que** | less than | El bus es menos cómodo que el tren. (The bus is less comfortable than the train.) |
| **igual de** + adjective + **que** | just as | Soy igual de alta que tú. (I'm just as tall as you.) |

The adjective still agrees with its noun: *Las naranjas son más baratas que las fresas* (Oranges are cheaper than strawberries).

## Four words with their own forms

| Basic word | Comparative | Example |
| --- | --- | --- |
| bueno, bien (good, well) | **mejor** | Este vino es mejor. (This wine is better.) |
| malo, mal (bad, badly) | **peor** | Hoy estoy peor. (I feel worse today.) |
| viejo (old, of people) | **mayor** | Mi hermano mayor vive en Vigo. (My older brother lives in Vigo.) |
| joven (young) | **menor** | Tengo dos hermanos menores. (I have two younger siblings.) |

They add **-es** in the plural and have no feminine: *mejores ideas*. For size, say *más grande* and *más pequeño*. In everyday speech, a younger brother is often just *mi hermano pequeño*.

## Comparing nouns and verbs

- *Tengo más vacaciones que mi jefe.* (I have more vacation than my boss.)
- *En verano comemos menos.* (We eat less in summer.)
- *Duermes más que un gato.* (You sleep more than a cat.)

## Than I, than you

After **que** you need the subject pronoun, not *mí* or *ti*: *Es más joven que yo* (He's younger than me).

## More than twenty

Before a number, **que** changes to **de**: *Cuesta más de cien euros* (It costs more than a hundred euros). *Hay menos de diez personas* (There are fewer than ten people).

## Over a drink

*¿Qué prefieres, Valencia o Barcelona? Valencia es más tranquila y menos cara, pero en Barcelona hay más conciertos. Para vivir, Valencia es mejor.*

(Which do you prefer, Valencia or Barcelona? Valencia is quieter and less expensive, but in Barcelona there are more concerts. For living, Valencia is better.)

## Better or best?

With an article, the same words mean *the most*: *Es el bar más barato del barrio* (It's the cheapest bar in the neighborhood). Notice **del**, where English has *in the*.

## Common mistakes

- *más bueno* for quality → **mejor**; *más mejor* → **mejor**
- *más alto de mí* → **más alto que yo**
- *más que veinte euros* → **más de veinte euros**

To sum up, put **más** or **menos** in front, **que** behind, and let the adjective agree as it always does. Only *mejor, peor, mayor* and *menor* have to be learned by heart.
`,
  },
  {
    title: 'Happening right now',
    level: 'Beginner',
    introduction:
      'Use estar with a form in -ando or -iendo for what is going on at this very moment. Learn to build it, and when the simple present is the better choice.',
    content: `# *Estar* and the gerund

Your phone rings while you are cooking. *No puedo hablar, estoy cocinando.* (I can't talk, I'm cooking.) That is what this form is for: you are in the middle of something.

## How to build it

Take a form of **estar** and add the gerund, which never changes.

| Verb | Ending | Gerund |
| --- | --- | --- |
| trabajar | **-ando** | trabaj**ando** |
| comer | **-iendo** | com**iendo** |
| escribir | **-iendo** | escrib**iendo** |

- *¿Qué estáis haciendo?* (What are you all doing?)
- *Estamos esperando el autobús.* (We're waiting for the bus.)
- *Mi hija está durmiendo.* (My daughter is sleeping.)

## A few special gerunds

Verbs in *-ir* that change their stem take **i** or **u** here. After a vowel, the *i* of *-iendo* becomes **y**.

| Infinitive | Gerund | Infinitive | Gerund |
| --- | --- | --- | --- |
| pedir | pidiendo | leer | leyendo |
| decir | diciendo | oír | oyendo |
| dormir | durmiendo | traer | trayendo |
| vestirse | vistiéndose | ir | yendo |

## Pronouns

Put them before *estar*, or attach them to the gerund with an accent mark: *Me estoy duchando* or *Estoy duchándome* (I'm taking a shower).

## Less often than in English

English uses *-ing* for three things. Spanish uses **estar** with the gerund only for the first.

| English | Spanish |
| --- | --- |
| I'm eating (right now). | Estoy comiendo. |
| I'm eating out tonight. (plan) | Esta noche ceno fuera. |
| Eating late is normal here. | Cenar tarde es normal aquí. |

For something temporary around now, the form is fine as well: *Este año estoy estudiando italiano* (This year I'm studying Italian).

Clothes and positions are not actions for Spanish: *Lleva un vestido rojo* (She's wearing a red dress), *Está sentado en el sofá* (He's sitting on the sofa).

## On the phone

- *¿Te pillo mal? ¿Qué estás haciendo?* (Is this a bad time? What are you doing?)
- *Nada, estoy viendo una serie.* (Nothing, I'm watching a series.)
- *¿Y los niños? Están jugando en el patio.* (And the kids? They're playing on the patio.)

For *to watch* and *to look at*, Spanish has *ver* and *mirar*. A movie or a series takes **ver**.

If something is about to start, do not use this form. Say *Voy a comer* when you are on your way to the table, and *Estoy comiendo* when the fork is in your hand.

## Usual mistakes

- *Soy trabajando* → **Estoy trabajando.** Always *estar*.
- *Estoy yendo al cine mañana* → **Mañana voy al cine.**
- *Me gusta bailando* → **Me gusta bailar.**
- *Estoy come* → **Estoy comiendo.**

Picture a photo taken this second. If the action is in the picture, use **estar** and **-ando** or **-iendo**. If it is only in your calendar, the simple present will do.
`,
  },
  {
    title: 'The present perfect',
    level: 'Beginner',
    introduction:
      'In Spain, what you did today, this week or ever in your life goes into the present perfect: he comido, has visto. It is the first past tense you need here.',
    content: `# The present perfect

Ask a Spaniard in the evening about the day, and every verb will come in this form: *He trabajado mucho, he comido con Eva y he ido al gimnasio.* (I worked a lot, had lunch with Eva and went to the gym.)

## Building it

You need the present of **haber** and a participle.

| Person | haber | trabajar, comer, salir |
| --- | --- | --- |
| yo | **he** | trabaj**ado**, com**ido**, sal**ido** |
| tú | **has** | trabajado, comido, salido |
| él, ella, usted | **ha** | trabajado, comido, salido |
| nosotros | **hemos** | trabajado, comido, salido |
| vosotros | **habéis** | trabajado, comido, salido |
| ellos, ustedes | **han** | trabajado, comido, salido |

Verbs in *-ar* take **-ado**, the others **-ido**. The participle never changes here, and nothing may stand between the two parts: *No he dormido bien* (I didn't sleep well), *Ya lo he pagado* (I've already paid for it).

## Participles to learn by heart

| Verb | Participle | Verb | Participle |
| --- | --- | --- | --- |
| hacer | **hecho** | escribir | **escrito** |
| ver | **visto** | abrir | **abierto** |
| decir | **dicho** | volver | **vuelto** |
| poner | **puesto** | romper | **roto** |

## When to use it

1. **In a time that isn't over:** with *hoy, esta mañana, esta semana, este año*. *Esta mañana he perdido el tren.* (I missed the train this morning.)
2. **For experiences, without saying when:** *¿Has estado alguna vez en Menorca?* (Have you ever been to Menorca?) *No, nunca.*
3. **With *ya* and *todavía no*:** *¿Habéis pedido ya? No, todavía no.* (Have you ordered yet? No, not yet.)

The first use is where English differs. You say *I missed the train this morning*, with a simple past, but most of Spain says *he perdido*. With *ayer* (yesterday) or *el lunes* you will need another past tense, which comes later. In Galicia, Asturias and the Canaries, as in Latin America, people often use that other tense for today as well.

## Reflexive verbs

Their pronoun goes in front of *haber*: *Me he levantado tarde* (I got up late), *¿Os habéis divertido?* (Did you all have fun?)

## Points to check

- *Tengo comido* → **He comido.** *Tener* is for possessions, *haber* for building tenses.
- *Ha siempre vivido aquí* → **Siempre ha vivido aquí.**
- *He escribido* → **He escrito.**
- *Ellas han idas* → **Ellas han ido.**

At the end of the day, say three things you have done, and start each one with **he**. There is no better exercise for this tense, nor a more Spanish one.
`,
  },
  {
    title: 'Joining ideas',
    level: 'Beginner',
    introduction:
      'Short sentences are a good start, but linking words make them a conversation. Learn and, or, but, because and so, and how to say me too and me neither.',
    content: `# Linking words

| Word | Meaning | Example |
| --- | --- | --- |
| **y** | and | Pan y queso. (Bread and cheese.) |
| **o** | or | ¿Té o café? (Tea or coffee?) |
| **pero** | but | Es caro, pero bueno. (It's expensive but good.) |
| **porque** | because | No voy porque trabajo. (I'm not going because I'm working.) |
| **así que** | so | Llueve, así que cojo el metro. (It's raining, so I'm taking the subway.) |
| **cuando** | when | Cuando llego a casa, ceno. (When I get home, I have dinner.) |
| **si** | if | Si quieres, vamos juntos. (If you want, we'll go together.) |

## Two words that step aside

Spanish avoids the same vowel twice in a row.

- **Y** becomes **e** before an *i* sound: *español **e** inglés*, *Javier e Irene*, *padres e hijos*. Before *hie* it stays: *agua y hielo* (water and ice).
- **O** becomes **u** before an *o* sound: *siete **u** ocho*, *uno u otro*.

## Me too, me neither

**También** agrees with something positive, **tampoco** with something negative. The pronoun depends on the sentence you answer.

| You hear | You agree | You don't |
| --- | --- | --- |
| Vivo en el centro. | Yo también. (Me too.) | Yo no. |
| No tengo coche. | Yo tampoco. (Me neither.) | Yo sí. |
| Me gusta el flamenco. | A mí también. | A mí no. |
| No me gusta madrugar. | A mí tampoco. | A mí sí. |

So if the other person begins with *me gusta*, answer with **a mí**. Otherwise, answer with **yo**. The words *sí* and *no* can replace a whole sentence: *Mi marido no come carne, pero yo sí* (My husband doesn't eat meat, but I do).

## Telling it in order

To line up what you do, use *primero* (first), *luego* or *después* (then) and *al final* (in the end).

*El sábado primero voy al mercado y luego tomo el aperitivo con mis amigos. Después comemos en casa porque mi madre hace cocido, así que no ceno.*

(On Saturday I first go to the market and then I have a drink with my friends. Afterwards we have lunch at home because my mother makes stew, so I don't have dinner.)

## Because of

**Porque** needs a verb after it. If only a noun follows, use **por**: *No salimos por la lluvia* (We aren't going out because of the rain), but *No salimos porque llueve* (We aren't going out because it's raining).

## Mistakes worth fixing

- *porqué* or *por qué* in an answer → **porque**, one word, no accent
- *Yo también no* → **Yo tampoco.**
- *Me gusta también* for *Me too* → **A mí también.**
- *español y inglés* → **español e inglés**

Take two sentences you already know and put one of these words between them. With **pero** you show two sides, with **porque** you give a reason, and with **así que** you tell what follows from it.
`,
  },
];
