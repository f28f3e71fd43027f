import clsx from 'clsx'
import { memo, type ReactNode } from 'react'
import { CardTile, type CardTileProps } from '../CardTile/CardTile'
import { TileStack } from '../Tile/TileStack'
import type { TileVariant } from '../Tile/TileVariant'
import styles from './FlatList.module.css'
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

interface DrawnItemProps<Item> {
  item: Item
  itemRenderer: (item: Item) => ReactNode
}

const DrawnItem = <Item,>({ item, itemRenderer }: DrawnItemProps<Item>) => itemRenderer(item)
/** Draws an entry once, however often the list grows. */
const KeptItem = memo(DrawnItem) as typeof DrawnItem

export const FlatList = <Item extends TileItem>({
  items,
  itemRenderer,
  tileVariant,
  tilesStyle,
  longTileTextVisible,
  twoTilesColumns = false,
}: FlatListProps<Item>) =>
  itemRenderer ? (
    <TileStack variant={tileVariant}>
      {items.map(item => (
        <KeptItem key={item.key ?? item.id} item={item} itemRenderer={itemRenderer} />
      ))}
    </TileStack>
  ) : (
    <ul className={clsx(styles.list, twoTilesColumns && styles.twoColumns)}>
      {items.map(({ key, ...item }) => (
        <li key={key ?? item.id}>
          <CardTile {...item} type={tilesStyle} longTileTextVisible={longTileTextVisible} />
        </li>
      ))}
    </ul>
  )
