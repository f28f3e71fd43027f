/*
 * Puts the title of a cart section together from the date of the sub cart and the dish of its
 * first line, which stands for all others; without a first line the destructuring throws.
 */
import { getDayName } from '@/helpers/dates/getDayName'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label, TextKey } from '@/helpers/languages/types'
import type { Facility } from '@/modules/Facilities/types/Facility'
import type { SubCart } from '../../types/ShopCart'

interface TitleOptions {
  facilities: Facility[]
  label: Label<TextKey<'Shop', 'CartPage'>>
  languageCode: string
}

/** Such as "Tomorrow, from Kiosk, lunch". */
export const getSubCartTitle = (
  { strDate, items: [{ menuItem }] }: SubCart,
  { facilities, label, languageCode }: TitleOptions,
) => {
  const dayNames = { today: label('today', capitalize), tomorrow: label('tomorrow', capitalize) }
  const day = getDayName(strDate, dayNames, languageCode)
  // The comma and the space belong to this text, so an unknown facility takes them along and
  // leaves "Tomorrow, lunch".
  const from = label('from (followed by a location)', { start: 'comma', end: 'whitespace' })
  const facility = facilities.find(({ id }) => id === menuItem.facilityId)
  // German writes its nouns with a capital, also within a sentence.
  const textTransform = languageCode === 'de-DE' ? undefined : 'lowercase'
  // The moment comes last in the title, hence the lower case outside German.
  const moment = label(menuItem.moment, { textTransform })
  return `${day}${facility ? from + facility.title : ''}, ${moment}`
}
