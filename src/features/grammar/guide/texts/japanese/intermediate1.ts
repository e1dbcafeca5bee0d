/*
 * Supplies the intermediate stretch of a Japanese grammar guide as plain data: an array literal of
 * topics, with no functions and no computed values. Each entry pairs a short plain-text
 * introduction with a long Markdown lesson in a template string, and all of them carry the same
 * level value. A lesson runs from a top heading through sections with example sentences and a pipe
 * table to a closing recap. Later lessons lean on earlier ones: the one on nominalising verbs
 * lists ことがある and ことができる as set patterns, which the experience and potential lessons have already
 * explained. The type import is erased at compile time.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Annotating the array makes the compiler check every entry against GrammarTopic. Whitespace
 * inside the template strings is kept, so lesson text stays flush left: four leading spaces would
 * turn a Markdown paragraph into a code block. A literal backtick or a dollar sign followed by an
 * opening brace must be escaped. Single-quoted titles and introductions use the curly ’, since a
 * straight apostrophe would end the string. Emphasis inside Japanese text needs asterisks, as in
 * 漢字**が**読める, because underscores don't open emphasis within a word. The pipe tables are a
 * Markdown extension, so rendering them needs table support.
 */
export const intermediate1: GrammarTopic[] = [
  {
    title: 'May I?',
    level: 'Intermediate',
    introduction:
      'Ask whether you may take a photo, tell a guest to feel free, and understand the rules on a sign. Both patterns start from the て-form.',
    content: `# May I? Permission and rules

## Asking and allowing

The て-form + **もいいです** (*mo ii desu*) says literally *even if you do it, it's good*. As a question it's the standard way to ask for permission:

- ここに座ってもいいですか。 *Koko ni suwatte mo ii desu ka.* (May I sit here?)
- 写真を撮ってもいいですか。 *Shashin o totte mo ii desu ka.* (May I take a photo?)
- 明日は休んでもいいですよ。 *Ashita wa yasunde mo ii desu yo.* (You can take tomorrow off.)

A more formal version swaps いい for よろしい: 入ってもよろしいですか (*haitte mo yoroshii desu ka*, may I come in?).

As a guest in someone's home you will need these:

- お手洗いを借りてもいいですか。 *Otearai o karite mo ii desu ka.* (May I use the bathroom?)
- ここで充電してもいいですか。 *Koko de jūden shite mo ii desu ka.* (May I charge my phone here?)

## Forbidding

The て-form + **はいけません** (*wa ikemasen*) is *you must not*. This は is the particle, so say *wa*.

- ここでたばこを吸ってはいけません。 *Koko de tabako o sutte wa ikemasen.* (You must not smoke here.)

It's the voice of rules, parents and teachers. In casual talk it shrinks to **ちゃだめ** (*cha dame*), or じゃだめ after んで:

- 触っちゃだめ！ *Sawatcha dame!* (Don't touch!)
- 飲んじゃだめだよ。 *Nonja dame da yo.* (You mustn't drink that.)

## How to answer

| Question: 使ってもいいですか (May I use it?) | Effect |
| --- | --- |
| はい、どうぞ。 *Hai, dōzo.* | friendly yes |
| はい、いいですよ。 *Hai, ii desu yo.* | relaxed yes |
| すみません、それはちょっと…。 *Sumimasen, sore wa chotto …* | polite no |
| いいえ、いけません。 *Iie, ikemasen.* | strict no, as to a child |

To an adult, the last answer is rude. Prefer the third, or ask: 使わないでください (*tsukawanaide kudasai*, please don't use it).

## Asking the right way

- **できますか for** *may I*. 写真を撮ることができますか asks whether it's possible. For permission, てもいいですか is clearer.
- **はいいです in the question.** 撮ってはいいですか isn't used. The particle in this pattern is も.
- **Announcing a ban** to a superior. State the rule instead: ここは禁煙です (*koko wa kin'en desu*, this is a non-smoking area).

てもいい opens the door, てはいけない shuts it. Ask with the first as often as you like; leave the second to signs and parents, and refuse with a soft ちょっと.
`,
  },
  {
    title: 'Must and don’t have to',
    level: 'Intermediate',
    introduction:
      'There is no single word for must in Japanese. Instead you say that it won’t do if you don’t, and the everyday versions of this are much shorter.',
    content: `# Must and don't have to

*I must go* becomes, piece by piece, *if I don't go, it won't do*. The long form looks frightening, but only its first part changes.

## Building it

Take the ない form, replace the last い with **ければ** and add **なりません**:

- 行かない → 行かなければなりません *ikanakereba narimasen* (must go)
- 食べない → 食べなければなりません *tabenakereba narimasen* (must eat)
- しない → しなければなりません *shinakereba narimasen* (must do)

The end stays the same, whoever has the duty:

- 明日、早く起きなければなりません。 *Ashita, hayaku okinakereba narimasen.* (I have to get up early tomorrow.)

## What people really say

| Form | Where you meet it |
| --- | --- |
| 行かなければなりません *ikanakereba narimasen* | writing, speeches, duties |
| 行かないといけません *ikanai to ikemasen* | polite conversation |
| 行かなきゃ *ikanakya* | casual |
| 行かなくちゃ *ikanakucha* | casual |

The casual ones break off in the middle: *if I don't go …* The rest is understood.

- あ、もう十時！帰らなきゃ。 *A, mō jūji! Kaeranakya.* (Oh, ten already! I've got to go home.)

For your first conversations, 〜ないといけません is a good choice. It's polite, and shorter than the textbook form.

For *had to*, put the last part into the past:

- 昨日は働かなければなりませんでした。 *Kinō wa hatarakanakereba narimasen deshita.* (I had to work yesterday.)

## Not having to

Replace ない with **なくてもいいです** (*nakute mo ii desu*), *it's all right even if you don't*:

- 予約しなくてもいいです。 *Yoyaku shinakute mo ii desu.* (You don't need a reservation.)
- 全部食べなくてもいいですよ。 *Zenbu tabenakute mo ii desu yo.* (You don't have to eat all of it.)

Mind the gap between two English neighbors: *you don't have to* is なくてもいい, *you must not* is てはいけない.

## At the doctor's

1. 薬を飲まなければなりませんか。 *Kusuri o nomanakereba narimasen ka.* (Do I have to take medicine?)
2. いいえ、飲まなくてもいいです。 *Iie, nomanakute mo ii desu.* (No, you don't have to.)
3. でも、今日は休まないといけませんよ。 *Demo, kyō wa yasumanai to ikemasen yo.* (But you have to rest today.)

## Count the negatives

- Losing count of the negatives. There are two, なければ and なりません, and together they make a *must*. 行かなければなります is no sentence.
- Forgetting わ with verbs in う: 買う gives 買**わ**なければなりません.

Two negatives make a duty: なければなりません in writing, ないといけません in talk, なきゃ among friends. One negative with てもいい sets you free: なくてもいいです.
`,
  },
  {
    title: 'Experience and advice',
    level: 'Intermediate',
    introduction:
      'Have you ever been to Japan? You had better take an umbrella. Both sentences use the plain past, though neither talks about a finished moment.',
    content: `# Experience and advice with the た-form

## Have you ever …?

The plain past + **ことがあります** (*koto ga arimasu*) says that you have the experience of something:

- 日本に行ったことがありますか。 *Nihon ni itta koto ga arimasu ka.* (Have you ever been to Japan?)
- はい、二回行ったことがあります。 *Hai, nikai itta koto ga arimasu.* (Yes, I've been there twice.)
- いいえ、一度もありません。 *Iie, ichido mo arimasen.* (No, never.)

こと means *a matter* or *fact*, so you are saying: the fact of having gone exists. The negative falls on あります, never on the first verb:

- 納豆を食べたことがありません。 *Nattō o tabeta koto ga arimasen.* (I've never eaten natto.)

This is not for everything that English puts in the perfect. Use it for experiences in life, not for news of today. *I've had breakfast* is 朝ご飯を食べました.

## You'd better …

The plain past + **ほうがいいです** (*hō ga ii desu*) gives advice for the future. The past form is only a part of the pattern:

- 傘を持って行ったほうがいいですよ。 *Kasa o motte itta hō ga ii desu yo.* (You'd better take an umbrella.)
- 早く寝たほうがいいです。 *Hayaku neta hō ga ii desu.* (You ought to go to bed early.)

To advise against something, use the plain negative in the **present**:

- お酒を飲まないほうがいいです。 *Osake o nomanai hō ga ii desu.* (You'd better not drink alcohol.)

| | Yes | No |
| --- | --- | --- |
| Experience | 見たことがあります *mita koto ga arimasu* | 見たことがありません *mita koto ga arimasen* |
| Advice | 見たほうがいいです *mita hō ga ii desu* | 見ないほうがいいです *minai hō ga ii desu* |

## Softer suggestions

ほうがいい can sound as if something bad will happen otherwise. For a friendly tip, use たらどうですか (*tara dō desu ka*, how about …?):

- 先生に聞いたらどうですか。 *Sensei ni kiitara dō desu ka.* (Why don't you ask the teacher?)

## Just now

A third pattern with the plain past is **ばかりです** (*bakari desu*), for something that has only just happened:

- 日本に来たばかりです。 *Nihon ni kita bakari desu.* (I've only just come to Japan.)

## Forms that get mixed up

- 行くことがあります instead of 行ったことがあります. The first exists, but means *I sometimes go*.
- 飲まなかったほうがいい for *better not drink*. The negative is 飲まないほうがいい.
- Naming a date: 去年日本に行ったことがあります mixes an experience with a particular trip. With *last year* say 行きました.

た + ことがある looks back over your life, た + ほうがいい looks ahead with advice. In the first the *not* comes at the end, in the second it sits in the verb before ほうが.
`,
  },
  {
    title: 'Several actions at once',
    level: 'Intermediate',
    introduction:
      'Sum up your weekend with a few examples, or say that you listen to music while you cook. Two patterns go beyond the simple chain of て-forms.',
    content: `# Several actions: examples and simultaneous actions

What did you do on Sunday? With て-forms you would have to list everything in order. Usually you only want to name a thing or two.

## 〜たり〜たりする: things like these

Take the plain past, add **り** to each verb, and close with する:

- 日曜日は本を読んだり、音楽を聞いたりしました。 *Nichiyōbi wa hon o yondari, ongaku o kiitari shimashita.* (On Sunday I read, listened to music and so on.)
- 休みの日は買い物をしたり、友達に会ったりします。 *Yasumi no hi wa kaimono o shitari, tomodachi ni attari shimasu.* (On days off I go shopping, meet friends and the like.)

する carries the tense. One たり alone is possible, too: テレビを見たりします (*terebi o mitari shimasu*, I watch TV and such).

With opposites, the pattern shows a back and forth:

- 雨が降ったり止んだりしています。 *Ame ga futtari yandari shite imasu.* (It's raining on and off.)

## 〜ながら: while doing

When one person does two things at the same time, add **ながら** to the ます stem of the less important one:

- 音楽を聞きながら料理をします。 *Ongaku o kikinagara ryōri o shimasu.* (I cook while listening to music.)
- 歩きながらスマホを見ないでください。 *Arukinagara sumaho o minaide kudasai.* (Please don't look at your phone while walking.)

The main action comes last. It can also be a longer stretch of life: 働きながら大学に通っています (*hatarakinagara daigaku ni kayotte imasu*, I'm going to university while working).

## Which one do I need?

| You want to say | Form | Example with 食べる and 話す |
| --- | --- | --- |
| first this, then that | て | 食べて、話します |
| this, that and more | たり | 食べたり、話したりします |
| both at the same moment | ながら | 食べながら話します |

## Two people

ながら needs a single subject. If *you* cook while *I* clean, use 間 (*aida*, during):

- 母が料理をしている間、私は掃除をしました。 *Haha ga ryōri o shite iru aida, watashi wa sōji o shimashita.* (While my mother was cooking, I cleaned.)

## Endings to get right

- **No する at the end.** 読んだり、聞いたりました is wrong. It must be 聞いたりしました.
- **ながら on the て-form or the dictionary form.** It's 聞きながら, from 聞きます.
- **たり for a fixed order.** Getting up and then washing your face is a sequence: 起きて、顔を洗います.

たり picks samples out of what you did, ながら lays one action over another, and て sets them in a row. In all three, the last verb decides about time and politeness.
`,
  },
  {
    title: 'When, before and after',
    level: 'Intermediate',
    introduction:
      'When I was a child, before going to bed, after the meal: these phrases come first in Japanese, and each asks for a certain verb form in front of it.',
    content: `# When, before and after

English puts *when*, *before* and *after* at the head of a clause. Japanese puts them at its end, and the clause comes before the main sentence.

| Word | After a verb | After a noun |
| --- | --- | --- |
| 前に *mae ni* (before) | dictionary form: 寝る前に | の: 食事の前に |
| 後で *ato de* (after) | た-form: 寝た後で | の: 食事の後で |
| とき *toki* (when) | either form | の: 子供のとき |

## Before and after

- 寝る前に歯を磨きます。 *Neru mae ni ha o migakimasu.* (I brush my teeth before going to bed.)
- 宿題をした後で遊びました。 *Shukudai o shita ato de asobimashita.* (I played after doing my homework.)

The forms never change, not even when the whole sentence is in the past. *Before*: it hasn't happened yet, so 寝る. *After*: it's done, so 寝た.

- 日本に来る前に、日本語を勉強しました。 *Nihon ni kuru mae ni, nihongo o benkyō shimashita.* (I studied Japanese before I came to Japan.)

Beside 後で there is **てから** (*te kara*), which ties the two actions more closely: first this, and only then that.

- 手を洗ってから食べましょう。 *Te o aratte kara tabemashō.* (Let's wash our hands and then eat.)

## When: is it done by then?

Before とき you have a choice, and it means something. The question is whether the first action is complete when the second happens.

- 日本に**行く**とき、かばんを買いました。 *Nihon ni iku toki, kaban o kaimashita.* (When I was going to Japan, I bought a bag.) I bought it before I arrived.
- 日本に**行った**とき、かばんを買いました。 *Nihon ni itta toki, kaban o kaimashita.* (When I was in Japan, I bought a bag.) I bought it there.

This explains two greetings: you say いただきます *when you are about to eat* (食べるとき) and ごちそうさま *when you have eaten* (食べたとき).

With adjectives and nouns there is no such trick:

- 若いとき *wakai toki* (when I was young)
- ひまなとき *hima na toki* (when I have time)
- 学生のとき *gakusei no toki* (when I was a student)

## The form in front

- 来た前に: however past it is, 前に takes 来る.
- 食べる後で: it must be 食べた後で.
- Polite forms inside: 寝ます前に should be 寝る前に. Save the politeness for the end of the sentence.
- Mixing up 三日前 (*mikka mae*, three days ago) and 三日後 (*mikka go*, three days later), where a number comes directly before 前 and 後.

Dictionary form + 前に, た-form + 後で, always. With とき, ask yourself whether the first thing was finished at that moment: if so, た; if not, the dictionary form.
`,
  },
  {
    title: 'Comparing things',
    level: 'Intermediate',
    introduction:
      'Japanese adjectives have no form for cheaper or cheapest. The particles より and のほうが, and the word 一番, do the comparing for them.',
    content: `# Comparing things

*Cheap, cheaper, cheapest*: three forms in English, a single one in Japanese. 安い (*yasui*) stays 安い, and the words around it show which thing wins.

## A is more … than B

**より** (*yori*) means *than* and follows the loser:

- 電車はバスより速いです。 *Densha wa basu yori hayai desu.* (The train is faster than the bus.)
- 今日は昨日より暑いです。 *Kyō wa kinō yori atsui desu.* (Today is hotter than yesterday.)

No *more* is needed. A word of degree can stand before the adjective: ずっと (*zutto*, far), 少し (*sukoshi*, a little), もっと (*motto*, even more).

- 東京は私の町よりずっと大きいです。 *Tōkyō wa watashi no machi yori zutto ōkii desu.* (Tokyo is far bigger than my town.)

## Which of the two?

Ask with **どちら** (*dochira*, casually どっち) and answer with **のほうが** (*no hō ga*), *the side of*:

- コーヒーと紅茶と、どちらが好きですか。 *Kōhī to kōcha to, dochira ga suki desu ka.* (Which do you like better, coffee or tea?)
- 紅茶のほうが好きです。 *Kōcha no hō ga suki desu.* (I prefer tea.)
- どちらも好きです。 *Dochira mo suki desu.* (I like both.)

## The best of all

**一番** (*ichiban*, number one) before the adjective makes the superlative. The group takes で:

- 日本で一番高い山は富士山です。 *Nihon de ichiban takai yama wa Fujisan desu.* (The highest mountain in Japan is Mount Fuji.)
- 果物の中で何が一番好きですか。 *Kudamono no naka de nani ga ichiban suki desu ka.* (Which fruit do you like best?)

| You compare | Question word | Answer |
| --- | --- | --- |
| two things | どちら | … のほうが |
| three or more named things | どれ | … が一番 |
| a whole group | 何, 誰, どこ, いつ | … が一番 |

## Comparing actions

Verbs in the plain form can be compared like nouns. の is not needed before ほうが:

- 作るより買うほうが安いです。 *Tsukuru yori kau hō ga yasui desu.* (It's cheaper to buy it than to make it.)

## Equal, or not as much

- 弟は私と同じぐらい背が高いです。 *Otōto wa watashi to onaji gurai se ga takai desu.* (My younger brother is about as tall as I am.)
- 今年の冬は去年ほど寒くないです。 *Kotoshi no fuyu wa kyonen hodo samukunai desu.* (This winter isn't as cold as last year's.)

**ほど** (*hodo*) needs a negative ending here.

## Slips when comparing

- より on the wrong noun. In AはBより大きい, A is the big one.
- もっと for *more than*: 電車はもっと速いです means *even faster*, without a partner. If you name the partner, より is enough.

より marks what loses, のほうが what wins, and 一番 the champion of a group. The adjective itself never changes.
`,
  },
  {
    title: 'Can and cannot',
    level: 'Intermediate',
    introduction:
      'I can swim, I can’t read this kanji, can you come on Friday? The potential form puts can into the verb itself and makes a new verb out of it.',
    content: `# Can and cannot: the potential form

## How to make it

| Group | Change | Examples |
| --- | --- | --- |
| 1 | last sound *u* → *eru* | 話す → 話せる *hanaseru*, 読む → 読める *yomeru*, 買う → 買える *kaeru* |
| 2 | る → られる | 食べる → 食べられる *taberareru*, 見る → 見られる *mirareru* |
| する | | できる *dekiru* |
| 来る | | 来られる *korareru* |

The result is a new verb of group 2, with all the forms you know: 話せます, 話せません, 話せた, 話せなくて.

- 日本語が少し話せます。 *Nihongo ga sukoshi hanasemasu.* (I can speak a little Japanese.)
- この漢字が読めません。 *Kono kanji ga yomemasen.* (I can't read this kanji.)
- 金曜日に来られますか。 *Kin'yōbi ni koraremasu ka.* (Can you come on Friday?)

## が instead of を

The thing you can do usually takes が: 漢字**が**読める. You will hear を as well, but が is the safe choice. Other particles stay: 駅**に**行けます, 海**で**泳げます.

## The short form

In conversation, many speakers drop ら in group 2 and with 来る: 食べれる (*tabereru*), 見れる (*mireru*), 来れる (*koreru*). You will hear this everywhere. In writing and in exams, keep the ら.

## Another way to say it

The dictionary form + **ことができます** (*koto ga dekimasu*) means the same, but is more formal. It's common in notices and explanations:

- ここで切符を買うことができます。 *Koko de kippu o kau koto ga dekimasu.* (Tickets can be bought here.)

## Seeing and hearing

Two verbs have a partner for what simply reaches your eyes or ears:

- 部屋から海が**見えます**。 *Heya kara umi ga miemasu.* (You can see the sea from the room.)
- 鳥の声が**聞こえます**。 *Tori no koe ga kikoemasu.* (I can hear birds.)

見られます and 聞けます are for a chance you take: スマホで映画が見られます (*sumaho de eiga ga miraremasu*, you can watch movies on your phone).

## できる has a life of its own

Besides *can do*, it means that something is ready or has come into being:

- 晩ご飯ができました。 *Bangohan ga dekimashita.* (Dinner is ready.)
- 駅前に新しい店ができました。 *Ekimae ni atarashii mise ga dekimashita.* (A new shop has opened by the station.)

## One *can* is enough

- 分かれます for *I can understand*. 分かる already contains the *can*: 分かります.
- 泳ぐできます: two verbs can't stand side by side. Either 泳げます or 泳ぐことができます.
- Asking 手伝えますか for *can you help me?* It asks about ability. As a request, say 手伝ってくれませんか.

Group 1 takes *-eru*, group 2 takes られる, する becomes できる. Mark what you can do with が, and leave seeing and hearing without effort to 見える and 聞こえる.
`,
  },
  {
    title: 'Verbs before nouns',
    level: 'Intermediate',
    introduction:
      'The book that I bought yesterday needs no word for that in Japanese. You put the sentence in front of the noun and take care of its verb form.',
    content: `# Describing nouns with whole sentences

English hangs a description behind the noun: *the book **that I bought yesterday***. Japanese sets it in front, exactly where an adjective would go:

- 大きい**本** *ōkii hon* (a big book)
- 昨日買った**本** *kinō katta hon* (the book I bought yesterday)

There is no *that*, *which* or *who*, and no link of any kind between the verb and the noun.

## The rule

The verb before the noun is in a **plain form**. Politeness comes at the very end of the whole sentence.

| Plain form | Example | Meaning |
| --- | --- | --- |
| present | 日本語を話す人 *nihongo o hanasu hito* | people who speak Japanese |
| negative | 肉を食べない人 *niku o tabenai hito* | people who don't eat meat |
| past | 母が作ったケーキ *haha ga tsukutta kēki* | the cake my mother made |
| in progress | 本を読んでいる人 *hon o yonde iru hito* | the person reading a book |

## Growing a sentence

Take a simple sentence: これは写真です。 *Kore wa shashin desu.* (This is a photo.) Now describe the photo:

1. これは**京都の**写真です。 *Kore wa Kyōto no shashin desu.* (This is a photo of Kyoto.)
2. これは**京都で撮った**写真です。 *Kore wa Kyōto de totta shashin desu.* (This is a photo I took in Kyoto.)
3. これは**去年友達と京都で撮った**写真です。 *Kore wa kyonen tomodachi to Kyōto de totta shashin desu.* (This is a photo I took in Kyoto with a friend last year.)

Everything you add goes before the noun. The frame これは … です stays untouched.

## Who does it? が, not は

Inside the description, the one who acts takes が, or の in its place:

- 私**が**好きな歌 *watashi ga suki na uta* (the song I like)
- 田中さん**の**書いたメール *Tanaka-san no kaita mēru* (the email Ms. Tanaka wrote)

は belongs to the main sentence. In 私は母が作ったケーキを食べました (*watashi wa haha ga tsukutta kēki o tabemashita*), は tells you who ate, が who baked.

## Useful in town

- 新宿に行く電車はどれですか。 *Shinjuku ni iku densha wa dore desu ka.* (Which is the train that goes to Shinjuku?)
- 英語が分かる人はいますか。 *Eigo ga wakaru hito wa imasu ka.* (Is there anyone who understands English?)

## Nothing between verb and noun

- 買ったの本: no の after a verb.
- 買いました本: the polite form doesn't fit here. Use 買った本.
- Starting with the noun, as in English. If you catch yourself saying 本 first, stop and begin with what you know about it.

Description first, in the plain form and with が for its own subject; then the noun, without any link. When you read, look for a plain verb right before a noun: everything in front of it may describe that noun.
`,
  },
  {
    title: 'Nouns with の and こと',
    level: 'Intermediate',
    introduction:
      'Cooking is fun, I forgot to call, my hobby is taking photos: to use an action as a noun, Japanese adds の or こと. Often either works, but not always.',
    content: `# Turning verbs into nouns

A particle such as が or を wants a noun before it. So what do you do with *I like **swimming***? You wrap up the verb with **の** (*no*) or **こと** (*koto*):

- 泳ぐ**の**が好きです。 *Oyogu no ga suki desu.* (I like swimming.)
- 泳ぐ**こと**が好きです。 *Oyogu koto ga suki desu.* (I like swimming.)

The verb before them is in a plain form, in whatever tense you need: 食べる, 食べない, 食べた.

## Often you can choose

In many sentences both are right. の is lighter and more common in speech, こと a little more abstract and at home in writing.

- 料理をするのは楽しいです。 *Ryōri o suru no wa tanoshii desu.* (Cooking is fun.)
- 電話するのを忘れました。 *Denwa suru no o wasuremashita.* (I forgot to call.)
- 漢字を覚えるのは大変です。 *Kanji o oboeru no wa taihen desu.* (Learning kanji is hard work.)

## Sometimes you can't

| Only の | Only こと |
| --- | --- |
| with 見る, 見える, 聞く, 聞こえる | directly before です |
| with 手伝う (help) and 待つ (wait) | in set patterns: ことがある, ことができる, ことにする |

The left column is about something you witness or join as it happens:

- 子供が歌っているのが聞こえます。 *Kodomo ga utatte iru no ga kikoemasu.* (I can hear a child singing.)
- 母が料理をするのを手伝いました。 *Haha ga ryōri o suru no o tetsudaimashita.* (I helped my mother cook.)

The right column names a matter or an idea:

- 趣味は写真を撮ることです。 *Shumi wa shashin o toru koto desu.* (My hobby is taking photos.)
- 引っ越すことにしました。 *Hikkosu koto ni shimashita.* (I've decided to move.)

When others or the circumstances have decided, する gives way to なる: 大阪で働くことになりました。 *Ōsaka de hataraku koto ni narimashita.* (It's been settled that I'll work in Osaka.)

## Picking out one part

の also builds sentences that put one piece in the spotlight, like *it was … that*:

- このケーキを作ったのは兄です。 *Kono kēki o tsukutta no wa ani desu.* (It was my older brother who made this cake.)
- 日本に来たのは三年前です。 *Nihon ni kita no wa sannen mae desu.* (It was three years ago that I came to Japan.)

## Don't forget the wrapper

- 趣味は写真を撮ります: a hobby can't *be* a verb. End in 撮ることです.
- 泳ぐが好きです: the wrapper is missing. Between a verb and が there must be の or こと.
- 食べますのが好きです: use the plain form.

の and こと let a verb stand where a noun belongs. In doubt, say の in the middle of a sentence and こと before です; for what you see, hear or help with, always の.
`,
  },
  {
    title: 'Thinking and saying',
    level: 'Intermediate',
    introduction:
      'Share an opinion or pass on what somebody told you. The particle と marks the end of the thought or quotation, and plain forms stand before it.',
    content: `# Thinking and saying with と

An opinion without *I think* can sound hard in Japanese. **と思います** (*to omoimasu*) softens it:

- この映画は面白いと思います。 *Kono eiga wa omoshiroi to omoimasu.* (I think this movie is interesting.)
- 明日は雨が降ると思います。 *Ashita wa ame ga furu to omoimasu.* (I think it will rain tomorrow.)

The particle **と** closes the quotation, like the second of two quotation marks. What you think comes first, と next, and the thinking last.

## Plain forms before と

| | Before と | Example |
| --- | --- | --- |
| verb | 行く, 行かない, 行った | 行くと思います (I think she'll go) |
| い-adjective | 高い, 高くない | 高いと思います (I think it's expensive) |
| な-adjective | 便利**だ** | 便利だと思います (I think it's handy) |
| noun | 学生**だ** | 学生だと思います (I think he's a student) |

Don't forget だ in the last two rows, and don't add it to い-adjectives.

## *I don't think* goes inside

English says *I don't think he'll come*. Japanese thinks that he *won't* come:

- 彼は来ないと思います。 *Kare wa konai to omoimasu.* (I don't think he'll come.)

来るとは思いません exists too, but puts weight on the denial: *I really don't expect him to come*.

## Reporting words

With **言う** (*iu*, say) you can quote word for word or tell the content:

- 田中さんは「行きます」と言いました。 *Tanaka-san wa "ikimasu" to iimashita.* (Ms. Tanaka said, "I'm going.")
- 田中さんは行くと言いました。 *Tanaka-san wa iku to iimashita.* (Ms. Tanaka said that she was going.)

There is no shift of tense. *Said that she **was** going* keeps the 行く of the moment when it was said.

To pass on a message, 言っていました (*itte imashita*) is more natural:

- 先生は明日テストがあると言っていました。 *Sensei wa ashita tesuto ga aru to itte imashita.* (The teacher said there's a test tomorrow.)

In casual speech と becomes **って** (*tte*): 来ないって (*konai tte*, he says he's not coming).

## Other people's opinions

と思います is about yourself, now. For someone else's view use 思っています: 母はこの家が高いと思っています。 *Haha wa kono ie ga takai to omotte imasu.* (My mother thinks this house is expensive.)

The same と serves for names: 「すし」は英語で何と言いますか。 *"Sushi" wa eigo de nan to iimasu ka.* (What is "sushi" called in English?)

Thought or words in the plain form, then と, then 思う or 言う. Put the *not* inside the thought, leave the tense as it was, and add だ after nouns and な-adjectives.
`,
  },
];
