import { decodeEntities } from '@/helpers/html/decodeEntities'

/** As the tile shows it. */
const getText = (value: unknown) =>
  typeof value === 'string' ? decodeEntities(value).toLowerCase() : ''

/** The items in which every word occurs, in any order, whatever the case. */
export const searchItems = <Item>(
  items: Item[],
  keys: readonly (keyof Item)[],
  searchString: string,
) => {
  const words = searchString.toLowerCase().split(' ')
  return items.filter(item => {
    const text = keys.map(key => getText(item[key])).join(' ')
    return words.every(word => text.includes(word))
  })
}
