/*
 * Compares the allergens named for a portion and its chosen options with those of the user, and
 * shows an error with the number and the ids of the matches, or nothing if there are none.
 */
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { getOptionAllergens } from '../../helpers/getOptionAllergens'
import type { ChosenModifier } from '../../types/DishChoice'
import type { ProductDetailsLabel } from '../../types/ProductDetailsLabel'
import type { ProductPortion } from '../../types/ProductPortion'

interface AllergensNotificationProps {
  portion: ProductPortion
  selectedModifiers: ChosenModifier[]
  selectedAllergens: string[]
  label: ProductDetailsLabel
}

/** Warns of what the user can't eat; also where the recipe only names it, to be on the safe side. */
export const AllergensNotification = ({
  portion,
  selectedModifiers,
  selectedAllergens,
  label,
}: AllergensNotificationProps) => {
  // portion.allergens is taken whole here, whereas Allergens passes it through
  // getContainedAllergens first.
  const named = [...portion.allergens, ...getOptionAllergens(portion, selectedModifiers)]
  // The set counts an allergen once, even if dish and option both name it: ids A, B, A with A
  // selected give one kind.
  const kinds = [...new Set(named.map(({ id }) => id))].filter(id => selectedAllergens.includes(id))
  if (kinds.length === 0) return null
  return (
    <Notification
      look={NotificationLook.ERROR}
      title={`${kinds.length} ${label('Ref: Allergens selected')}${kinds.join(', ')}`}
    />
  )
}
