import type { LanguagePairCode } from '@tavrel/models';
import { beginErrand } from '#/state/errand';
import { withTimeLimit } from '#/state/withTimeLimit';
import { noop } from '#/ui-kit/noop';

/** What hangs for longer keeps nobody waiting, nor from asking again; its answer still counts. */
const LONGEST_WAIT_MS = 15_000;

type Read = {
  end: Promise<void>;
  isWanted: () => boolean;
};

const reads = new Map<LanguagePairCode, Read>();

const getRead = (langPairCode: LanguagePairCode) => {
  const read = reads.get(langPairCode);
  return read?.isWanted() ? read : undefined;
};

/** The server's records of the learner's streaks that are being read. */
export const readsOfProgress = {
  has: (langPairCode: LanguagePairCode): boolean => getRead(langPairCode) !== undefined,
  waitFor: async (langPairCode: LanguagePairCode): Promise<void> => getRead(langPairCode)?.end,
  follow: (langPairCode: LanguagePairCode, reading: Promise<void>): void => {
    const read = {
      end: withTimeLimit(reading, LONGEST_WAIT_MS)
        .catch(noop)
        .then(() => {
          if (reads.get(langPairCode) === read) reads.delete(langPairCode);
        }),
      isWanted: beginErrand(),
    };
    reads.set(langPairCode, read);
  },
};
