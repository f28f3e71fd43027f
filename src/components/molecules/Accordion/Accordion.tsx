import { type ReactNode, useState } from 'react'
import styles from './Accordion.module.css'
import { AccordionSection } from './AccordionSection'

interface AccordionProps {
  sections: { id: string; title: ReactNode; content: ReactNode }[]
  /** Otherwise a section that opens closes the one before. */
  allowMultipleSectionOpen?: boolean
  /** Ids of the sections that are open at first. */
  defaultOpenedSections?: string[]
  /** For the heading of every section. */
  titleCustomClass?: string
  /** For the row of every section that a tap opens and closes. */
  inheritStyles?: string
}

export const Accordion = ({
  sections,
  allowMultipleSectionOpen = false,
  defaultOpenedSections = [],
  titleCustomClass,
  inheritStyles,
}: AccordionProps) => {
  const [openIds, setOpenIds] = useState(defaultOpenedSections)

  const toggle = (id: string) =>
    setOpenIds(ids => {
      if (ids.includes(id)) return ids.filter(openId => openId !== id)
      return allowMultipleSectionOpen ? [...ids, id] : [id]
    })

  return (
    <div className={styles.accordion}>
      {sections.map(({ id, title, content }) => (
        <AccordionSection
          key={id}
          title={title}
          isOpen={openIds.includes(id)}
          toggle={() => toggle(id)}
          titleClassName={titleCustomClass}
          rowClassName={inheritStyles}
        >
          {content}
        </AccordionSection>
      ))}
    </div>
  )
}
