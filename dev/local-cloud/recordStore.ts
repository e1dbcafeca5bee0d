import { mkdirSync } from 'node:fs';
import path from 'node:path';
import Database from 'libsql';

const SCHEMA = `
CREATE TABLE IF NOT EXISTS records (
  id INTEGER PRIMARY KEY,
  collection TEXT NOT NULL,
  key TEXT NOT NULL,
  value TEXT NOT NULL,
  UNIQUE (collection, key)
) STRICT;
CREATE INDEX IF NOT EXISTS records_in_order ON records (collection, id);
`;

type Row = { key: string; value: string };

const prepareStatements = (database: Database.Database) => ({
  get: database.prepare('SELECT value FROM records WHERE collection = ? AND key = ?'),
  list: database.prepare('SELECT key, value FROM records WHERE collection = ? ORDER BY id'),
  keys: database.prepare('SELECT key FROM records WHERE collection = ? ORDER BY id'),
  set: database.prepare(
    `INSERT INTO records (collection, key, value) VALUES (?, ?, ?)
     ON CONFLICT (collection, key) DO UPDATE SET value = excluded.value`,
  ),
  delete: database.prepare('DELETE FROM records WHERE collection = ? AND key = ?'),
  // "0" is the character after "/".
  deleteAll: database.prepare(
    `DELETE FROM records
     WHERE collection = ?1 OR (collection > ?1 || '/' AND collection < ?1 || '0')`,
  ),
});

/** The records of one kind, in the order in which they were first set. */
export class Records<Value> {
  constructor(
    private readonly name: string,
    private readonly statements: ReturnType<typeof prepareStatements>,
  ) {}

  get(key: string | number): Value | undefined {
    const row = this.statements.get.get(this.name, String(key)) as Row | undefined;
    return row && JSON.parse(row.value);
  }

  has(key: string | number) {
    return this.statements.get.get(this.name, String(key)) !== undefined;
  }

  keys(): string[] {
    return (this.statements.keys.all(this.name) as Row[]).map(({ key }) => key);
  }

  all(): Value[] {
    return (this.statements.list.all(this.name) as Row[]).map(({ value }) => JSON.parse(value));
  }

  set(key: string | number, value: Value) {
    this.statements.set.run(this.name, String(key), JSON.stringify(value));
  }

  update(key: string | number, change: (value: Value | undefined) => Value) {
    this.set(key, change(this.get(key)));
  }

  delete(key: string | number) {
    this.statements.delete.run(this.name, String(key));
  }
}

const nameOf = (names: string[]) => names.map(encodeURIComponent).join('/');

/** All records, in one SQLite file. What was set is on the disk when `set` or its transaction ends. */
export class RecordStore {
  private readonly database: Database.Database;
  private readonly statements: ReturnType<typeof prepareStatements>;

  constructor(file: string) {
    mkdirSync(path.dirname(file), { recursive: true });
    this.database = new Database(file, { timeout: 5000 });
    this.database.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL');
    this.database.exec(SCHEMA);
    this.statements = prepareStatements(this.database);
  }

  collection<Value>(...names: string[]) {
    return new Records<Value>(nameOf(names), this.statements);
  }

  /** Removes every collection whose name begins with these names. */
  removeAll(...names: string[]) {
    this.statements.deleteAll.run(nameOf(names));
  }

  /** All that `work` sets is kept, or nothing if it throws. It ends with the first `await`. */
  transaction<Result>(work: () => Result): Result {
    return this.database.inTransaction ? work() : this.database.transaction(work)();
  }

  close() {
    this.database.close();
  }
}
