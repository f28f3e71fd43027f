/*
 * Types the two actions that bring news into the store, and registers them there.
 */
import type { ContentItem } from './ContentItem'

export type ContentAction =
  | { type: 'CONTENT_SUCCESS_HOME'; siteId: string; list: ContentItem[] }
  | { type: 'CONTENT_SUCCESS_ONE'; item: ContentItem }

declare module '@/helpers/store/types' {
  interface Actions {
    Content: ContentAction
  }
}
