import { exampleInvalidDeepLinks } from '../src/app/deepLinks/sampleDeepLinks';
import { way } from './way';

const NOT_FOR_GERMAN = 'This feature is not available for German';

way('A link to a feature that the language lacks says so', async (phone) => {
  await phone.startAsLearner({ pair: 'en-US_de-DE' });
  await phone.seeHome();
  await phone.openLink('tavrelombrin://quickChats');
  await phone.see(NOT_FOR_GERMAN);
});

way('A link that opens the app leads to its feature', async (phone) => {
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.start('tavrelombrin://quickChats');
  await phone.see('This page is still being made.');
  await phone.pressBack();
  await phone.seeHome();
});

way('A broken sentence link names what is wrong and changes nothing', async (phone) => {
  await phone.startAsLearner({ pair: 'en-US_de-DE' });
  await phone.seeHome();
  await phone.openLink('tavrelombrin://en-US_sv-SE/sentence-flashcards/not-a-uuid');
  await phone.see("We couldn't load the sentence.");
  await phone.see("- Language pair 'en-US_sv-SE' is not supported");
  await phone.see("- The provided sentence ID ('not-a-uuid') is not a valid UUID");
  await phone.tap('Ok');
  await phone.gone("We couldn't load the sentence.");
  await phone.seeHome();
  await phone.openLink('tavrelombrin://quickChats');
  await phone.see(NOT_FOR_GERMAN);
});

way('A link to a sentence that does not exist says so', async (phone) => {
  await phone.startAsLearner({ pair: 'en-US_es-ES' });
  await phone.seeHome();
  await phone.openLink(exampleInvalidDeepLinks[3]!);
  await phone.see(/^- Sentence with ID .* does not exist in language pair 'en-US_es-ES'$/);
});
