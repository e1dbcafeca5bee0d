/*
 * Supplies three intermediate lessons as plain data, in teaching order: the past subjunctive,
 * sentences with si, and reported speech. Nothing is computed here; each entry joins a short
 * title, a level and an introduction to a long Markdown text. The lessons lean on one another: the
 * first builds the -ra form from the ellos form of the simple past, the second needs that form
 * after si for imagined conditions, and the third needs it for orders reported after dijo. Moving
 * or dropping the first lesson would leave the other two using a form that has not been explained.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The content strings are template literals, so a backtick or a dollar sign with an opening brace
 * inside a lesson would end the text or start an expression. Their lines stand flush left because
 * indentation would become part of the string, and four spaces can turn Markdown into a code
 * block. Table rows need as many cells as their header, and a blank line must precede each table.
 * Accents carry meaning: hablara is the subjunctive, hablará the future. Titles should differ
 * within a list, since dealDrawings uses them as map keys.
 */
export const intermediate5: GrammarTopic[] = [
  {
    title: 'The past subjunctive',
    level: 'Intermediate',
    introduction:
      'When wishes, doubts and feelings lie in the past, their subjunctive moves into the past too. Learn to build it from one form you already know, without exceptions.',
    content: `# The imperfect subjunctive

*Quiero que vengas* becomes, when you tell it a week later, *Quería que **vinieras*** (I wanted you to come). The reasons for the subjunctive are the same ones as before. Only the time has changed.

## One recipe for all verbs

1. Take the *ellos* form of the simple past: *hablaron, tuvieron, fueron*.
2. Cut off **-ron**.
3. Add **-ra, -ras, -ra, -ramos, -rais, -ran**.

| Person | hablar | tener | ir, ser |
| --- | --- | --- | --- |
| yo | habla**ra** | tuvie**ra** | fue**ra** |
| tú | habla**ras** | tuvie**ras** | fue**ras** |
| él, ella, usted | habla**ra** | tuvie**ra** | fue**ra** |
| nosotros | hablá**ramos** | tuvié**ramos** | fué**ramos** |
| vosotros | habla**rais** | tuvie**rais** | fue**rais** |
| ellos, ustedes | habla**ran** | tuvie**ran** | fue**ran** |

Only *nosotros* has an accent, on the vowel before the ending. There is not one exception to this recipe. If you know *dijeron, pidieron* and *pudieron*, you know *dijera, pidiera* and *pudiera*.

## The twin in -se

Every form has a second version: *hablase, tuviese, fuese, hablásemos, fueseis*. The meaning is the same. In Spain you will read and hear both, though **-ra** is more frequent. Use *-ra* yourself and recognize *-se*.

## Matching the tenses

| First verb | Second verb |
| --- | --- |
| Quiero que... | ...me llames. |
| Quería que... | ...me llamaras. |
| Es normal que... | ...estés cansado. |
| Era normal que... | ...estuvieras cansado. |
| Me gustaría que... | ...vinierais. |

The last line is the one you will use most. After the **conditional**, this past form speaks of now or the future: *Me gustaría que vinierais a cenar* (I'd like you all to come to dinner).

## Other places where you need it

- *Llamé para que no os preocuparais.* (I called so that you wouldn't worry.)
- *Nos fuimos antes de que empezara a llover.* (We left before it started to rain.)
- *No había nadie que lo supiera.* (There was nobody who knew.)
- *Ojalá tuviera más tiempo.* (I wish I had more time.)

Compare *Ojalá **llueva*** (I hope it rains, and it may) with *Ojalá **lloviera*** (I wish it would rain, but it doesn't look like it).

It also makes the politest requests of all: *Quisiera hablar con la directora* (I would like to speak with the manager).

## Typical mistakes

- *Quería que vienes* or *que vengas* → **Quería que vinieras.** Some Latin Americans do say *quería que vengas*, but it sounds wrong in Spain.
- *teniera, haciera* → **tuviera, hiciera**. Start from *tuvieron, hicieron*.
- *dijiera* → **dijera**, as in *dijeron*
- *hablará* (he will speak) instead of **hablara**: the accent changes everything.

In a word, this form is a reward for learning the simple past well. **-ron** goes out, **-ra** comes in, and your wishes can travel back in time.
`,
  },
  {
    title: 'If sentences',
    level: 'Intermediate',
    introduction:
      'Say what you will do if something happens, and what you would do if the world were different. Spanish has one pattern for each, and neither mixes with the other.',
    content: `# Sentences with *si*

- *Si **tengo** tiempo, voy.* (If I have time, I'll go.) Perhaps I will.
- *Si **tuviera** tiempo, iría.* (If I had time, I would go.) But I don't.

Everything depends on how you see the condition: open, or only imagined.

| Condition | After si | The other part |
| --- | --- | --- |
| open | present | present, future or command |
| imagined | imperfect subjunctive | conditional |

## Open conditions

It may happen or not. After **si** stands the plain present, as in English.

- *Si quieres, te acompaño.* (If you like, I'll come with you.)
- *Si no llueve, comeremos fuera.* (If it doesn't rain, we'll eat outside.)
- *Si veis a Nacho, dadle recuerdos.* (If you see Nacho, give him my regards.)

After *si* there is never a future and never a present subjunctive. This is where it differs from *cuando*:

| With cuando | With si |
| --- | --- |
| Cuando llegue, cenamos. | Si llega, cenamos. |

*When* he arrives, he is expected. *If* he arrives, we shall see.

## Imagined conditions

English goes one step back in time, from *have* to *had*. Spanish does the same, and adds the subjunctive.

- *Si viviera en Sevilla, iría en bici a todas partes.* (If I lived in Seville, I'd bike everywhere.)
- *¿Qué haríais si os tocara la lotería?* (What would you do if you won the lottery?)
- *Si fuera tú, hablaría con ella.* (If I were you, I'd talk to her.)

The two parts can change places: *Iría si pudiera* (I'd go if I could). There is a comma only when *si* comes first.

## The same thought, two attitudes

| Optimist | Dreamer |
| --- | --- |
| Si me suben el sueldo, me mudo. | Si me subieran el sueldo, me mudaría. |
| If they give me a raise, I'll move. | If they gave me a raise, I would move. |

Listen to which one a friend uses, and you know how good the chances are.

## Si in other jobs

- **Whether:** *No sé si vendrá.* (I don't know if he'll come.) Here a future is fine, as it isn't a condition.
- **A suggestion:** *¿Y si pedimos una pizza?* (How about ordering a pizza?)
- **A protest:** *¡Si yo no he dicho nada!* (But I didn't say anything!)

**Como si** (as if) always imagines: *Habla como si lo supiera todo* (He talks as if he knew everything).

## Errors to unlearn

- *Si tendría dinero* → **Si tuviera dinero.** You will hear the first one in parts of northern Spain, but it is not standard.
- *Si lloverá* → **Si llueve.**
- *Si tenga tiempo* → **Si tengo tiempo.**
- *Sí tengo* with an accent means *Yes, I do have*.

Two pairs, and you should never cross them: **si tengo, voy** for what may well happen, **si tuviera, iría** for castles in the air.
`,
  },
  {
    title: 'Reported speech',
    level: 'Intermediate',
    introduction:
      'Pass on news, questions and requests. Learn how tenses shift after dijo que, how to report a question with si, and why an order turns into a subjunctive.',
    content: `# Reported speech

Your friend Nuria calls: *Estoy en la estación y voy a llegar tarde.* You tell the others: *Nuria dice que está en la estación y que va a llegar tarde.* As long as you begin with **dice** or **ha dicho** on the same day, the tenses can stay as they are. Just change the persons, and repeat **que** before each part.

## After *dijo*, step back

If you tell it later with **dijo** (he said) or **me contó** (she told me), most verbs take a step into the past. English does nearly the same.

| Original words | Reported with dijo que |
| --- | --- |
| present: Vivo en Jaca. | que **vivía** en Jaca |
| perfect: He comido ya. | que **había comido** ya |
| simple past: Perdí el tren. | que **había perdido** el tren |
| future: Te llamaré. | que me **llamaría** |
| voy a: Voy a salir. | que **iba a** salir |

The imperfect and the conditional do not move: *Era tarde → Dijo que era tarde.*

If what was said is still true, the present may remain: *Me dijo que vive en Jaca* (She told me that she lives in Jaca).

## Reporting questions

A yes or no question needs **si**. Other questions keep their question word, with its accent.

- *¿Tienes hambre?* → *Me preguntó si tenía hambre.* (She asked me if I was hungry.)
- *¿Dónde vivís?* → *Nos preguntó dónde vivíamos.* (He asked us where we lived.)

In speech, you often hear an extra **que**: *Me preguntó que dónde vivía.*

## Reporting orders and requests

Here you need the subjunctive: the present one after *dice*, the past one after *dijo*.

| Original | Now | Later |
| --- | --- | --- |
| Ven. | Dice que vengas. | Dijo que vinieras. |
| No fuméis. | Dice que no fuméis. | Dijo que no fumarais. |
| Espérame. | Me pide que la espere. | Me pidió que la esperara. |

## Time and place move too

| Original | Later, elsewhere |
| --- | --- |
| hoy, mañana | ese día, al día siguiente |
| ayer | el día anterior |
| aquí, este | allí, ese |
| venir, traer | ir, llevar |

Use your common sense: if it is still the same day, *mañana* remains *mañana*.

## Gossip in the stairwell

*La del tercero me contó que se mudaba en verano. Le pregunté si iba a vender el piso y me dijo que ya lo había vendido. ¡Y me pidió que no se lo dijera a nadie!*

(The woman on the fourth floor told me that she was moving in the summer. I asked her if she was going to sell the apartment, and she said that she had already sold it. And she asked me not to tell anybody!)

## Things to avoid

- *Dijo vendría* → **Dijo que vendría.** *That* can be dropped, **que** cannot.
- *Me preguntó tenía hambre* → **Me preguntó si tenía hambre.**
- *Me dijo venir* → **Me dijo que viniera.**

To sum up, facts go one step back in time, questions take **si** or their question word, and orders go into the subjunctive. With that, no secret is safe with you.
`,
  },
];
