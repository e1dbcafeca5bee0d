/*
 * Keeps the latest reports in memory, numbered in the order in which they came in. Readers can
 * pass the last number they saw to list and get only what is newer.
 */
import { z } from 'zod';

const EntrySchema = z.object({
  kind: z.string().max(40),
  name: z.string().max(500),
  properties: z.unknown(),
  userId: z.string().optional(),
  at: z.union([z.string(), z.number()]).optional(),
});
export const EntriesSchema = z.object({ events: z.array(EntrySchema).max(500) });
type JournalEntry = z.infer<typeof EntrySchema> & { number: number; receivedAt: string };

const KEPT_ENTRIES = 1000;

/** What the app reports while it runs: events, crashes, log lines; and the mails we would send. */
export class Journal {
  private entries: JournalEntry[] = [];
  private count = 0;

  add(entries: z.infer<typeof EntrySchema>[]) {
    const receivedAt = new Date().toISOString();
    for (const entry of entries) this.entries.push({ ...entry, number: ++this.count, receivedAt });
    // After 1200 entries, numbers 201 to 1200 are left.
    this.entries = this.entries.slice(-KEPT_ENTRIES);
  }

  /** Newest last. */
  list({ kind, after = 0 }: { kind?: string | null; after?: number } = {}) {
    return this.entries.filter((entry) => entry.number > after && (!kind || entry.kind === kind));
  }

  clear() {
    // The count goes on, so a reader's last number stays valid after clearing.
    this.entries = [];
  }
}
