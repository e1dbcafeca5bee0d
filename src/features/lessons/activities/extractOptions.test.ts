/*
 * Checks the choices, the shown sentence and the answer together, including choices such as `$&`
 * that must be inserted literally.
 */
import { extractOptions } from './extractOptions';

test.each([
  // [sentence, choices with the right ones starred, shown, answer]
  ['She {{go|*goes}} home', ['go', '*goes'], 'She ______ home', 'She goes home'],
  ['{{*$& |*$1}}!', ['*$&', '*$1'], '______!', '$&!'],
  ['{{*a|b}} {{*c|d}}', ['*a', 'b'], '______ ______', 'a {{*c|d}}'],
  ['{{|*goes}}', ['', '*goes'], '______', 'goes'],
  ['I {{go | *goes}}', ['go', 'goes'], 'I ______', 'I '],
  ['{{a|\n*b}}', [], '{{a|\n*b}}', undefined],
])('reads %j', (sentence, choices, shown, answer) => {
  // The rest object is compared whole, so a field added to the result fails each row until it is
  // expected here.
  const { options, ...read } = extractOptions(sentence);
  expect(options.map(({ text, isCorrect }) => (isCorrect ? `*${text}` : text))).toEqual(choices);
  expect(read).toEqual({
    isMalformed: !choices.some((choice) => choice.startsWith('*')),
    sentenceWithBlanks: shown,
    answer,
  });
});
