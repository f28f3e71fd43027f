import { array, parse, string } from 'valibot'
import { personalStorage } from '@/helpers/persistence/personalStorage'
import { selectedAllergensCacheKey } from '../config'

/** What somebody can't eat: chosen in the filters of any menu, it counts for every dish. */
export const getAllergensFromCache = (): string[] => {
  try {
    const kept = personalStorage.getItem(selectedAllergensCacheKey) ?? ''
    return parse(array(string()), JSON.parse(kept))
  } catch {
    return []
  }
}

export const cacheSelectedAllergens = (kinds: string[]) =>
  personalStorage.setItem(selectedAllergensCacheKey, JSON.stringify(kinds))
