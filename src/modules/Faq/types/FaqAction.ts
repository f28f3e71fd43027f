/*
 * Describes the one Faq action, an answer with its site, and adds it to the store's types.
 */
import type { FaqCategoryItem } from './FaqCategoryItem'

export interface FaqAction {
  type: 'FETCHING_FAQ_SUCCESS'
  siteId: string
  categories: FaqCategoryItem[]
}

declare module '@/helpers/store/types' {
  interface Actions {
    Faq: FaqAction
  }
}
