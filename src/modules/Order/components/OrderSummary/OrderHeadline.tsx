/*
 * Writes the heading of an order: a word for cart or total, the number of items, and a suffix from
 * the caller at the end. The text is an atomic live region, so a new count is read out together
 * with its words.
 */
import type { ReactNode } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import styles from './OrderHeadline.module.css'

interface OrderHeadlineProps {
  isCart?: boolean
  /**
   * 0 and 1 take the singular text, 2 and more the plural.
   */
  productsCount: number
  /** At the end of the line. */
  suffix: ReactNode
}

const View = ({
  isCart,
  productsCount,
  suffix,
  label,
}: OrderHeadlineProps & LangProps<'Order', 'OrderSummary'>) => (
  <Title tag={TitleTag.H2} size={TitleSize.BODYMBOLD} className={styles.headline} suffix={suffix}>
    <span aria-live="polite" aria-atomic>
      {label(isCart ? 'Ref: Cart' : 'Ref: Total')} • {productsCount}{' '}
      {label(productsCount > 1 ? 'Ref: items' : 'Ref: item')}
    </span>
  </Title>
)

/** How many things an order has. */
export const OrderHeadline = withLang(['OrderSummary'])(View)
