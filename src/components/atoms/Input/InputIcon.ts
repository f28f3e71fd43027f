/*
 * Describes an icon for a field by its component, its side and an optional class; types alone, so
 * nothing runs.
 */
import type { ComponentType, SVGProps } from 'react'
import type { IconPosition } from '@/helpers/constants/IconPosition'

export interface InputIcon {
  icon: ComponentType<SVGProps<SVGSVGElement>>
  position: IconPosition
  className?: string
}
