import type { ReactNode } from 'react'
import type { CardTileProps } from '../CardTile/CardTile'
import type { TileVariant } from '../Tile/TileVariant'
import { EndOfList } from './EndOfList'
import styles from './FlatList.module.css'
import { TileGroup } from './TileGroup'
import type { TileItem } from './types'
import { useShownCount } from './useShownCount'

export interface FlatListProps<Item extends TileItem> {
  items: Item[]
  /** Draws an entry, usually as a `Tile`, in place of the card tile. */
  itemRenderer?: (item: Item) => ReactNode
  tileVariant?: TileVariant
  tilesStyle?: CardTileProps['type']
  longTileTextVisible?: boolean
  /** Side by side where the window has room for it. */
  twoTilesColumns?: boolean
  /** So many entries are shown at first, and more as one reads on; 0 for all. */
  displayedItemsNum?: number
  /** What was searched and filtered: with another selection the list starts anew. */
  selection?: string
}

interface PlacedListProps<Item extends TileItem> extends FlatListProps<Item> {
  /** Tells the lists of a page apart. */
  name?: string
}

/**
 * The browser skips the groups that are off the screen: with single tiles that costs more than it
 * saves, and large ones hold up the scrolling when they come. Full rows of two or three.
 */
const groupSize = 6

export const FlatList = <Item extends TileItem>({
  items,
  displayedItemsNum = 0,
  selection,
  name,
  ...settings
}: PlacedListProps<Item>) => {
  const { count, showMore } = useShownCount(displayedItemsNum, selection, name)
  const shown = count ? items.slice(0, count) : items
  return (
    <div className={styles.list}>
      {Array.from({ length: Math.ceil(shown.length / groupSize) }, (_, group) => (
        <TileGroup
          key={group}
          name={`${name} ${group}`}
          items={shown.slice(group * groupSize, (group + 1) * groupSize)}
          {...settings}
        />
      ))}
      {shown.length < items.length && <EndOfList key={count} onReach={showMore} />}
    </div>
  )
}
