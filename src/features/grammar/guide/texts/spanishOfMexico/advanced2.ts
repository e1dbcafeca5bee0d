/*
 * Holds five advanced lessons on Mexican Spanish as plain data: conditionals, reported speech,
 * accidental "se", verb pairs and regional words. Each array element is one topic with a title, a
 * level, a short plain-text introduction and a long body written in Markdown with tables, lists
 * and nested emphasis. The type import is erased at compile time, so loading the module just
 * builds the array, with no function calls or side effects. Array order is the order in which an
 * importer iterating over the list meets the topics, and nothing here sorts them or gives them an
 * id.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The bodies are template literals, so line breaks and leading spaces become part of the text.
 * That is why the lines start at column zero: four spaces of indentation would make Markdown read
 * a paragraph as a code block. A backtick or a dollar sign followed by an opening brace inside a
 * body would need a backslash. Introductions are single-quoted, so an apostrophe there must be
 * escaped too. Asterisks nest: in `*Si no **llueve**, ...*` the outer single pair is italic and
 * the inner double pair bold, so deleting one mark upsets the whole sentence. Headings such as
 * "Type 3" rely on the numbered list above them.
 */
export const advanced2: GrammarTopic[] = [
  {
    title: 'If sentences',
    level: 'Advanced',
    introduction:
      'Real plans, daydreams and missed chances: three kinds of if sentences, each with its own pair of verb forms, and the shortcuts that people take in conversation.',
    content: `# Three kinds of if

Your friend in Monterrey is having a party. How likely are you to be there?

1. ***Si puedo**, **voy**.* (If I can, I'll go.) Quite possible.
2. ***Si pudiera**, **iría**.* (If I could, I'd go.) But I can't.
3. ***Si hubiera podido**, **habría ido**.* (If I'd been able to, I would have gone.) The party is over.

| Type | After *si* | Other half |
| --- | --- | --- |
| real | present | present, *ir a*, future or command |
| unreal now | past subjunctive | conditional |
| unreal in the past | *hubiera* + participle | *habría* or *hubiera* + participle |

The halves can change places, and then there's no comma: *Iría si pudiera.*

## Type 1: it may well happen

- *Si **tienes** hambre, hay frijoles en el refri.* (If you're hungry, there are beans in the fridge.)
- *Si **ves** a Laura, **salúdala** de mi parte.* (If you see Laura, say hi from me.)
- *Si no **llueve**, **vamos a subir** al cerro.* (If it doesn't rain, we're going to climb the hill.)

After *si* there's never a future and never a present subjunctive, however uncertain it is.

## Type 2: just imagine

- *Si **viviera** en Mérida, **necesitaría** aire acondicionado.* (If I lived in Mérida, I'd need air conditioning.)
- *¿Qué **harías** si **ganaras** un millón de pesos?* (What would you do if you won a million pesos?)
- *Si yo **fuera** tú, no **diría** nada.* (If I were you, I wouldn't say anything.)

The conditional belongs to the other half only. "Si tendría" is a mistake in Mexico, and a very noticeable one.

## Type 3: too late

- *Si **hubiéramos salido** antes, no **habríamos perdido** el vuelo.* (If we'd left earlier, we wouldn't have missed the flight.)
- *Si me **hubieras avisado**, te **hubiera esperado**.* (If you'd let me know, I'd have waited for you.)

The second version, with *hubiera* twice, is what you'll hear most in Mexico. Both are correct.

You can also mix the times: *Si **hubiera estudiado** medicina, ahora **sería** doctora.* (If I'd studied medicine, I'd be a doctor now.)

## Shortcuts in conversation

Spoken Mexican Spanish sometimes tells type 3 in the present, for drama: *Si no **freno**, **choco**.* (If I hadn't braked, I'd have crashed.) The context makes it clear that it's over.

**De haber** replaces a whole *si* clause: ***De haber sabido**, no vengo.* (If I'd known, I wouldn't have come.)

## Other doors to the same room

| Phrase | Followed by | Example |
| --- | --- | --- |
| *por si* (in case) | indicative | *Traigo paraguas por si **llueve**.* |
| *como si* (as if) | past subjunctive | *Come como si no **hubiera** mañana.* |
| *a menos que* (unless) | subjunctive | *Vamos en bici, a menos que **llueva**.* |

The examples mean: "I have an umbrella with me in case it rains." "He eats as if there were no tomorrow." "We're going by bike unless it rains."

## If or whether?

In an indirect question, *si* means "whether", and none of the above applies. There every normal tense is possible: *No sé si **vendrá**.* (I don't know whether he'll come.) *Me preguntó si **tendría** tiempo.* (She asked me whether I'd have time.)

To sum up, learn one sentence of each type by heart and hang all others on it: *Si puedo, voy. Si pudiera, iría. Si hubiera podido, habría ido.*
`,
  },
  {
    title: 'Reporting words',
    level: 'Advanced',
    introduction:
      'Pass on a message, retell an argument or explain what the doctor said. Reported speech shifts the tenses, the persons and words such as here and tomorrow.',
    content: `# Reported speech

Your aunt calls: *"**Estoy** enferma. No **voy** a ir."* (I'm sick. I'm not going to come.) Now your mother asks what she said:

*Dijo que **estaba** enferma y que no **iba** a venir.*

*I* has become *she*, the verbs have moved into the past, and *ir* has turned into *venir*, because now it's seen from your house.

## If the message is still fresh

With *dice que* in the present, only the person changes. Mexicans love this for passing on messages right away:

- *"Llego en diez minutos."* becomes *Dice que **llega** en diez minutos.* (He says he'll be here in ten minutes.)

## If it was said in the past

After *dijo, me contó, explicó* and the like, the tenses take one step back:

| Original words | Reported |
| --- | --- |
| present: *"**Trabajo** mucho."* | imperfect: *Dijo que **trabajaba** mucho.* |
| preterite: *"**Perdí** el vuelo."* | had done: *Dijo que **había perdido** el vuelo.* |
| perfect: *"No **he comido**."* | had done: *Dijo que no **había comido**.* |
| future: *"Te **llamaré**."* | conditional: *Dijo que me **llamaría**.* |
| *ir a*: *"**Voy a** salir."* | imperfect: *Dijo que **iba a** salir.* |

The imperfect doesn't move: *"Llovía."* becomes *Dijo que **llovía**.* And if something is still true, you may leave the present as it is: *Dijo que **vive** en Saltillo.* In conversation the preterite often stays, too: *Dijo que **perdió** el vuelo.*

## Questions

A yes-or-no question is linked with **si**, all others with their question word, which keeps its accent:

- *"¿Tienes tiempo?"* becomes *Me preguntó **si** tenía tiempo.* (She asked me if I had time.)
- *"¿Dónde vives?"* becomes *Me preguntó **dónde** vivía.* (She asked me where I lived.)

In casual speech a *que* slips in before it: *Me preguntó **que** dónde vivía.* You'll hear it constantly; leave it out when you write.

## Orders and requests

A command becomes *que* plus subjunctive. The tense follows the first verb:

| Original words | Now | Then |
| --- | --- | --- |
| *"Tómese esta pastilla."* | *Dice que me **tome** esta pastilla.* | *Dijo que me **tomara** esta pastilla.* |
| *"No manejes."* | *Dice que no **maneje**.* | *Dijo que no **manejara**.* |

(He says, or said, that I should take this pill. She says, or said, that I shouldn't drive.)

So listen to the verb after *dijo que*. *Dijo que **venía*** is information: he said he was coming. *Dijo que **viniera*** is an order: he said I should come.

## Here, now, tomorrow

When you report something later or elsewhere, these words have to move as well:

| Original | Reported |
| --- | --- |
| *hoy* (today) | *ese día* (that day) |
| *mañana* (tomorrow) | *al día siguiente* (the next day) |
| *ayer* (yesterday) | *el día anterior* (the day before) |
| *aquí* (here) | *ahí, allá* (there) |
| *este* (this) | *ese* (that) |

## Voices from the hallway

In lively retelling you'll hear *que* at the start with no verb of saying at all: ***Que** si quieres ir al cine.* (He's asking if you want to go to the movies.) ***Que** ya está la comida.* (They say lunch is ready.) And **dizque** marks what someone merely claims: *Está **dizque** estudiando.* (He's supposedly studying.)

English speakers tend to drop *que* ("Dijo estaba enferma") and to translate "told me to" with an infinitive ("me dijo a esperar"). Spanish needs *Dijo **que** estaba enferma* and *Me dijo **que esperara***.

Change the person, move the tense one step back after a past verb, use *si* for yes-or-no questions, and turn commands into the subjunctive.
`,
  },
  {
    title: 'Accidents: se me cayó',
    level: 'Advanced',
    introduction:
      'In Spanish you do not drop the glass: it drops itself on you. This way of telling mishaps is polite, very frequent, and the heart of many Mexican idioms.',
    content: `# Se me cayó

There are pieces of a plate on the floor, and everybody looks at you. You could say *Rompí el plato*: "I broke the plate." That sounds like a confession. What people really say is:

***Se me rompió** el plato.* Word for word: the plate broke itself on me.

Nobody is lying. Spanish simply separates what you **do** from what **happens to you**.

## How it's built

| se | Who is affected | Verb | What it happens to |
| --- | --- | --- | --- |
| se | **me** | *cayó* | *el celular* |
| se | **te** | *perdieron* | *las llaves* |
| se | **le** | *descompuso* | *el coche* |
| se | **nos** | *acabó* | *el gas* |
| se | **les** | *olvidaron* | *los boletos* |

(I dropped my phone. You lost your keys. His car broke down. We ran out of gas. They forgot the tickets.)

The thing is the subject, so the **verb agrees with the thing**: *se me perdió la llave*, but *se me perdi**eron** las llaves*. *Me, te, le, nos, les* only name the unlucky person. To say who it is, add *a*: ***A Rosa** se le cayó el café.* (Rosa spilled her coffee.)

## The mishaps you'll need

- ***Se me olvidó** tu cumpleaños.* (I forgot your birthday.)
- ***Se me hizo tarde**.* (I'm running late. It got late on me.)
- ***Se me fue** el camión.* (I missed the bus.)
- ***Se nos ponchó** una llanta.* (We got a flat tire.)
- *¿**Se te acabó** la pila?* (Did your battery die?)
- ***Se me quemó** el arroz.* (I burned the rice.)

*Se me hizo tarde* is the standard excuse in Mexico, and it's accepted with a smile.

For forgetting, compare three correct sentences, which put less and less blame on you: *Olvidé la cita. Me olvidé de la cita. **Se me olvidó** la cita.* In Mexico the last one is by far the most common. If what you forgot is an action, use the dictionary form: *Se me olvidó **comprar** leche.* (I forgot to buy milk.)

## Not only accidents

The same pattern describes thoughts and cravings that arrive by themselves:

| Spanish | English |
| --- | --- |
| ***Se me antoja** un helado.* | I feel like an ice cream. |
| ***Se me ocurrió** una idea.* | I've had an idea. |
| ***Se me hace** que va a llover.* | I have a feeling it's going to rain. |
| ***Se me hace** difícil.* | It seems hard to me. |
| ***Se le nota**.* | It shows. You can tell by looking at him. |

*Antojarse* gives Mexico its word for street snacks, *antojitos*: little cravings.

## Or say who did it

If it was on purpose, or you want to take the blame, use the plain verb: ***Rompí** la carta.* (I tore up the letter.) With *se me rompió la carta*, it tore by accident.

## Common mistakes

1. Leaving out *se*: "Me olvidó tu nombre" would mean "your name forgot me".
2. Turning the order around: it's always *se* first, then the person. Not "me se cayó".
3. Letting the verb agree with yourself: "Se me perdí". Look at the thing: *se me perd**ió** el boleto*.
4. Adding "my": *Se me cayó **el** celular*, since *me* already says whose it is.

*Se* plus *me, te, le, nos, les* plus a verb that agrees with the thing. When English says "I dropped, lost, forgot, ran out of", let the thing do it in Spanish.
`,
  },
  {
    title: 'Verbs in pairs',
    level: 'Advanced',
    introduction:
      'Spanish often says with a verb what English says with an adverb: still, again, just, gradually. These verb pairs make your speech sound native at once.',
    content: `# Verb pairs that replace adverbs

How do you say "I'm **still** working", "he called **again**", "we've **just** eaten"? You could look for the adverbs. A Mexican will more likely choose a helping verb:

- ***Sigo** trabajando.*
- ***Volvió a** llamar.*
- ***Acabamos de** comer.*

## With a verb in -ndo

The form in *-ando* or *-iendo* shows an action that is under way. The first verb tells how it's moving.

| Pattern | Idea | Example |
| --- | --- | --- |
| **seguir** + -ndo | still | *¿Sigues viviendo en Tlalpan?* |
| **llevar** + time + -ndo | for (so long) | *Llevo dos horas esperando.* |
| **andar** + -ndo | going around doing | *Anda diciendo mentiras.* |
| **ir** + -ndo | little by little | *Vamos mejorando.* |
| **terminar** + -ndo | to end up | *Terminé pagando yo.* |

(Do you still live in Tlalpan? I've been waiting for two hours. He's going around telling lies. We're gradually improving. I ended up paying.)

## With the dictionary form

| Pattern | Idea | Example |
| --- | --- | --- |
| **acabar de** | have just | *Acabo de llegar.* |
| **volver a** | again | *No lo vuelvas a hacer.* |
| **dejar de** | to stop | *Deja de gritar.* |
| **ponerse a** | to set about | *Se puso a llorar.* |
| **estar a punto de** | to be about to | *Está a punto de llover.* |

(I've just arrived. Don't do it again. Stop shouting. She burst into tears. It's about to rain.)

*Acabar de* has two useful tenses. The present means "have just", the imperfect "had just": ***Acababa** de salir cuando llamaste.* (I had just left when you called.) But *acabé de comer* usually means "I finished eating".

## How long have you been here?

This question comes up in every first conversation, and English uses a tense that misleads you: "I **have been studying** Spanish for a year." It's still going on, so Spanish puts the first verb in the **present**.

1. ***Llevo** un año estudiando español.*
2. ***Hace** un año que estudio español.*
3. *Estudio español **desde hace** un año.*

All three mean the same. The question is *¿Cuánto tiempo **llevas** aquí?* (How long have you been here?) With a place or a state you don't need a second verb: ***Llevo** tres días en Oaxaca.* (I've been in Oaxaca for three days.)

For what you have **not** done, use *sin*: *Llevo una semana **sin fumar**.* (I haven't smoked for a week.)

In a story, everything moves to the imperfect: ***Llevábamos** una hora manejando cuando se ponchó la llanta.* (We had been driving for an hour when the tire blew.)

Don't confuse it with *hace* for "ago", which goes with the preterite: ***Llegué hace** un año.* (I arrived a year ago.)

## Pronouns with verb pairs

As always, they stand before the first verb or on the end of the second: ***Lo** volví a ver* or *Volví a ver**lo*** (I saw him again). ***Se** sigue quejando* or *Sigue quejándo**se*** (He's still complaining).

## Slips to avoid

- *Seguir* with a dictionary form: "Sigo a trabajar". It needs ***trabajando***.
- *Dejar de* with *-ndo*: "Deja de gritando". After a preposition comes ***gritar***.
- "Para" for a stretch of time: "Estoy aquí para tres días" tells people how long you plan to stay, if anything.

Look at the English adverb and ask which verb carries it. *Still* is *seguir*, *again* is *volver a*, *just* is *acabar de*, *for two years* is *llevar*. Use one of them in your next message, and your Spanish will take a step forward.
`,
  },
  {
    title: 'Sounding Mexican',
    level: 'Advanced',
    introduction:
      'Some small words follow rules of their own in Mexico. Know them, and you will not stand before a closed door at nine when the shop opens hasta las diez.',
    content: `# Grammar that is at home in Mexico

You have learned the system. What's left are the little words that no rule predicts, and that make up the flavor of conversation from Tijuana to Tapachula.

## Hasta: until, or not until?

*Hasta* means "until", as everywhere: *Trabajo **hasta** las seis.* (I work until six.) But with an action that happens at one moment, Mexicans often use it for the point when something **begins**:

| Spanish | What it means in Mexico |
| --- | --- |
| *La tienda abre **hasta** las diez.* | The store doesn't open until ten. |
| *Llega **hasta** el lunes.* | He isn't arriving until Monday. |
| ***Hasta** ayer me enteré.* | I only found out yesterday. |

Elsewhere people would add *no*: *No abre hasta las diez.* When an appointment depends on it, ask: *¿O sea que antes de las diez está cerrado?* (So it's closed before ten?)

## Qué tan and qué tanto

Standard Spanish has no handy "how" for adjectives. Mexico does:

- *¿**Qué tan** lejos está?* (How far is it?)
- *¿**Qué tan** picosa es la salsa?* (How hot is the salsa?)
- *¿**Qué tanto** te duele?* (How much does it hurt?)

## Words for soon, only and after all

| Word | Meaning | Example |
| --- | --- | --- |
| **nomás** | only, just | *Nomás quiero ver.* (I'm just looking.) |
| **luego luego** | right away | *Contestó luego luego.* (She answered right away.) |
| **ya mero** | almost | *Ya mero acabo.* (I'm almost done.) |
| **siempre no** | not after all | *Siempre no voy.* (I'm not going after all.) |
| **cada que** | every time | *Cada que llueve, se inunda.* (It floods every time it rains.) |

*Siempre no* puzzles every learner. *Siempre* is usually "always", yet *Siempre no voy* doesn't mean "I never go". It announces a change of plans.

## The -le that stands for nobody

In *dile* (tell him), *-le* is a person. In these cries it's only a push of energy:

- ***¡Ándale!*** (Come on! Or: That's right!)
- ***¡Córrele!*** (Run! Hurry up!)
- ***¡Pásale!*** (Come on in!)
- ***¡Échale ganas!*** (Give it your best!)
- ***¡Órale!*** (Wow! Or: OK, let's do it!)

To an older person or a group, the verb takes its *usted* or *ustedes* form: ***pásele, pásenle***.

## Reacting like a local

- *¿**A poco**?* (Really? You don't say!) It also opens a question full of disbelief: *¿**A poco** no te gusta?* (You mean you don't like it?)
- ***Ni modo**.* (Oh well, nothing to be done.)
- ***Con razón**.* (No wonder.)
- ***Ni modo que*** plus a subjunctive rejects an idea as absurd: *Ni modo que **camine** hasta allá.* (There's no way I'm walking all the way there.)

## A scene at the door

- *¡**Pásale**! ¿Quieres un café?* (Come in! Do you want a coffee?)
- *No, gracias, **nomás** vengo por mi chamarra.* (No thanks, I've just come for my jacket.)
- *¿**A poco** ya te vas?* (You're not leaving already, are you?)
- *Sí, mi camión sale en media hora y **ya mero** es hora.* (Yes, my bus leaves in half an hour, and it's almost time.)
- ***Ni modo**. ¡Que te vaya bien!* (Oh well. Take care!)

## When to use them

Most of these belong to conversation. *Nomás, luego luego* and *ándale* are fine with friends, at the market and with your in-laws, but not in a job application. There, write *solamente, de inmediato* and *de acuerdo*. And with people from other countries, avoid *hasta* for "not until", or somebody will miss a meeting.

Learn to understand all of them, and adopt them one at a time. Start with *qué tan* and *ya mero*: they're useful, friendly, and very hard to get wrong.
`,
  },
];
