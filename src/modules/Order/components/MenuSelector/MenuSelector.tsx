/*
 * Lists the menus of a day as tiles that lead to their products. The fetched menus become tiles,
 * the tiles feed the day filter, and both go to the list page, which also gets the fetch state
 * itself. The chosen filtering is kept by the owner: it comes in as a prop and goes back through
 * the handler.
 */
import { type ReactNode, useMemo } from 'react'
import { TableIllustration } from '@/components/atoms/Illustrations/TableIllustration'
import { createDayFilter } from '@/components/organisms/Filters/createDayFilter'
import type { Filtering } from '@/components/organisms/Filters/Filtering'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { getProductsPath } from '../../helpers/getProductsPath'
import type { MenuSelectorItem } from '../../types/MenuSelectorItem'
import type { ModuleContext } from '../../types/ModuleContext'
import { FacilityPicture } from '../FacilityPicture/FacilityPicture'
import { MenuTags } from './MenuTags'

interface MenuSelectorProps {
  /** Those of the chosen day. */
  menus: Fetched<MenuSelectorItem[]>
  filtering: Filtering
  handleFilteringChange: (filtering: Filtering) => void
  context: ModuleContext
  /** What has to be said first. */
  notices: ReactNode
}

/**
 * The date is no part of a tile, but the tiles are also the items that the day filter is given.
 */
interface ListedMenu extends TileItem {
  date: string
}

/** The menu's own picture, or that of its restaurant. */
const MenuPicture = ({ menu, facility }: MenuSelectorItem) => (
  <FacilityPicture facility={facility} image={menu.logoUrl} />
)

const View = ({
  menus,
  filtering,
  handleFilteringChange,
  context,
  notices,
  label,
}: MenuSelectorProps & LangProps<'Order', 'MenuSelector'>) => {
  const { data } = menus
  // The id joins both ids, so facility 12 with menu 5 gives "12_5", and a menu id that occurs at
  // two facilities still gives two different tiles. Until there is data the tiles stay undefined,
  // which differs from an empty list.
  const tiles = useMemo(
    () =>
      data?.map(
        (item): ListedMenu => ({
          id: `${item.facility.id}_${item.menu.id}`,
          date: item.menu.date,
          title: item.facility.title,
          description: item.menu.name,
          addendum: <MenuTags menu={item.menu} />,
          imgElement: <MenuPicture {...item} />,
          linkPath: getProductsPath(context, item.menu),
        }),
      ),
    [data, context],
  )
  // The filter needs a list even before there is data, hence the empty one. It is built again
  // whenever the tiles or the filtering change.
  const filter = useMemo(
    () => ({
      filters: [
        createDayFilter({
          id: 'filter_date',
          name: label('Ref: filter label: date', capitalize),
          today: label('Ref: today', capitalize),
          tomorrow: label('Ref: tomorrow', capitalize),
          items: tiles ?? [],
        }),
      ],
      initialFiltering: filtering,
      handleFilteringChange,
    }),
    [tiles, filtering, handleFilteringChange, label],
  )
  // The search looks at the title alone, which is the restaurant's name; the name of the menu is
  // in the description and is not found.
  return (
    <ListPage
      title={label('Ref: Menu Page title')}
      hasBackLink={false}
      fetched={menus}
      items={tiles}
      search={{
        searchableKeys: ['title'],
        placeholder: label('Ref: Search products list'),
      }}
      filter={filter}
      hideFilterTitle
      listTopContent={notices}
      aside={
        <Column.Complementary>
          <TableIllustration />
        </Column.Complementary>
      }
    />
  )
}

/** Who cooks on a day, and for which meals. */
export const MenuSelector = withLang(['MenuSelector'])(View)
