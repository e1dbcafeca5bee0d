// Developer tools only: the links lead to sentences of the service's test data.
const linkTo = (pair: string, id: string) => `tavrelombrin://${pair}/sentence-flashcards/${id}`;

export const exampleValidDeepLinks = [
  linkTo('en-US_de-DE', '31077b5d-36cb-57a4-9c8c-e2130374ead5'),
  linkTo('en-US_es-ES', '98b4dde5-75a7-5b3c-acb6-7039a8794e26'),
  linkTo('en-US_es-MX', 'b3abd626-5959-5fef-99b7-aaca1e04548c'),
  linkTo('en-US_fr-FR', '8f7315d6-2023-5807-8956-42af55441d96'),
  linkTo('en-US_it-IT', '05cb9c8e-f0cc-5c96-978b-354e53d570f2'),
  linkTo('en-US_ja-JP', 'c09ded9b-aeac-5299-be17-9b9ef4c8f506'),
  linkTo('en-US_ko-KR', '1a12251b-5986-57bb-9fe8-b96aa4f1eba2'),
  linkTo('en-US_pt-BR', 'f5c57376-44fd-5b20-947f-3cb2fe2f72ae'),
  linkTo('en-US_ru-RU', '077f8e79-1629-577c-b570-834bf53544f5'),
];

/**
 * Has the 8-4-4-4-12 form of a UUID, so a link that carries it gets past a check of form, which
 * `not-a-uuid` below does not.
 */
const MISSING_SENTENCE = '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9dffff';

/** Each fails in a way of its own. */
export const exampleInvalidDeepLinks = [
  linkTo('en-US_th-TH', MISSING_SENTENCE),
  linkTo('en-US_es-MX', 'not-a-uuid'),
  linkTo('en-US_sv-SE', 'not-a-uuid'),
  linkTo('en-US_es-ES', MISSING_SENTENCE),
  `tavrelombrin://en-US_es-ES/invalid-path/${MISSING_SENTENCE}`,
];
