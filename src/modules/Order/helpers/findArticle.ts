import { decodePart } from '@/helpers/navigation/decodePart'
import type { OrderMenuItem } from '../types/OrderMenuItem'

/** The code of an article; where it is printed as a web address, its last part. */
export const getArticleCode = (text: string) =>
  /http/i.test(text) ? decodePart(text.slice(text.lastIndexOf('/') + 1)) : text

/** The first dish that has a portion with a code, and that portion. */
export const findArticle = (menuItems: OrderMenuItem[], code: string) => {
  for (const menuItem of menuItems) {
    const portion = menuItem.productPortions.find(({ uomBarcodes }) => uomBarcodes.includes(code))
    if (portion) return { menuItem, portion }
  }
}
