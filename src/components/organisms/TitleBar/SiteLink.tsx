/*
 * Links the name of the site in the store to the path of the `Sites` service, and follows the
 * store when that name changes.
 */
import { useSelector } from 'react-redux'
import { Link } from 'wouter'
import { BuildingIcon } from '@/components/atoms/Icons/BuildingIcon'
import { ChevronDownIcon } from '@/components/atoms/Icons/ChevronDownIcon'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import type { RootState } from '@/helpers/store/types'
import styles from './TitleBar.module.css'

/** Names the current site and leads to the choice of another. */
export const SiteLink = () => {
  // While the context has no site this is undefined: the link stays, with its icons but no text.
  const name = useSelector((state: RootState) => state.Core.context.site?.name)
  return (
    <Link to={serviceTypes.Sites.path} className={styles.site}>
      <BuildingIcon />
      <span className="ellipsis">{name}</span>
      <ChevronDownIcon />
    </Link>
  )
}
