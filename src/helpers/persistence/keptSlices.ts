import type { RootState } from '@/helpers/store/types'
import type { KeptFields } from './KeptFields'

const described = new Map<string, KeptFields>()

/** What is kept of each slice, known as soon as the slice itself may be there. */
export const keptSlices = {
  describe: <Id extends keyof RootState>(id: Id, fields: KeptFields<NonNullable<RootState[Id]>>) =>
    described.set(id, fields),
  of: (id: string): KeptFields => described.get(id) ?? {},
  getAll: () => described.entries(),
}
