/*
 * Names `content` as a kept field and gives its schema, a record with a `ContentPageItem` for each
 * id.
 */
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { ContentPageItem } from './ContentPageItem'
import type { ContentPageState } from './ContentPageState'

export const keptFields: KeptFields<ContentPageState> = {
  answers: { content: recordOf(ContentPageItem) },
}
