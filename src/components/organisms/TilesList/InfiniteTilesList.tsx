import type { ReactNode } from 'react'
import { InfoMessage, type InfoMessageProps } from '@/components/atoms/InfoMessage/InfoMessage'
import { EndOfList } from './EndOfList'
import styles from './InfiniteTilesList.module.css'
import { TilesList, type TilesListProps } from './TilesList'
import type { TileItem } from './types'
import { useShownCount } from './useShownCount'

export interface InfiniteTilesListProps<Item extends TileItem> extends TilesListProps<Item> {
  /** Shown when there is no entry. */
  noResults?: InfoMessageProps
  /** What was searched and filtered: with another selection the list starts anew. */
  selection?: string
  /** Shows the entries in its own way, such as on a map. */
  customListRenderer?: (items: Item[]) => ReactNode
}

/** A list that grows as one reads on. */
export const InfiniteTilesList = <Item extends TileItem>({
  items,
  config = {},
  noResults,
  selection,
  customListRenderer,
  ...list
}: InfiniteTilesListProps<Item>) => {
  const { count, showMore } = useShownCount(
    config.disableInfiniteScroll ? 0 : config.displayedItemsNum,
    selection,
  )
  if (customListRenderer) return customListRenderer(items)
  if (!items.length) {
    return (
      <div className={styles.empty}>
        <InfoMessage {...noResults} />
      </div>
    )
  }

  return (
    <div className={styles.list}>
      <TilesList items={count ? items.slice(0, count) : items} config={config} {...list} />
      {count > 0 && count < items.length && <EndOfList key={count} onReach={showMore} />}
    </div>
  )
}
