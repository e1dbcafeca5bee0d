/*
 * Holds the lessons that follow the past tenses: object pronouns, pronouns after prepositions,
 * verbs built like gustar, the pairs ser/estar, por/para and saber/conocer, then comparison,
 * indefinite words and adjective position. The pronoun lessons form a chain: direct forms first,
 * then indirect forms described by how they differ, then both together, where le or les before lo,
 * la, los or las becomes se, so "Le doy el regalo" ends as "Se lo doy". Some lessons also rest on
 * the past-tense list, such as conocí for a first meeting, or "Llevo un año viviendo aquí" as the
 * answer where neither por nor para fits.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * The tables need the same number of cells in each row, so blank cells are kept: the indefinite
 * words table opens with an empty header cell above things and people, and the -ísimo table leaves
 * the note for caro empty. A blank line must stay before each table, or a Markdown parser may read
 * its rows as part of the paragraph above. In the lists of mistakes, the wrong form is in italics
 * and the right one in bold after the arrow, as in *Le lo doy* → **Se lo doy.** Keep that pairing
 * when adding examples, since the styling is often the sole sign of which form is correct.
 */
export const intermediate2: GrammarTopic[] = [
  {
    title: 'Direct object pronouns',
    level: 'Intermediate',
    introduction:
      'Instead of repeating the tickets or the key, say them, it. Learn the object pronouns, where they stand, and why people in Spain often say le for a man.',
    content: `# Direct object pronouns

*¿Tienes las entradas? Sí, **las** tengo.* (Do you have the tickets? Yes, I have them.) Nobody wants to hear the word *entradas* twice. The pronoun takes its place, with the same gender and number.

| Person | Singular | Plural |
| --- | --- | --- |
| 1st | **me** (me) | **nos** (us) |
| 2nd | **te** (you) | **os** (you all) |
| 3rd masculine | **lo** (him, it) | **los** (them) |
| 3rd feminine | **la** (her, it) | **las** (them) |

For *usted* and *ustedes*, use the forms of the third person.

## Where they stand

1. **Before a verb with an ending:** *El pan lo compro yo.* (I'll buy the bread.) *No la conozco.* (I don't know her.) In compound tenses, before *haber*: *¿Lo has visto?* (Have you seen it?)
2. **After an infinitive or a gerund, attached:** *Quiero verlo.* (I want to see it.) *Estoy leyéndola.* (I'm reading it.) You can also place them before the first verb: *Lo quiero ver.*
3. **After a positive command, always attached:** *¡Cómpralo!* (Buy it!)

The longer word may need an accent to keep the stress where it was: *compra → cómpralo*.

## Le for a man

Grammar books give *lo* for *him*. In central and northern Spain, however, you will hear **le** for a man all the time: *¿A Pedro? Le vi ayer* (Pedro? I saw him yesterday). This is called *leísmo*. For one male person it is accepted as correct. For things, for women and for several men it is not: *el libro, **lo** leí; a Ana, **la** vi; a mis primos, **los** vi*. You are always safe with **lo** and **la**.

## Thing first

When you start a sentence with the object, Spanish repeats it as a pronoun.

- *Las llaves las tiene Rubén.* (Rubén has the keys.)
- *A tus padres los vi en la farmacia.* (I saw your parents at the pharmacy.)

## The neutral *lo*

**Lo** can also stand for a whole idea:

- *¿Sabes que Marina se casa? Sí, lo sé.* (Do you know that Marina is getting married? Yes, I know.)
- *¿Estáis cansados? Sí, lo estamos.* (Are you tired? Yes, we are.)

## Trouble spots

- *Yo veo lo* → **Lo veo.**
- *Tengo las* → **Las tengo.**
- *Lo me gusta* for *I like it* → **Me gusta.** With *gustar*, the thing is the subject.
- *Busco para él* → **Lo busco.** *Buscar, esperar* and *escuchar* take a direct object, without a word for *for* or *to*.

Try it with the things on your table: *el café lo tomo, las gafas las busco, la cuenta la pago*. If the pronoun matches the noun and stands before the verb, you have it.
`,
  },
  {
    title: 'Pronouns me, te, le',
    level: 'Intermediate',
    introduction:
      'These pronouns say who receives something: a gift, a question, a favor. See how le and les work together with a Ana or a mis padres in the same sentence.',
    content: `# Indirect object pronouns

A gift has two parts: the thing, and the person who gets it. *Le compro flores* (I'm buying her flowers). The flowers are the direct object, and **le** is the person at the receiving end.

| Person | Singular | Plural |
| --- | --- | --- |
| 1st | **me** (to me) | **nos** (to us) |
| 2nd | **te** (to you) | **os** (to you all) |
| 3rd, and usted | **le** (to him, her, you) | **les** (to them, you all) |

Only the third person differs from the direct pronouns, and **le** is the same for men and women. The place is the same as well: before the verb, or attached to an infinitive, a gerund or a positive command.

- *¿Os traigo la carta?* (Shall I bring you the menu?)
- *Quiero hacerle una pregunta.* (I want to ask him a question.)
- *Dime la verdad.* (Tell me the truth.)

## Twice is normal

*Le* could be anybody, so you often name the person too. For an English ear that is one *to her* too many. In Spanish it is normal, and with the third person nearly always expected.

- *Le he dado las llaves **a Carmen**.* (I've given Carmen the keys.)
- *Les escribo **a mis primos**.* (I'm writing to my cousins.)

If the person comes first, the pronoun cannot be left out: *A Carmen le he dado las llaves.*

## Verbs that like company

| Verb | Example |
| --- | --- |
| dar (to give) | ¿Me das tu correo? (Will you give me your email?) |
| decir (to tell) | Le digo que sí. (I'm telling him yes.) |
| preguntar (to ask) | Pregúntale al camarero. (Ask the waiter.) |
| pedir (to ask for) | Nos piden el DNI. (They're asking us for our ID.) |
| enseñar (to show) | Te enseño el piso. (I'll show you the apartment.) |
| dejar (to lend) | ¿Me dejas el cargador? (Will you lend me your charger?) |

## Favors and losses

Spanish uses these pronouns for anyone who gains or loses by an action, where English says *for me, from me* or *my*.

- *¿Me abres la puerta?* (Will you open the door for me?)
- *Le han robado la cartera.* (They stole his wallet.)
- *Nos han subido el alquiler.* (They raised our rent.)

## Spain's little confusion

In some parts of central Spain, you will hear *La dije que no* for a woman. This is not accepted in careful Spanish. What you say *to her* is **le**: *Le dije que no.*

## Frequent errors

- *Doy a él el libro* → **Le doy el libro (a él).**
- *Pregunto Ana* → **Le pregunto a Ana.**
- *Le escribo a mis padres* is common in speech. In writing, match the number: **Les escribo a mis padres.**

Whenever someone ends up with more, or less, than before, they deserve a pronoun. Make it **le** for one and **les** for several, then say who it is if there could be any doubt.
`,
  },
  {
    title: 'Two pronouns at once',
    level: 'Intermediate',
    introduction:
      'I will give it to you has two pronouns, and so does the Spanish sentence. Learn their fixed order, and why le lo turns into se lo.',
    content: `# Two object pronouns in a row

*¿Me dejas el paraguas? Sí, **te lo** dejo.* (Will you lend me your umbrella? Yes, I'll lend it to you.) First the person, then the thing. That order never changes.

| Person | Thing | Example |
| --- | --- | --- |
| me | lo, la, los, las | Me lo explica. (He explains it to me.) |
| te | lo, la, los, las | Te la mando. (I'll send it to you.) |
| nos | lo, la, los, las | Nos los regalan. (They're giving them to us.) |
| os | lo, la, los, las | Os las traigo. (I'll bring them to you all.) |
| le, les → **se** | lo, la, los, las | Se lo digo. (I'll tell him.) |

## Le lo becomes se lo

Two words with *l* in a row do not go together in Spanish. **Le** and **les** change to **se** when *lo, la, los* or *las* follows.

- *Le doy el regalo a Marta.* → *Se lo doy.* (I'm giving it to her.)
- *Les enseño las fotos a mis tíos.* → *Se las enseño.* (I'm showing them to them.)

This *se* has nothing to do with *levantarse*. It is only *le* in disguise. As it can now be *to him, to her, to them* or *to you*, you may add the person: *Se lo doy a ella.*

Even if there are several people, the thing stays in the singular if there is only one: *Se **lo** digo a mis padres* (I'll tell my parents).

## Both go to the same place

The pair is never split. It stands before the verb, or hangs on the end as one word. Then you always need an accent mark.

| Before | Attached |
| --- | --- |
| Te lo voy a contar. | Voy a contártelo. (I'm going to tell you.) |
| Me las estoy probando. | Estoy probándomelas. (I'm trying them on.) |
| No se lo digas. | Díselo. (Tell her.) |

## At a shoe store

- *¿Me enseña esas botas, por favor?* (Would you show me those boots, please?)
- *Ahora mismo se las traigo.* (I'll bring them to you right away.)
- *Me las llevo. ¿Me las pone en una bolsa?* (I'll take them. Could you put them in a bag for me?)

The assistant says *se las*, since both are using **usted**. Among friends it would be *te las traigo*.

## With reflexive verbs

The reflexive pronoun counts as the person and comes first: *Me lavo las manos → Me las lavo*. *¿Te has puesto el abrigo? Sí, me lo he puesto* (Did you put on your coat? Yes, I put it on).

## What goes wrong

- *Le lo doy* → **Se lo doy.**
- *Lo te mando* → **Te lo mando.**
- *Lo quiero decirte* → **Te lo quiero decir** or **Quiero decírtelo.**
- *Se los digo* to several people, when you tell them one thing → **Se lo digo.**

A rule for the road: person before thing, and no *le* before *lo*. Practice with your phone in your hand: *te lo dejo, se lo dejo, os lo dejo*, until your tongue no longer asks.
`,
  },
  {
    title: 'Para mí, contigo',
    level: 'Intermediate',
    introduction:
      'After words like para, de and sin, I and you turn into mí and ti. Learn the list, the special forms conmigo and contigo, and the few prepositions that behave differently.',
    content: `# Pronouns after prepositions

*¿Es para mí?* (Is it for me?) After a preposition, only two persons have a form of their own. All the others use the subject pronouns you already know.

| Subject | After a preposition | Example |
| --- | --- | --- |
| yo | **mí** | Es para mí. (It's for me.) |
| tú | **ti** | Pienso en ti. (I'm thinking of you.) |
| él, ella, usted | él, ella, usted | Vivo cerca de ella. (I live near her.) |
| nosotros | nosotros | Cenan sin nosotros. (They're having dinner without us.) |
| vosotros | vosotros | Hablan de vosotros. (They're talking about you all.) |
| ellos, ustedes | ellos, ustedes | Voy detrás de ellos. (I'm behind them.) |

**Mí** has an accent, to keep it apart from *mi* (my). **Ti** has none, because there is nothing to confuse it with.

## With me, with you

With **con**, the two special forms grow together:

- *¿Vienes **conmigo**?* (Are you coming with me?)
- *Quiero hablar **contigo**.* (I want to talk to you.)

All others are plain: *con él, con nosotras, con vosotros*.

## Himself, herself

If the pronoun goes back to the subject, the third person has **sí**, and with *con* it becomes **consigo**. Often *mismo* is added.

- *Solo piensa en sí mismo.* (He only thinks of himself.)
- *Siempre lleva el portátil consigo.* (She always carries her laptop with her.)

## A few rebels

After **entre** (between), **según** (according to) and **excepto** or **menos** (except), use *yo* and *tú*:

- *Entre tú y yo, la sopa está sosa.* (Between you and me, the soup is bland.)
- *Según tú, todo es fácil.* (According to you, everything is easy.)
- *Han venido todos menos yo.* (Everybody came except me.)

The same happens after **como** and **que** in comparisons: *como tú, más que yo*.

## For emphasis

*A mí, a ti, a él...* strengthen an object pronoun. They never replace it.

- *A mí no me mires.* (Don't look at me!)
- *Te lo digo a ti, no a él.* (I'm telling you, not him.)

## Verbs and their prepositions

| Verb | Example |
| --- | --- |
| pensar en (to think about) | ¿Piensas en mí? |
| acordarse de (to remember) | No me acuerdo de él. |
| enamorarse de (to fall in love with) | Se enamoró de ti. |
| contar con (to count on) | Cuenta conmigo. |

English often has another preposition, so learn them as a set. *Sueño **con** ella* is *I dream **about** her*.

## Correct these

- *para yo* → **para mí**
- *con mí, con ti* → **conmigo, contigo**
- *entre mí y ti* → **entre tú y yo**
- *para tí* → **para ti**

The list to keep is short: **mí, ti, conmigo, contigo**. For everybody else, say what you would say anyway, and you will be right.
`,
  },
  {
    title: 'Verbs like gustar',
    level: 'Intermediate',
    introduction:
      'Many everyday verbs work like gustar: what hurts, interests or bothers you is the subject. Learn the ones Spaniards use most, from apetecer to doler and faltar.',
    content: `# More verbs that work like *gustar*

You know that *me gustan los gatos* is really *cats please me*. Dozens of verbs are built in the same way. The person stands in the pronoun, and the verb agrees with the thing.

| Verb | Meaning | Example |
| --- | --- | --- |
| apetecer | to feel like | ¿Te apetece un café? (Do you feel like a coffee?) |
| doler | to hurt | Me duelen los pies. (My feet hurt.) |
| interesar | to interest | No me interesa la política. (I'm not interested in politics.) |
| molestar | to bother | ¿Os molesta el humo? (Does the smoke bother you all?) |
| importar | to matter | No me importa. (I don't mind.) |
| preocupar | to worry | Nos preocupa el precio. (The price worries us.) |
| faltar | to be missing | Me falta un tenedor. (I'm missing a fork.) |
| sobrar | to be left over | Nos sobra tiempo. (We have time to spare.) |
| parecer | to seem | ¿Qué te parece? (What do you think?) |

## At the doctor's

*Doler* changes **o** to **ue**. The body part takes the article, since *me* already says whose it is.

- *¿Qué le duele?* (Where does it hurt?)
- *Me duele la garganta y me duelen los oídos.* (My throat hurts and my ears ache.)

## In the changing room

**Quedar** tells how clothes look on you.

- *¿Qué tal me queda?* (How does it look on me?)
- *Te queda genial, pero te quedan largas las mangas.* (It looks great on you, but the sleeves are too long.)

The same verb says what remains: *Me quedan diez euros* (I have ten euros left).

## Making plans with *apetecer*

This is the verb for invitations in Spain. You will rarely hear it in Latin America.

- *¿Os apetece ir a la playa?* (Do you all feel like going to the beach?)
- *La verdad es que no me apetece nada.* (To be honest, I don't feel like it at all.)

## Giving your opinion with *parecer*

Add an adjective, an adverb or *que*:

- *Me parece caro.* (It seems expensive to me.)
- *Me parece bien.* (That's fine with me.)
- *Me parece que va a llover.* (I think it's going to rain.)

The adjective agrees: *Estas fotos me parecen preciosas* (I find these photos beautiful).

## People as the subject

*Me caes muy bien* (I like you) and *Su jefe le cae fatal* (She can't stand her boss) follow the same plan: the one who is liked or disliked is the subject.

## Errors to undo

- *Duelo la cabeza* → **Me duele la cabeza.**
- *Mi cabeza duele* → **Me duele la cabeza.**
- *Soy interesado en el arte* → **Me interesa el arte.**
- *Me falta dos euros* → **Me faltan dos euros.**

Here is the common thread: you are not doing anything. Things hurt, bother, please and remain, and you are only the person they happen to. Say **me**, then look at the thing and choose singular or plural.
`,
  },
  {
    title: 'Ser or estar?',
    level: 'Intermediate',
    introduction:
      'The same adjective can change its meaning with ser and estar: someone is bored or boring, ready or clever. Learn the pairs that matter and the idea behind them.',
    content: `# Adjectives with two lives

*Es aburrido* and *está aburrido* both translate as *he is...*, but the first man is boring and the second one is bored. With **ser**, the adjective says what somebody is like. With **estar**, it says in what state you find them.

## Pairs with different translations

| Adjective | With ser | With estar |
| --- | --- | --- |
| listo | clever | ready |
| aburrido | boring | bored |
| bueno | good, kind | tasty; good-looking |
| malo | bad, evil | sick; spoiled |
| rico | rich | delicious |
| verde | green | unripe |
| vivo | lively, sharp | alive |
| despierto | bright | awake |
| orgulloso | arrogant | proud (of something) |

- *Las niñas son muy listas.* (The girls are very clever.)
- *¿Estáis listos? Nos vamos.* (Are you all ready? We're leaving.)
- *No comas ese plátano, está verde.* (Don't eat that banana, it's unripe.)

## A surprise or a comparison

Even where the translation stays the same, **estar** adds *today, now, compared with before*.

| Ser: in general | Estar: at this moment |
| --- | --- |
| Marcos es guapo. (Marcos is handsome.) | ¡Qué guapo estás hoy! (You look handsome today!) |
| El café es caro en Suiza. (Coffee is expensive in Switzerland.) | Los tomates están caros. (Tomatoes are expensive right now.) |
| Mi hijo es alto. (My son is tall.) | ¡Qué alto está! (How tall he's grown!) |

That is also why you praise food with **estar**: *La tortilla está buenísima*. You are speaking of the one on your plate. *La tortilla es buena para los niños* would be about tortillas in general.

## Results take *estar*

A participle that describes the outcome of something goes with *estar*: *La puerta está abierta* (The door is open), *El baño está ocupado* (The bathroom is occupied), *Está muerto* (He's dead). The last example shows once more that *estar* is not about being temporary.

For your marital status, both are possible: *Soy soltera* and *estoy soltera* (I'm single). With *casado*, *estar* is more common.

## Never with estar, never with ser

- Only **ser**: *importante, necesario, posible, inteligente, famoso* in normal use
- Only **estar**: *contento* (happy), *lleno* (full), *roto* (broken), *enfadado* (angry)

## Awkward moments

- *Estoy aburrido* is fine. *Soy aburrido* warns people about you.
- *Mi profesor está bueno* says that he is attractive → **Mi profesor es bueno.**
- *La paella es muy buena* at the table → **La paella está muy buena.**
- *Soy contento* → **Estoy contento.**

If you hesitate, add a silent ending. *By nature* fits **ser**, and *right now, as I find it* fits **estar**. The adjective will tell you which of its two lives it is leading.
`,
  },
  {
    title: 'Por or para?',
    level: 'Intermediate',
    introduction:
      'English for splits into two Spanish words. Para looks ahead to a goal, por looks at a cause, a path or an exchange. Sort them out with everyday examples.',
    content: `# *Por* and *para*

*Trabajo **para** vivir* (I work in order to live). *Trabajo **por** dinero* (I work for money, because of the money). The first word points forward to a goal. The second points back to what moves you.

## Para: where it is heading

| Use | Example |
| --- | --- |
| purpose, with an infinitive | Llamo para reservar. (I'm calling to make a reservation.) |
| receiver | Esto es para ti. (This is for you.) |
| deadline | Lo necesito para el viernes. (I need it by Friday.) |
| destination | Salimos para Jaén. (We're leaving for Jaén.) |
| employer | Trabaja para un banco. (She works for a bank.) |
| opinion | Para mí, es un error. (In my view, it's a mistake.) |
| comparison | Para su edad, es muy alto. (He's very tall for his age.) |

## Por: what lies behind or along the way

| Use | Example |
| --- | --- |
| cause | Cerrado por vacaciones. (Closed for vacation.) |
| exchange, price | Lo compré por veinte euros. (I bought it for twenty euros.) |
| through, around, along | Paseamos por el río. (We walk along the river.) |
| means | Te lo mando por correo. (I'll send it to you by mail.) |
| part of the day | por la mañana (in the morning) |
| how often, how much each | dos veces por semana (twice a week) |
| in place of | Firma por mí. (Sign for me, in my place.) |

## The same sentence, two meanings

- *Lo hago para ti.* You will get it: it's a cake, perhaps.
- *Lo hago por ti.* You are the reason, or I do it instead of you.
- *Voy para el centro.* I'm on my way there.
- *Voy por el centro.* I'm taking the route through it.

And two questions that sound alike: **¿Por qué?** asks for the reason, **¿Para qué?** for the purpose. *¿Por qué estudias español? Porque me gusta. ¿Para qué? Para vivir en Cádiz.* (Why do you study Spanish? Because I like it. What for? To live in Cadiz.)

## Fixed phrases

*Por favor* (please), *por fin* (at last), *por ejemplo* (for example), *por supuesto* (of course), *por si acaso* (just in case), *por cierto* (by the way). With **para** there are fewer: *para siempre* (forever), *para llevar* (to go).

## Neither of them

- *To look for, to wait for, to ask for* have the *for* inside: **busco, espero, pido**.
- *I've lived here for a year* is **Llevo un año viviendo aquí.**

## Common mistakes

- *Gracias para tu ayuda* → **Gracias por tu ayuda.**
- *Estoy aquí por aprender* → **Estoy aquí para aprender.**
- *Para la mañana trabajo* → **Por la mañana trabajo.**

Draw an arrow in your mind. If it flies **towards** something, a person, a day or a plan, it is **para**. If it comes **from** a cause, runs **through** a place or swaps one thing for another, it is **por**.
`,
  },
  {
    title: 'Saber or conocer?',
    level: 'Intermediate',
    introduction:
      'Saber is for facts and skills, conocer for people, places and things you have experienced. Learn to choose, and what happens to both verbs in the past.',
    content: `# *Saber* and *conocer*

*I know Madrid. I know that Madrid is big. I know how to get there.* One English verb, and in Spanish the first sentence needs a different one from the other two.

| saber | conocer |
| --- | --- |
| facts and information | people |
| skills, with an infinitive | places |
| things learned by heart | things you have tried, read or seen |
| **sé**, sabes, sabe, sabemos, sabéis, saben | **conozco**, conoces, conoce, conocemos, conocéis, conocen |

## Saber: it is in your head

After *saber* there is often *que*, *si* or a question word.

- *Sé que tienes razón.* (I know that you're right.)
- *¿Sabes si está abierto?* (Do you know if it's open?)
- *No sabemos dónde vive.* (We don't know where he lives.)
- *Mi hija ya sabe leer.* (My daughter can already read.)

For *how to*, the infinitive is enough: *Sé cocinar*, not *Sé cómo cocinar*. The version with *cómo* is about a particular way: *No sé cómo abrir esta ventana* (I don't know how to open this window).

## Conocer: you have met it

Behind *conocer* there is always a noun or a pronoun, never *que*.

- *¿Conoces a mi cuñado?* (Do you know my brother-in-law?) Remember the personal **a**.
- *Conocemos un sitio buenísimo para comer.* (We know a great place to eat.)
- *No conozco esa canción.* (I don't know that song.)

Compare the last one with *No me sé esa canción*: I have heard it, but I don't know the words. With the pronoun, *saberse* is *to know by heart*.

## For the first time

In a question about experience, *conocer* is like *to have been to*: *¿Conocéis Portugal?* (Have you been to Portugal?) And with people, it can mean *to meet*:

- *Quiero conocer a tus amigos.* (I want to meet your friends.)
- *Nos conocimos en una boda.* (We met at a wedding.)

For a meeting with someone you already know, use *quedar con* or *ver*.

## In the past

| Form | Meaning |
| --- | --- |
| Lo sabía. | I knew it. |
| Lo supe ayer. | I found out yesterday. |
| Ya la conocía. | I already knew her. |
| La conocí en Soria. | I met her in Soria. |

## A taste of something else

*Saber a* means *to taste of*: *Este helado sabe a limón* (This ice cream tastes of lemon). *Sabe mal* is *It tastes bad*.

## Frequent slips

- *Sé a tu hermana* → **Conozco a tu hermana.**
- *Conozco que es tarde* → **Sé que es tarde.**
- *Conozco nadar* → **Sé nadar.**
- *Encontré a mi marido en 2012* sounds as if he had been lost → **Conocí a mi marido en 2012.**

If you could write it down on an exam paper, it is **saber**. If you could shake its hand, walk through it or remember its taste, it is **conocer**.
`,
  },
  {
    title: 'Best, extremely good',
    level: 'Intermediate',
    introduction:
      'Go beyond more and less: say that two things are equal, that one is the best of all, or that something is cheap beyond belief with the ending -ísimo.',
    content: `# Equality and superlatives

## Just as... as

To say that two things are equal, choose the word that fits what you compare.

| You compare | Pattern | Example |
| --- | --- | --- |
| a quality | **tan** + adjective + **como** | Soy tan alto como mi padre. (I'm as tall as my father.) |
| an amount | **tanto, -a, -os, -as** + noun + **como** | No tengo tantos días libres como tú. (I don't have as many days off as you.) |
| an action | verb + **tanto como** | Nadie trabaja tanto como Pilar. (Nobody works as much as Pilar.) |

**Tanto** agrees with a noun and with nothing else: *tanta paciencia, tantas horas*.

On their own, *tan* and *tanto* mean *so* and *so much*: *¡Es tan bonito!* (It's so pretty!), *No comas tanto* (Don't eat so much).

## The most and the least

Take the comparative and add the article. The group in which it wins follows with **de**.

- *Es **la** ciudad **más** antigua **de** España.* (It's the oldest city in Spain.)
- *Elegimos **el** vuelo **menos** caro.* (We chose the least expensive flight.)
- *Eres **la mejor**.* (You're the best.)
- *Es **el peor** café **del** barrio.* (It's the worst coffee in the neighborhood.)

The noun stands between article and *más*. Only *mejor* and *peor* usually go before it: *el mejor restaurante*.

## -ísimo: beyond very

Drop the final vowel, if there is one, and add **-ísimo, -ísima, -ísimos, -ísimas**. Always keep the accent on the first *i*.

| Adjective | With -ísimo | Note |
| --- | --- | --- |
| caro | carísimo | |
| fácil | facilísimo | the other accent goes |
| rico | riquísimo | c → qu |
| largo | larguísimo | g → gu |
| feliz | felicísimo | z → c |
| amable | amabilísimo | -ble → -bil |

Spaniards use it generously: *La cena ha estado riquísima* (Dinner was absolutely delicious). You cannot add *muy*, it is in there already.

## The more, the better

**Cuanto más... más** links two changes:

- *Cuanto más practico, mejor hablo.* (The more I practice, the better I speak.)
- *Cuanto antes, mejor.* (The sooner, the better.)

*Cada vez más* is *more and more*: *El alquiler es cada vez más caro* (Rent is getting more and more expensive).

## More than you think

If *than* is followed by a verb, Spanish says **de lo que**: *Es más difícil de lo que parece* (It's harder than it looks).

## Mistakes to catch

- *tanto alto como* → **tan alto como**
- *el más restaurante bueno* → **el mejor restaurante**
- *la ciudad más grande en España* → **la ciudad más grande de España**
- *muy riquísimo* → **riquísimo**

You can now place anything on a scale: **tan como** for a draw, **más que** for a win, **el más de** for the gold medal and **-ísimo** when there is no competition left.
`,
  },
  {
    title: 'Algo, alguno, ninguno',
    level: 'Intermediate',
    introduction:
      'Learn to speak about people and things without naming them: someone, anything, some, none, every and all. A few of these words get shorter, and some demand a second no.',
    content: `# Indefinite words

*¿Ha llamado alguien?* (Did anybody call?) *No, nadie.* (No, nobody.) These words come in pairs, one positive and one negative.

| | Positive | Negative |
| --- | --- | --- |
| things | **algo** (something) | **nada** (nothing) |
| people | **alguien** (somebody) | **nadie** (nobody) |
| one or some of a group | **alguno, -a, -os, -as** | **ninguno, -a** |

English has a third set, *anything, anybody, any*. Spanish does not need it: in a question take the positive word, after *no* the negative one.

- *¿Quieres algo?* (Do you want anything?)
- *No quiero nada.* (I don't want anything.)

## Algún and ningún

Before a masculine singular noun, **alguno** and **ninguno** lose the *-o* and get an accent.

- *¿Hay algún hotel por aquí?* (Is there any hotel around here?)
- *No, no hay ningún hotel.* (No, there isn't any hotel.)
- *¿Tienes alguna pregunta? No, ninguna.* (Do you have any questions? No, none.)

**Ninguno** is used in the singular. *I have no friends here* is *No tengo ningún amigo aquí*, or simply *No tengo amigos aquí*.

To name the group, use **de**: *alguno de vosotros* (one of you), *ninguna de mis hermanas* (none of my sisters).

## Every and all

| Word | Meaning | Example |
| --- | --- | --- |
| **cada** | each | Cada alumno tiene su libro. (Each student has a book.) |
| **todo el, toda la** | the whole | Ha llovido toda la noche. (It rained all night.) |
| **todos los, todas las** | all, every | Voy todos los días. (I go every day.) |
| **todo** | everything | Todo está listo. (Everything is ready.) |
| **todo el mundo** | everybody | Todo el mundo lo sabe. (Everybody knows.) |

*Cada* never changes. **Todos los** counts a habit, **cada** looks at the single items: *Cada día aprendo algo nuevo* (Every day I learn something new). With numbers, only *cada* works: *cada dos horas* (every two hours).

## Any you like

**Cualquiera** means *any at all*. Before a noun it is **cualquier**, for both genders.

- *Puedes venir cualquier día.* (You can come any day.)
- *¿Cuál quieres? Cualquiera.* (Which do you want? Any of them.)

## Another, both, the rest

*Otro* has no article before it: *otra vez* (again). *Ambos* or *los dos* is *both*, and *los demás* are *the others*.

## Don't forget

- *No hay algún problema* → **No hay ningún problema.**
- *Conozco alguien* → **Conozco a alguien.** It's a person.
- *un otro día* → **otro día**
- *todo persona* → **todas las personas** or **todo el mundo**

So, for a question choose from the left of the first table, and after *no* from the right. If a masculine noun follows, cut the **-o**: *algún día* you will do it without thinking.
`,
  },
  {
    title: 'Placing adjectives',
    level: 'Intermediate',
    introduction:
      'Most adjectives follow the noun, but many can go first, and then they say something else. See what changes with viejo, pobre, nuevo, grande and others.',
    content: `# Where the adjective goes

You learned early that Spanish says *una casa blanca*. So why do you read *la blanca nieve* in a poem, and *un viejo amigo* in a message? Because the position carries meaning.

## After: this one, not another

An adjective after the noun **sorts**. *El coche rojo* is the red one, as opposed to the blue one. Colors, nationalities, shapes and technical terms nearly always belong here.

- *un vuelo directo* (a direct flight)
- *la política europea* (European politics)
- *una mesa redonda* (a round table)

## Before: a comment in passing

An adjective before the noun does not sort anything. It adds an opinion, or names a quality that everybody expects.

- *Tenemos una pequeña terraza.* (We have a little terrace.)
- *Fue una maravillosa sorpresa.* (It was a wonderful surprise.)

In daily speech, the safe place is still after the noun. In newspapers and letters, you will see the other order often.

## Adjectives that change their meaning

| Adjective | Before the noun | After the noun |
| --- | --- | --- |
| viejo | un viejo amigo (a friend for years) | un amigo viejo (an elderly friend) |
| grande | un gran hombre (a great man) | un hombre grande (a big man) |
| pobre | pobre hombre (poor fellow) | un hombre pobre (a man without money) |
| nuevo | un nuevo piso (another apartment) | un piso nuevo (a newly built one) |
| único | mi única hija (my only daughter) | una hija única (an only child) |
| mismo | el mismo día (the same day) | el rey mismo (the king himself) |
| cierto | cierta persona (a certain person) | una historia cierta (a true story) |

## Words that always come first

Numbers, amounts and ordinals stand before the noun: *dos billetes, muchos años, la primera vez, el próximo tren* (the next train). But *que viene* and *pasado* follow: *la semana pasada*.

## Shorter in front

A few adjectives lose their ending before a **masculine singular** noun.

| Full form | Before the noun |
| --- | --- |
| bueno, malo | buen día, mal tiempo |
| primero, tercero | el primer día, el tercer piso |
| grande (both genders) | gran idea, gran plan |

*San* is short for *santo*: *San Juan, San Fermín*, but *Santo Domingo* and *Santo Tomás*, as *san* does not go with *To-* or *Do-*.

## Two adjectives at once

Put the one that belongs closest to the noun first: *un vino tinto español* (a Spanish red wine), or join them with **y** if they weigh the same: *una calle larga y estrecha* (a long, narrow street).

## Things that sound off

- *una roja chaqueta* → **una chaqueta roja**
- *un bueno restaurante* → **un buen restaurante**
- *Es mi viejo coche* for a car with many miles → **Es un coche viejo.**

When in doubt, place the adjective **after**. When you want to express a feeling about the thing rather than pick it out, try it **before**, and check the table first.
`,
  },
];
