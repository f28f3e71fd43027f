import type { ComponentType, PropsWithChildren } from 'react'
import { type ModuleTables, moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { onDemand } from '@/helpers/modules/onDemand'
import type { ContextWrapper } from '@/helpers/modules/types'
import { byPath } from './byPath'

type Files<Value> = Record<string, () => Promise<{ default: Value }>>

const byPathOnDemand = <Value>(files: Files<Value>) =>
  new Map([...byPath(files)].map(([path, load]) => [path, onDemand(load)]))

const configs = onDemand(() => import('./moduleConfigs'))

const loadConfigs = async () => {
  if (configs.value) return
  const tables = await configs.load().catch(console.error)
  provideModules({ ...moduleTables, ...tables })
}

/** The parts of all modules, found by their paths. A module that doesn't exist yet is absent. */
export const moduleParts = {
  loadConfigs,
  moduleFileMap: byPathOnDemand(
    import.meta.glob<{ default: ComponentType<PropsWithChildren> }>([
      '../modules/Accomodation/containers/Accomodation.tsx',
      '../modules/Contacts/containers/Contacts.tsx',
      '../modules/Content/containers/Content.tsx',
      '../modules/ContentPage/containers/ContentPage.tsx',
      '../modules/Core/containers/Account.tsx',
      '../modules/Core/containers/Legal.tsx',
      '../modules/Events/containers/Events.tsx',
      '../modules/Facilities/containers/Facilities.tsx',
      '../modules/Faq/containers/Faq.tsx',
      '../modules/Feedback/containers/Feedback.tsx',
      '../modules/Fitbit/containers/Fitbit.tsx',
      '../modules/Menus/containers/Menus.tsx',
      '../modules/Occupancy/containers/Occupancy.tsx',
      '../modules/Order/containers/Order.tsx',
      '../modules/Orders/containers/Orders.tsx',
      '../modules/Review/containers/Review.tsx',
      '../modules/ServiceRequest/containers/ServiceRequest.tsx',
      '../modules/Shop/containers/Shop.tsx',
      '../modules/Sites/containers/Sites.tsx',
      '../modules/Stamps/containers/Stamps.tsx',
      '../modules/Suppliers/containers/Suppliers.tsx',
      '../modules/Surveys/containers/Surveys.tsx',
      '../modules/ZaDav/containers/ZaDav.tsx',
    ]),
  ),
  contextWrapperMap: byPathOnDemand(
    import.meta.glob<{ default: ContextWrapper }>([
      '../modules/*/context/with*.{ts,tsx}',
      '!../modules/*/context/withLang.ts',
      '!../modules/*/context/*.test.tsx',
    ]),
  ),
  homeWidgetMap: byPathOnDemand(
    import.meta.glob<{ default: ComponentType }>('../modules/*/components/Widget/index.tsx'),
  ),
} satisfies Partial<ModuleTables>
