/*
 * Builds a facility's mock menu for a day from the kitchens of the order module. The kitchen's
 * meals become dayparts, their courses are rotated by the day, and the servings are grouped into
 * sections by category. The same facility and date give the same dishes, so no state is needed
 * between calls.
 */
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { getPrice } from '@/helpers/prices/getPrice'
import { sites } from '@/modules/Core/mockResponse/sites'
import type { Dish } from '@/modules/Order/mockResponse/Dish'
import { type Course, dishNames, getDish, kitchens } from '@/modules/Order/mockResponse/kitchens'
import { coffees } from './coffees'
import { toOfferingItem } from './toOfferingItem'

interface Serving {
  dish: Dish
  category: string
  /**
   * The dish's name among the kitchens' dishes, from which both its id and its picture's address
   * are made.
   */
  picture: string
}

/** The dishes of a course take turns, day by day. */
const serve = ({ name, dishes, count }: Course, day: number): Serving[] => {
  // With five dishes, a count of 3 and day 7, this is 2, and the dishes at 2, 3 and 4 are served.
  const first = day % dishes.length
  return [...dishes.slice(first), ...dishes.slice(0, first)]
    .slice(0, count)
    .map(picture => ({ dish: getDish(picture), category: name, picture }))
}

/** What a facility has to take along on a day: the food that its kitchen cooks to be picked up. */
export const createOffering = (
  facilityId: string,
  date: string,
  getPictureUrl: (name: string) => string = () => '',
) => {
  const midnight = parseLocalDate(date)
  // Date.parse takes a date without time as UTC, so this is a whole number, as the index in serve
  // requires: '1970-01-08' gives 7.
  const day = Date.parse(date) / 86_400_000
  // The position is needed besides the kitchen, since ids are made from it: the kitchen at 1 has
  // 'menu-2' and dish ids from 2000.
  const index = kitchens.findIndex(
    kitchen => kitchen.facilityId === facilityId && kitchen.fulfillment.includes('PickupOption'),
  )
  const kitchen = kitchens[index]
  // An unknown facility, or one without pickup, gives an index of -1 and ends here.
  if (!kitchen) return { menus: [] }

  const currency = sites.find(({ id }) => id === kitchen.siteId)?.currency?.isoCode
  const coffee = coffees[facilityId]
  const drinks = coffee ? [{ dish: coffee, category: 'Drinks', picture: 'espresso' }] : []
  const dayparts = Object.entries(kitchen.meals).map(([name, parts]) => {
    // A part is either a course itself or a set of courses.
    const courses = parts.flatMap(part => ('courses' in part ? part.courses : part))
    const servings = [...courses.flatMap(course => serve(course, day)), ...drinks]
    // A Set keeps the order of first appearance, so the drinks, added last, come last.
    const categories = [...new Set(servings.map(({ category }) => category))]
    return {
      name,
      dayofweek: midnight.toLocaleDateString('en-US', { weekday: 'long' }),
      date: `${date}T00:00:00`,
      sections: categories.map(category => ({
        id: '',
        name: category,
        items: servings
          .filter(serving => serving.category === category)
          .map(({ dish, picture }) => {
            // The same every day, and no other place has it.
            const id = (index + 1) * 1000 + dishNames.indexOf(picture)
            const priceInText = getPrice(dish.price, 'en-US', currency)
            return toOfferingItem(dish, {
              id,
              category,
              priceInText,
              picture: getPictureUrl(picture),
            })
          }),
      })),
    }
  })
  return {
    menus: [
      {
        id: `menu-${index + 1}`,
        name: kitchen.name,
        pickupspotreferenceid: `pickup-${index + 1}`,
        dayparts,
      },
    ],
  }
}
