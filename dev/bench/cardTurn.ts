/*
 * Turns a review card back and forth while the browser records a trace, and checks the busiest
 * frame against a limit. Each turn gets a trace of its own, which is split into frames on the
 * page's thread. The longest frame of each turn is kept, and the worst of those decides.
 */
import type { Browser } from 'playwright-core';
import { launchBrowser, type Phone } from '../../e2e/phone';
import { buildWhenChanged } from '../build.mjs';
import { inReviewOfMany } from './inReviewOfMany';

const MAX_FRAME_MS = 32;
const TURNS = 6;
const FLIP_MS = 700;

type TraceEvent = {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  ts: number;
  /** Microseconds that the thread really worked: waiting for a busy machine doesn't count. */
  tdur?: number;
};

/** The work of the page's thread in each frame, in milliseconds. */
const readFrames = (events: TraceEvent[]) => {
  const isFrame = ({ name, ph }: TraceEvent) => name === 'AnimationFrame::Render' && ph === 'b';
  const page = events.find(isFrame);
  if (!page) throw new Error('The trace shows no frames');
  const ofPage = events
    .filter(({ pid, tid }) => pid === page.pid && tid === page.tid)
    .sort((a, b) => a.ts - b.ts);
  // Tasks before the first frame mark go into slot 0, and each mark opens a new slot. Tasks of
  // 5000 µs, a mark, then 4000 and 8000 µs give 5 and 12 ms.
  const frames = [0];
  for (const event of ofPage) {
    if (isFrame(event)) frames.push(0);
    if (event.name === 'RunTask') frames[frames.length - 1]! += (event.tdur ?? 0) / 1000;
  }
  return frames;
};

const traceTurns = async (browser: Browser, phone: Phone) => {
  const longest: number[] = [];
  for (let turn = 0; turn < TURNS; turn += 1) {
    // The card must show its question at first, since even turns look for the answer button and
    // odd ones turn it back.
    const button = turn % 2 === 0 ? 'See Answer' : 'See Question';
    // Lets earlier work settle, so that it stays out of the trace.
    await phone.page.waitForTimeout(1500);
    await browser.startTracing(phone.page, {
      categories: [
        'toplevel',
        'devtools.timeline',
        'disabled-by-default-devtools.timeline',
        'devtools.timeline.frame',
      ],
    });
    await phone.tap(button);
    // Keeps recording while the card flips.
    await phone.page.waitForTimeout(FLIP_MS);
    const { traceEvents } = JSON.parse((await browser.stopTracing()).toString('utf8'));
    longest.push(Math.max(...readFrames(traceEvents)));
  }
  return longest;
};

/** A card with four pictures turns without a frame that the eye would miss. */
export const cardTurn = async () => {
  buildWhenChanged();
  const browser = await launchBrowser();
  try {
    const longest = await inReviewOfMany(browser, 20, (phone) => traceTurns(browser, phone));
    const frame = Math.max(...longest);
    return {
      isGood: frame <= MAX_FRAME_MS,
      result: `the longest frame of ${TURNS} turns took ${frame.toFixed(1)} ms (at most ${MAX_FRAME_MS})`,
    };
  } finally {
    await browser.close();
  }
};
