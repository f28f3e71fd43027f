/*
 * Loads each module's home widget on demand, under keys such as "./Faq/components/Widget/index".
 */
import type { ComponentType } from 'react'
import { byPathOnDemand } from './byPath'

export const homeWidgetMap = byPathOnDemand(
  import.meta.glob<{ default: ComponentType }>('../*/components/Widget/index.tsx'),
)
