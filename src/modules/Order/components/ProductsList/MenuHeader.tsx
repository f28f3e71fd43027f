/*
 * Shows a title with the day below it, and a further line with a QR code icon if the menu is a
 * Scan & Go one. The day is written by getDayName, which gets the date, the language and the
 * translated words for today and tomorrow.
 */
import type { ReactNode } from 'react'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import { TimeIcon } from '@/components/atoms/Icons/TimeIcon'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { getDayName } from '@/helpers/dates/getDayName'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import styles from './ProductsList.module.css'

interface MenuHeaderProps {
  title: string
  date: string
  isScanAndGo: boolean
}

/**
 * Kept outside the component, so both labels get the same object on every render.
 */
const capitalize = { textTransform: 'capitalize' } as const

const Line = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <p className={`bodySDefault ${styles.line}`}>
    {icon}
    {children}
  </p>
)

const View = ({
  title,
  date,
  isScanAndGo,
  label,
  languageCode,
}: MenuHeaderProps & LangProps<'Order', 'ProductsList' | 'MenuTile'>) => {
  // These words are translated here because getDayName gets no label function, only finished
  // texts.
  const dayNames = {
    today: label('Ref: today', capitalize),
    tomorrow: label('Ref: tomorrow', capitalize),
  }
  return (
    <header>
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
        {title}
      </Title>
      <Line icon={<TimeIcon />}>{getDayName(date, dayNames, languageCode)}</Line>
      {isScanAndGo && <Line icon={<QrCodeIcon />}>{label('Ref: Scan&Go')}</Line>}
    </header>
  )
}

/** Whose food it is, and for which day. */
export const MenuHeader = withLang(['ProductsList', 'MenuTile'])(View)
