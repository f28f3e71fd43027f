import { Picture, type PictureProps } from './Picture'

/** A house with an awning and a door: any place of the site. */
export const FacilityPlaceholderPicture = (props: PictureProps) => (
  <Picture {...props}>
    <circle className="illustration_tertiary" cx="92" cy="34" r="17" />
    <path
      className="illustration_primary-lighter"
      d="M-200 80c70-40 120-30 160-14 40 10 60-20 100-20s70 20 110 18 100-20 150 16v60h-520z"
    />
    <path className="illustration_white" d="M24 34a4 4 0 0 1 4-4h64a4 4 0 0 1 4 4v68H24z" />
    <path className="illustration_primary" d="M64 66h22v36H64z" />
    <circle className="illustration_tertiary" cx="69" cy="85" r="2" />
    <path className="illustration_background" d="M34 66h22v20H34z" />
    <path
      className="illustration_secondary"
      d="M45 86c-8-3-9-9-7-14 7 3 10 8 7 14zm0 0c0-6 3-10 9-10 0 6-4 10-9 10z"
    />
    <path className="illustration_primary-lighter" d="M32 86h26v4H32z" />
    <path
      className="illustration_primary"
      d="M20 42h20v10a10 10 0 0 1-20 0zm40 0h20v10a10 10 0 0 1-20 0z"
    />
    <path
      className="illustration_secondary"
      d="M40 42h20v10a10 10 0 0 1-20 0zm40 0h20v10a10 10 0 0 1-20 0zM-200 102h520v200h-520z"
    />
  </Picture>
)
