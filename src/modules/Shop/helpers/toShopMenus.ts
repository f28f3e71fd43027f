/*
 * Turns the back end's menus for one facility and day into one menu per meal. Each daypart is
 * matched to a known moment, the items of its sections are merged by id, and the result replaces
 * what an earlier menu had for that moment. Prices, pictures, allergens and options are brought
 * into the shop's form on the way.
 */
import { isValidWebAddress } from '@/helpers/links/isValidWebAddress'
import { standardMoments } from '../config'
import type { FacilityMenu } from '../types/FacilityMenu'
import type { ShopMenu, ShopMenuItem } from '../types/ShopMenu'
import { standardizeAllergens } from './standardizeAllergens'
import { standardizeNutritionFacts } from './standardizeNutritionFacts'
import { toModifierGroup } from './toModifierGroup'

/**
 * Case does not matter. Names that match no moment all become 'dailyMenu', so of several such
 * dayparts just the last one remains.
 */
const getMoment = (name: string) =>
  standardMoments.find(moment => moment.toLowerCase() === name.toLowerCase()) ?? 'dailyMenu'

/** Where there is no picture, the back end may send a piece of script in place of its address. */
const findPicture = (...addresses: string[]) => addresses.find(isValidWebAddress) ?? ''

/** What a facility offers on a day, meal by meal. Of two menus for one meal the later one counts. */
export const toShopMenus = (
  menus: FacilityMenu[],
  { facilityId, strDate }: { facilityId: string; strDate: string },
): ShopMenu[] => {
  const byMoment = new Map<string, ShopMenu>()
  for (const { id: menuId, pickupspotreferenceid, dayparts } of menus) {
    for (const { name, sections } of dayparts) {
      const moment = getMoment(name)
      const place = { menuId, facilityId, strDate, moment }
      // A dish that is in two sections is kept once, at its first position with its last data.
      const items = new Map<string, ShopMenuItem>()
      for (const item of sections.flatMap(section => section.items)) {
        // parseMenuItemId reads this from the end, so the three parts after item.id must not
        // contain a bar themselves.
        const id = [item.id, facilityId, strDate, moment].join('|')
        items.set(id, {
          ...place,
          id,
          menuItemId: item.id,
          pickupSpotReferenceId: pickupspotreferenceid,
          name: item.name,
          description: item.description,
          ingredients: item.ingredients,
          portionSize: item.portionSize,
          category: item.category,
          consumerPrice: Number.parseFloat(item.displayPrice) || 0,
          isOrderable: item.isOrderable,
          allergens: standardizeAllergens(item.allergens),
          nutritionFacts: standardizeNutritionFacts(item.nutritionFacts),
          thumbnailUrl: findPicture(item.listImageUrl, item.detailImageUrl),
          mainImgUrl: findPicture(item.detailImageUrl, item.listImageUrl),
          uOMId: item.uOMId,
          modifiers: item.modifiers.map(toModifierGroup),
        })
      }
      // Deleting first moves the meal to the end of the map, and lets a later menu without items
      // remove an earlier one.
      byMoment.delete(moment)
      if (items.size > 0) byMoment.set(moment, { ...place, items: [...items.values()] })
    }
  }
  return [...byMoment.values()]
}
