/*
 * Draws one section of a list: its header and, while it is open, either its inner sections or a
 * flat list of its entries. The section's filter narrows the entries first, and inner sections
 * filter only what is left, so the component calls itself with ever smaller lists. The heading
 * level for the tiles goes down through `TileTagContext`.
 */
import { use } from 'react'
import { TitleTag } from '@/components/atoms/Title/Title'
import { TileTagContext } from '@/components/molecules/TileLead/TileTagContext'
import { FlatList, type FlatListProps } from './FlatList'
import { SectionHeader } from './SectionHeader'
import styles from './TilesSection.module.css'
import type { ListPageSection, TileItem, TilesListConfig } from './types'

interface TilesSectionProps<Item extends TileItem> extends FlatListProps<Item> {
  /**
   * The position as a path, such as `0-1`: it makes the header's id `section_title_0-1` and names
   * the `FlatList`.
   */
  id: string
  section: ListPageSection<Item>
  config: TilesListConfig
  isNested?: boolean
  isOpen: boolean
  /**
   * Left out where the header must not close the section, as in inner sections, which are always
   * open.
   */
  onToggle?: () => void
}

export const TilesSection = <Item extends TileItem>({
  id,
  section,
  config,
  isNested = false,
  isOpen,
  onToggle,
  items: allItems,
  ...list
}: TilesSectionProps<Item>) => {
  // Without a title there is no new heading level, so the tiles keep the one from outside.
  const tag = use(TileTagContext)
  const items = section.filter(allItems)
  if (!items.length) return null

  const ownTag = isNested ? TitleTag.H4 : TitleTag.H3
  // Inner sections without entries go before the indexes are given. If none is left, the entries
  // are shown as one flat list, between `beforeItems` and `afterItems`.
  const nested = section.sections?.filter(({ filter }) => filter(items).length)
  return (
    <TileTagContext value={section.title ? ownTag : tag}>
      <div className={styles.section}>
        {section.title && (
          <SectionHeader
            id={`section_title_${id}`}
            icon={section.icon}
            title={section.title}
            count={config.displaySectionItemNumber ? items.length : undefined}
            isNested={isNested}
            isSticky={config.collapsibleSections !== false}
            isOpen={isOpen}
            onToggle={onToggle}
          />
        )}
        {isOpen &&
          (nested?.length ? (
            nested.map((part, index) => (
              <TilesSection
                key={index}
                id={`${id}-${index}`}
                section={part}
                config={config}
                isNested
                isOpen
                items={items}
                {...list}
              />
            ))
          ) : (
            <>
              {section.beforeItems}
              <FlatList items={items} name={id} {...list} />
              {section.afterItems}
            </>
          ))}
      </div>
    </TileTagContext>
  )
}
