import { device } from '@/helpers/device/device'
import { sanitizeHtmlContent } from './sanitizeHtmlContent'

/** Prints a text from outside, or on a phone hands it to an app that can. */
export const printHtml = (html: string) => device.print(sanitizeHtmlContent(html))
