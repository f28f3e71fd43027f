/** Whether a service is of the type, or of one of the types. */
export const matchesServiceName = (
  { name }: { name: string },
  names: string | readonly string[],
) => (typeof names === 'string' ? name === names : names.includes(name))
