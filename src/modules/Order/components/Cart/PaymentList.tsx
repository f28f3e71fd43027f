/*
 * Offers the ways to pay as a group of radio buttons. The choice is held by the parent: a click
 * calls choose, and the mark moves once chosen comes back changed.
 */
import { useId } from 'react'
import { BuildingIcon } from '@/components/atoms/Icons/BuildingIcon'
import { CreditCardIcon } from '@/components/atoms/Icons/CreditCardIcon'
import { ShoppingBagIcon } from '@/components/atoms/Icons/ShoppingBagIcon'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { ListControlType } from '@/components/organisms/List/ListControlType'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { PaymentModality } from '../../types/PaymentModality'
import styles from './Cart.module.css'
import { getPaymentText } from './getPaymentText'

interface PaymentListProps {
  /**
   * FreeOfCharge is excluded by type, as it is nothing to choose and has no icon below.
   */
  options: Exclude<PaymentModality, 'FreeOfCharge'>[]
  /**
   * While undefined, no radio button is checked.
   */
  chosen?: PaymentModality
  /** Empty while it isn't known. */
  total: string
  choose: (option: PaymentModality) => void
}

const { PayNow, PayOnPickup, ChargeToMyDepartment } = PaymentModality

/**
 * Has to hold an entry for each modality that options allows, because the list looks the icon up
 * by the option without a fallback.
 */
const icons = {
  [PayNow]: CreditCardIcon,
  [PayOnPickup]: ShoppingBagIcon,
  [ChargeToMyDepartment]: BuildingIcon,
}

/**
 * The total is added to PayNow alone: with "12.50" its label ends in " - 12.50", while an empty
 * total adds neither amount nor dash.
 */
const View = ({
  options,
  chosen,
  total,
  choose,
  label,
}: PaymentListProps & LangProps<'Order', 'Cart'>) => {
  // Ties the radio group to its heading for screen readers, and stays unique if the list is on the
  // page twice.
  const titleId = useId()
  return (
    <div className={styles.choice}>
      <Title id={titleId} tag={TitleTag.H3} size={TitleSize.BODYSBOLD}>
        {label('Ref: Payment modality')}
      </Title>
      <List
        role="radiogroup"
        aria-labelledby={titleId}
        items={options.map(option => ({
          id: option,
          label: label(getPaymentText(option)) + (option === PayNow && total ? ` - ${total}` : ''),
          icons: [{ icon: icons[option] }],
          control: {
            type: ListControlType.RADIO,
            props: { name: 'payment', checked: option === chosen },
          },
        }))}
        onChange={(_, option) => choose(option)}
      />
    </div>
  )
}

/** The ways to pay, where there is more than one. */
export const PaymentList = withLang(['Cart'])(View)
