import { FRAMES_PER_SECOND, measureFrames, SAMPLE_RATE } from './speechFeatures';

const WINDOW = 480;
const SMALLEST_LAG = Math.floor(SAMPLE_RATE / 300);
const GREATEST_LAG = Math.floor(SAMPLE_RATE / 60);
const [LOWEST_BIN, BINS_PER_BAND, BANDS] = [3, 6, 30];

/** The height of the voice in semitones, or nothing where it is silent or whispers. */
const measurePitch = (samples: Float32Array, start: number) => {
  let [best, bestLag] = [0, 0];
  for (let lag = SMALLEST_LAG; lag <= GREATEST_LAG; lag += 1) {
    let [product, here, there] = [0, 1e-3, 1e-3];
    for (let index = start; index < start + WINDOW; index += 2) {
      const [a, b] = [samples[index] ?? 0, samples[index + lag] ?? 0];
      product += a * b;
      here += a * a;
      there += b * b;
    }
    const match = product / Math.sqrt(here * there);
    // Two swings match as well as one.
    if (match > best + 0.03) [best, bestLag] = [match, lag];
  }
  return best > 0.75 ? 12 * Math.log2(SAMPLE_RATE / bestLag) : undefined;
};

/** What is heard each hundredth of a second: how strong the tones are, and the height of the voice. */
const listen = (samples: Float32Array) => {
  const frames = measureFrames(samples).map(({ loudness, spectrum }, index) => ({
    loudness,
    pitch: measurePitch(samples, (index * SAMPLE_RATE) / FRAMES_PER_SECOND),
    bands: Array.from({ length: BANDS }, (_, band) => {
      const from = LOWEST_BIN + band * BINS_PER_BAND;
      const energy = spectrum.slice(from, from + BINS_PER_BAND).reduce((sum, bin) => sum + bin, 0);
      return 10 * Math.log10(energy + 1e-2);
    }),
  }));
  const isLoud = ({ loudness }: { loudness: number }) => loudness > -45;
  return frames.slice(frames.findIndex(isLoud), frames.findLastIndex(isLoud) + 1);
};
type Moment = ReturnType<typeof listen>[number];

const compareMoments = (left: Moment, right: Moment) => {
  const tones = left.bands.reduce((sum, band, at) => sum + Math.abs(band - right.bands[at]!), 0);
  const apart = left.pitch && right.pitch ? Math.abs(left.pitch - right.pitch) % 12 : 0;
  // A voice is easily measured an octave too low.
  return { pitch: Math.min(apart, 12 - apart), tones: tones / BANDS };
};

/** By how much two recordings of one voice differ where they differ most, and in length. */
const compareRecordings = (first: Float32Array, second: Float32Array) => {
  const [left, right] = [listen(first), listen(second)];
  const costs = left.map(() => new Float64Array(right.length));
  const at = (row: number, column: number) =>
    row < 0 || column < 0 ? Number.POSITIVE_INFINITY : costs[row]![column]!;
  const step = (row: number, column: number) =>
    [at(row - 1, column - 1), at(row - 1, column) + 1, at(row, column - 1) + 1] as const;
  left.forEach((moment, row) => {
    right.forEach((other, column) => {
      const before = row || column ? Math.min(...step(row, column)) : 0;
      costs[row]![column] = before + compareMoments(moment, other).tones;
    });
  });
  const path: { pitch: number; tones: number }[] = [];
  let [row, column] = [left.length - 1, right.length - 1];
  while (row >= 0 && column >= 0) {
    path.push(compareMoments(left[row]!, right[column]!));
    const ways = step(row, column);
    const best = ways.indexOf(Math.min(...ways));
    if (best !== 2) row -= 1;
    if (best !== 1) column -= 1;
  }
  /** Over any 50 ms. */
  const most = (name: 'pitch' | 'tones') =>
    Math.max(
      ...path.map(
        (_, start) => path.slice(start, start + 5).reduce((sum, each) => sum + each[name], 0) / 5,
      ),
    );
  return {
    pitch: most('pitch'),
    tones: most('tones'),
    length: Math.abs(left.length - right.length) / FRAMES_PER_SECOND,
  };
};

/**
 * Two recordings of one text are never quite the same, since the synthesiser's voice trembles: most stay
 * below 1, where words that differ in one sound begin at 1.5.
 */
export const soundsAlike = (first: Float32Array, second: Float32Array) => {
  const { pitch, tones, length } = compareRecordings(first, second);
  return tones / 3 + pitch + length / 0.05 < 1.2;
};
