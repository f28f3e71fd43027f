import { type ReactNode, startTransition } from 'react'
import { InfoMessage, type InfoMessageProps } from '@/components/atoms/InfoMessage/InfoMessage'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import { EndOfList } from './EndOfList'
import styles from './InfiniteTilesList.module.css'
import { TilesList, type TilesListProps } from './TilesList'
import type { TileItem } from './types'

const pageSize = 25

export interface InfiniteTilesListProps<Item extends TileItem> extends TilesListProps<Item> {
  /** Shown when there is no entry. */
  noResults?: InfoMessageProps
  /** Shows the entries in its own way, such as on a map. */
  customListRenderer?: (items: Item[]) => ReactNode
}

/** A list that grows as one reads on. */
export const InfiniteTilesList = <Item extends TileItem>({
  items,
  config = {},
  noResults,
  customListRenderer,
  ...list
}: InfiniteTilesListProps<Item>) => {
  const { displayedItemsNum = pageSize, disableInfiniteScroll } = config
  const [{ count }, setPage] = useSyncedState({
    count: disableInfiniteScroll ? 0 : displayedItemsNum,
    total: items.length,
  })
  if (customListRenderer) return customListRenderer(items)
  if (!items.length) {
    return (
      <div className={styles.empty}>
        <InfoMessage {...noResults} />
      </div>
    )
  }

  // In small steps, so that scrolling never waits for the new tiles.
  const showMore = () =>
    startTransition(() => setPage(page => ({ ...page, count: page.count + pageSize })))
  return (
    <div className={styles.list}>
      <TilesList items={count ? items.slice(0, count) : items} config={config} {...list} />
      {count > 0 && count < items.length && <EndOfList key={count} onReach={showMore} />}
    </div>
  )
}
