/*
 * Types the action that carries a fetched page and adds it to `Actions`.
 */
import type { ContentPageItem } from './ContentPageItem'

export interface ContentPageAction {
  type: 'CONTENT_PAGE_SUCCESS'
  content: ContentPageItem
}

declare module '@/helpers/store/types' {
  interface Actions {
    ContentPage: ContentPageAction
  }
}
