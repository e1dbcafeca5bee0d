/*
 * Supplies a block of intermediate Spanish grammar lessons as plain data: nothing is computed, and
 * the module's only product is one typed array. Each entry pairs short metadata and an unformatted
 * introduction with a full lesson written as Markdown in a template literal. The lessons build on
 * one another in array order, so a rule taught in one is assumed later: the future stem tendr-
 * from the first lesson gives tendré there and tendría in the conditional lesson after it. The
 * import is type-only and vanishes on compilation, so it serves checking alone and adds no runtime
 * dependency.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Order matters: the conditional lesson reuses the future's stems, and the negative commands
 * reverse the pronoun position taught with the positive ones, so moving an entry can leave its
 * text relying on something not yet taught. Template literals keep every newline and space, so
 * lesson lines stay flush left; indenting them four spaces could turn prose into Markdown code
 * blocks. A backtick, a backslash or a dollar sign followed by an opening brace inside a lesson
 * needs escaping. Endings are marked with asterisks, as in hablar**é**, because underscores do not
 * give emphasis inside a word in standard Markdown.
 */
export const intermediate3: GrammarTopic[] = [
  {
    title: 'The future tense',
    level: 'Intermediate',
    introduction:
      'The future tense is formed from the whole infinitive and has one set of endings. Use it for predictions and promises, and, very Spanish, for guesses about right now.',
    content: `# The future tense

For your plans you already have *voy a* and an infinitive. The real future tense sounds a little more distant: it promises, predicts and wonders.

## Form

Don't remove anything. Put the endings right onto the infinitive, for all three families alike.

| Person | hablar | Irregular: tener |
| --- | --- | --- |
| yo | hablar**é** | tendr**é** |
| tú | hablar**ás** | tendr**ás** |
| él, ella, usted | hablar**á** | tendr**á** |
| nosotros | hablar**emos** | tendr**emos** |
| vosotros | hablar**éis** | tendr**éis** |
| ellos, ustedes | hablar**án** | tendr**án** |

Only *nosotros* has no accent. The irregular verbs change their stem and keep the endings:

| Verb | Stem | Verb | Stem |
| --- | --- | --- | --- |
| tener | tendr- | poder | podr- |
| poner | pondr- | querer | querr- |
| salir | saldr- | saber | sabr- |
| venir | vendr- | haber | habr- |
| hacer | har- | decir | dir- |

## What it is for

- **Predictions:** *Mañana lloverá en el norte.* (It will rain in the north tomorrow.)
- **Promises:** *Te llamaré en cuanto llegue.* (I'll call you as soon as I arrive.)
- **Results of a condition:** *Si no salimos ya, perderemos el tren.* (If we don't leave now, we'll miss the train.)

In conversation, the plain present or *ir a* often does the same job: *Mañana te llamo.*

## Guessing about now

This is the use that has no match in English grammar. If you are not sure, put the verb into the future, and it means *probably* or *I wonder*.

- *¿Qué hora es? Serán las cinco.* (What time is it? It must be about five.)
- *¿Dónde está Raúl? Estará en el gimnasio.* (Where's Raúl? He's probably at the gym.)
- *¿Quién será a estas horas?* (Who could that be at this hour?)

Compare *Tiene cuarenta años* (She's forty, I know it) and *Tendrá cuarenta años* (She must be about forty).

For a guess about something that has happened, use *habrá* and a participle: *No contesta. Se habrá dormido* (She isn't answering. She must have fallen asleep).

## When *will* is not a future

- An offer or a request takes the present: *¿Me ayudas?* (Will you help me?)
- A refusal takes *querer*: *No quiere comer* (He won't eat).

## Typical mistakes

- *teneré, haceré* → **tendré, haré**
- *hablare* without an accent → **hablaré**
- *Cuando llegaré, te llamaré* → **Cuando llegue, te llamaré.** After *cuando*, Spanish needs another form, which you will meet soon.

One set of endings, ten odd stems, and a bonus: with **será**, **estará** and **tendrá** you can guess like a native before you have even planned anything.
`,
  },
  {
    title: 'The conditional',
    level: 'Intermediate',
    introduction:
      'Use the conditional to dream, to give advice and to ask politely. It combines the stems of the future with endings you know from the imperfect.',
    content: `# The conditional

*Me encantaría vivir cerca del mar.* (I'd love to live near the sea.) Wherever English has *would*, Spanish usually has one single verb form.

## Form: two old friends

Take the stem of the future, with all its irregularities, and add the **-ía** endings of *comía*.

| Person | viajar | poder | hacer |
| --- | --- | --- | --- |
| yo | viajar**ía** | podr**ía** | har**ía** |
| tú | viajar**ías** | podr**ías** | har**ías** |
| él, ella, usted | viajar**ía** | podr**ía** | har**ía** |
| nosotros | viajar**íamos** | podr**íamos** | har**íamos** |
| vosotros | viajar**íais** | podr**íais** | har**íais** |
| ellos, ustedes | viajar**ían** | podr**ían** | har**ían** |

The **r** makes the difference: *comía* is *I was eating*, *comería* is *I would eat*.

## Four reasons to use it

**1. Wishes.** *Me gustaría aprender a bailar sevillanas.* (I'd like to learn to dance sevillanas.) *¿Os apetecería venir?* (Would you all feel like coming?)

**2. Politeness.** *¿Podrías bajar la música?* (Could you turn down the music?) *¿Le importaría esperar un momento?* (Would you mind waiting a moment?)

**3. Advice.** Choose from these beginnings:

| Spanish | English |
| --- | --- |
| Deberías dormir más. | You should sleep more. |
| Tendrías que ir al médico. | You ought to go to the doctor. |
| Yo que tú, no lo haría. | If I were you, I wouldn't do it. |
| Yo, en tu lugar, hablaría con él. | In your place, I'd talk to him. |

**4. Imagined situations.** *Con más dinero, trabajaría menos.* (With more money, I'd work less.)

## Guessing about the past

The future guesses about now, the conditional about then: *Serían las tres cuando llegaron* (It must have been about three when they arrived).

It also reports what someone announced: *Dijo que vendría* (She said that she would come).

## Would is not always a conditional

English *would* can describe an old habit. Then you need the imperfect.

- *When I was a child, I would go to the beach every summer.*
- *De niño iba a la playa todos los veranos.*

## Asking for a table

*Buenas tardes, me gustaría reservar una mesa para el sábado. ¿Sería posible en la terraza?* (Good afternoon, I'd like to reserve a table for Saturday. Would it be possible outside?)

*Querría* exists, but at a counter most people say *quería*.

## Keep an eye on

- *Me gustaría un café* is understood, but a waiter is used to **¿Me pones un café?** or **Quería un café.**
- *Me gustaría a viajar* → **Me gustaría viajar.**
- *podería, hacería* → **podría, haría**

Whenever you soften, dream or advise, reach for **-ría**. It turns an order into a request, and *you must* into *you might want to*.
`,
  },
  {
    title: 'Commands for friends',
    level: 'Intermediate',
    introduction:
      'Give directions, recipes and friendly orders to one person or to a group. Learn the positive commands for tú and vosotros and the eight short irregular forms.',
    content: `# Commands for *tú* and *vosotros*

Commands are not rude in Spanish. *Pasa, siéntate, ponte cómodo* (Come in, sit down, make yourself comfortable) is what a good host says.

| | hablar | comer | abrir |
| --- | --- | --- | --- |
| tú | habl**a** | com**e** | abr**e** |
| vosotros | habl**ad** | com**ed** | abr**id** |

- **Tú:** the same form as *él habla, él come*.
- **Vosotros:** replace the **-r** of the infinitive with **-d**. This rule has no exceptions.

Stem changes appear with *tú* only: *cierra la puerta, cerrad la puerta* (close the door).

## Eight short ones

| Verb | tú | vosotros |
| --- | --- | --- |
| decir | **di** | decid |
| hacer | **haz** | haced |
| ir | **ve** | id |
| poner | **pon** | poned |
| salir | **sal** | salid |
| ser | **sé** | sed |
| tener | **ten** | tened |
| venir | **ven** | venid |

- *Ven aquí y ten cuidado.* (Come here and be careful.)
- *Haz la cama y pon la mesa.* (Make your bed and set the table.)

## With pronouns

They are attached to the end, and the stress stays where it was. So there is often an accent: *cómpralo, dímelo, siéntate*.

With **os**, the *vosotros* form drops its **-d**:

- *sentad + os = sentaos* (sit down)
- *levantad + os = levantaos* (get up)
- *vestid + os = vestíos* (get dressed)

*Irse* is the only verb that keeps it: *idos* (go away). As most people say *iros*, that form is accepted too.

## What you will really hear

Many Spaniards use the infinitive for a group: *¡Venir aquí!*, *¡Sentaros!* It is very common in speech, but in writing you should use **venid** and **sentaos**.

Some commands have become little words of their own:

| Word | Use |
| --- | --- |
| oye, oíd | hey, listen |
| mira, mirad | look |
| perdona, perdonad | excuse me |
| venga | come on; OK; bye |
| anda | really?; come on |

## Giving directions

*Sal del metro, cruza la plaza y sigue recto hasta el quiosco. Allí gira a la izquierda y llama al segundo B.* (Leave the subway, cross the square and go straight ahead as far as the newsstand. Turn left there and ring 2B.)

## Slips to avoid

- *Hables más despacio* → **Habla más despacio.**
- *Haces la cena* as an order is possible but bossy → **Haz la cena.**
- *Me di* → **Dime.** Pronouns go behind a positive command.
- *¡Mirad!* to one person → **¡Mira!**

To finish, there are just two tricks: for one friend, use the *él* form, and for several, turn **-r** into **-d**. The eight short ones fit on a sticky note: *di, haz, ve, pon, sal, sé, ten, ven*.
`,
  },
  {
    title: 'Polite commands',
    level: 'Intermediate',
    introduction:
      'Formal commands with usted and all negative commands share the same forms. Learn how to ask a stranger politely and how to tell a friend not to do something.',
    content: `# Polite commands, and *don't*

*Pase, por favor, y siéntese* (Come in, please, and sit down), says the doctor. *No corras* (Don't run), says a mother. Both use the same set of endings, in which the vowels change places: **-ar** verbs get an **e**, the others an **a**.

| | hablar | comer | abrir |
| --- | --- | --- | --- |
| usted | habl**e** | com**a** | abr**a** |
| ustedes | habl**en** | com**an** | abr**an** |
| no, tú | no habl**es** | no com**as** | no abr**as** |
| no, vosotros | no habl**éis** | no com**áis** | no abr**áis** |

For *no* with *usted*, simply add the word: *No hable tan alto* (Don't speak so loudly).

## Start from *yo*

Take the *yo* form of the present, drop the **-o** and add the ending. This way, most irregular verbs come out right by themselves.

| Verb | yo | usted | no, tú |
| --- | --- | --- | --- |
| hacer | hago | haga | no hagas |
| poner | pongo | ponga | no pongas |
| venir | vengo | venga | no vengas |
| decir | digo | diga | no digas |
| volver | vuelvo | vuelva | no vuelvas |

Five verbs have their own: *ir → vaya, ser → sea, estar → esté, saber → sepa, dar → dé*.

Spelling keeps the sound: *buscar → busque, pagar → pague, empezar → empiece, coger → coja*.

## Pronouns change sides

This is the point that needs drilling. They follow a positive command and precede a negative one.

| Do | Don't |
| --- | --- |
| Siéntate. (Sit down.) | No te sientes. (Don't sit down.) |
| Dímelo. (Tell me.) | No me lo digas. (Don't tell me.) |
| Levantaos. (Get up.) | No os levantéis. (Don't get up.) |
| Pruébelo. (Try it.) | No lo pruebe. (Don't try it.) |

## Everyday phrases

- *Dígame.* (Hello? on the phone; or: How can I help you?)
- *Perdone, ¿puede repetirlo?* (Excuse me, could you repeat that?)
- *No te preocupes.* (Don't worry.)
- *No me digas.* (You don't say!)
- *No os olvidéis de las llaves.* (Don't forget your keys.)

On signs, you will see the infinitive with *no*: *No fumar, No pisar el césped* (Keep off the grass).

## Softer ways

A command with *usted* is polite, but a question is kinder: *¿Me trae la cuenta?* or *¿Podría traerme la cuenta?*

## Where people slip

- *No habla* as an order to a friend → **No hables.** *No habla* means *he doesn't speak*.
- *No dime* → **No me digas.**
- *No hablad* → **No habléis.**
- *Siéntete* for *sit down* → **siéntate** (tú) or **siéntese** (usted). *Siéntete* comes from *sentir*, to feel.

Remember the swap: the vowel you don't expect is the polite and the negative one. You have also just learned most of the present subjunctive, which uses these very forms.
`,
  },
  {
    title: 'Se vende, se habla',
    level: 'Intermediate',
    introduction:
      'When it does not matter who does something, Spanish uses se. Read signs, explain customs and recipes, and learn when the verb has to be plural.',
    content: `# *Se* for people in general

*Se vende piso* (Apartment for sale) hangs from balconies all over Spain. Who sells it? Nobody cares. For such sentences, English has *you, they, people* or the passive. Spanish has one small word.

| Spanish | English |
| --- | --- |
| En España se cena tarde. | In Spain people eat dinner late. |
| ¿Cómo se dice *towel*? | How do you say *towel*? |
| Aquí se habla inglés. | English is spoken here. |
| No se puede aparcar. | You can't park here. |
| ¿Por dónde se va al museo? | How do you get to the museum? |

## Singular or plural?

If a **thing** follows, it is the subject, and the verb agrees with it.

- *Se alquila habitación.* (Room for rent.)
- *Se alquilan habitaciones.* (Rooms for rent.)
- *En este bar se hacen unas croquetas riquísimas.* (They make delicious croquettes in this bar.)

If there is **no thing**, or if a person follows with **a**, the verb stays in the singular.

- *Aquí se vive muy bien.* (Life is very good here.)
- *Se busca a los testigos.* (They are looking for the witnesses.)

## A recipe

*Se pelan las patatas y se cortan en rodajas finas. Se fríen con la cebolla a fuego lento. Se baten los huevos, se mezcla todo y se cuaja la tortilla por los dos lados.*

(The potatoes are peeled and cut into thin slices. They are fried with the onion over low heat. The eggs are beaten, everything is mixed, and the omelet is set on both sides.)

Check each verb: *las patatas se pelan*, *todo se mezcla*. It always matches.

## Other ways to leave people out

| Way | When | Example |
| --- | --- | --- |
| they form | somebody did it, no matter who | Me han robado la bici. (My bike was stolen.) |
| **uno, una** | with reflexive verbs | Uno se acostumbra a todo. (You get used to everything.) |
| **tú** | casual, as in English | Si vas en agosto, te asas. (If you go in August, you roast.) |
| **ser** + participle | news, history | El puente fue construido en 1900. (The bridge was built in 1900.) |

The last one, the real passive, is much rarer than in English. *My car was repaired yesterday* is *Ayer me arreglaron el coche*. If you say who did it, use **por**: *La novela fue escrita por dos hermanos* (The novel was written by two brothers).

## Not every *se* is this one

Don't mix this up with *se lava* (he washes himself) or *se lo doy* (I give it to him). The context helps: here, no person is mentioned at all.

## Mistakes to correct

- *Se vende pisos* → **Se venden pisos.**
- *Personas cenan tarde* → **La gente cena tarde** or **Se cena tarde.**
- *Se se levanta pronto* → **Uno se levanta pronto** or **La gente se levanta pronto.**

In brief, **se** removes the person and puts the thing in the spotlight. Then all you have to do is count: one thing, **se vende**, several, **se venden**.
`,
  },
  {
    title: 'Accidents: se me cayó',
    level: 'Intermediate',
    introduction:
      'When something breaks, falls or slips your mind, Spanish lets it happen to you instead of making you the culprit. Learn the pattern se plus me, te, le.',
    content: `# Accidents with *se*

A glass lies in pieces on the floor. You could say *He roto el vaso* (I broke the glass), but it could sound as if you had done it on purpose. What people actually say is:

*Se me ha roto el vaso.* (The glass broke on me.)

The glass does the breaking, and **me** is only the unlucky person involved.

## The pattern

**Se + me, te, le, nos, os, les + verb + thing**

| Person | One thing | Several things |
| --- | --- | --- |
| yo | Se me cae el móvil. | Se me caen las llaves. |
| tú | Se te cae el móvil. | Se te caen las llaves. |
| él, ella, usted | Se le cae el móvil. | Se le caen las llaves. |
| nosotros | Se nos cae el móvil. | Se nos caen las llaves. |
| vosotros | Se os cae el móvil. | Se os caen las llaves. |
| ellos, ustedes | Se les cae el móvil. | Se les caen las llaves. |

**Se** comes first and never changes. The verb agrees with the thing, exactly as with *gustar*.

## Verbs that often go wrong

- *olvidarse*: *Se me ha olvidado tu nombre.* (I've forgotten your name.)
- *perderse*: *Se nos han perdido las entradas.* (We've lost the tickets.)
- *romperse*: *Se le rompió el pantalón.* (His pants tore.)
- *quemarse*: *Se os está quemando el arroz.* (Your rice is burning.)
- *acabarse*: *Se me ha acabado la batería.* (My battery has died.)
- *estropearse*: *Se les estropeó el coche.* (Their car broke down.)
- *ocurrirse*: *Se me ha ocurrido una idea.* (I've just had an idea.)

The last one is not an accident, but a happy one if you like: the idea comes to you.

To name the person, add **a**: *A mi padre se le olvidan los cumpleaños* (My father forgets birthdays).

## Forgetting, in three ways

| Spanish | Nuance |
| --- | --- |
| Olvidé la cita. | neutral, a little formal |
| Me olvidé de la cita. | with **de**, everyday |
| Se me olvidó la cita. | it just happened, the most common |

With something you left behind, use *dejarse*: *Me he dejado el paraguas en el bar* (I left my umbrella at the bar).

## An apology

*Perdona, llego tarde. Se me ha pasado la parada y encima se me ha olvidado el móvil en casa.* (Sorry I'm late. I missed my stop, and on top of that I left my phone at home.)

Is it an excuse? Partly. But it is also simply how the language sees such moments.

## Usual errors

- *Me se ha caído* → **Se me ha caído.** Children are told this over and over.
- *Se me ha caído las llaves* → **Se me han caído las llaves.**
- *Me olvidé tu nombre* → **Me olvidé de tu nombre** or **Se me olvidó tu nombre.**
- *Mi padre se le olvida* → **A mi padre se le olvida.**

So next time something slips from your hand, let the thing take the blame: first **se**, then the victim, then the verb, and the broken object at the end.
`,
  },
  {
    title: 'Acabar de, volver a',
    level: 'Intermediate',
    introduction:
      'To have just done, to do again, to stop doing: Spanish says this with two verbs. Learn the most useful pairs and whether an infinitive or a gerund follows.',
    content: `# Verb teams

English often uses small words where Spanish uses a verb. *I have **just** arrived* becomes *Acabo de llegar*. *She called **again*** is *Volvió a llamar*. These pairs make your Spanish sound natural at once.

## With an infinitive

| Team | Meaning | Example |
| --- | --- | --- |
| **acabar de** | to have just | Acabamos de cenar. (We've just had dinner.) |
| **volver a** | to do again | No vuelvas a llegar tarde. (Don't be late again.) |
| **empezar a** | to begin to | Ha empezado a llover. (It has started to rain.) |
| **ponerse a** | to start suddenly | Se puso a llorar. (She burst into tears.) |
| **dejar de** | to stop, to quit | He dejado de fumar. (I've quit smoking.) |
| **soler** | to usually do | Suelo ir en bici. (I usually go by bike.) |
| **estar a punto de** | to be about to | Estaba a punto de llamarte. (I was about to call you.) |
| **tardar en** | to take long to | ¿Cuánto tardas en llegar? (How long will it take you to get here?) |

Mind the little word in the middle. It belongs to the first verb, and you have to learn it with it. *Soler* has none.

## With a gerund

The gerund shows that something is in progress.

| Team | Meaning | Example |
| --- | --- | --- |
| **seguir** | to be still doing | ¿Sigues viviendo en Gijón? (Are you still living in Gijón?) |
| **llevar** + time | to have been doing | Llevo una hora esperando. (I've been waiting for an hour.) |
| **ir** | little by little | Voy entendiendo las bromas. (I'm starting to get the jokes.) |
| **acabar** | to end up doing | Acabamos comiendo pizza. (We ended up eating pizza.) |

*Acabar* plays in both teams. With **de** and an infinitive it is *just now*, with a gerund it is *in the end*.

To say *still not*, use **sin**: *Sigo sin entenderlo* (I still don't understand it).

## In other tenses

Only the first verb changes.

- *Acababa de acostarme cuando sonó el timbre.* (I had just gone to bed when the doorbell rang.)
- *Mañana volveremos a intentarlo.* (We'll try again tomorrow.)

Careful: *He acabado de leer* means *I've finished reading*. For *just*, stay with the present or the imperfect.

## News from a friend

*He dejado de trabajar en el banco y acabo de abrir una librería. Sigo viviendo en el mismo barrio, pero ya no suelo salir tanto.* (I've stopped working at the bank, and I've just opened a bookstore. I still live in the same neighborhood, but I don't usually go out so much anymore.)

## Mistakes to watch for

- *Paré de fumar* is heard, but the usual phrase is **Dejé de fumar.**
- *Sigo vivir aquí* → **Sigo viviendo aquí.**
- *Justo he llegado* → **Acabo de llegar.**
- *Empiezo estudiar* → **Empiezo a estudiar.**

Pick two teams a week and use them about your own life. With **acabo de**, **sigo** and **he dejado de** alone, you can bring any old friend up to date.
`,
  },
  {
    title: 'To become: ponerse',
    level: 'Intermediate',
    introduction:
      'English has become, get, go and turn. Spanish chooses its verb by the kind of change: a mood, a new character, a career or a result that stays.',
    content: `# Four ways to become

*To become* has no single translation. Spanish first asks: what sort of change is it, and how long will it last?

| Verb | Kind of change | Example |
| --- | --- | --- |
| **ponerse** | mood, health or looks, for a while | Se puso rojo. (He turned red.) |
| **volverse** | character, for good | Se ha vuelto muy tacaño. (He's become very stingy.) |
| **hacerse** | by choice or with time | Me hice vegetariana. (I became a vegetarian.) |
| **quedarse** | result of an event | Se quedó sordo. (He went deaf.) |

## Ponerse: it will pass

It goes with adjectives only, never with a noun.

- *Me pongo nerviosa antes de un examen.* (I get nervous before an exam.)
- *Os vais a poner malos si coméis tanto.* (You'll all get sick if you eat that much.)
- *¡Qué guapo te has puesto!* (You've made yourself look so handsome!)

## Volverse: a different person

The change goes deep, and often the speaker doesn't like it.

- *Con el éxito se volvió insoportable.* (With success he became unbearable.)
- *¿Te has vuelto loco?* (Have you gone mad?)

## Hacerse: jobs, beliefs, age

Here you find professions, religion, politics and things that develop naturally.

- *Mi prima se hizo abogada.* (My cousin became a lawyer.)
- *Se hicieron amigos en la universidad.* (They became friends in college.)
- *Se está haciendo tarde.* (It's getting late.)

If the way up was long and hard, you can say **llegar a ser**: *Llegó a ser ministra* (She rose to become a minister).

## Quedarse: how you are left

Something happened, and this is the state afterwards. Often something has been lost.

- *Me he quedado sin trabajo.* (I've lost my job.)
- *Nos quedamos helados con la noticia.* (We were stunned by the news.)
- *Se quedó embarazada.* (She got pregnant.)

## One adjective, two verbs

| Sentence | What it tells you |
| --- | --- |
| Se ha puesto triste. | He's feeling sad now. |
| Se ha quedado triste. | Something left him sad. |
| Se ha vuelto triste. | He has turned into a sad person. |

## Often there is a verb for it

Spanish has many reflexive verbs that need no *become* at all: *enfadarse* (to get angry), *cansarse* (to get tired), *casarse* (to get married), *enamorarse* (to fall in love), *aburrirse* (to get bored). Look for one of these first.

## Frequent errors

- *Se puso médico* → **Se hizo médico.**
- *Me volví cansado* → **Me cansé.**
- *Ella devino famosa*: *devenir* exists but is very bookish → **Se hizo famosa.**
- *Me hice nervioso* → **Me puse nervioso.**

To choose quickly: a face that changes is **ponerse**, a nature that changes is **volverse**, a life that changes is **hacerse**, and what remains after the storm is **quedarse**.
`,
  },
];
