/** Fails when the request takes longer: for calls whose hanging would leave the learner stuck. */
export const withTimeLimit = <Result>(request: Promise<Result>, milliseconds: number) => {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The service did not answer in time')), milliseconds);
  });
  return Promise.race([request, limit]).finally(() => clearTimeout(timer));
};
