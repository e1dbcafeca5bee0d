export type Payload = Record<string, unknown>;

/**
 * Fills the ":name" segments of a path. What it takes out of `payload` is gone from it, so that
 * nothing travels twice.
 */
export const getPathAndRemainingPayload = (
  endpoint: string,
  payload: Payload,
  langPairCode?: string,
): string =>
  endpoint.replace(/:([^/]+)/g, (_, name: string) => {
    if (Object.hasOwn(payload, name)) {
      const value = payload[name];
      delete payload[name];
      if (typeof value === 'string' || typeof value === 'number') return String(value);
      throw new Error(`Parameter ${name} is not a string or num`);
    }
    if (name === 'langPairCode' && langPairCode) return langPairCode;
    throw new Error(`Parameter ${name} is not given in the payload`);
  });
