import { Picture, type PictureProps } from './Picture'

/** A table under its lamp: restaurants of the house. */
export const FoodNonRetailPicture = (props: PictureProps) => (
  <Picture {...props}>
    <path className="illustration_white" d="M36 38h48l52 58H-16z" />
    <circle className="illustration_tertiary" cx="60" cy="37" r="9" />
    <path
      className="illustration_primary"
      d="M58-200h4v213a24 24 0 0 1 22 25H36a24 24 0 0 1 22-25z"
    />
    <path
      className="illustration_secondary"
      d="M40 76c2-10 9-8 11-12 4-6 10-3 11 1 6-4 14 0 14 6 4 0 6 2 6 5z"
    />
    <circle className="illustration_tertiary" cx="53" cy="72" r="5" />
    <path className="illustration_primary" d="M34 76h52c0 11-7 17-16 20H50c-9-3-16-9-16-20z" />
    <path className="illustration_primary-lighter" d="M94 74h14l-2 22H96z" />
    <path className="illustration_secondary" d="M-200 96h520v200h-520z" />
  </Picture>
)
