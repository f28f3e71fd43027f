import { Suspense } from 'react'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import { CustomIcon } from './CustomIcon'
import type { NavService } from './NavService'
import { serviceIcons } from './serviceIcons'

interface ServiceIconProps {
  service: NavService
  className?: string
}

/** The drawing that the site gave the service; until it has come, and without one, that of its type. */
export const ServiceIcon = ({ service, className }: ServiceIconProps) => {
  const { icon } = serviceTypes[service.name]
  const TypeIcon = icon && serviceIcons[icon]
  const typeIcon = TypeIcon && <TypeIcon className={className} />
  const { imageId } = service.navigation
  if (!imageId) return typeIcon

  return (
    <Suspense fallback={typeIcon}>
      <CustomIcon imageId={imageId} className={className} fallback={typeIcon} />
    </Suspense>
  )
}
