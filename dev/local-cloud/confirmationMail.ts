import type { Learner } from './accounts';
import type { Cloud } from './cloud';

const VALID_SECONDS = 24 * 3600;

/** No mail leaves this machine: the control page shows the letter, link and all. */
export const sendConfirmationMail = (cloud: Cloud, learner: Learner, origin: string) => {
  const link = new URL('/confirm-email', origin);
  link.searchParams.set('token', cloud.tokens.issue('confirm-email', learner, VALID_SECONDS));
  cloud.journal.add([
    {
      kind: 'mail',
      name: 'Please confirm your email address',
      properties: { to: learner.email, link: link.href },
    },
  ]);
};
