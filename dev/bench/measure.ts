const RUNS = 25;

/** The median time of one run, in milliseconds, after a few runs to warm up. */
export const measure = (run: () => void) => {
  for (let i = 0; i < 5; i += 1) run();
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)]!;
};
