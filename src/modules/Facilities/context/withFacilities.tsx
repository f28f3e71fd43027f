/*
 * Gives a page the facilities of the site as a prop, so that it need not import this module's
 * hook.
 */
import type { ComponentType } from 'react'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { ContextWrapper } from '@/helpers/modules/types'
import { useFacilities } from '../containers/useFacilities'
import type { Facility } from '../types/Facility'

interface FacilitiesProps {
  /** The ones of the user's site, in its order. */
  facilities: Fetched<Facility[]>
}

/**
 * Adds the wrapper's name and props to the shared `ContextProps`, so that they are typed where it
 * is used.
 */
declare module '@/helpers/modules/types' {
  interface ContextProps {
    withFacilities: FacilitiesProps
  }
}

const withFacilities: ContextWrapper<FacilitiesProps> = <Props extends object>(
  Page: ComponentType<Props & FacilitiesProps>,
) => {
  // The hook runs inside the component, not in the wrapper, as React requires.
  const WithFacilities = (props: Props) => <Page {...props} facilities={useFacilities()} />
  return WithFacilities
}

export default withFacilities
