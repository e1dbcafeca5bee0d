/*
 * Checks that texts are stored, listed and removed under their own keys.
 */
import { secureStorage } from './secureStorage';

it('keeps texts under any key, and loses no key when several are set at once', async () => {
  // The keys differ in one character, encoded as _3a_ and _5f_, so neither entry overwrites the
  // other.
  await Promise.all([
    secureStorage.setItem('persist:secure', 'a'),
    secureStorage.setItem('persist_secure', 'b'),
  ]);
  expect(await secureStorage.getItem('persist:secure')).toBe('a');
  expect((await secureStorage.getAllKeys()).sort()).toEqual(['persist:secure', 'persist_secure']);

  await secureStorage.removeItem('persist:secure');
  expect(await secureStorage.getItem('persist:secure')).toBeNull();
  expect(await secureStorage.getAllKeys()).toEqual(['persist_secure']);
});
