/*
 * Flattens a menu, from parts of the day through sections to dishes, into one list of tiles. Each
 * dish takes along its meal and category before the nesting is lost, so that filters can use them.
 * The id of a tile is the menu's id with its position: if menu "m1" has one soup at lunch and
 * again at dinner, they become "m1_0" and "m1_1", while both link to the same dish.
 */
import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { getPrice } from '@/helpers/prices/getPrice'
import type { FacilityMenu } from '@/modules/Shop/types/FacilityMenu'
import { pagePaths } from '../config'
import { getMoment } from './getMoment'

export interface MenuListItem extends TileItem {
  moment: string
  category: string
  date: string
}

/**
 * The facility and date go into each link. A price that can't be parsed counts as 0, and where
 * getPrice gives nothing, the menu's own price text is shown.
 */
interface ListModelOptions {
  facilityId: string
  date: string
  languageCode: string
  currency?: string
}

/** The dishes of all meals. The same soup at lunch and at dinner makes two entries. */
export const mapToListModel = (
  { id: menuId, dayparts }: FacilityMenu,
  { facilityId, date, languageCode, currency }: ListModelOptions,
): MenuListItem[] =>
  dayparts
    .flatMap(daypart =>
      daypart.sections.flatMap(({ name: category, items }) =>
        items.map(dish => ({ ...dish, moment: getMoment(daypart), category })),
      ),
    )
    .map(
      ({ id, name, price, priceInText, listImageUrl, ...dish }, index): MenuListItem => ({
        id: `${menuId}_${index}`,
        title: name,
        description: dish.description,
        addendum: getPrice(Number.parseFloat(price) || 0, languageCode, currency) || priceInText,
        imgElement: <DishPicture address={listImageUrl} />,
        linkPath: fillPath(pagePaths.ProductDetails, { facilityId, id, date }),
        moment: dish.moment,
        category: dish.category,
        date,
      }),
    )
