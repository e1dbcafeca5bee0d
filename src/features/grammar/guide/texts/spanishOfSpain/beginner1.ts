/*
 * Supplies the first eight beginner lessons of a Spanish course centred on usage in Spain, as
 * plain data with no logic. A lesson pairs a short title, level and introduction with a long
 * Markdown body that has its own heading, explanation, pipe tables, examples and a closing list of
 * typical errors. The lessons build on one another: sounds and stress come first, then noun gender
 * and plurals, articles, adjective agreement, pronouns and finally ser. Later texts lean on
 * earlier ones, so their order in the array is a teaching order. The import is type-only and
 * leaves nothing behind at run time.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The annotation makes the compiler check each entry against GrammarTopic here, so a missing or
 * misspelled field fails at this spot. Bodies are template literals: text stays at column zero
 * because indentation would become part of the string, and four leading spaces turn Markdown into
 * a code block. A backtick or a dollar sign with an opening brace inside a body must be escaped.
 * Bold uses asterisks because they work inside a word, as in lápi**ces**, where underscores would
 * not. An empty first header cell, as in the article tables, keeps three columns matching the
 * three-part delimiter row.
 */
export const beginner1: GrammarTopic[] = [
  {
    title: 'Reading aloud',
    level: 'Beginner',
    introduction:
      'Spanish is written almost as it is spoken. Learn the few letters that sound different in Spain, where the stress falls, and what an accent mark tells you.',
    content: `# Sounds, stress and accents

Once you know a handful of rules, you can read any Spanish word aloud correctly, even one you have never seen. That makes this the best hour you will ever spend on the language.

## Vowels never change

The five vowels are short and clean: **a** as in *father*, **e** as in *met*, **i** as in *machine*, **o** as in *more*, **u** as in *rule*. English speakers tend to let a final vowel slide: *no* is not *no-oo*. Stop the sound before it moves.

## Letters to watch in Spain

| Letter | Sound in most of Spain | Example |
| --- | --- | --- |
| **z**, and **c** before e, i | *th* as in *think* | **z**apato (shoe), **c**ena (dinner) |
| **j**, and **g** before e, i | a rough *h* from the throat | **j**amón (ham), **g**ente (people) |
| **gu** before e, i | hard *g*, the u is silent | **gu**itarra (guitar) |
| **qu** | *k* | **qu**eso (cheese) |
| **ll** | close to *y* in *yes* | **ll**ave (key) |
| **ñ** | *ny* as in *canyon* | ma**ñ**ana (tomorrow) |
| **h** | silent | **h**ola (hello) |
| **v** | exactly like **b** | **v**ino (wine) |

In the Canary Islands and much of Andalusia, **z** and soft **c** often sound like *s*, as they do in Latin America. Everybody understands both.

## Where the stress falls

1. A word that ends in a vowel, **n** or **s** is stressed on the last syllable but one: *ca-sa*, *ha-blan*, *lu-nes* start strong.
2. A word that ends in any other consonant is stressed on the last syllable: *hotel*, *Madrid*, *comer*.
3. A word that breaks these rules carries an accent mark on the stressed vowel: *café*, *autobús*, *árbol* (tree), *música*.

So the accent never changes the vowel itself. It only says: lean here.

## Accents that tell words apart

| Without accent | With accent |
| --- | --- |
| el (the) | él (he) |
| tu (your) | tú (you) |
| si (if) | sí (yes) |
| mi (my) | mí (me, after a preposition) |
| que (that) | qué (what) |

## Read these aloud

Cover the right-hand column, say the word, then check. Capitals show the stress.

| Word | How it sounds |
| --- | --- |
| cerveza (beer) | ther-BEH-tha |
| jueves (Thursday) | HWEH-bes |
| izquierda (left) | ith-KYER-da |
| zanahoria (carrot) | tha-na-O-rya |
| habitación (room) | a-bee-ta-THYON |

## Typical slips

- Pronouncing the **h**: *hotel* begins with the o.
- Using an English *v* in *vino*. Say *bino*.
- Leaving out accents when writing. *Hablo* means *I speak*, but *habló* means *he or she spoke*.

To sum up: keep the vowels pure, remember the Spanish *th* in *gracias*, and stress the last syllable but one unless the ending or an accent mark tells you otherwise.
`,
  },
  {
    title: 'Masculine or feminine',
    level: 'Beginner',
    introduction:
      'Every Spanish noun is masculine or feminine, even a table or a train. The ending usually tells you which, and a few groups of exceptions are worth learning early.',
    content: `# The gender of nouns

In Spanish a book is masculine and a table is feminine. This has nothing to do with the things themselves: gender is a label on the word, and it decides which article and which adjective form go with it.

## What the ending tells you

| Ending | Usual gender | Examples |
| --- | --- | --- |
| **-o** | masculine | el libro (book), el vaso (glass) |
| **-a** | feminine | la mesa (table), la playa (beach) |
| **-ción, -sión** | feminine | la estación (station), la televisión |
| **-dad, -tad** | feminine | la ciudad (city), la libertad (freedom) |
| **-aje** | masculine | el viaje (trip), el garaje |
| **-or** | masculine | el ordenador (computer), el color |

Words in **-e** or another consonant can be either: *el coche* (car) but *la noche* (night), *el pan* (bread) but *la sal* (salt). Learn these together with their article.

## People and animals

For people, the gender follows the person. Many nouns swap the ending, others keep one form and only the article changes.

- *el camarero, la camarera* (waiter, waitress)
- *el profesor, la profesora* (teacher)
- *el estudiante, la estudiante* (student)
- *el dentista, la dentista* (dentist)

Note that **-ista** ends in *-a* for men as well: *Mi hermano es taxista* (My brother is a taxi driver).

## The exceptions you will meet this week

**Masculine in spite of -a:** *el día* (day), *el mapa* (map), *el problema*, *el idioma* (language), *el tema* (topic), *el programa*, *el sofá*.

**Feminine in spite of -o:** *la mano* (hand), *la foto*, *la moto* (motorbike), *la radio*. *Foto* and *moto* are short for *fotografía* and *motocicleta*, which explains them.

## Examples

- *El problema es la llave.* (The problem is the key.)
- *La foto es de mi ciudad.* (The photo is of my city.)
- *Buenos días, ¿está la profesora?* (Good morning, is the teacher in?)

## Why it pays to know

The gender of the noun decides the form of almost everything around it. Compare:

| Masculine | Feminine |
| --- | --- |
| un vaso pequeño (a small glass) | una taza pequeña (a small cup) |
| este tren (this train) | esta calle (this street) |
| otro café (another coffee) | otra cerveza (another beer) |

If you get it wrong, people will still understand you. So guess and keep talking, and listen for the article in the answer.

## Common mistakes

- *la problema* → **el problema**. Most words in **-ema** are masculine.
- *el mano* → **la mano**.
- Calling a thing *he* or *she* in your head. Gender belongs to the word: *la persona* is feminine even when the person is a man.

The short version: **-o** is masculine, **-a**, **-ción** and **-dad** are feminine, and everything else is learned with its article. Write *la noche* in your notes, never just *noche*.
`,
  },
  {
    title: 'The plural of nouns',
    level: 'Beginner',
    introduction:
      'Making a plural takes one question: does the word end in a vowel or in a consonant? This topic shows the rule, the small spelling changes and the words that stay the same.',
    content: `# The plural of nouns

You need plurals the moment you order two coffees. Look at the last letter of the word.

| The word ends in | What you do | Singular | Plural |
| --- | --- | --- | --- |
| a vowel | add **-s** | café | café**s** |
| a consonant | add **-es** | tren (train) | tren**es** |
| **-z** | change to **-ces** | lápiz (pencil) | lápi**ces** |
| unstressed vowel + **-s** | no change | lunes (Monday) | lunes |

## Accents that come and go

The stress stays on the same syllable in the plural. As the word has become longer, the accent mark may no longer be needed, or may suddenly be needed.

- *estación → estaciones* (stations)
- *autobús → autobuses* (buses)
- *jardín → jardines* (gardens)
- *joven → jóvenes* (young people)
- *examen → exámenes* (exams)

## One plural for mixed groups

When a group includes men and women, Spanish traditionally uses the masculine plural:

- *mis padres* (my parents, not only *my fathers*)
- *mis hermanos* (my brothers, or my brothers and sisters)
- *los abuelos* (the grandparents)
- *mis tíos* (my uncles, or my aunt and uncle)

If you want to be clear, name both: *Tengo un hermano y dos hermanas* (I have one brother and two sisters).

## Plural in one language only

| Spanish | English |
| --- | --- |
| las vacaciones (plural) | vacation |
| los muebles (plural) | furniture |
| la gente (singular) | people |
| la ropa (singular) | clothes |

*Gente* is the one that trips everybody up. The verb stays singular: *La gente es muy amable* (People are very kind).

## At the bar and in the shop

- *Dos cafés con leche, por favor.* (Two coffees with milk, please.)
- *¿Tenéis tomates?* (Do you have tomatoes?)
- *Los lunes no hay clases.* (There are no classes on Mondays.)
- *Quiero tres postales y dos sellos.* (I want three postcards and two stamps.)

Remember that the words around the noun change with it: *el tren rápido* (the fast train) becomes *los trenes rápidos*. In English only the noun moves. In Spanish the article, the noun and the adjective go into the plural together.

Family names are an exception that surprises visitors: *los García* (the Garcías) normally has no extra **-s**.

## Counting at the market

Numbers from two up need the plural, and so do *muchos* (many), *pocos* (few) and *algunos* (some): *dos melones, muchas naranjas, algunos limones*. For weights, both words can be plural: *dos kilos de patatas* (two kilos of potatoes).

## Watch out for

- An apostrophe: *los taxi's* does not exist. Write **los taxis**.
- A bare **-s** after a consonant: *los hotels* → **los hoteles**.
- *La gente son* → **la gente es**.

In short, vowels take **-s**, consonants take **-es**, and **z** turns into **c** on the way. Say the plural aloud, keep the stress where it was, and the accents will follow.
`,
  },
  {
    title: 'Definite articles',
    level: 'Beginner',
    introduction:
      'Spanish has four words for the. Learn to choose the right one, and see where Spanish puts an article although English has none, as in Me gusta el café.',
    content: `# Definite articles: the four words for *the*

The article takes the gender and number of its noun.

| | Masculine | Feminine |
| --- | --- | --- |
| Singular | **el** tren (the train) | **la** calle (the street) |
| Plural | **los** trenes | **las** calles |

*¿Dónde está la parada?* (Where is the stop?) *Los vasos están en la cocina.* (The glasses are in the kitchen.)

## Where English leaves it out

This is the part that needs practice. Spanish uses the article in these places too:

**Things in general.** If you mean coffee as such, or all dogs, the article is there.

- *Me gusta el café.* (I like coffee.)
- *Los perros son inteligentes.* (Dogs are intelligent.)

**Days of the week,** where English says *on*.

- *El viernes ceno con Marta.* (On Friday I'm having dinner with Marta.)
- *Los domingos no trabajo.* (I don't work on Sundays.)

**Clock times:** *Son las dos.* (It's two o'clock.)

**Titles,** when you talk about someone: *La señora Gil vive aquí.* (Mrs. Gil lives here.) When you speak to her, the article goes: *Buenas tardes, señora Gil.*

**The body and clothes,** where English says *my*: *Me lavo las manos.* (I wash my hands.)

## Where Spanish leaves it out

| Spanish | English |
| --- | --- |
| Soy profesora. | I'm a teacher. |
| Hoy es martes. | Today is Tuesday. |
| Vivo en España. | I live in Spain. |
| Tengo hambre. | I'm hungry. |

## El agua: a feminine word with *el*

Feminine nouns that begin with a stressed **a** sound take **el** in the singular, because *la agua* is hard to say. They stay feminine in every other way.

- *el agua fría* (the cold water), *las aguas*
- *el aula pequeña* (the small classroom), *las aulas*

The rule needs the stress: *la amiga* (the friend) is stressed on *mi*, so it keeps **la**.

## Two short forms: *al* and *del*

After *a* (to) and *de* (of, from), the article **el** melts into the preposition. The other three articles never do.

| Instead of | Say | Example |
| --- | --- | --- |
| a + el | **al** | Voy al mercado. (I'm going to the market.) |
| de + el | **del** | Salgo del metro. (I'm coming out of the subway.) |
| a + la | a la | Voy a la playa. (I'm going to the beach.) |

## Countries and cities

Most of them have no article: *España, Francia, Sevilla*. A few names include one, and then it belongs to the name: *La Rioja, El Escorial, La Coruña*.

## Slips to avoid

- *Me gusta música* → **Me gusta la música.**
- *En lunes trabajo* → **El lunes trabajo.**
- *El* (the) and *él* (he) are two different words.

Remember two things: the article matches its noun, and when you talk about something in general, Spanish wants the article that English drops.
`,
  },
  {
    title: 'Indefinite articles',
    level: 'Beginner',
    introduction:
      'Un and una mean a or an, and unos and unas mean some. Learn when to use them and, just as important, when Spanish says nothing where English needs a.',
    content: `# Indefinite articles

You use these words when something is new in the conversation: not *the* café, just *a* café.

| | Masculine | Feminine |
| --- | --- | --- |
| Singular | **un** bar (a bar) | **una** tienda (a shop) |
| Plural | **unos** bares (some bars) | **unas** tiendas (some shops) |

- *¿Me pones una caña?* (Can I have a small draft beer?)
- *Busco un piso en el centro.* (I'm looking for an apartment in the center.)

## What *unos* and *unas* do

In the plural you often need no article at all: *Compro manzanas* (I'm buying apples). Add **unos** or **unas** for *a few* or, before a number, *about*.

- *Tengo unos amigos en Bilbao.* (I have some friends in Bilbao.)
- *Cuesta unos veinte euros.* (It costs about twenty euros.)

## No article, please

English puts *a* in many places where Spanish has nothing.

| English | Spanish |
| --- | --- |
| I'm **a** nurse. | Soy enfermera. |
| He's **a** vegetarian. | Es vegetariano. |
| Do you have **a** car? | ¿Tienes coche? |
| **another** coffee | otro café |
| **a hundred** euros | cien euros |
| What **a** day! | ¡Qué día! |

With jobs, the article comes back as soon as you describe the person: *Es una enfermera muy buena* (She's a very good nurse).

With *tener*, *llevar* and *buscar*, leave the article out if you only care whether there is one or not: *¿Tienes coche?* Put it in if you talk about a particular one: *Tengo un coche muy viejo* (I have a very old car).

## Un, uno or una?

**Un** stands before a masculine noun. **Uno** stands alone, or is the number you count with.

- *¿Tienes un bolígrafo? Sí, tengo uno.* (Do you have a pen? Yes, I have one.)

As with *el agua*, a feminine noun with stressed **a** at the start normally takes **un**: *un aula*, but *unas aulas*.

## New first, known later

The two kinds of article work as a pair, just as in English. The first time you mention something, it gets **un** or **una**. From then on everybody knows it, and it gets **el** or **la**.

- *En mi calle hay una panadería y un bar. La panadería abre a las ocho, pero el bar abre a las seis.* (On my street there is a bakery and a bar. The bakery opens at eight, but the bar opens at six.)

That is also why **hay** (there is) likes *un* and *una*: it brings something new onto the stage.

## Mistakes English speakers make

- *Soy un estudiante* → **Soy estudiante.**
- *Un otro café* → **Otro café.**
- *Tengo uno hermano* → **Tengo un hermano.**

So: **un** and **una** for something new, **unos** and **unas** for a few, and nothing at all with jobs, *otro* and *cien*.
`,
  },
  {
    title: 'Adjectives that match',
    level: 'Beginner',
    introduction:
      'Spanish adjectives change their ending to fit the noun, and most of them stand after it. See the three patterns of endings and the few adjectives that go in front.',
    content: `# Adjectives and agreement

An adjective copies the gender and number of the noun it describes. If the noun is feminine plural, so is the adjective, even when it stands far away: *Las calles de Toledo son estrechas* (The streets of Toledo are narrow).

## Three patterns

| Type | Masculine | Feminine | Plural |
| --- | --- | --- | --- |
| in **-o** | barat**o** (cheap) | barat**a** | barat**os**, barat**as** |
| in **-e** or most consonants | grande (big), azul (blue) | grande, azul | grandes, azules |
| nationality in a consonant, and most in **-or** | español, trabajador (hardworking) | español**a**, trabajador**a** | español**es**, español**as** |

Adjectives in **-ista** have one form for both genders: *un chico optimista, una chica optimista*.

Watch the accent in nationalities: *inglés* has one, but *inglesa, ingleses, inglesas* have none. All of them begin with a small letter.

## After the noun

Say the thing first, then describe it.

- *un vino tinto* (a red wine)
- *una camisa blanca* (a white shirt)
- *la comida española* (Spanish food)

Words for how much or how many, and *otro*, go before the noun: *muchos turistas* (many tourists), *otra mesa* (another table).

## Good, bad and big

*Bueno*, *malo* and *grande* may stand in front, and then they become shorter.

| After the noun | Before the noun |
| --- | --- |
| un día bueno | un **buen** día (a good day) |
| un momento malo | un **mal** momento (a bad moment) |
| una ciudad grande (a big city) | una **gran** ciudad (a great city) |

*Buen* and *mal* are only for masculine singular nouns: *una buena idea*. *Gran* works for both genders.

## Try these

- *Mi piso es pequeño pero muy luminoso.* (My apartment is small but very bright.)
- *Tengo dos amigas inglesas.* (I have two English friends.)
- *Los billetes son caros.* (The tickets are expensive.)

## Two nouns, one adjective

If an adjective describes a masculine and a feminine noun together, it goes into the masculine plural: *un abrigo y una falda negros* (a black coat and a black skirt). It also agrees after *ser* and *estar*: *Las tapas están buenísimas* (The tapas are delicious).

## Check yourself

- *una blanca casa* → **una casa blanca**
- *los coches rojo* → **los coches rojos**. English adjectives have no plural, so this **-s** is easy to forget.
- *Soy Americano* → **Soy americano**, or **americana** if you are a woman.

To finish: noun first, adjective second, same gender, same number. If you change one word in the group, look at all the others.
`,
  },
  {
    title: 'Tú, usted, vosotros',
    level: 'Beginner',
    introduction:
      'Learn the words for I, you, he and she, when to leave them out, and how people in Spain choose between the friendly tú and vosotros and the polite usted and ustedes.',
    content: `# Subject pronouns

| Person | Singular | Plural |
| --- | --- | --- |
| 1st | **yo** (I) | **nosotros, nosotras** (we) |
| 2nd, friendly | **tú** (you) | **vosotros, vosotras** (you all) |
| 3rd | **él, ella** (he, she) | **ellos, ellas** (they) |
| 2nd, polite | **usted** (you) | **ustedes** (you all) |

*Nosotras, vosotras* and *ellas* are for groups of women only. There is no word for *it* as a subject: *Es tarde* (It's late).

## Mostly, you leave them out

The verb ending already says who is meant. *Hablo* can only be *I speak*, so *yo* would be one word too many.

- *Vivo en Sevilla.* (I live in Seville.)
- *¿Sois de aquí?* (Are you all from here?)

Put the pronoun in to contrast people, or to make clear who you mean:

- *Yo trabajo y él estudia.* (I work and he studies.)
- *¿Quién paga? Pago yo.* (Who's paying? I am.)

## Four ways to say *you*

Spain has a friendly plural of its own, **vosotros**, which Latin America does not use.

| You speak to | Use | Example |
| --- | --- | --- |
| a friend, a colleague, a child | tú | ¿Tienes tiempo? |
| several friends, your family | vosotros | ¿Tenéis tiempo? |
| an elderly stranger, a judge | usted | ¿Tiene tiempo? |
| several people, formally | ustedes | ¿Tienen tiempo? |

**Usted** and **ustedes** take the same verb forms as *él* and *ellos*. That is why *¿Tiene tiempo?* can mean *Do you have time?* and *Does she have time?*

Spain is quick with **tú**. Waiters, shop assistants and new colleagues will use it with you, and you may answer the same way. Keep **usted** for older people you do not know, for official letters and for very formal places. If someone says *Trátame de tú* or *Tutéame*, they are inviting you to drop *usted*. In western Andalusia and the Canary Islands you will also hear *ustedes* among friends.

## Listen for the switch

| Friendly | Polite |
| --- | --- |
| ¿Cómo estás? (How are you?) | ¿Cómo está? |
| ¿De dónde sois? (Where are you all from?) | ¿De dónde son? |
| Perdona (Excuse me) | Perdone |

When the person in front of you says *Perdone*, answer with *usted* as well. When you hear *Perdona*, relax.

## Common mistakes

- Starting every sentence with *yo*. It sounds as if you were always talking about yourself.
- Using *tú* for a group. Two friends are **vosotros**.
- Writing *tu* for *tú*: without the accent it means *your*.

In a nutshell: let the verb speak for itself, call your friends **tú** and **vosotros**, and keep **usted** ready for the moment when respect matters more than closeness.
`,
  },
  {
    title: 'Ser: who you are',
    level: 'Beginner',
    introduction:
      'Ser is the verb to be for what something is: names, origin, jobs, character, material and time. Learn its forms and the situations in which you need it.',
    content: `# The verb *ser*

Spanish has two verbs for *to be*. **Ser** tells what someone or something *is*. The other one, *estar*, tells where it is or how it is doing.

| Person | Form | Example |
| --- | --- | --- |
| yo | **soy** | Soy Emma. (I'm Emma.) |
| tú | **eres** | Eres muy amable. (You're very kind.) |
| él, ella, usted | **es** | Es mi jefa. (She's my boss.) |
| nosotros | **somos** | Somos cuatro. (There are four of us.) |
| vosotros | **sois** | ¿Sois hermanos? (Are you brothers?) |
| ellos, ustedes | **son** | Son de Cádiz. (They're from Cadiz.) |

These forms follow no regular pattern, so learn them as a little song.

## What you use it for

- **Identity:** *Este es Pablo, mi marido.* (This is Pablo, my husband.)
- **Origin, with *de*:** *Soy de Chicago.* (I'm from Chicago.)
- **Jobs, without an article:** *Somos médicos.* (We're doctors.)
- **Character and looks:** *Mi abuela es alta y divertida.* (My grandmother is tall and funny.)
- **Material and owner, with *de*:** *La mesa es de madera.* (The table is made of wood.) *El paraguas es de Lucía.* (The umbrella is Lucía's.)
- **Time and dates:** *Son las cinco.* (It's five o'clock.) *Hoy es jueves.* (Today is Thursday.)
- **Where an event takes place:** *La fiesta es en mi casa.* (The party is at my place.)

The last one surprises people. A building *está* somewhere, but a party, a concert or a class *es* somewhere, because it happens there.

## A first conversation

| Spanish | English |
| --- | --- |
| Hola, ¿eres Ana? | Hi, are you Ana? |
| No, soy Carmen. Ana es mi prima. | No, I'm Carmen. Ana is my cousin. |
| ¿De dónde sois? | Where are you both from? |
| Somos de Granada. | We're from Granada. |

## Asking about people and things

- *¿Quién es esa chica?* (Who is that girl?)
- *¿Cómo es tu jefe?* (What is your boss like?)
- *¿De quién es este abrigo?* (Whose coat is this?)
- *¿Cuánto es?* (How much is it?)

The second question is easily misunderstood. *¿Cómo es?* asks for a description, so the answer is *serio* or *muy majo* (very nice), not *bien*. To ask how he is today, you need the other verb: *¿Cómo está?*

## Where learners go wrong

- *Soy veinte años.* Age takes *tener*: **Tengo veinte años.**
- *¿Dónde eres de?* The preposition comes first: **¿De dónde eres?**
- Looking for a word for *it*: there is none. *It's easy* is just **Es fácil.**
- *Hay cuatro de nosotros* for a table at a restaurant → **Somos cuatro.**

Keep this picture: **ser** is the label on the box. Name, origin, job, nature and material are all printed on it. How the thing is doing today, or where it stands, is not.
`,
  },
];
