import { safeParse } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { OrderMenu } from '../types/OrderMenu'

/** Those of the state, and what has just come. */
const maxTexts = 4

let known: { text: string; menus?: OrderMenu[] }[] = []

const read = (text: string) => {
  const { success, output } = safeParse(listOf(OrderMenu), JSON.parse(text))
  return success ? output : undefined
}

/** The menus in an answer of the back end; nothing where it is none. The same text gives the same menus. */
export const findMenus = (text: string) => {
  const entry = known.find(other => other.text === text) ?? { text, menus: read(text) }
  known = [entry, ...known.filter(other => other !== entry)].slice(0, maxTexts)
  return entry.menus
}

export const readMenus = (text: string) => findMenus(text) ?? []
