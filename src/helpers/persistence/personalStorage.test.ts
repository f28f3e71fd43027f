/*
 * Plays two users on one device against one `localStorage`. The fake core reads `contactId`
 * whenever its reducer runs, so a change of user counts only once a store is configured again.
 */
import { beforeEach, expect, test } from 'vitest'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore } from '@/helpers/store/store'
import { personalStorage } from './personalStorage'

let contactId = ''

beforeEach(() => {
  localStorage.clear()
  provideFakeCore({ coreReducer: () => ({ ...nobody, user: { ...nobody.user, contactId } }) })
})

const enterAs = (name: string) => {
  contactId = name
  configureStore()
}

test('who leaves for good takes along what they have chosen, and nothing of others', () => {
  for (const name of ['ada', 'ben']) {
    enterAs(name)
    personalStorage.setItem('allergens', name)
    personalStorage.setItem('day', name)
  }
  enterAs('ada')
  personalStorage.clear()
  const read = () => [personalStorage.getItem('allergens'), personalStorage.getItem('day')]
  // Null also shows that nothing stands under the bare names, to which `getItem` falls back.
  expect(read()).toEqual([null, null])
  enterAs('ben')
  expect(read()).toEqual(['ben', 'ben'])
})
