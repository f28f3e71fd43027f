import { store } from '@/helpers/store/store'
import { getSurvivorsKey } from './getSurvivorsKey'

const getKey = (name: string) => getSurvivorsKey(name, store.getState().Core.user.contactId)

/** What each user of the device has chosen for themselves, which also outlives a logout. */
export const personalStorage = {
  getKey,
  /** Earlier versions kept one choice for all: it holds for those who have none of their own. */
  getItem: (name: string) => localStorage.getItem(getKey(name)) ?? localStorage.getItem(name),
  setItem: (name: string, value: string) => localStorage.setItem(getKey(name), value),
}
