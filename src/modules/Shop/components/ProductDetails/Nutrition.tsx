/*
 * Shows the portion size of a dish, with its nutrition facts if it has any. The facts are summed
 * anew with the chosen options on each render, so they follow a change of options at once.
 */
import { Card } from '@/components/atoms/Card/Card'
import { TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label, TextKey } from '@/helpers/languages/types'
import { sumNutrition } from '../../helpers/sumNutrition'
import type { ChosenOptions } from '../../types/ShopCart'
import type { ShopMenuItem } from '../../types/ShopMenu'
import styles from './ProductDetails.module.css'

interface NutritionProps {
  menuItem: ShopMenuItem
  options: ChosenOptions
  label: Label<TextKey<'Shop', 'ProductDetails'>>
}

/** How much there is of a dish, and what is in it with the chosen options. */
export const Nutrition = ({ menuItem, options, label }: NutritionProps) => {
  const { portionSize, nutritionFacts } = menuItem
  // The facts are stated for a portion, so without a portion size they are left out too.
  if (!portionSize) return null
  // Without facts of the dish itself only the size is shown, whatever the options might add.
  if (nutritionFacts.length === 0) {
    return <Card title={{ tag: TitleTag.H2, children: label('Portion size') }}>{portionSize}</Card>
  }
  // The key of a fact is also the key of its text, so a new fact needs a label of that name.
  return (
    <Card title={{ tag: TitleTag.H2, children: label('Nutrition facts') }}>
      <div className={styles.parts}>
        <p className="bodySDefault">
          {label('For a portion of {portion size} (for nutrition facts)', {
            replace: { 'portion size': portionSize },
          })}
        </p>
        <List
          items={sumNutrition(menuItem, options).map(({ key, value }) => ({
            id: key,
            label: label(key, capitalize),
            value,
          }))}
        />
      </div>
    </Card>
  )
}
