import type { Label, TextKey } from '@/helpers/languages/types'

/** Says why a product can't join the cart. */
export const getDisabledProductAlert = (label: Label<TextKey<'Shop'>>) => ({
  header: label('Notice'),
  body: label('The cart can ONLY contain items from the same facility, moment or date'),
  buttons: [label('Continue')],
})
