import type { FaqCategoryItem } from './FaqCategoryItem'

export interface FaqState {
  /** By site, in the order of the answer. */
  categories: Record<string, FaqCategoryItem[]>
}

declare module '@/helpers/store/types' {
  interface RootState {
    Faq?: FaqState
  }
}
