import { sha256 } from 'js-sha256';

// The browser's own hash is there on https and localhost alone, not where a phone opens the app.
export const hashSha256 = async (text: string): Promise<string> =>
  btoa(String.fromCharCode(...sha256.array(text)));
