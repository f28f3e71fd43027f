/*
 * Parses a list and posts it back as JSON with only the wanted fields.
 */
import type { LongList } from '@/helpers/fetch/readLongList'
import { pickFields } from '@/helpers/records/pickFields'

addEventListener('message', ({ data: { content, fields } }: MessageEvent<LongList>) => {
  const items: unknown[] = JSON.parse(new TextDecoder().decode(content))
  // `Object` turns a `null` item into `{}`.
  postMessage(JSON.stringify(items.map(item => pickFields(Object(item), fields))))
})
