import type { OrderMenu } from '../types/OrderMenu'

/** All dishes of a menu, in the order in which they are shown. */
export const getMenuItems = ({ dayParts }: Pick<OrderMenu, 'dayParts'>) =>
  dayParts
    .flatMap(({ sections }) => sections)
    .flatMap(({ subSections, items }) => [...subSections.flatMap(part => part.items), ...items])
