/*
 * Draws one service as a link with its icon and name, both taken from the helpers of the
 * navigation bar, so that path, icon and wording agree with it.
 */
import type { ReactNode } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import { getServiceLabel } from '@/components/organisms/NavigationBar/getServiceLabel'
import { getServicePath } from '@/components/organisms/NavigationBar/getServicePath'
import type { NavService } from '@/components/organisms/NavigationBar/NavService'
import { ServiceIcon } from '@/components/organisms/NavigationBar/ServiceIcon'
import type { Label } from '@/helpers/languages/types'
import styles from './ServiceLink.module.css'

interface ServiceLinkProps {
  /**
   * Path, icon and name are all derived from this one value.
   */
  service: NavService
  /** Follows the name. */
  children?: ReactNode
  /**
   * Used for the name alone; children have to come with their texts done.
   */
  label: Label
}

/** Leads to a service, in a row of its own. */
export const ServiceLink = ({ service, children, label }: ServiceLinkProps) => (
  <Link to={getServicePath(service)} className={styles.service}>
    <span className={styles.icon}>
      <ServiceIcon service={service} />
    </span>
    <span className={styles.name}>{getServiceLabel(service, label)}</span>
    {children}
  </Link>
)
