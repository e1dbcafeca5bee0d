/*
 * Follows the contact link from the learner's details to the opened address, then unpacks the
 * request it carries.
 */
import { openUrl } from '#/platform/appLifecycle';
import { device } from '#/platform/device';
import { goToCreateTicketPage } from './supportLinks';

jest.mock('#/platform/appLifecycle', () => ({ openUrl: jest.fn() }));

test('the support form is told who asks, in any alphabet', async () => {
  // Mixes umlauts with a character outside ASCII punctuation, so the text survives only if it is
  // encoded as UTF-8 before base64.
  jest.spyOn(device, 'getManufacturer').mockResolvedValue('Größe?>»');
  await goToCreateTicketPage({ langPairCode: 'en-US_de-DE', userEmail: '' });
  const [address] = jest.mocked(openUrl).mock.calls[0]!;
  const [page, packed] = address.split('?app=');
  expect(page).toMatch(/\/help\/requests\/new$/);
  const request = JSON.parse(Buffer.from(packed!, 'base64').toString('utf8'));
  expect(Object.keys(request)).toEqual(['app_version', 'device', 'email', 'id', 'language', 'os']);
  expect(request).toMatchObject({ email: '', id: '', language: 'en-US_de-DE' });
  expect(request.device).toContain('Größe?>»');
});
