/*
 * Describes the kept `answers` with the same item schema that fetched lists use.
 */
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { ContentItem } from './ContentItem'
import type { ContentState } from './ContentState'

export const keptFields: KeptFields<ContentState> = { answers: siteItemsOf(ContentItem) }
