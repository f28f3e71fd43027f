import type { ListPageSection } from '@/components/organisms/TilesList/types'
import type { Label } from '@/helpers/languages/types'
import type { Site } from '@/modules/Core/types/Site'

interface Options {
  /** The last one first. */
  visited: Site[]
  isSearching: boolean
  label: Label<'Search results' | 'Recently visited' | 'All other sites'>
}

/** What was found, or else the sites that the user knows already before all others. */
export const getSections = <Item extends { id: string }>({
  visited,
  isSearching,
  label,
}: Options): ListPageSection<Item>[] => {
  if (isSearching) return [{ title: label('Search results'), filter: items => items }]
  const isVisited = ({ id }: Item) => visited.some(site => site.id === id)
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
