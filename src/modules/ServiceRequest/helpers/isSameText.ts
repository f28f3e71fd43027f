import { decodeEntities } from '@/helpers/html/decodeEntities'

const simplify = (text: string) => decodeEntities(text).trim()

/** Whether the back end has a text from what somebody wrote: "Lamp &amp; plug" from "Lamp & plug ". */
export const isSameText = (one: string, other: string) => simplify(one) === simplify(other)
