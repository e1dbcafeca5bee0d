/*
 * Supplies five advanced lessons on Mexican Spanish as constant data, each with a plain
 * introduction and a Markdown body. The first three teach when the present subjunctive is used:
 * after doubt and feeling, after linking words, and in descriptions of things not known to exist.
 * The fourth moves those same uses into the past, and the fifth combines haber with a participle,
 * drawing on both subjunctives for haya and hubiera. A reader therefore needs them in this order,
 * and a changed rule in an early lesson should be checked against the later ones.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Bold inside the italic examples carries the teaching point, so it has to stay on the contrasted
 * verb, as with "es" against "sea". Where bold and italic start or end together, three asterisks
 * meet, and removing one breaks the emphasis. In the preterite table bold marks the ending to cut
 * off: "tuvieron" loses "ron", leaving "tuvie", and adding "ra" gives "tuviera"; the nosotros form
 * also takes an accent, "tuviéramos". The same steps turn "hubieron" into the "hubiera" of the
 * last lesson. Line breaks in a body are part of the text, and each table row must stay on one
 * line.
 */
export const advanced1: GrammarTopic[] = [
  {
    title: 'Doubts and feelings',
    level: 'Advanced',
    introduction:
      'Do you state a fact, question it or react to it? Spanish marks the difference in the verb, and Mexican usage has a few surprises, such as qué bueno que viniste.',
    content: `# Subjunctive after doubt and emotion

The subjunctive isn't a tense and has little to do with being unsure of your grammar. It signals: **I'm not presenting this as news.** When you wish for something, it isn't a fact yet. When you doubt it, you refuse to claim it. When you react to it, everybody knows it already, and the news is your feeling.

## Claim it or doubt it

| You claim it: indicative | You don't: subjunctive |
| --- | --- |
| *Creo que **es** tarde.* (I think it's late.) | *No creo que **sea** tarde.* (I don't think it's late.) |
| *Es cierto que **cobran** mucho.* (It's true that they charge a lot.) | *No es cierto que **cobren** tanto.* (It's not true that they charge that much.) |
| *Estoy segura de que **viene**.* (I'm sure he's coming.) | *Dudo que **venga**.* (I doubt he's coming.) |
| *Me parece que **está** cerrado.* (It seems to me that it's closed.) | *Es posible que **esté** cerrado.* (It may be closed.) |

Two things go against an English speaker's feeling. *Creo que* takes the **indicative**, however unsure you are. And so does *No sé si*: *No sé si **viene**.* (I don't know if he's coming.)

## Perhaps, in four versions

- ***A lo mejor** llueve.* Always indicative, and the most common in conversation.
- ***Tal vez** llueva.* or ***Tal vez** llueve.* Both are fine; the subjunctive sounds less certain.
- ***Quizás** llueva.* The same, a bit more formal.
- ***Puede que** llueva.* Always subjunctive.

All four mean "Maybe it will rain."

## Reacting to a fact

After a feeling or a judgment, use the subjunctive, although the thing itself is perfectly true:

- *Me alegra que **estés** mejor.* (I'm glad you're better.)
- *Me molesta que **fumen** aquí.* (It bothers me that they smoke here.)
- *Es una lástima que no **puedas** venir.* (It's a pity you can't come.)
- *Me da miedo que **maneje** tan rápido.* (It scares me that he drives so fast.)

If the person who feels is also the one who acts, use the dictionary form: *Me alegra **verte**.* (I'm glad to see you.)

When the thing happened earlier, take *haya* plus a participle: *Me alegra que **hayas llegado** bien.* (I'm glad you got here safely.) *No creo que **haya salido**.* (I don't think she has left.)

## Qué bueno que

Here Mexico has a habit of its own. After **qué bueno que** (it's good that), for something that has really happened, people normally use the indicative:

- *¡Qué bueno que **viniste**!* (I'm so glad you came!)
- *Qué bueno que ya **estás** aquí.* (It's good that you're here now.)

*Qué lástima que* and *qué raro que* (how odd that) tend to keep the subjunctive: *Qué raro que no **conteste**.* (Odd that she isn't answering.)

## A chat about a friend

- *¿Crees que Beto **esté** enojado?* (Do you think Beto might be angry?) In a question after *crees que*, the subjunctive adds real doubt. *Está* would be just as correct.
- *No creo que **esté** enojado. Creo que **está** cansado.* (I don't think he's angry. I think he's tired.)

That last line holds the whole topic: the denied half has *esté*, the claimed half has *está*.

Claim with the indicative, doubt, deny and react with the subjunctive. If you can put "I hereby inform you that" in front of the second half, it's indicative.
`,
  },
  {
    title: 'Time and purpose',
    level: 'Advanced',
    introduction:
      'After some linking words the subjunctive always follows, after others it depends on whether the event is still to come. One question settles nearly every case.',
    content: `# Linking words and the subjunctive

- *Cuando **llego** a casa, me quito los zapatos.* (When I get home, I take off my shoes.)
- *Cuando **llegue** a casa, te llamo.* (When I get home, I'll call you.)

In English the two halves with "when" are the same. In Spanish they aren't. The first describes what happens every day. In the second I haven't arrived yet, and what hasn't happened can't be reported as a fact.

## Has it happened?

With these words, ask whether the event is known (a habit, or the past) or still ahead.

| Word | Known: indicative | Still ahead: subjunctive |
| --- | --- | --- |
| **cuando** (when) | *Cuando **salí**, llovía.* | *Cuando **salga**, te aviso.* |
| **en cuanto** (as soon as) | *En cuanto **llegó**, comimos.* | *En cuanto **llegue**, comemos.* |
| **hasta que** (until) | *Esperé hasta que **abrieron**.* | *Espera hasta que **abran**.* |
| **mientras** (while, as long as) | *Mientras **cocinaba**, cantaba.* | *Mientras **viva** aquí, pago yo.* |

In English, the right-hand column reads: "When I leave, I'll let you know." "As soon as he arrives, we'll eat." "Wait until they open." "As long as I live here, I'll pay."

In a question, *cuándo* asks about the future with the indicative: *¿Cuándo **llegas**?* (When do you arrive?)

## Always subjunctive

These words point to something that is intended, avoided or required. It's never a reported fact.

- **para que** (so that): *Te lo digo para que lo **sepas**.* (I'm telling you so that you know.)
- **antes de que** (before): *Vámonos antes de que **llueva**.* (Let's go before it rains.)
- **sin que** (without): *Sal sin que nadie te **vea**.* (Leave without anyone seeing you.)
- **a menos que** (unless): *Voy a ir, a menos que **tenga** que trabajar.* (I'm going, unless I have to work.)
- **con tal de que** (provided that): *Te lo presto con tal de que lo **cuides**.* (I'll lend it to you provided that you take care of it.)
- **en caso de que** (in case): *Llévate un suéter en caso de que **haga** frío.* (Take a sweater in case it gets cold.)

With the same person in both halves, drop *que* and use the dictionary form: *Ahorro **para comprar** una casa.* (I'm saving to buy a house.) *Come algo **antes de salir**.* (Eat something before you leave.)

## Aunque: although or even if

| Sentence | What the speaker means |
| --- | --- |
| *Aunque **es** caro, lo voy a comprar.* | Although it's expensive: I'm telling you the price is high. |
| *Aunque **sea** caro, lo voy a comprar.* | Even if it's expensive: I don't know the price, or it doesn't matter. |

*Aunque sea* has also become an expression of its own: *Cómete **aunque sea** una tortilla.* (At least eat a tortilla.)

## One word that never joins in

**Si** (if) refuses the present subjunctive. *Si **llueve**, no salimos.* (If it rains, we won't go out.) "Si llueva" is a mistake that even advanced learners make, because "if" feels so uncertain.

The other classic error is the future tense after *cuando*. English has no "will" there ("when I arrive"), and Spanish has no *llegaré*: not "cuando llegaré" but *cuando **llegue***.

Purpose, condition and "before" always take the subjunctive; time words take it only for what is still ahead; *aunque* lets you choose; *si* stays out of it.
`,
  },
  {
    title: 'Open descriptions',
    level: 'Advanced',
    introduction:
      'Are you looking for a particular apartment, or for any apartment that allows dogs? In a relative clause, the verb tells whether the thing is known to exist.',
    content: `# Looking for something that may not exist

Two people go to the same real estate office.

- *Busco **el** departamento que **tiene** terraza.* (I'm looking for the apartment that has a terrace.) He saw an ad. The place exists.
- *Busco **un** departamento que **tenga** terraza.* (I'm looking for an apartment with a terrace.) She has a wish. Maybe there is one, maybe not.

In a clause that describes a noun, the **indicative** describes something known, and the **subjunctive** sets a requirement for something not yet found.

## Three typical situations

**You need, want or look for something.**
- *Necesito a alguien que **hable** náhuatl.* (I need someone who speaks Nahuatl.)
- *Queremos un coche que no **gaste** mucha gasolina.* (We want a car that doesn't use much gas.)

**You ask whether it exists.**
- *¿Hay algún camión que **vaya** al aeropuerto?* (Is there a bus that goes to the airport?)
- *¿Conoces a alguien que **repare** lavadoras?* (Do you know anyone who repairs washing machines?)

**You say that it doesn't.**
- *No hay nadie que lo **entienda**.* (There's nobody who understands him.)
- *No tengo nada que **combine** con estos zapatos.* (I have nothing that goes with these shoes.)

When the answer is yes, the thing has been found, and the verb changes sides: *Sí, hay uno que **sale** a las cinco.* (Yes, there's one that leaves at five.)

## The little a gives it away

| Sentence | Does the speaker know the person? |
| --- | --- |
| *Busco **a una** doctora que **atiende** aquí.* | Yes: one particular doctor who sees patients here. |
| *Busco **una** doctora que **atienda** los domingos.* | No: any doctor who is open on Sundays. |

Before an unknown person the personal *a* normally disappears. *Alguien* and *nadie* keep it, except after *hay* and *tener*.

## Whatever, wherever, whoever

Repeat nothing, specify nothing, leave it to the other person. This is the subjunctive you'll use most on a lazy Sunday:

- *¿Qué quieres comer? **Lo que quieras**.* (What do you want to eat? Whatever you want.)
- *¿Dónde nos vemos? **Donde te quede** mejor.* (Where shall we meet? Wherever suits you best.)
- *¿A qué hora? **Cuando puedas**.* (What time? Whenever you can.)

With *ser* you get a set of handy fixed phrases:

| Spanish | English |
| --- | --- |
| *lo que sea* | whatever, anything |
| *quien sea* | whoever, anyone |
| *donde sea* | wherever, anywhere |
| *como sea* | anyhow, one way or another |
| *cuando sea* | whenever, any time |

And there's the doubled form, for "no matter": ***Pase lo que pase**, te apoyo.* (Whatever happens, I'll support you.) ***Digan lo que digan**, es un gran equipo.* (No matter what they say, it's a great team.)

## Lo que quieres, lo que quieras

Both are correct, and the difference is worth money. *Te doy **lo que quieres*** means that I know what you want and I'm giving it to you. *Te doy **lo que quieras*** is a blank check.

## How to decide

Could you point at the thing, or give its name? Then it's indicative. English offers a hint as well: "any", "whatever" and "no one who" usually lead to the subjunctive, while "the" and "a certain" lead to the indicative.

The typical learner's error is to let *busco* decide. The verb *buscar* doesn't demand the subjunctive. What decides is whether the thing you look for is a real one or only a wish list. Known thing, *tiene*; wanted, doubted or missing thing, *tenga*.
`,
  },
  {
    title: 'The past subjunctive',
    level: 'Advanced',
    introduction:
      'Move a wish, a doubt or a request into the past and the subjunctive moves with it. Every form comes from one you already know: the ellos form of the preterite.',
    content: `# The past subjunctive

*Mi mamá quiere que **llame** más.* (My mom wants me to call more.) Last year she wanted the same thing: *Mi mamá quería que **llamara** más.* As soon as the first verb is in the past, the second one needs the **past subjunctive**.

## No exceptions, for once

Take the *ellos* form of the preterite, cut off **-ron**, add **-ra, -ras, -ra, -ramos, -ran**. This works for every verb in the language.

| Preterite, ellos | yo, él, ella, usted | nosotros | Meaning |
| --- | --- | --- | --- |
| *habla**ron*** | *hablara* | *habláramos* | to speak |
| *comie**ron*** | *comiera* | *comiéramos* | to eat |
| *tuvie**ron*** | *tuviera* | *tuviéramos* | to have |
| *fue**ron*** | *fuera* | *fuéramos* | to be; to go |
| *dije**ron*** | *dijera* | *dijéramos* | to say |
| *pidie**ron*** | *pidiera* | *pidiéramos* | to ask for |

Only *nosotros* has an accent. If a form won't come, say the preterite first: *pudieron*, so *pudiera*.

Books and speeches also have a twin set in **-se**: *hablase, tuviese*. You only need to recognize it.

## Which subjunctive after which verb?

| First verb | Second verb | Example |
| --- | --- | --- |
| present, future, command | present subjunctive | *Te **pido** que me **ayudes**.* |
| past, conditional | past subjunctive | *Te **pedí** que me **ayudaras**.* |

More of the second row:

- *No **creía** que **fuera** tan difícil.* (I didn't think it was so hard.)
- *Me **gustaría** que **vinieras** a mi boda.* (I'd like you to come to my wedding.)
- *Nos **dijeron** que **esperáramos**.* (They told us to wait.)
- ***Salimos** antes de que **empezara** a llover.* (We left before it started to rain.)
- ***Buscaban** a alguien que **supiera** manejar.* (They were looking for someone who could drive.)

Notice the second sentence. *Me gustaría* isn't about the past, but it still calls for *vinieras*.

## Three uses of its own

**As if.** *Como si* is always followed by this form: *Habla **como si fuera** el dueño.* (He talks as if he were the owner.)

**Wishes that are out of reach.** With *ojalá*, the tense shows how much hope there is:

- *Ojalá **gane** la lotería.* (I hope I win the lottery. I have a ticket.)
- *Ojalá **ganara** la lotería.* (If only I won the lottery. I don't expect to.)

**Politeness.** *Quisiera* is already on your lips in every café. *Debieras* and *pudiera* do the same job:

- ***Quisiera** hablar con el gerente.* (I'd like to speak with the manager.)
- *¿**Pudiera** repetirlo?* (Could you repeat that?)

## A memory

*Cuando era adolescente, mis papás no dejaban que **saliera** entre semana. Mi papá siempre me pedía que **regresara** antes de las once, y mi mamá no se dormía hasta que yo **llegaba**.*

(When I was a teenager, my parents didn't let me go out on weekdays. My dad always asked me to be back before eleven, and my mom didn't fall asleep until I got home.)

The last verb is in the indicative, *llegaba*, because it reports what really used to happen.

## Mistakes to catch

1. Staying in the present: "Quería que vengas" is heard in some countries, but careful Mexican usage has *Quería que **vinieras***.
2. Building it from the infinitive: "teniera" and "deciera" should be *tuviera* and *dijera*.
3. Mixing up *hablara* and *hablará*. The first has its stress on *-bla-*, the second on *-rá* and is the future.

*Ellos* preterite minus *-ron* plus *-ra*. Use it after a past verb or a conditional, after *como si*, and for wishes you don't really expect to come true.
`,
  },
  {
    title: 'The perfect tenses',
    level: 'Advanced',
    introduction:
      'Put haber into another tense and you can step back one level in time: what had already happened, what must have happened, and what you should have done.',
    content: `# The compound tenses

*Cuando llegamos al cine, la película ya **había empezado**.* (When we got to the movie theater, the film had already started.) Two events in the past, one earlier than the other. For the earlier one you put *haber* in the imperfect and add the participle.

You know the pieces from *he comido*. Now change the first piece and keep the second.

| haber | With *salir* | English |
| --- | --- | --- |
| **había** | *había salido* | had left |
| **habré** | *habré salido* | will have left; have probably left |
| **habría** | *habría salido* | would have left |
| **haya** | *que haya salido* | that (he) has left |
| **hubiera** | *que hubiera salido* | that (he) had left; had (he) left |

All five are regular in the other persons: *había, habías, había, habíamos, habían*, and so on.

## Había: the past before the past

- *Nunca **había visto** el mar.* (I had never seen the ocean.) You say it on the beach, looking at it.
- *Me dijo que ya **había comido**.* (She told me she had already eaten.)
- *No encontré mis llaves porque las **había dejado** en el coche.* (I couldn't find my keys because I had left them in the car.)

When *después de que* makes the order clear, Mexicans often keep the simple preterite: *Después de que **comimos**, salimos a caminar.* (After we had eaten, we went for a walk.)

## Habré: a guess about what happened

It can be a true future: *Para el viernes ya **habremos terminado**.* (By Friday we'll have finished.) More often it's a guess:

- *¿Dónde **habré dejado** mis lentes?* (Where can I have left my glasses?)
- ***Se habrá quedado** dormido.* (He must have fallen asleep.)

## Haya: the subjunctive looks back

When the first verb is in the present and the event lies before it:

- *Espero que **hayan llegado** bien.* (I hope you all got there safely.)
- *Es raro que no **haya llamado**.* (It's odd that she hasn't called.)

After a past verb, *haya* becomes *hubiera*: *Era raro que no **hubiera llamado**.* (It was odd that she hadn't called.)

## Hubiera: regrets and reproaches

In Mexico this form is very much alive outside of *if* sentences. On its own it says what would have been better:

| Spanish | English |
| --- | --- |
| *Me **hubieras** dicho.* | You should have told me. |
| ***Hubiéramos** tomado un taxi.* | We should have taken a taxi. |
| *Ojalá **hubiera** estudiado más.* | I wish I had studied more. |

People also use it for "would have": *Yo no lo **hubiera** hecho.* (I wouldn't have done it.) *Habría hecho* is correct as well, but less common in conversation. And there's a saying: *El hubiera no existe.* (There's no use in "what if".)

A second way to say "should have" is *deber* in the past plus *haber*: ***Debí haber** llamado.* (I should have called.)

## Keep the pieces in order

1. Nothing stands between *haber* and the participle: *ya **había salido***, not "había ya salido", which is bookish at best.
2. The participle ends in *-o* whoever is speaking: *María había **llegado***.
3. Pronouns go before *haber*: ***Se lo** había dicho.* (I had told him.)
4. Learners sometimes write "haiga". Many people say it, but the accepted form is ***haya***.

Choose *haber* by the viewpoint. *Había* looks back from the past, *habré* guesses, *haya* and *hubiera* follow wishes, doubts and regrets.
`,
  },
];
