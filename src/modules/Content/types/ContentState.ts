/*
 * Types the news slice and registers it as an optional root state.
 */
import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import type { ContentItem } from './ContentItem'

export type ContentState = SiteItems<ContentItem>

declare module '@/helpers/store/types' {
  interface RootState {
    Content?: ContentState
  }
}
