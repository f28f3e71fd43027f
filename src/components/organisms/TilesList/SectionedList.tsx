import { useEffect, useState } from 'react'
import { useHistoryEntry } from '@/components/hooks/useHistoryEntry'
import { EndOfList } from './EndOfList'
import type { FlatListProps } from './FlatList'
import styles from './FlatList.module.css'
import { TilesSection } from './TilesSection'
import type { ListPageSection, TileItem, TilesListConfig } from './types'
import { useShownCount } from './useShownCount'

/** Which sections were open, by entry of the browser's history and titles: so they are on the way back. */
const opened = new Map<string, number[]>()

interface SectionedListProps<Item extends TileItem> extends FlatListProps<Item> {
  sections: ListPageSection<Item>[]
  /** All titles of the sections. */
  titles: string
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
  titles,
  config,
  displayedItemsNum = 0,
  ...list
}: SectionedListProps<Item>) => {
  const { collapsibleSections, singleExpandedSection, wholeSections } = config
  const { count, showMore } = useShownCount(displayedItemsNum, list.selection)
  const entry = useHistoryEntry(titles)
  const [open, setOpen] = useState(
    () =>
      opened.get(entry) ??
      [...sections.keys()].filter(
        index => !sections[index]?.isCollapsedByDefault && (index === 0 || !singleExpandedSection),
      ),
  )
  useEffect(() => {
    opened.set(entry, open)
  }, [entry, open])

  const toggle = (index: number) => {
    if (open.includes(index)) return setOpen(open.filter(other => other !== index))
    setOpen(singleExpandedSection ? [index] : [...open, index])
    sections[index]?.onExpand?.()
  }

  // Whoever opens and closes sections needs all headers at once.
  const isGrowing = count > 0 && (wholeSections || collapsibleSections === false)
  const { firstScreen } = list
  const known = isGrowing
    ? takeSections(sections, list.items, count, wholeSections ? Infinity : displayedItemsNum)
    : sections
  const shown = firstScreen ? takeSections(known, list.items, firstScreen, firstScreen) : known
  return (
    <div className={styles.list}>
      {shown.map((section, index) => (
        <TilesSection
          key={index}
          id={`${index}`}
          section={section}
          config={config}
          // Without a title, nothing could open it.
          isOpen={collapsibleSections === false || !section.title || open.includes(index)}
          onToggle={collapsibleSections ? () => toggle(index) : undefined}
          displayedItemsNum={wholeSections ? 0 : displayedItemsNum}
          {...list}
        />
      ))}
      {!firstScreen && shown.length < sections.length && (
        <EndOfList key={count} onReach={showMore} />
      )}
    </div>
  )
}
