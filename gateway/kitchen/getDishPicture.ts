import { type DishName, dishNames, getDish } from '@/modules/Order/mockResponse/kitchens'

/** The address of a dish's picture, also where no menu has it any more. */
export const getDishPicture = (name: string, { origin }: URL) => {
  const file = dishNames.find(dish => getDish(dish as DishName).name === name)
  return file ? `${origin}/pictures/${file}.svg` : ''
}
