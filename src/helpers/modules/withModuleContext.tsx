/*
 * Lets a component use what another service's module provides, without importing that module. At
 * each render the serving module is looked up in the store, and an on-demand view is built for it
 * once and kept. Loading the view fetches the module's root component and its wrapper together,
 * then nests the wrapped component inside the root.
 */
import { type ComponentType, Fragment, type FunctionComponent } from 'react'
import { store } from '@/helpers/store/store'
import { getRootComponent } from './getRootComponent'
import { moduleTables } from './moduleTables'
import { OnDemandView } from './OnDemandView'
import { type OnDemand, onDemand } from './onDemand'
import type { SERVICE } from './service'
import { serviceTypes } from './serviceTypes'
import type { ContextProps } from './types'

/** A component that also works without what the wrapper gives: the module may be missing. */
type Taker<Props, Given> = ComponentType<Props> &
  ComponentType<Omit<Props, keyof Given>> &
  ComponentType<Omit<Props, keyof Given> & Given>

const getWrapper = (moduleId: string, name: string) =>
  moduleTables.contextWrapperMap.get(`./${moduleId}/context/${name}`)

/**
 * The site's choice wins if that module has the wrapper, or in any case when `fallsBack` is false.
 * With `fallsBack`, a chosen `Faq` that lacks the wrapper gives way to the service's usual module.
 */
const getModuleId = (serviceType: SERVICE, wrapper: string, fallsBack: boolean) => {
  const service = store.getState().Core.services.list.find(({ name }) => name === serviceType)
  const chosen = service?.setupOptions?.find(({ name }) => name === 'module')?.value
  const canServe = chosen && (getWrapper(chosen, wrapper) || !fallsBack)
  return canServe ? chosen : serviceTypes[serviceType].defaultModule
}

/**
 * Gives a component what the module of another service has for it. The component lies within
 * that module's root component, so that the module's slice is there.
 */
export const withModuleContext = <Name extends keyof ContextProps>(
  serviceType: SERVICE,
  wrapperName: Name,
  fallsBack = false,
) => {
  return <Props extends object>(component: Taker<Props, ContextProps[Name]>) => {
    type OwnProps = Omit<Props, keyof ContextProps[Name]>
    // One view for each module id, shared by all instances of this component. A new view at each
    // render would be a new component type, and React would discard the state below it.
    const views = new Map<string, OnDemand<ComponentType<OwnProps>>>()

    const createView = (moduleId: string) =>
      onDemand(async () => {
        // Either may be missing from the tables: then a `Fragment` stands in for the root, or the
        // component goes unwrapped. A part that exists but fails to load fails the whole view,
        // which can then be retried.
        const [Root = Fragment, wrap] = await Promise.all([
          getRootComponent(moduleId)?.load(),
          getWrapper(moduleId, wrapperName)?.load(),
        ])
        // Wrapped here, once per load, and not in the function below, so that `View` stays the
        // same type from render to render.
        const View = wrap ? wrap<OwnProps>(component) : component
        return {
          default: (props: OwnProps) => (
            <Root>
              <View {...props} />
            </Root>
          ),
        }
      })

    const WithModuleContext: FunctionComponent<OwnProps> = props => {
      const moduleId = getModuleId(serviceType, wrapperName, fallsBack)
      const view = views.get(moduleId) ?? createView(moduleId)
      views.set(moduleId, view)
      return <OnDemandView file={view} props={props} />
    }
    return WithModuleContext
  }
}
