import { useState } from 'react'
import { EndOfList } from './EndOfList'
import type { FlatListProps } from './FlatList'
import styles from './FlatList.module.css'
import { TilesSection } from './TilesSection'
import type { ListPageSection, TileItem, TilesListConfig } from './types'
import { useShownCount } from './useShownCount'

interface SectionedListProps<Item extends TileItem> extends FlatListProps<Item> {
  sections: ListPageSection<Item>[]
  config: TilesListConfig
}

/** The first sections that hold at least so many entries together. */
const takeSections = <Item,>(sections: ListPageSection<Item>[], items: Item[], count: number) => {
  let found = 0
  const end = sections.findIndex(({ filter }) => {
    found += filter(items).length
    return found >= count
  })
  return end < 0 ? sections : sections.slice(0, end + 1)
}

export const SectionedList = <Item extends TileItem>({
  sections,
  config,
  displayedItemsNum = 0,
  ...list
}: SectionedListProps<Item>) => {
  const { collapsibleSections, singleExpandedSection, wholeSections } = config
  const { count, showMore } = useShownCount(displayedItemsNum, list.selection)
  const [open, setOpen] = useState(() =>
    [...sections.keys()].filter(
      index => !sections[index]?.isCollapsedByDefault && (index === 0 || !singleExpandedSection),
    ),
  )

  const toggle = (index: number) => {
    if (open.includes(index)) return setOpen(open.filter(other => other !== index))
    setOpen(singleExpandedSection ? [index] : [...open, index])
    sections[index]?.onExpand?.()
  }

  const shown = wholeSections && count ? takeSections(sections, list.items, count) : sections
  return (
    <div className={styles.list}>
      {shown.map((section, index) => (
        <TilesSection
          key={index}
          id={`${index}`}
          section={section}
          config={config}
          isOpen={collapsibleSections === false || open.includes(index)}
          onToggle={collapsibleSections ? () => toggle(index) : undefined}
          displayedItemsNum={wholeSections ? 0 : displayedItemsNum}
          {...list}
        />
      ))}
      {shown.length < sections.length && <EndOfList key={count} onReach={showMore} />}
    </div>
  )
}
