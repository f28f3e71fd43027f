/*
 * Shows the facility whose offering is on display as a card, with a link to its own page and, if
 * there is another to choose, a way to switch. The switch opens a filter dialog, whose open state
 * is the only state kept here. A choice leaves through onChange as an id. The tile itself shows
 * the new facility only when the parent passes it down.
 */
import { useState } from 'react'
import { ChevronDownIcon } from '@/components/atoms/Icons/ChevronDownIcon'
import { Link } from '@/components/atoms/Link/Link'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { CardTile } from '@/components/organisms/CardTile/CardTile'
import { FilterDialog } from '@/components/organisms/Filters/FilterDialog'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { getFacilityType } from '@/modules/Facilities/api/getFacilityType'
import { pagePaths as facilityPaths } from '@/modules/Facilities/config'
import { FacilityTypePicture } from '@/modules/Facilities/context/FacilityTypePicture'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { withLang } from '../../context/withLang'

interface FacilityTileProps extends LangProps<'Shop', 'ProductsList'> {
  facility: Facility
  /** Those that can be chosen instead. */
  facilities: Facility[]
  onChange: (id: string) => void
}

const View = ({ facility, facilities, onChange, label }: FacilityTileProps) => {
  const [isOpen, setIsOpen] = useState(false)
  const { id, title, images } = facility
  const picture = <FacilityTypePicture type={getFacilityType(facility)} />
  // Its id must be the same as the key in the dialog's filtering below, or the facility shown now
  // would not be marked as chosen.
  const filter = {
    id: 'filter_facility',
    name: label('Facilities'),
    options: facilities.map(({ id, title }) => ({ value: id, label: title })),
    // Nothing is narrowed by this filter: the choice takes effect through handleChange, so there
    // are no items to return.
    apply: () => [],
  }
  // Offered only if the list has a facility with another id: for a list of just the one shown, the
  // card gets no highlighted action.
  const change = {
    element: (
      <>
        <ChevronDownIcon />
        {label('switch', capitalize)}
      </>
    ),
    action: () => setIsOpen(true),
  }
  return (
    <>
      <CardTile
        title={title}
        imgElement={<StoredImage id={images?.[0]} fallback={picture} />}
        addendum={
          <Link to={fillPath(facilityPaths.FacilityDetails, { id })} className="link">
            {label('see facility info', capitalize)}
          </Link>
        }
        highlightedActions={facilities.some(other => other.id !== id) ? [change] : undefined}
      />
      <FilterDialog
        filter={filter}
        filtering={{ filter_facility: { [id]: true } }}
        isOpen={isOpen}
        onDismiss={() => setIsOpen(false)}
        handleChange={(_, value) => onChange(value)}
      />
    </>
  )
}

/** Whose offering is shown, and the way to another one. */
export const FacilityTile = withLang(['ProductsList'])(View)
