/*
 * Takes a learner through the one lesson that is still open, after the cloud has been told that
 * the others are completed. The lesson keeps its real metadata but gets made-up content, put in
 * place of the cloud's answer. It is left after two activities, resumed after a restart and
 * finished, and then the pages that celebrate it are closed one by one.
 */
import type { DataGroup, Lesson, LessonMetadataWithUserCompleted } from '@tavrel/models';
import { way } from './way';

const LESSONS = '/api/v1/en-US_es-MX/lessons';

const letter: DataGroup = {
  type: 'teachLetter',
  items: [
    {
      audioUrl: '/missing.wav',
      exampleWords: [{ audioUrl: '/missing.wav', translation: 'boy', word: 'niño' }],
      phoneticSpelling: 'ny',
      symbol: 'ñ',
    },
  ],
};
const line = {
  audioUrl: '/missing.wav',
  completionHintForRedactedWord: '',
  explanationOfGrammarRulesInMarkdownFormat: '',
  sentenceText: 'Hola, Luis.',
  sentenceTextWithRedactedWordForQuiz: '{{*Hola|Ola}}, Luis.',
  speakerName: 'Ana',
  translation: 'Hello, Luis.',
};
/**
 * The same line stands here twice, so its second appearance on the screen proves that the
 * conversation has reached its end.
 */
const chat: DataGroup = {
  type: 'teachQuickChat',
  items: [{ contextOfConversationInMarkdownFormat: 'At a café', conversation: [line, line] }],
};

way(
  'A lesson goes on where it was left, also without sound, up to the last of all',
  async (phone) => {
    const { cloud, page } = phone;
    const learner = await phone.createLearner();
    const { token } = learner;
    const { body } = await cloud.call(`${LESSONS}/lessons_metadata_with_progress`, { token });
    // The first lesson stays open and the others are completed, so finishing it is what completes
    // them all.
    const [first, ...others] = body.data as LessonMetadataWithUserCompleted[];
    for (const { id, totalActivities } of others) {
      await cloud.call(`${LESSONS}/user_completed_lesson_activities`, {
        token,
        body: { lessonId: id, completedActivities: totalActivities },
      });
    }
    // Takes the learner's progress out of the metadata, which leaves the fields that a lesson
    // itself has.
    const { totalActivities, userCompletedActivities, ...metadata } = first!;
    // The groups have to add up to the total in the metadata: with five activities, four letters
    // and one chat.
    const lesson: Lesson = {
      ...metadata,
      trainers: [
        {
          id: 'all',
          type: 'words',
          summaryDescriptionOfWhatIsBeingTaughtInThisTrainer: '',
          dataGroups: [...Array<DataGroup>(totalActivities - 1).fill(letter), chat],
        },
      ],
    };
    await page.route('**/lesson_by_id/*', (route) => route.fulfill({ json: { data: lesson } }));

    const tap = (name: string) => page.getByText(name, { exact: true }).last().click();
    /** With a double tap, which must count once. */
    const finishLetters = async (from: number, to: number) => {
      // If a double tap counted twice, the count would go from 0 to 2 and the wait for 1 would
      // fail. The last count is checked after the loop, as no letter follows it here.
      for (let count = from; count < to; count++) {
        await phone.see(`${count}/${totalActivities}`);
        await tap('See/Listen it in a word');
        await page.getByRole('button', { name: 'Continue', exact: true }).dblclick();
      }
      await phone.see(`${to}/${totalActivities}`);
    };

    await phone.startAs(learner);
    await phone.see('Next Lesson');
    await tap('Start');
    await tap('Continue');
    await finishLetters(0, 2);
    await page.getByRole('button', { name: 'Close' }).click();
    await phone.see('Confirmation');
    await tap('Yes');
    await page.getByText('Resume', { exact: true }).waitFor();
    // Loads the app anew, so "Resume" has to come from progress that was kept and not from the
    // open page.
    await phone.start();
    await tap('Resume');
    await page.getByText('activities', { exact: true }).waitFor();
    await tap('Resume');
    // Goes on from the two letters done before the restart and stops ahead of the chat, which is
    // the last activity.
    await finishLetters(2, totalActivities - 1);

    await page.getByText('Hola, Luis.', { exact: true }).nth(1).waitFor();
    await tap('Continue');
    // The day's first task has a page of its own, above what the lessons have to say.
    await phone.see('New Streak!');
    await tap('Continue');
    await tap('7-day streak');
    await phone.tap(/set streak goal/i);
    await phone.see('All the Guided Lessons! 🎉');
    await tap('Close');
    await phone.see('Great job!');
    await tap('Close');
    await phone.seeHome();
    await phone.gone('Next Lesson');
  },
);
