import type { ArgConfig, ArgumentOptions } from './types'

/** Sorts the values of a call by where they go, each under its name on the wire. */
export const splitArguments = <Args extends object>(argConfig: ArgConfig<Args>, args: Args) => {
  const given: Record<string, unknown> = Object.fromEntries(Object.entries(args))
  const present = Object.entries<ArgumentOptions<Args>>(argConfig).flatMap(([key, options]) => {
    const { [key]: value = options.defaultValue?.(args) } = given
    return value === undefined ? [] : [{ name: options.rename ?? key, value, options }]
  })
  const pick = (isPicked: (options: ArgumentOptions<Args>) => boolean | undefined) =>
    Object.fromEntries(
      present.filter(({ options }) => isPicked(options)).map(({ name, value }) => [name, value]),
    )
  return {
    paramValues: pick(() => true),
    headersArgs: pick(({ toHeaders }) => toHeaders),
    bodyContent: pick(({ toBody }) => toBody),
    lockActionArgs: pick(({ toLockAction }) => toLockAction),
    thenCustomArg: pick(({ toThen }) => toThen) as Args,
  }
}
