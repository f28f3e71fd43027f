import type { TaxLine } from '../types/ShopDraftOrder'

interface TaxOptions {
  taxes: string
  /** Stands between a tax and the amount that it is a part of. */
  on: string
  write: (amount: number) => string
}

/** The taxes one by one, or as far as the back end tells them. */
export const getTaxRows = (
  { tax, taxArray }: { tax: number; taxArray?: TaxLine[] },
  { taxes, on, write }: TaxOptions,
) =>
  taxArray?.map(({ label, applicableOn, amount }) => ({
    id: `${label}|${applicableOn}|${amount}`,
    label: `${label}, ${on} ${write(applicableOn)}`,
    value: write(amount),
  })) ?? [{ id: 'tax', label: taxes, value: write(tax) }]
