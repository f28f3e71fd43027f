/*
 * A checkbox for the terms of sale with a link to read them and room for an error. Whether they
 * are accepted is held by the parent, which gets the new value through accept.
 */
import { useId } from 'react'
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { FieldMessage } from '@/components/atoms/Field/FieldMessage'
import { Link } from '@/components/atoms/Link/Link'
import type { LangProps } from '@/helpers/languages/types'
import { legalDocType } from '@/helpers/legal/legalDocType'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths as corePaths } from '@/modules/Core/config/pagePaths'
import { withLang } from '../../context/withLang'
import styles from './Cart.module.css'

interface TermsOfSaleProps {
  isAccepted: boolean
  accept: (isAccepted: boolean) => void
  /**
   * Its id is named in aria-describedby of the checkbox, so the two have to change together.
   */
  error?: string
}

/**
 * Built once on loading, as it depends on nothing the user does.
 */
const path = fillPath(corePaths.LegalDoc, {
  document_type: legalDocType.terms_of_sales,
  version: 'current',
})

/**
 * The link stands outside the label element, so that opening the terms doesn't tick the box. The
 * checkbox is still named by the whole sentence through aria-labelledby.
 */
const View = ({
  isAccepted,
  accept,
  error,
  label,
}: TermsOfSaleProps & LangProps<'Order', 'Cart'>) => {
  const labelId = useId()
  return (
    <div>
      <div className={`bodySDefault ${styles.terms}`}>
        <Checkbox
          id="termsOfSales"
          aria-labelledby={labelId}
          aria-describedby={`${labelId}-message`}
          checked={isAccepted}
          onClick={(_, { checked }) => accept(checked)}
        />
        <span id={labelId}>
          <label htmlFor="termsOfSales">{label('Ref: Accept terms of sale prefix')}</label>{' '}
          <Link className="link" to={path}>
            {label('Ref: Accept terms of sale')}
          </Link>
          {label('Ref: Accept terms of sale suffix')}
        </span>
      </div>
      <FieldMessage id={`${labelId}-message`} text={error} hasError />
    </div>
  )
}

/** Whoever orders for the first time agrees to the terms. */
export const TermsOfSale = withLang(['Cart'])(View)
