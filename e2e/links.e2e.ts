/*
 * Opens links both at the start of the app and while it runs, and checks the screen or the message
 * that each leads to.
 */
import { exampleInvalidDeepLinks } from '../src/app/deepLinks/sampleDeepLinks';
import { way } from './way';

way('A link that opens the app leads to its feature', async (phone) => {
  await phone.startAsLearner();
  await phone.seeHome();
  // Here the link is part of the address that loads the app, while openLink hands one to an app
  // that is already open. Going back must still find home behind it.
  await phone.start('tavrelombrin://grammar');
  await phone.see('Grammar Articles');
  await phone.pressBack();
  await phone.seeHome();
});

way('Links to what is broken or missing for the language say what is wrong', async (phone) => {
  await phone.startAsLearner({ pair: 'en-US_de-DE' });
  await phone.seeHome();
  // Wrong in two ways at once, and the message has to name both.
  await phone.openLink('tavrelombrin://en-US_sv-SE/sentence-flashcards/not-a-uuid');
  await phone.see("We couldn't load the sentence.");
  await phone.see("- Language pair 'en-US_sv-SE' is not supported");
  await phone.see("- The provided sentence ID ('not-a-uuid') is not a valid UUID");
  await phone.tap('Ok');
  await phone.gone("We couldn't load the sentence.");
  await phone.seeHome();
  await phone.openLink('tavrelombrin://quickChats');
  await phone.see('This feature is not available for German');
});

way('A link to a sentence that does not exist says so', async (phone) => {
  await phone.startAsLearner({ pair: 'en-US_es-ES' });
  await phone.seeHome();
  // Chosen by its place in the list, so it has to stay the link to an absent sentence of this
  // pair.
  await phone.openLink(exampleInvalidDeepLinks[3]!);
  await phone.see(/^- Sentence with ID .* does not exist in language pair 'en-US_es-ES'$/);
});
