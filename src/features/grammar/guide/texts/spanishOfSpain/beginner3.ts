/*
 * Supplies a run of beginner grammar lessons on Spanish as spoken in Spain, held as plain data
 * with no logic of its own. Each entry pairs a plain-text title, level and short introduction with
 * a long Markdown body of tables, example sentences and corrected mistakes. The bodies are
 * constant strings built when the module loads, with nothing interpolated. The import is
 * type-only, so it is erased on compilation and serves just to check the shape of the entries.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Array order runs from pointing words, numbers and dates to verb patterns, and importers receive
 * it unchanged. Body lines start at column zero because a template literal keeps its whitespace:
 * indenting them four spaces to match the code would turn Markdown paragraphs into code blocks. A
 * backtick or a dollar sign followed by an opening brace must be escaped inside a body. Tables
 * need the blank line above them, and a literal pipe in a cell would split it. Stressed letters
 * use asterisks, as in qu**ie**ro, since underscores do not mark emphasis inside a word.
 */
export const beginner3: GrammarTopic[] = [
  {
    title: 'Este, ese, aquel',
    level: 'Beginner',
    introduction:
      'Spanish points at things in three steps: near me, near you, and far from both of us. Learn the forms, and the neutral esto and eso for things without a name.',
    content: `# Pointing at things

At a bakery counter you can get everything you want with a finger and one of these words. They agree with the thing you point at.

| | este (near me) | ese (near you) | aquel (far away) |
| --- | --- | --- | --- |
| Masculine | **este** pan | **ese** pan | **aquel** pueblo |
| Feminine | **esta** tarta | **esa** tarta | **aquella** casa |
| Masc. plural | **estos** panes | **esos** panes | **aquellos** pueblos |
| Fem. plural | **estas** tartas | **esas** tartas | **aquellas** casas |

The odd ones out are the masculine singular forms: *este* and *ese*, not *esto* and *eso*.

## Three distances

English gets by with *this* and *that*. Spanish splits *that* in two, and each step has its own word for the place:

- **este** goes with *aquí* (here): *Esta silla está libre.* (This chair is free.)
- **ese** goes with *ahí* (there): *¿Me das esa servilleta?* (Will you give me that napkin?)
- **aquel** goes with *allí* (over there): *Aquella montaña es el Teide.* (That mountain over there is Teide.)

If you are unsure between the last two, take **ese**. It is the most common word for *that*, and **aquel** is mostly kept for things that are clearly distant.

The distance can also be in time: *esta semana* (this week), *ese día* (that day), *aquellos años* (those years, long ago).

## On their own

Leave out the noun if everybody can see what you mean: *¿Cuál quieres, este o ese?* (Which one do you want, this one or that one?) You need no word for *one*. Older books write these with an accent (*éste*), but you do not need it today.

## Esto, eso, aquello

These forms never change and never stand before a noun. Use them when you do not know what a thing is, or when you mean a whole situation.

- *¿Qué es esto?* (What's this?)
- *Eso no es verdad.* (That's not true.)
- *¡Eso es!* (That's it!)

As soon as you know the noun, go back to the ordinary form: *¿Qué es esto? Es una fregona. ¿Y esta?* (What's this? It's a mop. And this one?)

## Introducing people

*Este es mi hermano Dani y esta es Laura.* (This is my brother Dani and this is Laura.) With people, *esto* would be an insult, because it turns them into things.

## At the counter

- *¿Me pones dos de esos?* (Can I have two of those?)
- *¿De estos? No, de aquellos, los de chocolate.* (These ones? No, those over there, the chocolate ones.)
- *¿Cuánto cuesta esta tarta?* (How much is this cake?)

## Mistakes to mend

- *esto libro* → **este libro**
- *este uno* for *this one* → **este**
- *está casa* → **esta casa**. With the accent it is the verb *is*.

Three places, three words: what I can touch is **este**, what you can touch is **ese**, and what neither of us can reach is **aquel**.
`,
  },
  {
    title: 'Numbers and prices',
    level: 'Beginner',
    introduction:
      'Count, pay and give your phone number in Spanish. Learn the numbers to a thousand, where y belongs, and which hundreds change for feminine nouns.',
    content: `# Numbers

## Zero to twenty-nine: learn them as words

| 0 to 9 | 10 to 19 | 20 to 29 |
| --- | --- | --- |
| 0 cero | 10 diez | 20 veinte |
| 1 uno | 11 once | 21 veintiuno |
| 2 dos | 12 doce | 22 veintidós |
| 3 tres | 13 trece | 23 veintitrés |
| 4 cuatro | 14 catorce | 24 veinticuatro |
| 5 cinco | 15 quince | 25 veinticinco |
| 6 seis | 16 dieciséis | 26 veintiséis |
| 7 siete | 17 diecisiete | 27 veintisiete |
| 8 ocho | 18 dieciocho | 28 veintiocho |
| 9 nueve | 19 diecinueve | 29 veintinueve |

## Thirty to ninety-nine: put them together

The tens are *treinta, cuarenta, cincuenta, sesenta, setenta, ochenta, noventa*. Join the last digit with **y**: *treinta y uno* (31), *cuarenta y ocho* (48). Listen closely to *sesenta* (60) and *setenta* (70): only one sound keeps them apart.

## Hundreds and thousands

| Number | Spanish |
| --- | --- |
| 100 | cien |
| 101 | ciento uno |
| 200 | doscientos |
| 500 | **quinientos** |
| 700 | **setecientos** |
| 900 | **novecientos** |
| 1.000 | mil |
| 2.000 | dos mil |
| 1.000.000 | un millón |

The word **y** only stands between tens and ones. So 105 is *ciento cinco*, with nothing in between, and 1.246 is *mil doscientos cuarenta y seis*.

## When numbers agree

- **Uno** becomes **un** before a masculine noun and **una** before a feminine one: *veintiún euros, treinta y una personas*.
- The hundreds from 200 on have a feminine: *doscientas páginas* (200 pages).
- *Millón* needs **de** before a noun: *un millón de habitantes*.

## Prices and phone numbers

Spain writes a comma where you write a point: *3,50 €* is *tres euros con cincuenta*, or simply *tres cincuenta*.

- *¿Cuánto es? Son doce con ochenta.* (How much is it? It's twelve eighty.)
- *¿Me cobras, por favor?* (Can I pay, please?)

Phone numbers have nine digits. Many people read them in groups: *seiscientos doce, treinta y cuatro, cincuenta y seis...* If you lose track, ask *¿Me lo repites, por favor?* (Could you repeat it for me, please?)

## First, second, third

The ordinals agree like adjectives: *primero, segundo, tercero, cuarto, quinto*. Before a masculine noun, two of them lose the **-o**: *el **primer** piso, el **tercer** día*, but *la primera calle*. After *décimo* (tenth), ordinary numbers take over: *el piso doce*.

Mind the point in large figures, too: on a Spanish price tag, *1.500 €* is one thousand five hundred euros, not one and a half.

## Slips of the tongue

- *uno cien* → **cien**; *un mil* → **mil**
- *cien y cinco* → **ciento cinco**
- *cincocientos* → **quinientos**
- *veintiuno euros* → **veintiún euros**

Practice with the receipts in your pocket. If you can say *treinta y siete con noventa y cinco* without stopping, you know nearly everything on this page.
`,
  },
  {
    title: 'Telling the time',
    level: 'Beginner',
    introduction:
      'Ask for the time, give it and say when something happens. See how Spaniards count the minutes, and when the afternoon begins in a country that eats late.',
    content: `# Telling the time

*¿Qué hora es?* (What time is it?) The answer begins with **es la** for one o'clock and **son las** for all other hours.

- *Es la una.* (It's one o'clock.)
- *Son las ocho.* (It's eight o'clock.)

The articles are feminine because the word *hora* is in your mind, even if nobody says it.

## Adding and taking away minutes

Until half past, add with **y**. After that, name the next hour and subtract with **menos**.

| Clock | Spanish |
| --- | --- |
| 4:00 | Son las cuatro en punto. |
| 4:05 | Son las cuatro y cinco. |
| 4:15 | Son las cuatro y **cuarto**. |
| 4:30 | Son las cuatro y **media**. |
| 4:40 | Son las cinco **menos** veinte. |
| 4:45 | Son las cinco menos cuarto. |
| 12:50 | Es la una menos diez. |

## At what time?

For the time of an event, use **a**. This is the step most learners forget.

- *¿A qué hora empieza la película?* (What time does the movie start?)
- *A las diez y cuarto.* (At a quarter past ten.)
- *El súper abre de nueve a nueve.* (The supermarket is open from nine to nine.)
- *Quedamos sobre las siete.* (Let's meet around seven.)

## Parts of the day

Add these when you need to be clear:

| Phrase | Roughly |
| --- | --- |
| de la madrugada | after midnight, until dawn |
| de la mañana | until lunch |
| de la tarde | after lunch, until it gets dark |
| de la noche | until midnight |

Lunch in Spain is at two or three, so many people say *Buenos días* until they have eaten, even at half past one. *Las ocho de la tarde* is normal in summer, when the sun is still up.

Without a clock time, the preposition changes to **por**: *Trabajo por la mañana* (I work in the morning), but *a las nueve de la mañana*.

Timetables use the 24-hour clock: *El tren sale a las 17:35* is read *a las diecisiete treinta y cinco*.

## Making an appointment

- *¿Quedamos a las nueve?* (Shall we meet at nine?)
- *Mejor a las nueve y media. Salgo de trabajar a las nueve.* (Nine thirty is better. I get off work at nine.)
- *Vale, a las nueve y media en la puerta del cine.* (OK, nine thirty at the entrance to the movie theater.)

*Ya es tarde* means *it's already late*, and *Todavía es pronto* means *it's still early*.

## Typical mistakes

- *Es las tres* → **Son las tres.**
- *La clase es las seis* → **La clase es a las seis.**
- *¿Qué tiempo es?* *Tiempo* is weather or the passing of time. The clock has **hora**.
- *A las nueve en la mañana* → **a las nueve de la mañana**

To sum up, **son las** tells the time now, and **a las** tells when something happens. The rest is adding with *y* up to the half hour and counting down with *menos* after it.
`,
  },
  {
    title: 'Days and dates',
    level: 'Beginner',
    introduction:
      'Make plans, give your birthday and read a Spanish date. Learn the days and the months, which small words go with them, and why 3/5 is not in March.',
    content: `# Days, months and dates

## The week starts on Monday

| Day | English | Day | English |
| --- | --- | --- | --- |
| lunes | Monday | viernes | Friday |
| martes | Tuesday | sábado | Saturday |
| miércoles | Wednesday | domingo | Sunday |
| jueves | Thursday | fin de semana | weekend |

All days are masculine and written small. Where English has *on*, Spanish has the article:

- *El jueves tengo dentista.* (On Thursday I have a dentist's appointment.)
- *Los jueves tengo clase.* (On Thursdays I have class.)

Singular is one Thursday, plural is every Thursday. The word *jueves* itself stays the same, only *sábado* and *domingo* add an **-s**.

## The months

*Enero, febrero, marzo, abril, mayo, junio, julio, agosto, septiembre, octubre, noviembre, diciembre.* They have small letters too. *In* is **en**: *En agosto muchas tiendas cierran* (In August many stores close).

The seasons are *la primavera* (spring), *el verano* (summer), *el otoño* (fall) and *el invierno* (winter).

## The date

Use ordinary numbers, with **de** before the month and before the year.

- *Hoy es 23 de abril.* (Today is April 23.)
- *Nací el 8 de junio de 1995.* (I was born on June 8, 1995.)

For the first of the month, people in Spain say *el uno de mayo* or *el primero de mayo*.

Years are read as full numbers, not in pairs: 1995 is *mil novecientos noventa y cinco*, and 2026 is *dos mil veintiséis*.

In figures, the day comes first: 3/5 is *el tres de mayo*, May 3. Check this before you book a train.

## Talking about plans

| Spanish | English |
| --- | --- |
| hoy, mañana | today, tomorrow |
| pasado mañana | the day after tomorrow |
| la semana que viene | next week |
| el lunes que viene | next Monday |
| todos los días | every day |
| dentro de tres días | in three days |

*¿Cuándo es tu cumpleaños? Es el 15 de octubre.* (When is your birthday? It's October 15.)

*¿A qué estamos hoy? Estamos a martes, 4 de marzo.* (What's the date today? It's Tuesday, March 4.)

## Holidays

A day off is *un día festivo* or simply *fiesta*: *El jueves es fiesta* (Thursday is a holiday). If Friday then stays free as well, you have built a bridge: *Hacemos puente* (We're taking a long weekend).

## Easy to get wrong

- *en lunes* → **el lunes**
- *Abril 23* → **el 23 de abril**
- *en 5 de mayo* → **el 5 de mayo**. **En** is only for months, seasons and years.
- Writing *Lunes* or *Enero* with a capital in the middle of a sentence.

Think from small to large, the way Spanish does: *el martes, 12 de mayo de 2026*. Day, number, month, year, with a **de** before each of the last two.
`,
  },
  {
    title: 'Ir and ir a',
    level: 'Beginner',
    introduction:
      "Ir means to go. With a and an infinitive it is also the easiest way to talk about the future: Voy a cenar, I'm going to have dinner.",
    content: `# The verb *ir*

One short verb gives you two things: movement and plans.

| Person | Form | A place | A plan |
| --- | --- | --- | --- |
| yo | **voy** | Voy al médico. | Voy a llamar. |
| tú | **vas** | Vas a casa. | Vas a ganar. |
| él, ella, usted | **va** | Va a Ibiza. | Va a llover. |
| nosotros | **vamos** | Vamos al cine. | Vamos a ver. |
| vosotros | **vais** | ¿Vais a la playa? | ¿Vais a venir? |
| ellos, ustedes | **van** | Van a clase. | Van a comer. |

Note that *vais* has no accent mark.

## Going places

The place you go to needs **a**. With *el*, the two words melt into **al**.

- *Voy al supermercado.* (I'm going to the supermarket.)
- *¿Vas a la fiesta de Nuria?* (Are you going to Nuria's party?)
- *Voy a casa.* (I'm going home.)

How you travel takes **en**, except on foot: *ir en metro, en coche, en bici,* but *ir **a** pie* or, more often, *ir andando*.

## Going to do things

Put **a** and an infinitive after the form of *ir*.

- *Esta noche voy a cocinar yo.* (Tonight I'm going to cook.)
- *No vamos a esperar más.* (We're not going to wait any longer.)
- *¿Qué vais a tomar?* (What are you all going to have?)

This is how Spaniards talk about most plans. *Vamos a* can also mean *let's*: *¡Vamos a bailar!* (Let's dance!) A bare *Vamos* is *Let's go*, and *¡Venga!* gets everybody off their chairs.

## Irse: to leave

With *me, te, se...* the verb means *to leave*: *Me voy* (I'm leaving), *¿Ya os vais?* (Are you all leaving already?) Compare *Voy*, which a Spaniard calls out when you ring the bell: *I'm coming!*

That last point is worth a second look. Spanish **ir** always moves away from where the speaker is now. On the phone you say *Voy a tu casa* (I'm coming to your place), not *Vengo*.

## Going for something

Spain has a small specialty: to say what you go to fetch, people combine two prepositions, *a por*.

- *Voy a por el pan.* (I'm going to get the bread.)
- *¿Vas a por los niños?* (Are you going to pick up the kids?)

And to ask where somebody is heading, start with the preposition: *¿Adónde vais?* (Where are you all going?) Here *a* and *dónde* are usually written as one word.

## What goes wrong

- *Voy cenar* → **Voy a cenar.** The **a** is not optional.
- *Voy a el banco* → **Voy al banco.**
- *Estoy yendo a comer* for a plan → **Voy a comer.**
- *Voy en Madrid* → **Voy a Madrid.** **En** is for being there.

With six small forms and one little **a** you can already speak about today, tonight and next summer: **voy a** plus the verb you find in the dictionary.
`,
  },
  {
    title: 'Stem-changing verbs',
    level: 'Beginner',
    introduction:
      'Many common verbs change a vowel in the present: querer becomes quiero, poder becomes puedo. Learn the three changes and why nosotros and vosotros escape them.',
    content: `# Stem-changing verbs

The endings of these verbs are perfectly regular. What moves is the vowel before the ending, and it moves only when the voice falls on it.

| Person | e → ie: querer (to want) | o → ue: poder (can) | e → i: pedir (to ask for) |
| --- | --- | --- | --- |
| yo | qu**ie**ro | p**ue**do | p**i**do |
| tú | qu**ie**res | p**ue**des | p**i**des |
| él, ella, usted | qu**ie**re | p**ue**de | p**i**de |
| nosotros | queremos | podemos | pedimos |
| vosotros | queréis | podéis | pedís |
| ellos, ustedes | qu**ie**ren | p**ue**den | p**i**den |

In *queremos* and *queréis* the stress is on the ending, so the stem can rest. Draw a line around the changed forms in the table and you get the shape of a boot. That is why many teachers call them *boot verbs*.

## The most useful ones

**e → ie**

- *empezar* (to begin): *La clase empieza a las seis.* (Class begins at six.)
- *cerrar* (to close): *¿A qué hora cerráis?* (What time do you close?)
- *pensar* (to think): *¿Qué piensas?* (What are you thinking?)
- *preferir* (to prefer): *Prefiero el tinto.* (I prefer the red.)

**o → ue**

- *dormir* (to sleep): *Duermo fatal.* (I sleep terribly.)
- *volver* (to come back): *Vuelven el lunes.* (They're coming back on Monday.)
- *costar* (to cost): *¿Cuánto cuestan?* (How much do they cost?)
- *encontrar* (to find): *No encuentro mis gafas.* (I can't find my glasses.)

**e → i** (only verbs in *-ir*)

- *servir* (to serve): *¿Sirven comidas?* (Do they serve lunch?)
- *repetir* (to repeat): *¿Me lo repites?* (Can you repeat that for me?)

One verb goes from **u** to **ue**: *jugar* (to play). *Juego al pádel los martes* (I play padel on Tuesdays).

## How do I know which verbs change?

You cannot tell from the infinitive: *comer* gives *como*, *volver* gives *vuelvo*. Write the change into your vocabulary list, as dictionaries do: *volver (ue)*. Once you have heard *vuelvo* a few times, any other form will sound odd to you.

## Pedir is not preguntar

*Pedir* is to ask **for** something, *preguntar* is to ask a question: *Pido la cuenta* (I ask for the check), *Pregunto la hora* (I ask what time it is).

## In a restaurant

- *¿Queréis pedir ya?* (Do you want to order now?)
- *Yo quiero la merluza. ¿Puedo cambiar las patatas por ensalada?* (I want the hake. Can I have salad instead of potatoes?)
- *Nosotros preferimos compartir unas raciones.* (We prefer to share a few plates.)

## Mistakes to look out for

- *Quieremos pagar* → **Queremos pagar.**
- *¿Podes venir?* → **¿Puedes venir?**
- *Yo pedo un café* → **Pido un café.** *Pedo* is a Spanish word too, but it means *fart*.

In short: where the stem is stressed, **e** opens to **ie** or closes to **i**, and **o** opens to **ue**. *Nosotros* and *vosotros* stay calm.
`,
  },
  {
    title: 'Irregular yo forms',
    level: 'Beginner',
    introduction:
      'Some everyday verbs are irregular only in the yo form. Learn them in families, and use hacer for plans, for sports and for the weather.',
    content: `# Verbs with a special *yo*

*Haces, hace, hacemos, hacéis, hacen*: all regular. But *I do* is **hago**. Quite a few frequent verbs behave like this, and as you talk about yourself a lot, these forms deserve attention.

## The family with -go

| Verb | yo | tú | vosotros |
| --- | --- | --- | --- |
| hacer (to do, to make) | **hago** | haces | hacéis |
| poner (to put) | **pongo** | pones | ponéis |
| salir (to go out) | **salgo** | sales | salís |
| traer (to bring) | **traigo** | traes | traéis |
| venir (to come) | **vengo** | vienes | venís |
| decir (to say) | **digo** | dices | decís |
| oír (to hear) | **oigo** | oyes | oís |

*Venir* and *decir* change their stem as well. *Oír* has a **y** in *oyes, oye, oyen*.

## The family with -zco

Most verbs in *-cer* and *-cir* after a vowel put a **z** before the **c**:

- *conocer*: *No conozco Galicia.* (I don't know Galicia.)
- *conducir*: *Conduzco muy poco.* (I drive very little.)
- *parecerse*: *Me parezco a mi madre.* (I look like my mother.)

## The loners

| Verb | yo | Example |
| --- | --- | --- |
| saber (to know) | **sé** | No sé. (I don't know.) |
| dar (to give) | **doy** | Te doy mi número. (I'll give you my number.) |
| ver (to see) | **veo** | No veo nada. (I can't see anything.) |
| coger (to take) | **cojo** | Cojo el metro. (I take the subway.) |

*Coger* only changes its spelling, so that the throaty sound stays. In Spain it is the normal word for taking a bus or picking up the phone. In parts of Latin America it is vulgar, so use *tomar* there.

## Hacer all day long

- **Activities:** *¿Qué haces esta tarde?* (What are you doing this afternoon?) *Hago yoga.* (I do yoga.)
- **Weather:** *Hace sol, hace calor, hace frío, hace viento.* (It's sunny, hot, cold, windy.) *¿Qué tiempo hace en Santander?* (What's the weather like in Santander?)
- **Food:** *Mi suegra hace una tortilla riquísima.* (My mother-in-law makes a delicious omelet.)

Rain and snow have verbs of their own: *Llueve* (It's raining), *Nieva* (It's snowing).

## Where do you come from, what do you bring?

*Venir* and *traer* move towards the speaker, *ir* and *llevar* away from the speaker. So you say *¿Vienes a mi fiesta?* and *¿Traes algo de beber?* (Are you bringing something to drink?), and your friend answers *Sí, voy. Llevo vino* (Yes, I'm coming. I'll bring wine).

## Errors to avoid

- *Yo sabo* → **Yo sé.** Small Spanish children make the same mistake.
- *Salo a las ocho* → **Salgo a las ocho.**
- *Es calor hoy* → **Hace calor hoy.**

Collect them in one sentence and repeat it until it flows: *Salgo de casa, cojo el autobús, hago la compra y traigo el pan.* (I leave the house, take the bus, do the shopping and bring home the bread.)
`,
  },
  {
    title: 'Gustar: what you like',
    level: 'Beginner',
    introduction:
      "In Spanish you don't like things: things please you. See how me gusta and me gustan work, and how to agree or disagree with what somebody else likes.",
    content: `# The verb *gustar*

*Me gusta el chocolate* means *I like chocolate*. Word for word, though, it is *Chocolate pleases me*. Chocolate is the one who acts, and I am the one who receives. Keep that in mind and everything else follows.

## Gusta or gustan?

The verb looks at the thing you like, never at you.

| What you like | Verb | Example |
| --- | --- | --- |
| one thing | **gusta** | Me gusta tu barrio. (I like your neighborhood.) |
| several things | **gustan** | Me gustan los gatos. (I like cats.) |
| an action, or several | **gusta** | Me gusta leer y pasear. (I like reading and taking walks.) |

Remember the article: *Me gusta **el** té*, not *Me gusta té*.

## Who likes it?

| Person | Pronoun | To stress the person |
| --- | --- | --- |
| yo | **me** gusta | a mí me gusta |
| tú | **te** gusta | a ti te gusta |
| él, ella, usted | **le** gusta | a él, a ella, a usted le gusta |
| nosotros | **nos** gusta | a nosotros nos gusta |
| vosotros | **os** gusta | a vosotros os gusta |
| ellos, ustedes | **les** gusta | a ellos, a ustedes les gusta |

The short pronoun is always there. The part with **a** is extra, for contrast or to make clear who *le* is. Names need it too: *A Carlos le gusta el fútbol* (Carlos likes soccer).

## How much?

- *Me encanta el mar.* (I love the sea.)
- *Me gusta mucho.* (I like it a lot.)
- *No me gusta nada.* (I don't like it at all.)

*Encantar* is already strong, so do not add *mucho* to it.

## Agreeing and disagreeing

| Somebody says | You feel the same | You don't |
| --- | --- | --- |
| Me gusta el jamón. | A mí también. (Me too.) | A mí no. (I don't.) |
| No me gusta el café. | A mí tampoco. (Me neither.) | A mí sí. (I do.) |

## Liking people

*Me gusta Sara* says that you are attracted to Sara. If you simply find her nice, say *Sara me cae bien*.

## Asking others

- *¿Te gusta tu trabajo?* (Do you like your job?)
- *¿Os gustan las aceitunas?* (Do you all like olives?)
- *¿Qué te gusta hacer los fines de semana?* (What do you like to do on weekends?)
- *A mis padres les gusta viajar en otoño.* (My parents like to travel in the fall.)

In the last sentence *viajar* is an action, so the verb stays singular, even though two people are doing the liking.

## Where English gets in the way

- *Yo gusto la paella* → **Me gusta la paella.**
- *Me gusta los perros* → **Me gustan los perros.**
- *Carlos le gusta* → **A Carlos le gusta.**
- *Me gusta lo* for *I like it* → **Me gusta.** There is no *it*.

When a sentence with *gustar* feels upside down, translate it with *to please*: *The dogs please me, los perros me gustan*. Very soon you will no longer need the detour.
`,
  },
  {
    title: 'Reflexive verbs',
    level: 'Beginner',
    introduction:
      'Getting up, showering and getting dressed are reflexive verbs in Spanish. Learn where me, te, se, nos and os go, and tell somebody about your morning.',
    content: `# Reflexive verbs

*Lavo el coche* is *I wash the car*. *Me lavo* is *I wash myself*. When the action comes back to the person who does it, Spanish adds a small pronoun. In the dictionary such verbs end in **-se**: *lavarse*.

| Person | levantarse (to get up) | vestirse (to get dressed) |
| --- | --- | --- |
| yo | **me** levanto | **me** visto |
| tú | **te** levantas | **te** vistes |
| él, ella, usted | **se** levanta | **se** viste |
| nosotros | **nos** levantamos | **nos** vestimos |
| vosotros | **os** levantáis | **os** vestís |
| ellos, ustedes | **se** levantan | **se** visten |

The pronoun goes right before the verb, and *no* before both: *No me levanto temprano* (I don't get up early).

## A morning in Spain

*Me despierto a las siete, pero me levanto a las siete y media. Me ducho, me visto y desayuno café con tostadas. Después me lavo los dientes y me voy.*

(I wake up at seven, but I get up at seven thirty. I shower, get dressed and have coffee and toast for breakfast. Then I brush my teeth and leave.)

Notice *los dientes*: the pronoun already says whose teeth they are, so Spanish has no *my* here.

## With a second verb

After an infinitive you may attach the pronoun, or put it before the first verb. Both are equally good, but it must fit the person.

- *Quiero ducharme.* or *Me quiero duchar.* (I want to take a shower.)
- *¿Vais a quedaros?* or *¿Os vais a quedar?* (Are you all going to stay?)

## With and without *se*

Many verbs change their meaning with the pronoun.

| Without | With |
| --- | --- |
| llamar (to call) | llamarse (to be called) |
| dormir (to sleep) | dormirse (to fall asleep) |
| quedar (to arrange to meet) | quedarse (to stay) |
| poner (to put) | ponerse (to put on) |
| ir (to go) | irse (to leave) |

*Me pongo el abrigo* (I put on my coat). *Nos quedamos en casa* (We're staying home).

In the plural, the same forms can mean *each other*: *Nos vemos mañana* (See you tomorrow), *Se escriben todos los días* (They write to each other every day).

## Meeting up

*¿A qué hora os acostáis?* (What time do you all go to bed?) *Nos acostamos sobre las doce, pero los domingos nos dormimos en el sofá a las diez.* (We go to bed around twelve, but on Sundays we fall asleep on the sofa at ten.)

## Common slips

- *Levanto a las siete* → **Me levanto a las siete.**
- *Quiero ducharse* → **Quiero ducharme.**
- *Me lavo mis manos* → **Me lavo las manos.**
- *Mi nombre se llama Tom* → **Me llamo Tom.**

Before you say one of these verbs, check that pronoun and ending are a pair: **me** with *-o*, **te** with *-s*, **nos** with *-mos*, **os** with *-is*. If they match, you are done.
`,
  },
];
