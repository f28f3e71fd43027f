import { Awning } from './Awning'
import { Picture, type PictureProps } from './Picture'

/** A counter with coffee to go and a cake: places that sell something to eat. */
export const FoodRetailPicture = (props: PictureProps) => (
  <Picture {...props}>
    <Awning color="primary" />
    <path className="illustration_white" d="M23 54h30l-4 42H27z" />
    <path
      className="illustration_primary"
      d="M21 50a3 3 0 0 1 3-3h28a3 3 0 0 1 3 3v6H21zM24.5 66h27l-1.7 18H26.2z"
    />
    <circle className="illustration_tertiary" cx="38" cy="75" r="6" />
    <path className="illustration_tertiary" d="M66 78c0-6 6-10 16-10s16 4 16 10v8H66z" />
    <path
      className="illustration_white"
      d="M66 77c0-6 6-11 16-11s16 5 16 11c0 5-5 5-5 1s-6-4-6 1 -6 5-6 0-6-5-6 0-9 6-9-2z"
    />
    <circle className="illustration_primary" cx="82" cy="63" r="4.5" />
    <path className="illustration_primary-lighter" d="M60 86h44v4H60zM79 90h6v6h-6z" />
    <path className="illustration_secondary" d="M-200 96h520v200h-520z" />
  </Picture>
)
