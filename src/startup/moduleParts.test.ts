import { expect, test } from 'vitest'
import { moduleTables } from '@/helpers/modules/moduleTables'
import moduleConfigs from './moduleConfigs'
import { moduleParts } from './moduleParts'

test('every module is named like its folder, and its parts are found and can be loaded', async () => {
  const { moduleFileMap, contextWrapperMap, homeWidgetMap } = moduleParts
  // The page of a link loads before anything else.
  expect(await moduleFileMap.get('./Faq/containers/Faq')?.load()).toBeTypeOf('function')
  await moduleParts.loadConfigs()
  const { moduleConfigMap } = moduleTables
  expect(moduleConfigMap.size).toBeGreaterThan(0)
  for (const [path, { moduleId }] of moduleConfigMap) {
    expect(path).toBe(`./${moduleId}/config`)
    expect(moduleFileMap.has(`./${moduleId}/containers/${moduleId}`)).toBe(true)
  }

  const parts = [...moduleFileMap.keys(), ...contextWrapperMap.keys(), ...homeWidgetMap.keys()]
  expect(parts.toSorted()).toEqual([...moduleConfigs.moduleLoaders.keys()].toSorted())
})
