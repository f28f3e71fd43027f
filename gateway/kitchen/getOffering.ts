import { createOffering } from '@/modules/Shop/mockResponse/createOffering'
import type { World } from '../world.ts'

/** What the shop offers of a facility on a day. A dish or an option that is sold out isn't on the menu. */
export const getOffering = (
  { kitchen }: World,
  facilityId: string,
  date: string,
  getPictureUrl?: (name: string) => string,
) => {
  const offering = createOffering(facilityId, date, getPictureUrl)
  const isLeft = ({ name }: { name: string }) => !kitchen.soldOut.includes(name)
  for (const section of offering.menus.flatMap(({ dayparts }) =>
    dayparts.flatMap(({ sections }) => sections),
  )) {
    section.items = section.items.filter(isLeft)
    for (const group of section.items.flatMap(({ modifiers }) => modifiers)) {
      group.values = group.values.filter(isLeft)
    }
  }
  return offering
}
