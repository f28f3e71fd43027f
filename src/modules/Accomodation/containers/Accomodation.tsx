/*
 * Routes between the page that lists the stays and the page of one stay, inside a reducer wrapper
 * that is given the slice they select from. The router calls the hook for the list settings
 * itself, above the routes, so that hook stays mounted while the user goes from the list to a stay
 * and back.
 */
import { useSelector } from 'react-redux'
import { Route } from 'wouter'
import {
  type ListSettingsProps,
  useListSettings,
} from '@/components/templates/ListPage/useListSettings'
import { useKnown } from '@/helpers/fetch/useKnown'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import type { RootState } from '@/helpers/store/types'
import { StaysList } from '../components/StaysList/StaysList'
import { modulePath, pagePaths } from '../config'
import { accomodationReducer, getStays, keptFields } from '../slice'
import { StayDetailsContainer } from './StayDetailsContainer'

const StaysListContainer = (props: ListSettingsProps) => {
  // The slice is optional in the root state: without it the list is undefined, which is not the
  // same as an empty one.
  const list = useSelector(({ Accomodation }: RootState) => Accomodation?.list)
  return <StaysList {...props} stays={useKnown(getStays, {}, list)} />
}

const AccomodationRouter = () => {
  const listSettings = useListSettings()
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={pagePaths.StayDetails} component={StayDetailsContainer} />
      <Route path={pagePaths.Module}>
        <StaysListContainer {...listSettings} />
      </Route>
    </ModuleRoutes>
  )
}

export default withReducer('Accomodation', accomodationReducer, keptFields)(AccomodationRouter)
