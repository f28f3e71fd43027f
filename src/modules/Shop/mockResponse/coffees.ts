import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'
import type { Dish } from '@/modules/Order/mockResponse/Dish'
import { milk } from '@/modules/Order/mockResponse/options'

const coffee: Dish = {
  name: 'Coffee',
  description: 'Freshly brewed, as strong as the afternoon is long.',
  ingredients: 'Coffee',
  price: 1.9,
  grams: 200,
  nutrition: [0, 0, 0, 0, 0, 0],
}

/** The same on every menu, but each place has its own cups and its own way to drink it. */
export const coffees: Partial<Record<string, Dish>> = {
  [facilityIds.messHall]: { ...coffee, options: [milk] },
  [facilityIds.kiosk]: {
    ...coffee,
    options: [
      {
        name: 'Sweet?',
        limit: 4,
        max: 4,
        options: [
          { name: 'Cane sugar', nutrition: [0, 4, 0], max: 3 },
          { name: 'Honey from the roof', price: 0.4, nutrition: [0, 8, 0], max: 2 },
        ],
      },
    ],
  },
}
