/*
 * Supplies beginner lessons on Mexican Spanish for English speakers as plain data, with no logic
 * and nothing computed at load time beyond building the array. Each entry pairs a short plain-text
 * introduction with a full lesson body in Markdown, where tables, nested headings and emphasis
 * carry much of the teaching. The lessons build on one another: the one on -er and -ir verbs
 * starts from the forms hablo, hablas, habla, which the -ar lesson before it teaches. The import
 * is type-only, so it is erased on compilation and adds no runtime dependency.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Keep the -ar lesson ahead of the -er/-ir one, which leans on it. Bodies are template literals,
 * so line breaks and leading spaces become part of the text; they start at column zero because
 * four spaces of indentation would turn Markdown into a code block. Prices such as $90 are fine,
 * but a dollar sign directly before an opening brace would start an interpolation, and a bare
 * backtick would end the string. Endings are marked with asterisks, as in habl**o**, since
 * underscores don't create emphasis inside a word. Const fixes only the binding: importers share
 * one array, so sort a copy.
 */
export const beginner2: GrammarTopic[] = [
  {
    title: 'Hay and está',
    level: 'Beginner',
    introduction:
      'Hay says that something exists, está says where a known thing is. With these two small words you can find a pharmacy, a table or your own suitcase.',
    content: `# Hay: there is, there are

You are in a new neighborhood and need cash. You ask a passer-by:

- *Disculpe, ¿**hay** un cajero por aquí?* (Excuse me, is there an ATM around here?)
- *Sí, **hay** uno en la esquina.* (Yes, there's one on the corner.)

**Hay** (say it like the English "eye") is wonderfully simple. It means both "there is" and "there are", and it never changes.

| Spanish | English |
| --- | --- |
| *Hay un problema.* | There's a problem. |
| *Hay dos camas.* | There are two beds. |
| *No hay agua caliente.* | There's no hot water. |
| *¿Hay lugar?* | Is there any room? |

## What can follow hay

*Hay* brings something new into the conversation. So it goes with *un, una*, with numbers, with words such as *mucho* (a lot of) and *algo* (something), or with a bare noun. It doesn't go with *el* or *la*, with *mi* or *tu*, or with a name.

- *Hay mucho tráfico.* (There's a lot of traffic.)
- *¿Hay pan dulce?* (Is there any sweet bread?)

## When the thing is already known

If both speakers know which thing is meant, the question is no longer whether it exists but **where** it is. Then you need *estar*:

| New: does it exist? | Known: where is it? |
| --- | --- |
| *¿Hay **un** banco cerca?* (Is there a bank nearby?) | *¿Dónde está **el** banco?* (Where's the bank?) |
| *Hay **unas** llaves en la mesa.* (There are some keys on the table.) | ***Tus** llaves están en la mesa.* (Your keys are on the table.) |
| *Hay **una** señora en la puerta.* (There's a lady at the door.) | ***La señora Díaz** está en la puerta.* (Mrs. Díaz is at the door.) |

A quick test: *un* goes with *hay*, *el* goes with *está*.

## Two useful extras

**Hay que** plus a verb means "one has to". It names no one in particular: *Hay que pagar en la caja.* (You have to pay at the register.)

***¿Qué hay?*** can be a question about a list or a menu: *¿Qué hay de comer?* (What is there to eat?) And when someone thanks you, you can answer *No hay de qué.* (Don't mention it.)

## At a hotel desk

- *Buenas tardes. ¿**Hay** cuartos para hoy?* (Good afternoon. Are there any rooms for today?)
- *Sí, **hay** uno con dos camas.* (Yes, there's one with two beds.)
- *¿**Hay** estacionamiento?* (Is there parking?)
- *Sí, **está** atrás del hotel.* (Yes, it's behind the hotel.)

Notice the last line. The parking lot has just been mentioned, so from now on it's known, and the verb changes to *está*.

## Common mistakes

1. Saying "Es un banco aquí" for "There's a bank here". *Es* only says what something is. You want ***Hay** un banco aquí*.
2. Looking for a plural. It is *hay tres*, just like *hay uno*.
3. Confusing it with *ahí* (there) or *ay* (ouch). They are three different words, and *ahí* has its stress at the end.

*Hay* for something new, *está* and *están* for the place of something known. Listen for the article, and the choice makes itself.
`,
  },
  {
    title: 'Describing things',
    level: 'Beginner',
    introduction:
      'Spanish adjectives change to match the noun and normally stand after it. Here is how the endings work, which adjectives go first, and why una gran ciudad may be quite small.',
    content: `# Adjectives

In English "red" is always "red". In Spanish the adjective takes on the gender and number of its noun, and it usually comes **after** it: *un coche **rojo*** (a red car), *dos casas **rojas*** (two red houses).

## Three groups

| Dictionary form | Masculine | Feminine | Plural |
| --- | --- | --- | --- |
| -o: *bonito* (pretty) | *bonito* | *bonita* | *bonitos, bonitas* |
| -e: *verde* (green) | *verde* | *verde* | *verdes* |
| consonant: *fácil* (easy) | *fácil* | *fácil* | *fáciles* |

Two kinds of words in a consonant do have a feminine form: nationalities (*inglés, inglesa*; *español, española*) and most words in *-dor* (*trabajador, trabajadora*, hard-working). Nationalities have a small first letter: *una amiga mexicana*.

The adjective still agrees when it is far from the noun:

- *Las enchiladas están muy **picosas**.* (The enchiladas are very spicy.)
- *Mis vecinos son **simpáticos**.* (My neighbors are nice.)

With a masculine and a feminine noun together, use the masculine plural: *El pantalón y la camisa son **nuevos**.* (The pants and the shirt are new.)

## Adjectives that go first

Numbers and words of quantity stand before the noun, as in English: *tres días* (three days), *muchos amigos* (many friends), *otra mesa* (another table).

*Bueno, malo, primero* and *tercero* often stand first too. Before a masculine singular noun they lose the **-o**:

| Before a masculine noun | Before a feminine noun |
| --- | --- |
| *un **buen** día* (a good day) | *una **buena** idea* (a good idea) |
| *un **mal** momento* (a bad moment) | *una **mala** noticia* (bad news) |
| *el **primer** mes* (the first month) | *la **primera** calle* (the first street) |

*Grande* becomes **gran** before any singular noun, and the meaning shifts:
- *una ciudad **grande*** (a big city)
- *una **gran** ciudad* (a great city)

## Place can change meaning

*Un amigo **viejo*** is a friend who is old. *Un **viejo** amigo* is a friend you've had for years. *Una señora **pobre*** has no money, while *¡**pobre** señora!* means you feel sorry for her. As a rule, the place after the noun gives the plain, literal meaning.

## Colors from things

Some colors are really names of things: *rosa* (rose), *naranja* (orange), *café* (coffee, the Mexican word for brown). *Rosa* and *naranja* don't change for gender: *un vestido **rosa**, una blusa **rosa***. *Café* takes only a plural: *ojos **cafés*** (brown eyes).

With a second word, a color doesn't change at all: *una falda **azul marino*** (a navy blue skirt), *unos pantalones **verde claro*** (light green pants).

## Check yourself

Before you say a description, run through three questions. Is the noun masculine or feminine? One or several? Is my adjective after it? English habits produce "una blanca casa" or "las casas blanca". What you want is *una casa **blanca*** and *las casas **blancas***.

Noun first, adjective second, endings in step. Keep *buen, mal* and *gran* as ready-made pieces, and everything else follows the table.
`,
  },
  {
    title: 'Verbs in -ar',
    level: 'Beginner',
    introduction:
      'Most Spanish verbs end in -ar, and nearly all of them share one set of endings. Learn five endings and you can use hundreds of verbs today.',
    content: `# Present tense of -ar verbs

A Spanish verb in the dictionary ends in *-ar, -er* or *-ir*. The *-ar* group is the largest by far. New verbs join it all the time: *textear* (to text), *googlear*.

## Take off -ar, add an ending

| Person | Ending | *hablar* (to speak) | *trabajar* (to work) |
| --- | --- | --- | --- |
| yo | -o | habl**o** | trabaj**o** |
| tú | -as | habl**as** | trabaj**as** |
| él, ella, usted | -a | habl**a** | trabaj**a** |
| nosotros | -amos | habl**amos** | trabaj**amos** |
| ellos, ellas, ustedes | -an | habl**an** | trabaj**an** |

Say them aloud and listen to the stress: HA-blo, HA-blas, HA-bla, ha-BLA-mos, HA-blan. Only the *nosotros* form moves it.

## Verbs for a normal day in Mexico

| Verb | Meaning | Example |
| --- | --- | --- |
| *desayunar* | to have breakfast | *Desayuno a las ocho.* |
| *manejar* | to drive | *Mi papá maneja un taxi.* |
| *platicar* | to chat | *Platicamos en el café.* |
| *rentar* | to rent | *Rentan un departamento.* |
| *tomar* | to take, to drink | *¿Tomas café?* |
| *buscar* | to look for | *Busco la estación.* |

(I have breakfast at eight. My dad drives a taxi. We chat at the café. They rent an apartment. Do you drink coffee? I'm looking for the station.)

## One form, three English meanings

*Trabajo* can mean

1. "I work": *Trabajo en un banco.* (I work at a bank.)
2. "I'm working": *Hoy trabajo en casa.* (Today I'm working at home.)
3. "I'm going to work", in a plan: *Mañana trabajo hasta las seis.* (Tomorrow I'm working until six.)

Spanish has no helper like "do". *¿Hablas inglés?* is "Do you speak English?", and *No hablo francés* is "I don't speak French."

## Little words that are already inside

Some English verbs need a preposition that the Spanish verb contains:

- *Busco **mi celular**.* (I'm looking **for** my cell phone.)
- *Escuchamos **música**.* (We listen **to** music.)
- *Miran **las fotos**.* (They're looking **at** the photos.)

So don't add *por, para* or *a* before the thing.

## Getting to know someone

- *¿Dónde **trabajas**?* (Where do you work?)
- ***Trabajo** en una escuela. **Enseño** inglés.* (I work at a school. I teach English.)
- *¿Y tu esposo?* (And your husband?)
- *Él **estudia** en la universidad. **Caminamos** juntos al metro.* (He studies at the university. We walk to the subway together.)
- *¡Ustedes **hablan** muy bien español!* (You both speak Spanish very well!)

Follow the endings: the speakers hardly ever need a pronoun to know who is meant.

## Typical mistakes

- Using the dictionary form for everything: "Yo hablar español". People will understand, but *hablo* costs you no more time.
- Mixing up the person with *usted*. You say ***Usted** habla muy bien*, with the same ending as *ella habla*.
- Putting in "am": "Soy trabajo" isn't Spanish. *Trabajo* is the whole verb.

To sum up: *-o, -as, -a, -amos, -an*. Choose five verbs from your own day, say each one in all persons, and the pattern will stay with you.
`,
  },
  {
    title: 'Verbs in -er and -ir',
    level: 'Beginner',
    introduction:
      'Verbs such as comer, leer and vivir follow a second set of endings. The two groups are twins and differ in one single form.',
    content: `# Comer and vivir: the other two groups

If you know *hablo, hablas, habla*, you already know most of this. Put an **e** where the *-ar* verbs have an *a*, and you have nearly everything.

| Person | *comer* (to eat) | *vivir* (to live) |
| --- | --- | --- |
| yo | com**o** | viv**o** |
| tú | com**es** | viv**es** |
| él, ella, usted | com**e** | viv**e** |
| nosotros | com**emos** | viv**imos** |
| ellos, ellas, ustedes | com**en** | viv**en** |

The only difference is in the *nosotros* row: *-er* verbs keep their **e**, *-ir* verbs keep their **i**.

## Everyday verbs

**Like comer:** *beber* (to drink), *leer* (to read), *vender* (to sell), *correr* (to run), *aprender* (to learn), *creer* (to believe, to think), *deber* (to owe, ought to).

**Like vivir:** *abrir* (to open), *escribir* (to write), *recibir* (to receive), *subir* (to go up, to get on), *compartir* (to share), *decidir* (to decide).

### Heard around town

- *¿A qué hora **abren**?* (What time do you open?)
- ***Vivo** en la colonia Roma.* (I live in the Roma neighborhood.)
- *Aquí **venden** unas quesadillas buenísimas.* (They sell really good quesadillas here.)
- *¿Cuánto le **debo**?* (How much do I owe you?)
- ***Comemos** a las tres.* (We have lunch at three.)

That last one is worth a note. In Mexico *la comida* is the main meal, often between two and four in the afternoon, and *comer* on its own can mean "to have lunch".

## Who is speaking? Read the ending

| You hear | It can be |
| --- | --- |
| *leo* | only I |
| *lees* | only you (tú) |
| *lee* | he, she, or you (usted) |
| *leemos* | only we |
| *leen* | they, or you all (ustedes) |

So *¿Lee español?* could be "Does she read Spanish?" or "Do you read Spanish?" When the situation doesn't settle it, add *ella* or *usted*.

## Learning with a verb you know

1. Say the whole verb: *aprender*.
2. Cut off the last two letters: *aprend-*.
3. Add the ending for your person: *aprend**emos***.
4. Put it in a sentence of your own: *Aprendemos español en línea.* (We learn Spanish online.)

## How often?

The present is the tense of habits, so these words go well with it:

| Spanish | English |
| --- | --- |
| *todos los días* | every day |
| *a veces* | sometimes |
| *casi nunca* | hardly ever |
| *una vez a la semana* | once a week |

*Corremos una vez a la semana.* (We run once a week.) *Mis papás casi nunca escriben mensajes.* (My parents hardly ever write messages.)

## Where learners slip

- "Vivemos" and "comimos" for the present. It is *viv**i**mos*, *com**e**mos*. The form *comimos* exists, but it means "we ate".
- Carrying the *a* over from *hablar*: "él coma". Say *él com**e***.
- Adding "to" in front: *aprender* already means "to learn".

Both groups share *-o, -es, -e, -en*, and only "we" tells them apart. With this and the *-ar* verbs you can use every regular verb in the present.
`,
  },
  {
    title: 'No, and yes or no',
    level: 'Beginner',
    introduction:
      'Spanish needs no do or does. To say no you put one word before the verb, to ask a question you change the tune of your voice, and two negatives are perfectly correct.',
    content: `# No, nunca, nada: negatives and simple questions

English builds a whole scaffold: "**Do** you smoke? No, I **do not** smoke." Spanish keeps it light:

- *¿Fumas?* (Do you smoke?)
- *No, **no** fumo.* (No, I don't smoke.)

The first *no* answers the question. The second one means "not" and stands right before the verb.

## Questions

A yes-or-no question can have exactly the same words as the statement. Only your voice rises at the end, and on paper you open with **¿**.

| Statement | Question |
| --- | --- |
| *Vives aquí.* (You live here.) | *¿Vives aquí?* (Do you live here?) |
| *Ana tiene coche.* (Ana has a car.) | *¿Ana tiene coche?* or *¿Tiene coche Ana?* |

To check something you think is true, add a little tag: *Eres de aquí, **¿no?*** (You're from here, aren't you?) *Abren mañana, **¿verdad?*** (They're open tomorrow, right?) One tag fits every sentence.

## Never, nothing, nobody

| Positive | Negative |
| --- | --- |
| *siempre* (always) | *nunca* (never) |
| *algo* (something) | *nada* (nothing) |
| *alguien* (someone) | *nadie* (nobody) |
| *alguno* (some) | *ninguno* (none) |
| *también* (also) | *tampoco* (neither) |

In English "I don't know nothing" is frowned on. In Spanish it is the rule. If the negative word comes **after** the verb, you need *no* before it as well:

- ***No** entiendo **nada**.* (I don't understand anything.)
- ***No** hay **nadie**.* (There's nobody there.)
- ***No** como carne **nunca**.* (I never eat meat.)

If it comes **before** the verb, the extra *no* disappears:

- ***Nunca** como carne.* (I never eat meat.)
- ***Nadie** contesta.* (Nobody answers.)

*Ninguno* shortens to **ningún** before a masculine noun: *No tengo ningún plan.* (I don't have any plans.)

## Agreeing and disagreeing

| Your friend says | You agree | You don't |
| --- | --- | --- |
| *Tengo hambre.* (I'm hungry.) | *Yo también.* (Me too.) | *Yo no.* (I'm not.) |
| *No tengo hambre.* (I'm not hungry.) | *Yo tampoco.* (Me neither.) | *Yo sí.* (I am.) |

## Already, still, not yet

Two more words change with *no*, and you'll need them daily.

| Spanish | English |
| --- | --- |
| *¿**Ya** está listo?* | Is it ready yet? |
| *Sí, **ya** está.* | Yes, it's ready now. |
| ***Todavía no**.* | Not yet. |
| ***Ya no** vivo ahí.* | I don't live there anymore. |

*Ya* alone means "already" or "now"; *ya no* means "no longer". *Todavía* means "still", and with *no* it turns into "not yet".

## A polite no in Mexico

A bare *no* can sound sharp. To turn down more food or a street vendor, people say *No, gracias* or simply *Gracias* with a small wave of the hand. If you didn't hear something, ask *¿Mande?* or *¿Cómo?* (Pardon?).

Put *no* before the verb, let your voice make the question, and let negatives pile up after the verb. Don't say "Hablo no inglés". Say ***No hablo** inglés*.
`,
  },
  {
    title: 'Question words',
    level: 'Beginner',
    introduction:
      'What, who, where, when, how much: the words that open every conversation with a stranger, the order of a Spanish question, and the puzzle of qué and cuál.',
    content: `# Question words

Prices, names, times, directions: on a trip you'll ask more than you tell. Every question word carries a written accent.

| Word | Meaning | Example |
| --- | --- | --- |
| **qué** | what | *¿Qué es esto?* (What's this?) |
| **quién, quiénes** | who | *¿Quién es ella?* (Who is she?) |
| **dónde** | where | *¿Dónde está el metro?* (Where's the subway?) |
| **cuándo** | when | *¿Cuándo llegas?* (When do you arrive?) |
| **cómo** | how | *¿Cómo te llamas?* (What's your name?) |
| **por qué** | why | *¿Por qué estudias español?* (Why do you study Spanish?) |
| **cuál, cuáles** | which, what | *¿Cuál quieres?* (Which one do you want?) |
| **cuánto** | how much | *¿Cuánto cuesta?* (How much is it?) |

## The order

Question word, verb, then the rest: *¿Dónde **trabaja** tu hermana?* (Where does your sister work?) There is nothing to put in for "does".

A preposition can't wait until the end as in English. It moves to the front:

- ***¿De** dónde eres?* (Where are you from?)
- ***¿Con** quién vives?* (Who do you live with?)
- ***¿A** qué hora cierran?* (What time do you close?)

## Cuánto changes its ending

Before a noun, *cuánto* behaves like an adjective.

| | One | Several |
| --- | --- | --- |
| Masculine | *¿Cuánto tiempo?* (How much time?) | *¿Cuántos boletos?* (How many tickets?) |
| Feminine | *¿Cuánta agua?* (How much water?) | *¿Cuántas personas?* (How many people?) |

## Qué or cuál?

English says "what" for both, so this takes some care.

**Before a noun, use qué:** *¿**Qué** talla eres?* (What size are you?) In Mexico you'll also hear *cuál* here: *¿**Cuál** camión?* (Which bus?)

**Before es or son,** ask yourself what answer you expect. With *qué* you ask for a definition, with *cuál* for one item out of many:

- *¿**Qué** es un alebrije?* (What is an alebrije?) Answer: a painted fantasy animal.
- *¿**Cuál** es tu número?* (What's your number?) Answer: one of all possible numbers.

So names, addresses, phone numbers and favorite things are asked with *cuál*. "¿Qué es tu nombre?" sounds as if you wanted the word "name" explained.

## Asking for directions

- *Disculpe, ¿**dónde** queda el museo?* (Excuse me, where is the museum?)
- *A tres cuadras.* (Three blocks away.)
- *¿**Cuánto** tiempo hago caminando?* (How long does it take on foot?)
- *Cinco minutos.* (Five minutes.)
- *¿Y a **qué** hora abre?* (And what time does it open?)

Before a question to a stranger, *disculpe* or *oiga* gets attention politely. *Oye* is the version for friends.

## Why and because

*¿**Por qué**?* in two words with an accent asks. ***Porque*** in one word answers: *¿Por qué no vienes? **Porque** estoy cansado.* (Why aren't you coming? Because I'm tired.)

Question word first, verb next, prepositions at the very front, and an accent on every one. If the answer is a choice, it's *cuál*; if it's an explanation, it's *qué*.
`,
  },
  {
    title: 'Numbers and pesos',
    level: 'Beginner',
    introduction:
      'Count from zero to a million, understand what the vendor says, and know the few numbers that change with the noun.',
    content: `# Numbers and prices

- *¿Cuánto cuesta el rebozo?* (How much is the shawl?)
- *Trescientos cincuenta pesos.* (Three hundred and fifty pesos.)

Numbers are the grammar you'll need first and hear fastest.

## Zero to twenty-nine

| 0 to 9 | 10 to 19 | 20 to 29 |
| --- | --- | --- |
| cero | diez | veinte |
| uno | once | veintiuno |
| dos | doce | veintidós |
| tres | trece | veintitrés |
| cuatro | catorce | veinticuatro |
| cinco | quince | veinticinco |
| seis | dieciséis | veintiséis |
| siete | diecisiete | veintisiete |
| ocho | dieciocho | veintiocho |
| nueve | diecinueve | veintinueve |

## Tens and hundreds

| Tens | Hundreds |
| --- | --- |
| 30 treinta | 100 cien, ciento |
| 40 cuarenta | 200 doscientos |
| 50 cincuenta | 300 trescientos |
| 60 sesenta | 400 cuatrocientos |
| 70 setenta | 500 **quinientos** |
| 80 ochenta | 600 seiscientos |
| 90 noventa | 700 **setecientos** |
| | 800 ochocientos |
| | 900 **novecientos** |

From 31 on, tens and ones are joined by **y**: *treinta y uno, cuarenta y cinco*. There is no *y* after the hundreds: 145 is *ciento cuarenta y cinco*.

**Mil** is "a thousand" all by itself, without *un*: *mil pesos*, *dos mil pesos*. A million does, and it needs *de* before a noun: *un millón **de** pesos*.

## Numbers that change

- **Uno** becomes *un* before a masculine noun and *una* before a feminine one: *un peso, una cerveza, veintiún años, treinta y una personas*.
- **The hundreds** from 200 on agree too: *doscientos gramos* (200 grams), *doscientas personas* (200 people).
- **Cien** stands alone or before a noun or *mil*. When a smaller number follows, it is *ciento*: *cien pesos*, but *ciento diez pesos*.

## Money talk in Mexico

Mexico writes numbers as the United States does, with a comma for thousands and a point for decimals: $1,250.50. The sign **$** means pesos, so don't be shocked by a menu where soup costs $90.

- *¿A cómo está el kilo de mango?* (How much is a kilo of mangoes?)
- *¿Tiene cambio de quinientos?* (Do you have change for a five hundred?)
- *Son ochenta y cinco.* (That's eighty-five.)

Vendors often drop *mil* or *pesos* when it's obvious: *dos quinientos* can be 2,500.

## Phone numbers and floors

Mexican phone numbers have ten digits and are often read in pairs: 55 12 34 56 78 is *cincuenta y cinco, doce, treinta y cuatro, cincuenta y seis, setenta y ocho*. If that's too fast, ask *¿Uno por uno, por favor?* (One by one, please?)

For "first, second, third" say *primero, segundo, tercero*. After *décimo* (tenth) people simply use the plain number: *el piso doce* (the twelfth floor).

## Take care with

1. *Sesenta* and *setenta*. Only one letter separates 60 from 70. Repeat the price to be sure.
2. *Quince* (15) and *cincuenta* (50), which learners mix up.
3. *Un billón*, which is a million millions, not the American billion. That one is *mil millones*.

Learn 0 to 15 by heart, build the rest, remember the odd ones (*quinientos, setecientos, novecientos*), and let *uno* and the hundreds match their noun.
`,
  },
  {
    title: 'Times, days and dates',
    level: 'Beginner',
    introduction:
      'How to ask and tell the time the Mexican way, make an appointment, and say the date and your birthday.',
    content: `# Time and dates

## What time is it?

*¿Qué hora es?* (What time is it?) You'll also hear *¿Qué horas son?*, which is common in everyday Mexican speech.

The hours are feminine because *hora* is feminine. One o'clock takes **es la**, all others take **son las**.

| Clock | Spanish |
| --- | --- |
| 1:00 | *Es la una.* |
| 3:00 | *Son las tres.* |
| 3:10 | *Son las tres y diez.* |
| 3:15 | *Son las tres y cuarto.* |
| 3:30 | *Son las tres y media.* |
| 3:45 | *Es cuarto para las cuatro.* |
| 3:50 | *Son diez para las cuatro.* |

In Mexico you count the minutes **para** (to) the next hour. The pattern *las cuatro menos diez*, which many textbooks teach, is normal in Spain but rare here.

To make the part of day clear, add *de la mañana* (in the morning), *de la tarde* (in the afternoon) or *de la noche* (at night): *las ocho de la noche* (8 p.m.). Noon is *mediodía*, midnight *medianoche*.

## At what time?

For an appointment, use **a la** or **a las**:

- *¿A qué hora empieza la película?* (What time does the movie start?)
- *Nos vemos **a las** siete y media.* (See you at half past seven.)
- *La clase es **de** nueve **a** once.* (The class is from nine to eleven.)

## Days

*Lunes, martes, miércoles, jueves, viernes, sábado, domingo.* The week begins with Monday, and days have a small first letter. "On" is simply *el* or *los*:

- ***El** sábado voy a Puebla.* (On Saturday I'm going to Puebla.)
- ***Los** sábados voy al mercado.* (On Saturdays I go to the market.)

## Months and dates

*Enero, febrero, marzo, abril, mayo, junio, julio, agosto, septiembre, octubre, noviembre, diciembre.* They are written small as well.

| Question | Answer |
| --- | --- |
| *¿Qué fecha es hoy?* (What's the date today?) | *Es **el** 5 **de** mayo.* (It's May 5.) |
| *¿Cuándo es tu cumpleaños?* (When is your birthday?) | *Es el **primero** de agosto.* (It's August 1.) |
| *¿En qué año?* (In what year?) | *En **dos mil diez**.* (In 2010.) |

Only the first of the month is an ordinal number. After that you say plain *dos, tres, cuatro*. In figures, the day comes first: 5/3/2025 is **March** 5, 2025.

## Ahorita and other elastic times

*Ahorita* looks like "right now", but it can mean in a minute, in an hour, or possibly never. If you need to know, ask *¿Como a qué hora?* (At about what time?) The answer may be *como a las cinco* (around five) or *a las cinco en punto* (at five sharp).

An invitation *a las ocho* to a party at home rarely means eight sharp. For a doctor, a bus or a class, it does.

## Mistakes to avoid

- "En lunes" for "on Monday". Say ***el** lunes*.
- Mixing up *es* and *a*: ***Son** las dos* tells the time now, ***a** las dos* says when something happens.
- Splitting years as in English. 1995 is *mil novecientos noventa y cinco*, a full number.

*Es la una, son las dos*, minutes with *y* and *para*, appointments with *a las*, dates with *el* and *de*. Then all you have to do is show up.
`,
  },
];
