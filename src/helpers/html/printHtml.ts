import { device } from '@/helpers/device/device'
import { sanitizeHtmlContent } from './sanitizeHtmlContent'

/** Prints a text from outside, or makes a PDF of it: the system asks. */
export const printHtml = (html: string) => device.print(sanitizeHtmlContent(html))
