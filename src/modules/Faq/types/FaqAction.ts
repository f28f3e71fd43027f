import type { FaqCategoryItem } from './FaqCategoryItem'

export type FaqAction =
  | { type: 'FETCHING_FAQ_STARTED'; siteId: string }
  | { type: 'FETCHING_FAQ_SUCCESS'; siteId: string; categories: FaqCategoryItem[] }
  | { type: 'FETCHING_FAQ_ERROR' }

declare module '@/helpers/store/types' {
  interface Actions {
    Faq: FaqAction
  }
}
