import type { Label, SharedKey } from '@/helpers/languages/types'
import type { CodeErrors } from './CodeErrors'

/** The texts of what adds a site by its code, which every page words for itself. */
export type SiteCodeLabel = Label<
  | SharedKey
  | CodeErrors
  | 'Ref: Add site with QR Scanner'
  | 'Ref: Add site with code'
  | 'Ref: Enter site code'
  | 'Ref: Scanner error header'
>
