/*
 * Supplies ten beginner lessons on Japanese grammar as plain data, with no logic of its own. Each
 * entry pairs a short plain-text introduction with a long Markdown body held in a template
 * literal, so a lesson's headings, tables and example lists travel as one string. The array runs
 * from the object, time and place particles through existence and position to the two kinds of
 * adjective, and ends with が and its contrast with は. Later lessons lean on earlier ones: the one
 * on likes calls 好き a な-adjective, which the lesson before it explains. The import is type-only,
 * so it leaves nothing behind at run time.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Keep the body text at the left margin: line breaks and leading spaces inside the backticks are
 * part of the string, and Markdown reads four spaces of indent after a blank line as a code block.
 * A literal backtick or a dollar sign followed by an opening brace must be escaped. Table rows
 * need as many cells as their header, even where the first header cell is blank, as in the
 * adjective form tables. Several Japanese phrases are wrong on purpose, such as 日本語を勉強をします with
 * its second を or 高いでした for 高かったです; correcting them would empty the warning beside them.
 */
export const beginner2: GrammarTopic[] = [
  {
    title: 'The particle を',
    level: 'Beginner',
    introduction:
      'を stands between a thing and the verb that acts on it. Most uses are as easy as in English, but a few verbs want another particle than you would guess.',
    content: `# Marking the object with を

What do you eat? What do you read? The answer is the object of the verb, and Japanese marks it with **を**. The letter is written *wo* on keyboards but sounds like *o*, and you will meet it almost only as this particle.

- 新聞**を**読みます。 *Shinbun o yomimasu.* (I read the newspaper.)
- 何**を**食べますか。 *Nani o tabemasu ka.* (What will you have to eat?)
- 切符**を**二枚買いました。 *Kippu o nimai kaimashita.* (I bought two tickets.)

## Doing an activity

Many activities are a noun with する. You can put を between them or leave it out:

- 日本語を勉強します。 *Nihongo o benkyō shimasu.* (I study Japanese.)
- 日本語の勉強をします。 *Nihongo no benkyō o shimasu.* (I study Japanese; literally: I do Japanese study.)

Use を once only. 日本語を勉強をします has one too many.

## Moving through a place

With verbs of movement, を marks the space you pass through or the place you leave:

- 公園を歩きます。 *Kōen o arukimasu.* (I walk through the park.)
- 橋を渡ります。 *Hashi o watarimasu.* (I cross the bridge.)
- 八時にうちを出ます。 *Hachiji ni uchi o demasu.* (I leave home at eight.)
- 次の駅で電車を降ります。 *Tsugi no eki de densha o orimasu.* (I get off the train at the next station.)

## Verbs that surprise English speakers

These have an object in English, yet no を in Japanese:

| English | Japanese | Particle |
| --- | --- | --- |
| meet a friend | 友達**に**会う *tomodachi ni au* | に |
| take a train | 電車**に**乗る *densha ni noru* | に |
| understand Japanese | 日本語**が**分かる *nihongo ga wakaru* | が |
| like music | 音楽**が**好き *ongaku ga suki* | が |

友達を会います is perhaps the most frequent particle mistake of beginners. Learn 会う together with its に.

## When を disappears

If the object becomes the topic or gets a *too*, は or も takes the place of を: お酒は飲みません (*osake wa nomimasen*, I don't drink alcohol). In relaxed speech を is often dropped: コーヒー飲む？ *Kōhī nomu?* (Want a coffee?)

を follows the thing that is eaten, read, bought or done, and also the road you walk and the place you leave. For *meet*, *ride*, *understand* and *like*, learn the other particle with the word.
`,
  },
  {
    title: 'The particles に and へ',
    level: 'Beginner',
    introduction:
      'に fixes a point: the hour something happens, the place you are heading for, the person you give something to. へ shares one of these jobs.',
    content: `# に and へ: when, and where to

Think of に (*ni*) as a pin on a map or a calendar. It marks the exact point at which an action happens or arrives.

## A point in time

- 六時に起きます。 *Rokuji ni okimasu.* (I get up at six.)
- 土曜日に会いましょう。 *Doyōbi ni aimashō.* (Let's meet on Saturday.)
- 八月に日本へ行きます。 *Hachigatsu ni Nihon e ikimasu.* (I'm going to Japan in August.)

English changes between *at*, *on* and *in*; に does for all three. But it only goes with times that have a number or a name. Words counted from today take nothing:

| With に | Without に |
| --- | --- |
| 三時に *sanji ni* (at three) | 今 *ima* (now) |
| 月曜日に *getsuyōbi ni* (on Monday) | 明日 *ashita* (tomorrow) |
| 五月に *gogatsu ni* (in May) | 来週 *raishū* (next week) |
| 2020年に *nisen nijū nen ni* (in 2020) | 毎朝 *maiasa* (every morning) |

If the time is only approximate, use ごろ (*goro*, around): 七時ごろ帰ります。 *Shichiji goro kaerimasu.* (I'll be home around seven.) に is optional after it.

## Where you are going

With 行く (*iku*, go), 来る (*kuru*, come) and 帰る (*kaeru*, go home), use に or **へ**:

- 学校に行きます。 *Gakkō ni ikimasu.* (I'm going to school.)
- 学校へ行きます。 *Gakkō e ikimasu.* (I'm going to school.)

As a particle, へ is read *e*, not *he*. The difference is slight: に looks at the arrival, へ at the direction. If in doubt, take に.

に also marks what you enter, board or sit down on: 電車に乗ります (*densha ni norimasu*, I get on the train), いすに座ります (*isu ni suwarimasu*, I sit down on a chair).

## The person who receives

- 母に電話をします。 *Haha ni denwa o shimasu.* (I'll call my mother.)
- 友達にメールを書きました。 *Tomodachi ni mēru o kakimashita.* (I wrote an email to a friend.)

## What you go for

Put the verb without its ます before に to give your purpose:

- 昼ご飯を食べに行きます。 *Hirugohan o tabe ni ikimasu.* (I'm going out to eat lunch.)

## Where に is too much

- 明日に行きます for *I'm going tomorrow*. Leave に out.
- Using に for the place where you *do* something. You eat at a restaurant with で: レストランで食べます。

A time with a number or a name, a destination, a receiver: に. へ can replace it for destinations only. And for today, tomorrow, next week or every day, no particle at all.
`,
  },
  {
    title: 'The particle で',
    level: 'Beginner',
    introduction:
      'で marks the place where something goes on and the means by which you do it: at home, by train, with chopsticks, in Japanese.',
    content: `# The particle で

**で** (*de*) answers two questions about an action: *where does it go on?* and *with what?*

## The scene of the action

- 図書館で勉強します。 *Toshokan de benkyō shimasu.* (I study at the library.)
- 駅で友達に会いました。 *Eki de tomodachi ni aimashita.* (I met a friend at the station.)
- どこで買いましたか。 *Doko de kaimashita ka.* (Where did you buy it?)

## The means

| With で | Reading | Meaning |
| --- | --- | --- |
| 電車で行きます | *densha de ikimasu* | go by train |
| はしで食べます | *hashi de tabemasu* | eat with chopsticks |
| 日本語で話します | *nihongo de hanashimasu* | speak in Japanese |
| カードで払います | *kādo de haraimasu* | pay by card |

Going on foot is an exception: 歩いて行きます (*aruite ikimasu*), with a verb form instead of で.

## How many, how much

で also sets a frame for people and amounts:

- 一人で来ました。 *Hitori de kimashita.* (I came alone.)
- 三つで五百円です。 *Mittsu de gohyaku en desu.* (It's five hundred yen for three.)
- 全部でいくらですか。 *Zenbu de ikura desu ka.* (How much is it altogether?)

## What it's made of, and why

The means can also be a material, or the cause of something that happened:

- この箱は紙で作りました。 *Kono hako wa kami de tsukurimashita.* (I made this box out of paper.)
- 風邪で会社を休みました。 *Kaze de kaisha o yasumimashita.* (I stayed home from work because of a cold.)

## で or に?

Both can mean *at* or *in*, and mixing them up is the classic mistake. Look at the verb:

- Something **goes on**: で. カフェで本を読みます。 *Kafe de hon o yomimasu.* (I read a book in a café.)
- Something or someone **is** there: に. カフェに友達がいます。 *Kafe ni tomodachi ga imasu.* (There's a friend of mine in the café.)
- You **arrive** there: に. カフェに行きます。 *Kafe ni ikimasu.* (I'm going to a café.)

Two verbs need a closer look. 住む (*sumu*, to live somewhere) counts as being there and takes に: 東京に住んでいます。 働く (*hataraku*, to work) is an action and takes で: 東京で働いています。

An event takes で even with あります, because it takes place: 公園でお祭りがあります。 *Kōen de omatsuri ga arimasu.* (There's a festival in the park.)

で is the stage on which things happen and the tool with which they are done. If nothing happens and somebody simply is there, lives there or gets there, change to に.
`,
  },
  {
    title: 'From and until',
    level: 'Beginner',
    introduction:
      'Opening hours, train rides and working days all have a start and an end. から marks the first, まで the second, for places as well as times.',
    content: `# From and until: から and まで

Two particles draw a line from one point to another. **から** (*kara*) is where it starts, **まで** (*made*) is where it ends. Like all particles they come after the noun, so the order is *nine from, five until*.

- 九時から五時まで働きます。 *Kuji kara goji made hatarakimasu.* (I work from nine to five.)
- 東京から京都まで新幹線で行きます。 *Tōkyō kara Kyōto made shinkansen de ikimasu.* (I'm taking the bullet train from Tokyo to Kyoto.)

Each can be used without the other:

- 会議は何時からですか。 *Kaigi wa nanji kara desu ka.* (What time does the meeting start?)
- 店は八時までです。 *Mise wa hachiji made desu.* (The shop is open until eight.)
- オーストラリアから来ました。 *Ōsutoraria kara kimashita.* (I come from Australia.)

## Reading a notice

| On the door | Reading | Meaning |
| --- | --- | --- |
| 十時から | *jūji kara* | from ten o'clock |
| 六時まで | *rokuji made* | until six o'clock |
| 月曜日から金曜日まで | *getsuyōbi kara kin'yōbi made* | from Monday to Friday |
| 今日から | *kyō kara* | starting today |

## How long does it take?

Together with かかります (*kakarimasu*, it takes) the pair gives you a travel question you will need often:

- ここから空港までどのぐらいかかりますか。 *Koko kara kūkō made dono gurai kakarimasu ka.* (How long does it take from here to the airport?)
- 一時間ぐらいかかります。 *Ichijikan gurai kakarimasu.* (It takes about an hour.)

## まで or までに?

A small に changes the meaning:

- 五時**まで**待ちます。 *Goji made machimasu.* (I'll wait until five.) The waiting fills the whole time.
- 五時**までに**帰ります。 *Goji made ni kaerimasu.* (I'll be home by five.) It happens once, at five at the latest.

English has the same pair, *until* and *by*, so ask yourself which word you would use.

## From a person

から also marks the person something comes from:

- 母から電話がありました。 *Haha kara denwa ga arimashita.* (There was a call from my mother.)
- 友達から聞きました。 *Tomodachi kara kikimashita.* (I heard it from a friend.)

## After the noun, not before it

- Placing から before the noun, as in English. It is 日曜日から, not から日曜日.
- Taking every から for *from*. After a whole sentence it means *because*: 寒いですから (*samui desu kara*, because it's cold).

Noun + から is the start, noun + まで is the end, and either may stand alone. For a deadline say までに.
`,
  },
  {
    title: 'There is and I have',
    level: 'Beginner',
    introduction:
      'Japanese has two verbs for existing: one for things, one for people and animals. They also say what you have and where things are.',
    content: `# There is and I have: あります and います

Is it alive and can it move by itself? Then it takes **います** (*imasu*). Everything else takes **あります** (*arimasu*).

| Who or what | Verb | Example |
| --- | --- | --- |
| people | います | 子供がいます。 *Kodomo ga imasu.* (There is a child.) |
| animals | います | 犬がいます。 *Inu ga imasu.* (There is a dog.) |
| things | あります | 本があります。 *Hon ga arimasu.* (There is a book.) |
| plants | あります | 木があります。 *Ki ga arimasu.* (There is a tree.) |
| events, time | あります | 時間があります。 *Jikan ga arimasu.* (There is time.) |

The dictionary forms are いる (group 2) and ある (group 1).

## Two patterns, two questions

**What is there?** Place に, thing が:

- 駅の前に銀行があります。 *Eki no mae ni ginkō ga arimasu.* (There's a bank in front of the station.)
- 部屋に誰がいますか。 *Heya ni dare ga imasu ka.* (Who is in the room?)

**Where is it?** Thing は, place に:

- 銀行は駅の前にあります。 *Ginkō wa eki no mae ni arimasu.* (The bank is in front of the station.)
- お母さんはどこにいますか。 *Okāsan wa doko ni imasu ka.* (Where is your mother?)

The first introduces something new; the second speaks of something you both know. It is the same choice as between *a bank* and *the bank*.

## Having

The same verbs say what you have, above all family, time, plans and questions:

- 妹が二人います。 *Imōto ga futari imasu.* (I have two younger sisters.)
- 質問があります。 *Shitsumon ga arimasu.* (I have a question.)
- 明日、テストがあります。 *Ashita, tesuto ga arimasu.* (I have a test tomorrow.)

## Not there

- すみません、お金がありません。 *Sumimasen, okane ga arimasen.* (Sorry, I have no money.)
- 今、田中さんはいません。 *Ima, Tanaka-san wa imasen.* (Ms. Tanaka isn't here now.)

For *nothing* and *nobody*, put 何も or 誰も before the negative:

- 冷蔵庫に何もありません。 *Reizōko ni nani mo arimasen.* (There's nothing in the fridge.)
- 部屋に誰もいません。 *Heya ni dare mo imasen.* (There's nobody in the room.)

います for people and animals, あります for the rest. Start with the place if you want to tell what is there, and with the thing if you want to tell where it is.
`,
  },
  {
    title: 'Above, under, next to',
    level: 'Beginner',
    introduction:
      'Words such as on, under and behind are nouns in Japanese. Link them to a thing with の and you can describe where anything is.',
    content: `# Above, under, next to

*Under the table* becomes, word for word, *the table's underside*: テーブルの下 (*tēburu no shita*). Position words are nouns, and の ties them to the thing you measure from.

| Word | Reading | Meaning |
| --- | --- | --- |
| 上 | *ue* | on, above |
| 下 | *shita* | under, below |
| 中 | *naka* | inside |
| 外 | *soto* | outside |
| 前 | *mae* | in front |
| 後ろ | *ushiro* | behind |
| 右 | *migi* | right |
| 左 | *hidari* | left |
| 隣 | *tonari* | next door, next to |
| 近く | *chikaku* | near |
| 間 | *aida* | between |

## Building the phrase

Thing + の + position + particle. Which particle comes last depends on the verb:

- かぎはかばんの中に**あります**。 *Kagi wa kaban no naka ni arimasu.* (The key is in the bag.)
- 店の前で**待ちます**。 *Mise no mae de machimasu.* (I'll wait in front of the shop.)
- 猫がベッドの下に**います**。 *Neko ga beddo no shita ni imasu.* (There's a cat under the bed.)

For *between* you need two things joined by と:

- 銀行と郵便局の間です。 *Ginkō to yūbinkyoku no aida desu.* (It's between the bank and the post office.)

## Asking your way

1. すみません、この近くにコンビニがありますか。 *Sumimasen, kono chikaku ni konbini ga arimasu ka.* (Excuse me, is there a convenience store near here?)
2. はい、あのホテルの隣にあります。 *Hai, ano hoteru no tonari ni arimasu.* (Yes, next to that hotel.)
3. 右ですか、左ですか。 *Migi desu ka, hidari desu ka.* (On the right or on the left?)

## 隣 or 横?

隣 is for neighbors of the same kind: two houses, two people, two shops. For things of different kinds, such as a bicycle beside a door, say 横 (*yoko*, beside): ドアの横に自転車があります。 *Doa no yoko ni jitensha ga arimasu.* (There's a bicycle beside the door.)

## Watch the order

- **Reversed order.** 下のテーブル is *the lower table*. *Under the table* is テーブルの下.
- **A missing の.** かばん中に needs its link: かばんの中に.
- **The English word for inside.** *In Japan* is simply 日本に or 日本で. Use の中 for the inside of something like a box, a bag or a room.

Say the thing first, then の, then the position, and finish with に for being there or で for doing something there. Read it backwards and you have the English phrase.
`,
  },
  {
    title: 'い-adjectives',
    level: 'Beginner',
    introduction:
      'Adjectives in い change their own ending for not and was, much as verbs do. Once you know the four forms, food, weather and prices are easy to talk about.',
    content: `# い-adjectives

Words such as 高い (*takai*, expensive or high), 寒い (*samui*, cold) and おいしい (*oishii*, tasty) end in **い**. They stand directly before a noun or at the end of a sentence:

- 高い時計 *takai tokei* (an expensive watch)
- この時計は高いです。 *Kono tokei wa takai desu.* (This watch is expensive.)

## The ending does the work

Take off the last い and add what you need. です stays at the end, unchanged, to keep the sentence polite.

| | Form | Example |
| --- | --- | --- |
| is | 高**い**です *takai desu* | 今日は寒いです。 *Kyō wa samui desu.* (It's cold today.) |
| isn't | 高**くない**です *takakunai desu* | 今日は寒くないです。 *Kyō wa samukunai desu.* (It isn't cold today.) |
| was | 高**かった**です *takakatta desu* | 昨日は寒かったです。 *Kinō wa samukatta desu.* (It was cold yesterday.) |
| wasn't | 高**くなかった**です *takakunakatta desu* | 昨日は寒くなかったです。 *Kinō wa samukunakatta desu.* (It wasn't cold yesterday.) |

For *isn't* and *wasn't* there is also a slightly more formal pair: 高くありません, 高くありませんでした.

## One irregular word

いい (*ii*, good) has an older twin, よい (*yoi*), and takes all its other forms from it:

- いいです *ii desu*, **よ**くないです *yokunai desu*, **よ**かったです *yokatta desu*, **よ**くなかったです *yokunakatta desu*

You will hear よかった all the time: *I'm glad!*, *That's a relief!*

## Two qualities at once

To join a second adjective, turn い into くて (*kute*):

- この店は安くておいしいです。 *Kono mise wa yasukute oishii desu.* (This place is cheap and good.)

Learn adjectives with their opposites, and you get two for one:

| | Opposite |
| --- | --- |
| 大きい *ōkii* (big) | 小さい *chiisai* (small) |
| 新しい *atarashii* (new) | 古い *furui* (old) |
| 高い *takai* (expensive) | 安い *yasui* (cheap) |
| 暑い *atsui* (hot) | 寒い *samui* (cold) |

## Describing how you do something

Change い into く and you have an adverb: 早く起きます (*hayaku okimasu*, I get up early). With なる (*naru*, become) the same form shows a change: 寒くなりました (*samuku narimashita*, it has gotten cold).

## At dinner

- おいしいですか。 *Oishii desu ka.* (Is it good?)
- はい、とてもおいしいです。でも、ちょっと辛いです。 *Hai, totemo oishii desu. Demo, chotto karai desu.* (Yes, very good. But a bit spicy.)

## Wrong endings

- **高いでした.** The past belongs in the adjective: 高かったです.
- **高いじゃないです** for *it isn't expensive*. Say 高くないです.
- Treating きれい (*kirei*, pretty, clean) and 有名 (*yūmei*, famous) as い-adjectives. They are な-adjectives, whatever their last sound.

い, くない, かった, くなかった: four endings on the adjective itself, and です after them for politeness. Only いい jumps to よ.
`,
  },
  {
    title: 'な-adjectives',
    level: 'Beginner',
    introduction:
      'The second kind of adjective behaves like a noun and needs な before the word it describes. Many of the words for places and people belong here.',
    content: `# な-adjectives

*Quiet*, *famous*, *convenient*, *healthy*: in Japanese these words don't end in a changing い. They stay as they are and let です do the changing, just like a noun. Only before a noun do they need a link, and that link is **な** (*na*).

- 静か**な**部屋 *shizuka na heya* (a quiet room)
- 部屋は静かです。 *Heya wa shizuka desu.* (The room is quiet.)

## The four forms

| | Form with 静か | Meaning |
| --- | --- | --- |
| is | 静かです *shizuka desu* | It is quiet. |
| isn't | 静かじゃありません *shizuka ja arimasen* | It isn't quiet. |
| was | 静かでした *shizuka deshita* | It was quiet. |
| wasn't | 静かじゃありませんでした *shizuka ja arimasen deshita* | It wasn't quiet. |

If you know 学生です and its forms, you know these as well.

## Words worth learning first

- きれい *kirei* (pretty, clean)
- 元気 *genki* (well, lively)
- 有名 *yūmei* (famous)
- 便利 *benri* (convenient)
- 親切 *shinsetsu* (kind)
- 大切 *taisetsu* (important)
- 簡単 *kantan* (easy)
- ひま *hima* (free, not busy)

きれい, 有名 and 嫌い (*kirai*, disliked) end in an *i* sound but belong here. So it is きれいじゃありません, never きれくない.

## Both kinds side by side

- 新しい町 *atarashii machi* (a new town): い-adjective, no link
- 有名な町 *yūmei na machi* (a famous town): な-adjective, with な

You can use several at once. To join them inside a sentence, a な-adjective takes で and an い-adjective changes い into くて:

- この町は静かできれいです。 *Kono machi wa shizuka de kirei desu.* (This town is quiet and pretty.)
- この部屋は広くて便利です。 *Kono heya wa hirokute benri desu.* (This room is spacious and convenient.)

## Making an adverb

Here な becomes に: 静かに話します (*shizuka ni hanashimasu*, I speak quietly), 元気になりました (*genki ni narimashita*, I'm well again).

## な, の or nothing?

- な before です: 部屋は静かなです. At the end of a polite sentence there is no な.
- の instead of な: 有名の人 should be 有名な人 (*yūmei na hito*, a famous person).

な before a noun, に before a verb, で to go on, and です with its four forms at the end. When you learn a new adjective, learn it with a noun, as in きれいな町, and you will never doubt its kind.
`,
  },
  {
    title: 'Likes, skills and needs',
    level: 'Beginner',
    introduction:
      'What you like, are good at or understand looks like an object in English, but in Japanese it takes が. This small group of words is in use every day.',
    content: `# Likes, skills and understanding with が

In *I like sushi*, English makes *sushi* the object of a verb. Japanese 好き (*suki*) is no verb at all, but a な-adjective that means something like *liked*. So the sentence runs *as for me, sushi is liked*:

- 私はすし**が**好きです。 *Watashi wa sushi ga suki desu.* (I like sushi.)

The person who likes takes は, the thing that is liked takes **が**.

## The group to remember

| Word | Meaning | Example |
| --- | --- | --- |
| 好き *suki* | like | 犬が好きです。 *Inu ga suki desu.* (I like dogs.) |
| 嫌い *kirai* | dislike | 虫が嫌いです。 *Mushi ga kirai desu.* (I hate bugs.) |
| 上手 *jōzu* | good at | 兄は歌が上手です。 *Ani wa uta ga jōzu desu.* (My brother sings well.) |
| 苦手 *nigate* | bad at, not fond of | 数学が苦手です。 *Sūgaku ga nigate desu.* (I'm bad at math.) |
| 分かる *wakaru* | understand | 日本語が分かります。 *Nihongo ga wakarimasu.* (I understand Japanese.) |
| できる *dekiru* | can do | テニスができます。 *Tenisu ga dekimasu.* (I can play tennis.) |
| 要る *iru* | need | お金が要ります。 *Okane ga irimasu.* (I need money.) |

The first four are な-adjectives, the last three are verbs. All of them want が.

## How much?

Put a word of degree before 好き or 分かる:

- 音楽が大好きです。 *Ongaku ga daisuki desu.* (I love music.)
- 少し分かります。 *Sukoshi wakarimasu.* (I understand a little.)
- あまり好きじゃありません。 *Amari suki ja arimasen.* (I don't like it very much.)
- 全然分かりません。 *Zenzen wakarimasen.* (I don't understand at all.)

あまり and 全然 go with a negative form here.

## Good manners

嫌い is strong. To turn down food politely, say 苦手です or ちょっと… (*chotto*, it's a bit …) and let the sentence trail off. And 上手 is for praising others; of yourself say 得意です (*tokui desu*, it's my strong point) or be modest:

- 日本語が上手ですね。 *Nihongo ga jōzu desu ne.* (Your Japanese is good!)
- いいえ、まだまだです。 *Iie, madamada desu.* (Oh no, I still have a long way to go.)

## What you like doing

To like an action, add のが to the dictionary form of the verb: 泳ぐのが好きです。 *Oyogu no ga suki desu.* (I like swimming.)

## 好き is not a verb

- すしを好きです: use が, since 好き is no verb.
- 私は好きます: there is no such form. Say 好きです, and 好きでした for the past.

Person は, thing が, then 好き, 上手, 分かる or できる. In a negative sentence or a contrast, が often turns into は: 肉は好きじゃありません。
`,
  },
  {
    title: 'は or が?',
    level: 'Beginner',
    introduction:
      'Both particles can follow the one who acts, and both sentences can be correct. What differs is which part of the sentence is the news.',
    content: `# は or が?

Look at two sentences that English translates alike:

- 田中さん**は**来ました。 *Tanaka-san wa kimashita.*
- 田中さん**が**来ました。 *Tanaka-san ga kimashita.*

Both mean *Ms. Tanaka came*. The first answers *What about Ms. Tanaka?* The second answers *Who came?* or announces the event as a whole.

**With は, the news comes after the particle. With が, the news stands before it, or the whole sentence is news.**

## Four tests

| Situation | Particle | Example |
| --- | --- | --- |
| You ask who or what | が | 誰が作りましたか。 *Dare ga tsukurimashita ka.* (Who made it?) |
| You answer that question | が | 母が作りました。 *Haha ga tsukurimashita.* (My mother did.) |
| You notice something | が | あ、雨が降っています。 *A, ame ga futte imasu.* (Oh, it's raining.) |
| You say more about someone known | は | 母は料理が上手です。 *Haha wa ryōri ga jōzu desu.* (My mother is a good cook.) |

## A story shows it best

- 昔、おじいさん**が**いました。おじいさん**は**山に行きました。 *Mukashi, ojiisan ga imashita. Ojiisan wa yama ni ikimashita.* (Once upon a time there was an old man. The old man went to the mountains.)

The old man enters with が and goes on with は. English does the same with *an* and *the*.

## Both in one sentence

Very often は gives the large topic and が a part of it:

- 象は鼻が長いです。 *Zō wa hana ga nagai desu.* (Elephants have long trunks.)
- 私は頭が痛いです。 *Watashi wa atama ga itai desu.* (I have a headache.)
- この店はラーメンがおいしいです。 *Kono mise wa rāmen ga oishii desu.* (The ramen at this place is good.)

## When が sounds wrong

Introducing yourself with 私が学生です tells people: *I* am the student, not one of the others. Unless somebody has asked who the student is, say 私は学生です or simply 学生です.

The reverse happens too. To the question 誰がしますか (*dare ga shimasu ka*, who will do it?), volunteer with 私**が**します (*watashi ga shimasu*, I'll do it).

Ask yourself what your listener doesn't know yet. If it's the noun, or everything, take が; if it's what you say about the noun, take は. A question word that is the subject always takes が, and the answer repeats it.
`,
  },
];
