/*
 * Turns a site's suppliers into markers with a tile each, and hands them to the shared map. The
 * tile links to the supplier's details by the id that the details page searches for.
 */
import { MapWithMarkerDetails } from '@/components/organisms/MapWithMarkerDetails/MapWithMarkerDetails'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config'
import { getSupplierAddress } from '../../helpers/getSupplierAddress'
import { getSupplierId } from '../../helpers/getSupplierId'
import { toMarker } from '../../helpers/toMarker'
import type { SupplierItem, SupplierMap } from '../../types/SupplierMap'

type SuppliersMapProps = SupplierMap & Pick<LangProps<'Suppliers', 'SuppliersList'>, 'label'>

/**
 * What remains after taking out the suppliers and the label is the middle of the map, so a new
 * field in SupplierMap would end up in the center too.
 */
export const SuppliersMap = ({ suppliers, label, ...center }: SuppliersMapProps) => {
  const toPlace = (supplier: SupplierItem) => {
    const id = getSupplierId(supplier)
    const data = {
      id,
      title: supplier.name,
      description: getSupplierAddress(supplier),
      addendum: label('Ref: Supplier details'),
      imgInfo: supplier.iconUrl ? { src: supplier.iconUrl, alt: '' } : undefined,
      linkPath: fillPath(pagePaths.SupplierDetails, { id }),
    }
    // The id is in the marker as well as in its tile's data.
    return { ...toMarker(supplier), id, data }
  }
  return (
    <MapWithMarkerDetails
      label={label}
      center={center}
      milesToShowOnMap={20}
      markers={suppliers.map(toPlace)}
    />
  )
}
