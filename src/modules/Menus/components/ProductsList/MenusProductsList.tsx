/*
 * Shows a facility's menu for one day, narrowed first to a meal and then, if possible, to a
 * category. The caller owns the day and the filtering; the view derives everything else from them
 * and reports changes through handleFilteringChange. The first menu becomes a flat list of items,
 * the wanted meal is checked against the meals of that day, and the remaining dishes are grouped
 * into sections. A choice that doesn't fit the day is replaced for display.
 */
import { useMemo, useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { InformationFilledIcon } from '@/components/atoms/Icons/InformationFilledIcon'
import { EatInIllustration } from '@/components/atoms/Illustrations/EatInIllustration'
import { smallScreen } from '@/components/hooks/isSmallScreen'
import { useMediaQuery } from '@/components/hooks/useMediaQuery'
import { MenuHeader } from '@/components/molecules/MenuHeader/MenuHeader'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { buildCategorySections } from '@/components/organisms/TilesList/buildCategorySections'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { FacilityDetailsModal } from '@/modules/Facilities/context/FacilityDetailsModal'
import type { Facility } from '@/modules/Facilities/types/Facility'
import type { FacilityMenu } from '@/modules/Shop/types/FacilityMenu'
import { withLang } from '../../context/withLang'
import { getFilters } from '../../helpers/getFilters'
import { getMoment } from '../../helpers/getMoment'
import { mapToListModel } from '../../helpers/mapToListModel'

interface MenusProductsListProps extends LangProps<'Menus', 'ProductsList'> {
  facility: Facility
  date: string
  /** The first one counts; there is none on a day on which nobody cooks. */
  menus: Fetched<FacilityMenu[]>
  currency?: string
  /**
   * Held by the caller. The view keeps no copy, so a change shows only once the caller passes it
   * back.
   */
  filtering: Filtering
  handleFilteringChange: (filtering: Filtering) => void
}

const searchableKeys = ['title'] as const
/**
 * Outside the component, so that each render passes the same object. At most one section is
 * expanded at a time.
 */
const config = {
  displayedItemsNum: 0,
  collapsibleSections: true,
  singleExpandedSection: true,
  disableInfiniteScroll: true,
}

const View = ({
  facility,
  date,
  menus,
  currency,
  filtering,
  handleFilteringChange,
  label,
  languageCode,
}: MenusProductsListProps) => {
  const isSmallScreen = useMediaQuery(smallScreen)
  const [isDetailsOpen, setIsDetailsOpen] = useState(false)
  // Undefined while the menus are loading as well as on a day without any. Items and moments are
  // then empty, and moment is undefined.
  const menu = menus.data?.[0]
  // Holds the dishes of the whole day, over all its meals; the cut to one meal comes later.
  const items = useMemo(
    () =>
      menu ? mapToListModel(menu, { facilityId: facility.id, date, languageCode, currency }) : [],
    [menu, facility.id, date, languageCode, currency],
  )
  // A Set keeps the order of first appearance, so the meals stand as in the menu, and two dayparts
  // with the same moment give one entry. Without a menu it gets undefined and is empty.
  const moments = useMemo(() => [...new Set(menu?.dayparts.map(getMoment))], [menu])
  const [wanted = ''] = getSelectedValues(filtering, 'filter_moment')
  // The wanted meal may stem from another day. If Dinner is wanted where there is only breakfast
  // and lunch, the first of these is shown.
  const moment = moments.includes(wanted) ? wanted : moments[0]
  const offered = useMemo(() => items.filter(item => item.moment === moment), [items, moment])

  // The day and the meal come after the spread, so the filters show what is really on the page and
  // not an outdated choice. Without a meal, the entry in filtering is left as it is.
  const filter = useMemo(
    () => ({
      filters: getFilters({ items, moments, offered, isSmallScreen, label }),
      initialFiltering: {
        ...filtering,
        filter_date: { [date]: true },
        ...(moment !== undefined && { filter_moment: { [moment]: true } }),
      },
      handleFilteringChange,
    }),
    [items, moments, offered, isSmallScreen, label, filtering, date, moment, handleFilteringChange],
  )
  const [category] = getSelectedValues(filtering, 'filter_category')
  // Empty if the category doesn't occur in this meal. With Salads chosen at lunch and only Soups
  // at dinner, the sections are then built from all dishes of the dinner.
  const ofCategory = offered.filter(item => item.category === category)

  const details = label('Ref: Facility details')

  // ListPage gets the dishes of the whole day as items, but sections only for the meal and
  // category shown.
  return (
    <ListPage
      title={label('Ref: Page title')}
      fetched={menus}
      items={items}
      // What is the only one is open.
      sections={buildCategorySections(ofCategory.length > 0 ? ofCategory : offered)}
      config={config}
      search={{
        searchableKeys,
        placeholder: label('Ref: Search products list'),
        below: facility.menuNote && <p className="bodySDefault">{facility.menuNote}</p>,
      }}
      filter={filter}
      hideFilterTitle
      listTopContent={
        <MenuHeader title={facility.title} date={date}>
          <Button
            size={ButtonSize.SMALL}
            look={ButtonLook.TERTIARY}
            affix={InformationFilledIcon}
            aria-label={details}
            aria-haspopup="dialog"
            onClick={() => setIsDetailsOpen(true)}
          >
            {!isSmallScreen && details}
          </Button>
        </MenuHeader>
      }
      aside={
        <Column.Complementary>
          <EatInIllustration />
        </Column.Complementary>
      }
    >
      <FacilityDetailsModal
        title={details}
        isOpen={isDetailsOpen}
        onDismiss={() => setIsDetailsOpen(false)}
        facility={facility}
        label={label}
      />
    </ListPage>
  )
}

/** What a facility cooks on a day, meal by meal. */
export const MenusProductsList = withLang(['ProductsList'])(View)
