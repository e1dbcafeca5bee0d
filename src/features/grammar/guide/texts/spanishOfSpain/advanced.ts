/*
 * Supplies two advanced grammar lessons as static data: one on imagining a different past, one on
 * conceding a point while insisting on another. Each lesson is a self-contained Markdown body that
 * moves from forms or patterns through examples to typical mistakes and a closing rule. Both
 * depend on the same idea, that the choice of verb form shows how real or how weighty a statement
 * is, so their explanations of the subjunctive need to stay consistent. The person table has a
 * separate vosotros row, and the examples use it too, as in Podríais haber llamado.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Table rows and examples depend on matching verb forms, so change both halves of a sentence
 * together. With reservar, the open condition pairs reservas with tendrás, the imagined one
 * reservaras with tendrías, and the missed one hubieras reservado with habrías tenido. Mixed
 * sentences break that pairing deliberately: hubiéramos comprado is a past cause, while seríamos
 * is its present result. In the lists of mistakes, the text left of an arrow is the faulty form
 * and the text right of it the correction, so the left side must keep its error. Apostrophes are
 * free inside the template literals but would end the single-quoted introductions unless escaped.
 */
export const advanced: GrammarTopic[] = [
  {
    title: 'If I had known',
    level: 'Advanced',
    introduction:
      'Talk about chances you missed, mistakes you regret and lives you did not lead. This topic brings together the pluperfect subjunctive, the past conditional and their mixtures.',
    content: `# Imagining a different past

*Si lo hubiera sabido, no habría venido.* (If I had known, I wouldn't have come.) Nothing can be changed anymore: I did not know, and I did come. For such thoughts, Spanish uses two compound forms, one for each half of the sentence.

## The forms

| Person | Pluperfect subjunctive | Past conditional |
| --- | --- | --- |
| yo | hubiera sabido | habría venido |
| tú | hubieras sabido | habrías venido |
| él, ella, usted | hubiera sabido | habría venido |
| nosotros | hubiéramos sabido | habríamos venido |
| vosotros | hubierais sabido | habríais venido |
| ellos, ustedes | hubieran sabido | habrían venido |

*Hubiese sabido* is equally correct. In the main part, many speakers use *hubiera* as well: *Si lo hubiera sabido, no hubiera venido*. This is accepted, and very common. What you cannot do is put *habría* after **si**.

## Three levels of *if*

| Condition | Example |
| --- | --- |
| open | Si reservas, tendrás mesa. (If you book, you'll get a table.) |
| imagined now | Si reservaras, tendrías mesa. (If you booked, you'd get a table.) |
| too late | Si hubieras reservado, habrías tenido mesa. (If you had booked, you'd have gotten a table.) |

## Past cause, present result

The halves may belong to different times. Then each takes the form of its own time.

- *Si hubiéramos comprado aquel piso, ahora **seríamos** ricos.* (If we had bought that apartment, we'd be rich now.)
- *Si no **fuera** tan tímido, le habría dicho algo.* (If I weren't so shy, I would have said something to her.) He is shy in general, not only on that day.

## Regrets and reproaches

- *Ojalá hubiera aprendido a nadar de pequeña.* (I wish I had learned to swim as a child.)
- *Me habría gustado conocer a tu abuelo.* (I would have liked to meet your grandfather.)
- *Tendrías que haberme avisado.* (You should have let me know.)
- *Podríais haber llamado.* (You all could have called.)

For the last two, the English order is a good guide: *should have* and *could have* are the conditional of *tener que, deber* or *poder* plus **haber** and a participle.

A short and sharp reproach in spoken Spanish is *Haberlo dicho antes* (You should have said so before).

**Como si** goes back one step further in the same way: *Me miró como si hubiera visto un fantasma* (He looked at me as if he had seen a ghost).

## A shorter spoken form

In conversation, you will also meet the present for a dramatic effect: *Si lo sé, no vengo* (If I'd known, I wouldn't have come). The grammar says *open condition*, the tone says *too late*.

## Where even good students slip

- *Si habría sabido* → **Si hubiera sabido.**
- *Si hubiera sabido, no vendría*, if you did come → **no habría venido**
- *Debería haber ido* (I should have gone) is not *Debe de haber ido* (He must have gone).
- *Ojalá habría ido* → **Ojalá hubiera ido.**

In the end, you only have to decide two things: is the condition past or present, and is its result past or present? Give each half its own answer, keep **habría** away from **si**, and you can rewrite your whole life story.
`,
  },
  {
    title: 'Aunque, a pesar de',
    level: 'Advanced',
    introduction:
      'Learn to admit one thing and insist on another. See how the verb after aunque shows whether you offer news or brush an objection aside, and meet its more forceful relatives.',
    content: `# Concession: yes, but still

Good arguments rarely consist of *yes* or *no*. You grant the other side something and stick to your view. In Spanish, the verb form reveals how much weight you give to what you concede.

## Two kinds of *aunque*

| Verb | What you do | Example |
| --- | --- | --- |
| indicative | inform: although | Aunque **es** caro, lo compro. (Although it's expensive, I'm buying it.) |
| present subjunctive | brush aside: even if, even though | Aunque **sea** caro, lo compro. (Even if it's expensive, I'm buying it.) |
| imperfect subjunctive | imagine: even if it were | Aunque **fuera** caro, lo compraría. (Even if it were expensive, I'd buy it.) |

The first speaker tells you that it is expensive. The second either doesn't know the price, or knows it perfectly well and finds it irrelevant. This last use surprises learners, as the subjunctive can stand for a plain fact:

- *Es tu hermano. Aunque **sea** mi hermano, no le voy a dejar dinero.* (He's your brother. He may be my brother, but I'm not going to lend him money.)

That he is my brother is known to both of us. I have no reason to state it, so I only pick it up and put it down again.

## However much

These patterns strengthen the concession. They usually take the subjunctive.

| Pattern | Example |
| --- | --- |
| **por mucho que** + verb | Por mucho que insistas, no voy. (However much you insist, I'm not going.) |
| **por más que** + verb | Por más que lo intento, no lo entiendo. (No matter how hard I try, I don't understand it.) |
| **por muy** + adjective + **que** | Por muy listo que sea, necesita ayuda. (However clever he may be, he needs help.) |

The second example has the indicative, because I really am trying, again and again. What is experienced may be stated. What is waved away goes into the subjunctive.

## In spite of

**A pesar de** is followed by a noun, an infinitive or *que*:

- *A pesar de la lluvia, hubo procesión.* (In spite of the rain, there was a procession.)
- *A pesar de vivir en la costa, no sabe nadar.* (In spite of living on the coast, she can't swim.)
- *A pesar de que estaba enferma, fue a trabajar.* (Although she was sick, she went to work.)

**Pese a** is its slightly more formal twin, frequent in the news.

## Doubled verbs

Spanish can also repeat the subjunctive around a question of choice. The result is short and very idiomatic.

- *Digan lo que digan, me gusta este barrio.* (Whatever they say, I like this neighborhood.)
- *Vayas donde vayas, hay turistas.* (Wherever you go, there are tourists.)
- *Quieras o no, tendrás que hablar con él.* (Whether you like it or not, you'll have to talk to him.)

## Answering an objection

| Tone | Link |
| --- | --- |
| everyday | pero, aun así (even so), de todas formas (anyway) |
| written | sin embargo, no obstante (however) |
| granting | es verdad que..., pero...; si bien (although) |

*Es verdad que el alquiler es alto. Aun así, nos compensa.* (It's true that the rent is high. Even so, it's worth it for us.) Write *aun así* without an accent: **aún** with one means *still* or *yet*.

## Fine points

- *Aunque será caro* is possible only as a prediction. For *even if it is*, use **aunque sea**.
- *A pesar que llovía* → **a pesar de que llovía**
- *Por mucho listo que sea* → **por muy listo que sea**
- *Incluso si* is correct, but **aunque** with the subjunctive is the more natural *even if*.

What matters is the role you give to the concession. Present it as news, and the indicative carries it. Treat it as something that will not change your mind, and the subjunctive makes it small, **por muy grande que sea**.
`,
  },
];
