import type { ReactNode } from 'react'
import { Redirect, Route, Switch } from 'wouter'

interface ModuleRoutesProps {
  modulePath: string
  /** The first route wins that matches. */
  children: ReactNode
}

/** The routes of a module. An address below it that leads nowhere leads to its first page. */
export const ModuleRoutes = ({ modulePath, children }: ModuleRoutesProps) => (
  <Switch>
    {children}
    {/* The first page may lead on by itself: with the key, that is another step. */}
    <Route key="elsewhere" path={`${modulePath}/*`}>
      <Redirect to={modulePath} replace />
    </Route>
  </Switch>
)
