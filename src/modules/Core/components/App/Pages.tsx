import { Redirect, Route, Switch } from 'wouter'
import { OnDemandView } from '@/helpers/modules/OnDemandView'
import { homePath } from '@/helpers/navigation/homePath'
import { ChildContainer } from '../../containers/ChildContainer'
import { PrivateRouteContainer } from '../../containers/PrivateRouteContainer'
import { type PageProps, pages } from './pages'

export const Pages = (props: PageProps) => (
  <Switch>
    {pages.map(({ path, page, isGuarded }) => {
      const view = <OnDemandView file={page} props={props} />
      return (
        <Route key={path} path={`${path}/*?`}>
          {isGuarded ? <PrivateRouteContainer>{view}</PrivateRouteContainer> : view}
        </Route>
      )
    })}
    <Route path="/:serviceRoot/*?">
      <PrivateRouteContainer>
        <ChildContainer />
      </PrivateRouteContainer>
    </Route>
    <Redirect to={homePath} replace />
  </Switch>
)
