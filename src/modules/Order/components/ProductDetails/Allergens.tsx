/*
 * Draws a card with up to two lists of allergens, one for the portion itself and one for the
 * options chosen with it. Both go through buildAllergenList together with the allergens of the
 * user, so they are treated alike. The second list follows selectedModifiers and can come and go
 * as the user chooses.
 */
import { Card } from '@/components/atoms/Card/Card'
import { TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { buildAllergenList } from '../../helpers/buildAllergenList'
import { getContainedAllergens } from '../../helpers/getContainedAllergens'
import { getOptionAllergens } from '../../helpers/getOptionAllergens'
import type { ChosenModifier } from '../../types/DishChoice'
import type { ProductDetailsLabel } from '../../types/ProductDetailsLabel'
import type { ProductPortion } from '../../types/ProductPortion'

interface AllergensProps {
  portion: ProductPortion
  selectedModifiers: ChosenModifier[]
  /** What the user can't eat. */
  selectedAllergens: string[]
  label: ProductDetailsLabel
}

/** What a dish contains in any case, and what the chosen options bring. */
export const Allergens = ({
  portion,
  selectedModifiers,
  selectedAllergens,
  label,
}: AllergensProps) => {
  // A block without allergens is dropped along with its title. If just the options bring some, the
  // second section stands alone.
  const blocks = [
    { title: label('Ref: Always there'), allergens: getContainedAllergens(portion.allergens) },
    {
      title: label('Ref: Based on customization'),
      allergens: getOptionAllergens(portion, selectedModifiers),
    },
  ].filter(({ allergens }) => allergens.length > 0)
  // Without this the card would stand there with a title and nothing under it.
  if (blocks.length === 0) return null
  return (
    <Card title={{ tag: TitleTag.H2, children: label('Ref: Allergens') }}>
      {blocks.map(({ title, allergens }) => (
        <section key={title}>
          <p className="bodySDefault">{title}</p>
          <List
            items={buildAllergenList(allergens, selectedAllergens, label('Ref: Allergen selected'))}
          />
        </section>
      ))}
    </Card>
  )
}
