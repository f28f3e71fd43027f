import { Picture, type PictureProps } from './Picture'

/** The table is laid: a dish without a picture. */
export const DishPlaceholderPicture = (props: PictureProps) => (
  <Picture {...props}>
    <circle className="illustration_primary-lighter" cx="60" cy="63" r="35" />
    <circle className="illustration_white" cx="60" cy="60" r="35" />
    <circle className="illustration_background" cx="60" cy="60" r="24" />
    <path
      className="illustration_secondary"
      d="M60 72C45 68 42 54 47 42c13 6 19 17 13 30zm0 0c0-13 8-20 20-20 0 12-8 20-20 20z"
    />
    <circle className="illustration_tertiary" cx="70" cy="46" r="5" />
    <path
      className="illustration_primary"
      d="M9 36a1.5 1.5 0 0 1 3 0v11h1.5V36a1.5 1.5 0 0 1 3 0v14c0 3-1.5 4.5-3 5v30a2.25 2.25 0 0 1-4.5 0V55c-1.5-.5-3-2-3-5V36a1.5 1.5 0 0 1 3 0v11H9zM105 37c0-2 1-3 2.5-3 4 0 5.5 8 5.5 16 0 6-1 10-3.5 10v25a2.25 2.25 0 0 1-4.5 0z"
    />
  </Picture>
)
