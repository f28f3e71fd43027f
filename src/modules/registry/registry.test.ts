import { expect, test } from 'vitest'
import { moduleConfigMap } from './moduleConfigMap'
import { moduleFileMap } from './moduleFileMap'

test('every module that has a configuration is named like its folder and has its pages here', () => {
  for (const [path, { moduleId }] of moduleConfigMap) {
    expect(path).toBe(`./${moduleId}/config`)
    expect([...moduleFileMap.keys()]).toContain(`./${moduleId}/containers/${moduleId}`)
  }
})
