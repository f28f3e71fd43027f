/*
 * Keeps the chosen allergens as state that starts from the device's cache, and reads the cache
 * again when another window has changed it.
 */
import { useEffect, useState } from 'react'
import { personalStorage } from '@/helpers/persistence/personalStorage'
import { selectedAllergensCacheKey } from '../config'
import { cacheSelectedAllergens, getAllergensFromCache } from '../helpers/selectedAllergens'

/** What the user can't eat, and what changes that; all windows follow. */
export const useSelectedAllergens = () => {
  const [kinds, setKinds] = useState(getAllergensFromCache)
  useEffect(() => {
    const follow = ({ key }: StorageEvent) => {
      if (key === personalStorage.getKey(selectedAllergensCacheKey))
        setKinds(getAllergensFromCache())
    }
    window.addEventListener('storage', follow)
    return () => window.removeEventListener('storage', follow)
  }, [])
  const select = (next: string[]) => {
    // The browser sends storage events to the other windows only, so this one has to update its
    // own state.
    setKinds(next)
    cacheSelectedAllergens(next)
  }
  return [kinds, select] as const
}
