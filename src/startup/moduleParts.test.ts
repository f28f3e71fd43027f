/*
 * Checks the tables of module parts against each other: the file names, the ids in the configs and
 * the loaders behind them. The configs have to be loaded before the ids can be compared.
 */
import { expect, test } from 'vitest'
import { moduleTables } from '@/helpers/modules/moduleTables'
import moduleConfigs from './moduleConfigs'
import { moduleParts } from './moduleParts'

test('every module is named like its folder, and its parts are found and can be loaded', async () => {
  const { moduleFileMap, contextWrapperMap, homeWidgetMap } = moduleParts
  // The page of a link loads before anything else.
  expect(await moduleFileMap.get('./Faq/containers/Faq')?.load()).toBeTypeOf('function')
  await moduleParts.loadConfigs()
  // Taken only after loadConfigs, which provides this map.
  const { moduleConfigMap } = moduleTables
  const ids = [...moduleConfigMap.values()].map(({ moduleId }) => moduleId)
  expect([...moduleConfigMap.keys()]).toEqual(ids.map(id => `./${id}/config`))
  const roots = ids.map(id => `./${id}/containers/${id}`)
  const ofCore = ['./Core/containers/Account', './Core/containers/Legal']
  expect([...moduleFileMap.keys()].toSorted()).toEqual([...roots, ...ofCore].toSorted())

  // The tables and moduleLoaders come from separate glob patterns. A file matched by the tables
  // alone would be a part that fails to load.
  const parts = [...moduleFileMap.keys(), ...contextWrapperMap.keys(), ...homeWidgetMap.keys()]
  expect(parts.toSorted()).toEqual([...moduleConfigs.moduleLoaders.keys()].toSorted())
})
