/*
 * Lists the facilities that cook at the site, each as a tile that leads to its menu. A button in
 * the tile opens a dialog with the facility's details instead, driven by two pieces of local
 * state: which facility was chosen and whether the dialog is open. Loading and failure are left to
 * ListPage, which gets the fetched state whole.
 */
import { useState } from 'react'
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { TableIllustration } from '@/components/atoms/Illustrations/TableIllustration'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { getFacilityType } from '@/modules/Facilities/api/getFacilityType'
import { FacilityDetailsModal } from '@/modules/Facilities/context/FacilityDetailsModal'
import { FacilityTypePicture } from '@/modules/Facilities/context/FacilityTypePicture'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

interface FoodFacilitiesListProps extends LangProps<'Menus', 'FoodFacilitiesList'> {
  foodFacilities: Fetched<Facility[]>
}

const View = ({ foodFacilities, label }: FoodFacilitiesListProps) => {
  // Stays set when the dialog closes, as only isOpen goes back to false. The dialog thus stays
  // mounted with its facility and is told to close by its prop.
  const [selected, setSelected] = useState<Facility>()
  const [isOpen, setIsOpen] = useState(false)
  const showDetails = (facility: Facility) => {
    setSelected(facility)
    setIsOpen(true)
  }
  // Used as the callback of map, it makes one tile per facility. The details button is an addendum
  // beside the tile's own link, since it opens a dialog and doesn't navigate.
  const toItem = (facility: Facility): TileItem => {
    const { id, title, images } = facility
    // A facility with id 2 gets /shop/2/products.
    const linkPath = fillPath(pagePaths.ProductsList, { facilityId: id })
    // Takes the place of the photo when the facility has no images or an empty list of them.
    const picture = <FacilityTypePicture type={getFacilityType(facility)} />
    return {
      id,
      title,
      imgElement: <StoredImage id={images?.[0]} fallback={picture} />,
      linkPath,
      addendum: (
        <button
          type="button"
          aria-haspopup="dialog"
          className="link"
          onClick={() => showDetails(facility)}
        >
          {label('Ref: View details')}
        </button>
      ),
      highlightedActions: [{ element: <ArrowRightIcon /> }],
    }
  }

  // Until the data is there, items is undefined and not an empty list, so the two cases can be
  // told apart. The dialog needs a facility and is therefore rendered only after the first choice.
  return (
    <ListPage
      title={label('Ref: Menu Page title')}
      hasBackLink={false}
      fetched={foodFacilities}
      items={foodFacilities.data?.map(toItem)}
      search={{ searchableKeys: ['title'] }}
      aside={
        <Column.Complementary>
          <TableIllustration />
        </Column.Complementary>
      }
    >
      {selected && (
        <FacilityDetailsModal
          title={label('Ref: Facility details')}
          isOpen={isOpen}
          onDismiss={() => setIsOpen(false)}
          facility={selected}
          label={label}
        />
      )}
    </ListPage>
  )
}

/** Who cooks at the site. */
export const FoodFacilitiesList = withLang(['FoodFacilitiesList'])(View)
