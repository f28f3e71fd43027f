/*
 * Shows the picture of a dish and lays a small banner with letters over it if the chosen portion
 * is vegan or vegetarian.
 */
import { BannerIcon } from '@/components/atoms/Icons/BannerIcon'
import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import type { ProductPortion } from '../../types/ProductPortion'
import styles from './MenuImage.module.css'

interface MenuImageProps {
  menuItem: OrderMenuItem
  portion: ProductPortion | undefined
}

/**
 * Vegan is tested first, so a portion with both flags gets VN and not V.
 */
const getVegeLabel = ({ isVegan, isVegetarian }: ProductPortion) => {
  if (isVegan) return 'VN'
  return isVegetarian ? 'V' : ''
}

/** The picture of a dish, with a mark for those who eat no meat. */
export const MenuImage = ({ menuItem, portion }: MenuImageProps) => {
  // Stays undefined while no portion is chosen. The banner is left out then, just as for a portion
  // with neither flag.
  const vegeLabel = portion && getVegeLabel(portion)
  return (
    <div className={styles.picture}>
      <DishPicture address={menuItem.detailsImage} />
      {vegeLabel && (
        <div className={styles.banner}>
          <BannerIcon className={`icon_current ${styles.shape}`} />
          <span className={`bodySBold ${styles.letters}`}>{vegeLabel}</span>
        </div>
      )}
    </div>
  )
}
