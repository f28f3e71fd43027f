/*
 * Types the pages held by id and adds them to `RootState`, where they may be absent.
 */
import type { ContentPageItem } from './ContentPageItem'

export interface ContentPageState {
  /** By their ids. */
  content: Record<string, ContentPageItem>
}

declare module '@/helpers/store/types' {
  interface RootState {
    ContentPage?: ContentPageState
  }
}
