/*
 * Shows a button that opens the Fitbit modal for a dish. The name and description come from the
 * menu item, the nutrition facts from the portion and the chosen options.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { FitbitIcon } from '@/components/atoms/Icons/FitbitIcon'
import { useFitbitModal } from '@/modules/Fitbit/context/useFitbitModal'
import { getAllNutritionFacts } from '../../helpers/getAllNutritionFacts'
import type { ChosenModifier } from '../../types/DishChoice'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import type { ProductDetailsLabel } from '../../types/ProductDetailsLabel'
import type { ProductPortion } from '../../types/ProductPortion'

interface FoodLogButtonProps {
  menuItem: OrderMenuItem
  portion: ProductPortion
  selectedModifiers: ChosenModifier[]
  label: ProductDetailsLabel
}

/** Takes a dish, as it is chosen, over into the user's food log. */
export const FoodLogButton = ({
  menuItem: { name, description },
  portion,
  selectedModifiers,
  label,
}: FoodLogButtonProps) => {
  // Worked out on each render, so that the food item handed to the hook follows a change of size
  // or options.
  const nutritionFacts = getAllNutritionFacts(portion, selectedModifiers)
  // The hook gives back the modal along with the function that opens it. The modal has to stay in
  // the markup below, next to the button, to appear on the page.
  const { fitbitModal, openFitbitModal } = useFitbitModal({
    foodItem: { name, description, nutritionFacts },
  })
  return (
    <>
      <Button look={ButtonLook.TERTIARY} affix={FitbitIcon} onClick={openFitbitModal}>
        {label('Ref: Fitbit Log')}
      </Button>
      {fitbitModal}
    </>
  )
}
