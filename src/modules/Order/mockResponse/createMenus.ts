/*
 * Builds the sample menus of one site for one day from the list of kitchens. The day becomes a
 * whole number that serves twice: it is the base of the menu and item ids, and it shifts which
 * dishes of a course are served. Each chosen dish goes through toProduct, and the results are
 * nested as day parts, sections and, for grouped courses, sub-sections.
 */
import { createGuid } from './createGuid'
import { type Course, kitchens } from './kitchens'
import { toProduct } from './toProduct'

const dayLength = 86_400_000

/** Menus are numbered by their days. */
export const getMenuDay = (menuId: number) =>
  new Date(Math.floor(menuId / 100) * dayLength).toISOString().slice(0, 10)

/** The dishes of a course take turns, day by day. */
const pickDishes = ({ dishes, count = dishes.length }: Course, day: number) =>
  dishes.map((_, index) => dishes[(index + day) % dishes.length] ?? dishes[0]).slice(0, count)

/**
 * The id comes from the position alone, so it tells apart only the entries of one list: the first
 * section of lunch and that of dinner share it.
 */
const createSection = (name: string, index: number) => ({
  id: createGuid(index),
  name,
  sortOrder: index + 1,
})

/** What the kitchens of a site cook on a day. */
export const createMenus = (
  siteId: string,
  date: string,
  getPictureUrl: (name: string) => string = () => '',
) => {
  // A date without a time is parsed as UTC midnight, so this is a whole number: "2023-02-10" gives
  // 19398.
  const day = Date.parse(date) / dayLength

  return kitchens.flatMap((kitchen, kitchenIndex) => {
    if (kitchen.siteId !== siteId) return []
    // The index counts all kitchens, not just those of this site, so ids differ between sites.
    // Kitchen 1 on day 19398 gets 1939801, and getMenuDay divides by 100 to find the day again;
    // this holds for up to 100 kitchens.
    const id = day * 100 + kitchenIndex
    const isOrderable = kitchen.fulfillment.length > 0
    // Runs on through all meals and courses of the menu, so a dish served at lunch and at dinner
    // gets two item ids.
    let count = 0
    const cook = (course: Course, mealName: string) =>
      pickDishes(course, day).map(name => {
        count += 1
        // The first dish of menu 1939801 becomes 193980101; toProduct takes the last two digits as
        // its sort order, which allows 99 dishes in a menu.
        const menuItemId = id * 100 + count
        const { hasVisitorPrices } = kitchen
        return toProduct(name, {
          menuItemId,
          mealName,
          date,
          isOrderable,
          hasVisitorPrices,
          getPictureUrl,
        })
      })

    const menu = {
      id,
      facilityId: kitchen.facilityId,
      name: kitchen.name,
      date: `${date}T00:00:00Z`,
      isOrderable,
      isConferenceCatering: kitchen.isConferenceCatering ?? false,
      fulfillmentTypes: kitchen.fulfillment.map((type, index) => ({ id: index + 1, type })),
      message: kitchen.message ?? '',
      logoUrl: getPictureUrl(kitchen.picture),
      dayParts: Object.entries(kitchen.meals).map(([meal, courses]) => ({
        name: meal,
        sections: courses.map((course, index) => ({
          ...createSection(course.name, index),
          subSections:
            'courses' in course
              ? course.courses.map((part, partIndex) => ({
                  ...createSection(part.name, partIndex),
                  items: cook(part, meal),
                }))
              : [],
          items: 'courses' in course ? [] : cook(course, meal),
        })),
      })),
    }
    return [menu]
  })
}

export type Menu = ReturnType<typeof createMenus>[number]
