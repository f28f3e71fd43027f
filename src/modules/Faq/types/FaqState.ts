import type { FaqCategoryItem } from './FaqCategoryItem'

export interface FaqState {
  /** The site that was asked for last. */
  siteId?: string
  /** In the order of the answer; absent until the site has one. */
  categories?: FaqCategoryItem[]
  locks: { getFaqLocked: boolean }
}

declare module '@/helpers/store/types' {
  interface RootState {
    Faq?: FaqState
  }
}
