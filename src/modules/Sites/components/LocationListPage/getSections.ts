import type { ListPageSection } from '@/components/organisms/TilesList/types'
import type { Label } from '@/helpers/languages/types'
import type { Site } from '@/modules/Core/types/Site'

interface Options<Item> {
  items: Item[]
  /** The last one first. */
  visited: Site[]
  isSearching: boolean
  label: Label<'Search results' | 'Recently visited' | 'All other sites'>
}

/**
 * What was found, or else the sites that the user knows already before all others. Where there are
 * no others, nothing needs a heading.
 */
export const getSections = <Item extends { id: string }>({
  items: allItems,
  visited,
  isSearching,
  label,
}: Options<Item>): ListPageSection<Item>[] => {
  if (isSearching) return [{ title: label('Search results'), filter: items => items }]
  const isVisited = ({ id }: Item) => visited.some(site => site.id === id)
  if (!allItems.some(isVisited) || allItems.every(isVisited)) return []
  return [
    {
      title: label('Recently visited'),
      filter: items => visited.flatMap(({ id }) => items.filter(item => item.id === id)),
    },
    {
      title: label('All other sites'),
      filter: items => items.filter(item => !isVisited(item)),
    },
  ]
}
