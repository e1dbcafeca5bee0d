/*
 * Supplies ten beginner lessons on Japanese grammar as one constant array, with no functions and
 * no work beyond building the literals. Each entry pairs short plain-text fields with a lesson
 * body written in Markdown, including pipe tables, so whatever displays the body has to understand
 * that syntax. The import is type-only: it lets the compiler check the entries against the shared
 * topic shape and leaves nothing behind at run time. The lessons build on one another in array
 * order, because the request, continuing-action and casual-speech texts take the て-form as already
 * learned.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Keep the て-form entry ahead of those that use it: the casual past is derived from it, so 飲む
 * gives 飲んで by the む row and then 飲んだ by changing で to だ. Body lines start at column zero because
 * a template literal keeps its indentation, and four leading spaces would turn Markdown text into
 * a code block. Inside a body, a backtick or a dollar sign followed by an opening brace must be
 * escaped, while apostrophes are fine; in the single-quoted fields it is the apostrophe that needs
 * escaping. Blank lines around tables and lists are part of the string and separate the Markdown
 * blocks.
 */
export const beginner3: GrammarTopic[] = [
  {
    title: 'Counting things',
    level: 'Beginner',
    introduction:
      'Japanese counts people, flat things, long things and animals with different words. Start with one set that fits nearly everything, then add the most useful others.',
    content: `# Counting things

English says *two sheets of paper* and *a loaf of bread*. Japanese does this with everything it counts: the number is followed by a **counter** that suits the thing.

## The set that saves you

The old Japanese numbers from one to ten count most objects, and orders in a restaurant:

1. 一つ *hitotsu*
2. 二つ *futatsu*
3. 三つ *mittsu*
4. 四つ *yottsu*
5. 五つ *itsutsu*
6. 六つ *muttsu*
7. 七つ *nanatsu*
8. 八つ *yattsu*
9. 九つ *kokonotsu*
10. 十 *tō*

If you don't know a thing's counter, use these. They don't work for people, though.

## Four counters for every day

Some numbers melt into the counter, above all 1, 3, 6, 8 and 10.

| | People 人 | Flat 枚 | Long 本 | Small animals 匹 |
| --- | --- | --- | --- | --- |
| 1 | *hitori* | *ichimai* | *ippon* | *ippiki* |
| 2 | *futari* | *nimai* | *nihon* | *nihiki* |
| 3 | *sannin* | *sanmai* | *sanbon* | *sanbiki* |
| 4 | *yonin* | *yonmai* | *yonhon* | *yonhiki* |
| 5 | *gonin* | *gomai* | *gohon* | *gohiki* |
| 6 | *rokunin* | *rokumai* | *roppon* | *roppiki* |
| 7 | *nananin* | *nanamai* | *nanahon* | *nanahiki* |
| 8 | *hachinin* | *hachimai* | *happon* | *happiki* |
| 9 | *kyūnin* | *kyūmai* | *kyūhon* | *kyūhiki* |
| 10 | *jūnin* | *jūmai* | *juppon* | *juppiki* |

枚 is for tickets, shirts and paper; 本 for bottles, pens and umbrellas; 匹 for cats, dogs and fish.

## Where the number goes

Put it after the noun and its particle, directly before the verb:

- ビールを二本ください。 *Bīru o nihon kudasai.* (Two bottles of beer, please.)
- 切符を三枚買いました。 *Kippu o sanmai kaimashita.* (I bought three tickets.)
- 子供が二人います。 *Kodomo ga futari imasu.* (I have two children.)

To ask *how many*, combine the counter with 何 (*nan*): 何人 *nannin*, 何枚 *nanmai*, 何本 *nanbon*. For the first set it is いくつ (*ikutsu*).

## Two slips when ordering

- 二ビールをください. A bare number can't stand before a noun. Say ビールを二つください (*bīru o futatsu kudasai*).
- 一人 read as *ichinin*, 二人 as *ninin*. These two are *hitori* and *futari*; from three on it is *-nin*.

Thing, particle, number with counter, verb. Learn 一つ to 十 first and you can shop and order. The other counters come one by one, best in a phrase such as 切符を二枚.
`,
  },
  {
    title: 'Times and dates',
    level: 'Beginner',
    introduction:
      'Hours, minutes, months and days are plain numbers with a short ending. A handful have readings of their own, and those are the ones you need most.',
    content: `# Telling the time and the date

## The clock

Number + 時 (*ji*) is the hour, number + 分 (*fun* or *pun*) the minutes. *Half past* is 半 (*han*).

- 今、何時ですか。 *Ima, nanji desu ka.* (What time is it now?)
- 四時半です。 *Yoji han desu.* (It's half past four.)
- 午後七時十分です。 *Gogo shichiji juppun desu.* (It's ten past seven in the evening.)

Three hours have a reading you might not expect: **四時** *yoji*, **七時** *shichiji*, **九時** *kuji*. The words 午前 (*gozen*, a.m.) and 午後 (*gogo*, p.m.) come *before* the time.

For minutes, the sound changes with the number:

| *-fun* | *-pun* |
| --- | --- |
| 二分 *nifun* | 一分 *ippun* |
| 五分 *gofun* | 三分 *sanpun* |
| 七分 *nanafun* | 四分 *yonpun* |
| 九分 *kyūfun* | 六分 *roppun* |
| | 八分 *happun* |
| | 十分 *juppun* |

## Months and days

A month is its number + 月 (*gatsu*): 一月 *ichigatsu* (January), 十二月 *jūnigatsu* (December). Take care with 四月 *shigatsu* (April), 七月 *shichigatsu* (July) and 九月 *kugatsu* (September).

The first ten days of the month have old names:

| Day | Reading | Day | Reading |
| --- | --- | --- | --- |
| 一日 | *tsuitachi* | 六日 | *muika* |
| 二日 | *futsuka* | 七日 | *nanoka* |
| 三日 | *mikka* | 八日 | *yōka* |
| 四日 | *yokka* | 九日 | *kokonoka* |
| 五日 | *itsuka* | 十日 | *tōka* |

After that it is number + 日 (*nichi*): 十一日 *jūichinichi*. Exceptions: 十四日 *jūyokka*, 二十日 *hatsuka*, 二十四日 *nijūyokka*.

## Big before small

A date runs from the year to the day, and the weekday follows:

- 誕生日は五月三日です。 *Tanjōbi wa gogatsu mikka desu.* (My birthday is May 3.)
- 2025年四月一日、火曜日 *nisen nijūgo nen shigatsu tsuitachi, kayōbi* (Tuesday, April 1, 2025)

The weekdays all end in 曜日 (*yōbi*). From Monday to Sunday: 月曜日 *getsuyōbi*, 火曜日 *kayōbi*, 水曜日 *suiyōbi*, 木曜日 *mokuyōbi*, 金曜日 *kin'yōbi*, 土曜日 *doyōbi*, 日曜日 *nichiyōbi*.

## A moment or a length?

Add 間 (*kan*) to count hours: 三時 (*sanji*) is *three o'clock*, 三時間 (*sanjikan*) is *three hours*. Saying 三時勉強しました for *I studied for three hours* is a common slip.

Learn the odd ones by heart: *yoji, shichiji, kuji* for the clock, and *tsuitachi* to *tōka* for the calendar. Everything else is a number with 時, 分, 月 or 日.
`,
  },
  {
    title: 'Endings ね and よ',
    level: 'Beginner',
    introduction:
      'Two tiny words at the end of a sentence tell your listener how to take it: as something you share, or as something worth knowing.',
    content: `# Sounding natural with ね and よ

It's a hot day and you meet a neighbor. 暑いです (*atsui desu*) is correct, but bare, like a weather report. What people really say is:

- 暑いです**ね**。 *Atsui desu ne.* (Hot, isn't it?)

Now tell someone who is about to grab a hot pan:

- 熱いです**よ**。 *Atsui desu yo.* (Careful, it's hot!)

**ね** looks for agreement: you know it, I know it. **よ** hands over information: you may not know it, so I'm telling you.

| | Who knows it? | Feels like |
| --- | --- | --- |
| ね *ne* | both of us | *isn't it?*, *right?* |
| よ *yo* | I do, you perhaps don't | *you know*, *let me tell you* |
| よね *yo ne* | I think so, please confirm | *… , am I right?* |

## ね at work

- いい天気ですね。 *Ii tenki desu ne.* (Nice weather, isn't it?)
- そうですね。 *Sō desu ne.* (Yes, it is.)
- 会議は三時ですね。 *Kaigi wa sanji desu ne.* (The meeting is at three, right?)

そうですね said slowly also buys time, like *Well, let me see*.

## よ at work

- この店、おいしいですよ。 *Kono mise, oishii desu yo.* (This place is good, you know.)
- あ、財布が落ちましたよ。 *A, saifu ga ochimashita yo.* (Oh, you've dropped your wallet.)
- 大丈夫ですよ。 *Daijōbu desu yo.* (It's all right, don't worry.)

## よね, for checking

- 田中さんは来ますよね。 *Tanaka-san wa kimasu yo ne.* (Ms. Tanaka is coming, isn't she?)

## All three in one chat

1. このケーキ、おいしいですね。 *Kono kēki, oishii desu ne.* (This cake is good, isn't it?)
2. ええ。駅前の店のケーキですよ。 *Ee. Ekimae no mise no kēki desu yo.* (Yes. It's from the shop by the station, you know.)
3. あの店、高いですよね。 *Ano mise, takai desu yo ne.* (That shop is expensive, isn't it?)

## Too much or too little

- **ね about yourself.** 私は学生ですね sounds as if your listener ought to know. Say 学生です.
- **Too much よ.** With a boss or a teacher, よ can sound like a lecture, since it claims that you know better. Use it to help, not to insist.
- **そうですか instead of そうですね.** The first, with a falling voice, means *Oh, I see* and takes in news. The second agrees with something you also think.
- **No ending at all.** In a chat, a string of bare です and ます seems cool. One ね here and there warms it up.

If you both feel it, say ね. If you are telling the other person something useful, say よ. If you are fairly sure and want a nod, say よね. None of them changes the facts of the sentence, but they change how friendly it sounds.
`,
  },
  {
    title: 'から, が and でも',
    level: 'Beginner',
    introduction:
      'Give a reason for being late, or add a but to your praise. から and が join two sentences into one, and でも starts a new one.',
    content: `# Because and but

## から: the reason comes first

**から** (*kara*) stands at the end of the reason, and the result follows:

- 寒いです**から**、窓を閉めます。 *Samui desu kara, mado o shimemasu.* (It's cold, so I'll close the window.)
- 明日は休みです**から**、朝ゆっくり寝ます。 *Ashita wa yasumi desu kara, asa yukkuri nemasu.* (I have tomorrow off, so I'll sleep in.)

English can say *because* at the beginning. Japanese から always comes *after* the words that give the reason. It's easiest to think of it as *so*.

The reason alone is enough for an answer:

- 来週は来ません。 *Raishū wa kimasen.* (I'm not coming next week.)
- どうしてですか。 *Dōshite desu ka.* (Why is that?)
- 試験がありますから。 *Shiken ga arimasu kara.* (Because I have an exam.)

## が: but, in the middle

This が joins two sentences and has nothing to do with the particle after a noun. The voice pauses after it.

- この部屋は狭いですが、便利です。 *Kono heya wa semai desu ga, benri desu.* (This room is small, but convenient.)

It also softens a beginning, without much of a *but* in it:

- すみませんが、駅はどこですか。 *Sumimasen ga, eki wa doko desu ka.* (Excuse me, where is the station?)

In conversation many people prefer けど (*kedo*), which means the same and sounds more relaxed.

## でも: but, at the start

- 日本語は難しいです。でも、面白いです。 *Nihongo wa muzukashii desu. Demo, omoshiroi desu.* (Japanese is difficult. But it's interesting.)

| Word | Place | Joins |
| --- | --- | --- |
| から | end of the first part | reason and result |
| が, けど | end of the first part | two contrasting parts |
| でも | start of a new sentence | what was said before |
| だから *dakara* | start of a new sentence | a reason said before and its result |

## Cause, effect and manners

- **Turning cause and effect around.** 窓を閉めますから、寒いです says that it's cold because you close the window.
- **から疲れました.** A sentence can't begin with から. Begin with だから, or in polite speech ですから.
- **Excuses with から.** To a boss, 電車が遅れましたから can sound defiant. ので (*node*) gives reasons more gently: 電車が遅れましたので… (*densha ga okuremashita node*, since my train was late …).

Reason + から + result; one side + が + the other side; period, then でも. If you keep the small word at the end of the first part, the rest of the sentence needs no change.
`,
  },
  {
    title: 'Making the て-form',
    level: 'Beginner',
    introduction:
      'Requests, actions in progress and strings of events are all built on one verb form. Here are its rules, sorted by the last sound of the verb.',
    content: `# Making the て-form

You can't say much in Japanese for long without the て-form. On its own it means little more than *and* or *-ing*, but dozens of patterns start from it. It's worth an afternoon of practice.

## Group 2 and the irregular pair

Group 2 is easy: put て in the place of る.

- 食べる → 食べて *tabete*
- 見る → 見て *mite*
- する → して *shite*, 来る → 来て *kite*

## Group 1: look at the last sound

| Ends in | Becomes | Examples |
| --- | --- | --- |
| う, つ, る | って | 買って *katte*, 待って *matte*, 帰って *kaette* |
| む, ぶ, ぬ | んで | 飲んで *nonde*, 遊んで *asonde*, 死んで *shinde* |
| く | いて | 書いて *kaite*, 聞いて *kiite* |
| ぐ | いで | 泳いで *oyoide*, 急いで *isoide* |
| す | して | 話して *hanashite*, 貸して *kashite* |

One exception: **行く** (*iku*, go) becomes **行って** (*itte*), not 行いて.

Learners in Japan often sing these endings to a tune. A rhythm helps: う・つ・る, って; む・ぶ・ぬ, んで; く, いて; ぐ, いで; す, して.

## First use: one thing after another

Link actions in the order in which they happen. Only the last verb shows the tense and the politeness.

- 朝起きて、シャワーを浴びて、コーヒーを飲みます。 *Asa okite, shawā o abite, kōhī o nomimasu.* (In the morning I get up, take a shower and drink coffee.)
- 昨日は買い物をして、映画を見ました。 *Kinō wa kaimono o shite, eiga o mimashita.* (Yesterday I went shopping and saw a movie.)

The second sentence is about the past, although して itself has no past ending. ました settles it for both.

## Second use: how you do it

- 歩いて行きます。 *Aruite ikimasu.* (I'll go on foot.)
- 辞書を使って読みました。 *Jisho o tsukatte yomimashita.* (I read it using a dictionary.)

## What you can build on it

| Add | Meaning | Example |
| --- | --- | --- |
| ください | please do | 見てください *mite kudasai* (please look) |
| います | be doing | 見ています *mite imasu* (I'm looking) |
| もいいです | may do | 見てもいいです *mite mo ii desu* (you may look) |
| から | after doing | 見てから *mite kara* (after looking) |

## Easy to get wrong

- Joining verbs with と: 食べると飲みます doesn't mean *eat and drink*. Say 食べて飲みます.
- Treating 帰る and 切る as group 2. They belong to group 1: 帰って, 切って. Compare 着る (wear), group 2: 着て.
- Making it from the ます form: 飲みて should be 飲んで.

Find the group, look at the last sound, change it: って, んで, いて, いで or して. Then let the last verb of the sentence carry the tense for all the others.
`,
  },
  {
    title: 'Polite requests',
    level: 'Beginner',
    introduction:
      'Ask a taxi driver to stop, a friend to wait or a waiter to bring water. ください works with things and, after the て-form, with actions.',
    content: `# Polite requests with ください

**ください** (*kudasai*) is *please give me*. What stands before it decides what you are asking for.

| You want | Pattern | Example |
| --- | --- | --- |
| a thing | noun + を | 水をください。 *Mizu o kudasai.* (Water, please.) |
| an action | て-form | 待ってください。 *Matte kudasai.* (Please wait.) |

## Asking for an action

Take the て-form of the verb and add ください. Don't put を in between.

- ここで止めてください。 *Koko de tomete kudasai.* (Please stop here.)
- もう一度言ってください。 *Mō ichido itte kudasai.* (Please say that again.)
- ゆっくり話してください。 *Yukkuri hanashite kudasai.* (Please speak slowly.)
- 写真を撮ってください。 *Shashin o totte kudasai.* (Please take a photo.)

## How polite is it?

てください is polite in form, but it's still an instruction. It suits directions, shops and anything that is good for the listener: どうぞ、座ってください (*dōzo, suwatte kudasai*, please have a seat). When you ask for a favor, leave the other person a choice by turning it into a question:

1. ちょっと待って。 *Chotto matte.* To a friend (Wait a second.)
2. 待ってください。 *Matte kudasai.* Polite instruction (Please wait.)
3. 手伝ってくれませんか。 *Tetsudatte kuremasen ka.* Friendly request (Would you help me?)
4. 手伝っていただけませんか。 *Tetsudatte itadakemasen ka.* Very polite (Could you possibly help me?)

## Please don't

For a negative request you need the ない form and で:

- 心配しないでください。 *Shinpai shinaide kudasai.* (Please don't worry.)
- ここで写真を撮らないでください。 *Koko de shashin o toranaide kudasai.* (Please don't take photos here.)

For the moment, learn such sentences whole.

## *Please* isn't always ください

- **ください for every** *please*. To offer something, say どうぞ (*dōzo*): お茶をどうぞ (*ocha o dōzo*, have some tea).
- **The dictionary form.** 待つください should be 待ってください.
- **ください alone** while pointing at something sounds demanding. Say これをください (*kore o kudasai*), or お願いします (*onegai shimasu*), which fits nearly every order.

A thing takes をください, an action takes てください. For a real favor, ask with くれませんか or いただけませんか instead, and when you are the one who offers, choose どうぞ.
`,
  },
  {
    title: 'Right now: 〜ています',
    level: 'Beginner',
    introduction:
      '〜ています often matches the English -ing form, but not always. With some verbs it describes the state that follows: being married, living somewhere, knowing.',
    content: `# What is going on: 〜ています

Add **います** to the て-form and you say that something is continuing. What continues depends on the verb: the action itself, or its result.

## An action in progress

Verbs for doing something that takes time:

- 今、ご飯を食べています。 *Ima, gohan o tabete imasu.* (I'm eating right now.)
- 何をしていますか。 *Nani o shite imasu ka.* (What are you doing?)
- 子供が公園で遊んでいます。 *Kodomo ga kōen de asonde imasu.* (The children are playing in the park.)

It also covers habits and jobs: 銀行で働いています (*ginkō de hataraite imasu*, I work at a bank).

## A state that remains

Other verbs describe a change that takes only a moment, such as getting married. Here ています says that the change is done and still holds:

| Verb | ます: the change | ています: the state |
| --- | --- | --- |
| 結婚する *kekkon suru* | 結婚します (I'll get married) | 結婚しています (I'm married) |
| 知る *shiru* | 知ります (I get to know) | 知っています (I know) |
| 行く *iku* | 行きます (I'll go) | 行っています (has gone and is there) |
| 着る *kiru* | 着ます (I'll put on) | 着ています (I'm wearing) |
| 開く *aku* | 開きます (it opens) | 開いています (it's open) |

So 父は東京に行っています (*chichi wa Tōkyō ni itte imasu*) normally means that father is in Tokyo, not on the way there.

*To live somewhere* is always of this kind: 大阪に住んでいます (*Ōsaka ni sunde imasu*, I live in Osaka).

## Its other forms

います changes like any polite verb:

- 寝ていません。 *Nete imasen.* (I'm not asleep.)
- 昨日の夜、勉強していました。 *Kinō no yoru, benkyō shite imashita.* (I was studying last night.)
- まだ食べていません。 *Mada tabete imasen.* (I haven't eaten yet.)

In quick speech the い goes missing: 食べてます (*tabetemasu*).

## Where learners slip

- *I know* is 知っています, but *I don't know* is **知りません** (*shirimasen*), not 知っていません.
- 明日、働いています for *I'm working tomorrow*. Plans take ます: 明日、働きます.
- 東京に住みます for *I live in Tokyo*. That means *I'm going to live in Tokyo*.

て-form + います shows something that lasts. If the verb is an activity, you are in the middle of it; if it's a change, you are living with the result. Plans for the future stay with plain ます.
`,
  },
  {
    title: 'What you want',
    level: 'Beginner',
    introduction:
      'Japanese has one word for wanting a thing and an ending for wanting to do something. Both behave like adjectives, and both are mostly about yourself.',
    content: `# What you want

## Wanting to do: 〜たい

Take the ます form, drop ます and add **たい** (*tai*):

- 食べます → 食べ**たい**です *tabetai desu* (I want to eat)
- 行きます → 行き**たい**です *ikitai desu* (I want to go)
- します → し**たい**です *shitai desu* (I want to do)

In conversation this is how you share your plans and dreams:

- 日本に行きたいです。 *Nihon ni ikitai desu.* (I want to go to Japan.)
- 水が飲みたいです。 *Mizu ga nomitai desu.* (I'd like to drink some water.)

The object can take が or を. が puts the desire for the thing in the foreground; を is fine everywhere.

## Wanting a thing: ほしい

**ほしい** (*hoshii*) is an adjective, and the thing takes が:

- 新しい靴がほしいです。 *Atarashii kutsu ga hoshii desu.* (I want new shoes.)

## Both change like い-adjectives

| | 〜たい | ほしい |
| --- | --- | --- |
| want | 行きたいです | ほしいです |
| don't want | 行きたくないです | ほしくないです |
| wanted | 行きたかったです | ほしかったです |
| didn't want | 行きたくなかったです | ほしくなかったです |

- 今日は何もしたくないです。 *Kyō wa nani mo shitakunai desu.* (I don't want to do anything today.)

## A wish as a polite request

On the phone or at a counter, end in たいんですが (*tai n desu ga*) and let the other person help you:

- 予約をしたいんですが…。 *Yoyaku o shitai n desu ga …* (I'd like to make a reservation.)

If you want *somebody else* to do something, use the て-form with ほしい: 手伝ってほしいです。 *Tetsudatte hoshii desu.* (I'd like you to help me.)

## Other people's wishes

You can't look into another person's heart, so たいです and ほしいです are for yourself, or for questions to a person you know. For a third person, say how it looks, with たがっています (*tagatte imasu*) or ほしがっています (*hoshigatte imasu*):

- 子供はアイスを食べたがっています。 *Kodomo wa aisu o tabetagatte imasu.* (My child wants to eat ice cream.)

## Offering and ordering

- **Offering with** 飲みたいですか. Asking a guest *do you want to drink coffee?* sounds blunt. Better: コーヒーはいかがですか (*kōhī wa ikaga desu ka*, how about some coffee?) or コーヒーを飲みませんか.
- **Ordering with** ほしいです. In a restaurant, コーヒーがほしいです sounds like a child. Say コーヒーをお願いします.
- 食べるたいです: たい goes on the stem, so 食べたいです.

Verb stem + たい is *want to do*, thing + がほしい is *want to have*. Use them for your own wishes, change them like adjectives, and choose another phrase when you offer or order something.
`,
  },
  {
    title: 'Invitations',
    level: 'Beginner',
    introduction:
      'Ask someone out for coffee, agree on a time, offer to carry a bag. Three endings on the ます form cover making plans together.',
    content: `# Invitations and offers

You have met someone nice in your language class. How do you get from there to a cup of coffee?

1. 一緒にコーヒーを飲み**ませんか**。 *Issho ni kōhī o nomimasen ka.* (Would you like to have a coffee with me?)
2. いいですね。飲み**ましょう**。 *Ii desu ne. Nomimashō.* (Good idea. Let's.)
3. どこに行き**ましょうか**。 *Doko ni ikimashō ka.* (Where shall we go?)

That is the normal order: first invite, then agree, then settle the details.

| Ending | What it does | English |
| --- | --- | --- |
| ませんか *masen ka* | invites, and leaves room for a no | Won't you …? Would you like to …? |
| ましょう *mashō* | proposes, expects a yes | Let's … |
| ましょうか *mashō ka* | asks for details, or offers help | Shall we …? Shall I …? |

All three replace ます: 食べます → 食べませんか, 食べましょう, 食べましょうか.

## Why a negative question is polite

ませんか literally asks *won't you?* Since it already allows for a refusal, it puts no pressure on anybody. ましょう is more direct. Use it when you know that the other person agrees: もう十二時ですね。昼ご飯を食べましょう。 *Mō jūniji desu ne. Hirugohan o tabemashō.* (It's twelve already. Let's have lunch.)

## Offering to do something

With ましょうか you can also offer your own help:

- 荷物を持ちましょうか。 *Nimotsu o mochimashō ka.* (Shall I carry your luggage?)
- 窓を開けましょうか。 *Mado o akemashō ka.* (Shall I open the window?)

Answer はい、お願いします (*hai, onegai shimasu*, yes, please) or いいえ、大丈夫です (*iie, daijōbu desu*, no, I'm fine).

## Saying no kindly

A plain いいえ、行きません is harsh. Sound sorry, hint at a reason and stop:

- すみません、土曜日はちょっと…。 *Sumimasen, doyōbi wa chotto …* (Sorry, Saturday is a bit …)

Everybody understands this as a no.

## A plan or an invitation?

- 行きますか for an invitation. It only asks about a plan: *Are you going?* To invite, say 行きませんか.
- Forgetting 一緒に (*issho ni*, together). Without it, 映画を見ませんか can still be understood, but the invitation is clearer with it.

Invite with ませんか, agree with ましょう, and use ましょうか to work out details or to lend a hand. And when you hear ちょっと…, don't ask for the rest of the sentence.
`,
  },
  {
    title: 'Casual speech',
    level: 'Beginner',
    introduction:
      'Friends and family talk without です and ます. The plain forms you need for this are also the base of most grammar that comes later.',
    content: `# Casual speech: the plain forms

Between friends, 行きますか (*ikimasu ka*) becomes 行く？ (*iku?*). The meaning is the same, only the distance is gone. Each polite form has a plain partner:

| | Polite | Plain |
| --- | --- | --- |
| go | 行きます | 行く *iku* |
| don't go | 行きません | 行かない *ikanai* |
| went | 行きました | 行った *itta* |
| didn't go | 行きませんでした | 行かなかった *ikanakatta* |

## The negative: ない

- **Group 1**: the last sound moves from *u* to *a*. 飲む → 飲まない *nomanai*, 話す → 話さない *hanasanai*. Verbs in う take わ: 買う → 買わない *kawanai*.
- **Group 2**: る → ない. 食べる → 食べない *tabenai*.
- **Group 3**: しない *shinai*, 来ない *konai*.
- One exception: the negative of ある is simply ない *nai*.

For the past, change ない into なかった: 食べなかった *tabenakatta*.

## The past: た

Take the て-form and change its last vowel: て → た, で → だ.

- 食べて → 食べた *tabeta*
- 飲んで → 飲んだ *nonda*
- 行って → 行った *itta*

Here are four verbs with all their plain forms:

| Present | Negative | Past | Negative past |
| --- | --- | --- | --- |
| 飲む *nomu* | 飲まない | 飲んだ | 飲まなかった |
| 食べる *taberu* | 食べない | 食べた | 食べなかった |
| する *suru* | しない | した | しなかった |
| 来る *kuru* | 来ない *konai* | 来た *kita* | 来なかった *konakatta* |

## Nouns and adjectives

| Polite | Plain |
| --- | --- |
| 休みです | 休みだ *yasumi da* |
| 休みじゃありません | 休みじゃない *yasumi ja nai* |
| 休みでした | 休みだった *yasumi datta* |
| 寒いです | 寒い *samui* |
| 寒かったです | 寒かった *samukatta* |

い-adjectives only lose です. They never take だ: 寒いだ is wrong.

## A chat between friends

- 今日、ひま？ *Kyō, hima?* (Are you free today?)
- うん、ひま。どこか行く？ *Un, hima. Dokoka iku?* (Yeah. Want to go somewhere?)
- ううん、昨日あまり寝なかった。 *Uun, kinō amari nenakatta.* (Nah, I didn't sleep much last night.)

The question rises in tone and drops か as well as だ. うん is *yes*, ううん is *no*.

## When to use it

Use plain forms with friends, family and children, and keep です and ます with strangers, older people and at work. If a new friend says タメ口でいいよ (*tameguchi de ii yo*), you have been invited to speak casually.

Dictionary form, ない, た, なかった: these four replace ます and its family. Even if you always speak politely, learn them well, because *I think that …*, *when …* and many other patterns are built on them.
`,
  },
];
