import { VeganIcon } from '@/components/atoms/Icons/VeganIcon'
import { TagColor, type TileTag } from '@/components/organisms/Tile/TileTags'
import type { Label } from '@/helpers/languages/types'

interface Diet {
  isVegan: boolean
  isVegetarian: boolean
}

/** Says who can eat a dish that has no meat in it. */
export const buildVegeSticker = (
  { isVegan, isVegetarian }: Diet,
  label: Label<'Ref: Vegan' | 'Ref: Vegeterian'>,
): TileTag[] => {
  if (!isVegan && !isVegetarian) return []
  const name = label(isVegan ? 'Ref: Vegan' : 'Ref: Vegeterian')
  return [{ name, icon: <VeganIcon />, color: TagColor.SUCCESS }]
}
