import { useState } from 'react'
import type { FlatListProps } from './FlatList'
import { TilesSection } from './TilesSection'
import type { ListPageSection, TileItem, TilesListConfig } from './types'

interface SectionedListProps<Item extends TileItem> extends FlatListProps<Item> {
  sections: ListPageSection<Item>[]
  config: TilesListConfig
}

export const SectionedList = <Item extends TileItem>({
  sections,
  config,
  ...list
}: SectionedListProps<Item>) => {
  const { collapsibleSections, singleExpandedSection } = config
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

  return sections.map((section, index) => (
    <TilesSection
      key={index}
      id={`${index}`}
      section={section}
      config={config}
      isOpen={collapsibleSections === false || open.includes(index)}
      onToggle={collapsibleSections ? () => toggle(index) : undefined}
      {...list}
    />
  ))
}
