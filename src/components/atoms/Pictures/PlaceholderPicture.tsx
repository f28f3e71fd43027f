import { Picture, type PictureProps } from './Picture'

/** The ball rises over the hills: news, events and whatever else has no picture. */
export const PlaceholderPicture = (props: PictureProps) => (
  <Picture {...props}>
    <circle className="illustration_tertiary" cx="74" cy="53" r="17" />
    <path
      className="illustration_white"
      d="M24 30h22a6 6 0 0 1 0 12H24a6 6 0 0 1 0-12zM34 20a10 10 0 1 1 0 20 10 10 0 0 1 0-20z"
    />
    <path
      className="illustration_primary-lighter"
      d="M-200 96C-140 40-90 50-50 74-20 92 0 76 24 62c26-15 46 2 66 14 22 13 44 0 76-16 50-24 90 0 154 40v200h-520z"
    />
    <path
      className="illustration_secondary"
      d="M-200 100c60-20 100 0 150-4C10 91 30 78 66 88c30 9 50 14 84 4 50-14 90-6 170 8v200h-520z"
    />
  </Picture>
)
