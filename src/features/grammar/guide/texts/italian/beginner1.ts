/*
 * Supplies the opening run of Italian grammar lessons as plain data, with no logic of its own.
 * Each entry pairs short plain strings (title, level, introduction) with a long Markdown body held
 * in a template literal. The order of the array is a teaching order: sounds and spelling come
 * first, then gender, plurals and articles, and finally the first verb. Later bodies lean on
 * earlier ones, as when the lesson on "the" compares its forms with un and una, so moving an entry
 * can leave a reference pointing forward. The type import is erased when compiled and only checks
 * the shape of the entries.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The bodies are template literals, so a backtick or a dollar sign followed by an opening brace
 * inside the prose would end the string or start an interpolation, and a backslash would be read
 * as an escape. Text lines start at column zero because the literal keeps its whitespace, and
 * Markdown treats a line indented by four spaces after a blank line as a code block. The heading
 * follows the opening backtick directly, so no blank line precedes it. Tables need an empty line
 * before them and the same number of cells in header and separator; a literal pipe inside a cell
 * would split it.
 */
export const beginner1: GrammarTopic[] = [
  {
    title: 'Vowels and accents',
    level: 'Beginner',
    introduction:
      'Italian is read almost exactly as it is written. Learn how the five vowel letters sound, which syllable carries the stress, and what the little accent at the end of a word tells you.',
    content: `# Vowels, stress and written accents

Italian spelling is a friend: once you know what each letter does, you can read a menu aloud without having heard the words before. Start with the vowels, because they carry the whole language.

## Five letters, seven sounds

Every vowel is clear and pure. English vowels tend to glide (say *go* slowly and you will hear your lips move); Italian vowels stay where they are.

| Letter | Sound | Example |
| --- | --- | --- |
| a | [a] | *casa* (house) |
| e | [e], closed | *sera* (evening) |
| e | [ɛ], open | *bene* (well) |
| i | [i] | *vino* (wine) |
| o | [o], closed | *sole* (sun) |
| o | [ɔ], open | *notte* (night) |
| u | [u] | *luna* (moon) |

The difference between open and closed *e* and *o* changes from region to region. Nobody will misunderstand you if you mix them up, so don't worry about it in your first months.

What does matter is the **end of the word**. An unstressed final vowel is never swallowed: *ragazzo* is a boy, *ragazza* a girl, *ragazzi* several of them. Pronounce the last letter fully every time.

## Where does the stress fall?

1. Usually on the **second-to-last syllable**: *a-MI-co* (friend), *ri-sto-RAN-te* (restaurant).
2. In a good number of words on the **third-to-last**: *TA-vo-lo* (table), *TE-le-fo-no* (telephone), *MAC-chi-na* (car). Spelling doesn't show this, so learn the word with its melody.
3. On the **last syllable** only when the word carries a written accent: *cit-TÀ* (city), *caf-FÈ* (coffee). Words of one syllable are naturally stressed without it.

## The written accent

The accent is required when a word of several syllables is stressed on its last vowel. On *a*, *i*, *o* and *u* it leans to the left (*à, ì, ò, ù*). On *e* there are two: *è* for the open sound, *é* for the closed one, as in *perché* (why, because).

A few short words also wear an accent, to keep them apart from a twin:

| With accent | Without accent |
| --- | --- |
| *è* (is) | *e* (and) |
| *sì* (yes) | *si* (oneself) |
| *là* (there) | *la* (the) |
| *dà* (gives) | *da* (from) |
| *né* (nor) | *ne* (of it) |

*Più* (more), *già* (already), *può* (can) and *giù* (down) always have it too.

Compare: *Il caffè **è** buono.* (The coffee is good.) and *un caffè **e** un tè* (a coffee and a tea).

## Two vowels side by side

When two vowels meet, each keeps its own sound; they never merge into a new one as in English *boat* or *rain*. Say them quickly one after the other:

- *au* in *auto* (car): *a* plus *u*, like the *ow* of *cow*
- *ei* in *sei* (six): *e* plus *i*, like the *ay* of *say*
- *ie* in *ieri* (yesterday): the *i* is quick, like English *y*
- *uo* in *buono* (good): the *u* is quick, like English *w*

In *zio* (uncle) and *paura* (fear), on the other hand, the *i* and the *u* are stressed and take their full time.

## Typical slips

- Weakening unstressed vowels. In *banana* English speakers blur two of the three; in Italian all three are the same clear [a].
- Leaving out the accent when writing. *Papà* is dad, *papa* is the pope.

In short: keep all vowels pure, give the last one its full value, and expect the stress on the second-to-last syllable unless an accent or the dictionary says otherwise.
`,
  },
  {
    title: 'Hard and soft sounds',
    level: 'Beginner',
    introduction:
      'Why does ciao begin like "chow" but chiave like "key"? One rule about the following vowel explains c, g and sc, and two more letter groups complete the picture.',
    content: `# Hard and soft sounds: c, g, sc, gn and gli

You want to order *gnocchi*, *bruschetta* and a glass of *Chianti*, and you want the waiter to understand you. All three words follow the same small set of rules.

## Look at the next letter

The letters *c* and *g* have a hard and a soft sound. The vowel that follows decides.

| Spelling | Sound | Example |
| --- | --- | --- |
| ca, co, cu | [k] as in *cat* | *cosa* (thing) |
| ce, ci | [tʃ] as in *chat* | *cena* (dinner) |
| ga, go, gu | [ɡ] as in *go* | *gatto* (cat) |
| ge, gi | [dʒ] as in *gem* | *gelato* (ice cream) |

## Two helper letters

**H makes it hard.** It is silent itself, and only protects the hard sound before *e* and *i*:

- *che* [ke] (that, what), *chiave* (key), *zucchero* (sugar)
- *spaghetti*, *laghi* (lakes)

**I makes it soft.** Before *a*, *o* and *u* the *i* is usually not heard; it only softens the consonant:

- *ciao* [ˈtʃao] (hi, bye), *cioccolato* (chocolate)
- *giorno* [ˈdʒorno] (day), *giacca* (jacket)

When the *i* itself is stressed you do hear it: *farmacia* [farmaˈtʃia] (pharmacy), *bugia* (lie).

## The same game with sc

| Spelling | Sound | Example |
| --- | --- | --- |
| sca, sco, scu | [sk] | *scuola* (school) |
| sche, schi | [sk] | *bruschetta* |
| sce, sci | [ʃ] as in *she* | *pesce* (fish) |
| scia, scio, sciu | [ʃ], i silent | *sciarpa* (scarf) |

So *bruschetta* is [bruˈsketta], with a [k]. Many English speakers say it with *sh*; now you know better.

## Gn and gli

These two groups have no exact English twin:

- **gn** [ɲ] is close to the *ny* of *canyon*, but one single sound: *gnocchi*, *bagno* (bathroom), *signora* (madam).
- **gli** [ʎ] is close to the *lli* of *million*: *figlio* (son), *famiglia* (family), *gli amici* (the friends).

In a handful of learned words *gli* is said as written, with a hard *g*: *glicine* (wisteria). You will rarely need them.

## Read the menu

Food words are the best practice, and you will need them anyway. Cover the right column, read the word aloud, then check the tricky spot.

| Word | Listen for |
| --- | --- |
| *cappuccino* | hard [k], then soft [tʃ] |
| *radicchio* | [k], because of the h |
| *prosciutto* | [ʃ], the i is silent |
| *tagliatelle* | [ʎ], no hard g |
| *funghi* (mushrooms) | [ɡ], because of the h |
| *ciliegie* (cherries) | [tʃ], then [dʒ] |

*Cappuccino* and *radicchio* show that the rule works for double letters too: *cc* and *gg* are simply longer.

## Try these aloud

- *Vorrei una bruschetta e gli gnocchi.* (I'd like a bruschetta and the gnocchi.)
- *C'è una farmacia qui vicino?* (Is there a pharmacy near here?)
- *Buongiorno, signora Bianchi!* (Good morning, Mrs. Bianchi!)

To sum up: before *e* and *i* the sounds are soft, everywhere else hard. An *h* keeps them hard, an *i* makes them soft, and *gn* and *gli* are each one smooth sound made with the tongue flat against the palate.
`,
  },
  {
    title: 'Double consonants',
    level: 'Beginner',
    introduction:
      'In Italian a double consonant is held longer, and that can change the meaning of a word. This topic also covers the remaining letters that sound different from English.',
    content: `# Double consonants and the letters r, s, z, h and q

*Sono stanco* means "I am tired"; *ho sonno* means "I am sleepy". The only difference in sound between *sono* and *sonno* is the length of the *n*, and for an Italian ear the two words are as different as *ship* and *sheep*.

## Hold it

A double consonant takes about twice as long, and the vowel before it becomes shorter. With *p, t, c, b, d, g* you close your mouth, wait a moment, and then release: *not-te*. With *m, n, l, s, f, r* you simply keep the sound going: *non-no*.

English has this too, but only where two parts meet: say *black cat*, *unnamed* or *this summer*, and notice how you hold the consonant in the middle. Italian does the same inside ordinary words.

| Single | Double |
| --- | --- |
| *nono* (ninth) | *nonno* (grandfather) |
| *casa* (house) | *cassa* (cash register) |
| *pala* (shovel) | *palla* (ball) |
| *sete* (thirst) | *sette* (seven) |
| *capelli* (hair) | *cappelli* (hats) |
| *copia* (copy) | *coppia* (couple) |

## Letters with a sound of their own

- **r** is tapped or rolled with the tip of the tongue: *Roma*, *tre* (three). The double *rr* rolls longer: *birra* (beer).
- **h** is always silent. It stands in four forms of "to have" (*ho, hai, ha, hanno*), in a few exclamations such as *ah!*, in foreign words such as *hotel*, and as a helper after *c* and *g*.
- **qu** is [kw]: *quando* (when), *acqua* (water). It is never a plain [k].
- **z** is [ts] as in *cats* or [dz] as in *adze*: *grazie* (thank you) has the first, *zero* the second.
- **s** is [s] as in *sun* at the start before a vowel and when double: *sole* (sun), *rosso* (red). Before *b, d, g, l, m, n, r, v* it hums like English *z*: *sbaglio* (mistake). Between vowels many Italians, above all in the north, say [z]: *rosa* (rose).

The letters *j, k, w, x, y* appear only in words from abroad, such as *yogurt* or *weekend*, and in some names.

## Listen for the pairs

- *Ho **sete**, non ho **sette** euro!* (I'm thirsty, I don't have seven euros!)
- *Il **nonno** ha un **cappello** rosso.* (Grandpa has a red hat.)
- *Si paga alla **cassa**.* (You pay at the cash register.)

## Where to expect them

Most doubles have to be learned with the word, but there are helpful patterns:

- The endings *-etto, -ello* and *-issimo* have them: *pezzetto* (little piece), *fratello* (brother), *bellissimo* (very beautiful).
- English cousins with *ct* or *pt* often turn into *tt*: *perfect* is *perfetto*, *Egypt* is *Egitto*.
- English *x* often becomes *ss* or *s*: *taxi* is also written *tassì*, and *exam* is *esame*.

A double consonant can stand only inside a word, after a vowel, and never at its end.

## What often goes wrong

English speakers tend to ignore double letters, because in *summer* or *coffee* they mean nothing for the consonant. In Italian they are part of the word: *anno* (year) with a single *n* is an embarrassing part of the body, so take your time when you tell your age: *Ho trent'anni* (I'm thirty).

Keep this picture: a single consonant is a step, a double one is a step with a short pause on it. Together with a silent *h* and a lively *r*, that is most of what makes an accent sound Italian.
`,
  },
  {
    title: 'Masculine or feminine?',
    level: 'Beginner',
    introduction:
      'Every Italian noun is masculine or feminine, even tables and bottles. The last letter usually tells you which, and a few endings settle most of the remaining cases.',
    content: `# Masculine or feminine? The gender of nouns

In English only people and animals are *he* or *she*. In Italian every noun belongs to one of two groups, and articles, adjectives and pronouns all follow it. There is no neuter, so a book has to be "he" and a chair "she".

## Read the last letter

| Ending | Gender | Examples |
| --- | --- | --- |
| -o | masculine | *libro* (book), *treno* (train) |
| -a | feminine | *sedia* (chair), *strada* (street) |
| -e | either | *pane* m. (bread), *chiave* f. (key) |
| consonant | mostly masculine | *bar*, *film*, *computer* |

With *-o* and *-a* you will be right far more often than wrong. With *-e* learn the noun together with its article: not *chiave*, but *la chiave*.

## Endings that give the answer away

Many nouns in *-e* and some others show their gender in a longer ending:

- **-zione, -sione, -gione** are feminine: *la stazione* (the station), *la televisione*, *la stagione* (the season).
- **-tà, -tù** are feminine: *la città* (the city), *la gioventù* (youth).
- **-ore** is masculine: *il colore* (the color), *il dottore*.
- **-ale, -iere** are mostly masculine: *il giornale* (the newspaper), *il bicchiere* (the glass).

## People

For people the noun follows the person. There are several patterns:

| Man | Woman | Pattern |
| --- | --- | --- |
| *amico* | *amica* (friend) | -o / -a |
| *cameriere* | *cameriera* (waiter) | -e / -a |
| *studente* | *studentessa* (student) | -e / -essa |
| *attore* | *attrice* (actor) | -tore / -trice |
| *cantante* | *cantante* (singer) | no change |

And sometimes the words are simply different: *padre* and *madre* (father, mother), *fratello* and *sorella* (brother, sister).

## Small traps

- *La mano* (the hand) ends in *-o* but is feminine.
- *Il problema* (the problem) ends in *-a* but is masculine.
- *La foto*, *la moto*, *l'auto* and *la radio* are feminine. The first three are short for *fotografia*, *motocicletta* and *automobile*.

## Useful groups

Sometimes the meaning helps, because whole families of words share one gender:

- **Masculine:** the months, the days except *domenica* (Sunday), most trees (*il melo*, the apple tree), languages (*il francese*, French).
- **Feminine:** most fruits (*la mela*, the apple), towns (*Roma è bella*), the letters of the alphabet (*la a*).

The pair *melo* and *mela* repeats itself: *il pero* is the pear tree, *la pera* the pear. But *il limone* and *il fico* (fig) are masculine both as tree and as fruit.

## In a sentence

- *Il treno è nuovo.* (The train is new.)
- *La stazione è nuova.* (The station is new.)
- *Marta è una cantante famosa.* (Marta is a famous singer.)

Notice how *nuovo* and *nuova* follow the noun. That is why gender is worth learning from the first day.

Don't look for logic in the things themselves: a table is no more male than a chair is female. Gender is a property of the **word**. Trust *-o* and *-a*, remember the helpful endings, and store every noun in *-e* with its article.
`,
  },
  {
    title: 'The plural of nouns',
    level: 'Beginner',
    introduction:
      'Italian does not add an s to make a plural; it changes the last vowel. Here are the three basic patterns, the words that stay the same, and the spelling of nouns in -co, -go and -ca.',
    content: `# More than one: the plural of nouns

One *panino*, two *panini*. If you have ever asked for "a panini", you have ordered a plural. Italian makes the plural by **changing the final vowel**, not by adding a letter.

## The three patterns

| Singular | Plural | Example |
| --- | --- | --- |
| -o | -i | *libro*, *libri* (books) |
| -a (fem.) | -e | *pizza*, *pizze* (pizzas) |
| -e | -i | *notte*, *notti* (nights) |

The third pattern is the same for both genders: *il ponte, i ponti* (bridges, masculine) and *la chiave, le chiavi* (keys, feminine).

Masculine nouns in *-a* take *-i*: *il problema, i problemi*.

## Words that don't change

Some nouns have one form for both. Only the article or a number shows how many there are:

- words stressed on the last vowel: *la città, le città*; *un caffè, due caffè*
- words ending in a consonant: *il bar, i bar*; *un film, tre film*
- shortened words: *la foto, le foto*; *la bici, le bici* (bikes)
- words ending in *-i*: *la crisi, le crisi*

## Spelling: keep the sound?

Nouns in *-ca* and *-ga* always keep their hard sound, so an *h* appears: *amica, amiche* (female friends); *riga, righe* (lines).

Nouns in *-go* mostly keep it too: *lago, laghi* (lakes). People in *-logo* don't: *psicologo, psicologi* (psychologists).

Nouns in *-co* are less regular. A fair guide is the stress:

| Stress | Plural | Example |
| --- | --- | --- |
| just before -co | -chi | *parco*, *parchi* (parks) |
| earlier in the word | -ci | *medico*, *medici* (doctors) |

Famous exceptions: *amico, amici* (friends) and *greco, greci* (Greeks).

Nouns in *-io* normally end in a single *-i*: *negozio, negozi* (shops). If the *i* is stressed, both stay: *zio, zii* (uncles).

Nouns in *-cia* and *-gia* usually keep the *i* after a vowel and lose it after a consonant: *camicia, camicie* (shirts), but *arancia, arance* (oranges).

## At the bar

- *Due caffè e tre cornetti, per favore.* (Two coffees and three croissants, please.)
- *Vorrei quattro arance.* (I'd like four oranges.)
- *Ho due amiche a Roma.* (I have two women friends in Rome.)

## Plurals of the kitchen and the street

Here is a small mixed table to test yourself. Cover the second column and say the plural with a number.

| One | Two |
| --- | --- |
| *un bicchiere* (glass) | *due bicchieri* |
| *una forchetta* (fork) | *due forchette* |
| *un albergo* (hotel) | *due alberghi* |
| *una banca* (bank) | *due banche* |
| *un'università* | *due università* |
| *uno specchio* (mirror) | *due specchi* |

Some words are plural from the start, as in English: *i pantaloni* (pants), *gli occhiali* (glasses), *le forbici* (scissors).

## Watch out

- Never add an *s*, not even to foreign words: *due film*, *i computer*.
- *La gente* (people) is singular in Italian: *La gente è simpatica.* (The people are nice.)
- *Amici* can mean a group of men or a mixed group. For women only, say *amiche*.

If you remember one line, let it be this: *-o* and *-e* become *-i*, feminine *-a* becomes *-e*, and words with a final accent or consonant stay as they are.
`,
  },
  {
    title: 'A and an: un, una',
    level: 'Beginner',
    introduction:
      'The word for "a" has four forms in Italian. Which one you need depends on the gender of the noun and on the sound that comes directly after the article.',
    content: `# A and an: the articles un, uno, una and un'

English changes *a* to *an* before a vowel, because *a apple* is hard to say. Italian has the same wish for easy sounds, and adds gender to it.

## The four forms

| Form | Gender | Used before |
| --- | --- | --- |
| **un** | masculine | most consonants, all vowels |
| **uno** | masculine | s + consonant, z, gn, ps, x, y |
| **una** | feminine | all consonants |
| **un'** | feminine | vowels |

Begin with *un* and *una*: they cover the great majority of nouns. Then add the two special cases.

**Masculine**

- *un gelato* (an ice cream), *un amico* (a friend)
- *uno studente* (a student), *uno zaino* (a backpack), *uno yogurt*

**Feminine**

- *una birra* (a beer), *una strada* (a street), *una zia* (an aunt)
- *un'amica* (a female friend), *un'idea* (an idea)

## The apostrophe says "feminine"

*Un* before a masculine vowel has **no** apostrophe, because it is a complete word. *Un'* is *una* with its *a* dropped. You hear no difference, but you see one:

- *un artista* (a male artist)
- *un'artista* (a female artist)

## The next word decides

The article looks at the word that stands directly behind it, and that may be an adjective:

| Noun alone | With an adjective before it |
| --- | --- |
| *uno studente* | *un bravo studente* (a good student) |
| *un'idea* | *una bella idea* (a nice idea) |
| *un libro* | *uno strano libro* (a strange book) |

## When English has "a" and Italian has nothing

After *essere* (to be), a job or a religion usually stands without an article:

- *Sono insegnante.* (I'm a teacher.)
- *Marco è medico.* (Marco is a doctor.)

As soon as you describe the person, the article returns: *Marco è un bravo medico.* (Marco is a good doctor.)

In exclamations with *che* there is none either: *Che peccato!* (What a pity!) *Che bella giornata!* (What a lovely day!)

## One or a?

*Un* and *una* are also the number one, just as *a coffee* at the bar really means one coffee. If someone asks how many, you can answer with the article alone, and then the masculine form is always *uno*:

- *Quanti caffè? Uno.* (How many coffees? One.)
- *Quante birre? Una.* (How many beers? One.)

To stress that it is really only one, add *solo* or *sola*: *Ho un solo biglietto.* (I have only one ticket.)

## Sentences for today

- *Vorrei un caffè e un'acqua minerale.* (I'd like a coffee and a mineral water.)
- *C'è uno specchio in bagno.* (There is a mirror in the bathroom.)
- *Ho una domanda.* (I have a question.)

There is no plural of *un* and *una*: for "some friends" Italian uses other words, such as *degli amici* or *alcuni amici*.

So ask two questions in this order: is the noun masculine or feminine, and what sound comes next? *Uno* is only for the awkward masculine beginnings, *un'* only for feminine vowels.
`,
  },
  {
    title: 'The: il, lo, la, i, gli',
    level: 'Beginner',
    introduction:
      'English has one word for "the", Italian has seven. They follow gender, number and the first sound of the next word, and they also appear in places where English uses no article.',
    content: `# Seven ways to say the: il, lo, l', la, i, gli, le

Seven forms sound like a lot. In truth there are only two questions (which gender, how many?) and one adjustment for the sound that follows.

## The system at a glance

| Next word begins with | Singular | Plural |
| --- | --- | --- |
| masc., most consonants | *il treno* | *i treni* |
| masc., s + consonant, z, gn, ps, x, y | *lo zaino* | *gli zaini* |
| masc., vowel | *l'albero* | *gli alberi* |
| fem., consonant | *la porta* | *le porte* |
| fem., vowel | *l'isola* | *le isole* |

(*treno* train, *zaino* backpack, *albero* tree, *porta* door, *isola* island)

Two points to notice:

- *L'* is only singular. In the plural nothing is shortened: *le isole*, *gli alberi*.
- *Lo* and *uno* go together. If you say *uno studente*, you say *lo studente* and *gli studenti*.

As with *un* and *una*, the article fits the word directly after it: *lo zio*, but *il vecchio zio* (the old uncle); *l'amico*, but *il mio amico* (my friend).

## Where Italian wants an article and English doesn't

This is where most mistakes happen. Italian uses the article with:

1. **Things in general.** *Amo la musica.* (I love music.) *I gatti dormono molto.* (Cats sleep a lot.)
2. **Most countries, regions and big islands.** *L'Italia è bella.* (Italy is beautiful.) *la Toscana*, *la Sicilia*.
3. **Possessives.** *la mia borsa* (my bag).
4. **Titles, when you talk about someone.** *La signora Rossi è in ufficio.* (Mrs. Rossi is in the office.) When you speak **to** her, drop it: *Buongiorno, signora Rossi!*
5. **Languages.** *Studio l'italiano.* (I'm studying Italian.) After *parlare* both are fine: *Parlo italiano.*

Cities have no article: *Roma è grande.* (Rome is big.)

## Days and habits

A day with an article means *every* such day:

| Italian | English |
| --- | --- |
| *Lunedì lavoro.* | I'm working on Monday. |
| *Il lunedì lavoro.* | I work on Mondays. |

## No article, please

After all these articles, here are the places where Italian leaves it out:

- in many set phrases with *a* and *in*: *a casa* (at home), *in ufficio* (at the office)
- before one close relative: *mia madre* (my mother)
- with first names in standard Italian: *Marco è qui.* (Marco is here.) In the north you will hear *la Maria* among friends, and that is a regional habit.
- with languages after *in*: *in italiano* (in Italian)
- with numbers after a name: *Enrico VIII*, read *Enrico ottavo* (Henry the Eighth)

## A frequent mistake

Beginners often say *il studente* or *i amici*, because *il* and *i* are learned first. The ear can help you: *il st...* is a pile of consonants, *lo st...* flows. And before a vowel the plural *gli* links up smoothly: *gli amici*.

To close: *il* and *i*, *la* and *le* are your daily bread. *Lo* and *gli* take over before the difficult masculine beginnings, *l'* before a singular vowel. When English talks about something in general without *the*, Italian nearly always puts the article in.
`,
  },
  {
    title: 'Essere: to be',
    level: 'Beginner',
    introduction:
      'The verb essere says who you are, where you come from and how you feel. You will also meet the subject pronouns io, tu, lui, lei, noi, voi, loro and learn why they usually stay at home.',
    content: `# Essere: to be, and who is who

With one verb you can introduce yourself, describe your friends and say where the museum is. It is irregular, as "to be" is in English, so learn it by heart.

| Person | Form | English |
| --- | --- | --- |
| io | **sono** | I am |
| tu | **sei** | you are (one person) |
| lui, lei | **è** | he, she, it is |
| noi | **siamo** | we are |
| voi | **siete** | you are (several people) |
| loro | **sono** | they are |

*Sono* does double duty for "I am" and "they are". The rest of the sentence makes it clear: *Sono americano* is one man, *sono americani* are several people.

## Leave the pronoun out

The verb form already says who is meant, so Italians normally drop *io*, *tu* and the others:

- *Sono di Chicago.* (I'm from Chicago.)
- *Siamo stanchi.* (We're tired.)
- *È una bella città.* (It's a beautiful city.)

The last example has no word for *it*. Italian simply begins with the verb.

Use the pronoun when you need **contrast or emphasis**:

- *Io sono inglese, lei è irlandese.* (I'm English, she's Irish.)
- *Chi è Paolo? Sono io.* (Who is Paolo? I am.)

## What essere can do

- **Identity:** *Sono Anna.* (I'm Anna.)
- **Origin:** *Sei di Napoli?* (Are you from Naples?)
- **Job:** *Mia sorella è avvocata.* (My sister is a lawyer.)
- **Description:** *I bambini sono simpatici.* (The children are nice.)
- **Place:** *Il museo è in centro.* (The museum is in the center.)
- **Time:** *Sono le otto.* (It's eight o'clock.)

The adjective agrees with the person: a man says *sono stanco*, a woman *sono stanca*.

## Saying no and asking

Put *non* before the verb for "not". For a question keep the words as they are and raise your voice at the end.

| Statement | Negative | Question |
| --- | --- | --- |
| *È lontano.* | *Non è lontano.* | *È lontano?* |
| It's far. | It isn't far. | Is it far? |

## A first conversation

*Ciao, sono Emma. Tu sei Luca?* (Hi, I'm Emma. Are you Luca?)

*No, sono Paolo. Luca è al bar. Sei inglese?* (No, I'm Paolo. Luca is at the bar. Are you English?)

*No, non sono inglese, sono australiana. E voi, siete di Roma?* (No, I'm not English, I'm Australian. And you two, are you from Rome?)

*Io sì, Luca è di Palermo.* (I am, Luca is from Palermo.)

Note the last line: here *io* is needed, because Paolo compares himself with Luca.

## Don't translate these with essere

English says *I am hungry* or *I am twenty*. Italian **has** hunger and **has** years: *Ho fame. Ho vent'anni.* These take *avere*, the verb "to have".

And don't forget the accent on *è* (is); without it, *e* means "and".

All in all: six forms, usually without a pronoun, for who, what, where and how. If you can say *sono*, *sei* and *è* without thinking, you can already hold a first conversation.
`,
  },
];
