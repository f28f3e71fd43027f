/*
 * Finds the first item with this id in any part of the day; undefined without a menu.
 */
import type { FacilityMenu } from '@/modules/Shop/types/FacilityMenu'

export const getMenuItem = (menu: FacilityMenu | undefined, id: string) =>
  menu?.dayparts
    .flatMap(({ sections }) => sections.flatMap(({ items }) => items))
    .find(item => item.id === id)
