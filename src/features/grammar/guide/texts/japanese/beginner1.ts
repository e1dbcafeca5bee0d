/*
 * Supplies a run of beginner Japanese lessons as an ordered array of static entries, each with a
 * title, a level, an introduction and a Markdown lesson body. The sequence is a course: sentence
 * order comes first, then です and the particles, and the verb groups stand directly before the
 * polite verb forms that are built from them. Early lessons already show ます forms in their
 * examples and leave the explanation to the last entry. Moving an entry therefore changes what a
 * reader can be expected to know, although the code would still compile.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * In the verb group lesson the numbered checks must keep their order. する and 来る are tested first
 * because both have a u sound before る, so the third check would otherwise put them in group 1.
 * Traced through, 飲む stops at the second check, 作る at the third, and 食べる reaches the fourth and
 * lands in group 2. 帰る also reaches the fourth, which says only most likely, so the list of
 * exceptions below has to stay with it. The polite forms in the last lesson rely on this result:
 * 帰る gives 帰ります, while 見る just loses る and gives 見ます.
 */
export const beginner1: GrammarTopic[] = [
  {
    title: 'Word order: verb last',
    level: 'Beginner',
    introduction:
      'A Japanese sentence keeps its verb for the very end, and small words called particles show who does what. This topic gives you the plan that all later topics build on.',
    content: `# Word order: the verb comes last

English says *I drink coffee*: person, action, thing. Japanese (日本語, *nihongo*) says *I coffee drink*. Whatever else a sentence holds, its verb closes it.

| | Who | What | Action |
| --- | --- | --- | --- |
| English order | I | coffee | drink |
| Japanese | 私は | コーヒーを | 飲みます |
| Reading | *watashi wa* | *kōhī o* | *nomimasu* |

## Particles do the work of word order

In English, *the dog bites the man* and *the man bites the dog* differ only in their order. Japanese marks each noun with a **particle**, a short word that follows it. In the table, は (*wa*) marks what the sentence is about, and を (*o*) marks what is drunk.

Because the particles carry the meaning, the parts before the verb can change places:

- 私は今日パンを食べます。 *Watashi wa kyō pan o tabemasu.* (I will eat bread today.)
- 今日、私はパンを食べます。 *Kyō, watashi wa pan o tabemasu.* (Today I will eat bread.)

A noun and its particle always move together, and the verb stays where it is. A safe order to start with is **topic, time, place, object, verb**:

- 私は毎朝うちでコーヒーを飲みます。 *Watashi wa maiasa uchi de kōhī o nomimasu.* (I drink coffee at home every morning.)

## Leave out what is clear

If everyone knows who is meant, don't say it. 飲みます alone is a complete sentence: *I drink it*, *she drinks it* or *they will drink it*, depending on the conversation.

- 明日、東京に行きます。 *Ashita, Tōkyō ni ikimasu.* (I'm going to Tokyo tomorrow.)

## What Japanese does without

- There is no word for *a* or *the*: 本 (*hon*) is *a book* or *the book*.
- Most nouns have no plural: 本 can also be *books*.
- The verb doesn't change with the person: 行きます serves for *I go*, *he goes* and *we go*.

## Two English habits

English speakers tend to put the verb in the middle, or to begin every sentence with 私は. The first is wrong; the second is grammatical, but sounds as if you kept pointing at yourself.

Put the verb last, give each noun its particle, and drop whatever the listener already knows. If you get lost in a long Japanese sentence, look at its end first: that is where you learn what happens.
`,
  },
  {
    title: 'The polite ending です',
    level: 'Beginner',
    introduction:
      'With です you can give your name, your job or your nationality and say what things are. It is the first sentence ending to learn, and it makes what you say polite.',
    content: `# Saying what something is: です

To introduce yourself you need one pattern only: a noun, then **です** (*desu*). It does the work of *am*, *is* and *are*, and it never changes with the person.

| Japanese | Reading | Meaning |
| --- | --- | --- |
| 学生です。 | *Gakusei desu.* | I'm a student. |
| エマです。 | *Ema desu.* | I'm Emma. |
| アメリカ人です。 | *Amerikajin desu.* | I'm American. |
| 水です。 | *Mizu desu.* | It's water. |

The *u* is hardly heard: say something close to *dess*.

## Naming the topic

When it isn't clear who or what you mean, put that first, followed by は (*wa*):

- 私は医者です。 *Watashi wa isha desu.* (I am a doctor.)
- 田中さんは先生です。 *Tanaka-san wa sensei desu.* (Mr. Tanaka is a teacher.)
- トイレはあそこです。 *Toire wa asoko desu.* (The restroom is over there.)

The little word さん (*san*) after a name is like *Mr.* or *Ms.* Use it for others, never for yourself.

## A first meeting

1. はじめまして。 *Hajimemashite.* (Nice to meet you.)
2. マークです。 *Māku desu.* (I'm Mark.)
3. カナダ人です。 *Kanadajin desu.* (I'm Canadian.)
4. よろしくお願いします。 *Yoroshiku onegai shimasu.* (A set phrase that closes an introduction, roughly: I look forward to knowing you.)

To turn a country into a nationality, add 人 (*jin*): 日本 (*Nihon*, Japan) becomes 日本人 (*Nihonjin*, a Japanese person). For the language add 語 (*go*): 日本語.

## Short answers

Not only people and things can stand before です. Times, prices and places work in the same way, and a single word is a complete answer:

- 三時です。 *Sanji desu.* (It's three o'clock.)
- 五百円です。 *Gohyaku en desu.* (It's five hundred yen.)
- そうです。 *Sō desu.* (That's right.)

## Where です does not belong

です is not a general *to be*. Two uses of the English verb need something else:

- *There is a cat* speaks of existence and takes a verb of its own, います.
- *I am eating* is an action. The verb 食べる carries the whole meaning, and です is not added to it: never 食べますです.

Among friends and family, です is often dropped or replaced by the plain だ (*da*). With people you don't know well, keep です.

Noun + です says what somebody or something is, for every person and without any word for *a* or *the*. Add a topic with は when it is needed, and leave it out when it's plain whom you mean.
`,
  },
  {
    title: 'The topic particle は',
    level: 'Beginner',
    introduction:
      'は tells the listener what you are going to talk about. Learn how to read it, what it can mark, and how it sets one thing against another.',
    content: `# The topic particle は

Imagine starting a sentence with *As for …*. That is what は does: it names a topic, and the rest of the sentence says something about it.

- 今日は日曜日です。 *Kyō wa nichiyōbi desu.* (Today is Sunday.)
- 兄は銀行で働いています。 *Ani wa ginkō de hataraite imasu.* (My older brother works at a bank.)

**Mind the sound.** The letter は is read *ha* inside words, but *wa* when it is this particle.

## More than the subject

The topic is often the person who acts, but it doesn't have to be. A time, a place or even the object can be lifted to the front as the topic.

| Topic | Sentence | Meaning |
| --- | --- | --- |
| a person | 母は元気です。 *Haha wa genki desu.* | My mother is well. |
| a time | 明日は働きません。 *Ashita wa hatarakimasen.* | Tomorrow I don't work. |
| a place | 東京は人が多いです。 *Tōkyō wa hito ga ōi desu.* | Tokyo has a lot of people. |
| the object | 肉は食べません。 *Niku wa tabemasen.* | Meat I don't eat. |

In the last row は has taken the place of the object particle を. は also replaces が, but other particles stay and は follows them: には, では.

## One topic, several sentences

Once named, a topic stays in force until you change it:

- 姉は医者です。大阪に住んでいます。 *Ane wa isha desu. Ōsaka ni sunde imasu.* (My older sister is a doctor. She lives in Osaka.)

English needs *she* in the second sentence; Japanese needs nothing.

## Setting things against each other

Two topics side by side make a contrast:

- 犬は好きですが、猫は好きじゃありません。 *Inu wa suki desu ga, neko wa suki ja arimasen.* (I like dogs, but I don't like cats.)

Even a single は can hint at this. コーヒーは飲みます (*kōhī wa nomimasu*) may suggest: coffee I do drink, other things perhaps not.

## Where は doesn't fit

- Asking with は after a question word. *Who* and *what* are unknown, so they can't be the topic: **誰が**来ますか (*dare ga kimasu ka*, who is coming?), not 誰は.
- Taking は for the verb *is*. In 私は学生です the *am* is です; は only marks 私.

は says: this is what I'm talking about. It can mark a person, a thing, a time or a place, it holds over the following sentences, and with two of them you can compare. What you say about the topic comes after it.
`,
  },
  {
    title: 'じゃありません, でした',
    level: 'Beginner',
    introduction:
      'です has four polite forms: is, is not, was and was not. With them you can correct a mistake, talk about yesterday and describe what things used to be.',
    content: `# Not and was: the four forms of です

You can say 学生です. But what if somebody takes you for a teacher, or you were a student ten years ago? です has four forms, and that is all: none of them changes with the person.

| | Yes | No |
| --- | --- | --- |
| Present | 学生**です** *gakusei desu* | 学生**じゃありません** *gakusei ja arimasen* |
| Past | 学生**でした** *gakusei deshita* | 学生**じゃありませんでした** *gakusei ja arimasen deshita* |

## Saying what something is not

- 私は先生じゃありません。学生です。 *Watashi wa sensei ja arimasen. Gakusei desu.* (I'm not a teacher. I'm a student.)
- これはお酒じゃありません。 *Kore wa osake ja arimasen.* (This isn't alcohol.)

You will meet three versions of the same thing:

1. **じゃありません** (*ja arimasen*) is usual in polite speech.
2. **ではありません** (*de wa arimasen*) is the full form, for writing and formal speech.
3. **じゃないです** (*ja nai desu*) is a little more relaxed and very common in conversation.

All three are polite. Pick one for speaking, and recognize the others.

## Talking about the past

- 昨日は休みでした。 *Kinō wa yasumi deshita.* (Yesterday was a day off.)
- 父は警察官でした。 *Chichi wa keisatsukan deshita.* (My father was a police officer.)
- 昨日は雨じゃありませんでした。 *Kinō wa ame ja arimasen deshita.* (It wasn't rainy yesterday.)

To get the negative past, simply take the negative and add でした. The relaxed version is じゃなかったです (*ja nakatta desu*).

## A short dialogue

- 中国人ですか。 *Chūgokujin desu ka.* (Are you Chinese?)
- いいえ、中国人じゃありません。韓国人です。 *Iie, Chūgokujin ja arimasen. Kankokujin desu.* (No, I'm not Chinese. I'm Korean.)

## Polite phrases in the past

Some set phrases use a past form because they look back on what has just ended. After a meal you say ごちそうさまでした (*gochisōsama deshita*, thank you for the meal), and when work is over, colleagues tell each other お疲れさまでした (*otsukaresama deshita*, thanks for your hard work).

## Not for every adjective, and not too short

- These forms belong to **nouns** (and to な-adjectives). Adjectives such as 高い (*takai*, expensive) make their own negative and past, so 高いじゃありません and 高いでした are both wrong for *not expensive* and *was expensive*.
- いいえ alone can sound abrupt. Add what is true, as the dialogue does.

です, じゃありません, でした, じゃありませんでした: is, is not, was, was not. The negative can be shortened or stretched to suit the situation, but the pattern of the four stays the same.
`,
  },
  {
    title: 'Questions with か',
    level: 'Beginner',
    introduction:
      'A polite question needs only か at the end, without any change of word order. Add words like 何, どこ and いつ and you can ask for nearly anything.',
    content: `# Asking questions

## Yes or no: add か

Take a polite statement and put **か** (*ka*) after it. Nothing else moves.

- 学生です。 *Gakusei desu.* (You are a student.)
- 学生です**か**。 *Gakusei desu ka.* (Are you a student?)
- 肉を食べます**か**。 *Niku o tabemasu ka.* (Do you eat meat?)

In writing, a period is enough after か. Answer with はい (*hai*, yes) or いいえ (*iie*, no) and repeat the verb: はい、食べます。

## Question words stay in their place

English pulls *what* and *where* to the front. In Japanese the question word stands exactly where the answer will stand:

- これは**何**ですか。 *Kore wa nan desu ka.* (What is this?)
- これは**お茶**です。 *Kore wa ocha desu.* (This is tea.)

| Word | Reading | Meaning | Example |
| --- | --- | --- | --- |
| 何 | *nani, nan* | what | 何を飲みますか。 *Nani o nomimasu ka.* (What will you drink?) |
| 誰 | *dare* | who | あの人は誰ですか。 *Ano hito wa dare desu ka.* (Who is that person?) |
| どこ | *doko* | where | 駅はどこですか。 *Eki wa doko desu ka.* (Where is the station?) |
| いつ | *itsu* | when | いつ行きますか。 *Itsu ikimasu ka.* (When are you going?) |
| いくら | *ikura* | how much | これはいくらですか。 *Kore wa ikura desu ka.* (How much is this?) |
| どうして | *dōshite* | why | どうしてですか。 *Dōshite desu ka.* (Why is that?) |
| どう | *dō* | how | 仕事はどうですか。 *Shigoto wa dō desu ka.* (How is work?) |

何 is read *nan* before です and before counting words such as 時 (何時, *nanji*, what time), and *nani* before を and が.

To ask *what kind of*, put どんな (*donna*) before a noun:

- どんな音楽を聞きますか。 *Donna ongaku o kikimasu ka.* (What kind of music do you listen to?)

## The answer to a negative question

はい means *what you say is right*, not simply *yes*. So 分かりませんか (*wakarimasen ka*, don't you understand?) is answered:

- はい、分かりません。 *Hai, wakarimasen.* (No, I don't.)
- いいえ、分かります。 *Iie, wakarimasu.* (Yes, I do.)

## あなた and は in questions

- Saying あなたは (*anata wa*) for every *you*. Use the person's name, or leave it out: 田中さんは行きますか can be asked of Ms. Tanaka herself.
- Marking a question word with は. As the subject it takes が: 誰が来ますか。 *Dare ga kimasu ka.* (Who is coming?)

Put か at the end of a polite sentence, leave the order alone, and set the question word where you expect the answer. With friends, か is mostly dropped and the voice rises instead.
`,
  },
  {
    title: 'これ, この and ここ',
    level: 'Beginner',
    introduction:
      'Japanese points at things in three steps: near me, near you, and away from both of us. One small table gives you the words for things, places and directions.',
    content: `# This, that and over there

English has two steps, *this* and *that*. Japanese has three, and the first sound tells you which:

- **こ** (*ko*): close to me, the speaker
- **そ** (*so*): close to you, the listener
- **あ** (*a*): away from both of us

A fourth sound, **ど** (*do*), asks *which*. The same four beginnings run through a whole family of words:

| | こ | そ | あ | ど |
| --- | --- | --- | --- | --- |
| thing | これ *kore* | それ *sore* | あれ *are* | どれ *dore* |
| with a noun | この *kono* | その *sono* | あの *ano* | どの *dono* |
| place | ここ *koko* | そこ *soko* | あそこ *asoko* | どこ *doko* |
| polite, direction | こちら *kochira* | そちら *sochira* | あちら *achira* | どちら *dochira* |

Only あそこ steps out of line with its extra そ.

## これ or この?

**これ** stands alone; **この** must have a noun after it.

- これは高いです。 *Kore wa takai desu.* (This is expensive.)
- この時計は高いです。 *Kono tokei wa takai desu.* (This watch is expensive.)

これ時計 is as wrong as この on its own.

## In a store

- すみません、それは何ですか。 *Sumimasen, sore wa nan desu ka.* (Excuse me, what is that, next to you?)
- これですか。抹茶のケーキです。 *Kore desu ka. Matcha no kēki desu.* (This? It's matcha cake.)
- じゃ、それをください。 *Ja, sore o kudasai.* (Then I'll take that, please.)

See how the two speakers swap: what is それ to the customer is これ to the clerk.

## People and places

Pointing at a person with これ is rude. Say この人 (*kono hito*, this person) or, when introducing someone, こちら:

- こちらは山田さんです。 *Kochira wa Yamada-san desu.* (This is Mr. Yamada.)

Staff use the same polite row for places: お手洗いはあちらです。 *Otearai wa achira desu.* (The restroom is over there.)

## Things you only speak of

それ and その also refer to what was just said: それはいいですね。 *Sore wa ii desu ne.* (That's nice.) あの is for what both of you know: あの店 (*ano mise*) can be *that restaurant we both remember*.

## One more row: this kind of

こんな (*konna*), そんな (*sonna*), あんな (*anna*) and どんな (*donna*) mean *this kind of*, *that kind of* and *what kind of*. Like この, they need a noun:

- こんな靴がほしいです。 *Konna kutsu ga hoshii desu.* (I want shoes like these.)

Ask yourself who is nearer. Near me こ, near you そ, near neither あ. Then choose the ending: れ for a thing alone, の before a noun, こ for a place.
`,
  },
  {
    title: 'Linking nouns with の',
    level: 'Beginner',
    introduction:
      'の joins two nouns and covers what English says with my, with an apostrophe or with of. The order of the two nouns is what you have to get right.',
    content: `# Linking nouns with の

There is no word for *my* in Japanese. There is 私 (*watashi*, I) and the particle **の** (*no*): 私の本 (*watashi no hon*) is *my book*.

The rule is short: **the main noun comes last**. Everything before の tells you more about it.

| Japanese | Reading | Meaning | What の shows |
| --- | --- | --- | --- |
| 母の車 | *haha no kuruma* | my mother's car | owner |
| 日本語の先生 | *nihongo no sensei* | a teacher of Japanese | subject |
| 日本の映画 | *Nihon no eiga* | a Japanese movie | origin |
| 革の靴 | *kawa no kutsu* | leather shoes | material |
| 駅の前 | *eki no mae* | in front of the station | position |
| 友達のケン | *tomodachi no Ken* | my friend Ken | who he is |

## Turn the English *of* around

*A photo of my family* begins with the photo. Japanese begins with the family: 家族の写真 (*kazoku no shashin*). Translate from the back to the front and you will get it right.

You can build chains, still with the main noun at the end:

- 私の友達の犬 *watashi no tomodachi no inu* (my friend's dog)
- 東京の大学の学生 *Tōkyō no daigaku no gakusei* (a student at a university in Tokyo)

## Leaving out the second noun

If it's clear what you mean, stop after の:

- この傘は誰のですか。 *Kono kasa wa dare no desu ka.* (Whose umbrella is this?)
- 私のです。 *Watashi no desu.* (It's mine.)

With an い-adjective, の stands for *one*: 赤いのをください。 *Akai no o kudasai.* (The red one, please.)

## My family, your family

With your own family you can leave out 私の, because the word itself tells whose family it is. 母 (*haha*) is *my mother*, お母さん (*okāsan*) somebody else's:

- 母は五十歳です。 *Haha wa gojussai desu.* (My mother is fifty.)
- 田中さんのお母さんは先生です。 *Tanaka-san no okāsan wa sensei desu.* (Ms. Tanaka's mother is a teacher.)

## Where の doesn't go

Adjectives ending in い go straight before a noun. *A new car* is 新しい車 (*atarashii kuruma*), never 新しいの車. This is the error that teachers correct most often.

Compare two near twins:

- 日本人の先生 *Nihonjin no sensei* (a teacher who is Japanese)
- 日本語の先生 *nihongo no sensei* (a teacher of the Japanese language)

A の B is *A's B*, or *the B that has to do with A*. Put the thing itself last, keep の away from い-adjectives, and drop the last noun when everybody can see what you are talking about.
`,
  },
  {
    title: 'And, also and such as',
    level: 'Beginner',
    introduction:
      'Order a coffee and a cake, say me too, or give a few examples from a long list. Three short particles that follow nouns do all of this.',
    content: `# And, also and such as

## と: a complete list

**と** (*to*) joins nouns, and the list is meant to be complete.

- コーヒーとケーキをください。 *Kōhī to kēki o kudasai.* (A coffee and a cake, please.)
- 兄と妹がいます。 *Ani to imōto ga imasu.* (I have an older brother and a younger sister.)

と has a second meaning, *together with*:

- 友達と映画を見ます。 *Tomodachi to eiga o mimasu.* (I'm going to see a movie with a friend.)

## や: a few examples

With **や** (*ya*) you name some things and let the listener imagine the rest. Often など (*nado*, and so on) closes the list.

- パンや卵を買いました。 *Pan ya tamago o kaimashita.* (I bought bread, eggs and things like that.)
- 京都や奈良などに行きました。 *Kyōto ya Nara nado ni ikimashita.* (I went to Kyoto, Nara and other places.)

## も: also, and with *not*: neither

**も** (*mo*) takes the place of は, が or を. After other particles it is added: にも, でも.

- 私は学生です。弟も学生です。 *Watashi wa gakusei desu. Otōto mo gakusei desu.* (I'm a student. My younger brother is a student, too.)
- 京都にも行きます。 *Kyōto ni mo ikimasu.* (I'm going to Kyoto as well.)
- 私も行きません。 *Watashi mo ikimasen.* (I'm not going, either.)

Use it twice for *both … and* or *neither … nor*: 肉も魚も食べます。 *Niku mo sakana mo tabemasu.* (I eat both meat and fish.)

After a question word, も with a negative verb means *nothing* or *nobody*:

- 何も食べません。 *Nani mo tabemasen.* (I don't eat anything.)
- 誰も来ませんでした。 *Dare mo kimasen deshita.* (Nobody came.)

## Side by side

| Particle | Sentence | What it tells you |
| --- | --- | --- |
| と | 犬と猫がいます。 *Inu to neko ga imasu.* | I have a dog and a cat, and that's all. |
| や | 犬や猫がいます。 *Inu ya neko ga imasu.* | There are dogs, cats and so on. |
| も | 犬も猫もいます。 *Inu mo neko mo imasu.* | There are both dogs and cats. |

## Small words, fixed places

- **と doesn't join sentences or adjectives.** For *I eat and sleep* you need a verb form, the て-form: 食べて寝ます. と belongs between nouns.
- も stands after the very word that is added. 私もお茶を飲みます (*watashi mo*) means that I, like you, drink tea. 私はお茶も飲みます (*ocha mo*) means that I drink tea besides something else.
- Don't keep は or を beside も: 私はも is impossible.

と closes a list, や leaves it open, and も adds one more to what was said before. All three follow the noun they belong to.
`,
  },
  {
    title: 'The three verb groups',
    level: 'Beginner',
    introduction:
      'Every Japanese verb belongs to one of three groups, and the group decides how all its forms are made. Learn to tell them apart from the dictionary form.',
    content: `# The three verb groups

Dictionaries list Japanese verbs in a form that ends in an *u* sound: 食べる (*taberu*, to eat), 飲む (*nomu*, to drink). To make any other form you must know the verb's group. The good news: only two verbs are really irregular.

| Group | Ending | Examples |
| --- | --- | --- |
| 1: う-verbs | う, く, ぐ, す, つ, ぬ, ぶ, む, or る | 買う *kau* (buy), 書く *kaku* (write), 話す *hanasu* (speak), 待つ *matsu* (wait), 飲む *nomu* (drink) |
| 2: る-verbs | *-iru* or *-eru* | 見る *miru* (see), 食べる *taberu* (eat), 寝る *neru* (sleep) |
| 3: irregular | | する *suru* (do), 来る *kuru* (come) |

## How to find the group

1. Is it する or 来る, or a noun with する such as 勉強する (*benkyō suru*, to study)? Group 3.
2. Does it end in anything but る? Group 1, always.
3. Does it end in る with *a*, *u* or *o* before it? Group 1: 分かる (*wakaru*, understand), 作る (*tsukuru*, make), 取る (*toru*, take).
4. Does it end in *-iru* or *-eru*? Most likely group 2.

## The impostors

Some common verbs look like group 2 but belong to group 1. Learn them as a list:

- 帰る *kaeru* (go home)
- 入る *hairu* (enter)
- 走る *hashiru* (run)
- 知る *shiru* (get to know)
- 切る *kiru* (cut)
- 要る *iru* (need)

Compare 切る (*kiru*, cut, group 1) with 着る (*kiru*, wear, group 2). They sound alike, apart from the pitch, but their forms differ.

Three more pairs sound alike and differ in their group. The kanji and the forms keep them apart:

| Group 1 | Group 2 |
| --- | --- |
| 帰る *kaeru* (go home): 帰ります | 変える *kaeru* (change): 変えます |
| 要る *iru* (need): 要ります | いる *iru* (be there): います |
| 練る *neru* (knead): 練ります | 寝る *neru* (sleep): 寝ます |

## What the group changes

In group 2 you take off る and add the ending. In group 1 the last sound of the verb changes.

| Verb | Group | Polite form |
| --- | --- | --- |
| 食べる | 2 | 食べます *tabemasu* |
| 飲む | 1 | 飲みます *nomimasu* |
| 帰る | 1 | 帰ります *kaerimasu* |
| する | 3 | します *shimasu* |
| 来る | 3 | 来ます *kimasu* |

The usual mistake is to treat every verb in る alike and say 帰ます for 帰ります. The ending る is a hint, not a proof.

Group 1 changes its last sound, group 2 loses る, and する and 来る go their own way. Whenever you learn a new verb in *-iru* or *-eru*, note its group beside it.
`,
  },
  {
    title: 'Polite verbs',
    level: 'Beginner',
    introduction:
      'The ます form is the polite verb you can use with anybody. Four endings cover present, future and past, each with its negative.',
    content: `# Polite verbs: the ます form

With strangers, colleagues, shop staff and teachers, end your sentences in a verb with **ます** (*masu*). You can't go wrong with it.

## Making the form

- **Group 1**: the last sound moves from *u* to *i*. 書く *kaku* → 書きます *kakimasu*, 話す *hanasu* → 話します *hanashimasu*, 待つ *matsu* → 待ちます *machimasu*, 買う *kau* → 買います *kaimasu*.
- **Group 2**: る gives way to ます. 見る *miru* → 見ます *mimasu*.
- **Group 3**: する → します *shimasu*, 来る → 来ます *kimasu*.

## Four endings for everything

| | Yes | No |
| --- | --- | --- |
| Present and future | 行き**ます** *ikimasu* | 行き**ません** *ikimasen* |
| Past | 行き**ました** *ikimashita* | 行き**ませんでした** *ikimasen deshita* |

The endings are the same for every verb in the language, and for every person.

## Present or future?

ます covers both what you do regularly and what you will do. A time word settles it:

- 毎日、七時に起きます。 *Mainichi, shichiji ni okimasu.* (I get up at seven every day.)
- 明日、七時に起きます。 *Ashita, shichiji ni okimasu.* (Tomorrow I'll get up at seven.)

What it doesn't mean is *I am doing it right now*. For that there is another form, 〜ています.

## How often?

These words go well with ます. The last two need a negative verb:

- いつも *itsumo* (always)
- よく *yoku* (often)
- 時々 *tokidoki* (sometimes)
- あまり *amari* (not very often)
- 全然 *zenzen* (never, not at all)

For example: テレビはあまり見ません。 *Terebi wa amari mimasen.* (I don't watch much television.)

## A conversation about the weekend

- 週末、何をしましたか。 *Shūmatsu, nani o shimashita ka.* (What did you do over the weekend?)
- 友達に会いました。でも、買い物はしませんでした。 *Tomodachi ni aimashita. Demo, kaimono wa shimasen deshita.* (I met a friend. But I didn't go shopping.)
- 今日は働きますか。 *Kyō wa hatarakimasu ka.* (Are you working today?)
- いいえ、働きません。 *Iie, hatarakimasen.* (No, I'm not.)

## Three wrong turns

- Adding です to the verb: 行きますです is wrong. ます is polite already.
- Saying 行きましたじゃありません for *didn't go*. The negative past is 行きませんでした.
- Forgetting to shift the sound: 飲む gives 飲**み**ます, not 飲むます.

Find the part before ます once, and the rest follows: ます for what happens or will happen, ません for what doesn't, ました for what happened and ませんでした for what didn't.
`,
  },
];
