/*
 * Supplies six beginner lessons on Mexican Spanish grammar as plain data: nothing is computed and
 * the strings have no interpolation. Each entry pairs a short plain-text introduction with a long
 * Markdown lesson held in a template literal. The lessons build on one another, from gustar and
 * the reflexive me, te, se and nos, through object pronouns and verb pairs, to estar with -ando
 * and finally the regular preterite. Later texts use earlier material without explaining it again,
 * as when the estar lesson places bañando with me and leyendo with lo, so array order is also
 * teaching order.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Content lines start at column zero because a template literal keeps indentation, and four
 * leading spaces would turn a Markdown paragraph into a code block. A backtick or a dollar sign
 * followed by a brace needs escaping there, while an apostrophe needs it only in the single-quoted
 * fields. Asterisks nest on purpose: in "***Me** baño.*" three open italic and bold together, two
 * close the bold after Me, and the last closes the italic. Prose also counts its tables: "seven
 * starters" matches the seven rows from querer to hay que, so adding a row there means changing
 * that sentence too.
 */
export const beginner4: GrammarTopic[] = [
  {
    title: 'Gustar: what you like',
    level: 'Beginner',
    introduction:
      'In Spanish you do not like the beach: the beach pleases you. Once you turn the sentence around, gustar and its relatives are simple.',
    content: `# Gustar

*Me gusta la playa.* The English is "I like the beach", but the words really say "The beach is pleasing to me". The thing you like is the subject, so **it** decides the form of the verb.

## Gusta or gustan?

| What you like | Form | Example |
| --- | --- | --- |
| one thing | **gusta** | *Me gusta **el mole**.* (I like mole.) |
| several things | **gustan** | *Me gustan **los tamales**.* (I like tamales.) |
| an activity | **gusta** | *Me gusta **nadar**.* (I like to swim.) |
| several activities | **gusta** | *Me gusta **leer y cocinar**.* (I like to read and cook.) |

Notice the article. When you like something in general, Spanish says *el mole, los tamales*.

## Who likes it?

The person stands before the verb, in a short form:

| Person | Short form | If you need to stress it |
| --- | --- | --- |
| I | **me** *gusta* | *a mí me gusta* |
| you (tú) | **te** *gusta* | *a ti te gusta* |
| he, she, you (usted) | **le** *gusta* | *a él, a ella, a usted le gusta* |
| we | **nos** *gusta* | *a nosotros nos gusta* |
| they, you all | **les** *gusta* | *a ellos, a ustedes les gusta* |

With a name or a noun you need **both** parts, *a* and the short form:

- ***A** Diego **le** gustan los gatos.* (Diego likes cats.)
- ***A** mis papás **les** gusta bailar.* (My parents like to dance.)

## Talking about tastes

- *¿**Te gusta** la música de banda?* (Do you like banda music?)
- *Sí, **me gusta mucho**.* (Yes, I like it a lot.)
- ***A mí no**. Me gusta más el rock.* (I don't. I like rock better.)

There's no word for "it" in *me gusta mucho*. The verb contains it. To agree, say *A mí también* (Me too) or, after a negative, *A mí tampoco* (Me neither).

## The same pattern in other verbs

- ***Me encanta** esta ciudad.* (I love this city.)
- ***Me duelen** los pies.* (My feet hurt.)
- *¿**Te molesta** el humo?* (Does the smoke bother you?)
- ***Nos falta** una silla.* (We're missing a chair.)
- ***Me interesa** la historia.* (I'm interested in history.)

## Careful with people

*Me gustas* says that you're attracted to someone. If you simply like a colleague, say ***Me cae bien***. (I like him. / I like her.)

## Inviting someone politely

**Gustaría** makes the question softer, like "would like":

- *¿**Te gustaría** ir al cine?* (Would you like to go to the movies?)
- *Sí, **me gustaría** mucho.* (Yes, I'd like that a lot.)
- *¿Qué **les gustaría** comer?* (What would you all like to eat?)

At a table you may also hear *¿**Gusta**?* or *¿**Gustan**?* from someone who has food in front of them. It's an offer to share. The usual answer is *Gracias, provecho.* (Thanks, enjoy your meal.)

## Mistakes to unlearn

1. "Yo gusto tacos". Start with *me*: ***Me gustan** los tacos.*
2. "Me gusto". That would mean "I like myself".
3. "María le gusta el té". Put the *a* in front: ***A** María le gusta el té.*

First *me, te, le, nos* or *les*, then *gusta* for one thing or an action and *gustan* for several, then the thing itself with its article.
`,
  },
  {
    title: 'Reflexive verbs',
    level: 'Beginner',
    introduction:
      'Getting up, showering, getting dressed, going to bed: Spanish marks these actions with me, te, se or nos, because you do them to yourself.',
    content: `# Me levanto, me baño, me voy

Compare two sentences:

- *Baño **al perro**.* (I bathe the dog.)
- ***Me** baño.* (I take a bath or a shower.)

In the second one the person who washes and the person who is washed are the same. Spanish shows this with a small word before the verb. In the dictionary, such verbs end in **-se**: *bañarse, levantarse*.

| Person | *levantarse* (to get up) | *vestirse* (to get dressed) |
| --- | --- | --- |
| yo | **me** levanto | **me** visto |
| tú | **te** levantas | **te** vistes |
| él, ella, usted | **se** levanta | **se** viste |
| nosotros | **nos** levantamos | **nos** vestimos |
| ellos, ellas, ustedes | **se** levantan | **se** visten |

## A day with Lupe

1. *Lupe **se despierta** a las seis.* (Lupe wakes up at six.)
2. ***Se levanta** y **se baña**.* (She gets up and showers.)
3. ***Se viste** y **se peina**.* (She gets dressed and combs her hair.)
4. ***Se va** al trabajo en metro.* (She leaves for work by subway.)
5. *En la noche **se quita** los zapatos y **se sienta** a ver una serie.* (At night she takes off her shoes and sits down to watch a show.)
6. ***Se acuesta** a las once y **se duerme** luego luego.* (She goes to bed at eleven and falls asleep right away.)

Several of these change their stem: *me despierto, me siento, me acuesto, me duermo, me visto*.

## Where the small word goes

Before a verb with a personal ending: ***Me** levanto.* With a verb in the dictionary form you have a choice, and both are equally good:

- ***Me** voy a bañar.*
- *Voy a bañar**me**.* (I'm going to take a shower.)

In the second version it must still match the person. Not "Voy a bañarse" but *Voy a bañar**me***.

## When se changes the meaning

| Plain | With me, te, se |
| --- | --- |
| *ir* (to go) | *irse* (to leave) |
| *dormir* (to sleep) | *dormirse* (to fall asleep) |
| *llamar* (to call) | *llamarse* (to be called) |
| *poner* (to put) | *ponerse* (to put on; to become) |
| *quedar* (to be left; to fit) | *quedarse* (to stay) |

So *Me llamo Tom* is "I call myself Tom", and that's why "Me llamo **es** Tom" has one verb too many.

## Each other

With two or more people, *nos* and *se* can also mean "each other":

- ***Nos vemos** mañana.* (See you tomorrow. Literally: we see each other.)
- *Mis primos **se escriben** todos los días.* (My cousins write to each other every day.)
- *¿Ustedes **se conocen**?* (Do you two know each other?)

In Mexico a greeting between friends often comes with one kiss on the cheek: *Nos saludamos de beso.* (We greet each other with a kiss.)

## Body and clothes

Since *me* already says whose they are, use *el* or *la*, not *mi*: *Me lavo **los** dientes.* (I brush my teeth.) *Ponte **el** suéter.* (Put your sweater on.)

If you do it to yourself, add *me, te, se* or *nos*. Learn the verb with *-se*, keep the little word in step with the person, and let it stand before the verb.
`,
  },
  {
    title: 'Pronouns lo, la, los',
    level: 'Beginner',
    introduction:
      'Stop repeating the noun. These short pronouns replace the person or thing that receives the action, and the little word a marks people in that role.',
    content: `# Lo, la, los, las

*¿Tienes **las llaves**? Sí, **las** tengo.* (Do you have the keys? Yes, I have them.) Nobody wants to hear *las llaves* twice, so the second time a short word takes over.

| English | Spanish |
| --- | --- |
| me | **me** |
| you (tú) | **te** |
| him, it; you (usted, a man) | **lo** |
| her, it; you (usted, a woman) | **la** |
| us | **nos** |
| them, you all | **los**, **las** |

For things, look at the gender of the noun: *el boleto* is **lo**, *la cuenta* (the check) is **la**.

- *¿Quién paga la cuenta? **La** pago yo.* (Who's paying the check? I'll pay it.)
- *¿Y los boletos? **Los** compro en línea.* (And the tickets? I'm buying them online.)
- *¿Conoces a Raúl? Sí, **lo** conozco bien.* (Do you know Raúl? Yes, I know him well.)

## Before the verb, not after it

This is what English speakers have to practice most. "I see it" is ***Lo** veo*, word for word "it I see". *No* goes first of all: *No **lo** veo.* (I don't see it.)

With *ir a, querer, poder* and similar pairs, you can put it in front of both verbs or hang it on the end of the second:

| In front | On the end |
| --- | --- |
| ***Lo** voy a comprar.* | *Voy a comprar**lo**.* |
| *¿**Me** puedes ayudar?* | *¿Puedes ayudar**me**?* |

These mean "I'm going to buy it" and "Can you help me?". In Mexico the first column is more common in conversation.

## The personal a

When the object is a **particular person**, or a pet you love, Spanish puts **a** before it. It has no translation.

- *Busco **a** mi hermana.* (I'm looking for my sister.)
- *Veo el mar.* (I see the ocean.) No person, no *a*.
- *¿**A** quién esperas?* (Who are you waiting for?)
- *No conozco **a** nadie aquí.* (I don't know anybody here.)

After *tener* you normally leave it out: *Tengo dos hermanos.* (I have two brothers.)

## Lo for a whole idea

When "it" means a fact rather than a thing, use **lo**:

- ***Lo** sé.* (I know.)
- *No **lo** creo.* (I don't think so.)
- ***Lo** siento.* (I'm sorry.)

## In a store

- *Me gusta esta mochila. ¿**La** tiene en negro?* (I like this backpack. Do you have it in black?)
- *Sí, aquí está. ¿**La** quiere ver?* (Yes, here it is. Do you want to see it?)
- *Gracias. Me **la** llevo.* (Thank you. I'll take it.)
- *¿Y los guantes?* (And the gloves?)
- *No, **los** voy a dejar.* (No, I'm going to leave them.)

*Me lo llevo* or *me la llevo* is the sentence for every purchase.

## Typical mistakes

1. "Veo lo" and "conozco él". Say ***lo** veo, **lo** conozco*.
2. Using *lo* for every "it". A shirt, *la camisa*, is **la**.
3. "Busco mi mamá". With a person: *Busco **a** mi mamá*.

*Lo* and *la* for one, *los* and *las* for several, always before the verb with a personal ending. And greet people with an *a* when they are the object.
`,
  },
  {
    title: 'Querer and poder',
    level: 'Beginner',
    introduction:
      'Join two verbs to say what you want, can, should or have to do. Only the first verb changes, so one small table multiplies everything you can say.',
    content: `# Two verbs in a row

Once you know *quiero*, every verb in the dictionary is yours, for the second verb stays exactly as you look it up: *Quiero **dormir**. Quiero **aprender**. Quiero **ir** al baño.*

| First verb | Means | Example |
| --- | --- | --- |
| **querer** | want to | *Quiero ver el menú.* (I want to see the menu.) |
| **poder** | can, may | *¿Puedo pasar?* (May I come in?) |
| **tener que** | have to | *Tengo que trabajar.* (I have to work.) |
| **deber** | should, must | *Debes descansar.* (You should rest.) |
| **necesitar** | need to | *Necesito cargar mi celular.* (I need to charge my phone.) |
| **saber** | know how to | *Sé nadar.* (I can swim.) |
| **hay que** | one has to | *Hay que hacer fila.* (You have to stand in line.) |

## No "to" in between

The ending *-ar, -er* or *-ir* already contains the English "to". So *quiero comer* is complete; "quiero **a** comer" has a word too many. Only *tener* and *hay* need a link, the word **que**.

## Can: ability or permission?

English "can" covers two ideas that Spanish separates.

- If you **learned** it, use *saber*: *¿**Sabes** manejar?* (Can you drive?)
- If the **situation** allows it, use *poder*: *Hoy no **puedo** manejar, no traigo mis lentes.* (I can't drive today, I don't have my glasses.)

## Have to, should

*Tener que* is the everyday word for a duty. *Deber* sounds more like advice or principle.

- *Mañana **tenemos que** madrugar.* (We have to get up early tomorrow.)
- *No **debes** tomar agua de la llave.* (You shouldn't drink tap water.)

The negative needs care. *No **tienes que** pagar* says only that there's no need to pay. It doesn't forbid anything. For "you mustn't" use *no **puedes*** or *no **debes***.

## Asking politely

*Quiero* is fine with friends, but a bit blunt at a counter. Choose a softer opening:

| Situation | Say |
| --- | --- |
| ordering | ***Quisiera** un jugo de naranja.* (I'd like an orange juice.) |
| ordering, very Mexican | *¿**Me da** dos tacos, por favor?* (Can I have two tacos, please?) |
| asking a favor | *¿**Me puede** ayudar?* (Can you help me?) |
| asking permission | *¿**Se puede** pagar con tarjeta?* (Can one pay by card?) |

## Turning down an invitation

- *¿**Quieres** ir a bailar hoy?* (Do you want to go dancing tonight?)
- *No **puedo**, **tengo que** estudiar.* (I can't, I have to study.)
- *¡**Debes** descansar un poco!* (You should rest a little!)
- *Sí, pero mañana **tengo** examen.* (Yes, but I have an exam tomorrow.)

## What learners get wrong

- Giving both verbs an ending: "Quiero como". Only the first one changes: *Quiero **comer***.
- "Puedo hablar español" for the skill you've learned. People understand it, but ***Hablo** español* or ***Sé** hablar español* is what they say.

First verb with an ending, second verb as in the dictionary, *que* after *tener* and *hay*. With seven starters you can now turn any verb into a wish, a plan or a duty.
`,
  },
  {
    title: 'Right now: estoy',
    level: 'Beginner',
    introduction:
      'When someone calls and asks what you are doing, answer with estar and a verb in -ando or -iendo. Learn the forms, and when Spanish prefers the plain present.',
    content: `# What are you doing?

- *¿Bueno?* (Hello? That's how Mexicans answer the phone.)
- *Hola, ¿qué **estás haciendo**?* (Hi, what are you doing?)
- ***Estoy cocinando**. ¿Y tú?* (I'm cooking. And you?)
- ***Estoy esperando** el camión.* (I'm waiting for the bus.)

You build this form from two parts: **estar** in the right person, and a second part that never changes.

| Verb in | Ending | Example |
| --- | --- | --- |
| -ar | **-ando** | *hablar, habl**ando*** (speaking) |
| -er | **-iendo** | *comer, com**iendo*** (eating) |
| -ir | **-iendo** | *escribir, escrib**iendo*** (writing) |

## Small irregularities

- If the stem ends in a vowel, *-iendo* becomes **-yendo**: *leer, leyendo* (reading); *oír, oyendo* (hearing); *traer, trayendo* (bringing).
- *-ir* verbs that change their stem keep one small vowel: *dormir, d**u**rmiendo* (sleeping); *pedir, p**i**diendo* (asking for); *decir, d**i**ciendo* (saying).

## With pronouns

Short pronouns stand before *estar* or hang on the end. If they hang on, write an accent to keep the stress in place:

- *Me estoy bañando.* or *Estoy bañándo**me**.* (I'm taking a shower.)
- *Lo estoy leyendo.* or *Estoy leyéndo**lo**.* (I'm reading it.)

## Where English says -ing and Spanish doesn't

This form is only for what is going on at this moment or around this time. Three English uses need something else:

| English | Spanish | Why |
| --- | --- | --- |
| **I'm leaving** tomorrow. | ***Salgo** mañana.* | a plan: present or *ir a* |
| **Swimming** is healthy. | ***Nadar** es sano.* | the action as a noun: dictionary form |
| before **eating** | *antes de **comer*** | after a preposition: dictionary form |

And postures are states, not actions: *Está **sentada**.* (She's sitting.) *Están **parados** en la puerta.* (They're standing at the door.)

## Do I have to use it?

Not always. *¿Qué haces?* is just as good as *¿Qué estás haciendo?*, and *Llueve* as good as *Está lloviendo*. The longer form puts the stress on "right now", and Mexicans use it a lot. You'll also hear it with *andar*, for something that keeps a person busy here and there: *Ando buscando trabajo.* (I'm out looking for work.)

## The same form for a longer stretch

It doesn't have to be this very second. Use it also for something that fills these days or weeks:

- *Este mes **estoy trabajando** en casa.* (This month I'm working from home.)
- ***Estamos buscando** departamento.* (We're looking for an apartment.)

With *seguir* (to go on) you say that it hasn't stopped: *¿**Sigues estudiando**?* (Are you still studying?)

## Typical mistakes

1. Using *ser*: "Soy comiendo". It is always ***estoy** comiendo*.
2. Leaving out *estar*: "Yo comiendo" is a scrap of a sentence.
3. Making the second part agree: a woman also says *estoy trabaj**ando***.

*Estar* plus *-ando* or *-iendo* means "in the middle of it". For tomorrow's plans and for verbs used as nouns, leave it alone.
`,
  },
  {
    title: 'The past: hablé, comí',
    level: 'Beginner',
    introduction:
      'Tell people what you did yesterday, or five minutes ago. The preterite is the everyday past tense in Mexico, and regular verbs need only two sets of endings.',
    content: `# What did you do yesterday?

*Ayer **trabajé** en la mañana, **comí** con una amiga y **salí** a caminar.* (Yesterday I worked in the morning, had lunch with a friend and went out for a walk.)

For things that happened and are over, Mexico uses the **preterite**.

| Person | *hablar* | *comer* | *vivir* |
| --- | --- | --- | --- |
| yo | habl**é** | com**í** | viv**í** |
| tú | habl**aste** | com**iste** | viv**iste** |
| él, ella, usted | habl**ó** | com**ió** | viv**ió** |
| nosotros | habl**amos** | com**imos** | viv**imos** |
| ellos, ellas, ustedes | habl**aron** | com**ieron** | viv**ieron** |

Only two sets to learn, since *-er* and *-ir* verbs share theirs.

## Lean on the last vowel

In *hablé* and *habló* the stress is at the end, and it matters:

- ***Hablo** con mi jefe.* (I **speak** with my boss.)
- ***Habló** con mi jefe.* (He **spoke** with my boss.)

*Hablamos* and *vivimos* are the same in the present and in the past. A time word makes it clear: *Ayer hablamos.* (We talked yesterday.)

## Time words that go with it

| Spanish | English |
| --- | --- |
| *ayer, antier* | yesterday, the day before yesterday |
| *anoche* | last night |
| *el lunes pasado* | last Monday |
| *hace dos días* | two days ago |
| *hoy en la mañana* | this morning |
| *hace rato* | a little while ago |

Even something that happened a minute ago takes this tense: *¿Ya **comiste**?* (Have you eaten yet?) *Sí, ya **comí**.* (Yes, I've eaten.) English says "have", Mexico says simply "did".

## No "did" needed

Questions and negatives work as in the present:

- *¿A qué hora **llegaste**?* (What time did you arrive?)
- *No **dormí** bien.* (I didn't sleep well.)
- *¿**Compraron** los boletos?* (Did you all buy the tickets?)

## Two you can't do without

*Ir* and *ser* are irregular and share their forms. For now, learn ***fui*** (I went) and ***fue*** (he, she or it went; it was):

- *El domingo **fui** al mercado.* (On Sunday I went to the market.)
- ***Fue** un buen día.* (It was a good day.)

## Telling a friend about the weekend

- *¿Qué tal tu fin de semana?* (How was your weekend?)
- *Muy bien. El sábado **visité** a mis abuelos y **comimos** pozole.* (Very good. On Saturday I visited my grandparents and we ate pozole.)
- *¿Y el domingo?* (And Sunday?)
- ***Lavé** la ropa, **vi** una película y **me dormí** temprano.* (I did the laundry, watched a movie and fell asleep early.)

*Vi* (I saw) and *vio* (he or she saw) are written without an accent, because they have only one syllable.

## Watch out

1. *Él com**ió***, not "comío". The accent is on the **o**.
2. Don't add an *-s* to the *tú* form. You may hear "hablastes", but the correct form is *hablaste*.
3. A long time can be over too, so it also belongs here: *Viví un año en Oaxaca.* (I lived in Oaxaca for a year.)

To sum up: *-é, -aste, -ó, -amos, -aron* and *-í, -iste, -ió, -imos, -ieron*. Tonight, tell yourself three things you did today, and you'll have used them.
`,
  },
];
