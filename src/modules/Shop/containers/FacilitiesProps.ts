import type { ContextProps } from '@/helpers/modules/types'

/** The facilities of the user's site as far as they are known, those first that are looked at most. */
export type FacilitiesProps = ContextProps['withFacilities']
