import type { Phone } from './phone';

export const closeSheet = async ({ page }: Phone, text: RegExp) => {
  await page.getByText(text).waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.getByText(text).waitFor({ state: 'hidden' });
};

/** Learns a word that a set has offered, which makes two flashcards of it. */
export const learnWord = async (phone: Phone, word: string) => {
  // Without chance, the first of all choices is the right one.
  await phone.page.evaluate('Math.random = () => 0');
  const answers = ['Learn this word', 'True', 'Continue', 'Keep It', word, 'Continue'];
  for (const text of answers) await phone.tap(text);
  await phone.tap('Create my flashcards');
};
