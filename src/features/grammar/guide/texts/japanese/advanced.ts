/*
 * Holds the advanced Japanese grammar lessons as plain data: an ordered array whose entries pair a
 * title, a level and a short introduction with a full lesson in Markdown. Nothing is computed
 * here, so the strings reach whoever imports the array just as they are typed. The order matters
 * to a reader, since some lessons lean on the one before: the causative-passive starts from the
 * causative, and humble verbs are presented as the other half of the respectful ones. Examples
 * follow one pattern, Japanese text, italic romanization, then English in parentheses.
 */
import type { GrammarTopic } from '../../grammarTopic';

/**
 * Content sits in template literals, so line breaks and leading spaces belong to the text. Lessons
 * start at column zero because Markdown reads four spaces of indentation as a code block, and a
 * stray backtick or a dollar sign with an opening brace would end the text or start an expression.
 * Introductions are single-quoted and use the curly apostrophe, as a straight one would close the
 * string. Table rows keep their empty cells, as in the group 3 row of the causative table;
 * dropping one would shift させる into the Change column. Keep level at Advanced, since this list is
 * published under advancedTopics.
 */
export const advanced: GrammarTopic[] = [
  {
    title: 'Making people do it',
    level: 'Advanced',
    introduction:
      'One form covers both to make someone do something and to let someone do it. It also gives you a very polite way to ask for permission.',
    content: `# Making and letting: the causative

A mother makes her son eat vegetables and lets him watch television. English needs two verbs, Japanese the same ending for both: the **causative**.

| Group | Change | Examples |
| --- | --- | --- |
| 1 | *u* → *aseru* | 行く → 行かせる *ikaseru*, 読む → 読ませる *yomaseru*, 使う → 使わせる *tsukawaseru* |
| 2 | る → させる | 食べる → 食べさせる *tabesaseru* |
| 3 | | させる *saseru*, 来させる *kosaseru* |

The new verb belongs to group 2.

## Make or let?

The situation decides:

- 母は弟に野菜を食べさせました。 *Haha wa otōto ni yasai o tabesasemashita.* (My mother made my younger brother eat vegetables.)
- 母は弟に好きなものを食べさせました。 *Haha wa otōto ni suki na mono o tabesasemashita.* (My mother let my younger brother eat what he liked.)

Together with the verbs of giving, only *let* remains:

- 父は私を留学させてくれました。 *Chichi wa watashi o ryūgaku sasete kuremashita.* (My father let me study abroad.)

## に or を for the person

1. If the verb already has an object with を, the person takes **に**: 子供**に**本を読ませる.
2. If it has none, the person usually takes **を**: 子供**を**買い物に行かせる. に is possible when the person goes willingly.

Feelings are caused with を as well: みんなを笑わせました (*minna o warawasemashita*, she made everybody laugh).

## Let me do it

The causative て-form makes polite requests about your *own* action:

- 私に払わせてください。 *Watashi ni harawasete kudasai.* (Please let me pay.)
- 少し考えさせてください。 *Sukoshi kangaesasete kudasai.* (Let me think about it for a moment.)
- 今日は早く帰らせていただけませんか。 *Kyō wa hayaku kaerasete itadakemasen ka.* (Might I go home early today?)

The statement させていただきます (*sasete itadakimasu*) is common in business: 説明させていただきます (*setsumei sasete itadakimasu*, allow me to explain). It fits where you need the other's permission; used for everything, it wears thin.

## Mind who is in charge

- A causative toward superiors. 先生に本を書かせました claims power over your teacher. Say 書いていただきました.
- Confusing 帰ってください (please go home) with 帰らせてください (please let me go home). Look at who leaves.
- Reading 見せる (*miseru*, to show) as *make look*. The causative of 見る is 見させる.

Group 1 takes *-aseru*, group 2 させる. Power and permission share the form, the context separates them, and させてください asks for a chance to act yourself.
`,
  },
  {
    title: 'Being made to do it',
    level: 'Advanced',
    introduction:
      'Put the causative into the passive and you can complain about everything you were forced to do, from singing karaoke to waiting for an hour.',
    content: `# Being made to do something

The boss makes you sing. You want to tell the story from *your* side: *I was made to sing*. Japanese joins the causative to the passive, and the result is one long but regular verb.

## Step by step

1. Start with the verb: 食べる *taberu*
2. Causative: 食べさせる *tabesaseru* (make eat)
3. Passive of that: 食べさせ**られる** *tabesaserareru* (be made to eat)

In group 1, the full form is hard on the tongue, so speakers use a short one in **される**:

| Verb | Full form | Usual form |
| --- | --- | --- |
| 飲む | 飲ませられる | 飲まされる *nomasareru* |
| 待つ | 待たせられる | 待たされる *matasareru* |
| 歌う | 歌わせられる | 歌わされる *utawasareru* |
| 話す | 話させられる *hanasaserareru* | no short form |
| 食べる | 食べさせられる | no short form |
| する | させられる *saserareru* | no short form |
| 来る | 来させられる *kosaserareru* | no short form |

Verbs in す such as 話す have no short form, because two *sa* would meet.

## Who forces whom

You are the topic, the one with the power takes に, and the object keeps を:

- 子供のとき、母に野菜を食べさせられました。 *Kodomo no toki, haha ni yasai o tabesaseraremashita.* (As a child I was made to eat vegetables by my mother.)
- 病院で二時間も待たされました。 *Byōin de nijikan mo matasaremashita.* (I was kept waiting at the hospital for two whole hours.)
- 飲み会で歌を歌わされました。 *Nomikai de uta o utawasaremashita.* (They made me sing at the office party.)

The form nearly always carries displeasure. There is no *let* in it anymore: being *allowed* is させてもらう.

## Moved against your will

With verbs of thinking and feeling, the force is softer. Something makes you do it, and you can't help it:

- この本には考えさせられました。 *Kono hon ni wa kangaesaseraremashita.* (This book made me think.)

## Four views of one evening

- 飲みました。 *Nomimashita.* (I drank.)
- 部長が飲ませました。 *Buchō ga nomasemashita.* (The manager made me drink.)
- 部長に飲まされました。 *Buchō ni nomasaremashita.* (I was made to drink by the manager.)
- ビールを全部飲まれました。 *Bīru o zenbu nomaremashita.* (Somebody drank all my beer.)

The last is a plain passive. One さ makes the whole difference between 飲まれる and 飲まされる.

## Two mix-ups

- 食べされる for 食べさせられる: group 2 can't be shortened.
- 部長が飲まされました for the third sentence. With が, it's the manager who had to drink.

Causative plus passive is *be made to*. Say される in group 1, させられる elsewhere, mark the one who forces you with に, and use it when you would rather not have.
`,
  },
  {
    title: 'Respectful verbs',
    level: 'Advanced',
    introduction:
      'When you speak about a customer, a teacher or a boss, the verb itself shows respect. Learn a few special verbs and two patterns that serve for all others.',
    content: `# Respectful verbs (尊敬語)

です and ます are polite toward the person you talk *to*. Respectful language, 尊敬語 (*sonkeigo*), honors the person you talk *about*, very often the same one. It's for what **others** do, never for your own actions.

## Special verbs

The most frequent verbs have replacements. These come first; if there is one, use it.

| Plain verb | Respectful | Polite form |
| --- | --- | --- |
| 行く, 来る, いる | いらっしゃる *irassharu* | いらっしゃいます |
| 食べる, 飲む | 召し上がる *meshiagaru* | 召し上がります |
| 言う | おっしゃる *ossharu* | おっしゃいます |
| する | なさる *nasaru* | なさいます |
| 見る | ご覧になる *goran ni naru* | ご覧になります |
| くれる | くださる *kudasaru* | くださいます |
| 知っている | ご存じだ *gozonji da* | ご存じです |

Four of them form ます irregularly, with *i* instead of *ri*: いらっしゃ**い**ます, おっしゃ**い**ます, なさ**い**ます, くださ**い**ます.

- 先生は明日いらっしゃいますか。 *Sensei wa ashita irasshaimasu ka.* (Will you be here tomorrow, Professor?)
- 何を召し上がりますか。 *Nani o meshiagarimasu ka.* (What would you like to eat?)

## Two patterns for the rest

1. **お + stem + になる**: お帰りになりました (*o-kaeri ni narimashita*, has gone home), お読みになりますか (*o-yomi ni narimasu ka*, will you read it?).
2. **The passive form**, lighter and common at work: 読まれますか (*yomaremasu ka*), 何時に帰られましたか (*nanji ni kaeraremashita ka*, what time did you go home?).

A request becomes お + stem + ください: お待ちください (*o-machi kudasai*, please wait), おかけください (*o-kake kudasai*, please take a seat).

## Nouns wear it too

Native words tend to take お, words of Chinese origin ご: お名前 (*o-namae*, your name), ご家族 (*go-kazoku*, your family). There are exceptions such as お電話 (*o-denwa*).

## Inside and outside

To a customer, even your own boss belongs to your side and gets no respectful verb. In the office you say 部長はいらっしゃいます; on the phone to a client, 部長の山田はおります (*buchō no Yamada wa orimasu*), without さん.

## Too much respect

- 私がいらっしゃいます: never honor yourself.
- Doubling up: お召し上がりになられますか piles three layers on one verb. One is enough.
- お見になる: 見る has its special form ご覧になる.

Special verb if there is one, otherwise お … になる or the passive form. Apply it to people outside your own circle and above you, and leave yourself and your colleagues out of it.
`,
  },
  {
    title: 'Humble verbs',
    level: 'Advanced',
    introduction:
      'The other half of keigo is about your own actions. Instead of raising the other person, you make yourself small, as every shop and office in Japan does daily.',
    content: `# Humble verbs (謙譲語)

You call a company and hear: はい、山田商事でございます (*hai, Yamada Shōji de gozaimasu*). The voice will then say what *it* is going to do, and for this it uses 謙譲語 (*kenjōgo*), humble language.

## Special verbs for your own actions

| Plain verb | Humble | Example |
| --- | --- | --- |
| いる | おる *oru* | 東京におります。 (I'm in Tokyo.) |
| 行く, 来る | 参る *mairu* | すぐ参ります。 (I'm coming right away.) |
| する | いたす *itasu* | 私がいたします。 (I'll do it.) |
| 言う | 申す *mōsu* | スミスと申します。 (My name is Smith.) |
| 食べる, 飲む, もらう | いただく *itadaku* | お茶をいただきます。 (I'll have some tea.) |
| 見る | 拝見する *haiken suru* | 写真を拝見しました。 (I've seen your photo.) |
| 聞く, 訪ねる | 伺う *ukagau* | 三時に伺います。 (I'll call on you at three.) |

## The pattern for other verbs

**お + stem + する**, or more formal いたす, for something you do *for* or *to* the other person:

- 荷物をお持ちします。 *Nimotsu o o-mochi shimasu.* (Let me carry your luggage.)
- 後でお電話いたします。 *Ato de o-denwa itashimasu.* (I'll call you later.)
- お待たせしました。 *O-matase shimashita.* (Sorry to have kept you waiting.)

Nouns of Chinese origin take ご: ご案内します (*go-annai shimasu*, I'll show you the way).

If the other person isn't involved, the pattern has no sense. For *I'll read at home tonight*, say 読みます, not お読みします.

## Two kinds of humble

伺う and 拝見する need somebody you look up to: the one you visit, the owner of what you see. 参る, 申す, おる and いたす are only modest toward your listener. So 京都に参ります is fine about a private trip, whereas 京都に伺います suggests that you are visiting someone you respect there.

## An exchange at reception

1. どちら様でしょうか。 *Dochira-sama deshō ka.* (May I ask who you are?)
2. スミスと申します。田中様はいらっしゃいますか。 *Sumisu to mōshimasu. Tanaka-sama wa irasshaimasu ka.* (My name is Smith. Is Mr. Tanaka in?)
3. はい、すぐ参りますので、お待ちください。 *Hai, sugu mairimasu node, o-machi kudasai.* (Yes, he'll be here in a moment. Please wait.)

The guest raises Mr. Tanaka with いらっしゃる. His colleague lowers him with 参る, since he is on her side.

## Don't lower your guest

- お客様が参りました to a customer's face: use いらっしゃいました or お見えになりました.
- 何をいただきますか to a guest. You lower your guest; say 召し上がりますか.

Your own actions go down, the other's go up, and your colleagues share your level in front of outsiders. Start with と申します, いたします and お待ちください, and you can get through most first contacts.
`,
  },
  {
    title: 'そう, よう and らしい',
    level: 'Advanced',
    introduction:
      'Japanese marks where your knowledge comes from: a glance, a conclusion, hearsay. The endings look alike, and one of them means two things.',
    content: `# It looks, seems, I hear

A cake in the window: おいしそう. You haven't tasted it, so おいしいです would be claiming too much. How do you know what you say? Japanese wants an answer.

| Ending | Source | With おいしい | With 降る |
| --- | --- | --- | --- |
| stem + そう | what I see | おいし**そう** | 降り**そう** |
| plain + そう | what I was told | おいしい**そう** | 降る**そう** |
| よう, みたい | my conclusion | おいしい**よう** | 降る**みたい** |
| らしい | hearsay, signs | おいしい**らしい** | 降る**らしい** |

## Looks like: stem + そう

い-adjectives lose い, verbs lose ます:

- おいしそうですね。 *Oishisō desu ne.* (That looks good!)
- 雨が降りそうです。 *Ame ga furisō desu.* (It looks like rain.)

Two irregular ones: いい → **よさそう** *yosasō*, ない → **なさそう** *nasasō*. Before a noun, そう takes な: 高そうな車 (*takasō na kuruma*, an expensive-looking car).

To say that something does *not* look so, adjectives use なさそう and verbs そうにない:

- このケーキは甘くなさそうです。 *Kono kēki wa amakunasasō desu.* (This cake doesn't look sweet.)
- 雨は止みそうにないです。 *Ame wa yamisō ni nai desu.* (It doesn't look as if the rain will stop.)

## I hear: plain form + そう

- 明日は雨が降るそうです。 *Ashita wa ame ga furu sō desu.* (They say it's going to rain tomorrow.)
- 田中さんは元気だそうです。 *Tanaka-san wa genki da sō desu.* (I hear Ms. Tanaka is well.)

So a single い separates *looks* from *I'm told*: おいしそう, おいしいそう.

## It seems: よう and みたい

You put clues together. よう is more formal, みたい is for conversation:

- 誰もいないようです。 *Dare mo inai yō desu.* (There doesn't seem to be anyone here.)
- 風邪を引いたみたいです。 *Kaze o hiita mitai desu.* (I seem to have caught a cold.)

Nouns take の before よう, but nothing before みたい: 留守**の**ようです, 留守みたいです. Both also compare: 夢みたい！ *Yume mitai!* (It's like a dream!)

## Apparently: らしい

らしい keeps some distance from the news, which mostly comes from others: あの二人は結婚するらしいです。 *Ano futari wa kekkon suru rashii desu.* (Apparently those two are getting married.) After a noun it can also mean *typical of*: 春らしい天気 (*haru rashii tenki*, real spring weather).

## Where そう doesn't fit

- きれいそう for *looks pretty*. What you see at a glance needs no guess: きれいですね. (きれいそう is for a guess at cleanliness, say of a hotel in an ad.)
- 学生そう: a noun can't take the *looks* そう. Say 学生みたい.

See it: stem + そう. Hear it: plain + そう, or らしい. Work it out: よう, みたい. Ask yourself where you know it from, and the ending follows.
`,
  },
  {
    title: 'Aims and changes',
    level: 'Advanced',
    introduction:
      'I’m saving in order to travel, I’m writing it down so that I don’t forget. ために and ように both mean so that, and the verb in front decides between them.',
    content: `# Aims and changes

## Two ways to say *in order to*

**ために** (*tame ni*) follows something you can decide to do. The same person does both things:

- 家を買うために、貯金しています。 *Ie o kau tame ni, chokin shite imasu.* (I'm saving up to buy a house.)

**ように** (*yō ni*) follows a state you hope to reach but can't simply decide: being able to, not forgetting, getting well, or what *other* people do.

- 忘れないように、メモします。 *Wasurenai yō ni, memo shimasu.* (I'll make a note so that I don't forget.)
- 日本語が話せるように、毎日練習しています。 *Nihongo ga hanaseru yō ni, mainichi renshū shite imasu.* (I practice every day so that I'll be able to speak Japanese.)
- みんなに聞こえるように、大きい声で話してください。 *Minna ni kikoeru yō ni, ōkii koe de hanashite kudasai.* (Please speak up so that everyone can hear.)

| Before it stands | Choose |
| --- | --- |
| a deliberate action (買う, 合格する) | ために |
| a potential verb (話せる, 読める) | ように |
| a negative (忘れない, 遅れない) | ように |
| a noun + の (家族の) | ために |

With a noun, ために is *for the sake of*: 家族のために働いています (*kazoku no tame ni hataraite imasu*, I work for my family). It may also give a cause in formal language: 雪のため、電車が遅れています (*yuki no tame, densha ga okurete imasu*, trains are delayed because of snow).

## ようになる: coming to do

A change that took time, above all a new ability or habit:

- 漢字が読めるようになりました。 *Kanji ga yomeru yō ni narimashita.* (I've become able to read kanji.)
- 最近、早く起きるようになりました。 *Saikin, hayaku okiru yō ni narimashita.* (Lately I've taken to getting up early.)

For the loss of an ability, shorten it: 食べられなくなりました (*taberarenaku narimashita*, I can't eat it anymore).

## ようにする: making an effort

- 毎日野菜を食べるようにしています。 *Mainichi yasai o taberu yō ni shite imasu.* (I make a point of eating vegetables every day.)
- 遅れないようにしてください。 *Okurenai yō ni shite kudasai.* (Please see to it that you aren't late.)

なる watches the change come, する brings it about. Compare it with ことにする, a single decision: やめることにしました (*yameru koto ni shimashita*, I've decided to quit).

## One よう too few, one ために too many

- 話せるために: a potential verb takes ように.
- 買い物をするために行きます is correct but heavy. With 行く and 来る, say 買い物に行きます.
- 読めるになりました: よう is missing.

What you can decide takes ために, what you can only hope for takes ように. Then ようになる tells of the result, and ようにする of the trouble you take.
`,
  },
  {
    title: 'The uses of わけ',
    level: 'Advanced',
    introduction:
      'わけ means reason or sense. In four fixed patterns it draws conclusions, tones down a claim, rules something out, or says that you can’t very well do it.',
    content: `# The many uses of わけ

You learn that your neighbor lived in Osaka for ten years. *So that's why he speaks like that!* The small noun **わけ** (*wake*) expresses this moment when things make sense, and with a negative around it, the moments when they don't.

| Pattern | Meaning |
| --- | --- |
| わけだ *wake da* | so that's why; which means that |
| わけではない *wake de wa nai* | it isn't exactly that |
| わけがない *wake ga nai* | there's no way that |
| わけにはいかない *wake ni wa ikanai* | I can't very well |

Before わけ stands a plain form; な-adjectives keep な: 嫌い**な**わけではない.

## わけだ: it follows

- 窓が開いていますね。寒いわけです。 *Mado ga aite imasu ne. Samui wake desu.* (The window is open. No wonder it's cold.)
- 一日千円なら、一か月で三万円になるわけです。 *Ichinichi sen'en nara, ikkagetsu de sanman'en ni naru wake desu.* (At a thousand yen a day, that comes to thirty thousand a month.)

You knew that it was cold; now you know the reason. A new guess takes でしょう instead.

## わけではない: a partial no

This is a diplomat's tool. It corrects a conclusion that the other may have drawn:

- 嫌いなわけではありませんが、あまり食べません。 *Kirai na wake de wa arimasen ga, amari tabemasen.* (It's not that I dislike it, but I don't eat it much.)
- 日本人がみんな魚を食べるわけではない。 *Nihonjin ga minna sakana o taberu wake de wa nai.* (Not all Japanese people eat fish.)

## わけがない: impossible

- こんなにたくさん食べられるわけがない。 *Konna ni takusan taberareru wake ga nai.* (There's no way I can eat this much.)

It's a strong, personal conviction, close to はずがない.

## わけにはいかない: my conscience says no

You *could* do it, but duty, manners or circumstances forbid:

- 明日は試験だから、休むわけにはいきません。 *Ashita wa shiken da kara, yasumu wake ni wa ikimasen.* (I have an exam tomorrow, so I can't very well stay away.)

After a negative verb it turns into a must: 行かないわけにはいかない (*ikanai wake ni wa ikanai*, I can't get out of going).

## Don't mix them up

- わけにはいかない for lack of skill. *I can't swim* is 泳げません.
- Mixing up ではない and がない. 高いわけではない is *it isn't all that expensive*; 高いわけがない is *it can't possibly be expensive*.

だ connects, ではない tones down, がない rules out, にはいかない holds you back. Listen for the particle after わけ: it carries the meaning.
`,
  },
  {
    title: 'のに, くせに, ものの',
    level: 'Advanced',
    introduction:
      'けど and が join two contrasting facts without comment. These endings add something: disappointment, reproach, or the cool balance of a written text.',
    content: `# Although, and how you feel about it

I studied, but I failed. With けど that's a report. With **のに** (*noni*) it's a sigh:

- 勉強した**けど**、落ちました。 *Benkyō shita kedo, ochimashita.* (I studied, but I failed.)
- 勉強した**のに**、落ちました。 *Benkyō shita noni, ochimashita.* (Even though I studied, I failed!)

| Word | Tone | Style |
| --- | --- | --- |
| けど, が | neutral | all |
| のに *noni* | surprise, regret, complaint | conversation, also writing |
| くせに *kuse ni* | reproach, scorn | informal |
| ものの *monono* | sober: true, but | written, formal |
| とはいえ *to wa ie* | that said | written, speeches |

## のに: against expectation

It takes plain forms, with な after nouns and な-adjectives:

- 日曜日なのに、働いています。 *Nichiyōbi na noni, hataraite imasu.* (It's Sunday, and yet I'm working.)
- 薬を飲んだのに、まだ痛いです。 *Kusuri o nonda noni, mada itai desu.* (I've taken medicine, but it still hurts.)

Left open at the end, it laments or reproaches: 言ってくれればよかったのに。 *Itte kurereba yokatta noni.* (You should have told me!)

Because のに speaks of facts, no request, wish or invitation can follow. *It's raining, but let's go* is 雨ですが、行きましょう. And for *even if*, where nothing has happened yet, use ても.

## くせに: shame on you

The subject of both halves is the same person, who doesn't come off well:

- 知っているくせに、教えてくれない。 *Shitte iru kuse ni, oshiete kurenai.* (He knows, but he won't tell me.)

Nouns take の: 子供の**くせに** (*kodomo no kuse ni*, and you only a child). Keep it for close friends, and for jokes.

## ものの and とはいえ: on paper

- 新しい車を買ったものの、乗る時間がない。 *Atarashii kuruma o katta monono, noru jikan ga nai.* (I did buy a new car, but I have no time to drive it.)
- 春とはいえ、まだ寒い日が続いている。 *Haru to wa ie, mada samui hi ga tsuzuite iru.* (It may be spring, but the days are still cold.)

ものの admits a fact and then takes away its effect. とはいえ also works at the start of a sentence.

## Three warnings

- 雨のに: it must be 雨**な**のに.
- Taking the other のに for this one. In ケーキを作るのに卵が要ります (*kēki o tsukuru noni tamago ga irimasu*, you need eggs to make a cake) it means *for doing*.
- くせに about a teacher or a customer. It's an insult.

Choose by feeling: けど for none, のに for a sigh, くせに for a pointed finger, ものの and とはいえ for the even voice of a report. After のに, state a fact and ask for nothing.
`,
  },
  {
    title: 'Compound particles',
    level: 'Advanced',
    introduction:
      'News, essays and presentations are full of long particles built from に and a verb. They say about, according to, toward or for more exactly than a simple particle.',
    content: `# Compound particles

A single に has a dozen meanings. Where precision counts, Japanese extends it with a frozen verb form: **について**, **に対して** and their relatives. They follow a noun and behave like one unit.

| Particle | Meaning |
| --- | --- |
| について *ni tsuite* | about, on a subject |
| に対して *ni taishite* | toward, against, in contrast to |
| にとって *ni totte* | for, from the point of view of |
| によって *ni yotte* | by, by means of, depending on |
| によると *ni yoru to* | according to |
| として *to shite* | as, in the role of |

## Three that all look like *for* and *to*

**について** names the topic you talk, write or think about:

- 日本の歴史について調べています。 *Nihon no rekishi ni tsuite shirabete imasu.* (I'm doing research on Japanese history.)

**に対して** aims an attitude or action at its target:

- 彼は誰に対しても親切です。 *Kare wa dare ni taishite mo shinsetsu desu.* (He's kind to everyone.)

**にとって** gives the person through whose eyes you judge. A judgement follows, such as *important* or *difficult*:

- 私にとって、家族が一番大切です。 *Watashi ni totte, kazoku ga ichiban taisetsu desu.* (For me, family matters most.)

## によって and によると

によって has a wide range, and the context keeps it clear:

- 人によって意見が違います。 *Hito ni yotte iken ga chigaimasu.* (Opinions differ from person to person.)
- この小説は夏目漱石によって書かれた。 *Kono shōsetsu wa Natsume Sōseki ni yotte kakareta.* (This novel was written by Natsume Soseki.)

によると names a source, and the sentence ends in hearsay, mostly そうです:

- 天気予報によると、明日は雪だそうです。 *Tenki yohō ni yoru to, ashita wa yuki da sō desu.* (According to the forecast, it's going to snow tomorrow.)

## As a role

- 留学生として日本に来ました。 *Ryūgakusei to shite Nihon ni kimashita.* (I came to Japan as an exchange student.)

## In front of a noun

To describe a noun, they change form or add の:

- 環境**についての**本 *kankyō ni tsuite no hon* (a book about the environment)
- 仕事**に対する**考え *shigoto ni taisuru kangae* (one's attitude to work)
- 台風**による**被害 *taifū ni yoru higai* (damage caused by a typhoon)

## The wrong particle for the job

- 私に対して、これは難しいです for *this is difficult for me*. A point of view takes にとって.
- にとって for opinions: *in my opinion* isn't 私にとって, but 私は … と思います.
- について with the wrong verb. You *know about* a person with 彼について知っています, but you simply know him with 彼を知っています.

Topic: について. Target: に対して. Viewpoint: にとって. Means or variation: によって. Source: によると. Role: として. Learn each with one sentence that you could have said yourself.
`,
  },
  {
    title: 'Written Japanese',
    level: 'Advanced',
    introduction:
      'Newspapers, essays and manuals use a style of their own, with other endings and shorter links between sentences. Once you know its few habits, reading gets much easier.',
    content: `# Reading written Japanese

Open a newspaper and です and ます are gone. A text that speaks to nobody in particular needs no politeness. It uses the plain forms, and beside them some that you rarely hear.

## だ and である

For です there are two written forms: short **だ** and weightier **である** (*de aru*), the usual choice in essays and academic texts.

| Spoken, polite | Essay | Meaning |
| --- | --- | --- |
| 問題です | 問題である *mondai de aru* | is a problem |
| 問題じゃありません | 問題ではない *mondai de wa nai* | is not a problem |
| 問題でした | 問題であった *mondai de atta* | was a problem |
| 問題でしょう | 問題であろう *mondai de arō* | is probably a problem |

A text keeps to one style. Never mix です and である in the same essay.

## Linking without て

Where speech says 食べて or 高くて, writing often stops at the stem, called 連用形 (*ren'yōkei*): 食べ, 高く.

- 朝六時に起き、七時に家を出た。 *Asa rokuji ni oki, shichiji ni ie o deta.* (I got up at six and left home at seven.)
- 夏は暑く、冬は寒い。 *Natsu wa atsuku, fuyu wa samui.* (The summers are hot and the winters cold.)

ている becomes **ており** (*te ori*), and *without doing* is **ずに** (*zu ni*) in place of ないで:

- 人口が減っており、学校も少なくなった。 *Jinkō ga hette ori, gakkō mo sukunaku natta.* (The population is shrinking, and there are fewer schools, too.)
- 何も言わずに帰った。 *Nani mo iwazu ni kaetta.* (He went home without saying a word.)

The ず form of する is せずに (*sezu ni*).

## Other words for the same thing

| Speech | Writing |
| --- | --- |
| でも | しかし *shikashi* (however) |
| だから | したがって *shitagatte* (therefore) |
| とても | 非常に *hijō ni* (extremely) |
| たくさん | 多く *ōku* (many) |
| 〜と思います | 〜と考えられる *to kangaerareru* (it may be thought) |

The last row shows another habit: the writer steps back behind a passive.

## Headlines

Headlines drop particles and the final verb. 首相、来週訪米へ (*shushō, raishū hōbei e*) gives you: prime minister, next week, to a visit to the US. The へ says that it's planned.

## Keep speech and writing apart

- Speaking like a book. である and しかし sound stiff over coffee.
- Writing as you speak. In an essay, avoid じゃない, けど, すごく and なんか.
- Reading a stem as a noun. In 起き、 the comma tells you that the sentence goes on.

である for です, a bare stem for て, ず for ない, and soberer linking words. Read a short news item every day and mark these four things: soon you will look through the style and see only the content.
`,
  },
];
