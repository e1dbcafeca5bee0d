/*
 * Holds the lessons on telling the past: the regular, irregular and slightly changed simple past,
 * the imperfect, the choice between the tenses, the pluperfect and ways to say how long something
 * has lasted. Each entry pairs a short plain introduction with a long Markdown lesson. The lessons
 * lean on each other in array order: the first sends the reader to "the next topic" for querer and
 * poder, the third reuses the endings of hablé and comí taught in the first, and the fifth
 * contrasts two tenses that must both be known by then. Reordering entries therefore means
 * rereading their text for such references.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Each content value is a template literal, so its line breaks and leading spaces are part of the
 * text. The lines start at column zero on purpose: indenting them by four spaces to match the code
 * would turn paragraphs into Markdown code blocks. Apostrophes are fine inside the backticks, but
 * a backtick would end the string and a dollar sign followed by an opening brace would start a
 * substitution. The introductions are single-quoted, so an apostrophe there has to be escaped.
 * Bold marks the letters being taught, as in habl**é**, and asterisks are needed because double
 * underscores do not work inside a word in standard Markdown.
 */
export const intermediate1: GrammarTopic[] = [
  {
    title: 'The simple past',
    level: 'Intermediate',
    introduction:
      'For what happened yesterday, last week or in 2010, Spain uses the simple past, called pretérito indefinido. Learn its regular endings and the time words that call for it.',
    content: `# The simple past: regular verbs

With *he comido* you talk about today. As soon as the clock strikes midnight, the same meal needs another tense: *Ayer **comí** en casa de Ana* (Yesterday I had lunch at Ana's).

| Person | hablar | comer | vivir |
| --- | --- | --- | --- |
| yo | habl**é** | com**í** | viv**í** |
| tú | habl**aste** | com**iste** | viv**iste** |
| él, ella, usted | habl**ó** | com**ió** | viv**ió** |
| nosotros | habl**amos** | com**imos** | viv**imos** |
| vosotros | habl**asteis** | com**isteis** | viv**isteis** |
| ellos, ustedes | habl**aron** | com**ieron** | viv**ieron** |

Good news: *-er* and *-ir* verbs share one set of endings, and verbs in *-ar* and *-er* that change their stem in the present don't do it here. *Pienso* becomes *pensé*, *vuelvo* becomes *volví*. (*Querer* and *poder* go their own way, as you will see in the next topic.)

## The accent is everything

Say these pairs aloud, with the weight where the capitals are:

- *HAblo* (I speak) and *haBLÓ* (he spoke)
- *LLEgo* (I arrive) and *lleGÓ* (she arrived)

If you stress the wrong syllable, you change both the person and the time.

*Hablamos* and *vivimos* look the same in the present and in the past. The rest of the sentence tells them apart: *Ayer hablamos con el casero* (Yesterday we spoke with the landlord).

## Words that go with it

| Spanish | English |
| --- | --- |
| ayer, anteayer | yesterday, the day before yesterday |
| anoche | last night |
| la semana pasada | last week |
| el martes | on Tuesday |
| en 2015 | in 2015 |
| hace dos meses | two months ago |

## A weekend in a few lines

*El sábado quedé con Teresa y cenamos en Lavapiés. Después tomamos algo en una terraza y volvimos a casa andando. ¿Vosotros salisteis?*

(On Saturday I met up with Teresa and we had dinner in Lavapiés. Then we had a drink at an outdoor café and walked home. Did you all go out?)

The events stand in a row, each one finished before the next. That is the natural home of this tense.

## Slips that sound foreign

- *Ayer he comido paella* → **Ayer comí paella.**
- *Tú hablastes* → **Tú hablaste.** You may even hear the extra *s* from Spaniards, but it is not accepted in writing.
- *hable* for *I spoke* → **hablé**
- *Trabajé ayer no* → **Ayer no trabajé.**

To close, remember the sound: an accented last vowel for *yo* and *él*, **-ste** for *tú*, **-steis** for *vosotros* and **-ron** for *ellos*. Hang these endings on the events of a finished day, and you can tell any story.
`,
  },
  {
    title: 'Irregular past verbs',
    level: 'Intermediate',
    introduction:
      'The verbs you need most in a story are irregular in the simple past. Luckily they form a family: a new stem, one shared set of endings and no accent marks.',
    content: `# The irregular simple past

*Fuimos a la playa, hizo sol y estuvimos todo el día en el agua.* (We went to the beach, it was sunny and we spent all day in the water.) Three verbs, all irregular. But most irregular pasts follow one plan.

## New stem, common endings

The endings are **-e, -iste, -o, -imos, -isteis, -ieron**. None has an accent, because the stress stays on the stem for *yo* and *él*: *TUve, TUvo*.

| Verb | Stem | yo | él, ella |
| --- | --- | --- | --- |
| tener | tuv- | tuve | tuvo |
| estar | estuv- | estuve | estuvo |
| poder | pud- | pude | pudo |
| poner | pus- | puse | puso |
| saber | sup- | supe | supo |
| hacer | hic- | hice | hi**z**o |
| querer | quis- | quise | quiso |
| venir | vin- | vine | vino |

*Hizo* takes a **z** only to keep its sound.

## Stems in -j

*Decir, traer* and verbs in *-ducir* have a **j** in the stem. They lose the *i* in the last ending: **-eron**, not *-ieron*.

- *decir*: dije, dijiste, dijo, dijimos, dijisteis, dij**eron**
- *traer*: traje, trajiste, trajo... traj**eron**
- *conducir*: conduje, condujiste, condujo... conduj**eron**

## Three loners

| Person | ir and ser | dar | ver |
| --- | --- | --- | --- |
| yo | fui | di | vi |
| tú | fuiste | diste | viste |
| él, ella, usted | fue | dio | vio |
| nosotros | fuimos | dimos | vimos |
| vosotros | fuisteis | disteis | visteis |
| ellos, ustedes | fueron | dieron | vieron |

*Ir* and *ser* really are identical. *Fue a Lugo* is *he went to Lugo*, *Fue médico* is *he was a doctor*. The short forms *fui, fue, di, dio, vi, vio* have no accent.

The past of **hay** is *hubo*, for one thing or many: *Hubo dos accidentes* (There were two accidents).

## Telling what happened

- *¿Qué hicisteis el domingo?* (What did you all do on Sunday?)
- *Vinieron mis suegros y trajeron marisco.* (My in-laws came and brought seafood.)
- *No pude ir porque tuve que trabajar.* (I couldn't go because I had to work.)
- *¿Qué te dijo el médico?* (What did the doctor tell you?)

Some verbs get a special meaning: *supe* is often *I found out*, and *no quise* is *I refused*.

## Keep an eye on

- *tuvé, hizó* → **tuve, hizo**
- *dijieron* → **dijeron**
- *yo fue* → **yo fui**
- *hicistes* → **hiciste**

So learn one form of each verb, the *yo* form, and you get the rest for free: *tuve* opens the door to *tuviste, tuvo, tuvimos*. Only *ser, ir, dar* and *ver* insist on a table of their own.
`,
  },
  {
    title: 'Small past changes',
    level: 'Intermediate',
    introduction:
      'Some verbs are almost regular in the simple past, but change one vowel or one letter of the spelling. Three short rules cover hundreds of them.',
    content: `# Almost regular pasts

These verbs take the normal endings of *hablé* and *comí*. Something small happens just before the ending, either for the ear or for the eye.

## 1. Verbs in -ir: e becomes i, o becomes u

If an *-ir* verb changes its stem in the present (*pido, duermo, prefiero*), it also changes in the past, but **only in the third person**.

| Person | pedir | dormir |
| --- | --- | --- |
| yo | pedí | dormí |
| tú | pediste | dormiste |
| él, ella, usted | p**i**dió | d**u**rmió |
| nosotros | pedimos | dormimos |
| vosotros | pedisteis | dormisteis |
| ellos, ustedes | p**i**dieron | d**u**rmieron |

The same goes for *sentir, preferir, seguir, servir, repetir, vestirse, divertirse* and *morir*.

- *Marta pidió la cuenta.* (Marta asked for the check.)
- *Los niños se durmieron en el coche.* (The kids fell asleep in the car.)

## 2. Between two vowels, i becomes y

When the stem ends in a vowel, the third person has **y**, and the other forms need an accent on the *í*.

| Verb | yo | tú | él, ella | ellos |
| --- | --- | --- | --- | --- |
| leer | leí | leíste | le**y**ó | le**y**eron |
| oír | oí | oíste | o**y**ó | o**y**eron |
| caerse | me caí | te caíste | se ca**y**ó | se ca**y**eron |

*Construir* has *construyó, construyeron* as well, but no accent in *construiste*.

- *Mi abuelo se cayó por la escalera.* (My grandfather fell down the stairs.)

## 3. New spelling, same sound

Before **e**, the letters *c, g* and *z* would sound different or look odd. So verbs in *-car, -gar* and *-zar* change their spelling in the *yo* form, and only there.

| Ending | Change | Example |
| --- | --- | --- |
| -car | c → **qu** | buscar: bus**qu**é, buscaste |
| -gar | g → **gu** | pagar: pa**gu**é, pagaste |
| -zar | z → **c** | empezar: empe**c**é, empezaste |

- *Llegué tarde porque aparqué muy lejos.* (I arrived late because I parked very far away.)

## A night at the theater

*Llegué a las ocho y busqué a mis amigos. La obra empezó tarde, Jaime se durmió en el segundo acto y la señora de al lado pidió silencio.*

(I arrived at eight and looked for my friends. The play began late, Jaime fell asleep in the second act, and the lady next to us asked for quiet.)

## Frequent mistakes

- *él pedió* → **él pidió**
- *yo pidí* → **yo pedí**
- *leió* → **leyó**
- *buscé, pagé* → **busqué, pagué**

In summary, the vowel changes belong to *él* and *ellos*, the spelling changes to *yo*. If you remember who gets which, the remaining forms are as regular as *comiste*.
`,
  },
  {
    title: 'The imperfect',
    level: 'Intermediate',
    introduction:
      'The imperfect paints the background: habits, descriptions, age and what was going on. It is the most regular tense in Spanish, with only three exceptions.',
    content: `# The imperfect

*Cuando era pequeña, vivíamos en un pueblo y no había internet.* (When I was little, we lived in a village and there was no internet.) Nothing *happens* in this sentence. It shows what life was like, and that is the work of the imperfect.

## The forms

| Person | hablar | comer | vivir |
| --- | --- | --- | --- |
| yo | habl**aba** | com**ía** | viv**ía** |
| tú | habl**abas** | com**ías** | viv**ías** |
| él, ella, usted | habl**aba** | com**ía** | viv**ía** |
| nosotros | habl**ábamos** | com**íamos** | viv**íamos** |
| vosotros | habl**abais** | com**íais** | viv**íais** |
| ellos, ustedes | habl**aban** | com**ían** | viv**ían** |

Every form in *-ía* has an accent. In *-ar* verbs only *nosotros* does. As *yo* and *él* are identical, you may need the pronoun here.

## Only three irregular verbs

| Person | ser | ir | ver |
| --- | --- | --- | --- |
| yo | era | iba | veía |
| tú | eras | ibas | veías |
| él, ella, usted | era | iba | veía |
| nosotros | éramos | íbamos | veíamos |
| vosotros | erais | ibais | veíais |
| ellos, ustedes | eran | iban | veían |

*Hay* becomes **había**, also with several things: *Había muchos niños* (There were many children).

## When you need it

1. **Habits of the past,** English *used to* or *would*: *Los domingos comíamos en casa de mi abuela.* (On Sundays we would have lunch at my grandmother's.)
2. **Descriptions:** *El piso era oscuro y olía a tabaco.* (The apartment was dark and smelled of tobacco.)
3. **Age, time and weather as a setting:** *Tenía doce años. Eran las once y llovía.* (I was twelve. It was eleven o'clock and raining.)
4. **What was going on:** *Dormía cuando llamaste.* (I was sleeping when you called.)
5. **Politeness:** *Quería una barra de pan.* (I'd like a loaf of bread.) *¿Qué deseaba?* (What would you like?)

To stress that a habit was a habit, add *soler*: *Solíamos veranear en Cádiz* (We used to spend the summer in Cadiz).

## Then and now

*Antes fumaba, ahora corro.* (I used to smoke, now I run.) *Antes* with the imperfect and *ahora* with the present make the simplest exercise there is: write down five things that have changed in your life.

## Points to watch

- *Yo usaba vivir aquí* → **Yo vivía aquí.** *Usar* only means to use an object.
- *Cuando yo fui niño* → **Cuando yo era niño.**
- *Habían muchas personas* → **Había muchas personas.**

All in all, the imperfect has no beginning and no end. If you could put *used to* or *was ...ing* into the English sentence, **-aba** and **-ía** are the endings you are looking for.
`,
  },
  {
    title: 'Comí or comía?',
    level: 'Intermediate',
    introduction:
      'Both tenses translate as the English simple past, so the choice feels hard. Think of a film: the simple past moves the action on, the imperfect shows the scene.',
    content: `# Simple past or imperfect?

*Llovía y no había taxis, así que volví andando.* (It was raining and there were no taxis, so I walked home.) Two verbs describe the scene, one moves the story forward. Take the background away and you still know what happened: *Volví andando.* Take the event away and nothing happens at all.

## Two questions

Ask yourself: **What happened next?** The answer is in the simple past. Then ask: **What was it like at that moment?** The answer is in the imperfect.

| Simple past | Imperfect |
| --- | --- |
| one event, finished | a state, without start or end |
| a chain of events | what was already going on |
| how often or how long in total | what used to happen |
| Ayer fui al dentista. (I went to the dentist yesterday.) | De pequeño iba mucho al dentista. (As a child I went to the dentist a lot.) |

## Interruptions

When one thing breaks into another, the long one is in the imperfect and the short one in the simple past.

- *Cenábamos cuando se fue la luz.* (We were having dinner when the power went out.)
- *Estaba en la ducha y sonó el teléfono.* (I was in the shower and the phone rang.)

## Length is not the point

Many learners think that the imperfect is for things that lasted long. It isn't. If you state the whole period, you look at it from outside, as a closed box, and the simple past is right:

- *Viví diez años en Murcia.* (I lived in Murcia for ten years.)
- *Vivía en Murcia cuando conocí a Luis.* (I was living in Murcia when I met Luis.)

The years are the same. In the first sentence they are over and counted, in the second you stand in the middle of them.

## Verbs that seem to change their meaning

| Verb | Imperfect | Simple past |
| --- | --- | --- |
| conocer | conocía (I knew) | conocí (I met) |
| saber | sabía (I knew) | supe (I found out) |
| poder | podía (I was able to) | pude (I managed to) |
| tener | tenía (I had) | tuve (I got, I had to deal with) |

## A short story

*Eran las tres de la mañana y todos dormíamos. De repente oí un ruido en la cocina. Me levanté, encendí la luz y vi al gato. Estaba encima de la mesa y se comía el jamón.*

(It was three in the morning and we were all asleep. Suddenly I heard a noise in the kitchen. I got up, turned on the light and saw the cat. He was on the table, eating the ham.)

## Check these

- *Ayer iba al cine y veía una película* → **Ayer fui al cine y vi una película.**
- *Cuando llegué, hizo frío* → **Cuando llegué, hacía frío.**
- *Fui cansado, por eso me fui* → **Estaba cansado, por eso me fui.**

Put simply, the imperfect is the stage and the simple past the actors. Set the stage first, then let something happen on it.
`,
  },
  {
    title: 'He comido or comí?',
    level: 'Intermediate',
    introduction:
      'Spaniards choose between he llegado and llegué by asking whether the time is over. Learn to feel the line between today and yesterday, and which words go on either side.',
    content: `# Present perfect or simple past?

Both *he comido* and *comí* can be *I ate*. What decides is not how long ago it was, but whether you are still **inside** the period you have in mind.

- *Esta semana **he ido** dos veces al gimnasio.* (I've been to the gym twice this week.) The week is still running.
- *La semana pasada **fui** dos veces al gimnasio.* (I went to the gym twice last week.) That week is closed.

| Still open: he comido | Closed: comí |
| --- | --- |
| hoy | ayer, anoche |
| esta mañana, esta tarde | el lunes, el otro día |
| esta semana, este mes | la semana pasada, el mes pasado |
| este año | en 2019, el año pasado |
| hace un rato (a while ago) | hace tres días |
| ya, todavía no, alguna vez, nunca | de repente, entonces |

## Today belongs to the perfect

An American would say *I had coffee at nine*. In Madrid or Valencia, you say *He tomado un café a las nueve* if it was nine **today**. For most people in Spain, everything since they woke up is *he...*

- *¿Qué tal has dormido?* (How did you sleep?)
- *¿Quién ha llamado?* (Who called?)

## Experience first, details later

Open a topic with the perfect. Once you talk about one particular occasion, change to the simple past.

1. *¿Has estado en Granada?* (Have you been to Granada?)
2. *Sí, he ido tres veces. La última fue en mayo.* (Yes, I've been three times. The last time was in May.)
3. *¿Y qué te pareció?* (And what did you think of it?)
4. *Me encantó. Visitamos la Alhambra de noche.* (I loved it. We visited the Alhambra at night.)

## No time word at all?

Then the speaker decides. If the result matters now, the perfect is natural: *He perdido las llaves* (I've lost my keys, so I can't get in). If it is a story from another day, take the simple past: *Perdí las llaves y dormí en un hotel* (I lost my keys and slept in a hotel).

## Not everywhere alike

In Galicia, Asturias, León and the Canary Islands many people say *Hoy comí tarde*, just as in Latin America. Nobody will misunderstand you, whichever you use. But in a Spanish exam and in most cities, keep to the table.

## Usual mistakes

- *Ayer he visto a Rosa* → **Ayer vi a Rosa.**
- *He nacido en 1990* → **Nací en 1990.**
- *¿Ya comiste?* is fine in Mexico. In most of Spain, say **¿Has comido ya?**

The test in one line: if the period has *this* in it, use **he**, and if it has *last* in it, use **-é** or **-í**. Today counts as *this day*, and yesterday is gone.
`,
  },
  {
    title: 'The past perfect',
    level: 'Intermediate',
    introduction:
      'The pluperfect says that something had already happened when something else took place. It is easy to build, and it keeps your stories in order.',
    content: `# The pluperfect

*Cuando llegamos a la estación, el tren ya **había salido**.* (When we got to the station, the train had already left.) Two past events, and the verb tells you which came first. Without it, listeners would think the train left as you arrived.

## Form

Put **haber** into the imperfect and add a participle.

| Person | haber | Participle |
| --- | --- | --- |
| yo | **había** | comido |
| tú | **habías** | salido |
| él, ella, usted | **había** | vuelto |
| nosotros | **habíamos** | hecho |
| vosotros | **habíais** | visto |
| ellos, ustedes | **habían** | dicho |

As in *he comido*, the participle never changes, and pronouns stand before *haber*: *No lo había visto nunca* (I had never seen it).

## More irregular participles

You know *hecho, visto, dicho, puesto, escrito, abierto, vuelto* and *roto*. Here are a few more:

| Verb | Participle | Verb | Participle |
| --- | --- | --- | --- |
| morir | muerto | resolver | resuelto |
| cubrir | cubierto | freír | frito |
| descubrir | descubierto | imprimir | impreso |

*Freír* and *imprimir* also have regular forms, *freído* and *imprimido*, and both are correct. Verbs built from others inherit their participle: *devolver → devuelto* (returned), *suponer → supuesto* (supposed).

## Where it is useful

- **To explain an earlier cause:** *Estaba nervioso porque no había estudiado.* (He was nervous because he hadn't studied.)
- **With *ya* and *todavía no*:** *A las diez todavía no habían cenado.* (At ten they hadn't had dinner yet.)
- **For the first time ever:** *Nunca había probado el pulpo.* (I had never tried octopus before.) You may say this while you are still chewing.
- **To pass on what somebody said:** *Me dijo que había vendido el coche.* (She told me that she had sold the car.)

## Do I always need it?

No. If the order is clear, Spanish is as relaxed as English: *Cené y me acosté* needs no pluperfect, because the verbs stand in the order of the events. Use it when you jump **back** in time.

## A bad morning

*Me desperté tarde porque no había puesto el despertador. Cuando llegué a la oficina, la reunión ya había terminado y mis compañeros se habían comido todos los cruasanes.*

(I woke up late because I hadn't set the alarm. When I got to the office, the meeting had already ended and my colleagues had eaten all the croissants.)

## What to look out for

- *Había ya salido* is bookish. Keep the two parts together: **Ya había salido.**
- *Tenía comido* for *I had eaten* → **Había comido.**
- *Ellas habían salidas* → **Ellas habían salido.**

To wrap up, **había** plus participle is a step back from a moment that is already past. One look at the English helps: where you would say *had done*, Spanish nearly always says **había hecho**.
`,
  },
  {
    title: 'How long? Desde',
    level: 'Intermediate',
    introduction:
      'I have lived here for two years needs the present tense in Spanish. Learn three ways to say how long something has been going on, and how to say ago.',
    content: `# How long, since when, how long ago

*I have been living in Málaga for two years.* English looks back from now. Spanish says what is true at this moment and adds when it began: *Vivo en Málaga **desde hace** dos años.* The verb is in the **present**, because you still live there.

## Three ways to say it

| Pattern | Example |
| --- | --- |
| present + **desde hace** + time | Trabajo aquí desde hace un año. |
| **hace** + time + **que** + present | Hace un año que trabajo aquí. |
| **llevar** + time + gerund | Llevo un año trabajando aquí. |

All three mean *I've been working here for a year*. In Spain, the one with **llevar** is the favorite in conversation.

With a place or a state, *llevar* needs no gerund at all:

- *Llevamos una hora en la cola.* (We've been in line for an hour.)
- *¿Cuánto tiempo lleváis en España?* (How long have you all been in Spain?)
- *Llevan casados veinte años.* (They've been married for twenty years.)

For what you have **not** done, use *llevar sin* and the infinitive: *Llevo tres días sin dormir* (I haven't slept for three days).

## Desde or desde hace?

**Desde** is followed by a point in time, **desde hace** by a length of time.

| Point | Length |
| --- | --- |
| desde 2020 (since 2020) | desde hace seis años |
| desde el lunes (since Monday) | desde hace tres días |
| desde que llegué (since I arrived) | desde hace mucho (for a long time) |

## Ago

With a finished event, **hace** and a length of time means *ago*. The verb is in the simple past.

- *Llegué hace dos años.* (I arrived two years ago.)
- *Hace un mes que dejé de fumar.* (I quit smoking a month ago.)

Compare: *Fumo desde hace un mes* (I've been smoking for a month). Similar words, opposite health.

## In the past

If all this is told about an earlier time, the verbs move into the imperfect: *Llevaba dos horas esperando cuando llegó el técnico* (I had been waiting for two hours when the technician came).

## Durante

For a closed period, *for* is **durante**, or no word at all: *Viví en Cuenca (durante) tres años* (I lived in Cuenca for three years).

## Mistakes from English

- *He vivido aquí por dos años* → **Vivo aquí desde hace dos años** or **Llevo dos años viviendo aquí.**
- *Desde dos años* → **desde hace dos años**
- *Dos años hace* → **hace dos años**
- *Llevo dos años vivir aquí* → **Llevo dos años viviendo aquí.**

When somebody asks how long you have been learning Spanish, you now have your answer ready: **Llevo** six months, a year or half a lifetime **estudiando español**.
`,
  },
];
