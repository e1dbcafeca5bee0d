/*
 * Continues the beginner course with eight more lessons in the same shape: title, level,
 * introduction and a Markdown body. It moves from nouns to sentences, starting with estar and its
 * contrast with hay, then the regular present tense, negation, questions, tener and possessives.
 * The texts assume knowledge from the preceding set: the estar lesson contrasts itself with ser
 * and sends the reader back to it, and the -er and -ir lesson starts from the forms hablo, hablas,
 * habla taught just before it. Moving a lesson therefore means rereading its neighbours for such
 * references.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Entries refer to each other in prose and not by key, so the compiler can't notice when an edit
 * breaks a link between them. One example is the ending tables: the -ar lesson gives hablamos and
 * habláis, and the -er and -ir lesson repeats both in its three-family comparison beside comemos,
 * coméis, vivimos and vivís, so a change to one table has to be carried to the other.
 * Introductions are single-quoted, so an apostrophe there needs a backslash, while bodies in
 * backticks take don't or it's as they are. The const fixes the binding but not the contents:
 * importers share one mutable array.
 */
export const beginner2: GrammarTopic[] = [
  {
    title: 'Estar: where and how',
    level: 'Beginner',
    introduction:
      'Estar is the verb to be for places and for states: where the station is, how you are today, whether the shop is open. Learn its forms and the line between estar and ser.',
    content: `# The verb *estar*

*¿Dónde está el baño?* (Where is the bathroom?) If you only remember one sentence with **estar**, let it be this one. The verb answers two questions: *where?* and *in what state?*

| Person | Form |
| --- | --- |
| yo | **estoy** |
| tú | **estás** |
| él, ella, usted | **está** |
| nosotros | **estamos** |
| vosotros | **estáis** |
| ellos, ustedes | **están** |

The accents are part of the spelling. *Esta* without an accent means *this*.

## Where?

Use **estar** for the place of people, things, buildings and cities, even if they will never move.

- *Estamos en la terraza.* (We're on the terrace.)
- *Valencia está en la costa.* (Valencia is on the coast.)
- *El banco está al lado de la farmacia.* (The bank is next to the pharmacy.)

## In what state?

Use it for moods, health and conditions that are the result of something.

- *¿Cómo estáis? Estamos muy bien.* (How are you all? We're very well.)
- *Estoy cansada.* (I'm tired, said by a woman.)
- *La sopa está fría.* (The soup is cold.)
- *La tienda está cerrada.* (The shop is closed.)

Adjectives after **estar** agree with the person or thing: *Luis está contento, Sara está contenta*. The words *bien* and *mal* never change.

## Ser or estar?

Many books say that *ser* is permanent and *estar* temporary. That breaks down quickly: Valencia will stay on the coast. Ask instead whether you are saying **what it is** or **how and where it is**.

| With ser: what it is | With estar: how or where it is |
| --- | --- |
| Es enfermero. (He's a nurse.) | Está enfermo. (He's sick.) |
| Mi piso es pequeño. (My apartment is small.) | Mi piso está en el centro. (It's in the center.) |
| Pepa es simpática. (Pepa is nice.) | Pepa está enfadada. (Pepa is angry.) |

## Words for places

| Spanish | English |
| --- | --- |
| aquí, ahí, allí | here, there, over there |
| cerca de, lejos de | near, far from |
| a la derecha, a la izquierda | on the right, on the left |
| enfrente de | across from |

*¿Está lejos la estación? No, está a cinco minutos.* (Is the station far? No, it's five minutes away.) Distances take **a** after *estar*.

## Frequent errors

- *Soy cansado* → **Estoy cansado.**
- *Madrid es en España* → **Madrid está en España.**
- *Estoy bueno* when you mean *I'm well* → **Estoy bien.** The first one says that you are good-looking.

As a rule of thumb, *how are you* and *where are you* both take **estar**. For everything that names or defines, go back to **ser**.
`,
  },
  {
    title: 'Hay or está',
    level: 'Beginner',
    introduction:
      'Use hay to say that something exists and está or están to say where a known thing is. One look at the article is usually enough to choose between them.',
    content: `# *Hay* and *está*

Imagine you have just arrived in a small town. First you want to know **whether** there is a pharmacy. Then you want to know **where** the pharmacy is. Spanish uses a different verb for each question.

- *¿Hay una farmacia por aquí?* (Is there a pharmacy around here?)
- *¿Dónde está la farmacia?* (Where is the pharmacy?)

## Hay: there is, there are

**Hay** has only one form in the present. One bar, ten bars: always *hay*.

- *Hay un mercado los sábados.* (There is a market on Saturdays.)
- *En mi barrio hay muchos bares.* (There are many bars in my neighborhood.)
- *No hay leche.* (There is no milk.)

## Está and están: it is, they are

The thing is already known, so the question is only its place. Here the verb does change: *La llave está aquí. Las llaves están aquí.*

## Let the article decide

| What follows or goes before | Verb | Example |
| --- | --- | --- |
| un, una, unos, unas | hay | Hay una mesa libre. (There's a free table.) |
| a number, mucho, poco | hay | Hay tres habitaciones. (There are three rooms.) |
| no article | hay | ¿Hay pan? (Is there any bread?) |
| el, la, los, las | estar | El pan está en la cocina. (The bread is in the kitchen.) |
| mi, tu, este... | estar | Mi coche está en la calle. (My car is on the street.) |
| a name | estar | ¿Está Marta? (Is Marta in?) |

## Asking your way

1. *Perdona, ¿hay un cajero cerca?* (Excuse me, is there an ATM nearby?)
2. *Sí, hay uno en la plaza.* (Yes, there's one in the square.)
3. *¿Y dónde está la plaza?* (And where is the square?)
4. *Está al final de esta calle.* (It's at the end of this street.)

See how the cash machine stays with *hay* as long as any machine will do. The square is a particular one, so it gets *está*.

## Hay que

With *que* and an infinitive, **hay** means that something has to be done, by anybody: *Hay que reservar* (You have to book).

## The weather is there too

Some kinds of weather simply exist: *Hay niebla* (It's foggy), *Hay tormenta* (There's a storm), *Hay mucho viento* (It's very windy).

## Mistakes to leave behind

- *Hay la farmacia en la plaza* → **La farmacia está en la plaza.**
- *Es un bar en mi calle* → **Hay un bar en mi calle.**
- *Hayn* or *han* for the plural. It is **hay**, whatever the number.
- Mixing up *hay* with *ahí* (there) and *ay* (ouch).

So, **hay** introduces, **está** locates. If English says *there is*, you want *hay*. If it says *it is*, followed by a place, you want *está*.
`,
  },
  {
    title: 'Verbs in -ar',
    level: 'Beginner',
    introduction:
      'Most Spanish verbs end in -ar and share one set of endings. Learn the six endings, use them for habits, for right now and even for plans.',
    content: `# Regular verbs in *-ar*

A Spanish verb in the dictionary ends in *-ar*, *-er* or *-ir*. The **-ar** family is by far the biggest. Take off the *-ar* and put on an ending that says who acts.

| Person | hablar (to speak) | trabajar (to work) |
| --- | --- | --- |
| yo | habl**o** | trabaj**o** |
| tú | habl**as** | trabaj**as** |
| él, ella, usted | habl**a** | trabaj**a** |
| nosotros | habl**amos** | trabaj**amos** |
| vosotros | habl**áis** | trabaj**áis** |
| ellos, ustedes | habl**an** | trabaj**an** |

Except for the first one, all endings contain the **a** of *-ar*. Only the *vosotros* form has an accent mark.

## Where the voice falls

Say *HAblo, HAblas, HAbla, HAblan*, but *haBLAmos* and *haBLÁIS*. The stress moves to the ending in the *nosotros* and *vosotros* forms. You will need this later, when some verbs change their vowel.

## One tense, three English ones

*Trabajo* covers more ground than *I work*.

- A habit: *Trabajo en un hospital.* (I work at a hospital.)
- Right now: *¿Qué buscas?* (What are you looking for?)
- A fixed plan: *Mañana trabajo.* (I'm working tomorrow.)

## Verbs to start with

| Verb | Meaning | Example |
| --- | --- | --- |
| comprar | to buy | Compramos fruta en el mercado. (We buy fruit at the market.) |
| cenar | to have dinner | ¿A qué hora cenáis? (What time do you have dinner?) |
| llegar | to arrive | El tren llega a las nueve. (The train arrives at nine.) |
| escuchar | to listen to | Escucho la radio. (I listen to the radio.) |
| buscar | to look for | Buscan piso. (They're looking for an apartment.) |
| llevar | to wear, to carry | Llevas una chaqueta muy bonita. (You're wearing a very nice jacket.) |

Notice that *escuchar* and *buscar* need no extra word for *to* or *for*: it is inside the verb already.

## Two verbs together

When one verb follows another, only the first one changes. The second stays in the infinitive: *Necesito comprar pan* (I need to buy bread), *¿Deseáis tomar algo?* (Would you all like something to drink?). Never change both.

## What usually goes wrong

- *Yo soy trabajo* or *Estoy trabajo* for *I am working* → **Trabajo.**
- *Busco para mis llaves* → **Busco mis llaves.**
- *Vosotros habláis* without the *i*: *hablás* is a form from Argentina.
- Saying *Do you speak* word for word. There is no *do*: **¿Hablas inglés?**

Take three verbs that fit your own day, say all six forms aloud, and you have the pattern for thousands of verbs: **-o, -as, -a, -amos, -áis, -an**.
`,
  },
  {
    title: 'Verbs in -er and -ir',
    level: 'Beginner',
    introduction:
      'Verbs in -er and -ir share almost all their endings in the present. Learn both families side by side and see the only two forms in which they differ.',
    content: `# Regular verbs in *-er* and *-ir*

If you know *hablo, hablas, habla*, you already know most of this: where **-ar** verbs have an *a*, these two families have an *e*.

| Person | comer (to eat) | vivir (to live) |
| --- | --- | --- |
| yo | com**o** | viv**o** |
| tú | com**es** | viv**es** |
| él, ella, usted | com**e** | viv**e** |
| nosotros | com**emos** | viv**imos** |
| vosotros | com**éis** | viv**ís** |
| ellos, ustedes | com**en** | viv**en** |

The families part ways only with *nosotros* and *vosotros*. There, each one shows its own vowel: *comer* gives *comemos*, *vivir* gives *vivimos*. The form *vivís* has its accent on the last *i*.

## Useful verbs of each kind

**In -er**

- *beber* (to drink): *No bebemos alcohol.* (We don't drink alcohol.)
- *leer* (to read): *¿Qué lees?* (What are you reading?)
- *aprender* (to learn): *Aprendo español.* (I'm learning Spanish.)
- *vender* (to sell): *Aquí venden sellos.* (They sell stamps here.)
- *deber* (to owe; must): *¿Cuánto te debo?* (How much do I owe you?)

**In -ir**

- *abrir* (to open): *El museo abre a las diez.* (The museum opens at ten.)
- *escribir* (to write): *Me escribe todos los días.* (He writes to me every day.)
- *subir* (to go up): *¿Subís en ascensor?* (Are you taking the elevator up?)
- *compartir* (to share): *Compartimos piso.* (We share an apartment.)
- *recibir* (to receive): *Recibo muchos correos.* (I get a lot of emails.)

## Comer means more than *to eat*

In Spain **comer** is also *to have lunch*, and *la comida* is the midday meal, usually between two and three thirty. So *¿Comemos juntos?* is an invitation to lunch. For the other meals there are verbs in *-ar*: *desayunar* (to have breakfast) and *cenar* (to have dinner).

## Compare the three families

| Person | -ar | -er | -ir |
| --- | --- | --- | --- |
| tú | habl**as** | com**es** | viv**es** |
| nosotros | habl**amos** | com**emos** | viv**imos** |
| vosotros | habl**áis** | com**éis** | viv**ís** |

## A short exchange

- *¿Vivís en Zaragoza?* (Do you two live in Zaragoza?)
- *No, vivimos en Huesca, pero comemos aquí todos los jueves.* (No, we live in Huesca, but we have lunch here every Thursday.)

## Slips to watch for

- *Vivemos en Madrid* → **Vivimos en Madrid.**
- *Él come, ella coma*: verbs have no gender. Both are **come**.
- *Aprendo a español* → **Aprendo español.** The *a* only comes before another verb: *Aprendo a cocinar* (I'm learning to cook).

Two sets of endings, four forms in common: **-o, -es, -e, -en** for both, then **-emos, -éis** for *-er* and **-imos, -ís** for *-ir*.
`,
  },
  {
    title: 'Saying no',
    level: 'Beginner',
    introduction:
      'To make a Spanish sentence negative you put no before the verb, and that is all. With words like nothing and never, Spanish happily uses two negatives together.',
    content: `# Negative sentences

English needs *don't*, *doesn't*, *isn't*. Spanish needs one little word in one fixed place: **no**, right before the verb.

- *Trabajo hoy.* → *No trabajo hoy.* (I don't work today.)
- *Está en casa.* → *No está en casa.* (She isn't home.)

If small words like *me* or *lo* stand before the verb, **no** goes before them too: *No me gusta* (I don't like it).

## Answering with *no*

You often hear the word twice. The first answers the question, the second belongs to the verb.

- *¿Eres inglesa? No, no soy inglesa. Soy irlandesa.* (Are you English? No, I'm not. I'm Irish.)

There is nothing like the English short answer *No, I'm not*. A simple *No* is enough and not rude.

## Nothing, nobody, never

| Word | Meaning | After the verb |
| --- | --- | --- |
| **nada** | nothing | No compro nada. (I'm not buying anything.) |
| **nadie** | nobody | No hay nadie. (There's nobody here.) |
| **nunca** | never | No como carne nunca. (I never eat meat.) |
| **tampoco** | not either | No trabajo tampoco. (I'm not working either.) |
| **ni... ni** | neither... nor | No bebo ni vino ni cerveza. (I drink neither wine nor beer.) |

At school you may have been told that two negatives make a positive. Not in Spanish. If *nada, nadie* or *nunca* comes **after** the verb, there must be a **no** before it.

If the word comes **before** the verb, it does the whole job alone:

- *Nunca como carne.* (I never eat meat.)
- *Nadie lo sabe.* (Nobody knows.)

So you have *No... nunca* or *Nunca...*, but never a verb with nothing negative before it.

## Everyday phrases with *no* and *nada*

- *No, gracias.* (No, thank you.)
- *Ahora no, gracias.* (Not now, thanks.)
- *Todavía no.* (Not yet.)
- *Ya no vivo aquí.* (I don't live here anymore.)
- *De nada.* (You're welcome, literally *of nothing*.)

## Saying no to part of a sentence

**No** can also stand before another word, to correct only that word. The right one follows with **sino** (but rather):

- *No es martes, sino miércoles.* (It isn't Tuesday but Wednesday.)
- *Quiero té, no café.* (I want tea, not coffee.)

If the second part is not a correction but new information, use **pero**: *No es barato, pero es bueno* (It isn't cheap, but it's good).

## Typical mistakes

- *Yo hago no trabajo* → **No trabajo.** There is no helping verb.
- *Compro nada* → **No compro nada.**
- *No hay alguien* → **No hay nadie.**
- *Nunca no como carne* → **Nunca como carne.**

The whole system fits in one line: something negative must stand before the verb. Usually it is **no**. If it is **nunca** or **nadie**, you can leave the *no* out.
`,
  },
  {
    title: 'Asking questions',
    level: 'Beginner',
    introduction:
      'Spanish questions need no helping verb. Learn how to turn a statement into a question with your voice, and how to use the question words that get you through a day in Spain.',
    content: `# Questions

## Yes or no?

Say the statement and let your voice rise at the end. Nothing else has to change.

- *Tenéis mesa para dos.* (You have a table for two.)
- *¿Tenéis mesa para dos?* (Do you have a table for two?)

If you name the subject, it often moves behind the verb: *¿Está abierto el museo?* (Is the museum open?) To ask for agreement, add *¿no?* or *¿verdad?*: *Eres de Vigo, ¿verdad?* (You're from Vigo, aren't you?)

In writing, a question opens with an upside-down mark, exactly where the question begins: *Perdona, ¿qué hora es?*

## The question words

All of them carry an accent mark.

| Word | Meaning | Example |
| --- | --- | --- |
| **qué** | what | ¿Qué quieres? (What do you want?) |
| **quién, quiénes** | who | ¿Quién es? (Who is it?) |
| **dónde** | where | ¿Dónde vives? (Where do you live?) |
| **cuándo** | when | ¿Cuándo abre? (When does it open?) |
| **cómo** | how | ¿Cómo te llamas? (What's your name?) |
| **por qué** | why | ¿Por qué no vienes? (Why aren't you coming?) |
| **cuál, cuáles** | which (one) | ¿Cuál prefieres? (Which one do you prefer?) |
| **cuánto** | how much | ¿Cuánto cuesta? (How much does it cost?) |

**Cuánto** agrees when a noun follows: *¿cuántos años?* (how many years?), *¿cuántas personas?* (how many people?).

The verb comes right after the question word, and the subject follows: *¿Dónde trabaja tu hermana?* (Where does your sister work?)

## Prepositions go first

English lets a preposition hang at the end. Spanish never does.

- *¿De dónde eres?* (Where are you from?)
- *¿Con quién vives?* (Who do you live with?)
- *¿A qué hora cenamos?* (What time are we having dinner?)
- *¿Para qué es esto?* (What is this for?)

## Qué or cuál?

Before a noun, use **qué**: *¿Qué autobús va al centro?* (Which bus goes downtown?) Before *es* and *son*, use **qué** for a definition and **cuál** to pick out one answer among many:

- *¿Qué es una caña?* (What is a *caña*?)
- *¿Cuál es tu número de teléfono?* (What's your phone number?)

## Questions for your first day

- *¿Cuánto tarda el autobús?* (How long does the bus take?)
- *¿A qué hora cierran las tiendas?* (What time do the shops close?)

## Things to avoid

- *¿Qué es tu nombre?* → **¿Cómo te llamas?**
- *¿Quién vives con?* → **¿Con quién vives?**
- *¿Por qué?* asks and *porque* answers. One is two words, the other is one.

Voice up for a yes or no, question word first for the rest, preposition in front of it: with these three habits you can ask for anything.
`,
  },
  {
    title: 'Tener: age, hunger',
    level: 'Beginner',
    introduction:
      'Tener means to have, but Spanish also uses it where English says to be: for your age, for hunger, thirst, heat and fear. Learn the forms and the fixed phrases.',
    content: `# The verb *tener*

| Person | Form |
| --- | --- |
| yo | **tengo** |
| tú | **tienes** |
| él, ella, usted | **tiene** |
| nosotros | **tenemos** |
| vosotros | **tenéis** |
| ellos, ustedes | **tienen** |

The *yo* form has an extra **g**. In most of the others, the *e* opens into **ie**. Only *nosotros* and *vosotros* keep the plain stem.

## To have

- *Tengo dos hijos.* (I have two children.)
- *¿Tenéis wifi?* (Do you have wifi?)
- *No tenemos coche.* (We don't have a car.)

## Where English says *to be*

Spanish treats feelings of the body as things you *have*. What follows is a noun, so **very** is *mucho* or *mucha*, not *muy*.

| Phrase | Meaning | With *very* |
| --- | --- | --- |
| tener hambre | to be hungry | Tengo mucha hambre. |
| tener sed | to be thirsty | Tengo mucha sed. |
| tener frío | to be cold | Tengo mucho frío. |
| tener calor | to be hot | Tengo mucho calor. |
| tener sueño | to be sleepy | Tengo mucho sueño. |
| tener miedo | to be afraid | Tengo mucho miedo. |
| tener prisa | to be in a hurry | Tengo mucha prisa. |
| tener razón | to be right | Tienes mucha razón. |

## Age

*¿Cuántos años tienes?* literally asks how many years you have. The answer works the same way: *Tengo treinta y dos años* (I'm thirty-two). You may drop *años* once the topic is clear, but never the verb: *Mi hija tiene ocho* (My daughter is eight).

## Aches and plans

- *Tengo dolor de cabeza.* (I have a headache.)
- *Tengo cita a las once.* (I have an appointment at eleven.)
- *¿Tienes ganas de salir?* (Do you feel like going out?)

## Must and have to

With **que** and an infinitive, *tener* says that you have to do something: *Tengo que irme* (I have to go), *Tenéis que probar las croquetas* (You all have to try the croquettes). The little word *que* cannot be left out.

When you talk about the weather and not about people, *frío* and *calor* go with another verb: *Hace frío* (It's cold outside), but *Tengo frío* (I'm cold).

## Embarrassing moments

- *Soy hambre* means *I am hunger*. Say **Tengo hambre.**
- *Soy treinta* → **Tengo treinta años.**
- *Estoy caliente* is easily taken in a sexual sense. If you feel hot, say **Tengo calor.**
- *Tengo muy sueño* → **Tengo mucho sueño.**
- Mind the **ñ** in *años*. *Anos* is a different word altogether, and not one for a first conversation.

Think of **tener** as a bag you carry around: your keys and your children are in it, but so are your years, your hunger and your cold feet.
`,
  },
  {
    title: 'Whose is it?',
    level: 'Beginner',
    introduction:
      'Learn the words for my, your, his, her and our, how they agree with the thing owned and not with the owner, and how to say mine and yours.',
    content: `# Possessives

| Owner | One thing | Several things |
| --- | --- | --- |
| yo | **mi** piso | **mis** llaves |
| tú | **tu** hermano | **tus** hermanas |
| él, ella, usted | **su** trabajo | **sus** amigos |
| nosotros | **nuestro** perro, **nuestra** casa | **nuestros** hijos, **nuestras** cosas |
| vosotros | **vuestro** coche, **vuestra** mesa | **vuestros** padres, **vuestras** maletas |
| ellos, ustedes | **su** jardín | **sus** vecinos |

Only *nuestro* and *vuestro* change for gender. The others just add an **-s**.

## Look at the thing, not at the owner

The ending fits what is owned. One man with two sisters says *mis hermanas*. Two parents with one daughter say *nuestra hija*. A woman says *nuestro padre*, because *padre* is masculine.

## Su has many owners

*Su coche* can be his car, her car, their car or your car (with *usted* or *ustedes*). Usually the situation makes it clear. If not, say it with **de**:

- *Es el coche de él, no de ella.* (It's his car, not hers.)
- *La hermana de Javier vive en León.* (Javier's sister lives in León.)

There is no apostrophe with **s** in Spanish. *My friend's house* is always *la casa de mi amigo*.

## Mine, yours, ours

When no noun follows, use the long forms. They agree as well.

| Short | Long | Example |
| --- | --- | --- |
| mi | **mío, mía** | Esta cerveza es mía. (This beer is mine.) |
| tu | **tuyo, tuya** | ¿Es tuyo este móvil? (Is this cell phone yours?) |
| su | **suyo, suya** | Las gafas son suyas. (The glasses are hers.) |
| nuestro | **nuestro, nuestra** | La mesa del fondo es nuestra. (The table at the back is ours.) |
| vuestro | **vuestro, vuestra** | ¿Son vuestras estas bolsas? (Are these bags yours?) |

You also hear them in *un amigo mío* (a friend of mine) and *una prima nuestra* (a cousin of ours).

## Less is more

Spanish uses possessives less than English. With the body and with clothes you are wearing, the article is enough:

- *Me duele la cabeza.* (My head hurts.)
- *¿Me das la mano?* (Will you give me your hand?)

## Introducing the family

*Esta es mi mujer, Rosa, y estos son nuestros hijos. Su colegio está en esta calle.* (This is my wife, Rosa, and these are our children. Their school is on this street.) Say it about your own family, and every form you use most is in it.

## Common errors

- *Mi padres* → **mis padres**
- *Mi amigo's casa* → **la casa de mi amigo**
- *Su casa* to a group of friends → **vuestra casa**. *Su* would be formal.
- *Es mi* for *it's mine* → **Es mío** or **Es mía.**

The question to ask is never *who owns it?* but *what is owned, and how many?* Get that right and the ending takes care of itself.
`,
  },
];
