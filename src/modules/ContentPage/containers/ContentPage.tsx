/*
 * Routes to a single content page and sends other paths of the module home. The name in the path
 * leads to an id, the id to the request and to the stored page. The reducer is attached on export.
 */
import { useSelector } from 'react-redux'
import { Redirect, Route, useParams } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { findById } from '@/helpers/records/findById'
import type { RootState } from '@/helpers/store/types'
import { getContentPageIdByNavItemName } from '@/modules/Core/api/getContentPageIdByNavItemName'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { Details } from '../components/Details/Details'
import { modulePath, pagePaths } from '../config'
import { contentPageReducer, getContentPage, keptFields } from '../slice'

const DetailsContainer = () => {
  const navItemName = decodePart(useParams().navItemName ?? '')
  // The lookup takes no state, but inside `useSelector` it runs again when the store changes.
  const id = useSelector(() => getContentPageIdByNavItemName(navItemName)) ?? ''
  // Looked up by id, so a page that isn't stored yet doesn't show the one before it.
  const page = useSelector(({ ContentPage }: RootState) => findById(ContentPage?.content ?? {}, id))
  const { isAbsent, ...fetching } = useFetch(getContentPage, { id }, id !== '')
  // This comes after the hooks, which must run in the same order on every render. With an empty id
  // the last argument of `useFetch` is false.
  if (!id) return <Redirect to="/" replace />
  if (isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return <Details navItemName={navItemName} contentPage={{ data: page, ...fetching }} />
}

const ContentPageRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Details} component={DetailsContainer} />
    {/* No page is the first one, and outside pages have their own addresses. */}
    <Route>
      <Redirect to="/" replace />
    </Route>
  </ModuleRoutes>
)

export default withReducer('ContentPage', contentPageReducer, keptFields)(ContentPageRouter)
