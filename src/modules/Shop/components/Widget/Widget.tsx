/*
 * Shows those facilities that sell something as a carousel, each linked to its menu.
 */
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { getMenuPath } from '@/helpers/modules/paths/getMenuPath'
import { FacilitiesCarousel } from '@/modules/Facilities/context/FacilitiesCarousel'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { moduleId, pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { isSeller } from '../../helpers/isSeller'

interface WidgetProps extends LangProps<'Shop', 'Widget'> {
  facilities?: Fetched<Facility[]>
}

/**
 * The optional chaining matters while facilities are not there yet: the carousel then gets
 * undefined rather than an empty list, and hasFailed is false. It can so tell waiting from having
 * nothing to show, for which emptyText is meant.
 */
const View = ({ facilities, label }: WidgetProps) => (
  <FacilitiesCarousel
    id={`carousel_${moduleId}`}
    title={label('Ref: Carousel title')}
    linkPath={pagePaths.Module}
    facilities={facilities?.data?.filter(isSeller)}
    hasFailed={facilities?.hasFailed === true}
    getPath={({ id: facilityId }) => getMenuPath({ facilityId })}
    emptyText={label('No info yet, come back later')}
    label={label}
  />
)

export const Widget = withLang(['Widget'])(View)
