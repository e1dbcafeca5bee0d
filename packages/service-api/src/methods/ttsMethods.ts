import type { LanguagePairCode } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import { validateTtsAudioUrl } from '@tavrel/models/textToSpeech';
import { makeRequestWithResponse } from '../makeRequest';

export const ttsMethods = {
  getTtsAudioUrl: ({ langPairCode, text }: { langPairCode: LanguagePairCode; text: string }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.AUDIO.PREFIX + PATH.AUDIO.TTS,
        langPairCode,
        method: 'GET',
        // The service decodes this text twice, and the query encodes it only once.
        payload: { text: encodeURI(text) },
      },
      validateTtsAudioUrl,
    ),
};
