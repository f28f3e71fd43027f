import type { ReactNode } from 'react'
import type { CardTileProps } from '../CardTile/CardTile'

/** What a list knows of one of its entries: by default it is shown as a card tile. */
export interface TileItem extends CardTileProps {
  id: string
  /** Where entries share an id. */
  key?: string
}

export interface ListPageSection<Item> {
  /** Without one it goes on from the section above. */
  title: ReactNode
  icon?: ReactNode
  /** Picks the section's entries, and gives them their order. */
  filter: (items: Item[]) => Item[]
  /** Divide the entries of this one further; they have no sections of their own. */
  sections?: ListPageSection<Item>[]
  isCollapsedByDefault?: boolean
  beforeItems?: ReactNode
  afterItems?: ReactNode
  onExpand?: () => void
}

export interface TilesListConfig {
  /** True: the headers open and close their sections. False: plain headers, all sections open. */
  collapsibleSections?: boolean
  singleExpandedSection?: boolean
  displaySectionItemNumber?: boolean
  /** How many entries are shown at first; 0 for all. */
  displayedItemsNum?: number
  /** Shows all entries at once. */
  disableInfiniteScroll?: boolean
  /** Grows by whole sections: none is ever shown in part. */
  wholeSections?: boolean
}
