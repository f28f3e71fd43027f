import { array, string } from 'valibot'
import { personalStorage } from '@/helpers/persistence/personalStorage'
import { readStored } from '@/helpers/persistence/readStored'
import { selectedAllergensCacheKey } from '../config'

/** What somebody can't eat: chosen in the filters of any menu, it counts for every dish. */
export const getAllergensFromCache = () =>
  readStored(personalStorage, selectedAllergensCacheKey, array(string())) ?? []

export const cacheSelectedAllergens = (kinds: string[]) =>
  personalStorage.setItem(selectedAllergensCacheKey, JSON.stringify(kinds))
