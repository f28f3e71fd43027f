/*
 * Shows the facilities that cook as a carousel in which each one leads to its own menu. It only
 * presents: the facilities and the failure come from outside, and the shared carousel does the
 * drawing.
 */
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { FacilitiesCarousel } from '@/modules/Facilities/context/FacilitiesCarousel'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { moduleId, pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

interface WidgetProps extends LangProps<'Menus', 'Widget'> {
  /** Absent until they are known. */
  facilities: Facility[] | undefined
  /**
   * Tells a failed request from one that is still under way, as the facilities can be absent in
   * both cases.
   */
  hasFailed: boolean
}

const View = ({ facilities, hasFailed, label }: WidgetProps) => (
  <FacilitiesCarousel
    id={`carousel_${moduleId}`}
    title={label('Ref: Carousel title')}
    linkPath={pagePaths.Module}
    facilities={facilities}
    hasFailed={hasFailed}
    getPath={({ id }) => fillPath(pagePaths.ProductsList, { facilityId: id })}
    emptyText={label('No info yet, come back later')}
    label={label}
  />
)

export const Widget = withLang(['Widget'])(View)
