/*
 * Joins the stored news with the list view; `contents` comes after the spread, so it wins.
 */
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import { ContentList } from '../components/ContentList/ContentList'
import { useContents } from './useContents'

export const ContentListContainer = (props: ListSettingsProps) => (
  <ContentList {...props} contents={useContents()} />
)
