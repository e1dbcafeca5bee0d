/*
 * Holds the first eight beginner lessons as static data, running from sounds and stress through
 * nouns, articles and pronouns to the two verbs for "to be". Each topic pairs a plain-text title,
 * level and introduction with a Markdown body that mixes tables, lists and example sentences. The
 * sequence carries meaning, because later lessons lean on earlier ones: the plural lesson assumes
 * the stress rules, and the lesson on "ser" closes by pointing to a second verb, which the next
 * one teaches. Nothing runs at load beyond building the array.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Reordering topics can break the teaching thread, for example by putting "estar" before the "ser"
 * lesson it contrasts with. Tables need a blank line before them when they follow a paragraph, a
 * separator row, and the same number of cells in the header and separator; a literal pipe inside a
 * cell would split it. Bold inside a word, as in `*ho-**tel***`, works with asterisks: one opens
 * italic, two open bold, and the final three close both. Underscores would not do this within a
 * word. The plural topic starts at a second-level heading while the others start at the first, so
 * code should not count on a top-level heading.
 */
export const beginner1: GrammarTopic[] = [
  {
    title: 'Spelling and sounds',
    level: 'Beginner',
    introduction:
      'Spanish is written almost as it sounds. Learn five vowels and a dozen letters, and you can read any menu, street sign or bus destination in Mexico aloud.',
    content: `# Spelling and sounds

In English you often have to hear a word before you can say it. In Spanish you can trust the letters: with few exceptions, a letter or pair of letters always has the same sound.

## The five vowels

Each vowel has **one** short, clear sound. It never glides off into another vowel, and it is never swallowed, even when the syllable is weak.

| Letter | Sounds like | Example |
| --- | --- | --- |
| a | *a* in "father" | *casa* (house) |
| e | *e* in "met" | *mesa* (table) |
| i | *ee* in "see" | *sí* (yes) |
| o | *o* in "more", without the r | *poco* (little) |
| u | *oo* in "food" | *tú* (you) |

## Consonants that surprise English speakers

| Letters | Sound in Mexico | Example |
| --- | --- | --- |
| h | silent | *hola* (hello) |
| j; g before e, i | a throaty *h* | *jugo* (juice), *gente* (people) |
| c before e, i; z | *s* | *cena* (dinner), *zapato* (shoe) |
| qu | *k* | *queso* (cheese) |
| gue, gui | hard *g*, silent u | *guitarra* (guitar) |
| güe, güi | the u is heard: *gw* | *pingüino* (penguin) |
| ll, y | *y* in "yes" | *calle* (street), *yo* (I) |
| ñ | *ny* in "canyon" | *mañana* (tomorrow) |
| b, v | the same soft *b* | *vaca* (cow), *boca* (mouth) |
| rr; r at the start | rolled | *perro* (dog), *rojo* (red) |

A single **r** inside a word is one quick tap of the tongue, much like the *tt* in the American "butter". The difference matters: *pero* means "but", *perro* means "dog".

## The Mexican x

In many place names the **x** keeps an old spelling, so you have to learn the sound with the name:

- like Spanish *j*: **México**, **Oaxaca** (wa-HA-ka), **Texas**
- like *s*: **Xochimilco** (so-chee-MEEL-ko)
- like *ks* in ordinary words: *taxi*, *examen* (exam)

## Words that run together

Spanish speakers don't pause between words. A final consonant slides over to the next vowel, and two equal vowels become one long one:

- *los amigos* (the friends) sounds like *lo-sa-mi-gos*
- *¿Qué es eso?* (What's that?) sounds like *que-se-so*
- *va a hablar* (he's going to speak) sounds like *va-blar*

That's why a sentence can seem like one endless word at first. Read aloud without gaps yourself, and you'll soon hear the borders in other people's speech.

## Watch out

- Don't turn a weak vowel into "uh". *Mañana* has three equal *a* sounds.
- Don't puff air after *p*, *t* and *k*. Hold your hand before your mouth: *taco* should hardly be felt.
- Don't pronounce the *u* in *que* and *qui*. *Quiero* (I want) begins with *k*, not *kw*.

To sum up: keep the vowels short and pure, leave the *h* silent, say *c* before *e* and *i* and every *z* as *s*, and roll the *rr*. The rest you can read off the page.
`,
  },
  {
    title: 'Stress and accents',
    level: 'Beginner',
    introduction:
      'Two simple rules tell you which syllable of a Spanish word is the strong one, and the written accent marks every word that breaks them.',
    content: `# Word stress and the written accent

Say *papa* with a strong first syllable and you get a potato. Say *papá* with a strong last one and you get Dad. Stress can change the meaning, and the spelling always tells you where it falls.

## The two rules

1. A word that ends in a **vowel, n or s** is stressed on the **last syllable but one**: *ca-**mi**-sa* (shirt), ***jo**-ven* (young), ***lu**-nes* (Monday).
2. A word that ends in **any other consonant** is stressed on the **last** syllable: *ho-**tel***, *ciu-**dad*** (city), *tra-ba-**jar*** (to work).

When a word does something else, a written accent shows the strong vowel.

| Word | Without the accent it would be | With the accent it is |
| --- | --- | --- |
| *café* (coffee) | CA-fe | ca-FE |
| *camión* (bus) | CA-mion | ca-MION |
| *lápiz* (pencil) | la-PIZ | LA-piz |
| *teléfono* (telephone) | te-le-FO-no | te-LE-fo-no |

## Two vowels together

An *i* or *u* next to another vowel normally melts into the same syllable: *fa-**mi**-lia* has three syllables. An accent on the *i* or *u* splits them: *dí-a* (day), *Ma-rí-a*, *ta-que-rí-a* (taco shop).

## Small words that look alike

Some short words carry an accent only so that you can tell them apart on paper. They sound the same.

| With accent | Without accent |
| --- | --- |
| *tú* (you) | *tu* (your) |
| *él* (he) | *el* (the) |
| *sí* (yes) | *si* (if) |
| *mí* (me) | *mi* (my) |
| *té* (tea) | *te* (you, to you) |

Question words have one too: ***¿Dónde** vives?* (Where do you live?), but *la casa **donde** vivo* (the house where I live).

## When the word grows

The strong syllable usually stays where it is when you make a plural, so the accent may vanish or appear:

- *un camión*, *dos camiones* (one bus, two buses): the accent goes
- *un joven*, *dos jóvenes* (one young person, two young people): the accent comes

## Try it on a street sign

Read these place names with the two rules in mind. The strong syllable is in bold:

- ***Pue**-bla, Gua-na-**jua**-to, Ve-ra-**cruz***: no accent, so the rules hold.
- *Mi-cho-a-**cán**, Cu-lia-**cán**, **Mé**-ri-da, **Mé**-xi-co*: the accent shows the way.

Adverbs in *-mente* keep the accent of the adjective they come from: *fácil* (easy) gives *fácilmente* (easily). In speech they have two strong syllables, one in each part.

## Is the accent optional?

No. Friends leave accents out in a quick text message, but in anything else it is a spelling mistake, and it can change what you say: *hablo* is "I speak", *habló* is "he or she spoke". Capital letters keep theirs as well: *Ángel*, *MÉXICO*.

Vowel, *n* or *s* at the end means stress on the last syllable but one; any other ending means stress on the last. If you see an accent, forget the rules and lean on that vowel.
`,
  },
  {
    title: 'Noun gender',
    level: 'Beginner',
    introduction:
      'Every Spanish noun is masculine or feminine, even a table or a taco. The ending usually gives the gender away, and a short list of exceptions covers most of the rest.',
    content: `# Noun gender

A taco isn't male and a tortilla isn't female. Gender is only a way of sorting nouns into two groups. You need to know the group because the words around the noun, such as "the", "a" and adjectives, change to match it.

- ***El taco** está rico.* (The taco is delicious.)
- ***La torta** está rica.* (The sandwich is delicious.)

## What the ending tells you

| Ending | Gender | Examples |
| --- | --- | --- |
| -o | masculine | *el libro* (book), *el vaso* (glass) |
| -a | feminine | *la mesa* (table), *la playa* (beach) |
| -ción, -sión | feminine | *la estación* (station), *la televisión* |
| -dad, -tad | feminine | *la ciudad* (city), *la libertad* (freedom) |
| -or | masculine | *el calor* (heat), *el color*, but *la flor* (flower) |
| -aje | masculine | *el viaje* (trip), *el mensaje* (message) |

Nouns in **-e** or another consonant can be either: *el coche* (car) but *la calle* (street), *el pan* (bread) but *la sal* (salt). Learn these together with their article.

## The famous exceptions

**Masculine in -a.** Many come from Greek and end in *-ma*: *el problema*, *el tema* (topic), *el clima* (climate), *el idioma* (language), *el sistema*. Add *el día* (day) and *el mapa* (map).

**Feminine in -o.** *La mano* (hand), and the shortened words *la foto* (from *fotografía*) and *la moto* (from *motocicleta*).

## People and animals

Here gender normally follows the person:

| Man | Woman | Pattern |
| --- | --- | --- |
| *el amigo* | *la amiga* (friend) | -o becomes -a |
| *el doctor* | *la doctora* (doctor) | add -a |
| *el estudiante* | *la estudiante* (student) | only the article changes |
| *el dentista* | *la dentista* (dentist) | only the article changes |

A few words keep one gender for everybody: *la persona* is feminine even when the person is your uncle.

## Words that differ in Mexico

A few everyday nouns have another gender, or another name, than in books from Spain. In Mexico you'll hear:

- ***el** sartén* (frying pan)
- ***el** radio* (radio)
- ***la** computadora* (computer)
- ***el** celular* (cell phone)

And some pairs mean different things depending on the gender: ***el** papa* is the Pope and ***la** papa* is a potato; ***el** capital* is money and ***la** capital* is a capital city.

## How to learn it

1. Never write down a bare noun. Put *la llave* (key) on your card, not *llave*.
2. When you don't know, trust the ending. You'll be right far more often than not.
3. Don't reason from the meaning. *El vestido* (dress) is masculine and *la corbata* (tie) is feminine.

A wrong gender hardly ever stops people from understanding you, so don't let it stop you from talking. The rule of thumb once more: *-o* is usually masculine; *-a*, *-ción* and *-dad* are usually feminine; *-ma* words are often masculine; and for the rest the article is part of the word.
`,
  },
  {
    title: 'Making nouns plural',
    level: 'Beginner',
    introduction:
      'To talk about more than one thing you add -s or -es to the noun. This topic shows when to use which, and the small spelling changes that come with them.',
    content: `## One taco, three tacos

At a market stall you'll rarely ask for one of anything. The plural is easy, since it depends only on the last letter of the noun.

| The noun ends in | Do this | One | Several |
| --- | --- | --- | --- |
| a vowel | add -s | *el taco* | *los tacos* |
| a consonant | add -es | *la flor* (flower) | *las flores* |
| -z | change z to c, add -es | *el lápiz* (pencil) | *los lápices* |
| -s, last syllable weak | nothing | *el lunes* (Monday) | *los lunes* |

The words around the noun become plural too. *El* turns into **los** and *la* into **las**: *el boleto, los boletos* (ticket, tickets); *la llave, las llaves* (key, keys).

### At the market

- *Dos **aguacates** y tres **limones**, por favor.* (Two avocados and three limes, please.)
- *¿Tiene **nueces**?* (Do you have nuts?) The singular is *nuez*.
- *Los **domingos** hay **flores** muy bonitas.* (On Sundays there are very pretty flowers.)

## Accents that come and go

The stress stays on the same syllable, so the spelling sometimes has to adjust. Nouns in **-ión** and other nouns with an accent on a final *-ón*, *-án* or *-és* lose it:

- *la canción, las canciones* (song, songs)
- *el limón, los limones* (lime, limes)
- *el francés, los franceses* (Frenchman, French people)

*El examen* (exam) goes the other way and gains one: *los exámenes*.

## Groups of men and women

A mixed group takes the masculine plural. *Mis hermanos* can mean "my brothers" or "my brothers and sisters", and *los papás* are usually Mom and Dad together. Only a group made up entirely of women or girls is feminine: *mis hermanas*.

## Plural in one language, singular in the other

| Spanish | English |
| --- | --- |
| *la gente **es** amable* | people **are** friendly |
| *la ropa **está** limpia* | the clothes **are** clean |
| *los muebles **son** nuevos* | the furniture **is** new |
| *las vacaciones* | the vacation |

*Gente* is the one to watch. It means many people, but the grammar sees one thing, so the verb stays in the singular.

## Things that come in pairs

Many objects with two parts are plural in both languages: *los lentes* (glasses), *las tijeras* (scissors), *los audífonos* (headphones). Pants, though, are usually singular in Spanish: *Este **pantalón** me queda grande.* (These pants are too big on me.)

Greetings go in the plural as well: *buenos días* (good morning), *buenas tardes* (good afternoon), *buenas noches* (good evening or good night). People often shorten all three to a quick *¡Buenas!*

## Typical slips

- Writing an apostrophe: it is *los DVD*, never "DVD's". Spanish plurals have no apostrophe.
- Adding only *-s* to a consonant: not "hotels" but ***hoteles***.
- Giving a family name an *-s*: the Garcías are ***los García***.

Vowel plus *-s*, consonant plus *-es*, *z* becomes *c*. Then make the article match, and you can order for the whole table.
`,
  },
  {
    title: 'The and a: el, una',
    level: 'Beginner',
    introduction:
      'Spanish has four words for the and two for a. Choose them by the gender and number of the noun, and learn the places where Spanish wants an article and English has none.',
    content: `# The and a

English gets by with "the" and "a". Spanish articles also show whether the noun is masculine or feminine, one or several.

| | Masculine | Feminine |
| --- | --- | --- |
| the (one) | ***el** coche* (the car) | ***la** casa* (the house) |
| the (several) | ***los** coches* | ***las** casas* |
| a, an | ***un** coche* (a car) | ***una** casa* (a house) |
| some | ***unos** coches* | ***unas** casas* |

Use *un, una* for something new and *el, la* for something both of you know, just as in English:

*Hay **una** farmacia en la esquina. **La** farmacia abre a las ocho.* (There's a pharmacy on the corner. The pharmacy opens at eight.)

## Where Spanish adds "the"

**Things in general.** English drops the article when it means all of a kind. Spanish keeps it.
- *Me gusta **el** café.* (I like coffee.)
- ***Los** perros son inteligentes.* (Dogs are intelligent.)

**Days.** *El* means "on": *Trabajo **el** lunes.* (I work on Monday.) *Trabajo **los** lunes.* (I work on Mondays.)

**Titles**, when you talk about a person: ***La** señora Ruiz está en la oficina.* (Mrs. Ruiz is in the office.) When you talk *to* her, leave it out: *Buenos días, señora Ruiz.*

**Body and clothes.** *Me duele **la** cabeza.* (My head hurts.)

## Where Spanish leaves "a" out

After *ser* (to be), a plain job, nationality or religion has no article:
- *Soy maestra.* (I'm a teacher.)
- *Mi papá es mexicano.* (My dad is a Mexican.)

The article returns as soon as you describe the person: *Es **una** maestra excelente.* (She's an excellent teacher.) *Otro* (another) never has *un* before it: *Otro café, por favor.* (Another coffee, please.)

## A few fixed places without an article

Some everyday phrases do without an article where you might expect one. Learn them whole:

- *Voy a casa.* (I'm going home.)
- *Estoy en clase.* (I'm in class.)
- *¿Tienes coche?* (Do you have a car?)
- *No tengo hermanos.* (I don't have any brothers or sisters.)

In the last two, the question is whether you have such a thing at all, not which one or how many. That's when Spanish leaves *un* and *unos* out.

## Why "el agua"?

*Agua* (water) is feminine. But two strong *a* sounds would run together in "la agua", so a singular noun that begins with a **stressed** *a-* or *ha-* takes *el* and usually *un*. Everything else stays feminine:

| Singular | Plural | With an adjective |
| --- | --- | --- |
| *el agua* (water) | *las aguas* | *el agua **fría*** (cold water) |
| *el águila* (eagle) | *las águilas* | *el águila **blanca*** (white eagle) |

*La amiga* keeps *la*, because its first *a* is weak.

Speakers of English most often forget the article in general statements: not "Tacos son ricos" but ***Los** tacos son ricos*. Match the article to the noun, add *el* or *la* when you mean a thing in general, and say your job without *un* or *una*.
`,
  },
  {
    title: 'Yo, tú, usted, ustedes',
    level: 'Beginner',
    introduction:
      'The Spanish words for I, you, he, she, we and they, when to leave them out, and how people in Mexico choose between the friendly tú and the respectful usted.',
    content: `# Yo, tú, usted, ustedes

| Person | Spanish | Good to know |
| --- | --- | --- |
| I | **yo** | written with a small letter, unlike "I" |
| you, friendly | **tú** | one person |
| you, respectful | **usted** | one person |
| he, she | **él, ella** | people, hardly ever things |
| we | **nosotros, nosotras** | the second one for women only |
| you all | **ustedes** | any group, friendly or formal |
| they | **ellos, ellas** | the second one for women only |

There is no word for "it" as a subject. *Es caro* means "It's expensive."

## Tú or usted?

Both mean "you", but they show a different relationship.

**Use tú** with friends, family of your own age, classmates, children, and most young people.

**Use usted** with older people you don't know well, officials, doctors, your friend's grandmother, and customers. Shop staff and waiters will often say *usted* to you.

If you aren't sure, begin with *usted*. It never offends, and the other person may say:

*Háblame de tú.* (Call me "tú".)

Some Mexican families even use *usted* for parents and grandparents, as a sign of love and respect.

## Ustedes for every group

In Mexico you don't have to choose in the plural. Whether you speak to your two best friends or to a room of judges, it is **ustedes**. You may meet *vosotros* in books from Spain. You only need to recognize it.

## Usted borrows the verb of he and she

This feels odd at first. *Usted* takes the same verb form as *él* and *ella*, and *ustedes* takes the same form as *ellos*:

| Talking about someone | Talking to someone |
| --- | --- |
| *Ella **habla** inglés.* (She speaks English.) | *Usted **habla** inglés.* (You speak English.) |
| *Ellos **hablan** inglés.* (They speak English.) | *Ustedes **hablan** inglés.* (You all speak English.) |

## Which one would you choose?

| Person | Safe choice |
| --- | --- |
| your classmate | *tú* |
| a police officer | *usted* |
| a child on the bus | *tú* |
| your partner's parents, at first | *usted* |
| the taxi driver | *usted* |
| two of your friends | *ustedes* |

Listen to how the other person addresses you. Between adults of the same age, answering *tú* with *tú* is normal. From an older person, a *tú* isn't always an invitation to return it.

## Most of the time, leave them out

The ending of the verb already says who is meant. *Hablo español* can only be "I speak Spanish", so *yo* isn't needed. Add the pronoun only

- for contrast: ***Yo** soy de Texas y **ella** es de Puebla.* (I'm from Texas and she's from Puebla.)
- to be clear about who is meant: *¿**Usted** es la doctora?* (Are you the doctor?)
- after *y*, on its own: *Bien, gracias, ¿y **tú**?* (Fine, thanks, and you?)

A string of sentences that all begin with *yo* is the surest sign of an English speaker. It sounds like "me, me, me".

*Tú* for friends, *usted* for respect, *ustedes* for any group, and silence when the verb says it all.
`,
  },
  {
    title: 'Ser: who you are',
    level: 'Beginner',
    introduction:
      'Ser is one of the two Spanish verbs for to be. With it you introduce yourself, say where you are from, describe people and things, and tell the time.',
    content: `# Ser: who and what

The first thing you'll say about yourself in Spanish probably needs **ser**: your name, your country, your work. It answers the questions *who?* and *what?*

| Person | Ser | Example |
| --- | --- | --- |
| yo | **soy** | *Soy Emma.* (I'm Emma.) |
| tú | **eres** | *Eres muy amable.* (You're very kind.) |
| él, ella, usted | **es** | *Es mi hermano.* (He's my brother.) |
| nosotros | **somos** | *Somos cuatro.* (There are four of us.) |
| ellos, ellas, ustedes | **son** | *Son de Mérida.* (They're from Mérida.) |

## What you can do with it

**Introduce and identify.** *Soy Daniel. Ella es mi esposa.* (I'm Daniel. She's my wife.) On the phone: *¿Quién es?* (Who is it?)

**Say where someone or something comes from**, with *de*. *¿De dónde eres?* (Where are you from?) *Soy de Canadá.* (I'm from Canada.)

**Name a job**, without "a". *Mi mamá es enfermera.* (My mom is a nurse.)

**Describe what a person or thing is like.** *Mi cuarto es pequeño, pero es tranquilo.* (My room is small, but it's quiet.)

**Say what it's made of or whose it is**, again with *de*. *La mesa es de madera.* (The table is made of wood.) *El celular es de Luis.* (The cell phone is Luis's.)

**Tell the time and the day.** *Es la una.* (It's one o'clock.) *Hoy es jueves.* (Today is Thursday.)

**Say where an event takes place.** *La fiesta es en mi casa.* (The party is at my house.)

## A first conversation

- *Hola, soy Sofía. ¿Tú eres Mark?* (Hi, I'm Sofía. Are you Mark?)
- *Sí, soy yo. Mucho gusto.* (Yes, that's me. Nice to meet you.)
- *¿Eres de Estados Unidos?* (Are you from the United States?)
- *No, soy de Irlanda. ¿Y ustedes?* (No, I'm from Ireland. And you all?)
- *Somos de Guadalajara.* (We're from Guadalajara.)

## Saying what you aren't

Put *no* in front of the verb: *No **soy** de aquí.* (I'm not from here.) This little sentence gets you out of many situations, such as being asked for directions.

To give your opinion of something, use *es* with an adjective:

- *Es fácil.* (It's easy.)
- *Es muy caro.* (It's very expensive.)
- *Es importante.* (It's important.)
- *No es posible.* (It isn't possible.)

The adjective matches the thing it describes: *La película **es buena**.* (The movie is good.) *Los actores **son buenos**.* (The actors are good.)

## What goes wrong

| Not | But | Why |
| --- | --- | --- |
| Soy un doctor | *Soy doctor* | no article before a plain job |
| Soy veinte años | *Tengo veinte años* | Spanish "has" years |
| Soy en México | *Estoy en México* | location needs the other "to be", *estar* |
| Ello es caro | *Es caro* | there is no word for "it" here |

Don't translate "It's me" word for word either. Spanish turns it around: ***Soy yo***.

*Soy, eres, es, somos, son* say who you are, what you are, where you're from and what you're like. For how you feel and where you are at the moment, Spanish has a second verb.
`,
  },
  {
    title: 'Estar: where and how',
    level: 'Beginner',
    introduction:
      'Estar is the second verb for to be. Use it for where people and things are, and for how someone feels or what state something is in right now.',
    content: `# Estar: where and how

You use this verb every time you greet somebody: *¿Cómo **estás**?* (How are you?) While *ser* tells what something is, **estar** tells *where* it is and *how* it is.

| Person | Estar |
| --- | --- |
| yo | **estoy** |
| tú | **estás** |
| él, ella, usted | **está** |
| nosotros | **estamos** |
| ellos, ellas, ustedes | **están** |

Mind the accents. Without one, *esta* means "this" and *estas* means "these".

## Where

Any person, thing or place that *is somewhere* takes *estar*, even if it will never move.

- *Estoy en el metro.* (I'm on the subway.)
- *¿Dónde está el baño?* (Where's the bathroom?)
- *Cancún está en Quintana Roo.* (Cancún is in Quintana Roo.)

These words help you say exactly where:

| Spanish | English |
| --- | --- |
| *cerca de, lejos de* | near, far from |
| *al lado de* | next to |
| *enfrente de* | across from, in front of |
| *atrás de* | behind |
| *arriba de, abajo de* | on top of, under |

*Las llaves están arriba de la mesa.* (The keys are on top of the table.)

## How

For feelings, health and passing states, use *estar* with an adjective. The adjective matches the person: a man says *estoy cansado*, a woman says *estoy cansada*.

- *Estamos listos.* (We're ready.)
- *Mi hija está enferma.* (My daughter is sick.)
- *El café está frío.* (The coffee is cold.)
- *La tienda está cerrada.* (The store is closed.)

*Bien* and *mal* never change: *Están bien.* (They're fine.)

## A phone call

- *Hola, Caro. ¿Dónde **estás**?* (Hi, Caro. Where are you?)
- ***Estoy** en el centro, cerca de la catedral.* (I'm downtown, near the cathedral.)
- *¿**Estás** sola?* (Are you alone?)
- *No, **estoy** con mi hermano. ¿Y ustedes?* (No, I'm with my brother. And you two?)
- ***Estamos** en casa. Pepe **está** un poco enfermo.* (We're at home. Pepe is a little sick.)

You also need *estar* to ask whether somebody is in: *¿**Está** el doctor?* (Is the doctor in?)

## Ser or estar? A first test

Ask yourself which question you are answering.

| Question | Verb | Answer |
| --- | --- | --- |
| Who or what is it? | ser | *Es mi vecina.* (She's my neighbor.) |
| What is she like? | ser | *Es alta.* (She's tall.) |
| Where is she? | estar | *Está en el parque.* (She's in the park.) |
| How is she today? | estar | *Está contenta.* (She's happy.) |

You may have heard "ser is permanent, estar is temporary". That rule will let you down: the cathedral has stood in the same square for centuries, and still *la catedral **está** en el Zócalo*. Think of **what** against **where and how**.

One exception: events take *ser*. *El concierto **es** en el estadio.* (The concert is at the stadium.) The stadium itself *está* somewhere.

*Estoy, estás, está, estamos, están* for place and state. If you can answer with "here" or "fine", it's *estar*.
`,
  },
];
