import type { RootState } from '@/helpers/store/types'
import type { KeptFields } from './KeptFields'

interface Kind {
  /** That of the answers: they count only for releases that name the same one. */
  version?: string
  /** It belongs to no user, and outlives all of them. */
  isShared?: boolean
}

const described = new Map<string, KeptFields & Kind>()

/** What is kept of each slice, known as soon as the slice itself may be there. */
export const keptSlices = {
  describe: <Id extends keyof RootState>(
    id: Id,
    fields: KeptFields<NonNullable<RootState[Id]>>,
    kind: Kind,
  ) => described.set(id, { ...fields, ...kind } as KeptFields & Kind),
  of: (id: string): KeptFields & Kind => described.get(id) ?? {},
  getAll: () => described.entries(),
  clear: () => described.clear(),
}
