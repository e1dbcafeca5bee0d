import { SAMPLE_RATE } from './speechFeatures';

/** Each new sample is the mean of those around it, so that high tones leave no false low ones. */
const resample = (samples: Float32Array, rate: number) => {
  const step = rate / SAMPLE_RATE;
  const reach = Math.max(1, step);
  return Float32Array.from({ length: Math.floor(samples.length / step) }, (_, index) => {
    const middle = index * step;
    let [sum, weights] = [0, 0];
    for (let place = Math.ceil(middle - reach); place <= middle + reach; place += 1) {
      const weight = 1 - Math.abs(place - middle) / reach;
      sum += weight * (samples[place] ?? 0);
      weights += weight;
    }
    return sum / weights;
  });
};

/** One channel of a recording in any format that phones and browsers make, as speech is measured. */
export const readSound = async (file: Uint8Array, longestSeconds: number) => {
  const { default: decode } = await import('audio-decode');
  const { channelData, sampleRate } = await decode(file);
  const [samples] = channelData;
  if (!samples?.length) throw new Error('The recording is empty');
  return resample(samples.subarray(0, longestSeconds * sampleRate), sampleRate);
};
