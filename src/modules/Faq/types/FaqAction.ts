import type { PersistLocally } from '@/helpers/store/types'
import type { FaqCategoryItem } from './FaqCategoryItem'

export type FaqAction =
  | { type: 'FETCHING_FAQ_STARTED'; siteId: string }
  | {
      type: 'FETCHING_FAQ_SUCCESS'
      siteId: string
      categories: FaqCategoryItem[]
      persistLocally: PersistLocally
    }
  | { type: 'FETCHING_FAQ_ERROR' }
