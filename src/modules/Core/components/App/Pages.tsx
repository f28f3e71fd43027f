import type { PropsWithChildren } from 'react'
import { Redirect, Route, Switch } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { OnDemandView } from '@/helpers/modules/OnDemandView'
import { homePath } from '@/helpers/navigation/homePath'
import { ChildContainer } from '../../containers/ChildContainer'
import { PrivateRouteContainer } from '../../containers/PrivateRouteContainer'
import { type PageProps, pages } from './pages'

const toHome = <Redirect to={homePath} replace />

const Outcome = ({ children }: PropsWithChildren) =>
  useHistoryState<{ isOutcome?: boolean } | null>()?.isOutcome ? children : toHome

export const Pages = (props: PageProps) => (
  <Switch>
    {pages.map(({ path, page, isGuarded, isOutcome }) => {
      // A row may set only one of the two flags: with both, the page would be rendered twice.
      const view = <OnDemandView file={page} props={props} />
      return (
        <Route key={path} path={`${path}/*?`}>
          {isGuarded && <PrivateRouteContainer>{view}</PrivateRouteContainer>}
          {isOutcome && <Outcome>{view}</Outcome>}
          {!isGuarded && !isOutcome && view}
        </Route>
      )
    })}
    <Route path="/:serviceRoot/*?">
      <PrivateRouteContainer>
        <ChildContainer />
      </PrivateRouteContainer>
    </Route>
    {toHome}
  </Switch>
)
