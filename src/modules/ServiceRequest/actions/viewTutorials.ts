import type { AppAction } from '@/helpers/store/types'
import { moduleId } from '../config'

export const viewTutorials = (): AppAction => ({
  type: 'VIEW_TUTORIALS',
  lastDisplayed: Date.now(),
  moduleId,
})
