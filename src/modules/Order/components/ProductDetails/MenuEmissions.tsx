/*
 * Turns the emissions of a dish into a sentence with kilograms of CO2 and the length of a car trip
 * that causes as much.
 */
import { Card } from '@/components/atoms/Card/Card'
import { TitleTag } from '@/components/atoms/Title/Title'
import { formatNumber } from '@/helpers/languages/formatNumber'
import { emissionsCarTripFactor } from '../../config'
import type { ProductDetailsLabel } from '../../types/ProductDetailsLabel'

interface MenuEmissionsProps {
  /** In grams. */
  co2Value: string
  label: ProductDetailsLabel
}

/** Thousandths, with two decimals at most. */
const inThousands = (amount: number) => formatNumber(Math.round(amount / 10) / 100)

/** What a dish means for the climate, in terms that one can picture. */
export const MenuEmissions = ({ co2Value, label }: MenuEmissionsProps) => {
  const grams = Number(co2Value)
  // An empty text needs its own test, since Number turns it into 0 and not into NaN.
  if (!co2Value || co2Value === '0' || Number.isNaN(grams)) return null
  // 1234 grams become 123.4, rounded to 123, and so 1.23 kg.
  const kilograms = inThousands(grams)
  // The division has to give metres, so the factor must be in grams per metre for inThousands to
  // arrive at kilometres.
  const kilometres = inThousands(grams / emissionsCarTripFactor)
  return (
    <Card title={{ tag: TitleTag.H2, children: label('Ref: Emission') }}>
      {label('Ref: This product generates')}{' '}
      <strong>
        {kilograms}kg {label('Ref: of CO2')}
      </strong>{' '}
      {label('Ref: emissions, which equals a')}
      <strong>
        {' '}
        {kilometres}km {label('Ref: car trip')}
      </strong>
    </Card>
  )
}
