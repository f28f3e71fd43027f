import { Picture, type PictureProps } from './Picture'

/** A desk with a bell and the keys on the wall: receptions and other services. */
export const NonFoodNonRetailPicture = (props: PictureProps) => (
  <Picture {...props}>
    <rect className="illustration_white" x="20" y="16" width="80" height="34" rx="4" />
    <path
      className="illustration_primary"
      d="M34 24a4 4 0 1 1 0 8 4 4 0 0 1 0-8zm-1 8h2v11h-2zM60 24a4 4 0 1 1 0 8 4 4 0 0 1 0-8zm-1 8h2v11h-2z"
    />
    <circle className="illustration_secondary" cx="86" cy="28" r="4" />
    <circle className="illustration_tertiary" cx="52" cy="62" r="6" />
    <path className="illustration_primary" d="M26 90a26 24 0 0 1 52 0z" />
    <path
      className="illustration_primary-lighter"
      d="M35 85a18 16 0 0 1 10-12 2 2 0 0 1 1.5 3.7 14 12 0 0 0-7.7 9.3 2 2 0 0 1-3.8-1z"
    />
    <path className="illustration_white" d="M22 90h60v6H22z" />
    <path
      className="illustration_secondary"
      d="M95 84c-9-6-9-16-6-22 7 5 10 13 6 22zm0 0c0-9 5-14 13-15 0 9-5 15-13 15z"
    />
    <path className="illustration_primary" d="M87 82h16l-2 14H89z" />
    <path className="illustration_primary-lighter" d="M-200 96h520v200h-520z" />
  </Picture>
)
