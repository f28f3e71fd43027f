/*
 * Shows the nutrition of a portion and its options in an accordion, with a switch between 100 g
 * and the whole portion. The switch sets basis, from which a factor is worked out; portion,
 * options and factor then go as one object to the functions that build the rows. Without a usable
 * weight there is no switch.
 */
import { useState } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { LetterBadge } from '@/components/atoms/LetterBadge/LetterBadge'
import { isSmallScreen } from '@/components/hooks/isSmallScreen'
import { Accordion } from '@/components/molecules/Accordion/Accordion'
import { MultiCardSelect } from '@/components/molecules/MultiCardSelect/MultiCardSelect'
import { List } from '@/components/organisms/List/List'
import { buildDetailsNutritionList, buildNutritionList } from '../../helpers/buildNutritionList'
import { calculateNutritionSum } from '../../helpers/calculateNutritionSum'
import type { ChosenModifier } from '../../types/DishChoice'
import type { ProductDetailsLabel } from '../../types/ProductDetailsLabel'
import type { ProductPortion } from '../../types/ProductPortion'
import styles from './ProductDetails.module.css'

interface MenuNutritionsProps {
  portion: ProductPortion
  selectedModifiers: ChosenModifier[]
  label: ProductDetailsLabel
}

/**
 * Value of the first choice in the switch; the other one has the gramWeight of the portion as its
 * value.
 */
const per100Grams = 'DefaultNutritionCalculation'

/** What is in a dish with its options: in 100 g, or in the whole portion. */
export const MenuNutritions = ({ portion, selectedModifiers, label }: MenuNutritionsProps) => {
  // May hold the gramWeight of one portion, which need not fit another. ProductDetails therefore
  // gives this component the portionId as its key, so that another size starts again at 100 g.
  const [basis, setBasis] = useState(per100Grams)
  // parseInt gives NaN for a text that does not begin with a number, and that becomes 0, which
  // stands for an unknown weight below.
  const grams = Number.parseInt(portion.gramWeight, 10) || 0
  // For a portion of 250 g the factor is 100 / 250 = 0.4, and for the whole portion 1. A weight of
  // 0 gives 1 too, which avoids a division by zero.
  const nutrition = {
    portion: portion.nutritions,
    options: calculateNutritionSum(selectedModifiers, portion.modifiers),
    factor: basis === per100Grams && grams ? 100 / grams : 1,
  }
  // Without a weight the rows of buildNutritionList are left out; those of
  // buildDetailsNutritionList are shown in any case.
  const content = (
    <div className={styles.parts}>
      <p className="bodySDefault">{label('Ref: Nutrition adults')}</p>
      {grams > 0 && (
        <MultiCardSelect
          options={[
            { value: per100Grams, label: label('Ref: Per 100g') },
            {
              value: portion.gramWeight,
              label: `(${portion.gramWeight}g)`,
              icon: portion.portion && <LetterBadge>{portion.portion}</LetterBadge>,
            },
          ]}
          values={[basis]}
          isMultiple={false}
          preventUnselect
          columns={2}
          onChange={({ value }) => setBasis(value)}
        />
      )}
      <List
        items={[
          ...(grams > 0 ? buildNutritionList(nutrition, label) : []),
          ...buildDetailsNutritionList(nutrition, label),
        ]}
      />
    </div>
  )
  // On a small screen the section starts closed; elsewhere it is open.
  return (
    <Card>
      <Accordion
        sections={[{ id: 'nutrition', title: label('Ref: Nutrition'), content }]}
        defaultOpenedSections={isSmallScreen() ? [] : ['nutrition']}
      />
    </Card>
  )
}
