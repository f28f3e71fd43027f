import type { Label, TextKey } from '@/helpers/languages/types'

/** The texts that the page of a dish hands to its parts. */
export type ProductDetailsLabel = Label<TextKey<'Order', 'ProductDetails'>>
