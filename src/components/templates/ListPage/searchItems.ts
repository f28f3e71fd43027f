import { decodeEntities } from '@/helpers/html/decodeEntities'
import { foldCase } from '@/helpers/languages/foldCase'

/** As the tile shows it. */
const getText = (value: unknown) =>
  typeof value === 'string' ? foldCase(decodeEntities(value)) : ''

/** The items in which every word occurs, in any order, whatever the case. */
export const searchItems = <Item>(
  items: Item[],
  keys: readonly (keyof Item)[],
  searchString: string,
) => {
  const words = foldCase(searchString).split(' ')
  return items.filter(item => {
    const text = keys.map(key => getText(item[key])).join(' ')
    return words.every(word => text.includes(word))
  })
}
