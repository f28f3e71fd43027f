import { FlatList, type FlatListProps } from './FlatList'
import { SectionedList } from './SectionedList'
import type { ListPageSection, TileItem, TilesListConfig } from './types'
import { useFirstScreen } from './useFirstScreen'

export interface TilesListProps<Item extends TileItem> extends FlatListProps<Item> {
  sections?: ListPageSection<Item>[]
  config?: TilesListConfig
}

/** Tiles one below the other, or in titled sections. */
export const TilesList = <Item extends TileItem>({
  sections = [],
  config = {},
  ...list
}: TilesListProps<Item>) => {
  const firstScreen = useFirstScreen()
  if (!sections.length) return <FlatList {...list} firstScreen={firstScreen} />
  // What the user opened and closed is forgotten only with other titles.
  const titles = JSON.stringify(sections.map(({ title }) => title))
  return (
    <SectionedList
      key={titles}
      titles={titles}
      sections={sections}
      config={config}
      {...list}
      firstScreen={firstScreen}
    />
  )
}
