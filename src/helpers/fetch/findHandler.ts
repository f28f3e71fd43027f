import type { ApiActionConfig, ApiResponse, StatusHandler } from './types'

/** What a call does with just this kind of answer, if it does not leave it to `other`. */
export const findHandler = <Args extends object, Data>(
  { then }: ApiActionConfig<Args, Data>,
  { ok, status }: Pick<ApiResponse, 'ok' | 'status'>,
) => {
  const handlers = then as Partial<Record<number, StatusHandler<unknown, Args>>>
  return handlers[status] ?? (ok ? then.ok : undefined)
}
