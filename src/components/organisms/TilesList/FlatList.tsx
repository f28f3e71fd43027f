import type { ReactNode } from 'react'
import type { CardTileProps } from '../CardTile/CardTile'
import type { TileVariant } from '../Tile/TileVariant'
import { TileGroup } from './TileGroup'
import type { TileItem } from './types'

export interface FlatListProps<Item extends TileItem> {
  items: Item[]
  /** Draws an entry, usually as a `Tile`, in place of the card tile. */
  itemRenderer?: (item: Item) => ReactNode
  tileVariant?: TileVariant
  tilesStyle?: CardTileProps['type']
  longTileTextVisible?: boolean
  /** Side by side where the window has room for it. */
  twoTilesColumns?: boolean
}

/** The browser skips the groups that are off the screen: with single tiles that costs more than it saves. */
const groupSize = 50

export const FlatList = <Item extends TileItem>({ items, ...settings }: FlatListProps<Item>) =>
  Array.from({ length: Math.ceil(items.length / groupSize) }, (_, group) => (
    <TileGroup
      key={group}
      items={items.slice(group * groupSize, (group + 1) * groupSize)}
      {...settings}
    />
  ))
