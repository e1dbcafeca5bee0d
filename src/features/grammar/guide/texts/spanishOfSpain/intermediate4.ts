/*
 * Supplies eight intermediate lessons on Spanish grammar as plain data, with no logic of its own.
 * Seven of them build up the present subjunctive, from its forms through wishes, reactions, doubt,
 * time and purpose to imagined people and things; the lesson on relative clauses comes just before
 * the last one, which relies on such clauses. Each entry pairs a short plain-text introduction
 * with a long Markdown body held in a template literal. The import is type-only, so it is erased
 * on compilation and serves just to check the shape of the entries.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Array order carries meaning, because the prose refers to its neighbours: the first lesson
 * promises that "the next topics" take the uses one by one, the third says "just as with wishes",
 * and the sixth opens by contrasting itself with *cuando* from the fifth. Moving an entry means
 * rewording those links. Body text stays flush left since indentation would become part of the
 * string, and four spaces can turn Markdown into a code block. A backtick or a dollar sign with an
 * opening brace needs escaping there. Italic forms before an arrow are deliberate learner errors,
 * with the bold correction after it, so leave their spelling alone.
 */
export const intermediate4: GrammarTopic[] = [
  {
    title: 'Present subjunctive',
    level: 'Intermediate',
    introduction:
      'The subjunctive is not a tense but a way of looking at things: wished for, doubted, not yet real. Meet the idea and learn to build the forms from what you know.',
    content: `# The present subjunctive: forms

*Vienes a la fiesta* states a fact: you're coming to the party. *Quiero que vengas a la fiesta* (I want you to come to the party) doesn't. Your coming is only a wish in my head, and Spanish shows that in the verb.

## Where it lives

The subjunctive hardly ever stands alone. You find it after **que** or another linking word, when the first part of the sentence is a wish, a feeling, a doubt or a plan. The next topics take these one by one. First, you need the forms.

## Swap the vowels

Verbs in **-ar** take **e**, verbs in **-er** and **-ir** take **a**.

| Person | hablar | comer | vivir |
| --- | --- | --- | --- |
| yo | habl**e** | com**a** | viv**a** |
| tú | habl**es** | com**as** | viv**as** |
| él, ella, usted | habl**e** | com**a** | viv**a** |
| nosotros | habl**emos** | com**amos** | viv**amos** |
| vosotros | habl**éis** | com**áis** | viv**áis** |
| ellos, ustedes | habl**en** | com**an** | viv**an** |

You know many of these from *no hables* and *pase usted*.

## Irregular *yo*, irregular everywhere

Begin with the *yo* form of the present and drop the **-o**. The stem stays in all six persons.

- *tengo → tenga, tengas, tenga, tengamos, tengáis, tengan*
- *hago → haga*, *salgo → salga*, *conozco → conozca*, *digo → diga*

## Stem-changing verbs

| Type | yo | nosotros | vosotros |
| --- | --- | --- | --- |
| cerrar, volver (-ar, -er) | cierre, vuelva | cerremos, volvamos | cerréis, volváis |
| sentir, dormir (-ir) | sienta, duerma | s**i**ntamos, d**u**rmamos | s**i**ntáis, d**u**rmáis |
| pedir (-ir) | pida | pidamos | pidáis |

With *-ar* and *-er*, *nosotros* and *vosotros* keep the plain vowel, as always. With *-ir*, they take **i** or **u**.

## Six that go their own way

| Verb | yo | tú | nosotros | vosotros |
| --- | --- | --- | --- | --- |
| ser | sea | seas | seamos | seáis |
| estar | esté | estés | estemos | estéis |
| ir | vaya | vayas | vayamos | vayáis |
| saber | sepa | sepas | sepamos | sepáis |
| dar | dé | des | demos | deis |
| haber | haya | hayas | hayamos | hayáis |

*Haya* also stands for *hay*: *Espero que haya sitio* (I hope there's room).

## First sentences

- *Espero que estés bien.* (I hope you're well.)
- *Que tengáis buen viaje.* (Have a good trip, all of you.)
- *Quizá llueva.* (Maybe it will rain.)

## Pitfalls

- *conozce, haza* → **conozca, haga**
- *busce, page* → **busque, pague**, as the sound must stay.
- *dormamos* → **durmamos**

To sum up: start at *yo*, remove the **-o**, put in the opposite vowel. If you can say *no vengas* to a friend, you can already build nearly every form on this page.
`,
  },
  {
    title: 'Wishes and requests',
    level: 'Intermediate',
    introduction:
      'I want you to help me needs que and the subjunctive in Spanish. Learn the pattern for wishes, requests, permission and good wishes of every kind.',
    content: `# Wanting something from others

English says *I want **you to come***. Word for word, that is impossible in Spanish. You need two full sentences joined by **que**: *Quiero **que vengas**.*

## One person or two?

This is the whole rule:

- The **same** person wants and acts: infinitive. *Quiero ir.* (I want to go.)
- **Different** people: **que** and the subjunctive. *Quiero que vayas tú.* (I want you to go.)

| Same person | Two persons |
| --- | --- |
| Prefiero pagar yo. (I'd rather pay.) | Prefiero que pagues tú. (I'd rather you paid.) |
| Esperamos llegar pronto. (We hope to arrive early.) | Esperamos que lleguéis pronto. (We hope you all arrive early.) |
| ¿Quieres abrir la ventana? (Do you want to open the window?) | ¿Quieres que abra la ventana? (Do you want me to open the window?) |

The last sentence on the right is worth learning by heart. *¿Quieres que...?* offers help: *¿Quieres que te ayude?* (Do you want me to help you?) *¿Queréis que lleve algo?* (Do you want me to bring anything?)

## Verbs that ask, allow and advise

| Verb | Example |
| --- | --- |
| pedir (to ask) | Te pido que me escuches. (I'm asking you to listen to me.) |
| decir (to tell to) | Dile que venga. (Tell her to come.) |
| aconsejar, recomendar | Os recomiendo que probéis el pulpo. (I recommend you try the octopus.) |
| dejar (to let) | No me dejan que fume aquí. (They don't let me smoke here.) |
| necesitar (to need) | Necesito que me firmes esto. (I need you to sign this for me.) |

*Decir* has two faces. If it passes on a fact, there is no subjunctive: *Dice que **viene*** (She says she's coming). If it passes on an order, there is: *Dice que **vengas*** (She says you should come).

## Ojalá

**Ojalá** goes back to Arabic and expresses a strong hope. It takes the subjunctive, with or without *que*.

- *Ojalá haga bueno mañana.* (I hope the weather is nice tomorrow.)
- *Ojalá ganemos.* (Let's hope we win.)

## Que...!

A wish for somebody else can begin with **que** alone. Spaniards do it all day.

| Spanish | When |
| --- | --- |
| Que te mejores. | to someone who is sick |
| Que aproveche. | before or during a meal |
| Que descanséis. | good night, to several |
| Que lo pases bien. | have fun |
| Que tengas suerte. | good luck |

Walk past strangers who are eating in a small Spanish restaurant, and a quiet *Que aproveche* will earn you smiles.

## What English does to you

- *Quiero tú venir* or *Te quiero venir* → **Quiero que vengas.**
- *Quiero que yo voy* → **Quiero ir.**
- *Espero que vienes* → **Espero que vengas.**

So count the people. With one, use the infinitive. With two, put **que** between them and let the second verb change its vowel.
`,
  },
  {
    title: 'Feelings and opinions',
    level: 'Intermediate',
    introduction:
      'React to what happens: be glad, sorry or surprised, and call things important, strange or a shame. After these openings, the second verb is in the subjunctive.',
    content: `# Reacting to things

*Estás aquí* (You're here) is news. *Me alegro de que estés aquí* (I'm glad you're here) isn't: we both know where you are. What counts is my feeling about it. Spanish puts the fact itself into the subjunctive, since it is no longer what I want to tell you.

## Feelings

| Opening | Example |
| --- | --- |
| me alegro de que | Me alegro de que os guste. (I'm glad you all like it.) |
| siento que | Siento que no puedas venir. (I'm sorry you can't come.) |
| me molesta que | Me molesta que fumen aquí. (It bothers me that people smoke here.) |
| me sorprende que | Me sorprende que esté abierto. (I'm surprised that it's open.) |
| tengo miedo de que | Tengo miedo de que se caiga. (I'm afraid he'll fall.) |
| me gusta que | Me gusta que haya mercado. (I like it that there's a market.) |

If you react to your own actions, use the infinitive, just as with wishes: *Me alegro de verte* (I'm glad to see you). *Siento llegar tarde* (I'm sorry I'm late).

## Judgments with *es*

**Es + adjective or noun + que** gives your view of a situation.

- *Es importante que descanses.* (It's important that you rest.)
- *Es normal que tengáis dudas.* (It's normal that you have questions.)
- *Es una pena que cierren el cine.* (It's a shame they're closing the movie theater.)
- *Es mejor que reservemos.* (We'd better book.)
- *Está bien que lo digas.* (It's good that you say so.)

Without a particular person, the infinitive is enough: *Es importante descansar* (It's important to rest).

## Facts remain facts

If the opening says that something is **true**, you are informing, not reacting. Then there is no subjunctive.

| States a fact: indicative | Reacts: subjunctive |
| --- | --- |
| Es verdad que es caro. | Es lógico que sea caro. |
| Está claro que no viene. | Es raro que no venga. |
| Es evidente que lo sabe. | Es bueno que lo sepa. |

When you deny the truth, it changes sides: *No es verdad que sea caro* (It isn't true that it's expensive).

## Something that has already happened

For a past event, use **haya** and a participle.

- *Siento que hayas perdido el vuelo.* (I'm sorry you missed your flight.)
- *¡Qué bien que hayáis venido!* (How nice that you all came!)

*Qué* with a comment works like the openings above: *Qué raro que no conteste* (How odd that he isn't answering).

## Errors to hunt for

- *Me alegro que estás bien* → **Me alegro de que estés bien.**
- *Es importante que tú descansar* → **Es importante que descanses.**
- *Es verdad que tenga razón* → **Es verdad que tiene razón.**

The question is what your sentence is about. If it delivers a **fact**, keep the normal form. If it delivers your **smile, your sigh or your verdict**, the fact steps back into the subjunctive.
`,
  },
  {
    title: 'Certain or not?',
    level: 'Intermediate',
    introduction:
      'Believing takes the normal verb form, not believing takes the subjunctive. Learn to express doubt and probability, and what to do after quizá, a lo mejor and seguro que.',
    content: `# Believing, doubting, denying

- *Creo que **está** en casa.* (I think she's home.)
- *No creo que **esté** en casa.* (I don't think she's home.)

In the first sentence, I commit myself. I may be wrong, but I am telling you where I believe she is. In the second, I refuse to say that it is so, and the verb follows my hesitation.

## Two columns

| I say it is so: indicative | I don't say it is so: subjunctive |
| --- | --- |
| creo que viene | no creo que venga |
| pienso que es tarde | no pienso que sea tarde |
| me parece que llueve | no me parece que llueva |
| estoy seguro de que lo sabe | no estoy seguro de que lo sepa |
| no dudo que tiene razón | dudo que tenga razón |
| es cierto que funciona | no es cierto que funcione |

Note the fifth line. *Dudar* turns everything around, because not doubting is a kind of believing. After *no dudo que* you will also hear the subjunctive, and it is correct.

In **questions**, both are possible. *¿Crees que es caro?* simply asks for your opinion, and this is the one you need every day.

## Maybe, in many shades

| Word | Verb form | Example |
| --- | --- | --- |
| **a lo mejor** | indicative | A lo mejor voy en tren. (Maybe I'll go by train.) |
| **seguro que** | indicative | Seguro que te gusta. (I'm sure you'll like it.) |
| **quizá, quizás, tal vez** | either, often subjunctive | Quizá vayamos a Ronda. (Perhaps we'll go to Ronda.) |
| **puede que** | subjunctive | Puede que nieve. (It may snow.) |
| **es posible que** | subjunctive | Es posible que llegue tarde. (I might be late.) |
| **es probable que** | subjunctive | Es probable que suban los precios. (Prices will probably go up.) |

The friendliest of them for beginners is **a lo mejor**, since nothing changes after it. It is also the one you will hear most in conversation.

Placed after the verb, *quizá* no longer touches it: *Vamos a Ronda, quizá* (We're going to Ronda, perhaps).

## Discussing an apartment

- *Creo que este piso es perfecto.* (I think this apartment is perfect.)
- *No creo que sea tan barato como dicen.* (I don't think it's as cheap as they say.)
- *Puede que haya gastos de comunidad.* (There may be building fees.)
- *Seguro que los hay.* (I'm sure there are.)

## Typical mistakes

- *Creo que sea bueno* → **Creo que es bueno.** Italian does it that way, Spanish doesn't.
- *No creo que es verdad* → **No creo que sea verdad.**
- *A lo mejor vaya* → **A lo mejor voy.**
- *Puede ser que viene* → **Puede que venga.**

Take it as a matter of courage. If you stand up for what you say, even with *I think*, stay in the indicative. Once you say **no creo** or **dudo**, let the subjunctive share your doubt.
`,
  },
  {
    title: 'Cuando llegues',
    level: 'Intermediate',
    introduction:
      'When I arrive sounds like a present, but it speaks of the future. After cuando, en cuanto and hasta que, Spanish marks such moments with the subjunctive.',
    content: `# When, as soon as, until

*Cuando llego a casa, me quito los zapatos.* (When I get home, I take off my shoes.) That happens every day.

*Cuando **llegue** a casa, te llamaré.* (When I get home, I'll call you.) That has not happened yet.

English uses *get* in both. Spanish separates what you know from experience and what still lies ahead.

| Time | Verb after cuando | Example |
| --- | --- | --- |
| habit | present | Cuando llueve, cojo el bus. (When it rains, I take the bus.) |
| past | past tense | Cuando llovió, cogimos el bus. (When it rained, we took the bus.) |
| future | **subjunctive** | Cuando llueva, cogeremos el bus. (When it rains, we'll take the bus.) |

## More words of the same kind

- **en cuanto** (as soon as): *En cuanto sepa algo, os aviso.* (As soon as I know something, I'll let you all know.)
- **hasta que** (until): *No salimos hasta que pare de llover.* (We won't go out until it stops raining.)
- **mientras** (as long as): *Mientras viva aquí, no compraré coche.* (As long as I live here, I won't buy a car.)
- **cada vez que** (whenever): *Llámame cada vez que me necesites.* (Call me whenever you need me.)
- **después de que** (after): *Hablamos después de que cenen los niños.* (We'll talk after the kids have had dinner.)

## Before is different

**Antes de que** always takes the subjunctive, even in the past. Before something happens, it is by definition not real yet.

- *Vámonos antes de que cierren.* (Let's go before they close.)

If the person is the same, use *antes de, después de* and *hasta* with the infinitive: *Antes de salir, apaga la luz* (Before you leave, turn off the light).

## What stands in the main part?

Anything that points to the future will do:

| Main verb | Example |
| --- | --- |
| future | Cuando vuelvas, cenaremos. |
| voy a | Voy a descansar cuando termine. |
| present | Te llamo cuando salga. |
| command | Llámame cuando llegues. |

*Llámame cuando llegues* (Call me when you get there) is the sentence with which half of Spain says goodbye to the other half.

## Questions are not affected

In *¿cuándo?* with an accent, there is no subjunctive: *¿Cuándo llegas?* (When are you arriving?) *No sé cuándo llegará* (I don't know when he'll arrive).

## Slips that come from English

- *Cuando llegaré, te llamo* → **Cuando llegue, te llamo.**
- *Cuando llego mañana* → **Cuando llegue mañana.**
- *Antes de que cierran* → **antes de que cierren**
- *Si llegue tarde* → **Si llego tarde.** *If* does not follow this rule.

A simple check: add *tomorrow* to the part with **cuando**. If it still makes sense, you are talking about the future, and the verb belongs in the subjunctive.
`,
  },
  {
    title: 'Para que, sin que',
    level: 'Intermediate',
    introduction:
      'Say what something is for, what must not happen and under which condition you agree. These linking words always take the subjunctive, so there is nothing to decide.',
    content: `# Linking words with a fixed partner

With *cuando* you have to think. With the words in this topic you don't: they speak of aims and conditions, never of facts, and the subjunctive follows every time.

| Linking word | Meaning | Example |
| --- | --- | --- |
| **para que** | so that | Te lo explico para que lo entiendas. (I'm explaining it so that you understand.) |
| **sin que** | without | Salió sin que la viéramos. (She left without us seeing her.) |
| **a menos que** | unless | Iremos, a menos que llueva. (We'll go, unless it rains.) |
| **con tal de que** | as long as | Ven cuando quieras, con tal de que avises. (Come whenever you like, as long as you let me know.) |
| **siempre que** | provided that | Te dejo el coche, siempre que lo cuides. (I'll lend you the car, provided you take care of it.) |
| **en caso de que** | in case | Llévate la llave en caso de que no estemos. (Take the key in case we aren't in.) |

The second example has *viéramos*, a past subjunctive, because the sentence is in the past. You will learn that form soon.

## One person or two, once again

If nobody new appears after the linking word, drop **que** and use the infinitive.

| Same person | Two persons |
| --- | --- |
| Ahorro para viajar. (I'm saving up to travel.) | Ahorro para que viajen mis hijos. (I'm saving so that my children can travel.) |
| Se fue sin pagar. (He left without paying.) | Se fue sin que pagáramos. (He left without us paying.) |

## So that with a command

After a command, Spaniards often shorten *para que* to a simple **que**: *Ven, que te vea* (Come here, so that I can see you).

In the question **¿para qué?**, the accent shows that it is something else: *¿Para qué quieres un taladro?* (What do you want a drill for?)

## Two meanings of *siempre que*

- With the subjunctive, it is a condition: *Siempre que **tengas** tiempo* (provided you have time).
- With the indicative, it is *every time*: *Siempre que **voy** a Cádiz, como pescado* (Every time I go to Cadiz, I eat fish).

## In case

For everyday *in case*, most people prefer **por si**, which takes the indicative: *Coge el paraguas por si llueve* (Take the umbrella in case it rains). It is shorter and easier.

## Sharing an apartment

*Te alquilo la habitación con tal de que no fumes. Dejo aquí el teléfono de la casera para que la llames si hay algún problema.* (I'll rent you the room as long as you don't smoke. I'm leaving the landlady's number here so that you can call her if there's any problem.)

## Points to check

- *para que entiendes* → **para que entiendas**
- *para tú entender* → **para que entiendas**
- *sin que decir nada* → **sin decir nada**
- *a menos que no llueva*, if you mean *unless it rains* → **a menos que llueva**

This group is restful: learn the six words, and the verb form comes along free of charge. Only ask whether there is a second person, as otherwise the infinitive is all you need.
`,
  },
  {
    title: 'Relative clauses',
    level: 'Intermediate',
    introduction:
      'Join two sentences about the same person or thing: the friend who lives in León, the bar where we met, what I like. Learn the links and where prepositions go.',
    content: `# Relative clauses

*Tengo una amiga. La amiga vive en León.* Two sentences for a small thought. Join them, and you get *Tengo una amiga **que** vive en León* (I have a friend who lives in León).

## Que does most of the work

It stands for people and things, for *who, which* and *that*.

- *El tren que sale a las seis va lleno.* (The train that leaves at six is full.)
- *La chica que canta es mi vecina.* (The girl who is singing is my neighbor.)
- *El libro que me dejaste es buenísimo.* (The book you lent me is excellent.)

In the last sentence, English has no linking word at all. In Spanish, **que** can never be left out.

## With a preposition

The preposition comes first, followed by the article and **que**.

| Spanish | English |
| --- | --- |
| la empresa **en la que** trabajo | the company I work for |
| los amigos **con los que** viajo | the friends I travel with |
| el problema **del que** te hablé | the problem I told you about |
| la chica **a la que** conocí ayer | the girl I met yesterday |

The article agrees with the person or thing. For people you may also use **quien** or **quienes**: *la chica con quien vivo* (the girl I live with).

## Where, how, whose

- **donde** for places: *El bar donde nos conocimos ya no existe.* (The bar where we met no longer exists.)
- **como** for ways: *Me gusta la manera como lo explicas.* (I like the way you explain it.) *La forma en que* is just as good.
- **cuyo** for *whose*, mainly in writing. It agrees with what is owned: *un pueblo cuyas calles son muy estrechas* (a village whose streets are very narrow).

None of these has an accent, as they are not questions.

## Lo que: the thing that

When there is no noun to refer to, *what* is **lo que**.

- *Lo que más me gusta es la luz.* (What I like most is the light.)
- *No entiendo lo que dices.* (I don't understand what you're saying.)
- *Haz lo que quieras.* (Do what you want.)

In a similar way, **lo** and an adjective make *the ... thing*: *Lo bueno es que está cerca* (The good thing is that it's close).

**El que, la que, los que** mean *the one that, those who*: *Mi maleta es la que está rota* (My suitcase is the broken one).

## Commas matter

| Sentence | Meaning |
| --- | --- |
| Los vecinos que tienen perro se quejan. | Only the neighbors with a dog complain. |
| Los vecinos, que tienen perro, se quejan. | All of them complain, and they have a dog. |

## Mistakes to fix

- *El libro compré* → **El libro que compré.**
- *La chica quien canta* → **La chica que canta.** Without a comma or a preposition, *quien* is not possible.
- *La empresa que trabajo en* → **la empresa en la que trabajo**
- *Qué me gusta es...* → **Lo que me gusta es...**

To conclude, begin with **que** and you will be right most of the time. If there is a preposition, pull it to the front and slip in the article. If there is no noun, use **lo que**.
`,
  },
  {
    title: 'Que tenga, que sepa',
    level: 'Intermediate',
    introduction:
      'Busco un piso que tiene terraza and que tenga terraza are both correct, but only one apartment is real. See how the verb shows whether you have something certain in mind.',
    content: `# Known or only imagined?

Two people walk into a real estate agency in Alicante.

- *Busco el piso que **tiene** terraza.* (I'm looking for the apartment that has a terrace.) This one saw it in the window.
- *Busco un piso que **tenga** terraza.* (I'm looking for an apartment that has a terrace.) This one has a dream. There may be many such apartments, or none.

The verb tells the agent which case it is. If you know the person or thing, use the indicative. If you only describe what it should be like, use the subjunctive.

| It exists, and I know it | I describe what I need |
| --- | --- |
| Conozco a alguien que habla chino. | Necesito a alguien que hable chino. |
| Vamos al bar que pone tapas. | Vamos a un bar que ponga tapas. |
| Tengo un coche que gasta poco. | Quiero un coche que gaste poco. |

## If there isn't any

When you say that something **does not exist**, the subjunctive is needed as well.

- *No hay nadie que lo sepa.* (There's nobody who knows.)
- *No conozco ningún sitio que abra los lunes.* (I don't know any place that's open on Mondays.)
- *Aquí no hay nada que me guste.* (There's nothing here that I like.)

The same goes for questions in which you don't know whether it exists: *¿Hay alguien que tenga un boli?* (Does anybody have a pen?)

## Whatever, whoever, wherever

This gives Spanish an elegant way to leave a decision open. The other person chooses, so you cannot know yet.

| Spanish | English |
| --- | --- |
| Come lo que quieras. | Eat whatever you want. |
| Nos vemos donde digas. | We'll meet wherever you say. |
| Hazlo como puedas. | Do it as best you can. |
| Ven con quien quieras. | Come with whoever you like. |

With the indicative, you know what it is: *Come lo que quiere* (He eats what he wants, and I see what).

*Sea lo que sea* is *whatever it may be*, and *pase lo que pase* is *come what may*.

## A small ad

*Se busca compañero de piso que sea ordenado, que no fume y al que le gusten los gatos. Tenemos una habitación que da al patio.*

(Roommate wanted who is tidy, doesn't smoke and likes cats. We have a room that looks onto the courtyard.)

The roommate is still unknown: *sea, fume, gusten*. The room is real: *da*.

## The personal *a*

It mostly disappears with an unknown person: *Busco una niñera que sepa inglés* (I'm looking for a nanny who knows English). Before *alguien* and *nadie*, it stays.

## Where learners stumble

- *Quiero un piso que tiene ascensor* → **Quiero un piso que tenga ascensor.**
- *No hay nadie que sabe* → **No hay nadie que sepa.**
- *Tengo un amigo que viva en Lugo* → **Tengo un amigo que vive en Lugo.**

Ask yourself if you could point at it. If you can, use **tiene**. If your finger would point into the air, use **tenga**.
`,
  },
];
