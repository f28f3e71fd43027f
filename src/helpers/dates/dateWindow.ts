import { formatDay } from './formatDay'
import { getDayAfter } from './getDayAfter'

/** The days between which the back end is asked for what goes on at a site. */
export const getWindowStart = () => formatDay(getDayAfter(-60))
export const getWindowEnd = () => formatDay(getDayAfter(60))
