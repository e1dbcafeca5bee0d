const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/**
 * A printable text for whatever was caught. Records are never written out whole: a failed request
 * carries what the learner sent, and that belongs in no log.
 */
export const getErrorMessage = (error: unknown): string => {
  if (typeof error !== 'object' || error === null) return String(error) || 'Unknown error';
  const { message, name, endpoint, status } = error as Record<string, unknown>;
  if (isText(message)) return message;
  if (isText(endpoint)) return `Request to ${endpoint} failed${status ? ` (${status})` : ''}`;
  return isText(name) ? name : 'Unknown error';
};
