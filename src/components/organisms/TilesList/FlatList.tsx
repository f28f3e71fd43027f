import clsx from 'clsx'
import type { ReactNode } from 'react'
import type { CardTileProps } from '../CardTile/CardTile'
import type { TileVariant } from '../Tile/TileVariant'
import { EndOfList } from './EndOfList'
import styles from './FlatList.module.css'
import { split } from './split'
import { groupSize, TileBlock } from './TileBlock'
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
  /** So many entries are wanted yet, if not all. */
  firstScreen?: number
}

interface PlacedListProps<Item extends TileItem> extends FlatListProps<Item> {
  /** Tells the lists of a page apart. */
  name?: string
}

/** Ten groups: looking at hundreds of them in every frame would take longer than drawing them. */
const blockSize = 10 * groupSize

export const FlatList = <Item extends TileItem>({
  items,
  displayedItemsNum = 0,
  selection,
  firstScreen,
  name,
  ...settings
}: PlacedListProps<Item>) => {
  const { count, showMore } = useShownCount(displayedItemsNum, selection, name)
  const shown = items.slice(0, Math.min(firstScreen ?? Infinity, count || Infinity))
  return (
    <div className={clsx(styles.list, settings.itemRenderer && styles.stacks)}>
      {split(shown, blockSize).map((block, index) => (
        <TileBlock key={index} name={`${name} ${index}`} items={block} {...settings} />
      ))}
      {!firstScreen && shown.length < items.length && <EndOfList key={count} onReach={showMore} />}
    </div>
  )
}
