import type { ArgConfig, ArgumentOptions } from './types'

/** Sorts the values of a call by where they go, each under its name on the wire. */
export const splitArguments = <Args extends object>(argConfig: ArgConfig<Args>, args: Args) => {
  const given: Record<string, unknown> = Object.fromEntries(Object.entries(args))
  const present = Object.entries<ArgumentOptions<Args>>(argConfig).flatMap(([key, options]) => {
    const { [key]: value = options.defaultValue?.(args) } = given
    return value === undefined ? [] : [[options.rename ?? key, value, options] as const]
  })
  const pick = (flag: 'toHeaders' | 'toBody') =>
    Object.fromEntries<unknown>(
      present.flatMap(([name, value, options]) => (options[flag] ? [[name, value]] : [])),
    )
  return {
    paramValues: Object.fromEntries<unknown>(present.map(([name, value]) => [name, value])),
    headersArgs: pick('toHeaders'),
    bodyContent: pick('toBody'),
  }
}
