import type { ContextProps } from '@/helpers/modules/types'

/** Every page of the module gets the facilities of the user's site, as far as they are known. */
export type FacilitiesProps = ContextProps['withFacilities']
