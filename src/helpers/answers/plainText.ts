import { pipe, transform } from 'valibot'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import { text } from './text'

/** A text that the back end may have written as web pages are: "Cr&egrave;me". */
export const plainText = pipe(text, transform(decodeEntities))
