import { expect, test } from 'vitest'
import { moduleTables } from '@/helpers/modules/moduleTables'
import { moduleParts } from './moduleParts'

test('every module is named like its folder, and its pages are found', async () => {
  await moduleParts.loadConfigs()
  const { moduleConfigMap } = moduleTables
  expect(moduleConfigMap.size).toBeGreaterThan(0)
  for (const [path, { moduleId }] of moduleConfigMap) expect(path).toBe(`./${moduleId}/config`)

  const containers = Object.keys(import.meta.glob('../modules/*/containers/*.tsx'))
  const roots = containers.filter(path => /\/(\w+)\/containers\/\1\.tsx$/.test(path))
  const paths = roots.map(path => path.replace('../modules', '.').replace('.tsx', ''))
  expect(paths.filter(path => !moduleParts.moduleFileMap.has(path))).toEqual([])
})
