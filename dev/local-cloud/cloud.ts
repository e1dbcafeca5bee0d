/*
 * Wires the parts of the local cloud together. Documents, accounts, tokens and the learners'
 * records share one RecordStore, while files and the speech cache have folders of their own beside
 * it. Achievements are published as soon as the documents exist, before a caller receives the
 * cloud.
 */
import path from 'node:path';
import { Accounts } from './accounts';
import { Control } from './control';
import { Documents } from './documents';
import { Files } from './files';
import { Journal } from './journal';
import { publishAchievements } from './learning/achievements';
import { Pictures } from './media/pictures';
import { Speech } from './media/speech';
import { RecordStore } from './recordStore';
import { Tokens } from './tokens';

/** Everything that the local cloud keeps and can do, over one folder on disk. */
export const createCloud = (dataFolder: string) => {
  const records = new RecordStore(path.join(dataFolder, 'cloud.db'));
  const documents = new Documents(records);
  publishAchievements(documents);
  const accounts = new Accounts(records);
  const files = new Files(path.join(dataFolder, 'files'));
  const learnerRecords = <Value>(learnerId: string, place: string, name: string) =>
    records.collection<Value>('learners', learnerId, place, name);
  return {
    accounts,
    control: new Control(documents),
    documents,
    files,
    journal: new Journal(),
    /** A learner's records, by language pair or "account". */
    learnerRecords,
    pictures: new Pictures(),
    records,
    speech: new Speech(path.join(dataFolder, 'cache', 'speech')),
    tokens: new Tokens(records),

    deleteLearner(id: string) {
      // The records go in one transaction. Files lie outside it and are removed afterwards, so a
      // failure there leaves the records already deleted; await the returned promise to learn of
      // it.
      records.transaction(() => {
        accounts.remove(id);
        records.removeAll('learners', id);
        documents.removeLearner(id);
      });
      return files.removeLearner(id);
    },
  };
};

export type Cloud = ReturnType<typeof createCloud>;
