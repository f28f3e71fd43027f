import { onDemand } from '@/helpers/modules/onDemand'

/** Few forms need it, and it is large. */
export const onDemandSearchableSelect = onDemand(() => import('./SearchableSelect'))
