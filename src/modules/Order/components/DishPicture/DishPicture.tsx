/*
 * Shows the picture of a dish if its address passes the check, and otherwise passes no image at
 * all, which leaves the placeholder.
 */
import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { DishPlaceholderPicture } from '@/components/atoms/Pictures/DishPlaceholderPicture'
import { isValidWebAddress } from '../../helpers/isValidWebAddress'

interface DishPictureProps {
  address: string
  alt?: string
}

export const DishPicture = ({ address, alt }: DishPictureProps) => (
  <ImageWithFallback
    imgInfo={isValidWebAddress(address) ? { src: address, alt } : undefined}
    imgElement={<DishPlaceholderPicture />}
  />
)
