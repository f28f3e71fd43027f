import { isValidWebAddress } from '@/helpers/links/isValidWebAddress'
import { ImageWithFallback } from '../StoredImage/ImageWithFallback'
import { DishPlaceholderPicture } from './DishPlaceholderPicture'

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
