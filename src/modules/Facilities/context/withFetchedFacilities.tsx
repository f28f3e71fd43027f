/*
 * Wraps a component so that it gets the result of `useFacilities`, in whichever state the fetching
 * is.
 */
import type { ComponentType } from 'react'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { ContextWrapper } from '@/helpers/modules/types'
import { useFacilities } from '../containers/useFacilities'
import type { Facility } from '../types/Facility'

interface FetchedFacilitiesProps {
  facilities: Fetched<Facility[]>
}

/**
 * The key repeats the name of the wrapper and tells what it adds to the props.
 */
declare module '@/helpers/modules/types' {
  interface ContextProps {
    withFetchedFacilities: FetchedFacilitiesProps
  }
}

/** For what shows itself also while the facilities are on their way. */
const withFetchedFacilities: ContextWrapper<FetchedFacilitiesProps> = <Props extends object>(
  Page: ComponentType<Props & FetchedFacilitiesProps>,
) => {
  // `facilities` comes after the spread, so it replaces a prop of that name from outside.
  const WithFetchedFacilities = (props: Props) => <Page {...props} facilities={useFacilities()} />
  return WithFetchedFacilities
}

export default withFetchedFacilities
