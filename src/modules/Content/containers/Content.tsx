/*
 * Switches between the list of news and the details of one item, and feeds both from the store.
 * The details page takes the id from the path, shows what the store already has and requests the
 * item for the site it belongs to. The reducer wraps the router, so both pages work on the same
 * slice.
 */
import { useSelector } from 'react-redux'
import { Route, useParams } from 'wouter'
import {
  type ListSettingsProps,
  useListSettings,
} from '@/components/templates/ListPage/useListSettings'
import { useSiteId } from '@/helpers/core/useSiteId'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { findById } from '@/helpers/records/findById'
import { findSiteOf } from '@/helpers/siteItems/findSiteOf'
import type { RootState } from '@/helpers/store/types'
import { getLinkedPath } from '@/modules/Core/api/getLinkedPath'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { ContentDetails } from '../components/ContentDetails/ContentDetails'
import { ContentList } from '../components/ContentList/ContentList'
import { modulePath, pagePaths } from '../config'
import { contentReducer, getOne, keptFields } from '../slice'
import { useContents } from './useContents'

const ContentListContainer = (props: ListSettingsProps) => (
  <ContentList {...props} contents={useContents()} />
)

const ContentDetailsContainer = () => {
  const id = decodePart(useParams().id ?? '')
  const userSiteId = useSiteId()
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  // Falls back to an empty record while the slice is absent. The item may be undefined here, which
  // is why the lookup of the site falls back to the id from the path.
  const item = useSelector(({ Content }: RootState) => findById(Content?.data ?? {}, id))
  // Who goes to another site elsewhere goes on reading.
  const siteId = useSelector(({ Content }: RootState) =>
    findSiteOf(item?.id ?? id, userSiteId, Content?.list),
  )
  // The last argument holds the request back until a site has been found. isAbsent is taken out
  // because it replaces the whole page; the rest of the state goes to the details along with the
  // data.
  const { isAbsent, ...fetching } = useFetch(getOne, { id, siteId }, siteId !== '')
  if (isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return (
    <ContentDetails
      item={{ data: item, ...fetching }}
      linkedPath={getLinkedPath(item?.linkedEntity, item?.linkedEntityId, services)}
    />
  )
}

const ContentRouter = () => {
  // Held here and not in the list, which leaves the page when the details open. The chosen
  // category and search text are thus still there on the way back.
  const listSettings = useListSettings()
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={pagePaths.Module}>
        <ContentListContainer {...listSettings} />
      </Route>
      <Route path={pagePaths.ContentDetails} component={ContentDetailsContainer} />
    </ModuleRoutes>
  )
}

export default withReducer('Content', contentReducer, keptFields)(ContentRouter)
