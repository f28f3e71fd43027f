/*
 * Tells the settings of a quantity control from those of a checkbox or radio button by the
 * presence of the key `min`, whatever its value.
 */
import type { CheckboxProps } from '@/components/atoms/Checkbox/Checkbox'
import type { RadioProps } from '@/components/atoms/Radio/Radio'
import type { QuantitySetterProps } from '@/components/molecules/QuantitySetter/QuantitySetter'

export type ListControlProps = CheckboxProps | RadioProps | QuantitySetterProps

/** Only a quantity has a minimum. */
export const isQuantityControlProps = (props: ListControlProps): props is QuantitySetterProps =>
  'min' in props
