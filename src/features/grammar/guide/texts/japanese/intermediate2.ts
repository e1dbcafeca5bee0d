/*
 * Supplies ten intermediate Japanese grammar lessons as one constant array, with no logic of its
 * own. Each lesson pairs a short plain introduction with a Markdown body that starts with its own
 * heading, which may differ from the title, and closes with a recap. The order carries meaning for
 * a reader: the lesson on favors attaches the giving verbs of the lesson before it to the て-form,
 * the second lesson on "if" assumes たら from the first, and the passive lesson points back to もらう
 * for welcome acts. Moving or dropping a lesson can leave such references without their
 * explanation.
 */
import type { GrammarTopic } from '../../grammarTopic';

export const intermediate2: GrammarTopic[] = [
  {
    title: 'Reasons with 〜んです',
    level: 'Intermediate',
    introduction:
      'You hear んです in almost every conversation, yet it has no English translation. It ties a sentence to the situation: here is the reason, or: what is the reason?',
    content: `# Explaining yourself with 〜んです

A colleague sees you with a suitcase. Compare two questions:

- 旅行に行きますか。 *Ryokō ni ikimasu ka.* (Are you going on a trip?) A plain request for a fact.
- 旅行に行く**んですか**。 *Ryokō ni iku n desu ka.* (Oh, so you're going on a trip?) I see the suitcase and want to understand.

**んです** (*n desu*) links what is said with something both of you see or know. It asks for an explanation, or gives one.

## Forming it

Use plain forms. After nouns and な-adjectives in the present, だ becomes **な**.

| | Plain form | With んです |
| --- | --- | --- |
| verb | 行く, 行かない, 行った | 行くんです *iku n desu* |
| い-adjective | 痛い | 痛いんです *itai n desu* |
| な-adjective | 好きだ | 好き**な**んです *suki na n desu* |
| noun | 休みだ | 休み**な**んです *yasumi na n desu* |

In writing it is のです (*no desu*). Among friends it is んだ, or の in a question: どこ行くの？ *Doko iku no?* (Where are you off to?)

## Four good moments

**Giving a reason.**

- どうしたんですか。 *Dō shita n desu ka.* (What's the matter?)
- 頭が痛いんです。 *Atama ga itai n desu.* (I have a headache.)

**Asking why.** どうして nearly always comes with it: どうして食べないんですか。 *Dōshite tabenai n desu ka.* (Why aren't you eating?)

**Leading up to a request.** Set the scene with んですが and let your wish follow:

- 駅に行きたいんですが、どう行けばいいですか。 *Eki ni ikitai n desu ga, dō ikeba ii desu ka.* (I'd like to get to the station. How do I get there?)

**Showing interest.** To news you hadn't known, answer そうなんですか (*sō na n desu ka*, oh, really?). It sounds more involved than a bare そうですか:

- 実は、来月結婚するんです。 *Jitsu wa, raigetsu kekkon suru n desu.* (Actually, I'm getting married next month.)
- そうなんですか。おめでとうございます。 *Sō na n desu ka. Omedetō gozaimasu.* (Really? Congratulations!)

## When to leave it out

If nothing needs explaining, んです sounds odd or pushy. To the neutral question お仕事は？ (your job?) answer 会社員です, not 会社員なんです. The latter fits when someone wonders why you wear a suit in this heat.

With a question, be gentle too: 食べないんですか can sound surprised, even reproachful.

## な, plain forms and reasons

- 休みんです: the な is missing.
- 行きますんです: use the plain form 行くんです.
- Taking it for *because*. It can give a reason without any から. With から added, んですから sounds insistent: *you know that, so …*

んです says *you see* or asks *how come?* Use it for reasons, for *why* and before a request; keep to です and ます when you only report a fact.
`,
  },
  {
    title: 'Giving and receiving',
    level: 'Intermediate',
    introduction:
      'Japanese has two verbs for to give. Which one you need depends on whether the present moves away from you or toward you.',
    content: `# Giving and receiving

In English, I *give* you a book and you *give* me a book. In Japanese these are two verbs, because the direction matters:

- **あげる** (*ageru*): outwards, from me to others, or between other people
- **くれる** (*kureru*): inwards, to me or my family
- **もらう** (*morau*): to receive, seen from the one who gets it

| Verb | Giver | Receiver | Example |
| --- | --- | --- | --- |
| あげる | は, が | に | 私は友達に花をあげました。 |
| くれる | は, が | に (often left out) | 友達は私に花をくれました。 |
| もらう | に, から | は, が | 私は友達に花をもらいました。 |

Read aloud, the three examples are *watashi wa tomodachi ni hana o agemashita* (I gave my friend flowers), *tomodachi wa watashi ni hana o kuremashita* (my friend gave me flowers) and *watashi wa tomodachi ni hana o moraimashita* (I got flowers from my friend). The last two describe the same event from its two ends.

## Family counts as *me*

A present to your younger sister comes toward your side, so it's くれる:

- 田中さんが妹に本をくれました。 *Tanaka-san ga imōto ni hon o kuremashita.* (Ms. Tanaka gave my younger sister a book.)

Between two outsiders, use あげる: 田中さんは山田さんに本をあげました。

## Talking about a birthday

1. 誕生日に何をもらいましたか。 *Tanjōbi ni nani o moraimashita ka.* (What did you get for your birthday?)
2. 兄が時計をくれました。 *Ani ga tokei o kuremashita.* (My older brother gave me a watch.)
3. 母の日に何をあげますか。 *Haha no hi ni nani o agemasu ka.* (What will you give on Mother's Day?)

## Respect

With people above you, the verbs change:

- 先生が本を**くださいました**。 *Sensei ga hon o kudasaimashita.* (My teacher gave me a book.)
- 先生に本を**いただきました**。 *Sensei ni hon o itadakimashita.* (I received a book from my teacher.)
- 先生に本を**差し上げました**。 *Sensei ni hon o sashiagemashita.* (I gave my teacher a book.)

From an organization you receive with から, not に: 会社からもらいました.

For plants and animals there is also やる (*yaru*): 花に水をやります。 *Hana ni mizu o yarimasu.* (I water the flowers.) あげる is common here too, and sounds kinder.

## The wrong direction

- **友達は私にあげました.** A present to *me* can never be あげる. This is the mistake to weed out first.
- **私は友達にくれました.** The reverse: what leaves me is never くれる.
- **Adding 私に everywhere.** くれる already points to you. 友達がくれました is complete.

Draw an arrow. If it points away from you, say あげる; if it comes toward you, say くれる for the giver's act or もらう for your receiving. Your family stands on your side of the arrow.
`,
  },
  {
    title: 'Doing favors',
    level: 'Intermediate',
    introduction:
      'When somebody helps you, Japanese says so in the verb. The three verbs of giving, attached to the て-form, tell who did whom a kindness.',
    content: `# Doing favors

友達が手伝いました (*tomodachi ga tetsudaimashita*) states that a friend helped. It leaves open whom, and sounds as if you didn't care. Say **手伝ってくれました** and you are thankful: *my friend helped me*.

After the て-form, the verbs of giving hand over an action instead of a thing:

| Form | Meaning | Example |
| --- | --- | --- |
| てくれる | does it for me | 母が作ってくれました。 (My mother made it for me.) |
| てもらう | I have it done, get someone to do it | 母に作ってもらいました。 (I had my mother make it.) |
| てあげる | I do it for another | 弟に作ってあげました。 (I made it for my younger brother.) |

## くれる or もらう?

Both thank the same person. With **てくれる** the helper is the subject and acts of their own will. With **てもらう** *you* are the subject, and often you had asked. The helper takes に:

- 友達が駅まで送ってくれました。 *Tomodachi ga eki made okutte kuremashita.* (A friend took me to the station.)
- 友達に駅まで送ってもらいました。 *Tomodachi ni eki made okutte moraimashita.* (I got a friend to take me to the station.)

It's also how you talk about services: 髪を切ってもらいました。 *Kami o kitte moraimashita.* (I had my hair cut.)

## Asking for a favor

As questions, these forms make the best requests, from friendly to formal:

1. 教えてくれる？ *Oshiete kureru?* (Will you tell me?)
2. 教えてくれませんか。 *Oshiete kuremasen ka.* (Would you tell me?)
3. 教えてもらえませんか。 *Oshiete moraemasen ka.* (Could I ask you to tell me?)
4. 教えていただけませんか。 *Oshiete itadakemasen ka.* (Could you kindly tell me?)

Numbers 3 and 4 use the potential form: *can't I receive it?*

## Be careful with てあげる

It points out your own kindness. Among close friends or about children that's fine, but to a customer or a teacher 持ってあげます sounds as if you expected thanks. Offer without it: お持ちします (*o-mochi shimasu*) or 持ちましょうか (*mochimashō ka*, shall I carry it?).

## Who did it for whom?

- Leaving くれる out. 友達が私に電話しました is understood, but a Japanese speaker would say 電話をくれました or 電話してくれました.
- 母が作ってもらいました for *my mother made it for me*. That says that your mother had somebody else make it. Use 母**に** … もらいました.

てくれる: someone is kind to me. てもらう: I get someone to do it. てあげる: I am kind, and had better not say so too loudly. If somebody does you good, let the verb show it.
`,
  },
  {
    title: 'If, when and even if',
    level: 'Intermediate',
    introduction:
      'Of all the ways to say if, たら is the one that works nearly everywhere. Its counterpart ても says that something holds in spite of the condition.',
    content: `# If, when and even if

Japanese has several words for *if*. Begin with **たら** (*tara*): it's at home in conversation and has the fewest restrictions.

## Forming たら

Take the plain past and add ら. For the negative, なかった becomes なかったら.

| | If | Even if |
| --- | --- | --- |
| verb | 降ったら *futtara* | 降っても *futte mo* |
| negative | 降らなかったら *furanakattara* | 降らなくても *furanakute mo* |
| い-adjective | 高かったら *takakattara* | 高くても *takakute mo* |
| な-adjective, noun | 休みだったら *yasumi dattara* | 休みでも *yasumi de mo* |

## If, and also when

- 雨が降ったら、うちにいます。 *Ame ga futtara, uchi ni imasu.* (If it rains, I'll stay home.)
- 駅に着いたら、電話してください。 *Eki ni tsuitara, denwa shite kudasai.* (When you get to the station, please call.)

The second sentence isn't in doubt: you *will* get there. たら only says that one thing comes first and then the other. To stress the *if*, put もし (*moshi*) at the beginning: もし時間があったら (*moshi jikan ga attara*, if I should have time).

With a past ending, it tells what you found or what happened next:

- 窓を開けたら、雪が降っていました。 *Mado o aketara, yuki ga futte imashita.* (When I opened the window, it was snowing.)

## Even if

**ても** (*te mo*) is the て-form with も. The condition makes no difference:

- 雨が降っても、行きます。 *Ame ga futte mo, ikimasu.* (I'll go even if it rains.)
- 薬を飲んでも、よくなりません。 *Kusuri o nonde mo, yoku narimasen.* (Even though I take medicine, I don't get better.)

With a question word it means *no matter*: 何を食べても太りません。 *Nani o tabete mo futorimasen.* (No matter what I eat, I don't gain weight.)

## Wishes and regrets

- お金があったら、旅行したいです。 *Okane ga attara, ryokō shitai desu.* (If I had money, I'd like to travel.)
- もっと時間があったら、京都にも行ったんですが…。 *Motto jikan ga attara, Kyōto ni mo itta n desu ga …* (If I'd had more time, I would have gone to Kyoto as well.)

Real or unreal, the form is the same. English *had* and *would* have no counterpart to learn.

## Time order and もし

- Reversing the order in time. What stands before たら must happen first. For *if you go to Japan, learn some Japanese before*, you need なら instead.
- もし without たら or another *if* form. もし alone makes no condition.

た + ら: if this happens, or once it has, then that. て + も: this may happen, but that still holds. If you can't decide between the ways to say *if*, たら is the safest bet.
`,
  },
  {
    title: 'More ways to say if',
    level: 'Intermediate',
    introduction:
      'Natural results, necessary conditions and advice on a plan each prefer their own word for if. With these three beside たら, your conditions become precise.',
    content: `# More ways to say if

たら will carry you far. The other three are narrower, and each does one thing especially well.

| Word | Built on | Its strength |
| --- | --- | --- |
| と *to* | plain present: 押すと | always, automatically |
| ば *ba* | 押せば, 安ければ | if only this condition is met |
| なら *nara* | plain form or noun: 行くなら | if that's so, if you mean that |

## と: whenever this, then that

Machines, nature, directions and habits:

- このボタンを押すと、ドアが開きます。 *Kono botan o osu to, doa ga akimasu.* (If you press this button, the door opens.)
- まっすぐ行くと、右に銀行があります。 *Massugu iku to, migi ni ginkō ga arimasu.* (Go straight and there's a bank on the right.)

The second half states what happens. It can't be a request, a wish or an invitation.

## ば: under this condition

- **Group 1**: *u* → *eba*: 行けば *ikeba*, 読めば *yomeba*
- **Group 2**: る → れば: 食べれば *tabereba*
- **Irregular**: すれば *sureba*, 来れば *kureba*
- **い-adjectives and ない**: い → ければ: 安ければ *yasukereba*, 行かなければ *ikanakereba*. いい becomes よければ.

- 安ければ、買います。 *Yasukereba, kaimasu.* (I'll buy it, provided it's cheap.)
- どうすればいいですか。 *Dō sureba ii desu ka.* (What should I do?)

The last one is worth learning as it stands.

## なら: taking up what you heard

A friend says that she wants to buy a camera. You pick up her words:

- カメラなら、あの店が安いですよ。 *Kamera nara, ano mise ga yasui desu yo.* (If it's a camera you want, that shop is cheap.)
- 京都に行くなら、秋がいいです。 *Kyōto ni iku nara, aki ga ii desu.* (If you're going to Kyoto, fall is best.)

Here the advice can come *before* the trip. With たら, the trip would come first. Compare:

- 飲むなら、運転しないでください。 *Nomu nara, unten shinaide kudasai.* (If you're going to drink, don't drive.)
- 飲んだら、運転しないでください。 *Nondara, unten shinaide kudasai.* (Once you've drunk, don't drive.)

## When another *if* is better

- 春になると、旅行しましょう: an invitation can't follow と. Say 春になったら.
- 安いなら where a general condition is meant. 安いなら買います answers somebody who has just said that it's cheap.
- 学生だなら: there is no だ before なら. Say 学生なら.

と for what always follows, ば for the condition that counts, なら for a reply to someone's plan or topic. For requests, wishes and single events, stay with たら.
`,
  },
  {
    title: 'It opens or I open it?',
    level: 'Intermediate',
    introduction:
      'Many Japanese verbs come in twos: one for what happens by itself, one for what somebody does. The pair also decides between 〜ている and 〜てある.',
    content: `# It opens, or I open it?

English uses *open* both for the door that opens and for the person who opens it. Japanese has a verb for each:

- ドアが**開きます**。 *Doa ga akimasu.* (The door opens.)
- ドアを**開けます**。 *Doa o akemasu.* (I open the door.)

The first kind has no object: the thing takes が. The second has somebody who acts, and the thing takes を.

| It happens (が) | Someone does it (を) | Meaning |
| --- | --- | --- |
| 開く *aku* | 開ける *akeru* | open |
| 閉まる *shimaru* | 閉める *shimeru* | close |
| つく *tsuku* | つける *tsukeru* | go on, turn on |
| 消える *kieru* | 消す *kesu* | go out, turn off |
| 始まる *hajimaru* | 始める *hajimeru* | begin |
| 入る *hairu* | 入れる *ireru* | go in, put in |
| 出る *deru* | 出す *dasu* | come out, take out |
| 壊れる *kowareru* | 壊す *kowasu* | break |
| 落ちる *ochiru* | 落とす *otosu* | fall, drop |

## Is there a rule?

Two endings help you guess:

1. A verb in **す** has somebody acting: 消す, 出す, 壊す, 落とす.
2. If one partner ends in *-aru* and the other in *-eru*, the *-aru* verb is the one that happens: 閉まる, 始まる.

Verbs in *-eru* on their own can be either, so learn pairs as pairs.

## Whose fault is it?

The choice says something about blame:

- コップが割れました。 *Koppu ga waremashita.* (The glass broke.)
- コップを割りました。 *Koppu o warimashita.* (I broke the glass.)

To apologize, use the second. The first sounds as if the glass had done it alone.

## It won't open

If a thing refuses to do what it should, the first verb in the negative is enough. No *can* is needed:

- ドアが開きません。 *Doa ga akimasen.* (The door won't open.)
- 電気がつきません。 *Denki ga tsukimasen.* (The light won't turn on.)

## Open, or opened by someone?

With 〜ている after the *happens* verb you describe a state. With **〜てある** (*te aru*) after the *does* verb you describe the same state, and add that somebody made it so for a purpose:

- 窓が開いています。 *Mado ga aite imasu.* (The window is open.)
- 窓が開けてあります。 *Mado ga akete arimasu.* (The window has been opened, to let in air, say.)

## The wrong partner

- 電気がつけています for *the light is on*. Say 電気がついています (*denki ga tsuite imasu*).
- 授業を始まります: 始まる has no object. 授業が始まります (*jugyō ga hajimarimasu*, class begins), 授業を始めます (*jugyō o hajimemasu*, I'll begin the class).

が with the verb for what happens, を with the verb for what people do. Note down both whenever you meet one of them, ideally with ドア, 電気 or 授業 as a little picture.
`,
  },
  {
    title: '〜てみる and 〜ておく',
    level: 'Intermediate',
    introduction:
      'Three small verbs after the て-form add an attitude: I’ll try it and see, I’ll do it in advance, oh no, now it has happened.',
    content: `# Trying, preparing, regretting

見る (see), 置く (put) and しまう (put away) lose their own meaning after a て-form and color the first verb instead. They are then written in kana.

| Form | Attitude | With 食べる |
| --- | --- | --- |
| てみる *te miru* | do it and see what it's like | 食べてみます (I'll try some) |
| ておく *te oku* | do it now, for later | 食べておきます (I'll eat beforehand) |
| てしまう *te shimau* | completely, or unfortunately | 食べてしまいました (I ate it all up; oh dear, I ate it) |

## てみる: give it a try

- この靴をはいてみてもいいですか。 *Kono kutsu o haite mite mo ii desu ka.* (May I try on these shoes?)
- 一度、納豆を食べてみてください。 *Ichido, nattō o tabete mite kudasai.* (Try natto at least once.)

It means to do something and find out. If you *try to* do it and perhaps fail, you need another pattern: 開けようとしました (*akeyō to shimashita*, I tried to open it).

## ておく: get it ready

- ホテルを予約しておきました。 *Hoteru o yoyaku shite okimashita.* (I've booked the hotel in advance.)
- ビールを冷やしておいてください。 *Bīru o hiyashite oite kudasai.* (Please put the beer in the fridge for later.)

It can also mean to leave things as they are: 窓を開けておいてください (*mado o akete oite kudasai*, please leave the window open). In speech, ておく becomes とく: 買っとくね (*kattoku ne*, I'll buy some ahead of time).

## てしまう: done, alas

With an accident or a slip, it expresses regret:

- 財布を忘れてしまいました。 *Saifu o wasurete shimaimashita.* (Oh no, I forgot my wallet.)
- 電車が行ってしまいました。 *Densha ga itte shimaimashita.* (The train has left, unfortunately.)

With a task, it says that it's finished for good: 宿題をしてしまいました (*shukudai o shite shimaimashita*, I've gotten my homework over with). The situation tells you which is meant. Friends say ちゃった (*chatta*) or じゃった (*jatta*): 忘れちゃった！ 飲んじゃった！

## One party, three verbs

The day before, you buy drinks: 買って**おきます**. At the party you taste an unknown dish: 食べて**みます**. In the end you drop a plate: 落として**しまいました**.

## Not every *try* is てみる

- てみる for every *try*. *I tried hard* is 頑張りました (*ganbarimashita*).
- Telling a mishap without てしまう. 先生の本をなくしました sounds strangely cool; なくしてしまいました shows that you are sorry.

Curious? てみる. Planning ahead? ておく. Too late, or finally done? てしまう. The facts stay the same, but your listener hears how you feel about them.
`,
  },
  {
    title: 'Plans and intentions',
    level: 'Intermediate',
    introduction:
      'From a vague idea to a fixed date on the calendar: Japanese grades its plans. You also meet the volitional form, the casual partner of ましょう.',
    content: `# Plans and intentions

*I'm going to change my job.* Is that a thought, a firm intention or already arranged? Japanese lets you say which.

## The volitional form

It's the plain version of ましょう:

| Group | Change | Examples |
| --- | --- | --- |
| 1 | *u* → *ō* | 行く → 行こう *ikō*, 飲む → 飲もう *nomō*, 買う → 買おう *kaō* |
| 2 | る → よう | 食べる → 食べよう *tabeyō* |
| 3 | | しよう *shiyō*, 来よう *koyō* |

Among friends it means *let's*: 帰ろう！ *Kaerō!* (Let's go home!) Add か for *shall we?*: 何を食べようか。 *Nani o tabeyō ka.* (What shall we eat?)

## Three steps of certainty

1. **〜(よ)うと思っています**: you've been thinking of it.
   転職しようと思っています。 *Tenshoku shiyō to omotte imasu.* (I'm thinking of changing my job.)
2. **〜つもりです** (*tsumori desu*): you firmly intend to.
   来年、日本に留学するつもりです。 *Rainen, Nihon ni ryūgaku suru tsumori desu.* (I intend to study in Japan next year.)
3. **〜予定です** (*yotei desu*): it's scheduled.
   飛行機は九時に着く予定です。 *Hikōki wa kuji ni tsuku yotei desu.* (The plane is due to arrive at nine.)

つもり and 予定 are nouns, so a plain verb stands before them. The first lives in your head, the second on a calendar.

## Deciding not to

- もうたばこは吸わないつもりです。 *Mō tabako wa suwanai tsumori desu.* (I don't intend to smoke anymore.)

Put the *not* into the verb: 吸わないつもり. The strong denial 吸うつもりはありません (*suu tsumori wa arimasen*, I have no intention of smoking) exists too.

## 思います or 思っています?

行こうと思います is a decision of this moment: *I think I'll go*. 行こうと思っています has been in your mind for a while. For another person's plan, only 思っています works.

## On the point of doing it

With とする the volitional form means *to try to* or *to be about to*:

- 出かけようとしたとき、電話が鳴りました。 *Dekakeyō to shita toki, denwa ga narimashita.* (I was about to go out when the phone rang.)

## Small slips with plans

- 行きたいと思います and 行こうと思います are close, but the first is a wish, the second the start of a plan.
- Asking a superior 行くつもりですか. It probes into private intentions and can sound like a reproach. Ask for the schedule: 行かれますか (*ikaremasu ka*, will you be going?).
- 食べろう instead of 食べよう: group 2 takes よう. But 帰る and 入る are group 1: 帰ろう, 入ろう.

(よ)うと思っています for ideas, つもりです for resolutions, 予定です for what stands in the calendar. And for a spontaneous *let's* among friends, the volitional form alone.
`,
  },
  {
    title: 'How sure are you?',
    level: 'Intermediate',
    introduction:
      'Will it rain? Probably, perhaps, or it ought to stay dry according to the forecast. Three endings show how sure you are, and on what grounds.',
    content: `# How sure are you?

Tomorrow's picnic is in doubt. Listen to four people:

- 明日は晴れます。 *Ashita wa haremasu.* (It will be sunny tomorrow.)
- 明日は晴れる**はずです**。 *Ashita wa hareru hazu desu.* (It should be sunny tomorrow.)
- 明日は晴れる**でしょう**。 *Ashita wa hareru deshō.* (It will probably be sunny tomorrow.)
- 明日は晴れる**かもしれません**。 *Ashita wa hareru ka mo shiremasen.* (It may be sunny tomorrow.)

| Ending | How sure | Casual |
| --- | --- | --- |
| はずです *hazu desu* | I have good reasons to expect it | はずだ |
| でしょう *deshō* | likely | だろう, でしょ |
| かもしれません *ka mo shiremasen* | possible, maybe half and half | かもしれない, かも |

## What goes before them

Plain forms. For でしょう and かもしれません, nouns and な-adjectives drop だ: 休みでしょう, 休みかもしれません. はず is a noun itself, so it needs の or な: 休み**の**はずです, ひま**な**はずです.

## でしょう has two voices

With a falling voice it's a guess. With a rising voice it asks for a nod: 楽しかったでしょう？ *Tanoshikatta deshō?* (It was fun, wasn't it?) The weather forecast uses the first, friends love the second.

To guess, add たぶん (*tabun*, probably): たぶん来るでしょう (*tabun kuru deshō*). For かもしれません the partner is もしかしたら (*moshika shitara*, perhaps).

## はず: it follows from what I know

- 田中さんは今日休みのはずです。昨日そう言っていました。 *Tanaka-san wa kyō yasumi no hazu desu. Kinō sō itte imashita.* (Ms. Tanaka should be off today. She said so yesterday.)
- かぎはここにあるはずなんですが…。 *Kagi wa koko ni aru hazu na n desu ga …* (The key ought to be here, but …)

For *can't be*, say はずがない (*hazu ga nai*) or はずはない: そんなはずはありません。 *Sonna hazu wa arimasen.* (That can't be.)

## Thinking aloud

In casual talk, かな (*ka na*) turns a plain sentence into a question to yourself: 明日、晴れるかな。 *Ashita, hareru ka na.* (I wonder if it will be sunny tomorrow.)

## Where はず and だ don't belong

- **はず for duties.** English *should* has two senses. *You should study* is advice and takes ほうがいい or べき (*beki*): 勉強するべきです. はず is only for expectations.
- **はず for your own will.** 私は明日行くはずです sounds as if you were watching yourself from outside. Say 行くつもりです or 行く予定です.
- **雨だかもしれません.** There is no だ here: 雨かもしれません.

かもしれない leaves everything open, でしょう leans toward yes, and はず rests on reasons. Using them well also makes you sound more polite, since a flat claim can seem too sure of itself.
`,
  },
  {
    title: 'The passive',
    level: 'Intermediate',
    introduction:
      'The passive tells what is done to somebody. Besides the uses you know from English, Japanese has one for bad luck, such as being caught in the rain.',
    content: `# The passive

## Forming it

| Group | Change | Examples |
| --- | --- | --- |
| 1 | *u* → *areru* | 呼ぶ → 呼ばれる *yobareru*, 盗む → 盗まれる *nusumareru*, 言う → 言われる *iwareru* |
| 2 | る → られる | 食べる → 食べられる *taberareru*, ほめる → ほめられる *homerareru* |
| 3 | | される *sareru*, 来られる *korareru* |

All passives are verbs of group 2. In group 2 the form looks just like *can*; the particles tell you which is meant.

## As in English

The one who acts takes **に** (*ni*):

- 先生にほめられました。 *Sensei ni homeraremashita.* (I was praised by my teacher.)
- 母に起こされました。 *Haha ni okosaremashita.* (I was woken by my mother.)

Public facts have no person in them at all. If a maker is named, it's with によって (*ni yotte*):

- この寺は八世紀に建てられました。 *Kono tera wa hasseiki ni tateraremashita.* (This temple was built in the eighth century.)
- 英語は世界中で話されています。 *Eigo wa sekaijū de hanasarete imasu.* (English is spoken all over the world.)

## What was done to my things

English makes the *wallet* the subject: *my wallet was stolen*. Japanese starts from the person who suffers, and keeps を on the thing:

- 私は財布を盗まれました。 *Watashi wa saifu o nusumaremashita.* (My wallet was stolen.)
- 電車で足を踏まれました。 *Densha de ashi o fumaremashita.* (Someone stepped on my foot on the train.)

私の財布が盗まれました is possible as a report to the police, but it says less about your trouble.

## The passive of bad luck

Even verbs without an object can be passive, to complain about how an event has hit you:

- 雨に降られました。 *Ame ni furaremashita.* (I got caught in the rain.)
- 子供に泣かれて、眠れませんでした。 *Kodomo ni nakarete, nemuremasen deshita.* (My child kept crying and I couldn't sleep.)

No English passive fits here. The person who is bothered is the topic, and is usually left out.

## When not to use it

- **Using it for kindness.** 友達に手伝われました sounds as if the help had been a nuisance. For something welcome take もらう: 友達に手伝ってもらいました.
- **Too many passives.** *I was born* is 生まれました (*umaremashita*), a verb of its own, and *I was surprised* is びっくりしました (*bikkuri shimashita*).
- 言あれる: verbs in う take わ, so 言われる.

Group 1 takes *-areru*, group 2 られる, する される, and the one who acts takes に. Think of yourself as the one it happens to: にほめられる is pleasant, に降られる is not.
`,
  },
];
