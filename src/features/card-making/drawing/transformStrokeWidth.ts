/** The parabola through (0, minResult), (pointX, pointResult) and (1, maxResult). */
export const getLinearToQuadraticFunction = ({
  minResult,
  pointX,
  pointResult,
  maxResult,
}: {
  minResult: number;
  pointX: number;
  pointResult: number;
  maxResult: number;
}) => {
  const b =
    (minResult - pointResult - pointX ** 2 * (minResult - maxResult)) / (pointX ** 2 - pointX);
  const a = maxResult - minResult - b;
  return (x: number): number => a * x ** 2 + b * x + minResult;
};

/** From the slider's place to points: thin pens need finer steps than thick ones. */
export const transformStrokeWidth = getLinearToQuadraticFunction({
  minResult: 1,
  pointX: 0.5,
  pointResult: 20,
  maxResult: 60,
});
