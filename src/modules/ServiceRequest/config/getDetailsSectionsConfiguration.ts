/*
 * Decides by brand which sections the details of a request have; rudozuzer has the timeline in
 * place of the other three.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

export const getDetailsSectionsConfiguration = () =>
  getBrandConfig({
    default: { timeline: false, conversation: true, updateUs: true, feedback: true },
    rudozuzer: { timeline: true, conversation: false, updateUs: false, feedback: false },
  })
