/*
 * Guards the names that the registry's keys are built from, and the list of root components that
 * is kept by hand.
 */
import { expect, test } from 'vitest'
import { moduleConfigMap } from './moduleConfigMap'
import { moduleFileMap } from './moduleFileMap'

test('every module is named like its folder, and its pages are found', () => {
  for (const [path, { moduleId }] of moduleConfigMap) expect(path).toBe(`./${moduleId}/config`)

  const containers = Object.keys(import.meta.glob('../*/containers/*.tsx'))
  // The `\1` demands a file named like its folder, so Core's `Account` and `Legal` are not checked
  // here.
  const roots = containers.filter(path => /\/(\w+)\/containers\/\1\.tsx$/.test(path))
  // Cuts "../Faq/containers/Faq.tsx" to the key "./Faq/containers/Faq"; a root missing from the
  // list is then named in the failure.
  expect(roots.map(path => path.slice(1, -4)).filter(path => !moduleFileMap.has(path))).toEqual([])
})
