import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label } from '@/helpers/languages/types'

/** What the service desk reads, a line for each field. */
export const writeReport = (
  values: Record<string, string>,
  { languageCode, label }: { languageCode: string; label: Label },
) =>
  [
    `Language: ${languageCode}`,
    ...Object.entries(values).map(
      ([field, value]) =>
        `${label(runtimeKey(`Ref: Feedback Content - ${field}`))}: ${value || 'none provided'}`,
    ),
  ].join(', \n')
