/*
 * Describes an answer that pairs a required site with a contract, each as an id and a name.
 */
import { type InferOutput, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

const Named = object({ id: string(), name: text })

export const SiteCodeMatch = object({ contract: maybe(Named), site: Named })
export type SiteCodeMatch = InferOutput<typeof SiteCodeMatch>
