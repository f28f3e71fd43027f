import type { ReactNode } from 'react'
import { TimeIcon } from '@/components/atoms/Icons/TimeIcon'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { getDayName } from '@/helpers/dates/getDayName'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './MenuHeader.module.css'

interface MenuHeaderProps {
  /** Empty as long as it isn't known. */
  title: string
  /** The day of the menu: "2023-02-10". */
  date: string
  /** The meal: "Lunch". */
  moment?: string
  /** What an order costs, as soon as it is known. */
  total?: string
  /** What else is to be known, each with its icon. */
  notes?: { icon: ReactNode; text: string }[]
  /** Stands beside the title. */
  children?: ReactNode
}

const View = ({
  title,
  date,
  moment,
  total,
  notes = [],
  children,
  label,
  languageCode,
}: MenuHeaderProps & LangProps) => {
  const dayNames = { today: label('today', capitalize), tomorrow: label('tomorrow', capitalize) }
  const when = [getDayName(date, dayNames, languageCode), moment].filter(Boolean).join(', ')
  const day = { icon: <TimeIcon />, text: [when, total].filter(Boolean).join(' - ') }
  return (
    <header className={styles.header}>
      <div>
        {title && (
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {title}
          </Title>
        )}
        {[day, ...notes].map(({ icon, text }) => (
          <p key={text} className={`bodySDefault ${styles.line}`}>
            {icon}
            {text}
          </p>
        ))}
      </div>
      {children}
    </header>
  )
}

/** Whose food it is, and for which day. */
export const MenuHeader = withModuleLang()(View)
