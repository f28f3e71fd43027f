import type { AppAction } from '@/helpers/store/types'
import type { FaqCategoryItem } from './FaqCategoryItem'

export type FaqAction = AppAction &
  (
    | { type: 'FETCHING_FAQ_STARTED'; siteId: string }
    | { type: 'FETCHING_FAQ_SUCCESS'; siteId: string; categories: FaqCategoryItem[] }
    | { type: 'FETCHING_FAQ_ERROR' }
  )
