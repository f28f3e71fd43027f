import { array, type GenericSchema, string } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'

/** How `SiteItems` are described that the device has kept. */
export const siteItemsOf = <Item extends GenericSchema>(item: Item) => ({
  data: recordOf(item),
  list: recordOf(array(string())),
})
