import type { ComponentType, PropsWithChildren } from 'react'
import { type ModuleTables, moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { onDemand } from '@/helpers/modules/onDemand'
import type { ContextWrapper } from '@/helpers/modules/types'
import { toPartPath } from './toPartPath'

const configs = onDemand(() => import('./moduleConfigs'))

const loadConfigs = async () => {
  const loaded = await configs.load().catch(console.error)
  // The first page may have had them loaded already, for its own file.
  if (!loaded || loaded.moduleConfigMap === moduleTables.moduleConfigMap) return
  const { moduleConfigMap, moduleApiMap } = loaded
  provideModules({ ...moduleTables, moduleConfigMap, moduleApiMap })
}

const loadPart = async <Value>(path: string) => {
  const { moduleLoaders } = await configs.load()
  const file = await moduleLoaders.get(path)?.()
  if (!file) throw new Error(`Nothing loads ${path}`)
  return file as { default: Value }
}

const toTable = <Value>(files: string[]) =>
  new Map(files.map(toPartPath).map(path => [path, onDemand(() => loadPart<Value>(path))]))

/**
 * The parts of all modules, found by their names. A module that doesn't exist yet is absent.
 * `moduleLoaders` has the same patterns: the login form needs to know none of the files behind.
 */
export const moduleParts = {
  loadConfigs,
  moduleFileMap: toTable<ComponentType<PropsWithChildren>>(
    Object.keys(
      import.meta.glob([
        '../modules/*/containers/[A-Z]*.tsx',
        '!../modules/*/containers/*{Container,Tunnel,.test}.tsx',
      ]),
    ),
  ),
  contextWrapperMap: toTable<ContextWrapper>(
    Object.keys(
      import.meta.glob([
        '../modules/*/context/with*.{ts,tsx}',
        '!../modules/*/context/{withLang.ts,*.test.tsx}',
      ]),
    ),
  ),
  homeWidgetMap: toTable<ComponentType>(
    Object.keys(import.meta.glob('../modules/*/components/Widget/index.tsx')),
  ),
} satisfies Partial<ModuleTables>
