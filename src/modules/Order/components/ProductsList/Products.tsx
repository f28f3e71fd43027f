/*
 * Shows the dishes of one menu together with the search bar, the filters and the buttons above
 * them. useProducts holds the search and the choices and gives the dishes found; useFilters stands
 * between it and the controls, so a tap goes through handleFilterChange to handleFilteringChange
 * and comes back as a new list. That list is drawn as a deferred value, which lets React show the
 * controls' new state first.
 */
import { type ReactNode, useCallback, useDeferredValue } from 'react'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { InfoMessage } from '@/components/atoms/InfoMessage/InfoMessage'
import { ShowMore } from '@/components/molecules/ShowMore/ShowMore'
import { SecondaryActions } from '@/components/organisms/ActionsBar/SecondaryActions'
import { countActiveModalFilters } from '@/components/organisms/Filters/countActiveModalFilters'
import { Filter } from '@/components/organisms/Filters/Filter'
import { FiltersModalButton } from '@/components/organisms/Filters/FiltersModalButton'
import { useFilters } from '@/components/organisms/Filters/useFilters'
import { SearchBar } from '@/components/organisms/SearchBar/SearchBar'
import { TileVariant } from '@/components/organisms/Tile/TileVariant'
import { InfiniteTilesList } from '@/components/organisms/TilesList/InfiniteTilesList'
import type { LangProps } from '@/helpers/languages/types'
import { ProductTileContainer } from '../../containers/ProductTileContainer'
import { useModuleContext } from '../../containers/useModuleContext'
import { withLang } from '../../context/withLang'
import { buildSections } from '../../helpers/buildSections'
import { getProductPath } from '../../helpers/getProductPath'
import type { OrderAllergen } from '../../types/MenuAllergen'
import type { OrderMenu } from '../../types/OrderMenu'
import type { ProductListItem } from '../../types/ProductListItem'
import { useProducts } from './useProducts'

interface ProductsProps {
  menu: OrderMenu
  allergens: OrderAllergen[]
  /** Buttons that stand beside that of the filters: two at most. */
  actions: ReactNode[]
  /** Where things are scanned. */
  openScanner?: () => void
}

/** Of each category; the rest of a long one comes as one reads on. */
const config = { collapsibleSections: false, displayedItemsNum: 12 }

const View = ({
  menu,
  allergens,
  actions,
  openScanner,
  label,
  languageCode,
}: ProductsProps & LangProps<'Order', 'ProductsList'>) => {
  const context = useModuleContext()
  // Runs before useFilters, which needs its filter definitions, its filtering and its handler.
  const products = useProducts({ menu, allergens, label })
  const { found, filters, searchString } = products
  // There are two filterings from here on. The one taken out here belongs to the controls and is
  // what they draw, while products.filtering is what the dishes were filtered by; the count and
  // the selection of the list use the latter.
  const { filtering, visibleFilters, modalFilters, handleFilterChange, ...dialog } = useFilters({
    filters,
    filtering: products.filtering,
    handleChange: products.handleFilteringChange,
  })
  const selectedNum = countActiveModalFilters(modalFilters, products.filtering)
  // The id has to be one that getFilters gives out. If it isn't among the visible filters, the
  // result is undefined and React draws nothing in its place.
  const showFilter = (id: string) => {
    const filter = visibleFilters.find(visible => visible.id === id)
    return (
      filter && (
        <Filter
          filter={filter}
          filtering={filtering}
          label={label}
          languageCode={languageCode}
          handleChange={handleFilterChange}
        />
      )
    )
  }

  // Stays the same function until the context, the menu or the scanner changes, so typing in the
  // search bar alone doesn't hand the list a new renderer.
  const showTile = useCallback(
    (product: ProductListItem) => (
      <ProductTileContainer
        menu={menu}
        linkPath={getProductPath(context, menu, product.menuItemId)}
        product={product}
        openScanner={openScanner}
      />
    ),
    [context, menu, openScanner],
  )
  // False when nothing is found, which is what lets the message take over further down. The
  // sections are built from the dishes found, so a category without a match gets none. The
  // selection is a string so that it compares by value: the same search and filters give the same
  // text even when the objects behind them are new.
  const list = found.length > 0 && (
    <InfiniteTilesList
      items={found}
      sections={buildSections(found)}
      config={config}
      itemRenderer={showTile}
      tileVariant={TileVariant.BIG}
      selection={JSON.stringify([searchString, products.filtering])}
    />
  )

  // The useDeferredValue inside this JSX is a hook like those above, so no early return may come
  // before this point: React needs the same hooks in the same order on every render. The message
  // for an empty result is deferred along with the list, as it depends on the deferred value.
  return (
    <>
      <SecondaryActions>
        {[
          ...actions,
          <FiltersModalButton
            key="filters"
            look={ButtonLook.TERTIARY}
            label={label('Filters')}
            srOnlyLabel={label('{selectedNum} active filters', { replace: { selectedNum } })}
            selectedNum={selectedNum}
            filters={modalFilters}
            filtering={filtering}
            handleFilteringChange={handleFilterChange}
            onCommitFilter={dialog.onCommitFilter}
            onDismissModal={dialog.onDismissModal}
            onResetModalFilters={dialog.resetModalFilters}
          />,
        ]}
      </SecondaryActions>
      {menu.message && <ShowMore text={menu.message} label={label} />}
      {showFilter('filter_moment')}
      <SearchBar
        withCardWrapper
        collapsible
        placeholder={label('Ref: Search products list')}
        searchString={searchString}
        handleChange={products.handleSearchChange}
        // Whoever looks for a dish looks for it everywhere.
        onOpenSearchBar={() => dialog.resetFilterById('filter_category')}
        right={showFilter('filter_category')}
      />
      {/* Typing, and the filters' own answer to a tap, never wait for the list. */}
      {useDeferredValue(list) || (
        // In view also above the keyboard of a phone.
        <InfoMessage title={label('Your selection did not return any result.')} />
      )}
    </>
  )
}

/** What one can eat of a menu, and what it is searched and filtered with. */
export const Products = withLang(['ProductsList'])(View)
