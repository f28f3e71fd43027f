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

/** The first sections that show at least so many entries together, if each shows `most` at first. */
const takeSections = <Item,>(
  sections: ListPageSection<Item>[],
  items: Item[],
  count: number,
  most: number,
) => {
  let found = 0
  const end = sections.findIndex(({ filter }) => {
    found += Math.min(filter(items).length, most)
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

  // Whoever opens and closes sections needs all headers at once.
  const isGrowing = count > 0 && (wholeSections || collapsibleSections === false)
  const shown = isGrowing
    ? takeSections(sections, list.items, count, wholeSections ? Infinity : displayedItemsNum)
    : sections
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
