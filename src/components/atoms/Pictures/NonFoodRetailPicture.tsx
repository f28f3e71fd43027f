import { Awning } from './Awning'
import { Picture, type PictureProps } from './Picture'

/** A counter with a bag and a parcel: shops. */
export const NonFoodRetailPicture = (props: PictureProps) => (
  <Picture {...props}>
    <Awning color="secondary" />
    <path
      className="illustration_primary"
      d="M40 62v-4a10 10 0 0 1 20 0v4h-4v-4a6 6 0 0 0-12 0v4zM30 60h40l4 36H26z"
    />
    <circle className="illustration_tertiary" cx="50" cy="78" r="8" />
    <path className="illustration_white" d="M80 72h22v24H80z" />
    <path className="illustration_secondary" d="M88.5 72h5v24h-5z" />
    <path className="illustration_primary" d="M78 67h26v7H78z" />
    <path className="illustration_secondary" d="M88.5 67h5v7h-5z" />
    <path
      className="illustration_secondary"
      d="M91 67c-9 0-10-8-5-8 3 0 5 4 5 8zm0 0c9 0 10-8 5-8-3 0-5 4-5 8z"
    />
    <path className="illustration_primary-lighter" d="M-200 96h520v200h-520z" />
  </Picture>
)
