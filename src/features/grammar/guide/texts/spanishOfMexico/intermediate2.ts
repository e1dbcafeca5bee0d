/*
 * Supplies seven intermediate lessons on Mexican Spanish grammar, written in English, as a
 * constant array with no logic of its own. Each entry pairs a short plain-text title and
 * introduction with a long Markdown body, so a topic can be listed without its full text being
 * parsed. The array is built once when the module loads, and importers share that same instance,
 * so a change made to it in one place shows up everywhere. The lessons lean on one another in
 * array order: later ones reuse verb forms and stems taught earlier. The type import is erased at
 * compile time and leaves no runtime dependency.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Order matters to the prose: the usted commands compare themselves with the tú commands before
 * them, and the conditional takes its stems from the future, as in tendré, then tendría. The
 * content strings are template literals, so line breaks and leading spaces reach the Markdown:
 * text stays flush left because four spaces of indentation can turn a paragraph into a code block,
 * and the heading follows the backtick directly to avoid a leading blank line. A backtick or a
 * dollar sign with an opening brace inside a lesson needs escaping. In ***Está** de mesero.* three
 * asterisks open bold and italic together, two close the bold, and the last closes the italic.
 */
export const intermediate2: GrammarTopic[] = [
  {
    title: 'Es bueno, está bueno',
    level: 'Intermediate',
    introduction:
      'Many adjectives go with both verbs, and the choice changes the message: boring or bored, clever or ready, a pretty person or a person who looks pretty tonight.',
    content: `# Es or está?

You already keep *ser* for what something is and *estar* for where and how it is. With adjectives, both are often possible, and then the verb tells your listener how to take the word.

- *Lucía **es** guapa.* (Lucía is good-looking.) That's what she's like.
- *Lucía **está** muy guapa hoy.* (Lucía looks lovely today.) That's my impression right now.

**Ser** classifies: this is the kind of person or thing it is. **Estar** reports a state, a change or a surprise.

## Tasting and noticing

When you comment on what you see, taste or feel at this moment, use *estar*:

- *¡Qué rico **está** el caldo!* (This soup is delicious!)
- *¡Qué grande **está** tu hijo!* (How big your son has gotten!)
- *El agua **está** helada.* (The water's freezing.)

*El mole **es** rico* is a statement about mole in general. At your host's table you want *El mole **está** riquísimo*.

## Adjectives that change their meaning

| Adjective | with ser | with estar |
| --- | --- | --- |
| *aburrido* | boring | bored |
| *listo* | clever | ready |
| *malo* | bad, mean | sick, or gone bad (food) |
| *bueno* | good, kind | tasty (food); attractive (slang) |
| *rico* | rich | delicious |
| *vivo* | sharp, quick-witted | alive |
| *verde* | green | unripe |
| *seguro* | safe | certain |

So be careful with *aburrido*: *Soy aburrido* means "I'm a boring person." And *está bueno* is fine for a taco but risky for a coworker.

## Married, dead, broken

The result of a change takes *estar*, even if it lasts forever:

- *La ventana **está** rota.* (The window is broken.)
- *Mis abuelos ya **están** muertos.* (My grandparents are dead now.)
- *¿**Estás** casado?* (Are you married?)

With *casado* and *soltero* you'll also hear *ser*, which treats them as a category, as on a form: *Es soltera.* (She's single.)

## Prices and jobs for now

Something that goes up and down takes *estar* as well:

- *El aguacate **está** caro.* (Avocados are expensive at the moment.)
- *¿A cuánto **está** el dólar?* (What's the dollar at?)
- ***Está** de mesero.* (He's working as a waiter for now.)

## A small test

What would you say?

1. Your coffee has been standing for an hour. *El café **está** frío.*
2. You explain what snow is like. *La nieve **es** fría.*
3. Your friend has dyed her hair blond. *¡**Estás** güera!* (*Güero, güera* is the Mexican word for "blond".)
4. You describe your cousin to a stranger. ***Es** güera y alta.*

## Don't rely on time

"Permanent or temporary" fails with *está muerto* and with *es joven* (he's young), since youth passes. Ask instead: am I sorting this into a type, or describing the condition I find it in?

*Ser* defines and *estar* observes. For food in front of you, feelings, results and surprises, choose *estar*; and learn *aburrido, listo* and *malo* as pairs.
`,
  },
  {
    title: 'Por and para',
    level: 'Intermediate',
    introduction:
      'Both can mean for, and English gives no hint which one you need. Para looks ahead to a goal, por looks at the cause, the exchange or the way through.',
    content: `# Por and para

Imagine an arrow. **Para** is its tip: a goal, a receiver, a deadline, a destination. **Por** is everything behind and around it: the cause, the means, the route, the price.

*Cocino **para** mis amigos **por** gusto.* (I cook for my friends because I enjoy it.) Who gets the food? My friends. What moves me? Pleasure.

## Para: where the arrow points

| Idea | Example |
| --- | --- |
| purpose | *Ahorro **para** viajar.* (I'm saving up to travel.) |
| receiver | *Este regalo es **para** ti.* (This present is for you.) |
| deadline | *Lo necesito **para** el viernes.* (I need it by Friday.) |
| destination | *Salimos **para** Durango a las seis.* (We leave for Durango at six.) |
| opinion | ***Para** mí, es muy tarde.* (For me, it's too late.) |
| employer | *Trabaja **para** el gobierno.* (She works for the government.) |

If "to" means "in order to", you need *para*: *Llamo **para** hacer una cita.* (I'm calling to make an appointment.)

## Por: cause, exchange, way

| Idea | Example |
| --- | --- |
| cause | *Cerraron **por** la lluvia.* (They closed because of the rain.) |
| exchange, price | *Lo compré **por** cien pesos.* (I bought it for a hundred pesos.) |
| thanks | *Gracias **por** todo.* (Thanks for everything.) |
| means | *Mándamelo **por** correo.* (Send it to me by mail.) |
| through, along | *Pasamos **por** el parque.* (We went through the park.) |
| per | *dos veces **por** semana* (twice a week) |
| on behalf of | *Firma **por** mí.* (Sign for me, in my place.) |

In Mexico, *ir por* and *pasar por* also mean going to get someone or something: *Voy **por** las tortillas.* (I'm going to get the tortillas.) *Paso **por** ti a las ocho.* (I'll pick you up at eight.)

## Same sentence, two meanings

- *Lo hago **por** ti.* (I do it because of you, for your sake.)
- *Lo hago **para** ti.* (I'm making it for you. You'll get it.)
- *¿**Por** qué lo compraste?* (Why did you buy it? What was the reason?)
- *¿**Para** qué lo compraste?* (What did you buy it for? What will you do with it?)

## Ready-made phrases

*por favor* (please), *por fin* (at last), *por ejemplo* (for example), *por cierto* (by the way), *por lo menos* (at least), *por si acaso* (just in case), *para siempre* (forever), *para llevar* (to go, as at a food stand).

*¿**Para** llevar o **para** comer aquí?* (To go, or for here?)

## And "for three hours"?

Neither, as a rule. For how long something lasted, Spanish puts the time alone or uses *durante*: *Estudié **tres horas**.* (I studied for three hours.) "Estudié para tres horas" is one of the most common mistakes. In the same way, "in the morning" is usually *en la mañana* in Mexico, not *por la mañana*.

Also avoid "esperar para" and "buscar por". These verbs already contain "for": *Espero el metro. Busco trabajo.*

If you look **forward** to a goal, a person or a date, it's *para*. If you look **back** at a reason or name a price, a path or a means, it's *por*. When in doubt, ask the sentence *¿para qué?* or *¿por qué?* and use the word that fits.
`,
  },
  {
    title: 'Comparing things',
    level: 'Intermediate',
    introduction:
      'Compare prices, cities and siblings with más que, menos que and tan como, and say what is the best taco stand in town.',
    content: `# Comparisons

*¿Cuál es **mejor**, ir en avión o en camión?* (What's better, going by plane or by bus?) *El avión es **más rápido**, pero el camión es **más barato**.* Spanish adjectives have no ending like "-er". You put **más** (more) or **menos** (less) in front.

## More than, less than, as ... as

| Pattern | Example |
| --- | --- |
| **más ... que** | *Monterrey es **más** caluroso **que** Toluca.* (Monterrey is hotter than Toluca.) |
| **menos ... que** | *Hoy hay **menos** gente **que** ayer.* (There are fewer people today than yesterday.) |
| **tan ... como** | *Soy **tan** alto **como** mi papá.* (I'm as tall as my dad.) |
| **tanto ... como** | *No tengo **tanto** tiempo **como** tú.* (I don't have as much time as you.) |

*Tan* goes with adjectives and adverbs. *Tanto* goes with nouns and agrees with them: *tanta paciencia, tantos amigos, tantas cosas*. After a verb it stays *tanto*: *No trabajo **tanto como** ella.* (I don't work as much as she does.)

Before a number, "than" is **de**: *Cuesta **más de** mil pesos.* (It costs more than a thousand pesos.)

## Four that don't need más

| Plain | Comparative | Use |
| --- | --- | --- |
| *bueno, bien* | **mejor** | better |
| *malo, mal* | **peor** | worse |
| *grande, viejo* | **mayor** | older (people) |
| *chico, joven* | **menor** | younger (people) |

- *Mi hermana **mayor** vive en Los Ángeles.* (My older sister lives in Los Angeles.)
- *Este taco está **mejor** que el otro.* (This taco is better than the other one.)

For the size of things, say *más grande* and *más chico*. "Más mejor" is like "more better": you may hear it as a joke.

## The most, the best

Put the article before the noun, and the comparison after it. "In" becomes **de**:

- *la ciudad **más grande del** país* (the biggest city in the country)
- *el restaurante **menos caro de** la colonia* (the least expensive restaurant in the neighborhood)
- ***los mejores** tacos **de** Guadalajara* (the best tacos in Guadalajara)

*Mejor* and *peor* usually stand before the noun.

If you only want to say "extremely", add **-ísimo**: *carísimo* (really expensive), *buenísima* (really good), *riquísimo* (delicious; note the *qu*).

## Comparing at the market

- *¿Estos mangos están **más dulces que** aquellos?* (Are these mangoes sweeter than those?)
- *Son **igual de** dulces, pero aquellos están **más maduros**.* (They're equally sweet, but those are riper.)
- *¿Y **cuáles** son **los más baratos**?* (And which are the cheapest?)
- ***Entre más** lleve, **menos** paga.* (The more you buy, the less you pay.)

The last pattern, *entre más ... más* or *menos*, is the everyday Mexican way to say "the more ... the more". In formal writing it is *cuanto más ... más*.

## Mistakes to watch

1. "Más alto **de** mí". A person needs *que*: *más alto **que yo***. And it's *yo*, not "mí".
2. "Tan ... que" for "as ... as". *Tan cansado **que** me dormí* means "so tired **that** I fell asleep".
3. "El más grande **en** el mundo". Say ***del** mundo*.

To sum up: *más que, menos que, tan como, tanto como*; *mejor* and *peor* without *más*; and *de* for numbers and for "in the world".
`,
  },
  {
    title: 'Commands for friends',
    level: 'Intermediate',
    introduction:
      'Give directions, advice and quick requests to people you call tú. The positive command is easy, the negative one borrows other forms, and the pronouns change places.',
    content: `# Commands with tú

A command isn't necessarily bossy. *Pásame la sal* is what any friend says at the table. You need these forms for recipes, directions and good advice.

## Do it!

For nearly every verb, take the *él* form of the present: *habla, come, abre, cierra, duerme*.

- ***Mira** esto.* (Look at this.)
- ***Sigue** derecho y **da** vuelta a la izquierda.* (Go straight and turn left.)
- ***Prueba** el pozole.* (Try the pozole.)

Eight short verbs go their own way:

| Verb | Command | Example |
| --- | --- | --- |
| *decir* | **di** | *Di la verdad.* (Tell the truth.) |
| *hacer* | **haz** | *Haz la tarea.* (Do your homework.) |
| *ir* | **ve** | *Ve por pan.* (Go get some bread.) |
| *poner* | **pon** | *Pon la mesa.* (Set the table.) |
| *salir* | **sal** | *Sal de ahí.* (Get out of there.) |
| *ser* | **sé** | *Sé amable.* (Be kind.) |
| *tener* | **ten** | *Ten cuidado.* (Be careful.) |
| *venir* | **ven** | *Ven acá.* (Come here.) |

## Don't do it!

The negative command needs a new form. Start from *yo*, drop the *-o*, and switch the vowel: *-ar* verbs take **-es**, the others take **-as**.

| yo | Don't |
| --- | --- |
| *hablo* | *no habl**es*** |
| *como* | *no com**as*** |
| *digo* | *no dig**as*** |
| *pongo* | *no pong**as*** |
| *llego* | *no llegu**es*** |

Four verbs can't be built that way: *no **seas*** (be), *no **vayas*** (go), *no **estés*** (be), *no **des*** (give).

- *No **seas** malo.* (Don't be mean. In Mexico it also means "Oh, please, do me the favor.")
- *No **manejes** si tomaste.* (Don't drive if you've been drinking.)

## Pronouns switch sides

They hang on the **end** of a positive command and stand **before** the verb in a negative one.

| Do | Don't |
| --- | --- |
| *Dime.* (Tell me.) | *No **me** digas.* (Don't tell me. Also: You don't say!) |
| *Siéntate.* (Sit down.) | *No **te** sientes ahí.* (Don't sit there.) |
| *Cómpralo.* (Buy it.) | *No **lo** compres.* (Don't buy it.) |
| *Dámelas.* (Give them to me.) | *No **me las** des.* (Don't give them to me.) |

When the word grows, the stress stays put, so write the accent: *compra, cómpralo*. *Irse* gives ***vete*** (leave) and *no te vayas* (don't leave).

## How to sound friendly

Mexicans often wrap a command in something soft:

- ***Porfa**, pásame la salsa.* (Please pass me the salsa.)
- ***Ayúdame tantito**.* (Give me a hand for a second.)
- A question does it as well: *¿Me pasas la salsa?* (Will you pass me the salsa?)

## Typical errors

- Saying no with the positive form: "No habla" means "He doesn't speak". You want *No **hables***.
- Using the dictionary form: "Venir aquí" sounds like a robot.
- Writing "ves" for "go": it's ***ve***.

In short: positive like *él habla*, eight short exceptions, negative with the opposite vowel. Pronouns follow a yes and come before a no.
`,
  },
  {
    title: 'Polite commands',
    level: 'Intermediate',
    introduction:
      'Signs, officials, waiters and hosts speak to you in the usted form. One pattern gives you the commands for usted and ustedes, both positive and negative.',
    content: `# Commands with usted and ustedes

Walk through a Mexican town and you'll meet these forms on every door: ***Jale*** (pull), ***Empuje*** (push), ***Pase*** (come in), ***No fume*** (don't smoke), ***Espere** su turno* (wait your turn).

## One pattern for yes and no

Take the *yo* form, drop the *-o*, and switch the vowel: *-ar* verbs get an **e**, *-er* and *-ir* verbs an **a**. For *ustedes*, add **-n**.

| Verb | yo | usted | ustedes |
| --- | --- | --- | --- |
| *pasar* (to come in) | *paso* | *pas**e*** | *pas**en*** |
| *leer* (to read) | *leo* | *le**a*** | *le**an*** |
| *abrir* (to open) | *abro* | *abr**a*** | *abr**an*** |
| *cerrar* (to close) | *cierro* | *cierr**e*** | *cierr**en*** |
| *hacer* (to do) | *hago* | *hag**a*** | *hag**an*** |
| *venir* (to come) | *vengo* | *veng**a*** | *veng**an*** |

For "don't", simply put *no* in front: *no pase, no abran*. That's simpler than with *tú*, where the two differ.

Watch the spelling that protects the sound: *buscar, busque; pagar, pague; empezar, empiece*.

Five irregular verbs:

| Verb | usted | ustedes |
| --- | --- | --- |
| *ir* | **vaya** | **vayan** |
| *ser* | **sea** | **sean** |
| *estar* | **esté** | **estén** |
| *dar* | **dé** | **den** |
| *saber* | **sepa** | **sepan** |

## All groups are ustedes

To your own children, your friends or your students you use the same plural: *Niños, **vengan** a comer.* (Kids, come and eat.) *¡**Cuídense** mucho!* (Take good care, all of you!)

## Pronouns

As with *tú*, they follow a positive command and precede a negative one:

- ***Siéntese**, por favor.* (Please sit down.)
- ***Dígame**.* (Yes? How can I help you?)
- ***No se preocupe**.* (Don't worry.)
- ***Pónganse** el cinturón.* (Put your seat belts on, everyone.)

You may hear an extra *-n*, as in "siéntensen". The correct form is ***siéntense***.

## What a visitor hears and says

1. ***Pásele**, ¿qué va a llevar?* (Come in, what would you like?) Market vendors love this *-le*.
2. ***Disculpe**, ¿está ocupado?* (Excuse me, is this taken?)
3. ***Siga** derecho dos cuadras y **dé** vuelta a la derecha.* (Go straight for two blocks and turn right.)
4. ***Permítame** un momento.* (One moment, please.)
5. ***No deje** sus cosas en el coche.* (Don't leave your things in the car.)

## How polite is it?

The usted form is respectful, but it's still a command. When you want a favor from a stranger, a question is kinder: *¿Me **puede** ayudar?* or *¿Me **podría** decir la hora?* (Could you tell me the time?) The command is perfect when you **offer** something: *Pase, siéntese, tome un café.*

## Mixing by accident

Learners often begin with *usted* and slip into *tú*: "Señora, siéntate." Pick one and keep it through all verbs and pronouns: ***siéntese, su** bolsa, **le** ayudo*.

The recipe once more: *yo* form, opposite vowel, *-n* for several people. Learn *vaya, sea, esté, dé, sepa* by heart. The same forms will soon serve you again, for they are the present subjunctive.
`,
  },
  {
    title: 'The future tense',
    level: 'Intermediate',
    introduction:
      'Mexicans plan with voy a, so what is the future tense for? For promises, forecasts and formal texts, and above all for guessing about the present.',
    content: `# The future tense

You can already talk about tomorrow with *voy a llamar*. The one-word future, *llamaré*, is rarer in conversation. But you'll read it daily, and it has a use that no other form covers so neatly: **guessing**.

## Forms

Keep the whole dictionary form and add an ending. All three groups of verbs share one set.

| Person | Ending | *llegar* | *ser* |
| --- | --- | --- | --- |
| yo | -é | *llegar**é*** | *ser**é*** |
| tú | -ás | *llegar**ás*** | *ser**ás*** |
| él, ella, usted | -á | *llegar**á*** | *ser**á*** |
| nosotros | -emos | *llegar**emos*** | *ser**emos*** |
| ellos, ellas, ustedes | -án | *llegar**án*** | *ser**án*** |

Twelve common verbs shorten or change their stem. The endings stay the same.

| Change | Verbs |
| --- | --- |
| vowel drops out | *poder, **podr**é; saber, **sabr**é; haber, **habr**é; querer, **querr**é; caber, **cabr**é* |
| vowel becomes d | *tener, **tendr**é; poner, **pondr**é; venir, **vendr**é; salir, **saldr**é; valer, **valdr**é* |
| short stem | *hacer, **har**é; decir, **dir**é* |

The future of *hay* is **habrá**: *Mañana **habrá** lluvias fuertes.* (There will be heavy rain tomorrow.)

## I wonder, probably, must be

This is the future that Mexicans use in conversation. It isn't about the future at all, but about something you don't know **now**:

- *¿Dónde **estará** Memo?* (Where can Memo be? I wonder where Memo is.)
- ***Estará** en el tráfico.* (He's probably stuck in traffic.)
- *¿Qué hora **será**?* (I wonder what time it is.)
- *¿Quién **será**?* (Who could that be? You say it when the doorbell rings.)

An answer with *ha de* is even more common in Mexico: ***Ha de estar** dormido.* (He must be asleep.)

## Promises, forecasts, rules

- *Te **llamaré** en cuanto llegue, lo prometo.* (I'll call you as soon as I arrive, I promise.)
- *El presidente **viajará** a Colombia.* (The president will travel to Colombia.) That's the style of the news.
- *Los alumnos **presentarán** su credencial.* (Students will show their ID card.)

## Three ways to say the same thing

| Form | Example | Feel |
| --- | --- | --- |
| present | *Mañana **salgo** a las cinco.* | fixed, in the calendar |
| ir a | ***Voy a salir** temprano.* | a plan, everyday speech |
| future | ***Saldré** adelante.* (I'll get through this.) | solemn, determined |

If you use *saldré* for every errand, you'll be understood, but you'll sound a bit like an announcement.

## "Will" isn't always future

Check what the English word is doing:

1. An offer: "I'll help you." *Te **ayudo**.*
2. A request: "Will you close the door?" *¿**Cierras** la puerta?*
3. A refusal: "He won't listen." *No **quiere** escuchar.*

Lean on the last syllable, too. *Llegará* is the future, while *llegara*, with a weak ending, is another form altogether.

Infinitive plus *-é, -ás, -á, -emos, -án*, with a dozen short stems. Plan with *voy a*, guess with *estará* and *será*, and save the rest for promises and headlines.
`,
  },
  {
    title: 'The conditional',
    level: 'Intermediate',
    introduction:
      'Ask politely, give advice and imagine another life. If you know the stems of the future tense, you only need the endings in -ía.',
    content: `# The conditional

***Me gustaría** vivir cerca del mar.* (I'd like to live near the ocean.) ***Tendría** un perro y **trabajaría** menos.* (I'd have a dog and work less.) Nothing of this is real, but it's pleasant to imagine, and Spanish needs only one verb form for it.

## Forms

Future stem plus the endings you know from *comía*:

| Person | *viajar* | *poder* | *hacer* |
| --- | --- | --- | --- |
| yo | viajar**ía** | podr**ía** | har**ía** |
| tú | viajar**ías** | podr**ías** | har**ías** |
| él, ella, usted | viajar**ía** | podr**ía** | har**ía** |
| nosotros | viajar**íamos** | podr**íamos** | har**íamos** |
| ellos, ellas, ustedes | viajar**ían** | podr**ían** | har**ían** |

The irregular stems are those of the future: *tendría, vendría, saldría, pondría, sabría, querría, diría, habría*.

Don't mix it up with the imperfect. *Comía* is "I was eating", *come**r**ía* is "I would eat". The **r** of the infinitive makes the difference.

## Polite requests

The conditional takes the edge off a question. Here it is on a scale:

| Spanish | Tone |
| --- | --- |
| *¿Me ayudas?* | to a friend |
| *¿Me puede ayudar?* | polite |
| *¿Me **podría** ayudar?* | very polite |
| *¿**Sería** tan amable de ayudarme?* | formal, in an office or a letter |

For "I'd like" at a counter, *quisiera* and *me gustaría* are more usual than *querría*.

## Advice

- ***Deberías** descansar.* (You should rest.)
- ***Yo que tú**, **hablaría** con ella.* (If I were you, I'd talk to her.)
- ***Yo no lo haría**.* (I wouldn't do it.)
- *¿Tú qué **harías**?* (What would you do?)

*Yo que tú* is a gift to learners: a whole "if I were you" in three words, without any difficult verb form.

## What someone said would happen

When you look at the future from a point in the past, *will* turns into *would* in both languages:

- *Dijo que **llegaría** a las ocho.* (He said he would arrive at eight.)
- *Pensé que **sería** más fácil.* (I thought it would be easier.)

In speech *iba a* is at least as common: *Dijo que **iba a llegar** a las ocho.*

## Guessing about the past

As the future guesses about now, the conditional guesses about then:

- ***Serían** las tres cuando tembló.* (It must have been around three when the earthquake hit.)
- ***Tendría** unos veinte años.* (She was probably about twenty.)

## When would isn't the conditional

1. A habit in the past: "We would visit them every Sunday." *Los **visitábamos** todos los domingos.*
2. A refusal: "The car wouldn't start." *El coche no **quiso** arrancar.*
3. After *si*: "If I had time, I'd go." The *si* part needs a special form, *si tuviera*; only the second half takes the conditional: ***iría***.

And "could" needs a look, too. "I could swim when I was four" is a real ability in the past: *Sabía nadar a los cuatro años*. "I could help you tomorrow" is a possibility: ***Podría** ayudarte mañana*.

Future stem plus *-ía*. Use it to be polite, to give advice, to imagine, and to report what somebody expected.
`,
  },
];
