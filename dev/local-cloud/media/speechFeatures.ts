/** All that is measured is measured at this rate. */
export const SAMPLE_RATE = 16_000;
export const FRAMES_PER_SECOND = 100;

const FRAME = 400;
const STEP = SAMPLE_RATE / FRAMES_PER_SECOND;
const SIZE = 512;
const BANDS = 26;
const COEFFICIENTS = 9;
const [LOWEST_HZ, HIGHEST_HZ] = [100, 6000];

const hamming = Float64Array.from(
  { length: FRAME },
  (_, index) => 0.54 - 0.46 * Math.cos((2 * Math.PI * index) / (FRAME - 1)),
);

/** The usual fast Fourier transform, in place. */
const transform = (real: Float64Array, imaginary: Float64Array) => {
  const swap = (values: Float64Array, a: number, b: number) => {
    [values[a], values[b]] = [values[b]!, values[a]!];
  };
  for (let index = 1, mirrored = 0; index < SIZE; index += 1) {
    let bit = SIZE >> 1;
    for (; mirrored & bit; bit >>= 1) mirrored ^= bit;
    mirrored ^= bit;
    if (index < mirrored) {
      swap(real, index, mirrored);
      swap(imaginary, index, mirrored);
    }
  }
  for (let length = 2; length <= SIZE; length *= 2) {
    for (let offset = 0; offset < length / 2; offset += 1) {
      const angle = (-2 * Math.PI * offset) / length;
      const [cosine, sine] = [Math.cos(angle), Math.sin(angle)];
      for (let a = offset; a < SIZE; a += length) {
        const b = a + length / 2;
        const x = real[b]! * cosine - imaginary[b]! * sine;
        const y = real[b]! * sine + imaginary[b]! * cosine;
        real[b] = real[a]! - x;
        imaginary[b] = imaginary[a]! - y;
        real[a]! += x;
        imaginary[a]! += y;
      }
    }
  }
};

export type Frame = {
  /** In decibels; 0 is as loud as a recording can be. */
  loudness: number;
  /** How strong each tone is, from low to high. */
  spectrum: Float64Array;
};

/** What a recording sounds like, a hundred times a second. */
export const measureFrames = (samples: Float32Array): Frame[] => {
  const frames: Frame[] = [];
  for (let start = 0; start + FRAME <= samples.length; start += STEP) {
    const real = new Float64Array(SIZE);
    const imaginary = new Float64Array(SIZE);
    let energy = 0;
    for (let index = 0; index < FRAME; index += 1) {
      const sample = samples[start + index]!;
      energy += sample * sample;
      // Speech is weak in the high tones, which tell consonants apart.
      real[index] = (sample - 0.97 * (samples[start + index - 1] ?? 0)) * hamming[index]!;
    }
    transform(real, imaginary);
    frames.push({
      loudness: 10 * Math.log10(energy / FRAME + 1e-12),
      spectrum: real.slice(0, SIZE / 2).map((value, bin) => value ** 2 + imaginary[bin]! ** 2),
    });
  }
  return frames;
};

const toMel = (hz: number) => 1127 * Math.log(1 + hz / 700);
const toHz = (mel: number) => 700 * (Math.exp(mel / 1127) - 1);

/** Triangles side by side, narrow for low tones and wide for high ones, as ears hear them. */
const createBands = (stretch: number) => {
  const [from, to] = [toMel(LOWEST_HZ), toMel(HIGHEST_HZ)];
  const corner = (index: number) =>
    (stretch * toHz(from + ((to - from) * index) / (BANDS + 1)) * SIZE) / SAMPLE_RATE;
  return Array.from({ length: BANDS }, (_, band) => {
    const [left, middle, right] = [corner(band), corner(band + 1), corner(band + 2)];
    const weights: [bin: number, weight: number][] = [];
    for (let bin = Math.ceil(left); bin <= right; bin += 1) {
      const weight =
        bin < middle ? (bin - left) / (middle - left) : (right - bin) / (right - middle);
      if (weight > 0) weights.push([bin, weight]);
    }
    return weights;
  });
};

const cosines = Array.from({ length: COEFFICIENTS }, (_, row) =>
  Array.from({ length: BANDS }, (_unused, band) =>
    Math.cos((Math.PI * (row + 1) * (band + 0.5)) / BANDS),
  ),
);

/** Takes away what all frames have in common: the voice, the microphone and the room. */
const normalize = (rows: number[][]) => {
  const columns = rows[0]!.map((_, column) => {
    const values = rows.map((row) => row[column]!);
    const mean = values.reduce((sum, value) => sum + value, 0) / values.length;
    const variance = values.reduce((sum, value) => sum + (value - mean) ** 2, 0) / values.length;
    return { mean, deviation: Math.sqrt(variance) + 1e-6 };
  });
  return rows.map((row) =>
    row.map((value, column) => (value - columns[column]!.mean) / columns[column]!.deviation),
  );
};

const CHANGE_FRAMES = 3;
const CHANGE_WEIGHT = 0.6;

/**
 * The sound of each frame without its loudness, as numbers that can be compared between voices.
 * Short throats sound higher: `stretch` makes up for it.
 */
export const describeSounds = (frames: readonly Frame[], stretch = 1): Float64Array[] => {
  const bands = createBands(stretch);
  const shapes = frames.map(({ spectrum }) => {
    const logs = bands.map((weights) =>
      Math.log(weights.reduce((sum, [bin, weight]) => sum + weight * spectrum[bin]!, 1e-9)),
    );
    return cosines.map((row) => row.reduce((sum, cosine, band) => sum + cosine * logs[band]!, 0));
  });
  const at = (index: number) => shapes[Math.min(shapes.length - 1, Math.max(0, index))]!;
  const changes = shapes.map((shape, index) =>
    shape.map(
      (_, column) => at(index + CHANGE_FRAMES)[column]! - at(index - CHANGE_FRAMES)[column]!,
    ),
  );
  const [plain, changing] = [normalize(shapes), normalize(changes)];
  return plain.map((shape, index) =>
    Float64Array.from([...shape, ...changing[index]!.map((value) => CHANGE_WEIGHT * value)]),
  );
};
