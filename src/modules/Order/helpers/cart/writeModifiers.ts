import type { ChosenModifier } from '../../types/DishChoice'

/** What is chosen of a dish, as people read it. */
export const writeModifiers = (chosen: ChosenModifier[] = []) =>
  chosen
    .flatMap(({ displayText }) => displayText || [])
    .join(' ')
    .replace(/;$/, '')
