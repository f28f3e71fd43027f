/*
 * Picks the service that a module serves from the store and passes its options on as a record.
 * `readSetupOption` looks names up in capitals, so the keys made here must be capitals too.
 */
import equal from 'fast-deep-equal'
import { type ComponentType, useMemo } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { type ModuleId, modulesConfig } from './modulesConfig'
import type { SetupOption } from './SiteService'

export type SetupOptions = Record<string, SetupOption>

/**
 * Options without a name are left out; of two whose names differ only in case, the later one wins.
 */
const byName = (options: SetupOption[] = []): SetupOptions =>
  Object.fromEntries(
    options.flatMap(option => (option.name ? [[option.name.toUpperCase(), option]] : [])),
  )

/** Gives a component the options of its module's service, by their names in capitals. */
export const withSetupOptions = <Props extends object>(
  moduleId: ModuleId,
  Component: ComponentType<Props & { setupOptions: SetupOptions }>,
) => {
  const { serviceType } = modulesConfig[moduleId]
  const select = ({ Core }: RootState) =>
    Core.services.list.find(({ name }) => name === serviceType)?.setupOptions

  return (props: Props) => {
    // The deep comparison keeps the old array when an equal one arrives, so the memo below holds
    // and `setupOptions` keeps its identity.
    const options = useSelector(select, equal)
    const setupOptions = useMemo(() => byName(options), [options])
    return <Component {...props} setupOptions={setupOptions} />
  }
}
