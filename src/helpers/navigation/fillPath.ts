/**
 * Collects the names after ":" from the pattern's type, so that "/events/:id" demands an `id`;
 * each value then replaces the first match of its name, encoded.
 */
type ParameterOf<Part> = Part extends `:${infer Name}` ? Name : never
type PathParameter<Path> = Path extends `${infer Part}/${infer Rest}`
  ? ParameterOf<Part> | PathParameter<Rest>
  : ParameterOf<Path>

/** Puts values into a route's pattern, encoded: `fillPath('/events/:id', { id })`. */
export const fillPath = <Path extends string>(
  path: Path,
  values: Record<PathParameter<Path>, string | number>,
) =>
  Object.entries<string | number>(values).reduce<string>(
    (filled, [name, value]) => filled.replace(`:${name}`, () => encodeURIComponent(value)),
    path,
  )
