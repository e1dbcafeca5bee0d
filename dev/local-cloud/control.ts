import { DailyGoalType, LanguagePairCodeSchema, languagePairCodes } from '@tavrel/models';
import { z } from 'zod';
import type { Documents } from './documents';
import { HttpError } from './http';

const FailingPathSchema = z.object({
  /** A part of the path, such as "/flashcards/review_session". */
  path: z.string().min(1),
  status: z.number().int().min(400).max(599).default(500),
  reason: z.string().optional(),
});

const DailyGoalSchema = z.object({
  type: z.nativeEnum(DailyGoalType),
  totalAmount: z.number().int().min(1),
  bonus: z.boolean(),
  duration: z.number().int().min(1),
});

const ControlStateSchema = z
  .object({
    maintenance: z.boolean(),
    forceUpgrade: z.boolean(),
    disabledPairs: z.array(LanguagePairCodeSchema),
    /** Added to every answer of the service, the sign-in and the live cloud. */
    delayMs: z.number().int().min(0).max(60_000),
    failingPaths: z.array(FailingPathSchema),
    accessTokenSeconds: z.number().int().min(1),
    /** When off, a new account has to open the confirmation link, which the journal shows. */
    newAccountsAreVerified: z.boolean(),
    /** Remote configuration values that stand in for the usual ones. */
    configuration: z.record(z.union([z.string(), z.boolean(), z.number()])),
    /** What every new study day asks for, in place of the usual goals. */
    dailyGoals: z.array(DailyGoalSchema).nullable(),
  })
  .strict();

export type ControlState = z.infer<typeof ControlStateSchema>;

const initialState: ControlState = {
  maintenance: false,
  forceUpgrade: false,
  disabledPairs: [],
  delayMs: 0,
  failingPaths: [],
  accessTokenSeconds: 3600,
  newAccountsAreVerified: true,
  configuration: {},
  dailyGoals: null,
};

/** The switches of the control page. A restart puts them all back. */
export class Control {
  state: ControlState = initialState;

  constructor(private readonly documents: Documents) {}

  change(change: unknown) {
    this.state = { ...this.state, ...ControlStateSchema.partial().parse(change) };
    this.publish();
  }

  reset() {
    this.state = initialState;
    this.publish();
  }

  /** The app follows the language pairs through a live document. */
  publish() {
    const languagePairs = Object.fromEntries(
      languagePairCodes.map((code) => [
        code,
        { enabled: !this.state.disabledPairs.includes(code) },
      ]),
    );
    this.documents.merge('tavrel-ombrin', 'configuration', { languagePairs });
  }

  async beforeAnswering(path: string) {
    if (this.state.delayMs > 0) {
      await new Promise((resolve) => setTimeout(resolve, this.state.delayMs));
    }
    const failing = this.state.failingPaths.find((entry) => path.includes(entry.path));
    if (failing) {
      throw new HttpError(failing.status, 'This path was told to fail.', failing.reason);
    }
  }
}
