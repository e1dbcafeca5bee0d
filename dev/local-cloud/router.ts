/**
 * Turns a list of routes into a lookup function: the paths are split, sorted and checked for
 * clashes once, then tried in that order for each request.
 */
type RouteMatch<Route> = { route: Route; params: Record<string, string> };

const segmentsOf = (path: string) => path.split('/').filter(Boolean);

/** Written-out segments win over parameters, so "/flashcards/scheduling" is no card id. */
const compareSpecificity = (left: string[], right: string[]) => {
  for (let index = 0; index < Math.min(left.length, right.length); index++) {
    // A parameter counts 1 and a written-out segment 0. For "scheduling" against ":id" that is 0 -
    // 1 = -1, so the written-out route is tried first.
    const difference = Number(left[index]!.startsWith(':')) - Number(right[index]!.startsWith(':'));
    if (difference) return difference;
  }
  return 0;
};

export const createRouter = <Route extends { method: string; path: string }>(routes: Route[]) => {
  const table = routes
    .map((route) => ({ route, segments: segmentsOf(route.path) }))
    .sort((left, right) => compareSpecificity(left.segments, right.segments));
  const seen = new Set<string>();
  for (const { route, segments } of table) {
    // Parameter names are left out, so GET /cards/:id and GET /cards/:key have one shape and
    // throw.
    const shape = `${route.method} ${segments.map((s) => (s.startsWith(':') ? ':' : s)).join('/')}`;
    if (seen.has(shape)) throw new Error(`Two routes answer ${route.method} ${route.path}`);
    seen.add(shape);
  }

  return (
    method: string,
    path: string,
    accepts: (params: Record<string, string>) => boolean = () => true,
  ): RouteMatch<Route> | undefined => {
    const given = segmentsOf(path);
    for (const { route, segments } of table) {
      if (route.method !== method || segments.length !== given.length) continue;
      const params: Record<string, string> = {};
      const fits = segments.every((segment, index) => {
        if (!segment.startsWith(':')) return segment === given[index];
        params[segment.slice(1)] = given[index]!;
        return true;
      });
      // If accepts refuses the parameters, the search goes on with the next route.
      if (fits && accepts(params)) return { route, params };
    }
    return undefined;
  };
};
