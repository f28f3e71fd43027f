/*
 * Draws one group of list entries: through `itemRenderer` as a stack of custom tiles, or without
 * one as a `ul` of card tiles. Either way the outer element takes the ref and style of
 * `useKeptHeight`, which stores its height under `name`. Groups that shared a name on one page
 * would overwrite each other's height.
 */
import clsx from 'clsx'
import { memo, type ReactNode } from 'react'
import { CardTile } from '../CardTile/CardTile'
import { TileStack } from '../Tile/TileStack'
import type { FlatListProps } from './FlatList'
import styles from './TileGroup.module.css'
import type { TileItem } from './types'
import { useKeptHeight } from './useKeptHeight'

interface DrawnItemProps<Item> {
  item: Item
  itemRenderer: (item: Item) => ReactNode
}

/**
 * Wrapped in `memo` below, it is skipped only while both props stay identical: a new
 * `itemRenderer` function draws all entries again.
 */
const DrawnItem = <Item,>({ item, itemRenderer }: DrawnItemProps<Item>) => itemRenderer(item)
/** Draws an entry once, however often the list grows. */
const KeptItem = memo(DrawnItem) as typeof DrawnItem

export interface TileGroupProps<Item extends TileItem> extends FlatListProps<Item> {
  /** Of these entries alone on their page. */
  name: string
}

export const TileGroup = <Item extends TileItem>({
  items,
  itemRenderer,
  tileVariant,
  tilesStyle,
  longTileTextVisible,
  twoTilesColumns,
  name,
}: TileGroupProps<Item>) => {
  // The guess is 8rem for an entry, so a group of six reserves 48rem until a height is known.
  const size = useKeptHeight(name, `${items.length * 8}rem`)
  return itemRenderer ? (
    <TileStack variant={tileVariant} className={styles.group} {...size}>
      {items.map(item => (
        <KeptItem key={item.key ?? item.id} item={item} itemRenderer={itemRenderer} />
      ))}
    </TileStack>
  ) : (
    <ul
      className={clsx(styles.group, styles.cards, twoTilesColumns && styles.twoColumns)}
      {...size}
    >
      {items.map(({ key, ...item }) => (
        <li key={key ?? item.id}>
          <CardTile longTileTextVisible={longTileTextVisible} {...item} type={tilesStyle} />
        </li>
      ))}
    </ul>
  )
}
