// The link may stand inside another one, encoded once or more.
const LOG_IN_LINK = /tavrelombrin(:|%(25)*3A)((\/|%(25)*2F)){2}log-in/i;
const QUERY = /(\?|%(25)*3F).*$/is;

/** A log-in link carries a user name and a password: no log and no event may hold them. */
export const withoutLogInSecrets = (text: string): string =>
  LOG_IN_LINK.test(text) ? text.replace(QUERY, '') : text;

/** The value as JSON, for a log or a store that others may read. */
export const toJsonWithoutLogInSecrets = (value: unknown): string =>
  JSON.stringify(value, (_name, member) =>
    typeof member === 'string' ? withoutLogInSecrets(member) : member,
  );
