import { rescue } from '@/helpers/rescue/rescue'
import { telemetry } from '@/helpers/telemetry/telemetry'

/** Where nothing can be shown at all: has the app started anew, or else a message tells. */
export const failStart = (error: unknown) => {
  console.error(error)
  telemetry.trackException({ exception: new Error(String(error), { cause: error }) })
  rescue.startAnew(error)
}
