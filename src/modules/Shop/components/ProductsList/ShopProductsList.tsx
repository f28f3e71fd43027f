/*
 * Turns the menu of one facility for one day and meal into a list page with filters, search, a
 * facility switch and a basket button. The menu's dishes become tiles, which then feed both the
 * filters and the category sections. The choices of the user are not kept here: they go up through
 * onSettingsChange and come back as settings. The cart is only read for the basket button, while
 * the quantity setter in a tile's corner changes it through its own container.
 */
import { type ReactNode, useMemo } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { EatInIllustration } from '@/components/atoms/Illustrations/EatInIllustration'
import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { buildCategorySections } from '@/components/organisms/TilesList/buildCategorySections'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getPrice } from '@/helpers/prices/getPrice'
import { getFacilityType } from '@/modules/Facilities/api/getFacilityType'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { FacilityType } from '@/modules/Facilities/types/FacilityType'
import { type Moment, pagePaths } from '../../config'
import { MenuItemQtySetterContainer } from '../../containers/MenuItemQtySetterContainer'
import { withLang } from '../../context/withLang'
import { getFilters } from '../../helpers/getFilters'
import { getLinesPrice } from '../../helpers/getLinesPrice'
import { getProductPath } from '../../helpers/getProductPath'
import { isSeller } from '../../helpers/isSeller'
import type { ShopCart } from '../../types/ShopCart'
import type { ShopMenu } from '../../types/ShopMenu'
import { FacilityTile } from './FacilityTile'

interface ShopProductsListProps extends ListSettingsProps, LangProps<'Shop', 'ProductsList'> {
  /** Those that can be chosen. */
  facilities: Facility[]
  /** The shown one; absent at a site without any. */
  facility: Facility | undefined
  /**
   * The day shown. It is preselected in the date filter whatever the saved filtering says.
   */
  strDate: string
  moments: Moment[]
  /**
   * Without one, no meal is preselected and a choice in the saved filtering stands.
   */
  moment: Moment | undefined
  /**
   * The whole fetched offering, from which the page tells whether it is loading or has failed; the
   * tiles come from menu alone.
   */
  offering: Fetched<ShopMenu[]>
  /** What there is for the shown meal. */
  menu: ShopMenu | undefined
  /**
   * May hold lines with a quantity of 0, which must not count in the basket.
   */
  cart: ShopCart
  currency?: string
  notice?: ReactNode
}

/**
 * The category stays on the tile because the sections are built from it below. It may be empty.
 */
interface ListedProduct extends TileItem {
  date: string
  category: string
}

/**
 * This and config stand outside the component, so that they remain the same objects from one
 * render to the next.
 */
const searchableKeys = ['title'] as const
const config = {
  displayedItemsNum: 0,
  collapsibleSections: true,
  singleExpandedSection: true,
  disableInfiniteScroll: true,
}

const View = ({
  facilities,
  facility,
  strDate,
  moments,
  moment,
  offering,
  menu,
  cart,
  currency,
  notice,
  settings: { searchString, filtering },
  onSettingsChange,
  label,
  languageCode,
}: ShopProductsListProps) => {
  // Undefined without a facility, which leads to an empty list just as a facility that is no
  // seller does, even if a menu is there.
  const canOrder = facility && isSeller(facility)
  // Independent of canOrder: a facility of the type FoodRetail gets no basket button, though its
  // dishes may still be listed.
  const hasBasket = facility && getFacilityType(facility) !== FacilityType.FoodRetail
  // Memoized because the filter below depends on its identity: a new array at each render would
  // rebuild that as well. A dish that can't be ordered keeps its tile and its link, but has no
  // quantity setter.
  const items = useMemo(
    () =>
      (canOrder && menu ? menu.items : []).map(
        (item): ListedProduct => ({
          id: item.id,
          title: item.name,
          description: item.description,
          addendum: getPrice(item.consumerPrice, languageCode, currency),
          imgElement: <DishPicture address={item.thumbnailUrl} />,
          linkPath: getProductPath('menuItem', item.id),
          cornerAction: item.isOrderable
            ? { element: <MenuItemQtySetterContainer menuItem={item} /> }
            : undefined,
          date: item.strDate,
          category: item.category,
        }),
      ),
    [canOrder, menu, languageCode, currency],
  )
  // The order of the spreads matters: date and meal come after the saved filtering, so the ones
  // really shown win. If lunch is saved but dinner is shown, dinner is what is marked.
  const filter = useMemo(
    () => ({
      filters: getFilters({ items, moments, label }),
      initialFiltering: {
        ...filtering,
        filter_date: { [strDate]: true },
        ...(moment && { filter_moment: { [moment]: true } }),
      },
      // Replaces the filtering as a whole, so next has to carry the unchanged filters too.
      handleFilteringChange: (next: Filtering) => onSettingsChange({ filtering: next }),
    }),
    [items, moments, label, filtering, strDate, moment, onSettingsChange],
  )
  // Only the first selected category counts. If no dish has it, for instance after a change to
  // another facility, ofCategory is empty and the sections fall back to all dishes instead of an
  // empty page.
  const [category] = getSelectedValues(filtering ?? {}, 'filter_category')
  const ofCategory = items.filter(item => item.category === category)
  // Lines counted down to 0 are left out here, so that neither count nor total sees them.
  const ordered = cart.items.filter(({ qty }) => qty > 0)
  // Counts portions, not lines: two soups and one salad give 3.
  const count = ordered.reduce((sum, { qty }) => sum + qty, 0)
  const total = getLinesPrice(ordered)

  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      fetched={offering}
      items={items}
      sections={buildCategorySections(
        ofCategory.length > 0 ? ofCategory : items,
        name => name || label('category: special'),
      )}
      config={config}
      search={{
        searchableKeys,
        searchString,
        placeholder: label('Ref: Search products list'),
        // Hands on only the part that has changed, as the filter and the facility tile do, so the
        // receiver has to merge it with the other settings.
        handleSearchChange: text => onSettingsChange({ searchString: text }),
        below: (
          <>
            {notice}
            {facility?.menuNote && <p className="highlight">{facility.menuNote}</p>}
          </>
        ),
      }}
      filter={filter}
      hideFilterTitle
      listTopContent={
        facility && (
          <FacilityTile
            facility={facility}
            facilities={facilities}
            onChange={id =>
              onSettingsChange({ filtering: { ...filtering, filter_facility: { [id]: true } } })
            }
          />
        )
      }
      aside={
        <Column.Complementary>
          <EatInIllustration />
        </Column.Complementary>
      }
      actions={
        hasBasket &&
        count > 0 && (
          <ActionsBar>
            <Button
              affix={`${count}`}
              suffix={getPrice(total, languageCode, currency)}
              onClick={() => appHistory.push(pagePaths.Cart)}
            >
              {label('Basket')}
            </Button>
          </ActionsBar>
        )
      }
    />
  )
}

/** What a facility sells for one meal, to be ordered ahead. */
export const ShopProductsList = withLang(['ProductsList'])(View)
