import type { ChosenOptions } from '../types/ShopCart'

const marker = '&&'

/** A line's id: that of its dish and, whatever their order, the options that were chosen with it. */
export const calculateCartItemId = (menuItemId: string, options: ChosenOptions = {}) => {
  const chosen = Object.entries(options).sort(([a], [b]) => Number(a) - Number(b))
  if (chosen.length === 0) return menuItemId
  const pairs = chosen.filter(([, quantity]) => quantity > 0).map(pair => pair.join('='))
  return menuItemId + marker + pairs.join('&')
}

export const getMenuItemIdFromCartItemId = (id: string) => id.split(marker, 1)[0] ?? ''

export const getOptionsFromCartItemId = (id: string): ChosenOptions =>
  Object.fromEntries(
    id
      .slice(getMenuItemIdFromCartItemId(id).length)
      .split('&')
      .flatMap(pair => {
        const [option = '', quantity] = pair.split('=')
        return quantity ? [[option, Number.parseInt(quantity, 10)]] : []
      }),
  )
