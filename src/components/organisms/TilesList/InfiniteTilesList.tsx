import clsx from 'clsx'
import type { ReactNode } from 'react'
import { InfoMessage, type InfoMessageProps } from '@/components/atoms/InfoMessage/InfoMessage'
import styles from './InfiniteTilesList.module.css'
import { TilesList, type TilesListProps } from './TilesList'
import type { TileItem } from './types'
import { pageSize } from './useShownCount'

export interface InfiniteTilesListProps<Item extends TileItem> extends TilesListProps<Item> {
  /** Shown when there is no entry. */
  noResults?: InfoMessageProps
  /** Shows the entries in its own way, such as on a map. */
  customListRenderer?: (items: Item[]) => ReactNode
}

/** A list that grows as one reads on; one in sections does so in each of them. */
export const InfiniteTilesList = <Item extends TileItem>({
  items,
  config = {},
  noResults,
  customListRenderer,
  ...list
}: InfiniteTilesListProps<Item>) => {
  if (customListRenderer) return customListRenderer(items)
  const isEmpty = items.length === 0
  const { disableInfiniteScroll, displayedItemsNum = pageSize } = config
  return (
    <>
      {/* Always there: a screen reader speaks only of changes in it. */}
      <div role="status" className={clsx(isEmpty && styles.empty)}>
        {isEmpty && <InfoMessage {...noResults} />}
      </div>
      {!isEmpty && (
        <TilesList
          items={items}
          config={config}
          displayedItemsNum={disableInfiniteScroll ? 0 : displayedItemsNum}
          {...list}
        />
      )}
    </>
  )
}
